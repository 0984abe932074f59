// The one object of the page: the open map, the tool at hand, the history, and both views. What the tools do stands in
// files of their own; every change of the map goes through one of them and is one entry of the history.

import { installWorld } from '../../game/content/activeWorld';
import type { Kal7ArcMapProjection } from '../../game/content/kal7/arc/projection';
import type { Point } from '../../game/content/shared/geometry';
import {
  terrainEditsMutated as forgetHeights,
  terrainHeight,
  worldLayoutMutated,
} from '../../game/content/terrain/lattice';
import type { BlockerSegment, Placement, TerrainEdit, WorldAssembly } from '../../game/content/zones/assembly';
import type { Bounds } from '../../game/content/zones/zoneDef';
import { translate } from '../../game/language/translate';
import type { BiomePaintGrid, MapContent, MapDocument } from '../document/mapDocument';
import { startOf } from '../document/worldContent';
import { confirmModal, type Question } from '../kit/dialogs';
import { editorElement } from '../kit/elements';
import { EditorToasts } from '../kit/toasts';
import { EditorToolbar } from '../kit/toolbar';
import { EditGeneration } from '../model/editGeneration';
import { layerKinds, type MapMarker, mapPoiLabels } from '../model/markers';
import { EMPTY_BOUNDS } from '../model/stamps';
import { type UndoEntry, UndoStack } from '../model/undoStack';
import { OverviewTransform } from '../overview/overviewTransform';
import { AssetPalette } from '../palette/assetPalette';
import { EditorInspector, type ViewMode } from '../panels/inspector';
import { OpenMapDrawer } from '../panels/openMapDrawer';
import { QuestAnchorsEditor } from '../panels/questAnchorsEditor';
import { EditorTopBar } from '../panels/topBar';
import { isSignedIn } from '../persistence/editorApi';
import { MapDocumentIo, newMapId } from '../persistence/mapDocumentIo';
import type { ToolId } from '../tools';
import { TutorialHost } from '../tutorial/tutorialHost';
import type { EditorViewport } from '../view3d/editorViewport';
import { inspectorDeps } from './inspectorWiring';
import { onKeyDown } from './keys';
import { attach2dEvents, frameAll, showOverview, tick2d } from './overviewInput';
import { choosePlaceAsset, isFree, syncFootprintOverlay } from './placements';
import { playtest, uploadAsset } from './playtest';
import {
  AUTOSAVE_PERIOD_MS,
  autosave,
  drawerHooks,
  exportFile,
  forkCurrent,
  importFile,
  newMap,
  readAutosave,
  save,
  saveAs,
  setAutosave,
} from './saving';
import { boot3d } from './views';

export interface EditorAppOptions {
  questProjections: readonly Kal7ArcMapProjection[];
  worldTemplate: WorldAssembly;
}

/** Where nothing can be stored, the page works without. */
function pageStorage(): Storage | null {
  try {
    return localStorage;
  } catch {
    return null;
  }
}

const NEW_MAP_SEED = 20061;

export class EditorApp {
  map: MapDocument;
  entities: MapMarker[] = [];
  /** Where each marker's point was when the map was opened. Keys won't do: a camp's changes when one before it goes. */
  base = new WeakMap<Point, Point>();
  activeWorld!: WorldAssembly;
  readonly worldTemplate: WorldAssembly;
  readonly questProjections: readonly Kal7ArcMapProjection[];

  // The tool.
  tool: ToolId = 'select';
  brushRadius = 14;
  brushStrength = 4;
  flattenTarget = 0;
  flattenHardEdge = false;
  paintBiome = 0;
  /** So fine that the smallest brush always reaches the middle of one. */
  readonly biomeCell = 5;
  placeAssetId: string | null = null;
  placeAssetLabel: string | null = null;
  placeScale = 1;
  placeCollide = false;
  /** What the author last chose for a thing that has no body of its own. */
  otherThingsCollide = false;
  placeRandomRot = true;
  campMobId = 'forest_wolf';
  scatterCount = 60;

