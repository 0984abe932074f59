// The questions that a priority asks of a scene.
import type { Id } from '../../../src/game/content/shared/constants';
import { distXZ } from '../../../src/game/content/shared/geometry';
import { findAura } from '../../../src/game/sim/auras/find';
import type { Entity } from '../../../src/game/sim/world/entity';
import { healthShare, type Scene } from './scene';

export type Condition = (scene: Scene) => boolean;

/** Enemies this near each other share an area spell. */
const CROWD_RADIUS = 8; // yards

export const not =
  (condition: Condition): Condition =>
  (scene) =>
    !condition(scene);

export const either =
  (...conditions: Condition[]): Condition =>
  (scene) =>
    conditions.some((holds) => holds(scene));

export const alone: Condition = ({ company }) => company === 'alone';
export const inGroup = not(alone);
/** Some blessings only go to the members of a party. */
export const inParty: Condition = ({ world }) => world.partyInfo !== null;
export const unnoticed: Condition = ({ me }) => !me.inCombat;

export const knows =
  (abilityId: string): Condition =>
  ({ world }) =>
    world.resolvedAbility(abilityId) !== null;

export const ready =
  (abilityId: string): Condition =>
  ({ world, me }) =>
    world.resolvedAbility(abilityId) !== null && !me.cooldowns.has(abilityId);

export const has =
  (auraId: string, stacks = 1): Condition =>
  ({ me }) => {
    const aura = findAura(me, auraId);
    return aura !== undefined && (aura.stacks ?? 1) >= stacks;
  };

export const lacks = (auraId: string, stacks = 1): Condition => not(has(auraId, stacks));

export const endsWithin =
  (auraId: string, seconds: number): Condition =>
  ({ me }) =>
    (findAura(me, auraId)?.remaining ?? 0) <= seconds;

export const foeHas =
  (auraId: string): Condition =>
  ({ me, foe }) =>
    foe !== undefined && findAura(foe, auraId, me.id) !== undefined;

export const healthBelow =
  (share: number): Condition =>
  ({ me }) =>
    healthShare(me) < share;

export const foeBelow =
  (share: number): Condition =>
  ({ foe }) =>
    foe !== undefined && healthShare(foe) < share;

/** Of mana, rage, energy or focus. */
export const resourceBelow =
  (share: number): Condition =>
  ({ me }) =>
    me.resource < me.maxResource * share;

export const resourceFrom = (share: number): Condition => not(resourceBelow(share));

export const comboFrom =
  (points: number): Condition =>
  ({ me }) =>
    me.comboPoints >= points;

export const foeWithin =
  (yards: number): Condition =>
  ({ me, foe }) =>
    foe !== undefined && distXZ(me.pos, foe.pos) <= yards;

/** So many enemies stand together, the foe among them. */
export const crowd =
  (count: number): Condition =>
  ({ foe, enemies }) =>
    foe !== undefined && enemies.filter(({ pos }) => distXZ(pos, foe.pos) <= CROWD_RADIUS).length >= count;

/** So many of his party are below that share of their health. A heal of the group reaches no others. */
export const partyHurt =
  (count: number, share: number): Condition =>
  ({ world, friends }) =>
    friends.filter((unit) => healthShare(unit) < share && world.partyInfo?.members.some(({ pid }) => pid === unit.id))
      .length >= count;

/** One friend is in trouble, not all of them: a dear spell now won't be missed later. */
export const oneInNeed: Condition = ({ friends }) => friends.length < 2 || healthShare(friends[1]) > 0.6;

/** Whom it is after: a player shows it by his target. */
const victimOf = ({ kind, aggroTargetId, targetId }: Entity): Id | null =>
  kind === 'player' ? targetId : aggroTargetId;

export const attacked: Condition = ({ me, enemies }) =>
  enemies.some((unit) => victimOf(unit) === me.id && distXZ(unit.pos, me.pos) <= CROWD_RADIUS);

export const hurt = healthBelow(0.45);
export const cornered: Condition = (scene) => attacked(scene) && healthShare(scene.me) < 0.7;

/** It will live long enough for a wound to run, or a great moment to be used. */
export function willLast(unit: Entity): boolean {
  return healthShare(unit) > (unit.mobElite ? 0.15 : 0.55);
}

export const elite: Condition = ({ foe }) => foe?.mobElite === true;
export const lasting: Condition = ({ foe }) => foe !== undefined && willLast(foe);

/** A healer strikes when there is nobody else to do it, or mana to spare. */
export const mayStrike = either(alone, resourceFrom(0.9));
