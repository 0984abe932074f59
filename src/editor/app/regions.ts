// Copies of a piece of the map, and whole woods and hills at a stroke.

import type { Point } from '../../game/content/shared/geometry';
import { clamp } from '../../game/content/shared/numbers';
import { clearanceAt } from '../../game/content/terrain/forms/clearance';
import { terrainHeight } from '../../game/content/terrain/lattice';
import { currentWaterLevel } from '../../game/content/terrain/water';
import { touchesProp } from '../../game/content/towns/propColliders';
import type { TerrainEdit } from '../../game/content/zones/assembly';
import type { Bounds } from '../../game/content/zones/zoneDef';
import { translate } from '../../game/language/translate';
import { maxPlacements, maxTerrainEdits } from '../document/mapDocument';
import { generateHills, scatterPlacements } from '../model/generators';
import { EMPTY_BOUNDS, editBounds, unionBounds } from '../model/stamps';
import { assetCategories, uploadedAssets } from '../palette/assetCatalog';
import type { EditorApp } from './editorApp';
import { worldBounds } from './mapBounds';
import { appendPlacements, capAppend, placementsRebuilt, settleWheel } from './placements';
import { removeRun } from './terrainTools';

const CLICK = 1.5; // yards
const BESIDE = 4;
const DRY = 0.5;
const TRUNK = 1;
const HILLY = { least: 6, share: 6 };
const ROOM = { thing: 10, hill: 60 }; // yards of a row, for each

export function startRegion(app: EditorApp, { x, z }: Point): void {
  app.regionStart = { x, z };
  app.regionBox = { minX: x, maxX: x, minZ: z, maxZ: z };
}

export function dragRegion(app: EditorApp, { x, z }: Point): void {
  const start = app.regionStart;
  if (!start) return;
  app.regionBox = {
    minX: Math.min(start.x, x),
    maxX: Math.max(start.x, x),
    minZ: Math.min(start.z, z),
    maxZ: Math.max(start.z, z),
  };
  app.canvasDirty = true;
}

const middleOf = ({ minX, maxX, minZ, maxZ }: Bounds): Point => ({ x: (minX + maxX) / 2, z: (minZ + maxZ) / 2 });

export function endRegion(app: EditorApp): void {
  const box = app.regionBox;
  app.regionStart = null;
  app.canvasDirty = true;
  if (!box || !app.clipboard || box.maxX - box.minX >= CLICK || box.maxZ - box.minZ >= CLICK) return;
  app.regionBox = null;
  pasteAt(app, middleOf(box));
}

export function copyRegion(app: EditorApp): void {
  const { regionBox: box, map } = app;
  if (!box) {
    app.toasts.info(translate('editor.region.needBox'));
    return;
  }
  const centre = middleOf(box);
  const isInside = ({ x, z }: Point) => x >= box.minX && x <= box.maxX && z >= box.minZ && z <= box.maxZ;
  const inside = <Item extends Point>(items: readonly Item[]): Item[] =>
    items.filter(isInside).map((item) => ({ ...item, x: item.x - centre.x, z: item.z - centre.z }));
  app.clipboard = { placements: inside(map.placements), edits: inside(map.terrainEdits) };
  const { placements, edits } = app.clipboard;
  app.toasts.success(translate('editor.region.copied', { assets: placements.length, edits: edits.length }));
}

export function pasteBeside(app: EditorApp): void {
  const box = app.regionBox;
  if (!box) {
    app.toasts.info(translate('editor.region.needBox'));
    return;
  }
  const { x, z } = middleOf(box);
  pasteAt(app, { x: x + (box.maxX - box.minX) + BESIDE, z });
}

const boundsOf = (edits: readonly TerrainEdit[]): Bounds => edits.map(editBounds).reduce(unionBounds, EMPTY_BOUNDS);

export function pasteAt(app: EditorApp, at: Point): void {
  const { clipboard, map } = app;
  if (!clipboard) return;
  settleWheel(app);
  const moved = <Item extends Point>(items: readonly Item[]): Item[] =>
    items.map((item) => ({ ...item, x: item.x + at.x, z: item.z + at.z }));
  const things = capAppend(moved(clipboard.placements), map.placements.length, maxPlacements);
  const stamps = capAppend(moved(clipboard.edits), map.terrainEdits.length, maxTerrainEdits);
  if (things.truncated) app.toasts.error(translate('editor.status.placementCapReached', { max: maxPlacements }));
  if (stamps.truncated) app.toasts.error(translate('editor.status.terrainCapReached', { max: maxTerrainEdits }));
  const { accepted: placements } = things;
  const { accepted: edits } = stamps;
  if (placements.length + edits.length === 0) return;
  const touched = boundsOf(edits);
  const [firstThing, firstStamp] = [map.placements.length, map.terrainEdits.length];
  const change = (act: () => void) => () => {
    act();
    if (edits.length > 0) {
      app.terrainEditsMutated(touched);
      app.refreshTerrain(touched);
    }
    placementsRebuilt(app);
  };
  const paste = change(() => {
    map.placements.push(...placements);
    map.terrainEdits.push(...edits);
  });
  paste();
  app.pushUndo({
    label: 'paste-region',
    undo: change(() => {
      removeRun(map.placements, placements, firstThing);
      removeRun(map.terrainEdits, edits, firstStamp);
    }),
    redo: paste,
  });
  app.toasts.success(translate('editor.region.pasted', { count: placements.length + edits.length }));
}

