// The ground, plants and light of the peaks' places. What stands on them is in `scenery.ts`.

import { NO_TREES, NO_UNDERGROWTH, type Place, type TreeSpecies } from '../place';

const pine: TreeSpecies = { model: 'pine', leaves: 0x3a5c54 };
const dead: TreeSpecies = { model: 'dead', bark: 0.7 };
const blasted: TreeSpecies = { model: 'dead', bark: 0.3 };

const pinewood = (x: number, z: number, radius: number): Place => ({
  x,
  z,
  radius,
  edge: 3,
  ground: 'needles',
  strength: 0.8,
  undergrowth: { density: 0.3, kinds: ['fern', 'bush'] },
  trees: { spacing: 5.6, scale: [1.2, 2], species: [pine] },
});

// biome-ignore format: a table
export const thornpeakPlaces: Place[] = [
  pinewood(26, 626, 11), pinewood(-44, 624, 12), pinewood(62, 664, 15), pinewood(-58, 672, 11), pinewood(116, 718, 13), pinewood(-108, 772, 11),

  // Stalker Ridge
  { x: -38, z: 594, to: { x: -80, z: 577 }, radius: 19, ground: 'heath', grassHeight: 1.5,
    trees: { spacing: 13, scale: [0.6, 1.1], species: [pine, pine, dead] } },
  { x: -40, z: 594, to: { x: -80, z: 577 }, radius: 18, ground: 'scree', strength: 0.45 },
  { x: -44, z: 594, to: { x: -80, z: 577 }, radius: 17, ground: 'snow', strength: 0.3 },
  { x: 45, z: 599, radius: 17, ground: 'slate', strength: 0.55 },

  // Deeprock Burrows
  { x: 75, z: 622, to: { x: 104, z: 602 }, radius: 23, edge: 6, ground: 'scree', undergrowth: NO_UNDERGROWTH, trees: NO_TREES },
  { x: 75, z: 620, to: { x: 104, z: 602 }, radius: 17, ground: 'bareEarth', strength: 0.5 },

  // the ogres
  { x: -90, z: 699, radius: 18, ground: 'trodden', strength: 0.7, unlit: true, undergrowth: NO_UNDERGROWTH },
  { x: -56, z: 728, radius: 13, ground: 'trodden', strength: 0.7, undergrowth: NO_UNDERGROWTH },
  { x: -128, z: 741, radius: 27, edge: 5, ground: 'mud', unlit: true, undergrowth: NO_UNDERGROWTH, trees: NO_TREES },
  { x: -127, z: 737, radius: 6, ground: 'scorched' },

  // Stormcrag
  { x: 110, z: 760, to: { x: 138, z: 802 }, radius: 28, edge: 6, ground: 'slate', unlit: true, undergrowth: NO_UNDERGROWTH,
    trees: { spacing: 17, scale: [0.9, 1.3], species: [blasted] } },
  { x: 110, z: 760, to: { x: 138, z: 802 }, radius: 23, ground: 'scorched', strength: 0.4 },
  { x: 110, z: 760, to: { x: 138, z: 802 }, radius: 36, edge: 18, gloom: 0.55 },
  { x: 125, z: 778, radius: 17, trees: NO_TREES },

  // the Glimmermere
  { x: -70, z: 760, radius: 30, edge: 3, heights: [-3, 1.6], ground: 'scree', reeds: 0, undergrowth: NO_UNDERGROWTH },
  { x: -70, z: 760, radius: 30, edge: 3, heights: [0.5, 2.4], ground: 'snow', strength: 0.55 },

  // the Wyrmcult: their fires have thawed the ground
  { x: 55, z: 820, to: { x: 37, z: 851 }, radius: 19, ground: 'ash', strength: 0.85, undergrowth: NO_UNDERGROWTH, trees: NO_TREES },
  { x: 82, z: 846, radius: 12, ground: 'scorched', trees: NO_TREES },

  // Revenant Fields
  { x: -40, z: 832, radius: 30, ground: 'snow', undergrowth: NO_UNDERGROWTH, gloom: 0.3, trees: { spacing: 16, scale: [0.9, 1.3], species: [dead] } },
  { x: -40, z: 832, radius: 24, ground: 'peat', strength: 0.45 },

  // Gravewyrm Sanctum
  { x: 0, z: 828, to: { x: 0, z: 876 }, radius: 17, unlit: true, undergrowth: NO_UNDERGROWTH, trees: NO_TREES },
  { x: 1, z: 846, to: { x: 0, z: 872 }, radius: 5, edge: 2, ground: 'oldPaving' },
  { x: 0, z: 875, radius: 13, edge: 4, ground: 'oldPaving' },
];
