// Following a way with the movement keys, and finding another when the world gets in it.
import { worldPassages, zoneAt } from '../../src/game/content/activeWorld';
import { dungeonDefs } from '../../src/game/content/instances/dungeonDefs';
import {
  dungeonAtX,
  dungeonInstanceOrigin,
  dungeonSlotAt,
  isInstanceSpace,
} from '../../src/game/content/instances/space';
import { angleToward, distanceToSegment, distXZ, type Point } from '../../src/game/content/shared/geometry';
import { emptyMoveInput } from '../../src/game/content/shared/moveInput';
import { hasLostControl, isRooted } from '../../src/game/sim/auras/control';
import { findNearestStandablePoint } from '../../src/game/sim/movement/paths';
import type { GameWorld } from '../../src/game/sim/world/gameWorld';
import { isWalledOff, itinerary, type Stage } from './itinerary';
import { type Hazard, type Routes, tollAt } from './routes';

// yards
const CORNER_REACH = 0.5;
/** A way is searched anew when its goal has moved this far. */
const GOAL_DRIFT = 3;
/** Within this distance of the goal he makes straight for it, if he can. */
const LAST_STRETCH = 7;
/** To a goal in another zone he looks at the map from this distance on. */
const LONG_WAY = 150;
/** A door takes in whoever comes within half of this. */
const DOOR_BERTH = 5;
const LEAST_HEADWAY = 0.02; // a tick
// points of the way
const CORNERS_CUT = 3;
const LOOK_AHEAD = 8;
// ticks
const SECOND_THOUGHTS = 30;
const STUMBLE = 8;
const STUCK = 200;

/** A place where he was held up although the way looked clear. */
const SNAG = { radius: 2.5, toll: 30 };
/** Nobody steps into a passage or a dungeon by mistake. */
const passageMouths = [
  ...worldPassages.flatMap(({ a, b, radius }) => [a, b].map(({ x, z }) => ({ x, z, radius: 2 * radius + 1 }))),
  ...Object.values(dungeonDefs)
    .filter(({ overworldDoor }) => overworldDoor !== false)
    .map(({ doorPos }) => ({ ...doorPos, radius: DOOR_BERTH })),
].map((mouth): Hazard => ({ ...mouth, toll: 200 }));

/** Also where the way ends beyond it, but not where it ends in it. */
const leadsIntoMouth = (from: Point, to: Point) =>
  passageMouths.some(
    (mouth) => distXZ(mouth, to) > 1 && distanceToSegment(from, to, mouth.x, mouth.z) < mouth.radius / 2 + 0.5,
  );

/** A leap takes one through a door that no way leads through. */
function exitBeside(pos: Point): Point | null {
  const dungeon = dungeonAtX(pos.x);
  if (!dungeon) return null;
  const origin = dungeonInstanceOrigin(dungeon.index, dungeonSlotAt(pos.z));
  return { x: origin.x + dungeon.exitOffset.x, z: origin.z + dungeon.exitOffset.z };
}

export class Legs {
  private readonly keys = emptyMoveInput();
  private facing: number | null = null;
  private way: Point[] = [];
  private goal: Point | null = null;
  private trip: { goal: Point; stages: Stage[]; lastSeenAt: Point } | null = null;
  private plannedAt = 0;
  private stuckTicks = 0;
  private readonly snags: Hazard[] = [];

  constructor(
    private readonly world: GameWorld,
    private readonly routes: Routes,
    private readonly hazards: () => Hazard[],
  ) {}

  /** He has pushed for ten seconds, tried other ways and jumped: the world has him wedged. */
  get isStuck(): boolean {
    return this.stuckTicks > STUCK;
  }

  /** The next few strides. */
  get ahead(): Point[] {
    return this.way.slice(0, LOOK_AHEAD / 2);
  }

  /** Holds the keys as they are now, for the coming tick. */
  press(): void {
    this.world.setMoveInput(this.keys, this.facing);
  }

  /** After a tick. Keys count once: who doesn't press them again stands still. */
  release(): void {
    const { keys } = this;
    const me = this.world.player;
    const isPushing = keys.forward && (me.ghost || !me.dead) && !isRooted(me) && !hasLostControl(me);
    if (isPushing) this.stuckTicks = distXZ(me.pos, me.prevPos) < LEAST_HEADWAY ? this.stuckTicks + 1 : 0;
    keys.jump = isPushing && this.stuckTicks % STUMBLE === STUMBLE - 1;
    if (keys.jump) this.snags.push({ x: me.pos.x, z: me.pos.z, ...SNAG });
    if (keys.jump || !keys.forward) this.goal = null;
    keys.forward = false;
    this.facing = null;
  }

