// Life inside the palisade: eels, reed and firewood between the houses, and the mud that they stand in.

import { fenbridgeBuildingsById, fenbridgeTownLayout as town } from '../../towns/fenbridgeTownLayout';
import type { DecorProp } from '../assembly';
import type { Place } from '../place';
import { beside, prop } from '../placing';

const {
  fenbridge_warden_gatehouse: gatehouse,
  fenbridge_crooked_reed_inn: inn,
  fenbridge_lantern_chapel: chapel,
  fenbridge_moonwort_apothecary: apothecary,
  fenbridge_gilded_strongbox: strongbox,
  fenbridge_hesk_tannery: tannery,
} = fenbridgeBuildingsById;

// biome-ignore format: a table
export const fenbridgeScenery: DecorProp[] = [
  beside(gatehouse, 'weaponRack', 2.6, 4.1), beside(gatehouse, 'stores', -5, 0.5, -1.5), beside(gatehouse, 'woodpile', -5.2, -2, 1.5),
  beside(apothecary, 'cabbages', -5, 2.2, 1.5), beside(apothecary, 'cabbages', -6.3, 2, 1.5), beside(apothecary, 'planter', 2.4, 3.5),
  beside(strongbox, 'stores', 4.9, 1.2, 1.5), beside(chapel, 'cattails', -5, -1), beside(inn, 'reedSheaves', -5.6, -0.5),
  beside(tannery, 'woodpile', 2.5, -4.3), beside(tannery, 'stores', -1.5, -4.5, 3), beside(tannery, 'eelTraps', 4.6, 4.5, 0.4),
  prop('smokingRack', -8.5, 295.5, 0.8), prop('eelTraps', -9.6, 292.6, 2), prop('boat', -9.5, 286, 0.35), prop('dryingNet', -11.5, 278.8, 0.5),
  prop('smokingRack', 17, 324, -2.4), prop('dryingNet', 20.5, 322, -2.2), prop('reedSheaves', 13.8, 327.5), prop('cart', 26.5, 300, 0.1),
  prop('reedSheaves', 9.5, 296.2), prop('eelTraps', 10.5, 305.5, -1.2), prop('brazier', -3.4, 281.5), prop('brazier', -7.5, 310),
  prop('mirelightPost', 8.2, 302.6, 1.6), prop('mirelightPost', -2.4, 293, 0), prop('mirelightPost', 6.8, 322.5, 0),
  prop('mirelightPost', -10.5, 304.2, -1.1), prop('mirelightPost', -12.5, 290, 0.5), prop('mirelightPost', 13.5, 313, -1.5),
  prop('mirelightPost', -23.5, 307, -1), prop('mirelightPost', -11.5, 318.5, 0.5),
  prop('stores', -5.4, 289.5, 1.2), prop('cattails', -6.8, 298.2, 1, 0.8), prop('cattails', 7, 298.4, 3, 0.7), prop('cattails', -4.6, 309, 5, 0.7),
  // outside the south gate
  prop('cattails', -6.5, 269.5), prop('cattails', 7, 269.6, 2), prop('cattails', -12, 271.5, 4, 1.2), prop('cattails', 13, 272, 1, 1.2),
];

const { center, radius } = town.wall;

// biome-ignore format: a table
export const fenbridgePlaces: Place[] = [
  { ...center, radius: radius + 2, edge: 3, ground: 'moss', flowers: 0, reeds: 0, trees: { spacing: 12, scale: [1, 1], species: [] },
    undergrowth: { density: 0, kinds: [] } },
  { ...center, radius: radius + 2, edge: 2, reeds: 0.22 },
  { ...center, radius: radius - 3.5, edge: 3, reeds: 0 },
  { ...center, radius: radius - 3, edge: 6, ground: 'mud', strength: 0.45 },
  { ...center, radius: 8, edge: 3, ground: 'mud' },
];