  // A gesture under way.
  pointerEditActive = false;
  strokeStamps: TerrainEdit[] = [];
  strokeStartIndex = 0;
  strokeRegion: Bounds = { ...EMPTY_BOUNDS };
  lastStamp: Point | null = null;
  paintChanges = new Map<number, { prev: number; next: number }>();
  paintCreatedGrid = false;
  eraseLast: Point | null = null;
  blockerStart: Point | null = null;
  blockerPreview: BlockerSegment | null = null;
  placementDragBase: { index: number; prev: Placement } | null = null;
  regionStart: Point | null = null;
  regionBox: Bounds | null = null;
  clipboard: { placements: Placement[]; edits: TerrainEdit[] } | null = null;

  // What is selected.
  selectedPlacement: number | null = null;
  selectedCamp: number | null = null;
  selectedKey: string | null = null;
  hoverKey: string | null = null;

  // Views.
  viewport3d: EditorViewport | null = null;
  viewMode: ViewMode = '3d';
  readonly cam = new OverviewTransform();
  /** The canvas's own pixels to one of the page. */
  density = 1;
  canvasDirty = true;
  readonly visible = new Set<string>(layerKinds);
  blockersVisible2d = true;
  footprintsOn = false;
  markerMovedWhile2d = false;
  framedWhileHidden: Bounds | null = null;
  cursorWorld: Point | null = null;
  questAnchors: readonly Point[] = [];
  selectedQuestAnchor: number | null = null;

  // History and saving.
  readonly undo = new UndoStack();
  readonly editGen = new EditGeneration();
  readonly io: MapDocumentIo;
  dirty = false;
  /** Ends with the save that is under way, and never fails. */
  saving: Promise<void> | null = null;
  autosaveOn = false;
  lastAutosaveError: string | null = null;

  // The page.
  readonly topBar: EditorTopBar;
  readonly toolbar: EditorToolbar;
  readonly host3d = editorElement('div', 'ed-host ed-host-3d');
  readonly host2d = editorElement('div', 'ed-host ed-host-2d');
  readonly canvas = editorElement('canvas');
  readonly ctx: CanvasRenderingContext2D;
  readonly inspector: EditorInspector;
  readonly palette: AssetPalette;
  readonly toasts: EditorToasts;
  readonly quests: QuestAnchorsEditor;
  readonly drawer: OpenMapDrawer;
  readonly tutorial: TutorialHost;

