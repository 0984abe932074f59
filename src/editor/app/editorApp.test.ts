// @vitest-environment happy-dom
import { beforeEach, expect, it, vi } from 'vitest';
import { kal7ArcQuests } from '../../game/content/kal7/arc/arcQuests';
import { editorWorldTemplate } from '../../game/content/kal7/arc/editorWorldTemplate';
import { SeededRandom } from '../../game/content/shared/random';
import { terrainHeight } from '../../game/content/terrain/lattice';
import { WATER_LEVEL } from '../../game/content/terrain/water';
import { loadAllTexts, setLanguage, speakAlso, translate } from '../../game/language/translate';
import '../../game/language/en/editor';
import type { MapDocument } from '../document/mapDocument';
import { normalizeMapDocument } from '../document/normalizeMapDocument';
import { editorAssetCatalog } from '../palette/assetCatalog';
import { LocalMapStore } from '../persistence/localMapStore';
import { editorTools, type ToolId, toolShortcuts } from '../tools';
import { campClick, deleteSelectedCamp, updateSelectedCamp } from './camps';
import { editEnd, editMove, editStart } from './editing';
import { EditorApp } from './editorApp';
import { inspectorDeps } from './inspectorWiring';
import { onKeyDown } from './keys';
import { pushMarkerUndo, vp } from './overviewInput';
import {
  beginPlacementDrag,
  choosePlaceAsset,
  duplicateSelectedPlacement,
  endPlacementDrag,
  nudgeSelected,
  selectPlacement,
  transformWheel,
  updateSelectedPlacement,
} from './placements';
import { copyRegion, pasteBeside, runHills, runScatter } from './regions';
import { autosave, drawerHooks, entriesIn, forkCurrent, loadMap, save, saveAs, templateContent } from './saving';
import { clearBiomePaint, commitWater } from './terrainTools';

const noPicture = vi.hoisted(() => () => {
  throw new Error('No WebGL here');
});
vi.mock('../view3d/editorViewport', () => ({ EditorViewport: noPicture }));
vi.spyOn(console, 'warn').mockImplementation(() => {});

const template = editorWorldTemplate();
function openPage(): EditorApp {
  const root = document.createElement('div');
  const worldTemplate = structuredClone(template);
  return new EditorApp(root, templateContent({ worldTemplate }), { questProjections: [], worldTemplate });
}
let app: EditorApp;
editorAssetCatalog.push({ id: 'foliage/oak_1', label: 'Oak 1', category: 'foliage' });
beforeEach(() => {
  vi.stubGlobal('fetch', () => Promise.reject(new Error('Nobody answers')));
  localStorage.clear();
  localStorage.setItem('qel_editor_tutorial', '1');
  vi.stubGlobal(
    'IntersectionObserver',
    class {
      observe() {}
      disconnect() {}
    },
  );
  vi.stubGlobal('requestAnimationFrame', () => 0);
  HTMLCanvasElement.prototype.getContext = (() => ({})) as never;
  app = openPage();
});

const turn = (): boolean => transformWheel(app, { deltaY: 100, altKey: true } as WheelEvent);
const drag = (tool: ToolId, ...points: [number, number][]): void => {
  app.setTool(tool);
  const [first, ...rest] = points.map(([x, z]) => ({ x, z }));
  editStart(app, first);
  for (const point of rest) editMove(app, point);
  editEnd(app);
};

it('begins on the game’s own land, and the stamps of a stroke are as far apart as half the brush', () => {
  const before = terrainHeight(40, -100, 20061);
  app.brushRadius = 10;
  drag('raise', [40, -100], [41, -100]);
  expect(app.map.terrainEdits).toHaveLength(1);
  expect(terrainHeight(40, -100, 20061)).toBeCloseTo(before + 4, 1);
  drag('raise', ...Array.from({ length: 21 }, (_, i): [number, number] => [40 + i, -60]));
  expect(app.map.terrainEdits).toHaveLength(6);
  app.doUndo();
  app.doUndo();
  expect(terrainHeight(40, -100, 20061)).toBe(before);
});

