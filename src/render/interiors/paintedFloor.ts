// Floors whose colour is worked out by their own shader, so that nothing in them repeats.

import type { IUniform, Material } from 'three';
import { sharedUniforms } from '../assets/air';
import { patchShader, spliceChunks } from '../assets/worldMaterial';
import { mottleTexture } from './mottle';

/** Soft noise, a cell to the yard, and three octaves of it; and much the same for a third of the price, but it repeats. */
const GRAIN = /* glsl */ `
  float grainAt(vec2 p) {
    vec2 cell = floor(p), f = fract(p);
    return texture2D(uMottle, (cell + f * f * (3.0 - 2.0 * f) + 0.5) / 256.0).a;
  }
  float clouds(vec2 p) {
    return 0.54 * grainAt(p) + 0.3 * grainAt(2.03 * p + 7.1) + 0.16 * grainAt(4.1 * p + 3.7);
  }
  float haze(vec2 p) { return texture2D(uMottle, 0.25 * p).r + 0.015; }`;

interface Paint {
  /** Defines `vec3 floorColour(vec3 place, vec3 stone)`, the place being in the hall's own frame. */
  shader: string;
  uniforms?: Record<string, IUniform>;
  /** Sets `roughnessFactor`, for what is polished in places. */
  polish?: string;
  /** Adds to `reflectedLight` what else falls on it. */
  light?: string;
}

export function paintFloor<M extends Material>(
  material: M,
  name: string,
  { shader: text, uniforms, polish, light }: Paint,
): M {
  return patchShader(material, `floor-${name}`, (shader) => {
    Object.assign(shader.uniforms, { uMottle: { value: mottleTexture() }, uTime: sharedUniforms.uTime }, uniforms);
    shader.vertexShader = spliceChunks(shader.vertexShader, 'after', {
      common: 'varying vec3 vHall;',
      project_vertex: 'vHall = position;',
    });
    shader.fragmentShader = spliceChunks(shader.fragmentShader, 'after', {
      common: 'varying vec3 vHall; uniform float uTime; uniform sampler2D uMottle;',
      clipping_planes_pars_fragment: GRAIN + text,
      color_fragment: 'diffuseColor.rgb = floorColour(vHall, diffuseColor.rgb);',
      roughnessmap_fragment: polish ?? '',
      lights_fragment_end: light ?? '',
    });
  });
}
