// Everything that a player might try for Sorvium or skins that he hasn't paid for. All of it is refused, and changes nothing.
import { randomBytes } from 'node:crypto';
import { base58 } from '@scure/base';
import { expect, it, onTestFinished } from 'vitest';
import type { ApiClient } from '../../../src/game/session/api/apiClient';
import { refusals } from '../../../src/game/session/api/refusals';
import type { NativeQuote } from '../../../src/game/session/api/storeRecords';
import { allRoutes } from '../routes/router';
import { type TestCharacter, testRealm } from '../testRealm';
import { layTable } from '../wire/testClients';
import type { Transfer } from './outside';
import { linkWallet, TestWallet } from './testWallet';
import { draftTransfer } from './transactions';

it('refuses each of these, and the books are as they were', async () => {
  const realm = await testRealm({ standIns: true });
  onTestFinished(() => realm.stop());
  const { chain } = realm.running.money ?? {};
  if (!chain) throw new Error('There is no chain');
  const clientOf = ({ token }: TestCharacter): ApiClient => Object.assign(realm.client(), { token });
  const [rogue, victim] = ['Rogue', 'Victim'].map((name) => clientOf(realm.addCharacter(name)));
  const [wallet, theirs] = [new TestWallet(), new TestWallet()];
  const post = (path: string, body: object, api = rogue): Promise<unknown> => api.call('POST', path, body);
  const quote = (api = rogue, payer = wallet) =>
    post('sorvium/native/quote', { rail: 'sol', sku: 'sorvium_500', payer: payer.address }, api) as Promise<
      Required<NativeQuote>
    >;
  const confirm = (reference: string, signature: string) => post('sorvium/native/confirm', { reference, signature });
  const send = async (draft: string, by = wallet) => {
    const body = { transactionBase64: by.signTransaction(draft) };
    return ((await post('stand-ins/chain/send', body)) as { signature: string }).signature;
  };

  // What he has honestly: one pack, a linked wallet, and today's spin.
  await linkWallet(victim, theirs);
  const paid = await quote();
  const used = await send(paid.transactionBase64);
  realm.advance(2000);
  expect(await confirm(paid.reference, used)).toMatchObject({ settled: true });
  await linkWallet(rogue, wallet);
  await post('daily-rewards/spin', {});
  const victims = await quote(victim, theirs);
  const victimsSignature = await send(victims.transactionBase64, theirs);
  realm.advance(2000);
  await realm.running.beat();
  const { code: victimsHandoff } = await victim.createDesktopWalletHandoff({ kind: 'link' });

  const { db } = realm.store;
  const books = () =>
    ['sorvium_ledger', 'owned_skins', 'wallets', 'reward_events', 'identities'].map((table) =>
      db.all(`SELECT * FROM ${table}`),
    );
  const before = books();

  /** Pays for a new quote with something else than it asks for, and says that this was it. */
  const payWrongly = async (changes: Partial<Transfer>) => {
    const { reference } = await quote();
    const owed = { asset: 'sol', from: wallet.address, to: chain.treasury, amount: 49_900_000n } as const;
    const transfer: Transfer = { ...owed, references: [reference], ...changes };
    const signature = await send(await draftTransfer(transfer, chain.mints, await chain.latestBlockhash()));
    realm.advance(2000);
    await realm.running.beat();
    return confirm(reference, signature);
  };
  const skin = (itemId: string, costSorvium: number, kind = 'skin') =>
    post('sorvium/spend', { itemId, kind, costSorvium });
  const link = async (sign: (message: string) => string, address = wallet.address, asks = rogue) => {
    const { message, nonce } = await asks.walletLinkChallenge(address);
    return rogue.linkWallet(address, sign(message), nonce);
  };
  // For this key a made-up signature is good under looser rules, whatever the message.
  const weakKey = new Uint8Array(32).fill(1, 0, 1);
  const weakSignature = base58.encode(new Uint8Array(64).fill(1, 0, 1));
  const usedNonce = await rogue.walletLinkChallenge(wallet.address);
  await expect(rogue.linkWallet(wallet.address, '1', usedNonce.nonce)).rejects.toThrow(refusals.walletSignature);
  const state = new URL((await rogue.githubStart()).url, realm.url).searchParams.get('state');
  const callback = `auth/github/callback?state=${state}&name=Somebody`;
  expect((await fetch(`${realm.url}/api/${callback}`)).status).toBe(200);

  const cheats: Record<string, [attempt: () => Promise<unknown>, answer: object | string]> = {
    'a lower price': [() => skin('guildmark_dirk', 1), { granted: false, reason: 'price_changed', costSorvium: 200 }],
    'a price below 0': [() => skin('guildmark_dirk', -200), { granted: false, reason: 'price_changed' }],
    'more than he has': [() => skin('cinderbrand', 600), { granted: false, reason: 'insufficient_balance' }],
    'an unknown skin': [() => skin('excalibur', 0), { granted: false, reason: 'unknown_item' }],
    'a skin that every record has': [() => skin('constructor', 0), { granted: false, reason: 'unknown_item' }],
    "another's quote": [
      () => confirm(victims.reference, victimsSignature),
      { ok: false, settled: false, reason: 'unknown_quote' },
    ],
    'a used signature': [async () => confirm((await quote()).reference, used), { ok: false, reason: 'signature_used' }],
    'too little': [() => payWrongly({ amount: 49_899_999n }), { ok: false, reason: 'payment_mismatch' }],
    'another asset': [
      () => payWrongly({ asset: 'usdc', amount: 49_900_000n }),
      { ok: false, reason: 'payment_mismatch' },
    ],
    'a payment to himself': [() => payWrongly({ to: wallet.address }), { ok: false, reason: 'payment_mismatch' }],
    "another's payment": [
      async () => {
        const { transactionBase64 } = await quote(rogue, theirs);
        return send(transactionBase64);
      },
      'A signature is missing or wrong.',
    ],
    "another's hand-off": [() => post('desktop-wallet/result', { code: victimsHandoff }), { status: 'missing' }],
    "a hand-off of another's quote": [
      () =>
        post('desktop-wallet/create', {
          kind: 'transaction',
          reference: victims.reference,
          expectedAddress: theirs.address,
        }),
      refusals.invalidRequest,
    ],
    'a used nonce': [
      () => rogue.linkWallet(wallet.address, wallet.sign(usedNonce.message), usedNonce.nonce),
      refusals.walletSignature,
    ],
    "another's nonce": [
      () => link((message) => wallet.sign(message), wallet.address, victim),
      refusals.walletSignature,
    ],
    'another message': [() => link((message) => wallet.sign(`${message} `)), refusals.walletSignature],
    'a weak key': [() => link(() => weakSignature, base58.encode(weakKey)), refusals.walletSignature],
    'an address that is linked elsewhere': [
      () => link((message) => theirs.sign(message), theirs.address),
      refusals.walletTaken,
    ],
    'a used state': [() => rogue.call('GET', callback), refusals.invalidLink],
    'a made-up code': [() => post('github/link', { code: randomBytes(32).toString('hex') }), refusals.invalidLink],
    'a second spin': [() => post('daily-rewards/spin', {}), refusals.spinUsed],
  };
  for (const [name, [attempt, answer]] of Object.entries(cheats)) {
    if (typeof answer === 'string') await expect(attempt(), name).rejects.toThrow(answer);
    else expect(await attempt(), name).toMatchObject(answer);
    expect(books(), name).toEqual(before);
  }
});

