// What a character does between two steps of any errand: fight back, loot, rest, and come back from the dead.
import { itemDefs } from '../../src/game/content/items/itemDefs';
import { CORPSE_REVIVE_RANGE } from '../../src/game/content/shared/constants';
import { distXZ, type Point } from '../../src/game/content/shared/geometry';
import { sicknessOf } from '../../src/game/sim/combat/spirit';
import { LOOT_REACH, lootFor } from '../../src/game/sim/loot/taking';
import type { Entity } from '../../src/game/sim/world/entity';
import { type Adventurer, least } from './adventurer';
import { findRefuge, isGuarded, isOverpowering, riskAt, watchers, wouldNotice } from './dangers';
import { fightOn, stepAway } from './fighting';
import { makeRoom, wearTheBest } from './gear';
import { healthShare } from './rotations/scene';

const LOOT_DETOUR = 30; // yards
const HEALER_REACH = 4;
const STRAGGLING = 15;
// Shares of health and mana.
const REST_BELOW = { common: 0.7, elite: 0.95 };
const RESTED = 0.97;
/** He doesn't unwrap a meal for less. */
const HUNGRY_BELOW = 0.7;
/** On the road he looks himself over this often. */
const CHECK_EVERY = 20; // ticks

/** Deals with whatever is more urgent than the errand; false when nothing is. */
export function attendToSelf(hero: Adventurer): boolean {
  if (hero.me.dead) return seekLife(hero, 'healer');
  return dodgeBurst(hero) || fightOn(hero) || recover(hero) || waitForFriends(hero);
}

/** The leader doesn't go on while one of them is dead, spent or far behind. */
function waitForFriends(hero: Adventurer): boolean {
  const [leader, ...friends] = hero.party;
  return hero === leader && friends.some((friend) => !isFit(friend) || hero.distanceTo(friend.me) > STRAGGLING);
}

export function isFit({ me, refuge }: Adventurer): boolean {
  return !me.dead && !refuge && !me.castingAbility;
}

/** Between fights. */
export function recover(hero: Adventurer): boolean {
  return (!hero.refuge && lootNearby(hero)) || rest(hero) || getReady(hero);
}

/** One tick's walk, which begins a fight with whoever can't be got round. True when the goal is within reach. */
export function advance(hero: Adventurer, goal: Point, reach: number): boolean {
  if (hero.approach(goal, reach)) return true;
  const ahead = hero.legs.ahead;
  const blocks = (unit: Entity) => ahead.some((spot) => wouldNotice(hero, unit, spot, 0));
  const inTheWay = watchers(hero).filter((unit) => !isOverpowering(hero, unit) && blocks(unit));
  hero.foe ??= least(inTheWay, (unit) => hero.distanceTo(unit)) ?? null;
  return false;
}

/** One tick of the way back. The healer takes nothing but time, and nothing waits beside him to kill one again. */
export function seekLife(hero: Adventurer, at: 'healer' | 'corpse'): true {
  const { world, me } = hero;
  hero.foe = hero.refuge = hero.flightGoal = null;
  const healer = hero.nearest((unit) => unit.templateId === 'spirit_healer');
  if (!me.ghost) world.releaseSpirit();
  else if (at === 'corpse' && me.corpsePos) {
    if (hero.approach(me.corpsePos, CORPSE_REVIVE_RANGE - 1)) world.resurrectAtCorpse();
  } else if (healer && hero.approach(healer.pos, HEALER_REACH)) world.resurrectAtHealer();
  return true;
}

/** Some corpses swell and burst. */
function dodgeBurst(hero: Adventurer): boolean {
  const { pos } = hero.me;
  const isTicking = (unit: Entity) => unit.dead && unit.detonateTimer < Infinity;
  const corpse = hero.nearest(isTicking);
  if (!corpse || hero.distanceTo(corpse) > (corpse.template?.deathThroes?.radius ?? 0) + 1) return false;
  hero.legs.head(stepAway(pos, corpse.pos));
  return true;
}

/** He fights his way to a corpse only for what a quest asks of it. */
function lootNearby(hero: Adventurer): boolean {
  const { world, me } = hero;
  const corpse = hero.nearest((unit) => {
    if (!unit.loot || unit.detonateTimer < Infinity || hero.distanceTo(unit) > LOOT_DETOUR) return false;
    const { copper, items } = lootFor(unit, me.id, [], false);
    if (copper === 0 && items.length === 0) return false;
    if (hero.distanceTo(unit) < LOOT_REACH || riskAt(hero, unit.pos) === 0) return true;
    const isWanted = items.some(({ itemId }) => itemDefs[itemId].questId);
    return isWanted && !isGuarded(hero, unit.pos) && healthShare(me) > REST_BELOW.common;
  });
  if (!corpse || !makeRoom(hero)) return false;
  if (advance(hero, corpse.pos, LOOT_REACH - 0.5)) world.lootCorpse(corpse.id);
  return true;
}

export function manaShare(me: Entity): number {
  return me.resourceType === 'mana' ? me.resource / me.maxResource : 1;
}

/** Health, mana, and the sickness that follows death. */
function vigour({ me }: Adventurer): number {
  return sicknessOf(me) ? 0 : Math.min(healthShare(me), manaShare(me));
}

function rest(hero: Adventurer): boolean {
  const { world, me } = hero;
  const threshold = hero.refuge ? RESTED : REST_BELOW[hero.party[0].dares.size > 0 ? 'elite' : 'common'];
  if (vigour(hero) >= threshold) {
    hero.refuge = null;
    return false;
  }
  if (!hero.refuge || (world.tickCount % CHECK_EVERY === 0 && riskAt(hero, me.pos, 2) > 0))
    hero.refuge = findRefuge(hero);
  if (distXZ(me.pos, hero.refuge) > 1) hero.legs.head(hero.refuge);
  else if (!me.inCombat && !me.castingAbility) {
    if (healthShare(me) < HUNGRY_BELOW && !me.eating) consume(hero, 'foodHp');
    if (manaShare(me) < HUNGRY_BELOW && !me.drinking) consume(hero, 'drinkMana');
  }
  return true;
}

export function consume({ world }: Adventurer, gift: 'foodHp' | 'drinkMana'): void {
  const meals = world.inventory.map(({ itemId }) => itemDefs[itemId]).filter((item) => item[gift]);
  const richest = least(meals, (item) => -(item[gift] ?? 0));
  if (richest) world.useItem(richest.id);
}

/** Gear, talents, blessings, pet, and a mage's bread and water. */
function getReady(hero: Adventurer): boolean {
  const { world, me, fighter } = hero;
  if (me.castingAbility) return true;
  if (me.inCombat || (me.gcdRemaining === 0 && world.tickCount % CHECK_EVERY > 0)) return false;
  hero.halt();
  return wearTheBest(hero) || fighter.prepare(hero.party.map((member) => member.me)) || conjure(hero);
}

function conjure(hero: Adventurer): boolean {
  const { world } = hero;
  const lacks = (kind: string) => world.inventory.every(({ itemId }) => itemDefs[itemId].kind !== kind);
  const spell = lacks('drink') ? 'conjure_water' : lacks('food') && 'conjure_food';
  return !!spell && !!world.resolvedAbility(spell) && makeRoom(hero) && world.castAbility(spell);
}
