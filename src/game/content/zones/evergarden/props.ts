/*
 * Builds everything that stands in the Evergarden as one `TownProps` object. Each group is an
 * array made by `standing`, which takes one model description and any number of placements, and
 * the groups are joined in `decorProps` with the castle's buildings and the scenery from other
 * modules. `emptyTownProps()` is spread first so that the fields written after it replace its
 * defaults. In the flower beds, radius and spacing go together: a square bed of r 10 at z 878 and
 * a round one of r 3.1 at z 892.8 are 14.8 apart, which leaves 1.7 between them, and the other
 * beds keep about the same gap.
 */
import { dawnholdCastleBuildings, dawnholdStatuePoint } from '../../castles/dawnhold';
import { points } from '../../towns/plan';
import { type BuildingPlot, emptyTownProps, type TownProps } from '../assembly';
import { banked, builtWith, type OwnVillage, standing, wild } from '../placing';
import { evergardenScenery } from './scenery';

// biome-ignore format: a table
const oldMill = [
  ...standing({ key: 'hexWindmill', scale: 9, r: 5, h: 13 }, [504, 760, -0.3]),
  ...standing({ key: 'hexWindmill', scale: 8, r: 4.5, h: 12 }, [492, 744, 0.4], [516, 750, -1.1]),
];

// biome-ignore format: a table
const dawnhold = [
  ...dawnholdCastleBuildings,
  ...standing({ key: 'hexCannonballs', scale: 7 }, [276.5, 909]),
  ...standing({ key: 'hexWeaponRack', scale: 9 }, [250, 884, 1.2]),
  { key: 'leafyFoxStatue', ...dawnholdStatuePoint, scale: 5, r: 1.8, h: 4.9 },
];

/**
 * The plots, the well and the stall below name no model of their own; this map is handed to
 * `builtWith` to say which model each kind has in this village. The `house` and `inn` keys
 * correspond to the `kind` of a plot, so a plot of another kind would have no entry here.
 */
const clippedVillage: OwnVillage = {
  house: 'clippedHouse',
  inn: 'broodyInn',
  well: 'canWell',
  stall: 'barrowStall',
};

/** The barracks belong to Dawnhold, and were built. */
// biome-ignore format: a table
const hedgewick = [
  ...standing({ key: 'hexBarracks', scale: 8, r: 6, h: 13 }, [306, 860, -0.9]),
  ...standing({ key: 'spiralChapel', r: 5.6, h: 15 }, [302, 788, Math.PI / 2]),
  ...standing({ key: 'peacockTavern', scale: 1.05, r: 6, h: 13 }, [352, 806, -1.45]),
  ...standing({ key: 'potSmithy', scale: 1.05, r: 5.6, h: 10 }, [290, 824, 2.03]),
  ...standing({ key: 'tallHouse', r: 5.2, h: 11 }, [328, 838, Math.PI], [334, 790, 0.6]),
  ...standing({ key: 'glassMarket', r: 4.5, h: 7 }, [310, 844, Math.PI]),
];

// biome-ignore format: a table
const gardenGate = [
  ...standing({ key: 'gardenArch', scale: 2.8 }, [391, 747, 2.97]),
  ...standing({ key: 'hexWall', scale: 7, r: 6, h: 8 },
    [378.7, 744.9, 2.97], [370, 743.5, 2.97], [403.3, 749.1, 2.97], [415.5, 751.2, 2.97], [427.7, 753.3, 2.97]),
  ...standing({ key: 'hexTower', scale: 8, r: 4, h: 17 },
    [365.4, 742.6, 2.97], [416.6, 751.4, 2.97], [437.3, 755, 2.97]),
  ...standing({ key: 'oakTree', scale: 1.3, r: 0.8, h: 9 }, [372, 760, 0.8]),
  ...standing({ key: 'oakTree', scale: 1.4, r: 0.8, h: 9 }, [412, 738, 2.1]),
  ...standing({ key: 'oakTree', scale: 1.2, r: 0.8, h: 9 }, [408, 760, -1.3]),
  ...standing({ key: 'oakTree', scale: 1.35, r: 0.8, h: 9 }, [376, 732, 0.2]),
];

// biome-ignore format: a table
const mazeGates = [
  ...standing({ key: 'leafyFoxStatue', scale: 4.5, r: 1.6, h: 4.5 },
    [352.5, 938, Math.PI - 0.35], [367.5, 938, Math.PI + 0.35], [381, 1095.5, 0.35], [393, 1095.5, -0.35]),
];

