// What each place of the vale is known by from afar. Walls and stockades have wide gaps: creatures run straight at
// whoever they are after.

import { distXZ } from '../../shared/geometry';
import { points, rotateOffset } from '../../towns/plan';
import type { DecorProp } from '../assembly';
import { arc, beside, prop, row, strewn, wild } from '../placing';

const mine = { position: { x: -88, z: -68 }, rotation: 0.8 };
const track = points([0, 1], [0, 5], [-1.3, 8.7], [-3.8, 11.8], [-7.2, 13.9]).map(({ x, z }) =>
  rotateOffset(mine.position, mine.rotation, x, z),
);

// biome-ignore format: a table
const copperDig = [
  beside(mine, 'crag', 0, -3.6, 0, 1.15), beside(mine, 'crag', -6.6, -1.4, 0.3), beside(mine, 'crag', 6.8, -1.4, -0.35, 1.05),
  beside(mine, 'crag', -12.4, 1.4, 0.8, 0.78), beside(mine, 'crag', 12.6, 1.6, 2.5, 0.75),
  ...row('rails', track), beside(mine, 'mineCart', -5.5, 12.85, -1.02, 1.25), beside(mine, 'mineCart', 5.6, 6.6, 1.1, 1.1),
  beside(mine, 'spoilHeap', -10.5, 15.5), beside(mine, 'spoilHeap', -8, 5.6, 2, 0.8), beside(mine, 'spoilHeap', 12, 10, 1, 1.15),
  beside(mine, 'spoilHeap', 15, 14, 4, 0.7), beside(mine, 'spoilHeap', -19, 8, 3, 1.2),
  beside(mine, 'stores', 4.4, 2.8, -0.3), beside(mine, 'woodpile', -4, 2.4, 0.2), beside(mine, 'crate', 5.8, 3.9, 0.5),
  beside(mine, 'lanternPost', -4.6, 7, 0.4), beside(mine, 'lanternPost', 4.4, 13.4, 3.1), prop('lanternPost', -62.5, -47, 1),
  // behind each vein of ore, as seen from the road
  prop('outcrop', -74.6, -47.6, 2.4), prop('outcrop', -66.6, -59, 0.2), prop('outcrop', -93.6, -46.8, 2.2, 1.15),
  prop('outcrop', -87.4, -42.9, 3, 1.1), prop('outcrop', -64, -70.9, -0.5, 1.2), prop('stones', -70.3, -52.5, 1, 1.2),
  ...strewn('stones', { x: -82, z: -60, radius: 24 }, 22, [0.5, 1]).filter((stone) => track.every((bend) => distXZ(stone, bend) > 3)),
];

const webwood = { x: -69, z: 2, radius: 24 };

// biome-ignore format: a table
const sableweb = [
  prop('greatWeb', -63, -1.5, 1.35), prop('greatWeb', -57.5, 12.5, 2.3, 0.9), prop('greatWeb', -73, 9, 1.9, 1.15),
  prop('greatWeb', -69, -13, 0.6, 1.1), prop('greatWeb', -82, -3, 1.4, 1.2), prop('greatWeb', -48, -11, 1.1, 0.9),
  prop('greatWeb', -78, 21, 2.8), prop('cocoonTree', -66.5, 5, 1.7), prop('cocoonTree', -60.5, -10.5, 0.9, 0.9),
  prop('cocoonTree', -77, -9, 2, 1.1), prop('cocoonTree', -48, 14, 2.1), prop('cocoonTree', -85, 10, 1),
  prop('fallenTrunk', -71, -4, 0.7), prop('fallenTrunk', -60, 20, 2.6),
  prop('groundWeb', -56, 5, 1), prop('cocoons', -58, -2.6, 0, 1.1), prop('cocoons', -59.5, 6.5, 2, 0.8),
  ...strewn('groundWeb', webwood, 15), ...strewn('cocoons', webwood, 11), ...strewn('bones', webwood, 4),
];

const EAST_WEST = Math.PI / 2;
const grave = (key: 'headstone' | 'graveCross' | 'graveObelisk', x: number, z: number, rot: number) => {
  const head = { position: { x, z }, rotation: rot };
  return [beside(head, key, 0, 0, 0, 1.2), beside(head, 'graveBed', 0, 1.15)];
};

/** A nave round the ring of columns, with the crypt's door where the altar was. The road comes in by the fallen corner. */
// biome-ignore format: a table
const fallenChapel = [
  prop('chapelGable', 80, 95.5), prop('lowWall', 73.2, 94.2, -0.7),
  prop('chapelWindow', 88.8, 72.6, EAST_WEST), prop('chapelWindow', 88.8, 77.9, -EAST_WEST), prop('lowWall', 88.8, 85.4, EAST_WEST),
  prop('lowWall', 71.3, 78.8, EAST_WEST), prop('chapelWindow', 71.3, 86.6, EAST_WEST),
  prop('lowWall', 86.4, 69.6), prop('chapelWindow', 79.5, 68.4, 0, 0.9),
  prop('fallenColumn', 81.5, 79, 0.7), prop('fallenColumn', 93, 81.5, 2.2),
  prop('rubble', 72, 75.4), prop('rubble', 75.5, 68, 2), prop('rubble', 88.5, 82, 1, 1.1), prop('rubble', 71.4, 82.4, 3),
  prop('rubble', 88.6, 89, 4), prop('rubble', 86.6, 95, 5, 1.2), prop('rubble', 72, 90.8, 2, 1.2), prop('rubble', 84.2, 75.5, 1, 0.8),
  prop('bones', 76.5, 81, 2), prop('bones', 84, 81.6, 0.4),
  ...grave('graveCross', 67.5, 80, 3), ...grave('headstone', 65, 79.4, 3.3), ...grave('graveObelisk', 66.6, 85, 3.1),
  ...grave('headstone', 63.8, 84.2, 2.9), ...grave('graveCross', 66, 90, 3.4), ...grave('headstone', 78, 63.6, -1.4),
  ...grave('graveCross', 82.5, 64.4, -1.7), ...grave('graveObelisk', 93.5, 73, -1.5), ...grave('headstone', 94, 76.2, -1.7),
];

