// A wallet that holds a key and signs: what a player has in his browser.
import { ed25519 } from '@noble/curves/ed25519.js';
import { base58 } from '@scure/base';
import type { ApiClient } from '../../../src/game/session/api/apiClient';

export class TestWallet {
  private readonly secret = ed25519.utils.randomSecretKey();
  private readonly key = ed25519.getPublicKey(this.secret);
  readonly address = base58.encode(this.key);

  sign(message: string | Uint8Array): string {
    const bytes = typeof message === 'string' ? new TextEncoder().encode(message) : message;
    return base58.encode(ed25519.sign(bytes, this.secret));
  }

  /** For a transaction that only he has to sign: one count, one signature, then the message. */
  signTransaction(draftBase64: string): string {
    const bytes = Buffer.from(draftBase64, 'base64');
    bytes.set(ed25519.sign(Uint8Array.from(bytes.subarray(65)), this.secret), 1);
    return bytes.toString('base64');
  }
}

export async function linkWallet(api: ApiClient, wallet: TestWallet): Promise<{ pubkey: string }> {
  const { message, nonce } = await api.walletLinkChallenge(wallet.address);
  return api.linkWallet(wallet.address, wallet.sign(message), nonce);
}
