// An activity as the catalogue shows it, read from the dungeons' and creatures' own tables.

import { zoneAt } from '../../../game/content/activeWorld';
import type { TalentRole } from '../../../game/content/classes/talents';
import { dungeonDefs, heroicDungeonTuning } from '../../../game/content/instances/dungeonDefs';
import {
  type FinderActivity,
  isInLevelRange,
  lockoutIdOf,
  needsSpecialization,
} from '../../../game/content/instances/finderActivities';
import { heroicLootTable } from '../../../game/content/instances/heroicLoot';
import { own } from '../../../game/content/shared/records';
import { mobTemplates } from '../../../game/content/zones/allMobs';
import type { LootEntry } from '../../../game/content/zones/mob';
import { artAddress } from '../../../game/files/artAddress';

const MINUTE_MS = 60_000;
/** Thirds don't add up to one. */
const CERTAIN = 0.999;

export type Lockouts = readonly { id: string; msRemaining: number }[];
export interface LootChance {
  itemId: string;
  chance: number;
}
export interface LootGroup {
  guaranteed: boolean;
  items: LootChance[];
}
export interface EncounterLootSummary {
  mobId: string;
  final: boolean;
  summoned: boolean;
  mechanics: string[];
  portraitUrl: string | null;
  copper: number;
  groups: LootGroup[];
  singles: LootChance[];
  heroicGroups: LootGroup[];
}

export function dungeonFinderBlockReason(activity: FinderActivity, level: number, specRole: TalentRole | null) {
  if (!isInLevelRange(activity, level)) return 'level';
  return needsSpecialization(level, specRole) ? 'spec' : null;
}

export function lockoutMinutes(activity: FinderActivity, lockouts: Lockouts): number {
  const id = lockoutIdOf(activity);
  return Math.ceil((lockouts.find((lockout) => lockout.id === id)?.msRemaining ?? 0) / MINUTE_MS);
}

/** Only those are portrayed who can be met. */
function portraitUrlOf({ dungeonId }: FinderActivity, mobId: string): string | null {
  return dungeonDefs[dungeonId] && mobTemplates[mobId] ? artAddress(`/ui/mobs/${mobId}.webp`) : null;
}

function chancesOf(entries: readonly LootEntry[]): LootChance[] {
  return entries.flatMap(({ itemId, chance }) => (itemId ? [{ itemId, chance }] : []));
}

function groupsOf(entries: readonly LootEntry[]): LootGroup[] {
  return [...new Set(entries.flatMap(({ rollGroup }) => rollGroup ?? []))].map((name) => {
    const items = chancesOf(entries.filter(({ rollGroup }) => rollGroup === name));
    return { guaranteed: items.reduce((sum, { chance }) => sum + chance, 0) >= CERTAIN, items };
  });
}

export function dungeonLootSummary(activity: FinderActivity): EncounterLootSummary[] {
  return activity.encounters.flatMap(({ mobId, final = false, summoned = false, mechanics }) => {
    const loot = mobTemplates[mobId]?.loot.filter(({ questId }) => !questId);
    if (!loot) return [];
    const heroicBoss = final && activity.difficulty === 'heroic';
    const coins = ({ copper = 0, heroicCopper = copper }: LootEntry) => (heroicBoss ? heroicCopper : copper);
    return {
      mobId,
      final,
      summoned,
      mechanics: [...mechanics],
      portraitUrl: portraitUrlOf(activity, mobId),
      copper: loot.reduce((sum, entry) => sum + coins(entry), 0),
      groups: groupsOf(loot),
      singles: chancesOf(loot.filter(({ rollGroup }) => !rollGroup)),
      heroicGroups: heroicBoss ? groupsOf(heroicLootTable[mobId] ?? []) : [],
    };
  });
}

/** What a line of any list says of an activity. */
export function activityLine(activity: FinderActivity, level: number, specRole: TalentRole | null, lockouts: Lockouts) {
  const blocked = dungeonFinderBlockReason(activity, level, specRole);
  const face = activity.encounters.find(({ final }) => final) ?? activity.encounters.at(-1);
  return {
    ...activity,
    portraitUrl: portraitUrlOf(activity, face?.mobId ?? ''),
    eligible: blocked === null,
    blocked,
    lockedMinutes: lockoutMinutes(activity, lockouts),
  };
}
export type ActivityLine = ReturnType<typeof activityLine>;

export function dungeonFinderActivityRow(...args: Parameters<typeof activityLine>) {
  const [activity] = args;
  const door = own(dungeonDefs, activity.entranceDungeonId)?.doorPos;
  const tuning = activity.difficulty === 'heroic' ? own(heroicDungeonTuning, activity.dungeonId) : undefined;
  return {
    ...activityLine(...args),
    /** Null while the world has no such door. */
    entrance: door ? { ...door, zoneId: zoneAt(door.x, door.z).id } : null,
    heroicMarks: tuning?.marksPerParticipant ?? 0,
    encounters: dungeonLootSummary(activity),
  };
}
export type DungeonFinderActivityView = ReturnType<typeof dungeonFinderActivityRow>;
