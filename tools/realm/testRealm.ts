// A real realm inside the test's process, on a free port and with data of its own. Its ticks and its clock go by hand.
import { existsSync, mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setImmediate } from 'node:timers/promises';
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { type PlayerClass, TICK_SECONDS } from '../../src/game/content/shared/constants';
import { ApiClient } from '../../src/game/session/api/apiClient';
import type { SavedCharacter } from '../../src/game/sim/saving/savedCharacter';
import { testWorld } from '../../src/game/sim/world/testWorld';
import { type RealmOptions, type RunningRealm, startRealm } from './startRealm';

export interface TestCharacter {
  token: string;
  characterId: number;
  accountId: number;
}

/**
 * SQLite's library lets go of a closed file only when its last statement has been collected, and Windows can neither move nor
 * remove it before.
 */
export async function letFilesGo(): Promise<void> {
  if (process.platform !== 'win32') return;
  setFlagsFromString('--expose-gc');
  runInNewContext('gc')();
  await setImmediate();
}

export class TestRealm {
  readonly data = mkdtempSync(join(tmpdir(), 'realm-'));
  /** What it has printed. */
  readonly lines: string[] = [];
  running!: RunningRealm;
  private handClock = Date.UTC(2030, 0, 1);
  private port = 0;

  constructor(private readonly options: RealmOptions) {}

  get url(): string {
    return this.running.url;
  }

  get live() {
    return this.running.live;
  }

  get store() {
    return this.running.store;
  }

  /** After `pause`, on the same port and with the same data. */
  async start(changes: RealmOptions = {}): Promise<this> {
    const { byHand = true } = this.options;
    this.running = await startRealm({
      port: this.port,
      data: this.data,
      byHand,
      now: byHand ? () => this.handClock : Date.now,
      log: (line) => void this.lines.push(line),
      ...this.options,
      ...changes,
    });
    this.port = Number(new URL(this.url).port);
    return this;
  }

  /** Down, but with its data kept. */
  async pause(): Promise<void> {
    await this.running.stop();
    await letFilesGo();
    // A client in this process needs a few turns to notice, or it would send its next call down a dead connection.
    for (let turn = 0; turn < 5; turn++) await setImmediate();
  }

  async restart(changes?: RealmOptions): Promise<void> {
    await this.pause();
    await this.start(changes);
  }

  async stop(): Promise<void> {
    await this.pause();
    rmSync(this.data, { recursive: true, force: true });
  }

  /** The clock goes along. */
  step(ticks = 1): void {
    for (let tick = 0; tick < ticks; tick++) {
      this.advance(TICK_SECONDS * 1000);
      for (const live of this.running.realms.all) live.step();
    }
  }

  /** The wall clock alone. */
  advance(ms: number): void {
    this.handClock += ms;
  }

  /** The page's own client, not yet signed in. */
  client(): ApiClient {
    return Object.assign(new ApiClient(), { base: this.url, token: '', username: '' });
  }

  /**
   * On an account of his own unless one is given, which has no password, and so costs no hashing. `fields` are laid over
   * the save of a new character who stands at the origin.
   */
  addCharacter(
    name: string,
    cls: PlayerClass = 'warrior',
    fields?: Partial<SavedCharacter>,
    owner?: number,
    realm = this.running.settings.name,
  ): TestCharacter {
    const { accounts, characters, tokens } = this.store;
    const accountId = owner ?? accounts.create({ username: `${name}_account`, passwordHash: null })?.id;
    const look = { skin: 0, appearance: null, helmHidden: false };
    const character = accountId && characters.create({ accountId, realm, name, cls, look });
    if (!accountId || !character) throw new Error(`The name ${name} is taken`);
    if (fields) {
      const world = testWorld({ playerClass: cls, level: fields.level });
      characters.save(character.id, { ...world.saveCharacter(world.playerId), ...fields }, null);
    }
    return { token: tokens.issue('session', accountId), characterId: character.id, accountId };
  }

  /** The letters that it has written, the earliest first. */
  mail(): string[] {
    const folder = join(this.running.settings.data, 'mail');
    const files = existsSync(folder) ? readdirSync(folder).sort() : [];
    return files.map((file) => readFileSync(join(folder, file), 'utf8'));
  }

  /** The latest link in a letter to an address. */
  linkMailedTo(email: string): string {
    const letters = this.mail().filter((letter) => letter.startsWith(`To: ${email}\n`));
    const link = letters.flatMap((letter) => /^http\S+$/m.exec(letter) ?? []).at(-1);
    if (!link) throw new Error(`No link was sent to ${email}`);
    return link;
  }
}

/** With `byHand: false` it ticks by the real clock, as a browser needs it. */
export function testRealm(options: RealmOptions = {}): Promise<TestRealm> {
  return new TestRealm(options).start();
}
