// What stands between the camera and the player, or close to the lens, turns see-through, and comes back.

import { type Material, Mesh, NormalBlending, type Object3D, Vector3 } from 'three';
import { lerp } from '../../game/content/shared/numbers';
import { cloneWithEdits } from '../assets/worldMaterial';
import { occluderFadeSettled, occluderFadeStep } from '../terrain/plants/occluders';
import { isGlowing } from './zoneFeature';

export interface Footprint {
  x: number;
  z: number;
  rot: number;
  hw: number;
  hd: number;
  /** The height of its lowest part, if one can look through below. */
  hangsFrom?: number;
}

/** What can stand in the way. */
export interface Obstacle {
  readonly footprint: Footprint;
  readonly topY: number;
  /** It belongs to this one, and hides as much as that does. */
  readonly house?: Obstacle;
}

/** Yards. Lower things never hide a whole player, and never fade. */
export const HIDING_HEIGHT = 2.25;

/** Late enough that all it should let through is drawn already. */
const GHOST_ORDER = 40;

/** The share of the way from (x0, z0) to (x1, z1) at which it enters the rectangle; infinity for a miss. */
export function segmentRectEntry(
  { x, z, rot, hw, hd }: Footprint,
  x0: number,
  z0: number,
  x1: number,
  z1: number,
): number {
  const cos = Math.cos(rot);
  const sin = Math.sin(rot);
  let enter = 0;
  let exit = Infinity;
  for (let axis = 0; axis < 2; axis++) {
    const alongX = axis === 0 ? cos : sin;
    const alongZ = axis === 0 ? -sin : cos;
    const half = axis === 0 ? hw : hd;
    const start = (x0 - x) * alongX + (z0 - z) * alongZ;
    const step = (x1 - x0) * alongX + (z1 - z0) * alongZ;
    if (Math.abs(step) < 1e-9) {
      if (Math.abs(start) >= half) return Infinity;
      continue;
    }
    const reach = Math.sign(step) * half;
    enter = Math.max(enter, (-reach - start) / step);
    exit = Math.min(exit, (reach - start) / step);
  }
  return exit < enter ? Infinity : enter;
}

/** Yards. Nearer to the lens than this, anything fills the picture. */
const LENS_CLEARANCE = 2;
/** What is narrower than this can pass beside the line of sight and still cover the player, or half the screen. */
const SLIM = 2.6;
/** Kept free of slim things, on either side of the line of sight. */
const SIGHT_CONE = { atEye: 2.7, atSubject: 0.15, steps: 12 };

function distanceToBody({ x, z, rot, hw, hd }: Footprint, topY: number, point: Vector3): number {
  const cos = Math.cos(rot);
  const sin = Math.sin(rot);
  const lateral = Math.max(0, Math.abs((point.x - x) * cos - (point.z - z) * sin) - hw);
  const forward = Math.max(0, Math.abs((point.x - x) * sin + (point.z - z) * cos) - hd);
  return Math.sqrt(lateral ** 2 + forward ** 2 + Math.max(0, point.y - topY) ** 2);
}

const onSight = new Vector3();

/** Where the line of sight is highest within what hangs. */
function passesBelow(footprint: Footprint, eye: Vector3, subject: Vector3): boolean {
  const entry = segmentRectEntry(footprint, eye.x, eye.z, subject.x, subject.z);
  return entry > 1 || lerp(eye.y, subject.y, entry) < (footprint.hangsFrom ?? -Infinity);
}

export function blocksView(footprint: Footprint, topY: number, eye: Vector3, subject: Vector3): boolean {
  if (footprint.hangsFrom !== undefined && passesBelow(footprint, eye, subject)) return false;
  const sight = eye.distanceTo(subject);
  const fromEye = distanceToBody(footprint, topY, eye);
  if (sight === 0 || fromEye > sight + LENS_CLEARANCE) return false;
  const entry = segmentRectEntry(footprint, subject.x, subject.z, eye.x, eye.z);
  if (fromEye < LENS_CLEARANCE || (entry <= 1 && lerp(subject.y, eye.y, entry) < topY)) return true;
  if (2 * Math.max(footprint.hw, footprint.hd) > SLIM) return false;
  for (let step = 0; step < SIGHT_CONE.steps; step++) {
    const share = step / SIGHT_CONE.steps;
    const away = distanceToBody(footprint, topY, onSight.lerpVectors(eye, subject, share));
    if (away < lerp(SIGHT_CONE.atEye, SIGHT_CONE.atSubject, share)) return true;
  }
  return false;
}

