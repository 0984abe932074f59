import { eastbrookTownLayout as town } from '../../towns/eastbrookTownLayout';
import { buildingProp, fenceProp, placedProp, stallProp, wallProps, wellProp } from '../../towns/layoutProps';
import type { TownProps } from '../assembly';
import { eastbrookScenery, fieldFences } from './scenery';

export const eastbrookProps: TownProps = {
  buildings: [
    ...town.preservedBuildings.map((kept) => ({
      ...buildingProp(kept),
      landmark: kept.landmark,
      height: kept.aboveGradeHeight,
    })),
    ...town.buildings.map(buildingProp),
  ],
  wells: [wellProp(town.civic.wellBeacon)],
  stalls: town.market.stalls.map(stallProp),
  mines: [{ x: -88, z: -68, rot: 0.8 }],
  docks: [{ x: -64, z: 60, rot: -2.2, hutLocal: { x: 2.8, z: 2.4, hw: 1.7, hd: 1.5 } }],
  tents: [
    { x: 62, z: -61, rot: 0.4, scale: 1 },
    { x: 69, z: -69, rot: 2.1, scale: 1 },
    { x: 88, z: -86, rot: 1.2, scale: 1.3 },
    { x: 95, z: -94, rot: -0.6, scale: 1 },
  ],
  marshReeds: [],
  // biome-ignore format: a table
  crates: [[60, -63], [66, -67], [87, -88], [93, -90], [70, -72]],
  // biome-ignore format: a table
  campfires: [[65, -65], [90, -90], [-80, -60], [-61, 56]],
  // biome-ignore format: a table
  mudHuts: [[-73, 59], [-78, 54], [-69, 55]],
  ruinRings: [
    { x: 80, z: 78, ringR: 7, columns: 7 }, // the Fallen Chapel
    { x: -5, z: -60, ringR: 8, columns: 6 }, // Reliquary Hill
  ],
  fences: [...town.fences.map(fenceProp), ...fieldFences],
  benches: town.civic.benches.map(placedProp),
  walls: wallProps(town.wall),
  graveyards: [{ ...town.services.graveyard.position }, { x: 4, z: -56 }],
  delveMarkers: [{ x: -5, z: -52, delveId: 'collapsed_reliquary' }],
  decorProps: eastbrookScenery,
};
