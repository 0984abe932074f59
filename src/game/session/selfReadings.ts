// Which of a seat's readings travel to its client. All do, and every query without arguments, unless named here.
import { isPlainRecord } from '../content/classes/allocation';
import { TALENT_ROW_LEVELS, type TalentAllocation } from '../content/classes/talents';
import { TICK_SECONDS } from '../content/shared/constants';
import { distXZ } from '../content/shared/geometry';
import { isAtMerchant } from '../sim/economy/market';
import { cupNewsMark } from '../sim/pvp/vcup/cupInfo';
import type { GameWorldQueries } from '../sim/world/gameWorld';
import { type QueryName, queries, type ReadingName, readings } from '../sim/world/readings';
import type { Viewer } from '../sim/world/viewer';
import type { DeathZone, GroundCircleView, RaidLockout } from '../sim/world/views';
import { COME_RANGE } from './protocol';
import { deadline, secondsUntil, type WireForm } from './wireForms';

/** Known from the greeting and the snapshot's head, sent in a way of their own, or worked out by the functions that both ends share. */
// biome-ignore format: a list of names
export const SESSION_READINGS = [
  'playerId', 'player', 'entities', 'cfg', 'time', 'tickCount', 'realm', 'accountAdmin', 'petSpecialCommandsSupported',
  'known', 'talentMods', 'stationPlacements', 'recipeList', 'partyInfo', 'socialInfo', 'devCommandsAvailable',
] as const satisfies ReadingName[];
export type SessionReading = (typeof SESSION_READINGS)[number];

/** They take no arguments, but are answered by the realm's routes or by the session itself. */
// biome-ignore format: a list of names
const UNSENT_QUERIES = [
  'takeActionBarLayoutRestore', 'deedsRecent', 'deedsRarity', 'dailyRewards', 'dailyRewardHistory', 'spinDailyReward',
  'guildBankLog', 'kal7ActionAbilities', 'kal7QuestTrackerEntries', 'kal7QuestStatusText', 'reliquaryCatalogCompletion',
  'reliquaryCuratorRank',
] as const satisfies QueryName[];

/** The queries that the session must answer itself: those with arguments can't be sent ahead. */
export type SessionQuery =
  | (typeof UNSENT_QUERIES)[number]
  | { [Name in QueryName]: Required<Parameters<GameWorldQueries[Name]>> extends [] ? never : Name }[QueryName];

export interface SentReading {
  name: ReadingName | QueryName;
  read(viewer: Viewer): unknown;
  form?: WireForm<unknown, unknown, Viewer>;
  /** It runs by the clock: the client works it out anew at every snapshot, and the realm looks at it in every tick. */
  timed?: true;
  /** Others change it under his eyes: the realm looks at it in every tick. For what is hardly ever there. */
  watched?: true;
  /** While this answers the same, others have changed nothing in it, and that look is spared. */
  newsMark?(viewer: Viewer): unknown;
  /** Its events keep it up on the client, so it is sent only when all is sent anew. */
  followsEvents?: true;
  /** It is large, and others can change it at will: it is looked at no oftener than this. */
  restTicks?: number;
  /** The same, but only for others' sake: what he does himself, and his coming and going, are shown at once. */
  othersRest?: { ticks: number; isThere(viewer: Viewer): boolean };
  /** It answers the same record until something in it has changed, so there is no need to look inside. */
  steady?: true;
  /** A large record of which little changes at a time: after the first time only the fields that differ are sent. */
  byField?: true;
}

/** Behind the name of a reading whose changed fields are all that comes. */
export const SOME_FIELDS = '+';

const LONGEST_ID = 128; // characters

/** Null unless it is an allocation and nothing else. */
export function decodeTalentLoadout(value: unknown): TalentAllocation | null {
  const isId = (id: unknown): id is string => typeof id === 'string' && id !== '' && id.length <= LONGEST_ID;
  if (!isPlainRecord(value) || Object.keys(value).sort().join() !== 'rows,spec') return null;
  const { spec, rows } = value;
  if ((spec !== null && !isId(spec)) || !isPlainRecord(rows)) return null;
  const isRow = ([level, option]: [string, unknown]) => TALENT_ROW_LEVELS.map(String).includes(level) && isId(option);
  return Object.entries(rows).every(isRow) ? { spec, rows: { ...(rows as Record<string, string>) } } : null;
}

const groundCircles: WireForm<readonly GroundCircleView[], readonly GroundCircleView[], Viewer> = {
  toWire: (circles, time, { unit }) =>
    circles.length === 0
      ? circles
      : circles
          .filter((circle) => distXZ(circle, unit.pos) <= COME_RANGE)
          .map((circle) => ({ ...circle, remaining: deadline(time, circle.remaining) })),
  fromWire: (circles, time) =>
    circles.map((circle) => ({ ...circle, remaining: secondsUntil(circle.remaining, time) })),
};

