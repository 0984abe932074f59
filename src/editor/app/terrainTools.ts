// Sculpting, painting and the water's level.

import type { Point } from '../../game/content/shared/geometry';
import { terrainBounds } from '../../game/content/terrain/chunk';
import { terrainEditsMutated as forgetHeights } from '../../game/content/terrain/lattice';
import { WATER_LEVEL } from '../../game/content/terrain/water';
import type { TerrainEdit } from '../../game/content/zones/assembly';
import { translate } from '../../game/language/translate';
import { type BiomePaintGrid, maxPaintCells, maxTerrainEdits, UNPAINTED } from '../document/mapDocument';
import {
  EMPTY_BOUNDS,
  editBounds,
  flattenStamp,
  isEmpty,
  smoothStamp,
  squareAround,
  unionBounds,
} from '../model/stamps';
import type { EditorApp } from './editorApp';
import { worldBounds } from './mapBounds';

// Strokes.

export function strokeBegin(app: EditorApp, point: Point): void {
  app.strokeStamps = [];
  app.strokeRegion = { ...EMPTY_BOUNDS };
  app.strokeStartIndex = app.map.terrainEdits.length;
  app.lastStamp = null;
  // What is levelled is as high as where one began.
  app.flattenTarget = app.heightAt(point);
  strokeStep(app, point);
}

function stampAt(app: EditorApp, { x, z }: Point): TerrainEdit {
  const { tool, brushRadius: radius, brushStrength: strength } = app;
  if (tool === 'flatten') return flattenStamp(x, z, radius, app.flattenTarget, app.flattenHardEdge);
  if (tool === 'smooth') return smoothStamp(x, z, radius, strength, (atX, atZ) => app.heightAt({ x: atX, z: atZ }));
  return { x, z, radius, delta: tool === 'lower' ? -strength : strength, falloff: 'smooth' };
}

export function strokeStep(app: EditorApp, point: Point): void {
  const { map, lastStamp, brushRadius, activeWorld } = app;
  if (lastStamp && (point.x - lastStamp.x) ** 2 + (point.z - lastStamp.z) ** 2 < (brushRadius / 2) ** 2) return;
  if (map.terrainEdits.length >= maxTerrainEdits) {
    warnTerrainCap(app);
    return;
  }
  const stamp = stampAt(app, point);
  map.terrainEdits.push(stamp);
  activeWorld.terrainEdits.push(stamp);
  app.strokeStamps.push(stamp);
  app.lastStamp = { x: point.x, z: point.z };
  const touched = editBounds(stamp);
  app.strokeRegion = unionBounds(app.strokeRegion, touched);
  // At once, or the ground would only rise at the release, and smoothing would read what it was before.
  forgetHeights(touched);
  app.viewport3d?.rebuildTerrainRegion(touched);
  app.canvasDirty = true;
}

/** Said once a stroke: it would otherwise be said at every step. */
export function warnTerrainCap(app: EditorApp): void {
  if (app.pointerEditActive && app.lastStamp === CAPPED) return;
  if (app.pointerEditActive) app.lastStamp = CAPPED;
  app.toasts.error(translate('editor.status.terrainCapReached', { max: maxTerrainEdits }));
}
const CAPPED: Point = { x: Infinity, z: Infinity };

export function strokeCommit(app: EditorApp): void {
  const { strokeStamps: stamps, strokeStartIndex: start, strokeRegion: region } = app;
  app.strokeStamps = [];
  app.lastStamp = null;
  if (stamps.length === 0) return;
  app.viewport3d?.finishTerrainStroke(region);
  const change = (act: () => void) => () => {
    act();
    app.terrainEditsMutated(region);
    app.refreshTerrain(region);
  };
  app.pushUndo({
    label: 'sculpt-stroke',
    undo: change(() => removeRun(app.map.terrainEdits, stamps, start)),
    redo: change(() => app.map.terrainEdits.push(...stamps)),
  });
  app.inspector.refresh();
}

/** The very entries, wherever they have come to stand. */
export function removeRun<Item>(list: Item[], run: readonly Item[], start: number): void {
  if (run.every((item, i) => list[start + i] === item)) {
    list.splice(start, run.length);
    return;
  }
  const gone = new Set(run);
  for (let i = list.length - 1; i >= 0; i--) if (gone.has(list[i])) list.splice(i, 1);
}

// Paint.

export function paintBegin(app: EditorApp, point: Point): void {
  app.paintChanges = new Map();
  app.paintCreatedGrid = false;
  app.strokeRegion = { ...EMPTY_BOUNDS };
  paintStep(app, point);
}

