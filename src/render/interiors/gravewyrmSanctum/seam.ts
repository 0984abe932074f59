// The fire that is on its way to the heart: under the floor, where it has split, and up into the bones.

import {
  BufferGeometry,
  Float32BufferAttribute,
  type Material,
  Mesh,
  type Points,
  ShaderMaterial,
  Uint32BufferAttribute,
} from 'three';
import { airUniforms, sharedUniforms } from '../../assets/air';
import { buildPlumes } from '../../dressing/flames';
import { sharedMaterial } from '../../dressing/propAssets';
import { mouldsOf } from '../moulds';

export interface FiryPlace {
  kind: string;
  x: number;
  z: number;
  yaw: number;
}

/** Yards from the entrance to the floor's own zero, where the first seam begins. */
const BEGINNING = 14;

export const noiseShader = /* glsl */ `
  float chance(vec2 p) {
    p = fract(p * vec2(0.1031, 0.1030));
    p += dot(p, p.yx + 33.33);
    return fract((p.x + p.y) * p.x * 43.7);
  }
  float noise(vec2 p) {
    vec2 cell = floor(p), f = fract(p);
    f = f * f * (3.0 - 2.0 * f);
    return mix(mix(chance(cell), chance(cell + vec2(1.0, 0.0)), f.x),
      mix(chance(cell + vec2(0.0, 1.0)), chance(cell + 1.0), f.x), f.y);
  }`;

/** It runs toward the heart, which beats when it arrives. */
export const beatShader = /* glsl */ `
  float beatAt(float along) { return pow(max(0.0, 0.5 + 0.5 * sin(0.16 * along - 1.5 * uTime)), 5.0); }`;

const createSeam = () =>
  new ShaderMaterial({
    uniforms: { uTime: sharedUniforms.uTime, uAirReach: airUniforms.uAirReach },
    vertexShader: /* glsl */ `
      attribute vec3 aSeam;
      uniform vec3 uAirReach;
      varying vec3 vSeam;
      varying float vClear;
      void main() {
        vec4 seen = modelViewMatrix * vec4(position, 1.0);
        gl_Position = projectionMatrix * seen;
        vSeam = aSeam;
        float away = length(seen.xyz);
        vClear = exp(-0.5 * max(0.0, away - uAirReach.x) / uAirReach.y);
        // Where a bone gives way before the lens, so does the fire in it.
        if (position.y > 0.7) vClear *= smoothstep(6.0, 9.0, away);
      }`,
    fragmentShader: /* glsl */ `
      uniform float uTime;
      varying vec3 vSeam;
      varying float vClear;
      ${noiseShader}
      ${beatShader}
      // Stone splits in straight lines.
      float kinked(float t) { return mix(chance(vec2(floor(t), 5.0)), chance(vec2(floor(t) + 1.0, 5.0)), fract(t)); }
      void main() {
        float along = vSeam.y, thick = vSeam.z, wide = smoothstep(0.045, 0.12, thick);
        float sway = (0.25 + 0.6 * wide) * (kinked(0.7 * along) - 0.5) + 0.4 * (kinked(1.9 * along + 40.0) - 0.5)
          + 0.1 * (kinked(6.0 * along + 90.0) - 0.5);
        float off = abs(vSeam.x + sway), gap = thick * (0.2 + 1.5 * kinked(1.3 * along + 11.0));
        // Far off it would fall between the points of the picture.
        float shown = max(gap, 0.75 * fwidth(vSeam.x));
        float core = (1.0 - smoothstep(0.5 * shown, shown + 0.01, off)) * min(1.0, 0.35 + gap / shown);
        float charred = 1.0 - smoothstep(gap, gap + 0.07 + 0.22 * kinked(2.7 * along + 70.0) * (0.3 + wide), off);
        float pulse = beatAt(along), fire = 0.1 + 0.8 * noise(vec2(0.6 * along - 0.8 * uTime, 3.0 * off)) + 0.5 * pulse;
        float depth = 1.0 - clamp(off / max(shown, 0.001), 0.0, 1.0);
        vec3 heat = mix(vec3(0.08, 0.4, 0.03), vec3(0.72, 1.15, 0.26), depth * clamp(0.25 + 0.75 * fire, 0.0, 1.0));
        float halo = (0.05 + 0.09 * pulse) * exp(-3.4 * max(0.0, off - gap))
          * (1.0 - smoothstep(0.6, 1.0, abs(vSeam.x) / (0.4 + 1.4 * wide)));
        vec3 light = (heat * core * (0.4 + 0.8 * fire) + vec3(0.16, 0.8, 0.08) * halo) * vClear;
        gl_FragColor = vec4(light, max(core, 0.85 * charred));
        #include <tonemapping_fragment>
        #include <colorspace_fragment>
      }`,
    transparent: true,
    premultipliedAlpha: true,
    depthWrite: false,
    polygonOffset: true,
    polygonOffsetFactor: -2,
  });

/** One mesh for all of it. The pieces say in their colours how far a corner lies aside, how far along, and how thick it is. */
export function fireInStone(places: readonly FiryPlace[]): Mesh {
  const [positions, seams, indices]: number[][] = [[], [], []];
  for (const { kind, x, z, yaw } of places) {
    const [sin, cos] = [Math.sin(yaw), Math.cos(yaw)];
    const from = kind === 'wyrm_seam' ? 0 : z + BEGINNING;
    for (const mould of mouldsOf(kind) ?? []) {
      const first = positions.length / 3;
      for (let k = 0; k < mould.positions.length; k += 3) {
        const [px, py, pz] = mould.positions.subarray(k, k + 3);
        const [aside, along, thick] = mould.colours.subarray(k, k + 3);
        positions.push(x + px * cos + pz * sin, py, z - px * sin + pz * cos);
        seams.push(aside, along + from, thick);
      }
      for (let k = 0; k < mould.indices.length; k++) indices.push(first + mould.indices[k]);
    }
  }
  const geometry = new BufferGeometry()
    .setAttribute('position', new Float32BufferAttribute(positions, 3))
    .setAttribute('aSeam', new Float32BufferAttribute(seams, 3))
    .setIndex(new Uint32BufferAttribute(indices, 1));
  const material: Material = sharedMaterial('seam', createSeam);
  return Object.assign(new Mesh(geometry, material), { renderOrder: 1 });
}

const EMBERS = {
  count: 4,
  rise: 4.5,
  spread: 1.8,
  seconds: 6,
  opacity: 0.9,
  size: [0.07, 0.03] as [number, number],
  day: 0xa8f050,
  night: 0xa8f050,
  additive: true,
};

/** Sparks that it lets go. */
export function embersOf(kind: string): Points {
  const places = (mouldsOf(kind) ?? []).flatMap(({ positions }) =>
    Array.from({ length: Math.floor(positions.length / 6) }, (_, k) => {
      const [x, y, z, u, , w] = positions.subarray(6 * k, 6 * k + 6);
      return { x: (x + u) / 2, y, z: (z + w) / 2 };
    }),
  );
  return buildPlumes(places, EMBERS);
}
