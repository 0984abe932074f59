// A real realm, with its database, under the load of clients in another process. Times are milliseconds.

import { fork } from 'node:child_process';
import { once } from 'node:events';
import { performance } from 'node:perf_hooks';
import { setTimeout } from 'node:timers/promises';
import { zoneAt } from '../../src/game/content/activeWorld';
import { builtinWorld } from '../../src/game/content/builtinWorld';
import { DEFAULT_SEED, PLAYER_CLASSES, TICK_SECONDS } from '../../src/game/content/shared/constants';
import type { MoveInput } from '../../src/game/content/shared/moveInput';
import { PARTY_SIZE } from '../../src/game/sim/groups/party';
import { bandTogether } from '../../src/game/sim/groups/testParty';
import { placeOnGround } from '../../src/game/sim/movement/ground';
import { findNearestStandablePoint } from '../../src/game/sim/movement/paths';
import { commandNames, commands, encodeCommand } from '../../src/game/sim/world/commands';
import type { Entity } from '../../src/game/sim/world/entity';
import type { World } from '../../src/game/sim/world/world';
import type { RealmOptions } from '../realm/startRealm';
import { type TestRealm, testRealm } from '../realm/testRealm';
import { startMetronome } from '../realm/wire/metronome';
import { gatherAtMerchant, shop, stockCounters } from './marketDay';
import { formGuilds } from './realmBoards';
import type { ClientsReport, Login, Order, ToClients } from './realmClients';
import { BOT_LEVEL, gatherCrowd, hunt, megabytesInUse, stirCrowd } from './worldTicks';

const WARM_UP_TICKS = 200;
const MEASURED_TICKS = 600;
const VISITORS = Array.from({ length: 10 }, (_, index) => `visitor${index}`);
const PASSWORD = 'a long password';

export interface RealmLoad {
  /** Rules, snapshots, sending and saves. */
  median: number;
  p99: number;
  /** All that the realm's thread did for a tick on average, the reading of input and commands included. */
  busy: number;
  kilobytesASecond: number;
  parseAndApplyP95: number;
  /** How much longer the realm took to start with what lies at its counters. */
  stockedStart: number;
}

interface Scene {
  players: number;
  /** They are in guilds of so many. */
  guildSize?: number;
  /** Letters and listings lie there by the thousand. */
  stocked?: true;
  setUp(world: World, players: Entity[]): void;
  /** Once a tick, and not timed: the commands given here are sent by the clients. */
  play(world: World, players: Entity[]): void;
}

export const valeCamps = builtinWorld.camps.filter(({ center }) => zoneAt(center.x, center.z).id === 'eastbrook_vale');

export function hunting(players: number, camps: typeof valeCamps): Scene {
  return {
    players,
    setUp(world, units) {
      for (const [index, unit] of units.entries()) {
        const { x, z } = findNearestStandablePoint(DEFAULT_SEED, camps[index % camps.length].center);
        world.setPlayerLevel(BOT_LEVEL, unit.id);
        placeOnGround(world.ctx, unit, x, z);
      }
      // Over many camps, a party is spread over five of them: the dear case, since each is told of all five fights.
      const pids = units.map(({ id }) => id);
      while (pids.length >= PARTY_SIZE) bandTogether(world.ctx, pids.splice(0, PARTY_SIZE));
    },
    play(world, units) {
      for (const unit of units) hunt(world, unit);
    },
  };
}

/** The last so many of them are at the market instead. */
function withShoppers(count: number, scene: Scene): Scene {
  return {
    ...scene,
    stocked: true,
    setUp(world, units) {
      scene.setUp(world, units);
      gatherAtMerchant(world, units.slice(-count));
    },
    play(world, units) {
      scene.play(world, units.slice(0, -count));
      for (const unit of units.slice(-count)) shop(world, unit);
    },
  };
}

export const scenes = {
  friends: hunting(5, valeCamps.slice(0, 1)),
  vale: withShoppers(20, { ...hunting(200, valeCamps), guildSize: 50 }),
  crowd: {
    players: 200,
    setUp(world, units) {
      for (const { id, kind } of world.entities.values()) if (kind === 'mob') world.ctx.dropEntity(id);
      gatherCrowd(world, units);
    },
    play: stirCrowd,
  },
} satisfies Record<string, Scene>;

