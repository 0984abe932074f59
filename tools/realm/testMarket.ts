// A realm as a process of its own, for a test to kill. In every tick its players hand each other coins and herbs; and
// one of them, who never gives anything away, gets a little each time.
import { setImmediate } from 'node:timers/promises';
import { addItemStacks, countInStacks } from '../../src/game/content/items/stacks';
import { SeededRandom } from '../../src/game/content/shared/random';
import { removeItem } from '../../src/game/sim/items/bags';
import type { PlayerRecord } from '../../src/game/sim/world/playerRecord';
import type { World } from '../../src/game/sim/world/world';
import { startRealm } from './startRealm';

const [data, itemId, hoarderName] = process.argv.slice(2);
const random = new SeededRandom(process.pid);

function hand({ ctx }: World, from: PlayerRecord, to: PlayerRecord, coins: number, items: number): void {
  const paid = Math.min(coins, from.copper);
  const given = Math.min(items, countInStacks(from.inventory, itemId));
  from.copper -= paid;
  to.copper += paid;
  if (given > 0) removeItem(ctx, from.entityId, itemId, given);
  addItemStacks(to.inventory, itemId, given);
  ctx.changedHands(from.entityId, to.entityId);
}

function trade(world: World): void {
  const everybody = [...world.ctx.players.values()];
  const traders = everybody.filter(({ name }) => name !== hoarderName);
  const hoarder = everybody.find(({ name }) => name === hoarderName);
  if (!hoarder || traders.length < 2) return;
  hand(world, random.pick(traders), random.pick(traders), random.int(1, 500), random.int(0, 9));
  hand(world, random.pick(traders), hoarder, 1, 1);
}

const realm = await startRealm({ data, port: 0, byHand: true, beforeTick: trade });
console.log(realm.url);
// Without a pause, so that a kill is likely to fall into a write. It ends by itself when the test has gone.
process.stdin.on('end', () => process.exit()).resume();
for (;;) {
  realm.live.step();
  await setImmediate();
}
