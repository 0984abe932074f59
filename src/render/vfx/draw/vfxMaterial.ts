// All effects are light that also hides a share of what lies behind it: premultiplied colour, with that share as alpha.
// So they keep their hue on a bright day and need no bloom at night.
import {
  CustomBlending,
  DoubleSide,
  type Mesh,
  OneFactor,
  OneMinusSrcAlphaFactor,
  ShaderMaterial,
  type Texture,
} from 'three';
import { createBodies } from './bodiesInSight';

export function createVfxUniforms() {
  return {
    ...createBodies(),
    uTime: { value: 0 },
    /** Lower at night, when the eye is wide open. */
    uGain: { value: 1 },
    uAtlas: { value: null as Texture | null },
    uNoise: { value: null as Texture | null },
    uDecals: { value: null as Texture | null },
  };
}
export type VfxUniforms = ReturnType<typeof createVfxUniforms>;

/**
 * Takes a point for nearer to the eye than it is, so that flat things don't cut into bodies and hills; or for farther, so
 * that bodies stand before it. Only its depth changes: else what is pulled by one end would be drawn askew.
 */
export const pulledShader = /* glsl */ `
varying vec3 vOnScreen;
vec4 pulled(vec3 seen, float yards) {
  vec4 place = projectionMatrix * vec4(seen, 1.0);
  vec4 taken = projectionMatrix * vec4(seen * max(0.5, 1.0 - yards / length(seen)), 1.0);
  place.z = taken.z * place.w / taken.w;
  vOnScreen = place.xyw;
  return place;
}
float clearOfLens(vec3 seen) { return smoothstep(0.6, 2.5, length(seen)); }`;

export const shineShader = /* glsl */ `
uniform float uGain;
// ink: how much of the colour, how much white heat, how much of the background is hidden.
vec4 shine(vec3 colour, vec3 ink, float alpha) {
  float peak = max(max(colour.r, colour.g), max(colour.b, 1e-4));
  vec3 hot = mix(sqrt(max(colour, 0.0) / peak), vec3(1.0), 0.14) * min(peak, 1.6);
  return vec4((0.62 * colour * ink.x + hot * ink.y) * uGain * alpha, min(min(ink.z, 1.0) * alpha, 1.0));
}`;

export function vfxMaterial(
  name: string,
  uniforms: ShaderMaterial['uniforms'],
  vertexShader: string,
  fragmentShader: string,
): ShaderMaterial {
  return new ShaderMaterial({
    name,
    uniforms,
    vertexShader,
    fragmentShader,
    transparent: true,
    depthWrite: false,
    side: DoubleSide,
    forceSinglePass: true,
    blending: CustomBlending,
    blendSrc: OneFactor,
    blendDst: OneMinusSrcAlphaFactor,
  });
}

export function mountBatch(mesh: Mesh, name: string, renderOrder: number): void {
  Object.assign(mesh, { name, renderOrder, frustumCulled: false, matrixAutoUpdate: false });
  mesh.userData.renderCategory = 'vfx';
}
