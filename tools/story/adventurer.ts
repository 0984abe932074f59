// A character in the built-in world who has what a player has: eyes, the movement keys and the commands of his seat.
import { builtinWorld } from '../../src/game/content/builtinWorld';
import { countInStacks } from '../../src/game/content/items/stacks';
import { DEFAULT_SEED, type PlayerClass } from '../../src/game/content/shared/constants';
import { distXZ, type Point } from '../../src/game/content/shared/geometry';
import type { SavedCharacter } from '../../src/game/sim/saving/savedCharacter';
import type { Entity } from '../../src/game/sim/world/entity';
import type { GameWorld } from '../../src/game/sim/world/gameWorld';
import { World } from '../../src/game/sim/world/world';
import type { WorldEvent } from '../../src/game/sim/world/worldEvent';
import { hazardsFor } from './dangers';
import { Legs } from './legs';
import { Fighter } from './rotations/fighter';
import { Routes } from './routes';

const AWAKE_RADIUS = 100; // yards, as in the page
const SIGHT = 70; // yards
const GLANCE = 5; // ticks between two looks around

/** What one would advise a friend to level with. */
export const levellingSpecs: Record<PlayerClass, string> = {
  warrior: 'arms',
  paladin: 'retribution',
  hunter: 'beast_mastery',
  rogue: 'combat',
  priest: 'discipline',
  shaman: 'elemental',
  mage: 'frost',
  warlock: 'demonology',
  druid: 'balance',
};

/** The land is the same in every story. */
export const routes = new Routes(DEFAULT_SEED);

export interface AdventurerOptions {
  saved?: SavedCharacter;
  spec?: string;
  /** A running world to enter. Without one he has a new one to himself. */
  host?: World;
  /** He walks past creatures as if they weren't there. */
  isHeedless?: boolean;
}

export class Adventurer {
  /** Whoever runs the story lets time pass here, and saves. The character himself knows only `world`. */
  readonly host: World;
  readonly world: GameWorld;
  readonly me: Entity;
  readonly spec: string;
  readonly routes = routes;
  readonly legs: Legs;
  fighter: Fighter;
  /** All that the world has told, in order. */
  readonly story: WorldEvent[] = [];
  deaths = 0;
  /** Who and what is in sight. */
  around: Entity[] = [];
  /** He and those who fight beside him, the leader first. */
  party: Adventurer[] = [this];
  /** What the others of his party do in a tick. */
  whileWaiting: () => void = () => {};
  /** Kinds of champions that he is ready to stand up to. */
  readonly dares = new Set<string>();
  /** Whom he has picked a fight with. */
  foe: Entity | null = null;
  /** Whom he is seeing home. */
  ward: Entity | null = null;
  /** Where he is resting, or going to. */
  refuge: Point | null = null;
  /** He has given a fight up, and runs until nobody is after him. */
  flightGoal: Point | null = null;

  constructor(
    readonly cls: PlayerClass,
    { saved, spec = levellingSpecs[cls], host, isHeedless = false }: AdventurerOptions = {},
  ) {
    this.host =
      host ?? new World({ seed: DEFAULT_SEED, playerClass: cls, world: builtinWorld, idleMobTickRadius: AWAKE_RADIUS });
    const pid = host ? host.addPlayer(cls, `Friend ${cls}`) : this.host.playerId;
    if (saved && !this.host.loadCharacter(pid, saved)) throw new Error(`that is no saved ${cls}`);
    this.world = this.host.seat(pid);
    this.me = this.world.player;
    this.spec = spec;
    this.fighter = new Fighter(this.world, spec);
    this.legs = new Legs(this.world, routes, () => (isHeedless ? [] : hazardsFor(this)));
    this.lookAround();
  }

  save(): SavedCharacter {
    return structuredClone(this.host.saveCharacter(this.me.id));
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
    const { level, pos, id } = this.me;
    const refusal = this.story.findLast((event) => event.type === 'error' && event.pid === id);
    const place = `${pos.x.toFixed(1)}, ${pos.z.toFixed(1)}`;
    const last = refusal?.type === 'error' ? refusal.text : 'none';
    throw new Error(`${this.cls} of level ${level} at ${place}: ${reason} (last refusal: ${last})`);
  }

  tick(): void {
    this.whileWaiting();
    for (const member of this.party) member.legs.press();
    const events = this.host.tick();
    for (const member of this.party) member.live(events);
  }

  /** What a tick has done to him. */
  live(events: readonly WorldEvent[]): void {
    this.story.push(...events);
    if (events.some((event) => event.type === 'death' && event.entityId === this.me.id)) this.deaths++;
    this.legs.release();
    if (this.legs.isStuck) this.giveUp('is stuck');
    if (this.world.tickCount % GLANCE === 0) this.lookAround();
  }

  halt(toward?: Entity): void {
    this.legs.halt(toward?.pos);
  }

  /** One tick's walk. True, and no step, when the goal is within reach. */
  approach(goal: Point, reach: number): boolean {
    if (distXZ(this.me.pos, goal) <= reach) return true;
    if (!this.legs.step(goal, reach)) this.giveUp(`finds no way to ${goal.x.toFixed(1)}, ${goal.z.toFixed(1)}`);
    return false;
  }

  /** Of those in sight. */
  nearest(wanted: (entity: Entity) => boolean): Entity | undefined {
    return least(this.around.filter(wanted), (entity) => this.distanceTo(entity));
  }

  distanceTo(entity: Entity): number {
    return distXZ(this.me.pos, entity.pos);
  }

  count(itemId: string): number {
    return countInStacks(this.world.inventory, itemId);
  }

  private lookAround(): void {
    const { x, z } = this.me.pos;
    this.around = [];
    for (const entity of this.world.entities.values()) {
      if ((entity.pos.x - x) ** 2 + (entity.pos.z - z) ** 2 < SIGHT ** 2) this.around.push(entity);
    }
  }
}

/** The first of those that measure least. */
export function least<Item>(items: readonly Item[], measure: (item: Item) => number): Item | undefined {
  const measures = items.map(measure);
  return items[measures.indexOf(Math.min(...measures))];
}
