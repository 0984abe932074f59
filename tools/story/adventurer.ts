// A character in the built-in world who has what a player has: eyes, the movement keys and the commands.
import { builtinWorld } from '../../src/game/content/builtinWorld';
import { DEFAULT_SEED, type PlayerClass } from '../../src/game/content/shared/constants';
import { angleToward, distXZ, type Point } from '../../src/game/content/shared/geometry';
import { emptyMoveInput } from '../../src/game/content/shared/moveInput';
import { findGridPath, findNearestStandablePoint } from '../../src/game/sim/movement/paths';
import type { Entity } from '../../src/game/sim/world/entity';
import { World } from '../../src/game/sim/world/world';
import type { WorldEvent } from '../../src/game/sim/world/worldEvent';

const AWAKE_RADIUS = 100; // yards, as in the page
const CORNER_REACH = 0.4;
/** A way is searched anew when its goal has moved this far. */
const GOAL_DRIFT = 2;
/** Keys held for this long without getting anywhere: the world has him wedged. */
const STUCK_TICKS = 60;
const WIDEST_SEARCH = 400; // cells

export class Adventurer {
  readonly world: World;
  readonly me: Entity;
  /** All that the world has told, in order. */
  readonly story: WorldEvent[] = [];
  private way: Point[] = [];
  private keys = emptyMoveInput();
  private facing: number | null = null;
  private stuckTicks = 0;

  constructor(readonly cls: PlayerClass) {
    this.world = new World({
      seed: DEFAULT_SEED,
      playerClass: cls,
      world: builtinWorld,
      idleMobTickRadius: AWAKE_RADIUS,
    });
    this.me = this.world.player;
  }

  /** Asks `act` once a tick until `done`. Whatever takes longer than it should is a fault of the world. */
  until(what: string, seconds: number, done: () => boolean, act: () => void): void {
    const deadline = this.world.time + seconds;
    while (!done()) {
      if (this.world.time > deadline) this.giveUp(`${what} takes over ${seconds} s`);
      act();
      this.tick();
    }
  }

  giveUp(reason: string): never {
    const { level, pos } = this.me;
    const lastRefusal = this.story.findLast((event) => event.type === 'error')?.text;
    const place = `${pos.x.toFixed(1)}, ${pos.z.toFixed(1)}`;
    throw new Error(`${this.cls} of level ${level} at ${place}: ${reason} (last refusal: ${lastRefusal})`);
  }

  /** Keys count for one tick: who doesn't press them again stands still. */
  tick(): void {
    const { world, me, keys } = this;
    world.setMoveInput(keys, this.facing);
    for (const event of world.tick()) this.story.push(event);
    const pushing = keys.forward && !me.dead && me.auras.every(({ sourceId }) => sourceId === me.id);
    this.stuckTicks = pushing && distXZ(me.pos, me.prevPos) < 0.02 ? this.stuckTicks + 1 : 0;
    if (this.stuckTicks > STUCK_TICKS) this.giveUp('is stuck');
    if (!keys.forward || this.stuckTicks === 1) this.way = [];
    keys.forward = false;
    this.facing = null;
  }

  /** Lets go of the keys and turns at once, as a mouse does. */
  halt(toward?: Entity): void {
    this.world.setMoveInput(this.keys, toward ? angleToward(this.me.pos, toward.pos) : null);
  }

  /** One tick's walk. True, and no step, when the goal is within reach. */
  approach(goal: Point, reach: number): boolean {
    const { pos } = this.me;
    if (distXZ(pos, goal) <= reach) return true;
    const end = this.way.at(-1);
    if (!end || distXZ(end, goal) > GOAL_DRIFT) {
      const options = { seed: this.world.cfg.seed, swim: true, maxSpan: WIDEST_SEARCH, fallbackToStraight: false };
      this.way = findGridPath(pos, findNearestStandablePoint(options.seed, goal, true), options);
      if (this.way.length === 0) this.giveUp(`finds no way to ${goal.x.toFixed(1)}, ${goal.z.toFixed(1)}`);
    }
    while (this.way.length > 1 && distXZ(pos, this.way[0]) < CORNER_REACH) this.way.shift();
    this.keys.forward = true;
    this.facing = angleToward(pos, this.way.length > 1 ? this.way[0] : goal);
    return false;
  }

  nearest(wanted: (entity: Entity) => boolean): Entity | undefined {
    let found: Entity | undefined;
    for (const entity of this.world.entities.values()) {
      if (wanted(entity) && (!found || this.distanceTo(entity) < this.distanceTo(found))) found = entity;
    }
    return found;
  }

  distanceTo(entity: Entity): number {
    return distXZ(this.me.pos, entity.pos);
  }

  person(npcId: string): Entity {
    return this.nearest((entity) => entity.templateId === npcId) ?? this.giveUp(`finds no ${npcId}`);
  }

  count(itemId: string): number {
    return this.world.inventory.reduce((sum, stack) => sum + (stack.itemId === itemId ? stack.count : 0), 0);
  }
}
