// Wallets that hold keys and sign, in the place of a browser's extension and of an app on a phone.
import { base58 } from '@scure/base';
import type { BrowserContext, Page } from 'playwright-core';
import { TestPhoneApp } from '../../src/game/session/wallets/testPhoneApp';
import { TestWallet } from '../../tools/realm/money/testWallet';
import type { TestRealm } from '../../tools/realm/testRealm';

/**
 * Takes the realm first and the transaction later, so that both kinds of wallet below can share
 * it.
 */
const sendTo = (realm: TestRealm) => (transactionBase64: string) =>
  realm.client().call<{ signature: string }>('POST', 'stand-ins/chain/send', { transactionBase64 });

/**
 * Works in two halves: an object in the page speaks the wallet protocol, and a function outside
 * the page holds the key and signs. The mood is read anew at each request, so a test can change it
 * between two of them.
 */
export class ScriptedWallet extends TestWallet {
  /** How its player takes the next text that he is to sign. */
  mood: 'honest' | 'sly' | 'unwilling' = 'honest';

  /** From the next page load on it announces itself as extensions do. */
  async moveInto(target: Page | BrowserContext, realm: TestRealm): Promise<void> {
    const send = sendTo(realm);
    // Arguments and results cross between page and test as plain data, hence base64 on the way in
    // and lists of numbers on the way out. The name can be exposed only once on a target.
    await target.exposeFunction('scriptedWallet', async (kind: 'text' | 'payment', base64: string) => {
      // The error rejects the page's own call, as a player's refusal would.
      if (this.mood === 'unwilling') throw new Error('User rejected the request');
      if (kind === 'payment') {
        const { signature } = await send(this.signTransaction(base64));
        return { signature: [...base58.decode(signature)] };
      }
      const asked = [...Buffer.from(base64, 'base64')];
      // The sly one adds a byte and signs the longer text: asked for 3 bytes, he returns 4, with a
      // signature that fits those 4 and not the 3.
      const signedMessage = this.mood === 'sly' ? [...asked, 33] : asked;
      return { signedMessage, signature: [...base58.decode(this.sign(Uint8Array.from(signedMessage)))] };
    });
    // The script runs inside the page and sees nothing of this class, so the address is handed
    // over as its argument.
    await target.addInitScript((address) => {
      const features = ['solana:signMessage', 'solana:signAndSendTransaction'];
      const account = { address, publicKey: new Uint8Array(32), chains: ['solana:mainnet'], features };
      const ask = async (kind: string, bytes: Uint8Array) => {
        const base64 = btoa(String.fromCharCode(...bytes));
        const answer: Record<string, number[]> = await Reflect.get(window, 'scriptedWallet')(kind, base64);
        // The page expects byte arrays, and a list of results even for a single request.
        return [Object.fromEntries(Object.entries(answer).map(([name, list]) => [name, Uint8Array.from(list)]))];
      };
      const wallet = {
        version: '1.0.0',
        name: 'Scripted',
        icon: 'data:image/gif;base64,R0lGODlhAQABAAAAACwAAAAAAQABAAACAkQBADs=',
        chains: ['solana:mainnet'],
        accounts: [],
        features: {
          'standard:connect': { connect: async () => ({ accounts: [account] }) },
          'solana:signMessage': { signMessage: ({ message }: { message: Uint8Array }) => ask('text', message) },
          'solana:signAndSendTransaction': {
            signAndSendTransaction: ({ transaction }: { transaction: Uint8Array }) => ask('payment', transaction),
          },
        },
      };
      type Registry = { register(wallet: object): void };
      const announce = (registry: Registry) => registry.register(wallet);
      // Covers both orders of loading: a page already listening takes the wallet from this event,
      // and one that starts later gets it through the listener below, whose event brings the
      // registry along.
      window.dispatchEvent(new CustomEvent('wallet-standard:register-wallet', { detail: announce }));
      window.addEventListener('wallet-standard:app-ready', (event) => announce((event as CustomEvent).detail));
    }, this.address);
  }
}

/** Its links open no web page but the app, which returns by a link of its own. */
export async function phoneWithWalletApp(context: BrowserContext, realm: TestRealm): Promise<TestPhoneApp> {
  const send = sendTo(realm);
  const app = new TestPhoneApp((signed) => send(Buffer.from(signed).toString('base64')));
  // The request is answered here and does not reach the network. The app reads all it needs from
  // the address, and the small page sends the browser on to the app's return link, replacing
  // itself in the history.
  await context.route('https://phantom.app/**', async (route) => {
    const back = await app.answer(route.request().url());
    const body = `<script>location.replace(${JSON.stringify(back.href)})</script>`;
    await route.fulfill({ contentType: 'text/html', body });
  });
  return app;
}
