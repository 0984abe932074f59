/*
 * Builds the row that copies a look as text and takes one back. Both buttons try the clipboard
 * first; if that fails, one shared handler reveals the text field, holding the code to copy or
 * empty to receive one. Pasted and typed text both end in take(), which parses it and writes a
 * good result to the binding.
 */
import { makeElement } from '../../../ui/kit/elements';
import type { ModularAppearance } from '../../content/models/appearance';
import { translate } from '../../language/translate';
import type { Binding, LookRow } from './rows';
import { encodeAppearanceCode, parseAppearanceCode } from './shareCode';

/** Copies the look as a code, and takes one. The code itself shows only where the browser keeps its clipboard shut. */
export function shareRow(look: Binding<ModularAppearance>): LookRow {
  const label = translate('auth.look.code');
  const field = makeElement('input', { class: 'field', spellcheck: 'false', autocomplete: 'off', 'aria-label': label });
  const status = makeElement('small', { role: 'status' });
  field.hidden = true;

  function take(code: string): void {
    const result = parseAppearanceCode(code);
    if (result.ok) look.set(result.appearance);
    const outcome = result.ok && result.coerced.length + result.ignored.length > 0 ? 'adjusted' : 'applied';
    // Must follow look.set(): in the editor that refreshes the rows, and refresh() would wipe the
    // message.
    status.textContent = translate(`auth.look.code.${result.ok ? outcome : result.reason}`);
  }

  function button(deed: 'copy' | 'paste', withClipboard: () => Promise<void>): HTMLElement {
    const element = makeElement('button', { type: 'button' }, translate(`auth.look.code.${deed}`));
    // The callbacks are async, so even a missing navigator.clipboard arrives here as a rejection.
    element.addEventListener('click', () =>
      withClipboard().catch(() => {
        // Shown before focus(), because a hidden field cannot take the focus.
        field.hidden = false;
        field.value = deed === 'copy' ? encodeAppearanceCode(look.get()) : '';
        field.focus();
        field.select();
        status.textContent = translate(`auth.look.code.${deed}ByHand`);
      }),
    );
    return element;
  }

  const copy = button('copy', async () => {
    await navigator.clipboard.writeText(encodeAppearanceCode(look.get()));
    status.textContent = translate('auth.look.code.copied');
  });
  const paste = button('paste', async () => take(await navigator.clipboard.readText()));
  field.addEventListener('input', () => take(field.value));
  const buttons = makeElement('div', { class: 'segments', role: 'group', 'aria-label': label }, copy, paste);
  return {
    element: makeElement('div', { class: 'look-row share' }, makeElement('span', {}, label), buttons, field, status),
    refresh() {
      // Typing a valid code refreshes this row too; the check keeps the field from vanishing while
      // it is in use.
      if (document.activeElement !== field) field.hidden = true;
      status.textContent = '';
    },
  };
}
