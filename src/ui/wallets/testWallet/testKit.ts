// A wallet for realms that play the chain: its keys are real and sign for real, but nothing on its chain is worth anything.
import '../../../game/language/en/wallets';
import { base58, base64 } from '@scure/base';
import nacl from 'tweetnacl';
import { translate } from '../../../game/language/translate';
import { WalletConnectionCancelled } from '../../../game/session/wallets/walletClient';
import type { KitAccount, KitTransaction, MakeKit, WalletKit } from '../../../game/session/wallets/walletKit';
import { readJson, writeJson } from '../../../game/settings/storage';
import { makeElement } from '../../kit/elements';
import { formatBaseAmount } from '../amounts';
import { openWalletDialog } from '../walletDialog';

const NAMESPACE = 'solana';
const SIGNATURE_BYTES = 64;

interface Purse {
  /** Base58, the last one made first. */
  secretKeys: string[];
  /** The address that is paired with the page. */
  connected: string | null;
}

export interface TestChain {
  /** Of the game's token. */
  tokenMint: string | null;
  /** Answers the transaction's signature. */
  send(transactionBase64: string): Promise<string>;
}

function readPurse(): Purse {
  const { secretKeys, connected } = (readJson('qel_test_wallet') ?? {}) as Partial<Purse>;
  const keys = Array.isArray(secretKeys) ? secretKeys.filter((key) => typeof key === 'string') : [];
  return { secretKeys: keys, connected: typeof connected === 'string' ? connected : null };
}

/** The second half of a secret key is the public one. */
const addressOf = (secretKey: string): string => base58.encode(base58.decode(secretKey).subarray(32));
const short = (address: string): string => `${address.slice(0, 4)}…${address.slice(-4)}`;

function choiceButton(text: string, className: string, choose: () => void): HTMLButtonElement {
  const button = makeElement('button', { type: 'button', class: `btn ${className}` }, text);
  button.addEventListener('click', choose);
  return button;
}

/** Answers the key he picks or has made; null when he closes the dialog. */
function askForKey(secretKeys: readonly string[]): Promise<string | null> {
  return new Promise((resolve) => {
    const answer = (key: string | null): void => {
      dialog.close();
      resolve(key);
    };
    const known = secretKeys.map((key) =>
      choiceButton(translate('wallet.test.use', { address: short(addressOf(key)) }), 'test-wallet-use', () =>
        answer(key),
      ),
    );
    const make = choiceButton(
      translate('wallet.test.make'),
      `test-wallet-make${known.length > 0 ? '' : ' btn-primary'}`,
      () => answer(base58.encode(nacl.sign.keyPair().secretKey)),
    );
    known[0]?.classList.add('btn-primary');
    const dialog = openWalletDialog({
      titleId: 'test-wallet-title',
      title: translate('wallet.test.name'),
      describedBy: ['test-wallet-intro'],
      content: [
        makeElement('p', { id: 'test-wallet-intro', class: 'wallet-picker-help' }, translate('wallet.test.intro')),
        makeElement('p', { class: 'test-wallet-note' }, translate('wallet.test.note')),
        makeElement('div', { class: 'test-wallet-actions' }, ...known, make),
      ],
      onDismiss: () => answer(null),
    });
    dialog.handle.focusFirst('.test-wallet-actions .btn');
  });
}

/** Rejects when he says no. */
function askToSign(address: string, question: string, details: Node[], yes: string): Promise<void> {
  return new Promise((resolve, reject) => {
    const decline = (): void => {
      dialog.close();
      reject(new WalletConnectionCancelled(translate('wallet.test.declined')));
    };
    const sign = (): void => {
      dialog.close();
      resolve();
    };
    const dialog = openWalletDialog({
      titleId: 'test-wallet-title',
      title: translate('wallet.test.name'),
      describedBy: ['test-wallet-question'],
      content: [
        makeElement('p', { id: 'test-wallet-question', class: 'wallet-picker-help' }, question),
        ...details,
        makeElement('p', { class: 'wallet-picker-note' }, translate('wallet.test.from', { address: short(address) })),
        makeElement('p', { class: 'test-wallet-note' }, translate('wallet.test.note')),
        makeElement(
          'div',
          { class: 'test-wallet-actions' },
          choiceButton(translate('wallet.test.decline'), 'test-wallet-decline', decline),
          choiceButton(yes, 'btn-primary test-wallet-sign', sign),
        ),
      ],
      onDismiss: decline,
    });
    dialog.handle.focusFirst('.test-wallet-sign');
  });
}

