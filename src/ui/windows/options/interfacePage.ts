import '../../../game/language/en/optionPages';
import '../../../game/language/en/deedsWindow';
import { soundEffects } from '../../../game/audio/soundEffects';
import { isSupportedLanguage, languageLabels } from '../../../game/language/languages';
import { switchLanguage } from '../../../game/language/page';
import { getLanguage, type TextKey, translate } from '../../../game/language/translate';
import { uiScaleFor } from '../../../game/settings/device';
import { type ThemePresetId, uiThemePaletteKeys, uiThemePresets } from '../../../game/settings/theme';
import { buildDropdown, setDropdownValue } from '../../hud/popups/dropdown';
import type { ChatClock } from '../../hud/services';
import { makeElement, within } from '../../kit/elements';
import { focusByKey } from '../../kit/repaint';
import { tabStripHtml, wireTabStrip } from '../../kit/tabs';
import type { OptionsPage, PageContent, PageHost } from './page';
import { choiceRow, controlRows, optionButton, settingRow, toggleRow } from './rows';
import {
  type ChoiceOption,
  effectiveControls,
  INTERFACE_TABS,
  type InterfaceTab,
  interfaceOptionsSchema,
  type OptionControl,
  settingKeysOf,
} from './schemas';

const PANEL_ID = 'interface-tabpanel';
const THEMES = (Object.keys(uiThemePresets) as ThemePresetId[]).map(
  (value): ChoiceOption<ThemePresetId> => ({ value, labelKey: `hudChrome.theme.presets.${value}` }),
);
const CLOCKS = (['12h', '24h'] as const).map(
  (value): ChoiceOption<ChatClock> => ({ value, labelKey: `hudChrome.chatTimestamps.clock${value}` }),
);

const CHAT_NOTES: OptionControl[] = [
  { control: 'note', labelKey: 'hudChrome.chatTimestamps.note' },
  { control: 'note', labelKey: 'hudChrome.chatWindow.note' },
];

const resetRow = (labelKey: TextKey, reset: () => void) =>
  settingRow(labelKey, optionButton(translate('hudChrome.chatWindow.resetAction'), labelKey, '', reset));

/** A page is made anew at every opening of the menu. */
let lastTab: InterfaceTab = 'general';

export class InterfacePage implements OptionsPage {
  readonly titleKey = 'hud.options.interface';
  private interfaceTab = lastTab;
  private switchingLanguage = false;
  /** What he has chosen here: a realm takes a moment to say the same. */
  private autoEquip: boolean | null = null;

  constructor(private readonly host: PageHost) {}

  draw(): PageContent {
    const { hud } = this.host;
    const controls = interfaceOptionsSchema(this.host.values(), this.host.hooks.desktop)[this.interfaceTab];
    const settings = controlRows(effectiveControls(controls, hud.isMobileLayout()), this.host);
    const rows: Record<InterfaceTab, () => HTMLElement[]> = {
      general: () => [this.languageRow(), ...this.themeRows(), ...settings],
      frames: () => [...settings, resetRow('hudChrome.frameReset.label', () => hud.resetUnitFrames())],
      chat: () => [
        ...settings,
        ...this.chatTimestampRows(),
        resetRow('hudChrome.chatWindow.reset', () => hud.chat.resetFrame()),
        ...this.deedBroadcastToggleRow(),
        ...controlRows(CHAT_NOTES, this.host),
      ],
      combat: () => [...settings, ...this.autoEquipRow()],
    };
    const panel = makeElement(
      'div',
      { id: PANEL_ID, role: 'tabpanel', 'aria-labelledby': `opt-tab-${this.interfaceTab}` },
      ...rows[this.interfaceTab](),
    );
    return { head: this.tabStrip(), body: [panel] };
  }

  /** All four tabs, not only the one in sight. */
  resetToDefaults(): void {
    const { settings } = this.host.hud;
    settings.reset(
      settingKeysOf(Object.values(interfaceOptionsSchema(this.host.values(), this.host.hooks.desktop)).flat()),
    );
    settings.set('uiScale', uiScaleFor(innerHeight));
  }

