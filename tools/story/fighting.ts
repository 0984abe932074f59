// The feet and the head of a fight: whom to strike, where to stand, when to drink and when to run. The hands are `Fighter`'s.
import { zoneAt } from '../../src/game/content/activeWorld';
import { itemDefs } from '../../src/game/content/items/itemDefs';
import { MELEE_RANGE } from '../../src/game/content/shared/constants';
import { angleToward, distXZ, type Point } from '../../src/game/content/shared/geometry';
import { hasLineOfSightBetween } from '../../src/game/sim/movement/sight';
import type { Entity } from '../../src/game/sim/world/entity';
import { type Adventurer, least } from './adventurer';
import { isAlive, isOverpowering, riskAt } from './dangers';
import { healthShare } from './rotations/scene';

// Shares of health and mana.
const POTION_BELOW = 0.4;
const MANA_POTION_BELOW = 0.15;
/** All potions share one wait, so mana gets it only while he is this well. */
const SPARES_POTION_ABOVE = 0.7;
/** With this much left he can still outlast a pursuit. */
const FLIGHT_BELOW = 0.6;
/** Below that he runs from more than this many whole creatures. */
const HOPELESS_ODDS = 1.4;
/** From this many he runs at once. */
const MOB_OF_MANY = 2.6;
// yards
/** A swordsman draws a creature out when others stand this near to noticing him. */
const ELBOW_ROOM = 5;
const STRIDE = 3;
/** One that he hasn't woken yet is forgotten when something has taken him this far from it. */
const LOST_INTEREST = 60;

/** After anybody of his party, a pet of theirs, or the one in his care. */
export function attackers({ around, party, ward, world }: Adventurer): Entity[] {
  const isOurs = (id: number) => {
    const victim = world.entities.get(id)?.ownerId ?? id;
    return victim === ward?.id || party.some(({ me }) => me.id === victim);
  };
  return around.filter(
    (unit) => unit.aggroTargetId !== null && isAlive(unit) && isOurs(unit.aggroTargetId) && world.entities.has(unit.id),
  );
}

/** One tick of whatever fight he is in, or has picked. False when there is none. */
export function fightOn(hero: Adventurer): boolean {
  const enemies = attackers(hero);
  const { foe, world } = hero;
  if (foe && (!isAlive(foe) || !world.entities.has(foe.id) || hero.distanceTo(foe) > LOST_INTEREST)) hero.foe = null;
  if (enemies.length === 0) hero.flightGoal = null;
  else {
    hero.refuge = null;
    drinkPotion(hero);
    if (isHopeless(hero, enemies)) hero.flightGoal ??= shelterFrom(hero);
    if (!hero.foe || !enemies.includes(hero.foe)) hero.foe = least(enemies, ({ hp }) => hp) ?? null;
  }
  if (hero.flightGoal) {
    hero.foe = null;
    if (hero.approach(hero.flightGoal, 3)) hero.flightGoal = null;
  } else if (hero.foe) strike(hero, hero.foe);
  else return false;
  return true;
}

export function strike(hero: Adventurer, foe: Entity): void {
  const { me, world, fighter } = hero;
  const distance = hero.distanceTo(foe);
  const isSwordsman = fighter.reach <= MELEE_RANGE;
  const isComing = foe.aggroTargetId === me.id && foe.aiState === 'chase' && distance > MELEE_RANGE;
  if (isSwordsman && isComing && drawOut(hero, foe)) return;
  hero.halt(foe);
  // A leap at a creature that stands among others would wake them all.
  const mayOpen = !isSwordsman || distance <= MELEE_RANGE || riskAt(hero, foe.pos, 2) <= (foe.inCombat ? 0 : 1);
  if (mayOpen)
    fighter.fight(
      foe,
      hero.party.map((member) => member.me),
    );
  if (me.castingAbility || (isSwordsman && isComing && !isHeld(foe))) return;
  const isSeen = distance <= MELEE_RANGE || hasLineOfSightBetween(world.cfg.seed, me.pos, foe.pos);
  hero.approach(foe.pos, isSeen ? fighter.reach : MELEE_RANGE - 1);
}

function isHeld({ pos, prevPos }: Entity): boolean {
  return distXZ(pos, prevPos) === 0;
}

/** A step back from a creature that is coming for him, so that they meet clear of its fellows. False when he stays. */
function drawOut(hero: Adventurer, foe: Entity): boolean {
  const { pos } = hero.me;
  if (riskAt(hero, pos, ELBOW_ROOM) === 0) return false;
  const back = stepAway(pos, foe.pos);
  if (riskAt(hero, back, 1) > riskAt(hero, pos, 1) || !hero.legs.isClear(pos, back)) return false;
  hero.legs.head(back);
  return true;
}

export function stepAway(pos: Point, from: Point): Point {
  const angle = angleToward(from, pos);
  return { x: pos.x + Math.sin(angle) * STRIDE, z: pos.z + Math.cos(angle) * STRIDE };
}

export function drinkPotion({ world, me }: Adventurer): void {
  if (me.potionCdRemaining > 0) return;
  const isDry = me.resourceType === 'mana' && me.resource < me.maxResource * MANA_POTION_BELOW;
  const need =
    healthShare(me) < POTION_BELOW ? 'potionHp' : isDry && healthShare(me) > SPARES_POTION_ABOVE && 'potionMana';
  if (!need) return;
  const potions = world.inventory.map(({ itemId }) => itemDefs[itemId]).filter((item) => item[need]);
  const strongest = least(potions, (item) => -(item[need] ?? 0));
  if (strongest) world.useItem(strongest.id);
}

function isHopeless(hero: Adventurer, enemies: readonly Entity[]): boolean {
  if (enemies.some((unit) => isOverpowering(hero, unit))) return true;
  const { me, party, ward } = hero;
  // Each level that he has on a creature makes it a sixth less of a worry.
  const worry = (unit: Entity) => healthShare(unit) * (unit.mobElite ? 2 : 1) * (5 / 6) ** (me.level - unit.level);
  const theirs = enemies.filter(({ aggroTargetId }) => aggroTargetId !== ward?.id);
  const odds = theirs.reduce((sum, unit) => sum + worry(unit), 0) / party.length;
  return odds >= MOB_OF_MANY || (odds > HOPELESS_ODDS && healthShare(me) < FLIGHT_BELOW && me.potionCdRemaining > 0);
}

/** A creature's leash ends long before the town begins. */
function shelterFrom({ me }: Adventurer): Point {
  return zoneAt(me.pos.x, me.pos.z).hub;
}
