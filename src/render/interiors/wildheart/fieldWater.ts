import { AdditiveBlending, BufferGeometry, Float32BufferAttribute, Group, Mesh, Points, ShaderMaterial } from 'three';
import { mergeGeometries } from 'three/addons/utils/BufferGeometryUtils.js';
import {
  WILDHEART_POOL_LEVEL,
  wildheartFloor,
  wildheartRiverX,
  wildheartSprings,
  wildheartStreamLevel,
} from '../../../game/content/instances/wildheartField';
import type { Point } from '../../../game/content/shared/geometry';
import { smoothstep } from '../../../game/content/shared/numbers';
import { airUniforms, daylightUniforms, sharedUniforms } from '../../assets/air';
import { plumePixelHeight } from '../../dressing/flames';
import { sharedMaterial } from '../../dressing/propAssets';
import { drawAt } from '../dressings';
import { createWater } from '../water';

/** A corner knows how deep it is, how fast it falls there (0 to 1), and which way it runs. */
const FIELD_WATER = /* glsl */ `
  uniform vec3 uZenith, uSunlight, uSunward;
  float ripple(vec2 p, vec2 way, float length, float speed) { return sin(dot(p, way) * 6.2831853 / length + speed * uTime); }
  vec4 water(vec3 toward) {
    float depth = vWater.x, rapid = vWater.y;
    vec2 upstream = -normalize(vWater.zw), across = vec2(upstream.y, -upstream.x);
    vec2 p = vec2(dot(vPlace.xz, across), dot(vPlace.xz, upstream) + uTime * (0.5 + 3.0 * rapid));
    vec2 warp = 0.5 * vec2(ripple(p.yx, vec2(0.7, 0.7), 5.3, 0.4), ripple(p, vec2(-0.6, 0.8), 4.1, 0.5));
    vec2 slope = vec2(ripple(p + warp, vec2(0.8, 0.6), 2.3, 1.1) + ripple(p - warp, vec2(-0.9, 0.4), 1.3, 1.7),
      ripple(p + warp, vec2(0.3, -0.95), 1.9, 1.4) + ripple(p + warp, vec2(0.5, 0.86), 0.9, 2.3)) * (0.045 + 0.1 * rapid);
    slope = slope.x * across + slope.y * upstream;
    vec3 up = normalize(vec3(slope.x, 1.0, slope.y)), mirrored = reflect(toward, up);
    float fresnel = 0.03 + 0.6 * pow(1.0 - max(0.0, -dot(toward, up)), 5.0);
    vec3 body = mix(vec3(0.10, 0.34, 0.27), vec3(0.015, 0.15, 0.17), smoothstep(0.0, 1.2, depth)) * (0.3 + 0.22 * uSunlight);
    vec3 colour = mix(body, mix(uFog, 0.5 * uZenith * vec3(0.7, 1.0, 1.1), clamp(1.6 * mirrored.y, 0.0, 1.0)), fresnel);
    colour += uSunlight * 1.4 * pow(max(0.0, dot(mirrored, uSunward)), 380.0);
    float edge = 1.0 - smoothstep(0.02, 0.3, depth + 0.06 * ripple(p, vec2(0.7, 0.7), 1.7, 1.3));
    float streaks = smoothstep(0.1, 0.9, 0.5 + 0.5 * ripple(vec2(2.2 * p.x, 0.35 * p.y) + 2.0 * warp, vec2(0.94, 0.34), 1.1, 0.0));
    float foam = clamp(0.5 * edge + rapid * (0.25 + 0.9 * streaks), 0.0, 1.0);
    colour = mix(colour, vec3(0.7, 0.84, 0.78) * (0.25 + 0.14 * uSunlight), 0.75 * foam);
    float cover = smoothstep(-0.02, 0.12, depth) * mix(0.72, 0.96, max(foam, max(fresnel, smoothstep(0.0, 1.2, depth))));
    return vec4(colour, cover);
  }`;

const createFieldWater = () =>
  createWater({
    corner: 'vec4',
    uniforms: {
      uZenith: airUniforms.uZenith,
      uSunlight: daylightUniforms.uSunlight,
      uSunward: daylightUniforms.uSunward,
    },
    shader: FIELD_WATER,
  });

/** Where a corner lies, how fast the water falls there, which way it runs, and how deep it may look at the most. */
type Corner = readonly [x: number, y: number, z: number, rapid: number, way: Point, most?: number];
const SOUTH: Point = { x: 0, z: -1 };

