import { expect, it } from 'vitest';
import { buildRiftFloor } from '../../game/content/instances/rifts/buildRiftFloor';
import { riftOrigin, riftSite } from '../../game/content/instances/rifts/riftInterior';
import { framedView, interiorTitle, interiorView } from './interiorPlan';
import { isShown, toMap } from './projection';
import { riftRoomBounds } from './riftMap';

it('names the floor of a rift, fills the map with it, and keeps its ends off the edge', () => {
  const titles = [5, 10].map((seed) => {
    const floor = buildRiftFloor(seed, 20, 0);
    const [site, origin] = [riftSite(floor, riftOrigin(2, 0)), riftOrigin(2, 0)];
    const view = interiorView(site, 560);
    const ends = [floor.entry, floor.layout.dais].map(({ x, z }) => toMap(view, { x: origin.x + x, z: origin.z + z }));
    expect(ends[0].my - ends[1].my).toBeGreaterThan(250);
    for (const end of ends) expect(isShown(view, end, -24)).toBe(true);
    // All of it lies in the round map, too.
    const round = framedView(site, 162, 1, origin);
    const { minX, maxX, minZ, maxZ } = riftRoomBounds(floor.layout);
    for (const [x, z] of [
      [minX, minZ],
      [maxX, maxZ],
    ]) {
      const corner = round && toMap(round, { x: origin.x + x, z: origin.z + z });
      expect(corner && Math.hypot(corner.mx - 81, corner.my - 81)).toBeLessThan(81);
    }
    return interiorTitle(site);
  });
  expect(titles).toEqual([buildRiftFloor(5, 20, 0).name, buildRiftFloor(10, 20, 0).name]);
});
