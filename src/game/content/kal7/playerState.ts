// What a KAL7 character has beside a classic one's record. An absent field always means that he has none of it yet.

import type { Kal7ArcQuestState } from './arc/arcQuests';
import type { Kal7Layer } from './gear/affixes';
import type { Kal7AttributePair } from './gear/equipment';
import type { Kal7TrainingState } from './growth/training';
import type { Kal7Materials } from './materials';

export interface Kal7PendingRoll {
  rollId: string;
  layer: Kal7Layer;
  affixes: Kal7AttributePair[];
}

export interface Kal7EquipmentInstance {
  itemId: number;
  enhancement: number;
  /** Broken by a failed enhancement: it stays on record, and counts as not owned. */
  destroyed?: true;
  affixes?: Partial<Record<Kal7Layer, Kal7AttributePair[]>>;
  pendingRoll?: Kal7PendingRoll;
}

export interface Kal7Currencies {
  energy: number;
  darksteel: number;
}

export interface Kal7SkillResources {
  effectPoints: number;
  skillTomes: number;
}

export interface Kal7DungeonTickets {
  ticketType: number;
  count: number;
  /** The daily reset, in milliseconds since 1970, at which the count was last filled up. */
  resetAtMs: number;
}

export interface Kal7MountState {
  owned?: Record<string, number>;
  discovered?: string[];
  equippedMountId?: string;
  pending?: { id: string; mountId: string; grade: number }[];
  nextPendingId?: number;
}

export interface Kal7SpiritState {
  owned?: Record<string, number>;
  discovered?: string[];
  equippedSpiritId?: string;
  pending?: { id: string; spiritId: string; grade: number }[];
  nextPendingId?: number;
}

export interface Kal7CodexState {
  version: 1;
  registered: Record<string, Record<string, number>>;
}

export interface Kal7LegacyQuestState {
  state: 'active' | 'ready' | 'done';
  inspected: number[];
}

export interface AutoBattleState {
  mode: 'off' | 'battle';
  anchorX: number;
  anchorZ: number;
  acquireRadiusYards: number;
  /** While its player walks by hand. */
  suspended: boolean;
}

/** What combat numbers are worked out from. */
export interface Kal7Growth {
  kal7Equipment?: Record<number, number>;
  kal7EquipmentInstances?: Record<number, Kal7EquipmentInstance>;
  kal7Spirits?: Kal7SpiritState;
  kal7Mounts?: Kal7MountState;
  kal7Codex?: Kal7CodexState;
  kal7Training?: Kal7TrainingState;
}

/** Goods, tickets and rights that quests have paid, from which the other rules draw. */
export interface Kal7ArcRewards {
  /** Numeric keys are pieces of equipment, the others quest goods. */
  items?: Record<string, number>;
  recipes?: string[];
  systems?: string[];
  cosmetics?: string[];
  tickets?: Record<string, number>;
  /** Enhancements that can't fail, by the guarantee's id. */
  guarantees?: Record<string, number>;
  claimedGrantIds?: string[];
  professionXp?: number;
  recipeFragments?: number;
  cityReputation?: number;
  xpLedgerVersion?: number;
}

/** The quest that a character plays by himself. */
export interface Kal7FollowedQuest {
  questId: string;
  phase: 'to-giver' | 'to-site' | 'return' | 'done';
  siteIndex: number;
  /** While its player walks by hand. */
  suspended: boolean;
  /** It has switched auto-battle on, and will switch it off. */
  battleOwned?: boolean;
  /** His player has picked it, so no other takes its place. */
  manualSelection?: boolean;
}

/** All that is saved with a character. */
export interface Kal7SavedState extends Kal7Growth {
  autoBattle?: AutoBattleState;
  kal7AutoPotion?: { health: number; mana: number };
  kal7DisabledAutoSkills?: number[];
  kal7Quests?: Record<string, Kal7LegacyQuestState>;
  kal7ArcQuests?: Record<string, Kal7ArcQuestState>;
  kal7AutoQuest?: Kal7FollowedQuest;
  kal7ArcRewards?: Kal7ArcRewards;
  kal7DungeonTickets?: Kal7DungeonTickets;
  kal7SkillLevels?: Record<number, number>;
  kal7SkillResources?: Kal7SkillResources;
  kal7AchievementClears?: Record<number, number>;
  kal7Currencies?: Kal7Currencies;
  kal7Materials?: Kal7Materials;
  kal7UltGauge?: number;
  kal7SpiritSkillCooldownRemaining?: number;
}
