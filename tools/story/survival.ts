// What a character does between two steps of any errand: fight back, loot, rest, and come back from the dead.
import { findEffect } from '../../src/game/content/abilities/effect';
import { SPECIALIZATION_LEVEL } from '../../src/game/content/classes/talents';
import { itemDefs } from '../../src/game/content/items/itemDefs';
import { CORPSE_REVIVE_RANGE, MELEE_RANGE } from '../../src/game/content/shared/constants';
import { distXZ } from '../../src/game/content/shared/geometry';
import { LOOT_REACH, lootFor } from '../../src/game/sim/loot/taking';
import { hasLineOfSight } from '../../src/game/sim/movement/sight';
import type { Entity } from '../../src/game/sim/world/entity';
import type { Adventurer } from './adventurer';
import { type Move, plays } from './plays';

/** No creature that one can beat alone lasts this long. */
const LONGEST_FIGHT = 75; // seconds
const LONGEST_REST = 120;
const ELITE_BERTH = 20; // yards
const LOOT_DETOUR = 30;
const TOWN_RADIUS = 20;
// Shares of health and mana.
const POTION_BELOW = 0.35;
const LIMPING_BELOW = 0.5;
const REST_BELOW = 0.9;
const RESTED = 0.95;

export function isAlive(unit: Entity): boolean {
  return unit.kind === 'mob' && unit.ownerId === null && !unit.dead && unit.aiState !== 'evade';
}

export function isGuarded(hero: Adventurer, { pos }: Entity): boolean {
  return !!hero.nearest((unit) => unit.mobElite === true && !unit.dead && distXZ(unit.pos, pos) < ELITE_BERTH);
}

/** After him or his pet. */
function isAfter({ me }: Adventurer, { aggroTargetId }: Entity): boolean {
  return aggroTargetId !== null && (aggroTargetId === me.id || aggroTargetId === me.petId);
}

function attacker(hero: Adventurer): Entity | undefined {
  return hero.me.inCombat ? hero.nearest((unit) => isAlive(unit) && isAfter(hero, unit)) : undefined;
}

/** Deals with whatever is more urgent than the errand; false when nothing is. */
export function attendToSelf(hero: Adventurer): boolean {
  const foe = attacker(hero);
  if (hero.me.dead) returnFromDeath(hero);
  else if (foe?.mobElite) runHome(hero);
  else if (foe) fight(hero, foe);
  else return lootNearby(hero) || (hero.me.hp < hero.me.maxHp * LIMPING_BELOW && rest(hero));
  return true;
}

/** Before looking for trouble; false when there is nothing left to do about it. */
export function getReady(hero: Adventurer): boolean {
  return rest(hero) || prepare(hero);
}

export function fight(hero: Adventurer, foe: Entity): void {
  const { world, me } = hero;
  const { opensAt, moves } = plays[hero.cls];
  const isOver = () => {
    const nearest = attacker(hero);
    return me.dead || !isAlive(foe) || (!!nearest && (nearest.mobElite || !isAfter(hero, foe)));
  };
  world.targetEntity(foe.id);
  hero.until(`the fight with ${foe.name}`, LONGEST_FIGHT, isOver, () => {
    if (me.hp < me.maxHp * POTION_BELOW && me.potionCdRemaining <= 0 && hero.count('minor_healing_potion') > 0) {
      world.useItem('minor_healing_potion');
    }
    hero.halt(foe);
    if (me.castingAbility) return;
    const seen = hasLineOfSight(world.ctx, me, foe);
    if (seen && me.gcdRemaining === 0 && moves.some((move) => tryMove(hero, move, foe)) && me.castingAbility) return;
    if (!me.autoAttack && !me.stealthed && isAlive(foe)) world.startAutoAttack();
    // Who has nothing left to cast walks up and strikes.
    const spent = me.resourceType === 'mana' && me.gcdRemaining === 0;
    hero.approach(foe.pos, seen && !(spent && me.inCombat) ? opensAt : MELEE_RANGE - 1);
  });
}

