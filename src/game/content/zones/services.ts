import type { Point } from '../shared/geometry';
import { isRecord } from '../shared/records';
import { eastbrookTownLayout } from '../towns/eastbrookTownLayout';
import { fenbridgeTownLayout } from '../towns/fenbridgeTownLayout';
import type { BoardPlacement } from '../towns/town';
import { zoneList } from './allZones';
import type { BoardSite, GraveyardSite, NoticeboardSite } from './assembly';

const eastbrook = eastbrookTownLayout.services;
const fenbridge = fenbridgeTownLayout.services;

/** From the hub's centre, so that a hub that moves takes its mailbox along. */
const mailboxOffsets: Record<string, [x: number, z: number]> = {
  thornpeak_heights: [6, -6],
  veiled_hollow: [-6, 6],
  drakelands: [-7, 5],
  frostveil: [6, -6],
  amberfall: [7, -5],
  willowfen: [7, -5],
  nightbloom: [-4.5, 8],
  wraithwood: [-4.5, 8],
  palmreach: [5.5, -2.5],
  evergarden: [7, -5],
  galecrest: [6, -5],
  farshore_isle: [7, -5],
};
const townMailboxes: Record<string, Point> = {
  eastbrook_vale: eastbrook.mailbox.position,
  mirefen_marsh: fenbridge.mailbox.position,
};

/** One for each zone, in the order of the zones. */
export const mailboxes: Point[] = zoneList.map(({ id, hub }) => {
  if (townMailboxes[id]) return { ...townMailboxes[id] };
  const [x, z] = mailboxOffsets[id];
  return { x: hub.x + x, z: hub.z + z };
});

function boardSite({
  id,
  assetId,
  position,
  rotation,
  nativeDimensions,
  frontStandingPoint,
}: BoardPlacement): BoardSite {
  return { id, assetId, ...position, rotation, ...nativeDimensions, frontStandingPoint: { ...frontStandingPoint } };
}

const FIRST_FIXED_ENTITY_ID = 2_000_000_001;
const isText = (value: unknown) => typeof value === 'string' && value !== '';
const is = (wanted: unknown) => (value: unknown) => value === wanted;

const noticeboardRules: Record<string, (value: unknown) => boolean> = {
  templateId: is('noticeboard_eastbrook'),
  assetId: is('/models/props/eastbrook_noticeboard.glb'),
  width: is(2.4),
  depth: is(0.6),
  height: is(2.6),
  interactionRadius: is(4),
  id: isText,
  entityId: (value) => Number.isSafeInteger(value) && (value as number) >= FIRST_FIXED_ENTITY_ID,
  name: isText,
  x: Number.isFinite,
  z: Number.isFinite,
  rotation: Number.isFinite,
  frontStandingPoint: isRecord,
};

/** Model, collider and reach of the board are built to these numbers, so a record that differs is refused. */
export function assertNoticeboardDefinition(definition: unknown): asserts definition is NoticeboardSite {
  const invalid = (field: string) => new Error(`Invalid canonical Eastbrook noticeboard ${field}`);
  if (!isRecord(definition)) throw invalid('definition');
  for (const [field, holds] of Object.entries(noticeboardRules)) if (!holds(definition[field])) throw invalid(field);
  const front = definition.frontStandingPoint as Partial<Point>;
  if (!Number.isFinite(front.x)) throw invalid('frontStandingPoint.x');
  if (!Number.isFinite(front.z)) throw invalid('frontStandingPoint.z');
}

const { entityId, templateId, name, interactionRadius } = eastbrook.noticeboard;
export const noticeboards: readonly NoticeboardSite[] = Object.freeze([
  { ...boardSite(eastbrook.noticeboard), entityId, templateId, name, interactionRadius },
]);
noticeboards.forEach(assertNoticeboardDefinition);

export const musterBoards: readonly BoardSite[] = Object.freeze([boardSite(fenbridgeTownLayout.civic.musterBoard)]);

export const graveyards: GraveyardSite[] = [
  { id: 'gy_eastbrook', name: 'Eastbrook Rest', ...eastbrook.graveyard.position },
  { id: 'gy_vale_chapel', name: 'Vale Chapel Yard', x: 4, z: -56 },
  { id: 'gy_fenbridge', name: 'Fenbridge Barrow', ...fenbridge.graveyard.position },
  { id: 'gy_thornpeak', name: 'Thornpeak Cairns', x: 15, z: 645 },
  { id: 'gy_thornpeak_east', name: 'East Ridge Graves', x: 141, z: 712 },
  { id: 'gy_thornpeak_south', name: 'Sanctum Approach Graves', x: 138, z: 838 },
  { id: 'gy_thornpeak_west', name: 'West Spire Graves', x: -139, z: 787 },
  { id: 'gy_veiled_hollow', name: 'Eldergleam Rest', x: -60, z: 1004 },
  { id: 'gy_farshore', name: 'Gullhaven Rest', x: 290, z: 86 },
  { id: 'gy_willowfen', name: 'Willowfen Barrow', x: -344, z: 306 },
  { id: 'gy_galecrest', name: 'Galecrest Rest', x: 404, z: 344 },
  { id: 'gy_palmreach', name: 'Palmreach Rest', x: -318, z: 802 },
  { id: 'gy_evergarden', name: 'Evergarden Rest', x: 309, z: 793 },
  { id: 'gy_nightbloom', name: 'Nightbloom Rest', x: -388, z: 1402 },
  { id: 'gy_wraithwood', name: 'Wraithwood Graves', x: 378, z: 1412 },
  { id: 'gy_frostveil', name: 'Frostveil Barrow', x: -34, z: 1576 },
  { id: 'gy_drakelands', name: 'Drakelands Cairns', x: 422, z: 1885 },
  { id: 'gy_amberfall', name: 'Amberfall Rest', x: -336, z: 2050 },
];
