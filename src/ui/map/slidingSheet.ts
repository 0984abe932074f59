import type { Point } from '../../game/content/shared/geometry';
import { clamp } from '../../game/content/shared/numbers';
import type { Entity } from '../../game/sim/world/entity';
import { drawMarkers, drawQuestAreas } from './markers/drawMarkers';
import type { MapMarker, MapModel } from './markers/mapModel';
import { mapPalette } from './palette';
import { beginSheet, newPen, type Pen } from './pen';
import { followFacing } from './projection';

/** Of the map's pixels, by which the sheet is larger on every side: as far as a rider gets until it is drawn anew. */
export const SHEET_MARGIN = 8;

const staysPut = ({ label, isPinned }: MapMarker): boolean => label === 'you' || isPinned === true;

/** What the round map shows, drawn a few times a second. In between it slides under the player, and his arrow turns. */
export class SlidingSheet {
  private readonly pen = newPen(1);
  private model: MapModel | null = null;
  /** The player, and on the rim what he is on his way to. */
  private fixed: MapMarker[] = [];
  /** A view that has come to the edge of a room, or shows all of it, lets the player walk on alone. */
  private follows = { x: true, z: true };
  private pixels = 1;
  private inset = 0;
  private compact = false;
  private turn = NaN;
  private readonly shown = { x: NaN, y: NaN, turn: NaN };

  /** For a map of that size on a canvas of so many pixels; answers the pen for its ground. */
  begin(size: number, pixels: number): Pen {
    const { pen } = this;
    const density = pixels / size;
    this.pixels = pixels;
    this.inset = Math.ceil(SHEET_MARGIN * density);
    const side = pixels + 2 * this.inset;
    if (pen.canvas.width !== side) pen.canvas.width = pen.canvas.height = side;
    pen.resetTransform();
    pen.fillStyle = mapPalette().semanticDark;
    pen.fillRect(0, 0, side, side);
    pen.setTransform(density, 0, 0, density, this.inset, this.inset);
    pen.lineCap = pen.lineJoin = 'round';
    return pen;
  }

  /** Puts the signs over the ground. */
  finish(model: MapModel, { pos }: Entity, compact: boolean): void {
    const { center, scale } = model.view;
    const isNear = (axis: keyof Point) => Math.abs(pos[axis] - center[axis]) * scale < 1;
    this.model = model;
    this.compact = compact;
    this.fixed = model.markers.filter(staysPut);
    this.follows = { x: isNear('x'), z: isNear('z') };
    this.shown.x = NaN;
    drawQuestAreas(this.pen, model);
    const sliding = model.markers.filter((marker) => !staysPut(marker));
    drawMarkers(this.pen, sliding, 'minimap', compact);
  }

  /** Costs nothing while the player stands still. */
  slideUnder({ pos, facing }: Entity, pen: Pen, dt: number): void {
    if (!this.model) return;
    const { shown, follows, inset, pixels } = this;
    const { center, scale, size } = this.model.view;
    // How far he has come since.
    const aside = (center.x - pos.x) * scale;
    const ahead = (center.z - pos.z) * scale;
    const x = Math.round((-aside * pixels) / size);
    const y = Math.round((-ahead * pixels) / size);
    this.turn = followFacing(this.turn, -facing, dt);
    if (x === shown.x && y === shown.y && this.turn === shown.turn) return;
    shown.x = x;
    shown.y = y;
    shown.turn = this.turn;
    // The style sheet makes it round.
    beginSheet(pen, size, pixels);
    pen.save();
    pen.resetTransform();
    // Who leaps farther than the margin waits for the next sheet.
    const left = follows.x ? clamp(x, -inset, inset) : 0;
    const top = follows.z ? clamp(y, -inset, inset) : 0;
    pen.drawImage(this.pen.canvas, left - inset, top - inset);
    pen.restore();
    for (const marker of this.fixed) {
      if (marker.label !== 'you') continue;
      marker.mx = size / 2 + (follows.x ? 0 : aside);
      marker.my = size / 2 + (follows.z ? 0 : ahead);
      marker.turn = this.turn;
    }
    drawMarkers(pen, this.fixed, 'minimap', this.compact);
  }
}

/** The nearest point that lies on a whole pixel: seen from there, signs don't tremble against their ground. */
export function onPixels({ x, z }: Point, scale: number, density: number): Point {
  const perYard = scale * density;
  return { x: Math.round(x * perYard) / perYard, z: Math.round(z * perYard) / perYard };
}
