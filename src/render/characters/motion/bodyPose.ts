// What no clip knows: the turn toward where one is going, spins, the swimmer's tilt, a lean into a blow.
import { type Object3D, Quaternion, Vector3 } from 'three';
import { wrapAngle } from '../../../game/content/shared/geometry';
import { clamp, lerp, smoothstep } from '../../../game/content/shared/numbers';
import { findNode } from '../skinning';
import type { ClipSet } from '../visualDefinition';
import type { BaseState } from './animation';
import type { CharacterMotionState } from './motionState';

const SPIN_RATE = 13; // radians a second
const SINGLE_SPIN_SECONDS = 0.45;
const LEAN_RECOIL_SECONDS = 0.12;
/** A struck body gives way whatever its clip does: at once, and back within this time. */
const JOLT = { seconds: 0.32, yards: 0.2, radians: 0.16 };
const TURNING_RATE = 0.9; // radians a second; turning faster on the spot, the feet step round
const TURNING_LINGERS = 0.14; // seconds
const SWIM_BOB = 0.08;
/** A beast has no clip for a ledge: it rears up against it, and comes down on top. */
const REARING = { radians: -0.7, yards: 0.25 };
const TREAD_PITCH_SHARE = 0.2;
/** How much of a sideways run each joint turns back, so that the eyes stay on what the body faces. */
const COUNTER_TWIST = [
  ['spine', 0.2],
  ['chest', 0.25],
  ['head', 0.3],
] as const;
const LEFT_FIST = [
  ['fingers.l', -0.49],
  ['fingertips.l', -0.56],
] as const;

/** Raises the right forearm, so that a staff stands upright and a crossbow lies level. */
const CARRYING = [
  ['forearm.r', -0.72],
  ['hand.r', -1.3],
] as const;

const CARRYING_ROLL = 0.09; // radians; undoes some of the slant of a hanging arm, the rest keeps a staff from the face

const ASIDE = new Vector3(1, 0, 0);
const UP = new Vector3(0, 1, 0);
const AHEAD = new Vector3(0, 0, 1);
const turn = new Quaternion();

const approach = (value: number, goal: number, rate: number, dt: number) =>
  value + (goal - value) * Math.min(1, rate * dt);

/** A joint that is turned on top of its clip. */
class OffsetJoint {
  private readonly sampled = new Quaternion();
  private turned = false;

  constructor(
    private readonly bone: Object3D,
    readonly amount: number,
  ) {}

  /** The mixer only writes what it changed, so last frame's offset must come off before it runs. */
  restore(): void {
    if (this.turned) this.bone.quaternion.copy(this.sampled);
    this.turned = false;
  }

  add(axis: Vector3, angle: number): void {
    if (!this.turned) this.sampled.copy(this.bone.quaternion);
    this.bone.quaternion.premultiply(turn.setFromAxisAngle(axis, angle));
    this.turned = true;
  }
}

export class BodyPose {
  /** How much larger than life the owner draws the body. */
  worldScale = 1;
  leftHandHolds = false;
  /** Whether the right hand should now carry what it holds upright. */
  carries = false;
  /** Radians by which a body with arms bends down to a low foe. */
  stoop = 0;
  private carryBlend = 0;
  private readonly carrying: OffsetJoint[];
  private readonly twisted: OffsetJoint[];
  private readonly leftFist: OffsetJoint[];
  private readonly bobPhase = Math.random() * Math.PI * 2;
  private lastX = Number.NaN;
  private lastZ = 0;
  private lastFacing = 0;
  private turningLeft = 0;
  private driftGoal = 0;
  private drift = 0;
  private spinAngle = 0;
  private spinOnceLeft = 0;
  private swimBlend = 0;
  private treadBlend = 0;
  private swimTime = 0;
  private climbBlend = 0;
  private climbPhase = 0;
  private lean = 0;
  private leanTarget = 0;
  private leanFeed = 0;
  private leanRecoil = 0;
  private joltLeft = 0;
  private joltStrength = 0;
  private joltFrom = 0;

