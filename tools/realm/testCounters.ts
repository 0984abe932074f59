// A realm as a process of its own, for a test to kill, with every counter where its players stand. It has all its code
// loaded by the time it is told where its data are, so that the next one can get ready while this one lives.
import { once } from 'node:events';
import { setImmediate } from 'node:timers/promises';
import { placeOnGround } from '../../src/game/sim/movement/ground';
import { startRealm } from './startRealm';

process.stdin.on('end', () => process.exit());
const [data] = await once(process.stdin.setEncoding('utf8'), 'data');
const realm = await startRealm({ data: data.trim(), port: 0, byHand: true });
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
