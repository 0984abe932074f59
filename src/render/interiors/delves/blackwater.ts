// The water of the flooded rooms. How deep it is can be read from its colour: one sees the ground through the shallow,
// and nothing in the deep but the fires that it mirrors.

import { BufferGeometry, Float32BufferAttribute, Mesh } from 'three';
import { BLACKWATER_LEVEL } from '../../../game/content/instances/delves/litanyFloor';
import { sharedMaterial } from '../../dressing/propAssets';
import type { LightSite } from '../../look/nightLights';
import { createWater, mirrorFires } from '../water';
import type { Sheet } from './litanyRoom';

/** A corner knows how deep the ground lies under it, and where the room ends: to the side, and before it. */
const BLACKWATER = /* glsl */ `
  float speckle(vec2 p) {
    return sin(p.x * 1.9 + sin(p.y * 1.3)) * sin(p.y * 2.3 + sin(p.x * 1.7)) + 0.5 * sin(p.x * 5.1) * sin(p.y * 4.7);
  }
  // The pipes along the walls, and the windows over them, as far as ripples leave anything of them.
  vec3 wallsIn(vec3 back) {
    float side = back.x < 0.0 ? -1.0 : 1.0;
    float aside = max(0.0, vWater.y - side * vPlace.x) / max(abs(back.x), 0.001);
    float ahead = max(0.0, vWater.z - vPlace.z) / max(back.z, 0.001);
    float away = min(aside, ahead), along = aside < ahead ? vPlace.z + back.z * away : vPlace.x + back.x * away;
    float up = back.y * away, bay = abs(fract(along / 13.0) - 0.5);
    float top = 4.0 + 16.0 * bay + 1.5 * sin(2.7 * floor(0.36 * along));
    float pipes = smoothstep(top + 1.5, top - 1.5, up) * smoothstep(0.5, 0.1, abs(fract(0.36 * along) - 0.5));
    float windows = smoothstep(0.17, 0.13, bay) * smoothstep(5.5, 6.5, up) * smoothstep(17.0, 13.0, up);
    return (vec3(0.16, 0.25, 0.26) * pipes + vec3(0.5, 0.78, 0.9) * windows) * exp(-0.012 * away);
  }
  vec4 water(vec3 toward) {
    vec2 p = vPlace.xz;
    vec2 slope = 0.03 * wave(p, vec2(0.8, 0.6), 3.4, 0.6) + 0.026 * wave(p, vec2(-0.5, 0.86), 2.2, 0.8)
      + 0.02 * wave(p + 0.4 * sin(p.yx * 0.9 + 0.4 * uTime), vec2(0.2, -0.98), 0.9, 1.3);
    vec3 up = normalize(vec3(-slope.x, 1.0, -slope.y));
    float fresnel = 0.03 + 0.97 * pow(clamp(1.0 + toward.y, 0.0, 1.0), 5.0);
    float deep = smoothstep(0.34, 0.62, vWater.x);
    vec3 colour = mix(vec3(0.035, 0.17, 0.13), vec3(0.002, 0.006, 0.007), deep);
    // Fires are drawn out by every ripple; of the walls something is to be known again.
    vec3 calm = normalize(vec3(-0.3 * slope.x, 1.0, -0.3 * slope.y));
    colour = mix(colour, uFog, 0.7 * fresnel) + fresnel * wallsIn(reflect(toward, calm)) + firesIn(reflect(toward, up), fresnel);
    // Weed gathers along the shore, and along the edge where the ground falls away.
    float ragged = 0.05 * speckle(p * 1.4 + 0.1 * sin(uTime * 0.3));
    float shore = 1.0 - smoothstep(0.02, 0.13, vWater.x + ragged * 0.6);
    float brink = 1.0 - smoothstep(0.02, 0.07, abs(vWater.x - 0.44 + ragged));
    colour += vec3(0.10, 0.42, 0.17) * (0.4 * shore + 0.55 * brink);
    float weed = smoothstep(0.72, 0.95, speckle(p * 0.8 + 3.0)) * (1.0 - deep);
    colour = mix(colour, vec3(0.05, 0.13, 0.03), 0.8 * weed);
    return vec4(colour, max(mix(0.5, 0.97, deep), max(0.8 * weed, mix(0.0, 0.95, fresnel))));
  }`;

export function buildMarshPools({ grain, columns, rows, x, z, heights }: Sheet, sites: readonly LightSite[]): Mesh {
  mirrorFires(sites, 20, 1.4);
  const across = columns + 1;
  const [aside, ahead] = [(columns * grain) / 2 - 3, z + rows * grain - 3];
  const places: number[] = [];
  const depths: number[] = [];
  const corners: number[] = [];
  const used = new Map<number, number>();
  const cornerAt = (k: number): number => {
    let corner = used.get(k);
    if (corner === undefined) {
      corner = places.length / 3;
      used.set(k, corner);
      places.push(x + grain * (k % across), BLACKWATER_LEVEL, z + grain * Math.floor(k / across));
      depths.push(BLACKWATER_LEVEL - heights[k], aside, ahead, 0);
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
    .setAttribute('aWater', new Float32BufferAttribute(depths, 4))
    .setIndex(corners);
  const material = sharedMaterial('blackwater', () =>
    createWater({ corner: 'vec4', mirrorsFires: true, shader: BLACKWATER }),
  );
  return Object.assign(new Mesh(geometry, material), { renderOrder: 1 });
}
