import { dungeonDefs } from '../instances/dungeonDefs';
import { heroicLootTable, RAID_BOSS_ID } from '../instances/heroicLoot';
import { riftEpicItemIds, riftLegendaryItemIds } from '../instances/riftItems';
import { recipeIndex } from '../professions/recipeIndex';
import { MAX_LEVEL } from '../shared/formulas';
import { clamp } from '../shared/numbers';
import { mobTemplates } from '../zones/allMobs';
import { questDefs } from '../zones/allQuests';
import { primaryStatTotal, qualityLevelOffset, RAID_ITEM_LEVELS } from './budget';
import { type ItemDef, type ItemQuality, isWearable, qualityOf, weaponDps } from './item';
import { itemDefs } from './itemDefs';
import { deathlessArmourItems, epicJewelleryItems } from './tables/heroicDungeonItems';
import { warfareGear } from './tables/warfareItems';

export interface ItemSource {
  level: number;
  raid: boolean;
}

const RAID_SIZE = 10; // players
const WARFARE_SET_LEVEL = 25;
const RIFT_LEVEL = { epic: 25, legendary: 27 };
const HEROIC_LEVEL = { variant: 22, bossLoot: 25, raid: 27 };
/** Only these qualities ask for a level; the number serves when no source is known. */
const LEVEL_WITHOUT_SOURCE: Partial<Record<ItemQuality, number>> = { rare: 12, epic: 18, legendary: 20 };

let sources: Map<string, ItemSource> | undefined;

/** The highest level of content that each item comes from. Built on first use, when all zones have loaded. */
export function itemSourceLevels(): ReadonlyMap<string, ItemSource> {
  if (sources) return sources;
  const found = new Map<string, ItemSource>();
  const levelOf = (itemId: string | undefined) => found.get(itemId ?? '')?.level ?? 0;
  const add = (itemId: string | undefined, level: number, ofRaid = false) => {
    if (!itemId) return;
    const raid = ofRaid || (found.get(itemId)?.raid ?? false);
    found.set(itemId, { level: Math.max(level, levelOf(itemId)), raid });
  };

  const raidMobs = new Set(
    Object.values(dungeonDefs)
      .filter(({ suggestedPlayers }) => suggestedPlayers >= RAID_SIZE)
      .flatMap(({ spawns }) => spawns.map(({ mobId }) => mobId)),
  );
  for (const { id, loot, maxLevel } of Object.values(mobTemplates)) {
    for (const drop of loot) add(drop.itemId, maxLevel, raidMobs.has(id));
  }
  for (const quest of Object.values(questDefs)) {
    const sourcesOf = quest.objectives.map(({ type, targetMobId = '', itemId = '' }): ItemSource | undefined => {
      const prey = mobTemplates[targetMobId];
      if (type === 'kill') return prey && { level: prey.maxLevel, raid: raidMobs.has(targetMobId) };
      return type === 'collect' ? found.get(itemId) : undefined;
    });
    const level = Math.max(quest.minLevel ?? 0, ...sourcesOf.map((source) => source?.level ?? 0));
    const raid = sourcesOf.some((source) => source?.raid);
    for (const reward of Object.values(quest.itemRewards)) add(reward, level, raid);
  }
  for (const id of Object.keys({ ...deathlessArmourItems, ...epicJewelleryItems })) add(id, MAX_LEVEL);
  for (const { id, set } of Object.values(warfareGear)) add(id, set ? WARFARE_SET_LEVEL : MAX_LEVEL);
  for (const [bossId, loot] of Object.entries(heroicLootTable)) {
    for (const drop of loot) add(drop.itemId, bossId === RAID_BOSS_ID ? HEROIC_LEVEL.raid : HEROIC_LEVEL.bossLoot);
  }
  const royal = new Set(mobTemplates[RAID_BOSS_ID]?.loot.map(({ itemId }) => itemId));
  for (const { id, heroicOf } of Object.values(itemDefs)) {
    if (heroicOf) add(id, royal.has(heroicOf) ? HEROIC_LEVEL.raid : HEROIC_LEVEL.variant);
  }
  for (const id of riftEpicItemIds) add(id, RIFT_LEVEL.epic);
  for (const id of riftLegendaryItemIds) add(id, RIFT_LEVEL.legendary);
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
  return clamp(Math.floor(level), 1, MAX_LEVEL);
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
