import { pointAtBearing, points } from '../../towns/plan';
import { type DecorProp, emptyTownProps, type TownProps } from '../assembly';
import { standing } from '../placing';
import { veiledHollowScenery } from './scenery';

// biome-ignore format: a table
const pixieVillage = [
  ...standing({ key: 'pixieMushroomHouse', scale: 2, r: 3.4, h: 8 },
    [-108, 1168, 0.9], [-84, 1194, -2.1], [-112, 1188, 1.9], [-78, 1162, -0.7], [-96, 1206, 2.8]),
  ...standing({ key: 'mushroomGiantPurple', scale: 10, r: 1.9, h: 10 }, [-95, 1186, 0.8]),
  ...standing({ key: 'mushroomGlowCluster', scale: 2.5 }, [-104, 1174]),
  ...standing({ key: 'flowerGlow', scale: 1.6 }, [-90, 1190]),
];

const amethyst = { key: 'crystalAmethystCluster' };

// biome-ignore format: a table
const shallows: DecorProp[] = [
  { ...amethyst, x: 58, z: 1150, rot: 0.7, r: 2.4, h: 6 },
  { ...amethyst, x: 97, z: 1145, rot: 2.3, r: 1.6, h: 4, scale: 0.65 },
  { ...amethyst, x: 88, z: 1183, rot: -1.1, r: 2.9, h: 7.5, scale: 1.25 },
  { ...amethyst, x: 52, z: 1166, rot: 3, r: 1.2, h: 3, scale: 0.5 },
  { ...amethyst, x: 66, z: 1142, rot: 1.2, r: 1.9, h: 4.8, scale: 0.8 },
  { ...amethyst, x: 82, z: 1140, rot: -0.6, r: 3.6, h: 9, scale: 1.5 },
  { ...amethyst, x: 104, z: 1152, rot: 2, r: 2.2, h: 5.4, scale: 0.9 },
  { ...amethyst, x: 95, z: 1178, rot: 0.3, r: 1.3, h: 3.3, scale: 0.55 },
  { ...amethyst, x: 50, z: 1186, rot: -2.2, r: 2.9, h: 7.2, scale: 1.2 },
  { ...amethyst, x: 48, z: 1176, rot: 1.7, r: 1, h: 2.4, scale: 0.4 },
  { key: 'crystalMoundCave', x: 102, z: 1162, rot: -1.57, r: 5.2, h: 11 },
];

const heart = { x: 110, z: 985 };
const WALL_RADIUS = 8; // yards
const WALL_SEGMENTS = 20;
const CRACKED_SEGMENTS = [4, 9, 15];

function onWall(degrees: number): Pick<DecorProp, 'x' | 'z' | 'rot'> {
  const rot = (degrees * Math.PI) / 180;
  return { ...pointAtBearing(heart, rot, WALL_RADIUS), rot };
}

/** The gate in its wall looks toward Eldergleam. */
const heartCrystal: DecorProp[] = [
  { key: 'starHeartCrystal', ...heart, rot: -1.6, r: 4.6, h: 5.5 },
  ...Array.from({ length: WALL_SEGMENTS }, (_, index) => ({
    key: CRACKED_SEGMENTS.includes(index) ? 'kkWallCracked' : 'kkWall',
    ...onWall(-58.1 + (296.3 * index) / (WALL_SEGMENTS - 1)),
    scale: 0.55,
    r: 1.1,
    h: 2.4,
  })),
  ...[-65.9, -114.1].map((degrees) => ({ key: 'kkPillar', ...onWall(degrees), scale: 0.6, r: 0.7, h: 3 })),
];

const stagShrine = standing({ key: 'stagShrine', r: 2, h: 4.2 }, [4, 1112, 0.79]);

// biome-ignore format: a table
export const veiledHollowTownProps: TownProps = {
  ...emptyTownProps(),
  buildings: [
    { kind: 'hollowInn', x: -59, z: 1033, w: 6, d: 7, rot: 1.92 },
    { kind: 'hollowHouse', x: -52, z: 1041, w: 7, d: 6, rot: 2.47 },
    { kind: 'hollowHouse', x: -33, z: 1044, w: 7, d: 6, rot: 2.77 },
    { kind: 'hollowHouse', x: -24, z: 1038, w: 6, d: 6, rot: -2.21 },
    { kind: 'hollowSmith', x: -21, z: 1023, w: 7, d: 6.5, rot: -1.41 },
    { kind: 'hollowChapel', x: -18, z: 1012, w: 5, d: 7, rot: -0.9 },
    { kind: 'hollowHouse', x: -47, z: 1008, w: 7, d: 6, rot: 0.37 },
    { kind: 'hollowMarket', x: -54, z: 1010, w: 8, d: 6, rot: 0.72 },
  ],
  greatTrees: [{ x: -40, z: 1026, r: 5.5 }],
  wells: [{ x: -40, z: 1035, r: 1.5 }],
  stalls: [
    { x: -47, z: 1032, rot: -0.87, r: 1.7 },
    { x: -33, z: 1032, rot: 0.87, r: 1.7 },
  ],
  crates: [[-49, 1030], [-31, 1030]],
  campfires: [[-40, 1008], [-70, 1005], [32, 958]],
  tents: [
    { x: 27, z: 953, rot: 0.6, scale: 1 },
    { x: 35, z: 952, rot: -0.9, scale: 0.9 },
    { x: 31, z: 962, rot: 2.4, scale: 1.05 },
  ],
  fences: [
    { x1: -35, z1: 1052, x2: -30, z2: 1050 },
    { x1: -30, z1: 1050, x2: -26, z2: 1047 },
  ],
  graveyards: points([-60, 1004]),
  mines: [
    { x: -140, z: 847, rot: Math.PI }, // on the side of the peaks
    { x: -140, z: 948, rot: 0 }, // Duskfall Cave
  ],
  ruinRings: [
    { x: 125, z: 1085, ringR: 9, columns: 7 }, // the Sunken Court
    { x: 138, z: 1072, ringR: 6, columns: 5 },
    { x: 112, z: 1098, ringR: 5, columns: 4 }, // round the three monuments
    { x: -118, z: 988, ringR: 4, columns: 3 },
    { x: 160, z: 1230, ringR: 4, columns: 3 },
  ],
  decorProps: [...pixieVillage, ...shallows, ...heartCrystal, ...stagShrine, ...veiledHollowScenery],
};
