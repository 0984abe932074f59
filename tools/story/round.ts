// Going round the things on the ground that a quest asks for: picking them up, or using them where they stand.
import { distXZ, type Point } from '../../src/game/content/shared/geometry';
import { LOOT_REACH } from '../../src/game/sim/loot/taking';
import type { Entity } from '../../src/game/sim/world/entity';
import { type Adventurer, least } from './adventurer';
import { isGuarded, riskAt } from './dangers';
import { makeRoom } from './gear';
import { keepClear } from './hunting';
import { advance, attendToSelf } from './survival';

// yards
const ARMS_LENGTH = LOOT_REACH - 0.1;
/** From here he sizes up who stands guard. */
const SCOUTING_DISTANCE = 30;
/** Once he has made up his mind and is this near, he takes it whoever is after him. */
const DASH_DISTANCE = 12;
/** He walks this far rather than pass one more creature. */
const YARDS_PER_RISK = 25;
/** One that is gone for the moment is worth waiting for when the others are guarded by more than this many. */
const WAIT_WEIGHT = 3;
/** How long he waits for a champion to stroll off, before he makes a dash for it. */
const LOOKOUT = 45 * 20; // ticks
const SECOND_LOOK = 100; // ticks

export class Round {
  private readonly left: Set<Point>;
  private place: Point | undefined;
  private watchedTicks = 0;

  constructor(
    private readonly hero: Adventurer,
    private readonly itemId: string,
    private readonly places: readonly Point[],
    /** Using one doesn't take it away, but it won't count again for a while. */
    private readonly countsOnce: boolean,
  ) {
    this.left = new Set(places);
  }

  /** One tick, his own needs included. */
  step(): void {
    const { hero } = this;
    const { me, world } = hero;
    if (me.dead) this.watchedTicks = 0;
    const isDashing = this.watchedTicks > LOOKOUT && !!this.place && distXZ(me.pos, this.place) < DASH_DISTANCE;
    if (!isDashing && attendToSelf(hero)) return;
    if (!this.place || (!isDashing && world.tickCount % SECOND_LOOK === 0)) this.place = this.choose();
    const { place } = this;
    const thing = this.thingAt(place);
    const distance = distXZ(me.pos, place);

    if (!thing || distance > SCOUTING_DISTANCE) advance(hero, place, ARMS_LENGTH);
    else if (!thing.lootable) keepClear(hero);
    else if (distance <= ARMS_LENGTH) this.use(thing, place);
    else if (isDashing) hero.approach(place, ARMS_LENGTH);
    else if (isGuarded(hero, place, 1 - ARMS_LENGTH) && this.watchedTicks++ <= LOOKOUT) keepClear(hero);
    else advance(hero, place, ARMS_LENGTH);
  }

  private thingAt(place: Point): Entity | undefined {
    return this.hero.around.find((thing) => thing.objectItemId === this.itemId && distXZ(thing.pos, place) < 0.1);
  }

  private choose(): Point {
    const { hero, left, places } = this;
    if (left.size === 0) for (const place of places) left.add(place);
    const bother = (place: Point) => {
      const risk = riskAt(hero, place, -ARMS_LENGTH / 2) + (this.thingAt(place)?.lootable === false ? WAIT_WEIGHT : 0);
      // What is out of sight may be no better.
      const doubt = (this.thingAt(place) ? 0 : WAIT_WEIGHT) - (place === this.place ? 0.5 : 0);
      return distXZ(hero.me.pos, place) + YARDS_PER_RISK * (risk + doubt);
    };
    return least([...left], bother) as Point;
  }

  private use(thing: Entity, place: Point): void {
    const { hero } = this;
    if (hero.me.firebottleCdRemaining > 0) return;
    makeRoom(hero);
    hero.world.pickUpObject(thing.id);
    if (this.countsOnce) this.left.delete(place);
    this.place = undefined;
    this.watchedTicks = 0;
  }
}
