import { type Id, MELEE_RANGE, TICK_SECONDS } from '../../content/shared/constants';
import { clamp } from '../../content/shared/formulas';
import { angleToward, distXYZ, distXZ, type Point, wrapAngle } from '../../content/shared/geometry';
import { emptyMoveInput, type MoveInput } from '../../content/shared/moveInput';
import { MOVEMENT } from '../../content/shared/movement';
import type { InputManager } from '../../input/inputManager';
import { isRooted, isStunned } from '../../sim/auras/control';
import { crossesFence, isBlocked } from '../../sim/movement/colliders';
import { findWayOverDecks } from '../../sim/movement/decks';
import { entrancesBetween } from '../../sim/movement/entrances';
import { findGridPath, findNearestStandablePoint } from '../../sim/movement/paths';
import { moveSpeedMultiplier } from '../../sim/movement/playerMotion';
import type { Entity } from '../../sim/world/entity';
import type { GameWorld } from '../../sim/world/gameWorld';
import { canWalk, isAttackableHostile, nearestHostile } from './hostility';

// Yards.
const GROUND_STOP = 0.5;
const ENTITY_STOP = 3.5;
const ATTACK_SEARCH_RADIUS = 20;
const REROUTE_DISTANCE = 1.5;
const TELEPORT_DISTANCE = 20;
const LEAST_ARRIVAL_RADIUS = 0.35;
const JUMP_PROBE = 1.2;
const STUCK_DISTANCE = 0.5;

const STUCK_SECONDS = 1.2;
const TURN_RATE = 12; // radians a second
/** Radians off the heading within which he walks while he still turns. */
const WALK_TOLERANCE = 0.6;

export interface Steering {
  mi: MoveInput;
  /** Null leaves the facing to the world. */
  facing: number | null;
}

export const isMovementBlocked = (player: Entity): boolean => isStunned(player) || isRooted(player);

/** Gives the orders of click-to-move and attack-move, and turns the current one into a move input each frame. */
export class ClickMove {
  /** Where he is drawn, on a realm. The unit is a round trip behind: steered from there he would miss every corner. */
  drawnAt: Point | null = null;
  private readonly steering: Steering = { mi: emptyMoveInput(), facing: null };
  private readonly lastPosition = { x: 0, z: 0 };
  private readonly stuck = { pulse: -1, x: 0, z: 0, since: 0, rerouted: false };
  private attackedId: Id | null = null;

  constructor(
    private readonly world: GameWorld,
    private readonly input: Pick<
      InputManager,
      'clickMove' | 'readMoveInput' | 'suspendMovement' | 'camYaw' | 'autorun' | 'setAutorun'
    >,
  ) {}

  walkToPoint(point: Point, attack = false): void {
    const { cfg, player } = this.world;
    const overDecks = findWayOverDecks(cfg.seed, player.pos, point);
    const goal = overDecks ? point : findNearestStandablePoint(cfg.seed, point, true);
    this.input.clickMove.start(goal, GROUND_STOP, null, overDecks ?? this.pathTo(goal), attack);
    this.beginWalk();
  }

  walkToEntity(entity: Entity, attack = false): void {
    if (attack) this.world.targetEntity(entity.id);
    const way = this.pathTo(entity.pos);
    // The way may end beside it.
    const stop = Math.max(GROUND_STOP, ENTITY_STOP - distXZ(way.at(-1) ?? entity.pos, entity.pos));
    this.input.clickMove.start(entity.pos, stop, entity.id, way, attack);
    this.beginWalk();
  }

  /** The answer is reused: read it before the next frame. */
  steerClickMove(mouselook: boolean, dt: number): Steering {
    const { input, steering, world } = this;
    const walk = input.clickMove;
    this.updateAttackMove();
    const mi = input.readMoveInput();
    steering.mi = mi;
    steering.facing = mouselook ? input.camYaw : null;
    if (!walk.target) return steering;

    const teleported = distXZ(world.player.pos, this.lastPosition) > TELEPORT_DISTANCE;
    this.rememberPosition();
    const byHand = mi.forward || mi.back || mi.strafeLeft || mi.strafeRight || mi.turnLeft || mi.turnRight;
    if (teleported || byHand || mouselook || !canWalk(world.player)) walk.clear();
    else if (!input.suspendMovement) {
      this.followEntity();
      // A fast mount covers more than that between two looks, and would circle round its corner.
      const stride = MOVEMENT.runSpeed * moveSpeedMultiplier(world.player) * Math.max(dt, TICK_SECONDS);
      this.passWaypoints(Math.max(LEAST_ARRIVAL_RADIUS, 0.6 * stride));
      if (walk.target) this.steerToward(walk.target, dt);
    }
    return steering;
  }

