import { soundEffects } from '../../game/audio/soundEffects';
import { zoneAt, zoneContaining, zonesOf } from '../../game/content/activeWorld';
import type { InteriorSite } from '../../game/content/instances/interiors';
import { delveDefAt, dungeonAtX, type Space, spaceAt } from '../../game/content/instances/space';
import type { Point } from '../../game/content/shared/geometry';
import { terrainBounds, zoneRectangle } from '../../game/content/terrain/chunk';
import { WORLD_MAP_KEY } from '../../game/content/terrain/paint/mapGround';
import type { ZoneDef } from '../../game/content/zones/zoneDef';
import { isTyping } from '../../game/input/keyOwner';
import { escapeHtml } from '../../game/language/format';
import { translateMarked } from '../../game/language/page';
import { translate } from '../../game/language/translate';
import type { HudServices, HudWindow } from '../hud/services';
import { byId } from '../kit/elements';
import { setDialogA11y } from '../kit/focus';
import { applyUiIcons } from '../kit/uiIcons';
import { tooltipLine } from '../tooltips/itemParts';
import { fieldChart } from './battleground/loadFieldChart';
import { drawChartFrame, drawCompassRose, drawTitle } from './chart';
import {
  ARROWS,
  CONTINENT_KEYS,
  type ContinentRegion,
  continentMapLayout,
  fitsOnePicture,
  nextContinentZone,
  regionAt,
} from './continent';
import { paintContinent } from './continentPainter';
import { wireMapGestures } from './gestures';
import { MapBackgrounds } from './ground/backgrounds';
import { GroundLayer } from './ground/groundLayer';
import { interiorDrawing, interiorPlaceAt, interiorTitle, interiorView, isOnContinent } from './interiorPlan';
import { DungeonMapPainter, dawnholdMapSpec, lastKeepMapSpec } from './keeps/dungeonMapPainter';
import { levelsText } from './levelsText';
import { drawMarkers } from './markers/drawMarkers';
import { FINGER_REACH, MOUSE_REACH, mapTooltipAt, titleHtml } from './markers/hover';
import { type MapModel, overworldMapModel, zoneName } from './markers/mapModel';
import { MapMarkerLabels } from './markers/markerWords';
import { OverworldMapPainter } from './overworldMapPainter';
import { beginSheet, penOf, whenEmptied } from './pen';
import { drawPitchPlan, pitchView } from './pitchPlan';
import { centerPutting, type MapView, pointerOnMap, regionView, stepped, toWorld } from './projection';
import './mapWindow.css';

const MAP_SIZE = 560;
/** Of its own pixels to one of the screen: with more, nobody could read the names on a phone. */
const DENSEST = 7 / 6;
const ZOOM_STEPS = [1, 1.5, 2, 3, 4, 6];
const PING_ZOOM = 2;
/** Of the map's side, by which an arrow key moves it. */
const KEY_STEP = 1 / 8;
/** As often as the map in the corner. */
const RIFT_REPAINT_MS = 100;

const MARKUP = `
  <div class="panel-title">
    <span id="map-title" data-i18n="hud.core.mapTitle">World Map</span>
    <button type="button" id="map-level-toggle" class="btn"></button>
    <button type="button" id="map-close" class="x-btn" data-i18n-aria="hud.core.mapClose" data-close data-icon="close"></button>
  </div>
  <canvas id="map-canvas" data-i18n-aria="hud.core.mapCanvasLabel" width="560" height="560" tabindex="0" aria-describedby="map-summary map-marker-summary"></canvas>
  <div id="map-zoom">
    <button type="button" id="map-zoom-in" data-i18n-aria="hud.core.zoomIn" class="btn">+</button>
    <button type="button" id="map-zoom-out" data-i18n-aria="hud.core.zoomOut" class="btn">−</button>
  </div>
  <div class="visually-hidden"><div id="map-summary" role="status"></div><div id="map-marker-summary"></div></div>`;

