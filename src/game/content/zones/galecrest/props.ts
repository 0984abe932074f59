import { points } from '../../towns/plan';
import { type BuildingPlot, emptyTownProps, type TownProps } from '../assembly';
import { banked, builtWith, type OwnVillage, standing, wild } from '../placing';
import { galecrestScenery } from './scenery';

const cottage = { key: 'hexbHomeA', scale: 7.5, r: 4.5, h: 8 };
const farmhouse = { key: 'hexbHomeB', scale: 7.5, r: 5, h: 10 };

// biome-ignore format: a table
const wickharbor = [
  ...standing({ key: 'harbourHall', r: 6.5, h: 15 }, [414, 342, 0.5]),
  ...standing({ key: 'woolMarket', r: 4.5, h: 7 }, [433, 369, -1.9]),
  ...standing({ key: 'leeTavern', r: 5.5, h: 11 }, [441, 380, -1.45]),
  ...standing({ key: 'netLoft', r: 6, h: 8 }, [390, 373, Math.PI]),
  ...standing({ key: 'steading', r: 4.5, h: 8 }, [429, 342, 0.64], [441, 332, 0.64], [470, 310, 0.64]),
  ...standing({ key: 'steading', scale: 1.2, r: 5, h: 10 }, [386, 336, -0.28]),
  ...standing({ key: 'beamHouse', scale: 1.4, r: 5, h: 10 }, [442, 356, -2.5]),
  ...standing({ key: 'leeTavern', scale: 0.95, r: 6, h: 8 }, [515, 305, -1.57]),
];

// biome-ignore format: a table
const harbour = [
  ...standing({ key: 'slipYard', r: 6.5, h: 10 }, [477, 336, 1.3]),
  ...standing({ key: 'shipMonument', scale: 7, r: 3.4, h: 7 }, [447, 321, 2.2]),
  ...standing({ key: 'hexAnchor', scale: 7 }, [452, 326, -0.6]),
  ...standing({ key: 'hexShipBlue', scale: 6, r: 4, h: 9, float: 0.55 },
    [493.4, 352.4, -1.84], [475.1, 368.7, 1.45], [487, 370.1, -1.69], [456.6, 382.8, 1.3], [468.1, 386, -1.84],
    [519.2, 329.6, 0.79], [515.9, 345.5, -2.36]),
  ...standing({ key: 'hexBoat', scale: 6, float: 0.1 }, [474, 354, 0.7], [479, 357.5, -1.8]),
  ...standing({ key: 'hexBoat', scale: 6 }, [484, 346, 2.3]),
  ...standing({ key: 'hexBoatrack', scale: 6 }, [486, 340, 0.9]),
  ...standing({ key: 'hexCrateBig', scale: 5 }, [457, 362, 0.4], [446, 383, 2.1]),
  ...standing({ key: 'hexCrateOpen', scale: 5 }, [447, 362, 1.7]),
  ...standing({ key: 'hexSack', scale: 5 }, [462, 357, 2.8], [437, 372, 0.9]),
];

/** By the tarn, and round the riding school. */
// biome-ignore format: a table
const farms = [
  ...standing({ key: 'goldenHorseStatue', scale: 5.5, r: 2.4, h: 6 }, [374, 591.5, Math.PI]),
  ...standing({ key: 'hexbStables', scale: 7, r: 5.5, h: 9 },
    [293, 523, 0.15], [305, 521, -0.2], [450, 576, -1.57], [404, 612, 0.5]),
  ...standing(cottage, [317, 598, 0.6], [448, 558, -1.5], [394, 620, 2.9], [458, 606, -0.4], [438, 638, -0.6]),
  ...standing(farmhouse, [380, 645, Math.PI], [446, 592, 0.9], [476, 634, 2.3]),
  ...standing({ key: 'hexbWorkshop', scale: 6, r: 5, h: 8 }, [346, 620, -0.4]),
  ...standing({ key: 'hexbWindmill', scale: 7, r: 4, h: 12 }, [460, 618, 0.5]),
  ...standing({ key: 'hexHaybale', scale: 5 }, [299, 526.5, 0.7], [309, 525, 2.1], [446, 581, 1.3], [409, 618, 0.2]),
  ...standing({ key: 'hexTrough', scale: 5 }, [297, 519, Math.PI / 2], [453, 570, 0.1]),
];

// biome-ignore format: a table
const banditCamps = [
  ...standing({ key: 'hexrTent', scale: 7, r: 4.5, h: 5 },
    [245, 245, 0.9], [259, 246, -0.8], [254, 259, 2.4], [204, 404, 0.4], [217, 405, -1.3], [212, 417, 2.9],
    [352, 655, 1.1], [361, 660, -0.9], [356, 673, 2.6]),
  ...standing({ key: 'hexrWatchtower', scale: 6, r: 2.6, h: 9 }, [243, 256, 0.7], [201, 417, 1.2], [345, 670, 0.9]),
  ...standing({ key: 'hexFlagRed', scale: 5 },
    [249, 252, 0.3], [259, 253, 2.1], [208, 411, 1.1], [216, 412, -0.4], [351, 666, 1.9], [361, 667, -0.7]),
  ...standing({ key: 'hexBarrel', scale: 5 }, [256, 242, 0.8], [214, 399, 2.3], [358, 656, 1.4]),
  ...standing({ key: 'hexTarget', scale: 5 }, [263, 258, -1.2], [220, 416, 0.6], [365, 672, 2.2]),
];

