// All that runs in the valley, drawn as the open land's water: it falls from the jaws of two stone jaguars, is led round
// the arena, and becomes the river that fills the pool.

import { AdditiveBlending, BufferGeometry, Color, Float32BufferAttribute, Mesh, Points, ShaderMaterial } from 'three';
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
import { sharedUniforms } from '../../assets/air';
import { plumePixelHeight } from '../../dressing/flames';
import { sharedMaterial } from '../../dressing/propAssets';
import { createBrookMaterial } from '../../terrain/water/waterMaterial';
import { drawAt } from '../dressings';

/** Where the jaguars stand, and the lip of their jaws. */
export const SPOUT = { x: 33, z: 248.5, lip: { y: 4, z: 243.4, half: 3.6 } };
const PLAZA = 10.5;

/** The middle of what leads their water to the river. */
export const RUNNEL = { from: 241, to: 176, half: 0.85 };
export const runnelX = (side: number, z: number): number => side * (2 + (SPOUT.x - 2) * smoothstep(172, 214, z));

const waterMaterial = () =>
  sharedMaterial('field-water', () =>
    createBrookMaterial({
      uDeep: { value: new Color(0x0b5a5c) },
      uShallow: { value: new Color(0x52b89c) },
      uMeadow: { value: new Color(0x2c6430) },
      uClearTo: { value: 2.4 },
      uStill: { value: 0.12 },
    }),
  );

/** Where a corner lies and how deep it is there, which way it runs, and how white. */
interface Corner {
  x: number;
  y: number;
  z: number;
  depth: number;
  way?: Point;
  white?: number;
}
const STILL: Point = { x: 0, z: 0 };
const NORTH: Point = { x: 0, z: 1 };
const SOUTH: Point = { x: 0, z: -1 };

const SHORE_STEP = 1.5; // yards
function shoreSlopeAt(x: number, z: number): number {
  const along = (dx: number, dz: number) => wildheartFloor(x + dx, z + dz) - wildheartFloor(x - dx, z - dz);
  return Math.max(Math.hypot(along(SHORE_STEP, 0), along(0, SHORE_STEP)) / (2 * SHORE_STEP), 0.001);
}

/** A grid of such corners, `u` from -1 to 1 and `v` from 0 to 1. */
function surface(columns: number, rows: number, at: (u: number, v: number) => Corner): BufferGeometry {
  const positions: number[] = [];
  const shore: number[] = [];
  const ways: number[] = [];
  const indices: number[] = [];
  for (let row = 0; row <= rows; row++)
    for (let column = 0; column <= columns; column++) {
      const { x, y, z, depth, way = STILL, white = 0 } = at((2 * column) / columns - 1, row / rows);
      positions.push(x, y, z);
      shore.push(depth, shoreSlopeAt(x, z), white);
      ways.push(way.x, way.z);
      if (row === rows || column === columns) continue;
      const corner = row * (columns + 1) + column;
      indices.push(corner, corner + columns + 1, corner + 1, corner + 1, corner + columns + 1, corner + columns + 2);
    }
  return new BufferGeometry()
    .setAttribute('position', new Float32BufferAttribute(positions, 3))
    .setAttribute('aShore', new Float32BufferAttribute(shore, 3))
    .setAttribute('aWay', new Float32BufferAttribute(ways, 2))
    .setIndex(indices);
}

/** Round, and fed from one point of its rim. */
function basin(middle: Point, [halfX, halfZ]: readonly [number, number], fall: Point, way: Point): BufferGeometry {
  return surface(16, 16, (u, v) => {
    const [x, z] = [middle.x + halfX * u, middle.z + halfZ * (2 * v - 1)];
    const rim = 1 - u * u - (2 * v - 1) ** 2;
    const white = Math.max(0, 0.95 - 0.3 * Math.hypot(x - fall.x, z - fall.z));
    return { x, y: wildheartFloor(x, z) + 0.22 * Math.max(-0.25, rim), z, depth: 1.8 * rim, way, white };
  });
}

/** Down over the rocks, and into a basin at their foot where it foams. Both are highest in their middle. */
function spring({ x: top, z: along }: Point): BufferGeometry[] {
  const foot = 0.84 * top;
  const way = { x: -Math.sign(top), z: 0 };
  const fall = surface(8, 26, (u, v) => {
    const x = top + (foot - top) * v;
    const half = 2.05 + 0.85 * v + 0.42 * (drawAt(Math.round(x), along) - 0.5);
    const z = along + 0.9 * Math.sin(0.7 * x + along) * v - way.x * u * half;
    const bulge = 1 - u * u;
    return { x, y: wildheartFloor(x, z) + 0.34 * bulge - 0.03, z, depth: 2.6 * bulge, way, white: 0.95 - 0.2 * v };
  });
  const bend = along + 0.9 * Math.sin(0.7 * foot + along);
  return [fall, basin({ x: foot + way.x * 1.8, z: bend }, [4.4, 3.4], { x: foot, z: bend }, way)];
}

