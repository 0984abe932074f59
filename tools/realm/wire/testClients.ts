// Real sessions and bare sockets on a realm that is stepped by hand, with nothing left to the chance of timing.
import { once } from 'node:events';
import { setImmediate } from 'node:timers/promises';
import { onTestFinished, vi } from 'vitest';
import { WebSocket } from 'ws';
import type { PlayerClass } from '../../../src/game/content/shared/constants';
import { GameSession } from '../../../src/game/session/gameSession';
import type { DownFrame, HelloFrame } from '../../../src/game/session/protocol';
import { WIRE_VERSION } from '../../../src/game/session/version';
import type { SavedCharacter } from '../../../src/game/sim/saving/savedCharacter';
import type { WorldEvent } from '../../../src/game/sim/world/worldEvent';
import type { RealmOptions } from '../startRealm';
import { type TestCharacter, type TestRealm, testRealm } from '../testRealm';

/** Remembers all that it was sent. */
export class TestSocket extends WebSocket {
  static all: TestSocket[] = [];
  /** From where the next ones call, as a proxy would say. */
  static address = '';
  readonly heard: string[] = [];

  constructor(url: string, origin?: string) {
    super(url, { origin, headers: { 'X-Forwarded-For': TestSocket.address } });
    TestSocket.all.push(this);
    this.on('message', (data) => this.heard.push(String(data)));
    this.on('error', () => {});
  }

  get frames(): DownFrame[] {
    return this.heard.map((text) => JSON.parse(text));
  }

  /** The reason of its `bye`. */
  get sentAway(): string | undefined {
    return this.frames.find((frame) => frame.t === 'bye')?.reason;
  }

  say(frame: unknown): void {
    this.send(JSON.stringify(frame));
  }

  /** Frames keep their order, so when a ping has come back, all before it has arrived at both ends. */
  async settle(): Promise<void> {
    const done = new AbortController();
    const either = (event: string) =>
      Promise.race([event, 'close'].map((name) => once(this, name, done).catch(() => {})));
    if (this.readyState === WebSocket.CONNECTING) await either('open');
    if (this.readyState === WebSocket.OPEN) this.ping();
    if (this.readyState !== WebSocket.CLOSED) await either('pong');
    done.abort();
  }
}

export interface Player extends TestCharacter {
  cls: PlayerClass;
  session: GameSession;
  socket: TestSocket;
  /** All that he has been told. */
  events: WorldEvent[];
  /** What his session has reported of its connection. */
  reports: string[];
}

export class Table {
  private readonly players: Player[] = [];

  constructor(readonly realm: TestRealm) {}

  get world() {
    return this.realm.live.world;
  }

  async settle(): Promise<void> {
    await Promise.all(TestSocket.all.map((socket) => socket.settle()));
    const open = TestSocket.all.filter(({ readyState }) => readyState !== WebSocket.CLOSED);
    // A close has no answer to wait for; the other end learns of it in the next turns.
    if (open.length < TestSocket.all.length) for (let turn = 0; turn < 5; turn++) await setImmediate();
    TestSocket.all = open;
  }

  /** What was sent arrives, the realm ticks, and its snapshots arrive. */
  async step(ticks = 1): Promise<void> {
    for (let tick = 0; tick < ticks; tick++) {
      await this.settle();
      this.realm.step();
    }
    await this.settle();
    for (const { session, events } of this.players) events.push(...session.drainEvents());
  }

  /** A page that opens for a character. It is in the world after the next step. */
  open(character: TestCharacter, cls: PlayerClass = 'warrior', seed = `page ${this.players.length}`): Player {
    return this.follow(
      character,
      cls,
      new GameSession(character.token, character.characterId, cls, this.realm.url, seed),
    );
  }

  /** Right after the session has been made. */
  follow(character: TestCharacter, cls: PlayerClass, session: GameSession): Player {
    const reports: string[] = [];
    session.onDisconnect = (reason) => reports.push(reason);
    session.onConnectionLost = (attempt, most) => reports.push(`lost ${attempt}/${most}`);
    session.onReconnected = () => reports.push('back');
    onTestFinished(() => session.close());
    const player = { ...character, cls, session, socket: TestSocket.all.at(-1) as TestSocket, events: [], reports };
    this.players.push(player);
    return player;
  }

  async join(name: string, cls: PlayerClass = 'warrior', fields?: Partial<SavedCharacter>): Promise<Player> {
    const player = this.open(this.realm.addCharacter(name, cls, fields), cls);
    await this.step();
    return player;
  }

  /** A socket with no session behind it. Without a character it doesn't greet. */
  async dial(character?: TestCharacter, changes: Partial<HelloFrame> = {}, origin?: string): Promise<TestSocket> {
    const socket = new TestSocket(`${this.realm.url.replace('http', 'ws')}/ws`, origin);
    onTestFinished(() => socket.terminate());
    await socket.settle();
    const { token, characterId } = character ?? {};
    const hello = { t: 'hello', token, character: characterId, seed: 'bare', profile: 'qel-classic', resume: false };
    if (character) socket.say({ ...hello, version: WIRE_VERSION, ...changes });
    await socket.settle();
    return socket;
  }

  /** As the database has him. */
  savedOf({ accountId, characterId }: TestCharacter): SavedCharacter | null {
    return JSON.parse(this.realm.store.characters.owned(accountId, characterId)?.saved ?? 'null');
  }

  unitOf({ characterId }: TestCharacter) {
    return this.world.seat(this.realm.live.pidOf(characterId) ?? -1).player;
  }
}

/** The session's next attempt, whenever that is due, and the tick that answers it. */
export async function retry(table: Table): Promise<void> {
  const sockets = new Set(TestSocket.all);
  while (TestSocket.all.every((socket) => sockets.has(socket))) vi.advanceTimersByTime(100);
  await table.step();
}

/** The sessions' timers stand still until the test moves them. */
/** With no rifts but those that a test opens: they are news to everybody, at any time. */
export async function layTable(options?: RealmOptions): Promise<Table> {
  const realm = await testRealm(options);
  realm.live.world.ctx.cfg.riftPortals = false;
  vi.stubGlobal('WebSocket', TestSocket);
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval', 'setTimeout', 'clearTimeout', 'performance'] });
  onTestFinished(async () => {
    vi.useRealTimers();
    vi.unstubAllGlobals();
    await realm.stop();
  });
  return new Table(realm);
}
