import { expect, it } from 'vitest';
import { builtinWorld } from '../builtinWorld';
import { dungeonDefs } from '../instances/dungeonDefs';
import { buildingContainsPoint, buildingGroundFit, grandArmouryLandmark, lotContainsPoint } from './buildings';
import {
  eastbrookTownLayout as eastbrook,
  eastbrookBuildingsById,
  eastbrookNpcSpotsById,
  eastbrookStationsById,
} from './eastbrookTownLayout';
import { fenbridgeTownLayout as fenbridge, fenbridgeBuildingsById, fenbridgeNpcSpotsById } from './fenbridgeTownLayout';
import { doorFacing } from './fixtures';
import { wallProps } from './layoutProps';

it.each([
  [eastbrookBuildingsById.eastbrook_bank.frontStandingPoint, 14.1569, 8.6852],
  [eastbrookBuildingsById.eastbrook_inn.frontStandingPoint, -10.0188, 13.6218],
  [eastbrookBuildingsById.eastbrook_grand_armoury.frontStandingPoint, 12, -5.5],
  [eastbrookStationsById.station_eastbrook_kitchens.position, -11.4553, 11.4593],
  [eastbrookNpcSpotsById.the_merchant.position, -4.3764, 7.9678],
  [eastbrookNpcSpotsById.smith_haldren.position, 5.6179, 15.0747],
  [eastbrookNpcSpotsById.cook_marlow.position, -12.7808, 10.3167],
  [eastbrook.roads[3].points[0], -4.2485, 4.1243],
  [eastbrook.wall.gates[2].crossing, -7.1905, 27.4747],
  [fenbridgeBuildingsById.fenbridge_gilded_strongbox.frontStandingPoint, 15.1017, 306.7929],
  [fenbridgeNpcSpotsById.provisioner_hale.position, -12.4248, 314.9471],
  [fenbridgeNpcSpotsById.tanner_hesk.position, 3.0534, 315.56],
  [fenbridge.repeated.boardwalks[11].position, 12, 300.3333],
])('computes place %# from the buildings', (place, x, z) => {
  expect(place.x).toBeCloseTo(x, 3);
  expect(place.z).toBeCloseTo(z, 3);
});

it.each([
  [eastbrook.wall, 26],
  [fenbridge.wall, 16],
])('fills a ring between its gates, one piece a gate mirrored', (wall, count) => {
  expect(wall.segments).toHaveLength(count);
  expect(wallProps(wall).filter((piece) => piece.mirrored)).toHaveLength(wall.gates.length);
  const walled = wall.segments.reduce((sum, segment) => sum + segment.endAngle - segment.startAngle, 0);
  const open = wall.gates.reduce((sum, gate) => sum + gate.endAngle - gate.startAngle, 0);
  expect(walled + open).toBeCloseTo(2 * Math.PI);
});

it('stands a building at the height of its door, with masonry down to the lowest corner', () => {
  const { plot, landmark } = grandArmouryLandmark;
  const fit = buildingGroundFit({ ...plot, kind: 'house', landmark }, (x) => 13 - x);
  expect(fit.entranceGroundY).toBeCloseTo(0);
  expect(fit.cameraTopY).toBeCloseTo(15);
  expect(fit.foundationSkirtDepth).toBeCloseTo(9 - 1.35);
});

it('turns a lot one way and an ordinary building the other', () => {
  const plot = { x: 0, z: 0, w: 13, d: 9, rot: Math.PI / 4, kind: 'house' } as const;
  expect([lotContainsPoint(plot, 4, 4), buildingContainsPoint(plot, 4, 4)]).toEqual([false, true]);
  expect(buildingContainsPoint({ ...plot, id: 'eastbrook_inn' }, 4, 4)).toBe(false);
});

it("turns a castle's entrance as the castle looks, whatever road passes by", () => {
  const { the_last_keep: keep, dawnhold_castle: dawnhold } = dungeonDefs;
  expect([keep, dawnhold].map(({ doorPos }) => doorFacing(builtinWorld, doorPos))).toEqual([0, 0]);
});
