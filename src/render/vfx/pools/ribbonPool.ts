// Thin glowing strips that stay where they are: lightning, beams, the traces of blades.
import type { Vector3 } from 'three';
import type { Id } from '../../../game/content/shared/constants';
import type { Pos } from '../../../game/content/shared/geometry';
import { jitter } from '../chance';
import { BREAST } from '../draw/inSight';
import { type ShapeBatch, TAPERS, vectors } from '../draw/shapeBatch';
import type { VfxHost } from '../host';
import { lives, Slots } from './slots';

const BOLT_POINTS = 17;
export const ARC_POINTS = 20;
export const REJAG_SECONDS = 0.045;
/** Share of its life in which a blade's trace is drawn from end to end. */
const SWEEP = 0.25;
/** A trace stays a little longer than the blow, or the eye misses it. */
const SLASH_AFTERIMAGE = 1.5;

/** A long trace is hardly broader than a short one, and so leaves its victim in sight. */
const WIDEST_SLASH = 1.4;

/** Yards by which it passes below the middle of its victim. */
const WAIST = 0.25;

type Slash = readonly [span: number, life: number, tilt: number, lift: number, width: number];

const SLASHES = {
  horizontal: [[1.15, 0.22, 0.35, 0, 0.34]],
  vertical: [[0.35, 0.26, -3.2, 0.55, 0.3]],
  uppercut: [[0.5, 0.26, 2.6, 0.5, 0.3]],
  thrust: [[1.5, 0.18, 0.05, 0, 0.12]],
  low: [[1.1, 0.2, 0.15, -0.45, 0.28]],
  sweep: [[1.6, 0.26, 0.25, 0, 0.4]],
  riposte: [[1, 0.2, 0.9, 0.15, 0.26]],
  x: [
    [0.9, 0.26, 1.9, 0.1, 0.3],
    [0.9, 0.3, -1.9, 0.1, 0.3],
  ],
  claws: [-0.3, 0, 0.3].map((lift): Slash => [0.85, 0.24, -1.4, lift, 0.16]),
  bite: [
    [0.7, 0.2, 2.4, 0.4, 0.22],
    [0.7, 0.22, -2.4, -0.4, 0.22],
  ],
  crescent: [[1.3, 0.3, 0.4, 0.2, 0.5]],
  cross: [
    [1, 0.26, 0, 0.1, 0.24],
    [0.05, 0.3, -3, 0.2, 0.24],
  ],
  stabs: [-0.9, 0, 0.9].map((tilt): Slash => [1.3, 0.2, tilt, 0, 0.09]),
  rake: [-0.45, -0.15, 0.15, 0.45].map((lift): Slash => [1, 0.26, 0.5, lift, 0.12]),
  wire: [[0.6, 0.3, 0, 0, 0.05]],
} satisfies Record<string, readonly Slash[]>;
export type SlashStyle = keyof typeof SLASHES;

const STRAIGHT: readonly SlashStyle[] = ['thrust', 'wire', 'cross', 'stabs'];

const [heading, across, over] = vectors(3);
const swept = vectors(ARC_POINTS);

export class RibbonPool {
  readonly bolts = new Slots(16, () => ({
    points: vectors(BOLT_POINTS),
    sourceId: -1,
    targetId: -1,
    colour: 0,
    width: 0,
    jagScale: 1,
    lastGen: -1,
  }));
  readonly arcs = new Slots(32, () => ({
    points: vectors(ARC_POINTS),
    colour: 0,
    width: 0,
    sweeps: true,
    breast: Number.NaN,
  }));

  constructor(private readonly host: VfxHost) {}

  /** Between two units, wherever they go. Without jags it is a beam. */
  spawnBolt(sourceId: Id, targetId: Id, colour: number, life = 0.22, width = 0.09, jagScale = 1): void {
    const bolt = this.takeBolt(colour, life, width, jagScale, 0);
    bolt.sourceId = sourceId;
    bolt.targetId = targetId;
  }

  spawnBoltPoints(from: Pos, to: Pos, colour: number, life = 0.3, width = 0.12, jagScale = 1, delay = 0): void {
    const { points } = this.takeBolt(colour, life, width, jagScale, delay);
    points[0].copy(from);
    points[BOLT_POINTS - 1].copy(to);
  }

  /** Answers the points of a new strip, all of which the caller must set. */
  spawnPath(colour: number, width: number, life: number, sweeps = true, delay = 0): Vector3[] {
    const arc = this.arcs.take(life, delay);
    arc.colour = colour;
    arc.width = width;
    arc.sweeps = sweeps;
    arc.breast = Number.NaN;
    return arc.points;
  }

