// The 3D view: how it starts, and what its pointer does.

import { translate } from '../../game/language/translate';
import { editorElement } from '../kit/elements';
import { editEnd, editMove, editStart, hover3d, toolWantsPointer } from './editing';
import type { EditorApp } from './editorApp';
import {
  beginPlacementDrag,
  endPlacementDrag,
  selectPlacement,
  syncFootprintOverlay,
  transformWheel,
  updateSelectedPlacement,
} from './placements';

export function show3dLoading(app: EditorApp): void {
  hide3dLoading(app);
  app.host3d.append(editorElement('div', 'ed-loading', translate('editor.loading')));
}

export function hide3dLoading(app: EditorApp): void {
  app.host3d.querySelector('.ed-loading')?.remove();
}

/** Once a page. Where it can't be had, the map from above is the whole editor. */
export async function boot3d(app: EditorApp): Promise<void> {
  if (app.viewport3d) return;
  show3dLoading(app);
  const { map } = app;
  let message = '3D viewport unavailable; using 2D';
  try {
    const { EditorViewport } = await import('../view3d/editorViewport');
    app.viewport3d = new EditorViewport(app.host3d, () => ({ map: app.map, world: app.activeWorld }), {
      toolActive: () => toolWantsPointer(app),
      onEditStart: (point) => editStart(app, point),
      onEditMove: (point) => editMove(app, point),
      onEditEnd: () => editEnd(app),
      onHover: (point) => hover3d(app, point),
      onTap: (x, y, point) => tap3d(app, x, y, point),
      placementDragEnabled: () => app.tool === 'select',
      onPlacementDragStart: (index) => beginPlacementDrag(app, index),
      onPlacementDragMove: ({ x, z }) => updateSelectedPlacement(app, { x, z }, false),
      onPlacementDragEnd: () => endPlacementDrag(app),
      onTransformWheel: (event) => transformWheel(app, event),
    });
    app.viewport3d.setVisible(app.viewMode === '3d');
    message = '3D viewport failed; falling back to 2D';
    await app.viewport3d.start();
    app.viewport3d.setQuestAnchors(app.questAnchors, app.selectedQuestAnchor);
    syncFootprintOverlay(app);
  } catch (error) {
    console.warn(message, error);
    goOnWithout3d(app);
  } finally {
    // Another map may be loading by now.
    if (app.map === map) hide3dLoading(app);
  }
}

export function goOnWithout3d(app: EditorApp): void {
  app.viewport3d?.dispose();
  app.viewport3d = null;
  app.viewMode = '2d';
  app.applyViewMode();
  app.topBar.setViewModeEnabled('3d', false);
  app.inspector.refresh();
  app.toasts.info(translate('editor.status.no3d'));
}

/** A click beside everything lets go of what was selected. */
function tap3d(app: EditorApp, x: number, y: number, point: { x: number; z: number } | null): void {
  if (app.tool !== 'select') return;
  const index = app.viewport3d?.pickPlacement(x, y) ?? null;
  selectPlacement(app, index);
  if (index === null && point) app.cursorWorld = point;
}
