// The map from above: drawn when something has changed, and worked on with the same tools.

import type { Point } from '../../game/content/shared/geometry';
import { worldLayoutMutated } from '../../game/content/terrain/lattice';
import { type Bounds, zoneMaxX, zoneMinX } from '../../game/content/zones/zoneDef';
import { pinchesPage } from '../../game/input/wheelSteps';
import type { MapMarker } from '../model/markers';
import { drawEditorOverview } from '../overview/drawEditorOverview';
import type { ScreenPoint, ScreenSize } from '../overview/overviewTransform';
import { isDragTool } from '../tools';
import { editEnd, editMove, editStart, toolFollowsPointer, toolWantsPointer } from './editing';
import type { EditorApp } from './editorApp';
import { placementAt } from './erasing';
import { worldBounds } from './mapBounds';
import { selectPlacement } from './placements';

const PICK = 12; // pixels
const WHEEL = -0.0015;

export const vp = ({ canvas, density }: EditorApp): ScreenSize => ({
  width: canvas.width / density,
  height: canvas.height / density,
});
export const visibleEntities = (app: EditorApp): MapMarker[] =>
  app.entities.filter(({ kind }) => app.visible.has(kind));

export function resize(app: EditorApp): void {
  const { clientWidth, clientHeight } = app.host2d;
  if (clientWidth === 0) return;
  app.density = devicePixelRatio;
  app.canvas.width = Math.round(clientWidth * app.density);
  app.canvas.height = Math.round(clientHeight * app.density);
  app.canvasDirty = true;
}

/** Hidden, the canvas has no size of its own yet. */
function frame(app: EditorApp, bounds: Bounds): void {
  const { minX, maxX, minZ, maxZ } = bounds;
  app.cam.frame({ x: minX, z: minZ }, { x: maxX, z: maxZ }, vp(app));
  app.framedWhileHidden = app.host2d.hidden ? bounds : null;
  app.canvasDirty = true;
}

export const frameAll = (app: EditorApp): void => frame(app, worldBounds(app.content));

export function showOverview(app: EditorApp): void {
  resize(app);
  if (app.framedWhileHidden) frame(app, app.framedWhileHidden);
}

export function frameZone(app: EditorApp, id: string): void {
  const zone = app.content.zones.find((other) => other.id === id);
  if (!zone) return;
  frame(app, { minX: zoneMinX(zone), maxX: zoneMaxX(zone), minZ: zone.zMin, maxZ: zone.zMax });
  app.viewport3d?.focusAt(zone.hub);
}

/** For as long as the page lives. */
export function tick2d(app: EditorApp): void {
  requestAnimationFrame(() => tick2d(app));
  paint(app);
}

function paint(app: EditorApp): void {
  if (!app.canvasDirty || app.viewMode !== '2d') return;
  app.canvasDirty = false;
  const { map, tool, cursorWorld, brushRadius, density } = app;
  app.ctx.setTransform(density, 0, 0, density, 0, 0);
  drawEditorOverview(app.ctx, app.cam, vp(app), {
    entities: visibleEntities(app),
    roads: map.content.roads ?? [],
    selectedKey: app.selectedKey,
    hoverKey: app.hoverKey,
    terrainEdits: map.terrainEdits,
    placements: map.placements,
    biomePaint: map.biomePaint ?? null,
    blockers: app.blockersVisible2d ? (map.blockers ?? []) : [],
    blockerPreview: app.blockerPreview,
    region: tool === 'region' ? app.regionBox : null,
    spawn: map.playerStart ?? null,
    questAnchors: app.questAnchors,
    selectedQuestAnchor: app.selectedQuestAnchor,
    brush: cursorWorld && isDragTool(tool) ? { ...cursorWorld, radius: brushRadius, raise: tool !== 'lower' } : null,
  });
}

export function pointerAt({ canvas }: EditorApp, { clientX, clientY }: MouseEvent): ScreenPoint {
  const { left, top } = canvas.getBoundingClientRect();
  return { sx: clientX - left, sy: clientY - top };
}

/** The nearest marker under the pointer; a lake or a town counts by its middle. */
export function pickEntity(app: EditorApp, { sx, sy }: ScreenPoint): MapMarker | null {
  let found: MapMarker | null = null;
  let closest = PICK;
  for (const marker of visibleEntities(app)) {
    const at = app.cam.worldToScreen(marker.point, vp(app));
    const distance = Math.hypot(at.sx - sx, at.sy - sy);
    if (distance > closest) continue;
    closest = distance;
    found = marker;
  }
  return found;
}