  /** A slash always lies across the view, bowed like the swing that made it. `hand` -1 is the backhand. */
  spawnSlashStyled(centre: Pos, colour: number, style: SlashStyle, scale = 1, hand = 1): void {
    across.set(this.host.camera.position.z - centre.z, 0, centre.x - this.host.camera.position.x).setLength(hand);
    // However long, it passes through its victim.
    const near = Math.min(scale, WIDEST_SLASH);
    for (const [span, life, tilt, lift, width] of SLASHES[style]) {
      const points = this.spawnPath(
        colour,
        width * Math.min(WIDEST_SLASH, 0.55 + 0.45 * scale),
        SLASH_AFTERIMAGE * life,
      );
      const rise = 0.4 * tilt + jitter(0.1);
      const bow = (STRAIGHT.includes(style) ? 0 : 0.34) / Math.hypot(span, rise);
      for (let k = 0; k < ARC_POINTS; k++) {
        const along = (2 * k) / (ARC_POINTS - 1) - 1;
        const out = bow * (near * 0.6 - scale * along * along);
        points[k].copy(centre).addScaledVector(across, scale * along * span - out * rise);
        points[k].y += near * lift + scale * along * rise + out * span - WAIST;
      }
    }
  }

  update(dt: number, batch: ShapeBatch): void {
    for (const bolt of this.bolts.all) {
      if (!lives(bolt, dt)) continue;
      const { points, sourceId, targetId } = bolt;
      const tied = sourceId >= 0;
      if (
        tied &&
        !(this.host.anchorOf(sourceId, 0.62, points[0]) && this.host.anchorOf(targetId, 0.5, points[BOLT_POINTS - 1]))
      )
        continue;
      if (bolt.age - bolt.lastGen >= REJAG_SECONDS) {
        bolt.lastGen = bolt.age;
        genBolt(points, bolt.jagScale);
      }
      batch.brush('ribbon', bolt.colour, 1.6, Math.min(1, 2.5 * (1 - bolt.age / bolt.life)), 1.3, 0.3);
      const foot = Math.min(points[0].y, points[BOLT_POINTS - 1].y);
      batch.strip(points, BOLT_POINTS, 3.2 * bolt.width, TAPERS.blunt, 0.2, foot + BREAST);
    }
    for (const arc of this.arcs.all) {
      if (!lives(arc, dt)) continue;
      if (Number.isNaN(arc.breast)) arc.breast = this.breastAt(arc.points[ARC_POINTS >> 1]);
      const share = arc.age / arc.life;
      const head = arc.sweeps ? Math.min(1, 0.2 + share / SWEEP) : 1;
      const tail = arc.sweeps ? 0.7 * share ** 3 : 0;
      for (let k = 0; k < ARC_POINTS; k++) {
        const place = tail * (ARC_POINTS - 1) + (head - tail) * k;
        const before = Math.min(ARC_POINTS - 2, Math.floor(place));
        swept[k].lerpVectors(arc.points[before], arc.points[before + 1], place - before);
      }
      batch.brush('ribbon', arc.colour, 1.7, 1 - share * share, 1.1 * (1 - share), 0.36);
      batch.strip(
        swept,
        ARC_POINTS,
        1.7 * arc.width * (1 - 0.5 * share),
        arc.sweeps ? TAPERS.blade : TAPERS.pointed,
        0.8,
        arc.breast,
      );
    }
  }

  /** Ends what ties a unit to another, as when its channel is broken. */
  untie(id: Id): void {
    for (const bolt of this.bolts.all) if (bolt.sourceId === id || bolt.targetId === id) bolt.active = false;
  }

  private breastAt({ x, y, z }: Vector3): number {
    return this.host.groundAt(x, z, undefined, y) + BREAST;
  }

  private takeBolt(colour: number, life: number, width: number, jagScale: number, delay: number) {
    const bolt = this.bolts.take(life, delay);
    bolt.sourceId = bolt.targetId = bolt.lastGen = -1;
    bolt.colour = colour;
    bolt.width = width;
    bolt.jagScale = jagScale;
    return bolt;
  }
}

/** Fills in the points between the first and the last: each middle is pushed aside, by less at every halving. */
export function genBolt(points: Vector3[], jagScale: number): void {
  const last = points.length - 1;
  heading.subVectors(points[last], points[0]);
  let amplitude = 0.14 * jagScale * heading.length();
  heading.normalize();
  across
    .set(heading.y, 0.31 - heading.x, heading.z + 0.17)
    .cross(heading)
    .normalize();
  over.crossVectors(heading, across);
  for (let step = last; step > 1; step /= 2, amplitude *= 0.52) {
    for (let k = 0; k < last; k += step) {
      const middle = points[k + step / 2].lerpVectors(points[k], points[k + step], 0.5);
      middle.addScaledVector(across, jitter(amplitude)).addScaledVector(over, jitter(amplitude));
    }
  }
}
