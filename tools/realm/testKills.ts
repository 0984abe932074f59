// Players who deal, and share what they kill, over real sockets while their realm is killed again and again.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { createInterface } from 'node:readline';
import { setTimeout } from 'node:timers/promises';
import { expect, onTestFinished, vi } from 'vitest';
import { WebSocket } from 'ws';
import { POST } from '../../src/game/content/economy/counters';
import { houseStock } from '../../src/game/content/economy/houseStock';
import type { InventoryEntry } from '../../src/game/content/items/item';
import { SeededRandom } from '../../src/game/content/shared/random';
import { GameSession } from '../../src/game/session/gameSession';
import { revertGuildBankJournal } from '../../src/game/sim/economy/guildBank';
import { LOOT_CHOICES } from '../../src/game/sim/loot/rolls';
import type { GameWorld } from '../../src/game/sim/world/gameWorld';
import { deal, hoard } from '../story/economy/dealer';
import { Holdings, type Keeping } from '../story/economy/holdings';
import { openStore, type Store } from './store/store';
import { type TestCharacter, testRealm } from './testRealm';

/** He only ever takes, so what he has been shown must be his for good. */
const HOARDER = 'Hoarder';
const DEALERS = ['Ada', 'Bryn', 'Cole', 'Dara'];
const REALM = 'Eastbrook';
const PURSE = 100_000;
const FIRST_BANK = { treasury: 10_000, purchasedSlots: 24, inventory: [] };
const LONGEST_LIFE = 1000; // ticks, of which a letter takes nine hundred
const STEP_MS = 4;

const goodsOf = (name: string): InventoryEntry[] => [
  { itemId: 'silverleaf_herb', count: 20 },
  { itemId: 'silverleaf_herb', count: 20 },
  { itemId: 'silverleaf_herb', count: 20 },
  { itemId: 'worn_sword', count: 1, instance: { signer: name, enchant: 'enchant_a' } },
  { itemId: 'worn_sword', count: 1, instance: { signer: name, bindOnTrade: true }, craftedRecipeId: 'recipe_sword' },
  { itemId: 'worn_sword', count: 1 },
];

/** It waits for its data. */
function spawnRealm() {
  const child = spawn(process.execPath, ['--import', 'tsx', 'tools/realm/testCounters.ts']);
  onTestFinished(() => void child.kill('SIGKILL'));
  child.stderr.on('data', (text) => console.error(String(text)));
  return child;
}

async function wake({ stdin, stdout }: ReturnType<typeof spawnRealm>, data: string): Promise<string> {
  stdin.write(`${data}\n`);
  const [url] = await once(createInterface(stdout), 'line');
  return url;
}

function answerRoll(seat: GameWorld, random: SeededRandom): void {
  const [roll] = seat.activeLootRolls();
  if (roll) seat.submitLootRoll(roll.rollId, random.pick(LOOT_CHOICES));
}

function openPrey(seat: GameWorld): void {
  for (const { id, kind, loot } of seat.entities.values()) if (kind === 'mob' && loot) return void seat.lootCorpse(id);
}

/** A character as he is stored, who keeps count of what he has found. */
interface Save extends Keeping {
  deedStats: { counters: { lootCopper?: number } };
  reliquary: { firstFind: Record<string, { count?: number }> } | null;
}

/** What he holds, less what he has looted: that came from nobody. */
function addSave(all: Holdings, saved: Save): void {
  all.addKeeping(saved).pay(-(saved.deedStats.counters.lootCopper ?? 0));
  for (const [itemId, { count }] of Object.entries(saved.reliquary?.firstFind ?? {}))
    if (count) all.add([{ itemId, count }], -1);
}

interface Tally {
  sent: number;
  bought: number;
  /** In a roll. */
  won: number;
  /** Copper that has reached the hoarder. */
  hoarded: number;
}