// biome-ignore format: a table
const buildings: BuildingPlot[] = [
  { kind: 'inn', x: 405, z: 371, w: 6, d: 7, rot: Math.PI },
  { kind: 'house', x: 376, z: 371, w: 5, d: 5, rot: Math.PI, model: 'beamHouse' },
  { kind: 'house', x: 413, z: 381, w: 5, d: 5, rot: 1.62 },
  { kind: 'house', x: 434, z: 390, w: 5, d: 5, rot: -1.48, model: 'leeHouse' },
  { kind: 'house', x: 417, z: 405, w: 5, d: 6, rot: 1.52 },
  { kind: 'house', x: 409, z: 394, w: 5, d: 5, rot: 1.68 },
];

/** Grass that the scythe doesn't reach: along these walls, and those of the halls. */
// biome-ignore format: a table
const uncut = wild([
  ...buildings,
  ...([[414, 342, 0.5, 9, 7], [429, 342, 0.64, 7, 6], [441, 332, 0.64, 7, 6], [390, 373, Math.PI, 9, 6.4], [441, 380, -1.45, 8.6, 7], [442, 356, -2.5, 6, 6]] as const)
    .map(([x, z, rot, w, d]): BuildingPlot => ({ kind: 'house', x, z, rot, w, d })),
].flatMap((plot) => banked('footGrass', plot, -0.15)));

/** A house is chosen by where its door stands to the wind. */
const windVillage: OwnVillage = {
  house: 'luffHouse',
  inn: 'galeInn',
  well: 'anchorWell',
  stall: 'hoodStall',
  fence: 'leaningPales',
};

// biome-ignore format: a table
export const galecrestTownProps: TownProps = builtWith(windVillage, {
  ...emptyTownProps(),
  buildings,
  wells: [{ x: 427, z: 362, r: 1.5 }],
  stalls: [
    { x: 415, z: 373, rot: 0.7, r: 1.6 },
    { x: 419, z: 352, rot: -2.2, r: 1.6 },
    { x: 464, z: 345, rot: 1.2, r: 1.6 },
    { x: 452, z: 370, rot: -0.7, r: 1.6 },
  ],
  crates: [[437, 365], [402, 366], [364, 633], [357, 627]],
  campfires: [[432, 361], [455, 363], [196, 434], [498, 316.5], [362, 633]],
  tents: [{ x: 365, z: 627, rot: 1.9, scale: 1 }],
  ruinRings: [{ x: 288, z: 328, ringR: 7, columns: 5 }],
  graveyards: points([400, 342]),
  fences: [
    { x1: 406, z1: 334, x2: 422, z2: 334, kind: 'stone' }, // Wickharbor
    { x1: 394, z1: 336, x2: 394, z2: 348, kind: 'stone' },
    { x1: 394, z1: 348, x2: 406, z2: 348, kind: 'stone' },
    { x1: 396, z1: 366, x2: 402, z2: 366, kind: 'stone' },
    { x1: 408, z1: 366, x2: 414, z2: 366, kind: 'stone' },
    { x1: 409, z1: 376, x2: 409, z2: 386, kind: 'stone' },
    { x1: 430, z1: 385, x2: 430, z2: 394, kind: 'stone' },
    { x1: 424, z1: 337, x2: 433, z2: 337 }, // the corners of four gardens
    { x1: 424, z1: 337, x2: 424, z2: 344 },
    { x1: 438, z1: 351, x2: 447, z2: 351 },
    { x1: 447, z1: 351, x2: 447, z2: 360 },
    { x1: 436, z1: 327, x2: 443, z2: 327 },
    { x1: 436, z1: 327, x2: 436, z2: 336 },
    { x1: 466, z1: 305, x2: 475, z2: 305 },
    { x1: 475, z1: 305, x2: 475, z2: 313 },
    { x1: 332, z1: 606, x2: 360, z2: 606, kind: 'stone' }, // the stables
    { x1: 372, z1: 606, x2: 378, z2: 606, kind: 'stone' },
    { x1: 322, z1: 592, x2: 322, z2: 603, kind: 'stone' },
    { x1: 243, z1: 238, x2: 257, z2: 236, kind: 'palisade' }, // the bandits
    { x1: 238, z1: 242, x2: 242, z2: 251, kind: 'palisade' },
    { x1: 198, z1: 398, x2: 212, z2: 395, kind: 'palisade' },
    { x1: 194, z1: 403, x2: 197, z2: 412, kind: 'palisade' },
    { x1: 344, z1: 650, x2: 356, z2: 648, kind: 'palisade' },
    { x1: 341, z1: 654, x2: 344, z2: 663, kind: 'palisade' },
  ],
  decorProps: [...wickharbor, ...harbour, ...farms, ...banditCamps, ...galecrestScenery, ...uncut],
});
