// What the page last told of the player's wallet, for the HUD's views of it. It knows no wallet, so a view may import it
// without fetching any.
import { type WalletLinkStatus, walletLinkStatus } from './linkStatus';

export interface HudWalletSnapshot {
  enabled: boolean;
  /** In whole tokens. */
  balance: number | null;
  balanceVerified: boolean;
  linkedAddress: string | null;
  connectedAddress: string | null;
  externalSignerAvailable: boolean;
}

export const NO_WALLET: HudWalletSnapshot = {
  enabled: false,
  balance: null,
  balanceVerified: false,
  linkedAddress: null,
  connectedAddress: null,
  externalSignerAvailable: false,
};

class HudWallet {
  private snapshot = NO_WALLET;
  private readonly listeners = new Set<() => void>();
  /** Put here by whoever links wallets. */
  action: () => void = () => {};
  /** Also put here by them: reads the balance anew, for tokens may come from anywhere. */
  refresh: () => void = () => {};

  get current(): HudWalletSnapshot {
    return this.snapshot;
  }
  get balance(): number | null {
    return this.snapshot.balance;
  }
  get balanceVerified(): boolean {
    return this.snapshot.balanceVerified;
  }

  status(): WalletLinkStatus {
    const { balance, balanceVerified } = this.snapshot;
    const balances = { linkedBalance: balance, connectedBalance: balance };
    return { ...walletLinkStatus({ ...this.snapshot, ...balances }), balance, balanceVerified };
  }

  /** What a click on a wallet view does: connect, verify or manage, as things stand. */
  act(): void {
    this.action();
  }

  onChange(listener: () => void): () => void {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  }

  publish(snapshot: HudWalletSnapshot): void {
    if (JSON.stringify(snapshot) === JSON.stringify(this.snapshot)) return;
    this.snapshot = snapshot;
    for (const listener of this.listeners) listener();
  }
}

export const hudWallet = new HudWallet();
