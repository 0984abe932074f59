import type { HudOverlay, HudServices } from '../../hud/services';
import { abilityDisplayName } from '../../tooltips/phrases';
import { mountAutoSkillToggles } from './autoSkillToggles';

/** The toggles on the slots of the action bars. */
export class AutoSkillSeats implements HudOverlay {
  private readonly toggles;
  private readonly abilityIdAt;

  constructor(hud: HudServices) {
    const buttons = [...document.querySelectorAll<HTMLElement>('#actionbar-stack .action-btn')];
    const slots = buttons.map((button) => ({ button, slot: Number(button.dataset.hotbarSlot) }));
    this.abilityIdAt = (index: number): string | null => {
      const { slot } = slots[index];
      const action = slot === 0 ? hud.actionBars.seatAction : hud.actionBars.actions[slot - 1];
      return action?.type === 'ability' ? action.id : null;
    };
    this.toggles = mountAutoSkillToggles({
      world: hud.world(),
      slots,
      writer: hud.writer,
      abilityName: abilityDisplayName,
      attachTooltip: (element, html) => hud.attachTooltip(element, html),
      hideTooltip: () => hud.hideTooltip(),
    });
  }

  everyTenth(): void {
    this.toggles?.paint(this.abilityIdAt);
  }
}
