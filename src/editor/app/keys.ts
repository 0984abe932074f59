import { clamp } from '../../game/content/shared/numbers';
import { keyLabel } from '../../game/input/keyCodes';
import { brushSizes, brushStrengths } from '../model/stamps';
import { toolShortcuts } from '../tools';
import { deleteSelectedCamp } from './camps';
import type { EditorApp } from './editorApp';
import {
  duplicateSelectedPlacement,
  isArrow,
  isFree,
  nudgeSelected,
  removePlacementAt,
  setSelectedPlacement,
} from './placements';
import { save } from './saving';

const isTyping = (target: EventTarget | null): boolean =>
  target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement || target instanceof HTMLSelectElement;

/** Where a layout has no Latin letters, as the Russian one, the key's place counts. */
const keyOf = ({ key, code }: KeyboardEvent): string =>
  /^(?!\p{Script=Latin})\p{L}$/u.test(key) ? keyLabel(code) || key : key;

/** On a Mac the key called "delete" is Backspace. */
const isDelete = (key: string): boolean =>
  key === 'Delete' || (key === 'Backspace' && /Macintosh/.test(navigator.userAgent));

export function onKeyDown(app: EditorApp, event: KeyboardEvent): void {
  const { shiftKey } = event;
  const key = keyOf(event);
  // Behind a question the map waits.
  if (isTyping(event.target) || app.root.querySelector('.ed-modal-overlay')) return;
  if (event.ctrlKey || event.metaKey) chord(app, event);
  else if (key === 'Escape') letGo(app);
  else if (isDelete(key)) removeSelected(app);
  else if (isArrow(key) && app.selectedPlacement !== null) {
    event.preventDefault();
    if (isFree(app)) nudgeSelected(app, key, shiftKey);
  } else if ('[{'.includes(key)) sizeBrush(app, -1, shiftKey);
  else if (']}'.includes(key)) sizeBrush(app, 1, shiftKey);
  else {
    const tool = toolShortcuts.get(key.toLowerCase());
    if (tool && !event.altKey && !app.viewport3d?.isNavigating) app.setTool(tool);
  }
}

function removeSelected(app: EditorApp): void {
  if (!isFree(app)) return;
  if (app.selectedPlacement !== null) removePlacementAt(app, app.selectedPlacement);
  else if (app.selectedCamp !== null) deleteSelectedCamp(app);
  app.inspector.refresh();
}

function chord(app: EditorApp, event: KeyboardEvent): void {
  const key = keyOf(event).toLowerCase();
  if (key === 'z' || key === 'y' || key === 's') event.preventDefault();
  if (key === 'z' && !event.shiftKey) app.doUndo();
  else if (key === 'z' || key === 'y') app.doRedo();
  else if (key === 's') void save(app);
  else if (key === 'd' && app.selectedPlacement !== null) {
    event.preventDefault();
    if (isFree(app)) duplicateSelectedPlacement(app);
  }
}

function letGo(app: EditorApp): void {
  if (!isFree(app)) return;
  if (app.selectedPlacement === null && app.selectedKey === null && app.selectedCamp === null) {
    if (app.tool !== 'select') app.setTool('select');
    return;
  }
  app.selectedKey = app.selectedCamp = null;
  setSelectedPlacement(app, null);
  app.inspector.refresh();
}

function sizeBrush(app: EditorApp, way: number, isStrength: boolean): void {
  if (isStrength) app.brushStrength = clamp(app.brushStrength + way, brushStrengths.min, brushStrengths.max);
  else app.brushRadius = clamp(app.brushRadius + 2 * way, brushSizes.min, brushSizes.max);
  app.inspector.refresh();
  app.canvasDirty = true;
}
