// Keeping the map: in this browser first, so that a slow or failed server never costs the work.

import { type TextKey, translate } from '../../game/language/translate';
import type { MapDocument } from '../document/mapDocument';
import { promptModal } from '../kit/dialogs';
import { chooseFile, offerDownload } from '../kit/files';
import type { OpenMapDrawerDeps } from '../panels/openMapDrawer';
import { EditorApiError, errorKeyOf, forkServerMap, isSignedIn, type ServerMap } from '../persistence/editorApi';
import { parseMapDocument } from '../persistence/localMapStore';
import { newMapId } from '../persistence/mapDocumentIo';
import type { EditorApp } from './editorApp';
import { frameAll } from './overviewInput';
import { settleWheel, syncFootprintOverlay } from './placements';
import { goOnWithout3d, hide3dLoading, show3dLoading } from './views';

export const AUTOSAVE_PERIOD_MS = 30_000;
const AUTOSAVE_KEY = 'qel_editor_autosave';

// Saving.

export async function save(app: EditorApp, quiet = false): Promise<void> {
  if (app.saving) return;
  settleWheel(app);
  const { map, io, topBar, toasts } = app;
  const { id } = map.meta;
  // The server compares versions. Without it, whoever saves last goes on with a map of his own, and both are kept.
  if (!isSignedIn() && io.store.hasChangedElsewhere(id)) {
    Object.assign(map.meta, { id: newMapId(), parentId: id });
    if (io.draftSave(map)) io.draftClear(id);
    toasts.info(translate('editor.serverError.version_conflict'));
  }
  map.meta.updatedAt = Date.now();
  const generation = app.editGen.current;
  const isLocal = io.saveLocal(map);
  if (!isLocal) {
    const text = translate('editor.status.saveFailedLocal');
    if (quiet) {
      autosaveErrored(app, text);
      return;
    }
    toasts.error(text);
  }
  const { name } = map.meta;
  if (!isSignedIn()) {
    if (isLocal) finishSave(app, map, translate('editor.status.savedLocalOnly', { name }), null, generation, quiet);
    return;
  }
  const send = async (): Promise<void> => {
    try {
      const { version } = await io.saveServer(map);
      finishSave(app, map, translate('editor.status.savedServer', { name, version }), version, generation, quiet);
    } catch (error) {
      const text = translate(errorKeyOf(error));
      const isOpen = app.map === map;
      if (quiet) autosaveErrored(app, text);
      else if (isOpen && error instanceof EditorApiError && error.code === 'version_conflict') {
        await resolveConflict(app, error.serverVersion ?? 0, isLocal);
        return;
      } else toasts.error(text);
      // What neither holds isn't called saved.
      if (isOpen && isLocal) topBar.setSaveState(translate('editor.topbar.savedLocal'));
    } finally {
      app.saving = null;
      topBar.setSaving(false);
    }
  };
  topBar.setSaving(true);
  app.saving = send();
  await app.saving;
}

/** For the map that was saved: another one may have been opened in the meantime. */
export function finishSave(
  app: EditorApp,
  saved: MapDocument,
  message: string,
  version: number | null,
  generation: number,
  quiet = false,
): void {
  const isOpen = app.map === saved;
  const { clearDirty, clearDraft } = isOpen
    ? app.editGen.finalize(generation)
    : { clearDirty: false, clearDraft: true };
  if (isOpen) {
    app.lastAutosaveError = null;
    if (clearDirty) {
      app.dirty = false;
      app.topBar.setDirty(false);
    }
    app.topBar.setSaveState(
      version === null ? translate('editor.topbar.savedLocal') : translate('editor.topbar.savedServer', { version }),
    );
    app.topBar.setForkEnabled(app.io.linkFor(saved.meta.id) !== null);
  }
  if (clearDraft) app.io.draftClear(saved.meta.id);
  if (!quiet) app.toasts.success(message);
}

export async function resolveConflict(app: EditorApp, serverVersion: number, isLocal = true): Promise<void> {
  const { map, io } = app;
  const wantsCopy = await app.ask({
    title: translate('editor.confirm.conflictTitle'),
    body: translate('editor.confirm.conflictBody', { version: serverVersion }),
    confirmLabel: translate('editor.confirm.conflictSaveCopy'),
  });
  if (app.map !== map) return;
  if (!wantsCopy) {
    if (isLocal) app.topBar.setSaveState(translate('editor.topbar.savedLocal'));
    return;
  }
  const { id: oldId } = map.meta;
  io.setLink(oldId, null);
  map.meta.id = newMapId();
  map.meta.parentId = oldId;
  const generation = app.editGen.current;
  try {
    const { version } = await io.saveServerAsCopy(map);
    io.saveLocal(map);
    const message = translate('editor.status.savedServer', { name: map.meta.name, version });
    finishSave(app, map, message, version, generation);
    io.draftClear(oldId);
  } catch (error) {
    app.toasts.error(translate(errorKeyOf(error)));
  }
}

