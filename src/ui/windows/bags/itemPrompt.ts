import { clamp } from '../../../game/content/shared/formulas';
import { isComposingKey } from '../../../game/input/keyCodes';
import { byId, makeElement } from '../../kit/elements';
import { wirePromptDialog } from '../../kit/focus';
import { focusByKey, keyboardFocusIn } from '../../kit/repaint';

export interface ItemPromptSpec {
  className: string;
  title: string;
  confirmText: string;
  cancelText: string;
  /** Without it the prompt is a plain question, and its count is 1. */
  field?: { label: string; maxCount: number };
  send(count: number): void;
}

let open: { owner: HTMLElement; dismiss(): void } | null = null;

/** Whatever was typed, as a count from 1 to `max`. */
export function promptCount(typed: string, max: number): number {
  return clamp(Math.floor(Number(typed)) || 0, 1, Math.max(1, Math.floor(max)));
}

/** With an owner, only a prompt of that window goes. */
export function dismissItemPrompt(owner?: HTMLElement): void {
  if (!owner || open?.owner === owner) open?.dismiss();
}

/** Puts a prompt up over its window, which waits meanwhile; there is one at a time. Answers how to take it down. */
export function raisePrompt(owner: HTMLElement, prompt: HTMLElement, first: HTMLElement): () => void {
  dismissItemPrompt();
  const focused = keyboardFocusIn(owner);
  const onDismiss = () => {
    prompt.remove();
    open = null;
    // By key: the window may have been painted anew under the prompt.
    if (focused) focusByKey(owner, focused.dataset.focusKey, 'close');
  };
  const { dismiss } = wirePromptDialog(prompt, null, onDismiss, { inertRoot: owner });
  open = { owner, dismiss };
  byId('prompt-stack').append(prompt);
  // The click or key that asked must have ended before the prompt can take the focus.
  setTimeout(() => {
    first.focus();
    if (first instanceof HTMLInputElement) first.select();
  });
  return dismiss;
}

/** Asks before an item is bought, sold, moved in part or destroyed. */
export function showItemPrompt(
  owner: HTMLElement,
  { className, title, confirmText, cancelText, field, send }: ItemPromptSpec,
): void {
  const max = field?.maxCount ?? 1;
  const input =
    field &&
    makeElement('input', {
      type: 'number',
      class: 'field prompt-number',
      min: '1',
      max: String(max),
      step: '1',
      value: '1',
      'aria-label': field.label,
    });
  const confirm = makeElement('button', { type: 'button', class: 'btn btn-primary' }, confirmText);
  const cancel = makeElement('button', { type: 'button', class: 'btn' }, cancelText);
  const text = makeElement('p', { class: 'prompt-text' }, title);
  const prompt = makeElement(
    'div',
    { class: `prompt panel item-prompt ${className}` },
    text,
    input ?? '',
    confirm,
    cancel,
  );

  const dismiss = raisePrompt(owner, prompt, input ?? confirm);
  const accept = () => {
    dismiss();
    send(promptCount(input?.value ?? '1', max));
  };
  confirm.addEventListener('click', accept);
  cancel.addEventListener('click', dismiss);
  input?.addEventListener('keydown', (event) => event.key === 'Enter' && !isComposingKey(event) && accept());
}
