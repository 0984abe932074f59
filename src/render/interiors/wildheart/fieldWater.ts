import { AdditiveBlending, BufferGeometry, Float32BufferAttribute, Group, Mesh, Points, ShaderMaterial } from 'three';
import { wildheartFloor, wildheartStreamX } from '../../../game/content/instances/wildheartField';
import { smoothstep } from '../../../game/content/shared/numbers';
import { airUniforms, daylightUniforms, sharedUniforms } from '../../assets/air';
import { plumePixelHeight } from '../../dressing/flames';
import { sharedMaterial } from '../../dressing/propAssets';
import { drawAt } from '../dressings';

/** One wades through the pool, and nobody's head goes under. */
const POOL_LEVEL = -1.8;

const waterMaterial = () =>
  new ShaderMaterial({
    uniforms: {
      uTime: sharedUniforms.uTime,
      uFog: airUniforms.uFog,
      uZenith: airUniforms.uZenith,
      uAirReach: airUniforms.uAirReach,
      uSunlight: daylightUniforms.uSunlight,
      uSunward: daylightUniforms.uSunward,
    },
    vertexShader: /* glsl */ `
      attribute vec2 aWater;
      varying vec3 vPlace, vSeen;
      varying vec2 vWater;
      void main() {
        vPlace = position;
        vWater = aWater;
        vec4 seen = modelViewMatrix * vec4(position, 1.0);
        vSeen = (vec4(seen.xyz, 0.0) * viewMatrix).xyz;
        gl_Position = projectionMatrix * seen;
      }`,
    fragmentShader: /* glsl */ `
      uniform float uTime;
      uniform vec3 uFog, uZenith, uAirReach, uSunlight, uSunward;
      varying vec3 vPlace, vSeen;
      varying vec2 vWater; // depth, how fast it falls
      float wave(vec2 p, vec2 way, float length, float speed) { return sin(dot(p, way) * 6.2831853 / length + speed * uTime); }
      void main() {
        float depth = vWater.x, rapid = vWater.y;
        vec2 p = vPlace.xz + vec2(0.0, uTime * (0.5 + 3.0 * rapid));
        vec2 warp = 0.5 * vec2(wave(p.yx, vec2(0.7, 0.7), 5.3, 0.4), wave(p, vec2(-0.6, 0.8), 4.1, 0.5));
        vec2 slope = vec2(wave(p + warp, vec2(0.8, 0.6), 2.3, 1.1) + wave(p - warp, vec2(-0.9, 0.4), 1.3, 1.7),
          wave(p + warp, vec2(0.3, -0.95), 1.9, 1.4) + wave(p + warp, vec2(0.5, 0.86), 0.9, 2.3)) * (0.045 + 0.1 * rapid);
        vec3 up = normalize(vec3(slope.x, 1.0, slope.y)), toward = normalize(vSeen), mirrored = reflect(toward, up);
        float fresnel = 0.03 + 0.6 * pow(1.0 - max(0.0, -dot(toward, up)), 5.0);
        vec3 body = mix(vec3(0.10, 0.34, 0.27), vec3(0.015, 0.15, 0.17), smoothstep(0.0, 1.2, depth)) * (0.3 + 0.22 * uSunlight);
        vec3 colour = mix(body, mix(uFog, 0.5 * uZenith * vec3(0.7, 1.0, 1.1), clamp(1.6 * mirrored.y, 0.0, 1.0)), fresnel);
        colour += uSunlight * 1.4 * pow(max(0.0, dot(mirrored, uSunward)), 380.0);
        float edge = 1.0 - smoothstep(0.02, 0.3, depth + 0.06 * wave(p, vec2(0.7, 0.7), 1.7, 1.3));
        float streaks = smoothstep(0.1, 0.9, 0.5 + 0.5 * wave(vec2(2.2 * p.x, 0.35 * p.y) + 2.0 * warp, vec2(0.94, 0.34), 1.1, 0.0));
        float foam = clamp(0.5 * edge + rapid * (0.25 + 0.9 * streaks), 0.0, 1.0);
        colour = mix(colour, vec3(0.7, 0.84, 0.78) * (0.25 + 0.14 * uSunlight), 0.75 * foam);
        float air = 1.0 - exp(-1.35 * max(0.0, length(vSeen) - uAirReach.x) / uAirReach.y);
        float cover = smoothstep(-0.02, 0.12, depth) * mix(0.72, 0.96, max(foam, max(fresnel, smoothstep(0.0, 1.2, depth))));
        gl_FragColor = vec4(mix(colour, uFog, air), cover);
        #include <tonemapping_fragment>
        #include <colorspace_fragment>
      }`,
    transparent: true,
    depthWrite: false,
  });

