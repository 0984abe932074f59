import { escapeHtml } from '../../game/language/format';
import type { HudServices } from '../hud/services';
import { isPressing } from '../kit/repaint';
import { uiIconHtml } from '../kit/uiIcons';
import { itemDrag } from './bags/itemDrag';
import { dismissItemPrompt } from './bags/itemPrompt';
import { BaseWindow } from './baseWindow';
import './goodsWindow.css';

export function titleBarHtml(titleHtml: string, closeLabel: string): string {
  return `<div class="panel-title">${titleHtml}<button type="button" class="x-btn" data-close data-focus-key="close"
    aria-label="${escapeHtml(closeLabel)}">${uiIconHtml('close')}</button></div>`;
}

/** A browser that can't tell paints over the list, which closes it. */
const TELLS_OPEN_LISTS = globalThis.CSS?.supports?.('selector(select:open)') === true;

/** What bags, shop, loot and character sheet have in common: they show what the player owns, and follow it. */
export abstract class GoodsWindow extends BaseWindow {
  private painted = '';

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    this.root.classList.add('goods-window');
    // From the frame, where he begins, Tab leads past title and tabs to the goods.
    this.root.addEventListener('keydown', (event) => {
      if (event.key !== 'Tab' || event.shiftKey || event.target !== this.root) return;
      const first = this.root.querySelector<HTMLElement>(':is([data-first], [data-cell]):not(:disabled)');
      if (!first) return;
      event.preventDefault();
      event.stopPropagation();
      first.focus();
    });
  }

  /** All that the window shows of the world, as plain data. It is painted again when this changes. */
  protected abstract signature(): unknown;
  protected abstract paint(): void;

  render(): void {
    this.painted = JSON.stringify(this.signature());
    this.paint();
  }

  refreshIfChanged(): void {
    // The browser never ends a drag whose source has been painted away, and an open list would close under the pointer.
    if (!this.isOpen || itemDrag.current || isPressing() || this.isChoosing()) return;
    if (JSON.stringify(this.signature()) !== this.painted) this.render();
  }

  private isChoosing(): boolean {
    return TELLS_OPEN_LISTS && this.root.querySelector('select:open') !== null;
  }

  relocalize(): void {
    if (this.isOpen) this.render();
  }

  override close(): void {
    if (this.isOpen) dismissItemPrompt(this.root);
    super.close();
  }

  /** Where the focus is nowhere it stays so: Space is to jump, not to press the button that once opened the bags. */
  protected override givesFocusBack(): boolean {
    return this.root.contains(document.activeElement);
  }

  protected show(opener = this.hud.focus.activeFocusable()): void {
    this.render();
    this.appear(opener);
    this.focusFrame();
  }

  protected tooltips(selector: string, html: (control: HTMLElement) => string): void {
    for (const control of this.root.querySelectorAll<HTMLElement>(selector))
      this.hud.attachTooltip(control, () => html(control));
  }

  /** After a command: offline its outcome is there at once, and should not wait for the next beat. */
  protected acted(): void {
    this.hud.hideTooltip();
    const { bags, char, vendor } = this.hud.windows;
    for (const window of [bags, char, vendor]) window.refreshIfChanged();
    for (const counter of ['bank', 'mailbox', 'market', 'trade'] as const)
      this.hud.loadedWindow(counter)?.refreshIfChanged();
  }
}