it('comes back to where it began after 200 edits of all kinds, and to their end again', () => {
  const random = new SeededRandom(5);
  const point = (): [number, number] => [random.range(-170, 170), random.range(-170, 170)];
  const near = ([x, z]: [number, number]): [number, number] => [x + random.range(4, 20), z + random.range(4, 20)];
  const stroke = (tool: ToolId) => () => {
    const from = point();
    drag(tool, from, near(from), near(near(from)));
  };
  const placeOne = (): void => {
    app.placeAssetId = 'foliage/oak_1';
    drag('place', point());
  };
  const edits: (() => void)[] = [
    ...editorTools.filter(({ brush }) => brush).map(({ tool }) => stroke(tool)),
    stroke('blocker'),
    stroke('spawn'),
    placeOne,
    () => {
      app.setTool('select');
      selectPlacement(app, Math.floor(random.next() * app.map.placements.length));
      nudgeSelected(app, 'ArrowLeft', true);
      turn();
      duplicateSelectedPlacement(app);
      turn();
    },
    () => {
      app.setTool('camp');
      const [x, z] = point();
      campClick(app, { x, z });
      updateSelectedCamp(app, { count: random.int(1, 20), radius: random.int(1, 40) });
      if (random.chance(0.4)) deleteSelectedCamp(app);
    },
    () => {
      drag('region', [-60, -60], [60, 60]);
      copyRegion(app);
      if (random.chance(0.3)) pasteBeside(app);
    },
    () => commitWater(app, random.int(-10, 2)),
    () => {
      const { key, point: at } = random.pick(app.entities.filter(({ kind }) => kind === 'npc' || kind === 'hub'));
      const from = { x: at.x, z: at.z };
      at.x += 5;
      pushMarkerUndo(app, key, from, { x: at.x, z: at.z });
    },
    () => (random.chance(0.2) ? clearBiomePaint(app) : runHills(app)),
    () => runScatter(app),
  ];
  const state = (): string => {
    const { meta, ...rest } = app.map;
    return JSON.stringify({ ...rest, meta: { ...meta, updatedAt: 0 } });
  };
  const ground = (): number[] =>
    Array.from({ length: 60 }, (_, i) => terrainHeight(((i * 37) % 340) - 170, ((i * 91) % 340) - 170, 20061));
  const [first, firstGround] = [state(), ground()];
  for (let i = 0; i < 200 && app.undo.depth < 190; i++) random.pick(edits)();
  const [last, lastGround, depth] = [state(), ground(), app.undo.depth];
  expect(depth).toBeGreaterThan(120);
  // One more than there are: the last turn of the wheel is still settling.
  for (let steps = 0; steps <= depth; steps++) app.doUndo();
  expect(state()).toBe(first);
  expect(ground()).toEqual(firstGround);
  while (app.undo.canRedo) app.doRedo();
  expect(state()).toBe(last);
  expect(ground()).toEqual(lastGround);
});

it('has things with a body of their own block the way, and the rest as the last of them did', () => {
  const { setPlaceCollide } = inspectorDeps(app);
  const blocks = (...assetIds: string[]): boolean[] =>
    assetIds.map((assetId) => {
      choosePlaceAsset(app, assetId, '');
      return app.placeCollide;
    });
  expect(blocks('foliage/oak_1', 'town/eastbrook_inn', 'foliage/fern_1')).toEqual([false, true, false]);
  setPlaceCollide(true);
  expect(blocks('decor/wagon', 'foliage/oak_1')).toEqual([true, true]);
});

