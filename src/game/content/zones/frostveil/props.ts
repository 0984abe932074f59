import { emptyTownProps, type TownProps } from '../assembly';
import { builtWith } from '../placing';
import { icemantleBuildings, icemantleScenery, winterVillage } from './icemantle';
import { frostveilScenery } from './scenery';

// biome-ignore format: a table
export const frostveilTownProps: TownProps = builtWith(winterVillage, {
  ...emptyTownProps(),
  buildings: icemantleBuildings,
  wells: [{ x: -30, z: 1562, r: 1.5 }],
  stalls: [
    { x: -24, z: 1556, rot: 0.6, r: 1.6 },
    { x: -36, z: 1566, rot: -1.2, r: 1.6 },
    { x: -34, z: 1554, rot: 2.1, r: 1.6 },
    { x: -25, z: 1568, rot: -0.4, r: 1.6 },
  ],
  crates: [[-27, 1558], [-33, 1565], [-23, 1562], [-38, 1558]],
  fences: [
    { x1: -46, z1: 1546, x2: -38, z2: 1542 },
    { x1: -16, z1: 1558, x2: -14, z2: 1566 },
    { x1: -44, z1: 1578, x2: -41, z2: 1578.75 },
  ],
  tents: [
    { x: -12, z: 1500, rot: 0.4, scale: 1 }, // the Snowline
    { x: 34, z: 1746, rot: -1.8, scale: 1 }, // the Aurora Steps
    { x: -80, z: 1742, rot: 2.4, scale: 1 }, // the Shiverfen
  ],
  campfires: [[-30, 1560], [-28, 1564], [-11, 1498], [31, 1743], [-83, 1746]],
  decorProps: [...icemantleScenery, ...frostveilScenery],
});
