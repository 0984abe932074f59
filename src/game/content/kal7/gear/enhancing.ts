// How a piece grows by scrolls, and with what luck.
import { KAL7_STATUS } from '../statuses';
import type { Kal7AttributePair, Kal7EquipmentDef } from './equipment';

/** Scale on which a certain success is `KAL7_CERTAIN`. */
export const KAL7_CERTAIN = 100_000;
const GROWTH_PER_LEVEL = 0.05;

/** The chance to reach each level, from the first on. */
export const kal7EnhanceChanceTable: readonly number[] = [100, 100, 100, 90, 80, 60, 45, 30, 20, 10].map(
  (percent) => (percent * KAL7_CERTAIN) / 100,
);

/** A failure on the way to this level or a later one breaks the piece. */
export const KAL7_BREAKING_LEVEL = 6;

export function kal7EnhanceGuaranteeId(targetLevel: number): string {
  return `tutorial-guided-plus-${targetLevel}`;
}

export type Kal7StatusValues = Readonly<Record<number, number>>;

export function adjustKal7EnhanceChance(chance: number, equipSlot: number, statusValues: Kal7StatusValues): number {
  const boost = statusValues[equipSlot === 1 ? KAL7_STATUS.weaponEnhancing : KAL7_STATUS.armorEnhancing] ?? 0;
  return Math.min(KAL7_CERTAIN, Math.floor((chance * (10000 + boost)) / 10000));
}

/** The chance as the workshop shows it and the forge draws it. */
export function kal7EnhanceChance(item: Kal7EquipmentDef, targetLevel: number, statusValues: Kal7StatusValues): number {
  const base = kal7EnhanceChanceTable[targetLevel - 1] ?? KAL7_CERTAIN;
  return adjustKal7EnhanceChance(base, item.equipSlot, statusValues);
}

/** Each level is felt, even on a piece whose twentieth part is less than one. */
export function kal7AttributesAt(item: Kal7EquipmentDef, enhancement: number): Kal7AttributePair[] {
  const growth = 1 + GROWTH_PER_LEVEL * enhancement;
  return item.baseAttributes.map(([statusId, value]) => [
    statusId,
    Math.max(value + enhancement, Math.floor(value * growth)),
  ]);
}
