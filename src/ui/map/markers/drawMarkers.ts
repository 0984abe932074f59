import { FULL_TURN } from '../../../game/content/shared/numbers';
import { mapPalette } from '../palette';
import type { Pen } from '../pen';
import type { MapMarker, MapModel } from './mapModel';
import { type MapSurface, markerSize } from './semantics';
import { stampMarker } from './sprites';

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

export function drawMarkers(pen: Pen, markers: readonly MapMarker[], surface: MapSurface, compact: boolean): void {
  for (const marker of markers) stampMarker(pen, marker, marker, markerSize(marker.art, surface, compact));
}