export function createTestKit({ tokenMint, send }: TestChain): MakeKit {
  return ({ network }) => {
    let purse = readPurse();
    const accountListeners = new Set<() => void>();
    const dialogListeners = new Set<(open: boolean) => void>();
    const listenTo =
      <Listener>(set: Set<Listener>) =>
      (listener: Listener) => {
        set.add(listener);
        return () => set.delete(listener);
      };

    function keep(next: Purse): void {
      purse = next;
      writeJson('qel_test_wallet', purse);
      for (const listener of [...accountListeners]) listener();
    }

    const connectedKey = (): string | undefined => purse.secretKeys.find((key) => addressOf(key) === purse.connected);

    function requireKey(): { address: string; secretKey: Uint8Array } {
      const key = connectedKey();
      if (!key) throw new Error('the test wallet is not connected');
      return { address: addressOf(key), secretKey: base58.decode(key) };
    }

    const assetOf = (mint: string | null): string => (mint === null ? 'SOL' : mint === tokenMint ? 'QEL' : 'USDC');

    async function pay({ message, bytes }: KitTransaction): Promise<string> {
      const { address, secretKey } = requireKey();
      const { paymentsIn } = await import('./payments');
      const { signers, payments } = paymentsIn(message);
      const seat = signers.map(String).indexOf(address);
      if (seat < 0) throw new Error('this payment is meant for another wallet');
      const lines = payments.flatMap(({ mint, amount, decimals, to }) => [
        makeElement(
          'p',
          { class: 'test-wallet-amount' },
          translate('wallet.test.amount', { amount: formatBaseAmount(amount, decimals), asset: assetOf(mint) }),
        ),
        makeElement('p', { class: 'wallet-picker-note' }, translate('wallet.test.payTo', { address: short(to) })),
      ]);
      await askToSign(address, translate('wallet.test.signPayment'), lines, translate('wallet.test.pay'));
      const signed = Uint8Array.from(bytes);
      signed.set(nacl.sign.detached(Uint8Array.from(message), secretKey), 1 + seat * SIGNATURE_BYTES);
      return send(base64.encode(signed));
    }

    const kit: WalletKit = {
      isConnected: () => connectedKey() !== undefined,
      accounts: (): KitAccount[] => (purse.connected ? [{ namespace: NAMESPACE, address: purse.connected }] : []),
      networkId: () => network,
      onAccount: (_, listener) => listenTo(accountListeners)(listener),
      onNetwork: () => () => {},
      onDialog: listenTo(dialogListeners),
      async open() {
        const tell = (open: boolean) => {
          for (const listener of [...dialogListeners]) listener(open);
        };
        const asked = askForKey(purse.secretKeys);
        tell(true);
        const key = await asked;
        if (key) keep({ secretKeys: [...new Set([key, ...purse.secretKeys])], connected: addressOf(key) });
        tell(false);
      },
      disconnect: async () => keep({ ...purse, connected: null }),
      provider: () => ({
        async signMessage(message) {
          const { address, secretKey } = requireKey();
          const words = makeElement('pre', { class: 'test-wallet-text' }, new TextDecoder().decode(message));
          await askToSign(address, translate('wallet.test.signText'), [words], translate('wallet.test.sign'));
          return nacl.sign.detached(Uint8Array.from(message), secretKey);
        },
        signAndSendTransaction: pay,
      }),
    };
    return kit;
  };
}
