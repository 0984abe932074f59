// Players who buy and spend at random, with every request sent twice at once, while their realm is killed again and again.
import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { createInterface } from 'node:readline';
import { setTimeout } from 'node:timers/promises';
import { expect, it, onTestFinished } from 'vitest';
import { weaponSkinList } from '../../../src/game/content/items/weaponSkins';
import { SeededRandom } from '../../../src/game/content/shared/random';
import type { NativeQuote, PurchaseResult, SpendAnswer } from '../../../src/game/session/api/storeRecords';
import { testRealm } from '../testRealm';
import { packs, skinPrice } from './prices';
import { TestWallet } from './testWallet';

/**
 * Checks that the books stay right when the realm dies at any moment. Accounts are made in a realm
 * within this process, which then pauses so that child processes can run on its data, one after
 * another, each killed with SIGKILL while the buyers' pages are still sending. What players were
 * told is gathered in one Told that outlives every child. At the end the first realm starts again,
 * catches up, and its ledger is compared with what the card provider, the chain and the owned
 * skins say.
 */
const LIVES = 6;
const LIFE_MS = { least: 1500, most: 5000 };
const BUYERS = ['Ada', 'Bryn', 'Cole', 'Dara'];

/** What players were told for certain, whatever happened to the realm afterwards. */
interface Told {
  /** Purchases whose payment the card provider has taken. */
  cards: Set<string>;
  /** Transactions that the chain has taken. */
  signatures: Set<string>;
  /** By account and id. */
  skins: Set<string>;
}

/**
 * A buyer lasts through all the lives with the same account and wallet, and two pages run deal()
 * on him at once. Random source and Told are shared with the other buyers.
 */
class Buyer {
  readonly wallet = new TestWallet();

  constructor(
    readonly accountId: number,
    private readonly token: string,
    private readonly random: SeededRandom,
    private readonly told: Told,
  ) {}

  /** Until the realm is gone. */
  async deal(url: string): Promise<void> {
    const { random, told } = this;
    // Sends the same body twice at once and goes by the first answer. If either connection breaks,
    // Promise.all rejects, which ends the page's loop in deal().
    const post = async <Answer>(path: string, body: object): Promise<Answer> => {
      const headers = { Authorization: `Bearer ${this.token}`, 'Content-Type': 'application/json' };
      const send = () => fetch(`${url}/api/${path}`, { method: 'POST', headers, body: JSON.stringify(body) });
      const [answer] = await Promise.all([send(), send()]);
      return answer.json();
    };
    // Drawn once for each call of deal(), so a page buys the same pack for as long as that life
    // lasts.
    const { sku } = random.pick([...packs]);
    const byCard = async () => {
      // Drawn before the request is doubled, so both copies carry one key and belong to one
      // purchase.
      const idempotencyKey = String(random.next());
      const { purchaseId, stripe } = await post<PurchaseResult>('sorvium/purchase', {
        rail: 'stripe',
        sku,
        idempotencyKey,
      });
      const paid = await post<{ ok?: boolean }>('stand-ins/card/pay', { clientSecret: stripe?.clientSecret });
      // Noted after the answer has come. A payment taken just before the kill is missing here,
      // which is why the checks at the end allow more than was told.
      if (paid.ok && purchaseId) told.cards.add(purchaseId);
    };
    const fromWallet = async () => {
      const rail = random.pick(['sol', 'usdc', 'qel']);
      // The doubled request can leave two open quotes, of which the one in the first answer is
      // paid.
      const quote = await post<NativeQuote>('sorvium/native/quote', { rail, sku, payer: this.wallet.address });
      const transactionBase64 = this.wallet.signTransaction(quote.transactionBase64 ?? '');
      const { signature } = await post<{ signature?: string }>('stand-ins/chain/send', { transactionBase64 });
      if (!signature) return;
      // The chain's answer is enough to count as told, whether or not the realm hears of the
      // payment through the confirm below.
      told.signatures.add(signature);
      // Some close the page here.
      if (random.next() < 0.5) await post('sorvium/native/confirm', { reference: quote.reference, signature });
    };
    const spend = async () => {
      const { id } = random.pick([...weaponSkinList]);
      const wish = { itemId: id, kind: 'skin', costSorvium: skinPrice(id) };
      // Also granted when the skin was owned already; the set keeps it once.
      if ((await post<SpendAnswer>('sorvium/spend', wish)).granted) told.skins.add(`${this.accountId} ${id}`);
    };
    try {
      for (;;) {
        // Three of the five choices are spending, so that balances are drawn down and refusals for
        // want of Sorvium can happen as well.
        await random.pick([byCard, fromWallet, spend, spend, spend])();
        await setTimeout(random.int(0, 80));
      }
    } catch {
      // Killed.
    }
  }
}

