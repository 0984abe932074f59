import {
  BufferAttribute,
  Color,
  DynamicDrawUsage,
  InstancedBufferGeometry,
  InstancedInterleavedBuffer,
  InterleavedBufferAttribute,
  Mesh,
  type ShaderMaterial,
  Vector3,
} from 'three';
import type { Pos } from '../../../game/content/shared/geometry';
import { overBodiesShader } from './bodiesInSight';
import { linearColour } from './linearColours';
import { ATLAS_COLUMNS, spriteCells, spriteReach, spriteTraits, type VfxSprite } from './spriteAtlas';
import { mountBatch, pulledShader, shineShader, type VfxUniforms, vfxMaterial } from './vfxMaterial';

const ATTRIBUTES = ['aPlace', 'aColor', 'aTurn', 'aSprite'];
const STRIDE = 4 * ATTRIBUTES.length;

const vertexShader = /* glsl */ `
attribute vec4 aPlace; // and size
attribute vec4 aColor; // and alpha
attribute vec4 aTurn; // where the tip points; else an angle
attribute vec4 aSprite; // cell, cover, heat, and yards behind its place
uniform vec2 uReach[${spriteReach.length / 2}];
varying vec2 vUv, vTraits;
varying vec4 vColor;
${pulledShader}
void main() {
  vec2 corner = position.xy * uReach[int(aSprite.x + 0.5)];
  vec3 seen = (viewMatrix * vec4(aPlace.xyz, 1.0)).xyz;
  vec3 heading = mat3(viewMatrix) * aTurn.xyz;
  vec2 up = heading.xy - seen.xy * heading.z / min(seen.z, -0.1);
  up = dot(up, up) > 1e-6 ? normalize(up) : vec2(sin(aTurn.w), cos(aTurn.w));
  vColor = vec4(aColor.rgb, aColor.a * clearOfLens(seen));
  seen.xy += (corner.x * vec2(up.y, -up.x) + corner.y * up) * aPlace.w;
  vec2 cell = vec2(mod(aSprite.x + 0.5, ${ATLAS_COLUMNS}.0), (aSprite.x + 0.5) / ${ATLAS_COLUMNS}.0);
  vUv = (floor(cell) + 0.5 + 0.98 * vec2(corner.x, -corner.y)) / ${ATLAS_COLUMNS}.0;
  vTraits = aSprite.yz;
  gl_Position = pulled(seen, aSprite.w > 0.0 ? -aSprite.w : 0.45 * aPlace.w);
}`;

const fragmentShader = /* glsl */ `
uniform sampler2D uAtlas;
varying vec2 vUv, vTraits;
varying vec4 vColor;
${shineShader}
${overBodiesShader}
void main() {
  float grey = texture2D(uAtlas, vUv).r;
  if (grey * vColor.a < 0.012) discard;
  float core = grey * grey * grey;
  float shown = pow(overBodies(), 1.5); // they come in swarms
  gl_FragColor = shine(vColor.rgb, vec3(grey, core * core * vTraits.y, min(1.0, 1.9 * grey) * vTraits.x), vColor.a * shown);
}`;

const tint = new Color();
const NO_HEADING = new Vector3();

/** Sprites that face the eye, filled anew each frame and drawn in one call. Those beyond its capacity are dropped. */
export class SpriteBatch {
  readonly mesh: Mesh<InstancedBufferGeometry, ShaderMaterial>;
  count = 0;
  /** Yards by which what is pushed from now on counts as farther away than it is. At 0 it counts as a little nearer. */
  setBack = 0;
  private readonly data: Float32Array;
  private readonly buffer: InstancedInterleavedBuffer;
  private readonly upload = { start: 0, count: 0 };

  constructor(
    name: string,
    readonly capacity: number,
    renderOrder: number,
    uniforms: VfxUniforms,
  ) {
    this.data = new Float32Array(capacity * STRIDE);
    this.buffer = new InstancedInterleavedBuffer(this.data, STRIDE).setUsage(
      DynamicDrawUsage,
    ) as InstancedInterleavedBuffer;
    const geometry = new InstancedBufferGeometry();
    const corners = new Float32Array([-0.5, -0.5, 0, 0.5, -0.5, 0, 0.5, 0.5, 0, -0.5, 0.5, 0]);
    geometry.setAttribute('position', new BufferAttribute(corners, 3)).setIndex([0, 1, 2, 0, 2, 3]);
    for (const [k, attribute] of ATTRIBUTES.entries())
      geometry.setAttribute(attribute, new InterleavedBufferAttribute(this.buffer, 4, 4 * k));
    geometry.instanceCount = 0;
    const own = { ...uniforms, uReach: { value: spriteReach } };
    this.mesh = new Mesh(geometry, vfxMaterial('vfx-sprites', own, vertexShader, fragmentShader));
    mountBatch(this.mesh, name, renderOrder);
  }

  beginFrame(): void {
    this.count = this.setBack = 0;
  }

  push(
    x: number,
    y: number,
    z: number,
    colour: number,
    size: number,
    sprite: VfxSprite,
    alpha: number,
    brightness = 1,
    angle = 0,
    heading?: Pos,
  ): void {
    this.write(
      x,
      y,
      z,
      tint.copy(linearColour(colour)).multiplyScalar(brightness),
      size,
      spriteCells[sprite],
      alpha,
      angle,
      heading,
    );
  }

  write(
    x: number,
    y: number,
    z: number,
    colour: Color,
    size: number,
    cell: number,
    alpha: number,
    angle: number,
    heading: Pos = NO_HEADING,
  ): void {
    if (this.count === this.capacity) return;
    const { data } = this;
    const at = STRIDE * this.count++;
    data[at] = x;
    data[at + 1] = y;
    data[at + 2] = z;
    data[at + 3] = size;
    // Not by `toArray`: it serves every kind of array, and boxes each number on the way.
    data[at + 4] = colour.r;
    data[at + 5] = colour.g;
    data[at + 6] = colour.b;
    data[at + 7] = alpha;
    data[at + 8] = heading.x;
    data[at + 9] = heading.y;
    data[at + 10] = heading.z;
    data[at + 11] = angle;
    data[at + 12] = cell;
    data[at + 13] = spriteTraits[cell].cover;
    data[at + 14] = spriteTraits[cell].heat;
    data[at + 15] = this.setBack;
  }

  commit(): void {
    this.mesh.geometry.instanceCount = this.count;
    this.mesh.visible = this.count > 0;
    if (this.count === 0) return;
    this.upload.count = this.count * STRIDE;
    this.buffer.updateRanges[0] = this.upload;
    this.buffer.needsUpdate = true;
  }
}
