// @vitest-environment happy-dom
import { base58, base64 } from '@scure/base';
import { getWallets, type Wallets } from '@wallet-standard/app';
import nacl from 'tweetnacl';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { takeWalletReturn } from '../../start/walletPages/walletReturn';
import { runDesktopWalletHandoff } from './desktopHandoff';
import { createExternalWalletClient } from './externalWallet';
import { walletLinkStatus } from './linkStatus';
import { createMobileWalletClient, phoneProviders } from './phoneWallet';
import { walletSupported } from './supported';
import { TestPhoneApp } from './testPhoneApp';
import * as layer from './wallet';
import { bytesOfText } from './walletClient';
import type { KitSettings, WalletKit } from './walletKit';

type Wallet = Parameters<Wallets['register']>[0];

beforeEach(() => localStorage.clear());
afterEach(() => vi.useRealTimers());

const page: layer.WalletPage = {
  platform: 'desktop-web',
  standalone: false,
  inNativeApp: false,
  nativePlugin: null,
  icons: { phantom: '', solflare: '', native: '', kit: '' },
  readBalance: async () => 7,
};

/** Holds its key and signs. `alter` is what it does to a text before, `chains` what its account names. */
function browserWallet(
  name: string,
  { alter = (bytes: Uint8Array) => bytes, maySend = true, chains = ['solana:mainnet'] } = {},
) {
  const keys = nacl.sign.keyPair();
  const signMessage = 'solana:signMessage';
  const signAndSend = 'solana:signAndSendTransaction';
  const account = {
    address: base58.encode(keys.publicKey),
    publicKey: keys.publicKey,
    chains,
    features: maySend ? [signMessage, signAndSend] : [signMessage],
  };
  const sign = (bytes: Uint8Array) => nacl.sign.detached(Uint8Array.from(bytes), keys.secretKey);
  const wallet = {
    version: '1.0.0',
    name,
    icon: 'data:image/png;base64,',
    chains: ['solana:mainnet'],
    accounts: [],
    features: {
      'standard:connect': { connect: async () => ({ accounts: [account] }) },
      [signMessage]: {
        async signMessage({ message }: { message: Uint8Array }) {
          const signedMessage = alter(message);
          return [{ signedMessage, signature: sign(signedMessage) }];
        },
      },
      [signAndSend]: {
        signAndSendTransaction: async ({ transaction }: { transaction: Uint8Array }) => [
          { signature: sign(transaction) },
        ],
      },
    },
  } as unknown as Wallet;
  return { wallet, keys, address: account.address };
}

it('connects a browser wallet, signs with its key, and catches one that alters the text', async () => {
  const honest = browserWallet('Honest', { chains: [] });
  const sly = browserWallet('Sly', { alter: (bytes) => Uint8Array.from([...bytes, 33]), maySend: false });
  const leave = getWallets().register(honest.wallet, sly.wallet);
  layer.joinWalletPage(page);
  await expect(layer.openWalletModal()).rejects.toSatisfy(layer.isWalletSelectionCancelled);
  await expect(layer.signMessageBase58('x')).rejects.toThrow('connect a wallet first');

  const heard: (string | null)[] = [];
  layer.onWalletChange(({ address }) => heard.push(address));
  layer.joinWalletPage({ ...page, picker: async (options) => options[0].id });
  await layer.openWalletModal();
  expect(layer.currentWallet()).toEqual({ address: honest.address, isConnected: true });
  expect(layer.availableWallets().map(({ name, connected }) => [name, connected])).toEqual([
    ['Honest', true],
    ['Sly', false],
  ]);
  const signature = base58.decode(await layer.signMessageBase58('Grüße'));
  expect(nacl.sign.detached.verify(bytesOfText('Grüße'), signature, honest.keys.publicKey)).toBe(true);
  const sent = base58.decode(await layer.signAndSendTransactionBase64(base64.encode(Uint8Array.of(1, 2, 3))));
  expect(nacl.sign.detached.verify(Uint8Array.of(1, 2, 3), sent, honest.keys.publicKey)).toBe(true);

  await layer.connectWallet(layer.availableWallets()[1].id);
  await expect(layer.signMessageBase58('x')).rejects.toThrow('wallet modified the message before signing');
  await expect(layer.signAndSendTransactionBase64('AQID')).rejects.toThrow('wallet cannot sign and send transactions');

  layer.joinWalletPage({ ...page, picker: async () => ({ action: 'disconnect' }) });
  await layer.openWalletModal();
  expect(heard).toEqual([honest.address, sly.address, null]);
  leave();
});