it('says where a map is kept, and calls none saved that nobody has', async () => {
  const barText = () => app.topBar.root.textContent;
  drag('raise', [0, -90]);
  await save(app);
  expect([app.dirty, barText()]).toEqual([false, expect.stringContaining('Saved in this browser')]);
  drawerHooks(app).onOpenLocal(app.map.meta.id);
  await vi.waitFor(() => expect(app.undo.depth).toBe(0));
  expect(barText()).toContain('Saved in this browser');
  drag('raise', [0, -90]);
  localStorage.setItem('qel_session', JSON.stringify({ token: 'ada' }));
  await save(app);
  expect([app.dirty, barText()]).toEqual([true, expect.stringContaining('Saved in this browser')]);
  expect(app.toasts.root.textContent).toContain(translate('editor.serverError.unknown'));
  vi.spyOn(app.io, 'saveLocal').mockReturnValue(false);
  await save(app);
  expect(app.dirty).toBe(true);
  expect(app.toasts.root.textContent).toContain('no room left');
});

it.each(['opened as it was saved', 'opened from a draft'])(
  'keeps what another tab has saved of a map, %s',
  async (way) => {
    const { id } = app.map.meta;
    await save(app);
    if (way === 'opened from a draft') {
      drag('raise', [0, -90]);
      await autosave(app);
      app = openPage();
      drawerHooks(app).onOpenDraft();
      await vi.waitFor(() => expect(app.dirty).toBe(true));
    }
    const otherTab = new LocalMapStore(localStorage);
    const theirs = otherTab.load(id) as MapDocument;
    otherTab.save({ ...theirs, waterLevel: -9, meta: { ...theirs.meta, updatedAt: theirs.meta.updatedAt - 1 } });
    const edits = app.map.terrainEdits.length;
    for (const z of [-90, -60]) {
      drag('raise', [0, z]);
      await autosave(app);
      await save(app);
    }
    expect(otherTab.load(id)?.waterLevel).toBe(-9);
    expect(otherTab.list()).toHaveLength(2);
    expect([app.map.meta.parentId, otherTab.load(app.map.meta.id)?.terrainEdits.length]).toEqual([id, edits + 2]);
    expect(app.io.draftLoad()).toBeNull();
  },
);

it('offers the draft of a map that was saved while the clock went ahead', async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 1e6 });
  await save(app);
  vi.useRealTimers();
  drag('raise', [0, -90]);
  await autosave(app);
  expect(app.io.draftLoad()?.terrainEdits).toHaveLength(1);
});

const answerWith = (name: string): void => {
  const field = app.root.querySelector('.ed-modal input') as HTMLInputElement;
  field.value = name;
  field.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter' }));
};

it('leaves nothing to restore under the name that a map had before', async () => {
  drag('raise', [0, -90]);
  await autosave(app);
  const naming = saveAs(app);
  answerWith('Second');
  await naming;
  expect([app.io.draftLoad(), app.dirty]).toEqual([null, false]);
});

it('gives the map its new name after a save that began by itself behind the question', async () => {
  localStorage.setItem('qel_session', JSON.stringify({ token: 'ada' }));
  let answer = (_: Response): void => {};
  vi.stubGlobal('fetch', () => new Promise((resolve) => (answer = resolve)));
  const { id } = app.map.meta;
  const naming = saveAs(app);
  const saving = save(app, true);
  answerWith('Second');
  await Promise.resolve();
  answer(Response.json({ id: 1, version: 1 }));
  await saving;
  await vi.waitFor(() => expect(app.map.meta).toMatchObject({ name: 'Second', parentId: id }));
  answer(Response.json({ id: 2, version: 1 }));
  await naming;
  expect([app.io.linkFor(id)?.serverId, app.io.linkFor(app.map.meta.id)?.serverId]).toEqual([1, 2]);
});

it('asks before a copy from the server replaces what was changed while it was made', async () => {
  let answer = (_: Response): void => {};
  vi.stubGlobal('fetch', () => new Promise((resolve) => (answer = resolve)));
  app.io.setLink(app.map.meta.id, { serverId: 1, version: 1 });
  const asked = vi.spyOn(app, 'ask').mockResolvedValue(false);
  const forking = forkCurrent(app);
  await Promise.resolve();
  drag('raise', [0, -90]);
  answer(Response.json({ id: 2, version: 1, name: 'Copy', doc: app.map }));
  await forking;
  expect([asked.mock.calls.length, app.dirty, app.map.terrainEdits.length]).toEqual([1, true, 1]);
});

