// What the marsh has outside its town that no list of props can hold: the crater, and the lights over the pools.

import { Group } from 'three';
import { hasCustomTopology } from '../../../game/content/activeWorld';
import type { Pos } from '../../../game/content/shared/geometry';
import { hash01 } from '../../../game/content/shared/noise';
import type { Steps } from '../../../game/content/shared/steps';
import { zoneRectangle } from '../../../game/content/terrain/chunk';
import { currentWaterLevel } from '../../../game/content/terrain/water';
import { mirefenZone } from '../../../game/content/zones/mirefen/zone';
import { buildPlumes } from '../flames';
import type { OwnDressing } from '../ownDressing';
import type { GroundAt } from '../town/townTemplates';
import { buildMirefenImpactSite } from './impactSite';

const LIGHT_SPACING = 9; // yards
const DEEPEST_HAUNT = 1.5; // yards: they keep to pools and shores
const drift = { count: 1, rise: 1.9, spread: 1.6, seconds: 8, additive: true };
/** Drawn over each other, the two make a spark in its halo. */
const WITCH_LIGHT: Parameters<typeof buildPlumes>[1][] = [
  { ...drift, size: [1.2, 0.8], opacity: 0.3, day: 0x3f7a38, night: 0x58d070 },
  { ...drift, size: [0.3, 0.22], opacity: 1.4, day: 0xb8f090, night: 0xd8ffb0 },
];

function* hauntedPools(groundAt: GroundAt): Steps<Pos[]> {
  const { minX, maxX, minZ, maxZ } = zoneRectangle(mirefenZone);
  const surface = currentWaterLevel();
  const pools: Pos[] = [];
  for (let gridX = minX; gridX < maxX; gridX += LIGHT_SPACING) {
    for (let gridZ = minZ; gridZ < maxZ; gridZ += LIGHT_SPACING) {
      const x = gridX + LIGHT_SPACING * hash01(gridX, gridZ, 4301);
      const z = gridZ + LIGHT_SPACING * hash01(gridX, gridZ, 4302);
      const depth = surface - groundAt(x, z);
      if (depth > 0 && depth < DEEPEST_HAUNT) pools.push({ x, y: surface + 0.5, z });
    }
    yield;
  }
  return pools;
}

export const models: OwnDressing['models'] = () => [];

export const build: OwnDressing['build'] = function* (stage, world, groundAt) {
  const group = Object.assign(new Group(), { name: 'mirefen-wilds' });
  if (hasCustomTopology(world)) return { group, update() {}, dispose() {} };
  const pools = yield* hauntedPools(groundAt);
  const crater = buildMirefenImpactSite(stage.seed);
  yield;
  group.add(crater.group, ...WITCH_LIGHT.map((look) => buildPlumes(pools, look)));
  stage.scene.add(crater.light);
  stage.adoptFireLight(crater.light);
  return {
    group,
    update: ({ eye, dt }) => crater.update(eye.x, eye.z, dt),
    dispose() {
      crater.light.removeFromParent();
      crater.dispose();
    },
  };
};
