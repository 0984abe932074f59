import '../../game/language/en/optionPages';
import { soundEffects } from '../../game/audio/soundEffects';
import { EMOTE_IDS, type EmoteId } from '../../game/content/shared/emotes';
import { textHtml } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import type { HudServices, HudWindow } from '../hud/services';
import { within } from '../kit/elements';
import { type FocusHandle, setDialogA11y } from '../kit/focus';
import { delegate } from '../kit/repaint';
import { uiIconHtml } from '../kit/uiIcons';
import './emoteEditor.css';
import { emoteButton } from './emoteWheel';
import { WHEEL_SLOTS } from './wheelSlots';

/** Where the player picks the emotes of his wheel. */
export class EmoteEditor implements HudWindow {
  private focus: FocusHandle | null = null;

  constructor(
    private readonly hud: HudServices,
    readonly root: HTMLElement,
  ) {
    delegate(root, 'click', '[data-emote]', ({ dataset }) => this.pick(dataset.emote as EmoteId));
  }

  get isOpen(): boolean {
    return this.focus !== null;
  }

  open(): void {
    this.focus ??= this.hud.focus.open({ root: () => this.root });
    this.root.style.display = 'block';
    this.renderEmoteEditor();
  }

  close(): void {
    this.root.style.display = 'none';
    this.focus?.release();
    this.focus = null;
  }

  relocalize(): void {
    if (this.isOpen) this.renderEmoteEditor();
  }

  private renderEmoteEditor(): void {
    const { root } = this;
    setDialogA11y(root, { label: translate('hudChrome.emoteEditor.title') });
    root.innerHTML = `
      <div class="panel-title">
        <span>${textHtml('hudChrome.emoteEditor.title')}</span>
        <button type="button" class="x-btn" data-close aria-label="${textHtml('hudChrome.emoteEditor.close')}">${uiIconHtml('close')}</button>
      </div>
      <div class="emote-editor-grid"></div>
      <div class="emote-editor-footer">
        <span class="emote-editor-count" role="status"></span>
        <button type="button" class="btn btn-primary" data-close>${textHtml('hudChrome.emoteEditor.done')}</button>
      </div>`;
    within(root, '.emote-editor-grid').append(...EMOTE_IDS.map((id) => emoteButton(id, 'emote-editor')));
    this.showChoice();
  }

  /** The wheel keeps the table's order, whichever he picks first. */
  private pick(picked: EmoteId): void {
    const wheel = this.hud.overlays.emoteWheel;
    soundEffects.click();
    wheel.setSlots(EMOTE_IDS.filter((id) => wheel.emoteWheelSlots.includes(id) !== (id === picked)));
    this.showChoice();
  }

  private showChoice(): void {
    const { emoteWheelSlots: slots } = this.hud.overlays.emoteWheel;
    within(this.root, '.emote-editor-count').textContent = `${slots.length}/${WHEEL_SLOTS}`;
    for (const item of this.root.querySelectorAll<HTMLButtonElement>('[data-emote]')) {
      const chosen = slots.includes(item.dataset.emote as EmoteId);
      item.classList.toggle('selected', chosen);
      item.setAttribute('aria-pressed', String(chosen));
      item.disabled = !chosen && slots.length >= WHEEL_SLOTS;
    }
  }
}
