// What hangs in the air of a delve: dust in the candlelight, or the mist over the blackwater with its marsh lights.

import { AdditiveBlending, BufferGeometry, Color, Float32BufferAttribute, Points, ShaderMaterial } from 'three';
import type { Bounds } from '../../../game/content/zones/zoneDef';
import { airUniforms, sharedUniforms } from '../../assets/air';
import { plumePixelHeight } from '../../dressing/flames';
import { sharedMaterial } from '../../dressing/propAssets';
import { drawAt } from '../dressings';

interface Kind {
  /** For each square yard. */
  density: number;
  low: number;
  high: number;
  /** Yards. */
  size: readonly [least: number, most: number];
  colour: number;
  strength: number;
}

const kinds = {
  dust: { density: 0.14, low: 0.3, high: 4.4, size: [0.03, 0.07], colour: 0xffdca8, strength: 0.9 },
  moonDust: { density: 0.3, low: 0.3, high: 7.5, size: [0.03, 0.08], colour: 0xbcd8ff, strength: 1.1 },
  mist: { density: 0.05, low: 0.1, high: 1.1, size: [5, 9], colour: 0x4c9a6c, strength: 0.045 },
  wisps: { density: 0.02, low: 0.5, high: 2.6, size: [0.08, 0.16], colour: 0x9cffb0, strength: 1.3 },
} satisfies Record<string, Kind>;

const createMaterial = () =>
  new ShaderMaterial({
    uniforms: { uTime: sharedUniforms.uTime, uPixelHeight: plumePixelHeight, uAirReach: airUniforms.uAirReach },
    vertexShader: /* glsl */ `
      attribute vec4 aLight;
      uniform float uTime, uPixelHeight;
      uniform vec3 uAirReach;
      varying vec3 vLight;
      void main() {
        float phase = 3.1 * position.x + 1.7 * position.z, large = step(1.0, aLight.w);
        vec3 drift = vec3(sin(0.11 * uTime + phase), 0.35 * sin(0.17 * uTime + 1.3 * phase), cos(0.09 * uTime + 0.7 * phase));
        vec4 seen = modelViewMatrix * vec4(position + drift * mix(0.6, 1.6, large), 1.0);
        gl_Position = projectionMatrix * seen;
        float away = max(0.1, -seen.z);
        gl_PointSize = min(uPixelHeight * 0.8, uPixelHeight * projectionMatrix[1][1] * 0.5 * aLight.w / away);
        float near = smoothstep(mix(0.6, 3.0, large), mix(2.0, 9.0, large), away);
        float far = exp(-1.2 * max(0.0, away - uAirReach.x) / uAirReach.y);
        vLight = aLight.rgb * near * far * (0.6 + 0.4 * sin(0.7 * uTime + 2.0 * phase));
      }`,
    fragmentShader: /* glsl */ `
      varying vec3 vLight;
      void main() {
        float fade = max(0.0, 1.0 - 2.0 * length(gl_PointCoord - 0.5));
        gl_FragColor = vec4(vLight * fade * fade, 1.0);
        #include <tonemapping_fragment>
        #include <colorspace_fragment>
      }`,
    transparent: true,
    depthWrite: false,
    blending: AdditiveBlending,
  });

export function buildMotes({ minX, maxX, minZ, maxZ }: Bounds, ...names: (keyof typeof kinds)[]): Points {
  const places: number[] = [];
  const lights: number[] = [];
  for (const name of names) {
    const { density, low, high, size, colour, strength } = kinds[name];
    const light = new Color(colour).multiplyScalar(strength);
    const count = Math.round((maxX - minX) * (maxZ - minZ) * density);
    for (let k = 0; k < count; k++) {
      const [u, v, w] = [drawAt(k, density), drawAt(density, 1.7 * k), drawAt(2.3 * k, size[1])];
      places.push(minX + (maxX - minX) * u, low + (high - low) * w, minZ + (maxZ - minZ) * v);
      lights.push(light.r, light.g, light.b, size[0] + (size[1] - size[0]) * drawAt(v, k));
    }
  }
  const geometry = new BufferGeometry()
    .setAttribute('position', new Float32BufferAttribute(places, 3))
    .setAttribute('aLight', new Float32BufferAttribute(lights, 4));
  return Object.assign(new Points(geometry, sharedMaterial('delve:motes', createMaterial)), { renderOrder: 6 });
}