/** Presses a button that the bar shows as ready, and answers whether the world took it. */
function tryMove(hero: Adventurer, move: Move, foe: Entity): boolean {
  const { world, me } = hero;
  const [id, when] = typeof move === 'string' ? [move] : move;
  const known = world.resolvedAbility(id);
  if (!known || me.cooldowns.has(id) || me.resource < known.cost || me.queuedOnSwing === id) return false;
  const { range, minRange = 0, requiresTarget, targetType } = known.def;
  const distance = requiresTarget && targetType !== 'friendly' ? hero.distanceTo(foe) : minRange;
  if (distance < minRange || distance > (range || MELEE_RANGE)) return false;
  const lingers = findEffect(known.effects, 'dot', 'hot', 'slow') && !findEffect(known.effects, 'directDamage');
  const stillRuns = (lingers || when) && [...foe.auras, ...me.auras].some((aura) => aura.id === id);
  if (stillRuns || (when && !when(me, foe))) return false;
  world.castAbility(id);
  return me.gcdRemaining > 0;
}

/** An elite is no match for one alone; its leash is. */
function runHome(hero: Adventurer): void {
  const home = hero.person('marshal_redbrook').pos;
  const isSafe = () => hero.me.dead || !hero.nearest((unit) => !!unit.mobElite && unit.aggroTargetId === hero.me.id);
  hero.until('the flight', 60, isSafe, () => hero.approach(home, 3));
}

/** The healer costs a beginner nothing but the way back, and nothing waits there to kill him again. */
export function returnFromDeath(hero: Adventurer, at: 'healer' | 'corpse' = 'healer'): void {
  const { world, me } = hero;
  world.releaseSpirit();
  const corpse = me.corpsePos ?? hero.giveUp('has no corpse');
  const healer = hero.person('spirit_healer');
  const walk = () => {
    if (at === 'healer' && hero.approach(healer.pos, 4)) world.resurrectAtHealer();
    if (at === 'corpse' && hero.approach(corpse, CORPSE_REVIVE_RANGE - 1)) world.resurrectAtCorpse();
  };
  hero.until('the way back to life', 60, () => !me.dead, walk);
  // From the yard by the old chapel the straight way back leads through the bandits.
  const town = hero.person('marshal_redbrook');
  const isHome = () => at === 'corpse' || me.dead || hero.distanceTo(town) < TOWN_RADIUS;
  hero.until('the way to town', 60, isHome, () => hero.approach(town.pos, 0));
}

function lootNearby(hero: Adventurer): boolean {
  const { world, me } = hero;
  if (world.inventory.length >= world.bagCapacity) return false;
  const corpse = hero.nearest((unit) => {
    if (!unit.loot || hero.distanceTo(unit) > LOOT_DETOUR) return false;
    const { copper, items } = lootFor(unit, me.id);
    return (copper > 0 || items.length > 0) && !isGuarded(hero, unit);
  });
  if (corpse && hero.approach(corpse.pos, LOOT_REACH - 1)) world.lootCorpse(corpse.id);
  return corpse !== undefined;
}

function rest(hero: Adventurer): boolean {
  const { world, me } = hero;
  const health = () => me.hp / me.maxHp;
  const mana = () => (me.resourceType === 'mana' ? me.resource / me.maxResource : 1);
  if (Math.min(health(), mana()) >= REST_BELOW) return false;
  const consume = (kind: 'food' | 'drink') => {
    const meal = world.inventory.find(({ itemId }) => itemDefs[itemId].kind === kind);
    if (meal && !me.inCombat) world.useItem(meal.itemId);
  };
  const isOver = () => me.dead || !!attacker(hero) || Math.min(health(), mana()) >= RESTED;
  hero.until('resting', LONGEST_REST, isOver, () => {
    if (health() < REST_BELOW && !me.eating) consume('food');
    if (mana() < REST_BELOW && !me.drinking) consume('drink');
  });
  return true;
}

/** Takes up the specialisation when it is due, renews blessings, calls his pet, and conjures a drink if he can. */
function prepare(hero: Adventurer): boolean {
  const { world, me } = hero;
  const { spec, blessings, summon } = plays[hero.cls];
  if (me.castingAbility) return true;
  if (me.inCombat || me.gcdRemaining > 0) return false;
  if (me.level >= SPECIALIZATION_LEVEL && !world.talentSpec) return world.applyTalents({ spec, rows: {} });
  const thirsty = world.inventory.every(({ itemId }) => itemDefs[itemId].kind !== 'drink');
  const pet = world.entities.get(me.petId ?? -1);
  const calls = summon && (!pet || pet.dead) && me.onGround ? [summon] : [];
  const lapsed = [...blessings, ...calls, ...(thirsty ? ['conjure_water'] : [])].find((id) => {
    const known = me.auras.every((aura) => aura.id !== id) && world.resolvedAbility(id);
    return known && known.cost <= me.resource;
  });
  if (!lapsed) return false;
  hero.halt();
  world.castAbility(lapsed);
  return me.gcdRemaining > 0;
}
