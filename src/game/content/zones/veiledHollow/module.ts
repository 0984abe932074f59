import type { ContentModule } from '../contentModule';
import { veiledHollowCamps, veiledHollowMobs } from './mobs';
import { veiledHollowNpcs } from './npcs';
import { veiledHollowGroundObjects } from './objects';
import { veiledHollowPlaces } from './places';
import { veiledHollowTownProps } from './props';
import { veiledHollowQuestOrder, veiledHollowQuests } from './quests';
import { veiledHollowRoads, veiledHollowZone } from './zone';

export const veiledHollowModule: ContentModule = {
  zone: veiledHollowZone,
  roads: veiledHollowRoads,
  mobs: veiledHollowMobs,
  camps: veiledHollowCamps,
  npcs: veiledHollowNpcs,
  quests: veiledHollowQuests,
  questOrder: veiledHollowQuestOrder,
  groundObjects: veiledHollowGroundObjects,
  props: veiledHollowTownProps,
  places: veiledHollowPlaces,
};
