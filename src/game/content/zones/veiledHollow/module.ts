import type { ContentModule } from '../contentModule';
import { veiledHollowCamps } from './mobs';
import { veiledHollowNpcs } from './npcs';
import { veiledHollowGroundObjects } from './objects';
import { veiledHollowPlaces } from './places';
import { veiledHollowTownProps } from './props';
import { veiledHollowRoads, veiledHollowZone } from './zone';

export const veiledHollowModule: ContentModule = {
  zone: veiledHollowZone,
  roads: veiledHollowRoads,
  camps: veiledHollowCamps,
  npcs: veiledHollowNpcs,
  groundObjects: veiledHollowGroundObjects,
  props: veiledHollowTownProps,
  places: veiledHollowPlaces,
};
