// The one shape behind which the layer keeps every kind of wallet.
import { base64 } from '@scure/base';

export interface WalletState {
  /** Base58; null while none is connected. */
  address: string | null;
}

export interface WalletClient {
  current(): WalletState | Promise<WalletState>;
  connect(): Promise<WalletState>;
  disconnect(): Promise<void>;
  /** Signs the text's UTF-8 bytes. Here and below the answer is a signature in base58. */
  signMessageBase58(message: string): Promise<string>;
  signAndSendTransactionBase64(transaction: string): Promise<string>;
  /** Answers what ends it. */
  onChange(listener: (state: WalletState) => void): () => void;
}

/** As the common list of chains calls it. */
export const SOLANA_MAINNET = 'solana:5eykt4UsFv8P8NJdTREpY1vzqKqZKvdp';
export const NO_WALLET_MESSAGE = 'connect a wallet first';

/** The player thought better of it: nothing to tell him. */
export class WalletConnectionCancelled extends Error {
  override readonly name = 'WalletConnectionCancelled';
}

export const bytesOfText = (text: string): Uint8Array => new TextEncoder().encode(text);
export const bytesOfBase64 = (text: string): Uint8Array => base64.decode(text);

export class Listeners<Value> {
  private readonly all = new Set<(value: Value) => void>();

  readonly add = (listener: (value: Value) => void): (() => void) => {
    this.all.add(listener);
    return () => this.all.delete(listener);
  };

  tell(value: Value): void {
    for (const listener of [...this.all]) listener(value);
  }
}