async function wake(data: string): Promise<{ child: ChildProcess; url: string }> {
  // Port 0 lets the system choose a free one, so the address has to be read from what the child
  // prints.
  const args = ['--import', 'tsx', 'tools/realm/cli.ts', '--stand-ins', '--port', '0', '--data', data];
  const child = spawn(process.execPath, args);
  onTestFinished(() => void child.kill('SIGKILL'));
  let complaint = '';
  child.stderr.on('data', (text) => (complaint += text));
  // Resolves to an array like once() does, so a child that dies before its first line hands over
  // its error output in place of that line. 'close' waits for the streams to end, so the text is
  // whole.
  const died = once(child, 'close').then(() => [complaint]);
  const [line] = await Promise.race([once(createInterface(child.stdout), 'line'), died]);
  return { child, url: /http:\/\/[\d.]+:\d+/.exec(line)?.[0] ?? expect.unreachable(line) };
}

it('credits each payment once and takes each price once, however often the realm is killed', async () => {
  // The real clock, because the children run on it and the times they store are read here again
  // afterwards.
  const realm = await testRealm({ now: Date.now, standIns: true });
  onTestFinished(() => realm.stop());
  // A fixed seed repeats the draws, but not which page gets which: that hangs on the timing of the
  // answers.
  const random = new SeededRandom(38);
  const told: Told = { cards: new Set(), signatures: new Set(), skins: new Set() };
  const buyers = BUYERS.map((name) => {
    const { accountId, token } = realm.addCharacter(name);
    return new Buyer(accountId, token, random, told);
  });
  // Must come before the first wake(), as the children work on this realm's data.
  await realm.pause();

  for (let life = 0; life < LIVES; life++) {
    const { child, url } = await wake(realm.data);
    // Two pages of each.
    const pages = [...buyers, ...buyers].map((buyer) => buyer.deal(url));
    await setTimeout(random.int(LIFE_MS.least, LIFE_MS.most));
    child.kill('SIGKILL');
    // The next child must not start while the old one still has the data. The pages can be awaited
    // plainly because deal() catches its own errors.
    await Promise.all([once(child, 'close'), ...pages]);
  }

  await realm.start();
  // Real time for the last payments to become final and for the provider's notices to fall due,
  // before the beat that credits them.
  await setTimeout(2500);
  await realm.running.beat();
  const { db, sorvium } = realm.store;
  const texts = (sql: string) => db.all<{ text: string }>(sql).map(({ text }) => text);
  // Takes the rest of an SQL condition, such as "= 'card'". Sorted, and with duplicates kept, so
  // that a payment credited twice makes the lists differ.
  const sources = (kind: string) =>
    texts(`SELECT source AS text FROM sorvium_ledger WHERE kind ${kind} ORDER BY source`);
  const paidCards = texts('SELECT purchase_id AS text FROM stand_in_checkouts WHERE paid_at IS NOT NULL');
  // Equal both ways: a paid checkout without a ledger entry fails, and so does an entry without a
  // paid checkout.
  expect(sources("= 'card'")).toEqual(paidCards.map((id) => `card:${id}`).sort());
  const paidQuotes = texts('SELECT reference AS text FROM stand_in_references');
  expect(sources("IN ('sol', 'usdc', 'qel')")).toEqual(paidQuotes.map((reference) => `quote:${reference}`).sort());
  const owned = texts("SELECT account_id || ':' || skin_id AS text FROM owned_skins");
  expect(sources("= 'skin'")).toEqual(owned.map((skin) => `skin:${skin}`).sort());
  for (const { accountId } of buyers) expect(sorvium.balanceOf(accountId)).toBeGreaterThanOrEqual(0);

  // Nothing that a player was told was taken back.
  expect(paidCards).toEqual(expect.arrayContaining([...told.cards]));
  expect(texts('SELECT signature AS text FROM stand_in_transactions')).toEqual(
    expect.arrayContaining([...told.signatures]),
  );
  // The store's text joins account and skin with a colon, Told with a space, so 3:x becomes 3 x
  // before the two are compared.
  expect(owned.map((skin) => skin.replace(':', ' '))).toEqual(expect.arrayContaining([...told.skins]));
  console.log(`${paidCards.length} card payments, ${paidQuotes.length} from wallets, ${owned.length} skins`);
  // At least six of each kind, or the checks above would pass on a run in which hardly anything
  // happened.
  expect(Math.min(paidCards.length, paidQuotes.length, owned.length)).toBeGreaterThan(5);
});