/** Over the jaguar's lip, into the basin before it, and along between kerbs, over steps where the plaza ends. */
function runnel(side: number): BufferGeometry[] {
  const { lip } = SPOUT;
  const x0 = side * SPOUT.x;
  const fall = surface(10, 14, (u, v) => {
    const drop = Math.max(0, (v - 0.25) / 0.75);
    // So steep in the throat that a camera there, behind who stands below, sees nothing of it.
    const swallowed = 2.3 * (1 - Math.min(1, v / 0.25));
    return {
      x: x0 - u * (lip.half - 0.6 * drop),
      y: PLAZA + lip.y + 0.12 + swallowed - (lip.y + 0.1) * drop * drop,
      z: lip.z + swallowed - 1.5 * drop,
      depth: 1.2 * (1 - u * u) + 0.1,
      way: SOUTH,
      white: 0.55 + 0.45 * v,
    };
  });
  const { from, to, half } = RUNNEL;
  const led = surface(4, 96, (u, v) => {
    const z = from + (to - from) * v;
    const x = runnelX(side, z) - u * half;
    const fallen = wildheartFloor(x, z + 1) - wildheartFloor(x, z - 1);
    const y = wildheartFloor(x, z) + 0.08;
    return { x, y, z, depth: 1.3 * (1 - u * u) + 0.12, way: SOUTH, white: 0.8 * smoothstep(0.1, 0.5, fallen) };
  });
  return [fall, basin({ x: x0, z: 240.2 }, [5.4, 3.4], { x: x0, z: 242 }, SOUTH), led];
}

const wet = (geometry: BufferGeometry): Mesh => Object.assign(new Mesh(geometry, waterMaterial()), { renderOrder: 2 });

export const buildWildheartStreams = (): Mesh =>
  wet(mergeGeometries([...wildheartSprings.flatMap(spring), ...[-1, 1].flatMap(runnel)]));

/** Half its breadth. It wells up in round basins, behind the gate and before the arena. */
function riverHalf(z: number): number {
  const well = (out: number) => Math.sqrt(Math.max(0, 1 - Math.max(0, out) ** 2));
  const swelling = Math.sin((Math.PI * (z - 34)) / 143) ** 2;
  const narrows = 0.35 + 0.65 * smoothstep(34, 58, z);
  return (8 + 2.5 * swelling) * narrows * well((z - 163) / 14) * well((42 - z) / 8);
}

/** One arm of the river, from its spring to where it sinks into the pool. */
function river(from: number, to: number, way: Point): BufferGeometry {
  return surface(16, Math.round(Math.abs(to - from) / 1.1), (u, v) => {
    const z = from + (to - from) * v;
    const half = riverHalf(z);
    const fall = Math.abs(wildheartStreamLevel(z + 1.2) - wildheartStreamLevel(z - 1.2)) / 2.4;
    const x = wildheartRiverX(z) - way.z * -u * half;
    const level = wildheartStreamLevel(z);
    // Its edges dip under the banks. Where there is no bank they run out, or one would see how straight they are.
    const y = level - 0.35 * u ** 6;
    const shallows = 0.28 * (1 - Math.abs(u)) * half - 0.03;
    const sunk = smoothstep(0.03, 0.4, level - WILDHEART_POOL_LEVEL);
    const depth = Math.min(y - wildheartFloor(x, z), shallows) + (u * u < 1 ? 4.5 * (1 - u * u) ** 3 : 0);
    return { x, y, z, depth: depth * sunk, way, white: smoothstep(0.09, 0.3, fall) };
  });
}

/** 1 in the bed of a spring or a runnel, and 0 from some yards beside it. */
export function runnelShare(x: number, z: number): number {
  const aside = wildheartSprings
    .filter((at) => Math.sign(at.x) === Math.sign(x) && Math.abs(x) > 50)
    .map((at) => Math.abs(z - at.z) - 1.6);
  if (z > RUNNEL.to && z < 244) aside.push(Math.abs(Math.abs(x) - runnelX(1, z)) - 0.6);
  return 1 - smoothstep(0, 1.8, Math.min(...aside));
}

/** How far a point lies above the water that is nearest to it. */
export function heightOverWater(x: number, y: number, z: number): number {
  const byRiver = z > 34 && z < 177 && Math.abs(x - wildheartRiverX(z)) < 0.94 * riverHalf(z);
  return y - (byRiver ? wildheartStreamLevel(z) : WILDHEART_POOL_LEVEL);
}

export function buildWildheartWater(): Mesh {
  const pool = surface(50, 44, (u, v) => {
    const [x, z] = [u * 24, 62 + 48 * v];
    return { x, y: WILDHEART_POOL_LEVEL, z, depth: 1.6 * (WILDHEART_POOL_LEVEL - wildheartFloor(x, z)) };
  });
  return wet(mergeGeometries([pool, river(34, 72, NORTH), river(177, 104, SOUTH)]));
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
        vLight = color * pow(max(0.0, 0.5 + 0.5 * sin(1.3 * uTime + 3.0 * phase)), 3.0) * 1.6;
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
