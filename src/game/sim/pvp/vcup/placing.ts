// Who stands where: the kick-off, and who may be on the pitch at all.
import { isInCupEnclosure, SOWFIELD } from '../../../content/contests/sowfield';
import { distXZ, type Point } from '../../../content/shared/geometry';
import { MOVEMENT } from '../../../content/shared/movement';
import { clamp } from '../../../content/shared/numbers';
import { placeOnGround, walkingHeight } from '../../movement/ground';
import { resolveMove } from '../../movement/steering';
import type { Entity } from '../../world/entity';
import type { CupSide } from '../../world/views';
import type { WorldContext } from '../../world/worldContext';
import { cupPids, cupPlayer, cupTeam, isCupKeeper, type VcupMatch } from './match';

// Yards.
const KICKER_BEHIND = 1.6;
const KEEPER_BEFORE_LINE = 1.2;
const CIRCLE = 5;
const EJECT_MARGIN = 1.3;
const PLAYER_RADIUS = 0.5;
const MOST_PUSH = 0.2;

/** Straight behind the ball he would hide it from his own player. */
const KICKER_LOOKS_ASIDE = (35 * Math.PI) / 180;

/** Before the centre spot, as side A looks east; B has them mirrored, since the bots' lanes are the same for both. */
const formation: readonly Point[] = [
  { x: -6, z: 0 },
  { x: -12, z: 9 },
  { x: -12, z: -9 },
  { x: -20, z: 4 },
  { x: -24, z: -4 },
];

const { centre, goals, pitch, mouth, goalDepth } = SOWFIELD;

function kickoffSpot(match: VcupMatch, side: CupSide, pid: number, index: number, kicks: boolean): Point {
  const forward = side === 'A' ? 1 : -1;
  const { x: line } = side === 'A' ? goals.west : goals.east;
  if (isCupKeeper(match, pid)) return { x: line + forward * KEEPER_BEFORE_LINE, z: centre.z };
  if (kicks) return { x: centre.x - forward * KICKER_BEHIND, z: centre.z };
  const spot = formation[Math.min(index, formation.length - 1)];
  const at = { x: centre.x + forward * spot.x, z: centre.z + spot.z };
  const crowds = side !== match.kickoffTeam && distXZ(at, centre) < CIRCLE;
  return crowds ? { x: centre.x - forward * CIRCLE, z: at.z } : at;
}

export function placeVcupKickoff(ctx: WorldContext, match: VcupMatch): void {
  for (const side of ['A', 'B'] as const) {
    const team = cupTeam(match, side);
    const kicker =
      side === match.kickoffTeam &&
      team.find((pid) => !isCupKeeper(match, pid) && cupPlayer(ctx, match, pid) !== undefined);
    for (const [index, pid] of team.entries()) {
      const unit = cupPlayer(ctx, match, pid);
      if (!unit) continue;
      const { x, z } = kickoffSpot(match, side, pid, index, pid === kicker);
      placeOnGround(ctx, unit, x + match.origin.x, z + match.origin.z);
      const turn = Math.PI / 2 + (pid === kicker ? KICKER_LOOKS_ASIDE : 0);
      unit.facing = unit.prevFacing = side === 'A' ? turn : -turn;
    }
  }
}

/** Whoever has no business there is put behind the nearest boards; behind the net, if he stands before a goal. */
export function ejectVcupIntruders(ctx: WorldContext, match: VcupMatch): void {
  const { origin } = match;
  const { x: middleX, z: middleZ } = centre;
  const reach = Math.hypot(pitch.maxX - middleX + goalDepth, pitch.maxZ - middleZ) + 1;
  const intruders: Entity[] = [];
  ctx.playerGrid.forEachInRadius(middleX + origin.x, middleZ + origin.z, reach, (player) => {
    const { x, z } = player.pos;
    if (ctx.vcup?.seats.get(player.id) !== match && isInCupEnclosure(x - origin.x, z - origin.z))
      intruders.push(player);
  });
  for (const unit of intruders) {
    const x = unit.pos.x - origin.x;
    const z = unit.pos.z - origin.z;
    const behindNet = z > mouth.minZ && z < mouth.maxZ ? goalDepth : 0;
    const ways = [
      { gap: pitch.maxZ - z, x, z: pitch.maxZ + EJECT_MARGIN },
      { gap: z - pitch.minZ, x, z: pitch.minZ - EJECT_MARGIN },
      { gap: pitch.maxX - x, x: pitch.maxX + behindNet + EJECT_MARGIN, z },
      { gap: x - pitch.minX, x: pitch.minX - behindNet - EJECT_MARGIN, z },
    ];
    const out = ways.reduce((best, way) => (way.gap < best.gap ? way : best));
    placeOnGround(ctx, unit, out.x + origin.x, out.z + origin.z);
  }
}

/** A step aside, not a jump: his own movement goes on. */
function shift(ctx: WorldContext, unit: Entity, x: number, z: number): void {
  unit.pos.x = x;
  unit.pos.z = z;
  if (unit.onGround) unit.pos.y = walkingHeight(ctx.cfg.seed, x, z);
}

/** Half of the overlap each. */
export function separateVcupPlayers(ctx: WorldContext, match: VcupMatch): void {
  const pids = cupPids(match);
  for (let first = 0; first < pids.length; first++) {
    const a = cupPlayer(ctx, match, pids[first]);
    for (let second = first + 1; a && second < pids.length; second++) {
      const b = cupPlayer(ctx, match, pids[second]);
      if (b) pushApart(ctx, match, a, b);
    }
  }
}

function pushApart(ctx: WorldContext, match: VcupMatch, a: Entity, b: Entity): void {
  const dx = b.pos.x - a.pos.x;
  const dz = b.pos.z - a.pos.z;
  if (Math.abs(dx) >= 2 * PLAYER_RADIUS || Math.abs(dz) >= 2 * PLAYER_RADIUS) return;
  const gap = Math.sqrt(dx * dx + dz * dz);
  if (gap >= 2 * PLAYER_RADIUS) return;
  const push = Math.min(MOST_PUSH, (2 * PLAYER_RADIUS - gap) / 2);
  const [dirX, dirZ] = gap > 1e-6 ? [dx / gap, dz / gap] : [1, 0];
  for (const [unit, way] of [
    [a, -push],
    [b, push],
  ] as const) {
    const { x, z } = unit.pos;
    const goal = { x: x + dirX * way, z: z + dirZ * way };
    const reached = match.practice ? goal : resolveMove(ctx, x, z, goal.x, goal.z, MOVEMENT.bodyRadius, unit);
    shift(ctx, unit, reached.x, reached.z);
  }
}

/** The Sowfield's entrance is shut for those who play, and in practice so are the goals. */
export function keepOnPitch(ctx: WorldContext, match: VcupMatch): void {
  const { origin, practice } = match;
  for (const pid of cupPids(match)) {
    const unit = cupPlayer(ctx, match, pid);
    if (!unit) continue;
    const { x, z } = unit.pos;
    const inMouth = !practice && z - origin.z > mouth.minZ && z - origin.z < mouth.maxZ;
    const depth = inMouth ? goalDepth : 0;
    const keptX = clamp(
      x,
      pitch.minX - depth + PLAYER_RADIUS + origin.x,
      pitch.maxX + depth - PLAYER_RADIUS + origin.x,
    );
    const keptZ = clamp(z, pitch.minZ + PLAYER_RADIUS + origin.z, pitch.maxZ - PLAYER_RADIUS + origin.z);
    if (keptX !== x || keptZ !== z) shift(ctx, unit, keptX, keptZ);
  }
}