export function pushMarkerUndo(app: EditorApp, key: string, from: Point, to: Point): void {
  const set = (point: Point) => () => {
    const marker = app.entities.find((entity) => entity.key === key);
    if (!marker) return;
    Object.assign(marker.point, { x: point.x, z: point.z });
    markerMoved(app);
  };
  app.pushUndo({ label: 'move-marker', undo: set(from), redo: set(to) });
}

/** The tools know of it at once, and the 3D view as soon as it is shown. */
export function markerMoved(app: EditorApp): void {
  worldLayoutMutated();
  if (app.viewMode === '3d') app.viewport3d?.contentMoved();
  else app.markerMovedWhile2d = true;
  app.canvasDirty = true;
}

type Gesture = 'none' | 'pan' | 'edit' | 'marker';

export function attach2dEvents(app: EditorApp): void {
  const { host2d, canvas, cam } = app;
  let gesture: Gesture = 'none';
  let last = { sx: 0, sy: 0 };
  let grab = { x: 0, z: 0 };
  let drag: { marker: MapMarker; x: number; z: number } | null = null;
  const worldAt = (at: ScreenPoint): Point => cam.screenToWorld(at, vp(app));

  /** What lies under the pointer is taken, or the map is. */
  const take = (at: ScreenPoint, point: Point): Gesture => {
    const marker = pickEntity(app, at);
    if (marker) {
      selectPlacement(app, null);
      app.selectedKey = marker.key;
      app.pointerEditActive = true;
      drag = { marker, x: marker.point.x, z: marker.point.z };
      grab = { x: point.x - marker.point.x, z: point.z - marker.point.z };
      app.inspector.refresh();
      return 'marker';
    }
    const index = placementAt(app, point, PICK / cam.pxPerYard);
    app.selectedKey = null;
    selectPlacement(app, index >= 0 ? index : null);
    return index >= 0 ? 'none' : 'pan';
  };

  canvas.addEventListener('pointerdown', (event) => {
    const at = pointerAt(app, event);
    const point = worldAt(at);
    last = at;
    if (gesture !== 'none') return;
    if (event.button !== 0) gesture = 'pan';
    else if (toolFollowsPointer(app)) {
      gesture = 'edit';
      editStart(app, point);
    } else if (toolWantsPointer(app)) {
      editStart(app, point);
      editEnd(app);
      return;
    } else gesture = take(at, point);
    canvas.setPointerCapture(event.pointerId);
    app.canvasDirty = true;
  });

  canvas.addEventListener('pointermove', (event) => {
    const at = pointerAt(app, event);
    const point = worldAt(at);
    app.cursorWorld = point;
    if (gesture === 'edit') editMove(app, point);
    else if (gesture === 'pan') cam.panByPixels(at.sx - last.sx, at.sy - last.sy);
    else if (gesture === 'marker' && drag) {
      Object.assign(drag.marker.point, { x: point.x - grab.x, z: point.z - grab.z });
    } else if (app.tool === 'select') {
      const hovered = pickEntity(app, at)?.key ?? null;
      canvas.style.cursor = hovered ? 'grab' : 'default';
      if (hovered === app.hoverKey) return;
      app.hoverKey = hovered;
    }
    last = at;
    app.canvasDirty = true;
  });

  const release = (event: PointerEvent): void => {
    const ended = gesture;
    gesture = 'none';
    if (ended === 'edit') editEnd(app);
    if (ended === 'marker' && drag) {
      app.pointerEditActive = false;
      const { marker, x, z } = drag;
      const to = { x: marker.point.x, z: marker.point.z };
      if (to.x !== x || to.z !== z) {
        markerMoved(app);
        pushMarkerUndo(app, marker.key, { x, z }, to);
      }
      app.inspector.refresh();
    }
    drag = null;
    if (canvas.hasPointerCapture(event.pointerId)) canvas.releasePointerCapture(event.pointerId);
    app.canvasDirty = true;
  };
  canvas.addEventListener('pointerup', release);
  canvas.addEventListener('pointercancel', release);
  canvas.addEventListener('pointerleave', () => {
    app.cursorWorld = null;
    app.canvasDirty = true;
  });
  host2d.addEventListener('contextmenu', (event) => event.preventDefault());
  host2d.addEventListener(
    'wheel',
    (event) => {
      if (pinchesPage(event)) return;
      event.preventDefault();
      cam.zoomAt(pointerAt(app, event), Math.exp(WHEEL * event.deltaY), vp(app));
      app.canvasDirty = true;
    },
    { passive: false },
  );
  // A panel beside the map takes room from it as a smaller window does. What has a new size is empty, so it is drawn at once.
  new ResizeObserver(() => {
    resize(app);
    paint(app);
  }).observe(host2d);
}
