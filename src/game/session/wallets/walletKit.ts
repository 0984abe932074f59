// What the client below needs of a kit that pairs with wallet apps in a dialog of its own. The test wallet is one.

export interface KitAccount {
  /** The family of chains, such as `solana`. */
  namespace: string;
  address: string;
}

export interface KitProvider {
  signMessage(message: Uint8Array): Promise<Uint8Array>;
  signAndSendTransaction(transaction: KitTransaction, options: { preflightCommitment: 'confirmed' }): Promise<string>;
}

export interface KitTransaction {
  version: 'legacy' | number;
  /** What is signed. */
  message: Uint8Array;
  /** The whole, with room for its signatures. */
  bytes: Uint8Array;
}

export interface KitSettings {
  projectId: string;
  /** The only one, so there is nothing to switch to. */
  network: string;
  metadata: {
    name: string;
    description: string;
    url: string;
    icons: string[];
    termsUrl: string;
    privacyUrl: string;
  };
  featuredWalletIds: readonly string[];
  themeMode: 'dark';
  fullScreenOnPhones: true;
  preferUniversalLinks: true;
  allWallets: 'show' | 'hide';
  enableWalletGuide: boolean;
  features: Record<'analytics' | 'email' | 'socials' | 'swaps' | 'onramp', false>;
}

/** `pairing` is a code to scan and nothing else. */
export type KitView = 'connect' | 'pairing';

type Unsubscribe = () => void;

export interface WalletKit {
  isConnected(): boolean;
  accounts(): readonly KitAccount[];
  /** Such as `solana:…`. */
  networkId(): string | undefined;
  onAccount(namespace: string, listener: () => void): Unsubscribe;
  onNetwork(listener: () => void): Unsubscribe;
  onDialog(listener: (open: boolean) => void): Unsubscribe;
  open(options: { view: KitView; namespace: string }): Promise<void>;
  disconnect(namespace: string): Promise<void>;
  provider(namespace: string): KitProvider | undefined;
}

export type MakeKit = (settings: KitSettings) => WalletKit | Promise<WalletKit>;
