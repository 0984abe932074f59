// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest';
import { itemDefs } from '../../../game/content/items/itemDefs';
import '../../../game/language/en/kal7/tools';
import { createDomWriter } from '../../kit/createDomWriter';
import { makeElement } from '../../kit/elements';
import { mountAutoSkillToggles } from './autoSkillToggles';
import { mountPotionThresholdPopover } from './potionThreshold';
import { kal7ToolsModel } from './toolsModel';

it('shows the best potion that he may drink, and each only once', () => {
  const model = kal7ToolsModel((id) => itemDefs[id]);
  const inventory = ['minor_healing_potion', 'healing_potion', 'lesser_mana_potion'].map((itemId) => ({ itemId }));
  const input = {
    profile: 'kal7-gameplay-port',
    autoBattleActive: true,
    autoCollectActive: false,
    autoBattleKeybind: 'SR',
    autoCollectKeybind: '',
    inventory,
  };
  expect(model.tick({ ...input, playerLevel: 10 }).potionIds).toEqual(['minor_healing_potion', null]);
  expect(model.tick({ ...input, playerLevel: 80 }).potionIds).toEqual(['healing_potion', 'lesser_mana_potion']);
  expect(model.tick({ ...input, profile: 'qel-classic' }).visible).toBe(false);
});

it('sends a threshold when the slider is let go, not while it moves', () => {
  const root = document.body.appendChild(makeElement('div'));
  const slots = (['health', 'mana'] as const).map((kind) => ({ kind, seat: root.appendChild(makeElement('span')) }));
  const setThreshold = vi.fn();
  const thresholds = () => ({ health: 50, mana: 30 });
  mountPotionThresholdPopover({ root, slots, thresholds, setThreshold, hideTooltip: vi.fn() });
  const [health, mana] = root.querySelectorAll<HTMLElement>('.kal7-potion-config');
  const popover = root.querySelector<HTMLElement>('[role=dialog]');
  const slider = root.querySelector('input') as HTMLInputElement;
  health.click();
  mana.click();
  expect([popover?.hidden, slider.value]).toEqual([false, '30']);
  slider.value = '65';
  slider.dispatchEvent(new Event('input'));
  expect(root.querySelector('output')?.textContent).toBe('65%');
  expect(setThreshold).not.toHaveBeenCalled();
  slider.dispatchEvent(new Event('change'));
  expect(setThreshold.mock.calls).toEqual([['mana', 65]]);
  mana.click();
  expect(popover?.hidden).toBe(true);
});

it('takes a skill out of automatic use by the mark on its slot', () => {
  const button = document.body.appendChild(makeElement('button'));
  const world = {
    cfg: { gameProfile: 'kal7-gameplay-port' },
    kal7PlayerState: () => ({ kal7DisabledAutoSkills: [1104] }),
    setKal7AutoSkillEnabled: vi.fn(),
  };
  const toggles = mountAutoSkillToggles({
    world: world as never,
    slots: [{ button }],
    writer: createDomWriter(),
    abilityName: (id) => id,
    attachTooltip: vi.fn(),
    hideTooltip: vi.fn(),
  });
  const mark = document.querySelector<HTMLElement>('.kal7-auto-skill-toggle');
  toggles?.paint(() => 'kal7_skill_1102');
  expect(mark?.getAttribute('aria-pressed')).toBe('true');
  mark?.click();
  toggles?.paint(() => 'kal7_skill_1104');
  mark?.click();
  expect(world.setKal7AutoSkillEnabled.mock.calls).toEqual([
    [1102, false],
    [1104, true],
  ]);
  toggles?.paint(() => 'healing_potion');
  expect([mark?.style.display, mark?.hasAttribute('aria-label')]).toEqual(['none', false]);
  mark?.click();
  expect(world.setKal7AutoSkillEnabled).toHaveBeenCalledTimes(2);
});
