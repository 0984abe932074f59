import type { Object3D } from 'three';
import { followShare } from '../../../game/content/shared/numbers';
import { findNode } from '../skinning';
import type { CharacterMotionState } from './motionState';

// Radians.
const FOLDED_SWEEP = 0.82;
const FOLDED_LIFT = 0.2;
const OPEN_PITCH = 0.12;

const UNFOLD_SECONDS = 0.7;
const SETTLE_RATE = 7; // a second

/** `sweepBack`, `open` and `beat` are radians; `pace` is beats a second. */
const carriages = {
  standing: { sweepBack: 0.1, open: 0, beat: 0.05, pace: 0.35 },
  walking: { sweepBack: 0.3, open: 0, beat: 0.06, pace: 0.7 },
  running: { sweepBack: 0.62, open: 0, beat: 0.08, pace: 1.9 },
  airborne: { sweepBack: 0, open: 0.35, beat: 0.3, pace: 2.2 },
  casting: { sweepBack: 0, open: 0.42, beat: 0.07, pace: 0.9 },
};

function carriageOf(motion: CharacterMotionState, busy: boolean) {
  if (motion.airborne) return carriages.airborne;
  if (motion.casting || busy) return carriages.casting;
  if (!motion.moving) return carriages.standing;
  return motion.running ? carriages.running : carriages.walking;
}

/** No clip moves these wings: they unfold as the form appears, and then answer to what the body does. */
export class MetamorphWings {
  private elapsed = 0;
  private phase = 0;
  private sweepBack = 0;
  private open = 0;
  private beat = 0;

  private constructor(
    private readonly left: Object3D,
    private readonly right: Object3D,
    readonly leftHand: Object3D | null,
    readonly rightHand: Object3D | null,
  ) {}

  /** Null for a body without them. */
  static of(model: Object3D): MetamorphWings | null {
    const left = findNode(model, 'metamorph_wing_left_hinge');
    const right = findNode(model, 'metamorph_wing_right_hinge');
    const [leftHand, rightHand] = ['handslot.l', 'handslot.r'].map((name) => findNode(model, name));
    return left && right ? new MetamorphWings(left, right, leftHand, rightHand) : null;
  }

  /** Out of sight they close, to unfold again when the form is next seen. */
  fold(): void {
    this.elapsed = 0;
  }

  update(dt: number, motion: CharacterMotionState, busy: boolean): void {
    const wanted = carriageOf(motion, busy);
    const share = followShare(SETTLE_RATE, dt);
    this.elapsed = Math.min(UNFOLD_SECONDS, Math.max(0, this.elapsed + (motion.dead ? -dt : dt)));
    this.phase += 2 * Math.PI * wanted.pace * dt;
    this.sweepBack += (wanted.sweepBack - this.sweepBack) * share;
    this.open += (wanted.open - this.open) * share;
    this.beat += (wanted.beat - this.beat) * share;

    const folded = (1 - this.elapsed / UNFOLD_SECONDS) ** 2;
    const breath = this.beat * Math.sin(this.phase);
    const pitch = breath + OPEN_PITCH * this.open;
    const sweep = FOLDED_SWEEP * folded + this.sweepBack - this.open;
    const lift = FOLDED_LIFT * folded - breath;
    this.left.rotation.set(pitch, sweep, lift);
    this.right.rotation.set(pitch, -sweep, -lift);
  }
}
