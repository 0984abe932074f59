// The Wraithwood's ground fog, and the lights that wander in it.

import {
  AdditiveBlending,
  BufferAttribute,
  BufferGeometry,
  Group,
  Mesh,
  MeshBasicMaterial,
  PlaneGeometry,
  Points,
  PointsMaterial,
} from 'three';
import { hash01 } from '../../../game/content/shared/noise';
import { FULL_TURN } from '../../../game/content/shared/numbers';
import { terrainHeight } from '../../../game/content/terrain/lattice';
import { WATER_LEVEL } from '../../../game/content/terrain/water';
import { wraithwoodRoads, wraithwoodZone } from '../../../game/content/zones/wraithwood/zone';
import { makeSoftGlowTexture } from '../../assets/painted';
import { moteSpriteTexture } from '../ambient/nightMotes';
import type { FeatureBuilder } from '../biomeFeatures';
import { mergeAll } from '../geometry';
import type { ZoneFeature } from '../zoneFeature';
import { strewing } from './strewing';

const FOG = { radius: 24, lift: 1.1 }; // yards
const WISP = { lift: 2.2, wander: 7 };

export function buildHauntFeatures(seed: number): ZoneFeature {
  const ground = (x: number, z: number) => Math.max(WATER_LEVEL, terrainHeight(x, z, seed));
  // At every bend of a road, which all places are near to; but not among the village's houses.
  const { hub } = wraithwoodZone;
  const haunts = wraithwoodRoads
    .flat()
    .filter(({ x, z }) => Math.hypot(x - hub.x, z - hub.z) > 2 * hub.radius)
    .map((bend) => {
      const phase = FULL_TURN * hash01(bend.x, bend.z, seed + 4121);
      const [x, z] = [bend.x + 9 * Math.sin(phase), bend.z + 9 * Math.cos(phase)];
      return { x, y: ground(x, z), z, phase };
    });

  const banks = haunts.map(({ x, z }) => {
    const bank = new PlaneGeometry(2 * FOG.radius, 2 * FOG.radius, 8, 8).rotateX(-Math.PI / 2).translate(x, 0, z);
    const { position } = bank.attributes;
    for (let i = 0; i < position.count; i++) position.setY(i, ground(position.getX(i), position.getZ(i)) + FOG.lift);
    return bank;
  });
  const veiled = { transparent: true, depthWrite: false };
  const fog = new MeshBasicMaterial({ ...veiled, map: makeSoftGlowTexture(), color: 0xaebbac });
  const places = new BufferAttribute(new Float32Array(3 * haunts.length), 3);
  const light = new PointsMaterial({
    ...veiled,
    map: moteSpriteTexture(),
    color: 0xbfe8c8,
    size: 2.6,
    blending: AdditiveBlending,
    fog: false,
  });
  const wisps = new Points(new BufferGeometry().setAttribute('position', places), light);
  wisps.frustumCulled = false;

  function update(time: number): void {
    fog.opacity = 0.3 + 0.08 * Math.sin(0.17 * time);
    light.opacity = 0.78 + 0.06 * Math.sin(2.3 * time);
    for (let index = 0; index < haunts.length; index++) {
      const { x, y, z, phase } = haunts[index];
      const a = 0.16 * time + phase;
      const bob = 0.7 * Math.sin(0.5 * time + 2 * phase);
      places.setXYZ(index, x + Math.sin(a) * WISP.wander, y + WISP.lift + bob, z + Math.cos(0.8 * a) * WISP.wander);
    }
    places.needsUpdate = true;
  }
  update(0);

  const mist = Object.assign(new Mesh(mergeAll(banks) ?? undefined, fog), { renderOrder: 3 });
  return { group: Object.assign(new Group(), { name: 'haunt-features' }).add(mist, wisps), drawDistance: 40, update };
}

export const hauntFeatures: FeatureBuilder = { build: buildHauntFeatures };

export const hauntGrowth = strewing(wraithwoodZone, [
  { keys: ['bramble', 'bramble', 'corpseCandles'], step: 7, share: 0.4, scale: [0.9, 1.7], fromRoad: [3.5, 18] },
  { keys: ['graveCross', 'headstone', 'groundWeb'], step: 16, share: 0.25, fromRoad: [4.5, 14] },
]);
