// A chain of our own, with test money. It takes the very transactions that a real one would, signed by whom they charge,
// but its block hashes are made up, so that no real network would ever accept one that was meant for it.
import { createHash } from 'node:crypto';
import { base58 } from '@scure/base';
import type { Asset, Chain, Transaction, Transfer } from '../money/outside';
import { SENDABLE_MS } from '../money/outside';
import { base58Bytes, isSignedBy } from '../money/signatures';
import type { Database } from '../store/database';

const FINAL_AFTER_MS = 2000;
const USD_PER_UNIT: Record<Asset, number> = { sol: 100, usdc: 1, qel: 0.01 };
/** What an address holds that nobody has heard of yet: 2 SOL, 100 USDC and 5,000 QEL. */
const FIRST_FUNDS: Record<Asset, bigint> = { sol: 2_000_000_000n, usdc: 100_000_000n, qel: 5_000_000_000n };

const digest = (text: string | Uint8Array): Buffer => createHash('sha256').update(text).digest();
/** Nobody has a key to it. */
const namedAddress = (name: string): string => base58.encode(digest(`Ostravel test chain: ${name}`));

/** Holds the time at which it was made, and cannot be made up by anybody who is merely mistaken. */
function blockhashAt(ms: number): string {
  const time = Buffer.alloc(8);
  time.writeBigUInt64BE(BigInt(ms));
  return base58.encode(Buffer.concat([time, digest(`Ostravel test block ${ms}`).subarray(0, 24)]));
}

function timeOfBlock(blockhash: string): number {
  const bytes = base58Bytes(blockhash, 32);
  const ms = bytes ? Number(Buffer.from(bytes).readBigUInt64BE()) : Number.NaN;
  return Number.isSafeInteger(ms) && blockhashAt(ms) === blockhash ? ms : Number.NaN;
}

type StoredTransfer = Omit<Transfer, 'amount'> & { amount: string };

export class ChainStandIn implements Chain {
  readonly mints = { usdc: namedAddress('USDC'), qel: namedAddress('QEL') };
  readonly treasury = namedAddress('treasury');

  constructor(
    private readonly db: Database,
    private readonly now: () => number,
  ) {}

  async usdPerUnit(asset: Asset): Promise<number | null> {
    return USD_PER_UNIT[asset];
  }

  async latestBlockhash(): Promise<string> {
    return blockhashAt(this.now());
  }

  async balanceOf(asset: Asset, owner: string): Promise<bigint> {
    const { accountOf } = await import('../money/transactions');
    return this.fundsIn(await accountOf(asset, owner, this.mints), asset);
  }

  async transactionsFor(reference: string): Promise<Transaction[]> {
    const rows = this.db.all<{ signature: string; transfers: string; at: number }>(
      `SELECT signature, transfers, at FROM stand_in_transactions
       WHERE signature IN (SELECT signature FROM stand_in_references WHERE reference = ?) ORDER BY at`,
      reference,
    );
    return rows.map(({ signature, transfers, at }) => ({
      signature,
      final: this.now() >= at + FINAL_AFTER_MS,
      transfers: (JSON.parse(transfers) as StoredTransfer[]).map((transfer) => ({
        ...transfer,
        amount: BigInt(transfer.amount),
      })),
    }));
  }

  /** Answers the signature by which it goes. Throws, with a sentence for whoever sent it. */
  async send(bytes: Uint8Array): Promise<string> {
    const { accountOf, readTransaction } = await import('../money/transactions');
    const { message, signatures, blockhash, transfers } = readTransaction(bytes);
    const age = this.now() - timeOfBlock(blockhash);
    if (!(age >= 0 && age <= SENDABLE_MS))
      throw new Error('The transaction has run out, or is meant for another chain.');
    for (const [signer, signature] of signatures)
      if (!signature || !isSignedBy(signer, message, signature)) throw new Error('A signature is missing or wrong.');
    const signers = signatures.map(([signer]) => signer);

    const moves: { asset: Asset; source: string; target: string; amount: bigint }[] = [];
    const stored: StoredTransfer[] = [];
    const holders = [this.treasury, ...signers];
    for (const { mint, authority, from, to, amount, references } of transfers) {
      const asset = mint === null ? 'sol' : mint === this.mints.usdc ? 'usdc' : mint === this.mints.qel ? 'qel' : null;
      if (!asset) throw new Error('Nobody knows that token here.');
      if (!signers.includes(authority) || (await accountOf(asset, authority, this.mints)) !== from)
        throw new Error('A signature is missing or wrong.');
      const accounts = await Promise.all(holders.map((holder) => accountOf(asset, holder, this.mints)));
      // A payment names where the money is kept. Whose that is we know of those who matter here.
      const receiver = holders[accounts.indexOf(to)] ?? to;
      moves.push({ asset, source: from, target: to, amount });
      stored.push({ asset, from: authority, to: receiver, amount: String(amount), references });
    }

    const signature = base58.encode(signatures[0][1] as Uint8Array);
    this.db.transaction(() => {
      const landed = this.db.run(
        `INSERT INTO stand_in_transactions (signature, message_hash, transfers, at) VALUES (?, ?, ?, ?)
         ON CONFLICT DO NOTHING`,
        signature,
        digest(message).toString('hex'),
        JSON.stringify(stored),
        this.now(),
      );
      if (landed === 0) {
        const isKnown = this.db.count(
          'SELECT count(*) AS count FROM stand_in_transactions WHERE signature = ?',
          signature,
        );
        if (!isKnown) throw new Error('The transaction has landed already.');
        return;
      }
      for (const { asset, source, target, amount } of moves) {
        const left = this.fundsIn(source, asset) - amount;
        if (left < 0n) throw new Error('The wallet holds too little for that.');
        this.setFunds(source, left);
        this.setFunds(target, this.fundsIn(target, asset) + amount);
      }
      for (const reference of new Set(stored.flatMap(({ references }) => references)))
        this.db.run('INSERT INTO stand_in_references (reference, signature) VALUES (?, ?)', reference, signature);
    });
    return signature;
  }

  private fundsIn(account: string, asset: Asset): bigint {
    const row = this.db.one<{ amount: string }>('SELECT amount FROM stand_in_funds WHERE address = ?', account);
    return row ? BigInt(row.amount) : FIRST_FUNDS[asset];
  }

  private setFunds(account: string, amount: bigint): void {
    this.db.run('INSERT OR REPLACE INTO stand_in_funds (address, amount) VALUES (?, ?)', account, String(amount));
  }
}
