// The water of the flooded rooms. How deep it is can be read from its colour: one sees the ground through the shallow,
// and nothing in the deep but the fires that it mirrors.

import { BufferGeometry, Float32BufferAttribute, Mesh } from 'three';
import { BLACKWATER_LEVEL } from '../../../game/content/instances/delves/litanyFloor';
import { sharedMaterial } from '../../dressing/propAssets';
import type { LightSite } from '../../look/nightLights';
import { createWater, mirrorFires } from '../water';
import type { Sheet } from './litanyRoom';

const BLACKWATER = /* glsl */ `
  float speckle(vec2 p) {
    return sin(p.x * 1.9 + sin(p.y * 1.3)) * sin(p.y * 2.3 + sin(p.x * 1.7)) + 0.5 * sin(p.x * 5.1) * sin(p.y * 4.7);
  }
  vec4 water(vec3 toward) {
    vec2 p = vPlace.xz;
    vec2 slope = 0.03 * wave(p, vec2(0.8, 0.6), 3.4, 0.6) + 0.026 * wave(p, vec2(-0.5, 0.86), 2.2, 0.8)
      + 0.02 * wave(p + 0.4 * sin(p.yx * 0.9 + 0.4 * uTime), vec2(0.2, -0.98), 0.9, 1.3);
    vec3 up = normalize(vec3(-slope.x, 1.0, -slope.y));
    float fresnel = 0.03 + 0.97 * pow(clamp(1.0 + toward.y, 0.0, 1.0), 5.0);
    float deep = smoothstep(0.34, 0.62, vWater);
    vec3 colour = mix(vec3(0.035, 0.17, 0.13), vec3(0.002, 0.006, 0.007), deep);
    colour = mix(colour, uFog * 1.5, 0.7 * fresnel) + firesIn(reflect(toward, up), fresnel);
    // Weed gathers along the shore, and along the edge where the ground falls away.
    float ragged = 0.05 * speckle(p * 1.4 + 0.1 * sin(uTime * 0.3));
    float shore = 1.0 - smoothstep(0.02, 0.13, vWater + ragged * 0.6);
    float brink = 1.0 - smoothstep(0.02, 0.07, abs(vWater - 0.44 + ragged));
    colour += vec3(0.10, 0.42, 0.17) * (0.55 * shore + 0.8 * brink);
    float weed = smoothstep(0.72, 0.95, speckle(p * 0.8 + 3.0)) * (1.0 - deep);
    colour = mix(colour, vec3(0.05, 0.13, 0.03), 0.8 * weed);
    return vec4(colour, max(mix(0.5, 0.97, deep), max(0.8 * weed, mix(0.0, 0.95, fresnel))));
  }`;

export function buildMarshPools({ grain, columns, rows, x, z, heights }: Sheet, sites: readonly LightSite[]): Mesh {
  mirrorFires(sites, 20, 1.4);
  const across = columns + 1;
  const places: number[] = [];
  const depths: number[] = [];
  const corners: number[] = [];
  const used = new Map<number, number>();
  const cornerAt = (k: number): number => {
    let corner = used.get(k);
    if (corner === undefined) {
      corner = depths.length;
      used.set(k, corner);
      places.push(x + grain * (k % across), BLACKWATER_LEVEL, z + grain * Math.floor(k / across));
      depths.push(BLACKWATER_LEVEL - heights[k]);
    }
    return corner;
  };
  for (let row = 0; row < rows; row++)
    for (let column = 0; column < columns; column++) {
      const k = row * across + column;
      const cell = [k, k + across, k + 1, k + across + 1];
      if (cell.every((corner) => heights[corner] > BLACKWATER_LEVEL)) continue;
      const [a, b, c, d] = cell.map(cornerAt);
      corners.push(a, b, c, c, b, d);
    }
  const geometry = new BufferGeometry()
    .setAttribute('position', new Float32BufferAttribute(places, 3))
    .setAttribute('aWater', new Float32BufferAttribute(depths, 1))
    .setIndex(corners);
  const material = sharedMaterial('blackwater', () => createWater({ mirrorsFires: true, shader: BLACKWATER }));
  return Object.assign(new Mesh(geometry, material), { renderOrder: 1 });
}
