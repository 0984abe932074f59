// A wallet app opens only by the player's own press, so he is given something to press.
import '../../game/language/en/communityWindows';
import { translate } from '../../game/language/translate';
import { WalletConnectionCancelled } from '../../game/session/wallets/walletClient';
import { makeElement } from '../kit/elements';
import { openWalletDialog, paragraph } from './walletDialog';

export interface WalletLaunchRequest {
  walletName: string;
  returnTarget: 'browser' | 'standalone';
  url: string;
  /** Gives what opens the app, where a link alone won't do. */
  open?: Promise<() => unknown>;
  /** Aborted once nobody waits for the app any more. */
  signal?: AbortSignal;
}

export function showMobileWalletLaunch(request: WalletLaunchRequest): Promise<'opened'> {
  const { walletName: wallet, returnTarget, url, signal } = request;
  return new Promise((resolve, reject) => {
    const button = makeElement(
      'button',
      { type: 'button', class: 'btn btn-primary wallet-picker-option wallet-app-launch-button' },
      translate('wallet.openAppButton', { wallet }),
    );
    const status = makeElement('p', { class: 'wallet-app-launch-status', role: 'status', 'aria-live': 'polite' });
    const returnHelp = returnTarget === 'standalone' ? 'manualReturnStandaloneHelp' : 'manualReturnBrowserHelp';
    let settled = false;
    const settle = (act: () => void): void => {
      if (settled) return;
      settled = true;
      dialog.close();
      act();
    };
    const dialog = openWalletDialog({
      titleId: 'mobile-wallet-launch-title',
      title: translate('wallet.openAppTitle', { wallet }),
      describedBy: ['mobile-wallet-launch-help', 'mobile-wallet-return-help'],
      content: [
        paragraph('mobile-wallet-launch-help', translate('wallet.openAppHelp', { wallet })),
        paragraph('mobile-wallet-return-help', translate(`wallet.${returnHelp}`)),
        makeElement('div', { class: 'wallet-app-launch-actions' }, button),
        status,
      ],
      onDismiss: () => settle(() => reject(new WalletConnectionCancelled('the wallet app was not opened'))),
    });
    signal?.addEventListener('abort', () => settle(() => resolve('opened')));

    let launch: (() => unknown) | null = request.open
      ? null
      : () => {
          open(url, '_blank', 'noopener,noreferrer');
        };
    if (request.open) {
      button.disabled = true;
      button.textContent = translate('wallet.preparingAppButton');
      request.open.then(
        (ready) => {
          launch = ready;
          button.disabled = false;
          button.textContent = translate('wallet.openAppButton', { wallet });
          button.focus();
        },
        () => {
          status.textContent = translate('wallet.walletAppUnavailable');
        },
      );
    }
    button.addEventListener('click', async () => {
      if (!launch) return;
      button.disabled = true;
      try {
        await launch();
        settle(() => resolve('opened'));
      } catch (error) {
        button.disabled = false;
        settle(() => reject(error instanceof Error ? error : new Error('wallet app could not be opened')));
      }
    });
    dialog.handle.focusFirst('.wallet-app-launch-button');
  });
}