/** The map of a zone, to be zoomed and dragged, and behind it the map of all lands. */
export class MapWindow implements HudWindow {
  readonly backgrounds: MapBackgrounds;
  private readonly lastKeepMapPainter = new DungeonMapPainter(lastKeepMapSpec);
  private readonly dawnholdMapPainter = new DungeonMapPainter(dawnholdMapSpec);
  /** Of the last paint; null while all lands are shown. */
  model: MapModel | null = null;
  private continentRegions: ContinentRegion[] = [];
  private readonly canvas: HTMLCanvasElement;
  private readonly pen: ReturnType<typeof penOf>;
  private readonly mapPainter: OverworldMapPainter;
  private readonly words = new MapMarkerLabels();
  private mapLevel: 'zone' | 'continent' = 'zone';
  private mapZoom = 1;
  private mapCenter: Point | null = null;
  private mapPing: Point | null = null;
  private mapZoneOverride: string | null = null;
  private mapHoverZone: string | null = null;
  private mapZoneId = '';
  /** The point of the world that the pointer holds while it drags. */
  private mapDrag: Point | null = null;
  private pointer: MouseEvent | null = null;
  private tooltip = '';
  /** The canvas has as many pixels as the screen gives it, so that names stay sharp at any scale. */
  private pixels = MAP_SIZE;
  private size = MAP_SIZE;
  private stale = false;
  private riftDueAt = 0;
  /** Where the player was at the last paint: the land, or one of the places beyond it. */
  private space: Space = 'overworld';

  constructor(
    private readonly hud: HudServices,
    readonly root: HTMLElement,
  ) {
    root.innerHTML = MARKUP;
    applyUiIcons(root);
    translateMarked(root);
    this.canvas = byId<HTMLCanvasElement>('map-canvas');
    this.pen = penOf(this.canvas);
    const { world, seed } = hud.world().cfg;
    this.backgrounds = new MapBackgrounds(world, seed);
    this.mapPainter = new OverworldMapPainter(new GroundLayer(this.backgrounds, world));
    setDialogA11y(this.root, { labelledBy: 'map-title' });
    byId('map-level-toggle').addEventListener('click', () => this.toggleLevel());
    byId('map-zoom-in').addEventListener('click', () => this.zoomMap(1));
    byId('map-zoom-out').addEventListener('click', () => this.zoomMap(-1));
    new ResizeObserver(() => this.measure()).observe(this.canvas);
    addEventListener('resize', () => this.measure());
    const writeAnew = (): void => {
      this.mapPainter.texts.clear();
      this.stale = true;
    };
    // Letters beyond plain Latin come in files of their own, after they were first painted in a stand-in.
    document.fonts?.addEventListener('loadingdone', writeAnew);
    whenEmptied(writeAnew);
    this.wireCanvas();
  }

  get isOpen(): boolean {
    return this.root.style.display === 'block';
  }

  toggle(): void {
    if (this.isOpen) this.close();
    else this.open();
  }

  /** On the player's zone, or close up on a point that is to be shown to him. */
  open(ping: Point | null = null): void {
    this.hud.closeOtherWindows(this.root);
    soundEffects.click();
    this.space = this.playersSpace();
    this.showZone(ping && zoneAt(ping.x, ping.z).id);
    this.mapPing = ping;
    if (this.hasWorldPicture()) this.backgrounds.prewarmMapBg(WORLD_MAP_KEY);
    if (ping) this.setZoom(PING_ZOOM, ping);
    this.root.style.display = 'block';
    if (!isTyping()) this.root.focus({ preventScroll: true });
    this.measure();
  }

  close(): void {
    this.root.style.display = 'none';
    this.mapPing = this.mapZoneOverride = this.mapDrag = this.pointer = null;
    this.showTooltip('');
  }

  refreshIfChanged(): void {
    this.stale = true;
  }

  /** However many events ask for it, the map is painted once a frame at most. */
  everyFrame(now: number): void {
    if (!this.isOpen) return;
    // There a step to the side decides over life and death.
    if (now >= this.riftDueAt && this.playersSpace() === 'rift') {
      this.riftDueAt = now + RIFT_REPAINT_MS;
      this.stale = true;
    }
    if (this.stale) this.updateMapWindow();
  }

  relocalize(): void {
    this.mapPainter.texts.clear();
  }

  private measure(): void {
    if (!this.isOpen) return;
    const { width } = this.canvas.getBoundingClientRect();
    this.pixels = Math.round(width * devicePixelRatio) || MAP_SIZE;
    this.size = Math.min(MAP_SIZE, Math.round(width * DENSEST) || MAP_SIZE);
    this.stale = true;
  }

  private playersSpace(): Space {
    return spaceAt(this.hud.world().player.pos.x);
  }

