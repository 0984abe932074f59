// The Nightbloom's fields of glowing lilies.

import { Color, DoubleSide, Group, MeshBasicMaterial } from 'three';
import { hash01 } from '../../../game/content/shared/noise';
import { FULL_TURN } from '../../../game/content/shared/numbers';
import type { Steps } from '../../../game/content/shared/steps';
import { terrainHeight } from '../../../game/content/terrain/lattice';
import { roadDistance } from '../../../game/content/terrain/roads';
import { crowdsSpot } from '../../../game/content/terrain/spots';
import { WATER_LEVEL } from '../../../game/content/terrain/water';
import { pointAtBearing } from '../../../game/content/towns/plan';
import { touchesProp } from '../../../game/content/towns/propColliders';
import { nightbloomRoads, nightbloomZone } from '../../../game/content/zones/nightbloom/zone';
import type { Circle } from '../../../game/content/zones/zoneDef';
import { createWorldMaterial } from '../../assets/materials';
import { canvasTexture, paintCanvas } from '../../assets/painted';
import { patchZoneHaze } from '../../assets/worldMaterial';
import { lightSite, registerLightAnchors } from '../../look/nightLights';
import type { FeatureBuilder } from '../biomeFeatures';
import { glowBrightness } from '../town/townMaterials';
import { instancePlacements, type PropPlacement, type ZoneFeature } from '../zoneFeature';
import { LILY_PICTURE, lilyHead, lilyStalk, paintLily } from './moonLily';
import { strewing } from './strewing';

const HEAD_TINTS = [0x9fb8ff, 0xd8a8ff, 0xffa8e0, 0x9ff0ff];
const GLOAMFIELD = { x: -444, z: 1496 };
const BORDER = 8; // yards
/** The Standing Vigil, the Sleepless Barrow and the Moonwell. */
const NIGHT_LIGHTS = [
  { x: -272, z: 1538, color: 0xc8b4ff, intensity: 32 },
  { x: -360, z: 1650, color: 0xb0a0e8, intensity: 28 },
  { x: -290, z: 1380, color: 0xffc8ec, intensity: 24 },
];

/** Gloamfield is full of them, and they follow the roads, now on this side and now on that. */
function nightPatches(): Circle[] {
  const field = Array.from({ length: 22 }, (_, k) => pointAtBearing(GLOAMFIELD, 2.4 * k, 7.5 * Math.sqrt(k)));
  const wayside = nightbloomRoads.flatMap((road) =>
    road.slice(1).flatMap((to, leg) => {
      const from = road[leg];
      const count = Math.ceil(Math.hypot(to.x - from.x, to.z - from.z) / 20);
      const bearing = Math.atan2(to.x - from.x, to.z - from.z);
      return Array.from({ length: count }, (_, k) =>
        pointAtBearing(pointAtBearing(from, bearing, 20 * k + 10), bearing + ((k + leg) % 2 ? 1.57 : -1.57), 9),
      );
    }),
  );
  return [...field, ...wayside].map((at) => ({ ...at, radius: 6.5 }));
}

function plantsOf(patch: Circle, seed: number): PropPlacement[] {
  const roll = (a: number, b: number, salt: number) => hash01(a, b, seed + salt);
  const { hub, zMin, zMax } = nightbloomZone;
  return Array.from({ length: 26 + Math.floor(14 * roll(patch.x, patch.z, 3101)) }).flatMap((_, k) => {
    const bearing = FULL_TURN * roll(k, patch.x + patch.z, 3111);
    const { x, z } = pointAtBearing(patch, bearing, patch.radius * Math.sqrt(roll(patch.z, 3 * k, 3121)));
    const y = terrainHeight(x, z, seed);
    const isOutside = z < zMin + BORDER || z > zMax - BORDER || Math.hypot(x - hub.x, z - hub.z) < hub.radius;
    if (isOutside || y < WATER_LEVEL + 0.6 || roadDistance(x, z) < 2.5) return [];
    // What a quest sends one to find must not be lost among them.
    if (crowdsSpot(x, z) || touchesProp(seed, x, z, 0.3)) return [];
    const tint = HEAD_TINTS[Math.floor(HEAD_TINTS.length * roll(x, z, 3141))];
    return { x, y, z, rot: FULL_TURN * roll(x, z, 3151), s: 0.7 + 0.9 * roll(k, patch.z, 3131), tint };
  });
}

export function* buildNightFeatures(seed: number): Steps<ZoneFeature> {
  const plants: PropPlacement[] = [];
  for (const patch of nightPatches()) {
    plants.push(...plantsOf(patch, seed));
    yield;
  }
  const map = canvasTexture(paintCanvas(LILY_PICTURE, LILY_PICTURE, paintLily));
  const cutOut = { map, alphaTest: 0.4, side: DoubleSide };
  const glow = patchZoneHaze(new MeshBasicMaterial({ name: 'night-head-glow', ...cutOut }));
  const green = createWorldMaterial({ vertexColors: true, roughness: 0.9, side: DoubleSide });
  const group = Object.assign(new Group(), { name: 'night-features' });
  for (const mesh of [
    instancePlacements(lilyStalk(), green, plants),
    instancePlacements(lilyHead(), glow, plants, true),
  ])
    if (mesh) group.add(Object.assign(mesh, { castShadow: false }));

  // The ground is told of them, as of every lamp: a light of their own would have all shaders compiled anew.
  const sites = NIGHT_LIGHTS.map(({ x, z, ...look }) =>
    lightSite(x, Math.max(WATER_LEVEL, terrainHeight(x, z, seed)) + 3, z, { ...look, radius: 22 }),
  );
  registerLightAnchors('night-features', sites);
  const brightest = new Color().setScalar(0.6 * glowBrightness());
  return {
    group,
    update: (time) => void glow.color.copy(brightest).multiplyScalar(0.8 + 0.25 * Math.sin(0.6 * time)),
    dispose: () => map.dispose(),
  };
}

export const nightFeatures: FeatureBuilder = { build: buildNightFeatures };

export const nightUndergrowth = strewing(nightbloomZone, [
  { keys: ['moonBells', 'silverFern', 'silverFern'], step: 7, share: 0.5, scale: [0.9, 1.7], fromRoad: [3.5, 18] },
  { keys: ['moonBells', 'silverFern'], step: 15, share: 0.35, scale: [1, 2], fromRoad: [18, 90] },
]);
