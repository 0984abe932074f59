// A match of the ball game, and the questions that any rule may ask of it.
import type { SportRole } from '../../../content/abilities/sport';
import type { NationId } from '../../../content/contests/crests';
import { CUP_BRACKETS, type CupBracket } from '../../../content/contests/vcup';
import type { Id } from '../../../content/shared/constants';
import type { Point, Pos } from '../../../content/shared/geometry';
import type { SeededRandom } from '../../../content/shared/random';
import type { Entity } from '../../world/entity';
import type { CupSide, VcupPhase } from '../../world/views';
import type { WorldContext } from '../../world/worldContext';
import type { HeldBack } from '../lending';

/** A free body, in the frame of the world. Its `y` is that of its lowest point. */
export interface VcupBall extends Pos {
  readonly entityId: Id;
  vx: number;
  vy: number;
  vz: number;
  holderPid: Id | null;
  /** World times, here and below. */
  holdUntil: number;
  lastKickPid: Id | null;
  lastKickTeam: CupSide | null;
  lastKickAt: number;
  lastTouchPid: Id | null;
  lastTouchTeam: CupSide | null;
  /** Sprung out of a tussle: until then nobody has it at his feet. */
  looseUntil: number;
  /** Where it was in the last few ticks, since it was last struck: x and z in turn, the oldest overwritten. */
  readonly trail: Float64Array;
}

/** Who plays on a realm strikes at what he saw a moment ago. */
export const TRAIL_TICKS = 5;

/** Copper. */
export interface VcupWager {
  readonly side: CupSide;
  stake: number;
}

/** Players who stay together: a party, or one alone. */
export interface VcupQueueUnit {
  readonly pids: readonly Id[];
  readonly nation: NationId;
  readonly roles: Map<Id, SportRole>;
  readonly joinedAtTick: number;
  /** Names, of those who enter for their guild. */
  readonly guilds: ReadonlyMap<Id, string>;
}

export interface VcupMatch extends HeldBack {
  readonly id: number;
  readonly bracket: CupBracket;
  phase: VcupPhase;
  /** Seconds, as are all its clocks: of the countdown, after a goal, and after the end. */
  timer: number;
  briefingTimer: number;
  readonly ready: Set<Id>;
  clock: number;
  goldenClock: number;
  golden: boolean;
  scoreA: number;
  scoreB: number;
  readonly nationA: NationId;
  readonly nationB: NationId;
  readonly awayPalette: boolean;
  readonly teamA: readonly Id[];
  readonly teamB: readonly Id[];
  readonly bots: ReadonlySet<Id>;
  readonly roles: ReadonlyMap<Id, SportRole>;
  /** It counts for standings and deeds. */
  readonly rated: boolean;
  /** Bots alone, for whoever watches. */
  readonly exhibition: boolean;
  /** Taken out of the match. */
  readonly benched: Set<Id>;
  /** Their results are recorded. */
  readonly resolved: Set<Id>;
  /** By scorer. */
  readonly goals: Map<Id, number>;
  kickoffTeam: CupSide;
  kickoffGraceUntil: number;
  ball: VcupBall | null;
  /** The goal in which the ball rests after it was scored. */
  pocket: 'east' | 'west' | null;
  pendingWinner?: CupSide;
  ended: boolean;
  readonly bets: { poolA: number; poolB: number; readonly wagers: Map<Id, VcupWager>; settled: boolean };
  readonly guildEntry: ReadonlyMap<Id, string>;
  /** What moves the Sowfield's pitch to the one that they play on. */
  readonly origin: Point;
  readonly practice: { readonly ownerPid: Id; readonly slot: number } | null;
  /** Its own dice, so that no match changes the world's. */
  readonly rng: SeededRandom;
}

export interface VcupState {
  queues: Record<CupBracket, VcupQueueUnit[]>;
  match: VcupMatch | null;
  practices: VcupMatch[];
  /** Everybody's match, by player. */
  readonly seats: Map<Id, VcupMatch>;
  botPids: Id[];
  /** By name in lower case: until then he may not queue. */
  readonly deserters: Map<string, number>;
  nextMatchId: number;
  lastActivityAt: number;
  /** When somebody last stood at the grounds. */
  lastWatchedAt: number;
  /** Wins of all who have won here, also of those who have gone. */
  readonly winners: Map<string, number>;
  /** Counts whatever all players are shown alike. */
  revision: number;
}

export function createVcupState(): VcupState {
  return {
    queues: { 1: [], 2: [], 3: [], 4: [], 5: [] },
    match: null,
    practices: [],
    seats: new Map(),
    botPids: [],
    deserters: new Map(),
    nextMatchId: 1,
    lastActivityAt: 0,
    lastWatchedAt: Number.NEGATIVE_INFINITY,
    winners: new Map(),
    revision: 0,
  };
}

export const otherCupSide = (side: CupSide): CupSide => (side === 'A' ? 'B' : 'A');
export const cupTeam = ({ teamA, teamB }: VcupMatch, side: CupSide): readonly Id[] => (side === 'A' ? teamA : teamB);
export const cupPids = ({ teamA, teamB }: VcupMatch): Id[] => [...teamA, ...teamB];

export function cupSideOf({ teamA, teamB }: VcupMatch, pid: Id): CupSide | null {
  return teamA.includes(pid) ? 'A' : teamB.includes(pid) ? 'B' : null;
}

/** Of a match that runs, on the Sowfield or in practice. */
export const vcupMatchOf = (ctx: WorldContext, pid: Id): VcupMatch | undefined => ctx.vcup?.seats.get(pid);

/** The harvest truce: who plays neither hurts nor is hurt, whoever has come along. */
export const isUnderCupTruce = (ctx: WorldContext, { id, ownerId }: Entity): boolean =>
  ctx.vcup !== null && ctx.vcup.seats.size > 0 && ctx.vcup.seats.has(ownerId ?? id);

export const isCupInPlay = ({ phase }: VcupMatch): boolean => phase === 'active' || phase === 'golden';

export const isCupBracket = (bracket: number): bracket is CupBracket => CUP_BRACKETS.includes(bracket as CupBracket);

export function areCupRivals(ctx: WorldContext, pid: Id, other: Id): boolean {
  const match = vcupMatchOf(ctx, pid);
  if (!match || !isCupInPlay(match)) return false;
  const side = cupSideOf(match, pid);
  return side !== null && cupSideOf(match, other) === otherCupSide(side);
}

/** The unit of one who plays on, or undefined. */
export function cupPlayer(ctx: WorldContext, match: VcupMatch, pid: Id): Entity | undefined {
  const unit = match.benched.has(pid) ? undefined : ctx.entities.get(pid);
  return unit?.dead ? undefined : unit;
}

export const isCupKeeper = ({ roles }: VcupMatch, pid: Id): boolean => roles.get(pid) === 'keeper';

/** The goal line that a side attacks, in the world. */
export function attackedGoalX(goals: { west: { x: number }; east: { x: number } }, side: CupSide): number {
  return side === 'A' ? goals.east.x : goals.west.x;
}