  /** In the open land: of who is in a dungeon, its door. */
  private playersPlace(): Point {
    const { pos } = this.hud.world().player;
    return (dungeonAtX(pos.x) ?? delveDefAt(pos.x))?.doorPos ?? pos;
  }

  private playersZone(): ZoneDef {
    const { x, z } = this.playersPlace();
    return zoneAt(x, z);
  }

  private zone(): ZoneDef {
    const zones = zonesOf(this.hud.world().cfg.world);
    return zones.find(({ id }) => id === this.mapZoneOverride) ?? this.playersZone();
  }

  private mapView(): MapView {
    return regionView(zoneRectangle(this.zone()), this.size, this.mapZoom, this.mapCenter);
  }

  private showZone(zoneId: string | null): void {
    this.mapLevel = 'zone';
    this.mapPing = this.mapHoverZone = null;
    this.setZoom(1, null);
    this.mapZoneOverride = zoneId;
    this.showTooltip('');
  }

  private setZoom(zoom: number, center: Point | null): void {
    this.mapZoom = zoom;
    this.mapCenter = zoom === 1 ? null : center;
    this.stale = true;
  }

  private toggleLevel(): void {
    this.setMapLevel(this.mapLevel === 'zone' ? 'continent' : 'zone');
  }

  private setMapLevel(level: 'zone' | 'continent'): void {
    if (!isOnContinent(this.hud.world().player.pos)) return;
    this.mapLevel = level;
    this.mapHoverZone = this.mapDrag = null;
    this.showTooltip('');
    this.stale = true;
  }

  /** About the pointer; without one, about the player at first and about the middle after that. */
  private zoomMap(direction: number, pointer?: MouseEvent): void {
    if (this.mapLevel === 'continent') {
      if (direction > 0) this.showZone(this.mapHoverZone ?? this.mapZoneOverride);
      return;
    }
    const isWhole = this.showsPlan();
    if (direction < 0 && (isWhole || this.mapZoom === 1)) {
      this.setMapLevel('continent');
      return;
    }
    if (isWhole) return;
    const before = this.mapView();
    const at = pointer && pointerOnMap(this.canvas, this.size, pointer);
    const here = this.playersPlace();
    // The map of another land would jump to its edge.
    const isOfOtherLand = this.mapZoneOverride !== null && zoneContaining(here.x, here.z)?.id !== this.mapZoneOverride;
    const { x, z } = this.mapCenter || isOfOtherLand ? before.center : here;
    const zoom = stepped(ZOOM_STEPS, this.mapZoom, direction);
    const scale = (before.scale * zoom) / this.mapZoom;
    this.setZoom(zoom, at ? centerPutting(toWorld(before, at), at, scale, this.size) : { x, z });
  }

  private wireCanvas(): void {
    const { canvas } = this;
    const on = (event: MouseEvent) => pointerOnMap(canvas, this.size, event);
    wireMapGestures(canvas, {
      zoom: (direction, at) => this.zoomMap(direction, at),
      grab: (event) => {
        const at = on(event);
        this.mapDrag = at && this.mapLevel === 'zone' && this.mapZoom > 1 ? toWorld(this.mapView(), at) : null;
        this.pointer = null;
        this.showTooltip('');
      },
      drag: (event) => {
        const at = on(event);
        if (at && this.mapDrag)
          this.setZoom(this.mapZoom, centerPutting(this.mapDrag, at, this.mapView().scale, this.size));
      },
      release: () => {
        this.mapDrag = null;
      },
      hover: (event) => {
        this.pointer = event;
        this.pointAt(event, false);
      },
      tap: (event) => this.pointAt(event, true),
    });
    canvas.addEventListener('pointerleave', ({ pointerType }) => {
      if (pointerType !== 'mouse') return;
      this.pointer = null;
      this.showTooltip('');
      if (!canvas.matches(':focus-visible')) this.hoverZone(null);
    });
    canvas.addEventListener('contextmenu', () => this.toggleLevel());
    canvas.addEventListener('click', (event) => {
      const at = this.mapLevel === 'continent' && on(event);
      const region = at && regionAt(this.continentRegions, at);
      if (region) this.showZone(region.zone.id);
    });
    canvas.addEventListener('focus', () => this.hoverZone(nextContinentZone(this.continentRegions, this.mapHoverZone)));
    canvas.addEventListener('keydown', (event) => this.onKey(event));
  }

