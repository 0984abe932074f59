// A realm as a process of its own, for a story to attack. Twenty players hunt in it, and it notes how long its ticks wait.
import { existsSync, readdirSync, readlinkSync } from 'node:fs';
import { performance } from 'node:perf_hooks';
import { coreWaitMs } from '../bench/coreWait';
import type { Order } from '../bench/realmClients';
import { hunting, throughClients, tickUntil, valeCamps, withRealm } from '../bench/realmLoad';
import { filesFolder } from './store/files';
import type { Entrant } from './testGuests';
import type { TestCharacter } from './testRealm';
import { startMetronome } from './wire/metronome';

const PLAYERS = 20;
const STRANGERS = 10;
/** As many as there is room for. */
const CROWD = 180;
const OF_AN_ACCOUNT = 3;

/** Sent first, when everybody is in the world. */
export interface Besieged {
  url: string;
  /** Of accounts that anybody could have registered. Nobody plays with them. */
  strangers: Entrant[];
  crowd: Entrant[];
  /** Plays the second game. */
  lancer: Entrant;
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
  /** Of the twenty, who still plays. */
  players: number;
  /** The longest that one of them has heard nothing for. */
  silence: number;
  /** Maps, models and pictures that are being sent. */
  openFiles: number;
}

/** So that a story can make households. */
const SETTINGS = { proxies: ['127.0.0.1'] };

const scene = hunting(PLAYERS, valeCamps.slice(0, 4));

/** Only Linux tells. */
function countOpenFiles(folder: string): number {
  const handles = existsSync('/proc/self/fd') ? readdirSync('/proc/self/fd') : [];
  const isIn = (handle: string) => {
    try {
      return readlinkSync(`/proc/self/fd/${handle}`).startsWith(folder);
    } catch {
      // Closed meanwhile.
      return false;
    }
  };
  return handles.filter(isIn).length;
}

await withRealm(
  PLAYERS,
  async (realm, logins, tell, report) => {
    const { live, running } = realm;
    const { world } = live;
    // As `npm run serve` does.
    await running.realms.reachAll();
    tell({ enter: logins, url: realm.url });
    await tickUntil(realm, () => live.playerCount === logins.length);
    const players = logins.map(({ characterId }) => world.seat(live.pidOf(characterId) ?? -1).player);
    scene.setUp(world, players);
    const strangers = Array.from({ length: STRANGERS }, (_, index) => realm.addCharacter(`Stranger${index}`));
    const crowd: TestCharacter[] = [];
    for (let index = 0; index < CROWD; index++) {
      const owner = index % OF_AN_ACCOUNT > 0 ? crowd[index - 1].accountId : undefined;
      crowd.push(realm.addCharacter(`Crowd${index}`, 'warrior', undefined, owner));
    }
    const lancer = realm.addCharacter('Lancer', 'paladin', undefined, undefined, running.realms.names[1].name);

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
      for (const each of running.realms.all) each.step();
      scene.play(remote, players);
      tell({ orders: orders.splice(0) });
    });
    process.on('message', async () => {
      const megabytes = process.memoryUsage.rss() / 1e6;
      const stillPlay = players.filter(({ id }) => world.ctx.players.get(id)?.connectionLost === false);
      const { silence } = await report();
      const openFiles = countOpenFiles(filesFolder(realm.data));
      process.send?.({ ...seen, megabytes, players: stillPlay.length, silence, openFiles } satisfies SiegeReport);
      seen = { ticks: 0, pause: 0, wholePause: 0 };
    });
    process.send?.({ url: realm.url, strangers, crowd, lancer } satisfies Besieged);
    await new Promise((done) => process.once('disconnect', done));
    metronome.stop();
  },
  SETTINGS,
);
process.exit();
