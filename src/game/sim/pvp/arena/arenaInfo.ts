// What a player is shown of the arenas.
import { ARENA_FORMATS, type ArenaFormat, arenaLayout, isRated } from '../../../content/contests/arenas';
import { FIESTA, fiestaPowerups } from '../../../content/contests/fiesta';
import type { Id } from '../../../content/shared/constants';
import { clamp01 } from '../../../content/shared/numbers';
import type { PlayerRecord } from '../../world/playerRecord';
import type { ArenaInfoView, ArenaMatchView, FiestaFighterView, FiestaMatchView } from '../../world/views';
import type { WorldContext } from '../../world/worldContext';
import { keptLadders, ladderOf } from '../ladders';
import { devuMatchView } from './devu';
import { fiestaCentre } from './fiesta';
import type { FiestaState } from './fiestaState';
import { type ArenaMatch, arenaIsDown, arenaTeam, arenaTeamOf, otherSide, type Side } from './match';
import { combatantOf } from './matches';
import { entriesOf, queuedFormat, standingOf } from './queue';

/**
 * The cast is needed because Object.fromEntries forgets which keys it was given; going through
 * ARENA_FORMATS gives every format in it a value.
 */
const byFormat = <Value>(value: (format: ArenaFormat) => Value) =>
  Object.fromEntries(ARENA_FORMATS.map((format) => [format, value(format)])) as Record<ArenaFormat, Value>;

/**
 * Formats without a rating get an empty ladder. Whether this answers with the same object as
 * before also decides if a stored view may be used again, so the result must not be copied on its
 * way.
 */
const laddersOf = keptLadders((ctx) =>
  byFormat((format) => (isRated(format) ? ladderOf(ctx, (record) => standingOf(record, format)) : [])),
);

/**
 * Counts players and not entries: two pairs waiting for 2v2 make 4. The 1v1 queue is counted by
 * its own length.
 */
function queueSize(ctx: WorldContext, format: ArenaFormat | null): number {
  if (format === null) return 0;
  if (format === '1v1') return ctx.arenaQueue1v1.length;
  return entriesOf(ctx, format).reduce((sum, { pids }) => sum + pids.length, 0);
}

/** Of those who neither wait nor fight: nearly everybody, and a realm asks for each of them in every tick. */
const atRest = new WeakMap<PlayerRecord, ArenaInfoView>();

/**
 * Answers null for a pid without a record. A view is stored only for one at rest; it is shared
 * between calls, so whoever receives it must not change it.
 */
export function arenaInfoFor(ctx: WorldContext, pid: Id): ArenaInfoView | null {
  const record = ctx.players.get(pid);
  if (!record) return null;
  const match = ctx.arenaMatches.get(pid);
  const queued = queuedFormat(ctx, pid);
  const last = match || queued ? undefined : atRest.get(record);
  // The ladders are the only thing compared. Whatever else could change in a resting player's view
  // has to come with new ladders, or he would go on seeing the old one.
  if (last && last.ladders === laddersOf(ctx)) return last;
  const info = describe(ctx, record, match, queued);
  // Dropped as soon as he waits or fights, so that his first view afterwards is built from his new
  // standing and isn't the one from before the match.
  if (match || queued) atRest.delete(record);
  else atRest.set(record, info);
  return info;
}

/**
 * Match comes before queue, and 1v1 stands in for a player who has neither, both for the standing
 * spread into the top of the view and for the ladder beside it.
 */
function describe(
  ctx: WorldContext,
  record: PlayerRecord,
  match: ArenaMatch | undefined,
  queued: ArenaFormat | null,
): ArenaInfoView {
  const format = match?.format ?? queued;
  const ladders = laddersOf(ctx);
  return {
    ...standingOf(record, format ?? '1v1'),
    standings: byFormat((each) => standingOf(record, each)),
    format,
    queued: queued !== null,
    queueSize: queueSize(ctx, format),
    match: match ? matchView(ctx, match, record.entityId) : null,
    ladder: ladders[format ?? '1v1'],
    ladders,
  };
}

/**
 * Null for one who is in neither team, and where no enemy is left: the fields about the opponent
 * are taken from the first enemy and need one.
 */
function matchView(ctx: WorldContext, match: ArenaMatch, pid: Id): ArenaMatchView | null {
  const side = arenaTeamOf(match, pid);
  const enemies = side ? arenaTeam(match, otherSide(side)).map((id) => combatantOf(ctx, id)) : [];
  if (!side || enemies.length === 0) return null;
  const [first] = enemies;
  // The clock is read as time left only once the match is over, so 7.2 is shown as 8 seconds to
  // the return. Parts that don't apply are left out altogether instead of being undefined.
  return {
    format: match.format,
    state: match.state,
    map: match.devu ? 'coliseum' : arenaLayout(match.slot).id,
    ...(match.state === 'over' && { returnIn: Math.max(0, Math.ceil(match.timer)) }),
    allies: arenaTeam(match, side)
      .filter((id) => id !== pid)
      .map((id) => combatantOf(ctx, id)),
    enemies,
    oppName: enemies.map(({ name }) => name).join(' & '),
    oppClass: first.cls,
    oppLevel: first.level,
    oppPid: first.pid,
    ...(match.devu && { devu: devuMatchView(ctx, match, match.devu, pid, side) }),
    ...(match.fiesta && { fiesta: fiestaMatchInfo(ctx, match, match.fiesta, pid, side) }),
  };
}

/**
 * Arrays that belong to the match or the record are copied, so the view stays as it was when the
 * state moves on.
 */
export function fiestaMatchInfo(
  ctx: WorldContext,
  match: ArenaMatch,
  fiesta: FiestaState,
  pid: Id,
  team: Side,
): FiestaMatchView {
  const { scoreA, scoreB, scoreLimit, wave } = fiesta;
  const centre = fiestaCentre(match);
  const fighter = (id: Id): FiestaFighterView => {
    const { name, cls } = combatantOf(ctx, id);
    return { pid: id, name, cls, kills: fiesta.kills.get(id) ?? 0, down: arenaIsDown(match, id), me: id === pid };
  };
  const offer = fiesta.offers.get(pid);
  // Scores are given both by team and from his own side. A power-up's `frac` is the share of its
  // present phase that has passed: with a quarter of the time left it is 0.75. An unknown one is
  // white.
  return {
    team,
    scoreA,
    scoreB,
    scoreLimit,
    wave,
    totalWaves: FIESTA.waves,
    myScore: team === 'A' ? scoreA : scoreB,
    theirScore: team === 'A' ? scoreB : scoreA,
    ring: { cx: centre.x, cz: centre.z, radius: fiesta.ringRadius },
    down: arenaIsDown(match, pid),
    respawnIn: Math.ceil(fiesta.respawn.get(pid) ?? 0),
    augments: [...(ctx.players.get(pid)?.fiestaAugments ?? [])],
    offer: offer ? { ...offer, choices: [...offer.choices] } : null,
    augmentPending: fiesta.pending.get(pid)?.length ?? 0,
    teamA: match.teamA.map(fighter),
    teamB: match.teamB.map(fighter),
    powerups: fiesta.powerups.map(({ id, defId, x, z, state, timer }) => ({
      id,
      defId,
      x,
      z,
      state,
      frac: clamp01(1 - timer / (state === 'spawning' ? FIESTA.powerups.forming : FIESTA.powerups.lying)),
      color: fiestaPowerups.find((row) => row.id === defId)?.color ?? 0xffffff,
    })),
  };
}
