// A character's whole KAL7 state, as his windows and his client read it.
import type { Kal7SavedState } from '../../content/kal7/playerState';
import { clamp } from '../../content/shared/numbers';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';

export interface Kal7ProfilePayload extends Kal7SavedState {
  classId: number;
  playerLevel: number;
  fullCampaignAvailable: boolean;
  campaignMapIds: string[];
  ultimateGauge: number;
}

export function kal7ProfilePayload(
  record: PlayerRecord,
  unit: Entity,
  fullCampaignAvailable = false,
  campaignMapIds: readonly string[] = [],
): Kal7ProfilePayload | null {
  if (!unit.kal7 || record.kal7ClassId === undefined) return null;
  return {
    classId: record.kal7ClassId,
    playerLevel: Math.max(1, Math.floor(unit.level)),
    fullCampaignAvailable,
    campaignMapIds: [...campaignMapIds],
    ultimateGauge: clamp(Math.floor(unit.kal7UltGauge ?? 0), 0, 100),
    autoBattle: record.autoBattle,
    kal7AutoPotion: record.kal7AutoPotion,
    kal7DisabledAutoSkills: record.kal7DisabledAutoSkills,
    kal7Quests: record.kal7Quests,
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
