// Which dungeons stand open, and which of the campaign's take a ticket.

export interface DungeonSourceProfile {
  readonly source: 'qel' | 'kal7';
  readonly admission: 'open' | 'ticketed';
  readonly tuningProfile: string;
  readonly rewardProfile: string;
}

const open: DungeonSourceProfile = Object.freeze({
  source: 'qel',
  admission: 'open',
  tuningProfile: 'ostravel-open-dungeon',
  rewardProfile: 'ostravel-grind',
});
const ticketed: DungeonSourceProfile = Object.freeze({
  source: 'kal7',
  admission: 'ticketed',
  tuningProfile: 'ostravel-ticket-dungeon',
  rewardProfile: 'kal7-premium',
});

export const classicDungeonIds: readonly string[] = [
  'hollow_crypt',
  'sunken_bastion',
  'gravewyrm_sanctum',
  'drowned_temple',
  'nythraxis_crypt',
  'nythraxis_boss_arena',
  'wildheart_basin',
  'the_last_keep',
  'dawnhold_castle',
];

export const Kal7TicketRules = Object.freeze({
  ticketType: 3,
  ticketCost: 1,
  defaultMax: 2,
  resetHour: 5,
  resetMinute: 0,
  ticketItemId: 601201603,
});

export interface Kal7TicketedDungeon {
  readonly dungeonId: number;
  readonly stageId: number;
  readonly minLevel: number;
  readonly startLevel: number;
  readonly recommendedPlayers: number;
  readonly durationSeconds: number;
  readonly requiredCombatPower: number;
  readonly recommendedCombatPower: number;
}

export const kal7TicketedDungeons: readonly Kal7TicketedDungeon[] = (
  [
    [101, 200501400, 20, 11000, 13200],
    [102, 200400201, 30, 20000, 24600],
    [103, 200501020, 40, 29000, 36100],
    [104, 200400501, 50, 39000, 48600],
    [105, 200400401, 60, 46000, 57000],
    [106, 200400301, 70, 52000, 64800],
  ] as const
).map(([dungeonId, stageId, startLevel, requiredCombatPower, recommendedCombatPower]) =>
  Object.freeze({
    dungeonId,
    stageId,
    minLevel: 20,
    startLevel,
    recommendedPlayers: 5,
    durationSeconds: 3600,
    requiredCombatPower,
    recommendedCombatPower,
  }),
);

export function dungeonSourceProfile(dungeonId: string | number): DungeonSourceProfile | undefined {
  if (typeof dungeonId === 'string') return classicDungeonIds.includes(dungeonId) ? open : undefined;
  return kal7TicketedDungeons.some((row) => row.dungeonId === dungeonId) ? ticketed : undefined;
}

export function dungeonSourceKind(dungeonId: string | number): 'qel-open' | 'kal7-ticketed' | 'unknown' {
  const profile = dungeonSourceProfile(dungeonId);
  if (!profile) return 'unknown';
  return profile.admission === 'open' ? 'qel-open' : 'kal7-ticketed';
}

/** The chain of the story never waits for a ticket. */
const storyBound: Readonly<Record<string, number>> = {
  'M04-Q05': 101,
  'M08-Q05': 102,
  'M12-Q05': 103,
  'M16-Q04': 104,
  'M20-Q05': 105,
};

export function kal7StoryBoundDungeon(questId: string): number | undefined {
  return Object.hasOwn(storyBound, questId) ? storyBound[questId] : undefined;
}

export function kal7DungeonForQuest(questId: string): number | undefined {
  const bound = kal7StoryBoundDungeon(questId);
  if (bound !== undefined) return bound;
  const arc = Number(/^M(\d{2})-/.exec(questId)?.[1] ?? 0);
  if (arc < 1 || arc > 20) return undefined;
  return arc >= 19 ? 106 : 101 + Math.min(4, Math.floor((arc - 1) / 4));
}