export function readAutosave(storage: Storage | null): boolean {
  try {
    return storage?.getItem(AUTOSAVE_KEY) === '1';
  } catch {
    return false;
  }
}

export function setAutosave(app: EditorApp, isOn: boolean): void {
  app.autosaveOn = isOn;
  app.topBar.setAutosave(isOn);
  try {
    localStorage.setItem(AUTOSAVE_KEY, isOn ? '1' : '0');
  } catch {
    // It holds until the page is closed.
  }
}

/** Unsaved work is always kept as a draft, and saved too if the author wishes. */
export async function autosave(app: EditorApp): Promise<void> {
  if (!app.dirty || app.isBusy) return;
  const isKept = app.io.draftSave(app.map);
  if (app.autosaveOn) await save(app, true);
  else if (!isKept) autosaveErrored(app, translate('editor.status.saveFailedLocal'));
}

/** It tries again before long, and would say the same each time. */
export function autosaveErrored(app: EditorApp, reason: string): void {
  const text = translate('editor.status.autosaveFailed', { reason });
  app.topBar.setSaveState(text);
  if (app.lastAutosaveError !== text) app.toasts.error(text);
  app.lastAutosaveError = text;
}

// Opening.

export function confirmDiscard(app: EditorApp): Promise<boolean> {
  settleWheel(app);
  if (!app.dirty) return Promise.resolve(true);
  return app.ask({
    title: translate('editor.confirm.discardTitle'),
    body: translate('editor.confirm.discardBody', { name: app.map.meta.name }),
    confirmLabel: translate('editor.confirm.discard'),
    danger: true,
  });
}

export async function loadMap(app: EditorApp, map: MapDocument): Promise<void> {
  app.map = map;
  app.io.store.noteOpened(map.meta.id);
  app.undo.clear();
  app.dirty = false;
  app.editGen.edited();
  Object.assign(app, {
    pointerEditActive: false,
    strokeStamps: [],
    lastStamp: null,
    eraseLast: null,
    blockerStart: null,
    blockerPreview: null,
    placementDragBase: null,
    selectedPlacement: null,
    selectedCamp: null,
    selectedKey: null,
    hoverKey: null,
    regionStart: null,
    regionBox: null,
    clipboard: null,
    markerMovedWhile2d: false,
    lastAutosaveError: null,
  });
  app.readMarkers();
  app.rebuildActiveWorld();
  app.showMap();
  frameAll(app);
  app.inspector.refresh();
  if (!app.viewport3d) return;
  show3dLoading(app);
  try {
    await app.viewport3d.reload();
  } catch (error) {
    console.warn('3D viewport failed; falling back to 2D', error);
    goOnWithout3d(app);
  }
  if (app.map !== map) return;
  hide3dLoading(app);
  syncFootprintOverlay(app);
}

export async function openServerMap(app: EditorApp, record: ServerMap, linked: boolean): Promise<void> {
  if (!(await confirmDiscard(app))) return;
  const read = parseMapDocument(record.doc);
  if (!read) {
    app.toasts.error(translate('editor.serverError.invalid_map_doc'));
    return;
  }
  read.meta.name = record.name;
  const map = app.io.adopt(read, linked ? record.id : undefined);
  const { id } = map.meta;
  app.io.setLink(id, linked ? { serverId: record.id, version: record.version } : null);
  const opening = loadMap(app, map);
  if (linked) app.topBar.setSaveState(translate('editor.topbar.savedServer', { version: record.version }));
  app.toasts.success(translate('editor.status.opened', { name: record.name }));
  await opening;
}

async function openLocal(app: EditorApp, read: () => MapDocument | null, opened: () => void): Promise<void> {
  if (!(await confirmDiscard(app))) return;
  const map = read();
  if (!map) {
    app.toasts.error(translate('editor.status.notFound'));
    return;
  }
  const opening = loadMap(app, map);
  opened();
  await opening;
}

export const drawerHooks = (app: EditorApp): OpenMapDrawerDeps => ({
  listLocal: () => app.io.store.list(),
  hasDraft: () => app.io.draftLoad() !== null,
  onOpenLocal: (id) =>
    void openLocal(
      app,
      () => app.io.store.load(id),
      () => app.topBar.setSaveState(translate('editor.topbar.savedLocal')),
    ),
  onOpenDraft: () => void restoreDraft(app),
  async onDeleteLocal(id) {
    app.io.store.remove(id);
    app.io.setLink(id, null);
  },
  onOpenServer: (map, linked) => void openServerMap(app, map, linked),
  confirm: (title, body, confirmLabel) => app.ask({ title, body, confirmLabel, danger: true }),
  toastError: app.toasts.error,
  toastSuccess: app.toasts.success,
});

