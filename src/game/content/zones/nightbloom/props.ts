import { points } from '../../towns/plan';
import { emptyTownProps, type TownProps } from '../assembly';
import { banked, builtWith, type OwnVillage } from '../placing';
import { nightbloomScenery } from './scenery';

const floweringVillage: OwnVillage = {
  house: 'bloomHouse',
  inn: 'openInn',
  chapel: 'budChapel',
  well: 'moonPool',
  stall: 'bellStall',
};

// biome-ignore format: a table
const buildings: TownProps['buildings'] = [
  { kind: 'inn', x: -378, z: 1424, w: 6, d: 7, rot: 0.6 },
  { kind: 'house', x: -361, z: 1416, w: 6, d: 6, rot: -1.1 },
  { kind: 'house', x: -376, z: 1410, w: 5, d: 5, rot: 2.2 },
  { kind: 'chapel', x: -364, z: 1430, w: 5, d: 7, rot: -2.4 },
];

// biome-ignore format: a table
export const nightbloomTownProps: TownProps = builtWith(floweringVillage, {
  ...emptyTownProps(),
  buildings,
  wells: [{ x: -370, z: 1422, r: 1.5 }],
  stalls: [
    { x: -373, z: 1416, rot: 0.4, r: 1.6 },
    { x: -365, z: 1424, rot: -1.5, r: 1.6 },
  ],
  crates: [[-375, 1420], [-362, 1412]],
  campfires: [[-370, 1418], [-389, 1280], [-276, 1546]],
  tents: [{ x: -280, z: 1551, rot: 0.8, scale: 1 }],
  ruinRings: [
    { x: -272, z: 1538, ringR: 9, columns: 7, rot: 0.45 }, // the Standing Vigil: between two of them burns a fire
    { x: -360, z: 1650, ringR: 7, columns: 5 }, // the Sleepless Barrow
  ],
  graveyards: points([-354, 1660]),
  greatTrees: [
    { x: -336, z: 1492, r: 3.1 }, { x: -380, z: 1324, r: 2.8 }, { x: -468, z: 1432, r: 2.6 },
    { x: -324, z: 1760, r: 2.8 }, { x: -248, z: 1384, r: 2.7 }, { x: -484, z: 1592, r: 3 },
    { x: -304, z: 1616, r: 2.6 }, { x: -400, z: 1680, r: 2.6 }, { x: -216, z: 1524, r: 2.6 },
    { x: -404, z: 1552, r: 3 },
  ],
  decorProps: [...nightbloomScenery, ...buildings.flatMap((plot) => banked('nightBorder', plot, -0.1))],
});