/** Water, roads, towns and camps stay as they are. A thing may stand right beside them, where a hill would bury them. */
export function avoidPredicate(app: EditorApp, sown: 'things' | 'hills'): (x: number, z: number) => boolean {
  const { seed } = app.map.meta;
  const isTaken = (x: number, z: number): boolean => {
    const clearance = clearanceAt(x, z);
    return sown === 'hills' ? clearance < 1 : clearance === 0 || touchesProp(seed, x, z, TRUNK);
  };
  return (x, z) => isTaken(x, z) || terrainHeight(x, z, seed) < currentWaterLevel() + DRY;
}

const seedFrom = (app: EditorApp, count: number, factor: number): number =>
  (app.map.meta.seed ^ Math.imul(count, factor)) >>> 0;

/** A square before the author's eyes with room for so many, inside the land where it fits. */
function boundsInView(app: EditorApp, count: number, room: number): Bounds {
  const { viewMode, viewport3d, cam } = app;
  const { x, z } = viewMode === '3d' && viewport3d ? viewport3d.cam.target : cam.center;
  const half = (room * Math.sqrt(count)) / 2;
  const inside = (at: number, from: number, to: number) =>
    to - from < 2 * half ? (from + to) / 2 : clamp(at, from + half, to - half);
  const land = worldBounds(app.content);
  const middle = { x: inside(x, land.minX, land.maxX), z: inside(z, land.minZ, land.maxZ) };
  return { minX: middle.x - half, maxX: middle.x + half, minZ: middle.z - half, maxZ: middle.z + half };
}

/** Everything of the chosen thing's category is strewn, mixed. An uploaded model has none, and is strewn alone. */
export function scatterKind({ palette, placeAssetId }: EditorApp): { assetIds: string[]; category: string } {
  const chosen = palette.selectedAssetId ?? '';
  if (uploadedAssets().has(chosen)) return { assetIds: placeAssetId ? [placeAssetId] : [], category: '' };
  const category = assetCategories.find((each) => chosen.startsWith(`${each}/`)) ?? 'foliage';
  return { assetIds: palette.idsIn(category), category: translate(`editor.palette.${category}`) };
}

export function runScatter(app: EditorApp): void {
  const { map, scatterCount: count } = app;
  const { assetIds, category } = scatterKind(app);
  const sown = scatterPlacements({
    assetIds,
    count,
    bounds: boundsInView(app, count, ROOM.thing),
    minScale: 0.7,
    maxScale: 1.6,
    seed: seedFrom(app, map.placements.length, 2654435761),
    avoid: avoidPredicate(app, 'things'),
  });
  if (sown.length === 0) {
    app.toasts.info(translate('editor.procgen.noAssets'));
    return;
  }
  const added = appendPlacements(app, sown, 'procgen-scatter');
  if (added === 0) return;
  app.toasts.success(translate('editor.procgen.scattered', { count: added, category }));
}

export function runHills(app: EditorApp): void {
  const { map } = app;
  const start = map.terrainEdits.length;
  const count = Math.max(HILLY.least, Math.round(app.scatterCount / HILLY.share));
  const hills = generateHills({
    minRadius: 14,
    maxRadius: 40,
    minHeight: 4,
    maxHeight: 16,
    bounds: boundsInView(app, count, ROOM.hill),
    count,
    seed: seedFrom(app, start, 40503),
    avoid: avoidPredicate(app, 'hills'),
  });
  if (hills.length === 0) {
    app.toasts.info(translate('editor.procgen.noHills'));
    return;
  }
  const { accepted, truncated } = capAppend(hills, start, maxTerrainEdits);
  if (truncated) app.toasts.error(translate('editor.status.terrainCapReached', { max: maxTerrainEdits }));
  if (accepted.length === 0) return;
  const touched = boundsOf(accepted);
  const change = (act: () => void) => () => {
    act();
    app.terrainEditsMutated(touched);
    app.refreshTerrain(touched);
  };
  const raise = change(() => map.terrainEdits.push(...accepted));
  raise();
  app.pushUndo({
    label: 'procgen-hills',
    undo: change(() => removeRun(map.terrainEdits, accepted, start)),
    redo: raise,
  });
  app.toasts.success(translate('editor.procgen.hillsAdded', { count: accepted.length }));
}
