import {
  BufferAttribute,
  BufferGeometry,
  type Camera,
  DynamicDrawUsage,
  InterleavedBuffer,
  InterleavedBufferAttribute,
  Mesh,
  type ShaderMaterial,
  Vector3,
} from 'three';
import { BEHIND_BODY } from './inSight';
import { linearColour } from './linearColours';
import { everydayShapes, type Shape, type ShapeSet, shapeVertexShader } from './shapeShader';
import { mountBatch, type VfxUniforms, vfxMaterial } from './vfxMaterial';

const STRIDE = 13;
/** Yards: from a body's middle to its feet, and how far what stands behind it leans back for each yard up, at the most, or down. */
const BACKDROP = { foot: 0.95, lift: 0.3, lean: 0.8, most: 1.8, fall: 3.5 };

const side = new Vector3();
const toEye = new Vector3();

/** How wide a strip is along its length, from 0 to 1. */
export type Taper = (along: number) => number;
export const TAPERS = {
  even: () => 1,
  pointed: (along) => 4 * along * (1 - along),
  blunt: (along) => Math.min(1, 0.3 + 6 * along * (1 - along)),
  comet: (along) => along,
  thorn: (along) => 1 - along * along,
  /** Thickest just behind the point, like the trace of a blade. */
  blade: (along) => 2.6 * along * (1 - along * along),
} satisfies Record<string, Taper>;

/**
 * Triangles filled anew each frame and drawn in one call: choose a `brush`, then lay down a form with it.
 * A form that doesn't fit any more is left out whole.
 */
export class ShapeBatch<Picture extends string = Shape> {
  readonly mesh: Mesh<BufferGeometry, ShaderMaterial>;
  vertexCount = 0;
  private indexCount = 0;
  private readonly data: Float32Array;
  private readonly buffer: InterleavedBuffer;
  private readonly index: BufferAttribute;
  /** The part of a vertex that a form has all over: pull, colour, alpha, shape and its two numbers. */
  private readonly ink = new Float32Array(STRIDE - 5);
  private readonly uploads = [
    { start: 0, count: 0 },
    { start: 0, count: 0 },
  ];

  constructor(
    name: string,
    readonly capacity: number,
    renderOrder: number,
    uniforms: VfxUniforms,
    private readonly camera: Camera,
    private readonly shapes = everydayShapes as ShapeSet<string> as ShapeSet<Picture>,
  ) {
    this.data = new Float32Array(capacity * STRIDE);
    this.buffer = new InterleavedBuffer(this.data, STRIDE).setUsage(DynamicDrawUsage);
    this.index = new BufferAttribute(new Uint16Array(6 * capacity), 1).setUsage(DynamicDrawUsage);
    const geometry = new BufferGeometry().setIndex(this.index);
    geometry.setAttribute('position', new InterleavedBufferAttribute(this.buffer, 3, 0));
    geometry.setAttribute('aUv', new InterleavedBufferAttribute(this.buffer, 3, 3));
    geometry.setAttribute('aColor', new InterleavedBufferAttribute(this.buffer, 4, 6));
    geometry.setAttribute('aShape', new InterleavedBufferAttribute(this.buffer, 3, 10));
    geometry.setDrawRange(0, 0);
    this.mesh = new Mesh(geometry, vfxMaterial(shapes.name, uniforms, shapeVertexShader, shapes.fragmentShader));
    mountBatch(this.mesh, name, renderOrder);
  }

  beginFrame(): void {
    this.vertexCount = this.indexCount = 0;
  }

  /** What `p` and `x` mean stands with each shape. */
  brush(shape: Picture, colour: number, brightness: number, alpha: number, p = 0, x = 0): this {
    const { ink } = this;
    const { r, g, b } = linearColour(colour);
    ink[1] = r * brightness;
    ink[2] = g * brightness;
    ink[3] = b * brightness;
    ink[4] = alpha;
    ink[5] = this.shapes.numbers[shape];
    ink[6] = p;
    ink[7] = x;
    return this;
  }

  /**
   * Opens a net of cells, whose corners must follow row by row; false when there is no room for it.
   * `pull` is the yards by which it counts as nearer than it is.
   */
  grid(columns: number, rows: number, pull: number): boolean {
    if (this.vertexCount + (columns + 1) * (rows + 1) > this.capacity) return false;
    this.ink[0] = pull;
    const { array } = this.index;
    for (let cell = 0; cell < columns * rows; cell++) {
      const corner = this.vertexCount + cell + Math.floor(cell / columns);
      const at = this.indexCount;
      array[at] = corner;
      array[at + 1] = array[at + 3] = corner + 1;
      array[at + 2] = array[at + 5] = corner + columns + 1;
      array[at + 4] = corner + columns + 2;
      this.indexCount += 6;
    }
    return true;
  }

