// The books of a realm's goods: what passes between players adds up in each command, after each return and each crash.
import type { InventoryEntry } from '../../../src/game/content/items/item';
import type { CommandName } from '../../../src/game/sim/world/commands';
import type { PlayerRecord } from '../../../src/game/sim/world/playerRecord';
import { PRICE } from '../../story/economy/dealer';
import { Holdings } from '../../story/economy/holdings';
import type { TestRealm } from '../testRealm';
import type { Presence } from '../wire/presence';

/** By name of the copy; the coins under none. */
type Balance = Map<string, number>;

const COINS = '';
/** Goods only pass from hand to hand in these. What a command may cost all of them together, in copper. */
const dealings: { readonly [Name in CommandName]?: number } = {
  mailSend: 30,
  mailTake: 0,
  mailDelete: 0,
  marketList: 0,
  marketListInstance: 0,
  marketBuy: PRICE - Math.floor(PRICE * 0.95),
  marketCancel: 0,
  marketCollect: 0,
  bankDeposit: 0,
  bankWithdraw: 0,
  tradeAccept: 0,
  setTradeOffer: 0,
  commitTrade: 0,
  tradeCancel: 0,
};

function add(to: Balance, name: string, count: number): void {
  const sum = (to.get(name) ?? 0) + count;
  if (sum === 0) to.delete(name);
  else to.set(name, sum);
}

/** Adds what is in `now` and wasn't in `before`. */
function addChange(to: Balance, now: Holdings, before: Holdings): void {
  add(to, COINS, now.copper - before.copper);
  for (const [name, count] of now.copies) add(to, name, count - (before.copies.get(name) ?? 0));
  for (const [name, count] of before.copies) if (!now.copies.has(name)) add(to, name, -count);
}

const inWords = (balance: Balance) => [...balance].map(([name, count]) => `${count} of ${name || 'copper'}`).join(', ');

export class Accounts {
  readonly faults: string[] = [];
  /** Coins that each command, and the time itself, has brought into the world. */
  readonly sources = new Map<string, number>();
  /** How many dealings of each kind went through. */
  readonly dealt = new Map<string, number>();
  /** By character: what he has got from others, less what they have got from him. */
  private readonly received = new Map<number, Balance>();
  /** The same as of his last save. */
  private readonly saved = new Map<number, Balance>();
  /** What he had then. */
  private readonly lastSaved = new Map<number, Holdings>();
  /** What the world itself has put into letters. */
  private readonly given: Balance = new Map();
  private nextMailId = 0;
  private counters: Holdings;
  /** The realm's files have been taken as they were: what it still saves is lost. */
  isDead = false;
  /** What each character was last seen to have, wherever he is now. */
  private readonly purses = new Map<number, number>();

  constructor(private readonly realm: TestRealm) {
    this.counters = this.storedCounters();
    this.readPurses();
  }

  private note(fault: string): void {
    if (this.faults.length < 20) this.faults.push(`${this.realm.live.world.time.toFixed(0)} s: ${fault}`);
  }

  private balanceOf(characterId: number): Balance {
    const balance = this.received.get(characterId) ?? new Map();
    this.received.set(characterId, balance);
    return balance;
  }

  /** One who has just come. He has what he had when he was last saved. */
  watch(presence: Presence): void {
    const { characterId, viewer } = presence;
    const own = () => new Holdings().addKeeping(viewer.record);
    const before = this.lastSaved.get(characterId);
    const change = before && own().differenceFrom(before);
    if (change) this.note(`${viewer.record.name} comes back with ${change}`);
    const toSave = presence.toSave.bind(presence);
    presence.toSave = () => {
      if (this.isDead) return toSave();
      this.lastSaved.set(characterId, own());
      this.saved.set(characterId, new Map(this.received.get(characterId)));
      return toSave();
    };
  }

