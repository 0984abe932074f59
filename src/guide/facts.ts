// What the guide tells, read off the tables by which the game is played. No number and no list of its own stands here.

import { dungeonDefs } from '../game/content/instances/dungeonDefs';
import { type Kal7ArcMap, kal7ArcMaps } from '../game/content/kal7/arc/arcMaps';
import type { Kal7ArcQuestDef } from '../game/content/kal7/arc/arcQuest';
import { kal7ArcQuests, kal7MainQuests } from '../game/content/kal7/arc/arcQuests';
import { kal7MobCamps } from '../game/content/kal7/arc/camps';
import {
  classicDungeonIds,
  Kal7TicketRules,
  kal7StoryBoundDungeon,
  kal7TicketedDungeons,
} from '../game/content/kal7/arc/dungeonSources';
import { kal7GatherReward, kal7ResourceNodes } from '../game/content/kal7/arc/gathering';
import { type Kal7ArcPerson, kal7ArcPeople } from '../game/content/kal7/arc/people';
import { kal7MapPlacements } from '../game/content/kal7/arc/placement';
import { type Kal7ClassDef, kal7Classes } from '../game/content/kal7/classes';
import { kal7CodexUnlockLevel } from '../game/content/kal7/collections/codex';
import { kal7EquipmentRanks, kal7RankRarity } from '../game/content/kal7/gear/ranks';
import { KAL7_MAX_LEVEL } from '../game/content/kal7/levelTable';
import { kal7MaterialKeys, kal7MaterialLabelKey } from '../game/content/kal7/materials';
import { kal7MobTemplate } from '../game/content/kal7/mobTemplates';
import type { Kal7SkillDef } from '../game/content/kal7/skills/skill';
import { kal7ClassSkills } from '../game/content/kal7/skills/skills';
import { kal7VisualClasses } from '../game/content/kal7/visuals';
import type { MobTemplate } from '../game/content/zones/mob';

export interface GuideClass extends Kal7ClassDef {
  /** Of the classic class whose looks it has, crest included. */
  readonly crestId: string;
  readonly skills: readonly Kal7SkillDef[];
}

export const kal7ClassCatalog: readonly GuideClass[] = kal7Classes.map((row) => ({
  ...row,
  crestId: `class_${kal7VisualClasses[row.classId].visualClass}`,
  skills: kal7ClassSkills(row.classId),
}));

export interface GuideRegion extends Kal7ArcMap {
  readonly environment: string;
  readonly people: readonly Kal7ArcPerson[];
  readonly creatures: readonly MobTemplate[];
  readonly metals: readonly string[];
  readonly quests: readonly Kal7ArcQuestDef[];
}

function creaturesOf(map: Kal7ArcMap): MobTemplate[] {
  const ids = new Set(kal7MobCamps(map, kal7MapPlacements[map.sequence - 1]).map(({ mobId }) => mobId));
  return [...ids].flatMap((id) => kal7MobTemplate(id) ?? []);
}

function metalsOf({ mapId }: Kal7ArcMap): string[] {
  const veins = kal7ResourceNodes.filter(({ zoneId, type }) => type === 'ore' && zoneId === `kal7_${mapId}`);
  return [...new Set(veins.flatMap(({ id }) => kal7GatherReward(id)?.material ?? []))];
}

export const kal7CampaignRegions: readonly GuideRegion[] = kal7ArcMaps.map((map) => ({
  ...map,
  environment: map.biome,
  people: kal7ArcPeople.filter(({ mapId }) => mapId === map.mapId),
  creatures: creaturesOf(map),
  metals: metalsOf(map),
  quests: kal7ArcQuests.filter(({ mapId }) => mapId === map.mapId),
}));

export const kal7ArcQuestCatalog = kal7ArcQuests;

/** In the order in which the first of each comes up. */
export const kal7QuestGroups = [...new Set(kal7ArcQuests.map(({ group }) => group))].map((id) => ({
  id,
  labelKey: `quests.group.${id}` as const,
  count: kal7ArcQuests.filter(({ group }) => group === id).length,
}));

export const kal7OpenDungeons = classicDungeonIds.map((id) => ({ id, name: dungeonDefs[id].name }));

/** Those of the story that open without a ticket. */
export const ticketFreeQuests = kal7ArcQuests.filter(({ questId }) => kal7StoryBoundDungeon(questId) !== undefined);

export const kal7MetalNameKeys: Readonly<Record<string, string>> = Object.fromEntries(
  kal7MaterialKeys.map((key) => [key, kal7MaterialLabelKey(key)]),
);

export const kal7RarityKeys = kal7EquipmentRanks.map(
  ({ catalogRank }) => `itemUi.quality.${kal7RankRarity(catalogRank)}`,
);

export const kal7MiningSteps = kal7CampaignRegions.map(({ sequence, metals }) => ({ sequence, metals }));

export const guideFacts = {
  classCount: kal7ClassCatalog.length,
  mapCount: kal7CampaignRegions.length,
  questCount: kal7ArcQuests.length,
  levelCap: KAL7_MAX_LEVEL,
  dungeonTicketCost: Kal7TicketRules.ticketCost,
  dungeonTicketCap: Kal7TicketRules.defaultMax,
  dungeonResetHour: Kal7TicketRules.resetHour,
  codexUnlockLevel: kal7CodexUnlockLevel,
};

export { kal7Mounts as kal7MountCatalog } from '../game/content/kal7/collections/mounts';
export { kal7Spirits as kal7SpiritCatalog } from '../game/content/kal7/collections/spirits';
export { kal7EquipmentRanks, kal7MainQuests, kal7TicketedDungeons };
