import { emptyTownProps, type TownProps } from '../assembly';
import { builtWith } from '../placing';
import { lanternmerePlots, lanternmereScenery, lanternVillage, maple } from './lanternmere';
import { amberfallScenery } from './scenery';

// biome-ignore format: a table
export const amberfallTownProps: TownProps = builtWith(lanternVillage, {
  ...emptyTownProps(),
  buildings: lanternmerePlots,
  wells: [{ ...maple, r: 1.5 }],
  stalls: [
    { x: -354, z: 2068, rot: 0.4, r: 1.6 },
    { x: -366, z: 2080, rot: -1.4, r: 1.6 },
  ],
  fences: [
    { x1: -378, z1: 2058, x2: -372.5, z2: 2055.8 },
    { x1: -352, z1: 2088, x2: -349, z2: 2088.6 },
    { x1: -343.5, z1: 2089.7, x2: -342, z2: 2090 },
  ],
  ruinRings: [
    { x: -338, z: 1852, ringR: 7, columns: 6 }, // the Goldmelt
    { x: -364, z: 1838, ringR: 5, columns: 5 },
    { x: -350, z: 1872, ringR: 4, columns: 4 },
  ],
  campfires: [[-360, 2068], [-352, 1845], [-338, 1852], [-364, 1838]],
  decorProps: [...lanternmereScenery, ...amberfallScenery],
});
