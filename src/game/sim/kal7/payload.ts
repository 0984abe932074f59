// A character's whole KAL7 state, as his windows and his client read it.
import type { Kal7SavedState } from '../../content/kal7/playerState';
import { clamp } from '../../content/shared/numbers';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';
import type { Kal7Waiting } from './autoplay/waiting';
import type { Kal7AutoQuestState } from './campaign/journey';
import { kal7CampaignMapIds } from './campaign/maps';
import type { Kal7NarrativeDialogue } from './campaign/narrative';

export interface Kal7ProfilePayload extends Kal7SavedState {
  classId: number;
  playerLevel: number;
  fullCampaignAvailable: boolean;
  campaignMapIds: readonly string[];
  ultimateGauge: number;
  kal7AutoQuest?: Kal7AutoQuestState;
  /** Why he stands who plays by himself. */
  kal7WaitsFor?: Kal7Waiting;
  kal7NarrativeDialogue?: Kal7NarrativeDialogue;
}

export function kal7ProfilePayload(ctx: WorldContext, record: PlayerRecord, unit: Entity): Kal7ProfilePayload | null {
  if (!unit.kal7 || record.kal7ClassId === undefined) return null;
  const campaignMapIds = kal7CampaignMapIds(ctx);
  return {
    classId: record.kal7ClassId,
    playerLevel: Math.max(1, Math.floor(unit.level)),
    fullCampaignAvailable: campaignMapIds.length > 0,
    campaignMapIds,
    ultimateGauge: clamp(Math.floor(unit.kal7UltGauge ?? 0), 0, 100),
    autoBattle: record.autoBattle,
    kal7AutoPotion: record.kal7AutoPotion,
    kal7DisabledAutoSkills: record.kal7DisabledAutoSkills,
    kal7Quests: record.kal7Quests,
    kal7ArcQuests: record.kal7ArcQuests,
    kal7AutoQuest: record.kal7AutoQuest && { ...record.kal7AutoQuest, route: undefined },
    kal7WaitsFor: record.kal7WaitsFor,
    kal7NarrativeDialogue: record.kal7NarrativeDialogue,
    kal7ArcRewards: record.kal7ArcRewards,
    kal7DungeonTickets: record.kal7DungeonTickets,
    kal7SkillLevels: record.kal7SkillLevels,
    kal7SkillResources: record.kal7SkillResources,
    kal7AchievementClears: record.kal7AchievementClears,
    kal7Currencies: record.kal7Currencies,
    kal7Equipment: record.kal7Equipment,
    kal7EquipmentInstances: record.kal7EquipmentInstances,
    kal7Materials: record.kal7Materials,
    kal7Mounts: record.kal7Mounts,
    kal7Spirits: record.kal7Spirits,
    kal7Training: record.kal7Training,
    kal7Codex: record.kal7Codex,
  };
}
