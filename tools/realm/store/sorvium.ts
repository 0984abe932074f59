// The books of the store. Whatever changes a balance is a row of the ledger, and what it stands for is written with it.
import type { NativeRail } from '../../../src/game/session/api/storeRecords';
import type { Database } from './database';

export interface CardPurchase {
  id: string;
  accountId: number;
  sku: string;
  sorvium: number;
  usdCents: number;
}

export interface Quote {
  /** An address that nobody else uses, by which its payment is found on the chain. */
  reference: string;
  accountId: number;
  sorvium: number;
  rail: NativeRail;
  payer: string;
  /** Decimal text, in the smallest unit of the rail's asset. */
  amount: string;
  /** The unsigned transaction. */
  draft: string;
  at: number;
  /** Of the payment that it was credited for. */
  signature: string | null;
}

const SELECT_PURCHASE = `SELECT id, account_id AS accountId, sku, sorvium, usd_cents AS usdCents FROM card_purchases`;
const SELECT_QUOTE = `SELECT reference, account_id AS accountId, sorvium, rail, payer, amount, draft, at, signature FROM quotes`;

export class Sorvium {
  constructor(
    private readonly db: Database,
    private readonly now: () => number,
  ) {}

  balanceOf(accountId: number): number {
    return this.db.count(
      'SELECT coalesce(sum(amount), 0) AS count FROM sorvium_ledger WHERE account_id = ?',
      accountId,
    );
  }

  ownedSkins(accountId: number): string[] {
    const sql = 'SELECT skin_id AS id FROM owned_skins WHERE account_id = ? ORDER BY at, skin_id';
    return this.db.all<{ id: string }>(sql, accountId).map(({ id }) => id);
  }

  /** `cost` is the price of this moment. A skin that he has already costs nothing. */
  buySkin(accountId: number, skinId: string, cost: number): 'bought' | 'owned' | 'tooDear' {
    return this.db.transaction(() => {
      const sql = 'INSERT INTO owned_skins (account_id, skin_id, at) VALUES (?, ?, ?) ON CONFLICT DO NOTHING';
      if (this.ownedSkins(accountId).includes(skinId)) return 'owned';
      if (this.balanceOf(accountId) < cost) return 'tooDear';
      this.write(accountId, -cost, 'skin', `skin:${accountId}:${skinId}`);
      this.db.run(sql, accountId, skinId, this.now());
      return 'bought';
    });
  }

  /** The one that was begun under this key, whatever it is for; else a new one. */
  purchaseFor(key: string, purchase: CardPurchase): CardPurchase {
    const { id, accountId, sku, sorvium, usdCents } = purchase;
    const begun = this.db.run(
      `INSERT INTO card_purchases (id, account_id, idempotency_key, sku, sorvium, usd_cents, at)
       VALUES (?, ?, ?, ?, ?, ?, ?) ON CONFLICT (account_id, idempotency_key) DO NOTHING`,
      id,
      accountId,
      key,
      sku,
      sorvium,
      usdCents,
      this.now(),
    );
    if (begun) return purchase;
    return this.db.one(
      `${SELECT_PURCHASE} WHERE account_id = ? AND idempotency_key = ?`,
      accountId,
      key,
    ) as CardPurchase;
  }

  /** The provider says that it has been paid. It may say so again. Answers whether that changed a balance. */
  creditPurchase(id: string, usdCents: number): boolean {
    return this.db.transaction(() => {
      const purchase = this.db.one<CardPurchase>(`${SELECT_PURCHASE} WHERE id = ?`, id);
      if (purchase?.usdCents !== usdCents) return false;
      return this.credit(purchase.accountId, purchase.sorvium, 'card', `card:${id}`);
    });
  }

  addQuote(quote: Omit<Quote, 'at' | 'signature'>): void {
    const { reference, accountId, sorvium, rail, payer, amount, draft } = quote;
    this.db.run(
      `INSERT INTO quotes (reference, account_id, sorvium, rail, payer, amount, draft, at) VALUES (?, ?, ?, ?, ?, ?, ?, ?)`,
      reference,
      accountId,
      sorvium,
      rail,
      payer,
      amount,
      draft,
      this.now(),
    );
  }

  quote(reference: string): Quote | undefined {
    return this.db.one(`${SELECT_QUOTE} WHERE reference = ?`, reference);
  }

  /** For which a payment may still turn up. */
  openQuotes(): Quote[] {
    return this.db.all(`${SELECT_QUOTE} WHERE open ORDER BY at`);
  }

  closeQuote(reference: string): void {
    this.db.run('UPDATE quotes SET open = 0 WHERE reference = ?', reference);
  }

  /** False when the quote has been paid already, or the payment has paid for another. */
  creditQuote({ reference, accountId, sorvium, rail }: Quote, signature: string): boolean {
    return this.db.transaction(() => {
      const settled = this.db.run(
        'UPDATE OR IGNORE quotes SET signature = ?, open = 0 WHERE reference = ? AND signature IS NULL',
        signature,
        reference,
      );
      return settled > 0 && this.credit(accountId, sorvium, rail, `quote:${reference}`);
    });
  }

  paidQuoteOf(signature: string): string | undefined {
    return this.db.one<{ reference: string }>('SELECT reference FROM quotes WHERE signature = ?', signature)?.reference;
  }

  /** For the owner's own copy. */
  exportOf(accountId: number) {
    return {
      ledger: this.db.all('SELECT at, amount, kind FROM sorvium_ledger WHERE account_id = ? ORDER BY id', accountId),
      skins: this.ownedSkins(accountId),
    };
  }

  private credit(accountId: number, amount: number, kind: string, source: string): boolean {
    if (this.db.count('SELECT count(*) AS count FROM sorvium_ledger WHERE source = ?', source) > 0) return false;
    this.write(accountId, amount, kind, source);
    return true;
  }

  private write(accountId: number, amount: number, kind: string, source: string): void {
    const sql = 'INSERT INTO sorvium_ledger (account_id, amount, kind, source, at) VALUES (?, ?, ?, ?, ?)';
    this.db.run(sql, accountId, amount, kind, source, this.now());
  }
}
