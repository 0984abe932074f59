import type { PlayerClass } from '../shared/constants';

/** The lists that item rows name as their `requiredClass`. */
export const classGroups = {
  mailClasses: ['warrior', 'paladin', 'shaman'],
  clothClasses: ['mage', 'priest', 'warlock', 'druid'],
  leatherClasses: ['rogue', 'hunter'],
  druidClasses: ['druid'],
  casterOffhandClasses: ['mage', 'priest', 'warlock', 'shaman', 'paladin', 'druid'],
  hunterClasses: ['hunter'],
  staffClasses: ['mage', 'priest', 'warlock', 'shaman', 'paladin', 'druid'],
  meleeClasses: ['warrior', 'rogue', 'hunter', 'shaman', 'paladin'],
  greatswordClasses: ['warrior', 'hunter', 'shaman', 'paladin'],
} as const satisfies Record<string, readonly PlayerClass[]>;
