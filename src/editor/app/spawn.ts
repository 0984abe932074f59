import type { Point } from '../../game/content/shared/geometry';
import { startOf } from '../document/worldContent';
import type { EditorApp } from './editorApp';

const rounded = (yards: number): number => Math.round(yards * 10) / 10;

function applySpawn(app: EditorApp, start: Point | null): void {
  if (start) app.map.playerStart = { ...start };
  else delete app.map.playerStart;
  app.activeWorld.playerStart = startOf(app.map);
  app.viewport3d?.setSpawnMarker();
  app.canvasDirty = true;
}

function changeSpawn(app: EditorApp, next: Point | null): void {
  const before = app.map.playerStart ? { ...app.map.playerStart } : null;
  applySpawn(app, next);
  app.pushUndo({ label: 'set-spawn', undo: () => applySpawn(app, before), redo: () => applySpawn(app, next) });
  app.inspector.refresh();
}

export const setSpawn = (app: EditorApp, { x, z }: Point): void => changeSpawn(app, { x: rounded(x), z: rounded(z) });

export function clearSpawn(app: EditorApp): void {
  if (app.map.playerStart) changeSpawn(app, null);
}
