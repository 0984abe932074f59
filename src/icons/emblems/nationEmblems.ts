// The emblems of the banner nations, as outlines: cloth, window and map draw the same ones.

import type { CrestEmblem } from '../../game/content/contests/crests';
import { FULL_TURN } from '../../game/content/shared/numbers';

type Point = readonly [x: number, y: number];
/** Lines and curves to points; a curve bends toward the point before its end. */
type Way = [start: Point, ...steps: (Point | readonly [bend: Point, end: Point])[]];

/** Side of the box that an emblem is drawn in. */
export const EMBLEM_BOX = 24;
/** From the middle of the box to its outermost point. */
export const EMBLEM_REACH = 10.6;
/**
 * More steps make smoother curves but longer paths, as every step adds a point to the outline.
 */
const CURVE_STEPS = 8;

/**
 * A point begins with a number, a curve with another point; that is the only thing that tells them
 * apart.
 */
const isCurve = (step: Way[number]): step is readonly [Point, Point] => Array.isArray(step[0]);

/**
 * Every step leaves its end as the last point in the list, and the next curve starts from there.
 */
function pointsAlong([start, ...steps]: Way): Point[] {
  const points = [start];
  for (const step of steps as Way) {
    if (!isCurve(step)) {
      points.push(step);
      continue;
    }
    const [[fromX, fromY], [bend, end]] = [points[points.length - 1], step];
    // Starts at 1 because the curve's first point is already in the list.
    for (let k = 1; k <= CURVE_STEPS; k++) {
      const t = k / CURVE_STEPS;
      // The weights of a quadratic Bézier curve, which add up to 1. Halfway they are 0.25, 0.5 and
      // 0.25; at the last step they are 0, 0 and 1, so the curve ends exactly on its end point.
      const [a, b, c] = [(1 - t) ** 2, 2 * t * (1 - t), t * t];
      points.push([a * fromX + b * bend[0] + c * end[0], a * fromY + b * bend[1] + c * end[1]]);
    }
  }
  return points;
}

/**
 * Twenty corners, 18 degrees apart, with the first one not repeated, since the outline closes
 * itself. The turn is in radians and, with y pointing down, goes clockwise when positive.
 */
function ellipse(x: number, y: number, rx: number, ry: number, turn = 0): Point[] {
  const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
  return Array.from({ length: 20 }, (_, k) => {
    const angle = (FULL_TURN * k) / 20;
    const [across, along] = [rx * Math.cos(angle), ry * Math.sin(angle)];
    return [x + across * cos - along * sin, y + across * sin + along * cos];
  });
}

const box = (x: number, y: number, width: number, height: number, corner = 0): Point[] => {
  // A corner can take up no more than half the shorter side, or the roundings would run into each
  // other. The fist's fingers are 0.24 wide with a corner of 0.12, so their ends are fully round.
  const r = Math.min(corner, width / 2, height / 2);
  const [right, foot] = [x + width, y + height];
  if (r === 0)
    return [
      [x, y],
      [right, y],
      [right, foot],
      [x, foot],
    ];
  return pointsAlong([
    [x + r, y],
    [right - r, y],
    [
      [right, y],
      [right, y + r],
    ],
    [right, foot - r],
    [
      [right, foot],
      [right - r, foot],
    ],
    [x + r, foot],
    [
      [x, foot],
      [x, foot - r],
    ],
    [x, y + r],
    [
      [x, y],
      [x + r, y],
    ],
  ]);
};

/** A line with a breadth. */
function stroke(way: Way, width: number, round = false): Point[][] {
  // Curves are broken into points first, so the breadth follows the bend.
  const points = pointsAlong(way);
  // For each point, the step from the middle line to its edge. The direction comes from the
  // neighbours on both sides, or from the one neighbour at an end, and is turned by a right angle.
  const aside = points.map((_, k): Point => {
    const [from, to] = [points[Math.max(0, k - 1)], points[Math.min(points.length - 1, k + 1)]];
    const [dx, dy] = [to[0] - from[0], to[1] - from[1]];
    // Dividing by the length makes the step half the width long however far apart the points are:
    // for a width of 0.2 along (1, 0) it is (0, 0.1). The lower limit prevents a division by zero
    // when the neighbours coincide.
    const half = width / 2 / Math.max(1e-6, Math.hypot(dx, dy));
    return [-dy * half, dx * half];
  });
  const edge = (side: number) => points.map(([x, y], k): Point => [x + side * aside[k][0], y + side * aside[k][1]]);
  const ends = round ? [points[0], points[points.length - 1]] : [];
  // Runs out along one edge and back along the other, which gives one closed shape. Round ends are
  // separate ellipses that overlap it.
  return [[...edge(1), ...edge(-1).reverse()], ...ends.map(([x, y]) => ellipse(x, y, width / 2, width / 2))];
}

const bothSides = [-1, 1] as const;

