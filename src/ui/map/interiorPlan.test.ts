import { expect, it } from 'vitest';
import { dungeonDefs } from '../../game/content/instances/dungeonDefs';
import { buildRiftFloor } from '../../game/content/instances/rifts/buildRiftFloor';
import { riftOrigin, riftSite } from '../../game/content/instances/rifts/riftInterior';
import { dungeonInstanceOrigin } from '../../game/content/instances/space';
import { interiorPlaceAt, interiorTitle, interiorView } from './interiorPlan';
import { isShown, toMap } from './projection';

it.each([
  ['the_last_keep', 26, 0, 'The Last Keep: Undercroft'],
  ['the_last_keep', 0, 24, 'The Last Keep: State Floor'],
  ['the_last_keep', 0, 72, 'The Last Keep: Residence'],
  ['the_last_keep', 33, 95, 'The Last Keep: Tower'],
  ['dawnhold_castle', 0, 12, 'Dawnhold Castle: Ground Floor'],
  ['dawnhold_castle', 20, 40, 'Dawnhold Castle: Solar Floor'],
  ['hollow_crypt', 0, 40, 'The Hollow Crypt'],
])('names the floor of %s at %i, %i, and shows all of it', (id, x, z, title) => {
  const origin = dungeonInstanceOrigin(dungeonDefs[id].index, 2);
  const place = interiorPlaceAt({ x: origin.x + x, z: origin.z + z });
  expect(place && interiorTitle(place)).toBe(title);
  if (!place) return;
  const view = interiorView(place, 560);
  const { minX, maxX, minZ, maxZ } = place.site.extent;
  for (const corner of [
    { x: origin.x + minX, z: origin.z + minZ },
    { x: origin.x + maxX, z: origin.z + maxZ },
  ])
    expect(isShown(view, toMap(view, corner))).toBe(true);
});

it('names the floor of a rift, fills the map with it, and keeps its ends off the edge', () => {
  const titles = [5, 10].map((seed) => {
    const floor = buildRiftFloor(seed, 20, 0);
    const [site, origin] = [riftSite(floor, riftOrigin(2, 0)), riftOrigin(2, 0)];
    const place = { site, storey: null };
    const view = interiorView(place, 560);
    const ends = [floor.entry, floor.layout.dais].map(({ x, z }) => toMap(view, { x: origin.x + x, z: origin.z + z }));
    expect(ends[0].my - ends[1].my).toBeGreaterThan(250);
    for (const end of ends) expect(isShown(view, end, -24)).toBe(true);
    return interiorTitle(place);
  });
  expect(titles).toEqual([buildRiftFloor(5, 20, 0).name, buildRiftFloor(10, 20, 0).name]);
});
