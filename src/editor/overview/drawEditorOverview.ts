// One frame of the map from above. It keeps nothing between frames.

import type { Point } from '../../game/content/shared/geometry';
import type { BiomePaint, BlockerSegment, Placement, TerrainEdit } from '../../game/content/zones/assembly';
import type { Bounds } from '../../game/content/zones/zoneDef';
import type { MapMarker, MarkerKind } from '../model/markers';
import { editorBiomePalette } from '../panels/biomePalette';
import type { OverviewTransform, ScreenPoint, ScreenSize } from './overviewTransform';

export interface OverviewScene {
  entities: readonly MapMarker[];
  roads: readonly (readonly Point[])[];
  selectedKey: string | null;
  hoverKey: string | null;
  terrainEdits: readonly TerrainEdit[];
  placements: readonly Placement[];
  biomePaint: BiomePaint | null;
  blockers: readonly BlockerSegment[];
  blockerPreview: BlockerSegment | null;
  region: Bounds | null;
  spawn: Point | null;
  questAnchors: readonly Point[];
  selectedQuestAnchor: number | null;
  brush: { x: number; z: number; radius: number; raise: boolean } | null;
}

export const markerColours: Readonly<Record<MarkerKind, string>> = {
  hub: '#ffd100',
  graveyard: '#9aa4b2',
  lake: '#4aa3ff',
  poi: '#7de0c3',
  camp: '#d9534f',
  npc: '#8be07d',
  object: '#e6a15c',
};
const BACKGROUND = '#0c0f14';
const DASHES = [6, 4];
const GRID_PIXELS = 80;

export function drawEditorOverview(
  pen: CanvasRenderingContext2D,
  view: OverviewTransform,
  size: ScreenSize,
  scene: OverviewScene,
): void {
  pen.save();
  new OverviewPainter(pen, view, size).paint(scene);
  pen.restore();
}

/** 1, 2 or 5 of a power of ten. */
function tidyStep(length: number): number {
  const power = 10 ** Math.floor(Math.log10(length));
  return ([1, 2, 5].find((step) => step * power >= length) ?? 10) * power;
}

class OverviewPainter {
  constructor(
    private readonly pen: CanvasRenderingContext2D,
    private readonly view: OverviewTransform,
    private readonly size: ScreenSize,
  ) {}

  paint(scene: OverviewScene): void {
    const { pen, size } = this;
    pen.clearRect(0, 0, size.width, size.height);
    pen.fillStyle = BACKGROUND;
    pen.fillRect(0, 0, size.width, size.height);
    this.grid();
    if (scene.biomePaint) this.biomes(scene.biomePaint);
    for (const edit of scene.terrainEdits) this.stamp(edit);
    for (const road of scene.roads) this.road(road);
    const isArea = ({ kind }: MapMarker) => kind === 'lake' || kind === 'hub';
    for (const marker of scene.entities) if (isArea(marker)) this.area(marker, scene);
    for (const marker of scene.entities) if (!isArea(marker)) this.marker(marker, scene);
    const selected = scene.entities.find(({ key }) => key === scene.selectedKey);
    if (selected && isArea(selected)) this.ring(selected.point, this.pixels(selected.radius), '#ffffff', 2);
    this.walls(scene.blockers, scene.blockerPreview);
    for (const placement of scene.placements) this.placement(placement);
    for (const [i, anchor] of scene.questAnchors.entries()) this.anchor(anchor, i, i === scene.selectedQuestAnchor);
    if (scene.region) this.region(scene.region);
    if (scene.spawn) this.spawn(scene.spawn);
    if (scene.brush) this.brush(scene.brush);
  }

  private at(point: Point): ScreenPoint {
    return this.view.worldToScreen(point, this.size);
  }
  private pixels(yards: number): number {
    return yards * this.view.pxPerYard;
  }
  private isSeen({ sx, sy }: ScreenPoint, margin: number): boolean {
    const { width, height } = this.size;
    return sx >= -margin && sy >= -margin && sx <= width + margin && sy <= height + margin;
  }

  private grid(): void {
    const { pen, view, size } = this;
    const step = tidyStep(GRID_PIXELS / view.pxPerYard);
    const from = view.screenToWorld({ sx: 0, sy: 0 }, size);
    const to = view.screenToWorld({ sx: size.width, sy: size.height }, size);
    const line = (point: Point, isUpright: boolean): void => {
      const { sx, sy } = this.at(point);
      pen.moveTo(isUpright ? sx : 0, isUpright ? 0 : sy);
      pen.lineTo(isUpright ? sx : size.width, isUpright ? size.height : sy);
    };
    pen.lineWidth = 1;
    pen.strokeStyle = '#161b22';
    pen.beginPath();
    for (let x = Math.ceil(from.x / step) * step; x <= to.x; x += step) line({ x, z: 0 }, true);
    for (let z = Math.ceil(from.z / step) * step; z <= to.z; z += step) line({ x: 0, z }, false);
    pen.stroke();
    pen.strokeStyle = '#2b3a4a';
    pen.beginPath();
    line({ x: 0, z: 0 }, true);
    line({ x: 0, z: 0 }, false);
    pen.stroke();
  }