  private tabStrip(): HTMLElement {
    const strip = makeElement('div');
    strip.innerHTML = tabStripHtml({
      ariaLabel: translate(this.titleKey),
      stripClass: 'tab-strip opt-tabs',
      tabClass: 'opt-tab',
      selectedClass: 'on',
      panelId: PANEL_ID,
      selected: this.interfaceTab,
      tabs: INTERFACE_TABS.map((id) => ({
        id,
        label: translate(`hudChrome.interfaceTabs.${id}`),
        buttonId: `opt-tab-${id}`,
      })),
    });
    for (const tab of strip.querySelectorAll<HTMLElement>('.opt-tab')) tab.dataset.focusKey = tab.id;
    wireTabStrip(strip, 'opt-tab', (id) => {
      this.interfaceTab = lastTab = id as InterfaceTab;
      this.host.redraw();
      within(this.host.root, '.opt-body').scrollTop = 0;
      focusByKey(this.host.root, `opt-tab-${id}`);
    });
    return strip;
  }

  private languageRow(): HTMLElement {
    const status = makeElement('span', { class: 'set-note', role: 'status' });
    const choose = async (code: string): Promise<void> => {
      if (!this.switchingLanguage && isSupportedLanguage(code) && code !== getLanguage()) {
        soundEffects.click();
        this.switchingLanguage = true;
        await switchLanguage(code, (text) => status.replaceChildren(text));
        this.switchingLanguage = false;
      }
      setDropdownValue(menu, getLanguage());
    };
    const languages = Object.entries(languageLabels).map(([value, label]) => ({ value, label }));
    const menu = buildDropdown(languages, getLanguage(), choose, '', { ariaLabel: translate('hud.options.language') });
    menu.classList.add('set-lang-select');
    menu.firstElementChild?.setAttribute('data-focus-key', 'language');
    return settingRow('hud.options.language', status, menu);
  }

  private themeRows(): HTMLElement[] {
    const { hooks } = this.host;
    const { preset, custom } = hooks.theme.get();
    const show = (): void => {
      hooks.applyTheme();
      this.host.redraw();
    };
    const reset = optionButton(
      translate('hudChrome.theme.reset'),
      'theme-reset',
      '',
      () => {
        hooks.theme.resetCustom();
        show();
      },
      Object.keys(custom).length === 0,
    );
    const knobs = uiThemePaletteKeys.map((knob) => {
      const input = makeElement('input', { type: 'color', value: custom[knob] ?? uiThemePresets[preset][knob] });
      // No redraw: it would close the picker that is being dragged.
      input.addEventListener('input', () => {
        hooks.theme.setCustom(knob, input.value);
        hooks.applyTheme();
        reset.disabled = false;
      });
      return makeElement('label', {}, input, translate(`hudChrome.theme.knob.${knob}`));
    });
    const choosePreset = (id: ThemePresetId): void => {
      hooks.theme.setPreset(id);
      show();
    };
    return [
      choiceRow('hudChrome.theme.preset', THEMES, preset, choosePreset),
      settingRow('hudChrome.theme.customColors', reset),
      makeElement('div', { class: 'theme-color-grid' }, ...knobs),
    ];
  }

  /** The realm keeps this one: it can't be changed again until the realm has answered. */
  private deedBroadcastToggleRow(): HTMLElement[] {
    const setting = this.host.hooks.deedBroadcasts;
    if (!setting) return [];
    const labelKey = 'hudChrome.deeds.broadcastsLabel';
    const holder = makeElement('div');
    const show = (on: boolean, isWaiting: boolean): void => {
      const row = toggleRow(labelKey, on, (wish) => change(wish, on), isWaiting);
      row.lastElementChild?.setAttribute('aria-busy', String(isWaiting));
      holder.replaceChildren(row);
    };
    const change = async (wish: boolean, before: boolean): Promise<void> => {
      show(wish, true);
      show(await setting.set(wish).catch(() => before), false);
      focusByKey(holder, labelKey);
    };
    show(true, true);
    setting
      .get()
      .catch(() => true)
      .then((on) => show(on, false));
    return [holder];
  }

  /** It goes with the character. KAL7's gear has its own rules. */
  private autoEquipRow(): HTMLElement[] {
    const world = this.host.hud.world();
    if (world.kal7PlayerState()) return [];
    const change = (on: boolean): void => {
      this.autoEquip = on;
      world.setAutoEquip(on);
      this.host.redraw();
    };
    return [toggleRow('hudChrome.options.autoEquip', this.autoEquip ?? world.autoEquip, change)];
  }

  private chatTimestampRows(): HTMLElement[] {
    const { chat } = this.host.hud;
    const change = (choice: { timestamps: boolean } | { clock: ChatClock }): void => {
      Object.assign(chat, choice);
      this.host.redraw();
    };
    return [
      toggleRow('hudChrome.chatTimestamps.show', chat.timestamps, (timestamps) => change({ timestamps })),
      choiceRow('hudChrome.chatTimestamps.format', CLOCKS, chat.clock, (clock) => change({ clock }), !chat.timestamps),
    ];
  }
}
