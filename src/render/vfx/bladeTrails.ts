// The sheet of light that a swung weapon leaves behind: it is made of where the blade really was.
import { BLOW_SHARE } from '../../game/content/models/blows';
import type { CharacterVisual } from '../characters/characterVisual';
import { BEHIND_BODY, BREAST } from './draw/inSight';
import { type ShapeBatch, vectors } from './draw/shapeBatch';
import { Slots } from './pools/slots';

/** Shares of the attack clip in which the blade is fast. */
const SWING = { from: BLOW_SHARE - 0.12, to: BLOW_SHARE + 0.12 };
const AFTERGLOW = 0.18; // seconds
const SAMPLES = 16;
/** Seconds. A fast screen would else use up all samples within the first half of a swing. */
const SAMPLE_EVERY = 0.012;
/** A blade turns far between two frames: the arc is rounded by this many pieces. */
const PIECES = 4;
const STEEL = 0xffe9c2;

const [hilt, along, nextAlong] = vectors(3);

export class BladeTrails {
  private readonly slots = new Slots(8, () => ({
    owner: null as CharacterVisual | null,
    hilts: vectors(SAMPLES),
    tips: vectors(SAMPLES),
    /** The trail's age at each sample. */
    times: new Float32Array(SAMPLES),
    count: 0,
    breast: 0,
    colour: STEEL,
  }));

  /** Each frame, for every body in sight. */
  follow(visual: CharacterVisual): void {
    const share = visual.animator.strikeShare;
    if (share === null || share < SWING.from || share > SWING.to || !visual.swungBlade) return;
    const trail = this.trailOf(visual);
    const { count, times, age } = trail;
    if (count === SAMPLES || (count > 0 && age - times[count - 1] < SAMPLE_EVERY)) return;
    const { node, tip } = visual.swungBlade;
    node.getWorldPosition(trail.hilts[count]);
    trail.tips[count].copy(tip).applyMatrix4(node.matrixWorld);
    times[trail.count++] = age;
    trail.life = age + AFTERGLOW;
  }

  draw(dt: number, batch: ShapeBatch): void {
    for (const trail of this.slots.all) {
      if (!trail.active) continue;
      const { hilts, tips, times, count, age } = trail;
      trail.age += dt;
      trail.active = trail.age < trail.life;
      if (!trail.active) trail.owner = null;
      if (count < 2 || !batch.brush('sweep', trail.colour, 1.4, 0.85).grid(1, (count - 1) * PIECES, 0.1)) continue;
      for (let row = 0; row <= (count - 1) * PIECES; row++) {
        const k = Math.min(count - 2, Math.floor(row / PIECES));
        const share = row / PIECES - k;
        hilt.lerpVectors(hilts[k], hilts[k + 1], share);
        const length = along.subVectors(tips[k], hilts[k]).length();
        along.lerp(nextAlong.subVectors(tips[k + 1], hilts[k + 1]), share).setLength(1.04 * length);
        const fresh = 1 - (age - times[k] - (times[k + 1] - times[k]) * share) / AFTERGLOW;
        // It begins as a point, however young its beginning is.
        const strength = Math.min(fresh, (2 * row) / ((count - 1) * PIECES));
        // Where it is swung above the breast it passes behind the heads.
        const pull = hilt.y + along.y > trail.breast ? -BEHIND_BODY : 0.1;
        batch.vertex(hilt.x, hilt.y, hilt.z, strength, 0, pull);
        batch.vertex(hilt.x + along.x, hilt.y + along.y, hilt.z + along.z, strength, 1, pull);
      }
    }
  }

  private trailOf(visual: CharacterVisual) {
    for (const trail of this.slots.all) if (trail.active && trail.owner === visual) return trail;
    const trail = this.slots.take(AFTERGLOW);
    trail.owner = visual;
    trail.count = 0;
    trail.breast = visual.root.getWorldPosition(hilt).y + BREAST;
    trail.colour = visual.weaponGlow ?? STEEL;
    return trail;
  }
}
