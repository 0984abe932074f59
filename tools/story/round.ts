// Going round the things on the ground that a quest asks for: picking them up, or using them where they stand.
import { distXZ, type Point } from '../../src/game/content/shared/geometry';
import { LOOT_REACH } from '../../src/game/sim/loot/taking';
import type { Entity } from '../../src/game/sim/world/entity';
import { type Adventurer, least } from './adventurer';
import { isGuarded, riskAt } from './dangers';
import { makeRoom } from './gear';
import { keepClear } from './hunting';
import { healthShare } from './rotations/scene';
import { advance, attendToSelf } from './survival';

// yards
const ARMS_LENGTH = LOOT_REACH - 0.1;
/** From here he sizes up who stands guard. */
const SCOUTING_DISTANCE = 30;
/** This near he takes it first, and sees to whoever is after him afterwards. */
const GRABBING_DISTANCE = 8;
/** He walks this far rather than pass one more creature. */
const YARDS_PER_RISK = 25;
/** One that is gone for the moment is worth waiting for when the others are guarded by more than this many. */
const WAIT_WEIGHT = 3;
/** For this long he waits for a champion to stroll off, or fights guards who keep coming back. Then he dashes. */
const PATIENCE = 120; // seconds
const DASH_ABOVE = 0.5; // of his health
const SECOND_LOOK = 100; // ticks

export class Round {
  private readonly left: Set<Point>;
  private place: Point | undefined;
  /** The world time at which he came near. */
  private arrivedAt = Infinity;
  private isDashing = false;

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
    const isAtHand = !!this.place && distXZ(me.pos, this.place) < GRABBING_DISTANCE && !hero.flightGoal;
    const isThere = !!this.place && !!this.thingAt(this.place)?.lootable;
    this.isDashing = (this.isDashing || isAtHand) && isThere && !me.dead && healthShare(me) > DASH_ABOVE;
    const { isDashing } = this;
    if (!isDashing && attendToSelf(hero)) return;
    if (!this.place || (!isDashing && world.tickCount % SECOND_LOOK === 0)) this.place = this.choose();
    const { place } = this;
    const thing = this.thingAt(place);
    const distance = distXZ(me.pos, place);
    if (distance <= SCOUTING_DISTANCE) this.arrivedAt = Math.min(this.arrivedAt, world.time);

    if (!thing || distance > SCOUTING_DISTANCE) advance(hero, place, ARMS_LENGTH);
    else if (!thing.lootable) keepClear(hero);
    else if (distance <= ARMS_LENGTH) this.use(thing, place);
    else if (isDashing) hero.approach(place, ARMS_LENGTH);
    else if (world.time > this.arrivedAt + PATIENCE) this.isDashing = true;
    else if (isGuarded(hero, place, 1 - ARMS_LENGTH)) keepClear(hero);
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
    if (hero.me.firebottleCdRemaining > 0 || !makeRoom(hero)) return;
    // He may have used it on an earlier round, and is told so.
    if (!hero.world.pickUpObject(thing.id) && !this.countsOnce) return;
    if (this.countsOnce) this.left.delete(place);
    this.place = undefined;
    this.arrivedAt = Infinity;
    this.isDashing = false;
  }
}
