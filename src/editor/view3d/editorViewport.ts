// The land as the game draws it, seen by the editor's camera. The world in it stands still: nobody ticks it.

import { Raycaster, Vector2 } from 'three';
import { TICK_SECONDS } from '../../game/content/shared/constants';
import { fixDayPhase } from '../../game/content/shared/dayCycle';
import type { Point } from '../../game/content/shared/geometry';
import { terrainHeight } from '../../game/content/terrain/lattice';
import type { BlockerSegment, WorldAssembly } from '../../game/content/zones/assembly';
import type { Bounds } from '../../game/content/zones/zoneDef';
import { pinchesPage } from '../../game/input/wheelSteps';
import { activateGraphics, graphicsProfile } from '../../game/settings/graphics';
import { SettingsStore } from '../../game/settings/settings';
import { kal7Rules } from '../../game/sim/kal7/kal7Rules';
import { World } from '../../game/sim/world/world';
import { runAssetGroupWarmers } from '../../game/start/arrival/warming';
import { localWorldConfig } from '../../game/start/localWorld';
import { clearBrushRing, patchBrushRing, setBrushRing } from '../../render/editing/brushRing';
import { LandFollower, redrawGround } from '../../render/editing/landFollower';
import { installKal7Picture } from '../../render/kal7/kal7Picture';
import { PlacedAssets } from '../../render/placed/placedAssets';
import { drawPlacedAssets } from '../../render/placed/placedLayer';
import { WorldRenderer } from '../../render/worldRenderer';
import type { MapDocument } from '../document/mapDocument';
import { editorElement } from '../kit/elements';
import { EMPTY_BOUNDS, isEmpty, unionBounds } from '../model/stamps';
import { EditorCameraRig } from './editorCameraRig';
import { EditorSigns } from './editorSigns';
import { placeContent, respawnCamps, settle } from './standingUnits';

export interface ViewportHooks {
  toolActive(): boolean;
  onEditStart(point: Point, event: PointerEvent): void;
  onEditMove(point: Point, event: PointerEvent): void;
  onEditEnd(event: PointerEvent): void;
  onHover(point: Point | null): void;
  onTap(clientX: number, clientY: number, point: Point | null): void;
  placementDragEnabled(): boolean;
  onPlacementDragStart(index: number): boolean;
  onPlacementDragMove(point: Point): void;
  onPlacementDragEnd(): void;
  /** Answers whether it has used the wheel up. */
  onTransformWheel(event: WheelEvent): boolean;
}

/** What is edited. The world is the very record that the application changes. */
export interface Edited {
  map: MapDocument;
  world: WorldAssembly;
}

const surfaceMarchSteps = 480;
const surfaceMarchDistance = 720; // yards, past the ground seen from the farthest camera
const surfaceBisectSteps = 12;
const tapSlopPixels = 5;
const NOON = 0.5;
const CLEARNESS = 3;

const flyKeys: Readonly<Record<string, readonly [forward: number, right: number, up: number]>> = {
  KeyW: [1, 0, 0],
  KeyS: [-1, 0, 0],
  KeyA: [0, -1, 0],
  KeyD: [0, 1, 0],
  KeyE: [0, 0, 1],
  KeyC: [0, 0, -1],
};

export class EditorViewport {
  readonly cam = new EditorCameraRig();
  private canvas = editorElement('canvas', 'ed-canvas-3d');
  private nameplates = editorElement('div', 'ed-nameplates');
  sim: World | null = null;
  renderer: WorldRenderer | null = null;
  follower: LandFollower | null = null;
  private signs: EditorSigns | null = null;
  private seed = 0;
  private generation = 0;
  private disposed = false;
  private visible = true;
  private raf = 0;
  private lastT = 0;
  private readonly picker = new Raycaster();
  private readonly pickNdc = new Vector2();
  private dragMode: 'none' | 'edit' | 'moveplacement' | 'pan' | 'orbit' = 'none';
  private readonly lastPointer = { x: 0, y: 0 };
  private dragDist = 0;
  private readonly keys = new Set<string>();
  private selectedIndex: number | null = null;
  private areFootprintsShown = false;
  private questAnchorPoints: readonly Point[] = [];
  private selectedQuestAnchor: number | null = null;
  // Work for the moment when the view is shown again.
  private hiddenAll = false;
  private hiddenRegion: Bounds = { ...EMPTY_BOUNDS };
  private hiddenSigns = false;
  private hiddenPlacements = false;
  private listeners: (() => void)[] = [];

