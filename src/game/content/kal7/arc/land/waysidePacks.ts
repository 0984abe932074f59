// A way that leads past nobody for long is a dull one: where no errand has its packs, others stand beside it.
import { distXZ, type Point } from '../../../shared/geometry';
import { pointAtBearing } from '../../../towns/plan';
import type { Circle } from '../../../zones/zoneDef';
import type { Kal7AuthoredMap } from '../authoredMaps';
import { pointsAlong } from './alongRoad';
import { distanceToRoad, type KeepClear } from './strewing';

type Pack = Kal7AuthoredMap['camps'][number];

/** Yards between packs: on roads, and in the open. */
const APART = { road: 42, open: 60 };
/** From the middle of any way: near enough to tempt who walks there, and too far to notice him. */
const BESIDE_WAY = 17;
const LEAST_BESIDE = 15;
const LOOKS_EVERY = 5;
/** Who is on his way elsewhere, in his first gear, may have to fight them all: they are few, and easier prey. */
const COUNT = 2;
const LEVELS_BELOW = 2;

/**
 * They are such as live nearest. `quiet` is where people live, arrive or have an errand, and `ways` are those that one
 * takes across country, as his map points him there.
 */
export function waysidePacks(
  own: readonly Pack[],
  { roads, places }: KeepClear,
  quiet: readonly Circle[],
  ways: readonly (readonly Point[])[],
): Pack[] {
  const packs = [...own];
  const lowest = Math.min(...own.map(({ levelRange }) => levelRange[0]));
  const below = (level: number): number => Math.max(lowest, level - LEVELS_BELOW);
  const clearOf = (lines: readonly (readonly Point[])[], at: Point): boolean =>
    lines.every((line) => distanceToRoad(line, at) > LEAST_BESIDE);
  for (const way of [...roads, ...ways]) {
    const apart = roads.includes(way) ? APART.road : APART.open;
    for (const { bearing, ...on } of pointsAlong(way, LOOKS_EVERY)) {
      if (quiet.some((at) => distXZ(at, on) < at.radius)) continue;
      if (packs.some((pack) => distXZ(pack.center, on) < apart)) continue;
      const side = packs.length % 2 === 0 ? 1 : -1;
      const free = [side, -side]
        .map((turn) => pointAtBearing(on, bearing + (turn * Math.PI) / 2, BESIDE_WAY))
        .filter((beside) => places.every(({ at, radius }) => distXZ(at, beside) > radius) && clearOf(roads, beside));
      const center = free.find((beside) => clearOf(ways, beside)) ?? free[0];
      const [nearest] = [...own].sort((a, b) => distXZ(a.center, on) - distXZ(b.center, on));
      const [from, to] = nearest.levelRange;
      const levelRange = [below(from), below(to)] as const;
      if (center) packs.push({ ...nearest, center, count: COUNT, levelRange });
    }
  }
  return packs;
}
