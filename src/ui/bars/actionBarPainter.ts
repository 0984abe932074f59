import { iconImageUrl } from '../../icons/images';
import type { DomWriter } from '../kit/createDomWriter';
import { append } from '../kit/elements';
import { cssPercent } from '../kit/frameText';
import type { SlotView } from './actionBarSlotViews';

export const slotIconCss = (kind: 'ability' | 'item', id: string) => `url("${iconImageUrl(kind, id)}")`;

/** One button of a bar. A frame in which nothing changed touches none of its elements. */
export class ActionBarPainter {
  readonly button;
  private readonly icon;
  private readonly count;
  private readonly keybind;
  private readonly cooldown;
  private readonly recharge;
  private readonly seconds;
  private readonly light;
  private iconKey = '';
  private wasOnCooldown = false;

  /** Makes its button in the bar, unless the page has one for it. */
  constructor(
    private readonly writer: DomWriter,
    bar: HTMLElement,
    button?: HTMLElement,
  ) {
    this.button = button ?? append(bar, 'button', 'action-btn');
    this.icon = append(this.button, 'span', 'icon-label');
    this.count = append(this.button, 'span', 'item-count');
    this.keybind = append(this.button, 'span', 'keybind');
    this.cooldown = append(this.button, 'div', 'cd-overlay');
    this.recharge = append(this.button, 'div', 'recharge-overlay');
    this.seconds = append(this.button, 'div', 'cdtext');
    this.light = append(this.button, 'i', 'slot-light');
  }

  paint(view: SlotView): void {
    const { writer, button } = this;
    if (view.iconKey !== this.iconKey) {
      this.iconKey = view.iconKey;
      this.wasOnCooldown = false;
      const kind = view.kind === 'item' ? 'item' : 'ability';
      this.icon.style.backgroundImage = view.iconKey ? slotIconCss(kind, view.iconKey) : '';
    }
    writer.setText(this.count, view.count);
    writer.toggleClass(this.count, 'charge-count', view.isCharges);
    writer.setStyleProp(this.recharge, 'height', cssPercent(view.rechargeShare));
    writer.setText(this.keybind, view.keybindLabel);
    writer.toggleClass(button, 'empty', view.kind === 'empty');
    writer.toggleClass(button, 'ability', view.kind === 'ability');
    writer.toggleClass(button, 'unusable', !view.usable);
    writer.toggleClass(button, 'starved', view.starved);
    writer.toggleClass(button, 'oor', view.outOfRange);
    writer.toggleClass(button, 'queued', view.queued);
    writer.toggleClass(button, 'proc', view.procGlow);
    writer.toggleClass(button, 'empowered', view.empowered);
    writer.toggleClass(button, 'ascension-spender', view.ascensionSpender);
    writer.toggleClass(button, 'fate-consume-ready', view.fateConsumeReady);
    writer.toggleClass(button, 'fate-sentence-ready', view.fateSentenceReady);
    writer.setAttr(button, 'data-ascension-cost', view.ascensionCostLabel || null);
    writer.setAttr(button, 'aria-label', view.ariaLabel);
    writer.setAttr(button, 'aria-description', view.ariaDescription || null);
    writer.setAttr(button, 'aria-disabled', view.usable ? 'false' : 'true');
    writer.setAttr(button, 'aria-pressed', view.active ? 'true' : null);
    writer.setAttr(button, 'data-action', view.iconKey);
  }

  paintClock(view: SlotView): void {
    this.writer.setStyleProp(this.cooldown, '--cd-fill', cssPercent(view.cooldownShare));
    this.writer.setText(this.seconds, view.cdText);
    if (this.wasOnCooldown && !view.onCooldown) this.flash(0.9, 250);
    this.wasOnCooldown = view.onCooldown;
  }

  flash(strength = 0.55, ms = 180): void {
    this.light.animate({ opacity: [strength, 0] }, ms);
  }
}
