// How the classes of KAL7 look: each borrows a classic class's body, cut of armour and weapons.

import type { ArmorSetId } from '../models/bodyParts';
import { defaultArmorSet } from '../models/classDress';
import type { PlayerClass } from '../shared/constants';
import type { Kal7EquipmentDef } from './gear/equipment';

/** Bits of the pieces that show. */
export const KAL7_ARMOR_BITS = { chest: 1, head: 2, hands: 4, feet: 8 } as const;

const bitsBySlot: Readonly<Record<number, number>> = {
  5: KAL7_ARMOR_BITS.chest,
  6: KAL7_ARMOR_BITS.head,
  7: KAL7_ARMOR_BITS.hands,
  8: KAL7_ARMOR_BITS.feet,
};

export interface Kal7VisualClass {
  readonly visualClass: PlayerClass;
  readonly armorSet: ArmorSetId;
  /** Shown whatever one wears. */
  readonly baselineArmorMask: number;
  /** The classic weapon that each rank's shows as. */
  readonly weaponItemIds: readonly string[];
}

const visual = (visualClass: PlayerClass, weapons: string): Kal7VisualClass => ({
  visualClass,
  armorSet: defaultArmorSet(visualClass),
  baselineArmorMask: KAL7_ARMOR_BITS.chest,
  weaponItemIds: weapons.split(' '),
});

export const kal7VisualClasses: Readonly<Record<number, Kal7VisualClass>> = {
  1: visual(
    'warrior',
    'eastbrook_greatsword highwatch_greatsword verlans_oathblade direfang_greatblade wyrmfang_greatblade deathless_greatblade',
  ),
  2: visual(
    'mage',
    'gnarled_staff emberwood_staff hollow_vigil_staff lunar_tide_greatstaff emberglass_warstaff deathless_heartwood',
  ),
  3: visual(
    'priest',
    'corpse_candle_focus palecoil_rod drownedmoon_scepter nhalias_litany_rod stormcallers_focus scepter_of_the_deathless_court',
  ),
  // A hunter's body holds its crossbow by itself.
  4: visual('hunter', ''),
  5: visual(
    'paladin',
    'ironbark_boar_spear tidereaver_gaff fanglords_beastspear fanglords_beastspear fen_reaver_glaive fen_reaver_glaive',
  ),
};

export function kal7VisualItem(item: Kal7EquipmentDef | undefined): string | null {
  if (item?.equipSlot !== 1) return null;
  return kal7VisualClasses[item.classId]?.weaponItemIds[item.catalogRank - 1] || null;
}

export function kal7ArmorMask(classId: number, wornSlots: Iterable<number>): number {
  let mask = kal7VisualClasses[classId]?.baselineArmorMask ?? 0;
  for (const slot of wornSlots) mask |= bitsBySlot[slot] ?? 0;
  return mask;
}
