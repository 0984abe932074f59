// A deed that is one step short of being earned, and the verbs that many of them share.
import type { Id } from '../../../src/game/content/shared/constants';
import { dealDamage } from '../../../src/game/sim/combat/damage';
import { addFlatThreat } from '../../../src/game/sim/mobs/threat';
import type { CorpseLoot, Entity } from '../../../src/game/sim/world/entity';
import type { PlayerRecord } from '../../../src/game/sim/world/playerRecord';
import { addMob, run, type TestWorldOptions, teleport, testWorld } from '../../../src/game/sim/world/testWorld';
import type { World } from '../../../src/game/sim/world/world';

export interface Attempt {
  world: World;
  /** Whose deed it is. */
  pid: Id;
  /** The last step: a command of his, or what time brings. */
  earn(): unknown;
}

export const recordOf = ({ ctx }: World, pid: Id): PlayerRecord => {
  const record = ctx.players.get(pid);
  if (!record) throw new Error('he has left');
  return record;
};
export const unitOf = ({ ctx }: World, pid: Id): Entity => {
  const unit = ctx.entities.get(pid);
  if (!unit) throw new Error('he has left');
  return unit;
};

export interface Hero {
  world: World;
  pid: Id;
  record: PlayerRecord;
  unit: Entity;
}

/** Alone on a field, of the last level. */
export function hero(options?: TestWorldOptions): Hero {
  const world = testWorld({ level: 20, ...options });
  const pid = world.playerId;
  const record = recordOf(world, pid);
  record.autoEquip = false;
  return { world, pid, record, unit: world.player };
}

export const STURDY = 1e6; // health
// seconds
const ROUND = 4;
const LONGEST_DUEL = 60;

/** He steps before a foe with one breath left, and strikes. */
export function strike(world: World, pid: Id, foe: Entity): void {
  const unit = unitOf(world, pid);
  teleport(world, unit, { x: foe.pos.x, z: foe.pos.z - 2 });
  unit.facing = 0;
  unit.hp = STURDY;
  foe.hp = 1;
  world.targetEntity(foe.id, pid);
  world.startAutoAttack(pid);
}

/** Again and again, should the foe slip away. */
export function strikeDown(world: World, pid: Id, foe: Entity): void {
  for (let rounds = 0; rounds < 15 && !foe.dead; rounds++) {
    strike(world, pid, foe);
    run(world, ROUND, () => {
      // One may heal, and the other have more than this foe about him.
      foe.hp = Math.min(foe.hp, 1);
      unitOf(world, pid).hp = STURDY;
      return foe.dead;
    });
  }
}

/** A wolf that he can't beat finishes him. */
export function fall(world: World, pid: Id): void {
  const { x, z } = unitOf(world, pid).pos;
  const wolf = addMob(world, 'forest_wolf', { x, z: z + 2 }, 20);
  strike(world, pid, wolf);
  // Whoever helps him doesn't draw it off.
  addFlatThreat(wolf, pid, STURDY);
  wolf.hp = wolf.maxHp = STURDY;
  run(world, LONGEST_DUEL, () => {
    const unit = unitOf(world, pid);
    unit.hp = Math.min(unit.hp, 1);
    return unit.dead;
  });
}

/** A wolf that he has killed, with just this on it. */
export function corpse(world: World, pid: Id, itemIds: readonly string[], copper = 0): Entity {
  const { x, z } = unitOf(world, pid).pos;
  const wolf: Entity & { loot: CorpseLoot | null } = addMob(world, 'forest_wolf', { x, z: z + 2 });
  dealDamage(world.ctx, unitOf(world, pid), wolf, STURDY, { school: 'fire' });
  const items = itemIds.map((itemId) => ({ itemId, count: 1 }));
  return Object.assign(wolf, { loot: { copper, items }, lootable: true, lootFfaTimer: 60 });
}
