import { zoneAt } from '../../game/content/activeWorld';
import type { InteriorSite } from '../../game/content/instances/interiors';
import { spaceAt } from '../../game/content/instances/space';
import type { Point } from '../../game/content/shared/geometry';
import { formatNumber } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import { read, write } from '../../game/settings/storage';
import type { HudOverlay, HudServices } from '../hud/services';
import { byId, releaseFocusAfterClick } from '../kit/elements';
import { onWheelStep } from './gestures';
import { drawInteriorPlan, framedView, interiorPlaceAt, interiorTitle } from './interiorPlan';
import { drawMarkers, drawQuestAreas } from './markers/drawMarkers';
import { MOUSE_REACH, mapTooltipAt } from './markers/hover';
import { type MapModel, overworldMapModel, zoneName } from './markers/mapModel';
import { beginSheet, penOf } from './pen';
import { drawPitchPlan } from './pitchPlan';
import { pointerOnMap, stepped } from './projection';
import { onPixels, SlidingLand } from './slidingLand';
import './mapHud.css';

const SIZE = 162;
/** Its width in the style sheet. The canvas gets just the pixels that the screen has there. */
const SHOWN_SIZE = 170;
const PIXELS_PER_YARD = 1.5;
const ZOOM_STEPS = [0.5, 0.75, 1, 1.5, 2, 3];

/** The round map in the corner: the player in the middle, north at the top. */
export class Minimap implements HudOverlay {
  private readonly canvas = byId<HTMLCanvasElement>('minimap');
  private readonly label = byId('zone-label');
  private readonly pen = penOf(this.canvas);
  private land: SlidingLand | undefined;
  private isOnLand = false;
  private model: MapModel | undefined;
  private minimapZoom = ZOOM_STEPS.find((step) => step === Number(read('minimapZoom'))) ?? 1;

  constructor(private readonly hud: HudServices) {
    releaseFocusAfterClick(byId('minimap-wrap'));
    byId('minimap-zoom-in').addEventListener('click', () => this.stepZoom(1));
    byId('minimap-zoom-out').addEventListener('click', () => this.stepZoom(-1));
    onWheelStep(this.canvas, (direction) => this.stepZoom(direction));
    this.canvas.addEventListener('pointermove', (event) => this.pointAt(event));
    this.canvas.addEventListener('pointerleave', () => hud.hideTooltip());
    this.relocalize();
  }

  everyFrame(_now: number, dt: number): void {
    if (this.isOnLand) this.land?.slideUnder(this.hud.world().player, this.pen, dt);
  }

  everyTenth(): void {
    const { hud } = this;
    const { player, cupInfo } = hud.world();
    const { x, z } = player.pos;
    const practice = spaceAt(x) === 'practicePitch' ? cupInfo?.match : null;
    const place = interiorPlaceAt({ x, z });
    const pixels = Math.round(SHOWN_SIZE * hud.uiScale() * devicePixelRatio);
    this.isOnLand = !place && !practice;
    if (this.isOnLand) this.redrawLand(pixels);
    // The style sheet makes it round.
    else beginSheet(this.pen, SIZE, pixels);
    const title = practice ? this.paintPitch(practice.origin) : place && this.paintPlace(place);
    hud.writer.setText(this.label, title || zoneName(zoneAt(x, z).id));
  }

  private get scale(): number {
    return PIXELS_PER_YARD * this.minimapZoom;
  }

  relocalize(): void {
    byId('minimap-zoom-label').textContent = translate('hud.core.minimapZoom', {
      zoom: formatNumber(this.minimapZoom),
    });
  }

  private redrawLand(pixels: number): void {
    const { hud } = this;
    const world = hud.world();
    const { scale } = this;
    const center = onPixels(world.player.pos, scale, pixels / SIZE);
    this.land ??= new SlidingLand(hud.windows.map.backgrounds, world.cfg.world);
    this.model = overworldMapModel(world, { center, scale, size: SIZE }, 'minimap');
    this.land.redraw(this.model, pixels, hud.isMobileLayout());
  }

  private paintPitch(origin: Point): string {
    const { x, z } = this.hud.world().player.pos;
    const view = { center: { x, z }, scale: this.scale, size: SIZE };
    drawPitchPlan(this.pen, view, origin);
    this.paintSigns(overworldMapModel(this.hud.world(), view, 'minimap'));
    return translate('hudChrome.vcup.practicePitch');
  }

  private paintPlace(place: InteriorSite): string | null {
    const { hud, pen } = this;
    const world = hud.world();
    const keep = hud.windows.map.keepPainterFor(place);
    const keepTitle = keep?.paintMinimap(pen, world, SIZE, this.minimapZoom);
    if (keep?.shown) this.paintSigns(keep.shown);
    else {
      const { x, z } = world.player.pos;
      const center = { x, z };
      const view = framedView(place, SIZE, this.minimapZoom, center) ?? { center, scale: this.scale, size: SIZE };
      drawInteriorPlan(pen, view, place, world.riftBossDeathZones());
      this.paintSigns(overworldMapModel(world, view, 'minimap'));
    }
    return keepTitle || interiorTitle(place, world.riftFloor?.tier, true);
  }

  private paintSigns(model: MapModel): void {
    this.model = model;
    drawQuestAreas(this.pen, model);
    drawMarkers(this.pen, model.markers, 'minimap', this.hud.isMobileLayout());
  }

  private stepZoom(direction: number): void {
    this.minimapZoom = stepped(ZOOM_STEPS, this.minimapZoom, direction);
    write('minimapZoom', String(this.minimapZoom));
    this.relocalize();
  }

  private pointAt(event: PointerEvent): void {
    const at = event.pointerType === 'mouse' && pointerOnMap(this.canvas, SIZE, event);
    const html = at && this.model && mapTooltipAt(this.hud.world(), this.model, at, MOUSE_REACH);
    if (html) this.hud.paintTooltipAt(html, event.clientX, event.clientY);
    else this.hud.hideTooltip();
  }
}