const outerCamp = { x: 65, z: -66, radius: 13.5 };
const chiefsCamp = { x: 90, z: -90, radius: 12.5 };

// biome-ignore format: a table
const banditCamp = [
  // open to the road, to the chief's camp, and at a breach in the south
  ...arc('stockade', outerCamp, -0.45, 2.02), ...arc('stockade', outerCamp, 2.6, 3.8), ...arc('stockade', outerCamp, 4.3, 5.2),
  ...arc('stockade', chiefsCamp, 0.2, 2), ...arc('stockade', chiefsCamp, 2.4, 4.1), ...arc('stockade', chiefsCamp, 4.6, 5.15),
  prop('watchtower', 75, -65.5, -1.2), prop('watchtower', 93, -80.8, -0.8), prop('spit', 65, -65, 0.9), prop('spit', 90, -90, 2.4),
  prop('wagon', 59.2, -69.5, 0.3), prop('stores', 61.6, -73.6, 1), prop('crateBarrel', 56.4, -66.6), prop('cart', 69.5, -57.4, 1.9),
  prop('stores', 72.4, -60.6, -0.8), prop('wagon', 47, -55.5, 2.6), prop('cart', 88, -98.5, 1.2), prop('weaponRack', 97.5, -89, -1.4),
  prop('warBanner', 58.2, -52.9, -0.8, 1.2), prop('warBanner', 52, -58.6, -0.8, 1.2), prop('warBanner', 70.6, -76.4, -0.8, 1.2),
  prop('warBanner', 92.5, -85.5, -1), prop('brazier', 85.5, -92), prop('stakes', 61.5, -49.5, -0.2), prop('stakes', 49, -61.5, -1.3),
];

// biome-ignore format: a table
const wolfRun = [
  prop('den', 8, 77, -2.6), prop('bones', 4.4, 71.6, 0.6, 1.2), prop('bones', 8.4, 70.6, 2.5), prop('bones', 4, 102, 1),
  prop('fallenTrunk', -12.5, 72.5, 0.5, 1.1), prop('fallenTrunk', 16, 73, 2.6), prop('fallenTrunk', -27, 83, 2.8), prop('fallenTrunk', 25, 82, 0.3),
  prop('boulders', -8.5, 90, 1, 0.8), prop('stones', 2.5, 66, 1), prop('stones', 12.5, 72, 2, 1.2), prop('bones', -20, 66, 4),
];

const shrine = { position: { x: -5, z: -60 }, rotation: 0 };

// biome-ignore format: a table
const reliquaryHill = [
  beside(shrine, 'shrine', 0, 0), beside(shrine, 'brazier', -2.6, 4.6), beside(shrine, 'brazier', 2.6, 4.6),
  beside(shrine, 'menhir', 5.2, 11.4, -0.3), beside(shrine, 'menhir', -5.4, 11, 0.3, 1.1), beside(shrine, 'menhir', -11.5, 4.5, 0.6, 1.2),
  beside(shrine, 'menhir', -11.5, -4.5, 1.2), beside(shrine, 'menhir', 11.5, -4.5, -0.6, 1.2),
  beside(shrine, 'fallenColumn', -8.5, 7.5, 0.9), beside(shrine, 'rubble', 6, -3),
];

// biome-ignore format: a table
const mirrorLake = [
  prop('boat', -66.8, 73.2, -0.5), prop('boulders', -63.5, 102.5, 1, 0.7), prop('boulders', -69, 107, 2), prop('boulders', -113, 69, 1, 1.3),
  prop('stones', -64, 69.6, 1, 1.2), prop('stones', -62.4, 75.6, 3, 1.4), prop('stones', -66.4, 67, 2, 0.8),
  ...strewn('stones', { x: -70, z: 107, radius: 6 }, 7, [1, 1.8]),
  ...points([-62, 78], [-61.4, 80.4], [-62.6, 82.4], [-61.2, 85.5], [-62, 88], [-61.8, 94], [-77, 61], [-81, 59.8], [-86, 58.6],
    [-91, 58], [-96, 59], [-101, 61], [-106, 64.5], [-84, 112], [-100, 113]).map(({ x, z }) => prop('cattails', x, z, x * z)),
  ...strewn('lilyPads', { x: -68.5, z: 81, radius: 5 }, 6), ...strewn('lilyPads', { x: -68, z: 93, radius: 4 }, 4),
  ...strewn('lilyPads', { x: -82, z: 68, radius: 6 }, 6), ...strewn('lilyPads', { x: -100, z: 69, radius: 5 }, 4),
];

export const eastbrookLandmarks: DecorProp[] = wild(
  [copperDig, sableweb, fallenChapel, banditCamp, wolfRun, reliquaryHill, mirrorLake].flat(),
);
