// The ground that feet stand on, painted cell by cell: the edges between two paints wander, the paints themselves lie still.

import {
  BufferAttribute,
  BufferGeometry,
  type DataArrayTexture,
  DataTexture,
  type Material,
  Mesh,
  RedFormat,
  UnsignedByteType,
  Vector2,
} from 'three';
import { bgFieldHeightLocal } from '../../../game/content/contests/field/ground';
import {
  BG_PAINT_CELL,
  BG_PAINT_COLS,
  BG_PAINT_ORIGIN_X,
  BG_PAINT_ORIGIN_Z,
  BG_PAINT_ROWS,
  bgFieldPaintCells,
  bgPaintSwatches,
} from '../../../game/content/contests/field/paint';
import { BG_FIELD_HALF_X, BG_FIELD_HALF_Z } from '../../../game/content/contests/field/places';
import { fractalNoise } from '../../../game/content/shared/noise';
import { clamp, smoothstep } from '../../../game/content/shared/numbers';
import { graphicsProfile } from '../../../game/settings/graphics';
import { createWorldMaterial } from '../../assets/materials';
import { patchShader, spliceChunks } from '../../assets/worldMaterial';
import { sharedMaterial } from '../../dressing/propAssets';
import { loadSwatches } from './swatches';

/** Yards by which a cell's edge may stray. */
const WARP = 0.85;
/** Under the woods about the field. */
const WOODLAND = bgPaintSwatches.findIndex(({ texture }) => texture === 'Grass003');

function cellTexture(): DataTexture {
  const cells = bgFieldPaintCells((id) => bgPaintSwatches.findIndex((swatch) => swatch.id === id));
  const texture = new DataTexture(cells, BG_PAINT_COLS, BG_PAINT_ROWS, RedFormat, UnsignedByteType);
  texture.unpackAlignment = 1;
  texture.needsUpdate = true;
  return texture;
}

const blend = /* glsl */ `
float bgHash(vec2 p) {
  vec3 q = fract(p.xyx * 0.1031);
  q += dot(q, q.yzx + 33.33);
  return fract((q.x + q.y) * q.z);
}
float bgValueNoise(vec2 p) {
  vec2 cell = floor(p), f = fract(p);
  f = f * f * (3.0 - 2.0 * f);
  return mix(mix(bgHash(cell), bgHash(cell + vec2(1.0, 0.0)), f.x),
    mix(bgHash(cell + vec2(0.0, 1.0)), bgHash(cell + 1.0), f.x), f.y);
}
// Negative without a swatch.
vec3 bgSwatchSample(int index, vec2 xz, vec2 dx, vec2 dz) {
  if (index >= ${bgPaintSwatches.length}) return vec3(-1.0);
  float rate = uSwatch[2 * index];
  return textureGrad(uPaintTex, vec3(xz * rate, float(index)), dx * rate, dz * rate).rgb * (1.0 + uSwatch[2 * index + 1]);
}
vec3 bgPaint(vec2 p, vec3 bare) {
  vec2 dx = dFdx(p), dz = dFdy(p);
  float pixel = max(length(dx), length(dz)), warpFade = 1.0 - smoothstep(0.06, 0.32, pixel);
  vec2 warp = vec2(bgValueNoise(p * 1.3), bgValueNoise(p * 1.3 + 41.7)) - 0.5
    + (vec2(bgValueNoise(p * 3.7 + 11.3), bgValueNoise(p * 3.7 + 87.1)) - 0.5) * 0.5;
  vec2 cell = (p + warp * uPaintWarp * warpFade - uPaintOrigin) / uPaintCell - 0.5, base = floor(cell), f = cell - base;
  vec3 sum = vec3(0.0);
  float weights = 0.0;
  int last = -1;
  vec3 laid = vec3(0.0);
  for (int k = 0; k < 4; k++) {
    vec2 at = vec2(float(k & 1), float(k >> 1)), here = base + at;
    if (any(lessThan(here, vec2(0.0))) || any(greaterThanEqual(here, uPaintSize))) continue;
    int index = int(texelFetch(uPaintIds, ivec2(here), 0).r * 255.0 + 0.5);
    // Most of the field is one paint as far as the eye can tell.
    if (index != last) laid = bgSwatchSample(index, p, dx, dz);
    last = index;
    if (laid.r < 0.0) continue;
    vec2 share = mix(1.0 - f, f, at);
    sum += laid * share.x * share.y;
    weights += share.x * share.y;
  }
  return weights > 0.001 ? mix(bare, sum / weights, min(1.0, weights)) : bare;
}`;

const DECLARATIONS = /* glsl */ `
varying vec2 vFieldXZ;
uniform sampler2D uPaintIds;
uniform highp sampler2DArray uPaintTex;
uniform vec2 uPaintOrigin, uPaintSize;
uniform float uPaintCell, uPaintWarp, uSwatch[${2 * bgPaintSwatches.length}];
`;

