// A realm as a process of its own, for a test to kill, with every counter where its players stand, and prey that falls dead
// among them. It has all its code loaded by the time it is told where its data are, so that the next one can get ready while
// this one lives.
import { once } from 'node:events';
import { setImmediate } from 'node:timers/promises';
import { dealDamage } from '../../src/game/sim/combat/damage';
import { partyOf } from '../../src/game/sim/groups/party';
import { bandTogether } from '../../src/game/sim/groups/testParty';
import { placeOnGround } from '../../src/game/sim/movement/ground';
import { addMob } from '../../src/game/sim/world/testWorld';
import type { World } from '../../src/game/sim/world/world';
import { startRealm } from './startRealm';

const HUNTERS = 5;
const KILL_EVERY_TICKS = 25;
/** Rare, so that they roll for it; and a relic, so that each save says how many its character has found. */
const PRIZE = 'gleamstag_charm';

function kill(world: World): void {
  const { ctx } = world;
  const [pid] = ctx.players.keys();
  const hunter = ctx.entities.get(pid);
  if (!hunter || ctx.players.size < HUNTERS || ctx.tickCount % KILL_EVERY_TICKS !== 0) return;
  if (!partyOf(ctx, pid)) bandTogether(ctx);
  const prey = addMob(world, 'forest_wolf', hunter.pos);
  dealDamage(ctx, hunter, prey, prey.maxHp, { school: 'fire' });
  prey.loot = { copper: 33, items: [{ itemId: PRIZE, count: 2 }] };
  prey.lootable = true;
}

process.stdin.on('end', () => process.exit());
const [data] = await once(process.stdin.setEncoding('utf8'), 'data');
const realm = await startRealm({ data: data.trim(), port: 0, byHand: true, beforeTick: kill });
const { ctx } = realm.live.world;
for (const [id] of [ctx.postOffice.mailboxIds, ctx.market.merchantIds, ctx.bankerIds]) {
  const counter = ctx.entities.get(id);
  if (counter) placeOnGround(ctx, counter, 0, 0);
}
console.log(realm.url);
// Without a pause, so that a kill is likely to fall into a write. It ends by itself when the test has gone.
for (;;) {
  realm.live.step();
  await setImmediate();
}
