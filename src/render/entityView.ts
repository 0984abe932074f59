import { Group, type Object3D, type Vector3 } from 'three';
import { TICK_SECONDS } from '../game/content/shared/constants';
import { wrapAngle } from '../game/content/shared/geometry';
import { followShare } from '../game/content/shared/numbers';
import { groundHeight } from '../game/content/terrain/height';
import { currentWaterLevel } from '../game/content/terrain/water';
import { isSubmerged, isSwimming } from '../game/sim/movement/swimming';
import type { Entity } from '../game/sim/world/entity';
import type { CharacterVisual } from './characters/characterVisual';
import { createMotionState } from './characters/motion/motionState';
import { inCategory } from './measuring/renderCategory';
import { Footwork } from './melee/footwork';
import { RingPlace } from './melee/meleeRing';
import type { ObjectBody } from './objectBodies';
import type { MountBody } from './riding/mountBody';
import { GroundedHeightState, LocomotionState, smoothGroundedHeight, smoothLocomotion } from './smoothing';

const TELEPORT_DISTANCE = 6; // yards in one tick
const TURN_RATE = 14; // share of the remaining turn, a second
const MOUNT_LIFT_RATE = 10;
const WADING_DEPTH = 0.25;
const CORPSE_SHARE = 0.45; // of the standing height
const SADDLE_PLAY = 0.1; // yards by which a saddle rocks without taking the rider's name along

/** Where an entity is between its last two ticks. */
export function interpolatedPosition({ pos, prevPos }: Entity, alpha: number, out: Vector3): Vector3 {
  out.copy(prevPos);
  return out.lerp(pos, out.distanceToSquared(pos) > TELEPORT_DISTANCE ** 2 ? 1 : alpha);
}

/** The rules move a climb on in ticks; the body goes up evenly behind them, and never back. */
function climbedShare({ elapsed, duration }: NonNullable<Entity['climb']>, before: number | null, dt: number): number {
  const share = before ?? Math.max(0, elapsed - TICK_SECONDS) / duration;
  return Math.max(share, Math.min(elapsed / duration, share + dt / duration));
}

/** One entity as it is drawn. It has either a character's `visual` or an `object` body. */
export class EntityView {
  readonly group = new Group();
  visual: CharacterVisual | null = null;
  object: ObjectBody | null = null;
  /** What picking hits. */
  clickTarget: Object3D = this.group;
  /** Of the model at scale 1, in yards. */
  height = 1;
  liveScale = 1;
  /** The beast he rides, once its body is there, and how far it has raised him by now. */
  mount: MountBody | null = null;
  mountLift = 0;
  /** Yards to the player, and the ground's height under the view. */
  distance = 0;
  ground = 0;
  onScreen = false;
  /** The tick in which his body was last compared with what he is. */
  comparedAt = Number.NaN;
  isFoe = false;
  /** Another body waits for its programs. */
  visualCompilePending = false;
  /** Health as it is shown: a wound counts once its blow is seen to land. */
  health: number;
  /** Damage that the rules have dealt, and whose blows are still on their way. */
  unlanded = 0;
  readonly ring = new RingPlace();
  readonly footwork = new Footwork();
  readonly motion = createMotionState();
  private readonly locomotion = new LocomotionState();
  private readonly grounded = new GroundedHeightState();
  private placed = false;
  private onTerrain = false;

  constructor(public entity: Entity) {
    inCategory(`entity:${entity.kind}`, this.group).userData.entityId = entity.id;
    this.group.name = `entity:${entity.templateId}`;
    this.health = entity.hp;
  }

  /** How high over the feet his crown is drawn, at scale 1: he may lie, stand, hover or ride. */
  get drawnHeight(): number {
    if (this.motion.dead) return this.height * CORPSE_SHARE;
    const seat = this.mount && this.visual ? this.visual.root.position.y - SADDLE_PLAY : 0;
    return this.height + (this.visual?.hover ?? 0) + Math.max(this.mountLift, seat);
  }

  /** `facing` is given where it must show at once; else the view turns toward the entity's. */
  place(
    at: Vector3,
    facing: number | null,
    alpha: number,
    dt: number,
    seed: number,
    { onGround, climb }: Pick<Entity, 'onGround' | 'climb'> = this.entity,
  ): void {
    const { entity, group, motion, grounded } = this;
    const { position, rotation } = group;
    const dx = this.placed ? at.x - position.x : 0;
    const dz = this.placed ? at.z - position.z : 0;
    const dy = this.placed ? at.y - position.y : 0;
    const ground = !this.placed || dx !== 0 || dz !== 0 ? groundHeight(at.x, at.z, seed) : this.ground;
    // A slope is no step: eased like one, it would sink the feet uphill and lift them downhill.
    const onTerrain = onGround && Math.abs(at.y - ground) < 0.1;
    const y = onTerrain ? ground : at.y;
    if (onTerrain && this.onTerrain) grounded.lastY = y;
    position.set(at.x, smoothGroundedHeight(grounded, y, onGround, dt), at.z);

    const wanted = facing ?? entity.prevFacing + wrapAngle(entity.facing - entity.prevFacing) * alpha + this.ring.turn;
    const share = facing !== null || !this.placed ? 1 : followShare(TURN_RATE, dt);
    const turned = rotation.y + wrapAngle(wanted - rotation.y) * share;
    // Setting it works out a quaternion too.
    if (turned !== rotation.y) rotation.y = turned;
    this.liveScale += (entity.scale - this.liveScale) * (this.placed ? Math.min(1, 6 * dt) : 1);
    group.scale.setScalar(this.liveScale);
    this.ground = ground;
    this.onTerrain = onTerrain;
    this.placed = true;
    if (!this.visual) return;

    if (dt > 0) smoothLocomotion(motion, this.locomotion, dx, dz, rotation.y, dt);
    // Ice carries one off on still feet.
    motion.moving &&= !entity.riftSliding;
    const depth = currentWaterLevel() - at.y;
    // A killing blow may deal more than there was.
    this.health = Math.max(entity.hp, Math.min(this.health, entity.hp + this.unlanded));
    motion.dead = entity.dead && !entity.ghost && this.health <= entity.hp;
    motion.swimming = depth > 0 && isSwimming(seed, entity);
    motion.submerged = motion.swimming && isSubmerged(entity);
    motion.wading = !motion.swimming && depth > WADING_DEPTH;
    motion.airborne = !onGround && !motion.swimming;
    motion.castingAbility = entity.castingAbility;
    motion.casting = entity.castingAbility !== null;
    motion.sitting = entity.sitting;
    motion.mounted = this.mount !== null;
    motion.climb = climb ? climbedShare(climb, motion.climb, dt) : null;
    this.mountLift += ((this.mount?.lift ?? 0) - this.mountLift) * followShare(MOUNT_LIFT_RATE, dt);
    const pitch = motion.submerged && dt > 0 ? Math.atan2(-dy / dt, Math.max(1.5, motion.speed)) : 0;
    motion.swimPitch += (pitch - motion.swimPitch) * Math.min(1, 5 * dt);
  }
}
