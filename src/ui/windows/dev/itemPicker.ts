// The field in which an item is found by a few of its letters.
import type { ItemDef } from '../../../game/content/items/item';
import { itemDefs } from '../../../game/content/items/itemDefs';
import { own } from '../../../game/content/shared/records';
import { escapeHtml, textHtml } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import { within } from '../../kit/elements';
import { delegate } from '../../kit/repaint';
import { itemDisplayName } from '../../tooltips/itemParts';

function hasInOrder(text: string, letters: string): boolean {
  let found = 0;
  for (const letter of text) if (letter === letters[found]) found++;
  return found >= letters.length;
}

/** Best first. */
const MATCH_KINDS: ((text: string, query: string) => boolean)[] = [
  (text, query) => text === query,
  (text, query) => text.startsWith(query),
  (text, query) => text.includes(query),
  hasInOrder,
];

export function searchDevItems(items: readonly ItemDef[], typed: string, limit = 14) {
  const query = typed.trim().toLowerCase();
  const found = (query ? items : [])
    .map((item) => {
      const name = itemDisplayName(item.id);
      return {
        item,
        name,
        rank: MATCH_KINDS.findIndex((fits) => fits(name.toLowerCase(), query) || fits(item.id, query)),
      };
    })
    .filter(({ rank }) => rank >= 0)
    .sort((a, b) => a.rank - b.rank || a.name.localeCompare(b.name) || a.item.id.localeCompare(b.item.id));
  return { matches: limit < 0 ? found : found.slice(0, limit), total: found.length, idle: !query };
}
type Match = ReturnType<typeof searchDevItems>['matches'][number];

function optionHtml({ item, name }: Match, index: number): string {
  const tags = [(item.heroic || item.heroicOf) && translate('devCommand.itemHeroicTag'), item.slot];
  return `<div id="dev-item-opt-${index}" class="dev-item-opt" data-i="${index}" role="option" aria-selected="false">
    <span class="dev-item-name item-name${item.quality ? ` qt-${item.quality} q-${item.quality}` : ''}">${escapeHtml(name)}</span>
    ${tags.map((tag) => (tag ? `<span class="dev-item-tag">${escapeHtml(tag)}</span>` : '')).join('')}
    <span class="dev-item-id">${item.id}</span></div>`;
}

/** Listens on the window, so that it outlasts every repaint of the field. */
export class ItemPicker {
  private itemMatches: Match[] = [];
  private itemIndex = -1;

  constructor(private readonly root: HTMLElement) {
    delegate(root, 'input', '[data-dev-item-search]', () => this.search());
    delegate(root, 'keydown', '[data-dev-item-search]', (_, event) => this.onKey(event));
    delegate(root, 'focusout', '[data-dev-item-search]', () => this.hide());
    // Before the field would lose the focus, and it doesn't.
    delegate(root, 'mousedown', '#dev-item-suggest', (_, event) => event.preventDefault());
    delegate(root, 'mousedown', '.dev-item-opt', (option) => this.choose(Number(option.dataset.i)));
  }

  private get field(): HTMLInputElement {
    return within(this.root, '[data-dev-item-search]');
  }

  private get list(): HTMLElement {
    return within(this.root, '#dev-item-suggest');
  }

  private search(): void {
    const { matches, total, idle } = searchDevItems(Object.values(itemDefs), this.field.value);
    const more = textHtml('devCommand.itemMore', { shown: String(matches.length), total: String(total) });
    const last = total === 0 ? textHtml('devCommand.itemNoMatches') : total > matches.length && more;
    this.show(
      matches,
      idle ? '' : matches.map(optionHtml).join('') + (last ? `<div class="dev-item-empty">${last}</div>` : ''),
    );
    this.updateStatus();
  }

  private show(matches: Match[], html: string): void {
    const { field, list } = this;
    this.itemMatches = matches;
    this.itemIndex = -1;
    list.innerHTML = html;
    list.hidden = !html;
    field.setAttribute('aria-expanded', String(matches.length > 0));
    field.removeAttribute('aria-activedescendant');
  }

  private hide(): void {
    if (this.root.querySelector('#dev-item-suggest')) this.show([], '');
  }

  private onKey(event: KeyboardEvent): void {
    const { length } = this.itemMatches;
    if (length === 0) return;
    if (event.key === 'ArrowDown') this.highlight((this.itemIndex + 1) % length);
    else if (event.key === 'ArrowUp') this.highlight((Math.max(0, this.itemIndex) + length - 1) % length);
    else if (event.key === 'Enter' && this.itemIndex >= 0) this.choose(this.itemIndex);
    else if (event.key === 'Escape') this.hide();
    else return;
    event.preventDefault();
    event.stopPropagation();
  }

  private highlight(index: number): void {
    this.itemIndex = index;
    for (const [at, option] of this.list.querySelectorAll('.dev-item-opt').entries()) {
      option.classList.toggle('active', at === index);
      option.setAttribute('aria-selected', String(at === index));
      if (at === index) option.scrollIntoView({ block: 'nearest' });
    }
    this.field.setAttribute('aria-activedescendant', `dev-item-opt-${index}`);
  }

  private choose(index: number): void {
    this.field.value = this.itemMatches[index].item.id;
    this.hide();
    this.updateStatus();
    this.field.focus();
  }

  private updateStatus(): void {
    const typed = this.field.value.trim();
    const known = own(itemDefs, typed);
    const status = within(this.root, '[data-dev-item-status]');
    const words = known
      ? translate('devCommand.itemChosen', { name: itemDisplayName(typed) })
      : translate('devCommand.itemUnknown');
    status.textContent = typed && words;
    status.classList.toggle('unknown', !!typed && !known);
  }
}
