import '../../game/language/en/classPieces';
import { soundEffects } from '../../game/audio/soundEffects';
import { escapeHtml, formatNumber } from '../../game/language/format';
import { translate, translatePlural } from '../../game/language/translate';
import { slotIconCss } from '../bars/actionBarPainter';
import type { HudServices } from '../hud/services';
import { capturePointer } from '../hud/windowGestures';
import { append } from '../kit/elements';
import { tooltipLine } from '../tooltips/itemParts';
import type { PetButton } from './petButtons';

const HOLD_MS = 600;
const HOLD_SLOP = 9; // screen pixels

function tooltipOf({ title, description, autocast }: PetButton): string {
  const switchLine = autocast ? tooltipLine('tt-stat', autocast.on ? 'hud.pet.autocastOn' : 'hud.pet.autocastOff') : '';
  return `<div class="tt-title">${escapeHtml(title)}</div>${tooltipLine('tt-desc', description)}${switchLine}`;
}

/** A finger has no second button: holding it still flips the switch, and lifting it early presses. */
function wireTouchHold(hud: HudServices, button: HTMLElement, press: () => void, toggle: () => void): void {
  let touch: { pointerId: number; x: number; y: number; timer: number; spent: boolean } | null = null;
  let swallowsClick = false;
  button.addEventListener('pointerdown', ({ pointerType, pointerId, clientX, clientY }) => {
    swallowsClick = false;
    if (pointerType === 'mouse' || !hud.isMobileLayout()) return;
    capturePointer(button, pointerId);
    const timer = window.setTimeout(() => {
      if (touch) touch.spent = true;
      toggle();
      hud.hideTooltip();
      hud.consumePeek();
    }, HOLD_MS);
    touch = { pointerId, x: clientX, y: clientY, timer, spent: false };
  });
  button.addEventListener('pointermove', ({ pointerId, clientX, clientY }) => {
    if (pointerId !== touch?.pointerId || Math.hypot(clientX - touch.x, clientY - touch.y) <= HOLD_SLOP) return;
    clearTimeout(touch.timer);
    touch.spent = true;
  });
  for (const type of ['pointerup', 'pointercancel'] as const) {
    button.addEventListener(type, ({ pointerId }) => {
      if (pointerId !== touch?.pointerId) return;
      clearTimeout(touch.timer);
      if (touch.spent || type === 'pointercancel') hud.consumePeek();
      else press();
      touch = null;
      swallowsClick = true;
      button.blur();
    });
  }
  button.addEventListener('click', (event) => swallowsClick && event.detail > 0 && event.stopImmediatePropagation());
}

/** One button of the pet's bar. It is kept while the bar's row of buttons stays the same, so no click is lost. */
export class PetButtonPainter {
  readonly button;
  private readonly icon;
  private readonly seconds;

  constructor(
    private readonly hud: HudServices,
    group: HTMLElement,
    private model: PetButton,
  ) {
    const button = append(group, 'button', 'action-btn pet-btn');
    this.button = button;
    button.dataset.focusKey = model.focusKey;
    // Many click twice on a picture, and the second would fold the stances up again.
    button.dataset.once = '';
    this.icon = append(button, 'span', 'icon-label');
    this.seconds = append(button, 'span', 'cdtext');
    if (model.autocast) this.wireAutocast();
    button.addEventListener('click', () => this.press());
    hud.attachTooltip(button, () => tooltipOf(this.model));
  }

  paint(model: PetButton): void {
    this.model = model;
    const { button } = this;
    const { label, cooldown = 0, active = false, disabled = false, autocast } = model;
    const { writer } = this.hud;
    writer.setStyleProp(this.icon, 'background-image', slotIconCss('ability', model.iconId));
    writer.setText(this.seconds, cooldown > 0 ? formatNumber(cooldown) : '');
    writer.toggleClass(button, 'active', active);
    writer.toggleClass(button, 'autocast', autocast?.on === true);
    writer.toggleClass(button, 'cooldown', cooldown > 0);
    writer.toggleClass(button, 'disabled', disabled);
    const spoken = cooldown > 0 ? `${label}, ${translatePlural('secondsRemaining', cooldown)}` : label;
    writer.setAttr(button, 'aria-label', spoken);
    writer.setAttr(button, 'aria-disabled', disabled ? 'true' : null);
    writer.setAttr(button, 'aria-pressed', active ? 'true' : null);
    if (autocast)
      writer.setAttr(button, 'aria-description', translate(`hud.pet.autocast${autocast.on ? 'On' : 'Off'}`));
  }

  private press(): void {
    const { hud, model } = this;
    if (hud.consumePeek()) hud.hideTooltip();
    else if (!model.cooldown && !model.disabled) {
      soundEffects.click();
      model.run();
    }
  }

  private toggle(): void {
    const { autocast } = this.model;
    soundEffects.click();
    autocast?.set(!autocast.on);
  }

  private wireAutocast(): void {
    const { button, hud } = this;
    button.setAttribute('aria-keyshortcuts', 'Shift+Enter');
    button.addEventListener('keydown', (event) => {
      if (event.key !== 'Enter' || !event.shiftKey) return;
      event.preventDefault();
      event.stopPropagation();
      if (!event.repeat) this.toggle();
    });
    button.addEventListener('contextmenu', (event) => {
      event.preventDefault();
      if (hud.isMobileLayout()) return;
      this.toggle();
      button.blur();
    });
    wireTouchHold(
      hud,
      button,
      () => this.press(),
      () => this.toggle(),
    );
  }
}
