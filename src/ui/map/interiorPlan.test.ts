import { expect, it } from 'vitest';
import { SOWFIELD } from '../../game/content/contests/sowfield';
import { practiceOrigin } from '../../game/content/contests/vcup';
import { jailOrigin } from '../../game/content/instances/jail';
import { buildRiftFloor } from '../../game/content/instances/rifts/buildRiftFloor';
import { riftOrigin, riftSite } from '../../game/content/instances/rifts/riftInterior';
import { instanceBands, instanceOrigin } from '../../game/content/instances/space';
import { framedView, interiorTitle, interiorView, isOnContinent } from './interiorPlan';
import { pitchView } from './pitchPlan';
import { isShown, toMap } from './projection';
import { riftRoomBounds } from './riftRooms';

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
    return interiorTitle(site, 'C');
  });
  expect(titles).toEqual([5, 10].map((seed) => `${buildRiftFloor(seed, 20, 0).name}, rank C`));
});

it('leads to the map of all lands only where the player has a place on it', () => {
  const reached = instanceBands.filter(({ space }) => isOnContinent(instanceOrigin(space, 0, 0)));
  expect(reached.map(({ space }) => space)).toEqual(['dungeon']);
  expect([{ x: 0, z: 0 }, jailOrigin].map(isOnContinent)).toEqual([true, false]);
});

it('shows a practice pitch with whoever plays there', () => {
  const origin = practiceOrigin(3);
  const view = pitchView(origin, 560);
  for (const { x, outward } of Object.values(SOWFIELD.goals)) {
    const corner = { x: x + outward + origin.x, z: SOWFIELD.pitch.maxZ + origin.z };
    expect(isShown(view, toMap(view, corner), -24)).toBe(true);
  }
});
