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
  slots = loadEmoteWheelSlots();
  /** Covers the screen while the wheel is open, so that the mouse points instead of turning the camera. */
  private readonly cover = makeElement('div', { id: 'emote-wheel-cover', hidden: '' });
  private readonly root = makeElement('div', { id: 'emote-wheel' });
  /** Null while the key holds it. */
  private pinned: FocusHandle | null = null;
  private hover: WheelChoice | null = null;

  constructor(private readonly hud: HudServices) {
    const { cover } = this;
    cover.append(this.root);
    byId('ui').append(cover);
    cover.addEventListener('pointermove', ({ clientX, clientY }) => this.pointAt(clientX, clientY));
    cover.addEventListener('click', ({ target, clientX, clientY }) => {
      const button = (target as Element).closest<HTMLElement>('button');
      if (!button) this.pointAt(clientX, clientY);
      this.select(button ? ((button.dataset.emote as EmoteId | undefined) ?? 'edit') : this.hover);
    });
  }

  get isOpen(): boolean {
    return !this.cover.hidden;
  }

  toggle(): void {
    if (this.dismiss()) return;
    this.show();
    this.pinned = this.hud.focus.open({ root: () => this.root, returnFocusTo: null });
    this.pinned.focusFirst('.emote-wheel-item');
  }

  hold(): void {
    this.dismiss();
    this.show();
  }

  /** A key that wasn't let go, but lost with the page's focus, chooses nothing. */
  release(chooses: boolean): void {
    if (this.isOpen && !this.pinned) this.select(chooses ? this.hover : null);
  }

  dismiss(): boolean {
    if (!this.isOpen) return false;
    this.cover.hidden = true;
    this.pinned?.release(false);
    this.pinned = null;
    return true;
  }

  setSlots(slots: EmoteId[]): void {
    this.slots = slots;
    saveEmoteWheelSlots(slots);
  }

  relocalize(): void {
    if (this.isOpen) this.show();
  }

  private show(): void {
    const items = this.slots.map((id, slot) => {
      const angle = (slot / this.slots.length) * FULL_TURN;
      const button = emoteButton(id, 'emote-wheel');
      button.style.left = `${50 + SLOT_RADIUS * Math.sin(angle)}%`;
      button.style.top = `${50 - SLOT_RADIUS * Math.cos(angle)}%`;
      return button;
    });
    const edit = translate('hudChrome.emoteWheel.edit');
    this.root.replaceChildren(
      makeElement('div', { class: 'emote-wheel-ring' }),
      ...items,
      makeElement('button', { type: 'button', class: 'emote-wheel-edit', 'data-edit': '' }, edit),
    );
    setDialogA11y(this.root, { label: translate('hudChrome.emoteWheel.label') });
    this.hover = null;
    this.cover.hidden = false;
    this.hud.closeTransient();
  }

  private pointAt(x: number, y: number): void {
    const scale = this.hud.uiScale();
    const { left, top, width, height } = this.root.getBoundingClientRect();
    this.hover = choiceAt(this.slots, (x - left - width / 2) / scale, (y - top - height / 2) / scale, width / scale);
    for (const button of this.root.querySelectorAll('button')) {
      button.classList.toggle('selected', (button.dataset.emote ?? 'edit') === this.hover);
    }
  }

  /** As if typed, so that the dead and the muted get the world's own refusal. */
  private select(choice: WheelChoice | null): void {
    this.dismiss();
    if (choice === 'edit') this.hud.withWindow('emoteEditor', (editor) => editor.open());
    else if (choice) this.hud.world().chat(`/${choice}`);
  }
}