/** A grid whose corners know how deep they are, and how steeply the water falls there. */
function surface(
  columns: number,
  rows: number,
  at: (u: number, v: number) => readonly [x: number, y: number, z: number, rapid: number],
): BufferGeometry {
  const positions: number[] = [];
  const water: number[] = [];
  const indices: number[] = [];
  for (let row = 0; row <= rows; row++)
    for (let column = 0; column <= columns; column++) {
      const [x, y, z, rapid] = at((2 * column) / columns - 1, row / rows);
      positions.push(x, y, z);
      water.push(y - wildheartFloor(x, z), rapid);
      if (row === rows || column === columns) continue;
      const corner = row * (columns + 1) + column;
      indices.push(corner, corner + columns + 1, corner + 1, corner + 1, corner + columns + 1, corner + columns + 2);
    }
  return new BufferGeometry()
    .setAttribute('position', new Float32BufferAttribute(positions, 3))
    .setAttribute('aWater', new Float32BufferAttribute(water, 2))
    .setIndex(indices);
}

const streamLevel = (z: number): number => Math.max(POOL_LEVEL + 0.02, wildheartFloor(wildheartStreamX(z), z) + 0.32);

export function buildWildheartWater(): Group {
  const material = sharedMaterial('field-water', waterMaterial);
  const stream = surface(14, 110, (u, v) => {
    const z = 36 + 142 * v;
    const half = 2.4 + 4.4 * smoothstep(36, 58, z) * (1 - 0.4 * smoothstep(120, 178, z));
    const fall = Math.abs(streamLevel(z + 1.2) - streamLevel(z - 1.2)) / 2.4;
    return [wildheartStreamX(z) + u * half, streamLevel(z), z, smoothstep(0.1, 0.32, fall)];
  });
  const pool = surface(30, 44, (u, v) => [u * 26, POOL_LEVEL, 58 + 62 * v, 0]);
  return new Group().add(
    ...[pool, stream].map((geometry) => Object.assign(new Mesh(geometry, material), { renderOrder: 2 })),
  );
}

/** They wander between the trunks and wink. */
export function buildFireflies(lowGfx: boolean): Points {
  const count = 128;
  const places = Array.from({ length: count }, (_, k) => {
    const x = (k % 2 ? -1 : 1) * (14 + drawAt(k, 21) * 54);
    const z = 30 + drawAt(k, 22) * 190;
    return [x, wildheartFloor(x, z) + 1.2 + drawAt(k, 23) * 4, z];
  });
  const geometry = new BufferGeometry()
    .setAttribute('position', new Float32BufferAttribute(places.flat(), 3))
    .setAttribute(
      'color',
      new Float32BufferAttribute(
        places.flatMap((_, k) => (k % 3 ? [0.24, 0.81, 0.3] : [1, 0.63, 0.14])),
        3,
      ),
    );
  const material = sharedMaterial('fireflies', () => fireflyMaterial(lowGfx));
  return Object.assign(new Points(geometry, material), { renderOrder: 4 });
}

const fireflyMaterial = (lowGfx: boolean) =>
  new ShaderMaterial({
    uniforms: { uTime: sharedUniforms.uTime, uPixelHeight: plumePixelHeight, uSize: { value: lowGfx ? 0.16 : 0.24 } },
    vertexShader: /* glsl */ `
      attribute vec3 color;
      uniform float uTime, uPixelHeight, uSize;
      varying vec3 vLight;
      void main() {
        float phase = 7.0 * position.x + 3.0 * position.z;
        vec3 place = position + vec3(sin(0.31 * uTime + phase), 0.5 * sin(0.53 * uTime + 2.0 * phase), cos(0.27 * uTime + phase)) * 1.4;
        vec4 seen = modelViewMatrix * vec4(place, 1.0);
        gl_Position = projectionMatrix * seen;
        gl_PointSize = uPixelHeight * projectionMatrix[1][1] * uSize / max(0.5, -seen.z);
        vLight = color * pow(0.5 + 0.5 * sin(1.3 * uTime + 3.0 * phase), 3.0) * 1.6;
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
