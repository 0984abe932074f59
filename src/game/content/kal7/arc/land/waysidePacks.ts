// A road that leads past nobody for long is a dull one: where no errand has its packs, others stand beside it.
import { distXZ } from '../../../shared/geometry';
import { pointAtBearing } from '../../../towns/plan';
import type { Circle } from '../../../zones/zoneDef';
import type { Kal7AuthoredMap } from '../authoredMaps';
import { pointsAlong } from './alongRoad';
import { distanceToRoad, type KeepClear } from './strewing';

type Pack = Kal7AuthoredMap['camps'][number];

const APART = 42; // yards
/** From the middle of any road: near enough to tempt who walks there, and too far to notice him. */
const BESIDE_ROAD = 17;
const LEAST_BESIDE = 15;
const LOOKS_EVERY = 5;
/** Who is on his way elsewhere, in his first gear, may have to fight them all: they are few, and easier prey. */
const COUNT = 2;
const LEVELS_BELOW = 2;

/** They are such as live nearest. `quiet` is where people live, arrive or have an errand. */
export function waysidePacks(own: readonly Pack[], { roads, places }: KeepClear, quiet: readonly Circle[]): Pack[] {
  const packs = [...own];
  for (const road of roads) {
    for (const { bearing, ...on } of pointsAlong(road, LOOKS_EVERY)) {
      if (quiet.some((at) => distXZ(at, on) < at.radius)) continue;
      if (packs.some((pack) => distXZ(pack.center, on) < APART)) continue;
      const side = packs.length % 2 === 0 ? 1 : -1;
      const center = [side, -side]
        .map((turn) => pointAtBearing(on, bearing + (turn * Math.PI) / 2, BESIDE_ROAD))
        .find(
          (beside) =>
            places.every(({ at, radius }) => distXZ(at, beside) > radius) &&
            roads.every((other) => distanceToRoad(other, beside) > LEAST_BESIDE),
        );
      const [nearest] = [...own].sort((a, b) => distXZ(a.center, on) - distXZ(b.center, on));
      const [from, to] = nearest.levelRange;
      const levelRange = [from - LEVELS_BELOW, to - LEVELS_BELOW] as const;
      if (center) packs.push({ ...nearest, center, count: COUNT, levelRange });
    }
  }
  return packs;
}
