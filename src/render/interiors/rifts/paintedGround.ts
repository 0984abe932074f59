// The ground of a theme that has one of its own: flat, at the heights that feet walk on, and painted by the theme's shader.

import { Color, type Material, type Mesh, Vector3 } from 'three';
import type { RiftFloor } from '../../../game/content/instances/rifts/riftFloor';
import type { HallLayout } from '../../../game/content/instances/rooms';
import { clamp } from '../../../game/content/shared/numbers';
import { createWorldMaterial } from '../../assets/materials';
import { applySurfaceDetail } from '../../assets/surfaceDetail';
import { patchShader, spliceChunks } from '../../assets/worldMaterial';
import { sharedMaterial } from '../../dressing/propAssets';
import { placeDaisStone } from '../halls';
import { KitPlacements, UNDIMMED } from '../kitPlacements';
import { paintFloor } from '../paintedFloor';
import { MASONRY, Stonework, type Triple } from '../stonework';
import type { RiftWorks } from './furniture';
import { levelsOf, placeClimb } from './ground';
import type { GroundPaint } from './riftFaces';
import { halfWidthAt } from './spans';

const STEP = 2; // yards
const OPEN = 0.5;

/** Where the dais of the floor that is shown lies, and its radius. */
const dais = { value: new Vector3() };

const FRAME = /* glsl */ `
  uniform vec3 uDais;
  vec3 groundGlow = vec3(0.0);
  vec2 groundTilt = vec2(0.0);
  float groundRough = 0.9;
  #ifdef USE_FOG
  vec3 towardPlace() { return normalize(vWorldPlace - cameraPosition); }
  #else
  vec3 towardPlace() { return vec3(0.0, -1.0, 0.0); }
  #endif
  // How steeply a height of yards rises along x and z.
  vec2 slopeOf(float height, vec2 p) {
    vec2 across = dFdx(p), down = dFdy(p), rise = vec2(dFdx(height), dFdy(height));
    vec2 slope = vec2(rise.x * down.y - rise.y * across.y, rise.y * across.x - rise.x * down.x);
    return clamp(slope / (across.x * down.y - across.y * down.x + 1e-9), -1.4, 1.4);
  }`;

function groundMaterial(theme: string, { shader: text, uniforms, grain }: GroundPaint): Material {
  // The name says what one stands on.
  return sharedMaterial(`interior:shell:rift-${theme}`, (name) => {
    const material = Object.assign(createWorldMaterial({ vertexColors: true, roughness: 0.9 }), { name });
    if (grain > 0) applySurfaceDetail(material, 'stone', { strength: grain, objectSpace: true });
    paintFloor(material, `rift-${theme}`, {
      shader: FRAME + text,
      uniforms: { ...uniforms, uDais: dais },
      polish: 'roughnessFactor = groundRough;',
    });
    return patchShader(material, 'rift-ground', (shader) => {
      shader.fragmentShader = spliceChunks(shader.fragmentShader, 'after', {
        normal_fragment_maps:
          'normal = normalize(normal - (viewMatrix * vec4(groundTilt.x, 0.0, groundTilt.y, 0.0)).xyz);',
        emissivemap_fragment: 'totalEmissiveRadiance += groundGlow;',
      });
    });
  });
}

export function* placePaintedGround(
  works: RiftWorks,
  floor: RiftFloor,
  layout: HallLayout,
  paint: GroundPaint,
): Generator<void> {
  const { wallX } = layout;
  const { platform, themeId } = floor;
  const cast = new KitPlacements(new Color(), UNDIMMED, works.cast.openness);
  const stone = new Color(OPEN / MASONRY.r, OPEN / MASONRY.g, OPEN / MASONRY.b);
  const open = new Color(OPEN, OPEN, OPEN);
  for (const [from, to, y] of levelsOf(layout, platform)) {
    const ground = new Stonework();
    const rows = Math.max(1, Math.round((to - from) / STEP));
    const halfAt = (row: number) => halfWidthAt(layout, from + ((to - from) * row) / rows);
    for (let row = 0; row < rows; row++) {
      const [near, far] = [halfAt(row), halfAt(row + 1)];
      const [z0, z1] = [row, row + 1].map((edge) => from + ((to - from) * edge) / rows);
      const at = (x: number, half: number, z: number): Triple => [clamp(x, -half, half), y, z];
      for (let x = -wallX; x < wallX; x += STEP)
        if (Math.min(Math.abs(x), Math.abs(x + STEP)) < Math.max(near, far))
          ground.face([at(x, far, z1), at(x + STEP, far, z1), at(x + STEP, near, z0), at(x, near, z0)], open);
    }
    cast.lay(ground.mould(), { shell: true, floor: y });
    yield;
  }
  const own = { ...works, cast, floorTint: stone };
  if (platform) placeClimb(own, layout, platform);
  cast.lift = platform?.height ?? 0;
  placeDaisStone(own, layout);
  yield;
  dais.value.set(layout.dais.x, layout.dais.z, layout.dais.r);
  const material = groundMaterial(themeId, paint);
  for (const mesh of cast.meshes()) {
    works.group.add(Object.assign<Mesh, Partial<Mesh>>(mesh, { material }));
    yield;
  }
}
