// The head as a globe whose pole is the crown: one round picture then covers scalp, cheeks and jaw without a seam.
import { type BufferGeometry, MathUtils } from 'three';

export interface HeadFrame {
  /** Metres: the height of the globe's middle, and its radius. */
  middle: number;
  radius: number;
}

/** Degrees: how far down from the crown, and how far round from the face toward its left. */
export interface Polar {
  polar: number;
  azimuth: number;
}

/** Beyond it lies the neck. */
export const LARGEST_POLAR = 160;
/** From the middle of a head to its crown, in half widths. */
const CROWN = 1.25;

export function headFrameOf(head: BufferGeometry): HeadFrame | null {
  if (!head.attributes.position) return null;
  if (!head.boundingBox) head.computeBoundingBox();
  const { min, max } = head.boundingBox ?? { min: { x: 0 }, max: { x: 0, y: 0 } };
  const radius = (max.x - min.x) / 2;
  return radius > 0 ? { middle: max.y - CROWN * radius, radius } : null;
}

export function projectOntoHead({ middle }: HeadFrame, x: number, y: number, z: number, out: Polar): Polar {
  out.polar = MathUtils.radToDeg(Math.atan2(Math.hypot(x, z), y - middle));
  out.azimuth = MathUtils.radToDeg(Math.atan2(x, z));
  return out;
}

/** Where the painters put the same point. */
export function decalUv({ polar, azimuth }: Polar): [u: number, v: number] {
  const out = polar / 360;
  const turn = MathUtils.degToRad(azimuth);
  return [0.5 + out * Math.sin(turn), 0.5 + out * Math.cos(turn)];
}

/** Visits the texels of some rows that belong to a point of the head; `at` is the place of the first channel. */
export function eachHeadTexel(
  firstRow: number,
  endRow: number,
  size: number,
  visit: (spot: Readonly<Polar>, at: number) => void,
): void {
  const spot = { polar: 0, azimuth: 0 };
  for (let row = firstRow; row < endRow; row++) {
    const y = (row + 0.5) / size - 0.5;
    for (let column = 0; column < size; column++) {
      const x = (column + 0.5) / size - 0.5;
      const out = Math.sqrt(x * x + y * y);
      if (out > 0.5) continue;
      spot.polar = out * 360;
      spot.azimuth = MathUtils.radToDeg(Math.atan2(x, y));
      visit(spot, (row * size + column) * 4);
    }
  }
}
