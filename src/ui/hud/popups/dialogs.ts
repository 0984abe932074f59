import { soundEffects } from '../../../game/audio/soundEffects';
import { isComposingKey } from '../../../game/input/keyCodes';
import { escapeHtml, textHtml } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import { type FocusHandle, type ModalFocusStack, setDialogA11y } from '../../kit/focus';
import { uiIconHtml } from '../../kit/uiIcons';
import './dialogs.css';
import { append, byId, within } from '../../kit/elements';
import { focusByKey } from '../../kit/repaint';
import type { InputDialogOptions, PromptOptions } from '../services';

const DIALOG_LAYER = 95;
const PROMPT_MS = 28_000;

const okHtml = (text: string) => `<button class="btn btn-primary cd-ok" data-ok>${escapeHtml(text)}</button>`;
const bodyHtml = (text: string) => `<div class="cd-body" id="confirm-dialog-body">${escapeHtml(text)}</div>`;

interface OpenDialog {
  root: HTMLElement;
  trap: FocusHandle;
  opener: HTMLElement | null;
  /** The window that the opener belongs to. */
  home: HTMLElement | null;
  onCancel?: () => void;
}

/** To the button that opened it, or to the one that stands in its place since the window was painted anew. */
function giveFocusBack({ opener, home }: OpenDialog): void {
  if (opener?.isConnected) opener.focus({ preventScroll: true });
  else if (home) focusByKey(home, opener?.dataset.focusKey);
}

/** Questions to the player: one modal dialog at a time, and prompts that block nothing and run out. */
export class Dialogs {
  private current: OpenDialog | null = null;
  private promptsShown = 0;

  constructor(
    private readonly focus: ModalFocusStack,
    private readonly showMessage: (text: string) => void,
  ) {}

  get isOpen(): boolean {
    return this.current !== null;
  }

  /** Every way out but OK calls `onCancel`, once. */
  confirm(title: string, body: string, ok: string, cancel: string, onOk: () => void, onCancel?: () => void): void {
    const root = this.open(title, bodyHtml(body), cancel, okHtml(ok), onCancel);
    root.setAttribute('aria-describedby', 'confirm-dialog-body');
    const button = within(root, '[data-ok]');
    button.addEventListener('click', () => {
      this.remove(true);
      onOk();
    });
    button.focus();
  }

  input(options: InputDialogOptions): void {
    const { label, multiline, onOk } = options;
    const copy = options.copy ? `<button class="btn" data-copy>${textHtml('game.talents.copy')}</button>` : '';
    const root = this.open(
      options.title,
      `${label ? bodyHtml(label) : ''}<div class="cd-field"></div>`,
      options.cancelText ?? translate('game.talents.cancel'),
      copy + (onOk ? okHtml(options.okText ?? translate('game.talents.save')) : ''),
    );
    const field = append(within(root, '.cd-field'), multiline ? 'textarea' : 'input', 'field cd-input');
    if (field instanceof HTMLTextAreaElement) field.rows = 3;
    field.value = options.value ?? '';
    field.placeholder = options.placeholder ?? '';
    field.readOnly = options.readOnly ?? false;
    field.setAttribute('aria-labelledby', label ? 'confirm-dialog-body' : 'confirm-dialog-title');

    const submit = () => {
      this.remove(true);
      onOk?.(field.value);
    };
    root.querySelector('[data-ok]')?.addEventListener('click', submit);
    root.querySelector('[data-copy]')?.addEventListener('click', () => {
      field.select();
      // Refused, the text stays selected for the player to copy himself.
      navigator.clipboard?.writeText(field.value).then(
        () => this.showMessage(translate('game.talents.exportCopied')),
        () => {},
      );
    });
    root.addEventListener('keydown', (event) => {
      if (event.target !== field || event.key !== 'Enter' || multiline || isComposingKey(event)) return;
      event.preventDefault();
      submit();
    });
    field.focus();
    if (options.readOnly || options.selectText) field.select();
  }

  cancel(restoreFocus = true): void {
    const onCancel = this.current?.onCancel;
    this.remove(restoreFocus);
    onCancel?.();
  }

  /** Takes markup: the caller escapes the names in it. */
  prompt(html: string, accept: string, onAccept: () => void, onDecline: () => void, options: PromptOptions = {}) {
    const prompt = append(byId('prompt-stack'), 'div', 'prompt panel');
    const text = append(prompt, 'div', 'prompt-text');
    text.id = `hud-prompt-title-${++this.promptsShown}`;
    text.innerHTML = html;
    prompt.setAttribute('role', 'alertdialog');
    prompt.setAttribute('aria-modal', 'false');
    prompt.setAttribute('aria-labelledby', text.id);
    const answer = (then: () => void) => () => {
      if (!prompt.isConnected) return;
      prompt.remove();
      then();
    };
    const yes = append(prompt, 'button', 'btn btn-primary', accept);
    const no = append(prompt, 'button', 'btn', options.declineText ?? translate('hud.prompts.decline'));
    yes.addEventListener('click', answer(onAccept));
    no.addEventListener('click', answer(onDecline));
    setTimeout(answer(options.onTimeout ?? onDecline), PROMPT_MS);
    if (options.focus) yes.focus();
    return prompt;
  }

  private open(title: string, body: string, cancel: string, actions: string, onCancel?: () => void): HTMLElement {
    // A dialog that takes another's place gives the focus back to where that one took it from.
    const opener = this.current ? this.current.opener : this.focus.activeFocusable();
    const home = this.current ? this.current.home : (opener?.closest<HTMLElement>('[role="dialog"]') ?? null);
    while (this.current) this.cancel(false);
    document.body.classList.add('question-open');
    const root = append(document.body, 'div', 'window panel');
    root.id = 'confirm-dialog';
    root.style.display = 'block';
    root.style.zIndex = String(DIALOG_LAYER);
    root.innerHTML =
      `<div class="panel-title"><span id="confirm-dialog-title">${escapeHtml(title)}</span>` +
      `<button class="x-btn" data-cancel aria-label="${escapeHtml(cancel)}">${uiIconHtml('close')}</button></div>` +
      `${body}<div class="cd-actions"><button class="btn" data-cancel>${escapeHtml(cancel)}</button>${actions}</div>`;
    setDialogA11y(root, { modal: true, labelledBy: 'confirm-dialog-title' });
    for (const button of root.querySelectorAll('[data-cancel]')) {
      button.addEventListener('click', () => {
        soundEffects.click();
        this.cancel();
      });
    }
    root.addEventListener('keydown', (event) => {
      event.stopPropagation();
      if (event.key === 'Escape' && !event.repeat && !isComposingKey(event)) this.cancel();
    });
    this.current = { root, opener, home, onCancel, trap: this.focus.open({ root: () => root, returnFocusTo: null }) };
    return root;
  }

  /** The focus goes back at once: what he agrees to may paint the window anew, which carries on only a focus that it has. */
  private remove(restoreFocus: boolean): void {
    this.current?.trap.release(false);
    if (this.current && restoreFocus) giveFocusBack(this.current);
    this.current?.root.remove();
    this.current = null;
    document.body.classList.remove('question-open');
  }
}