  constructor(
    private readonly wrap: Object3D,
    model: Object3D,
    private readonly clips: ClipSet,
  ) {
    const joints = (rows: readonly (readonly [string, number])[]) =>
      rows.flatMap(([name, amount]) => {
        const bone = findNode(model, name);
        return bone ? [new OffsetJoint(bone, amount)] : [];
      });
    this.twisted = joints(COUNTER_TWIST);
    this.leftFist = joints(LEFT_FIST);
    this.carrying = joints(CARRYING);
    wrap.rotation.order = 'YXZ';
  }

  get turning(): boolean {
    return this.turningLeft > 0;
  }

  /** Reads travel, facing and size from where the owner last drew `root`. */
  observe(root: Object3D, motion: CharacterMotionState, dt: number): void {
    const m = root.matrixWorld.elements;
    const facing = Math.atan2(m[8], m[10]);
    const dx = m[12] - this.lastX;
    const dz = m[14] - this.lastZ;
    this.worldScale = Math.sqrt(m[4] * m[4] + m[5] * m[5] + m[6] * m[6]) || 1;
    const turnsFast = !Number.isNaN(dx) && Math.abs(wrapAngle(facing - this.lastFacing)) > TURNING_RATE * dt && dt > 0;
    this.turningLeft = turnsFast ? TURNING_LINGERS : this.turningLeft - dt;
    if (!motion.moving || motion.dead || motion.mounted || motion.spinning) this.driftGoal = 0;
    else if (dx * dx + dz * dz > 1e-6) {
      const aside = wrapAngle(Math.atan2(dx, dz) - facing + (motion.backwards ? Math.PI : 0));
      this.driftGoal = Math.abs(aside) > Math.PI * 0.65 ? 0 : clamp(aside, -Math.PI / 2, Math.PI / 2);
    }
    this.lastX = m[12];
    this.lastZ = m[14];
    this.lastFacing = facing;
  }

  loseTrack(): void {
    this.lastX = Number.NaN;
  }

  spinOnce(): void {
    this.spinOnceLeft = SINGLE_SPIN_SECONDS;
  }

  /** Leans forward for `seconds`, then springs back. */
  leanInto(radians: number, seconds: number): void {
    this.leanTarget = radians;
    this.leanFeed = seconds;
  }

  /** `from` is where the blow comes from, in radians off the body's front. */
  jolt(from: number, strength: number): void {
    this.joltLeft = JOLT.seconds;
    this.joltFrom = from;
    this.joltStrength = strength;
  }

  private advanceSpin(dt: number, motion: CharacterMotionState): void {
    this.spinOnceLeft = motion.spinning || motion.dead ? 0 : Math.max(0, this.spinOnceLeft - dt);
    if (motion.spinning && !motion.dead) this.spinAngle = (this.spinAngle + dt * SPIN_RATE) % (Math.PI * 2);
    else this.spinAngle = this.spinOnceLeft > 0 ? Math.PI * 2 * (1 - this.spinOnceLeft / SINGLE_SPIN_SECONDS) : 0;
  }

  private advanceLean(dt: number): void {
    if (this.leanFeed > 0) {
      this.leanFeed -= dt;
      this.lean = approach(this.lean, this.leanTarget, 10, dt);
      if (this.leanFeed <= 0) this.leanRecoil = LEAN_RECOIL_SECONDS;
    } else if (this.leanRecoil > 0) {
      this.leanRecoil -= dt;
      this.lean = approach(this.lean, -0.45 * this.leanTarget, 22, dt);
    } else this.lean = Math.abs(this.lean) < 0.001 ? 0 : approach(this.lean, 0, 9, dt);
  }

