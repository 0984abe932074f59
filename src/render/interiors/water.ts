// What the waters of the interiors have in common: how a point of them is seen, the fires that they mirror, and the air
// that lies before them. What else makes each of them is its own function of the shader.

import { Color, type IUniform, ShaderMaterial, Vector3 } from 'three';
import { airUniforms, sharedUniforms } from '../assets/air';
import type { LightSite } from '../look/nightLights';

const MIRRORED = 16;
/** The fires of the place that was flooded last. */
const mirrored = {
  uLights: { value: Array.from({ length: MIRRORED }, () => new Vector3(0, -1000, 0)) },
  uColours: { value: Array.from({ length: MIRRORED }, () => new Color(0, 0, 0)) },
};

/** `glare` is the intensity that shines back as brightly as its colour. */
export function mirrorFires(sites: readonly LightSite[], glare: number, brightest: number): void {
  const strongest = [...sites].sort((a, b) => b.intensity - a.intensity);
  for (const [k, colour] of mirrored.uColours.value.entries()) {
    const { x = 0, y = -1000, z = 0, r = 0, g = 0, b = 0, intensity = 0 } = strongest[k] ?? {};
    mirrored.uLights.value[k].set(x, y, z);
    colour.setRGB(r, g, b).multiplyScalar(Math.min(brightest, intensity / glare));
  }
}

/** Each draws a long, broken streak toward the eye, as lamps do on a wet street. */
const FIRES = /* glsl */ `
  uniform vec3 uLights[${MIRRORED}], uColours[${MIRRORED}];
  vec3 firesIn(vec3 back, float fresnel) {
    vec3 sum = vec3(0.0);
    for (int k = 0; k < ${MIRRORED}; k++) {
      vec3 way = uLights[k] - vPlace;
      float away = length(way), near = max(dot(back, way / away), 0.0);
      sum += uColours[k] * (0.11 + fresnel) * (2.1 * pow(near, 420.0) + 0.19 * pow(near, 55.0)) * exp(-0.037 * away);
    }
    return sum;
  }`;

interface Water {
  /** What each corner of its surface knows, as `vWater`; a sheet that is everywhere the same needs nothing. */
  corner?: 'float' | 'vec4';
  mirrorsFires?: boolean;
  uniforms?: Record<string, IUniform>;
  /** Defines `vec4 water(vec3 toward)`: colour and cover, seen along that way. */
  shader: string;
}

export const createWater = ({ corner = 'float', mirrorsFires, uniforms, shader }: Water): ShaderMaterial =>
  new ShaderMaterial({
    uniforms: {
      uTime: sharedUniforms.uTime,
      uFog: airUniforms.uFog,
      uAirReach: airUniforms.uAirReach,
      ...(mirrorsFires && mirrored),
      ...uniforms,
    },
    vertexShader: /* glsl */ `
      attribute ${corner} aWater;
      varying vec3 vPlace, vSeen;
      varying ${corner} vWater;
      void main() {
        vPlace = position;
        vWater = aWater;
        vec4 seen = modelViewMatrix * vec4(position, 1.0);
        vSeen = (vec4(seen.xyz, 0.0) * viewMatrix).xyz;
        gl_Position = projectionMatrix * seen;
      }`,
    fragmentShader: /* glsl */ `
      uniform float uTime;
      uniform vec3 uFog, uAirReach;
      varying vec3 vPlace, vSeen;
      varying ${corner} vWater;
      vec2 wave(vec2 p, vec2 way, float length, float speed) {
        return way * cos(dot(p, way) * 6.2831853 / length + speed * uTime);
      }
      ${mirrorsFires ? FIRES : ''}
      ${shader}
      void main() {
        vec4 seen = water(normalize(vSeen));
        float air = 1.0 - exp(-1.35 * max(0.0, length(vSeen) - uAirReach.x) / uAirReach.y);
        gl_FragColor = vec4(mix(seen.rgb, uFog, air), seen.a);
        #include <tonemapping_fragment>
        #include <colorspace_fragment>
      }`,
    transparent: true,
    depthWrite: false,
  });
