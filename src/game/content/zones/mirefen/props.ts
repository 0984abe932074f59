import { fenbridgeTownLayout as town } from '../../towns/fenbridgeTownLayout';
import { buildingProp, stallProp, wallProps, wellProp } from '../../towns/layoutProps';
import type { TownProps } from '../assembly';
import { fenbridgeScenery } from './fenbridgeScenery';
import { mirefenScenery } from './scenery';

// The layout is frozen, and a map made from this world may move what stands in it.
const { docks, tents, marshReeds, crates, campfires, mudHuts, ruinRings } = town.preservedProps;
const copied = (pairs: [number, number][]) => pairs.map(([x, z]): [number, number] => [x, z]);

export const mirefenProps: TownProps = {
  buildings: town.buildings.map(buildingProp),
  wells: [wellProp(town.civic.cistern)],
  stalls: [stallProp(town.civic.provisionStall)],
  mines: [],
  docks: docks.map((dock) => ({ ...dock, hutLocal: { ...dock.hutLocal } })),
  tents: tents.map((tent) => ({ ...tent })),
  marshReeds: copied(marshReeds),
  crates: copied(crates),
  campfires: copied(campfires),
  mudHuts: copied(mudHuts),
  ruinRings: ruinRings.map((ring) => ({ ...ring })),
  fences: [],
  walls: wallProps(town.wall),
  graveyards: [{ ...town.services.graveyard.position }],
  decorProps: [...fenbridgeScenery, ...mirefenScenery],
};
