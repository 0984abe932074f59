import { zoneAt } from '../../game/content/activeWorld';
import { spaceAt } from '../../game/content/instances/space';
import { formatNumber } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import { read, write } from '../../game/settings/storage';
import type { HudOverlay, HudServices } from '../hud/services';
import { byId, releaseFocusAfterClick } from '../kit/elements';
import { onWheelStep } from './gestures';
import { GroundLayer } from './ground/groundLayer';
import { drawInteriorPlan, framedView, interiorPlaceAt, interiorTitle } from './interiorPlan';
import { drawMarkers, drawQuestAreas } from './markers/drawMarkers';
import { MOUSE_REACH, mapTooltipAt } from './markers/hover';
import { type MapModel, overworldMapModel, zoneName } from './markers/mapModel';
import { beginSheet, penOf } from './pen';
import { drawPitchPlan } from './pitchPlan';
import { type MapView, pointerOnMap, stepped, toMap } from './projection';
import './mapHud.css';

const SIZE = 162;
/** Its width in the style sheet. The canvas gets just the pixels that the screen has there. */
const SHOWN_SIZE = 170;
const PIXELS_PER_YARD = 1.5;
const ZOOM_STEPS = [0.5, 0.75, 1, 1.5, 2, 3];
/** The ground is drawn with a margin and slid under the player; only after this many pixels is it drawn anew. */
const GROUND_STEP = 48;

/** The round map in the corner: the player in the middle, north at the top. */
export class Minimap implements HudOverlay {
  private readonly canvas = byId<HTMLCanvasElement>('minimap');
  private readonly label = byId('zone-label');
  private readonly pen = penOf(this.canvas);
  private ground: GroundLayer | undefined;
  private model: MapModel | undefined;
  private zoom = ZOOM_STEPS.find((step) => step === Number(read('minimapZoom'))) ?? 1;

  constructor(private readonly hud: HudServices) {
    releaseFocusAfterClick(byId('minimap-wrap'));
    byId('minimap-zoom-in').addEventListener('click', () => this.stepZoom(1));
    byId('minimap-zoom-out').addEventListener('click', () => this.stepZoom(-1));
    onWheelStep(this.canvas, (direction) => this.stepZoom(direction));
    this.canvas.addEventListener('pointermove', (event) => this.pointAt(event));
    this.canvas.addEventListener('pointerleave', () => hud.hideTooltip());
    this.relocalize();
  }

  everyTenth(): void {
    const { hud, pen } = this;
    const world = hud.world();
    const { x, z } = world.player.pos;
    const place = interiorPlaceAt({ x, z });
    const view = (place && framedView(place, SIZE, this.zoom, { x, z })) ?? {
      center: { x, z },
      scale: PIXELS_PER_YARD * this.zoom,
      size: SIZE,
    };
    const practice = spaceAt(x) === 'practicePitch' ? world.cupInfo?.match : null;
    const title = practice
      ? translate('hudChrome.vcup.practicePitch')
      : place && interiorTitle(place, world.riftFloor?.tier, true);
    // The style sheet makes it round.
    beginSheet(pen, SIZE, Math.round(SHOWN_SIZE * hud.uiScale() * devicePixelRatio));
    const keep = place && hud.windows.map.keepPainterFor(place);
    const keepTitle = keep?.paintMinimap(pen, world, SIZE, this.zoom);
    hud.writer.setText(this.label, keepTitle || title || zoneName(zoneAt(x, z).id));
    this.model = keep?.shown ?? overworldMapModel(world, view, 'minimap');
    if (place && !keep) drawInteriorPlan(pen, view, place, world.riftBossDeathZones());
    else if (practice) drawPitchPlan(pen, view, practice.origin);
    else if (!place) this.drawGround(view);
    drawQuestAreas(pen, this.model);
    drawMarkers(pen, this.model, 'minimap', hud.isMobileLayout());
  }

  relocalize(): void {
    byId('minimap-zoom-label').textContent = translate('hud.core.minimapZoom', { zoom: formatNumber(this.zoom) });
  }

  private drawGround(view: MapView): void {
    const { center, scale } = view;
    const snap = (yards: number) => (Math.round((yards * scale) / GROUND_STEP) * GROUND_STEP) / scale;
    const sheet = { center: { x: snap(center.x), z: snap(center.z) }, scale, size: SIZE + GROUND_STEP };
    const { mx, my } = toMap(view, sheet.center);
    this.ground ??= new GroundLayer(this.hud.windows.map.backgrounds, this.hud.world().cfg.world);
    const { pen } = this;
    const density = pen.canvas.width / SIZE;
    const corner = (middle: number) => Math.round((middle - sheet.size / 2) * density);
    // Pixel on pixel, the ground is copied instead of filtered.
    pen.save();
    pen.resetTransform();
    pen.drawImage(this.ground.picture(sheet, Math.round(sheet.size * density)), corner(mx), corner(my));
    pen.restore();
  }

  private stepZoom(direction: number): void {
    this.zoom = stepped(ZOOM_STEPS, this.zoom, direction);
    write('minimapZoom', String(this.zoom));
    this.relocalize();
  }

  private pointAt(event: PointerEvent): void {
    const at = event.pointerType === 'mouse' && pointerOnMap(this.canvas, SIZE, event);
    const html = at && this.model && mapTooltipAt(this.hud.world(), this.model, at, MOUSE_REACH);
    if (html) this.hud.paintTooltipAt(html, event.clientX, event.clientY);
    else this.hud.hideTooltip();
  }
}
