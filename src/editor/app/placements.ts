// Placing models, and moving, turning and removing them.

import type { Point } from '../../game/content/shared/geometry';
import { clamp } from '../../game/content/shared/numbers';
import { hasOwnBody, placementReach } from '../../game/content/towns/placements';
import type { Placement } from '../../game/content/zones/assembly';
import { countNotches } from '../../game/input/wheelSteps';
import { translate } from '../../game/language/translate';
import { maxCollideRadius, maxPlacements, minCollideRadius, placeScales } from '../document/mapDocument';
import { withinMap } from '../document/normalizeMapDocument';
import type { PlacementPatch } from '../panels/inspector';
import type { EditorApp } from './editorApp';
import { removeRun } from './terrainTools';

const NUDGE = { small: 0.5, large: 4 }; // yards
const BESIDE = 2.5;
const WHEEL = { turn: Math.PI / 24, grow: 1.05, settleMs: 400 };
const notchOf = countNotches();

/** As many as there is still room for. */
export function capAppend<Item>(items: readonly Item[], count: number, cap: number) {
  const accepted = items.slice(0, Math.max(0, cap - count));
  return { accepted, truncated: accepted.length < items.length };
}

/** After some have come or gone. A selection is a place in the list, and another may stand there now. */
export function placementsRebuilt(app: EditorApp): void {
  setSelectedPlacement(app, null);
  app.viewport3d?.rebuildPlacements();
}

export function appendPlacements(app: EditorApp, items: readonly Placement[], label: string): number {
  settleWheel(app);
  const { placements } = app.map;
  const start = placements.length;
  const { accepted, truncated } = capAppend(items, start, maxPlacements);
  if (truncated) app.toasts.error(translate('editor.status.placementCapReached', { max: maxPlacements }));
  if (accepted.length === 0) return 0;
  const append = (): void => {
    placements.push(...accepted);
    placementsRebuilt(app);
  };
  append();
  app.pushUndo({
    label,
    undo() {
      removeRun(placements, accepted, start);
      placementsRebuilt(app);
    },
    redo: append,
  });
  return accepted.length;
}

/** What has a body of its own blocks the way; of the rest each follows the last one. */
export function choosePlaceAsset(app: EditorApp, assetId: string, label: string): void {
  app.placeAssetId = assetId;
  app.placeAssetLabel = label;
  setPlaceCollide(app, hasOwnBody(assetId) || app.otherThingsCollide);
}

export function setPlaceCollide(app: EditorApp, collides: boolean): void {
  app.placeCollide = collides;
  if (!hasOwnBody(app.placeAssetId ?? '')) app.otherThingsCollide = collides;
  syncFootprintOverlay(app);
}

export function placeAt(app: EditorApp, { x, z }: Point): void {
  const { placeAssetId: assetId, placeScale: scale, placeCollide: collide, placeRandomRot } = app;
  if (!assetId) {
    app.toasts.info(translate('editor.place.none'));
    return;
  }
  const rotY = placeRandomRot ? Math.random() * 2 * Math.PI : 0;
  appendPlacements(app, [{ assetId, x, z, rotY, scale, collide }], 'place-asset');
}

export function removePlacementAt(app: EditorApp, index: number): void {
  settleWheel(app);
  const { placements } = app.map;
  const placement = placements[index];
  if (!placement) return;
  const remove = (): void => {
    placements.splice(index, 1);
    placementsRebuilt(app);
  };
  remove();
  app.pushUndo({
    label: 'remove-placement',
    undo() {
      placements.splice(index, 0, placement);
      placementsRebuilt(app);
    },
    redo: remove,
  });
  app.inspector.refresh();
}

export function setSelectedPlacement(app: EditorApp, index: number | null): void {
  app.selectedPlacement = index;
  app.placementDragBase = null;
  syncFootprintOverlay(app);
  app.canvasDirty = true;
}

/** By the author: the panel follows. */
export function selectPlacement(app: EditorApp, index: number | null): void {
  settleWheel(app);
  setSelectedPlacement(app, index);
  if (index !== null) app.selectedKey = null;
  app.inspector.refresh();
}

/** The selected thing's ring, and the room of all when it is asked for, or while solid things are placed. */
export function syncFootprintOverlay(app: EditorApp): void {
  app.viewport3d?.setSelected(app.selectedPlacement);
  app.viewport3d?.setFootprints(app.footprintsOn || (app.tool === 'place' && app.placeCollide));
}

