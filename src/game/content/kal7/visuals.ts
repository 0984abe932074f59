// How the classes of KAL7 look: each borrows a classic class's body and a cut of armour, and has weapons of its own.

import type { ArmorSetId } from '../models/bodyParts';
import type { PlayerClass } from '../shared/constants';
import { KAL7_GEAR_RANKS, type Kal7EquipmentDef } from './gear/equipment';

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
  /** One for each rank; a weapon's model bears its name. */
  readonly weaponItemIds: readonly string[];
}

const visual = (visualClass: PlayerClass, armorSet: ArmorSetId, weapon: string): Kal7VisualClass => ({
  visualClass,
  armorSet,
  baselineArmorMask: KAL7_ARMOR_BITS.chest,
  weaponItemIds: KAL7_GEAR_RANKS.map((rank) => `kal7_${weapon}_${rank}`),
});

export const kal7VisualClasses: Readonly<Record<number, Kal7VisualClass>> = {
  1: visual('warrior', 'knight', 'greatsword'),
  2: visual('mage', 'mage', 'staff'),
  3: visual('priest', 'priest', 'rod'),
  4: visual('hunter', 'rogue', 'crossbow'),
  5: visual('paladin', 'barbarian', 'spear'),
};

export function kal7VisualItem(item: Kal7EquipmentDef | undefined): string | null {
  if (item?.equipSlot !== 1) return null;
  return kal7VisualClasses[item.classId]?.weaponItemIds[item.catalogRank - 1] || null;
}

/** Greatsword, crossbow and spear leave no hand free. */
const FREE_HAND: readonly number[] = [2, 3];

export const kal7TalismanModels: readonly string[] = KAL7_GEAR_RANKS.map((rank) => `kal7_talisman_${rank}`);

export function kal7OffhandItem(item: Kal7EquipmentDef | undefined): string | null {
  if (item?.equipSlot !== 4 || !FREE_HAND.includes(item.classId)) return null;
  return kal7TalismanModels[item.catalogRank - 1] ?? null;
}

/** Above the pieces' bits stands the rank of the chest piece, whose colours the whole set takes. */
const RANK_SHIFT = 4;

export function kal7ArmorMask(classId: number, wornSlots: Iterable<number>, rank = 0): number {
  let mask = kal7VisualClasses[classId]?.baselineArmorMask ?? 0;
  for (const slot of wornSlots) mask |= bitsBySlot[slot] ?? 0;
  return mask | (rank << RANK_SHIFT);
}

export function kal7ArmorRankOf(mask: number): number {
  return mask >> RANK_SHIFT;
}
