import { kal7UltimateClassOf } from '../../../game/content/kal7/skills/skillAbilities';
import type { HudOverlay, HudServices } from '../../hud/services';
import { abilityDisplayName } from '../../tooltips/phrases';
import { mountAutoSkillToggles } from './autoSkillToggles';
import { FULL_GAUGE } from './ultimateGauge';

/** The toggles on the slots of the action bars, and the ultimate's slot, which is dim until the gauge is full. */
export class AutoSkillSeats implements HudOverlay {
  private readonly buttons: readonly HTMLElement[];
  private readonly toggles;
  private readonly abilityIdAt;

  constructor(private readonly hud: HudServices) {
    this.buttons = [...document.querySelectorAll<HTMLElement>('#actionbar-stack .action-btn')];
    const slots = this.buttons.map((button) => ({ button, slot: Number(button.dataset.hotbarSlot) }));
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
    const isWaiting = (this.hud.world().player.kal7UltGauge ?? 0) < FULL_GAUGE;
    for (let index = 0; index < this.buttons.length; index++) {
      const abilityId = this.abilityIdAt(index);
      const waits = isWaiting && abilityId !== null && kal7UltimateClassOf(abilityId) !== undefined;
      this.hud.writer.toggleClass(this.buttons[index], 'kal7-awaits-gauge', waits);
    }
  }
}
