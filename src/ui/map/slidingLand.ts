import type { Point } from '../../game/content/shared/geometry';
import type { WorldAssembly } from '../../game/content/zones/assembly';
import type { Entity } from '../../game/sim/world/entity';
import type { MapBackgrounds } from './ground/backgrounds';
import { GroundLayer } from './ground/groundLayer';
import { drawMarkers, drawQuestAreas } from './markers/drawMarkers';
import type { MapMarker, MapModel } from './markers/mapModel';
import { beginSheet, newPen, type Pen } from './pen';
import { followFacing, type MapView, toMap } from './projection';

/** Of the map's pixels, by which the sheet is larger on every side: as far as a rider gets until it is drawn anew. */
const MARGIN = 8;
/** The ground takes longest. It has a margin of its own, and is drawn anew only after this many pixels. */
const GROUND_STEP = 48;

const staysPut = ({ label, isPinned }: MapMarker): boolean => label === 'you' || isPinned === true;

/** The open land on the round map: drawn with its signs a few times a second, and in between slid under the player. */
export class SlidingLand {
  private readonly sheet = newPen(1);
  private readonly ground: GroundLayer;
  private model: MapModel | null = null;
  /** The player, and on the rim what he is on his way to. */
  private fixed: MapMarker[] = [];
  private pixels = 1;
  private inset = 0;
  private compact = false;
  private turn = NaN;
  private readonly shown = { x: NaN, y: NaN, turn: NaN };

  constructor(backgrounds: MapBackgrounds, content: WorldAssembly) {
    this.ground = new GroundLayer(backgrounds, content);
  }

  /** `pixels` is the width of the canvas that it will be seen on. */
  redraw(model: MapModel, pixels: number, compact: boolean): void {
    const { sheet } = this;
    const { view, markers } = model;
    const density = pixels / view.size;
    const inset = Math.ceil(MARGIN * density);
    this.model = model;
    this.pixels = pixels;
    this.inset = inset;
    this.compact = compact;
    this.fixed = markers.filter(staysPut);
    this.shown.x = NaN;
    if (sheet.canvas.width !== pixels + 2 * inset) sheet.canvas.width = sheet.canvas.height = pixels + 2 * inset;
    this.drawGround(view, density);
    sheet.setTransform(density, 0, 0, density, inset, inset);
    drawQuestAreas(sheet, model);
    const sliding = markers.filter((marker) => !staysPut(marker));
    drawMarkers(sheet, sliding, 'minimap', compact);
  }

  /** Costs nothing while the player stands still. */
  slideUnder({ pos, facing }: Entity, pen: Pen, dt: number): void {
    if (!this.model) return;
    const { shown, inset, pixels, fixed } = this;
    const { center, scale, size } = this.model.view;
    const x = Math.round(((pos.x - center.x) * scale * pixels) / size) - inset;
    const y = Math.round(((pos.z - center.z) * scale * pixels) / size) - inset;
    this.turn = followFacing(this.turn, -facing, dt);
    if (x === shown.x && y === shown.y && this.turn === shown.turn) return;
    shown.x = x;
    shown.y = y;
    shown.turn = this.turn;
    beginSheet(pen, size, pixels);
    pen.save();
    pen.resetTransform();
    pen.drawImage(this.sheet.canvas, x, y);
    pen.restore();
    for (const marker of fixed) {
      if (marker.label !== 'you') continue;
      marker.mx = marker.my = size / 2;
      marker.turn = this.turn;
    }
    drawMarkers(pen, fixed, 'minimap', this.compact);
  }

  /** Pixel on pixel, the ground is copied instead of filtered. */
  private drawGround(view: MapView, density: number): void {
    const { center, scale } = view;
    const snap = (yards: number) => (Math.round((yards * scale) / GROUND_STEP) * GROUND_STEP) / scale;
    const ground: MapView = {
      center: { x: snap(center.x), z: snap(center.z) },
      scale,
      size: view.size + GROUND_STEP + 2 * MARGIN,
    };
    const { mx, my } = toMap(view, ground.center);
    const corner = (middle: number) => Math.round((middle - ground.size / 2) * density) + this.inset;
    this.sheet.resetTransform();
    this.sheet.drawImage(this.ground.picture(ground, Math.round(ground.size * density)), corner(mx), corner(my));
  }
}

/** The nearest point that lies on a whole pixel: seen from there, signs don't tremble against their ground. */
export function onPixels({ x, z }: Point, scale: number, density: number): Point {
  const perYard = scale * density;
  return { x: Math.round(x * perYard) / perYard, z: Math.round(z * perYard) / perYard };
}
