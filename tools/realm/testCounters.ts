// A realm as a process of its own, for a test to kill, with every counter where its players stand.
import { setImmediate } from 'node:timers/promises';
import { placeOnGround } from '../../src/game/sim/movement/ground';
import { startRealm } from './startRealm';

const realm = await startRealm({ data: process.argv[2], port: 0, byHand: true });
const { ctx } = realm.live.world;
for (const [id] of [ctx.postOffice.mailboxIds, ctx.market.merchantIds, ctx.bankerIds]) {
  const counter = ctx.entities.get(id);
  if (counter) placeOnGround(ctx, counter, 0, 0);
}
console.log(realm.url);
// Without a pause, so that a kill is likely to fall into a write. It ends by itself when the test has gone.
process.stdin.on('end', () => process.exit()).resume();
for (;;) {
  realm.live.step();
  await setImmediate();
}
