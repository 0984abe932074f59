import { expect, it } from 'vitest';
import { battlegroundOrigin, FLAG_TEMPLATE, fieldTeams } from '../../../game/content/contests/battleground';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import { battlegroundMapView } from './fieldChart';
import { renderTerrainMapRaster } from './fieldRaster';

it('shows each team its own side of the field from home', () => {
  const origin = battlegroundOrigin(3);
  const unit = (x: number, z: number) => ({ pos: { x: origin.x + x, z: origin.z + z }, facing: 1 });
  const fighter = (pid: number, team: 0 | 1) => ({ pid, name: `Osk${pid}`, team, dead: pid === 2, carrying: false });
  const flags = [{ state: 'dropped' }, { state: 'home' }];
  const players = [fighter(1, 1), fighter(2, 1), fighter(3, 0), fighter(4, 1)];
  const crimson = { ...unit(12, 30), templateId: FLAG_TEMPLATE, color: fieldTeams[0].color };
  const world = {
    bgInfo: { match: { myTeam: 1, players, flags } },
    playerId: 1,
    player: unit(5, 118),
    entities: new Map<number, object>([
      [1, unit(5, 118)],
      [2, unit(10, -20)],
      [3, unit(10, -20)],
      [9, crimson],
    ]),
  } as unknown as GameWorld;
  const view = battlegroundMapView(world);
  expect(view.self).toEqual({ x: -5, z: -118, facing: 1 + Math.PI });
  expect(view.mates).toEqual([{ x: -10, z: 20, pid: 2, name: 'Osk2', dead: true, carrying: false }]);
  expect(view.flags).toMatchObject([
    { isHome: false, away: { x: -12, z: -30 } },
    { isHome: true, away: null },
  ]);
  // The own stand is at the foot of either team's map.
  expect(view.flags.map(({ stand }) => Math.sign(stand.z))).toEqual([1, -1]);
  world.player.pos.x = 0;
  expect(battlegroundMapView(world)).toMatchObject({ active: false, self: null, mates: [] });
});

it('paints both halves alike', () => {
  const [width, height] = [50, 140];
  const pixels = new Uint8ClampedArray(4 * width * height);
  renderTerrainMapRaster(pixels, width, height, 0.5, 50, 140, 1);
  const turned = new Uint8ClampedArray(pixels.length);
  renderTerrainMapRaster(turned, width, height, 0.5, -50, -140, -1);
  expect(turned).toEqual(pixels);
});
