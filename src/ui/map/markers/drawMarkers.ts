import { FULL_TURN } from '../../../game/content/shared/numbers';
import { mapPalette } from '../palette';
import type { Pen } from '../pen';
import type { MapModel } from './mapModel';
import { type MapSurface, markerSize } from './semantics';
import { markerSprite } from './sprites';

export function drawQuestAreas(pen: Pen, { questAreas }: MapModel): void {
  if (questAreas.length === 0) return;
  const { area, halo, semanticGold } = mapPalette();
  // One path, so that ground which two areas share isn't tinted twice.
  pen.beginPath();
  for (const { mx, my, radius } of questAreas) {
    pen.moveTo(mx + radius, my);
    pen.arc(mx, my, radius, 0, FULL_TURN);
  }
  pen.fillStyle = area;
  pen.fill();
  pen.setLineDash([5, 4]);
  for (const [colour, width] of [
    [halo, 2.4],
    [semanticGold, 1.3],
  ] as const) {
    pen.strokeStyle = colour;
    pen.lineWidth = width;
    pen.stroke();
  }
  pen.setLineDash([]);
}

export function drawMarkers(pen: Pen, { markers }: MapModel, surface: MapSurface, compact: boolean): void {
  for (const { art, tint, turn = 0, mx, my } of markers) {
    const size = markerSize(art, surface, compact);
    pen.save();
    pen.translate(mx, my);
    pen.rotate(turn);
    pen.drawImage(markerSprite(art, tint), -size / 2, -size / 2, size, size);
    pen.restore();
  }
}
