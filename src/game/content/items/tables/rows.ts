/*
 * Turns short positional calls into item rows, and items() then stamps each row with its id. Most
 * builders narrow down to goods(): dagger() goes through weapon(), and found() works out its
 * numbers before calling armor(). Optional fields travel in a last argument that is spread after
 * the defaults, so a caller can override them.
 */
import { itemStatBudget, qualityLevelOffset, spreadStatBudget } from '../budget';
import type { ArmorType, ItemDef, ItemKind, ItemQuality, ItemSlot, ItemStats, PrimaryStat } from '../item';

type Row = Omit<ItemDef, 'id'>;
type More = Partial<Row>;
type Swing = [min: number, max: number, speed: number];

/** Gives each row its key as its id. */
export function items(rows: Record<string, Row>): Record<string, ItemDef> {
  // The id is written before the row is spread, which is why Row leaves id out: an id in the row
  // would win over the key.
  return Object.fromEntries(Object.entries(rows).map(([id, row]) => [id, { id, ...row }]));
}

export function goods(kind: ItemKind, name: string, quality: ItemQuality, sellValue: number, more?: More): Row {
  return { name, kind, quality, sellValue, ...more };
}
export function material(name: string, quality: ItemQuality, sellValue: number, more?: More): Row {
  return goods('junk', name, quality, sellValue, more);
}
export function questItem(name: string, questId: string, more?: More): Row {
  // Built without goods(), which would demand a quality that quest items do not carry.
  return { name, kind: 'quest', questId, sellValue: 0, ...more };
}
export function reins(name: string, quality: ItemQuality, mount: string): Row {
  return goods('mount', name, quality, 0, { mount, noVendorSell: true, noDiscard: true });
}
export function gatherTool(
  name: string,
  quality: ItemQuality,
  professionId: string,
  tier: number,
  sellValue: number,
  more?: More,
): Row {
  return goods('tool', name, quality, sellValue, { use: { type: 'gatherTool', professionId, tier }, ...more });
}
export function weapon(
  name: string,
  quality: ItemQuality,
  [min, max, speed]: Swing,
  sellValue: number,
  more?: More,
): Row {
  return goods('weapon', name, quality, sellValue, { slot: 'mainhand', weapon: { min, max, speed }, ...more });
}
export function dagger(name: string, quality: ItemQuality, swing: Swing, sellValue: number, more?: More): Row {
  const [min, max, speed] = swing;
  // The spread is shallow, so this weapon object replaces the one weapon() makes and must repeat
  // the swing. [19, 31, 1.6] becomes min 19, max 31, speed 1.6, dagger true.
  return weapon(name, quality, swing, sellValue, { weapon: { min, max, speed, dagger: true }, ...more });
}
export function held(name: string, quality: ItemQuality, stats: ItemStats, sellValue: number, more?: More): Row {
  return goods('held_offhand', name, quality, sellValue, { slot: 'offhand', stats, ...more });
}
export function armor(
  name: string,
  quality: ItemQuality,
  slot: ItemSlot,
  armorType: ArmorType,
  stats: ItemStats,
  sellValue: number,
  more?: More,
): Row {
  return goods('armor', name, quality, sellValue, { slot, armorType, stats, ...more });
}

const UNCOMMON_CHEST_ARMOR: Record<ArmorType, number> = { cloth: 30, leather: 55, mail: 82 };
const COPPER_PER_LEVEL = 28;
const BY_QUALITY = {
  uncommon: { armor: 1, price: 1.3, leastPoints: 3 },
  rare: { armor: 1.27, price: 2.8, leastPoints: 6 },
};
/** Shares of a chest piece's armour, and of a weapon's price. */
export const BY_SLOT = {
  chest: { armor: 1, price: 1.25 },
  legs: { armor: 0.8, price: 1.1 },
  helmet: { armor: 0.75, price: 0.9 },
  shoulder: { armor: 0.7, price: 0.9 },
  gloves: { armor: 0.6, price: 0.65 },
  feet: { armor: 0.5, price: 0.65 },
  waist: { armor: 0.45, price: 0.65 },
};

/** A piece of armour whose armour value, stats and price follow from the level it is found at. */
export function found(
  name: string,
  quality: keyof typeof BY_QUALITY,
  slot: keyof typeof BY_SLOT,
  armorType: ArmorType,
  level: number,
  [major, minor]: [PrimaryStat, PrimaryStat],
): Row {
  const grade = BY_QUALITY[quality];
  // The floor keeps low-level finds from dropping below 3 points when uncommon or 6 when rare.
  const points = Math.max(grade.leastPoints, itemStatBudget(level + qualityLevelOffset[quality], quality, slot));
  // Level plays no part here: a rare leather helmet gets 55 * 1.27 * 0.75 = 52.39, rounded to 52.
  const armorValue = Math.round(UNCOMMON_CHEST_ARMOR[armorType] * grade.armor * BY_SLOT[slot].armor);
  // The two stats weigh 3 to 2. They must differ, since a repeated key would keep only the later
  // weight of 2.
  const stats = spreadStatBudget({ armor: armorValue, [major]: 3, [minor]: 2 }, points);
  const price = COPPER_PER_LEVEL * level * BY_SLOT[slot].price * grade.price;
  // Rounds to the nearest 5: rare legs at level 10 come to 862.4 and sell for 860.
  return armor(name, quality, slot, armorType, stats, Math.round(price / 5) * 5);
}
