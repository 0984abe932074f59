// @vitest-environment happy-dom
import { expect, test, vi } from 'vitest';
import { Sparring } from '../../game/sim/classes/testSparring';
import { wholeHud } from '../hud/testWholeHud';

vi.mock('../../icons/images', async (real) =>
  Object.fromEntries(Object.keys(await real()).map((name) => [name, () => ''])),
);
vi.mock('../../icons/warming', () => ({ warmIcon: () => null }));

test('what was learnt in a shape goes on the bar that a server has kept, and nothing that was taken off elsewhere', async () => {
  const { world } = new Sparring('druid', { roll: null });
  world.setPlayerLevel(10);
  let kept: unknown = null;
  vi.spyOn(world, 'takeActionBarLayoutRestore').mockImplementation(() => kept);
  vi.spyOn(world, 'saveActionBarLayout').mockImplementation((layout) => {
    kept = structuredClone(layout);
    return true;
  });
  const enter = async () => {
    const { actionBars } = await wholeHud(world);
    actionBars.everyFrame(0);
    actionBars.everyQuarter();
    return actionBars;
  };
  await enter();
  world.setPlayerLevel(19);
  const back = await enter();
  expect(back.hasAbility('faerie_fire')).toBe(true);

  back.removeAbility('faerie_fire');
  back.everyQuarter();
  // The other machine last saw him long ago.
  for (const key of Object.keys(localStorage)) if (key.endsWith(':offered')) localStorage.setItem(key, '[]');
  for (const key of Object.keys(localStorage)) if (key.endsWith(':normal')) localStorage.setItem(key, '[]');
  expect((await enter()).hasAbility('faerie_fire')).toBe(false);
});
