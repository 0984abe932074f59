import { type TextKey, translate } from '../../game/language/translate';
import type { PickerContext, WalletChoice, WalletOption } from '../../game/session/wallets/wallet';
import { makeElement } from '../kit/elements';
import { focusedElement, openWalletDialog, paragraph } from './walletDialog';

const HELP: Record<PickerContext, TextKey> = {
  desktop: 'wallet.extensionHelp',
  standalone: 'wallet.standaloneAppHelp',
  mobile: 'wallet.mobileAppHelp',
};

/** The picker that is open; a second one takes its place and its focus target. */
let open: { answer(choice: WalletChoice, restoreFocus?: boolean): void; returnFocusTo: HTMLElement | null } | null =
  null;

function optionButton(option: WalletOption, selected: boolean): HTMLButtonElement {
  const { name, icon, connected } = option;
  const image = makeElement('img', { src: icon, alt: '', decoding: 'async' });
  const badge = connected
    ? makeElement('span', { class: 'wallet-picker-badge' }, translate('wallet.appConnected'))
    : '';
  return makeElement(
    'button',
    { type: 'button', class: `wallet-picker-option${selected ? ' selected' : ''}`, 'aria-label': name },
    image,
    makeElement('b', {}, name),
    badge,
  );
}

export function openWalletPicker(
  options: readonly WalletOption[],
  selectedId: string | null,
  context: PickerContext,
  { inNativeApp = false } = {},
): Promise<WalletChoice> {
  const returnFocusTo = open ? open.returnFocusTo : focusedElement();
  open?.answer(null, false);
  return new Promise((resolve) => {
    const list = makeElement('div', { class: 'wallet-picker-list' });
    if (options.length === 0 && context !== 'standalone')
      list.append(makeElement('p', { class: 'wallet-picker-empty' }, translate('wallet.helpDisconnected')));
    const buttons = options.map((option) => {
      const button = optionButton(option, option.id === selectedId);
      button.addEventListener('click', () => answer(option.id));
      return button;
    });
    list.append(...buttons);

    const content: Node[] = [];
    const describedBy = ['wallet-picker-extension-help'];
    if (context !== 'standalone') {
      content.push(paragraph('wallet-picker-help', translate('wallet.flowConnect'), 'wallet-picker-help'));
      describedBy.unshift('wallet-picker-help');
    }
    const help = translate(inNativeApp ? 'wallet.seekerAppHelp' : HELP[context]);
    content.push(list, paragraph('wallet-picker-extension-help', help));
    if (options.some(({ connected }) => connected)) {
      const disconnect = makeElement(
        'button',
        {
          type: 'button',
          class: 'btn wallet-mini wallet-picker-disconnect',
          title: translate('wallet.signOutTitle'),
          'aria-label': translate('wallet.signOutAria'),
        },
        translate('wallet.signOut'),
      );
      disconnect.addEventListener('click', () => answer({ action: 'disconnect' }));
      content.push(disconnect);
    }

    const dialog = openWalletDialog({
      titleId: 'wallet-picker-title',
      title: translate('wallet.connectTitle'),
      describedBy,
      content,
      returnFocusTo,
      onDismiss: () => answer(null),
    });
    dialog.backdrop.id = 'wallet-picker-modal';
    const own = { answer, returnFocusTo };
    open = own;
    dialog.handle.focusFirst(
      buttons.length > 0 ? '.wallet-picker-option.selected, .wallet-picker-option' : '[data-close]',
    );
    if (selectedId) dialog.handle.focusFirst('.wallet-picker-option.selected');

    function answer(choice: WalletChoice, restoreFocus = true): void {
      if (open !== own) return;
      open = null;
      dialog.close(restoreFocus);
      resolve(choice);
    }
  });
}
