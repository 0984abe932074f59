// Payments as the chain's own transactions. The library for them is large, so this is loaded with the first of them.
import {
  AccountRole,
  type Address,
  appendTransactionMessageInstruction,
  blockhash,
  compileTransaction,
  createNoopSigner,
  createTransactionMessage,
  decompileTransactionMessage,
  getBase64EncodedWireTransaction,
  getCompiledTransactionMessageDecoder,
  getTransactionDecoder,
  type Instruction,
  pipe,
  setTransactionMessageFeePayer,
  setTransactionMessageLifetimeUsingBlockhash,
} from '@solana/kit';
import { getTransferSolInstruction, parseTransferSolInstruction, SYSTEM_PROGRAM_ADDRESS } from '@solana-program/system';
import {
  findAssociatedTokenPda,
  getTransferCheckedInstruction,
  parseTransferCheckedInstruction,
  TOKEN_PROGRAM_ADDRESS,
} from '@solana-program/token';
import { RAIL_DECIMALS } from '../../../src/game/session/api/storeRecords';
import type { Chain, Transfer } from './outside';

/**
 * Writes payments as Solana transactions and reads them back. draftTransfer() builds an unsigned
 * one with a single transfer, with the references added as extra accounts behind those the
 * transfer itself uses; readTransaction() takes signed or unsigned bytes apart and finds the
 * references by that same position. The two must therefore agree on the order of accounts. For
 * tokens, the drafting side turns owners into token accounts through accountOf(), while the
 * reading side reports the token accounts as they stand.
 */
type Mints = Chain['mints'];

/** Where the chain keeps an owner's holding of one asset. */
export async function accountOf(asset: Transfer['asset'], owner: string, mints: Mints): Promise<string> {
  // SOL lies at the owner's address itself; a token lies in an account derived from the owner and
  // the mint.
  if (asset === 'sol') return owner;
  // Worked out from the three values alone, without asking the chain, so an address comes back
  // even if no such account has been opened.
  const [account] = await findAssociatedTokenPda({
    owner: owner as Address,
    mint: mints[asset] as Address,
    tokenProgram: TOKEN_PROGRAM_ADDRESS,
  });
  return account;
}

/** Unsigned, in base64. */
export async function draftTransfer(transfer: Transfer, mints: Mints, latestBlockhash: string): Promise<string> {
  const { asset, from, to, amount, references } = transfer;
  // Stands in the signer's place without a key, so the draft leaves with his signature still blank
  // for the wallet to fill in.
  const payer = createNoopSigner(from as Address);
  const [source, destination] = await Promise.all([accountOf(asset, from, mints), accountOf(asset, to, mints)]);
  // The checked form of the token transfer names mint and decimals as well, and the token program
  // refuses it if they don't fit the account.
  const instruction: Instruction =
    asset === 'sol'
      ? getTransferSolInstruction({ source: payer, destination: destination as Address, amount })
      : getTransferCheckedInstruction({
          source: source as Address,
          mint: mints[asset] as Address,
          destination: destination as Address,
          authority: payer,
          amount,
          decimals: RAIL_DECIMALS[asset],
        });
  // Neither written to nor signing: they are there to be found by, and take no part in the
  // transfer.
  const named = references.map((address) => ({ address: address as Address, role: AccountRole.READONLY }));
  // The block hash limits how long the draft can be sent. The block height beside it is asked for
  // by the type but isn't part of the compiled message, so 0 does no harm.
  const message = pipe(
    createTransactionMessage({ version: 0 }),
    (empty) => setTransactionMessageFeePayer(payer.address, empty),
    (paid) =>
      setTransactionMessageLifetimeUsingBlockhash(
        { blockhash: blockhash(latestBlockhash), lastValidBlockHeight: 0n },
        paid,
      ),
    (live) =>
      appendTransactionMessageInstruction(
        { ...instruction, accounts: [...(instruction.accounts ?? []), ...named] },
        live,
      ),
  );
  // The payer is the one signer, so the bytes are a count, 64 bytes of signature, then the message
  // from byte 65 on. TestWallet.signTransaction() relies on this layout.
  return getBase64EncodedWireTransaction(compileTransaction(message));
}

/**
 * To compare a token transfer read here with an owner's address, put the owner through accountOf()
 * first, as `from` and `to` aren't owners.
 */
export interface ReadTransaction {
  /** What was signed. */
  message: Uint8Array;
  /** By whom, in the order of the message. The first one's names the transaction. */
  signatures: [address: string, signature: Uint8Array | null][];
  blockhash: string;
  /** `from` and `to` are the accounts that hold the asset; `authority` is who must agree. */
  transfers: (Omit<Transfer, 'asset'> & { mint: string | null; authority: string })[];
}

/** Throws for bytes that are no transaction, or one that does anything else than pay. */
export function readTransaction(bytes: Uint8Array): ReadTransaction {
  const { messageBytes, signatures } = getTransactionDecoder().decode(bytes);
  const compiled = getCompiledTransactionMessageDecoder().decode(messageBytes);
  const instructions = decompileTransactionMessage(compiled).instructions as readonly FullInstruction[];
  // Every instruction goes through transferIn(), which throws at the first it doesn't know, so a
  // payment with something else beside it is rejected whole.
  return {
    message: Uint8Array.from(messageBytes),
    signatures: Object.entries(signatures),
    blockhash: 'lifetimeToken' in compiled ? compiled.lifetimeToken : '',
    transfers: instructions.map(transferIn),
  };
}

type FullInstruction = Required<Pick<Instruction, 'accounts' | 'data'>> & Instruction;
/**
 * The system program writes its instruction number in four bytes, lowest first, the token program
 * in one. The first byte of the data therefore serves for both.
 */
const SOL_TRANSFER = 2;
const TOKEN_TRANSFER_CHECKED = 12;

function transferIn(instruction: FullInstruction): ReadTransaction['transfers'][number] {
  const { programAddress, data, accounts } = instruction;
  // Whatever follows the accounts a transfer uses is a reference: with [source, destination, r]
  // and 2 used, [r] is left.
  const namedAfter = (used: number) => accounts.slice(used).map(({ address }) => String(address));
  if (programAddress === SYSTEM_PROGRAM_ADDRESS && data[0] === SOL_TRANSFER) {
    const { source, destination } = parseTransferSolInstruction(instruction).accounts;
    const { amount } = parseTransferSolInstruction(instruction).data;
    const from = String(source.address);
    const to = String(destination.address);
    // With SOL the holder is the account itself, so he is `from` and authority in one, and there
    // is no mint.
    return { mint: null, authority: from, from, to, amount, references: namedAfter(2) };
  }
  // Four accounts are used here, source, mint, destination and authority, so the references begin
  // at the fifth.
  if (programAddress === TOKEN_PROGRAM_ADDRESS && data[0] === TOKEN_TRANSFER_CHECKED) {
    const { source, mint, destination, authority } = parseTransferCheckedInstruction(instruction).accounts;
    const { amount } = parseTransferCheckedInstruction(instruction).data;
    return {
      mint: String(mint.address),
      authority: String(authority.address),
      from: String(source.address),
      to: String(destination.address),
      amount,
      references: namedAfter(4),
    };
  }
  // This also catches the token program's plain transfer, which names no mint and so wouldn't tell
  // which asset was paid.
  throw new Error('Only transfers are understood.');
}