/** A grid of such corners, `u` from -1 to 1 and `v` from 0 to 1. */
function surface(columns: number, rows: number, at: (u: number, v: number) => Corner): BufferGeometry {
  const positions: number[] = [];
  const water: number[] = [];
  const indices: number[] = [];
  for (let row = 0; row <= rows; row++)
    for (let column = 0; column <= columns; column++) {
      const [x, y, z, rapid, way, most = Infinity] = at((2 * column) / columns - 1, row / rows);
      positions.push(x, y, z);
      water.push(Math.min(y - wildheartFloor(x, z), most), rapid, way.x, way.z);
      if (row === rows || column === columns) continue;
      const corner = row * (columns + 1) + column;
      indices.push(corner, corner + columns + 1, corner + 1, corner + 1, corner + columns + 1, corner + columns + 2);
    }
  return new BufferGeometry()
    .setAttribute('position', new Float32BufferAttribute(positions, 3))
    .setAttribute('aWater', new Float32BufferAttribute(water, 4))
    .setIndex(indices);
}

/** Down over the rocks, and into a basin at their foot where it foams. Both are highest in their middle. */
function spring({ x: top, z: along }: Point): BufferGeometry[] {
  const foot = 0.84 * top;
  const way = { x: -Math.sign(top), z: 0 };
  const fall = surface(8, 26, (u, v) => {
    const x = top + (foot - top) * v;
    const half = 2.05 + 0.85 * v + 0.42 * (drawAt(Math.round(x), along) - 0.5);
    const z = along + 0.9 * Math.sin(0.7 * x + along) * v - way.x * u * half;
    return [x, wildheartFloor(x, z) + 0.34 * (1 - u * u) - 0.03, z, 0.75 - 0.35 * v, way];
  });
  const bend = along + 0.9 * Math.sin(0.7 * foot + along);
  const basin = surface(14, 14, (u, v) => {
    const [x, z] = [foot + way.x * 1.8 + 4.4 * u, bend + 3.4 * (2 * v - 1)];
    const rim = u * u + (2 * v - 1) ** 2;
    const fromFall = Math.hypot(x - foot, z - bend);
    return [x, wildheartFloor(x, z) + 0.42 * (1 - rim), z, Math.max(0, 0.55 - 0.2 * fromFall), way];
  });
  return [fall, basin];
}

const wet = (geometry: BufferGeometry): Mesh =>
  Object.assign(new Mesh(geometry, sharedMaterial('field-water', createFieldWater)), { renderOrder: 2 });

export const buildWildheartStreams = (): Mesh => wet(mergeGeometries(wildheartSprings.flatMap(spring)));

export function buildWildheartWater(): Group {
  const river = surface(14, 110, (u, v) => {
    const z = 34 + 143 * v;
    // It wells up in a round basin before the arena.
    const basin = Math.sqrt(1 - Math.max(0, (z - 163) / 14) ** 2);
    const half = (8 + 2.5 * Math.sin(Math.PI * v) ** 2) * (0.35 + 0.65 * smoothstep(34, 58, z)) * basin;
    const fall = Math.abs(wildheartStreamLevel(z + 1.2) - wildheartStreamLevel(z - 1.2)) / 2.4;
    // Its edges dip under the banks. Where there is no bank they run out, or one would see how straight they are.
    const y = wildheartStreamLevel(z) - 0.35 * u ** 6;
    const shallows = 0.28 * (1 - Math.abs(u)) * half - 0.03;
    return [wildheartRiverX(z) + u * half, y, z, smoothstep(0.1, 0.32, fall), SOUTH, shallows];
  });
  const pool = surface(37, 52, (u, v) => [u * 37, WILDHEART_POOL_LEVEL, 52 + 104 * v, 0, SOUTH]);
  return new Group().add(wet(pool), wet(river));
}

/** They wander between the trunks and wink. */
export function buildWildheartFireflies(lowGfx: boolean): Points {
  const count = 128;
  const places = Array.from({ length: count }, (_, k) => {
    const x = (k % 2 ? -1 : 1) * (22 + drawAt(k, 21) * 50);
    const z = 34 + drawAt(k, 22) * 190;
    return [x, wildheartFloor(x, z) + 1.4 + drawAt(k, 23) * 5.5, z];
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