  private onKey(event: KeyboardEvent): void {
    const opens = event.key === 'Enter' || event.key === ' ';
    const arrow = ARROWS[event.key];
    const picksZone = this.mapLevel === 'continent';
    if (picksZone ? !(opens || CONTINENT_KEYS.includes(event.key)) : !arrow || this.mapZoom === 1) return;
    event.preventDefault();
    event.stopPropagation();
    this.pointer = null;
    this.showTooltip('');
    if (!picksZone) {
      const [mx, my] = arrow.map((step) => this.size * (0.5 + step * KEY_STEP));
      this.setZoom(this.mapZoom, toWorld(this.mapView(), { mx, my }));
      return;
    }
    const zoneId = nextContinentZone(this.continentRegions, this.mapHoverZone, event.key);
    if (opens) this.showZone(zoneId);
    else this.hoverZone(zoneId);
  }

  private hoverZone(zoneId: string | null): void {
    this.stale ||= zoneId !== this.mapHoverZone;
    this.mapHoverZone = zoneId;
  }

  private pointAt(event: MouseEvent, byFinger: boolean): void {
    const at = pointerOnMap(this.canvas, this.size, event);
    if (!at) return;
    if (this.model) {
      const reach = byFinger ? FINGER_REACH * at.perClientPixel : MOUSE_REACH;
      this.showTooltip(mapTooltipAt(this.hud.world(), this.model, at, reach), event);
      return;
    }
    const region = regionAt(this.continentRegions, at);
    this.hoverZone(region?.zone.id ?? null);
    this.showTooltip(region ? regionTooltip(region) : '', event);
  }

  private showTooltip(html: string, at?: MouseEvent): void {
    if (html && at) this.hud.paintTooltipAt(html, at.clientX, at.clientY);
    else if (this.tooltip) this.hud.hideTooltip();
    this.tooltip = html;
  }

  private updateMapWindow(): void {
    const { writer } = this.hud;
    const space = this.playersSpace();
    // Whatever he was looking at, where he has been taken matters more.
    if (space !== this.space) this.showZone(null);
    this.space = space;
    const hasLevels = isOnContinent(this.hud.world().player.pos);
    if (!hasLevels) this.mapLevel = 'zone';
    const atZone = this.mapLevel === 'zone';
    this.stale = false;
    beginSheet(this.pen, this.size, this.pixels);
    this.mapPainter.texts.setPixelRatio(this.pixels / this.size);
    this.mapPainter.texts.beginRedraw();
    const { summary, markers, cursor } = atZone ? this.paintZone() : this.paintAllLands();
    writer.setText(byId('map-summary'), summary);
    writer.setText(byId('map-marker-summary'), markers);
    writer.setText(byId('map-level-toggle'), translate(`hudChrome.continentMap.${atZone ? 'toWorld' : 'toZone'}`));
    writer.setDisplay(byId('map-level-toggle'), hasLevels ? '' : 'none');
    writer.setDisplay(byId('map-zoom'), atZone && !this.showsPlan() ? 'flex' : 'none');
    writer.setAttr(this.canvas, 'aria-keyshortcuts', atZone ? null : [...CONTINENT_KEYS, 'Enter', 'Space'].join(' '));
    writer.setStyleProp(this.canvas, 'cursor', cursor);
    // What lies under a resting pointer changes with the map.
    if (this.pointer) this.pointAt(this.pointer, false);
  }

  private paintZone() {
    const place = this.interior();
    if (place) return this.paintInterior(place);
    const pitch = this.practicePitch();
    if (pitch) return this.paintPitch(pitch);
    const zone = this.zone();
    if (zone.id !== this.mapZoneId && !this.mapZoneOverride) this.setZoom(1, null);
    this.mapZoneId = zone.id;
    this.backgrounds.mapZoneBg(zone.id);
    this.continentRegions = [];
    this.model = overworldMapModel(this.hud.world(), this.mapView(), 'map');
    this.mapPainter.paintOverworld(this.pen, this.model, zone, this.mapPing, this.hud.isMobileLayout());
    const name = zoneName(zone.id);
    return {
      summary: translate('hud.core.mapSummary', { zone: name }),
      markers: this.words.describe(name, this.model),
      cursor: this.mapDrag ? 'grabbing' : this.mapZoom > 1 ? 'grab' : '',
    };
  }

