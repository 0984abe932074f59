// A field for a character's name, with the names that begin like it: a combo box.
import { clamp } from '../../../game/content/shared/numbers';
import { isComposingKey } from '../../../game/input/keyCodes';
import { escapeHtml } from '../../../game/language/format';
import type { Acquaintance } from '../../../game/sim/social/socialInfo';
import { classStyle } from '../../community/classStyle';
import type { HudServices } from '../../hud/services';
import { delegate } from '../../kit/repaint';
import { levelClassHtml } from './socialLists';
import './social.css';

const SEARCH_DELAY_MS = 160;
/** A finger's tap takes the focus before it lands. */
const HIDE_DELAY_MS = 150;
const MOST_SUGGESTIONS = 8;
const INPUT = '[data-suggest]';
const OPTION = '.soc-sugg-item';

const LIST_HEIGHT = { least: 80, most: 210 };
const LIST_GAP = 3;
/** With less room than this below the field, the list looks above it. */
const ENOUGH_BELOW = 110;

interface Span {
  top: number;
  bottom: number;
}

/** Where the list fits between the edges of what it may cover, in style pixels. */
export function placeList(room: Span, field: Span): { up: boolean; height: number } {
  const below = Math.floor(room.bottom - field.bottom - LIST_GAP);
  const above = Math.floor(field.top - room.top - LIST_GAP);
  const up = below < ENOUGH_BELOW && above > below;
  return { up, height: clamp(up ? above : below, LIST_HEIGHT.least, LIST_HEIGHT.most) };
}

/** For the one such field that a window shows at a time. The window may repaint it, and then calls `render`. */
export class NameSuggestions {
  private items: Acquaintance[] = [];
  private highlighted = -1;
  private timer: ReturnType<typeof setTimeout> | undefined;
  /** Rises with each search and when the list is put away, so that an older answer which is still on its way is dropped. */
  private round = 0;

  constructor(
    private readonly hud: HudServices,
    private readonly root: HTMLElement,
    private readonly choose: (field: string, name: string) => void,
  ) {
    delegate(root, 'input', INPUT, () => this.searchSoon());
    delegate(root, 'keydown', INPUT, (_, event) => this.onKey(event));
    delegate(root, 'focusout', INPUT, () =>
      setTimeout(() => document.activeElement !== this.input && this.hide(), HIDE_DELAY_MS),
    );
    delegate(root, 'mousemove', OPTION, ({ dataset }) => this.highlight(Number(dataset.i)));
    delegate(root, 'mousedown', OPTION, ({ dataset }, event) => {
      event.preventDefault();
      choose(this.field, dataset.name ?? '');
    });
  }

  hide(): void {
    clearTimeout(this.timer);
    this.round++;
    this.show([]);
  }

  render(): void {
    const list = this.root.querySelector<HTMLElement>('.soc-suggest');
    if (!list) return;
    const option = (item: Acquaintance, index: number) =>
      `<div id="soc-sugg-${this.field}-${index}" class="soc-sugg-item" role="option" data-i="${index}" data-name="${escapeHtml(item.name)}">
        <b ${classStyle(item.cls)}>${escapeHtml(item.name)}</b><span class="soc-sub">${levelClassHtml(item)}</span></div>`;
    list.innerHTML = this.items.map(option).join('');
    list.hidden = this.items.length === 0;
    this.input?.setAttribute('aria-expanded', String(!list.hidden));
    if (!list.hidden) this.place(list);
    this.highlight(this.highlighted);
  }

  private place(list: HTMLElement): void {
    const { root, input } = this;
    if (!input) return;
    const scale = root.getBoundingClientRect().height / root.offsetHeight || 1;
    const spanOf = (element: Element): Span => {
      const { top, bottom } = element.getBoundingClientRect();
      return { top: top / scale, bottom: bottom / scale };
    };
    const { up, height } = placeList(spanOf(list.closest('[data-scroll]') ?? root), spanOf(input));
    list.classList.toggle('up', up);
    list.style.maxHeight = `${height}px`;
  }

  private get input(): HTMLInputElement | null {
    return this.root.querySelector(INPUT);
  }

  private get field(): string {
    return this.input?.dataset.field ?? '';
  }

  private show(items: Acquaintance[]): void {
    this.items = items;
    this.highlighted = -1;
    this.render();
  }

  private searchSoon(): void {
    const round = ++this.round;
    const text = this.input?.value.trim();
    clearTimeout(this.timer);
    if (!text) this.hide();
    else {
      this.timer = setTimeout(async () => {
        const world = this.hud.world();
        const others = (await world.searchCharacters(text)).filter(({ name }) => name !== world.player.name);
        if (round === this.round) this.show(others.slice(0, MOST_SUGGESTIONS));
      }, SEARCH_DELAY_MS);
    }
  }

  private highlight(index: number): void {
    this.highlighted = index;
    this.input?.removeAttribute('aria-activedescendant');
    for (const [at, option] of this.root.querySelectorAll(OPTION).entries()) {
      option.classList.toggle('active', at === index);
      option.setAttribute('aria-selected', String(at === index));
      if (at !== index) continue;
      option.scrollIntoView({ block: 'nearest' });
      this.input?.setAttribute('aria-activedescendant', option.id);
    }
  }

  private onKey(event: KeyboardEvent): void {
    const { items, highlighted } = this;
    const { length } = items;
    if (isComposingKey(event) || (length === 0 && event.key !== 'Enter')) return;
    if (event.key === 'Enter') this.choose(this.field, items[highlighted]?.name ?? this.input?.value ?? '');
    else if (event.key === 'ArrowDown') this.highlight((highlighted + 1) % length);
    else if (event.key === 'ArrowUp') this.highlight((Math.max(0, highlighted) + length - 1) % length);
    else if (event.key === 'Escape') this.hide();
    else return;
    event.preventDefault();
    event.stopPropagation();
  }
}