/** Round beds stand about each square one. */
// biome-ignore format: a table
const flowerBeds = [
  ...standing({ key: 'flowerBedSquareA', scale: 20.4, r: 10, h: 3 }, [322, 878]),
  ...standing({ key: 'flowerBedSquareB', scale: 18.37, r: 9, h: 3 }, [400, 866, Math.PI / 2]),
  ...standing({ key: 'flowerBedSquareA', scale: 18.37, r: 9, h: 3 }, [256, 952, Math.PI / 2]),
  ...standing({ key: 'flowerBedSquareB', scale: 15.31, r: 7.5, h: 3 }, [476, 1010]),
  ...standing({ key: 'flowerBedSquareB', scale: 12.24, r: 6, h: 3 }, [300, 1118, Math.PI / 2]),
  ...standing({ key: 'flowerBedRound', scale: 6.63, r: 3.1, h: 3 },
    [322, 892.8, 0.4], [322, 863.2, 1.7], [336.8, 878, 2.6], [307.2, 878, 5.1], [400, 879.8, 0.9], [400, 852.2, 3.8],
    [413.8, 866, 1.2], [386.2, 866, 4.4], [256, 965.8, 0.7], [256, 938.2, 2.9], [269.8, 952, 5.6], [242.2, 952, 3.3],
    [476, 1022.3, 1.5], [476, 997.7, 4.9], [463.7, 1010, 0.2], [300, 1128.8, 0.8], [300, 1107.3, 2.4],
    [310.8, 1118, 4.1], [289.2, 1118, 5.4]),
];

/** The two watch posts, and the warrens of the gnomes. */
// biome-ignore format: a table
const outposts = [
  ...standing({ key: 'hexWatchtower', scale: 6.5, r: 3, h: 8 }, [402, 720, -2.2], [412, 1110, 2.6]),
  ...standing({ key: 'hexCannonballs', scale: 5 }, [406, 1114]),
  ...standing({ key: 'hexWeaponRack', scale: 8 }, [415, 1113, -0.8]),
  ...standing({ key: 'hexFlag', scale: 3 }, [410, 1107]),
  ...standing({ key: 'hexLumber', scale: 5 }, [264, 1006, 0.7], [452, 938, 2.1]),
  ...standing({ key: 'hexWheelbarrow', scale: 4 }, [272, 1005, -1.1], [460, 940, 0.9]),
];

/**
 * Shared by all the railings, so one change of key alters the whole fence. The fence is a square
 * from x 296 to 314 and z 782 to 800, with a pillar at each corner. Railings on the two sides of
 * constant x get a quarter turn, since without it they would stand across the line. On the side at
 * x 314 the centres jump from z 786.25 to 795.75, and the path from the chapel door in `places.ts`
 * crosses there at about z 788.8; keep the opening and the path in line.
 */
const railing = { key: 'gardenIronFence' };
const graveyard = [
  ...standing({ key: 'gardenIronPillar' }, [296, 782], [314, 782], [296, 800], [314, 800]),
  ...[298, 301.5, 305, 308.5, 312].flatMap((x) => standing(railing, [x, 782], [x, 800])),
  ...[784, 787.5, 791, 794.5, 798].flatMap((z) => standing(railing, [296, z, Math.PI / 2])),
  ...[784, 786.25, 795.75, 798].flatMap((z) => standing(railing, [314, z, Math.PI / 2])), // either side of the way in
];

/**
 * Used twice: as the buildings themselves and as the outlines along which `banked` sets the hedge
 * feet, so a plot that moves takes its hedge with it. The opening for Wickmother Sorrel does not
 * follow. The filter below drops each piece at 2.5 or less from the fixed point (316.5, 814.5),
 * which repeats her position in `npcs.ts`. If the inn or she is moved, that point must be changed
 * as well, or she will stand in the hedge and the gap will be somewhere else.
 */
const plots: BuildingPlot[] = [
  { kind: 'inn', x: 318, z: 808, w: 9, d: 10, rot: 0.7 },
  { kind: 'house', x: 344, z: 826, w: 8, d: 8, rot: -1 },
  { kind: 'house', x: 318, z: 828, w: 8, d: 8, rot: 2.1 },
];

/** One piece is missing, where Wickmother Sorrel stands by the inn. */
const hedgeFeet = wild(plots.flatMap((plot) => banked('hedgeFoot', plot, 0.6))).filter(
  ({ x, z }) => Math.hypot(x - 316.5, z - 814.5) > 2.5,
);

// biome-ignore format: a table
export const evergardenTownProps: TownProps = builtWith(clippedVillage, {
  ...emptyTownProps(),
  buildings: plots,
  wells: [{ x: 324, z: 814, r: 1.5 }],
  stalls: [{ x: 326, z: 802, rot: 0.5, r: 1.6 }],
  crates: [[300, 808], [323.4, 803.6]],
  campfires: [[324, 798], [388, 716]],
  ruinRings: [{ x: 400, z: 1182, ringR: 6, columns: 5 }],
  graveyards: points([309, 793]),
  greatTrees: [
    { x: 264, z: 850, r: 2.8 }, { x: 390, z: 902, r: 2.6 }, { x: 316, z: 1122, r: 3 }, { x: 462, z: 1068, r: 2.6 },
    { x: 244, z: 1034, r: 2.6 },
  ],
  decorProps: [
    ...oldMill, ...dawnhold, ...hedgewick, ...gardenGate, ...mazeGates, ...flowerBeds, ...outposts, ...graveyard,
    ...evergardenScenery, ...hedgeFeet,
  ],
});
