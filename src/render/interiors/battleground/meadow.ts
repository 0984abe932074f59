// The grass of the field: the same tufts as in the open world, in strips across it. They stand in the field's own frame,
// for so far out the world's coordinates are too coarse for a blade.

import {
  type CanvasTexture,
  InstancedInterleavedBuffer,
  InterleavedBufferAttribute,
  type Material,
  Mesh,
  Sphere,
  Vector2,
  Vector3,
} from 'three';
import { bgFieldHeightLocal } from '../../../game/content/contests/field/ground';
import { paintIdAt } from '../../../game/content/contests/field/paint';
import { BG_FIELD_HALF_X, BG_FIELD_HALF_Z } from '../../../game/content/contests/field/places';
import { fractalNoise, hash01 } from '../../../game/content/shared/noise';
import { linearRgb } from '../../../game/content/terrain/paint/palette';
import { graphicsProfile } from '../../../game/settings/graphics';
import { markSharedMaterial } from '../../assets/materials';
import { sightSubject } from '../../dressing/merging/sightHole';
import { cachedForProfile } from '../../dressing/propAssets';
import {
  createTuftMaterial,
  paintTuftCards,
  tuftGeometry,
  type tuftUniforms,
} from '../../terrain/plants/grassMaterial';
import { TUFT_STRIDE } from '../../terrain/plants/tufts';

/** By the paint that they grow from: its colour, and how high they stand. */
const GRASSES: Record<number, { colour: { r: number; g: number; b: number }; stretch: number }> = {
  200: { colour: linearRgb(0x7e8a46), stretch: 1.5 },
  201: { colour: linearRgb(0x648338), stretch: 0.95 },
  216: { colour: linearRgb(0x55703a), stretch: 0.8 },
};
const STRIP = 20; // yards
const SEED = 8813;

const uniforms: typeof tuftUniforms = { uPlayerPos: { value: new Vector2() }, uFadeFar: { value: 52 } };
let cards: CanvasTexture | undefined;

function material(): Material {
  return cachedForProfile('battleground:tufts', () => {
    cards ??= paintTuftCards();
    return markSharedMaterial(createTuftMaterial(cards, graphicsProfile().windSway, uniforms));
  });
}

function strip(from: number, spacing: number): Mesh {
  const columns = Math.floor((2 * BG_FIELD_HALF_X - 4) / spacing);
  const rows = Math.floor(STRIP / spacing);
  const tufts = new Float32Array(columns * rows * TUFT_STRIDE);
  let count = 0;
  for (let n = 0; n < columns * rows; n++) {
    const [gridX, gridZ] = [(n % columns) * spacing - BG_FIELD_HALF_X + 2.5, from + Math.floor(n / columns) * spacing];
    const roll = (salt: number) => hash01(gridX, gridZ, SEED + salt);
    const [x, z] = [gridX + 1.4 * spacing * (roll(1) - 0.5), gridZ + 1.4 * spacing * (roll(2) - 0.5)];
    const grass = GRASSES[paintIdAt(x, z)];
    if (!grass) continue;
    const flower = grass === GRASSES[201] && fractalNoise(x * 0.1, z * 0.1, 55, 2) > 0.58 && roll(3) < 0.35;
    const shade = 0.86 + 0.28 * roll(4);
    const { r, g, b } = grass.colour;
    tufts.set(
      [x, bgFieldHeightLocal(x, z) - 0.03, z, (flower ? 0.55 : 0.85) * (0.75 + 0.5 * roll(5))],
      count * TUFT_STRIDE,
    );
    tufts.set([shade * r, shade * g, shade * b, roll(6)], count * TUFT_STRIDE + 4);
    tufts.set(
      [
        40 * roll(7),
        (0.85 + 0.3 * roll(8)) * (flower ? 1.9 : grass.stretch),
        flower ? 1 + Math.floor(fractalNoise(x * 0.03, z * 0.03, 66, 1) * 3.99) : 0,
      ],
      count * TUFT_STRIDE + 8,
    );
    count++;
  }
  const buffer = new InstancedInterleavedBuffer(tufts.slice(0, count * TUFT_STRIDE), TUFT_STRIDE);
  const geometry = tuftGeometry();
  geometry.setAttribute('aPlace', new InterleavedBufferAttribute(buffer, 4, 0));
  geometry.setAttribute('aLook', new InterleavedBufferAttribute(buffer, 4, 4));
  geometry.setAttribute('aShape', new InterleavedBufferAttribute(buffer, 3, 8));
  geometry.instanceCount = count;
  geometry.boundingSphere = new Sphere(new Vector3(0, 0, from + STRIP / 2), BG_FIELD_HALF_X + STRIP / 2);
  const mesh = new Mesh(geometry, material());
  mesh.receiveShadow = true;
  return mesh;
}

export interface Meadow {
  strips: readonly Mesh[];
  /** Leaves out what is too far off to be seen. */
  update(): void;
}

export function buildFieldTufts(lowGfx: boolean): Meadow {
  const strips: Mesh[] = [];
  for (let z = -BG_FIELD_HALF_Z; z < BG_FIELD_HALF_Z; z += STRIP) strips.push(strip(z, lowGfx ? 1.25 : 0.88));
  uniforms.uFadeFar.value = lowGfx ? 34 : 52;
  return {
    strips,
    update() {
      const { parent } = strips[0];
      if (!parent) return;
      const { x, z } = sightSubject.value;
      uniforms.uPlayerPos.value.set(x - parent.position.x, z - parent.position.z);
      const reach = uniforms.uFadeFar.value + STRIP / 2;
      for (const [k, mesh] of strips.entries())
        mesh.visible = Math.abs(uniforms.uPlayerPos.value.y + BG_FIELD_HALF_Z - (k + 0.5) * STRIP) < reach;
    },
  };
}
