/*
 * Pairs the asset ids of the town's models with the functions that build them. Buildings and town
 * pieces take their size from the layout's own placements, so a change there reaches the row
 * without an edit here. The decor rows come from decorRows, which is handed the decor list and the
 * whole furniture module. A last map stamps wave 2 on the lot, replacing any wave that a row had
 * before.
 */
import { fenbridgeDecor } from '../../../../src/game/content/models/decor/fenbridge';
import {
  fenbridgeBuildingsById,
  fenbridgeTownLayout as layout,
} from '../../../../src/game/content/towns/fenbridgeTownLayout';
import type { Placement } from '../../../../src/game/content/towns/town';
import type { ArtRow } from '../../pipeline/artRow';
import { decorRows } from '../props/decorRows';
import { modelRow } from '../solid/modelRow';
import type { SolidModel } from '../solid/solidModel';
import * as furniture from './furniture';
import * as houses from './houses';

type Builder = (model: SolidModel) => void;

/** Built to the very box that the layout stretches it to. */
function townRow(
  { assetId, nativeDimensions: size }: Pick<Placement, 'assetId' | 'nativeDimensions'>,
  build: Builder,
): ArtRow {
  return modelRow(assetId, build, { size: [size.width, size.height, size.depth], town: true });
}

/**
 * Names come without the prefix: 'scout_lodge' looks up fenbridge_scout_lodge.
 */
const building = (name: string, build: Builder): ArtRow => ({
  ...townRow(fenbridgeBuildingsById[`fenbridge_${name}`], build),
  cost: 1,
});

const { civic, wall, repeated } = layout;
/**
 * The width of 11 matches palisadeWing, whose ropes run from x -5.5 to 5.5; change the two
 * together.
 */
const wing = { assetId: wall.assetId, nativeDimensions: { width: 11, height: wall.height, depth: wall.thickness } };

export const rows: ArtRow[] = [
  building('warden_gatehouse', houses.wardenGatehouse),
  building('crooked_reed_inn', houses.crookedReedInn),
  building('lantern_chapel', houses.lanternChapel),
  building('moonwort_apothecary', houses.moonwortApothecary),
  building('gilded_strongbox', houses.gildedStrongbox),
  building('hesk_tannery', houses.heskTannery),
  building('scout_lodge', houses.scoutLodge),
  townRow(civic.cistern, furniture.mirelightCistern),
  townRow(civic.provisionStall, furniture.provisionStall),
  townRow(civic.musterBoard, furniture.musterBoard),
  townRow(wing, furniture.palisadeWing),
  townRow(wall.gates[0].arch, furniture.gateArch),
  townRow(repeated.boardwalks[0], furniture.boardwalk),
  modelRow('/models/props/station_tannery.glb', furniture.tanneryStation),
  modelRow('/models/props/streetlamp_mirefen_witchflame.glb', furniture.witchflameLamp, { bodyName: 'post' }),
  ...decorRows(fenbridgeDecor, furniture),
].map((row) => ({ ...row, wave: 2 }));
