// Ice under one's feet: who sets out on it is carried along his lane until something stops him or the ice ends.

import { interiorSiteAt } from '../../content/instances/interiors';
import { isOnIce, laneMiddle } from '../../content/instances/rifts/iceSlide';
import { TICK_SECONDS } from '../../content/shared/constants';
import { clamp } from '../../content/shared/formulas';
import type { Point } from '../../content/shared/geometry';
import { cueAt } from '../combat/cues';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';

/** Yards a second: along the lane, and back to its middle. */
const GLIDE = 10;
const CENTRING = 6;
/** Of a step, the share below which something stands in the way. */
const HALTED = 0.3;

const velocity: Point = { x: 0, z: 0 };
const local: Point = { x: 0, z: 0 };

function setSlide(unit: Entity, x: number, z: number): void {
  unit.riftSliding = x !== 0 || z !== 0;
  unit.riftSlideX = x;
  unit.riftSlideZ = z;
}

/** How the ice moves a body that wants to go this way; null off the ice. The answer is reused. */
export function iceVelocity(ctx: WorldContext, unit: Entity, wanted: Point): Point | null {
  const { pos } = unit;
  const site = unit.onGround && !unit.ghost ? interiorSiteAt(pos.x, pos.z) : null;
  const ice = site?.interior.ice;
  local.x = pos.x - (site?.origin.x ?? 0);
  local.z = pos.z - (site?.origin.z ?? 0);
  if (!ice || !isOnIce(ice, local)) {
    if (unit.riftSliding) setSlide(unit, 0, 0);
    return null;
  }
  if (!unit.riftSliding && (wanted.x !== 0 || wanted.z !== 0)) {
    const across = Math.abs(wanted.x) > Math.abs(wanted.z);
    setSlide(unit, across ? Math.sign(wanted.x) : 0, across ? 0 : Math.sign(wanted.z));
    cueAt(ctx, pos, 'frost', 'burst', { sfxKey: 'rift_ice_start' });
  }
  const { riftSliding, riftSlideX = 0, riftSlideZ = 0 } = unit;
  const toMiddle = (axis: 'x' | 'z') =>
    clamp((laneMiddle(ice, axis, local[axis]) - local[axis]) / TICK_SECONDS, -CENTRING, CENTRING);
  velocity.x = riftSliding ? (riftSlideX ? riftSlideX * GLIDE : toMiddle('x')) : 0;
  velocity.z = riftSliding ? (riftSlideZ ? riftSlideZ * GLIDE : toMiddle('z')) : 0;
  return velocity;
}

/** After the step that the ice has made of it. */
export function haltSlide(ctx: WorldContext, unit: Entity, from: Point): void {
  if (!unit.riftSliding) return;
  const gone = (unit.pos.x - from.x) * (unit.riftSlideX ?? 0) + (unit.pos.z - from.z) * (unit.riftSlideZ ?? 0);
  if (gone >= HALTED * GLIDE * TICK_SECONDS) return;
  setSlide(unit, 0, 0);
  cueAt(ctx, unit.pos, 'frost', 'burst', { sfxKey: 'rift_ice_stop' });
}
