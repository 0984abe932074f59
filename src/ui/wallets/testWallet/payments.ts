// What a transaction would pay, so that whoever signs knows. Anything else than payments isn't signed.
import { type Address, getCompiledTransactionMessageDecoder } from '@solana/kit';

const SYSTEM_PROGRAM = '11111111111111111111111111111111';
const TOKEN_PROGRAM = 'TokenkegQfeZyiNwAJbNbGKPFXCWuBvf9Ss623VQ5DA';
const SYSTEM_TRANSFER = 2;
const TOKEN_TRANSFER_CHECKED = 12;
const SOL_DECIMALS = 9;

export interface Payment {
  /** Null for SOL. */
  mint: string | null;
  amount: bigint;
  decimals: number;
  /** A token's lies in an account of its own. */
  to: string;
}

export interface ReadPayments {
  signers: readonly Address[];
  payments: Payment[];
}

export function paymentsIn(message: Uint8Array): ReadPayments {
  const { staticAccounts, header, ...rest } = getCompiledTransactionMessageDecoder().decode(message);
  if (!('instructions' in rest)) throw new Error('The test wallet can read payments only.');
  const payments = rest.instructions.map(({ programAddressIndex, accountIndices = [], data }): Payment => {
    const program = staticAccounts[programAddressIndex];
    const bytes = Uint8Array.from(data ?? []);
    const view = new DataView(bytes.buffer);
    const account = (index: number): string => staticAccounts[accountIndices[index]] ?? '';
    if (program === SYSTEM_PROGRAM && bytes.length === 12 && view.getUint32(0, true) === SYSTEM_TRANSFER)
      return { mint: null, amount: view.getBigUint64(4, true), decimals: SOL_DECIMALS, to: account(1) };
    if (program === TOKEN_PROGRAM && bytes.length === 10 && bytes[0] === TOKEN_TRANSFER_CHECKED)
      return { mint: account(1), amount: view.getBigUint64(1, true), decimals: bytes[9], to: account(2) };
    throw new Error('The test wallet can read payments only.');
  });
  return { signers: staticAccounts.slice(0, header.numSignerAccounts), payments };
}
