import type { Point } from '../../game/content/shared/geometry';
import { clamp } from '../../game/content/shared/numbers';
import { worldLayoutMutated } from '../../game/content/terrain/lattice';
import type { SpawnCamp } from '../../game/content/zones/mob';
import type { Bounds } from '../../game/content/zones/zoneDef';
import { translate } from '../../game/language/translate';
import { campCounts, campRadii, maxCamps } from '../document/mapDocument';
import { squareAround, unionBounds } from '../model/stamps';
import type { EditorApp } from './editorApp';

const NEW_CAMP = { count: 3, radius: 10 };
/** The land is calm this much farther than the camp reaches. */
const CALM = { share: 1.6, yards: 20 };
const CLICKABLE = 4; // yards, however small the camp

export const selectedCampDef = (app: EditorApp): SpawnCamp | null => app.content.camps[app.selectedCamp ?? -1] ?? null;

type CampClick = { select: number } | { capped: true } | { add: SpawnCamp };

/** The smallest camp round the point is meant, else a new one. */
export function campClickResult(
  camps: readonly SpawnCamp[],
  x: number,
  z: number,
  mobId: string,
  cap: number,
): CampClick {
  let select = -1;
  for (const [index, { center, radius }] of camps.entries()) {
    const isInside = Math.hypot(center.x - x, center.z - z) <= Math.max(CLICKABLE, radius);
    if (isInside && (select < 0 || radius < camps[select].radius)) select = index;
  }
  if (select >= 0) return { select };
  return camps.length >= cap ? { capped: true } : { add: { mobId, center: { x, z }, ...NEW_CAMP } };
}

const roundCamp = ({ center, radius }: SpawnCamp): Bounds =>
  squareAround(center.x, center.z, CALM.share * radius + CALM.yards);

/** The markers, the level ground under the camp, and its creatures follow. */
export function afterCampsChanged(app: EditorApp, changed: Bounds): void {
  worldLayoutMutated(changed);
  app.readMarkers();
  app.viewport3d?.campsChanged(changed);
  app.canvasDirty = true;
}

/** A camp is known by its place in the list, and another may stand there now. */
function campCameOrWent(app: EditorApp, camp: SpawnCamp): void {
  app.selectedCamp = null;
  for (const key of ['selectedKey', 'hoverKey'] as const) if (app[key]?.startsWith('camp:')) app[key] = null;
  afterCampsChanged(app, roundCamp(camp));
}

export function campClick(app: EditorApp, { x, z }: Point): void {
  const { camps } = app.content;
  const result = campClickResult(camps, x, z, app.campMobId, maxCamps);
  if ('capped' in result) {
    app.toasts.error(translate('editor.status.campCapReached', { max: maxCamps }));
    return;
  }
  if ('select' in result) {
    app.selectedCamp = result.select;
    app.campMobId = camps[result.select].mobId;
    app.inspector.refresh();
    app.canvasDirty = true;
    return;
  }
  const { add: camp } = result;
  const add = (): void => {
    camps.push(camp);
    campCameOrWent(app, camp);
  };
  add();
  app.selectedCamp = camps.length - 1;
  app.pushUndo({
    label: 'add-camp',
    undo() {
      camps.splice(camps.indexOf(camp), 1);
      campCameOrWent(app, camp);
    },
    redo: add,
  });
  app.inspector.refresh();
}

type CampValues = Pick<SpawnCamp, 'mobId' | 'count' | 'radius'>;

export function updateSelectedCamp(app: EditorApp, patch: Partial<CampValues>): void {
  const camp = selectedCampDef(app);
  if (!camp) return;
  const valuesOf = ({ mobId, count, radius }: CampValues): CampValues => ({ mobId, count, radius });
  const before = valuesOf(camp);
  const after = valuesOf({ ...camp, ...patch });
  if (patch.mobId !== undefined) app.campMobId = patch.mobId;
  if (patch.count !== undefined) after.count = clamp(Math.round(patch.count), campCounts.min, campCounts.max);
  if (patch.radius !== undefined) after.radius = clamp(patch.radius, campRadii.min, campRadii.max);
  const set = (values: CampValues) => () => {
    const touched = roundCamp(camp);
    Object.assign(camp, values);
    afterCampsChanged(app, unionBounds(touched, roundCamp(camp)));
  };
  set(after)();
  app.pushUndo({ label: 'edit-camp', undo: set(before), redo: set(after) });
}

export function deleteSelectedCamp(app: EditorApp): void {
  const { camps } = app.content;
  const camp = selectedCampDef(app);
  const index = app.selectedCamp ?? -1;
  if (!camp) return;
  const remove = (): void => {
    camps.splice(index, 1);
    campCameOrWent(app, camp);
  };
  remove();
  app.pushUndo({
    label: 'delete-camp',
    undo() {
      camps.splice(index, 0, camp);
      campCameOrWent(app, camp);
    },
    redo: remove,
  });
}
