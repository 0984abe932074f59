// Where Sorvium is bought and spent. A balance rises only by what the card provider or the chain says itself.
import { randomBytes, randomUUID } from 'node:crypto';
import { setImmediate } from 'node:timers/promises';
import { base58 } from '@scure/base';
import type {
  NativeConfirmResult,
  NativePrice,
  NativeQuote,
  NativeQuoteRequest,
  NativeRail,
  PurchaseResult,
  SpendAnswer,
  SpendRequest,
} from '../../../src/game/session/api/storeRecords';
import type { Quote } from '../store/sorvium';
import type { Store } from '../store/store';
import { type CardProvider, type Chain, SENDABLE_MS, type Transaction } from './outside';
import { nativeAmount, type Pack, packOf, QEL_DISCOUNT_BPS, skinPrice } from './prices';
import { base58Bytes, isAddress } from './signatures';

/**
 * Prices packs and skins, begins purchases by card or wallet, and has the store credit or charge
 * accounts. A card purchase is credited when the provider's notice reaches cardPaid(). A wallet
 * purchase starts with quote(), which stores a fresh reference beside the exact amount; the
 * payment is later recognised on the chain by that reference, either when the page calls confirm()
 * or when lookForPayments() goes through the open quotes. Both go through settle(), so a payment
 * is judged and credited in one place. What the buyer says is never the ground for a credit.
 */
const RAILS: readonly string[] = ['sol', 'usdc', 'qel'] satisfies NativeRail[];
export const isRail = (text: string): text is NativeRail => RAILS.includes(text);

/** What landed at the last moment may take this long to be final. */
const FINALITY_MS = 60_000;

export interface TillOptions {
  store: Store;
  card: CardProvider;
  chain: Chain;
  /**
   * In milliseconds, on the same clock as the time stored with a quote, since isPast() subtracts
   * nothing and compares the two directly.
   */
  now(): number;
  /** Of the account, which may have characters in the world. */
  onSkinOwned(accountId: number, skinId: string): void;
  /** From a wallet, which holds less than before. */
  onPaid(accountId: number): Promise<void>;
}

/**
 * Remembers nothing between calls: purchases, quotes and balances are in the store, so a new Till
 * over the same store carries on where the last one stopped.
 */
export class Till {
  constructor(private readonly options: TillOptions) {}

  /**
   * For display. quote() asks for the rate again, so the amount there may differ from this one.
   */
  async nativePrice(rail: NativeRail, sku: string): Promise<NativePrice> {
    const pack = packOf(sku);
    const amount = pack && (await this.amountOf(rail, pack));
    if (!pack || amount === undefined)
      return { rail, sorvium: pack?.sorvium ?? null, amountBase: null, discountBps: null, reason: 'unavailable' };
    const discountBps = rail === 'qel' ? QEL_DISCOUNT_BPS : null;
    // As text, because JSON can't carry a bigint.
    return { rail, sorvium: pack.sorvium, amountBase: String(amount), discountBps };
  }

  /**
   * Runs without an await from the first check to the charge, so no other request in this process
   * can come between them.
   */
  spend(accountId: number, { itemId, kind, costSorvium }: SpendRequest): SpendAnswer {
    const { sorvium } = this.options.store;
    const cost = kind === 'skin' ? skinPrice(itemId) : undefined;
    // Reads the balance at the moment of answering, so after a purchase it is already the lower
    // one. A refusal also carries the till's own price, for the page to show.
    const answer = (granted: boolean, reason?: SpendAnswer['reason']): SpendAnswer => ({
      granted,
      ...(reason && { reason, costSorvium: cost }),
      balance: sorvium.balanceOf(accountId),
    });
    if (cost === undefined) return answer(false, 'unknown_item');
    // Comes before the price is compared: a repeated request for a skin already bought is granted
    // without a second charge, even if its price has changed since.
    if (sorvium.ownedSkins(accountId).includes(itemId)) return answer(true);
    // A page that still shows 500 for a skin at 600 is refused and told 600; the buyer isn't
    // charged a sum he hasn't seen.
    if (costSorvium !== cost) return answer(false, 'price_changed');
    if (sorvium.buySkin(accountId, itemId, cost) === 'tooDear') return answer(false, 'insufficient_balance');
    this.options.onSkinOwned(accountId, itemId);
    return answer(true);
  }

  // By card.

  purchase(accountId: number, rail: string, sku: string, idempotencyKey: string): PurchaseResult {
    const pack = packOf(sku);
    if (rail !== 'stripe') return { ok: false, reason: 'unknown_rail' };
    if (!pack) return { ok: false, reason: 'unknown_pack' };
    if (!idempotencyKey) return { ok: false, reason: 'missing_key' };
    const { store, card } = this.options;
    // Gives back the purchase first begun under this key, if there is one; the new id and this
    // pack are then left unused.
    const begun = store.sorvium.purchaseFor(idempotencyKey, { id: randomUUID(), accountId, ...pack });
    // From the stored purchase and not from the pack asked for. A key first used for sorvium_1050
    // and then sent with sorvium_6000 still leads to the checkout for 1050 at 999 cents.
    const { id, sorvium, usdCents } = begun;
    return { ok: true, purchaseId: id, stripe: card.checkout({ id, title: `${sorvium} Sorvium`, usdCents }) };
  }

  /** The provider's notice, which may come more than once. */
  cardPaid(purchaseId: string, usdCents: number): void {
    // Hands on the sum the provider names. Repeats are the store's to recognise, as nothing here
    // keeps count of notices.
    this.options.store.sorvium.creditPurchase(purchaseId, usdCents);
  }