/** Runs `measure` with a realm, that many characters, and a process for their clients. */
export async function withRealm<Result>(
  players: number,
  measure: (
    realm: TestRealm,
    logins: Login[],
    tell: (message: ToClients) => void,
    report: () => Promise<ClientsReport>,
  ) => Promise<Result>,
  options?: RealmOptions,
): Promise<Result> {
  const realm = await testRealm({ now: Date.now, ...options });
  const clients = fork(new URL('realmClients.ts', import.meta.url));
  const tell = (message: ToClients) => void clients.send(message);
  const report = async () => {
    tell({ report: true });
    return (await once(clients, 'message'))[0];
  };
  try {
    const logins = Array.from({ length: players }, (_, index) => {
      const cls = PLAYER_CLASSES[index % PLAYER_CLASSES.length];
      return { ...realm.addCharacter(`Bot${index}`, cls), cls };
    });
    return await measure(realm, logins, tell, report);
  } finally {
    clients.kill();
    await realm.stop();
  }
}

export async function tickUntil(realm: TestRealm, done: () => boolean): Promise<void> {
  for (let ticks = 0; !done(); ticks++) {
    if (ticks > 2000) throw new Error("The bench's clients have not come or gone");
    await setTimeout(20);
    realm.live.step();
  }
}

/** The world, but a command given to it becomes an order for the acting player's client. */
export function throughClients(world: World, players: Entity[], orders: Order[]): World {
  const clientOf = new Map<unknown, number>(players.map(({ id }, index) => [id, index]));
  const remote = Object.create(world);
  for (const name of commandNames) {
    const { length } = commands[name].fields;
    remote[name] = (...args: unknown[]) => {
      const client = clientOf.get(args[length]) ?? 0;
      if (name === 'setMoveInput') orders.push({ client, keys: args[0] as MoveInput, facing: args[1] as number });
      else orders.push({ client, frame: encodeCommand(name, args.slice(0, length) as never) });
    };
  }
  return remote;
}

/** Ten sign-ins come at once in the middle of it. */
export function measureRealm(scene: Scene): Promise<RealmLoad> {
  return withRealm(scene.players, async (realm, logins, tell, report) => {
    const stockedStart = scene.stocked ? await stockCounters(realm) : 0;
    const { live } = realm;
    const { world } = live;
    await Promise.all(VISITORS.map((name) => realm.client().register(name, PASSWORD, `${name}@example.org`)));
    if (scene.guildSize) formGuilds(realm, logins, scene.guildSize);
    tell({ enter: logins, url: realm.url });
    await tickUntil(realm, () => live.playerCount === logins.length);
    const players = logins.map(({ characterId }) => world.seat(live.pidOf(characterId) ?? -1).player);
    scene.setUp(world, players);

    const orders: Order[] = [];
    const remote = throughClients(world, players, orders);
    let playingMs = 0;
    const run = (ticks: number, times: number[] = []) =>
      new Promise<number[]>((resolve) => {
        const metronome = startMetronome(() => {
          const start = performance.now();
          live.step();
          const end = performance.now();
          scene.play(remote, players);
          tell({ orders: orders.splice(0) });
          playingMs += performance.now() - end;
          if (times.push(end - start) < ticks) return;
          metronome.stop();
          resolve(times);
        });
      });

    await run(WARM_UP_TICKS);
    await report();
    playingMs = 0;
    const before = performance.eventLoopUtilization();
    const signIn = (name: string) => realm.client().login(name, PASSWORD);
    const [times] = await Promise.all([
      run(MEASURED_TICKS),
      setTimeout(5000).then(() => Promise.all(VISITORS.map(signIn))),
    ]);
    const { active } = performance.eventLoopUtilization(before);
    const { bytes, parseAndApplyP95 } = await report();
    if (live.playerCount !== logins.length) throw new Error('The realm has lost players');
    times.sort((a, b) => a - b);
    return {
      median: times[MEASURED_TICKS >> 1],
      p99: times[Math.floor(MEASURED_TICKS * 0.99)],
      busy: (active - playingMs) / MEASURED_TICKS,
      kilobytesASecond: bytes / 1000 / (MEASURED_TICKS * TICK_SECONDS),
      parseAndApplyP95,
      stockedStart,
    };
  });
}

/** Megabytes in use after 200 entries and exits, and after 2,000 more. */
export function measureComingAndGoing(): Promise<{ beforeMb: number; afterMb: number }> {
  return withRealm(50, async (realm, logins, tell) => {
    const megabytesAfter = async (entries: number) => {
      for (let entered = 0; entered < entries; entered += logins.length) {
        tell({ enter: logins, url: realm.url });
        await tickUntil(realm, () => realm.live.playerCount === logins.length);
        realm.live.step();
        await setTimeout(100);
        tell({ leave: true });
        await tickUntil(realm, () => realm.live.playerCount === 0);
      }
      // Closed sockets are kept for a second, in case their last words are still being read.
      await setTimeout(1500);
      return megabytesInUse();
    };
    return { beforeMb: await megabytesAfter(200), afterMb: await megabytesAfter(2000) };
  });
}
