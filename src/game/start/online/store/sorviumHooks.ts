// What the HUD's store may ask of the realm and of the player's wallet.
import type { SorviumHooks } from '../../../../ui/store/storeHud';
import { translate } from '../../../language/translate';
import type { Rail } from '../../../session/api/storeRecords';
import { findDesktopBridge } from '../../../session/origin';
import { SorviumClient } from '../../../session/sorvium/sorviumClient';
import { loadStoreSnapshot, type StoreWallet } from '../../../session/sorvium/storeSnapshot';
import { api } from '../api';
import { purchaseSorvium } from './purchaseSorvium';

/** After a payment the realm hears of it in its own time. */
const CARD_REFRESHES_MS = [1500, 4000, 8000];
const NATIVE_REFRESH_MS = 1500;

const walletLink = () => import('../links/walletLink');
const walletLayer = async () => (await walletLink()).loadWallet();

const storeWallet: StoreWallet = {
  offered: async () => (await walletLink()).walletsOffered(),
  async payer() {
    const [{ currentWallet }, { linkedWalletAddress }] = await Promise.all([walletLayer(), walletLink()]);
    return currentWallet().address ?? linkedWalletAddress();
  },
  qelBalance: async (owner) => (await walletLayer()).fetchQelBalance(owner, true),
};

async function signAndSend(transactionBase64: string, reference: string): Promise<string> {
  const { authorizeInBrowser, signsInBrowser } = await walletLink();
  if (signsInBrowser()) return authorizeInBrowser(reference);
  return (await walletLayer()).signAndSendTransactionBase64(transactionBase64);
}

function purchaseError(error: unknown): Error {
  const message = error instanceof Error ? error.message : '';
  if (/connect a wallet first/i.test(message)) return new Error(translate('hudChrome.sorvium.checkoutWalletRequired'));
  if (/wallet cannot sign and send transactions/i.test(message))
    return new Error(translate('hudChrome.sorvium.checkoutWalletUnsupported'));
  return new Error(message || translate('hudChrome.sorvium.checkoutFailed'));
}

export function createSorviumHooks(refreshSorvium: () => Promise<void>): SorviumHooks {
  const client = new SorviumClient({ token: () => api.token, base: api.base });
  const refreshIn = (ms: number) => setTimeout(() => void refreshSorvium(), ms);

  async function buySorviumPack(rail: Rail, sku: string): Promise<void> {
    const { linkedWalletAddress, signsInBrowser } = await walletLink();
    const result = await purchaseSorvium(client, rail, sku, {
      nativePayer: signsInBrowser() ? linkedWalletAddress() : null,
      async stripe(checkout) {
        const { openStripeCheckout } = await import('./cardCheckout');
        const labels = {
          title: translate('hudChrome.sorvium.checkoutTitle'),
          close: translate('hudChrome.sorvium.checkoutClose'),
          loading: translate('hudChrome.sorvium.checkoutLoading'),
          failed: translate('hudChrome.sorvium.checkoutFailed'),
        };
        await openStripeCheckout(checkout, labels, {
          onComplete() {
            void refreshSorvium();
            CARD_REFRESHES_MS.forEach(refreshIn);
          },
        });
      },
      nativeSignAndSend: (transaction, _, reference) => signAndSend(transaction, reference),
    });
    const isPending = 'pending' in result && result.pending === true;
    if (!result.ok && !isPending) throw new Error(translate('hudChrome.sorvium.checkoutUnavailable'));
    if (!('settled' in result)) return;
    if (!result.settled) throw new Error(translate('hudChrome.sorvium.checkoutNotSettled'));
    void walletLink().then(({ refreshHolding }) => refreshHolding());
    await refreshSorvium();
    refreshIn(NATIVE_REFRESH_MS);
  }

  return {
    balance: async () => (await client.balance()).balance,
    async snapshot() {
      const snapshot = await loadStoreSnapshot(client, storeWallet);
      // The app's window may load no script but its own.
      const noCards = findDesktopBridge() !== undefined;
      return noCards
        ? { ...snapshot, skus: snapshot.skus.map((sku) => ({ ...sku, stripeConfigured: false })) }
        : snapshot;
    },
    buy: (rail, sku) =>
      buySorviumPack(rail, sku).catch((error: unknown) => {
        throw purchaseError(error);
      }),
    storeSnapshot: () => client.storeSnapshot(),
    spend: (itemId, kind, costSorvium) => client.spend({ itemId, kind, costSorvium }),
  };
}