  private beginWalk(): void {
    this.rememberPosition();
    // It would count as a key that is held, and end the walk at once.
    if (this.input.autorun) this.input.setAutorun(false);
  }

  private rememberPosition(): void {
    this.lastPosition.x = this.world.player.pos.x;
    this.lastPosition.z = this.world.player.pos.z;
  }

  /** The first try hops over fences; the one after a stall goes round them. */
  private pathTo(goal: Point, ignoreFences = true): Point[] {
    const { player, cfg } = this.world;
    const { seed } = cfg;
    const overDecks = findWayOverDecks(seed, player.pos, goal);
    if (overDecks) return overDecks;
    // No way leads into a mailbox, only to its side.
    const isSolid = isBlocked(seed, goal.x, goal.z, MOVEMENT.bodyRadius);
    const end = isSolid ? findNearestStandablePoint(seed, goal, true) : goal;
    const shunned = entrancesBetween(this.world, player.pos, goal);
    return findGridPath(player.pos, end, { seed, swim: true, ignoreFences, shunned });
  }

  private updateAttackMove(): void {
    const { world } = this;
    const walk = this.input.clickMove;
    if (!walk.attack || world.player.dead) {
      this.attackedId = null;
      return;
    }
    const prey =
      walk.entityId === null ? nearestHostile(world, ATTACK_SEARCH_RADIUS) : world.entities.get(walk.entityId);
    if (!prey || !isAttackableHostile(world, prey)) return;
    if (walk.entityId === null) this.walkToEntity(prey, true);
    if (prey.id === this.attackedId || distXYZ(world.player.pos, prey.pos) > MELEE_RANGE) return;
    this.attackedId = prey.id;
    world.targetEntity(prey.id);
    world.startAutoAttack();
  }

  private followEntity(): void {
    const walk = this.input.clickMove;
    if (walk.entityId === null || !walk.goal) return;
    const entity = this.world.entities.get(walk.entityId);
    // A corpse with something on it is still worth the walk.
    if (!entity || (entity.dead && (walk.attack || !entity.lootable))) walk.clear();
    else if (distXZ(entity.pos, walk.goal) > REROUTE_DISTANCE) walk.reroute(entity.pos, this.pathTo(entity.pos));
  }

  private passWaypoints(arrivalRadius: number): void {
    const walk = this.input.clickMove;
    while (walk.target) {
      const radius = walk.onLastLeg ? Math.max(arrivalRadius, walk.stopRadius) : arrivalRadius;
      if (distXZ(this.drawnAt ?? this.world.player.pos, walk.target) > radius) return;
      if (!walk.advance()) walk.clear();
    }
  }

  private steerToward(waypoint: Point, dt: number): void {
    const { player, cfg } = this.world;
    const pos = this.drawnAt ?? player.pos;
    const walk = this.input.clickMove;
    const heading = angleToward(pos, waypoint);
    const from = walk.facing ?? player.facing;
    const facing = wrapAngle(from + clamp(wrapAngle(heading - from), -TURN_RATE * dt, TURN_RATE * dt));
    walk.facing = this.steering.facing = facing;
    const { mi } = this.steering;
    mi.forward = Math.abs(wrapAngle(heading - facing)) <= WALK_TOLERANCE;
    this.watchForStall(mi.forward && !isMovementBlocked(player));
    if (!mi.forward || this.stuck.rerouted) return;
    const aheadX = pos.x + Math.sin(facing) * JUMP_PROBE;
    const aheadZ = pos.z + Math.cos(facing) * JUMP_PROBE;
    mi.jump ||= crossesFence(cfg.seed, pos.x, pos.z, aheadX, aheadZ, MOVEMENT.bodyRadius);
  }

  /** Who gets nowhere tries one other way, then gives up. By the world's clock: a slow machine isn't a wall. */
  private watchForStall(pushing: boolean): void {
    const { stuck } = this;
    const { player, time } = this.world;
    const walk = this.input.clickMove;
    const newOrder = stuck.pulse !== walk.pulse;
    if (newOrder) {
      stuck.pulse = walk.pulse;
      stuck.rerouted = false;
    }
    if (newOrder || !pushing || distXZ(player.pos, stuck) > STUCK_DISTANCE) {
      stuck.x = player.pos.x;
      stuck.z = player.pos.z;
      stuck.since = time;
    } else if (time - stuck.since > STUCK_SECONDS && walk.goal) {
      if (stuck.rerouted) walk.clear();
      else walk.reroute(walk.goal, this.pathTo(walk.goal, false));
      stuck.rerouted = true;
      stuck.since = time;
    }
  }
}
