// What a fighter sees at one moment. Only what a realm also sends is read here.
import type { Id } from '../../../src/game/content/shared/constants';
import { distXZ } from '../../../src/game/content/shared/geometry';
import { isOpponent } from '../../../src/game/sim/pvp/opponents';
import type { Entity } from '../../../src/game/sim/world/entity';
import type { GameWorld } from '../../../src/game/sim/world/gameWorld';

const SIGHT = 40; // yards
const LONG_HOLD = 5; // seconds

/** Alone he has a pet hold his enemies, and a healer does his own killing. */
export type Company = 'alone' | 'group';

export interface Scene {
  world: GameWorld;
  me: Entity;
  company: Company;
  /** None between fights. */
  foe: Entity | undefined;
  /** The foe, then all others in sight that are in a fight already. */
  enemies: Entity[];
  /** Hostile, and left in peace, or asleep. */
  bystanders: Entity[];
  /** The living of those he looks after, the most hurt first. */
  friends: Entity[];
  /** Whom the foe is after; else the sturdiest. */
  tank: Entity;
  pet: Entity | undefined;
  /** Seconds since he last pressed that ability on that unit. */
  sincePress(abilityId: string, targetId: Id): number;
}

export function healthShare({ hp, maxHp }: Entity): number {
  return hp / maxHp;
}

/** Held for as long as nobody hurts it. */
export function isAsleep({ auras }: Entity): boolean {
  return auras.some(({ kind, duration }) => kind === 'polymorph' || (kind === 'incapacitate' && duration >= LONG_HOLD));
}

export function lookAround(
  world: GameWorld,
  foe: Entity | undefined,
  party: readonly Entity[],
): Omit<Scene, 'company' | 'sincePress'> {
  const me = world.player;
  const enemies = foe ? [foe] : [];
  const bystanders: Entity[] = [];
  for (const unit of foe ? world.entities.values() : []) {
    const isWild = unit.kind === 'mob' && unit.hostile && unit.ownerId === null;
    if (
      unit.dead ||
      unit.stealthed ||
      !(isWild || isOpponent(world, unit)) ||
      unit === foe ||
      distXZ(unit.pos, me.pos) > SIGHT
    )
      continue;
    const isAwake = (unit.inCombat && !isAsleep(unit)) || unit.template?.dummy;
    (isAwake ? enemies : bystanders).push(unit);
  }
  const friends = party.filter(({ dead }) => !dead).sort((a, b) => healthShare(a) - healthShare(b));
  const sturdiest = friends.reduce((best, unit) => (unit.maxHp > best.maxHp ? unit : best), me);
  const tank = friends.find(({ id }) => id === foe?.aggroTargetId) ?? sturdiest;
  return { world, me, foe, enemies, bystanders, friends, tank, pet: world.entities.get(me.petId ?? -1) };
}
