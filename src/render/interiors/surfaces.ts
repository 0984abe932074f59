// The water that stands in an interior, and what grows in it.

import {
  CircleGeometry,
  CylinderGeometry,
  DoubleSide,
  type Material,
  Matrix4,
  Mesh,
  PlaneGeometry,
  Quaternion,
  Vector3,
} from 'three';
import type { HallLayout } from '../../game/content/instances/rooms';
import type { Pos } from '../../game/content/shared/geometry';
import { createWorldMaterial } from '../assets/materials';
import { sharedMaterial } from '../dressing/propAssets';
import { instanceMatrices } from '../dressing/zoneFeature';
import type { LightSite } from '../look/nightLights';
import { drawAt } from './dressings';
import { createWater, mirrorFires } from './water';
import type { Works } from './works';

const FLAT = -Math.PI / 2;
/** Ankle-deep, and it mirrors no picture but the fires. */
function floodMaterial(sites: readonly LightSite[]): Material {
  mirrorFires(sites, 50, 1.6);
  return sharedMaterial('flood', () => createWater({ mirrorsFires: true, shader: FLOOD }));
}

const FLOOD = /* glsl */ `
  vec4 water(vec3 toward) {
    vec2 p = vPlace.xz;
    vec2 slope = 0.05 * wave(p, vec2(0.8, 0.6), 3.1, 1.1) + 0.045 * wave(p, vec2(-0.5, 0.86), 2.1, 1.5)
      + 0.035 * wave(p, vec2(0.96, -0.28), 1.17, 2.1) + 0.03 * wave(p + 0.4 * sin(p.yx * 0.9 + 0.7 * uTime), vec2(0.2, -0.98), 0.73, 2.9);
    vec3 up = normalize(vec3(-slope.x, 1.0, -slope.y));
    float fresnel = 0.04 + 0.96 * pow(clamp(1.0 + toward.y, 0.0, 1.0), 5.0);
    vec3 colour = mix(vec3(0.012, 0.035, 0.055), uFog * 1.6, fresnel) + firesIn(reflect(toward, up), fresnel);
    float ring = smoothstep(0.93, 1.0, sin(p.x * 2.3 + 3.0 * slope.x * 20.0 + uTime * 0.4) * sin(p.y * 1.9 - uTime * 0.3 + slope.y * 30.0));
    return vec4(colour + 0.03 * ring * vec3(0.6, 0.9, 1.0), mix(0.62, 0.94, fresnel));
  }`;

const WATER_LEVEL = 0.24;

/** Two channels along the sides of the drowned arena. */
export function placeArenaWaterBands({ group, fires }: Works, { wallX, zMin, zMax }: HallLayout): void {
  const [inner, outer] = [Math.min(12, wallX - 4), wallX - 1];
  const material = floodMaterial(fires.sites);
  for (const side of [-1, 1]) {
    const sheet = new PlaneGeometry(outer - inner, zMax - zMin)
      .rotateX(FLAT)
      .translate((side * (inner + outer)) / 2, 0.14, (zMin + zMax) / 2);
    group.add(Object.assign(new Mesh(sheet, material), { renderOrder: 1 }));
    for (let z = zMin + 10; z < zMax - 8; z += 16) fires.addTorchGlow(side * 14.5, z, 0x37e6cf, 0.22, 1.3);
  }
}

/** Lily pads and reeds, clear of the stubs. */
export function placeAquaticDressing({ group }: Works, { zMin, zMax, stubs }: HallLayout): void {
  const nearStub = (z: number) => stubs.some((stub) => Math.abs(z - stub.z) < stub.hd + 2);
  const pads: Matrix4[] = [];
  const reeds: Matrix4[] = [];
  const turn = new Quaternion();
  const up = new Vector3(0, 1, 0);
  const place = ({ x, y, z }: Pos, yaw: number, scale: Vector3, lean = 0) =>
    new Matrix4().compose(
      new Vector3(x, y, z),
      turn.setFromAxisAngle(up, yaw).multiply(new Quaternion().setFromAxisAngle(new Vector3(1, 0, 0), lean)),
      scale,
    );
  for (let z = zMin + 8; z < zMax - 6; z += 12)
    for (const side of [-1, 1]) {
      const v = drawAt(5.7 * side, z);
      if (nearStub(z) || v < 0.3) continue;
      for (let k = 0; k < 4; k++) {
        const [x, dz] = [side * (8 + 10 * v) + 2.4 * (drawAt(x0(z, k), side) - 0.5), 4 * (drawAt(z, side + k) - 0.5)];
        const size = 0.5 + drawAt(1.7 * z, x) * 0.6;
        pads.push(place({ x, y: WATER_LEVEL + 0.02, z: z + dz }, drawAt(x, z) * 6.28, new Vector3(size, size, size)));
      }
    }
  for (let z = zMin + 10; z < zMax - 8; z += 9)
    for (const side of [-1, 1]) {
      const v = drawAt(3.1 * side, 1.3 * z);
      if (nearStub(z) || v < 0.3) continue;
      const middle = side * (15 + 6 * v);
      for (let k = 0; k < 7; k++) {
        const x = middle + (drawAt(middle + k, z) - 0.5) * 2.6;
        const at = z + (drawAt(z, middle + 3 * k) - 0.5) * 2.6;
        const height = 1.5 + 1.7 * drawAt(x, at);
        reeds.push(
          place(
            { x, y: 0.02, z: at },
            drawAt(at, x) * 6.28,
            new Vector3(1, height, 1),
            0.25 * (drawAt(x, 2 * at) - 0.2),
          ),
        );
      }
    }
  const pad = new CircleGeometry(0.95, 12, 0.25, 5.8).rotateX(FLAT);
  const reed = new CylinderGeometry(0.02, 0.07, 1, 4).translate(0, 0.5, 0);
  if (pads.length > 0)
    group.add(
      instanceMatrices(
        { geometry: pad, material: createWorldMaterial({ color: 0x3f8a52, emissive: 0x06180f, side: DoubleSide }) },
        pads,
      ),
    );
  if (reeds.length > 0)
    group.add(
      instanceMatrices(
        { geometry: reed, material: createWorldMaterial({ color: 0x4e8a5c, emissive: 0x06140e }) },
        reeds,
      ),
    );
}

const x0 = (z: number, k: number): number => z * 1.9 + 7 * k;
