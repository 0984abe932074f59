import '../../../game/language/en/optionPages';
import { GamepadBindings, gamepadActions } from '../../../game/input/gamepad/gamepadBindings';
import { BUTTON } from '../../../game/input/gamepad/padButtons';
import { actionDisplayName, keybindActionList } from '../../../game/input/keyActions';
import { translate, translateOptional } from '../../../game/language/translate';
import { isHotbarButton } from '../../gamepad/crossHotbarCells';
import { padButtonLabel, padGlyphHtml } from '../../gamepad/padGlyphs';
import { buildDropdown } from '../../hud/popups/dropdown';
import { makeElement } from '../../kit/elements';
import type { OptionsPage, PageContent, PageHost } from './page';
import { controlRows, optionButton } from './rows';
import { controllerOptionsSchema, crossHotbarDisplaySchema, settingKeysOf } from './schemas';

const OWN_NAMES: Record<string, string> = { escape: 'menu', cycleHotbarSet: 'cycleSet' };

function actionLabel(id: string): string {
  if (id === 'none') return translate('hud.options.unbound');
  const own =
    translateOptional(`hudChrome.controller.${OWN_NAMES[id] ?? id}Action`) ??
    translateOptional(`hudChrome.controller.${id}`);
  const key = keybindActionList.find((action) => action.id === id);
  return own ?? (key ? actionDisplayName(key) : id);
}

/** What the pad in the player's hands does, button by button. */
export class ControllerPage implements OptionsPage {
  readonly titleKey = 'hudChrome.controller.title';
  readonly wide = 'kb-wide';

  constructor(private readonly host: PageHost) {}

  /** What the buttons do can be chosen before a pad is there. */
  private get bindings(): GamepadBindings {
    return this.host.hud.padLayer?.bindings ?? new GamepadBindings();
  }

  draw(): PageContent {
    const { host } = this;
    const pad = host.hud.padLayer;
    const heading = (text: string) => makeElement('h3', { class: 'section kb-cat' }, text);
    const note = (text: string) => makeElement('p', { class: 'set-note' }, text);
    const reset = () => {
      this.bindings.reset();
      host.redraw();
    };
    const resetLayout = () => {
      pad?.hotbar.reset();
      host.redraw();
    };
    return {
      body: [
        ...controlRows(controllerOptionsSchema, host),
        note(translate('hudChrome.controller.help')),
        heading(translate('hudChrome.controller.buttons')),
        makeElement('div', { class: 'kb-cols pad-buttons' }, ...this.buttonRows()),
        ...(this.hotbarIsOn ? [note(translate('hudChrome.controller.crossHotbarOwnsButtons'))] : []),
        optionButton(translate('hudChrome.controller.resetButtons'), 'reset-pad', '', reset),
        heading(translate('hudChrome.controller.crossHotbar')),
        note(translate('hudChrome.controller.crossHotbarHelp')),
        ...controlRows(crossHotbarDisplaySchema, host),
        note(translate('hudChrome.controller.crossHotbarEditHelp')),
        optionButton(translate('hudChrome.controller.crossHotbarResetLayout'), 'reset-xhb', '', resetLayout, !pad),
      ],
    };
  }

  resetToDefaults(): void {
    this.host.hud.settings.reset(settingKeysOf([...controllerOptionsSchema, ...crossHotbarDisplaySchema]));
  }

  private get hotbarIsOn(): boolean {
    return this.host.values().gamepadCrossHotbar;
  }

  private buttonRows(): HTMLElement[] {
    const { bindings } = this;
    const family = this.host.hud.padLayer?.input.getKind() ?? 'generic';
    const options = gamepadActions.map((id) => ({ value: id, label: actionLabel(id) }));
    const taken = (button: number) =>
      this.hotbarIsOn && (isHotbarButton(button) || button === BUTTON.LT || button === BUTTON.RT);
    return bindings
      .entries()
      .filter(({ button }) => !taken(button))
      .map(({ button, action }) => {
        const name = padButtonLabel(family, button);
        const list = buildDropdown(options, action, (chosen) => bindings.bind(button, chosen), '', {
          ariaLabel: name,
        });
        const label = makeElement('span', { class: 'kb-label', 'aria-label': name });
        label.innerHTML = padGlyphHtml(family, button);
        return makeElement('div', { class: 'kb-row' }, label, list);
      });
  }
}