  // From a wallet.

  async quote(accountId: number, { rail, sku, payer }: Record<keyof NativeQuoteRequest, string>): Promise<NativeQuote> {
    const pack = packOf(sku);
    if (!isRail(rail)) return { ok: false, reason: 'unknown_rail' };
    if (!pack) return { ok: false, reason: 'unknown_pack' };
    if (!isAddress(payer)) return { ok: false, reason: 'invalid_payer' };
    const amount = await this.amountOf(rail, pack);
    if (amount === undefined) return { ok: false, reason: 'unavailable' };

    const { chain, store } = this.options;
    // 32 random bytes in base58 have the form of an address, so a transfer can name them as one
    // more account, and the chain can be searched for them.
    const reference = base58.encode(randomBytes(32));
    const transfer = { asset: rail, from: payer, to: chain.treasury, amount, references: [reference] };
    const { draftTransfer } = await import('./transactions');
    const draft = await draftTransfer(transfer, chain.mints, await chain.latestBlockhash());
    const { sorvium } = pack;
    // Stored before the draft is handed out, so no payment made with it can land without a quote
    // to match.
    store.sorvium.addQuote({ reference, accountId, sorvium, rail, payer, amount: String(amount), draft });
    return { ok: true, reference, transactionBase64: draft };
  }

  async confirm(accountId: number, reference: string, signature: string): Promise<NativeConfirmResult> {
    const { sorvium } = this.options.store;
    const refused = (reason: string): NativeConfirmResult => ({ ok: false, settled: false, reason });
    const quote = sorvium.quote(reference);
    // A quote that doesn't exist and one of another account get the same answer, so this doesn't
    // reveal which references are in use.
    if (quote?.accountId !== accountId) return refused('unknown_quote');
    if (!base58Bytes(signature, 64)) return refused('invalid_signature');
    const paidFor = sorvium.paidQuoteOf(signature);
    // One payment buys one pack. If the signature was credited to this very quote, it goes on and
    // ends as settled.
    if (paidFor !== undefined && paidFor !== reference) return refused('signature_used');

    const named = (await this.settle(quote)).find((transaction) => transaction.signature === signature);
    // Read anew, because the quote above dates from before the wait: settle() or another request
    // may have credited it meanwhile.
    const credited = sorvium.quote(reference)?.signature ?? null;
    if (credited !== null) return credited === signature ? { ok: true, settled: true } : refused('other_payment');
    // The transaction has landed but differs from the quote in payer, asset, receiver or amount,
    // and waiting won't change that.
    if (named && !this.pays(named, quote)) return refused('payment_mismatch');
    if (!named && this.isPast(quote)) return refused('expired');
    // Either it hasn't landed yet and there is still time, or it fits but isn't final.
    return { ok: true, settled: false, pending: true };
  }

  /** Credits what has been paid without anybody telling us. */
  async lookForPayments(): Promise<void> {
    const { sorvium } = this.options.store;
    for (const quote of sorvium.openQuotes()) {
      // Whoever asks for thousands of them must not hold up the world.
      await setImmediate();
      // Before the look: what lands after it could otherwise be missed.
      const isPast = this.isPast(quote);
      const transactions = await this.settle(quote);
      // A fitting payment that isn't final yet keeps a late quote open. One already spent on
      // another quote doesn't, or a payment naming two quotes would hold the second open for good.
      const mayBeCredited = (transaction: Transaction) =>
        this.pays(transaction, quote) && sorvium.paidQuoteOf(transaction.signature) === undefined;
      if (isPast && !transactions.some(mayBeCredited)) sorvium.closeQuote(quote.reference);
    }
  }

  /** Answers all that has landed under its reference, whatever it paid. */
  private async settle(quote: Quote): Promise<Transaction[]> {
    const { chain, store, onPaid } = this.options;
    const transactions = await chain.transactionsFor(quote.reference);
    // Final ones alone, since a credit given for a transaction that is later undone would have
    // been for nothing.
    const payment = transactions.find((transaction) => transaction.final && this.pays(transaction, quote));
    // onPaid is told only when creditQuote() reports a credit, so looking again at a settled quote
    // doesn't announce it again.
    if (payment && store.sorvium.creditQuote(quote, payment.signature)) await onPaid(quote.accountId);
    return transactions;
  }

  /**
   * All five conditions must hold for one and the same transfer. The amount has to match to the
   * unit: for 49900000, neither 49899999 nor 49900001 will do.
   */
  private pays({ transfers }: Transaction, { reference, rail, payer, amount }: Quote): boolean {
    const { treasury } = this.options.chain;
    return transfers.some(
      (transfer) =>
        transfer.references.includes(reference) &&
        transfer.asset === rail &&
        transfer.from === payer &&
        transfer.to === treasury &&
        String(transfer.amount) === amount,
    );
  }

  private isPast({ at }: Quote): boolean {
    // 600,000 + 60,000 ms: at exactly eleven minutes the quote still counts as open, a millisecond
    // later it is past.
    return this.options.now() > at + SENDABLE_MS + FINALITY_MS;
  }

  /**
   * Undefined when the rate isn't known, which callers answer as unavailable. At 100 dollars a
   * SOL, 499 cents come to 49,900,000 lamports.
   */
  private async amountOf(rail: NativeRail, { usdCents }: Pack): Promise<bigint | undefined> {
    const usdPerUnit = await this.options.chain.usdPerUnit(rail);
    return usdPerUnit ? nativeAmount(rail, usdCents, usdPerUnit) : undefined;
  }
}
