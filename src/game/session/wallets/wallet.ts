// The page's one door to a wallet: four ways of reaching one behind one set of operations, and at most one in use at a
// time. It is fetched by who plays online, and says nothing to the player itself.
import { read, remove, write } from '../../settings/storage';
import { browserWallets, onBrowserWallet } from './browserWallets';
import { createExternalWalletClient, type ExternalWalletClient } from './externalWallet';
import { createNativeWalletState, type NativeWalletPlugin } from './nativeWallet';
import { createMobileWalletClient, type PhoneProvider, phoneProviders, type WalletOpener } from './phoneWallet';
import { offeredWallets, type PlatformKind } from './platform';
import { Listeners, NO_WALLET_MESSAGE, type WalletClient, WalletConnectionCancelled } from './walletClient';
import type { MakeKit } from './walletKit';

export interface WalletOption {
  id: string;
  name: string;
  /** An image's address. */
  icon: string;
  connected: boolean;
}

export interface WalletSnapshot {
  address: string | null;
  isConnected: boolean;
}

export type PickerContext = 'desktop' | 'standalone' | 'mobile';
/** Null: he chose nothing. */
export type WalletChoice = string | { action: 'disconnect' } | null;
export type WalletPicker = (
  options: readonly WalletOption[],
  selectedId: string | null,
  context: PickerContext,
) => Promise<WalletChoice>;

/** What the page lends to the layer. */
export interface WalletPage {
  platform: PlatformKind;
  standalone: boolean;
  inNativeApp: boolean;
  nativePlugin: NativeWalletPlugin | null;
  picker?: WalletPicker;
  openWalletApp?: WalletOpener;
  /** Absent where no kit is configured. */
  kit?: { projectId: string; name: string; load(): Promise<MakeKit> };
  icons: Record<PhoneProvider | 'native' | 'kit', string>;
  /** In whole tokens. `fresh` asks the chain anew. */
  readBalance(address: string, fresh: boolean): Promise<number | null>;
}

export const NATIVE_WALLET_ID = 'qel.native.solana-mobile';
export const EXTERNAL_WALLET_ID = 'qel.external-wallet';
/** Both are the page's to say. */
export let EXTERNAL_WALLET_NAME = '';
export let EXTERNAL_WALLET_ICON = '';

const phoneWalletId = (provider: PhoneProvider): string => `qel.phone.${provider}`;
const PHONE_PROVIDERS = Object.keys(phoneProviders) as PhoneProvider[];

interface Connection {
  id: string;
  client: WalletClient;
  address: string | null;
}

let page: WalletPage | undefined;
let active: Connection | null = null;
let kit: Promise<ExternalWalletClient> | undefined;
let nativeWallet: WalletClient | undefined;
const phoneWallets = new Map<PhoneProvider, WalletClient>();
const followed = new Set<WalletClient>();
const listeners = new Listeners<WalletSnapshot>();

export const onWalletChange = listeners.add;

export function joinWalletPage(joined: WalletPage): void {
  page = joined;
  EXTERNAL_WALLET_ICON = joined.icons.kit;
  EXTERNAL_WALLET_NAME = joined.kit?.name ?? '';
}

function pageOf(): WalletPage {
  if (!page) throw new Error('wallets are not set up');
  return page;
}

export function currentWallet(): WalletSnapshot {
  const address = active?.address ?? null;
  return { address, isConnected: address !== null };
}

export function isWalletSelectionCancelled(error: unknown): boolean {
  return error instanceof Error && error.name === 'WalletConnectionCancelled';
}

const isConnected = (id: string): boolean => active?.id === id && active.address !== null;
const isInstalledPhoneApp = ({ platform, standalone }: WalletPage): boolean => platform !== 'desktop-web' && standalone;

export function availableWallets(): WalletOption[] {
  const joined = pageOf();
  const option = (id: string, name: string, icon: string): WalletOption => ({
    id,
    name,
    icon,
    connected: isConnected(id),
  });
  if (joined.inNativeApp)
    return joined.nativePlugin ? [option(NATIVE_WALLET_ID, 'Solana Mobile', joined.icons.native)] : [];
  if (isInstalledPhoneApp(joined)) return [];

  const found = browserWallets();
  const offered = offeredWallets(
    joined.platform,
    found.map(({ name }) => name),
    joined.standalone,
  );
  const options = found.map(({ id, name, icon }) => option(id, name, icon));
  for (const provider of offered.providers)
    options.push(option(phoneWalletId(provider), phoneProviders[provider].name, joined.icons[provider]));
  if (joined.kit && (offered.kit || active?.id === EXTERNAL_WALLET_ID))
    options.push(option(EXTERNAL_WALLET_ID, EXTERNAL_WALLET_NAME, EXTERNAL_WALLET_ICON));
  return options;
}

