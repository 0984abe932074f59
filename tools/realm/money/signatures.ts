import { ed25519 } from '@noble/curves/ed25519.js';
import { base58 } from '@scure/base';

/** Undefined for a text that is no base58 of so many bytes. */
export function base58Bytes(text: string, length: number): Uint8Array | undefined {
  // Decoding takes the square of a text's length.
  if (text.length > 2 * length) return undefined;
  try {
    const bytes = base58.decode(text);
    return bytes.length === length ? bytes : undefined;
  } catch {
    return undefined;
  }
}

export const isAddress = (text: string): boolean => base58Bytes(text, 32) !== undefined;

/** Strict: under the looser rules a made-up signature is good for some keys, whatever the message. */
export function isSignedBy(address: string, message: Uint8Array, signature: Uint8Array): boolean {
  const key = base58Bytes(address, 32);
  return key !== undefined && signature.length === 64 && ed25519.verify(signature, message, key, { zip215: false });
}
