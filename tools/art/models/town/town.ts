/*
 * Pairs each town model's asset path with the function that builds it and the size it has to fill.
 * Paths and sizes come from the town layout where it holds them; the remaining sizes are written
 * out in the list or taken from shared constants. Houses go through `building`, which looks them
 * up by id, while walls, fences and furniture go straight to `townRow`. The street lamp and the
 * craft stations call `modelRow` themselves and pass no size. The list is put together once, when
 * the module loads.
 */
import { GATE_POST, MAILBOX } from '../../../../src/game/content/models/sizes';
import {
  eastbrookBuildingsById,
  eastbrookTownLayout as layout,
} from '../../../../src/game/content/towns/eastbrookTownLayout';
import type { Dimensions } from '../../../../src/game/content/towns/town';
import type { ArtRow } from '../../pipeline/artRow';
import { modelRow } from '../solid/modelRow';
import type { SolidModel } from '../solid/solidModel';
import { grandArmoury } from './armoury';
import * as furniture from './furniture';
import * as houses from './houses';
import * as stations from './stations';

type Builder = (model: SolidModel) => void;

/** Built to the very box that the layout stretches it to. */
function townRow(path: string, build: Builder, { width, height, depth }: Dimensions, groundY = 0): ArtRow {
  return modelRow(path, build, { size: [width, height, depth], town: true, groundY });
}

function building(id: string, build: Builder, groundY = 0): ArtRow {
  // An id the layout does not know fails right here, since nothing can be taken out of undefined.
  // That stops the load of the whole module.
  const { assetId, nativeDimensions } = eastbrookBuildingsById[`eastbrook_${id}`];
  // `cost` comes after the spread, so it wins over a cost that the row might bring along.
  return { ...townRow(assetId, build, nativeDimensions, groundY), cost: 1 };
}

const { civic, market, services, wall, fences, preservedBuildings } = layout;

/**
 * Where the layout holds several of a kind, the first entry supplies the path, so the stalls,
 * fences, benches and preserved buildings must not be empty. Only the armoury passes a ground
 * height; the others keep 0.
 */
export const rows: ArtRow[] = [
  building('grand_armoury', grandArmoury, preservedBuildings[0].foundationDepth),
  building('bank', houses.bank),
  building('smithy', houses.smithy),
  building('inn', houses.inn),
  building('chapel', houses.chapel),
  building('weaving_workshop', houses.weavingWorkshop),
  building('toolworks', houses.toolworks),
  townRow(civic.wellBeacon.assetId, furniture.well, civic.wellBeacon.nativeDimensions),
  townRow(market.stalls[0].assetId, furniture.marketStall, market.stalls[0].nativeDimensions),
  townRow(wall.assetId, furniture.wallWing, { width: 6, height: wall.height, depth: wall.thickness }),
  townRow('/models/props/eastbrook_gate_post.glb', furniture.gatePost, GATE_POST),
  townRow(fences[0].assetId, furniture.fence, { width: 4, height: 0.9, depth: 0.28 }),
  townRow(civic.benches[0].assetId, furniture.bench, { width: 1.8, height: 0.9, depth: 0.6 }),
  townRow(services.mailbox.assetId, furniture.mailbox, MAILBOX),
  townRow(services.noticeboard.assetId, furniture.noticeboard, services.noticeboard.nativeDimensions),
  townRow(services.bankerChest.assetId, furniture.bankerChest, { width: 2.18, height: 1.3, depth: 1.3 }),
  modelRow('/models/props/streetlamp_eastbrook_civic.glb', furniture.streetlamp, { bodyName: 'post' }),
  modelRow('/models/props/station_forge.glb', stations.forge),
  modelRow('/models/props/station_kitchens.glb', stations.kitchens),
  modelRow('/models/props/station_loom.glb', stations.loom),
  modelRow('/models/props/station_toolworks.glb', stations.workbench),
];
