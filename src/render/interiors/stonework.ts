// Stone that is shaped for one place, face by face, where no piece of a kit would do.

import { Color } from 'three';
import type { Mould, Stuff } from './moulds';

/** Of the stones of all halls, before they are tinted. */
export const MASONRY = new Color(0x8f877b);

export type Triple = readonly [x: number, y: number, z: number];

type Spot = readonly [x: number, z: number];

/** The corners of a straight strip from one point of a plan to another, for `face`, as seen from above. */
export function stripBetween([ax, az]: Spot, [bx, bz]: Spot, width: number): Spot[] {
  const half = width / 2 / (Math.hypot(bx - ax, bz - az) || 1);
  const [dx, dz] = [(bz - az) * half, (ax - bx) * half];
  return [
    [ax - dx, az - dz],
    [bx - dx, bz - dz],
    [bx + dx, bz + dz],
    [ax + dx, az + dz],
  ];
}

export class Stonework {
  private positions = new Float32Array(3 * 8192);
  private normals = new Float32Array(3 * 8192);
  private colours = new Float32Array(3 * 8192);
  private readonly indices: number[] = [];
  private corners = 0;

  constructor(private readonly stuff: Stuff = 'stone') {}

  /** Flat or nearly so, its corners counter-clockwise as seen from where one sees it. Each may have a colour of its own. */
  face(corners: readonly Triple[], colour: Color | readonly Color[], tone = 1): void {
    const first = this.add(corners, corners, colour, tone);
    for (let k = 2; k < corners.length; k++) this.indices.push(first, first + k - 1, first + k);
  }

  /** The same about a middle, which has the last of the colours. */
  fan(rim: readonly Triple[], middle: Triple, colours: readonly Color[]): void {
    const first = this.add([...rim, middle], rim, colours, 1);
    const count = rim.length;
    for (let k = 0; k < count; k++) this.indices.push(first + count, first + k, first + ((k + 1) % count));
  }

  /** All look the way that `outline` does. */
  private add(
    corners: readonly Triple[],
    outline: readonly Triple[],
    colour: Color | readonly Color[],
    tone: number,
  ): number {
    const count = corners.length;
    if (3 * (this.corners + count) > this.positions.length) this.grow();
    const { positions, normals, colours, corners: first } = this;
    // Plain statements: a hall has tens of thousands of these.
    let [nx, ny, nz] = [0, 0, 0];
    for (let k = 0; k < outline.length; k++) {
      const p = outline[k];
      const q = outline[k + 1 === outline.length ? 0 : k + 1];
      nx += (p[1] - q[1]) * (p[2] + q[2]);
      ny += (p[2] - q[2]) * (p[0] + q[0]);
      nz += (p[0] - q[0]) * (p[1] + q[1]);
    }
    const length = Math.sqrt(nx * nx + ny * ny + nz * nz) || 1;
    for (let k = 0, at = 3 * first; k < count; k++, at += 3) {
      const corner = corners[k];
      positions[at] = corner[0];
      positions[at + 1] = corner[1];
      positions[at + 2] = corner[2];
      normals[at] = nx / length;
      normals[at + 1] = ny / length;
      normals[at + 2] = nz / length;
      const lit = colour instanceof Color ? colour : colour[k];
      colours[at] = lit.r * tone;
      colours[at + 1] = lit.g * tone;
      colours[at + 2] = lit.b * tone;
    }
    this.corners += count;
    return first;
  }

  mould(): Mould {
    const end = 3 * this.corners;
    return {
      stuff: this.stuff,
      burns: false,
      positions: this.positions.slice(0, end),
      normals: this.normals.slice(0, end),
      colours: this.colours.slice(0, end),
      indices: this.indices,
    };
  }

  private grow(): void {
    for (const list of ['positions', 'normals', 'colours'] as const) {
      const longer = new Float32Array(2 * this[list].length);
      longer.set(this[list]);
      this[list] = longer;
    }
  }
}
