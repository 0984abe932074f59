// The sheet of light that a swung weapon leaves behind: it is made of where the blade really was.
import { Vector3 } from 'three';
import { BLOW_SHARE } from '../../game/content/models/blows';
import { clamp01, lerp, smoothstep } from '../../game/content/shared/numbers';
import type { CharacterVisual } from '../characters/characterVisual';
import { type ShapeBatch, vectors } from './draw/shapeBatch';
import { Slots } from './pools/slots';

/** Shares of the attack clip in which the blade is fast. */
const SWING = { from: BLOW_SHARE - 0.12, to: BLOW_SHARE + 0.12 };
const AFTERGLOW = 0.18; // seconds
const SAMPLES = 16;
/** Seconds. A fast screen would else use up all samples within the first half of a swing. */
const SAMPLE_EVERY = 0.012;
/** A blade turns far between two frames, farther on a slow machine: so many pieces round the whole arc. */
const PIECES = 24;
const STEEL = 0xffe9c2;
/** Shares of a body's height, between which the light of a blade ends. */
const BREAST = { from: 0.65, to: 0.9 };
/** The same for its lower end: grass would cut it off. */
const KNEES = { from: 0.12, to: 0.45 };

const [pivot, axis, hilt, tip, before, after] = vectors(6);

/** From one point to another round the body, where a straight way would cut through it. A level sweep stays level. */
function swingTo(out: Vector3, from: Vector3, to: Vector3, share: number, feet: Vector3): void {
  pivot.copy(feet).y = 0.5 * (from.y + to.y);
  before.subVectors(from, pivot);
  after.subVectors(to, pivot);
  const reach = lerp(before.length(), after.length(), share);
  axis.crossVectors(before, after).normalize();
  out
    .copy(before)
    .applyAxisAngle(axis, before.angleTo(after) * share)
    .setLength(reach)
    .add(pivot);
}

export class BladeTrails {
  private readonly slots = new Slots(8, () => ({
    owner: null as CharacterVisual | null,
    hilts: vectors(SAMPLES),
    tips: vectors(SAMPLES),
    /** The trail's age at each sample. */
    times: new Float32Array(SAMPLES),
    count: 0,
    feet: new Vector3(),
    height: 1,
    colour: STEEL,
  }));

  /** Each frame, for every body in sight. `height` is in yards. */
  follow(visual: CharacterVisual, height: number): void {
    const share = visual.animator.strikeShare;
    if (share === null || share < SWING.from || share > SWING.to || !visual.swungBlade) return;
    const trail = this.trailOf(visual);
    const { count, times, age } = trail;
    if (count === SAMPLES || (count > 0 && age - times[count - 1] < SAMPLE_EVERY)) return;
    const { node, tip: point } = visual.swungBlade;
    visual.root.getWorldPosition(trail.feet);
    trail.height = height;
    node.getWorldPosition(trail.hilts[count]);
    trail.tips[count].copy(point).applyMatrix4(node.matrixWorld);
    times[trail.count++] = age;
    trail.life = age + AFTERGLOW;
  }

  draw(dt: number, batch: ShapeBatch): void {
    for (const trail of this.slots.all) {
      if (!trail.active) continue;
      const { hilts, tips, times, count, age, feet, height } = trail;
      trail.age += dt;
      trail.active = trail.age < trail.life;
      if (!trail.active) trail.owner = null;
      const gaps = count - 1;
      if (gaps < 1 || !batch.brush('sweep', trail.colour, 1.4, 0.85).grid(1, PIECES, 0.1)) continue;
      for (let row = 0; row <= PIECES; row++) {
        const along = (gaps * row) / PIECES;
        const k = Math.min(gaps - 1, Math.floor(along));
        const share = along - k;
        swingTo(hilt, hilts[k], hilts[k + 1], share, feet);
        swingTo(tip, tips[k], tips[k + 1], share, feet);
        const fresh = 1 - (age - lerp(times[k], times[k + 1], share)) / AFTERGLOW;
        const up = (tip.y - feet.y) / height;
        const seen = smoothstep(KNEES.from, KNEES.to, up) * clamp01((BREAST.to - up) / (BREAST.to - BREAST.from));
        // It runs out into a point at either end, however young it is: cut off, it would be a pane of glass.
        const strength = seen * Math.min(fresh, (2 * row) / PIECES, (4 * (PIECES - row)) / PIECES);
        batch.vertex(hilt.x, hilt.y, hilt.z, strength, 0);
        batch.vertex(tip.x, tip.y, tip.z, strength, 1);
      }
    }
  }

  private trailOf(visual: CharacterVisual) {
    for (const trail of this.slots.all) if (trail.active && trail.owner === visual) return trail;
    const trail = this.slots.take(AFTERGLOW);
    trail.owner = visual;
    trail.count = 0;
    trail.colour = visual.weaponGlow ?? STEEL;
    return trail;
  }
}
