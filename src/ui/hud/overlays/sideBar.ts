import { musicPlayer } from '../../../game/audio/music';
import { soundEffects } from '../../../game/audio/soundEffects';
import { SPECIALIZATION_LEVEL } from '../../../game/content/classes/talents';
import { escapeHtml, textHtml } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import { byId, releaseFocusAfterClick, within } from '../../kit/elements';
import type { HudOverlay, HudServices } from '../services';

/** Window, by the action of its key → its button. */
const BUTTONS = {
  char: 'mm-char',
  spellbook: 'mm-spell',
  talents: 'mm-talents',
  questlog: 'mm-quest',
  map: 'mm-map',
  bags: 'mm-bag',
  options: 'mm-options',
} as const;

/** The small buttons in the corner that open the windows. */
export class SideBar implements HudOverlay {
  private readonly buttons = (Object.keys(BUTTONS) as (keyof typeof BUTTONS)[]).map((name) => ({
    name,
    button: byId(BUTTONS[name]),
  }));
  private readonly music = byId('mm-music');

  constructor(private readonly hud: HudServices) {
    for (const { name, button } of this.buttons) {
      button.addEventListener('click', () => {
        soundEffects.click();
        hud.toggleWindow(name);
      });
      hud.attachTooltip(button, () => escapeHtml(button.getAttribute('aria-label') ?? ''));
    }
    this.music.addEventListener('click', () => {
      soundEffects.click();
      musicPlayer.setEnabled(!musicPlayer.enabled);
      this.everyQuarter();
    });
    hud.attachTooltip(this.music, () => textHtml('hud.options.music'));
    releaseFocusAfterClick(byId('side-bar'));
    this.relocalize();
  }

  everyQuarter(): void {
    const { writer } = this.hud;
    const { player, talentSpec } = this.hud.world();
    writer.setAttr(this.music, 'aria-pressed', musicPlayer.enabled ? 'true' : 'false');
    const mayChoose = player.level >= SPECIALIZATION_LEVEL && !talentSpec;
    for (const { name, button } of this.buttons) {
      writer.setAttr(button, 'aria-pressed', this.hud.loadedWindow(name)?.isOpen ? 'true' : 'false');
      if (name === 'talents') writer.toggleClass(button, 'calling', mayChoose);
    }
  }

  /** Also after a key was bound anew. */
  relocalize(): void {
    this.music.setAttribute('aria-label', translate('hud.options.music'));
    for (const { name, button } of this.buttons) {
      const key = name === 'options' ? 'Esc' : this.hud.bindings.primaryLabel(name);
      const label = translate(`hudChrome.sideBar.${name}`);
      button.setAttribute('aria-label', key ? `${label} (${key})` : label);
      within(button, '.keybind').textContent = key;
    }
  }
}
