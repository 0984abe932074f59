import { expect, test } from 'vitest';
import { distXZ, type Point } from '../../game/content/shared/geometry';
import { MeleeRing, RingPlace } from './meleeRing';

const HERO = { id: 1, x: 0, z: 0 };
const DT = 1 / 60;

function pack(spots: Point[]) {
  const ring = new MeleeRing();
  const places = spots.map(() => new RingPlace());
  return (seconds: number, cameraYaw = 0, fighting = true): Point[] => {
    for (let time = 0; time < seconds; time += DT) {
      if (fighting) for (const [k, place] of places.entries()) ring.join(place, spots[k], 0.25, HERO.id, HERO);
      ring.arrange(HERO.id, places[0], cameraYaw);
      for (const place of places) place.step(DT);
    }
    return places.map(({ offset }, k) => ({ x: spots[k].x + offset.x, z: spots[k].z + offset.z }));
  };
}

test.each([
  ['before', 2],
  ['behind', -2],
])('four who stand on one spot %s the hero are drawn apart, at their true distance, and stay there', (_, z) => {
  const drawnAfter = pack(Array.from({ length: 4 }, () => ({ x: 0, z })));
  const drawn = drawnAfter(3);
  for (const [k, spot] of drawn.entries()) {
    expect(distXZ(spot, HERO)).toBeCloseTo(2, 1);
    for (const other of drawn.slice(k + 1)) expect(distXZ(spot, other)).toBeGreaterThan(1.2);
  }
  for (const [k, spot] of drawnAfter(2).entries()) expect(distXZ(spot, drawn[k])).toBeLessThan(0.02);
});

test('a pack that comes running parts evenly before the hero, and his target stays foremost', () => {
  const spots = [0, 0.1, -0.1, 0].map((x, k) => ({ x, z: 9 + 0.4 * k }));
  const drawnAfter = pack(spots);
  for (let frame = 0; frame < 90; frame++) {
    for (const spot of spots) spot.z = Math.max(1.9, spot.z - 8 * DT);
    drawnAfter(DT / 2);
  }
  const [target, ...others] = drawnAfter(3);
  for (const [k, spot] of others.entries())
    for (const other of [target, ...others.slice(k + 1)]) expect(distXZ(spot, other)).toBeGreaterThan(1.2);
  expect([target, ...others].filter(({ x }) => x > 1)).toHaveLength(2);
  expect([target, ...others].filter(({ x }) => x < -1)).toHaveLength(2);
  expect(target.z).toBeGreaterThan(Math.max(...others.map(({ z }) => z)) - 0.2);
});

test.each([2, 6])(
  'a lone foe %i yards off steps out from behind the hero, stays there while the camera looks round, and goes home',
  (z) => {
    const drawnAfter = pack([{ x: 0, z }]);
    const [aside] = drawnAfter(2);
    expect(Math.abs(aside.x)).toBeGreaterThan(1);
    expect(distXZ(drawnAfter(2, -0.5)[0], aside)).toBeLessThan(0.02);
    expect(drawnAfter(2, 0, false)).toEqual([{ x: 0, z }]);
  },
);