it('tells once why it could not save by itself', async () => {
  localStorage.setItem('qel_session', JSON.stringify({ token: 'ada' }));
  app.autosaveOn = true;
  drag('raise', [0, -90]);
  await autosave(app);
  await autosave(app);
  const reason = translate('editor.serverError.unknown');
  const errors = [...app.toasts.root.querySelectorAll('.ed-toast-error')].map(({ textContent }) => textContent);
  expect(errors).toEqual([translate('editor.status.autosaveFailed', { reason })]);
  expect([app.dirty, app.topBar.root.textContent]).toEqual([true, expect.stringContaining('Saved in this browser')]);
});

it('counts what an imported file has lost', () => {
  const road = [
    { x: 0, z: 0 },
    { x: 5, z: 0 },
  ];
  const lake = { x: 0, z: 0, radius: 5 };
  const zones = [{ zMin: 0, zMax: 90, hub: { x: 0, z: 0 }, lakes: [lake, 7] }];
  const objects = [{ itemId: 'ore', positions: [{ x: 0, z: 0 }, null] }];
  const file = { content: { zones, objects, roads: Array(130).fill(road) }, biomePaint: { cell: 4 } };
  const text = JSON.stringify(file);
  expect(entriesIn(JSON.parse(text)) - entriesIn(normalizeMapDocument(text))).toBe(5);
});

it('gives each tool a key of its own', () => expect(toolShortcuts.size).toBe(editorTools.length));

const press = (key: string, more: KeyboardEventInit = {}): void =>
  onKeyDown(app, new KeyboardEvent('keydown', { key, ...more }));

it('knows its keys by their place where a layout has other letters', () => {
  press('к', { code: 'KeyR' });
  press('х', { code: 'BracketLeft' });
  expect([app.tool, app.brushRadius]).toEqual(['raise', 12]);
  drag('raise', [0, -90]);
  // A French W lies where others have their Z.
  press('w', { code: 'KeyZ', ctrlKey: true });
  expect(app.map.terrainEdits).toHaveLength(1);
  press('я', { code: 'KeyZ', ctrlKey: true });
  expect(app.map.terrainEdits).toHaveLength(0);
});

it('leaves no change of a placement outside the history, whatever interrupts it', async () => {
  const tree = { assetId: 'foliage/oak_1', x: 0, z: 0, rotY: 0, scale: 1, collide: false };
  const { placements } = app.map;
  placements.push({ ...tree }, { ...tree, x: 9 });
  selectPlacement(app, 0);
  turn();
  selectPlacement(app, 1);
  expect([app.undo.depth, app.dirty]).toEqual([1, true]);

  beginPlacementDrag(app, 0);
  updateSelectedPlacement(app, { x: 50 }, false);
  press('Escape');
  updateSelectedPlacement(app, { x: 20_000 }, false);
  endPlacementDrag(app);
  // As far out as a map is read back.
  expect([app.undo.depth, placements[0].x]).toEqual([2, 10_000]);

  document.body.append(app.root);
  const answer = app.ask({ title: 'Sure?', body: '' });
  press('Delete');
  expect(placements).toHaveLength(2);
  app.root.querySelector<HTMLElement>('.ed-modal-actions button')?.click();
  expect(await answer).toBe(false);
  press('Delete');
  expect(placements).toHaveLength(1);
  app.doUndo();
  app.doUndo();
  app.doUndo();
  expect(placements).toEqual([tree, { ...tree, x: 9 }]);
});

