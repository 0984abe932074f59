import '../../../game/language/en/optionPages';
import '../../../game/language/en/touchControls';
import { LANGUAGE_CHANGE_EVENT } from '../../../game/language/page';
import { type TextKey, translate } from '../../../game/language/translate';
import { SETTINGS_CHANGE_EVENT } from '../../../game/settings/settings';
import type { HudServices } from '../../hud/services';
import { byId } from '../../kit/elements';
import { STRIP_ITEMS } from '../markup';
import { StripGesture } from './stripGesture';
import { StripPainter } from './stripPainter';

const TITLES: Record<(typeof STRIP_ITEMS)[number]['id'], TextKey> = {
  'mobile-menu-mount': 'hudChrome.keybinds.mount',
  'mobile-menu-chat': 'hud.keybinds.actions.chat',
  'mobile-menu-map': 'hud.keybinds.actions.map',
  'mobile-menu-bags': 'hud.keybinds.actions.bags',
  'mobile-social': 'hud.keybinds.actions.social',
  'mobile-quest': 'questUi.log.title',
  'mobile-menu-char': 'hud.keybinds.actions.char',
  'mobile-menu-spellbook': 'abilityUi.spellbook.title',
  'mobile-menu': 'hud.options.gameMenu',
  'mobile-more': 'hud.core.mobileMoreAria',
};

/** The quick actions: one button, from which ten come out in a row. */
export class MobileMenuStrip {
  readonly gesture: StripGesture;
  private readonly anchor = byId('mobile-menu-anchor');
  private readonly strip: StripPainter;

  constructor(hud: HudServices) {
    const items = STRIP_ITEMS.map(({ id }) => byId(id));
    this.strip = new StripPainter(hud.writer, 'menu', items);
    this.gesture = new StripGesture({
      anchor: this.anchor,
      items,
      cancel: byId('mobile-menu-cancel'),
      anchorRole: 'toggle',
      tapMenus: () => hud.settings.get('touchTapMenus'),
      count: () => items.length,
      direction: () => (document.body.classList.contains('left-handed') ? 'right' : 'left'),
      choose: (index, how) => {
        // A tap has reached the item's own button already.
        if (how === 'gesture') items[index].click();
        this.anchor.blur();
      },
      onCancel: () => this.anchor.blur(),
      repaint: () => this.strip.paint(this.gesture.openState, (index) => translate(TITLES[STRIP_ITEMS[index].id])),
    });
    const label = (): void => {
      const key = hud.settings.get('touchTapMenus') ? 'hudChrome.mobile.menuAnchorTap' : 'hudChrome.mobile.menuAnchor';
      this.anchor.setAttribute('aria-label', translate(key));
      for (const { id } of STRIP_ITEMS) byId(id).setAttribute('aria-label', translate(TITLES[id]));
    };
    label();
    for (const type of [SETTINGS_CHANGE_EVENT, LANGUAGE_CHANGE_EVENT]) addEventListener(type, label);
  }
}
