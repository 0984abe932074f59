import { zoneAt } from '../../game/content/activeWorld';
import { isInTown } from '../../game/content/professions/focus';
import { textHtml } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import type { Entity } from '../../game/sim/world/entity';
import type { HudOverlay, HudServices } from '../hud/services';
import { byId, makeElement } from '../kit/elements';
import { uiIconHtml } from '../kit/uiIcons';

export function standsInTown({ pos }: Entity): boolean {
  return isInTown(zoneAt(pos.x, pos.z), pos);
}

/** On the minimap's rim, while the player is in a town. */
export class TownFocusButton implements HudOverlay {
  private readonly button = makeElement('button', { type: 'button', id: 'mm-town-focus', hidden: '' });

  constructor(private readonly hud: HudServices) {
    const { button } = this;
    button.innerHTML = uiIconHtml('professions');
    button.addEventListener('click', () => hud.toggleWindow('townFocus'));
    hud.attachTooltip(button, () => `<div class="tt-title">${textHtml('hudChrome.townFocus.title')}</div>`);
    byId('minimap-wrap').append(button);
    this.relocalize();
  }

  everySecond(): void {
    const isOfUse = this.hud.answersTo('townFocus') && standsInTown(this.hud.world().player);
    this.hud.writer.setAttr(this.button, 'hidden', isOfUse ? null : '');
  }

  relocalize(): void {
    this.button.setAttribute('aria-label', translate('hudChrome.townFocus.title'));
  }
}
