import '../../../game/language/en/optionPages';
import {
  actionDisplayName,
  type KeybindAction,
  type KeyCategory,
  keybindActionList,
} from '../../../game/input/keyActions';
import { bareCode, keyLabel } from '../../../game/input/keyCodes';
import { type TextKey, translate } from '../../../game/language/translate';
import { makeElement } from '../../kit/elements';
import type { OptionsPage, PageContent, PageHost } from './page';
import { controlRows, optionButton } from './rows';
import { keybindOptionsSchema, settingKeysOf } from './schemas';

/** In the order of the page. */
const CATEGORY_TITLES: Record<KeyCategory, TextKey> = {
  Movement: 'hudChrome.keybinds.categoryMovement',
  'Action Bar': 'hudChrome.keybinds.categoryActionBar',
  Targeting: 'hudChrome.keybinds.categoryTargeting',
  Pet: 'hudChrome.keybinds.categoryPet',
  Windows: 'hudChrome.keybinds.categoryWindows',
  General: 'hudChrome.keybinds.categoryGeneral',
  Tools: 'hudChrome.keybinds.categoryTools',
};
const POSITIONS = ['hud.options.primary', 'hud.options.alternate'] as const;

export class KeybindsPage implements OptionsPage {
  readonly titleKey = 'hud.options.keyBindings';
  readonly wide = 'kb-wide';
  private capturingKey: string | null = null;
  /** The same element through every redraw, so that a screen reader hears it change. */
  private readonly keybindNote = makeElement('p', { class: 'kb-note', role: 'status' });

  constructor(private readonly host: PageHost) {}

  draw(): PageContent {
    if (!this.keybindNote.textContent) this.keybindNote.textContent = translate('hud.options.keybindHelpMouseCamera');
    const touch = this.host.hud.isMobileLayout();
    const columns = Object.entries(CATEGORY_TITLES).flatMap(([category, titleKey]) => {
      if (category === 'Action Bar' && touch) return [];
      const rows = category === 'Action Bar' ? this.barKeysRows() : this.actionRows(category);
      if (rows.length === 0) return [];
      return makeElement(
        'section',
        { class: 'kb-col' },
        makeElement('h3', { class: 'section' }, translate(titleKey)),
        ...rows,
      );
    });
    const toggles = makeElement('div', { class: 'kb-cols' }, ...controlRows(keybindOptionsSchema, this.host));
    const mouseHint = touch ? [] : [makeElement('p', { class: 'set-note' }, translate('hudChrome.keybinds.mouseHint'))];
    return {
      head: this.keybindNote,
      body: [toggles, ...mouseHint, makeElement('div', { class: 'kb-cols' }, ...columns)],
    };
  }

  relocalize(): void {
    this.leave();
  }

  resetToDefaults(): void {
    const { hud } = this.host;
    this.leave();
    hud.bindings.reset();
    hud.settings.reset(settingKeysOf(keybindOptionsSchema));
    hud.refreshKeybindLabels();
    this.keybindNote.textContent = translate('hud.options.keybindReset');
  }

  leave(): void {
    this.host.hooks.captureKey(null);
    this.capturingKey = null;
    this.keybindNote.textContent = '';
  }

  private offers({ id, category }: KeybindAction): boolean {
    if (category === 'Windows') return this.host.hud.answersTo(id);
    if (category === 'Tools') return this.host.hud.profile.keys.includes(id);
    return id !== 'attackMove' || this.host.values().attackMove;
  }

  /** The slots get their keys on the bars themselves. */
  private barKeysRows(): HTMLElement[] {
    const edit = () => {
      this.host.close();
      this.host.hud.actionBars.beginBinding((id, code) => {
        const action = keybindActionList.find((other) => other.id === id);
        return action ? this.bind(action, 0, code) : '';
      });
    };
    return [
      optionButton(translate('hudChrome.actionBar.editKeys'), 'edit-bar-keys', 'kb-actionbar-edit', edit),
      makeElement('p', { class: 'set-note' }, translate('hudChrome.actionBar.editKeysHint')),
    ];
  }

  private actionRows(category: string): HTMLElement[] {
    const actions = keybindActionList.filter((action) => action.category === category && this.offers(action));
    return actions.map((action) => this.actionRow(action));
  }

  private actionRow(action: KeybindAction): HTMLElement {
    const name = actionDisplayName(action);
    const keys = POSITIONS.map((position, index) => {
      const focusKey = `${action.id}:${index}`;
      const label = this.host.hud.bindings.labelAt(action.id, index);
      const capturing = this.capturingKey === focusKey;
      const text = label || translate('hud.options.unbound');
      const button = makeElement(
        'button',
        {
          type: 'button',
          class: 'btn kb-key',
          title: translate(position),
          'aria-label': `${name} ${translate(position)}: ${text}`,
          'data-focus-key': focusKey,
        },
        capturing ? '...' : text,
      );
      button.classList.toggle('capturing', capturing);
      button.classList.toggle('off', !label);
      button.addEventListener('click', () => this.beginCapture(action, index, focusKey));
      return button;
    });
    const primary = this.host.hud.bindings.labelAt(action.id, 0);
    const inlineKey = makeElement('span', { class: 'kb-inline-key' }, primary && `(${primary})`);
    return makeElement(
      'div',
      { class: 'kb-row' },
      makeElement('span', { class: 'kb-label' }, name, inlineKey),
      ...keys,
    );
  }

  private beginCapture(action: KeybindAction, index: number, focusKey: string): void {
    this.capturingKey = focusKey;
    this.keybindNote.textContent = translate('hud.options.keybindCapture', { action: actionDisplayName(action) });
    this.host.redraw();
    this.host.hooks.captureKey((code) => {
      this.capturingKey = null;
      this.keybindNote.textContent =
        code === null ? translate('hud.options.keybindCancelled') : this.bind(action, index, code);
      this.host.redraw();
    });
  }

  /** Answers the sentence that tells how it went. */
  private bind(action: KeybindAction, index: number, code: string): string {
    const { hud } = this.host;
    const taken = action.kind === 'held' ? bareCode(code) : code;
    const holds = (other: KeybindAction) => hud.bindings.codesForAction(other.id).includes(taken);
    const former = keybindActionList.filter((other) => other !== action && this.offers(other) && holds(other));
    if (!hud.bindings.bind(action.id, index, code))
      return translate('hud.options.keybindReserved', { key: keyLabel(code) });
    hud.refreshKeybindLabels();
    const values = { action: actionDisplayName(action), key: keyLabel(taken) };
    const loser = former.find((other) => !holds(other));
    return loser
      ? translate('hud.options.keybindTaken', { ...values, other: actionDisplayName(loser) })
      : translate('hud.options.keybindBound', values);
  }
}
