import { afterEach, expect, it } from 'vitest';
import { hasCustomTopology, installWorld } from '../../../activeWorld';
import { distXZ } from '../../../shared/geometry';
import { kal7ArcMaps } from '../arcMaps';
import { remapAuthoredPoint } from '../projection';
import { kal7QelComparisonWorld } from './comparisonWorld';
import { campaignPlacements, isDry } from './placements';

afterEach(() => installWorld(null));

it.each([20061, 1, 2, 3, 4])(
  'lays the campaign into the classic land of seed %i, dry and with room for everybody',
  (seed) => {
    const world = kal7QelComparisonWorld(undefined, seed);
    expect(hasCustomTopology(world)).toBe(false);
    installWorld(world);
    const people = Object.values(world.npcs);
    const standing = [...people.map(({ pos }) => pos), ...world.services.noticeboards, ...world.services.graveyards];
    expect(people.length).toBeGreaterThan(60);
    expect(standing.filter(({ x, z }) => !isDry(x, z, seed))).toEqual([]);
    const crowded = standing.filter((at, index) => standing.some((other, n) => n < index && distXZ(at, other) < 2));
    expect(crowded).toEqual([]);
    const places = world.kal7ArcMapProjections?.flatMap(({ controlPoints }) => controlPoints.slice(3)) ?? [];
    expect(places).toHaveLength(6 * kal7ArcMaps.length);
    const lands = new Set(world.kal7ArcMapProjections?.map(({ targetZoneId }) => targetZoneId));
    for (const { mapId } of kal7ArcMaps)
      expect(
        world.camps.some(({ mobId }) => mobId.includes(mapId)),
        mapId,
      ).toBe(true);
    expect(lands.size).toBe(12);
  },
);

it('keeps near a place what was near it, and stops where the tables do not fit', () => {
  installWorld(null);
  const [first] = campaignPlacements(1, 20061);
  const { source, target } = first.controlPoints[0];
  const moved = remapAuthoredPoint([first], first.mapId, { x: source.x + 3, z: source.z });
  expect(moved.x - target.x).toBeCloseTo(0.3);
  const place = { mapId: first.mapId, targetZoneId: 'eastbrook_vale', hub: target, sites: [target] };
  expect(() => campaignPlacements(1, 20061, [place])).toThrow('must define six mission sites');
  expect(() => campaignPlacements(1, 20061, [{ ...place, targetZoneId: 'nowhere' }])).toThrow(
    'Missing QEL zone nowhere',
  );
});