it('deletes nothing that an undo or redo has moved to the place of what was selected', () => {
  const { placements } = app.map;
  for (const x of [0, 9, 18]) placements.push({ assetId: 'foliage/oak_1', x, z: 0, rotY: 0, scale: 1, collide: false });
  const { camps } = app.content;
  const count = camps.length;
  selectPlacement(app, 0);
  press('Delete');
  selectPlacement(app, 1);
  app.doUndo();
  press('Delete');
  expect(placements).toHaveLength(3);

  app.setTool('camp');
  app.selectedCamp = 0;
  vi.spyOn(navigator, 'userAgent', 'get').mockReturnValueOnce('Mozilla/5.0 (Macintosh)');
  press('Backspace');
  for (const [step, left] of [
    [() => app.doUndo(), count],
    [() => app.doRedo(), count - 1],
  ] as const) {
    app.selectedCamp = 1;
    app.selectedKey = 'camp:1';
    step();
    press('Delete');
    expect([camps.length, app.selectedKey]).toEqual([left, null]);
  }
});

it('calls the creature of every camp in the land by its name', () => {
  const { mobOptions } = inspectorDeps(app);
  const nameless = app.content.camps.filter(({ mobId }, index) => {
    app.selectedCamp = index;
    return !mobOptions().some(({ id, label }) => id === mobId && label !== id);
  });
  expect(nameless).toEqual([]);
});

it('calls lands and quests as the game does in the author’s language', async () => {
  const [{ title, stages }] = kal7ArcQuests;
  const english = [title, stages[0].text, template.zones[0].name];
  const left = () => {
    app.quests.setVisible(false);
    app.quests.open();
    const lands = inspectorDeps(app).zones();
    return english.filter((text) => `${app.quests.root.textContent}${lands.map(({ name }) => name)}`.includes(text));
  };
  expect(left()).toEqual(english);
  await speakAlso('names', 'kal7', 'kal7Stories');
  await loadAllTexts('de_DE');
  setLanguage('de_DE');
  try {
    expect(left()).toEqual([]);
  } finally {
    setLanguage('en');
  }
});

it('obeys at once after the wheel has turned something, though more turns may follow', () => {
  const { placements } = app.map;
  placements.push({ assetId: 'foliage/oak_1', x: 0, z: 0, rotY: 0, scale: 1, collide: false });
  selectPlacement(app, 0);
  turn();
  app.doUndo();
  expect([placements[0].rotY, app.undo.depth]).toEqual([0, 0]);
  turn();
  press('ArrowRight');
  expect([placements[0].x, app.undo.depth]).toEqual([0.5, 2]);
  turn();
  press('r');
  expect([app.tool, app.undo.depth]).toEqual(['raise', 3]);
});

it('puts a marker back where it was itself, though the camp before it is gone', () => {
  const [, camp] = app.content.camps;
  const place = { ...camp.center };
  app.setTool('camp');
  app.selectedCamp = 0;
  deleteSelectedCamp(app);
  app.setTool('select');
  app.selectedKey = 'camp:0';
  const deps = inspectorDeps(app);
  deps.updateMarker('x', place.x + 9);
  deps.resetMarker();
  expect(camp.center).toEqual(place);
});

it('takes back no step while a marker is dragged on the map from above', () => {
  drag('raise', [0, -90]);
  app.setTool('select');
  Object.assign(app.canvas, { width: 800, height: 600, setPointerCapture() {} });
  const [{ point }] = app.entities;
  const { sx, sy } = app.cam.worldToScreen(point, app.canvas);
  const point2d = (type: string, clientX: number) =>
    app.canvas.dispatchEvent(new PointerEvent(type, { button: 0, clientX, clientY: sy }));
  const { x } = point;
  point2d('pointerdown', sx);
  point2d('pointermove', sx + 30);
  app.doUndo();
  expect([app.undo.depth, point.x > x]).toEqual([1, true]);
  point2d('pointerup', sx + 30);
  expect(app.undo.depth).toBe(2);
  app.doUndo();
  expect(point.x).toBe(x);
});

it('frames the whole map when it is first seen from above, at the size that it has there', () => {
  Object.defineProperties(app.host2d, { clientWidth: { value: 2560 }, clientHeight: { value: 1440 } });
  const small = app.cam.pxPerYard;
  app.setViewMode('2d');
  expect([app.canvas.width, app.cam.pxPerYard > small]).toEqual([2560, true]);
});

