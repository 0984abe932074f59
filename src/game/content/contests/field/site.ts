// The field as a place of instance space: one record for all its copies.
import { furnish, type Interior, type InteriorSite } from '../../instances/interiors';
import type { HallLayout } from '../../instances/rooms';
import type { Bounds } from '../../zones/zoneDef';
import { battlegroundOrigin, FIELD_SLOTS } from '../battleground';
import { bgFieldHeightLocal } from './ground';
import { growthColliders } from './growth';
import { fieldFootingAt } from './paint';
import { BG_FIELD_HALF_X, BG_FIELD_HALF_Z } from './places';
import { stoneColliders } from './stones';

/** The eye may go where feet can't: into the woods about the field. */
const RIM = 26; // yards
const EXTENT: Bounds = {
  minX: -BG_FIELD_HALF_X - RIM,
  maxX: BG_FIELD_HALF_X + RIM,
  minZ: -BG_FIELD_HALF_Z - RIM,
  maxZ: BG_FIELD_HALF_Z + RIM,
};

/** Only its closed edge: what stands on it is no hall's furniture. */
const frame: HallLayout = {
  zMin: -BG_FIELD_HALF_Z,
  zMax: BG_FIELD_HALF_Z,
  sideWallZ: 0,
  sideWallHd: BG_FIELD_HALF_Z,
  wallX: BG_FIELD_HALF_X,
  endWallHw: BG_FIELD_HALF_X,
  stubs: [],
  pillars: [],
  tombs: [],
  dais: { x: 0, z: 0, r: 0 },
};

export function layOutField(): void {
  const interior: Interior = {
    key: 'thornhollow_fields',
    kind: 'battleground',
    layout: frame,
    colliders: [...stoneColliders(), ...growthColliders()],
    floorAt: bgFieldHeightLocal,
    footingAt: fieldFootingAt,
  };
  for (let slot = 0; slot < FIELD_SLOTS; slot++) {
    const site: InteriorSite = { origin: battlegroundOrigin(slot), interior, extent: EXTENT };
    furnish(site);
  }
}
