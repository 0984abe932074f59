import { translate } from '../../game/language/translate';
import { editorElement } from './elements';

const maxToasts = 4;
const toastMillis = 4500;
const FADE_MS = 300;

export class EditorToasts {
  readonly root = editorElement('div', 'ed-toasts');

  constructor(parent: HTMLElement) {
    const { root } = this;
    root.setAttribute('role', 'status');
    root.setAttribute('aria-live', 'polite');
    root.setAttribute('aria-label', translate('editor.a11y.toasts'));
    parent.append(root);
  }

  show(text: string, kind: 'info' | 'success' | 'error' = 'info'): void {
    while (this.root.childElementCount >= maxToasts) this.root.firstElementChild?.remove();
    const toast = editorElement('div', `ed-toast ed-toast-${kind}`, text);
    this.root.append(toast);
    setTimeout(() => {
      toast.classList.add('ed-toast-out');
      setTimeout(() => toast.remove(), FADE_MS);
    }, toastMillis);
  }

  readonly info = (text: string): void => this.show(text);
  readonly success = (text: string): void => this.show(text, 'success');
  readonly error = (text: string): void => this.show(text, 'error');
}