export function isInTheWay({ footprint, topY, house }: Obstacle, eye: Vector3, subject: Vector3): boolean {
  return blocksView(footprint, topY, eye, subject) || (house !== undefined && isInTheWay(house, eye, subject));
}

/** Both sides at once, since its mask lets only the nearest face through: two passes are two programs more. */
const seeThrough = (source: Material): Material =>
  Object.assign(cloneWithEdits(source), { transparent: true, blending: NormalBlending, forceSinglePass: true });

interface Ghost {
  mesh: Mesh<Mesh['geometry'], Material>;
  solid: Material;
  faint: Material;
  /** Writes depth first, so that only the nearest face shows and not every beam inside. */
  mask: Mesh<Mesh['geometry'], Material>;
}

/** All that is see-through now. */
const faded = new Set<Occluder>();
const spot = new Vector3();

/** Whether what stands at a point has turned see-through. */
export function isFadedAt(x: number, z: number): boolean {
  spot.set(x, 0, z);
  for (const { footprint } of faded) if (distanceToBody(footprint, Infinity, spot) === 0) return true;
  return false;
}

export class Occluder implements Obstacle {
  hidden = false;
  alpha = 1;
  private ghosts: Ghost[] | undefined;

  /** The body's own children are its meshes. */
  constructor(
    readonly body: Object3D,
    readonly footprint: Footprint,
    public topY: number,
    readonly house?: Obstacle,
  ) {}

  update(eye: Vector3, subject: Vector3, dt: number, reducedMotion: boolean): void {
    this.setHidden(isInTheWay(this, eye, subject));
    if (this.alpha === 1 && !this.hidden) return;
    const alpha = occluderFadeStep(this.alpha, this.hidden, dt, reducedMotion);
    this.setAlpha(!this.hidden && occluderFadeSettled(alpha, false) ? 1 : alpha);
  }

  restore(): void {
    this.setHidden(false);
    this.setAlpha(1);
  }

  dispose(): void {
    this.restore();
    for (const { faint, mask } of this.ghosts ?? []) {
      faint.dispose();
      mask.material.dispose();
    }
  }

  private setHidden(hidden: boolean): void {
    if (hidden === this.hidden) return;
    this.hidden = hidden;
    if (hidden) faded.add(this);
    else faded.delete(this);
  }

  private setAlpha(alpha: number): void {
    if (alpha === this.alpha) return;
    this.alpha = alpha;
    this.ghosts ??= this.body.children.filter((child) => child instanceof Mesh).map(raiseGhost);
    const fading = alpha < 1;
    for (const { mesh, solid, faint, mask } of this.ghosts) {
      // Light is many times brighter than what is lit, and would outshine the player even when it is faint.
      faint.opacity = isGlowing(solid) ? alpha ** 2 : alpha;
      mesh.material = fading ? faint : solid;
      mesh.renderOrder = fading ? GHOST_ORDER + 1 : 0;
      // Of what has gone only the shadow stays. In the depths of the picture it would still darken what is behind it.
      mask.visible = fading && alpha > 0;
      faint.depthWrite = solid.depthWrite && mask.visible;
    }
  }
}

function raiseGhost(mesh: Ghost['mesh']): Ghost {
  const solid = mesh.material;
  const mask = new Mesh(mesh.geometry, Object.assign(seeThrough(solid), { colorWrite: false }));
  mask.renderOrder = GHOST_ORDER;
  mesh.add(mask);
  mask.updateWorldMatrix(true, false);
  return { mesh, solid, faint: seeThrough(solid), mask };
}