  constructor(
    readonly root: HTMLElement,
    content: MapContent,
    { questProjections, worldTemplate }: EditorAppOptions,
  ) {
    this.questProjections = questProjections;
    this.worldTemplate = worldTemplate;
    const storage = pageStorage();
    this.io = new MapDocumentIo(storage);
    this.map = this.freshMap(content, translate('editor.untitledMap'));
    this.readMarkers();
    this.rebuildActiveWorld();

    root.replaceChildren();
    root.classList.add('ed-root');
    this.topBar = new EditorTopBar(root, {
      onNameChange: (name) => {
        this.map.meta.name = name;
        this.markDirty();
      },
      onNew: () => void newMap(this),
      onOpen: () => this.drawer.open(),
      onSave: () => void save(this),
      onSaveAs: () => void saveAs(this),
      onToggleAutosave: () => setAutosave(this, !this.autosaveOn),
      onFork: () => void forkCurrent(this),
      onImport: () => void importFile(this),
      onExport: () => exportFile(this),
      onUploadAsset: () => void uploadAsset(this),
      onQuests: () => this.quests.toggle(),
      onPlaytest: () => playtest(this),
      onViewMode: (mode) => this.setViewMode(mode),
      onUndo: () => this.doUndo(),
      onRedo: () => this.doRedo(),
      onHelp: () => void this.tutorial.openHelp(),
    });
    this.autosaveOn = readAutosave(storage);
    this.topBar.setAutosave(this.autosaveOn);

    const main = editorElement('main', 'ed-main');
    root.append(main);
    this.toolbar = new EditorToolbar(main, (tool) => this.setTool(tool));
    const stage = editorElement('section', 'ed-stage');
    stage.setAttribute('aria-label', translate('editor.a11y.stage'));
    this.host3d.id = 'editor-3d-host';
    this.host2d.id = 'editor-2d-host';
    this.host2d.append(this.canvas);
    stage.append(this.host3d, this.host2d);
    main.append(stage);
    this.inspector = new EditorInspector(main, inspectorDeps(this));
    this.toasts = new EditorToasts(root);
    this.palette = new AssetPalette(stage, {
      onPick: (assetId, label) => {
        choosePlaceAsset(this, assetId, label);
        if (this.tool === 'place') this.inspector.refresh();
        else this.setTool('place');
      },
      onRemove: (assetId) => {
        if (this.placeAssetId !== assetId) return;
        this.placeAssetId = this.placeAssetLabel = null;
        this.inspector.refresh();
      },
      confirm: (title, body) => this.ask({ title, body, danger: true }),
      toastError: this.toasts.error,
    });
    this.quests = new QuestAnchorsEditor(main, {
      projections: questProjections,
      storage,
      onOverlay: (points, selected) => {
        this.questAnchors = points;
        this.selectedQuestAnchor = selected;
        this.viewport3d?.setQuestAnchors(points, selected);
        this.canvasDirty = true;
      },
      onPositionMode: (isActive) => {
        if (isActive && this.tool !== 'quest') this.setTool('quest');
      },
      onFocus: (point) => {
        this.viewport3d?.focusAt(point);
        Object.assign(this.cam.center, { x: point.x, z: point.z });
        this.canvasDirty = true;
      },
      onVisibilityChange: (isShown) => this.topBar.setQuestEditorVisible(isShown),
      toast: this.toasts.success,
      error: this.toasts.error,
    });
    this.drawer = new OpenMapDrawer(root, drawerHooks(this));

    const pen = this.canvas.getContext('2d');
    if (!pen) throw new Error('2d canvas context unavailable');
    this.ctx = pen;
    // A graphics driver that starts anew has emptied it.
    this.canvas.addEventListener('contextrestored', () => {
      this.canvasDirty = true;
    });
    attach2dEvents(this);
    window.addEventListener('keydown', (event) => onKeyDown(this, event));
    // The wheel turns and sizes a thing while Alt is held, whose release would hand all keys to Firefox's menu.
    window.addEventListener('keyup', (event) => event.key === 'Alt' && event.preventDefault());
    window.addEventListener('beforeunload', (event) => {
      if (this.dirty) event.preventDefault();
    });
    this.applyViewMode();
    frameAll(this);
    tick2d(this);
    window.setInterval(() => void autosave(this), AUTOSAVE_PERIOD_MS);
    this.showMap();
    this.topBar.setOffline(!isSignedIn());
    this.toolbar.setActive(this.tool);
    void boot3d(this);
    // A model of his own may have been selected before its name is known.
    void this.palette.loadUploads().then(() => this.selectedPlacement !== null && this.inspector.refresh());
    this.tutorial = new TutorialHost(root);
    void this.tutorial.maybeAutoStart();
  }

  get content(): MapContent {
    return this.map.content;
  }

  freshMap(content: MapContent, name: string): MapDocument {
    const now = Date.now();
    const meta = { id: newMapId(), name, description: '', createdAt: now, updatedAt: now, seed: NEW_MAP_SEED };
    return { version: 2, meta: { ...meta, parentId: '' }, content, terrainEdits: [], placements: [] };
  }

  /** After the map's content was replaced, or a camp came or went. */
  readMarkers(): void {
    this.entities = mapPoiLabels(this.content);
  }
  keepMarkerPlaces(): void {
    this.base = new WeakMap(this.entities.map(({ point }) => [point, { x: point.x, z: point.z }]));
  }

  // The world that the heights are read from. The 3D view draws this very record, so that a stamp reaches both.

  rebuildActiveWorld(): void {
    const { map, worldTemplate: template } = this;
    const { zones, camps, npcs, objects, roads } = map.content;
    const blockers = [...template.blockers, ...(map.blockers ?? [])];
    this.activeWorld = {
      ...template,
      zones,
      camps,
      npcs,
      roads,
      groundObjects: objects,
      blockers,
      playerStart: startOf(map, template),
      terrainEdits: [...template.terrainEdits, ...map.terrainEdits],
      placements: [...(template.placements ?? [])],
      biomePaint: map.biomePaint ?? template.biomePaint,
      waterLevel: map.waterLevel ?? template.waterLevel,
    };
    this.keepMarkerPlaces();
    installWorld(this.activeWorld);
    worldLayoutMutated();
  }

