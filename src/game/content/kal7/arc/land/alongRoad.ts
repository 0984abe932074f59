import { distXZ, type Point } from '../../../shared/geometry';
import { bearingTo, pointAtBearing } from '../../../towns/plan';

/** Evenly spaced, with the way that the road takes there. */
export function* pointsAlong(
  road: readonly Point[],
  yards: number,
): Generator<Point & { pair: number; bearing: number }> {
  let ahead = yards / 2;
  let pair = 0;
  for (const [leg, from] of road.slice(0, -1).entries()) {
    const to = road[leg + 1];
    const legLength = distXZ(from, to);
    for (; ahead < legLength; ahead += yards)
      yield { ...pointAtBearing(from, bearingTo(from, to), ahead), pair: pair++, bearing: bearingTo(from, to) };
    ahead -= legLength;
  }
}
