// What a kind of pet can do, and what one may be called. The pet bar asks here as the rules do.
import type { AbilityEffect } from '../abilities/effect';
import { own } from '../shared/records';
import { mobTemplates } from '../zones/allMobs';
import type { MobTemplate } from '../zones/mob';

export const PET_MODES = ['passive', 'defensive', 'aggressive'] as const;
export type PetMode = (typeof PET_MODES)[number];

export const PYRE_COLOSSUS = 'pyre_colossus';
export const PET_NAME_MAX_LENGTH = 16;

const TAMEABLE_FAMILIES = ['beast', 'spider'];
const PET_NAME = new RegExp(`^\\p{L}[\\p{L} '-]{1,${PET_NAME_MAX_LENGTH - 1}}$`, 'u');

export function isTameableFamily(family: string | undefined): boolean {
  return TAMEABLE_FAMILIES.includes(family ?? '');
}

export function isTooStrongToTame({ elite, boss, rare }: MobTemplate): boolean {
  return Boolean(elite || boss || rare);
}

/** An egg is of its mother's family and a stable's horse is a beast, but neither would follow a hunter. */
export function wouldNeverFollow({ moveSpeed, ambient }: MobTemplate): boolean {
  return moveSpeed === 0 || ambient === true;
}

export function canPetTaunt(templateId: string): boolean {
  return own(mobTemplates, templateId)?.petCanTaunt !== false;
}

export function hasPetSpecial(templateId: string): boolean {
  const template = own(mobTemplates, templateId);
  return Boolean(template?.petChainPull ?? template?.petRanged?.active);
}

export function hasWaterJet(templateId: string): boolean {
  return own(mobTemplates, templateId)?.petRanged?.jet !== undefined;
}

export function petScaleAt({ petScaleRanks, scale }: MobTemplate, level: number): number {
  return petScaleRanks?.findLast((rank) => rank.level <= level)?.scale ?? scale;
}

/** Letters of any script, blanks, hyphens and apostrophes; null for anything else. */
export function cleanPetName(typed: unknown): string | null {
  if (typeof typed !== 'string') return null;
  const name = typed.normalize('NFC').trim().replace(/ +/g, ' ').replaceAll('’', "'");
  return PET_NAME.test(name) ? name : null;
}

/** The creature that an effect calls up, and whether it stays as its caller's own pet. */
export function summonOf(effect: AbilityEffect): { templateId: string; lasting: boolean } | null {
  if (effect.type === 'summonDemon') return { templateId: effect.mobId, lasting: true };
  if (effect.type === 'summonPyreColossus') return { templateId: PYRE_COLOSSUS, lasting: false };
  if (effect.type === 'summonPet') return { templateId: effect.templateId, lasting: true };
  return effect.type === 'summonUndead' ? { templateId: effect.templateId, lasting: !effect.temporary } : null;
}
