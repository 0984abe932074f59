import { soundEffects } from '../../../game/audio/soundEffects';
import type { ItemInstance } from '../../../game/content/items/item';
import { escapeHtml } from '../../../game/language/format';
import { type TextKey, translate } from '../../../game/language/translate';
import type { HudServices } from '../../hud/services';
import { setDialogA11y } from '../../kit/focus';
import { delegate, repaint } from '../../kit/repaint';
import { itemIconHtml, stackCountHtml } from '../../tooltips/itemParts';
import { GoodsWindow, titleBarHtml } from '../goodsWindow';
import './crafts.css';

export function socketHtml(itemId: string, count = 1, instance?: ItemInstance): string {
  return `<span class="crafting-recipe-socket">${itemIconHtml(itemId, instance)}${stackCountHtml(count)}</span>`;
}

interface Page {
  title: string;
  closeLabel: TextKey;
  /** Markup between the title and the close button. */
  besideTitle?: string;
  body: string;
}

/** What the windows of the crafts share. Whatever carries `data-item` shows that item's tooltip. */
export abstract class CraftsWindow extends GoodsWindow {
  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    root.classList.add('crafts-window');
  }

  toggle(): void {
    if (this.isOpen) this.close();
    else this.present();
  }

  protected present(): void {
    this.hud.closeOtherWindows(this.root);
    this.show();
  }

  /** What can't be had yet is `aria-disabled`: it does nothing, but pointer and keys still reach it to read about it. */
  protected onPress(selector: string, act: (data: DOMStringMap) => void): void {
    delegate(this.root, 'click', `${selector}:not([aria-disabled="true"])`, ({ dataset }) => {
      if (this.hud.consumePeek()) return;
      soundEffects.click();
      act(dataset);
    });
  }

  protected paintPage({ title, closeLabel, besideTitle = '', body }: Page, wire?: () => void): void {
    setDialogA11y(this.root, { label: title });
    repaint(
      this.root,
      titleBarHtml(`<span>${escapeHtml(title)}</span>${besideTitle}`, translate(closeLabel)) + body,
      () => {
        this.tooltips('[data-item]', ({ dataset }) => this.hud.itemTooltip(dataset.item ?? ''));
        wire?.();
      },
    );
  }
}
