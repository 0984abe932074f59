import { hasCustomTopology, zonesOf } from '../../../game/content/activeWorld';
import { zoneRectangle } from '../../../game/content/terrain/chunk';
import { WORLD_MAP_KEY } from '../../../game/content/terrain/paint/mapGround';
import type { WorldAssembly } from '../../../game/content/zones/assembly';
import { mapPalette } from '../palette';
import { beginSheet, newPen } from '../pen';
import { type MapRect, type MapView, rectOf } from '../projection';
import type { MapBackgrounds } from './backgrounds';
import { drawLandmarkPlans } from './castlePlans';
import { drawDecorations, drawTown } from './details';

const touches = ({ mx, my, w, h }: MapRect, size: number) => mx < size && my < size && mx + w > 0 && my + h > 0;
const covers = ({ mx, my, w, h }: MapRect, size: number) => Math.max(mx, my, size - mx - w, size - my - h) < 0.5;

/** All of a map that stands still. It is drawn anew only when the view moves or more of the ground has arrived. */
export class GroundLayer {
  private readonly pen = newPen(1);
  private drawn = '';

  constructor(
    private readonly backgrounds: MapBackgrounds,
    private readonly content: WorldAssembly,
  ) {}

  picture(view: MapView, pixels: number): HTMLCanvasElement {
    const key = `${view.center.x} ${view.center.z} ${view.scale} ${pixels} ${this.backgrounds.revision}`;
    if (key !== this.drawn) this.draw(view, pixels);
    this.drawn = key;
    return this.pen.canvas;
  }

  private draw(view: MapView, pixels: number): void {
    const { pen, backgrounds } = this;
    const zones = zonesOf(this.content).filter((zone) => touches(rectOf(view, zoneRectangle(zone)), view.size));
    const fine = zones.flatMap(({ id }) => backgrounds.known(id) ?? []);
    if (!fine.some(({ region }) => covers(rectOf(view, region), view.size))) backgrounds.prewarmMapBg(WORLD_MAP_KEY);
    const coarse = fine.some(({ region, finished }) => finished && covers(rectOf(view, region), view.size))
      ? undefined
      : backgrounds.known(WORLD_MAP_KEY);

    beginSheet(pen, view.size, pixels);
    pen.fillStyle = coarse?.finished ? mapPalette().sea : mapPalette().unfinished;
    pen.fillRect(0, 0, view.size, view.size);
    for (const { picture, region } of coarse ? [coarse, ...fine] : fine) {
      const { mx, my, w, h } = rectOf(view, region);
      if (picture) pen.drawImage(picture, mx, my, w, h);
    }
    if (!hasCustomTopology(this.content)) drawLandmarkPlans(pen, view);
    drawTown(pen, view, this.content.props);
    for (const { decorations } of fine) drawDecorations(pen, view, decorations);
  }
}