/** It is still nowhere saved, and so counts as changed. */
const restoreDraft = (app: EditorApp): Promise<void> =>
  openLocal(
    app,
    () => app.io.draftLoad(),
    () => {
      app.toasts.info(translate('editor.status.draftRestored'));
      app.markDirty();
    },
  );

// New ones, copies and files.

const askName = (app: EditorApp, title: TextKey, name: string): Promise<string | null> =>
  promptModal(app.root, translate(title), translate('editor.prompt.name'), name);

export async function newMap(app: EditorApp): Promise<void> {
  if (!(await confirmDiscard(app))) return;
  const name = await askName(app, 'editor.prompt.newTitle', translate('editor.untitledMap'));
  if (name !== null) await loadMap(app, app.freshMap(templateContent(app), name));
}

export function templateContent({ worldTemplate }: Pick<EditorApp, 'worldTemplate'>): MapDocument['content'] {
  const { zones, camps, npcs, groundObjects: objects, roads } = worldTemplate;
  return structuredClone({ zones, camps, npcs, objects, roads });
}

/** The map goes on under a new name, and the old one stays as it was saved. */
export async function saveAs(app: EditorApp): Promise<void> {
  const { map } = app;
  const name = await askName(app, 'editor.prompt.saveAsTitle', map.meta.name);
  if (name === null) return;
  // One may have begun by itself behind the question. It still belongs to the old name.
  await app.saving;
  if (app.map !== map) return;
  const { id, seed, description } = map.meta;
  const now = Date.now();
  map.meta = { id: newMapId(), name, description, seed, parentId: id, createdAt: now, updatedAt: now };
  // What was unsaved goes on under the new name, and the old one has nothing to restore.
  if (app.io.draftSave(map)) app.io.draftClear(id);
  app.topBar.setMapName(name);
  app.markDirty();
  await save(app);
}

export async function forkCurrent(app: EditorApp): Promise<void> {
  const link = app.io.linkFor(app.map.meta.id);
  if (!link || !(await confirmDiscard(app))) return;
  const agreedAt = app.editGen.current;
  try {
    const copy = await forkServerMap(link.serverId);
    app.toasts.success(translate('editor.status.forked', { name: copy.name }));
    // He isn't asked twice, but for what he has changed while the server copied.
    if (app.editGen.current === agreedAt) app.dirty = false;
    await openServerMap(app, copy, true);
  } catch (error) {
    app.toasts.error(translate(errorKeyOf(error)));
  }
}

type Loose = Partial<Record<string, unknown>>;
const listIn = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

/** For counting what was lost on the way in. */
export function entriesIn(value: unknown): number {
  const map = (value ?? {}) as Loose;
  const content = (map.content ?? {}) as Loose;
  const within = (list: unknown, field: string) => listIn(list).map((entry) => (entry as Loose | null)?.[field]);
  const lists = [
    map.terrainEdits,
    map.placements,
    map.blockers,
    content.zones,
    content.camps,
    content.objects,
    content.roads,
    ...within(content.zones, 'lakes'),
    ...within(content.zones, 'pois'),
    ...within(content.objects, 'positions'),
  ];
  const people = Object.keys((content.npcs as object | undefined) ?? {}).length;
  return people + (map.biomePaint ? 1 : 0) + lists.reduce<number>((sum, list) => sum + listIn(list).length, 0);
}

export async function importFile(app: EditorApp): Promise<void> {
  const file = await chooseFile('application/json,.json');
  if (!file) return;
  const text = await file.text().catch(() => '');
  const read = parseMapDocument(text);
  if (!read) {
    app.toasts.error(translate('editor.status.importFailed'));
    return;
  }
  if (!(await confirmDiscard(app))) return;
  const count = entriesIn(JSON.parse(text)) - entriesIn(read);
  const map = app.io.adopt(read);
  const opening = loadMap(app, map);
  // No store holds it yet.
  app.markDirty();
  const { name } = map.meta;
  if (count > 0) app.toasts.info(translate('editor.status.importedInPart', { name, count }));
  else app.toasts.success(translate('editor.status.imported', { name }));
  await opening;
}

export function exportFile({ map, toasts }: EditorApp): void {
  const name = map.meta.name.replace(/[^\p{L}\p{N}]+/gu, '-').replace(/^-|-$/g, '') || 'map';
  offerDownload(`${name.toLowerCase()}.ostravel-map.json`, JSON.stringify(map));
  toasts.success(translate('editor.status.exported'));
}
