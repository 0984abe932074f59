// An arena match, and the questions that any rule may ask of it.
import type { ArenaFormat } from '../../../content/contests/arenas';
import type { Id } from '../../../content/shared/constants';
import type { WorldContext } from '../../world/worldContext';
import type { HeldBack } from '../lending';
import type { DevuState } from './devuState';
import type { FiestaState } from './fiestaState';

export type Side = 'A' | 'B';

export interface ArenaQueueEntry {
  /** One or more who stay together. */
  pids: Id[];
  rating: number;
}

/** The same object stands under each of its participants. */
export interface ArenaMatch extends HeldBack {
  readonly id: number;
  readonly format: ArenaFormat;
  readonly teamA: readonly Id[];
  readonly teamB: readonly Id[];
  readonly slot: number;
  state: 'countdown' | 'active' | 'over';
  /** Seconds: down while it counts down and when it is over, up while they fight. */
  timer: number;
  readonly ratingA: number;
  readonly ratingB: number;
  readonly defeated: Set<Id>;
  resultRecorded: boolean;
  /** With one of the bots among them, it pays and proves nothing. */
  readonly practice: boolean;
  /** Names the team's fighters by what outlasts a session. */
  readonly honorTeamAKey: string;
  readonly honorTeamBKey: string;
  readonly fiesta?: FiestaState;
  readonly devu?: DevuState;
}

export const arenaAllPids = ({ teamA, teamB }: ArenaMatch): Id[] => [...teamA, ...teamB];

export function arenaTeamOf({ teamA, teamB }: ArenaMatch, pid: Id): Side | null {
  return teamA.includes(pid) ? 'A' : teamB.includes(pid) ? 'B' : null;
}

export const arenaTeam = (match: ArenaMatch, side: Side): readonly Id[] => (side === 'A' ? match.teamA : match.teamB);

export const otherSide = (side: Side): Side => (side === 'A' ? 'B' : 'A');

export function isArenaCrossTeam(match: ArenaMatch, pid: Id, other: Id): boolean {
  const side = arenaTeamOf(match, pid);
  return side !== null && arenaTeamOf(match, other) === otherSide(side);
}

/** Waits to be revived. */
export const arenaIsDown = ({ fiesta, devu }: ArenaMatch, pid: Id): boolean =>
  (fiesta ?? devu)?.respawn.has(pid) === true;

/** He may have gone from a match that goes on without him. */
export const isPresent = (ctx: WorldContext, match: ArenaMatch, pid: Id): boolean =>
  ctx.arenaMatches.get(pid) === match && ctx.entities.has(pid);

/** The match in which a player may be attacked now. */
export function arenaFightOf(ctx: WorldContext, pid: Id): ArenaMatch | null {
  const match = ctx.arenaMatches.get(pid);
  return match?.state === 'active' && !match.defeated.has(pid) ? match : null;
}
