// What the ground allows: where it is too steep or too deep, what a body stands on, and putting a unit down.
import { hasCustomTopology } from '../../content/activeWorld';
import type { Point } from '../../content/shared/geometry';
import { MOVEMENT } from '../../content/shared/movement';
import { sealedBorder } from '../../content/terrain/forms/shapers';
import { lavaSurfaceAt } from '../../content/terrain/forms/volcanoes';
import { groundHeight, landHeight, slopeAt } from '../../content/terrain/height';
import { terrainHeight } from '../../content/terrain/lattice';
import { currentWaterLevel } from '../../content/terrain/water';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { standableTopUnder } from './colliders';

/** Share of the body's radius that must be over a top to be carried by it. */
const SUPPORT_FRACTION = 0.6;
const SLOPE_PROBE = 0.35; // yards to either side

export function isDeepWater(seed: number, x: number, z: number): boolean {
  return groundHeight(x, z, seed) < currentWaterLevel() - MOVEMENT.swimDepth;
}

export function isLava(seed: number, x: number, z: number): boolean {
  const surface = lavaSurfaceAt(x, z);
  return surface > -Infinity && surface >= groundHeight(x, z, seed) && !hasCustomTopology();
}

/** The height of a swimmer's feet at the surface. */
export function swimBodyHeight(): number {
  return currentWaterLevel() - MOVEMENT.swimDraft;
}

/** The ground, or over deep water the height at which a body floats. */
export function walkingHeight(seed: number, x: number, z: number): number {
  const ground = groundHeight(x, z, seed);
  return ground < currentWaterLevel() - MOVEMENT.swimDepth ? swimBodyHeight() : ground;
}

/** The ground, or the highest top under a body that is no higher than `limit`. */
export function supportHeight(seed: number, x: number, z: number, limit: number): number {
  const top = standableTopUnder(seed, x, z, MOVEMENT.bodyRadius * SUPPORT_FRACTION, limit);
  return Math.max(groundHeight(x, z, seed), top);
}

/** Yards over the water, up to which planks are a dock or a bridge. */
const HIGHEST_DECK = 5;

/** Where something comes down that was aimed at a place from above: the ground, or where that is a bed the planks or the water over it. */
export function landingHeight(seed: number, x: number, z: number): number {
  const ground = groundHeight(x, z, seed);
  const level = currentWaterLevel();
  return ground < level ? Math.max(level, supportHeight(seed, x, z, level + HIGHEST_DECK)) : ground;
}

/** Bare terrain that nobody can stand on; decks and stairs over it don't count. */
export function isSteepGround(seed: number, x: number, z: number): boolean {
  return slopeAt(x, z, seed) > MOVEMENT.maxSlope && groundHeight(x, z, seed) <= landHeight(x, z, seed) + 0.001;
}

/** Whether a step of that length from height `fromY` to (x, z) climbs more than legs can. */
export function risesTooSteeply(seed: number, fromY: number, x: number, z: number, length: number): boolean {
  const ground = groundHeight(x, z, seed);
  const rise = ground - fromY;
  if (rise <= 0) return false;
  const ramp = length * MOVEMENT.maxSlope;
  const built = ground > landHeight(x, z, seed) + 0.001;
  if (built) return rise > Math.max(ramp, MOVEMENT.stepHeight);
  return rise > ramp + 1e-6 || slopeAt(x, z, seed) > MOVEMENT.maxSlope;
}

export function tooSteep(seed: number, x0: number, z0: number, x1: number, z1: number): boolean {
  return risesTooSteeply(seed, groundHeight(x0, z0, seed), x1, z1, Math.hypot(x1 - x0, z1 - z0));
}

/** Writes the unit vector that points down the slope; false on level ground. */
export function downhillAt(seed: number, x: number, z: number, out: Point): boolean {
  const dx = terrainHeight(x - SLOPE_PROBE, z, seed) - terrainHeight(x + SLOPE_PROBE, z, seed);
  const dz = terrainHeight(x, z - SLOPE_PROBE, seed) - terrainHeight(x, z + SLOPE_PROBE, seed);
  const length = Math.sqrt(dx * dx + dz * dz);
  if (length < 1e-6) return false;
  out.x = dx / length;
  out.z = dz / length;
  return true;
}

/** The sealed border can't be crossed by any means but its passage. */
export function crossesBarrier(x: number, fromZ: number, toZ: number): boolean {
  const { at, lo, hi } = sealedBorder;
  return fromZ < at !== toZ < at && x >= lo && x <= hi && !hasCustomTopology();
}

/** Ends whatever jump or fall the unit was in. */
export function standAt(unit: Entity, x: number, y: number, z: number): void {
  unit.pos.x = x;
  unit.pos.y = y;
  unit.pos.z = z;
  unit.vx = 0;
  unit.vy = 0;
  unit.vz = 0;
  unit.onGround = true;
  unit.jumping = false;
  unit.fallStartY = y;
}

/**
 * A teleport: nothing is drawn in between, and nothing of the old motion comes along. Where friends may arrive together,
 * `findArrivalSpot` says who stands where.
 */
export function placeOnGround(ctx: WorldContext, unit: Entity, x: number, z: number): void {
  standAt(unit, x, walkingHeight(ctx.cfg.seed, x, z), z);
  Object.assign(unit.prevPos, unit.pos);
  unit.climb = undefined;
  unit.leap = undefined;
  unit.valkyrsCalling = undefined;
  unit.chargeTargetId = null;
  unit.chargePath.length = 0;
  unit.detour.length = 0;
  ctx.rebucket(unit);
}

/** Where a unit stands, or only a spot on the map: that is taken for the ground. */
export type Footing = Point & { y?: number };

/** The same, onto the roof, rock or step that carried him there: on the ground he would be inside it. */
export function placeOnFooting(ctx: WorldContext, unit: Entity, { x, z, y }: Footing): void {
  placeOnGround(ctx, unit, x, z);
  if (y === undefined) return;
  standAt(unit, x, Math.max(unit.pos.y, supportHeight(ctx.cfg.seed, x, z, y + 0.05)), z);
  unit.prevPos.y = unit.pos.y;
}
