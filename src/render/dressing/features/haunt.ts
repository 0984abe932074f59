// The Wraithwood's ground fog, and the lights that wander in it.

import {
  AdditiveBlending,
  BufferAttribute,
  BufferGeometry,
  Color,
  Group,
  Mesh,
  MeshBasicMaterial,
  PlaneGeometry,
  Points,
  PointsMaterial,
} from 'three';
import { distXZ, type Pos } from '../../../game/content/shared/geometry';
import { hash01 } from '../../../game/content/shared/noise';
import { FULL_TURN } from '../../../game/content/shared/numbers';
import type { Steps } from '../../../game/content/shared/steps';
import { terrainHeight } from '../../../game/content/terrain/lattice';
import { WATER_LEVEL } from '../../../game/content/terrain/water';
import { pointAtBearing } from '../../../game/content/towns/plan';
import { wraithwoodRoads, wraithwoodZone } from '../../../game/content/zones/wraithwood/zone';
import { makeSoftGlowTexture } from '../../assets/painted';
import { patchZoneHaze } from '../../assets/worldMaterial';
import { lightSite, registerLightAnchors } from '../../look/nightLights';
import type { Frame } from '../../stage';
import { moteSpriteTexture } from '../ambient/nightMotes';
import type { FeatureBuilder } from '../biomeFeatures';
import { mergeAll } from '../merging/geometry';
import type { ZoneFeature } from '../zoneFeature';
import { strewing } from './strewing';

const FOG_RADIUS = 24; // yards
const FOG_COLOUR = new Color(0xaebbac);
/** Yards above the ground. One sheet alone would draw a line across every trunk. Each is a draw call, and thickens in its turn. */
const FOG_SHEETS = [0.7, 1.1, 1.5];
const WISP = { lift: 2.2, wander: 7 }; // yards
const WISP_LIGHT = { radius: 12, color: 0x9fe0b0, intensity: 11 };
const HAUNTS_APART = 14; // yards
const BORDER = 8;

type Haunt = Pos & { phase: number };

const groundAt = (x: number, z: number, seed: number) => Math.max(WATER_LEVEL, terrainHeight(x, z, seed));

/** Beside every bend of a road, which all places are near to; but not among the village's houses. */
function hauntsOf(seed: number): Haunt[] {
  const { hub, zMin, zMax } = wraithwoodZone;
  const haunts: Haunt[] = [];
  for (const bend of wraithwoodRoads.flat()) {
    const phase = FULL_TURN * hash01(bend.x, bend.z, seed + 4121);
    const { x, z } = pointAtBearing(bend, phase, 9);
    if (distXZ(bend, hub) <= 2 * hub.radius || z < zMin + BORDER || z > zMax - BORDER) continue;
    // Where roads meet, each of them has the bend.
    if (haunts.every((other) => distXZ(other, { x, z }) > HAUNTS_APART))
      haunts.push({ x, y: groundAt(x, z, seed), z, phase });
  }
  return haunts;
}

function fogBank({ x, z }: Haunt, lift: number, seed: number): BufferGeometry {
  const bank = new PlaneGeometry(2 * FOG_RADIUS, 2 * FOG_RADIUS, 8, 8).rotateX(-Math.PI / 2).translate(x, 0, z);
  const { position } = bank.attributes;
  for (let i = 0; i < position.count; i++) position.setY(i, groundAt(position.getX(i), position.getZ(i), seed) + lift);
  return bank;
}

function* buildFog(haunts: readonly Haunt[], seed: number) {
  const look = { map: makeSoftGlowTexture(), transparent: true, depthWrite: false };
  const sheets: Mesh<BufferGeometry, MeshBasicMaterial>[] = [];
  for (const lift of FOG_SHEETS) {
    const banks: BufferGeometry[] = [];
    for (const haunt of haunts) {
      banks.push(fogBank(haunt, lift, seed));
      yield;
    }
    const fog = new Mesh(mergeAll(banks) ?? undefined, patchZoneHaze(new MeshBasicMaterial(look)));
    sheets.push(Object.assign(fog, { renderOrder: 3 }));
  }

  function update(time: number, night: number): void {
    for (let turn = 0; turn < sheets.length; turn++) {
      const { material } = sheets[turn];
      material.opacity = 0.11 + 0.04 * Math.sin(0.17 * time + (FULL_TURN * turn) / sheets.length);
      // No light falls on it, so it would shine in the dark.
      material.color.copy(FOG_COLOUR).multiplyScalar(1 - 0.7 * night);
    }
  }
  return { sheets, update };
}

function buildWisps(haunts: readonly Haunt[]) {
  const position = new BufferAttribute(new Float32Array(3 * haunts.length), 3);
  const color = new BufferAttribute(new Float32Array(3 * haunts.length), 3);
  const look = { color: 0xbfe8c8, size: 2.6, vertexColors: true, transparent: true, depthWrite: false, fog: false };
  const points = new Points(
    new BufferGeometry().setAttribute('position', position).setAttribute('color', color),
    new PointsMaterial({ ...look, map: moteSpriteTexture(), blending: AdditiveBlending }),
  );
  points.frustumCulled = false;
  // The ground reads these records anew in every frame, so each wisp carries its own along.
  const lights = haunts.map(({ x, y, z }) => lightSite(x, y, z, WISP_LIGHT));
  registerLightAnchors('haunt-features', lights);

  function update(time: number): void {
    for (let index = 0; index < haunts.length; index++) {
      const { x, y, z, phase } = haunts[index];
      const light = lights[index];
      const along = 0.16 * time + phase;
      const pulse = 0.9 + 0.25 * Math.sin(2.3 * time + 3 * phase);
      const shine = 0.55 + 0.25 * pulse;
      light.x = x + WISP.wander * Math.sin(along);
      light.y = y + WISP.lift + 0.7 * Math.sin(0.5 * time + 2 * phase);
      light.z = z + WISP.wander * Math.cos(0.8 * along);
      light.intensity = WISP_LIGHT.intensity * pulse;
      position.setXYZ(index, light.x, light.y, light.z);
      color.setXYZ(index, shine, shine, shine);
    }
    position.needsUpdate = true;
    color.needsUpdate = true;
  }
  update(0);
  return { points, update };
}

/** Only vertices and materials change, so its transforms may be frozen. */
export function* buildHauntFeatures(seed: number): Steps<ZoneFeature> {
  const haunts = hauntsOf(seed);
  const fog = yield* buildFog(haunts, seed);
  const wisps = buildWisps(haunts);
  return {
    group: Object.assign(new Group(), { name: 'haunt-features' }).add(...fog.sheets, wisps.points),
    drawDistance: 40,
    update(time: number, { nightAmount }: Frame) {
      fog.update(time, nightAmount);
      wisps.update(time);
    },
    dispose() {
      for (const { material } of [...fog.sheets, wisps.points]) material.map?.dispose();
    },
  };
}

export const hauntFeatures: FeatureBuilder = { build: buildHauntFeatures };

export const hauntGrowth = strewing(wraithwoodZone, [
  { keys: ['bramble', 'bramble', 'corpseCandles'], step: 7, share: 0.4, scale: [0.9, 1.7], fromRoad: [3.5, 18] },
  { keys: ['graveCross', 'headstone', 'groundWeb'], step: 16, share: 0.25, fromRoad: [4.5, 14] },
]);