const deathZones: WireForm<readonly DeathZone[], readonly DeathZone[], Viewer> = {
  toWire: (zones, time) =>
    zones.map(({ x, z, radius, remaining, total }) => ({ x, z, radius, remaining: deadline(time, remaining), total })),
  fromWire: (zones, time) => zones.map((zone) => ({ ...zone, remaining: secondsUntil(zone.remaining, time) })),
};

/** As what it read when the world's clock stood at zero. */
const stopwatch: WireForm<number, number, Viewer> = {
  toWire: (seconds, time) => deadline(-time, seconds),
  fromWire: (atZero, time) => atZero + time,
};

export type WireDeadlines = [id: string, at: number][];
const deadlines: WireForm<Map<string, number>, WireDeadlines, Viewer> = {
  toWire: (left, time) => Array.from(left, ([id, seconds]) => [id, deadline(time, seconds)]),
  fromWire: (ends, time) => new Map(ends.map(([id, at]) => [id, secondsUntil(at, time)])),
};

const LOCKOUT_STEP = 10; // seconds

/** They end by the wall's clock, which never quite keeps step with the world's. */
const lockouts: WireForm<readonly RaidLockout[], WireDeadlines, Viewer> = {
  toWire: (running, time) =>
    running.map(({ id, msRemaining }) => [id, LOCKOUT_STEP * Math.ceil((time + msRemaining / 1000) / LOCKOUT_STEP)]),
  fromWire: (ends, time) => ends.map(([id, at]) => ({ id, msRemaining: 1000 * secondsUntil(at, time) })),
};

const allocation: WireForm<TalentAllocation, unknown, Viewer> = {
  toWire: (talents) => talents,
  fromWire: (wire) => decodeTalentLoadout(wire) ?? { spec: null, rows: {} },
};

const peculiar: { [Name in SentReading['name']]?: Omit<SentReading, 'name' | 'read'> } = {
  talents: { form: allocation },
  nodeCooldowns: { form: deadlines },
  raidLockouts: { form: lockouts, timed: true },
  playtimeSeconds: { form: stopwatch, timed: true, restTicks: 1 / TICK_SECONDS },
  activeFrostRings: { form: groundCircles, timed: true },
  activeTemporalHourglasses: { form: groundCircles, timed: true },
  activeConsecrations: { form: groundCircles, timed: true },
  riftBossDeathZones: { form: deathZones, timed: true },
  dungeonFinderBoard: { restTicks: 2 / TICK_SECONDS },
  commissionOrders: { steady: true },
  mailInfo: { steady: true },
  deedStats: { steady: true },
  reliquaryFirstFind: { steady: true },
  reliquaryObtainCounts: { steady: true },
  bgInfo: { steady: true },
  arenaInfo: { steady: true },
  kal7PlayerState: { byField: true },
  kal7RunningSkills: { form: deadlines, timed: true, newsMark: ({ ctx }) => (ctx.cfg.rules ? ctx.tickCount : null) },
  tradeInfo: { watched: true },
  cupInfo: { watched: true, newsMark: ({ ctx, unit }) => cupNewsMark(ctx, unit), steady: true },
  marketInfo: {
    steady: true,
    othersRest: { ticks: 2 / TICK_SECONDS, isThere: ({ ctx, pid }) => isAtMerchant(ctx, pid) },
  },
  mountRaceView: { followsEvents: true },
  riftFloor: { followsEvents: true },
  riftEventExpiresAtMs: { followsEvents: true },
  lockpickState: { followsEvents: true },
};

/** A promise can't be sent ahead. A query that the compiler misses here belongs among the unsent ones. */
type Promised = {
  [Name in QueryName]: ReturnType<GameWorldQueries[Name]> extends Promise<unknown> ? Name : never;
}[QueryName];
const unsent: readonly string[] & Record<Exclude<Promised, SessionQuery>, never> = [
  ...SESSION_READINGS,
  ...UNSENT_QUERIES,
];

/** Every row has every field, and so one shape: a realm goes through them thousands of times a tick. */
const common: Required<{ [Field in Exclude<keyof SentReading, 'name' | 'read'>]: undefined }> = {
  form: undefined,
  timed: undefined,
  watched: undefined,
  newsMark: undefined,
  followsEvents: undefined,
  restTicks: undefined,
  othersRest: undefined,
  steady: undefined,
  byField: undefined,
};

export const sentReadings: readonly SentReading[] = [...Object.entries(readings), ...Object.entries(queries)]
  .filter(([name, read]) => read.length <= 1 && !unsent.includes(name))
  .map(([name, read]) => ({ name, read, ...common, ...peculiar[name as SentReading['name']] }) as SentReading);
