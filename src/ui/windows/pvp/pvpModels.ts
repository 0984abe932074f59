// What the panel shows of the arenas, as plain records.
import { ARENA_LEVEL, ARENA_TEAM_SIZE, type ArenaFormat, isRated } from '../../../game/content/contests/arenas';
import { FIELD_LEVEL } from '../../../game/content/contests/battleground';
import { FIRST_WIN_BONUS } from '../../../game/content/contests/honor';
import { type Id, isPlayerClass } from '../../../game/content/shared/constants';
import type { PartyInfoView } from '../../../game/sim/groups/partyView';
import type { ArenaInfoView, ArenaLadderRow, ArenaStanding, BattlegroundInfoView } from '../../../game/sim/world/views';

/** In the strip's order. The first is the battleground's. */
export const PVP_TABS = ['ravenrift', 'fiesta', '1v1', '2v2', 'devu3', 'devu5'] as const;
export type PvpTab = (typeof PVP_TABS)[number];

/** A row of the answer to a request for the best of all time. */
export interface AllTimeLadderRow extends Omit<ArenaStanding, 'draws'> {
  name: string;
  class: string;
  level: number;
  draws?: number;
}

export interface LadderRow extends ArenaStanding {
  rank: number;
  me: boolean;
  name: string;
  cls: string;
  knownClass: boolean;
  /** Of the all-time ladder alone. */
  level?: number;
}

export interface Viewer {
  pid: Id;
  name: string;
  level: number;
}

export interface PvpTabStripView {
  tabs: { id: PvpTab; active: boolean; locked: boolean }[];
  active: PvpTab;
  /** The shown tab is no longer the player's to choose. */
  commit: boolean;
}

/** Whoever waits or fights sees those brackets, and no others. */
export function pvpTabStrip(
  selected: PvpTab,
  arena: ArenaInfoView | null,
  field: BattlegroundInfoView | null,
): PvpTabStripView {
  const isOnField = field !== null && (field.queued || field.match !== null);
  const held = PVP_TABS.filter((id) => (id === 'ravenrift' ? isOnField : id === arena?.format));
  const active = held.length === 0 || held.includes(selected) ? selected : held[0];
  const tabs = PVP_TABS.map((id) => ({ id, active: id === active, locked: held.length > 0 && !held.includes(id) }));
  return { tabs, active, commit: active !== selected };
}

function arenaAction(arena: ArenaInfoView, bracket: ArenaFormat, viewer: Viewer, party: PartyInfoView | null) {
  if (arena.match) return { kind: 'in-match', oppName: arena.match.oppName } as const;
  if (arena.queued) return { kind: 'queued', queueSize: arena.queueSize } as const;
  const size = ARENA_TEAM_SIZE[bracket];
  const members = party?.members ?? [];
  const isTooLarge = members.length > size;
  const fits = size > 1 && members.length >= 2 && !isTooLarge;
  const tooLow = (level: number) => isRated(bracket) && level < ARENA_LEVEL;
  const belowMinLevel = tooLow(viewer.level) || (fits && members.some(({ level }) => tooLow(level)));
  const queueDisabled = belowMinLevel || isTooLarge || (fits && party?.leader !== viewer.pid);
  return { kind: 'idle', queueDisabled, belowMinLevel, isTooLarge } as const;
}

const onlineRows = (rows: readonly ArenaLadderRow[], pid: Id) =>
  rows.map((row, index): LadderRow => ({ ...row, rank: index + 1, me: row.pid === pid, knownClass: true }));

const allTimeRows = (rows: readonly AllTimeLadderRow[] | undefined, name: string) =>
  rows?.map(
    (row, index): LadderRow => ({
      ...row,
      draws: row.draws ?? 0,
      cls: row.class,
      rank: index + 1,
      me: row.name === name,
      knownClass: isPlayerClass(row.class),
    }),
  );

export function battlegroundPanelModel(
  info: BattlegroundInfoView | null,
  viewer: Viewer,
  party: PartyInfoView | null,
  allTime?: readonly AllTimeLadderRow[],
) {
  if (!info) return { kind: 'offline' } as const;
  const { rating, wins, losses, draws = 0, captures, match, queued, queueSize, queuedParty } = info;
  const partySize = party?.members.length ?? 1;
  const action = match
    ? ({ kind: 'in-match', scoreCrimson: match.scores[0], scoreAzure: match.scores[1] } as const)
    : queued
      ? ({ kind: 'queued', queueSize, queuedParty } as const)
      : ({
          kind: 'idle',
          partySize,
          requiredLevel: FIELD_LEVEL,
          locked: viewer.level < FIELD_LEVEL,
          queueDisabled: partySize > 1 && party?.leader !== viewer.pid,
        } as const);
  const view = {
    kind: 'live',
    rating,
    wins,
    losses,
    draws,
    captures,
    action,
    firstWinBonus: info.firstWinBonusReady ? FIRST_WIN_BONUS : null,
    ladder: onlineRows(info.ladder, viewer.pid),
    allTime: allTimeRows(allTime, viewer.name),
  } as const;
  return { ...view, sig: JSON.stringify(view) };
}
export type BattlegroundPanelView = ReturnType<typeof battlegroundPanelModel>;

export function arenaPanelModel(
  arena: ArenaInfoView | null,
  selected: ArenaFormat,
  viewer: Viewer,
  party: PartyInfoView | null,
  allTime?: readonly AllTimeLadderRow[],
) {
  if (!arena) return { kind: 'offline' } as const;
  const bracket = arena.format ?? selected;
  const size = ARENA_TEAM_SIZE[bracket];
  const action = arenaAction(arena, bracket, viewer, party);
  const members = (action.kind === 'idle' && size > 1 && party?.members) || [];
  const isDevu = bracket === 'devu3' || bracket === 'devu5';
  const view = {
    kind: 'live',
    bracket,
    standing: arena.standings[bracket],
    isTeamBracket: size > 1,
    party:
      members.length >= 2 && members.length <= size
        ? members.map((mate) => ({ ...mate, me: mate.pid === viewer.pid }))
        : [],
    action,
    matchMap: isDevu ? undefined : arena.match?.map,
    ladder: onlineRows(arena.ladders[bracket], viewer.pid),
    allTime: allTimeRows(allTime, viewer.name),
  } as const;
  return { ...view, sig: JSON.stringify(view) };
}

export type ArenaPanelView = ReturnType<typeof arenaPanelModel>;
