import { zoneAt } from '../../game/content/activeWorld';
import type { InteriorSite } from '../../game/content/instances/interiors';
import { spaceAt } from '../../game/content/instances/space';
import { onWheelStep } from '../../game/input/wheelSteps';
import { formatNumber } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import { read, write } from '../../game/settings/storage';
import type { HudOverlay, HudServices } from '../hud/services';
import { byId } from '../kit/elements';
import { GroundLayer } from './ground/groundLayer';
import { framedView, interiorDrawing, interiorPlaceAt, interiorTitle } from './interiorPlan';
import { MOUSE_REACH, mapTooltipAt } from './markers/hover';
import { type MapModel, overworldMapModel, zoneName } from './markers/mapModel';
import { type Pen, penOf } from './pen';
import { drawPitchPlan } from './pitchPlan';
import { type MapView, pointerOnMap, stepped, toMap } from './projection';
import { onPixels, SHEET_MARGIN, SlidingSheet } from './slidingSheet';
import './mapHud.css';

const SIZE = 162;
/** Its width in the style sheet. The canvas gets just the pixels that the screen has there. */
const SHOWN_SIZE = 170;
const PIXELS_PER_YARD = 1.5;
const ZOOM_STEPS = [0.5, 0.75, 1, 1.5, 2, 3];
/** The ground has a margin; only after the player has come this many pixels is it drawn anew. */
const GROUND_STEP = 48;

/** The round map in the corner: the player in the middle, north at the top. */
export class Minimap implements HudOverlay {
  private readonly canvas = byId<HTMLCanvasElement>('minimap');
  private readonly label = byId('zone-label');
  private readonly pen = penOf(this.canvas);
  private readonly sheet = new SlidingSheet();
  private ground: GroundLayer | undefined;
  private model: MapModel | undefined;
  private minimapZoom = ZOOM_STEPS.find((step) => step === Number(read('minimapZoom'))) ?? 1;

  constructor(private readonly hud: HudServices) {
    byId('minimap-zoom-in').addEventListener('click', () => this.stepZoom(1));
    byId('minimap-zoom-out').addEventListener('click', () => this.stepZoom(-1));
    onWheelStep(this.canvas, (direction) => this.stepZoom(direction));
    this.canvas.addEventListener('pointermove', (event) => this.pointAt(event));
    this.canvas.addEventListener('pointerleave', () => hud.hideTooltip());
    this.relocalize();
  }

  everyFrame(_now: number, dt: number): void {
    this.sheet.slideUnder(this.hud.world().player, this.pen, dt);
  }

  everyTenth(): void {
    const { hud } = this;
    const { player, cupInfo } = hud.world();
    const { x, z } = player.pos;
    const practice = spaceAt(x) === 'practicePitch' ? cupInfo?.match : null;
    const place = interiorPlaceAt({ x, z });
    const pixels = Math.round(SHOWN_SIZE * hud.uiScale() * devicePixelRatio);
    const scale = PIXELS_PER_YARD * this.minimapZoom;
    const view = { center: onPixels(player.pos, scale, pixels / SIZE), scale, size: SIZE };
    const pen = this.sheet.begin(SIZE, pixels);
    let title: string | null = null;
    if (place) title = this.paintPlace(pen, view, place);
    else {
      this.model = overworldMapModel(hud.world(), view, 'minimap');
      if (practice) {
        title = translate('hudChrome.vcup.practicePitch');
        drawPitchPlan(pen, view, practice.origin);
      } else this.drawGround(pen, view);
    }
    if (this.model) this.sheet.finish(this.model, player, hud.isMobileLayout());
    hud.writer.setText(this.label, title || zoneName(zoneAt(x, z).id));
  }

  relocalize(): void {
    byId('minimap-zoom-label').textContent = translate('hud.core.minimapZoom', {
      zoom: formatNumber(this.minimapZoom),
    });
  }

  private paintPlace(pen: Pen, around: MapView, place: InteriorSite): string | null {
    const { hud } = this;
    const world = hud.world();
    const keep = hud.windows.map.keepPainterFor(place);
    const keepTitle = keep?.paintMinimap(pen, world, SIZE, this.minimapZoom);
    const view = framedView(place, SIZE, this.minimapZoom, around.center) ?? around;
    if (!keep) interiorDrawing()?.drawInteriorPlan(pen, view, place, world.riftBossDeathZones());
    this.model = keep?.shown ?? overworldMapModel(world, view, 'minimap');
    return keepTitle || interiorTitle(place, world.riftFloor?.tier, true);
  }

  private drawGround(pen: Pen, view: MapView): void {
    const { center, scale } = view;
    const { a: density, e: inset } = pen.getTransform();
    const snap = (yards: number) => (Math.round((yards * scale) / GROUND_STEP) * GROUND_STEP) / scale;
    const ground = {
      center: { x: snap(center.x), z: snap(center.z) },
      scale,
      size: SIZE + GROUND_STEP + 2 * SHEET_MARGIN,
    };
    const { mx, my } = toMap(view, ground.center);
    const corner = (middle: number) => Math.round((middle - ground.size / 2) * density) + inset;
    this.ground ??= new GroundLayer(this.hud.windows.map.backgrounds, this.hud.world().cfg.world);
    // Pixel on pixel, the ground is copied instead of filtered.
    pen.save();
    pen.resetTransform();
    pen.drawImage(this.ground.picture(ground, Math.round(ground.size * density)), corner(mx), corner(my));
    pen.restore();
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
