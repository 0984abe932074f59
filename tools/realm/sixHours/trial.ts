// Forty players of a realm, the time that passes for all of them at once, and the realm's sudden ends.
import { cpSync, mkdirSync, readdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { setImmediate } from 'node:timers/promises';
import { onTestFinished, vi } from 'vitest';
import { dungeonDefs } from '../../../src/game/content/instances/dungeonDefs';
import type { InventoryEntry } from '../../../src/game/content/items/item';
import { TICK_SECONDS } from '../../../src/game/content/shared/constants';
import { SeededRandom } from '../../../src/game/content/shared/random';
import { placeOnGround } from '../../../src/game/sim/movement/ground';
import type { SavedCharacter } from '../../../src/game/sim/saving/savedCharacter';
import { teleport } from '../../../src/game/sim/world/testWorld';
import type { WorldEvent } from '../../../src/game/sim/world/worldEvent';
import { levellingSpecs } from '../../story/adventurer';
import { tenBuilds } from '../../story/contests/lists';
import { Delver } from '../../story/dungeons/delver';
import { Expedition } from '../../story/dungeons/expedition';
import { fellowships } from '../../story/dungeons/fellowships';
import { dress } from '../../story/dungeons/wardrobe';
import type { Build } from '../../story/training/trainingGround';
import { type TestRealm, testRealm } from '../testRealm';
import { Snapshots } from '../wire/snapshots';
import { Accounts } from './accounts';
import { dealing, fighting, questing, SQUARE } from './lives';
import { Resident } from './resident';

const TICKS_A_SECOND = 1 / TICK_SECONDS;
export const HOUR = 3600 * TICKS_A_SECOND;
const FIRST_DELVE = 120 * TICKS_A_SECOND;
/** Nobody reads what he is sent. Being shown the world once a second is enough to be let aim at what is in it. */
const SNAPSHOT_EVERY = TICKS_A_SECOND;
// a second
const CHANCE_TO_LEAVE = 1 / 1200;
const CHANCE_TO_RETURN = 1 / 120;

const DUNGEON = { dungeonId: 'hollow_crypt', difficulty: 'normal', level: 20, finery: 'best' } as const;

type Calling = 'quests' | 'fights' | 'delves' | 'deals';

const learners = (Object.entries(levellingSpecs) as [Build['cls'], string][]).map(([cls, spec]) => ({ cls, spec }));
const callings: Record<Calling, readonly Build[]> = {
  quests: [...learners, ...learners.slice(0, 3)],
  fights: [...tenBuilds, ...tenBuilds.slice(0, 2)],
  delves: fellowships.sworn,
  deals: [...learners, ...learners.slice(1, 3)],
};
const cast = (Object.keys(callings) as Calling[]).flatMap((calling) =>
  callings[calling].map((build, index) => ({ name: `${calling}${'abcdefghijklmn'[index]}`, calling, build })),
);
const dealers = cast.flatMap(({ name, calling }) => (calling === 'deals' ? name : []));

const wares = (signer: string): InventoryEntry[] => [
  { itemId: 'silverleaf_herb', count: 20 },
  { itemId: 'spider_leg', count: 20 },
  { itemId: 'spider_leg', count: 20 },
  { itemId: 'worn_sword', count: 1, instance: { signer, enchant: 'enchant_a' } },
  { itemId: 'worn_sword', count: 1, instance: { signer, bindOnTrade: true }, craftedRecipeId: 'recipe_sword' },
  { itemId: 'worn_sword', count: 1 },
];

function belongings(calling: Calling, name: string): Partial<SavedCharacter> | undefined {
  if (calling === 'quests') return undefined;
  const pos = { ...SQUARE, y: 0 };
  if (calling !== 'deals') return { level: DUNGEON.level, pos };
  return { level: 5, pos, copper: 10_000, autoEquip: false, inventory: wares(name) };
}

class Killed extends Error {}

export class Trial {
  readonly accounts: Accounts;
  /** How often each quest was handed in, and each kind of event was told. */
  readonly quests = new Map<string, number>();
  readonly told = new Map<string, number>();
  /** Why somebody gave an errand up. */
  readonly givenUp: string[] = [];
  readonly expeditions: string[] = [];
  ticks = 0;
  private events: readonly WorldEvent[] = [];
  private nextDelve = FIRST_DELVE;
  private readonly residents: Resident[];

  private constructor(
    readonly realm: TestRealm,
    /** What it has complained of. */
    private readonly failures: unknown[],
    /** The ticks after which it dies. */
    private readonly kills: number[],
    private readonly random: SeededRandom,
  ) {
    this.accounts = new Accounts(realm);
    const lives = {
      quests: questing(this.quests, this.givenUp),
      fights: fighting,
      delves: fighting,
      deals: dealing(dealers),
    };
    this.residents = cast.map(({ name, build, calling }) => {
      const character = realm.addCharacter(name, build.cls, belongings(calling, name));
      return new Resident(name, build, character, realm, this.accounts, random, lives[calling]);
    });
  }

  static async begin(seed: number, kills: number[]): Promise<Trial> {
    const failures: unknown[] = [];
    const realm = await testRealm({ onFailure: (error) => void failures.push(error) });
    onTestFinished(() => realm.stop());
    const trial = new Trial(realm, failures, kills, new SeededRandom(seed));
    trial.listen();
    trial.open();
    trial.enterAll();
    trial.dressUp();
    // What they begin with is in the store, and not yet in the books.
    await realm.restart();
    trial.reopen();
    return trial;
  }

  private listen(): void {
    vi.spyOn(console, 'error').mockImplementation((...what) => void this.failures.push(what));
    // No spy: it would remember every tick, and all worlds.
    const { broadcast } = Snapshots.prototype;
    const untold: WorldEvent[] = [];
    const isDue = () => this.ticks % SNAPSHOT_EVERY === 0;
    Snapshots.prototype.broadcast = function (events) {
      untold.push(...events);
      if (isDue()) broadcast.call(this, untold.splice(0));
    };
    onTestFinished(() => {
      Snapshots.prototype.broadcast = broadcast;
      vi.restoreAllMocks();
    });
  }

  private dressUp(): void {
    for (const [index, { seat, build }] of this.residents.entries()) {
      const { calling } = cast[index];
      if (seat && (calling === 'fights' || calling === 'delves'))
        dress(this.realm.live.world.ctx, seat.playerId, build.spec, DUNGEON.finery);
    }
  }

  /** All that one deals at stands where the dealers are. */
  private open(): void {
    const { world } = this.realm.live;
    const { ctx } = world;
    for (const [id] of [ctx.postOffice.mailboxIds, ctx.market.merchantIds, ctx.bankerIds]) {
      const counter = ctx.entities.get(id);
      if (counter) placeOnGround(ctx, counter, SQUARE.x, SQUARE.z);
    }
    const tick = world.tick.bind(world);
    world.tick = () => {
      const events = tick();
      this.events = events;
      return events;
    };
  }

  private reopen(): void {
    this.open();
    this.accounts.recover();
    for (const one of this.residents) one.forget();
    this.enterAll();
  }

  /** One a tick, for a realm doesn't let a crowd in at once. */
  private enterAll(): void {
    for (const one of this.residents) {
      if (!one.enter()) throw new Error(`${one.name} isn't let in`);
      this.accounts.pass(() => this.realm.step());
    }
  }

  /** Until so many ticks have passed since the beginning. */
  async play(end: number): Promise<void> {
    while (this.ticks < end) {
      try {
        if (this.ticks >= this.nextDelve) this.delve();
        this.tick();
      } catch (error) {
        if (!(error instanceof Killed)) throw error;
        await this.crash();
      }
      if (this.ticks % HOUR === 0) await setImmediate();
    }
  }

  /** An orderly end, after which all must be in the store. */
  async close(): Promise<void> {
    await this.realm.restart();
    this.accounts.recover();
  }

  private readonly tick = (): WorldEvent[] => {
    const { residents, accounts, realm, told } = this;
    for (const one of residents) one.act();
    accounts.pass(() => realm.step());
    this.ticks++;
    if (this.failures.length > 0) throw new Error(`The realm has failed: ${JSON.stringify(this.failures)}`);
    for (const { type } of this.events) told.set(type, (told.get(type) ?? 0) + 1);
    for (const one of residents) one.live(this.events);
    if (this.ticks % TICKS_A_SECOND === 0) for (const one of residents) this.comeOrGo(one);
    if (this.ticks === this.kills[0]) {
      this.kills.shift();
      throw new Killed();
    }
    return this.events as WorldEvent[];
  };

  private comeOrGo(one: Resident): void {
    const { random } = this;
    if (one.isLed) return;
    if (!one.seat) {
      if (random.chance(CHANCE_TO_RETURN)) one.enter();
    } else if (random.chance(CHANCE_TO_LEAVE)) one.leave(random.chance(0.5));
  }

  /** Once an hour five of them go down together. The others' time passes with theirs. */
  private delve(): void {
    this.nextDelve = this.ticks + HOUR;
    const { world } = this.realm.live;
    const { doorPos } = dungeonDefs[DUNGEON.dungeonId];
    const five = this.residents.filter((_, index) => cast[index].calling === 'delves');
    const party = five.flatMap((one, index) => {
      if (!one.seat) one.enter();
      if (!one.seat) return [];
      one.isLed = true;
      teleport(world, one.seat.player, { x: doorPos.x + 5 + index, z: doorPos.z + 5 });
      return new Delver(one.seat, one.build);
    });
    const host = Object.create(world, { tick: { value: this.tick } });
    try {
      const { cleared, minutes, deaths } = new Expedition(
        { ...DUNGEON, builds: fellowships.sworn },
        { world: host, party },
      ).play();
      this.expeditions.push(`${cleared ? 'cleared' : 'left'} in ${minutes.toFixed(0)} minutes, ${deaths} deaths`);
    } catch (error) {
      if (error instanceof Killed || this.failures.length > 0) throw error;
      this.expeditions.push(String(error));
    }
    for (const one of five) {
      one.isLed = false;
      one.seat?.partyLeave();
      if (one.seat) teleport(world, one.seat.player, SQUARE);
    }
  }

  /** The realm starts again on its files as they are at this moment. What it still wrote at its end is lost. */
  private async crash(): Promise<void> {
    const { realm } = this;
    const { data } = realm;
    const image = `${data}-image`;
    const copy = (from: string, to: string) => {
      for (const name of readdirSync(from))
        if (!/lock|-shm$/.test(name)) cpSync(join(from, name), join(to, name), { recursive: true });
    };
    mkdirSync(image);
    copy(data, image);
    this.accounts.isDead = true;
    await realm.pause();
    for (const name of readdirSync(data)) rmSync(join(data, name), { recursive: true });
    copy(image, data);
    rmSync(image, { recursive: true });
    await realm.start();
    this.reopen();
  }
}
