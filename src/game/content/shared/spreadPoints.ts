import { distXZ, type Point } from './geometry';
import { FULL_TURN } from './numbers';
import { fnv1aHash } from './random';

const POINT_SPACING = 4;
const RING_STEP = 2;
const RING_TRIES = 8;
const ANGLE_TRIES = 12;

/** Copies the points; of those that crowd one spot the first stays and the others move onto a ring around it. */
export function spreadOverlappingPoints<T extends Point>(seedKey: string, points: readonly T[]): T[] {
  const spread = points.map((point) => ({ ...point }));
  const settled = new Set<T>();
  spread.forEach((centre, index) => {
    if (settled.has(centre)) return;
    settled.add(centre);
    const crowd = spread.filter((point) => !settled.has(point) && distXZ(point, centre) < POINT_SPACING);
    if (crowd.length === 0) return;
    const bystanders = spread.filter((point) => point !== centre && !crowd.includes(point));
    const startAngle = ((fnv1aHash(`${seedKey}:${index}`) % 360) * Math.PI) / 180;
    const ring = freeRing(centre, crowd.length, startAngle, bystanders);
    crowd.forEach((point, place) => {
      settled.add(Object.assign(point, ring?.[place]));
    });
  });
  return spread;
}

function freeRing(centre: Point, count: number, startAngle: number, bystanders: readonly Point[]): Point[] | null {
  const snug = count > 1 ? POINT_SPACING / (2 * Math.sin(Math.PI / count)) : 0;
  for (let ring = 0; ring < RING_TRIES; ring++) {
    const radius = Math.max(POINT_SPACING, snug) + 0.25 + ring * RING_STEP;
    for (let turn = 0; turn < ANGLE_TRIES; turn++) {
      const places = Array.from({ length: count }, (_, place) => {
        const angle = startAngle + FULL_TURN * (turn / ANGLE_TRIES + place / count);
        return { x: centre.x + radius * Math.cos(angle), z: centre.z + radius * Math.sin(angle) };
      });
      if (places.every((place) => bystanders.every((other) => distXZ(place, other) >= POINT_SPACING))) return places;
    }
  }
  return null;
}
