// A realm as a process of its own, for a story to attack. Twenty players hunt in it, and it notes how long its ticks wait.
import { performance } from 'node:perf_hooks';
import { coreWaitMs } from '../bench/coreWait';
import type { Order } from '../bench/realmClients';
import { hunting, throughClients, tickUntil, valeCamps, withRealm } from '../bench/realmLoad';
import { startMetronome } from './wire/metronome';

const PLAYERS = 20;
const STRANGERS = 10;

/** Sent first, when everybody is in the world. */
export interface Besieged {
  url: string;
  /** Of accounts that anybody could have registered. Nobody plays with them. */
  strangers: { token: string; characterId: number }[];
}

/** Since the report before. Times are milliseconds. */
export interface SiegeReport {
  ticks: number;
  /** The longest time between two ticks, of which 50 are in order. What the thread waited for a core isn't the realm's fault. */
  pause: number;
  /** That with the waiting. */
  wholePause: number;
  /** All that the process holds. */
  megabytes: number;
  players: number;
}

const scene = hunting(PLAYERS, valeCamps.slice(0, 4));

await withRealm(PLAYERS, async (realm, logins, tell) => {
  const { live } = realm;
  const { world } = live;
  tell({ enter: logins, url: realm.url });
  await tickUntil(realm, () => live.playerCount === logins.length);
  const players = logins.map(({ characterId }) => world.seat(live.pidOf(characterId) ?? -1).player);
  scene.setUp(world, players);
  const strangers = Array.from({ length: STRANGERS }, (_, index) => realm.addCharacter(`Stranger${index}`));

  const orders: Order[] = [];
  const remote = throughClients(world, players, orders);
  let last = { at: performance.now(), waited: coreWaitMs() };
  let seen = { ticks: 0, pause: 0, wholePause: 0 };
  const metronome = startMetronome(() => {
    const now = { at: performance.now(), waited: coreWaitMs() };
    const pause = now.at - last.at;
    seen.ticks++;
    seen.pause = Math.max(seen.pause, pause - (now.waited - last.waited));
    seen.wholePause = Math.max(seen.wholePause, pause);
    last = now;
    live.step();
    scene.play(remote, players);
    tell({ orders: orders.splice(0) });
  });
  process.on('message', () => {
    const megabytes = process.memoryUsage.rss() / 1e6;
    process.send?.({ ...seen, megabytes, players: live.playerCount } satisfies SiegeReport);
    seen = { ticks: 0, pause: 0, wholePause: 0 };
  });
  process.send?.({ url: realm.url, strangers } satisfies Besieged);
  await new Promise((done) => process.once('disconnect', done));
  metronome.stop();
});
process.exit();
