import type { EmoteId } from '../../game/content/shared/emotes';
import { FULL_TURN } from '../../game/content/shared/numbers';
import { translate } from '../../game/language/translate';
import { emoteIconUrl } from '../../icons/emoteIcons';
import type { HudOverlay, HudServices } from '../hud/services';
import { byId, makeElement } from '../kit/elements';
import { type FocusHandle, setDialogA11y } from '../kit/focus';
import './emoteWheel.css';
import { choiceAt, loadEmoteWheelSlots, saveEmoteWheelSlots, type WheelChoice } from './wheelSlots';

const SLOT_RADIUS = 39; // per cent of the wheel

export function emoteButton(id: EmoteId, prefix: 'emote-wheel' | 'emote-editor'): HTMLButtonElement {
  return makeElement(
    'button',
    { type: 'button', class: `${prefix}-item`, 'data-emote': id, 'data-focus-key': id },
    makeElement('img', { class: `${prefix}-icon`, src: emoteIconUrl(id), alt: '', draggable: 'false' }),
    makeElement('span', { class: `${prefix}-label` }, translate(`worldContent.emote.${id}`)),
  );
}

/** Held open by its key it chooses when that is let go; opened by its button it waits for a click. */
export class EmoteWheel implements HudOverlay {
  emoteWheelSlots = loadEmoteWheelSlots();
  /** Covers the screen while the wheel is open, so that the mouse points instead of turning the camera. */
  private readonly cover = makeElement('div', { id: 'emote-wheel-cover', hidden: '' });
  private readonly emoteWheelEl = makeElement('div', { id: 'emote-wheel' });
  /** Null while the key holds it. */
  private emoteWheelPinned: FocusHandle | null = null;
  private emoteWheelHover: WheelChoice | null = null;

  constructor(private readonly hud: HudServices) {
    const { cover } = this;
    cover.append(this.emoteWheelEl);
    byId('ui').append(cover);
    cover.addEventListener('pointermove', ({ clientX, clientY }) => this.updateEmoteWheelPointer(clientX, clientY));
    cover.addEventListener('click', ({ target, clientX, clientY }) => {
      const button = (target as Element).closest<HTMLElement>('button');
      if (!button) this.updateEmoteWheelPointer(clientX, clientY);
      this.selectEmoteWheelChoice(
        button ? ((button.dataset.emote as EmoteId | undefined) ?? 'edit') : this.emoteWheelHover,
      );
    });
  }

  get isOpen(): boolean {
    return !this.cover.hidden;
  }

  toggle(): void {
    if (this.dismiss()) return;
    this.showEmoteWheel();
    this.emoteWheelPinned = this.hud.focus.open({ root: () => this.emoteWheelEl, returnFocusTo: null });
    this.emoteWheelPinned.focusFirst('.emote-wheel-item');
  }

  hold(): void {
    this.dismiss();
    this.showEmoteWheel();
  }

  /** A key that wasn't let go, but lost with the page's focus, chooses nothing. */
  release(chooses: boolean): void {
    if (this.isOpen && !this.emoteWheelPinned) this.selectEmoteWheelChoice(chooses ? this.emoteWheelHover : null);
  }

  dismiss(): boolean {
    if (!this.isOpen) return false;
    this.cover.hidden = true;
    this.emoteWheelPinned?.release(false);
    this.emoteWheelPinned = null;
    return true;
  }

  setSlots(slots: EmoteId[]): void {
    this.emoteWheelSlots = slots;
    saveEmoteWheelSlots(slots);
  }

  relocalize(): void {
    if (this.isOpen) this.showEmoteWheel();
  }

  private showEmoteWheel(): void {
    const items = this.emoteWheelSlots.map((id, slot) => {
      const angle = (slot / this.emoteWheelSlots.length) * FULL_TURN;
      const button = emoteButton(id, 'emote-wheel');
      button.style.left = `${50 + SLOT_RADIUS * Math.sin(angle)}%`;
      button.style.top = `${50 - SLOT_RADIUS * Math.cos(angle)}%`;
      return button;
    });
    const edit = translate('hudChrome.emoteWheel.edit');
    this.emoteWheelEl.replaceChildren(
      makeElement('div', { class: 'emote-wheel-ring' }),
      ...items,
      makeElement('button', { type: 'button', class: 'emote-wheel-edit', 'data-edit': '' }, edit),
    );
    setDialogA11y(this.emoteWheelEl, { label: translate('hudChrome.emoteWheel.label') });
    this.emoteWheelHover = null;
    this.cover.hidden = false;
    this.hud.closeTransient();
  }

  private updateEmoteWheelPointer(x: number, y: number): void {
    const scale = this.hud.uiScale();
    const { left, top, width, height } = this.emoteWheelEl.getBoundingClientRect();
    this.emoteWheelHover = choiceAt(
      this.emoteWheelSlots,
      (x - left - width / 2) / scale,
      (y - top - height / 2) / scale,
      width / scale,
    );
    for (const button of this.emoteWheelEl.querySelectorAll('button')) {
      button.classList.toggle('selected', (button.dataset.emote ?? 'edit') === this.emoteWheelHover);
    }
  }

  /** As if typed, so that the dead and the muted get the world's own refusal. */
  private selectEmoteWheelChoice(choice: WheelChoice | null): void {
    this.dismiss();
    if (choice === 'edit') this.hud.withWindow('emoteEditor', (editor) => editor.open());
    else if (choice) this.hud.world().chat(`/${choice}`);
  }
}