function apply(placement: Placement, patch: PlacementPatch): void {
  const { collideRadius, ...rest } = patch;
  Object.assign(placement, rest);
  placement.x = withinMap(placement.x);
  placement.z = withinMap(placement.z);
  if (collideRadius === null) delete placement.collideRadius;
  else if (collideRadius !== undefined)
    placement.collideRadius = clamp(collideRadius, minCollideRadius, maxCollideRadius);
}

function tellMoved(app: EditorApp, index: number): void {
  app.viewport3d?.placementUpdated(index);
  app.canvasDirty = true;
}

export function restorePlacementSnapshot(app: EditorApp, index: number, values: Placement): void {
  const placement = app.map.placements[index];
  if (!placement) return;
  delete placement.collideRadius;
  Object.assign(placement, values);
  tellMoved(app, index);
}

const same = (a: Placement, b: Placement): boolean =>
  (['x', 'z', 'rotY', 'scale', 'collide', 'collideRadius'] as const).every((field) => a[field] === b[field]);

/** Without `commit` the change is only shown; all up to the next one with it are one step of the history. */
export function updateSelectedPlacement(app: EditorApp, patch: PlacementPatch, commit: boolean): void {
  const index = app.selectedPlacement;
  const placement = index === null ? undefined : app.map.placements[index];
  if (index === null || !placement) return;
  if (app.placementDragBase?.index !== index) app.placementDragBase = { index, prev: { ...placement } };
  const { prev } = app.placementDragBase;
  apply(placement, patch);
  tellMoved(app, index);
  if (!commit) return;
  app.placementDragBase = null;
  if (same(placement, prev)) return;
  const next = { ...placement };
  app.pushUndo({
    label: 'edit-placement',
    undo: () => restorePlacementSnapshot(app, index, prev),
    redo: () => restorePlacementSnapshot(app, index, next),
  });
}

export function duplicateSelectedPlacement(app: EditorApp): void {
  const placement = app.map.placements[app.selectedPlacement ?? -1];
  if (!placement) return;
  const copy = { ...placement, x: placement.x + Math.max(BESIDE, 2 * placementReach(placement, app.map.meta.seed)) };
  if (appendPlacements(app, [copy], 'duplicate-placement')) selectPlacement(app, app.map.placements.length - 1);
}

const pushes: Record<string, Point> = {
  ArrowUp: { x: 0, z: -1 },
  ArrowDown: { x: 0, z: 1 },
  ArrowLeft: { x: -1, z: 0 },
  ArrowRight: { x: 1, z: 0 },
};
export const isArrow = (key: string): boolean => Object.hasOwn(pushes, key);

export function nudgeSelected(app: EditorApp, arrow: string, isLarge: boolean): void {
  const placement = app.map.placements[app.selectedPlacement ?? -1];
  const push = pushes[arrow];
  if (!placement || !push) return;
  const step = isLarge ? NUDGE.large : NUDGE.small;
  updateSelectedPlacement(app, { x: placement.x + push.x * step, z: placement.z + push.z * step }, true);
  app.inspector.refresh();
}

export function beginPlacementDrag(app: EditorApp, index: number): boolean {
  const placement = app.map.placements[index];
  if (!placement) return false;
  selectPlacement(app, index);
  app.placementDragBase = { index, prev: { ...placement } };
  return true;
}

export function endPlacementDrag(app: EditorApp): void {
  updateSelectedPlacement(app, {}, true);
  app.inspector.refresh();
}

let settling: ReturnType<typeof setTimeout> | undefined;

/** Whether the author's next command may be carried out. In the middle of a gesture it may not. */
export function isFree(app: EditorApp): boolean {
  settleWheel(app);
  return !app.isBusy;
}

/** What the wheel has turned so far becomes a step of the history, before anything else is done. */
export function settleWheel(app: EditorApp): void {
  if (settling === undefined) return;
  clearTimeout(settling);
  settling = undefined;
  endPlacementDrag(app);
}

/** With Alt: a run of turns of the wheel is one step. Answers whether the wheel was used up. */
export function transformWheel(app: EditorApp, event: WheelEvent): boolean {
  const { altKey, shiftKey } = event;
  const placement = app.map.placements[app.selectedPlacement ?? -1];
  if (!altKey || !placement || app.tool !== 'select') return false;
  const way = -notchOf(event);
  if (way === 0) return true;
  const scale = clamp(placement.scale * WHEEL.grow ** -way, placeScales.min, placeScales.max);
  updateSelectedPlacement(app, shiftKey ? { scale } : { rotY: placement.rotY + way * WHEEL.turn }, false);
  clearTimeout(settling);
  settling = setTimeout(() => settleWheel(app), WHEEL.settleMs);
  return true;
}
