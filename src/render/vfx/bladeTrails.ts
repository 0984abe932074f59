// The sheet of light that a swung weapon leaves behind: it is made of where the blade really was.
import { Vector3 } from 'three';
import { BLOW_SHARE } from '../../game/content/models/blows';
import { clamp01, lerp } from '../../game/content/shared/numbers';
import type { CharacterVisual } from '../characters/characterVisual';
import { type ShapeBatch, vectors } from './draw/shapeBatch';
import { Slots } from './pools/slots';

/** Shares of the attack clip in which the blade is fast. */
const SWING = { from: BLOW_SHARE - 0.12, to: BLOW_SHARE + 0.08 };
const AFTERGLOW = 0.13; // seconds
const SAMPLES = 12;
/** Seconds. On a fast screen the samples would else reach back over less than the afterglow. */
const SAMPLE_EVERY = 0.012;
/** A blade turns far between two frames, farther on a slow machine: so many pieces round the whole arc. */
const PIECES = 24;
const STEEL = 0xffe9c2;
/** Shares of a body's height, between which the light of a blade ends. */
const BREAST = { from: 0.65, to: 0.9 };

/** Yards between two frames. Who gets farther has blinked, and his trail would reach all the way. */
const LONGEST_STEP = 6;

const [pivot, axis, hilt, tip, before, after, place] = vectors(7);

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
    /** The latest last, with the trail's age at each. */
    samples: Array.from({ length: SAMPLES }, () => ({ hilt: new Vector3(), tip: new Vector3(), time: 0 })),
    count: 0,
    feet: new Vector3(),
    height: 1,
    colour: STEEL,
  }));

  /** Each frame, for every body in sight. `height` is in yards. */
  follow(visual: CharacterVisual, height: number): void {
    const share = visual.animator.strikeShare;
    const isFast = share !== null && share >= SWING.from && share <= SWING.to;
    const blade = visual.swungBlade;
    const trail = blade && this.trailOf(visual, isFast);
    if (!trail) return;
    const { samples, age } = trail;
    visual.root.getWorldPosition(place);
    if (place.distanceTo(trail.feet) > LONGEST_STEP) trail.count = 0;
    trail.feet.copy(place);
    // The latest stays with the blade until the next is due.
    if (trail.count < 2 || samples[SAMPLES - 1].time - samples[SAMPLES - 2].time >= SAMPLE_EVERY) {
      const [oldest] = samples;
      samples.copyWithin(0, 1);
      samples[SAMPLES - 1] = oldest;
      trail.count = Math.min(trail.count + 1, SAMPLES);
    }
    const latest = samples[SAMPLES - 1];
    blade.node.getWorldPosition(latest.hilt);
    latest.tip.copy(blade.tip).applyMatrix4(blade.node.matrixWorld);
    latest.time = age;
    trail.height = height;
    if (isFast) trail.life = age + AFTERGLOW;
  }

  draw(dt: number, batch: ShapeBatch): void {
    for (const trail of this.slots.all) {
      if (!trail.active) continue;
      const { samples, count, age, life, feet, height } = trail;
      trail.age += dt;
      trail.active = trail.age < life;
      if (!trail.active) trail.owner = null;
      const gaps = count - 1;
      if (gaps < 1 || !batch.brush('sweep', trail.colour, 1.4, 0.85).grid(1, PIECES, 0.1)) continue;
      for (let row = 0; row <= PIECES; row++) {
        const along = (gaps * row) / PIECES;
        const k = Math.min(gaps - 1, Math.floor(along));
        const share = along - k;
        const from = samples[SAMPLES - count + k];
        const to = samples[SAMPLES - count + k + 1];
        swingTo(hilt, from.hilt, to.hilt, share, feet);
        swingTo(tip, from.tip, to.tip, share, feet);
        const fresh = Math.min(life - age, AFTERGLOW - age + lerp(from.time, to.time, share)) / AFTERGLOW;
        const low = clamp01((BREAST.to - (tip.y - feet.y) / height) / (BREAST.to - BREAST.from));
        // It begins as a point, however young its beginning is.
        const strength = low * Math.min(fresh * fresh, (2 * row) / PIECES);
        batch.vertex(hilt.x, hilt.y, hilt.z, strength, 0);
        batch.vertex(tip.x, tip.y, tip.z, strength, 1);
      }
    }
  }

  /** A swing that has slowed down goes on with the trail that it has. */
  private trailOf(visual: CharacterVisual, isFast: boolean) {
    for (const trail of this.slots.all) if (trail.active && trail.owner === visual) return trail;
    if (!isFast) return null;
    const trail = this.slots.take(AFTERGLOW);
    trail.owner = visual;
    trail.count = 0;
    trail.colour = visual.weaponGlow ?? STEEL;
    return trail;
  }
}
