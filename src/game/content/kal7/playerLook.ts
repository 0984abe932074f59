// How a KAL7 character is dressed: his class decides the cut, what he wears how much of it is seen, and its rank the colours,
// unless he has chosen some.

import { type ModularLook, sanitizeAppearance } from '../models/appearance';
import type { BodySlot, WornArmor } from '../models/bodyParts';
import { KAL7_ARMOR_BITS, kal7ArmorRankOf, kal7VisualClasses } from './visuals';

const slotsByBit: readonly (readonly [bit: number, slots: readonly BodySlot[]])[] = [
  [KAL7_ARMOR_BITS.chest, ['chest', 'arms', 'legs', 'back']],
  [KAL7_ARMOR_BITS.head, ['head']],
  [KAL7_ARMOR_BITS.hands, ['hands']],
  [KAL7_ARMOR_BITS.feet, ['feet']],
];
/** From the second rank on a set has colours of its own. */
const outfitByRank = [null, null, 'violet', 'wild', 'royal', 'blue', 'ashen'];

/** What is known of a character wherever he is shown. */
interface Dressed {
  readonly kind: string;
  readonly kal7VisualClassId?: string;
  readonly kal7VisualArmorMask?: number;
  readonly modularAppearance?: unknown;
  readonly helmHidden: boolean;
}

export function kal7PlayerAppearance(unit: Dressed): ModularLook | null {
  const visual = unit.kind === 'player' ? kal7VisualClasses[Number(unit.kal7VisualClassId)] : undefined;
  if (!visual) return null;
  const mask = (unit.kal7VisualArmorMask ?? 0) | visual.baselineArmorMask;
  const worn: WornArmor = {};
  for (const [bit, slots] of slotsByBit) {
    if ((mask & bit) === 0 || (bit === KAL7_ARMOR_BITS.head && unit.helmHidden)) continue;
    for (const slot of slots) worn[slot] = visual.armorSet;
  }
  const app = sanitizeAppearance(unit.modularAppearance);
  if (app.outfit === 'classic') app.outfit = outfitByRank[kal7ArmorRankOf(mask)] ?? 'classic';
  return { app, worn };
}
