import { soundEffects } from '../../../game/audio/soundEffects';
import { translate } from '../../../game/language/translate';
import { append, byId } from '../../kit/elements';
import type { MenuItem } from '../services';
import { listboxKeyAction } from './dropdown';
import { placeAt } from './placement';

/** The one small menu beside the pointer; whoever opens it brings the items. */
export class ContextMenu {
  private readonly root = byId('ctx-menu');
  private opener: HTMLElement | null = null;
  private focusBefore: Element | null = null;

  constructor(private readonly uiScale: () => number) {
    document.addEventListener('pointerdown', (event) => {
      const target = event.target as Node;
      if (!this.root.contains(target) && !this.opener?.contains(target)) this.close();
    });
    this.root.addEventListener('keydown', (event) => this.onKey(event));
    this.root.addEventListener('contextmenu', (event) => event.preventDefault());
  }

  get isOpen(): boolean {
    return this.root.style.display === 'block';
  }

  /** A second press on the same opener closes the menu again. */
  open(title: string, items: readonly MenuItem[], x: number, y: number, opener: HTMLElement | null = null): void {
    const again = opener !== null && opener === this.opener;
    this.close();
    if (again) return;
    this.opener = opener;
    this.focusBefore = document.activeElement;
    append(this.root, 'div', 'ctx-title', title);
    for (const { label, run } of [...items, { label: translate('hud.chat.context.cancel') }]) {
      const item = append(this.root, 'button', 'ctx-item', label);
      item.setAttribute('role', 'menuitem');
      item.addEventListener('click', () => {
        soundEffects.click();
        this.close();
        run?.();
      });
    }
    this.root.setAttribute('aria-label', title);
    this.root.style.display = 'block';
    placeAt(this.root, x, y, this.uiScale());
    this.root.querySelector('button')?.focus({ preventScroll: true });
  }

  close(): boolean {
    if (!this.isOpen) return false;
    if (this.root.contains(document.activeElement) && this.focusBefore instanceof HTMLElement) this.focusBefore.focus();
    this.root.style.display = 'none';
    this.root.replaceChildren();
    this.opener = this.focusBefore = null;
    return true;
  }

  private onKey(event: KeyboardEvent): void {
    const items = [...this.root.querySelectorAll('button')];
    const focused = items.indexOf(document.activeElement as HTMLButtonElement);
    const action = listboxKeyAction(event.key, true, focused, items.length);
    if (action.kind === 'none') return;
    event.preventDefault();
    event.stopPropagation();
    if ('index' in action) items[action.index].focus();
    else if (action.kind === 'select') items[focused]?.click();
    else this.close();
  }
}
