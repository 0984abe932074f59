// Questions to the author. However one closes them, they are answered.

import { isComposingKey } from '../../game/input/keyCodes';
import { translate } from '../../game/language/translate';
import { maxNameLength } from '../document/mapDocument';
import { editorButton, editorElement } from './elements';

export interface EditorModal {
  overlay: HTMLElement;
  panel: HTMLElement;
  close(): void;
}

/** Escape goes no further than here: the page's keys don't hear it. */
export function onEscape(close: () => void): () => void {
  const hear = (event: KeyboardEvent): void => {
    if (event.key !== 'Escape') return;
    event.preventDefault();
    event.stopPropagation();
    close();
  };
  window.addEventListener('keydown', hear, { capture: true });
  return () => window.removeEventListener('keydown', hear, { capture: true });
}

export function editorModal(parent: HTMLElement, title: string, onDismiss: () => void): EditorModal {
  const overlay = editorElement('div', 'ed-modal-overlay');
  const panel = editorElement('div', 'ed-modal');
  panel.setAttribute('role', 'dialog');
  panel.setAttribute('aria-modal', 'true');
  panel.setAttribute('aria-label', title);
  panel.append(editorElement('h2', 'ed-modal-title', title));
  overlay.append(panel);
  const close = (): void => {
    if (!overlay.isConnected) return;
    overlay.remove();
    stopListening();
    onDismiss();
  };
  const stopListening = onEscape(close);
  overlay.addEventListener('pointerdown', (event) => {
    if (event.target === overlay) close();
  });
  parent.append(overlay);
  return { overlay, panel, close };
}

export interface Question {
  title: string;
  body: string;
  confirmLabel?: string;
  danger?: boolean;
}

export function confirmModal(parent: HTMLElement, question: Question): Promise<boolean> {
  const { title, body, confirmLabel, danger } = question;
  return new Promise((answer) => {
    const modal = editorModal(parent, title, () => answer(false));
    const reply = (isYes: boolean) => () => {
      answer(isYes);
      modal.close();
    };
    const label = confirmLabel ?? translate('editor.confirm.ok');
    const yes = editorButton(label, reply(true), danger ? 'danger' : 'primary');
    const actions = editorElement('div', 'ed-modal-actions');
    actions.append(editorButton(translate('editor.confirm.cancel'), reply(false)), yes);
    modal.panel.append(editorElement('p', 'ed-modal-body', body), actions);
    yes.focus();
  });
}

export function promptModal(
  parent: HTMLElement,
  title: string,
  caption: string,
  initial: string,
): Promise<string | null> {
  return new Promise((answer) => {
    const modal = editorModal(parent, title, () => answer(null));
    const field = editorElement('label', 'ed-modal-field');
    const input = editorElement('input');
    input.type = 'text';
    input.maxLength = maxNameLength;
    input.value = initial.slice(0, maxNameLength);
    field.append(editorElement('span', '', caption), input);
    const accept = (): void => {
      answer(input.value.trim() || null);
      modal.close();
    };
    input.addEventListener('keydown', (event) => {
      if (event.key === 'Enter' && !isComposingKey(event)) accept();
    });
    const actions = editorElement('div', 'ed-modal-actions');
    actions.append(
      editorButton(translate('editor.confirm.cancel'), modal.close),
      editorButton(translate('editor.confirm.ok'), accept, 'primary'),
    );
    modal.panel.append(field, actions);
    input.focus();
    input.select();
  });
}
