import { soundEffects } from '../../../game/audio/soundEffects';
import { kal7SkillIdOf } from '../../../game/content/kal7/skills/skillAbilities';
import { SECOND_PROFILE } from '../../../game/content/shared/profileClasses';
import { translate } from '../../../game/language/translate';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import type { DomWriter } from '../../kit/createDomWriter';
import { makeElement } from '../../kit/elements';
import { tooltipBlock } from '../tooltips/tooltipBlock';

type AskedWorld = Pick<GameWorld, 'cfg' | 'kal7PlayerState' | 'setKal7AutoSkillEnabled'>;

export interface AutoSkillDeps {
  world: AskedWorld;
  slots: readonly { button: HTMLElement }[];
  writer: DomWriter;
  abilityName(abilityId: string): string;
  attachTooltip(element: HTMLElement, html: () => string): void;
  hideTooltip(): void;
}

const isPress = ({ key }: KeyboardEvent): boolean => key === 'Enter' || key === ' ' || key === 'Spacebar';

/** On every slot that holds a skill, a small toggle that says whether fighting by oneself may use it. */
export function mountAutoSkillToggles(deps: AutoSkillDeps) {
  const { world, writer, abilityName } = deps;
  if (world.cfg.gameProfile !== SECOND_PROFILE) return null;
  const isEnabled = (skillId: number) => !world.kal7PlayerState()?.kal7DisabledAutoSkills?.includes(skillId);

  const toggles = deps.slots.map(({ button }) => {
    const seat = makeElement('span', { class: 'kal7-auto-skill-seat' });
    const toggle = makeElement('button', { type: 'button', class: 'kal7-auto-skill-toggle' });
    const slot = { toggle, abilityId: '', skillId: undefined as number | undefined };
    button.before(seat);
    seat.append(button, toggle);

    const flip = (event: Event): void => {
      event.preventDefault();
      event.stopPropagation();
      if (slot.skillId === undefined) return;
      world.setKal7AutoSkillEnabled(slot.skillId, !isEnabled(slot.skillId));
      soundEffects.click();
      deps.hideTooltip();
    };
    toggle.addEventListener('click', flip);
    toggle.addEventListener('keydown', (event) => isPress(event) && flip(event));
    deps.attachTooltip(toggle, () => {
      if (slot.skillId === undefined) return '';
      const hint = isEnabled(slot.skillId) ? 'skillAutomaticUseOnTooltip' : 'skillAutomaticUseOffTooltip';
      return tooltipBlock(
        translate('hudChrome.kal7.actionTools.skillAutomaticUse'),
        translate(`hudChrome.kal7.actionTools.${hint}`, { ability: abilityName(slot.abilityId) }),
      );
    });
    return slot;
  });

  return {
    paint(abilityIdAt: (slot: number) => string | null): void {
      const off = world.kal7PlayerState()?.kal7DisabledAutoSkills;
      for (let index = 0; index < toggles.length; index++) {
        const slot = toggles[index];
        const abilityId = abilityIdAt(index) ?? '';
        if (abilityId !== slot.abilityId) {
          slot.abilityId = abilityId;
          slot.skillId = kal7SkillIdOf(abilityId);
        }
        const { toggle, skillId } = slot;
        const enabled = skillId !== undefined && !off?.includes(skillId);
        writer.setDisplay(toggle, skillId === undefined ? 'none' : 'block');
        writer.setAttr(toggle, 'data-ability-id', abilityId || null);
        writer.toggleClass(toggle, 'active', enabled);
        writer.setAttr(toggle, 'aria-pressed', enabled ? 'true' : 'false');
        writer.setAttr(toggle, 'aria-label', skillId === undefined ? null : ariaLabel(enabled, abilityName(abilityId)));
      }
    },
  };
}

const ariaLabel = (enabled: boolean, ability: string): string =>
  translate(`hudChrome.kal7.actionTools.skillAutomaticUse${enabled ? 'On' : 'Off'}Aria`, { ability });