  advance(dt: number, motion: CharacterMotionState, state: BaseState): void {
    this.advanceSpin(dt, motion);
    this.advanceLean(dt);
    this.drift =
      Math.abs(this.drift - this.driftGoal) < 0.002 ? this.driftGoal : approach(this.drift, this.driftGoal, 12, dt);
    this.treadBlend = approach(this.treadBlend, state === 'swimIdle' && this.clips.swimIdle ? 1 : 0, 5, dt);
    this.swimBlend = approach(this.swimBlend, motion.swimming && !motion.dead ? 1 : 0, 6, dt);
    this.carryBlend = approach(this.carryBlend, Number(this.carries), 14, dt);
    const rears = motion.climb !== null && !motion.dead && !motion.mounted && !this.clips.climb;
    if (rears) this.climbPhase = motion.climb ?? 0;
    this.climbBlend = approach(this.climbBlend, Number(rears), 14, dt);
    const climb = this.climbBlend < 0.001 ? 0 : this.climbBlend;
    this.swimTime += dt;
    // The swimming clips lie flat by themselves; a beast without them paddles with its nose up.
    const basePitch = this.clips.swim ? 0 : -0.15;
    const dive = motion.swimPitch * lerp(1, TREAD_PITCH_SHARE, this.treadBlend);
    this.joltLeft = Math.max(0, this.joltLeft - dt);
    const isJolted = this.joltLeft > 0;
    const jolt = isJolted ? this.joltStrength * Math.sin(Math.PI * (this.joltLeft / JOLT.seconds) ** 3) : 0;
    const back = isJolted ? jolt * Math.cos(this.joltFrom) : 0;
    const aside = isJolted ? jolt * Math.sin(this.joltFrom) : 0;
    const rearing = REARING.radians * climb * (1 - smoothstep(0.62, 0.98, this.climbPhase));
    const swim = this.swimBlend < 0.001 ? 0 : (basePitch + dive) * this.swimBlend;
    const pitch = swim + rearing + this.lean - JOLT.radians * back;
    const yaw = this.spinAngle + this.drift;
    const roll = JOLT.radians * aside;
    const { rotation, position } = this.wrap;
    if (pitch !== rotation.x || yaw !== rotation.y || roll !== rotation.z) rotation.set(pitch, yaw, roll);
    position.x = -JOLT.yards * aside;
    position.z = -JOLT.yards * back;
    const bob = this.swimBlend < 0.001 ? 0 : this.swimBlend * Math.sin(2 * this.swimTime + this.bobPhase) * SWIM_BOB;
    position.y = bob + REARING.yards * climb * (1 - smoothstep(0.1, 0.55, this.climbPhase));
  }

  restoreJoints(): void {
    for (const joint of this.twisted) joint.restore();
    for (const joint of this.leftFist) joint.restore();
    for (const joint of this.carrying) joint.restore();
  }

  /** With `atOnce` the arm doesn't ease into place: for a first frame, or a still picture. */
  turnJoints(atOnce = false): void {
    if (atOnce) this.carryBlend = Number(this.carries);
    if (this.carryBlend > 0.001) {
      for (const joint of this.carrying) joint.add(ASIDE, joint.amount * this.carryBlend);
      this.carrying.at(-1)?.add(UP, CARRYING_ROLL * this.carryBlend);
    }
    if (this.stoop !== 0 && this.carrying.length > 0) this.twisted[0]?.add(ASIDE, this.stoop);
    if (this.drift !== 0) for (const joint of this.twisted) joint.add(UP, -this.drift * joint.amount);
    if (this.leftHandHolds) for (const joint of this.leftFist) joint.add(AHEAD, joint.amount);
  }

  reset(): void {
    this.restoreJoints();
    this.loseTrack();
    this.drift =
      this.driftGoal =
      this.turningLeft =
      this.spinOnceLeft =
      this.swimBlend =
      this.climbBlend =
      this.lean =
      this.leanFeed =
      this.leanRecoil =
      this.joltLeft =
      this.stoop =
        0;
  }
}