  private biomes({ cell, cols, rows, originX, originZ, ids }: BiomePaint): void {
    const side = this.pixels(cell);
    if (side < 0.5) return;
    const { width, height } = this.size;
    const first = this.at({ x: originX, z: originZ });
    const firstCol = Math.max(0, Math.floor(-first.sx / side) - 1);
    const lastCol = Math.min(cols - 1, Math.ceil((width - first.sx) / side));
    const firstRow = Math.max(0, Math.floor(-first.sy / side) - 1);
    const lastRow = Math.min(rows - 1, Math.ceil((height - first.sy) / side));
    for (let row = firstRow; row <= lastRow; row++) {
      for (let col = firstCol; col <= lastCol; col++) {
        const swatch = editorBiomePalette[ids[row * cols + col]]?.swatch;
        if (!swatch) continue;
        this.pen.fillStyle = swatch;
        this.pen.fillRect(first.sx + col * side, first.sy + row * side, side + 1, side + 1);
      }
    }
  }

  private stamp({ x, z, radius, delta, mode }: TerrainEdit): void {
    const centre = this.at({ x, z });
    const reach = this.pixels(radius);
    if (!this.isSeen(centre, reach)) return;
    const colour = mode ? '230,210,122' : delta >= 0 ? '255,170,90' : '110,180,255';
    this.disc(centre, reach, `rgba(${colour},0.07)`);
    this.ring({ x, z }, reach, `rgba(${colour},0.35)`, 1);
    this.disc(centre, 1.5, `rgba(${colour},0.8)`);
  }

  private road(points: readonly Point[]): void {
    const { pen } = this;
    pen.strokeStyle = '#6b5a3e';
    pen.lineWidth = Math.max(1.5, this.pixels(3));
    pen.lineJoin = pen.lineCap = 'round';
    pen.beginPath();
    for (const point of points) {
      const { sx, sy } = this.at(point);
      pen.lineTo(sx, sy);
    }
    pen.stroke();
  }

  private area(marker: MapMarker, scene: OverviewScene): void {
    const centre = this.at(marker.point);
    const reach = this.pixels(marker.radius);
    if (!this.isSeen(centre, reach + 100)) return;
    const colour = markerColours[marker.kind];
    this.disc(centre, reach, `${colour}${marker.kind === 'lake' ? '44' : '22'}`);
    this.ring(marker.point, reach, colour, marker.key === scene.hoverKey ? 2.5 : 1.2);
    this.disc(centre, 3, colour);
    this.label(marker, scene, 6);
  }

  private marker(marker: MapMarker, scene: OverviewScene): void {
    const centre = this.at(marker.point);
    const colour = markerColours[marker.kind];
    if (!this.isSeen(centre, this.pixels(marker.radius) + 100)) return;
    if (marker.kind === 'camp') this.ring(marker.point, this.pixels(marker.radius), 'rgba(217,83,79,0.4)', 1);
    const isSelected = marker.key === scene.selectedKey;
    const dot = isSelected ? 6 : marker.key === scene.hoverKey ? 5 : 4;
    this.disc(centre, dot + 1.5, BACKGROUND);
    this.disc(centre, dot, colour);
    if (isSelected) this.ring(marker.point, dot + 3, '#ffffff', 1.5);
    this.label(marker, scene, dot + 5);
  }

  private label({ key, label, point }: MapMarker, { selectedKey, hoverKey }: OverviewScene, away: number): void {
    if (key !== selectedKey && key !== hoverKey && this.view.pxPerYard < 3) return;
    this.text(label, this.at(point), away);
  }

  private text(text: string, { sx, sy }: ScreenPoint, away: number): void {
    const { pen } = this;
    pen.font = '12px system-ui, sans-serif';
    pen.textAlign = 'left';
    pen.textBaseline = 'middle';
    pen.lineWidth = 3;
    pen.strokeStyle = 'rgba(12,15,20,0.85)';
    pen.strokeText(text, sx + away, sy);
    pen.fillStyle = '#e8ecf2';
    pen.fillText(text, sx + away, sy);
  }

