import { emptyTownProps, type TownProps } from '../assembly';
import { builtWith, type OwnVillage, standing } from '../placing';
import { palmreachScenery } from './scenery';

// biome-ignore format: a table
const rowboats = [
  ...standing({ key: 'rowboat', scale: 1, r: 1.4, h: 1.2 },
    [-437, 984, 1.2], [-356, 1194, -0.6], [-498, 1034, 2], [-396, 1006, 0.4], [-288, 958, -2.2]),
];

const castawayVillage: OwnVillage = { house: 'thatchHouse', inn: 'castawayInn', well: 'boneWell', stall: 'sailStall' };

// biome-ignore format: a table
export const palmreachTownProps: TownProps = builtWith(castawayVillage, {
  ...emptyTownProps(),
  buildings: [
    { kind: 'inn', x: -308, z: 824, w: 6, d: 7, rot: 0.9 },
    { kind: 'house', x: -292, z: 814, w: 5, d: 5, rot: -0.7 },
    { kind: 'house', x: -380, z: 795, w: 5, d: 5, rot: 0.2 },
    { kind: 'house', x: -370, z: 1045, w: 5, d: 5, rot: 2.9 },
    { kind: 'house', x: -280, z: 1055, w: 5, d: 5, rot: 1.4 },
    { kind: 'house', x: -320, z: 780, w: 5, d: 5, rot: 1.8 },
    { kind: 'house', x: -270, z: 820, w: 5, d: 5, rot: -1.1 },
    { kind: 'house', x: -440, z: 900, w: 5, d: 5, rot: 0.6 },
    { kind: 'house', x: -410, z: 1130, w: 5, d: 5, rot: 2.2 },
  ],
  wells: [{ x: -300, z: 822, r: 1.5 }],
  stalls: [
    { x: -296, z: 828, rot: 0.4, r: 1.6 },
    { x: -305, z: 812, rot: -1.6, r: 1.6 },
  ],
  tents: [
    { x: -288, z: 826, rot: 1.1, scale: 1 },
    { x: -312, z: 834, rot: -2, scale: 1.1 },
    { x: -245, z: 876, rot: -0.785, scale: 1 },
    { x: -256, z: 877, rot: 0.983, scale: 1.1 },
    { x: -250, z: 888, rot: Math.PI, scale: 1 },
    { x: -445, z: 1000, rot: 2.3, scale: 1 },
    { x: -506, z: 1039, rot: 0.75, scale: 1 },
  ],
  crates: [[-302, 816], [-294, 820], [-246, 884], [-376, 797], [-374, 1047], [-284, 1057]],
  campfires: [
    [-300, 818], [-418, 720], [-250, 881], [-380, 803], [-370, 1053], [-280, 1063], [-441, 997], [-503, 1036],
  ],
  docks: [{ x: -286, z: 838, rot: 0.6, hutLocal: { x: 40, z: 40, hw: 0, hd: 0 } }],
  mudHuts: [
    [-316, 826], [-290, 808], [-387, 803], [-373, 802], [-377, 1053], [-363, 1052], [-287, 1063], [-273, 1062],
    [-250, 1000], [-220, 1210],
  ],
  ruinRings: [
    { x: -256, z: 1090, ringR: 8, columns: 6 }, // the Sunken Idol
  ],
  greatTrees: [
    { x: -400, z: 1080, r: 3.2 }, { x: -422, z: 1058, r: 2.8 }, { x: -378, z: 1100, r: 3 }, { x: -390, z: 930, r: 2.6 },
    { x: -446, z: 1030, r: 2.6 }, { x: -338, z: 1120, r: 2.8 }, { x: -368, z: 902, r: 3 }, { x: -448, z: 1094, r: 2.8 },
    { x: -316, z: 970, r: 2.6 }, { x: -306, z: 1128, r: 2.8 },
  ],
  decorProps: [...rowboats, ...palmreachScenery],
});
