// A software rasteriser. It only finds out which triangle each pixel sees; colour and normal are looked up afterwards.

import { Color, Matrix3, type Matrix4, Vector3 } from 'three';
import { clamp } from '../../../../src/game/content/shared/numbers';
import type { Mesh, Triple } from './mesh';

export interface Placed {
  mesh: Mesh;
  matrix: Matrix4;
  tint?: Triple;
}

/**
 * The point is overwritten in place. Without perspective, nearness runs evenly across a triangle
 * in the picture, so its weights need no correction.
 */
export interface Lens {
  /** Turns a place into pixel x, pixel y and nearness, which grows toward the viewer; NaN for what lies behind him. */
  project(point: Vector3): void;
  /** Then nearness is one over the depth. */
  perspective?: boolean;
}

const CUT_OUT_BELOW = 110; // alpha of 255
/**
 * Three.js reads the hex as sRGB and stores it linear, so the red part tabulates the curve: byte 0
 * gives 0, byte 255 gives 1.
 */
const LINEAR_OF_BYTE = Array.from({ length: 256 }, (_, byte) => new Color(byte << 16).r);

/** Where a triangle's point lies in the bytes of its picture. */
function texelAt(
  { image, uvs }: NonNullable<Mesh['picture']>,
  a: number,
  b: number,
  c: number,
  toB: number,
  toC: number,
): number {
  const toA = 1 - toB - toC;
  const u = uvs[a * 2] * toA + uvs[b * 2] * toB + uvs[c * 2] * toC;
  const v = uvs[a * 2 + 1] * toA + uvs[b * 2 + 1] * toB + uvs[c * 2 + 1] * toC;
  // At u = 1 the floor gives image.width, one column too far. The clamp brings it back, and also
  // stretches the edge texel instead of repeating the picture.
  const column = clamp(Math.floor(u * image.width), 0, image.width - 1);
  return 4 * (clamp(Math.floor(v * image.height), 0, image.height - 1) * image.width + column);
}

/**
 * The constructor does all the drawing: it projects each mesh once and keeps the nearest triangle
 * for each pixel. The methods afterwards only read, so the things must not change in between.
 */
export class Film {
  /** -Infinity where nothing is seen. */
  readonly nearness: Float32Array;
  private readonly thing: Int32Array;
  /**
   * Offset of the triangle's first entry in mesh.indices, not a count of triangles. It means
   * something only where thing is not -1.
   */
  private readonly triangle: Int32Array;
  private readonly weights: Float32Array;
  private readonly turns: Matrix3[];

  constructor(
    readonly width: number,
    readonly height: number,
    readonly lens: Lens,
    private readonly things: readonly Placed[],
  ) {
    this.nearness = new Float32Array(width * height).fill(-Infinity);
    this.thing = new Int32Array(width * height).fill(-1);
    this.triangle = new Int32Array(width * height);
    this.weights = new Float32Array(width * height * 2);
    // Inverse transposed matrices keep normals upright on their surfaces even when a thing is
    // scaled unevenly.
    this.turns = things.map(({ matrix }) => new Matrix3().getNormalMatrix(matrix));
    let seen = new Float32Array(0);
    const point = new Vector3();
    for (const [thing, { mesh, matrix }] of things.entries()) {
      if (seen.length < mesh.positions.length) seen = new Float32Array(mesh.positions.length);
      for (let at = 0; at < mesh.positions.length; at += 3) {
        lens.project(point.fromArray(mesh.positions, at).applyMatrix4(matrix));
        seen[at] = point.x;
        seen[at + 1] = point.y;
        seen[at + 2] = point.z;
      }
      for (let first = 0; first < mesh.indices.length; first += 3) this.expose(thing, mesh, first, seen);
    }
  }

