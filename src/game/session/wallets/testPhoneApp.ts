// A wallet app as a phone has it: it holds keys, opens the sealed request that a link carries, and answers by another.
import { base58 } from '@scure/base';
import nacl from 'tweetnacl';
import { bytesOfText } from './walletClient';

export class TestPhoneApp {
  private readonly signing = nacl.sign.keyPair();
  private readonly box = nacl.box.keyPair();
  readonly publicKey = this.signing.publicKey;
  readonly address = base58.encode(this.publicKey);
  readonly requests: URL[] = [];
  /** The player's answer, when it is no: the code that the app sends back. */
  refusal: string | null = null;

  /** `send` puts a signed transaction on its chain. */
  constructor(private readonly send: (signed: Uint8Array) => Promise<unknown> = async () => {}) {}

  /** The address to which the app returns. */
  async answer(link: string): Promise<URL> {
    const request = new URL(link);
    this.requests.push(request);
    const { searchParams: asked } = request;
    const back = new URL(asked.get('redirect_link') ?? '');
    if (this.refusal) {
      back.searchParams.set('errorCode', this.refusal);
      return back;
    }
    const shared = nacl.box.before(base58.decode(asked.get('dapp_encryption_public_key') ?? ''), this.box.secretKey);
    const nonce = nacl.randomBytes(24);
    const content = bytesOfText(JSON.stringify(await this.contentFor(asked, shared)));
    back.searchParams.set('phantom_encryption_public_key', base58.encode(this.box.publicKey));
    back.searchParams.set('nonce', base58.encode(nonce));
    back.searchParams.set('data', base58.encode(nacl.box.after(content, nonce, shared)));
    return back;
  }

  private async contentFor(asked: URLSearchParams, shared: Uint8Array): Promise<object> {
    const sealed = asked.get('payload');
    if (!sealed) return { public_key: this.address, session: 'session' };
    const opened = nacl.box.open.after(base58.decode(sealed), base58.decode(asked.get('nonce') ?? ''), shared);
    if (!opened) throw new Error('The request was sealed for somebody else');
    const { message, transaction, session } = JSON.parse(new TextDecoder().decode(opened));
    if (session !== 'session') throw new Error('The request names no session');
    if (message)
      return { signature: base58.encode(nacl.sign.detached(base58.decode(message), this.signing.secretKey)) };
    // One signature, his own, before what it signs.
    const signed = base58.decode(transaction);
    const signature = nacl.sign.detached(signed.slice(65), this.signing.secretKey);
    signed.set(signature, 1);
    await this.send(signed);
    return { signature: base58.encode(signature) };
  }
}
