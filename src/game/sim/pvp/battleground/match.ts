// A match on Thornhollow Fields, and the questions that any rule may ask of it.
import type { FieldTeam, RuneType } from '../../../content/contests/battleground';
import type { Id } from '../../../content/shared/constants';
import type { Pos } from '../../../content/shared/geometry';
import type { PartyRecord } from '../../groups/party';
import type { BattlegroundMatchView, FlagState } from '../../world/views';
import type { WorldContext } from '../../world/worldContext';
import type { HeldBack } from '../lending';

/** A party or one alone, who stay together. */
export interface BattlegroundQueueGroup {
  pids: Id[];
  /** Seconds. */
  waited: number;
}

export type TeamPids = [Id[], Id[]];

export interface BattlegroundProposal {
  readonly id: number;
  readonly teams: TeamPids;
  readonly groups: BattlegroundQueueGroup[];
  readonly grouped: boolean;
  readonly slot: number;
  readonly accepted: Set<Id>;
  /** World time. */
  readonly expiresAt: number;
  /** It offers a place in a match that is being fought. */
  readonly backfill?: { match: BattlegroundMatch; team: FieldTeam };
}

export interface BattlegroundFlag {
  /** Whose it is. */
  readonly team: FieldTeam;
  readonly home: Pos;
  pos: Pos;
  /** Where its carrier last stood on open ground: there it falls, though he die in a leap over a wall. */
  readonly footing: Pos;
  state: FlagState;
  carrier: Id | null;
  dropTimer: number;
  carrySeconds: number;
  vulnStacks: number;
  entityId: Id;
}

export interface BattlegroundRune {
  type: RuneType;
  readonly pos: Pos;
  active: boolean;
  cooldown: number;
  entityId: Id;
}

export interface FighterStats {
  kills: number;
  deaths: number;
  captures: number;
  assists: number;
}

export interface BattlegroundOutcome {
  matchId: number;
  durationSec: number;
  scoreCrimson: number;
  scoreAzure: number;
  ended: 'caps' | 'timer' | 'forfeit';
  grouped: boolean;
}

/** The same object stands under each of its fighters. */
export interface BattlegroundMatch extends HeldBack {
  readonly id: number;
  readonly slot: number;
  readonly teams: TeamPids;
  readonly stats: Map<Id, FighterStats>;
  readonly scores: [number, number];
  readonly flags: [BattlegroundFlag, BattlegroundFlag];
  readonly runes: BattlegroundRune[];
  state: 'countdown' | 'active' | 'ended';
  /** Seconds: down while it counts down and when it is over, up while they fight. */
  timer: number;
  winner: FieldTeam | null;
  /** Seconds until each team's fallen rise. */
  readonly waveIn: [number, number];
  /** Who has pressed the flag key since the last tick. */
  readonly pendingFlagPress: Set<Id>;
  readonly honorTeamKeys: [string, string];
  readonly rated: boolean;
  readonly grouped: boolean;
  readonly ratingAvg: [number, number];
  readonly backfilled: Set<Id>;
  readonly backfillDeclined: Set<Id>;
  /** By fighter, the party into which the match has put him. */
  readonly autoPartyPids: Map<Id, PartyRecord>;
  /** Friends whose party went up in that of their team. */
  readonly brokenParties: PartyRecord[];
  resultRecorded: boolean;
  fightersReleased: boolean;
  /** Minutes. */
  readonly timeWarningsFired: Set<number>;
  /** By victim, who struck him when, in seconds of the match; and by who was healed, who healed him. */
  readonly recentDamage: Map<Id, Map<Id, number>>;
  readonly recentSupport: Map<Id, Map<Id, number>>;
  readonly killHonorPairs: Map<string, number>;
  readonly assistHonorPairs: Map<string, number>;
  viewTick: number;
  viewShared: BattlegroundMatchView | null;
}

export const fightersOf = ({ teams }: Pick<BattlegroundMatch, 'teams'>): Id[] => [...teams[0], ...teams[1]];

export function fieldTeamOf({ teams }: Pick<BattlegroundMatch, 'teams'>, pid: Id): FieldTeam | null {
  return teams[0].includes(pid) ? 0 : teams[1].includes(pid) ? 1 : null;
}

/** What a fighter's map shows however far it is: his team, and both flags. */
export function mappedOnField(ctx: WorldContext, pid: Id): readonly Id[] {
  const match = ctx.bgMatches.get(pid);
  const team = match && fieldTeamOf(match, pid);
  if (!match || team === null || team === undefined) return [];
  return [...match.teams[team], ...match.flags.map(({ entityId }) => entityId)];
}

/** The match in which a player may be attacked now. */
export function fieldFightOf(ctx: WorldContext, pid: Id): BattlegroundMatch | null {
  const match = ctx.bgMatches.get(pid);
  return match?.state === 'active' ? match : null;
}