  private expose(thing: number, { indices, picture }: Mesh, first: number, seen: Float32Array): void {
    const a = indices[first];
    const b = indices[first + 1];
    const c = indices[first + 2];
    const ax = seen[a * 3];
    const ay = seen[a * 3 + 1];
    const bx = seen[b * 3] - ax;
    const by = seen[b * 3 + 1] - ay;
    const cx = seen[c * 3] - ax;
    const cy = seen[c * 3 + 1] - ay;
    const area = bx * cy - by * cx;
    // Catches flat triangles, and NaN too: one corner behind the viewer drops the whole triangle.
    // The sign of the area stays, so either winding is drawn.
    if (!area) return;
    const left = Math.max(0, Math.ceil(ax + Math.min(0, bx, cx)));
    const right = Math.min(this.width - 1, ax + Math.max(0, bx, cx));
    const bottom = Math.min(this.height - 1, ay + Math.max(0, by, cy));
    for (let y = Math.max(0, Math.ceil(ay + Math.min(0, by, cy))); y <= bottom; y++) {
      for (let x = left; x <= right; x++) {
        // Shares of corners B and C; A has the rest. With corners (0,0), (4,0) and (0,4) the area
        // is 16, and pixel (1,1) gets 0.25 for B and 0.25 for C.
        let toB = ((x - ax) * cy - (y - ay) * cx) / area;
        let toC = ((y - ay) * bx - (x - ax) * by) / area;
        if (toB < 0 || toC < 0 || toB + toC > 1) continue;
        const nearness = seen[a * 3 + 2] * (1 - toB - toC) + seen[b * 3 + 2] * toB + seen[c * 3 + 2] * toC;
        const pixel = y * this.width + x;
        // On a tie the triangle drawn first stays.
        if (nearness <= this.nearness[pixel]) continue;
        // One over the depth is linear in the picture, but colours and uvs are not. Halfway
        // between A at nearness 1 and B at 0.5, nearness is 0.75 and B's share drops from 0.5 to a
        // third.
        if (this.lens.perspective) {
          toB *= seen[b * 3 + 2] / nearness;
          toC *= seen[c * 3 + 2] / nearness;
        }
        // Must come before the writes below, so that a hole leaves the pixel to whatever is behind
        // it.
        if (picture && picture.image.data[texelAt(picture, a, b, c, toB, toC) + 3] < CUT_OUT_BELOW) continue;
        this.nearness[pixel] = nearness;
        this.thing[pixel] = thing;
        this.triangle[pixel] = first;
        this.weights[pixel * 2] = toB;
        this.weights[pixel * 2 + 1] = toC;
      }
    }
  }

  /** Fills in what the pixel sees, and answers the mesh; null where it sees nothing. */
  surfaceAt(pixel: number, colour: Vector3, normal: Vector3): Mesh | null {
    const thing = this.thing[pixel];
    if (thing < 0) return null;
    const { mesh, tint } = this.things[thing];
    const first = this.triangle[pixel];
    const toB = this.weights[pixel * 2];
    const toC = this.weights[pixel * 2 + 1];
    blend(mesh.colours, mesh.indices, first, toB, toC, colour);
    blend(mesh.normals, mesh.indices, first, toB, toC, normal).applyNormalMatrix(this.turns[thing]);
    if (tint) colour.set(colour.x * tint[0], colour.y * tint[1], colour.z * tint[2]);
    if (mesh.picture) {
      const { indices, picture } = mesh;
      const texel = texelAt(picture, indices[first], indices[first + 1], indices[first + 2], toB, toC);
      // The picture's bytes become linear before they multiply the vertex colour, which is blended
      // as linear light.
      colour.x *= LINEAR_OF_BYTE[picture.image.data[texel]];
      colour.y *= LINEAR_OF_BYTE[picture.image.data[texel + 1]];
      colour.z *= LINEAR_OF_BYTE[picture.image.data[texel + 2]];
    }
    return mesh;
  }

  /** For the film of a light: how much of the patch round a projected point the light reaches. */
  reaches({ x, y, z }: Vector3, slack: number): number {
    // Phrased as a negation so that NaN also lands here. What the film doesn't cover counts as
    // lit, and the margin keeps the three by three patch inside the arrays.
    if (!(x >= 1 && y >= 1 && x < this.width - 2 && y < this.height - 2)) return 1;
    const middle = Math.round(y) * this.width + Math.round(x);
    let open = 0;
    for (let row = middle - this.width; row <= middle + this.width; row += this.width) {
      // Open means that nothing stands nearer to the light than the point by the slack or more.
      // Empty pixels hold -Infinity and count as open. Six open of nine give 0.67, which softens
      // the shadow's edge.
      for (let pixel = row - 1; pixel <= row + 1; pixel++) if (this.nearness[pixel] < z + slack) open++;
    }
    return open / 9;
  }
}

/**
 * Mixes three values a corner by the stored weights. It answers out, so that a call can be chained
 * to it.
 */
function blend(
  values: ArrayLike<number>,
  indices: ArrayLike<number>,
  first: number,
  toB: number,
  toC: number,
  out: Vector3,
): Vector3 {
  const a = indices[first] * 3;
  const b = indices[first + 1] * 3;
  const c = indices[first + 2] * 3;
  const toA = 1 - toB - toC;
  return out.set(
    values[a] * toA + values[b] * toB + values[c] * toC,
    values[a + 1] * toA + values[b + 1] * toB + values[c + 1] * toC,
    values[a + 2] * toA + values[b + 2] * toB + values[c + 2] * toC,
  );
}
