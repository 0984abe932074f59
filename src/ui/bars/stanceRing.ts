import { soundEffects } from '../../game/audio/soundEffects';
import type { KnownAbility } from '../../game/content/abilities/ability';
import { contentText } from '../../game/language/contentText';
import type { Entity } from '../../game/sim/world/entity';
import type { HudServices } from '../hud/services';
import { append, byId } from '../kit/elements';
import { slotIconCss } from './actionBarPainter';
import { isStance } from './actionBarState';

export const stancesAmong = (known: readonly KnownAbility[]): KnownAbility[] =>
  known.filter(({ def }) => isStance(def) && !def.passive);

/** The one that he is in. A shout stands beside them, and is none that he could be in. */
export const stanceOn = (stances: readonly KnownAbility[], { id, auras }: Entity): string | null =>
  stances.find(
    ({ def }) =>
      def.exclusiveGroup !== 'warrior_shout' && auras.some((aura) => aura.id === def.id && aura.sourceId === id),
  )?.def.id ?? null;

/** The stances, shouts and auras of warriors and paladins, in a row of their own beside the bars. */
export class StanceRing {
  private readonly bar = byId('stancebar');
  private buttons: { id: string; button: HTMLElement }[] = [];

  constructor(private readonly hud: HudServices) {}

  /** When the known abilities changed. */
  rebuild(): void {
    const stances = stancesAmong(this.hud.world().known);
    this.bar.replaceChildren();
    this.bar.style.display = stances.length > 0 ? 'flex' : 'none';
    this.buttons = stances.map((stance) => ({ id: stance.def.id, button: this.buildButton(stance) }));
  }

  render(): void {
    const { player } = this.hud.world();
    for (const { id, button } of this.buttons) {
      const active = player.auras.some((aura) => aura.id === id && aura.sourceId === player.id);
      this.hud.writer.setAttr(button, 'aria-pressed', active ? 'true' : 'false');
    }
  }

  private buildButton(stance: KnownAbility): HTMLElement {
    const { hud } = this;
    const { id } = stance.def;
    const button = append(this.bar, 'button', 'action-btn stance-btn');
    button.dataset.action = id;
    button.setAttribute('aria-label', contentText({ kind: 'ability', id, field: 'name' }));
    append(button, 'span', 'icon-label').style.backgroundImage = slotIconCss('ability', id);
    hud.attachTooltip(button, () => hud.abilityTooltip(stance));
    button.addEventListener('click', () => {
      if (hud.consumePeek()) return hud.hideTooltip();
      soundEffects.click();
      hud.world().castAbility(id);
    });
    return button;
  }
}
