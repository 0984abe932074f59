// A heroic dungeon drops stronger copies of its usual gear. No table holds them: each is worked out from its base.

import { heroicLootTable, heroicSourceMobIds, RAID_BOSS_ID } from '../instances/heroicLoot';
import type { LootEntry, MobTemplate } from '../zones/mob';
import {
  gearStatBudget,
  gearWeaponDps,
  primaryStatTotal,
  qualityLevelOffset,
  rescaleWeaponDamage,
  spreadStatBudget,
} from './budget';
import { heroicItemId, type ItemDef, isWearable, qualityOf, qualityRank, weaponDps } from './item';

/** The level that a variant's budget is counted from: any drop, one that a boss keeps for heroes, one of the raid. */
const BUDGET_LEVEL = { plain: 22, mid: 25, top: 27 };

export const ratingKeys = ['hitRating', 'critRating', 'hasteRating'] as const;

export function isCasterItem({ stats = {}, spellPower }: ItemDef): boolean {
  return Boolean(stats.int || stats.spi || spellPower) && !stats.str && !stats.agi;
}

const ownRating = (item: ItemDef) => ratingKeys.find((key) => (item[key] ?? 0) > 0);

export function applyMidHeroicRating(variant: ItemDef, base: ItemDef): void {
  variant[ownRating(base) ?? (isCasterItem(base) ? 'hasteRating' : 'critRating')] = base.weapon ? 50 : 40;
}

export function applyTopHeroicRatings(variant: ItemDef, base: ItemDef): void {
  const legendary = base.quality === 'legendary';
  const favourite = isCasterItem(base) ? 'hasteRating' : 'hitRating';
  const main = ownRating(base) ?? favourite;
  variant[main] = legendary ? 70 : base.weapon ? 65 : 55;
  variant[main === favourite ? 'critRating' : favourite] = legendary ? 30 : 20;
}

/** Neither the stats nor the damage ever fall below those of the base. */
export function makeHeroicVariant(item: ItemDef, budgetLevel = BUDGET_LEVEL.plain): ItemDef {
  const { stats, weapon } = item;
  const level = budgetLevel + qualityLevelOffset[qualityOf(item)];
  const variant: ItemDef = { ...item, id: heroicItemId(item.id), heroicOf: item.id };
  if (stats) variant.stats = spreadStatBudget(stats, Math.max(gearStatBudget(item, level), primaryStatTotal(stats)));
  if (weapon) {
    variant.weapon = {
      ...weapon,
      ...rescaleWeaponDamage(weapon, Math.max(gearWeaponDps(item, level), weaponDps(weapon))),
    };
  }
  if (budgetLevel === BUDGET_LEVEL.top) applyTopHeroicRatings(variant, item);
  if (budgetLevel === BUDGET_LEVEL.mid) applyMidHeroicRating(variant, item);
  return variant;
}

const itemIdsOf = (loot: readonly LootEntry[] = []) => loot.flatMap(({ itemId }) => itemId ?? []);

/** One variant for each piece of rare or better gear that a creature of a heroic dungeon drops, by its id. */
export function buildHeroicLootItems(
  items: Readonly<Record<string, ItemDef>>,
  mobTemplates: Readonly<Record<string, Pick<MobTemplate, 'id' | 'loot'>>>,
  sourceMobIds: ReadonlySet<string> = heroicSourceMobIds,
  bossLoot = heroicLootTable,
): Record<string, ItemDef> {
  const ofRaid = new Set(itemIdsOf(mobTemplates[RAID_BOSS_ID]?.loot));
  const ofBosses = new Set(
    Object.entries(bossLoot).flatMap(([id, loot]) => (id === RAID_BOSS_ID ? [] : itemIdsOf(loot))),
  );
  const dropped = Object.values(mobTemplates).flatMap(({ id, loot }) => (sourceMobIds.has(id) ? itemIdsOf(loot) : []));

  const variants: Record<string, ItemDef> = {};
  for (const id of new Set(dropped)) {
    const item = items[id];
    if (!isWearable(item) || item.heroicOf || qualityRank(qualityOf(item)) < qualityRank('rare')) continue;
    const tier = ofRaid.has(id) ? 'top' : ofBosses.has(heroicItemId(id)) ? 'mid' : 'plain';
    variants[heroicItemId(id)] = makeHeroicVariant(item, BUDGET_LEVEL[tier]);
  }
  return variants;
}
