// Gear of the higher levels. A row says what a piece is, where it is found and which way its stats lean; how much it
// gives follows from that, so that no piece outgrows its place.

import { gearStatBudget, gearWeaponDps, qualityLevelOffset, spreadStatBudget } from '../budget';
import type { ArmorType, ItemDef, ItemSlot, ItemStats } from '../item';
import { BY_SLOT } from './rows';

type Row = Omit<ItemDef, 'id'>;

/** The quality, and the level of whoever drops it. */
export type Grade = [quality: keyof typeof ARMOR_BY_QUALITY, sourceLevel: number];
export type BodySlot = keyof typeof BY_SLOT;

const CHEST_ARMOR_PER_LEVEL: Record<ArmorType, number> = { cloth: 3.4, leather: 6.1, mail: 10 };
const ARMOR_BY_QUALITY = { uncommon: 1, rare: 1.1, epic: 1.35 };
/** The weakest and the strongest blow lie this share below and above the mean. */
const DAMAGE_SPREAD = 0.24;

function graded(
  kind: Row['kind'],
  name: string,
  [quality, level]: Grade,
  slot: ItemSlot,
  lean: ItemStats,
  sellValue: number,
): Row {
  const row = { name, kind, quality, slot, sellValue };
  return { ...row, stats: spreadStatBudget(lean, gearStatBudget(row, level + qualityLevelOffset[quality])) };
}

export function gradedArmor(
  name: string,
  grade: Grade,
  slot: BodySlot,
  armorType: ArmorType,
  lean: ItemStats,
  sellValue: number,
  more?: Partial<Row>,
): Row {
  const [quality, level] = grade;
  const chest = CHEST_ARMOR_PER_LEVEL[armorType] * (level + qualityLevelOffset[quality]) * ARMOR_BY_QUALITY[quality];
  const armor = Math.round(chest * BY_SLOT[slot].armor);
  return { ...graded('armor', name, grade, slot, { armor, ...lean }, sellValue), armorType, ...more };
}

/** Held in one hand. `speed` is in seconds a swing. */
export function gradedWeapon(
  name: string,
  grade: Grade,
  speed: number,
  lean: ItemStats,
  sellValue: number,
  more?: Partial<Row>,
): Row {
  const [quality, level] = grade;
  const row = graded('weapon', name, grade, 'mainhand', lean, sellValue);
  const mean = gearWeaponDps(row, level + qualityLevelOffset[quality]) * speed;
  const [min, max] = [1 - DAMAGE_SPREAD, 1 + DAMAGE_SPREAD].map((share) => Math.round(mean * share));
  return { ...row, weapon: { min, max, speed }, ...more };
}

export function gradedDagger(...row: Parameters<typeof gradedWeapon>): Row {
  const dagger = gradedWeapon(...row);
  return { ...dagger, weapon: dagger.weapon && { ...dagger.weapon, dagger: true } };
}
