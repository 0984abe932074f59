// One horizontal step of a player's body: a swept circle that slides along walls, steps up and refuses cliffs.
import { TICK_SECONDS } from '../../content/shared/constants';
import type { Point, Pos } from '../../content/shared/geometry';
import { MOVEMENT } from '../../content/shared/movement';
import { groundHeight } from '../../content/terrain/height';
import type { Entity } from '../world/entity';
import { type Collider, type Contact, colliderPenetration, colliderTopAt, sweepCircleToCollider } from './collider';
import { collisionWorldFor, sweepMoveAgainstColliders } from './colliders';
import { crossesBarrier, downhillAt, isSteepGround, risesTooSteeply, standAt, supportHeight } from './ground';

export interface GroundMoveParams {
  seed: number;
  grounded: boolean;
  swimming: boolean;
  ignoreFences: boolean;
}
export interface GroundMoveResult extends Pos {
  /** A wall or a slope took part of the move. */
  blocked: boolean;
  /** Height gained by stepping onto a top. */
  stepped: number;
}

/** Running totals, for the performance panel. */
export const groundSolverStats = { solves: 0, candidates: 0, sweeps: 0 };

/** A body in the air still lands on a top this far above its feet. */
export const AIRBORNE_PROBE = 0.1;
const MAX_SLIDES = 4;
const MIN_MOVE = 1e-4;
/** The gap kept to a wall, so that the next sweep doesn't start inside it. */
const SKIN = 0.01;

const walls: Collider[] = [];
const contact: Contact = { nx: 0, nz: 0, t: 0, depth: 0 };
const downhill: Point = { x: 0, z: 0 };

export function solveGroundMove(
  params: GroundMoveParams,
  from: Pos,
  dx: number,
  dz: number,
  out: GroundMoveResult,
): void {
  const { seed } = params;
  const reach = params.grounded || params.swimming ? MOVEMENT.stepHeight : AIRBORNE_PROBE;
  gatherWalls(params, from, Math.abs(dx) + Math.abs(dz), reach);
  out.x = from.x;
  out.y = from.y;
  out.z = from.z;
  out.blocked = false;
  out.stepped = 0;
  depenetrate(out);
  const { x, z } = out;

  slideAlongWalls(out, dx, dz);
  if (groundRefuses(params, from, out)) {
    // Keep the part of the move that follows the contour.
    out.x = x;
    out.z = z;
    out.blocked = true;
    if (downhillAt(seed, x, z, downhill)) {
      const across = dx * downhill.x + dz * downhill.z;
      slideAlongWalls(out, dx - across * downhill.x, dz - across * downhill.z);
    }
    if (groundRefuses(params, from, out)) {
      out.x = x;
      out.z = z;
    }
  }

  if (!params.grounded && !params.swimming) return;
  const support = supportHeight(seed, out.x, out.z, from.y + reach);
  if (support > from.y && support > groundHeight(out.x, out.z, seed)) {
    out.stepped = support - from.y;
    out.y = support;
  }
}

/** What is near and too high to pass over or to step onto. */
function gatherWalls(params: GroundMoveParams, from: Pos, length: number, reach: number): void {
  const around = length + MOVEMENT.bodyRadius + 1;
  walls.length = 0;
  collisionWorldFor(params.seed).collectCollidersInBox(
    from.x - around,
    from.z - around,
    from.x + around,
    from.z + around,
    walls,
  );
  groundSolverStats.solves++;
  groundSolverStats.candidates += walls.length;
  let kept = 0;
  for (const wall of walls) {
    const clearance = from.y + (wall.raisedGround ? MOVEMENT.stepHeight : wall.standable ? reach : 0.001);
    if (wall.fence ? !params.ignoreFences : colliderTopAt(wall, from.x, from.z) > clearance) walls[kept++] = wall;
  }
  walls.length = kept;
}

function depenetrate(at: Point): void {
  for (let pass = 0, moved = true; moved && pass < MAX_SLIDES; pass++) {
    moved = false;
    for (const wall of walls) {
      if (!colliderPenetration(wall, at.x, at.z, MOVEMENT.bodyRadius, contact)) continue;
      at.x += contact.nx * (contact.depth + SKIN);
      at.z += contact.nz * (contact.depth + SKIN);
      moved = true;
    }
  }
}

function slideAlongWalls(at: GroundMoveResult, moveX: number, moveZ: number): void {
  let dx = moveX;
  let dz = moveZ;
  for (let slide = 0; slide < MAX_SLIDES; slide++) {
    const length = Math.sqrt(dx * dx + dz * dz);
    if (length < MIN_MOVE) return;
    let first = Infinity;
    let nx = 0;
    let nz = 0;
    groundSolverStats.sweeps += walls.length;
    for (const wall of walls) {
      if (!sweepCircleToCollider(wall, at.x, at.z, dx, dz, MOVEMENT.bodyRadius, contact)) continue;
      if (contact.t >= first || dx * contact.nx + dz * contact.nz > -1e-9) continue;
      first = contact.t;
      nx = contact.nx;
      nz = contact.nz;
    }
    const share = first === Infinity ? 1 : Math.max(0, first - SKIN / length);
    at.x += dx * share;
    at.z += dz * share;
    if (first === Infinity) return;
    at.blocked = true;
    const into = dx * nx + dz * nz;
    dx = (dx - into * nx) * (1 - share);
    dz = (dz - into * nz) * (1 - share);
  }
}

function groundRefuses(params: GroundMoveParams, from: Pos, to: Point): boolean {
  if (crossesBarrier(to.x, from.z, to.z)) return true;
  const dx = to.x - from.x;
  const dz = to.z - from.z;
  // A swimmer glides over any bottom, and may haul himself onto a low bank or deck.
  const feet = params.swimming ? from.y + MOVEMENT.swimDraft + MOVEMENT.stepHeight : from.y;
  return risesTooSteeply(params.seed, feet, to.x, to.z, Math.sqrt(dx * dx + dz * dz));
}

const ESCAPE_DISTANCES = [0.5, 1, 2, 3];
const ESCAPE_DIRECTIONS = 16;

/** Works a body that is wedged in a steep crease toward the nearest foothold, but never up the cliff. */
export function settleOnSlope(seed: number, unit: Entity): void {
  const { x, y, z } = unit.pos;
  const step = MOVEMENT.slideSpeed * TICK_SECONDS;
  for (const distance of ESCAPE_DISTANCES) {
    for (let direction = 0; direction < ESCAPE_DIRECTIONS; direction++) {
      const dx = Math.sin((2 * Math.PI * direction) / ESCAPE_DIRECTIONS);
      const dz = Math.cos((2 * Math.PI * direction) / ESCAPE_DIRECTIONS);
      const footX = x + dx * distance;
      const footZ = z + dz * distance;
      if (isSteepGround(seed, footX, footZ) || groundHeight(footX, footZ, seed) > y + MOVEMENT.stepHeight) continue;
      const reached = sweepMoveAgainstColliders(seed, x, z, footX, footZ);
      if (Math.hypot(reached.x - footX, reached.z - footZ) > step) continue;
      standAt(unit, reached.x, groundHeight(reached.x, reached.z, seed), reached.z);
      return;
    }
  }
}
