// A card provider with test money. Like a real one it tells the realm of a payment itself, a moment later, and twice.
import { randomBytes } from 'node:crypto';
import { readFileSync } from 'node:fs';
import type { CardCheckout } from '../../../src/game/session/api/storeRecords';
import type { CardProvider } from '../money/outside';
import type { Database } from '../store/database';

const TOLD_AFTER_MS = 2000;
const PUBLISHABLE_KEY = 'stand-in';

/** For the page. */
export const cardScript = (): string => readFileSync(new URL('./cardCheckout.js', import.meta.url), 'utf8');

export class CardStandIn implements CardProvider {
  constructor(
    private readonly db: Database,
    private readonly now: () => number,
  ) {}

  checkout({ id, title, usdCents }: { id: string; title: string; usdCents: number }): CardCheckout {
    this.db.run(
      `INSERT INTO stand_in_checkouts (secret, purchase_id, title, usd_cents) VALUES (?, ?, ?, ?)
       ON CONFLICT (purchase_id) DO NOTHING`,
      randomBytes(24).toString('base64url'),
      id,
      title,
      usdCents,
    );
    const sql = 'SELECT secret FROM stand_in_checkouts WHERE purchase_id = ?';
    const clientSecret = this.db.one<{ secret: string }>(sql, id)?.secret ?? '';
    return { publishableKey: PUBLISHABLE_KEY, clientSecret };
  }

  show(secret: string): { title: string; usdCents: number } | undefined {
    return this.db.one('SELECT title, usd_cents AS usdCents FROM stand_in_checkouts WHERE secret = ?', secret);
  }

  pay(secret: string): void {
    this.db.run('UPDATE stand_in_checkouts SET paid_at = ? WHERE secret = ? AND paid_at IS NULL', this.now(), secret);
  }

  /** Each until it has been taken in: who is killed half way is told again. */
  tellPayments(tell: (purchaseId: string, usdCents: number) => void): void {
    const due = this.db.all<{ id: string; usdCents: number }>(
      `SELECT purchase_id AS id, usd_cents AS usdCents FROM stand_in_checkouts
       WHERE paid_at IS NOT NULL AND told = 0 AND paid_at <= ?`,
      this.now() - TOLD_AFTER_MS,
    );
    for (const { id, usdCents } of due) {
      tell(id, usdCents);
      tell(id, usdCents);
      this.db.run('UPDATE stand_in_checkouts SET told = 1 WHERE purchase_id = ?', id);
    }
  }
}
