// Black marble under the dust of ages. Somebody has gone through it, not long ago, and dragged something heavy.

import { type Material, Mesh, PlaneGeometry, RingGeometry } from 'three';
import { mergeGeometries } from 'three/addons/utils/BufferGeometryUtils.js';
import { DAIS, type HallLayout } from '../../../game/content/instances/rooms';
import { createWorldMaterial } from '../../assets/materials';
import { applySurfaceDetail } from '../../assets/surfaceDetail';
import { sharedMaterial } from '../../dressing/propAssets';
import { paintFloor } from '../paintedFloor';
import { DUST } from './dust';

/** Waves along the hall: how far they lead aside, how many there are, and where they begin. */
const WAVES = [
  [1.7, 0.062, 0.4],
  [0.8, 0.17, 1.1],
];
const ASIDE = -0.35;
/** Where they went, on the way through. */
export const wayAt = (z: number): number =>
  WAVES.reduce((x, [reach, pace, start]) => x + reach * Math.sin(pace * z + start), ASIDE);

const MARBLE = /* glsl */ `
  float wayAt(float z) {
    return ${WAVES.map(([reach, pace, start]) => `${reach} * sin(${pace} * z + ${start})`).join(' + ')} + ${ASIDE};
  }
  ${DUST}
  float speck(vec2 p) {
    p = fract(p * vec2(0.1031, 0.1137));
    p += dot(p, p.yx + 33.33);
    return fract((p.x + p.y) * p.x * 7.31);
  }
  vec3 marbleAt(vec2 p) {
    // Veins run the same way through all of it, branch, and fade.
    vec2 grain = vec2(0.83 * p.x + 0.56 * p.y, 0.83 * p.y - 0.56 * p.x) * vec2(0.1, 0.34);
    vec2 bent = grain + 0.9 * vec2(haze(0.5 * p + 5.0), haze(0.45 * p + 31.0));
    float broad = abs(clouds(bent) - 0.5), thin = abs(clouds(1.9 * bent + 11.0) - 0.48);
    float shown = smoothstep(0.45, 0.75, grainAt(0.21 * p + 17.0)), faint = smoothstep(0.5, 0.8, grainAt(0.4 * p + 2.0));
    vec3 stone = mix(vec3(0.01, 0.01, 0.017), vec3(0.034, 0.032, 0.05), haze(0.6 * bent + 3.0));
    stone += vec3(0.1, 0.078, 0.05) * shown * (smoothstep(0.014, 0.0, broad) + 0.3 * smoothstep(0.07, 0.0, broad));
    stone += vec3(0.045, 0.045, 0.056) * faint * smoothstep(0.02, 0.0, thin);
    // Great slabs, each row of them laid as it came.
    float row = floor((p.x + 2.6) / 5.2), course = p.y / 7.4 + 3.7 * speck(vec2(row, 3.0));
    vec2 edge = vec2(5.2 * (0.5 - abs(fract((p.x + 2.6) / 5.2) - 0.5)), 7.4 * (0.5 - abs(fract(course) - 0.5)));
    float joint = smoothstep(0.05, 0.015, min(edge.x, edge.y));
    return mix(stone * (0.75 + 0.5 * speck(vec2(row, floor(course)))), vec3(0.003), joint);
  }
  vec2 dust;
  vec3 floorColour(vec3 place, vec3 _stone) {
    dust = dustAt(place.xz);
    vec3 covered = dustColour(place.xz, dust);
    // Half of the hall lies under it, and marble is dear.
    return dust.x < 1.0 ? mix(marbleAt(place.xz), covered, dust.x) : covered;
  }`;

const createMarble = (name: string): Material => {
  const material = Object.assign(createWorldMaterial({ roughness: 0.9 }), { name });
  applySurfaceDetail(material, 'stone', { strength: 0.5, objectSpace: true });
  return paintFloor(material, 'marble', {
    shader: MARBLE,
    // It shines where it is bare.
    polish: 'roughnessFactor = mix(0.28, 0.95, smoothstep(0.0, 0.5, dust.x));',
  });
};

/** Over the hall and `beyond` its walls, and over the top of its dais. */
export function marbleFloor({ wallX, zMin, zMax, dais }: HallLayout, beyond: number): Mesh {
  const [width, length] = [2 * (wallX + beyond), zMax - zMin + 2 * beyond];
  const plane = new PlaneGeometry(width, length, Math.round(width / 4), Math.round(length / 4)).rotateX(-Math.PI / 2);
  plane.translate(0, 0.012, (zMin + zMax) / 2);
  const top = new RingGeometry(0.01, dais.r - 0.12, 40, 4).rotateX(-Math.PI / 2);
  top.translate(dais.x, DAIS.height + 0.014, dais.z);
  const floor = new Mesh(mergeGeometries([plane, top]), sharedMaterial('interior:floor:marble', createMarble));
  floor.receiveShadow = true;
  return floor;
}