  private walls(walls: readonly BlockerSegment[], preview: BlockerSegment | null): void {
    const { pen } = this;
    if (walls.length === 0 && !preview) return;
    pen.lineWidth = 2;
    pen.lineCap = 'round';
    pen.strokeStyle = 'rgba(224,80,60,0.9)';
    pen.beginPath();
    for (const wall of walls) this.wall(wall);
    pen.stroke();
    if (!preview) return;
    pen.setLineDash(DASHES);
    pen.beginPath();
    this.wall(preview);
    pen.stroke();
    pen.setLineDash([]);
  }

  private wall({ x1, z1, x2, z2 }: BlockerSegment): void {
    const from = this.at({ x: x1, z: z1 });
    const to = this.at({ x: x2, z: z2 });
    this.pen.moveTo(from.sx, from.sy);
    this.pen.lineTo(to.sx, to.sy);
  }

  private placement({ assetId, x, z }: Placement): void {
    const { pen } = this;
    const centre = this.at({ x, z });
    if (!this.isSeen(centre, 20)) return;
    const { sx, sy } = centre;
    pen.beginPath();
    pen.moveTo(sx, sy - 5);
    pen.lineTo(sx + 5, sy);
    pen.lineTo(sx, sy + 5);
    pen.lineTo(sx - 5, sy);
    pen.closePath();
    pen.fillStyle = '#e070d0';
    pen.fill();
    pen.lineWidth = 1;
    pen.strokeStyle = BACKGROUND;
    pen.stroke();
    if (this.view.pxPerYard >= 4) this.text(assetId.slice(assetId.lastIndexOf('/') + 1), centre, 9);
  }

  private anchor(point: Point, index: number, isSelected: boolean): void {
    const { pen } = this;
    const centre = this.at(point);
    const radius = isSelected ? 10 : 8;
    this.disc(centre, radius, isSelected ? 'rgba(255,209,0,0.9)' : 'rgba(176,124,198,0.8)');
    this.ring(point, radius, isSelected ? '#ffffff' : '#ffd100', 2);
    pen.font = 'bold 11px sans-serif';
    pen.textAlign = 'center';
    pen.textBaseline = 'middle';
    pen.fillStyle = '#11131a';
    pen.fillText(String(index + 1), centre.sx, centre.sy + 0.5);
  }

  private region({ minX, maxX, minZ, maxZ }: Bounds): void {
    const { pen } = this;
    const from = this.at({ x: minX, z: minZ });
    const to = this.at({ x: maxX, z: maxZ });
    pen.fillStyle = 'rgba(255,209,0,0.08)';
    pen.fillRect(from.sx, from.sy, to.sx - from.sx, to.sy - from.sy);
    pen.lineWidth = 1.5;
    pen.strokeStyle = '#ffd100';
    pen.setLineDash(DASHES);
    pen.strokeRect(from.sx, from.sy, to.sx - from.sx, to.sy - from.sy);
    pen.setLineDash([]);
  }

  /** A flag in a ring. */
  private spawn(point: Point): void {
    const { pen } = this;
    const { sx, sy } = this.at(point);
    this.disc({ sx, sy }, 11, 'rgba(125,242,125,0.25)');
    this.ring(point, 11, '#7df27d', 2);
    pen.strokeStyle = '#ffffff';
    pen.lineWidth = 2;
    pen.beginPath();
    pen.moveTo(sx - 3, sy + 7);
    pen.lineTo(sx - 3, sy - 8);
    pen.stroke();
    pen.fillStyle = '#7df27d';
    pen.beginPath();
    pen.moveTo(sx - 3, sy - 8);
    pen.lineTo(sx + 7, sy - 4);
    pen.lineTo(sx - 3, sy);
    pen.fill();
  }

  private brush({ x, z, radius, raise }: NonNullable<OverviewScene['brush']>): void {
    const { pen } = this;
    const { sx, sy } = this.at({ x, z });
    this.ring({ x, z }, this.pixels(radius), raise ? 'rgba(255,170,90,0.9)' : 'rgba(110,180,255,0.9)', 2);
    pen.beginPath();
    pen.moveTo(sx - 6, sy);
    pen.lineTo(sx + 6, sy);
    if (raise) {
      pen.moveTo(sx, sy - 6);
      pen.lineTo(sx, sy + 6);
    }
    pen.stroke();
  }

  private disc({ sx, sy }: ScreenPoint, radius: number, colour: string): void {
    const { pen } = this;
    pen.fillStyle = colour;
    pen.beginPath();
    pen.arc(sx, sy, radius, 0, 2 * Math.PI);
    pen.fill();
  }

  private ring(point: Point, radius: number, colour: string, width: number): void {
    const { pen } = this;
    const { sx, sy } = this.at(point);
    pen.strokeStyle = colour;
    pen.lineWidth = width;
    pen.beginPath();
    pen.arc(sx, sy, radius, 0, 2 * Math.PI);
    pen.stroke();
  }
}
