import { recipeIndex } from '../professions/recipeIndex';
import { clamp } from '../shared/numbers';
import { mobTemplates } from '../zones/allMobs';
import { questDefs } from '../zones/allQuests';
import { primaryStatTotal, qualityLevelOffset, RAID_ITEM_LEVELS } from './budget';
import { type ItemDef, type ItemQuality, isWearable, qualityOf, weaponDps } from './item';

export interface ItemSource {
  level: number;
  raid: boolean; // no raid has opened yet, so no source is one
}

const LEVEL_CAP = 20;
/** Only these qualities ask for a level; the number serves when no source is known. */
const LEVEL_WITHOUT_SOURCE: Partial<Record<ItemQuality, number>> = { rare: 12, epic: 18, legendary: 20 };

let sources: Map<string, ItemSource> | undefined;

/** The highest level of content that each item comes from. Built on first use, when all zones have loaded. */
export function itemSourceLevels(): ReadonlyMap<string, ItemSource> {
  if (sources) return sources;
  const found = new Map<string, ItemSource>();
  const levelOf = (itemId: string | undefined) => found.get(itemId ?? '')?.level ?? 0;
  const add = (itemId: string | undefined, level: number) => {
    if (itemId && level > levelOf(itemId)) found.set(itemId, { level, raid: false });
  };

  for (const mob of Object.values(mobTemplates)) for (const drop of mob.loot) add(drop.itemId, mob.maxLevel);
  for (const quest of Object.values(questDefs)) {
    const levels = quest.objectives.map(({ type, targetMobId, itemId }) => {
      if (type === 'kill') return mobTemplates[targetMobId ?? '']?.maxLevel ?? 0;
      return type === 'collect' ? levelOf(itemId) : 0;
    });
    for (const reward of Object.values(quest.itemRewards)) add(reward, Math.max(quest.minLevel ?? 0, ...levels));
  }
  for (const { resultItemId, level } of recipeIndex) add(resultItemId, level);
  sources = found;
  return found;
}

export function itemSourceLevel(itemId: string): number | undefined {
  return itemSourceLevels().get(itemId)?.level;
}

export function isRaidItem(itemId: string): boolean {
  return itemSourceLevels().get(itemId)?.raid ?? false;
}

export function itemLevel(item: ItemDef): number | undefined {
  const level = itemSourceLevel(item.id);
  if (level === undefined || !isWearable(item)) return undefined;
  return Math.max(1, level + qualityLevelOffset[qualityOf(item)] + (isRaidItem(item.id) ? RAID_ITEM_LEVELS : 0));
}

export function itemRequiredLevel(item: ItemDef): number {
  const fallback = LEVEL_WITHOUT_SOURCE[qualityOf(item)];
  let level = fallback === undefined ? 1 : (itemSourceLevel(item.id) ?? fallback);
  if (item.requiredLevel !== undefined && Number.isFinite(item.requiredLevel)) level = item.requiredLevel;
  return clamp(Math.floor(level), 1, LEVEL_CAP);
}

export function meetsRequiredLevel(level: number, item: ItemDef): boolean {
  return level >= itemRequiredLevel(item);
}

export function itemStatTotal(item: ItemDef): number {
  return primaryStatTotal(item.stats);
}

export function gearScore(item: ItemDef): number {
  const score = itemStatTotal(item) + (item.stats?.armor ?? 0) / 12 + (item.weapon ? weaponDps(item.weapon) / 2 : 0);
  return Math.round(score * 10) / 10;
}
