// What the page lends to the wallet layer: its dialogs, its pictures, and the realm's word on balances.
import { walletIcon } from '../../../../ui/wallets/walletIcons';
import { showMobileWalletLaunch } from '../../../../ui/wallets/walletLaunch';
import { openWalletPicker } from '../../../../ui/wallets/walletPicker';
import { translate } from '../../../language/translate';
import type { TokenBalance } from '../../../session/api/storeRecords';
import { probeNativeWalletPlugin } from '../../../session/wallets/nativeWallet';
import type { WalletPage } from '../../../session/wallets/wallet';
import type { MakeKit } from '../../../session/wallets/walletKit';
import { readDeviceProfile } from '../../../settings/device';
import { findNativeApp } from '../../nativeApp/nativeApp';
import { api } from '../api';

const isStandalone = (): boolean =>
  matchMedia('(display-mode: standalone)').matches || Reflect.get(navigator, 'standalone') === true;

async function readBalance(address: string, fresh: boolean): Promise<number | null> {
  const query = new URLSearchParams({ address, ...(fresh && { fresh: '1' }) });
  return (await api.call<TokenBalance>('GET', `wallet/balance?${query}`)).balance;
}

async function sendOnTestChain(transactionBase64: string): Promise<string> {
  return (await api.call<{ signature: string }>('POST', 'stand-ins/chain/send', { transactionBase64 })).signature;
}

/**
 * No maker's kit comes with the game. The deployment's own module wraps one: `export const makeKit: MakeKit`. Without it,
 * a realm that plays the chain lends a test wallet in its place.
 */
async function lentKit(): Promise<WalletPage['kit']> {
  const {
    VITE_WALLET_KIT_MODULE: address,
    VITE_WALLET_KIT_PROJECT: projectId,
    VITE_WALLET_KIT_NAME: name,
  } = import.meta.env;
  if (address && projectId) {
    const load = async (): Promise<MakeKit> => (await import(/* @vite-ignore */ address)).makeKit;
    return { projectId, name: name || translate('wallet.label'), load };
  }
  const { standIns, tokenMint } = await api.outsideServices();
  if (!standIns.includes('wallet')) return undefined;
  const load = async () => {
    const { createTestKit } = await import('../../../../ui/wallets/testWallet/testKit');
    return createTestKit({ tokenMint, send: sendOnTestChain });
  };
  return { projectId: 'test', name: translate('wallet.test.name'), load };
}

export async function lendWalletPage(): Promise<WalletPage> {
  const nativeApp = findNativeApp();
  const inNativeApp = nativeApp !== undefined;
  return {
    platform: readDeviceProfile().platform === 'other' ? 'desktop-web' : 'phone-web',
    standalone: isStandalone(),
    inNativeApp,
    nativePlugin: probeNativeWalletPlugin(nativeApp?.plugins),
    picker: (options, selected, context) => openWalletPicker(options, selected, context, { inNativeApp }),
    openWalletApp: showMobileWalletLaunch,
    kit: await lentKit(),
    icons: {
      phantom: walletIcon('phantom'),
      solflare: walletIcon('solflare'),
      native: walletIcon('native'),
      kit: walletIcon('kit'),
    },
    readBalance,
  };
}
