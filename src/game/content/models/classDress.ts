// How each class dresses. It knows no item, so that the start screens needn't fetch them and the zones that drop them.
import type { ArmorType } from '../items/item';
import type { PlayerClass } from '../shared/constants';
import { own } from '../shared/records';
import { type ArmorSetId, BARE_SLOTS, type WornArmor } from './bodyParts';

/** A class wears its own kind of armour in its own cut. */
const classCuts: Record<PlayerClass, readonly [ArmorType, ArmorSetId]> = {
  warrior: ['mail', 'knight'],
  paladin: ['mail', 'knight'],
  shaman: ['mail', 'barbarian'],
  hunter: ['leather', 'barbarian'],
  rogue: ['leather', 'rogue'],
  druid: ['leather', 'druid'],
  mage: ['cloth', 'mage'],
  priest: ['cloth', 'priest'],
  warlock: ['cloth', 'warlock'],
};

export function classCutOf(cls: string): readonly [ArmorType, ArmorSetId] {
  return own(classCuts, cls) ?? classCuts.warrior;
}

export function defaultArmorSet(cls: string): ArmorSetId {
  return classCutOf(cls)[1];
}

/** What a new character enters the world in: his first chest piece, which brings a cape and dresses the limbs. */
export function startingArmorOf(cls: PlayerClass): WornArmor {
  return Object.fromEntries(['back', ...BARE_SLOTS].map((slot) => [slot, defaultArmorSet(cls)]));
}