it('draws the map from above with all pixels of a dense screen, and finds things by those of the page', () => {
  vi.stubGlobal('devicePixelRatio', 2);
  Object.defineProperties(app.host2d, { clientWidth: { value: 800 }, clientHeight: { value: 600 } });
  app.setViewMode('2d');
  vi.stubGlobal('devicePixelRatio', 1);
  expect([app.canvas.width, vp(app)]).toEqual([1600, { width: 800, height: 600 }]);
});

it('sows where one looks, but round a town and a camp where they are now', () => {
  const { hub } = app.content.zones[0];
  const old = { x: hub.x, z: hub.z };
  const isSownIn = ({ x, z }: { x: number; z: number }, radius: number): boolean => {
    app.scatterCount = 100;
    Object.assign(app.cam.center, { x, z });
    runScatter(app);
    const away = app.map.placements.map((placed) => Math.max(Math.abs(placed.x - x), Math.abs(placed.z - z)));
    expect([away.length > 20, Math.max(...away) <= 50]).toEqual([true, true]);
    const found = app.map.placements.some((placed) => Math.hypot(placed.x - x, placed.z - z) < radius);
    app.doUndo();
    return found;
  };
  app.palette.selectedAssetId = 'foliage/oak_1';
  app.selectedKey = app.entities.find(({ kind }) => kind === 'hub')?.key ?? null;
  expect(isSownIn(old, hub.radius)).toBe(false);
  inspectorDeps(app).updateMarker('x', old.x - 120);
  expect(isSownIn(hub, hub.radius)).toBe(false);
  app.doUndo();
  expect(isSownIn(old, hub.radius)).toBe(false);

  const quiet = app.map.placements.length;
  app.setTool('camp');
  campClick(app, { x: 60, z: -120 });
  updateSelectedCamp(app, { radius: 30 });
  expect([isSownIn({ x: 60, z: -120 }, 25), quiet]).toEqual([false, 0]);
});

it('ends a preview when the slider is let go where it began, without a step of the history', () => {
  app.map.placements.push({ assetId: 'foliage/oak_1', x: 0, z: 0, rotY: 0, scale: 1, collide: false });
  selectPlacement(app, 0);
  const slider = app.root.querySelector('.ed-slider input') as HTMLInputElement;
  const { value } = slider;
  for (const moved of ['90', value]) {
    slider.value = moved;
    slider.dispatchEvent(new Event('input'));
  }
  expect(app.isBusy).toBe(true);
  slider.dispatchEvent(new Event('pointerup'));
  expect([app.isBusy, app.undo.depth]).toEqual([false, 0]);
});

it('leaves the word that was looked for when a category is chosen', async () => {
  editorAssetCatalog.push({ id: 'town/inn', label: 'Inn', category: 'town' });
  app.setTool('place');
  await vi.waitFor(() => expect(app.root.querySelector('.ed-tile')).not.toBeNull());
  const search = app.root.querySelector('.ed-palette-filter') as HTMLInputElement;
  const tiles = () => [...app.root.querySelectorAll('.ed-tile-label')].map((label) => label.textContent);
  search.value = 'inn';
  search.dispatchEvent(new Event('input'));
  expect(tiles()).toEqual(['Inn']);
  app.root.querySelector<HTMLElement>('.ed-palette-tabs button')?.click();
  expect([tiles(), search.value]).toEqual([['Oak 1'], '']);
});

it('paints a map whose zones lie far apart so that it can be read again, and resets water that nobody changed', async () => {
  const corner = (at: number) => ({ zMin: at, zMax: at + 1000, xMin: at, xMax: at + 1000, hub: { x: at, z: at } });
  const wide = normalizeMapDocument({ meta: { id: 'wide' }, content: { zones: [corner(-10_000), corner(9000)] } });
  if (wide) await loadMap(app, wide);
  drag('paint', [9500, 9500]);
  expect(normalizeMapDocument(JSON.stringify(app.map))).toHaveProperty('biomePaint');
  commitWater(app, WATER_LEVEL);
  expect(app.map).not.toHaveProperty('waterLevel');
});
