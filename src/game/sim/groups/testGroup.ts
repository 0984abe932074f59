// Players at the origin of a flat world, and what each of them is told.
import type { Id, PlayerClass } from '../../content/shared/constants';
import { dealDamage } from '../combat/damage';
import type { CorpseLoot, Entity } from '../world/entity';
import type { GameWorld } from '../world/gameWorld';
import { addMob, run, testWorld } from '../world/testWorld';
import { bandTogether } from './testParty';

const NAMES = ['Ann', 'Bob', 'Cai', 'Dee', 'Eli', 'Fay', 'Gus', 'Hal', 'Ivy', 'Jon', 'Kit', 'Lee'];

/** The first `grouped` of the players are one group, led by Ann. They carry nothing. */
export function groupScene(count: number, grouped = count, { seed = 1, cls = 'warrior' as PlayerClass } = {}) {
  const world = testWorld({ seed, config: { playerClass: undefined } });
  const seats = NAMES.slice(0, count).map((name) => world.seat(world.addPlayer(cls, name)));
  for (const record of world.ctx.players.values()) Object.assign(record, { inventory: [], autoEquip: false });
  const pids = seats.map(({ playerId }) => playerId);
  if (grouped > 1) bandTogether(world.ctx, pids.slice(0, grouped));
  world.tick();
  return {
    world,
    seats,
    pids,
    /** Lets time pass, and answers a way to ask what a player was told since the last call. */
    hear(seconds = 0.05): (listener: GameWorld) => string[] {
      const events = run(world, seconds);
      return ({ playerId }) =>
        events.flatMap((event) => (event.pid === playerId && 'text' in event ? String(event.text) : []));
    },
    /** A wolf beside them that this player has killed, with just this on it. */
    slay(killerId: Id, itemIds: string[], copper = 0, beforeLastBlow = () => {}): Entity & { loot: CorpseLoot | null } {
      const wolf = addMob(world, 'forest_wolf', { x: 0, z: 2 });
      const strike = (amount: number) =>
        dealDamage(world.ctx, world.seat(killerId).player, wolf, amount, { school: 'fire' });
      strike(1);
      beforeLastBlow();
      strike(1e6);
      const items = itemIds.map((itemId) => ({ itemId, count: 1 }));
      return Object.assign(wolf, { loot: { copper, items }, lootable: true, lootFfaTimer: 60 });
    },
  };
}
