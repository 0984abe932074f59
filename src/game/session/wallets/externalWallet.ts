// The client of a wallet-connection kit: wallets that are neither in this browser nor reached by a phone's links.
import { base58 } from '@scure/base';
import { packagedOrigin } from '../../settings/siteOrigin';
import {
  bytesOfBase64,
  bytesOfText,
  Listeners,
  NO_WALLET_MESSAGE,
  SOLANA_MAINNET,
  type WalletClient,
  WalletConnectionCancelled,
} from './walletClient';
import type { KitSettings, KitTransaction, KitView, MakeKit, WalletKit } from './walletKit';

const NAMESPACE = 'solana';
const CONNECT_TIMEOUT_MS = 120_000;
const FEATURED_WALLETS: string[] = (import.meta.env?.VITE_FEATURED_WALLETS ?? '').split(',').filter(Boolean);

export interface KitWalletState {
  address: string | null;
  chain: string | null;
}

export interface ExternalWalletClient extends WalletClient {
  current(): KitWalletState;
  connect(): Promise<KitWalletState>;
  /** Reads the kit anew. */
  refresh(): KitWalletState;
}

const isAppPage = (): boolean => !/^https?:$/.test(location.protocol);

function settingsFor(projectId: string): KitSettings {
  const app = isAppPage();
  const url = (app ? packagedOrigin : location.origin).replace(/\/+$/, '');
  return {
    projectId,
    network: SOLANA_MAINNET,
    metadata: {
      name: 'Ostravel',
      description: 'Connect a Solana wallet to Ostravel',
      url,
      icons: [`${url}/icon-512.png`],
      termsUrl: `${url}/terms`,
      privacyUrl: `${url}/privacy`,
    },
    featuredWalletIds: FEATURED_WALLETS,
    themeMode: 'dark',
    fullScreenOnPhones: true,
    preferUniversalLinks: true,
    allWallets: app ? 'hide' : 'show',
    enableWalletGuide: !app,
    features: { analytics: false, email: false, socials: false, swaps: false, onramp: false },
  };
}

/** The signatures come first, their number before them. The message's first byte tells its version. */
export function kitTransaction(base64: string): KitTransaction {
  const bytes = bytesOfBase64(base64);
  const message = bytes.subarray(1 + bytes[0] * 64);
  if (bytes[0] > 127 || message.length === 0) throw new Error('the transaction cannot be read');
  return { version: message[0] & 0x80 ? message[0] & 0x7f : 'legacy', message, bytes };
}

function stateIn(kit: WalletKit): KitWalletState {
  const account =
    kit.isConnected() && kit.accounts().find(({ namespace, address }) => namespace === NAMESPACE && address);
  const chain = kit.networkId();
  return account && chain?.startsWith(`${NAMESPACE}:`)
    ? { address: account.address, chain }
    : { address: null, chain: null };
}

export async function createExternalWalletClient(
  projectId: string | undefined,
  load: (() => Promise<MakeKit>) | undefined,
): Promise<ExternalWalletClient> {
  if (!projectId || !load) throw new Error('external wallet connection is not configured');
  const makeKit = await load();
  const kit = await makeKit(settingsFor(projectId));

  const listeners = new Listeners<KitWalletState>();
  let state = stateIn(kit);
  const refresh = (): KitWalletState => {
    const now = stateIn(kit);
    if (now.address !== state.address || now.chain !== state.chain) {
      state = now;
      listeners.tell(state);
    }
    return state;
  };
  kit.onAccount(NAMESPACE, refresh);
  kit.onNetwork(refresh);

  /** The first of an account, a closed dialog and the end of patience. */
  function awaitAccount(view: KitView): Promise<KitWalletState> {
    return new Promise((resolve, reject) => {
      let wasOpen = false;
      const settle = (act: () => void) => {
        clearTimeout(timer);
        stopAccounts();
        stopDialog();
        act();
      };
      const timer = setTimeout(
        () => settle(() => reject(new Error('wallet connection timed out'))),
        CONNECT_TIMEOUT_MS,
      );
      const stopAccounts = kit.onAccount(NAMESPACE, () => {
        const now = refresh();
        if (now.address && now.chain) settle(() => resolve(now));
      });
      const stopDialog = kit.onDialog((open) => {
        if (wasOpen && !open && !refresh().address)
          settle(() => reject(new WalletConnectionCancelled('wallet connection cancelled')));
        wasOpen ||= open;
      });
      kit.open({ view, namespace: NAMESPACE }).catch((error) => settle(() => reject(error)));
    });
  }

  function provider() {
    if (!state.address) throw new Error(NO_WALLET_MESSAGE);
    const found = kit.provider(NAMESPACE);
    if (!found) throw new Error('connected Solana wallet provider is unavailable');
    return found;
  }

  return {
    current: () => state,
    refresh,
    async connect() {
      const now = refresh();
      if (now.address && now.chain) return now;
      try {
        return await awaitAccount(isAppPage() ? 'pairing' : 'connect');
      } catch (error) {
        await kit.disconnect(NAMESPACE).catch(() => {});
        throw error;
      }
    },
    async disconnect() {
      await kit.disconnect(NAMESPACE);
      state = { address: null, chain: null };
      listeners.tell(state);
    },
    async signMessageBase58(text) {
      const signature: unknown = await provider().signMessage(bytesOfText(text));
      if (!(signature instanceof Uint8Array) || signature.length === 0)
        throw new Error('wallet message signing returned an invalid signature');
      return base58.encode(signature);
    },
    async signAndSendTransactionBase64(transaction) {
      const options = { preflightCommitment: 'confirmed' } as const;
      const signature: unknown = await provider().signAndSendTransaction(kitTransaction(transaction), options);
      if (typeof signature !== 'string' || !signature)
        throw new Error('wallet transaction signing returned an invalid signature');
      return signature;
    },
    onChange: listeners.add,
  };
}
