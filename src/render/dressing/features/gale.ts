// What the wind has made of the Galecrest's plants, and the light that turns above it all.

import { AdditiveBlending, BufferAttribute, ConeGeometry, DoubleSide, Group, Mesh, MeshBasicMaterial } from 'three';
import { DOWNWIND, thornSpots } from '../../../game/content/terrain/growth/scatterSpots';
import { terrainHeight } from '../../../game/content/terrain/lattice';
import { OLD_BEACON } from '../../../game/content/zones/galecrest/scenery';
import { galecrestZone } from '../../../game/content/zones/galecrest/zone';
import type { FeatureBuilder } from '../biomeFeatures';
import { mergeAll } from '../merging/geometry';
import { buildStrewn, footOnSpot, modelsOfKeys, strewing } from './strewing';

const BEAM = { length: 70, width: 6, height: 22.1 }; // yards
const TURN = 0.45; // radians a second

export const windThorns: FeatureBuilder = {
  models: modelsOfKeys(['windThorn']),
  build: (seed) => buildStrewn('wind-thorns', thornSpots(seed).map(footOnSpot), 'large'),
};

export const galeGrowth = strewing(galecrestZone, [
  { keys: ['combedGrass'], step: 5, share: 0.4, fromRoad: [3, 24], facing: DOWNWIND },
  { keys: ['gorse'], step: 11, share: 0.35, scale: [0.9, 1.7], fromRoad: [4, 60] },
]);

/** Bright at the lantern, and gone at its far end. */
function beamGeometry(turn: number) {
  const cone = new ConeGeometry(BEAM.width, BEAM.length, 10, 4, true).translate(0, -BEAM.length / 2, 0);
  const { position } = cone.attributes;
  const light = Array.from(
    { length: 3 * position.count },
    (_, i) => (1 + position.getY(Math.floor(i / 3)) / BEAM.length) ** 2,
  );
  return cone
    .setAttribute('color', new BufferAttribute(new Float32Array(light), 3))
    .rotateZ(Math.PI / 2)
    .rotateY(turn);
}

export const beaconLight: FeatureBuilder = {
  moves: true,
  build(seed) {
    const look = { color: 0xffe2a0, vertexColors: true, transparent: true, depthWrite: false, fog: false };
    const material = new MeshBasicMaterial({
      ...look,
      blending: AdditiveBlending,
      side: DoubleSide,
      forceSinglePass: true,
    });
    const beams = new Mesh(mergeAll([beamGeometry(0), beamGeometry(Math.PI)]) ?? undefined, material);
    beams.position.set(OLD_BEACON.x, terrainHeight(OLD_BEACON.x, OLD_BEACON.z, seed) + BEAM.height, OLD_BEACON.z);
    return {
      group: Object.assign(new Group(), { name: 'beacon-light' }).add(beams),
      update(time, { lampGlow, reducedMotion }) {
        beams.rotation.y = reducedMotion ? 0 : TURN * time;
        material.opacity = 0.1 + 0.3 * lampGlow;
      },
    };
  },
};