/** One load serves all who ask meanwhile; a failed one is tried again. */
function loadKit(): Promise<ExternalWalletClient> {
  const { projectId, load } = pageOf().kit ?? {};
  kit ??= createExternalWalletClient(projectId, load).catch((error) => {
    kit = undefined;
    throw error;
  });
  return kit;
}

async function clientOf(id: string): Promise<WalletClient> {
  const joined = pageOf();
  if (id === NATIVE_WALLET_ID && joined.nativePlugin) {
    nativeWallet ??= createNativeWalletState(joined.nativePlugin);
    return nativeWallet;
  }
  const provider = PHONE_PROVIDERS.find((one) => phoneWalletId(one) === id);
  if (provider) {
    const client = phoneWallets.get(provider) ?? createMobileWalletClient(provider, joined.openWalletApp);
    phoneWallets.set(provider, client);
    return client;
  }
  if (id === EXTERNAL_WALLET_ID) return loadKit();
  const found = browserWallets().find((wallet) => wallet.id === id);
  if (!found) throw new Error('wallet is not available');
  return found.client;
}

/** Announces only what the page doesn't know yet. */
function setAddress(address: string | null): void {
  if (!active || active.address === address) return;
  active.address = address;
  listeners.tell(currentWallet());
}

function activate(id: string, client: WalletClient, address: string | null): WalletSnapshot {
  const before = currentWallet().address;
  const previous = active;
  active = { id, client, address };
  write('qel_wallet_choice', id);
  if (!followed.has(client)) {
    followed.add(client);
    client.onChange((state) => active?.client === client && setAddress(state.address));
  }
  if (previous && previous.client !== client) previous.client.disconnect().catch(() => {});
  if (before !== address) listeners.tell(currentWallet());
  return currentWallet();
}

export async function connectWallet(id: string): Promise<WalletSnapshot> {
  if (!pageOf().inNativeApp && isInstalledPhoneApp(pageOf()))
    throw new Error('wallet connections are unavailable in the installed mobile web app');
  const client = await clientOf(id);
  const { address } = await client.connect();
  return activate(id, client, address);
}

/** The page forgets the wallet before it asks it, so that it never shows one that is on its way out. */
export async function disconnectWallet(): Promise<void> {
  const ended = active;
  if (!ended) return;
  active = null;
  remove('qel_wallet_choice');
  if (ended.address) listeners.tell(currentWallet());
  await ended.client.disconnect();
}

function contextOf({ platform, standalone }: WalletPage): PickerContext {
  if (platform === 'desktop-web') return 'desktop';
  return standalone ? 'standalone' : 'mobile';
}

async function choose(options: readonly WalletOption[]): Promise<WalletChoice> {
  const joined = pageOf();
  const [only] = options;
  if (options.length === 1 && only.id === EXTERNAL_WALLET_ID && !only.connected) return only.id;
  if (!joined.picker) return options.length === 1 ? only.id : null;
  return joined.picker(options, active?.id ?? null, contextOf(joined));
}

export async function openWalletModal(): Promise<void> {
  const choice = await choose(availableWallets());
  if (choice === null) throw new WalletConnectionCancelled('no wallet was chosen');
  if (typeof choice === 'string') await connectWallet(choice);
  else await disconnectWallet();
}

function activeClient(): WalletClient {
  if (!active) throw new Error(NO_WALLET_MESSAGE);
  return active.client;
}

export async function signMessageBase58(message: string): Promise<string> {
  return activeClient().signMessageBase58(message);
}

export async function signAndSendTransactionBase64(transaction: string): Promise<string> {
  return activeClient().signAndSendTransactionBase64(transaction);
}

export async function fetchQelBalance(address: string, fresh = false): Promise<number | null> {
  return pageOf().readBalance(address, fresh);
}

/** What connected this browser the last time, if it still stands without a word to the player. */
async function restore(id: string): Promise<boolean> {
  const found = browserWallets().find((wallet) => wallet.id === id);
  if (!found && id.startsWith('qel.browser.')) return false;
  const client = found?.client ?? (await clientOf(id));
  const { address } = found ? await found.client.connect(true) : await client.current();
  if (address && !active) activate(id, client, address);
  return true;
}

/** Once the page listens for changes. */
export async function initWallet(): Promise<void> {
  const id = read('qel_wallet_choice');
  if (!id || isInstalledPhoneApp(pageOf())) return;
  try {
    if (await restore(id)) return;
    const stop = onBrowserWallet(() => {
      if (active) return stop();
      restore(id).then(
        (found) => found && stop(),
        () => stop(),
      );
    });
  } catch {
    // Locked, gone, or no longer allowed: he connects it again when he wants it.
  }
}