export function ensureBiomeGrid(app: EditorApp): BiomePaintGrid {
  const known = app.map.biomePaint;
  if (known) return known;
  const { minX, maxX, minZ, maxZ } = worldBounds(app.content);
  let cell = app.biomeCell;
  const across = (yards: number): number => Math.ceil(yards / cell) + 1;
  // Zones may lie far apart, and a larger grid than that isn't read back.
  while (across(maxX - minX) * across(maxZ - minZ) > maxPaintCells) cell += app.biomeCell;
  const cols = across(maxX - minX);
  const rows = across(maxZ - minZ);
  const ids = new Array<number>(cols * rows).fill(UNPAINTED);
  const grid = { cell, cols, rows, originX: minX, originZ: minZ, ids, affectsTerrain: false };
  app.setBiomeGrid(grid);
  app.paintCreatedGrid = true;
  return grid;
}

export function paintStep(app: EditorApp, { x, z }: Point): void {
  const { ids, cell, cols, rows, originX, originZ } = ensureBiomeGrid(app);
  const { brushRadius: r, paintBiome, paintChanges } = app;
  let hasChanged = false;
  const first = (at: number) => Math.max(0, Math.floor((at - r) / cell));
  const last = (at: number, count: number) => Math.min(count - 1, Math.floor((at + r) / cell));
  for (let row = first(z - originZ); row <= last(z - originZ, rows); row++) {
    for (let col = first(x - originX); col <= last(x - originX, cols); col++) {
      const dx = originX + (col + 0.5) * cell - x;
      const dz = originZ + (row + 0.5) * cell - z;
      const index = row * cols + col;
      if (dx * dx + dz * dz > r * r || ids[index] === paintBiome) continue;
      paintChanges.set(index, { prev: paintChanges.get(index)?.prev ?? ids[index], next: paintBiome });
      ids[index] = paintBiome;
      hasChanged = true;
    }
  }
  if (!hasChanged) return;
  // It fades over the width of a cell.
  const touched = squareAround(x, z, r + cell);
  app.strokeRegion = unionBounds(app.strokeRegion, touched);
  app.viewport3d?.rebuildTerrainRegion(touched);
  app.canvasDirty = true;
}

export function paintCommit(app: EditorApp): void {
  const { paintChanges: changes, paintCreatedGrid: wasCreated, strokeRegion: region } = app;
  const grid = app.map.biomePaint;
  app.paintChanges = new Map();
  app.paintCreatedGrid = false;
  if (!grid || (changes.size === 0 && !wasCreated)) return;
  const touched = isEmpty(region) ? undefined : region;
  if (touched) app.viewport3d?.finishTerrainStroke(touched);
  app.pushUndo({
    label: 'paint-stroke',
    undo() {
      if (wasCreated) app.setBiomeGrid(undefined);
      for (const [index, { prev }] of changes) grid.ids[index] = prev;
      app.refreshTerrain(touched);
    },
    redo() {
      if (wasCreated) app.setBiomeGrid(grid);
      for (const [index, { next }] of changes) grid.ids[index] = next;
      app.refreshTerrain(touched);
    },
  });
}

export async function confirmClearBiomePaint(app: EditorApp): Promise<void> {
  const title = translate('editor.confirm.clearPaintTitle');
  if (await app.ask({ title, body: translate('editor.confirm.clearPaintBody'), danger: true })) clearBiomePaint(app);
}

export function clearBiomePaint(app: EditorApp): void {
  const grid = app.map.biomePaint;
  if (!grid) return;
  const set = (paint: BiomePaintGrid | undefined) => () => {
    app.setBiomeGrid(paint);
    app.refreshTerrain();
  };
  set(undefined)();
  app.pushUndo({ label: 'clear-biome-paint', undo: set(grid), redo: set(undefined) });
}

// Water.

function showWater(app: EditorApp, level: number | undefined): void {
  app.activeWorld.waterLevel = level ?? app.worldTemplate.waterLevel;
  // Named as a region, the old land stays in sight until the new one is there.
  app.refreshTerrain(terrainBounds());
}

/** While the slider moves. The water lies at this level from the next frame on; its shores are drawn anew at the release. */
export function previewWater(app: EditorApp, level: number): void {
  app.activeWorld.waterLevel = level;
}

export function commitWater(app: EditorApp, level: number): void {
  const before = app.map.waterLevel;
  if (level === (before ?? WATER_LEVEL)) {
    // The land was drawn at this level, and still is.
    previewWater(app, level);
    return;
  }
  const set = (next: number | undefined) => () => {
    if (next === undefined) delete app.map.waterLevel;
    else app.map.waterLevel = next;
    showWater(app, next);
  };
  set(level)();
  app.pushUndo({ label: 'set-water', undo: set(before), redo: set(level) });
}
