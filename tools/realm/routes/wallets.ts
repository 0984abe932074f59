// Whose wallet is whose. It is proved by a signature, which is free and moves nothing, on every realm alike.

import * as v from 'valibot';
import { refusals } from '../../../src/game/session/api/refusals';
import type { OpenedHandoff, TokenBalance } from '../../../src/game/session/api/storeRecords';
import { RAIL_DECIMALS } from '../../../src/game/session/api/storeRecords';
import { refreshHolding } from '../money/books';
import { base58Bytes, isAddress, isSignedBy } from '../money/signatures';
import { HANDOFF_MS } from '../store/wallets';
import { type Call, openRoute, Refusal, route, text, textOrNone } from './route';

const linkWords = (realm: string, username: string, address: string, nonce: string): string =>
  `Ostravel: link this wallet to your account.

Realm: ${realm}
Account: ${username}
Address: ${address}
Nonce: ${nonce}

Signing is free. It moves nothing and allows nothing else.`;

function soundAddress(typed: string): string {
  if (!isAddress(typed)) throw new Refusal(400, refusals.walletAddress);
  return typed;
}

function challenge({ store, settings }: Call, accountId: number, typed: string) {
  const address = soundAddress(typed);
  const { username } = store.accounts.byId(accountId) ?? { username: '' };
  const nonce = store.tokens.issue('walletLink', accountId, address);
  return { message: linkWords(settings.name, username, address, nonce), nonce };
}

interface SignedLink {
  address: string;
  signature: string;
  nonce: string;
}

/** The challenge must be this account's, for this address, and not yet used. */
function provesAddress({ store, settings }: Call, accountId: number, { address, signature, nonce }: SignedLink) {
  const asked = store.tokens.find('walletLink', nonce);
  if (asked?.accountId !== accountId || asked.subject !== address) return false;
  const { username } = store.accounts.byId(accountId) ?? { username: '' };
  const message = new TextEncoder().encode(linkWords(settings.name, username, address, nonce));
  const signed = base58Bytes(signature, 64);
  return signed !== undefined && isSignedBy(address, message, signed);
}

const signedLink = { address: text, signature: text, nonce: text };

export const walletRoutes = [
  route('GET wallet', null, async (call) => {
    await refreshHolding(call, call.account.id);
    return { pubkey: call.store.wallets.linkedTo(call.account.id) };
  }),

  route('GET wallet/balance', null, async ({ query, holdings }): Promise<TokenBalance> => {
    return { balance: await holdings.qelOf(soundAddress(query.address ?? ''), query.fresh === '1') };
  }),

  route('POST wallet/challenge', { address: text }, (call) => challenge(call, call.account.id, call.body.address)),

  route('POST wallet/link', signedLink, async (call) => {
    const { account, body, store, realms } = call;
    const isProved = provesAddress(call, account.id, body);
    // Right or wrong, it was good for one try. Another's is left alone.
    const { id, accountId } = store.tokens.find('walletLink', body.nonce) ?? {};
    if (id !== undefined && accountId === account.id) store.tokens.end(id);
    if (!isProved) throw new Refusal(400, refusals.walletSignature);
    if (!store.wallets.link(account.id, body.address)) throw new Refusal(409, refusals.walletTaken);
    realms.refreshAccount(account.id);
    await refreshHolding(call, account.id, true);
    return { pubkey: body.address };
  }),

  route('DELETE wallet', null, async (call) => {
    call.store.wallets.unlink(call.account.id);
    call.realms.refreshAccount(call.account.id);
    await refreshHolding(call, call.account.id);
  }),

  // The desktop app has no wallet, so it asks the browser. There the code stands for the account, but only to sign.

  route(
    'POST desktop-wallet/create',
    { kind: text, reference: v.optional(text), expectedAddress: textOrNone },
    ({ account, body, store }) => {
      const { kind, reference, expectedAddress } = body;
      const quote = kind === 'transaction' && reference ? store.sorvium.quote(reference) : undefined;
      const isPayment = quote?.accountId === account.id && quote.payer === expectedAddress;
      if (kind !== 'link' && !isPayment) throw new Refusal(400, refusals.invalidRequest);
      const code = store.wallets.handOff(account.id, isPayment ? quote.reference : null);
      return { code, expiresInMs: HANDOFF_MS };
    },
  ),

  route('POST desktop-wallet/result', { code: text }, ({ account, body, store }) => {
    const handoff = store.wallets.handoff(body.code);
    if (handoff?.accountId !== account.id) return { status: 'missing' };
    return handoff.result ? { status: 'complete', result: handoff.result } : { status: 'pending' };
  }),

  openRoute('POST desktop-wallet/open', { code: text }, ({ body, store }): OpenedHandoff => {
    const handoff = store.wallets.handoff(body.code);
    if (!handoff || handoff.result) return { status: 'missing' };
    const username = store.accounts.byId(handoff.accountId)?.username ?? '';
    const quote = handoff.reference === null ? undefined : store.sorvium.quote(handoff.reference);
    if (!quote) return { status: 'open', username, kind: 'link' };
    const { payer, sorvium, rail, amount, draft } = quote;
    return {
      status: 'open',
      username,
      kind: 'transaction',
      expectedAddress: payer,
      sorvium,
      rail,
      amountBase: amount,
      decimals: RAIL_DECIMALS[rail],
      transactionBase64: draft,
    };
  }),

  openRoute('POST desktop-wallet/challenge', { code: text, address: text }, (call) => {
    const handoff = call.store.wallets.handoff(call.body.code);
    if (!handoff || handoff.result || handoff.reference !== null) throw new Refusal(400, refusals.invalidLink);
    return challenge(call, handoff.accountId, call.body.address);
  }),

  openRoute('POST desktop-wallet/complete', { ...signedLink, nonce: textOrNone, code: text }, (call) => {
    const { code, address, signature, nonce } = call.body;
    const { wallets, sorvium } = call.store;
    const handoff = wallets.handoff(code);
    if (!handoff) throw new Refusal(400, refusals.invalidLink);
    const quote = handoff.reference === null ? undefined : sorvium.quote(handoff.reference);
    const isSound = quote
      ? quote.payer === address && base58Bytes(signature, 64) !== undefined
      : provesAddress(call, handoff.accountId, call.body);
    if (!isSound) throw new Refusal(400, refusals.walletSignature);
    const result = quote ? { kind: 'transaction', address, signature } : { kind: 'link', address, signature, nonce };
    if (!wallets.completeHandoff(code, result)) throw new Refusal(409, refusals.invalidLink);
  }),
];
