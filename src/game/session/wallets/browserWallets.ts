// Wallets that the player has added to his browser. They announce themselves through the common registry.
import { base58 } from '@scure/base';
import { getWallets, type Wallets } from '@wallet-standard/app';
import {
  bytesOfBase64,
  bytesOfText,
  Listeners,
  NO_WALLET_MESSAGE,
  type WalletClient,
  type WalletState,
} from './walletClient';

type Wallet = ReturnType<Wallets['get']>[number];
type WalletAccount = Wallet['accounts'][number];

const SIGN_MESSAGE = 'solana:signMessage';
const SIGN_AND_SEND = 'solana:signAndSendTransaction';
const SOLANA_CHAIN = /^solana:/;

interface Features {
  'standard:connect'?: { connect(options?: { silent?: boolean }): Promise<{ accounts: readonly WalletAccount[] }> };
  'standard:disconnect'?: { disconnect(): Promise<void> };
  'standard:events'?: {
    on(event: 'change', listener: (change: { accounts?: readonly WalletAccount[] }) => void): () => void;
  };
  [SIGN_MESSAGE]?: {
    signMessage(input: {
      account: WalletAccount;
      message: Uint8Array;
    }): Promise<readonly { signedMessage: Uint8Array; signature: Uint8Array }[]>;
  };
  [SIGN_AND_SEND]?: {
    signAndSendTransaction(input: {
      account: WalletAccount;
      chain: string;
      transaction: Uint8Array;
      options: { preflightCommitment: 'confirmed' };
    }): Promise<readonly { signature: Uint8Array }[]>;
  };
}

const featuresOf = (wallet: Wallet): Features => wallet.features as Features;

const isOnSolana = ({ chains }: Pick<WalletAccount, 'chains'>): boolean =>
  chains.some((chain) => SOLANA_CHAIN.test(chain));

/** Some wallets name a chain for themselves alone, and none for their accounts. */
function signerAmong(accounts: readonly WalletAccount[]): WalletAccount | null {
  const signers = accounts.filter(({ features }) => features.includes(SIGN_MESSAGE));
  return signers.find(isOnSolana) ?? signers[0] ?? null;
}

const sameBytes = (a: Uint8Array, b: Uint8Array): boolean =>
  a.length === b.length && a.every((byte, i) => byte === b[i]);

export class BrowserWalletClient implements WalletClient {
  private account: WalletAccount | null = null;
  private stopListening: (() => void) | undefined;
  private readonly listeners = new Listeners<WalletState>();
  readonly onChange = this.listeners.add;

  constructor(private readonly wallet: Wallet) {}

  current(): WalletState {
    return { address: this.account?.address ?? null };
  }

  /** A silent one asks the player nothing: it finds only what he has allowed before. */
  async connect(silent = false): Promise<WalletState> {
    const answer = await featuresOf(this.wallet)['standard:connect']?.connect(silent ? { silent } : undefined);
    const account = signerAmong(answer?.accounts ?? []);
    if (!account) throw new Error('wallet did not authorize a Solana account with message signing');
    this.account = account;
    this.followWallet();
    return this.current();
  }

  async disconnect(): Promise<void> {
    this.stopListening?.();
    this.stopListening = undefined;
    this.account = null;
    await featuresOf(this.wallet)['standard:disconnect']?.disconnect();
  }

  async signMessageBase58(text: string): Promise<string> {
    const { account } = this;
    if (!account) throw new Error(NO_WALLET_MESSAGE);
    const message = bytesOfText(text);
    const [output] = (await featuresOf(this.wallet)[SIGN_MESSAGE]?.signMessage({ account, message })) ?? [];
    if (!(output?.signature instanceof Uint8Array)) throw new Error('wallet returned an invalid signature');
    if (!sameBytes(output.signedMessage, bytesOfText(text)))
      throw new Error('wallet modified the message before signing');
    return base58.encode(output.signature);
  }

  async signAndSendTransactionBase64(transaction: string): Promise<string> {
    const { account, wallet } = this;
    if (!account) throw new Error(NO_WALLET_MESSAGE);
    const chain = [...account.chains, ...wallet.chains].find((name) => SOLANA_CHAIN.test(name));
    if (!chain) throw new Error('wallet did not authorize a Solana chain');
    const feature = featuresOf(wallet)[SIGN_AND_SEND];
    if (!feature || !account.features.includes(SIGN_AND_SEND))
      throw new Error('wallet cannot sign and send transactions');
    const [output] = await feature.signAndSendTransaction({
      account,
      chain,
      transaction: bytesOfBase64(transaction),
      options: { preflightCommitment: 'confirmed' },
    });
    if (!(output?.signature instanceof Uint8Array)) throw new Error('wallet returned an invalid transaction signature');
    return base58.encode(output.signature);
  }

  /** The player may pick another account, or lock it, in the wallet itself. */
  private followWallet(): void {
    this.stopListening ??= featuresOf(this.wallet)['standard:events']?.on('change', ({ accounts }) => {
      if (!accounts) return;
      this.account = signerAmong(accounts);
      this.listeners.tell(this.current());
    });
  }
}

export interface BrowserWallet {
  id: string;
  name: string;
  icon: string;
  client: BrowserWalletClient;
}

const known = new Map<Wallet, BrowserWallet>();
const idOf = (name: string): string => `qel.browser.${name}`;

/** Those that could sign for an account here, in the order in which they came. */
export function browserWallets(): BrowserWallet[] {
  const usable = getWallets()
    .get()
    .filter((wallet) => SIGN_MESSAGE in wallet.features && isOnSolana(wallet));
  return usable.map((wallet) => {
    const found = known.get(wallet);
    if (found) return found;
    const namesakes = [...known.keys()].filter(({ name }) => name === wallet.name).length;
    const id = idOf(wallet.name) + (namesakes > 0 ? `.${namesakes + 1}` : '');
    const made = { id, name: wallet.name, icon: wallet.icon, client: new BrowserWalletClient(wallet) };
    known.set(wallet, made);
    return made;
  });
}

/** Some announce themselves only once the page stands. Answers what ends it. */
export function onBrowserWallet(listener: () => void): () => void {
  return getWallets().on('register', listener);
}
