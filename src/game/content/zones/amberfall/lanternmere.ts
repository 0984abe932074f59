// Every house of Lanternmere hangs by a string on the maple that was here before it.

import { distXZ, type Point } from '../../shared/geometry';
import { bearingTo, pointAtBearing } from '../../towns/plan';
import type { BuildingPlot, DecorProp } from '../assembly';
import { banked, type OwnVillage, prop, standing, wild } from '../placing';

export const lanternVillage: OwnVillage = {
  house: 'lanternHouse',
  inn: 'pressInn',
  chapel: 'lanternChapel',
  well: 'mapleWell',
  stall: 'pumpkinStall',
  fence: 'lanternFence',
};

export const lanternmerePlots: BuildingPlot[] = [
  { kind: 'inn', x: -372, z: 2066, w: 6, d: 7, rot: 0.6 },
  { kind: 'house', x: -348, z: 2062, w: 6, d: 6, rot: -0.8 },
  { kind: 'house', x: -374, z: 2084, w: 6, d: 6, rot: 2 },
  { kind: 'chapel', x: -346, z: 2082, w: 5, d: 7, rot: -2.2 },
];

/** It grows out of the well. */
export const maple = { x: -360, z: 2074 };
const STRING = 12; // yards

function strung(end: Point): DecorProp {
  const bearing = bearingTo(maple, end);
  const middle = pointAtBearing(maple, bearing, distXZ(maple, end) - STRING / 2);
  return prop('lanternString', middle.x, middle.z, bearing - Math.PI / 2);
}

// biome-ignore format: a table
export const lanternmereScenery: DecorProp[] = wild([
  prop('mapleCrown', maple.x, maple.z), ...lanternmerePlots.map(strung),
  prop('greatLantern', -360, 2068), prop('leafFloor', -361.5, 2065.2),
  ...standing({ key: 'lanternYoke' }, [-353.5, 2076], [-366, 2073, 1], [-361, 2088, 0.4], [-351, 2098, 0.2]),
  ...lanternmerePlots.flatMap((plot) => banked('harvestBank', plot, 0.5)),
  prop('sapKettle', -340, 2072, 1.5), prop('harvestHeap', -352, 2055, 0.4), prop('stores', -378, 2074, 1), prop('haystack', -383, 2062),
  prop('mereString', -349, 2121.5, -0.96), prop('mereString', -370.5, 2122, -2.12),
]);
