// One member of a party in a dungeon: his eyes, his feet and the part he plays. His hands are `Fighter`'s. He has
// nothing but the commands of his seat.

import { itemDefs } from '../../../src/game/content/items/itemDefs';
import { CORPSE_REVIVE_RANGE } from '../../../src/game/content/shared/constants';
import { angleToward, distXZ, type Point } from '../../../src/game/content/shared/geometry';
import { emptyMoveInput } from '../../../src/game/content/shared/moveInput';
import { LOOT_REACH, lootFor } from '../../../src/game/sim/loot/taking';
import { findGridPath, findNearestStandablePoint, straightPathWalkable } from '../../../src/game/sim/movement/paths';
import { hasLineOfSightBetween } from '../../../src/game/sim/movement/sight';
import type { Entity } from '../../../src/game/sim/world/entity';
import type { GameWorld } from '../../../src/game/sim/world/gameWorld';
import { Fighter } from '../rotations/fighter';
import { REACH } from '../rotations/rotation';
import { type Company, healthShare } from '../rotations/scene';
import type { Build } from '../training/trainingGround';

// yards
const CORNER_REACH = 0.6;
const GOAL_DRIFT = 2;
/** The rules' own search looks no further than the next hall; and straight ahead may lie a place beyond its walls. */
const STAGES = [45, 32, 20, 10];
// seconds
const SECOND_THOUGHTS = 1;
// Shares of health and mana.
const POTION_BELOW = 0.35;
const RESTED = 0.95;

/** On the way from one point to another, some yards along. */
export function toward(from: Point, to: Point, yards: number): Point {
  const share = yards / (distXZ(from, to) || 1);
  return { x: from.x + (to.x - from.x) * share, z: from.z + (to.z - from.z) * share };
}

export class Delver {
  readonly me: Entity;
  readonly fighter: Fighter;
  deaths = 0;
  private way: Point[] = [];
  private goal: Point | null = null;
  /** As far as he has thought his way out. */
  private stage: Point = { x: 0, z: 0 };
  private plannedAt = -Infinity;

  constructor(
    readonly seat: GameWorld,
    readonly build: Build,
    company: Company = 'group',
  ) {
    this.me = seat.player;
    this.fighter = new Fighter(seat, build.spec, company);
  }

  get role() {
    return this.fighter.role;
  }

  get isMelee(): boolean {
    return this.fighter.reach <= REACH.melee;
  }

  distanceTo({ pos }: { pos: Point }): number {
    return distXZ(this.me.pos, pos);
  }

  /** Lets go of the keys and turns. */
  stand(toward?: Point): void {
    this.seat.setMoveInput(emptyMoveInput(), toward ? angleToward(this.me.pos, toward) : null);
  }

  /** One tick's walk. True, and no step, when he is within `reach`. */
  walk(goal: Point, reach: number): boolean {
    const { seat, me } = this;
    if (distXZ(me.pos, goal) <= reach) {
      this.stand();
      return true;
    }
    const next = this.nextCorner(goal);
    seat.setMoveInput({ ...emptyMoveInput(), forward: true }, angleToward(me.pos, next));
    return false;
  }

  private nextCorner(end: Point): Point {
    const { seat, me } = this;
    const isOld = seat.time > this.plannedAt + SECOND_THOUGHTS;
    if (isOld || !this.goal || distXZ(this.goal, end) > GOAL_DRIFT) {
      this.stage = distXZ(me.pos, end) > STAGES[0] ? this.nextStage(end) : { x: end.x, z: end.z };
      this.way = this.findWay(this.stage);
      this.goal = { x: end.x, z: end.z };
      this.plannedAt = seat.time;
    }
    while (this.way.length > 0 && distXZ(me.pos, this.way[0]) < CORNER_REACH) this.way.shift();
    return this.way[0] ?? this.stage;
  }

  private nextStage(end: Point): Point {
    const { seed } = this.seat.cfg;
    const { pos } = this.me;
    const stages = STAGES.map((yards) => findNearestStandablePoint(seed, toward(pos, end, yards)));
    const canReach = (stage: Point) => findGridPath(pos, stage, { seed, fallbackToStraight: false }).length > 0;
    return stages.find(canReach) ?? stages[0];
  }

  /** Its corners; none where the straight line will do. */
  protected findWay(goal: Point): Point[] {
    const { seed } = this.seat.cfg;
    const { pos } = this.me;
    return straightPathWalkable(pos, goal, { seed }, true) ? [] : findGridPath(pos, goal, { seed });
  }

  /** One tick of a fight, from `place` or wherever he reaches the foe. */
  strike(foe: Entity, party: readonly Entity[], place?: Point): void {
    const { me, fighter } = this;
    this.stand(foe.pos);
    fighter.fight(foe, party);
    if (me.castingAbility) return;
    const reach = this.isMelee || this.sees(foe) ? fighter.reach : REACH.melee;
    const stays = place ? this.walk(place, 1) : this.walk(foe.pos, reach);
    if (stays) this.stand(foe.pos);
  }

  private sees({ pos }: Entity): boolean {
    return hasLineOfSightBetween(this.seat.cfg.seed, this.me.pos, pos);
  }

  drinkPotion(): void {
    const { me, seat } = this;
    if (me.dead || me.potionCdRemaining > 0 || healthShare(me) >= POTION_BELOW) return;
    const potion = seat.inventory.find(({ itemId }) => itemDefs[itemId].potionHp);
    if (potion) seat.useItem(potion.itemId);
  }

  /** Between fights. True once he is whole, blessed and ready. */
  rest(party: readonly Entity[]): boolean {
    const { me, seat, fighter } = this;
    if (me.inCombat) return false;
    const isThirsty = me.resourceType === 'mana' && me.resource < me.maxResource * RESTED;
    const isHungry = healthShare(me) < RESTED;
    if (isHungry && !me.eating) this.consume('foodHp');
    if (isThirsty && !me.drinking) this.consume('drinkMana');
    if (isHungry || isThirsty) {
      this.stand();
      return false;
    }
    if (me.castingAbility) return false;
    this.stand();
    return !fighter.prepare(party) && seat.player.gcdRemaining === 0;
  }

  private consume(gift: 'foodHp' | 'drinkMana'): void {
    const meal = this.seat.inventory.find(({ itemId }) => itemDefs[itemId][gift]);
    if (meal) this.seat.useItem(meal.itemId);
  }

  /** One tick toward what a kill has left for him. False when there is nothing. */
  loot(corpses: readonly Entity[]): boolean {
    const { me, seat } = this;
    const group = seat.partyInfo?.members.map(({ pid }) => pid) ?? [];
    for (const { rollId } of seat.activeLootRolls()) seat.submitLootRoll(rollId, 'greed');
    const corpse = corpses.find((unit) => {
      const { copper, items } = lootFor(unit, me.id, group);
      return copper > 0 || items.length > 0;
    });
    if (!corpse) return false;
    if (this.walk(corpse.pos, LOOT_REACH - 1)) seat.lootCorpse(corpse.id);
    return true;
  }

  /** One tick of a dead man's way back: to his body, or out and in by the door if something waits beside that. */
  seekLife(isGuarded: (place: Point) => boolean, exit: Point): void {
    const { me, seat } = this;
    if (!me.ghost) seat.releaseSpirit();
    else if (!me.corpsePos || isGuarded(me.corpsePos)) this.walk(exit, 0.5);
    else if (this.walk(me.corpsePos, CORPSE_REVIVE_RANGE - 1)) seat.resurrectAtCorpse();
  }
}
