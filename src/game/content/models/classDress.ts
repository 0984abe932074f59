// How each class dresses. It knows no item, so that the start screens needn't fetch them and the zones that drop them.
import type { ArmorType } from '../items/item';
import type { PlayerClass } from '../shared/constants';
import { own } from '../shared/records';
import { type ArmorSetId, BARE_SLOTS, type WornArmor } from './bodyParts';

/** The set in whose cut a class wears its own kind of armour, and what lighter kinds go with it. */
const classCuts: Record<PlayerClass, readonly [ArmorSetId, ...ArmorType[]]> = {
  warrior: ['knight', 'mail'],
  paladin: ['paladin', 'mail'],
  shaman: ['barbarian', 'mail', 'leather'],
  hunter: ['hunter', 'leather'],
  rogue: ['rogue', 'leather'],
  druid: ['druid', 'leather', 'cloth'],
  mage: ['mage', 'cloth'],
  priest: ['priest', 'cloth'],
  warlock: ['warlock', 'cloth'],
};

export function classCutOf(cls: string): readonly [ArmorSetId, ...ArmorType[]] {
  return own(classCuts, cls) ?? classCuts.warrior;
}

export function defaultArmorSet(cls: string): ArmorSetId {
  return classCutOf(cls)[0];
}

/** How the start screens show a class: in its whole set but the helmet, which he has yet to earn. */
export function classDressOf(cls: PlayerClass): WornArmor {
  return Object.fromEntries(['back', ...BARE_SLOTS].map((slot) => [slot, defaultArmorSet(cls)]));
}

/**
 * How the chest piece shows that he begins with. Who will wear mail has plain clothes, so that the first breastplate is
 * seen; a tabard, or a shaman's smock and painted arms, tell who is who where beginners meet. A gown ends above the knee,
 * so that trousers and boots are seen, and the first robe.
 */
const firstDress: Record<PlayerClass, WornArmor> = {
  warrior: {},
  paladin: { chest: 'paladin_tabard', back: 'paladin' },
  shaman: { chest: 'shaman_smock', arms: 'barbarian' },
  hunter: { chest: 'hunter' },
  rogue: { chest: 'rogue' },
  druid: { chest: 'druid' },
  mage: { chest: 'mage_gown' },
  priest: { chest: 'priest_gown' },
  warlock: { chest: 'warlock_gown' },
};

export function firstDressOf(cls: string): WornArmor {
  return own(firstDress, cls) ?? {};
}
