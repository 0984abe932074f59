import { soundEffects } from '../../../game/audio/soundEffects';
import { translate } from '../../../game/language/translate';
import { append, byId, makeElement } from '../../kit/elements';
import type { MenuItem, MenuTitle } from '../services';
import { listboxKeyAction } from './listboxKeys';
import { placeAt } from './placement';

function titleElement({ name, portrait, tag }: MenuTitle): HTMLElement {
  const title = makeElement('div', { class: portrait ? 'ctx-title ctx-title-player' : 'ctx-title' });
  if (portrait) title.append(portrait);
  if (tag) {
    const attributes = { class: 'ai-tag ctx-title-ai', role: 'img', title: tag.title, 'aria-label': tag.title };
    title.append(makeElement('span', attributes, tag.text));
  }
  append(title, 'span', 'ctx-title-name', name);
  return title;
}

function itemElement({ id, label, ariaLabel, picture, selected }: MenuItem): HTMLElement {
  const item = makeElement('button', { class: 'ctx-item', role: 'menuitem' }, label);
  if (id) item.dataset.act = id;
  if (ariaLabel) item.setAttribute('aria-label', ariaLabel);
  if (picture) item.prepend(makeElement('img', { class: 'ctx-mark', src: picture, alt: '' }));
  if (selected) append(item, 'span', 'ctx-selected', '✓');
  return item;
}

/** Cells of goods and lists: a click may buy, use or hand over what is in them. */
const GOODS = '.bag-item, [data-cell]';

/** The one small menu beside the pointer; whoever opens it brings the items. */
export class ContextMenu {
  private readonly root = byId('ctx-menu');
  private opener: HTMLElement | null = null;
  private focusBefore: Element | null = null;

  constructor(private readonly uiScale: () => number) {
    this.root.style.display = 'none';
    let isOnlyToClose = false;
    document.addEventListener('pointerdown', (event) => {
      const target = event.target as Element;
      const isBeside = !this.root.contains(target) && !this.opener?.contains(target);
      isOnlyToClose = isBeside && this.close() && target.closest(GOODS) !== null;
    });
    const onClick = (event: MouseEvent) => event.detail > 0 && isOnlyToClose && event.stopPropagation();
    document.addEventListener('click', onClick, true);
    this.root.addEventListener('keydown', (event) => this.onKey(event));
    this.root.addEventListener('contextmenu', (event) => event.preventDefault());
  }

  get isOpen(): boolean {
    return this.root.style.display === 'block';
  }

  /** A second press on the same opener closes the menu again. */
  open(
    title: string | MenuTitle,
    items: readonly MenuItem[],
    x: number,
    y: number,
    opener: HTMLElement | null = null,
  ): void {
    const again = opener !== null && opener === this.opener;
    this.close();
    if (again) return;
    this.opener = opener;
    this.focusBefore = document.activeElement;
    const heading = typeof title === 'string' ? { name: title } : title;
    this.root.append(titleElement(heading));
    for (const item of [...items, { id: 'close', label: translate('hud.chat.context.cancel') }]) {
      this.root.appendChild(itemElement(item)).addEventListener('click', () => {
        soundEffects.click();
        this.close();
        item.run?.();
      });
    }
    this.root.setAttribute('aria-label', heading.name);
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