  constructor(
    private readonly host: HTMLElement,
    private readonly edited: () => Edited,
    private readonly hooks: ViewportHooks,
  ) {
    this.host.prepend(this.canvas, this.nameplates);
  }

  /** Whether keys steer the camera just now, and choose no tool. */
  get isNavigating(): boolean {
    return this.dragMode === 'orbit' || this.dragMode === 'pan';
  }

  async start(): Promise<void> {
    const generation = ++this.generation;
    if (!this.canvas.isConnected) {
      this.canvas = editorElement('canvas', 'ed-canvas-3d');
      this.nameplates = editorElement('div', 'ed-nameplates');
      this.host.prepend(this.canvas, this.nameplates);
    }
    const { map, world } = this.edited();
    this.seed = map.meta.seed;
    const settings = new SettingsStore();
    activateGraphics(settings.values);
    installKal7Picture();
    drawPlacedAssets((stage) => new PlacedAssets(stage, map.placements, true));
    const hero = { playerClass: 'warrior', playerName: 'Mapmaker' } as const;
    const options = { ...hero, world, rules: kal7Rules, playerClassKal7: 'warrior', seedOverride: this.seed };
    const sim = new World(localWorldConfig(options));
    const hub = map.content.zones[0]?.hub ?? { x: 0, z: 0 };
    this.lookAt(hub);
    this.movePlayer(sim);
    const isOver = (): boolean => this.disposed || generation !== this.generation;
    await runAssetGroupWarmers(graphicsProfile(), sim, () => {});
    if (isOver()) return;

    const renderer = new WorldRenderer(sim, this.canvas, this.nameplates, {
      eagerFarVista: false,
      showAllQuestObjects: true,
    });
    patchBrushRing(renderer.land.material);
    renderer.setWeatherEnabled(false);
    renderer.atmosphere.clearness = CLEARNESS;
    fixDayPhase(NOON);
    this.sim = sim;
    this.renderer = renderer;
    this.follower = new LandFollower(renderer, (regions) => settle(sim, world, regions));
    this.signs = new EditorSigns(renderer.scene, this.seed);
    this.hiddenAll = this.hiddenSigns = this.hiddenPlacements = false;
    this.hiddenRegion = { ...EMPTY_BOUNDS };
    this.setSelected(this.selectedIndex);
    this.setFootprints(this.areFootprintsShown);
    this.redrawSigns();
    try {
      await renderer.prepareZoneAt(hub.x, hub.z);
    } catch (error) {
      if (!isOver()) throw error;
    }
    if (isOver()) return;
    renderer.markUncovered();
    this.attachEvents();
    this.run();
  }

  /** The newest map wins, also over one that is still being opened. */
  async reload(): Promise<void> {
    const generation = ++this.generation;
    await this.teardownEngine();
    if (generation === this.generation) await this.start();
  }

  /** A graphics driver that starts anew has forgotten the ground that was painted on it. */
  private async renew(): Promise<void> {
    const { x, z } = this.cam.target;
    await this.reload();
    this.lookAt({ x, z });
  }

  dispose(): void {
    this.disposed = true;
    void this.teardownEngine();
  }

  // The ground under the pointer.

  surfaceAt(clientX: number, clientY: number): Point | null {
    return this.marchSurface(clientX, clientY);
  }

  private aim(clientX: number, clientY: number): Raycaster['ray'] | null {
    const { renderer, canvas, pickNdc, picker } = this;
    if (!renderer) return null;
    const { left, top, width, height } = canvas.getBoundingClientRect();
    pickNdc.set(((clientX - left) / Math.max(1, width)) * 2 - 1, 1 - ((clientY - top) / Math.max(1, height)) * 2);
    picker.setFromCamera(pickNdc, renderer.camera);
    return picker.ray;
  }

