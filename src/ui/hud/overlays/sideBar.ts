import { musicPlayer } from '../../../game/audio/music';
import { soundEffects } from '../../../game/audio/soundEffects';
import { SPECIALIZATION_LEVEL } from '../../../game/content/classes/talents';
import { escapeHtml, textHtml } from '../../../game/language/format';
import { type TextKey, translate } from '../../../game/language/translate';
import { append, byId, makeElement, within } from '../../kit/elements';
import { applyUiIcons, type UiIconName } from '../../kit/uiIcons';
import type { HudOverlay, HudServices } from '../services';

export type ButtonRow = [action: string, id: string, icon: UiIconName, name: TextKey];

/** A button stands in the bar once something answers to its key's action. */
export const WINDOW_BUTTONS: readonly ButtonRow[] = [
  ['char', 'mm-char', 'character', 'hudChrome.sideBar.char'],
  ['spellbook', 'mm-spell', 'book', 'hudChrome.sideBar.spellbook'],
  ['talents', 'mm-talents', 'talents', 'hudChrome.sideBar.talents'],
  ['questlog', 'mm-quest', 'questlog', 'hudChrome.sideBar.questlog'],
  ['deeds', 'mm-deeds', 'deeds', 'hud.keybinds.actions.deeds'],
  ['reliquary', 'mm-reliquary', 'reliquary', 'hud.keybinds.actions.reliquary'],
  ['professions', 'mm-professions', 'professions', 'hud.keybinds.actions.professions'],
  ['map', 'mm-map', 'map', 'hudChrome.sideBar.map'],
  ['bags', 'mm-bag', 'bags', 'hudChrome.sideBar.bags'],
  ['crafting', 'mm-crafting', 'anvil', 'hud.keybinds.actions.crafting'],
  ['arena', 'mm-arena', 'arena', 'hud.keybinds.actions.arena'],
  ['dungeonFinder', 'mm-dfinder', 'gate', 'hud.keybinds.actions.dungeonFinder'],
  ['valecup', 'mm-valecup', 'ball', 'hud.keybinds.actions.valecup'],
  ['cardDuel', 'mm-cardduel', 'card', 'cardDuel.title'],
  ['leaderboard', 'mm-leaderboard', 'podium', 'hud.keybinds.actions.leaderboard'],
  ['emoteWheel', 'mm-emote', 'emote', 'hud.keybinds.actions.emoteWheel'],
  ['social', 'mm-social', 'friends', 'hud.keybinds.actions.social'],
  ['calendar', 'mm-calendar', 'calendar', 'hud.keybinds.actions.calendar'],
  ['discord', 'mm-discord', 'chat', 'hud.keybinds.actions.discord'],
];
const PANEL_BUTTONS: readonly ButtonRow[] = [
  ['meters', 'mm-meters', 'meters', 'hud.keybinds.actions.meters'],
  ['targetAuras', 'mm-target-auras', 'eye', 'hud.keybinds.actions.targetAuras'],
];
/** What has a key, but no button here. Between two thumbs there is no room for the target's auras. */
export const panelButtons = (isMobileLayout: boolean): readonly ButtonRow[] =>
  PANEL_BUTTONS.filter(([action]) => !isMobileLayout || action !== 'targetAuras');
/** What a button's hint has room for, but no label. */
const FULL_NAMES: Record<string, TextKey> = { arena: 'hudChrome.sideBar.arena', deeds: 'hudChrome.deeds.title' };
const MENU: ButtonRow = ['options', 'mm-options', 'gear', 'hudChrome.sideBar.options'];
/** What one opens every day stands in the corner, and the rest is set back behind it. */
const DAILY = ['char', 'spellbook', 'questlog', 'map', 'bags', 'social', 'options'];
const isDaily = ([action]: ButtonRow): boolean => DAILY.includes(action);

function makeButton(id: string, icon: UiIconName, look = 'mm'): HTMLButtonElement {
  const button = makeElement('button', { type: 'button', id, class: look, 'data-icon': icon });
  append(button, 'kbd', 'keybind');
  return button;
}

/** The small buttons in the corner that open the windows. */
export class SideBar implements HudOverlay {
  private readonly buttons;
  private readonly music = makeButton('mm-music', 'music');

  constructor(private readonly hud: HudServices) {
    const bar = byId('side-bar');
    const rows = [...WINDOW_BUTTONS, ...hud.profile.buttons, MENU];
    this.buttons = [...rows.filter((row) => !isDaily(row)), ...rows.filter(isDaily)].map((row) => {
      const [action, id, icon, name] = row;
      const button = makeButton(id, icon, isDaily(row) ? 'mm' : 'mm seldom');
      // The style sheet fills the bar from the corner.
      bar.prepend(button);
      return { action, name: hud.profile.names[action] ?? FULL_NAMES[action] ?? name, button };
    });
    bar.firstChild?.after(this.music);
    applyUiIcons(bar);
    for (const { action, button } of this.buttons) {
      button.hidden = !hud.answersTo(action);
      button.addEventListener('click', ({ detail }) => {
        // Many click twice on a picture to open it.
        if (detail > 1) return;
        soundEffects.click();
        hud.toggleWindow(action);
      });
      hud.attachTooltip(button, () => escapeHtml(button.getAttribute('aria-label') ?? ''));
    }
    this.music.addEventListener('click', () => {
      soundEffects.click();
      musicPlayer.setEnabled(!musicPlayer.enabled);
      this.everyQuarter();
    });
    hud.attachTooltip(this.music, () => textHtml('hud.options.music'));
    this.relocalize();
  }

  everyQuarter(): void {
    const { writer } = this.hud;
    const { player, talentSpec, socialInfo, dungeonFinderInfo } = this.hud.world();
    writer.setAttr(this.music, 'aria-pressed', musicPlayer.enabled ? 'true' : 'false');
    const calling: Record<string, boolean> = {
      talents: player.level >= SPECIALIZATION_LEVEL && !talentSpec,
      social: !!socialInfo?.friendRequests.length,
      dungeonFinder: !!dungeonFinderInfo?.myListing?.applicants.length,
    };
    const waiting = this.hud.profile.calls(this.hud);
    for (const { action, button } of this.buttons) {
      writer.setAttr(button, 'aria-pressed', this.hud.isOpen(action) ? 'true' : 'false');
      writer.toggleClass(button, 'calling', !button.hidden && (calling[action] ?? waiting.includes(action)));
    }
  }

  /** Also after a key was bound anew, or a pad was taken up. */
  relocalize(): void {
    const { bindings } = this.hud;
    this.music.setAttribute('aria-label', translate('hud.options.music'));
    for (const { action, name, button } of this.buttons) {
      const key = action === 'options' && !bindings.labelInHand ? 'Esc' : bindings.shortcutLabel(action);
      button.setAttribute('aria-label', key ? `${translate(name)} (${key})` : translate(name));
      // Drawn by the style sheet: as a text it would pass for the name of the button, which says the key in full.
      within(button, '.keybind').dataset.key = bindings.chipLabel(action);
    }
  }
}