/** Round a middle, y down, an emblem being two high. */
const drawings: Record<CrestEmblem, () => Point[][]> = {
  // Three stalks from one foot, leaning left, upright and right, each with three grains along it.
  // The last ellipse is the band that ties them.
  wheat: () => [
    ...[-0.5, 0, 0.5].flatMap((lean) => [
      ...stroke(
        [
          [0, 0.9],
          [
            [0.35 * lean, 0],
            [lean, -0.55],
          ],
        ],
        0.14,
        true,
      ),
      ...[0.55, 0.71, 0.87].map((up) => ellipse(lean * up, 0.05 - up, 0.13, 0.22, 0.5 * lean)),
    ]),
    ellipse(0, 0.45, 0.3, 0.14),
  ],
  heron: () => [
    ellipse(-0.1, 0.25, 0.5, 0.34, -0.25),
    ...stroke(
      [
        [0.28, 0.12],
        [
          [0.62, -0.1],
          [0.3, -0.42],
        ],
        [
          [0.05, -0.68],
          [0.32, -0.74],
        ],
      ],
      0.16,
      true,
    ),
    ellipse(0.34, -0.74, 0.14, 0.11),
    [
      [0.44, -0.78],
      [0.85, -0.68],
      [0.44, -0.66],
    ],
    ...stroke(
      [
        [-0.12, 0.5],
        [-0.12, 0.95],
      ],
      0.07,
    ),
    ...stroke(
      [
        [0.1, 0.52],
        [0.16, 0.95],
      ],
      0.07,
    ),
  ],
  peak: () => [
    [
      [-0.95, 0.8],
      [-0.28, -0.4],
      [-0.02, 0.02],
      [0.3, -0.8],
      [0.95, 0.8],
    ],
    ellipse(-0.62, -0.6, 0.17, 0.17),
  ],
  // One sword mirrored by the sign of x. For side 1 the grip ends at (0.75, 0.8) and the tip at
  // (-0.6, -0.85), so each blade crosses the middle and the two form an X.
  swords: () =>
    bothSides.flatMap((side) => {
      const [x, y] = [0.75 * side, 0.8];
      const hilt: Point = [x - 0.28 * side, y - 0.34];
      return [
        ...stroke([hilt, [-0.6 * side, -0.85]], 0.17),
        ...stroke(
          [
            [x - 0.5 * side, y - 0.28],
            [x - 0.12 * side, y - 0.62],
          ],
          0.1,
        ),
        ...stroke([hilt, [x, y]], 0.12),
      ];
    }),
  // The loop on top is a stroke along an ellipse with its first point added again at the end;
  // otherwise the last of its twenty sides would be missing.
  bell: () => [
    pointsAlong([
      [-0.62, 0.42],
      [
        [-0.6, -0.05],
        [-0.34, -0.42],
      ],
      [
        [0, -0.78],
        [0.34, -0.42],
      ],
      [
        [0.6, -0.05],
        [0.62, 0.42],
      ],
    ]),
    box(-0.74, 0.42, 1.48, 0.16),
    ellipse(0, 0.74, 0.14, 0.14),
    ...stroke([...ellipse(0, -0.72, 0.12, 0.12), [0.12, -0.72]] as unknown as Way, 0.1),
  ],
  // The fingers are 0.285 apart and 0.24 wide, which leaves narrow gaps, and the fourth ends at
  // 0.545, just inside the palm's edge at 0.55.
  fist: () => [
    box(-0.55, -0.2, 1.1, 0.85, 0.12),
    ...[0, 1, 2, 3].map((finger) => box(-0.55 + 0.285 * finger, -0.72, 0.24, 0.56, 0.12)),
    box(-0.72, 0.02, 0.3, 0.5, 0.12),
    box(-0.42, 0.66, 0.84, 0.26, 0.12),
  ],
  crescent: () => [
    pointsAlong([
      [0.36, -0.84],
      [
        [-0.85, -0.8],
        [-0.78, 0.06],
      ],
      [
        [-0.68, 0.88],
        [0.42, 0.8],
      ],
      [
        [-0.3, 0.56],
        [-0.26, 0],
      ],
      [
        [-0.24, -0.58],
        [0.36, -0.84],
      ],
    ]),
    ...[0, 1].map((turn) =>
      [0, 1, 2, 3].map((k): Point => {
        // Corners alternate between far and near, which gives a thin diamond. The second one is
        // turned by a quarter, and together they make a star with four points.
        const [reach, angle] = [k % 2 ? 0.09 : 0.36, ((k + turn) * Math.PI) / 2];
        return [0.42 + reach * Math.cos(angle), -0.08 + reach * Math.sin(angle)];
      }),
    ),
  ],
  pick: () => [
    ...stroke(
      [
        [-0.6, 0.85],
        [0.32, -0.42],
      ],
      0.17,
      true,
    ),
    pointsAlong([
      [-0.5, -0.82],
      [
        [0.35, -0.86],
        [0.62, -0.28],
      ],
      [
        [0.86, 0.16],
        [0.72, 0.62],
      ],
      [
        [0.62, 0.08],
        [0.28, -0.22],
      ],
      [
        [0, -0.6],
        [-0.5, -0.82],
      ],
    ]),
  ],
};

/** All shapes run the same way round, so that where they overlap there is no hole. */
function outline(shape: Point[]): string {
  // Twice the signed area, by the shoelace formula; its sign tells which way the points run. The
  // remainder joins the last point to the first.
  const area = shape.reduce((sum, [x, y], k) => {
    const [nextX, nextY] = shape[(k + 1) % shape.length];
    return sum + x * nextY - nextX * y;
  }, 0);
  // Reverses a copy, leaving the shape passed in as it was. Then the middle of the drawing goes to
  // 12 and one unit becomes 10.6, so -0.85 is written as 3.0.
  const placed = (area < 0 ? [...shape].reverse() : shape).map(([x, y]) =>
    [x, y].map((part) => (EMBLEM_BOX / 2 + EMBLEM_REACH * part).toFixed(1)).join(' '),
  );
  return `M${placed.join('L')}Z`;
}

const known = new Map<CrestEmblem, string>();

/** One path for a filled shape, in a box of 24. */
export function emblemPath(emblem: CrestEmblem): string {
  // Each emblem is drawn at its first use and kept. The joined shapes overlap, so the path relies
  // on the nonzero fill rule, the default in SVG and canvas; evenodd would cut holes where they
  // cross.
  const path = known.get(emblem) ?? drawings[emblem]().map(outline).join('');
  known.set(emblem, path);
  return path;
}
