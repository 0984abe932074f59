import { Matrix4, type Object3D, Quaternion, Vector3 } from 'three';
import { SADDLE_JOINT } from '../../game/content/models/strides';
import { type MountDef, RIDER_HIP_HEIGHT } from '../../game/content/riding/mountDefs';
import { mountVisualKey } from '../characters/bodies/mounts';
import { CharacterVisual } from '../characters/characterVisual';
import { type CharacterMotionState, createMotionState } from '../characters/motion/motionState';
import { findNode } from '../characters/skinning';

/** A rider balances: he follows this much of his saddle's rocking. */
const SWAY = 0.55;

const toGroup = new Matrix4();
const seat = new Vector3();
const size = new Vector3();
const tilt = new Quaternion();

/** The beast under a rider. It walks, runs and jumps in his stead, and he goes where its saddle goes. */
export class MountBody {
  readonly visual: CharacterVisual;
  /** By how much its rider's head is raised, in yards. */
  readonly lift: number;
  private readonly saddle: Object3D | null;
  /** Undoes the turn that the saddle's joint has at rest. */
  private readonly unturn = new Quaternion();
  private readonly motion = createMotionState();

  constructor(readonly def: MountDef) {
    this.visual = new CharacterVisual(mountVisualKey(def.key), 0xffffff);
    this.lift = def.seat - RIDER_HIP_HEIGHT;
    // Beside its neck one sees who stands behind.
    this.visual.clickProxy.scale.y = def.seat;
    this.saddle = findNode(this.visual.model, SADDLE_JOINT);
    this.saddle?.getWorldQuaternion(this.unturn).invert();
  }

  /** `rider` hangs beside the mount's root, under the same parent. */
  carry(rider: Object3D, dt: number, riders: CharacterMotionState, animate: boolean): void {
    const motion = Object.assign(this.motion, riders);
    motion.mounted = motion.casting = motion.sitting = motion.spinning = false;
    this.visual.update(dt, motion, animate);
    this.seat(rider);
  }

  private seat(rider: Object3D): void {
    const { saddle } = this;
    const group = this.visual.root.parent;
    if (!saddle || !group) {
      rider.position.y = this.lift;
      return;
    }
    saddle.updateWorldMatrix(true, false);
    toGroup.copy(group.matrixWorld).invert().multiply(saddle.matrixWorld).decompose(seat, tilt, size);
    rider.quaternion.identity().slerp(tilt.multiply(this.unturn), SWAY);
    rider.position.set(0, -RIDER_HIP_HEIGHT, 0).applyQuaternion(rider.quaternion).add(seat);
  }
}