  private marchSurface(clientX: number, clientY: number): Point | null {
    const ray = this.aim(clientX, clientY);
    if (!ray) return null;
    const { origin, direction } = ray;
    const above = (distance: number): number => {
      const x = origin.x + direction.x * distance;
      const z = origin.z + direction.z * distance;
      return origin.y + direction.y * distance - terrainHeight(x, z, this.seed);
    };
    if (above(0) <= 0) return null;
    let low = 0;
    for (let i = 1; i <= surfaceMarchSteps; i++) {
      let high = (i / surfaceMarchSteps) * surfaceMarchDistance;
      if (above(high) > 0) {
        low = high;
        continue;
      }
      for (let step = 0; step < surfaceBisectSteps; step++) {
        const middle = (low + high) / 2;
        if (above(middle) > 0) low = middle;
        else high = middle;
      }
      const distance = (low + high) / 2;
      return { x: origin.x + direction.x * distance, z: origin.z + direction.z * distance };
    }
    return null;
  }

  pickPlacement(clientX: number, clientY: number): number | null {
    const layer = this.renderer?.placedAssets;
    if (!layer || !this.aim(clientX, clientY)) return null;
    const [hit] = this.picker.intersectObject(layer.group, true);
    const probe = hit ? { x: hit.point.x, z: hit.point.z } : this.surfaceAt(clientX, clientY);
    if (!probe) return null;
    const { placements } = this.edited().map;
    let found = -1;
    let closest = Infinity;
    for (const [index, { x, z }] of placements.entries()) {
      const distance = (x - probe.x) ** 2 + (z - probe.z) ** 2;
      if (distance >= closest) continue;
      closest = distance;
      found = index;
    }
    if (found < 0) return null;
    const reach = Math.max(hit ? 4 : 1.5, 2 * (placements[found].scale || 1));
    return Math.sqrt(closest) <= reach ? found : null;
  }

  // What the application tells. Hidden, the view only remembers what has gone stale.

  rebuildTerrainRegion(region: Bounds, isLayout = false): void {
    if (this.shown) redrawGround(this.shown, region, isLayout);
    else this.hiddenRegion = unionBounds(this.hiddenRegion, region);
    this.hiddenAll ||= !this.shown && isLayout;
  }

  /** The ground is there already; what stands on it follows. Without a region, all is made anew. */
  finishTerrainStroke(region?: Bounds): void {
    const { shown, follower } = this;
    if (!shown || !follower) {
      if (region) this.hiddenRegion = unionBounds(this.hiddenRegion, region);
      else this.hiddenAll = true;
      return;
    }
    this.report(region ? follower.follow(region) : follower.followEverywhere());
    this.redrawSigns();
  }

  /** A town, a lake, a person or anything else that was dragged. */
  contentMoved(): void {
    if (this.sim) placeContent(this.sim, this.edited().world);
    this.finishTerrainStroke();
  }

  campsChanged(region: Bounds): void {
    if (this.sim) respawnCamps(this.sim, this.edited().world, region);
    this.rebuildTerrainRegion(region, true);
    this.finishTerrainStroke(region);
  }

  rebuildPlacements(): void {
    const layer = this.shown?.placedAssets;
    if (layer) layer.rebuildAll(this.edited().map.placements);
    else this.hiddenPlacements = true;
  }
  placementUpdated(index: number): void {
    const layer = this.shown?.placedAssets;
    if (layer) layer.moved(this.edited().map.placements[index]);
    else this.hiddenPlacements = true;
  }
  setSelected(index: number | null): void {
    this.selectedIndex = index;
    this.renderer?.placedAssets?.setSelected(index);
  }
  setFootprints(areShown: boolean): void {
    this.areFootprintsShown = areShown;
    this.renderer?.placedAssets?.setFootprints(areShown);
  }

  setSpawnMarker(): void {
    this.redrawSigns();
  }
  rebuildBlockers(): void {
    this.redrawSigns();
  }
  setBlockerPreview(segment: BlockerSegment | null): void {
    this.signs?.showBlockerPreview(segment);
  }
  setQuestAnchors(points: readonly Point[], selected: number | null): void {
    this.questAnchorPoints = points;
    this.selectedQuestAnchor = selected;
    this.redrawSigns();
  }

  setBrush(x: number, z: number, radius: number, colour: number): void {
    setBrushRing(x, z, radius, colour);
  }
  clearBrush(): void {
    clearBrushRing();
  }