function createPaintMaterial(name: string, swatches: DataArrayTexture): Material {
  const material = createWorldMaterial({ color: 0x6b6a4e, roughness: 0.95 });
  material.name = name;
  const uniforms = {
    uPaintIds: { value: cellTexture() },
    uPaintTex: { value: swatches },
    uPaintOrigin: { value: new Vector2(BG_PAINT_ORIGIN_X, BG_PAINT_ORIGIN_Z) },
    uPaintSize: { value: new Vector2(BG_PAINT_COLS, BG_PAINT_ROWS) },
    uPaintCell: { value: BG_PAINT_CELL },
    uPaintWarp: { value: WARP },
    uSwatch: { value: bgPaintSwatches.flatMap(({ tileSize, light }) => [1 / Math.max(0.5, tileSize), light]) },
  };
  return patchShader(material, 'bg-terrain-paint', (shader) => {
    Object.assign(shader.uniforms, uniforms);
    shader.vertexShader = spliceChunks(shader.vertexShader, 'after', {
      common: 'varying vec2 vFieldXZ;',
      begin_vertex: 'vFieldXZ = position.xz;',
    });
    shader.fragmentShader = spliceChunks(shader.fragmentShader, 'after', {
      common: DECLARATIONS + blend,
      color_fragment: /* glsl */ `
        vec3 woodland = bgSwatchSample(${WOODLAND}, vFieldXZ, dFdx(vFieldXZ), dFdy(vFieldXZ));
        diffuseColor.rgb = bgPaint(vFieldXZ, woodland * vec3(0.78, 0.82, 0.74));`,
    });
  });
}

type Height = (x: number, z: number) => number;

function sheet(
  x0: number,
  x1: number,
  z0: number,
  z1: number,
  step: number,
  height: Height,
  skip?: (x: number, z: number) => boolean,
): BufferGeometry {
  const [columns, rows] = [Math.round((x1 - x0) / step) + 1, Math.round((z1 - z0) / step) + 1];
  const positions = new Float32Array(3 * columns * rows);
  const normals = new Float32Array(positions.length);
  const indices: number[] = [];
  for (let i = 0, n = 0; i < columns; i++) {
    for (let j = 0; j < rows; j++, n += 3) {
      const [x, z] = [x0 + i * step, z0 + j * step];
      positions.set([x, height(x, z), z], n);
      const [slopeX, slopeZ] = [
        (height(x + 0.7, z) - height(x - 0.7, z)) / 1.4,
        (height(x, z + 0.7) - height(x, z - 0.7)) / 1.4,
      ];
      const length = Math.hypot(slopeX, 1, slopeZ);
      normals.set([-slopeX / length, 1 / length, -slopeZ / length], n);
      if (i + 1 === columns || j + 1 === rows || skip?.(x + step / 2, z + step / 2)) continue;
      const [a, b] = [i * rows + j, (i + 1) * rows + j];
      indices.push(a, a + 1, b, b, a + 1, b + 1);
    }
  }
  return new BufferGeometry()
    .setAttribute('position', new BufferAttribute(positions, 3))
    .setAttribute('normal', new BufferAttribute(normals, 3))
    .setIndex(indices);
}

export const WOODS = 75; // yards beyond the edge

/** Beyond its edge the field is a hollow in the hills. */
export function rimHeight(x: number, z: number): number {
  const [dx, dz] = [Math.abs(x) - BG_FIELD_HALF_X, Math.abs(z) - BG_FIELD_HALF_Z];
  const out = Math.hypot(Math.max(0, dx), Math.max(0, dz));
  if (out === 0) return bgFieldHeightLocal(x, z);
  const hills = smoothstep(13, WOODS, out) * (12 + 9 * fractalNoise(x * 0.02, z * 0.02, 77, 2));
  const edge = bgFieldHeightLocal(
    clamp(x, -BG_FIELD_HALF_X, BG_FIELD_HALF_X),
    clamp(z, -BG_FIELD_HALF_Z, BG_FIELD_HALF_Z),
  );
  return edge * (1 - smoothstep(4, 20, out)) + 1.6 * smoothstep(4, 20, out) + hills;
}

const PATCH = 70; // yards
const COARSE = 5;

export const loadGroundPaints = (): Promise<DataArrayTexture> =>
  loadSwatches(graphicsProfile().surfaceDetail ? 512 : 256);

export async function buildBattlegroundTerrain(): Promise<Mesh[]> {
  const swatches = await loadGroundPaints();
  const material = sharedMaterial('battleground-ground', (name) => createPaintMaterial(name, swatches));
  const sheets: BufferGeometry[] = [];
  for (let z = -BG_FIELD_HALF_Z; z < BG_FIELD_HALF_Z; z += PATCH)
    sheets.push(sheet(-BG_FIELD_HALF_X, BG_FIELD_HALF_X, z, z + PATCH, 1, bgFieldHeightLocal));
  const [x, z] = [BG_FIELD_HALF_X + WOODS, BG_FIELD_HALF_Z + WOODS];
  const isField = (atX: number, atZ: number) => Math.abs(atX) < BG_FIELD_HALF_X && Math.abs(atZ) < BG_FIELD_HALF_Z;
  // A hair lower where it meets the finer grid, so that no gap shows.
  const rim = (atX: number, atZ: number) =>
    rimHeight(atX, atZ) - (Math.abs(atX) <= BG_FIELD_HALF_X && Math.abs(atZ) <= BG_FIELD_HALF_Z ? 0.12 : 0);
  sheets.push(sheet(-x, x, -z, z, COARSE, rim, isField));
  return sheets.map((geometry) => {
    const mesh = new Mesh(geometry, material);
    mesh.receiveShadow = true;
    return mesh;
  });
}