  vertex(x: number, y: number, z: number, u: number, v: number, pull = this.ink[0]): void {
    const { data, ink } = this;
    const at = STRIDE * this.vertexCount++;
    data[at] = x;
    data[at + 1] = y;
    data[at + 2] = z;
    data[at + 3] = u;
    data[at + 4] = v;
    data[at + 5] = pull;
    for (let k = 1; k < ink.length; k++) data[at + 5 + k] = ink[k];
  }

  /** A square that faces the eye. */
  billboard({ x, y, z }: Vector3, radius: number, pull = 0.7 * radius): void {
    if (!this.grid(1, 1, pull)) return;
    const axes = this.camera.matrixWorld.elements;
    for (let corner = 0; corner < 4; corner++) {
      const u = corner & 1 ? 1 : -1;
      const v = corner & 2 ? 1 : -1;
      this.vertex(
        x + radius * (u * axes[0] + v * axes[4]),
        y + radius * (u * axes[1] + v * axes[5]),
        z + radius * (u * axes[2] + v * axes[6]),
        u,
        v,
      );
    }
  }

  /**
   * The same behind whoever stands there: `at` is the middle of his body. Where he touches the ground it is as far away as he,
   * from there up it leans back, and from there down it lies on the land.
   */
  backdrop({ x, y, z }: Vector3, radius: number): void {
    if (!this.grid(1, 2, 0)) return;
    const axes = this.camera.matrixWorld.elements;
    const foot = -Math.min(1, BACKDROP.foot / radius);
    for (let corner = 0; corner < 6; corner++) {
      const u = corner & 1 ? 1 : -1;
      const v = corner < 2 ? -1 : corner < 4 ? foot : 1;
      const rise = radius * (v - foot);
      this.vertex(
        x + radius * (u * axes[0] + v * axes[4]),
        y + radius * (u * axes[1] + v * axes[5]),
        z + radius * (u * axes[2] + v * axes[6]),
        u,
        v,
        BACKDROP.lift - (v > foot ? Math.min(BACKDROP.most, BACKDROP.lean * rise) : BACKDROP.fall * rise),
      );
    }
  }

  /** A board from foot to top, turned to the eye about its own length. */
  post(foot: Vector3, top: Vector3, radius: number, pull = 0): void {
    if (!this.grid(1, 1, pull)) return;
    side.subVectors(top, foot).cross(toEye.subVectors(this.camera.position, foot)).setLength(radius);
    for (let corner = 0; corner < 4; corner++) {
      const { x, y, z } = corner & 2 ? top : foot;
      const u = corner & 1 ? 1 : -1;
      this.vertex(x + u * side.x, y + u * side.y, z + u * side.z, u, corner & 2 ? 1 : -1);
    }
  }

  /**
   * A band through the first `count` points, turned to the eye at each of them. What of it is higher than `breast` lies behind
   * the bodies, whose faces stay in sight.
   */
  strip(
    points: readonly Vector3[],
    count: number,
    width: number,
    taper: Taper,
    pull = 0.2,
    breast = Number.POSITIVE_INFINITY,
  ): void {
    if (count < 2 || !this.grid(1, count - 1, pull)) return;
    for (let k = 0; k < count; k++) {
      const { x, y, z } = points[k];
      const along = k / (count - 1);
      side.subVectors(points[Math.min(k + 1, count - 1)], points[Math.max(k - 1, 0)]);
      side.cross(toEye.subVectors(this.camera.position, points[k])).setLength(0.5 * width * taper(along));
      const nearer = y > breast ? -BEHIND_BODY : pull;
      this.vertex(x - side.x, y - side.y, z - side.z, 3 * along, -1, nearer);
      this.vertex(x + side.x, y + side.y, z + side.z, 3 * along, 1, nearer);
    }
  }

  commit(): void {
    const { mesh, buffer, index, uploads } = this;
    mesh.geometry.setDrawRange(0, this.indexCount);
    mesh.visible = this.indexCount > 0;
    if (!mesh.visible) return;
    uploads[0].count = this.vertexCount * STRIDE;
    uploads[1].count = this.indexCount;
    buffer.updateRanges[0] = uploads[0];
    index.updateRanges[0] = uploads[1];
    buffer.needsUpdate = index.needsUpdate = true;
  }
}

export const vectors = (count: number): Vector3[] => Array.from({ length: count }, () => new Vector3());