/** Everything in the file, and how much postage and cut have left it since the beginning. */
function audit({ characters, goods }: Store, people: TestCharacter[], guildId: number) {
  const clock = goods.clockOf(REALM);
  const listings = goods.all(REALM, 'listings') as unknown as InventoryEntry[];
  const all = new Holdings().add(listings);
  for (const book of ['letters', 'collections'] as const) {
    for (const { copper, items } of goods.all(REALM, book) as unknown as { copper: number; items: InventoryEntry[] }[])
      all.pay(copper).add(items);
  }
  const bank = goods.guildBank(guildId);
  all.pay(bank.treasury).add(bank.inventory);
  const saves = people.map(({ accountId, characterId }): Save => {
    return JSON.parse(characters.owned(accountId, characterId)?.saved ?? '');
  });
  for (const saved of saves) addSave(all, saved);
  const sent = clock.nextMailId - 1;
  const sold = Math.max(0, clock.nextListingId - 1 - houseStock.length) - listings.length;
  all.pay(sent * POST.postage + sold);
  const journal = goods.journalOf(guildId);
  return { all, sent, sold, hoarder: saves[0], bank, journal };
}

/**
 * Kills the realm that many times. Whatever is shown and stored must add up after each. Its lives are measured in ticks,
 * and the last goes on until goods have passed in every way, so that a busy machine has seen as much as a quiet one.
 */
export async function dealThroughKills(seed: number, lives: number): Promise<Tally> {
  let next = spawnRealm();
  const realm = await testRealm({ now: Date.now });
  onTestFinished(() => realm.stop());
  const people = [realm.addCharacter(HOARDER, 'mage', { copper: 0, inventory: [] })];
  for (const name of DEALERS)
    people.push(realm.addCharacter(name, 'mage', { copper: PURSE, inventory: goodsOf(name), autoEquip: false }));
  const { store } = realm;
  const guildId = store.guilds.found('The Weighers', people[1].characterId) ?? 0;
  store.guilds.join(guildId, people[2].characterId, 'officer');
  const noNews = { clock: store.goods.clockOf(REALM), rows: [], journal: [] };
  store.goods.save(REALM, { ...noNews, guildBanks: [[guildId, FIRST_BANK]] });
  const { all: first } = audit(store, people, guildId);
  await realm.pause();

  const random = new SeededRandom(seed);
  const shown: Tally = { sent: 0, bought: 0, won: 0, hoarded: 0 };
  vi.stubGlobal('WebSocket', WebSocket);
  onTestFinished(() => void vi.unstubAllGlobals());
  for (let life = 0; life < lives; life++) {
    const child = next;
    const url = await wake(child, realm.data);
    if (life < lives - 1) next = spawnRealm();
    const sessions = people.map(({ token, characterId }) => new GameSession(token, characterId, 'mage', url));
    const hear = () => {
      for (const event of sessions.flatMap((session) => session.drainEvents())) {
        if (event.type === 'mailResult' && event.code === 'sent') shown.sent++;
        if (event.type === 'loot' && event.text.startsWith('Bought')) shown.bought++;
        if (event.type === 'loot' && event.text.includes(' wins ')) shown.won++;
      }
    };
    const hasSeenAll = () =>
      life < lives - 1 || (shown.sent > 5 && shown.bought > 0 && shown.won > 0 && sessions[0].copper > 0);
    const end = random.int(LONGEST_LIFE / 4, LONGEST_LIFE);
    while (sessions[0].tickCount < end || !hasSeenAll()) {
      for (const session of sessions) {
        if (!session.connected) continue;
        const whim = random.next();
        if (whim < 0.2) answerRoll(session, random);
        else if (session === sessions[0]) hoard(session);
        else if (whim < 0.3) openPrey(session);
        else deal(session, random, [...DEALERS, HOARDER, HOARDER]);
      }
      await setTimeout(STEP_MS);
      hear();
    }
    child.kill('SIGKILL');
    await once(child, 'close');
    hear();
    const [{ copper, inventory }] = sessions;
    const seen = new Holdings().pay(copper).add(inventory);
    for (const session of sessions) session.close();

    const reopened = openStore(realm.data, Date.now);
    const { all, sent, sold, hoarder, bank, journal } = audit(reopened, people, guildId);
    reopened.db.close();
    expect([all.differenceFrom(first), ...all.faults]).toEqual(['']);
    expect([sent >= shown.sent, sold >= shown.bought], JSON.stringify([sent, sold, shown])).toEqual([true, true]);
    const kept = new Holdings().pay(hoarder.copper).add(hoarder.inventory);
    expect(kept.copper).toBeGreaterThanOrEqual(seen.copper);
    shown.hoarded = seen.copper;
    for (const [name, count] of seen.copies) expect(kept.copies.get(name), name).toBeGreaterThanOrEqual(count);
    revertGuildBankJournal(bank, journal);
    expect(bank).toEqual(FIRST_BANK);
  }
  return shown;
}
