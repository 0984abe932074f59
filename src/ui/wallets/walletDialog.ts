// The frame round every question about wallets. It stands on the page itself, since both the start screen and the HUD ask.
import { translate } from '../../game/language/translate';
import { makeElement } from '../kit/elements';
import { type FocusHandle, ModalFocusStack } from '../kit/focus';
import { uiIconHtml } from '../kit/uiIcons';
import './wallets.css';

const focus = new ModalFocusStack();

export interface WalletDialog {
  readonly backdrop: HTMLElement;
  readonly handle: FocusHandle;
  close(restoreFocus?: boolean): void;
}

interface Frame {
  titleId: string;
  title: string;
  describedBy: string[];
  content: (Node | string)[];
  /** Where the focus goes back to; by default to whatever has it now. */
  returnFocusTo?: HTMLElement | null;
  /** The close button, a click beside the dialog, and Escape. */
  onDismiss(): void;
}

export const focusedElement = (): HTMLElement | null => focus.activeFocusable();

export function openWalletDialog(frame: Frame): WalletDialog {
  const { titleId, title, describedBy, content, onDismiss } = frame;
  const close = makeElement('button', {
    type: 'button',
    class: 'x-btn wallet-picker-close',
    'aria-label': translate('skinEvent.close'),
  });
  close.innerHTML = uiIconHtml('close');
  close.dataset.close = '';
  close.addEventListener('click', onDismiss);
  const dialog = makeElement(
    'div',
    {
      class: 'panel wallet-picker-modal',
      role: 'dialog',
      'aria-modal': 'true',
      'aria-labelledby': titleId,
      'aria-describedby': describedBy.join(' '),
    },
    makeElement('div', { class: 'panel-title' }, makeElement('h2', { id: titleId }, title), close),
    makeElement('div', { class: 'wallet-picker-body' }, ...content),
  );
  dialog.tabIndex = -1;
  const backdrop = makeElement('div', { class: 'modal-backdrop wallet-picker-backdrop' }, dialog);
  backdrop.addEventListener('click', ({ target }) => target === backdrop && onDismiss());

  const onEscape = (event: KeyboardEvent): void => {
    if (event.key !== 'Escape') return;
    event.preventDefault();
    event.stopPropagation();
    onDismiss();
  };
  // Wherever the focus is: a button that has disabled itself has lost it.
  document.addEventListener('keydown', onEscape, true);
  // No key of his may reach the game underneath.
  backdrop.addEventListener('keydown', (event) => event.stopPropagation());
  document.body.append(backdrop);
  const handle = focus.open({ root: () => dialog, returnFocusTo: frame.returnFocusTo });
  return {
    backdrop,
    handle,
    close(restoreFocus = true) {
      document.removeEventListener('keydown', onEscape, true);
      backdrop.remove();
      handle.release(restoreFocus);
    },
  };
}

export const paragraph = (id: string, text: string, className = 'wallet-picker-note'): HTMLElement =>
  makeElement('p', { id, class: className }, text);
