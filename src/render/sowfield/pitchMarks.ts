// What is painted on the grass, and what flutters over it. Colours are in the corners.

import { BufferGeometry, Color, Float32BufferAttribute } from 'three';
import { SOWFIELD } from '../../game/content/contests/sowfield';
import { FULL_TURN, lerp } from '../../game/content/shared/numbers';

const CHALK = new Color(0xf6f3e6);
const LINE = { width: 0.32, alpha: 0.86 }; // yards
const MOWN = { colour: new Color(0x9cc860), alpha: 0.24, width: 6 };
const KICK_OFF_RADIUS = 5;
const ARC_STEPS = 56; // round a whole circle
const PENNANTS = [0xd9b23a, 0x2f5fb0, 0xc2412f, 0xf1ece0, 0x4f8a3f].map((hex) => new Color(hex));
// Yards; the cloth takes the share of its place on the line that lies between the two.
const PENNANT = { apart: 0.62, drop: 0.42, from: 0.12, to: 0.82 };
/** A long line is drawn tighter, or it would hang in people's faces. */
const SAG = { share: 0.055, most: 0.55 };
const ROPE = 0.045; // yards

type Point = readonly [x: number, y: number, z: number];

/** Triangles that grow one by one. */
export class Painted {
  private readonly places: number[] = [];
  private readonly colours: number[] = [];

  triangle(corners: readonly Point[], { r, g, b }: Color, alpha = 1): void {
    for (const corner of corners) {
      this.places.push(...corner);
      this.colours.push(r, g, b, alpha);
    }
  }

  quad([a, b, c, d]: readonly Point[], colour: Color, alpha = 1): void {
    this.triangle([a, b, c], colour, alpha);
    this.triangle([a, c, d], colour, alpha);
  }

  geometry(): BufferGeometry {
    const geometry = new BufferGeometry()
      .setAttribute('position', new Float32BufferAttribute(this.places, 3))
      .setAttribute('color', new Float32BufferAttribute(this.colours, 4));
    geometry.computeVertexNormals();
    return geometry;
  }
}

/** A chalk line on the ground. */
export function addPitchLine(
  painted: Painted,
  x1: number,
  z1: number,
  x2: number,
  z2: number,
  width = LINE.width,
): void {
  const length = Math.hypot(x2 - x1, z2 - z1);
  if (length === 0) return;
  const [ax, az] = [((z2 - z1) / length) * (width / 2), (-(x2 - x1) / length) * (width / 2)];
  const corners: Point[] = [
    [x1 - ax, 0, z1 - az],
    [x2 - ax, 0, z2 - az],
    [x2 + ax, 0, z2 + az],
    [x1 + ax, 0, z1 + az],
  ];
  painted.quad(corners, CHALK, LINE.alpha);
}

function addArc(painted: Painted, x: number, z: number, radius: number, from = 0, to = FULL_TURN): void {
  const steps = Math.ceil((ARC_STEPS * (to - from)) / FULL_TURN);
  const corner = (k: number, side: 1 | -1): Point => {
    const angle = from + ((to - from) * k) / steps;
    const reach = radius + (side * LINE.width) / 2;
    return [x + reach * Math.cos(angle), 0, z + reach * Math.sin(angle)];
  };
  // Each piece begins at the very corners at which the one before it ended: grass would show through else.
  for (let k = 0; k < steps; k++)
    painted.quad([corner(k, -1), corner(k + 1, -1), corner(k + 1, 1), corner(k, 1)], CHALK, LINE.alpha);
}

/** Mown stripes under white lines. */
export function pitchMarks(): BufferGeometry {
  const painted = new Painted();
  const { pitch, centre, mouth, goals, goalBox } = SOWFIELD;
  const { minX, maxX, minZ, maxZ } = pitch;
  for (let x = minX, k = 0; x < maxX - 0.1; x += MOWN.width, k++) {
    if (k % 2) continue;
    const [z1, z2, right] = [minZ, maxZ, Math.min(maxX, x + MOWN.width)];
    const corners: Point[] = [
      [x, 0, z2],
      [right, 0, z2],
      [right, 0, z1],
      [x, 0, z1],
    ];
    painted.quad(corners, MOWN.colour, MOWN.alpha);
  }
  const edge = 0.6;
  const [west, east, north, south] = [minX, maxX, minZ + edge, maxZ - edge];
  for (const z of [north, south]) addPitchLine(painted, west, z, east, z);
  for (const x of [west + 0.05, east - 0.05]) addPitchLine(painted, x, north, x, south);
  addPitchLine(painted, centre.x, north, centre.x, south);
  addArc(painted, centre.x, centre.z, KICK_OFF_RADIUS);
  for (const radius of [0.1, 0.22]) addArc(painted, centre.x, centre.z, radius);
  for (const { x, outward } of [goals.west, goals.east]) {
    const front = x - outward * goalBox.deep;
    const [near, far] = [mouth.minZ - goalBox.wider, mouth.maxZ + goalBox.wider];
    for (const z of [near, far]) addPitchLine(painted, x, z, front, z);
    addPitchLine(painted, front, near, front, far);
    const turn = outward > 0 ? Math.PI / 2 : -Math.PI / 2;
    addArc(painted, front, centre.z, 3, turn, turn + Math.PI);
    for (const [z, down] of [
      [north, 0],
      [south, 1],
    ]) {
      const from = outward < 0 ? (down ? -Math.PI / 2 : 0) : down ? Math.PI : Math.PI / 2;
      addArc(painted, x, z, 1.4, from, from + Math.PI / 2);
    }
  }
  return painted.geometry();
}

/** Little flags on a line that sags between two points. Answers how many hang now, `hung` ones before it: the colours go on. */
export function addBunting(
  painted: Painted,
  x1: number,
  y1: number,
  z1: number,
  x2: number,
  y2: number,
  z2: number,
  hung = 0,
): number {
  const length = Math.hypot(x2 - x1, y2 - y1, z2 - z1);
  const sag = Math.min(SAG.most, SAG.share * length);
  const along = (share: number, drop = 0): Point => [
    lerp(x1, x2, share),
    lerp(y1, y2, share) - sag * Math.sin(Math.PI * share) - drop,
    lerp(z1, z2, share),
  ];
  const count = Math.max(3, Math.floor(length / PENNANT.apart));
  for (let k = 0; k < count; k++) {
    const [left, right] = [(k + PENNANT.from) / count, (k + PENNANT.to) / count];
    const cloth = [along(left, ROPE), along((left + right) / 2, PENNANT.drop), along(right, ROPE)];
    painted.triangle(cloth, PENNANTS[(hung + k) % PENNANTS.length]);
    const [from, to] = [k / count, (k + 1) / count];
    painted.quad([along(from), along(from, ROPE), along(to, ROPE), along(to)], CHALK);
  }
  return hung + count;
}
