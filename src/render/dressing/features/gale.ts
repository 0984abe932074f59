// What the wind has made of the Galecrest's plants, and the light that turns above it all.

import {
  AdditiveBlending,
  BufferAttribute,
  ConeGeometry,
  DoubleSide,
  Group,
  Material,
  Mesh,
  MeshBasicMaterial,
} from 'three';
import { BEACON_STAIR } from '../../../game/content/models/beaconStair';
import { decorModels } from '../../../game/content/models/decor';
import { DOWNWIND, thornSpots } from '../../../game/content/terrain/growth/scatterSpots';
import { pointAtBearing } from '../../../game/content/towns/plan';
import { galecrestZone } from '../../../game/content/zones/galecrest/zone';
import { cloneWithEdits } from '../../assets/worldMaterial';
import { lightSite, registerLightAnchors } from '../../look/nightLights';
import type { FeatureBuilder } from '../biomeFeatures';
import { ARCH_HOLE } from '../castles/stonework';
import { mergeAll } from '../merging/geometry';
import { patchSightHole } from '../merging/sightHole';
import { nightLooks } from '../nightLooks';
import { propAssetMeshes, propMaterial, sharedMaterial } from '../propAssets';
import { isGlowing, meshOf } from '../zoneFeature';
import { buildStrewn, footOnSpot, modelsOfKeys, strewing } from './strewing';

const BEAM = { length: 70, width: 6, height: 22.1 }; // yards
/**
 * A full turn takes about 14 seconds.
 */
const TURN = 0.45; // radians a second

export const windThorns: FeatureBuilder = {
  models: modelsOfKeys(['windThorn']),
  build: (seed) => buildStrewn('wind-thorns', thornSpots(seed).map(footOnSpot), 'large'),
};

/**
 * The grass is given a fixed facing, so that all of it is combed the same way; the gorse has none.
 */
export const galeGrowth = strewing(galecrestZone, [
  { keys: ['combedGrass'], step: 5, share: 0.36, fromRoad: [3, 24], facing: DOWNWIND },
  { keys: ['gorse'], step: 11, share: 0.35, scale: [0.9, 1.7], fromRoad: [4, 60] },
]);

/** Who climbs it would stand before a tower that fades as a whole, as props do; so it gets a hole where it hides him. */
const climbedStone = (): Material =>
  sharedMaterial('prop:climbed', () =>
    patchSightHole(cloneWithEdits(propMaterial(Object.assign(new Material(), { name: 'Stone' }))), ARCH_HOLE),
  );

export const oldBeacon: FeatureBuilder = {
  models: modelsOfKeys(['oldBeacon']),
  build() {
    const { parts } = propAssetMeshes(decorModels.oldBeacon.url, { plain: true });
    // Glowing parts keep their material, while all others share the one stone with the hole,
    // whatever they wore before.
    const meshes = parts.map(({ geometry, material }) =>
      meshOf({ geometry, material: isGlowing(material) ? material : climbedStone() }),
    );
    const group = Object.assign(new Group(), { name: 'old-beacon' }).add(...meshes);
    group.position.set(BEACON_STAIR.x, BEACON_STAIR.ground, BEACON_STAIR.z);
    const lamp = pointAtBearing(BEACON_STAIR, BEACON_STAIR.startAngle, BEACON_STAIR.stairOut);
    // The group's position is added by hand, since the light is registered apart from the group
    // and would not move with it.
    registerLightAnchors(group.name, [lightSite(lamp.x, group.position.y + 1.7, lamp.z, nightLooks.gateLantern)]);
    return { group };
  },
};

/** Bright at the lantern, and gone at its far end. Without normals, as all else of its kind: they share a program. */
function beamGeometry(turn: number) {
  // A cone has its tip at the top and its middle at the origin. Shifted down by half its length,
  // the tip sits at the origin, where the beam must turn, and the open end lies 70 yards away.
  const cone = new ConeGeometry(BEAM.width, BEAM.length, 10, 4, true).translate(0, -BEAM.length / 2, 0);
  const { position } = cone.attributes;
  // Three equal values for each vertex, by its distance from the tip: 1 at the tip, 0.25 halfway
  // and 0 at the far end.
  const light = Array.from(
    { length: 3 * position.count },
    (_, i) => (1 + position.getY(Math.floor(i / 3)) / BEAM.length) ** 2,
  );
  // The quarter turn about z lays the beam along positive x; the turn about y then lets the second
  // one point the opposite way.
  return cone
    .setAttribute('color', new BufferAttribute(new Float32Array(light), 3))
    .deleteAttribute('normal')
    .rotateZ(Math.PI / 2)
    .rotateY(turn);
}

export const beaconLight: FeatureBuilder = {
  moves: true,
  build() {
    const look = { color: 0xffe2a0, vertexColors: true, transparent: true, depthWrite: false, fog: false };
    const material = new MeshBasicMaterial({
      ...look,
      blending: AdditiveBlending,
      side: DoubleSide,
      forceSinglePass: true,
    });
    // One mesh holds both beams, so they turn together. Mesh makes an empty geometry for undefined
    // but not for null, hence the fallback.
    const beams = new Mesh(mergeAll([beamGeometry(0), beamGeometry(Math.PI)]) ?? undefined, material);
    beams.position.set(BEACON_STAIR.x, BEACON_STAIR.ground + BEAM.height, BEACON_STAIR.z);
    return {
      group: Object.assign(new Group(), { name: 'beacon-light' }).add(beams),
      update(time, { lampGlow, reducedMotion }) {
        // The angle comes from the time itself and not from a sum over frames, so the frame rate
        // cannot change the speed. With reduced motion the beams stand still but stay lit.
        beams.rotation.y = reducedMotion ? 0 : TURN * time;
        // Faint at 0.1 while the lamps are out, and 0.4 at full glow.
        material.opacity = 0.1 + 0.3 * lampGlow;
      },
    };
  },
};