  /** Of a castle that one walks through; the map in the corner shares its pictures. */
  keepPainterFor(site: InteriorSite | null): DungeonMapPainter | null {
    if (site?.interior.kind === 'lastkeep') return this.lastKeepMapPainter;
    return site?.interior.kind === 'dawnhold' ? this.dawnholdMapPainter : null;
  }

  /** Where the player is, unless he has asked for a zone. */
  private interior(): InteriorSite | null {
    return this.mapZoneOverride === null ? interiorPlaceAt(this.hud.world().player.pos) : null;
  }

  private practicePitch(): Point | null {
    const { player, cupInfo } = this.hud.world();
    return this.mapZoneOverride === null && spaceAt(player.pos.x) === 'practicePitch'
      ? (cupInfo?.match?.origin ?? null)
      : null;
  }

  /** Of a place that is always shown whole. */
  private showsPlan(): boolean {
    return Boolean(this.interior() ?? this.practicePitch());
  }

  private paintPitch(origin: Point) {
    const view = pitchView(origin, this.size);
    drawPitchPlan(this.pen, view, origin);
    return this.finishPlan(overworldMapModel(this.hud.world(), view, 'map'), translate('hudChrome.vcup.practicePitch'));
  }

  private paintInterior(place: InteriorSite) {
    const { pen, mapPainter } = this;
    const world = this.hud.world();
    const keep = this.keepPainterFor(place);
    const chart = place.interior.kind === 'battleground' ? fieldChart() : undefined;
    const title =
      keep?.paintWorldMap(pen, world, this.size) ||
      interiorTitle(place, world.riftFloor?.tier) ||
      zoneName(this.zone().id);
    // For the northern team the chart is upside down.
    if (chart) return this.finishPlan(chart.paintFieldChart(pen, mapPainter.texts, world, this.size), title, false);
    if (keep?.shown) return this.finishPlan(keep.shown, title);
    const view = interiorView(place, this.size);
    interiorDrawing()?.drawInteriorPlan(pen, view, place, world.riftBossDeathZones());
    return this.finishPlan(overworldMapModel(world, view, 'map'), title);
  }

  /** What lies over the ground of any plan. */
  private finishPlan(model: MapModel, title: string, isNorthUp = true) {
    const { pen, mapPainter } = this;
    this.continentRegions = [];
    this.model = model;
    drawChartFrame(pen, this.size);
    drawTitle(pen, mapPainter.texts, title, '');
    if (isNorthUp) drawCompassRose(pen, mapPainter.texts, 42, this.size - 40, 22);
    drawMarkers(pen, model.markers, 'map', this.hud.isMobileLayout());
    return {
      summary: translate('hud.core.mapSummary', { zone: title }),
      markers: this.words.describe(title, this.model),
      cursor: '',
    };
  }

  private hasWorldPicture(): boolean {
    return fitsOnePicture(zonesOf(this.hud.world().cfg.world), terrainBounds(), MAP_SIZE);
  }

  private paintAllLands() {
    const world = this.hud.world();
    const zones = zonesOf(world.cfg.world);
    const here = this.playersZone().id;
    const ground = this.hasWorldPicture() ? this.backgrounds.mapZoneBg(WORLD_MAP_KEY) : undefined;
    const layout = continentMapLayout(zones, here, this.size, ground?.finished ? ground.region : null);
    const hoveredId = this.mapHoverZone;
    paintContinent(this.pen, this.mapPainter.texts, world, layout, {
      size: this.size,
      picture: ground?.picture ?? null,
      hoveredId,
    });
    this.model = null;
    this.continentRegions = layout.regions;
    const hovered = zones.find(({ id }) => id === hoveredId);
    const summary = [translate('hudChrome.continentMap.summary', { count: zones.length, zone: zoneName(here) })];
    if (hovered)
      summary.push(
        translate('hudChrome.continentMap.selected', { zone: zoneName(hovered.id), levels: levelsText(hovered) }),
      );
    return {
      summary: summary.join(' '),
      markers: this.words.describe(translate('hudChrome.continentMap.title')),
      cursor: hovered ? 'pointer' : '',
    };
  }
}

function regionTooltip({ zone, isCurrent }: ContinentRegion): string {
  return `${titleHtml(zoneName(zone.id))}<div>${escapeHtml(levelsText(zone))}</div>
    ${isCurrent ? tooltipLine('tt-green', 'hudChrome.continentMap.here') : ''}
    ${tooltipLine('tt-sub', 'hudChrome.continentMap.openHint')}`;
}
