import { Euler, Matrix4, Quaternion, Vector3 } from 'three';

export type Triple = [x: number, y: number, z: number];

/** Baked shade lives in the corners, so a long face needs some in between. */
const LONGEST_EDGE = 1.3; // yards

/** A place with turns around y, x and z. */
export function at(x: number, y: number, z: number, turnY = 0, turnX = 0, turnZ = 0): Matrix4 {
  const turn = new Quaternion().setFromEuler(new Euler(turnX, turnY, turnZ, 'YXZ'));
  return new Matrix4().compose(new Vector3(x, y, z), turn, new Vector3(1, 1, 1));
}

export function between(from: Triple, to: Triple, share: number): Triple {
  return from.map((part, axis) => part + (to[axis] - part) * share) as Triple;
}

/** As `between`, on a line that hangs down by `sag` in its middle. */
export function onSlackLine(from: Triple, to: Triple, sag: number, share: number): Triple {
  const [x, y, z] = between(from, to, share);
  return [x, y - 4 * sag * share * (1 - share), z];
}

export const distance = (a: Triple, b: Triple) => Math.hypot(a[0] - b[0], a[1] - b[1], a[2] - b[2]);

/** How light a face is, or each of its corners in their order. */
export type Tone = number | readonly number[];

/** The flat faces of one paint. `tones` is how light each corner is. */
export class Faces {
  readonly positions: number[] = [];
  readonly normals: number[] = [];
  readonly tones: number[] = [];
  readonly indices: number[] = [];

  /** Convex, corners counter-clockwise as seen from outside. What lies below the ground is pressed up onto it. */
  add(corners: Triple[], tone: Tone, litFromAbove = false): void {
    const points = corners.map(([x, y, z]) => new Vector3(x, Math.max(0, y), z));
    const areas = points
      .slice(2)
      .map((last, k) => points[k + 1].clone().sub(points[0]).cross(last.clone().sub(points[0])));
    const normal = areas.reduce((sum, area) => sum.add(area), new Vector3());
    if (normal.length() < 1e-6) return;
    normal.normalize();
    if (litFromAbove) normal.add(new Vector3(0, 2.5, 0)).normalize();
    const first = this.tones.length;
    for (const [k, point] of points.entries()) {
      this.positions.push(...point.toArray());
      this.normals.push(...normal.toArray());
      this.tones.push(typeof tone === 'number' ? tone : tone[k]);
    }
    for (const [k, area] of areas.entries())
      if (area.length() > 1e-6) this.indices.push(first, first + k + 1, first + k + 2);
  }

  /** Between two rows of corners, the lower first. What `normals` they are given they keep. */
  addBand(rows: readonly (readonly Triple[])[], normals: readonly (readonly Vector3[])[], tone: number): void {
    const first = this.tones.length;
    const [{ length }] = rows;
    for (const [row, corners] of rows.entries())
      for (const [k, [x, y, z]] of corners.entries()) {
        this.positions.push(x, Math.max(0, y), z);
        this.normals.push(...normals[row][k].toArray());
        this.tones.push(tone);
      }
    for (let left = first; left < first + length - 1; left++)
      this.indices.push(left, left + 1, left + length + 1, left, left + length + 1, left + length);
  }

  /** As `add`, but a broad quad of one tone is cut into a grid. */
  addDivided(corners: Triple[], tone: Tone): void {
    const [a, b, c, d] = corners;
    if (corners.length !== 4 || typeof tone !== 'number' || Math.min(distance(a, b), distance(a, d)) < 0.5) {
      this.add(corners, tone);
      return;
    }
    const columns = Math.ceil(distance(a, b) / LONGEST_EDGE);
    const rows = Math.ceil(distance(a, d) / LONGEST_EDGE);
    const point = (i: number, j: number) => between(between(a, b, i / columns), between(d, c, i / columns), j / rows);
    for (let i = 0; i < columns; i++) {
      for (let j = 0; j < rows; j++)
        this.add([point(i, j), point(i + 1, j), point(i + 1, j + 1), point(i, j + 1)], tone);
    }
  }

  /** Square yards. */
  area(): number {
    const [a, b, c] = [new Vector3(), new Vector3(), new Vector3()];
    let sum = 0;
    for (let first = 0; first < this.indices.length; first += 3) {
      for (const [k, corner] of [a, b, c].entries()) corner.fromArray(this.positions, 3 * this.indices[first + k]);
      sum += b.sub(a).cross(c.sub(a)).length() / 2;
    }
    return sum;
  }

  /** A copy without some triangles, and without the corners that only they used. */
  without(isLeftOut: (corners: Vector3[]) => boolean): Faces {
    const kept = new Faces();
    const renumbered = new Map<number, number>();
    for (let first = 0; first < this.indices.length; first += 3) {
      const triangle = this.indices.slice(first, first + 3);
      if (isLeftOut(triangle.map((index) => new Vector3().fromArray(this.positions, 3 * index)))) continue;
      for (const index of triangle) {
        if (!renumbered.has(index)) {
          renumbered.set(index, kept.tones.length);
          kept.positions.push(...this.positions.slice(3 * index, 3 * index + 3));
          kept.normals.push(...this.normals.slice(3 * index, 3 * index + 3));
          kept.tones.push(this.tones[index]);
        }
        kept.indices.push(renumbered.get(index) ?? 0);
      }
    }
    return kept;
  }
}