  /** Lets go of the keys and turns at once, as a mouse does. */
  halt(toward?: Point): void {
    this.keys.forward = false;
    this.keys.jump = false;
    this.world.setMoveInput(this.keys, toward ? angleToward(this.world.player.pos, toward) : null);
  }

  /** One tick's walk. False when no way leads within `reach` of the goal. */
  step(goal: Point, reach: number): boolean {
    const exit = isInstanceSpace(goal.x) ? null : exitBeside(this.world.player.pos);
    if (exit) {
      this.head(exit);
      return true;
    }
    const stage = this.stageToward(goal);
    return stage ? this.stepNear(stage, stage.reach ?? 0) : this.stepNear(goal, reach);
  }

  /** None when the goal can be found without a map. */
  private stageToward(goal: Point): Stage | undefined {
    const { pos } = this.world.player;
    const isFar = zoneAt(pos.x, pos.z) !== zoneAt(goal.x, goal.z) && distXZ(pos, goal) > LONG_WAY;
    if (!isFar && !isWalledOff(pos, goal)) return undefined;
    const here = { x: pos.x, z: pos.z };
    // Death, flight or a passage may have taken him off it.
    if (!this.trip || Math.max(distXZ(this.trip.goal, goal), distXZ(this.trip.lastSeenAt, pos)) > LONG_WAY / 3)
      this.trip = { goal: { x: goal.x, z: goal.z }, stages: itinerary(pos, goal), lastSeenAt: here };
    this.trip.lastSeenAt = here;
    const { stages } = this.trip;
    while (stages.length > 0 && distXZ(pos, stages[0]) <= (stages[0].reach ?? -1)) stages.shift();
    return stages[0];
  }

  private stepNear(goal: Point, reach: number): boolean {
    const { pos } = this.world.player;
    const isAtHand = distXZ(pos, goal) <= LAST_STRETCH && this.stuckTicks < STUMBLE && this.isClear(pos, goal);
    if (isAtHand) {
      this.way = [];
      this.goal = null;
    } else if (this.needsNewWay(goal) && !this.plan(goal, reach)) return false;
    if (this.way.length > 0 && distXZ(pos, this.way[0]) < CORNER_REACH) {
      this.way.shift();
      this.cutCorners();
    }
    this.head(this.way[0] ?? goal);
    return true;
  }

  /** Whether one may make straight for it. */
  isClear(from: Point, to: Point): boolean {
    return this.routes.isStraight(from, to) && !leadsIntoMouth(from, to);
  }

  /** One tick's walk, whatever is in the way. */
  head(toward: Point): void {
    this.keys.forward = true;
    this.facing = angleToward(this.world.player.pos, toward);
  }

  private needsNewWay(goal: Point): boolean {
    if (!this.goal || distXZ(this.goal, goal) > GOAL_DRIFT) return true;
    if ((this.world.tickCount - this.plannedAt) % SECOND_THOUGHTS !== 0) return false;
    const hazards = this.hazards();
    return this.way.length === 0 || this.way.slice(0, LOOK_AHEAD).some((point) => tollAt(point, hazards) > 0);
  }

  private plan(goal: Point, reach: number): boolean {
    const { player, cfg } = this.world;
    const hazards = [...this.hazards(), ...this.snags, ...passageMouths.filter((mouth) => distXZ(mouth, goal) > 0)];
    const wayTo = (end: Point) => this.routes.find(player.pos, end, reach, hazards);
    // To a house he goes as far as its wall.
    const way = wayTo(goal) ?? wayTo(findNearestStandablePoint(cfg.seed, goal, true));
    this.way = way ?? [];
    this.goal = way && { x: goal.x, z: goal.z };
    this.plannedAt = this.world.tickCount;
    this.cutCorners();
    return way !== null;
  }

  private cutCorners(): void {
    if (this.stuckTicks > 0) return;
    const { pos } = this.world.player;
    const farthest = this.way.slice(0, CORNERS_CUT).findLastIndex((point) => this.isClear(pos, point));
    this.way.splice(0, Math.max(0, farthest));
  }
}