  heightAt({ x, z }: Point): number {
    return terrainHeight(x, z, this.map.meta.seed);
  }

  /** After any change of the map's stamps. */
  terrainEditsMutated(changed?: Bounds): void {
    const { activeWorld, worldTemplate, map } = this;
    activeWorld.terrainEdits = [...worldTemplate.terrainEdits, ...map.terrainEdits];
    forgetHeights(changed);
  }

  /** Everything in the rectangle is drawn anew, or simply everything. */
  refreshTerrain(region?: Bounds): void {
    this.canvasDirty = true;
    if (region) this.viewport3d?.rebuildTerrainRegion(region);
    this.viewport3d?.finishTerrainStroke(region);
  }

  setBiomeGrid(grid: BiomePaintGrid | undefined): void {
    if (grid) this.map.biomePaint = grid;
    else delete this.map.biomePaint;
    this.activeWorld.biomePaint = grid ?? this.worldTemplate.biomePaint;
  }

  // History.

  pushUndo(entry: UndoEntry): void {
    this.undo.push(entry);
    this.touched();
  }

  /** Not in the middle of a gesture, whose stamps the history doesn't know yet. */
  doUndo(): void {
    if (isFree(this) && this.undo.undo()) this.touched();
    this.inspector.refresh();
  }
  doRedo(): void {
    if (isFree(this) && this.undo.redo()) this.touched();
    this.inspector.refresh();
  }

  /** For who only looks on. Before a command of the author's, ask `isFree`. */
  get isBusy(): boolean {
    return this.pointerEditActive || this.placementDragBase !== null;
  }

  markDirty(): void {
    this.dirty = true;
    this.editGen.edited();
    this.topBar.setDirty(true);
  }

  private touched(): void {
    const { meta } = this.map;
    // Never back, should the clock have been put right: its draft would pass for one from before the last save.
    meta.updatedAt = Math.max(meta.updatedAt, Date.now());
    this.markDirty();
    this.topBar.setHistory(this.undo.canUndo, this.undo.canRedo);
  }

  // Tools and views.

  setTool(tool: ToolId): void {
    if (!isFree(this)) return;
    if (this.tool === 'quest' && tool !== 'quest') this.quests.cancelPositionMode();
    this.tool = tool;
    this.toolbar.setActive(tool);
    this.palette.setVisible(tool === 'place');
    if (tool === 'quest') this.quests.open();
    if (tool !== 'select') {
      this.selectedPlacement = null;
      this.selectedKey = null;
    }
    if (tool !== 'camp') this.selectedCamp = null;
    if (tool !== 'blocker') this.blockerStart = this.blockerPreview = null;
    if (tool !== 'region') this.regionStart = this.regionBox = null;
    this.viewport3d?.clearBrush();
    this.viewport3d?.setBlockerPreview(null);
    syncFootprintOverlay(this);
    this.inspector.refresh();
    this.canvasDirty = true;
  }

  setViewMode(mode: ViewMode): void {
    if (!isFree(this) || (mode === '3d' && !this.viewport3d)) return;
    this.viewMode = mode;
    this.applyViewMode();
    this.inspector.refresh();
  }

  applyViewMode(): void {
    const is3d = this.viewMode === '3d';
    this.host3d.hidden = !is3d;
    this.host2d.hidden = is3d;
    this.topBar.setViewMode(this.viewMode);
    if (is3d && this.markerMovedWhile2d) {
      this.markerMovedWhile2d = false;
      this.viewport3d?.contentMoved();
    }
    this.viewport3d?.setVisible(is3d);
    if (!is3d) showOverview(this);
    this.canvasDirty = true;
  }

  ask(question: Question): Promise<boolean> {
    return confirmModal(this.root, question);
  }

  /** The bar says what is open, and that it isn't saved yet. */
  showMap(): void {
    const { topBar, map } = this;
    topBar.setMapName(map.meta.name);
    topBar.setDirty(this.dirty);
    topBar.setHistory(this.undo.canUndo, this.undo.canRedo);
    topBar.setForkEnabled(this.io.linkFor(map.meta.id) !== null);
    topBar.setSaveState(translate('editor.topbar.neverSaved'));
    topBar.setViewMode(this.viewMode);
  }
}
