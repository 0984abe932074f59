import type { Point } from '../../game/content/shared/geometry';
import { distanceToSegment } from '../../game/content/shared/geometry';
import { editBounds } from '../model/stamps';
import type { EditorApp } from './editorApp';
import { removePlacementAt } from './placements';
import { removeBlockerAt } from './walls';

const STEP = 2; // yards between two of a drag
const BY_A_WALL = 3;

/** The index of the nearest within reach, or -1. */
function nearest<Item>(items: readonly Item[], distanceOf: (item: Item) => number, reach: number): number {
  let found = -1;
  let closest = reach;
  for (const [index, item] of items.entries()) {
    const distance = distanceOf(item);
    if (distance > closest || (distance === closest && found >= 0)) continue;
    closest = distance;
    found = index;
  }
  return found;
}

export const placementAt = (app: EditorApp, { x, z }: Point, reach: number): number =>
  nearest(app.map.placements, (placement) => Math.hypot(placement.x - x, placement.z - z), reach);

export const blockerAt = (app: EditorApp, { x, z }: Point): number =>
  nearest(
    app.map.blockers ?? [],
    ({ x1, z1, x2, z2 }) => distanceToSegment({ x: x1, z: z1 }, { x: x2, z: z2 }, x, z),
    BY_A_WALL,
  );

/** The latest whose ground it is: what was laid on top comes off first. */
export const terrainEditAt = (app: EditorApp, { x, z }: Point): number =>
  app.map.terrainEdits.findLastIndex((edit) => Math.hypot(edit.x - x, edit.z - z) <= edit.radius);

/** At most one thing a call. */
export function eraseAt(app: EditorApp, point: Point): void {
  const { eraseLast: last } = app;
  if (last && (last.x - point.x) ** 2 + (last.z - point.z) ** 2 < STEP ** 2) return;
  app.eraseLast = { x: point.x, z: point.z };
  const placement = placementAt(app, point, app.brushRadius);
  const wall = placement < 0 ? blockerAt(app, point) : -1;
  const stamp = placement < 0 && wall < 0 ? terrainEditAt(app, point) : -1;
  if (placement >= 0) removePlacementAt(app, placement);
  else if (wall >= 0) removeBlockerAt(app, wall);
  else if (stamp >= 0) eraseStamp(app, stamp);
}

function eraseStamp(app: EditorApp, index: number): void {
  const edit = app.map.terrainEdits[index];
  const touched = editBounds(edit);
  const change = (act: () => void) => () => {
    act();
    app.terrainEditsMutated(touched);
    app.refreshTerrain(touched);
  };
  const remove = change(() => app.map.terrainEdits.splice(index, 1));
  remove();
  app.pushUndo({
    label: 'erase-stamp',
    undo: change(() => app.map.terrainEdits.splice(index, 0, edit)),
    redo: remove,
  });
}
