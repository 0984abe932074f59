// Lines that stop people, and show only here.

import type { Point } from '../../game/content/shared/geometry';
import type { BlockerSegment } from '../../game/content/zones/assembly';
import { translate } from '../../game/language/translate';
import { maxBlockers } from '../document/mapDocument';
import { blockerSegment } from '../document/normalizeMapDocument';
import type { EditorApp } from './editorApp';

/** The map's own list, made when it is first needed. */
export function blockersRef(app: EditorApp): BlockerSegment[] {
  app.map.blockers ??= [];
  return app.map.blockers;
}

export function blockersMutated(app: EditorApp): void {
  const { map, activeWorld, worldTemplate } = app;
  // A map without walls has no list of them.
  if (map.blockers?.length === 0) delete map.blockers;
  activeWorld.blockers = [...worldTemplate.blockers, ...(map.blockers ?? [])];
  app.viewport3d?.rebuildBlockers();
  app.canvasDirty = true;
}

export function startBlocker(app: EditorApp, { x, z }: Point): void {
  app.blockerStart = { x, z };
  app.blockerPreview = null;
}

export function dragBlocker(app: EditorApp, { x, z }: Point): void {
  const start = app.blockerStart;
  if (!start) return;
  app.blockerPreview = blockerSegment(start.x, start.z, x, z);
  app.viewport3d?.setBlockerPreview(app.blockerPreview);
  app.canvasDirty = true;
}

export function clearBlockerDraft(app: EditorApp): void {
  app.blockerStart = app.blockerPreview = null;
  app.viewport3d?.setBlockerPreview(null);
  app.canvasDirty = true;
}

export function commitBlocker(app: EditorApp): void {
  const wall = app.blockerPreview;
  clearBlockerDraft(app);
  if (!wall) return;
  if ((app.map.blockers?.length ?? 0) >= maxBlockers) {
    app.toasts.error(translate('editor.status.blockerCapReached', { max: maxBlockers }));
    return;
  }
  const add = (): void => {
    blockersRef(app).push(wall);
    blockersMutated(app);
  };
  add();
  app.inspector.refresh();
  app.pushUndo({
    label: 'add-blocker',
    undo() {
      const walls = blockersRef(app);
      const index = walls.indexOf(wall);
      if (index >= 0) walls.splice(index, 1);
      blockersMutated(app);
    },
    redo: add,
  });
}

export function removeBlockerAt(app: EditorApp, index: number): void {
  const [wall] = blockersRef(app).slice(index, index + 1);
  if (!wall) return;
  const remove = (): void => {
    blockersRef(app).splice(index, 1);
    blockersMutated(app);
  };
  remove();
  app.pushUndo({
    label: 'erase-blocker',
    undo() {
      blockersRef(app).splice(index, 0, wall);
      blockersMutated(app);
    },
    redo: remove,
  });
}
