// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest';
import { makeAura } from '../../game/sim/auras/makeAura';
import { addMob, testWorld } from '../../game/sim/world/testWorld';
import { element, testHud, textsOf } from '../kit/testPage';
import { TargetAurasWindow } from './targetAurasWindow';

vi.mock('../../icons/images', () => ({ iconImageUrl: (_: string, id: string) => id }));
vi.mock('../../icons/warming', () => ({ warmIcon: () => null }));

it('lists the own auras first, in rows that stay, under the stored choices', () => {
  for (const name of ['filter', 'rows', 'opacity']) localStorage.setItem(`qel_target_auras_${name}`, 'rubbish');
  const world = testWorld();
  const other = world.entities.get(world.addPlayer('mage', '<b>Osk</b>')) ?? world.player;
  const wolf = addMob(world, 'forest_wolf', { x: 0, z: 5 });
  wolf.auras.push(
    makeAura(other, 'burn', 'Burn', 'dot', 30, 9, 'fire', { stacks: 3 }),
    makeAura(wolf, 'fury', 'Fury', 'buff_haste', 90, 1, 'physical'),
    makeAura(world.player, 'shatter_rest', 'Shatter', 'internal_cd', 9, 0, 'frost'),
    makeAura(world.player, 'cut', 'Cut', 'dot', 4, 1, 'physical'),
  );
  world.targetEntity(wolf.id);
  const { hud, page } = testHud(world);
  const window = new TargetAurasWindow(hud);
  expect(textsOf('.ta-name')).toEqual([]);

  window.toggle();
  expect(textsOf('.ta-name')).toEqual(['Cut', 'Burn', 'Fury']);
  expect(textsOf('.ta-debuff-rows .ta-source')).toEqual(['Tester', '<b>Osk</b>']);
  expect([textsOf('.own .ta-name'), textsOf('.expiring .ta-name')]).toEqual([['Cut'], ['Cut']]);
  const { writes } = page;
  window.everyTenth();
  expect(page.writes).toBe(writes);

  const firstRow = element('.ta-row');
  wolf.auras.pop();
  element('[data-aura-filter=debuffs]').click();
  expect(element('.ta-row')).toBe(firstRow);
  expect([textsOf('.ta-name'), textsOf('.ta-debuff-count, .ta-buff-count')]).toEqual([['Burn'], ['1', '0/1']]);
  for (let presses = 0; presses < 5; presses++) element('.ta-visible-rows-less').click();

  new TargetAurasWindow(testHud(world).hud);
  expect([textsOf('.ta-name'), element('.ta-visible-rows-value').textContent]).toEqual([['Burn'], '3']);
});