it('offers what a platform allows', () => {
  const kit = { projectId: 'test', name: 'Test', load: vi.fn() };
  const offered = (changes: Partial<layer.WalletPage>) => {
    layer.joinWalletPage({ ...page, kit, ...changes });
    return layer.availableWallets().map(({ id }) => id);
  };
  expect(offered({})).toEqual([layer.EXTERNAL_WALLET_ID]);
  expect(offered({ kit: undefined })).toEqual([]);
  expect(offered({ platform: 'phone-web' })).toEqual([
    'qel.phone.phantom',
    'qel.phone.solflare',
    layer.EXTERNAL_WALLET_ID,
  ]);
  expect(offered({ platform: 'phone-web', standalone: true })).toEqual([]);
  expect(offered({ inNativeApp: true })).toEqual([]);
});

it.each([
  [{ disabled: true }, false],
  [{}, true],
  [{ desktopApp: true, bridge: { walletConnectionSupported: async () => true } }, true],
  [{ desktopApp: true, bridge: { walletConnectionSupported: async () => Promise.reject(new Error('gone')) } }, false],
  [{ nativeApp: true, bridge: { solanaMobileCapabilities: async () => ({ device: 'other' }) } }, false],
])('says of %o whether wallets are offered: %s', async (given, expected) =>
  expect(await walletSupported({ disabled: false, nativeApp: false, desktopApp: false, ...given })).toBe(expected),
);

it.each([
  ['disabled', { enabled: false, linkedAddress: 'A' }, { action: 'none', balance: null }],
  ['unlinked', { linkedAddress: '' }, { action: 'connect', balance: null }],
  ['connected_unlinked', { connectedAddress: 'B' }, { action: 'verify', balance: 2, balanceVerified: false }],
  ['linked_disconnected', { linkedAddress: 'A' }, { action: 'reconnect', balance: 1 }],
  [
    'linked_connected',
    { linkedAddress: 'A', externalSignerAvailable: true },
    { action: 'manage', connectedAddress: 'A', balanceVerified: true },
  ],
  [
    'linked_connected',
    { linkedAddress: 'A', connectedAddress: 'A', linkedBalance: null },
    { action: 'manage', balance: 2, balanceVerified: true },
  ],
  ['mismatched', { linkedAddress: 'A', connectedAddress: 'B' }, { action: 'verify', balance: 1 }],
])('calls a wallet %s', (kind, facts, expected) => {
  const base = { enabled: true, linkedAddress: null, connectedAddress: null, linkedBalance: 1, connectedBalance: 2 };
  expect(walletLinkStatus({ ...base, ...facts })).toMatchObject({ kind, ...expected });
});

it('goes to a phone’s wallet app and back by sealed links', async () => {
  const app = new TestPhoneApp();
  const client = createMobileWalletClient('phantom', async ({ url }) => {
    expect(takeWalletReturn(await app.answer(url))).toBe(location.href);
  });
  await expect(client.signMessageBase58('x')).rejects.toThrow('connect a wallet first');
  expect(await client.connect()).toMatchObject({ address: app.address });
  const [link] = app.requests;
  expect(link.href.startsWith(`${phoneProviders.phantom.base}/connect?app_url=`)).toBe(true);
  expect([...link.searchParams.keys()]).toEqual(['app_url', 'dapp_encryption_public_key', 'redirect_link', 'cluster']);

  const signature = base58.decode(await client.signMessageBase58('geese'));
  expect(nacl.sign.detached.verify(bytesOfText('geese'), signature, app.publicKey)).toBe(true);
  await client.connect();
  expect(app.requests).toHaveLength(2);

  app.refusal = '4001';
  await expect(client.signAndSendTransactionBase64('AQID')).rejects.toMatchObject({
    name: 'WalletConnectionCancelled',
    message: 'wallet request was rejected',
  });
  app.refusal = '4100';
  await expect(client.signMessageBase58('x')).rejects.toMatchObject({ name: 'Error' });
  // Nothing but the connection is left behind.
  expect(Object.keys(localStorage)).toEqual(['qel.wallet.mobile.v1.session.phantom']);
});

it('lets nobody but a waiting request come back', () => {
  const back = (request: string) =>
    takeWalletReturn({ search: `?qel_wallet_request=${request}`, origin: location.origin });
  const pending = { returnUrl: location.href, createdAt: Date.now() };
  const store = (id: string, changes = {}) =>
    localStorage.setItem(`qel.wallet.mobile.v1.pending.${id}`, JSON.stringify({ ...pending, ...changes }));
  for (const id of ['a_b', 'a'.repeat(81), 'sound']) store(id);
  store('old', { createdAt: Date.now() - 6 * 60_000 });
  store('foreign', { returnUrl: 'https://elsewhere.example/' });
  expect(['a_b', 'a'.repeat(81), 'old', 'foreign', 'unknown', ''].map(back)).toEqual(Array(6).fill(null));
  expect(back('sound')).toBe(location.href);
});