  focusAt({ x, z }: Point): void {
    this.lookAt({ x, z });
  }

  setVisible(isShown: boolean): void {
    if (this.visible === isShown) return;
    this.visible = isShown;
    if (!isShown) return;
    this.flushHiddenWork();
    this.run();
  }

  // Inside.

  /** The renderer while anybody sees it. */
  private get shown(): WorldRenderer | null {
    return this.visible ? this.renderer : null;
  }

  private report(work: Promise<unknown>): void {
    work.catch((error) => {
      if (!this.disposed) console.warn('The land could not be drawn anew', error);
    });
  }

  private redrawSigns(): void {
    if (!this.shown) {
      this.hiddenSigns = true;
      return;
    }
    const { map } = this.edited();
    this.signs?.show({
      spawn: map.playerStart ?? null,
      blockers: map.blockers ?? [],
      anchors: this.questAnchorPoints,
      selectedAnchor: this.selectedQuestAnchor,
    });
  }

  private flushHiddenWork(): void {
    const { hiddenAll, hiddenRegion, hiddenPlacements, hiddenSigns } = this;
    this.hiddenAll = this.hiddenPlacements = this.hiddenSigns = false;
    this.hiddenRegion = { ...EMPTY_BOUNDS };
    if (hiddenAll) this.finishTerrainStroke();
    else if (!isEmpty(hiddenRegion)) {
      this.rebuildTerrainRegion(hiddenRegion);
      this.finishTerrainStroke(hiddenRegion);
    }
    if (hiddenPlacements) this.rebuildPlacements();
    if (hiddenSigns) this.redrawSigns();
  }

  private lookAt({ x, z }: Point): void {
    Object.assign(this.cam.target, { x, z, y: terrainHeight(x, z, this.seed) });
  }

  /** Land and zones are brought to where the player is. */
  private movePlayer({ player }: World): void {
    const { x, z } = this.cam.target;
    const y = terrainHeight(x, z, this.seed);
    Object.assign(player.pos, { x, y, z });
    Object.assign(player.prevPos, { x, y, z });
  }

  private run(): void {
    if (this.raf !== 0 || !this.renderer) return;
    this.lastT = performance.now();
    this.raf = requestAnimationFrame(this.loop);
  }

  private readonly loop = (): void => {
    this.raf = 0;
    const { renderer, sim, cam } = this;
    if (this.disposed || !this.visible || !renderer || !sim) return;
    const now = performance.now();
    const dt = Math.min(0.05, (now - this.lastT) / 1000);
    this.lastT = now;
    this.applyKeys(dt);
    const floor = terrainHeight(cam.target.x, cam.target.z, this.seed) + 0.5;
    if (cam.target.y < floor) cam.target.y = floor;
    this.movePlayer(sim);
    renderer.editorCam = cam.pose();
    renderer.sync(1, TICK_SECONDS, null, 0, null, false, false);
    const own = renderer.views.get(sim.playerId);
    if (own?.group.visible) own.group.visible = false;
    this.raf = requestAnimationFrame(this.loop);
  };

  private applyKeys(dt: number): void {
    if (!this.isNavigating) return;
    for (const code of this.keys) {
      const [forward, right, up] = flyKeys[code];
      this.cam.fly(forward, right, up, dt);
    }
  }

  private async teardownEngine(): Promise<void> {
    cancelAnimationFrame(this.raf);
    this.raf = 0;
    this.detachEvents();
    const { renderer, canvas, nameplates } = this;
    this.signs?.dispose();
    this.signs = this.follower = null;
    this.renderer = this.sim = null;
    canvas.remove();
    nameplates.remove();
    if (!renderer) return;
    renderer.editorCam = null;
    try {
      const { context } = await renderer.shutdown();
      // The page has few of them, and wouldn't get this one back for a while.
      context.getExtension('WEBGL_lose_context')?.loseContext();
    } catch {
      // It is gone either way.
    }
  }

  // Pointer and keys.