it('has none of the routes without stand-ins, and no daily rewards', async () => {
  const realm = await testRealm();
  onTestFinished(() => realm.stop());
  const { token } = realm.addCharacter('Plain');
  const api = Object.assign(realm.client(), { token });
  const always = new Set(allRoutes({ standIns: false }).map(({ method, path }) => `${method} ${path}`));
  const withStandIns = allRoutes({ standIns: true }).filter(({ method, path }) => !always.has(`${method} ${path}`));
  expect(withStandIns.length).toBeGreaterThan(30);
  for (const { method, path } of withStandIns)
    await expect(api.call(method, path, method === 'GET' ? undefined : {}), path).rejects.toMatchObject({
      status: 404,
    });
  expect(await api.call('GET', 'daily-rewards')).toMatchObject({ enabled: false });
  await expect(api.call('POST', 'daily-rewards/spin', {})).rejects.toMatchObject({ status: 404 });

  // A wallet can be linked all the same; what it holds nobody knows.
  const wallet = new TestWallet();
  await linkWallet(api, wallet);
  expect(await api.call('GET', `wallet/balance?address=${wallet.address}`)).toEqual({ balance: null });
});

it('gives a bought skin to all of the account at once, and lets nobody wear another', async () => {
  const table = await layTable({ standIns: true });
  const { realm } = table;
  const buyer = await table.join('Buyer');
  const watcher = await table.join('Watcher');
  const twin = table.open(realm.addCharacter('Twin', 'warrior', undefined, buyer.accountId));
  await table.step();
  const wear = (who: typeof buyer) => who.session.changeWeaponSkin('guildmark_arming_sword', 'sword');
  const seen = () => watcher.session.entities.get(buyer.session.playerId)?.weaponSkinId;

  wear(buyer);
  await table.step(2);
  expect(table.unitOf(buyer).weaponSkinId).toBeNull();

  realm.store.db.run(
    "INSERT INTO sorvium_ledger (account_id, amount, kind, source, at) VALUES (?, 500, 'gift', 'gift', 0)",
    buyer.accountId,
  );
  const api = Object.assign(realm.client(), { token: buyer.token });
  const wish = { itemId: 'guildmark_arming_sword', kind: 'skin', costSorvium: 200 };
  expect(await api.call('POST', 'sorvium/spend', wish)).toEqual({ granted: true, balance: 300 });
  await table.step();
  for (const { session } of [buyer, twin])
    expect(session.accountCosmetics.weaponSkinIds).toEqual(['guildmark_arming_sword']);
  wear(buyer);
  await table.step(2);
  expect(seen()).toBe('guildmark_arming_sword');
});
