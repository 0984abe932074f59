// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { builtinWorld } from '../../game/content/builtinWorld';
import { testWorld } from '../../game/sim/world/testWorld';
import { wholeHud } from '../hud/testWholeHud';
import { element } from '../kit/testPage';

const { zones } = builtinWorld;

test('a map is first zoomed about the player, and that of another land about its middle', async () => {
  const world = testWorld({ content: { zones } });
  Object.assign(world.player.pos, { x: 40, z: -30 });
  const { map } = (await wholeHud(world)).windows;
  const centreOf = (zoneId: string) => {
    const { hub } = zones.find(({ id }) => id === zoneId) ?? expect.unreachable();
    map.open(hub);
    for (const button of ['out', 'out', 'in']) element(`#map-zoom-${button}`).click();
    map.everyFrame(0);
    return map.model?.view.center;
  };
  expect(centreOf('eastbrook_vale')).toEqual({ x: 40, z: -30 });
  expect(centreOf('mirefen_marsh')).toEqual({ x: 0, z: 360 });
});
