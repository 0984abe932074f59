// The water of the flooded rooms. How deep it is can be read from its colour: one sees the ground through the shallow,
// and nothing in the deep but the fires that it mirrors.

import { BufferGeometry, Color, Float32BufferAttribute, Mesh, ShaderMaterial, Vector3 } from 'three';
import { BLACKWATER_LEVEL } from '../../../game/content/instances/delves/litanyFloor';
import { airUniforms, sharedUniforms } from '../../assets/air';
import { sharedMaterial } from '../../dressing/propAssets';
import type { LightSite } from '../../look/nightLights';
import type { Sheet } from './litanyRoom';

const MIRRORED = 12;
/** The fires of the room that was flooded last. */
const mirrored = {
  lights: Array.from({ length: MIRRORED }, () => new Vector3(0, -1000, 0)),
  colours: Array.from({ length: MIRRORED }, () => new Color(0, 0, 0)),
};

const createMaterial = () =>
  new ShaderMaterial({
    uniforms: {
      uTime: sharedUniforms.uTime,
      uFog: airUniforms.uFog,
      uAirReach: airUniforms.uAirReach,
      uLights: { value: mirrored.lights },
      uColours: { value: mirrored.colours },
    },
    vertexShader: /* glsl */ `
      attribute float aDepth;
      varying vec3 vPlace, vSeen;
      varying float vDepth;
      void main() {
        vPlace = position;
        vDepth = aDepth;
        vec4 seen = modelViewMatrix * vec4(position, 1.0);
        vSeen = (vec4(seen.xyz, 0.0) * viewMatrix).xyz;
        gl_Position = projectionMatrix * seen;
      }`,
    fragmentShader: /* glsl */ `
      uniform float uTime;
      uniform vec3 uFog, uAirReach, uLights[${MIRRORED}], uColours[${MIRRORED}];
      varying vec3 vPlace, vSeen;
      varying float vDepth;
      vec2 wave(vec2 p, vec2 way, float length, float speed) {
        return way * cos(dot(p, way) * 6.2831853 / length + speed * uTime);
      }
      float speckle(vec2 p) {
        return sin(p.x * 1.9 + sin(p.y * 1.3)) * sin(p.y * 2.3 + sin(p.x * 1.7)) + 0.5 * sin(p.x * 5.1) * sin(p.y * 4.7);
      }
      void main() {
        vec2 p = vPlace.xz;
        vec2 slope = 0.03 * wave(p, vec2(0.8, 0.6), 3.4, 0.6) + 0.026 * wave(p, vec2(-0.5, 0.86), 2.2, 0.8)
          + 0.02 * wave(p + 0.4 * sin(p.yx * 0.9 + 0.4 * uTime), vec2(0.2, -0.98), 0.9, 1.3);
        vec3 up = normalize(vec3(-slope.x, 1.0, -slope.y)), toward = normalize(vSeen), back = reflect(toward, up);
        float facing = max(0.0, -toward.y), fresnel = 0.03 + 0.97 * pow(1.0 - facing, 5.0);
        float deep = smoothstep(0.34, 0.62, vDepth);
        vec3 colour = mix(vec3(0.035, 0.17, 0.13), vec3(0.002, 0.006, 0.007), deep);
        colour = mix(colour, uFog * 1.5, 0.7 * fresnel);
        for (int k = 0; k < ${MIRRORED}; k++) {
          vec3 way = uLights[k] - vPlace;
          float away = length(way), near = max(dot(back, way / away), 0.0);
          colour += uColours[k] * (0.1 + fresnel) * (2.0 * pow(near, 420.0) + 0.18 * pow(near, 50.0)) * exp(-0.04 * away);
        }
        // Weed gathers along the shore, and along the edge where the ground falls away.
        float ragged = 0.05 * speckle(p * 1.4 + 0.1 * sin(uTime * 0.3));
        float shore = 1.0 - smoothstep(0.02, 0.13, vDepth + ragged * 0.6);
        float brink = 1.0 - smoothstep(0.02, 0.07, abs(vDepth - 0.44 + ragged));
        colour += vec3(0.10, 0.42, 0.17) * (0.55 * shore + 0.8 * brink);
        float weed = smoothstep(0.72, 0.95, speckle(p * 0.8 + 3.0)) * (1.0 - deep);
        colour = mix(colour, vec3(0.05, 0.13, 0.03), 0.8 * weed);
        float alpha = max(mix(0.5, 0.97, deep), max(0.8 * weed, mix(0.0, 0.95, fresnel)));
        float air = 1.0 - exp(-1.35 * max(0.0, length(vSeen) - uAirReach.x) / uAirReach.y);
        gl_FragColor = vec4(mix(colour, uFog, air), alpha);
        #include <tonemapping_fragment>
        #include <colorspace_fragment>
      }`,
    transparent: true,
    depthWrite: false,
  });

export function buildBlackwater({ grain, columns, rows, x, z, heights }: Sheet, sites: readonly LightSite[]): Mesh {
  const strongest = [...sites].sort((a, b) => b.intensity - a.intensity).slice(0, MIRRORED);
  for (const [k, light] of mirrored.lights.entries()) {
    const site = strongest[k];
    light.set(site?.x ?? 0, site?.y ?? -1000, site?.z ?? 0);
    mirrored.colours[k].setRGB(site?.r ?? 0, site?.g ?? 0, site?.b ?? 0);
    mirrored.colours[k].multiplyScalar(Math.min(1.4, (site?.intensity ?? 0) / 20));
  }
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
    .setAttribute('aDepth', new Float32BufferAttribute(depths, 1))
    .setIndex(corners);
  return Object.assign(new Mesh(geometry, sharedMaterial('blackwater', createMaterial)), { renderOrder: 1 });
}
