// How one specialisation is played, and the words in which that is written down.
import type { Id } from '../../../src/game/content/shared/constants';
import { findAura } from '../../../src/game/sim/auras/find';
import type { Entity } from '../../../src/game/sim/world/entity';
import { type Condition, willLast } from './conditions';
import { healthShare, type Scene } from './scene';

/** Yards from the foe. */
export const REACH = { melee: 4, near: 18, far: 24 };
/** A spell that was pressed this lately may still be in his hands or in the air. */
const UNDER_WAY = 3.5; // seconds

export interface Step {
  ability: string;
  /** Whom to cast it on; nobody when it isn't wanted now. */
  aim(scene: Scene): Entity | undefined;
}

export interface Rotation {
  /** One option of each talent row, from the lowest. */
  talents: string[];
  reach: number;
  /** Of a healer whose weapon does the killing when he is alone. */
  reachAlone?: number;
  /** Between fights. A bare id is a blessing, renewed when its aura is gone. */
  before: (Step | string)[];
  /** The first that is wanted and can be cast is cast; what isn't learnt yet is passed over. A bare id is always wanted. */
  priorities: (Step | string)[];
}

function step(ability: string, conditions: Condition[], aim: Step['aim']): Step {
  return { ability, aim: (scene) => (conditions.every((holds) => holds(scene)) ? aim(scene) : undefined) };
}

/** On the foe, or wherever it goes by itself. */
export function use(ability: string, ...conditions: Condition[]): Step {
  return step(ability, conditions, ({ foe }) => foe);
}

export function onSelf(ability: string, ...conditions: Condition[]): Step {
  return step(ability, conditions, ({ me }) => me);
}

/** Whenever its aura is missing on him. */
export function wear(ability: string, ...conditions: Condition[]): Step {
  return onSelf(ability, ({ me }) => !findAura(me, ability), ...conditions);
}

function isWithout({ me, sincePress }: Scene, unit: Entity, ability: string): boolean {
  return !findAura(unit, ability, me.id) && sincePress(ability, unit.id) > UNDER_WAY;
}

/** A wound or mark, kept on the foe. */
export function keepUp(ability: string, ...conditions: Condition[]): Step {
  return step(ability, conditions, (scene) => {
    const { foe } = scene;
    return foe && isWithout(scene, foe, ability) ? foe : undefined;
  });
}

/** A wound, kept on every enemy that will live to feel it. */
export function spread(ability: string, ...conditions: Condition[]): Step {
  return step(ability, conditions, (scene) =>
    scene.enemies.find((unit) => willLast(unit) && isWithout(scene, unit, ability)),
  );
}

export function interrupt(ability: string, ...conditions: Condition[]): Step {
  return step(ability, conditions, ({ enemies }) => enemies.find(({ castingAbility }) => castingAbility));
}

/** On an enemy that is after one of his friends. */
export function pickUp(ability: string, ...conditions: Condition[]): Step {
  return step(ability, conditions, ({ me, enemies, friends }) => {
    const isFriend = (id: Id | null) => id !== me.id && friends.some((friend) => friend.id === id);
    return enemies.find(({ aggroTargetId }) => isFriend(aggroTargetId));
  });
}

/** Alone, a fight is won by ending it: he lets himself sink this far before he stops to heal. */
const HEALS_ALONE_BELOW = 0.5;

function wounded({ friends, company, foe }: Scene, below: number): Entity[] {
  const limit = company === 'alone' && foe ? Math.min(below, HEALS_ALONE_BELOW) : below;
  return friends.filter((unit) => healthShare(unit) < limit);
}

/** On the most hurt, once he is below that share of his health. */
export function heal(ability: string, below: number, ...conditions: Condition[]): Step {
  return step(ability, conditions, (scene) => wounded(scene, below)[0]);
}

/** The same for a lasting mending or a shield: on the most hurt who doesn't carry it yet. */
export function cover(ability: string, below: number, ...conditions: Condition[]): Step {
  return step(ability, conditions, (scene) => wounded(scene, below).find((unit) => isWithout(scene, unit, ability)));
}

/** The same for a heal that feeds on an aura of his: on the most hurt who carries it. */
export function harvest(ability: string, auraId: string, below: number, ...conditions: Condition[]): Step {
  return step(ability, conditions, (scene) =>
    wounded(scene, below).find((unit) => findAura(unit, auraId, scene.me.id)),
  );
}

/** Kept on the tank. */
export function guard(ability: string, ...conditions: Condition[]): Step {
  return step(ability, conditions, (scene) => (isWithout(scene, scene.tank, ability) ? scene.tank : undefined));
}

/** Whenever he has no living pet. */
export function call(ability: string, ...conditions: Condition[]): Step {
  return onSelf(ability, ({ pet }) => !pet || pet.dead, ...conditions);
}