  private attachEvents(): void {
    const { canvas } = this;
    const on = <Type extends keyof HTMLElementEventMap>(
      target: HTMLElement | Window,
      type: Type,
      hear: (event: HTMLElementEventMap[Type]) => void,
      options?: AddEventListenerOptions,
    ): void => {
      target.addEventListener(type, hear as EventListener, options);
      this.listeners.push(() => target.removeEventListener(type, hear as EventListener, options));
    };
    on(canvas, 'pointerdown', (event) => this.down(event));
    on(canvas, 'pointermove', (event) => this.move(event));
    on(canvas, 'pointerleave', () => {
      if (this.dragMode === 'none') this.hooks.onHover(null);
    });
    on(canvas, 'contextmenu', (event) => event.preventDefault());
    canvas.addEventListener('webglcontextrestored', () => this.report(this.renew()));
    on(
      canvas,
      'wheel',
      (event) => {
        if (pinchesPage(event)) return;
        event.preventDefault();
        if (!this.hooks.onTransformWheel(event)) this.cam.zoom(event.deltaY);
      },
      { passive: false },
    );
    on(window, 'pointerup', (event) => this.up(event));
    on(window, 'pointercancel', (event) => this.up(event));
    on(window, 'keydown', ({ code }) => {
      if (code in flyKeys) this.keys.add(code);
    });
    on(window, 'keyup', ({ code }) => {
      // A Mac swallows the releases of all other keys while Command is down.
      if (code.startsWith('Meta')) this.keys.clear();
      else this.keys.delete(code);
    });
    on(window, 'blur', () => this.keys.clear());
  }

  private detachEvents(): void {
    for (const stop of this.listeners.splice(0)) stop();
    this.keys.clear();
  }

  private down(event: PointerEvent): void {
    if (this.dragMode !== 'none') return;
    const { clientX, clientY, button, shiftKey } = event;
    const { hooks, canvas } = this;
    Object.assign(this.lastPointer, { x: clientX, y: clientY });
    this.dragDist = 0;
    const isLeft = button === 0;
    const ground = isLeft && hooks.toolActive() ? this.surfaceAt(clientX, clientY) : null;
    if (ground) {
      this.dragMode = 'edit';
      hooks.onEditStart(ground, event);
    } else if (isLeft && !shiftKey && !hooks.toolActive() && hooks.placementDragEnabled()) {
      const index = this.pickPlacement(clientX, clientY);
      if (index !== null && hooks.onPlacementDragStart(index)) {
        this.dragMode = 'moveplacement';
        canvas.style.cursor = 'grabbing';
      }
    }
    if (this.dragMode === 'none') this.dragMode = button === 1 || shiftKey ? 'pan' : 'orbit';
    canvas.setPointerCapture(event.pointerId);
  }

  private move(event: PointerEvent): void {
    const { clientX, clientY } = event;
    const { hooks, lastPointer, cam } = this;
    const dx = clientX - lastPointer.x;
    const dy = clientY - lastPointer.y;
    Object.assign(lastPointer, { x: clientX, y: clientY });
    this.dragDist += Math.abs(dx) + Math.abs(dy);
    if (this.dragMode === 'orbit') cam.orbit(dx, dy);
    if (this.dragMode === 'pan') cam.pan(dx, dy);
    if (this.isNavigating) return;
    const point = this.surfaceAt(clientX, clientY);
    if (this.dragMode === 'none') {
      hooks.onHover(point);
      this.updateHoverCursor(clientX, clientY);
    } else if (point && this.dragMode === 'edit') hooks.onEditMove(point, event);
    else if (point) hooks.onPlacementDragMove(point);
  }

  private up(event: PointerEvent): void {
    const { dragMode, hooks, canvas } = this;
    if (dragMode === 'none') return;
    this.dragMode = 'none';
    if (dragMode === 'edit') hooks.onEditEnd(event);
    if (dragMode === 'moveplacement') {
      hooks.onPlacementDragEnd();
      canvas.style.cursor = hooks.placementDragEnabled() ? 'grab' : '';
    }
    const isTap = dragMode === 'orbit' && event.button === 0 && this.dragDist <= tapSlopPixels;
    if (isTap) hooks.onTap(event.clientX, event.clientY, this.surfaceAt(event.clientX, event.clientY));
  }

  private updateHoverCursor(clientX: number, clientY: number): void {
    const isOver = this.hooks.placementDragEnabled() && this.pickPlacement(clientX, clientY) !== null;
    this.canvas.style.cursor = isOver ? 'grab' : '';
  }
}