/** A kit whose dialog the test holds. */
function testKit() {
  const listeners = { account: new Set<() => void>(), dialog: new Set<(open: boolean) => void>() };
  const state = { address: '', closed: 0, settings: null as KitSettings | null };
  const kit: WalletKit = {
    isConnected: () => state.address !== '',
    accounts: () => [{ namespace: 'solana', address: state.address }],
    networkId: () => 'solana:main',
    onAccount: (_, listener) => {
      listeners.account.add(listener);
      return () => listeners.account.delete(listener);
    },
    onNetwork: () => () => {},
    onDialog: (listener) => {
      listeners.dialog.add(listener);
      return () => listeners.dialog.delete(listener);
    },
    async open() {
      for (const listener of listeners.dialog) listener(true);
    },
    async disconnect() {
      state.address = '';
      state.closed++;
    },
    provider: () => undefined,
  };
  const change = (address: string) => {
    state.address = address;
    for (const listener of listeners.account) listener();
  };
  const closeDialog = () => {
    for (const listener of listeners.dialog) listener(false);
  };
  const make = async () => (settings: KitSettings) => {
    state.settings = settings;
    return kit;
  };
  return { state, change, closeDialog, make };
}

it('waits for the kit’s account, and no longer than its dialog or two minutes', async () => {
  await expect(createExternalWalletClient(undefined, undefined)).rejects.toThrow('is not configured');
  vi.useFakeTimers();
  const { state, change, closeDialog, make } = testKit();
  const client = await createExternalWalletClient('test', make);
  expect(state.settings?.metadata.url).toBe(location.origin);

  const cancelled = expect(client.connect()).rejects.toMatchObject({ name: 'WalletConnectionCancelled' });
  closeDialog();
  await cancelled;
  const late = expect(client.connect()).rejects.toThrow('wallet connection timed out');
  await vi.advanceTimersByTimeAsync(120_000);
  await late;
  expect(state.closed).toBe(2);

  const connected = client.connect();
  change('A');
  expect(await connected).toEqual({ address: 'A', chain: 'solana:main' });
  await expect(client.signMessageBase58('x')).rejects.toThrow('provider is unavailable');
});

it('hands a request to the browser, and asks at once when the shell brings the code', async () => {
  vi.useFakeTimers();
  const code = 'c'.repeat(43);
  const result = { kind: 'transaction', address: 'A', signature: 'S' } as const;
  const answers = [{ status: 'pending' }, { status: 'pending' }, { status: 'complete', result }] as const;
  const ask = vi.fn();
  for (const answer of answers) ask.mockResolvedValueOnce(answer);
  const api = (made = code) => ({
    createDesktopWalletHandoff: async () => ({ code: made, expiresInMs: 5000 }),
    desktopWalletHandoffResult: ask,
  });
  let push = (_: string): void => {};
  const bridge = {
    onWalletHandoffCode: (listener: typeof push) => {
      push = listener;
      return () => {};
    },
    takeWalletHandoffCode: async () => null,
    openWalletBrowser: async () => true,
  };
  const done = runDesktopWalletHandoff({ kind: 'link' }, api(), bridge);
  await vi.advanceTimersByTimeAsync(10);
  push('another');
  await vi.advanceTimersByTimeAsync(10);
  expect(ask).toHaveBeenCalledTimes(1);
  push(code);
  await vi.advanceTimersByTimeAsync(10);
  expect(ask).toHaveBeenCalledTimes(2);
  await vi.advanceTimersByTimeAsync(1000);
  expect(await done).toEqual(result);

  for (const wrong of ['c'.repeat(42), `${'c'.repeat(42)}+`])
    await expect(runDesktopWalletHandoff({ kind: 'link' }, api(wrong), bridge)).rejects.toThrow(
      'invalid wallet authorization',
    );
  ask.mockResolvedValueOnce({ status: 'missing' });
  await expect(runDesktopWalletHandoff({ kind: 'link' }, api(), bridge)).rejects.toThrow(
    'wallet authorization expired',
  );
  await expect(
    runDesktopWalletHandoff({ kind: 'link' }, api(), { openWalletBrowser: async () => false }),
  ).rejects.toThrow('could not open wallet authorization in the browser');
});
