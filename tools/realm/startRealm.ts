// A realm, put together: its data, its world, its routes, and the one port that they share.

import { mkdirSync, rmSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { join, resolve, sep } from 'node:path';
import { setFlagsFromString } from 'node:v8';
import { loadFieldGround } from '../../src/game/content/contests/field/loadField';
import { TICK_SECONDS } from '../../src/game/content/shared/constants';
import { refusals } from '../../src/game/session/api/refusals';
import type { World } from '../../src/game/sim/world/world';
import type { Announcement } from '../../src/game/sim/world/worldContext';
import type { WorldEvent } from '../../src/game/sim/world/worldEvent';
import { type Keeping, openKeeping } from './admin/keeping';
import { BodyDesk } from './bodies/bodyDesk';
import { keepCopies } from './copies/keepCopies';
import { inPlainWords } from './copies/trouble';
import type { House } from './door/door';
import { Doorway } from './door/doorway';
import { Mail } from './mail';
import { type Books, keepBeating, openBooks } from './money/books';
import { isEveryAddress, ownAddresses } from './ownAddresses';
import { type RealmName, Realms } from './realms';
import { OpenPages } from './routes/openPages';
import { servePublicPages } from './routes/publicPages';
import { createApp } from './routes/router';
import type { Services } from './routes/services';
import { Guesses } from './routes/signingIn/guesses';
import { loadSecondGame } from './secondGame';
import { defaultSettings, isLoopback, type RealmSettings } from './settings';
import { CommunityServerStandIn } from './standIns/communityServer';
import { characterStoreOf } from './store/characterStore';
import { Checkpoints } from './store/checkpoints';
import { lockDataFolder } from './store/lock';
import { databasePath, openStore } from './store/store';
import { LiveRealm } from './wire/liveRealm';

/** In the realm's data, filled by whoever publishes a build of the desktop app. */
export const UPDATES_FOLDER = 'desktop-updates';

const TICKS_A_SECOND = Math.round(1 / TICK_SECONDS);
/** So much rubbish, measured by what is alive, before it is cleared. Left to itself, the engine lets it grow to 300. */
const MOST_RUBBISH_PERCENT = 50;

export interface RealmOptions extends Partial<RealmSettings> {
  /** The folder of the built game, when it is to be served too. */
  site?: string;
  /** The wall clock, in milliseconds. */
  now?: () => number;
  /** The world waits for `live.step()`. */
  byHand?: boolean;
  beforeTick?: (world: World) => void;
  /** For tests: another way to come by the second game. */
  loadSecondWorld?: typeof loadSecondGame;
  log?: (line: string) => void;
  /** For players: one whose step fails is sent back to his last save, and the others play on. A test wants to fail. */
  outlivesFaults?: boolean;
  /** A write or a tick has failed, and the world has stopped. */
  onFailure?: (error: unknown) => void;
}

export interface RunningRealm extends Services {
  /** The classic realm, which always runs. */
  live: LiveRealm;
  /** The origin that it listens on. */
  readonly url: string;
  /** The origin that players use, and that the links in its mail lead to. */
  frontUrl: string;
  /** What store and daily contest do every second. */
  beat: Books['beat'];
  /** Saves everybody, and lets go of the port and the data. */
  stop(): Promise<void>;
}

/**
 * An address under which a bound host is reached: for "all of them", this machine's in its network. No name but `localhost`,
 * since the realm answers to none that its keeper hasn't given as the public one.
 */
export function reachableName(host: string, { address }: AddressInfo): string {
  const name = isLoopback(host) ? host : address;
  if (isEveryAddress(name)) return ownAddresses()[0]?.address ?? '127.0.0.1';
  return name.includes(':') ? `[${name}]` : name;
}

export async function startRealm(options: RealmOptions = {}): Promise<RunningRealm> {
  const { site, now = Date.now, byHand, beforeTick, log = console.log, onFailure = console.error, ...rest } = options;
  const { loadSecondWorld = loadSecondGame, outlivesFaults, ...given } = rest;
  const settings = { ...defaultSettings, ...given };
  const { data, name, cap, devCommands } = settings;
  if (site && (resolve(data) + sep).startsWith(resolve(site) + sep))
    throw new Error("The realm's data can't be kept in the folder that it serves.");
  setFlagsFromString(`--heap-growing-percent=${MOST_RUBBISH_PERCENT}`);

  // Undone in reverse, whether the start fails half way or the realm is stopped.
  const undo: (() => unknown)[] = [];
  async function stop(): Promise<void> {
    const errors: unknown[] = [];
    for (const step of undo.splice(0).reverse()) {
      try {
        await step();
      } catch (error) {
        errors.push(error);
      }
    }
    if (errors.length > 0) throw errors[0];
  }

  try {
    mkdirSync(data, { recursive: true, mode: 0o700 });
    undo.push(lockDataFolder(data));
    const store = openStore(data, now);
    undo.push(() => store.db.close());
    // So that the one file of a stopped realm is the whole of it.
    undo.push(() => store.db.exec('PRAGMA wal_checkpoint(TRUNCATE)'));
    const checkpoints = new Checkpoints(store.db, databasePath(data), log);
    undo.push(() => checkpoints.stop());
    const names: RealmName[] = [
      { profile: 'qel-classic', name },
      { profile: 'kal7-gameplay-port', name: `${name} KAL7` },
    ];
    for (const realm of names) store.characters.nameRealm(realm.profile, realm.name);

    // No battle is offered before there is a field to fight it on.
    await loadFieldGround();
    const keeping: Keeping = openKeeping(store, () => realms.all, now);
    const { hooksOf, hear, beat: watch, ...keepers } = keeping;
    const communityServer = settings.standIns ? new CommunityServerStandIn() : null;
    const charactersOf = (realm: string) => characterStoreOf(store, realm, settings.standIns, now);
    const shared = (realm: string, self: () => LiveRealm) => ({
      ...hooksOf(self),
      name: realm,
      cap,
      devCommands,
      outlivesFaults,
      log,
      store: charactersOf(realm),
      communityStore: store,
      cosmeticsElsewhere: (accountId: number) => realms.cosmeticsOf(accountId),
      now,
      followWords: () => door.follow(),
      onAnnouncement: (announcement: Announcement) =>
        void communityServer?.post(announcement).catch((error) => log(`An announcement wasn't posted: ${error}`)),
    });

    function hearAll(realm: LiveRealm, events: readonly WorldEvent[]): void {
      books.dailyRewards.hear(realm.world.ctx, events, (pid) => realm.accountOf(pid));
      hear(realm, events);
    }

    async function openSecond({ name: second }: RealmName): Promise<LiveRealm> {
      const config = await loadSecondWorld();
      const opened: LiveRealm = new LiveRealm({
        ...shared(second, () => opened),
        config,
        onEvents: (events) => hearAll(opened, events),
        // The classic one runs on, and whoever comes back finds a new world with all that was saved.
        onFailure(error) {
          const said = inPlainWords(error, data);
          log(`The realm ${second} has stopped: ${said instanceof Error ? said.stack : said}`);
          realms.forget(second);
        },
      });
      if (!byHand) opened.start();
      return opened;
    }

    const realms: Realms = new Realms(names, openSecond, log);
    const live: LiveRealm = new LiveRealm({
      ...shared(name, () => live),
      perfLap: keepers.tickMeter.lap,
      onTick: keepers.tickMeter,
      passOn: (link, hello) =>
        void realms.pass(link, hello, (realm) => {
          const admission = charactersOf(realm.name).admit(hello.token, hello.character);
          return typeof admission === 'string' ? admission : null;
        }),
      beforeTick,
      onEvents(events) {
        hearAll(live, events);
        if (live.world.tickCount % TICKS_A_SECOND === 0) watch();
        door.send();
      },
      onFailure: (error) => onFailure(inPlainWords(error, data)),
    });
    realms.add(name, live);
    const bare = {
      ...keepers,
      settings,
      store,
      realms,
      communityServer,
      mail: new Mail(join(data, 'mail'), store.addresses, now, log, () => keepers.usage.note('mail')),
      openPages: new OpenPages(now),
      guesses: new Guesses(store, now),
      bodies: new BodyDesk(store.files),
      now,
      link: (path: string) => realm.frontUrl + path,
      log,
    };
    undo.push(() => bare.bodies.close());
    const { beat, ...books } = openBooks(bare);
    undo.push(() => books.dailyRewards.settled());
    const services: Services = { ...bare, ...books };
    const app = createApp(services);
    servePublicPages(app, services);

    const folders = [
      { folder: join(data, UPDATES_FOLDER), under: `/${UPDATES_FOLDER}` },
      ...(site ? [{ folder: site }] : []),
    ];
    const packedFiles = join(data, 'packed');
    // Of another build, perhaps.
    rmSync(packedFiles, { recursive: true, force: true });
    mkdirSync(packedFiles);
    const house: House = {
      answer: app.fetch,
      greet(link, frame) {
        if (store.addresses.isBlocked(link.address)) link.bye(refusals.rejected);
        else live.receive(link, frame);
      },
    };
    const door = await Doorway.open({ settings, folders, packedFiles }, now, house, (error) => {
      stop().then(() => onFailure(error), onFailure);
    });
    undo.push(async () => {
      for (const each of realms.all) each.settleUp();
      await door.close();
      await realms.settled();
      const unsaved = realms.all.filter((each) => !each.stop());
      if (unsaved.length > 0) throw new Error('Not everybody could be saved. What is above says why.');
    });

    const url = `http://${reachableName(settings.host, door.address)}:${door.address.port}`;
    const realm: RunningRealm = { ...services, live, url, frontUrl: settings.publicUrl || url, beat, stop };
    if (!byHand) {
      live.start();
      undo.push(keepBeating(beat));
      undo.push(keepCopies({ data, room: store.room, now, log }));
    }
    return realm;
  } catch (error) {
    // What has failed first says more than what then couldn't be undone.
    await stop().catch(() => {});
    throw inPlainWords(error, data);
  }
}
