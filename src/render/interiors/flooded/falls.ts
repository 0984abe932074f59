// What comes down through the broken roof and from the god's eyes. Each is a strip that turns to the viewer, and all of a
// kind are one draw call.

import {
  AdditiveBlending,
  BufferGeometry,
  DoubleSide,
  Float32BufferAttribute,
  Mesh,
  NormalBlending,
  ShaderMaterial,
} from 'three';
import { airUniforms, sharedUniforms } from '../../assets/air';
import { sharedMaterial } from '../../dressing/propAssets';
import { mottleTexture } from '../mottle';

type Triple = readonly [x: number, y: number, z: number];

export interface Strip {
  from: Triple;
  to: Triple;
  /** Yards across, above and below. */
  width: readonly [above: number, below: number];
  strength: number;
}

const stripShader = (fragment: string, blending: typeof AdditiveBlending | typeof NormalBlending) =>
  new ShaderMaterial({
    uniforms: {
      uTime: sharedUniforms.uTime,
      uFog: airUniforms.uFog,
      uAirReach: airUniforms.uAirReach,
      uMottle: { value: mottleTexture() },
    },
    vertexShader: /* glsl */ `
      attribute vec3 aAxis;
      attribute vec4 aStrip; // across, along, half width, strength
      uniform vec3 uAirReach;
      varying vec4 vStrip;
      varying float vLength, vClear, vNear;
      void main() {
        vec3 axis = normalize((modelViewMatrix * vec4(aAxis, 0.0)).xyz);
        vec4 seen = modelViewMatrix * vec4(position, 1.0);
        vec3 across = cross(axis, seen.xyz);
        across /= max(length(across), 1e-6);
        seen.xyz += across * aStrip.x * aStrip.z;
        vStrip = aStrip;
        vLength = length(aAxis);
        float away = length(seen.xyz);
        vNear = smoothstep(4.0, 10.0, away);
        vClear = smoothstep(2.0, 7.0, away) * exp(-0.7 * max(0.0, away - uAirReach.x) / uAirReach.y);
        gl_Position = projectionMatrix * seen;
      }`,
    fragmentShader: /* glsl */ `
      uniform float uTime;
      uniform vec3 uFog;
      uniform sampler2D uMottle;
      varying vec4 vStrip;
      varying float vLength, vClear, vNear;
      void main() {
        float across = vStrip.x, along = vStrip.y, down = along * vLength;
        ${fragment}
        #include <tonemapping_fragment>
        #include <colorspace_fragment>
      }`,
    transparent: true,
    depthWrite: false,
    side: DoubleSide,
    blending,
  });

const BEAM = /* glsl */ `
  float soft = pow(max(0.0, 1.0 - abs(across)), 1.4);
  float dust = 0.55 + 0.9 * texture2D(uMottle, vec2(0.13 * across + 0.3 * vStrip.w, 0.012 * down - 0.006 * uTime)).r;
  float shown = soft * dust * smoothstep(0.0, 0.16, along) * (1.0 - 0.6 * smoothstep(0.55, 1.0, along)) * smoothstep(1.0, 0.94, along);
  gl_FragColor = vec4(vec3(0.62, 0.86, 0.88) * vStrip.w * shown * vClear, 1.0);`;

const FALL = /* glsl */ `
  float speed = 1.6 + 0.25 * down;
  float thread = texture2D(uMottle, vec2(0.11 * across * vStrip.z, 0.018 * down - 0.09 * uTime * speed / (1.0 + 0.2 * down))).g;
  float fine = texture2D(uMottle, vec2(0.55 * across * vStrip.z, 0.035 * down - 0.3 * uTime)).r;
  float body = 1.0 - smoothstep(0.35, 1.0, abs(across) + 0.9 * (thread - 0.5));
  float cover = body * smoothstep(0.25, 0.7, 0.55 * thread + 0.6 * fine + 0.2 * (1.0 - along)) * vStrip.w;
  vec3 colour = mix(vec3(0.32, 0.6, 0.62), vec3(0.74, 0.87, 0.87), smoothstep(0.45, 0.8, fine * 0.6 + thread * 0.5));
  gl_FragColor = vec4(mix(uFog, colour, max(vClear, 0.35)), vNear * cover * smoothstep(0.0, 0.03, along) * smoothstep(1.0, 0.9, along));`;

function strips(list: readonly Strip[], rows: number): BufferGeometry {
  const positions: number[] = [];
  const axes: number[] = [];
  const data: number[] = [];
  const indices: number[] = [];
  for (const { from, to, width, strength } of list) {
    const axis = to.map((part, k) => part - from[k]);
    for (let row = 0; row <= rows; row++) {
      const share = row / rows;
      for (const side of [-1, 1]) {
        const corner = positions.length / 3;
        positions.push(...from.map((part, k) => part + axis[k] * share));
        axes.push(...axis);
        data.push(side, share, (width[0] + (width[1] - width[0]) * share) / 2, strength);
        if (row < rows && side > 0) indices.push(corner - 1, corner, corner + 1, corner, corner + 2, corner + 1);
      }
    }
  }
  return new BufferGeometry()
    .setAttribute('position', new Float32BufferAttribute(positions, 3))
    .setAttribute('aAxis', new Float32BufferAttribute(axes, 3))
    .setAttribute('aStrip', new Float32BufferAttribute(data, 4))
    .setIndex(indices);
}

export function lightBeams(list: readonly Strip[]): Mesh {
  const material = sharedMaterial('flooded:beams', () => stripShader(BEAM, AdditiveBlending));
  return Object.assign(new Mesh(strips(list, 3), material), { renderOrder: 6 });
}

export function waterfalls(list: readonly Strip[]): Mesh {
  const material = sharedMaterial('flooded:falls', () => stripShader(FALL, NormalBlending));
  return Object.assign(new Mesh(strips(list, 6), material), { renderOrder: 3 });
}
