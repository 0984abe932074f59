import { soundEffects } from '../../game/audio/soundEffects';
import { translate } from '../../game/language/translate';
import type { HudServices } from '../hud/services';
import { append, byId, makeElement } from '../kit/elements';

/** Gives a slot a key if it may have it, and answers the sentence that tells how it went. */
export type AssignKey = (action: string, code: string) => string;

/** While it lasts a click on a slot doesn't cast: it asks for the key that shall. */
export class BindMode {
  /** The slot that waits for a key. */
  selectedSlot: number | null = null;
  private outcome = '';
  private banner: HTMLElement | null = null;
  private assign: AssignKey = () => '';

  constructor(
    private readonly hud: HudServices,
    private readonly onChange: () => void,
  ) {}

  get isOn(): boolean {
    return this.banner !== null;
  }

  begin(assign: AssignKey): void {
    this.assign = assign;
    this.banner ??= makeElement('div', { id: 'actionbar-bind-banner', class: 'panel', role: 'status' });
    byId('actionbar-stack').append(this.banner);
    this.relocalize();
    this.onChange();
  }

  /** Answers whether it was on. */
  end(): boolean {
    if (!this.banner) return false;
    this.banner.remove();
    this.banner = null;
    this.settle('');
    return true;
  }

  select(slot: number): void {
    soundEffects.click();
    this.selectedSlot = slot;
    this.showStatus();
    this.hud.optionsHooks?.captureKey((code) => {
      this.settle(code === null ? '' : this.assign(`slot${slot}`, code));
    });
  }

  relocalize(): void {
    const { banner } = this;
    if (!banner) return;
    banner.replaceChildren();
    append(banner, 'div', 'actionbar-bind-hint', translate('hudChrome.actionBar.bannerHint'));
    append(banner, 'div', 'actionbar-bind-status');
    const actions = append(banner, 'div', 'actionbar-bind-actions');
    const addButton = (text: string, classes: string, act: () => void) =>
      append(actions, 'button', classes, text).addEventListener('click', () => {
        soundEffects.click();
        act();
      });
    addButton(translate('hudChrome.actionBar.reset'), 'btn', () => this.confirmReset());
    addButton(translate('hudChrome.actionBar.done'), 'btn btn-primary', () => this.end());
    this.showStatus();
  }

  private confirmReset(): void {
    this.settle('');
    this.hud.confirmDialog(
      translate('hudChrome.actionBar.resetConfirmTitle'),
      translate('hudChrome.actionBar.resetConfirmBody'),
      translate('hudChrome.actionBar.reset'),
      translate('hudChrome.actionBar.cancel'),
      () => {
        this.hud.bindings.resetSlots();
        this.hud.refreshKeybindLabels();
      },
    );
  }

  /** No slot waits any longer, and the next key is the game's. */
  private settle(outcome: string): void {
    if (this.selectedSlot !== null) this.hud.optionsHooks?.captureKey(null);
    this.selectedSlot = null;
    this.outcome = outcome;
    this.showStatus();
  }

  private showStatus(): void {
    const status = this.selectedSlot === null ? this.outcome : translate('hudChrome.actionBar.bannerCapturing');
    this.banner?.querySelector('.actionbar-bind-status')?.replaceChildren(status);
    this.onChange();
  }
}