  /** Runs a command of that player's, and looks at all who may have had a part in it. */
  check(actor: PlayerRecord, name: CommandName, run: () => boolean): boolean {
    const { world } = this.realm.live;
    const cost = dealings[name];
    const coinsBefore = this.coins();
    if (cost === undefined) {
      const ok = run();
      this.readPost();
      this.book(name, this.coins() - coinsBefore);
      return ok;
    }
    const { ctx } = world;
    const players = [...ctx.players.values()];
    const count = () => players.map((player) => new Holdings().addKeeping(player));
    const counters = () => new Holdings().addCounters(ctx, []);
    const [before, countersBefore] = [count(), counters()];
    const ok = run();
    const after = count();
    this.nextMailId = ctx.postOffice.nextMailId;
    const total: Balance = new Map();
    for (const [index, player] of players.entries()) {
      addChange(this.balanceOf(player.characterId ?? 0), after[index], before[index]);
      addChange(total, after[index], before[index]);
    }
    addChange(total, counters(), countersBefore);
    const paid = -(total.get(COINS) ?? 0);
    if (paid === (ok ? cost : 0) || paid === 0) total.delete(COINS);
    if (total.size > 0) this.note(`${actor.name}'s ${name} has made ${inWords(total)}`);
    // The fee has gone to nobody.
    if (paid) addChange(this.balanceOf(actor.characterId ?? 0), new Holdings().pay(paid), new Holdings());
    if (ok) this.dealt.set(name, (this.dealt.get(name) ?? 0) + 1);
    this.book(name, this.coins() - coinsBefore);
    return ok;
  }

  /** Lets the realm take a step. */
  pass(step: () => void): void {
    const before = this.coins();
    step();
    this.readPost();
    this.book('time', this.coins() - before);
  }

  /** What a letter holds that no player has sent comes from nobody. */
  private readPost(): void {
    const { mail, nextMailId } = this.realm.live.world.ctx.postOffice;
    if (nextMailId === this.nextMailId) return;
    const fresh = new Holdings();
    for (const { id, copper, items } of mail) if (id >= this.nextMailId) fresh.pay(copper).add(items);
    this.nextMailId = nextMailId;
    addChange(this.given, fresh, new Holdings());
  }

  /** Where coins have come from or gone to, other than other players. */
  outsideSources(): string[] {
    return [...this.sources.keys()].filter((name) => !(name in dealings)).sort();
  }

  private book(source: string, copper: number): void {
    if (copper !== 0) this.sources.set(source, (this.sources.get(source) ?? 0) + copper);
  }

  /** Of everybody, here or not. */
  private coins(): number {
    const { purses } = this;
    for (const { characterId, copper } of this.realm.live.world.ctx.players.values())
      if (characterId !== undefined) purses.set(characterId, copper);
    let sum = 0;
    for (const copper of purses.values()) sum += copper;
    return sum;
  }

  // What the store holds.

  private storedCounters(): Holdings {
    const { store, running } = this.realm;
    const { name } = running.settings;
    const all = new Holdings().add(
      (store.goods.all(name, 'listings') as (InventoryEntry & { house?: boolean })[]).filter(({ house }) => !house),
    );
    for (const book of ['letters', 'collections'] as const) {
      for (const { copper, items } of store.goods.all(name, book) as { copper: number; items: InventoryEntry[] }[])
        all.pay(copper).add(items);
    }
    return all;
  }

  private readPurses(): void {
    const sql = 'SELECT id, saved FROM characters WHERE saved IS NOT NULL';
    for (const { id, saved } of this.realm.store.db.all<{ id: number; saved: string }>(sql))
      this.purses.set(id, JSON.parse(saved).copper);
  }

  /** The realm has just been started on what a crash has left. What one had got and the other hadn't given shows here. */
  recover(): void {
    this.isDead = false;
    const now = this.storedCounters();
    const total: Balance = new Map();
    addChange(total, now, this.counters);
    for (const balance of this.saved.values()) for (const [name, count] of balance) add(total, name, count);
    for (const [name, count] of this.given) add(total, name, -count);
    if (total.size > 0) this.note(`the crash has made ${inWords(total)}`);
    this.counters = now;
    this.received.clear();
    this.saved.clear();
    this.given.clear();
    this.nextMailId = this.realm.live.world.ctx.postOffice.nextMailId;
    this.readPurses();
  }
}
