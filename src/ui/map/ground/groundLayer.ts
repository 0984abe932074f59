import { hasCustomTopology, zoneContaining, zonesOf } from '../../../game/content/activeWorld';
import { zoneRectangle } from '../../../game/content/terrain/chunk';
import { WORLD_MAP_KEY } from '../../../game/content/terrain/paint/mapGround';
import { ROOT_SIZE, type Square } from '../../../game/content/terrain/squares';
import type { WorldAssembly } from '../../../game/content/zones/assembly';
import type { ZoneDef } from '../../../game/content/zones/zoneDef';
import { mapPalette } from '../palette';
import { beginSheet, newPen, whenEmptied } from '../pen';
import { type MapRect, type MapView, rectOf } from '../projection';
import type { MapBackgrounds } from './backgrounds';
import { drawLandmarkPlans } from './castlePlans';
import { drawDecorations, drawTown } from './details';

const touches = ({ mx, my, w, h }: MapRect, size: number) => mx < size && my < size && mx + w > 0 && my + h > 0;
const covers = ({ mx, my, w, h }: MapRect, size: number) => Math.max(mx, my, size - mx - w, size - my - h) < 0.5;

/** What lies round the zones of a map without a coast: one may walk on there. */
function countryIn({ center, scale, size }: MapView, zones: readonly ZoneDef[]): Square[] {
  const reach = size / 2 / scale;
  const lands = zones.map(zoneRectangle);
  const first = (middle: number) => ROOT_SIZE * Math.floor((middle - reach) / ROOT_SIZE);
  const squares: Square[] = [];
  for (let x0 = first(center.x); x0 < center.x + reach; x0 += ROOT_SIZE) {
    for (let z0 = first(center.z); z0 < center.z + reach; z0 += ROOT_SIZE) {
      const [x1, z1] = [x0 + ROOT_SIZE, z0 + ROOT_SIZE];
      const isWithin = lands.some(({ minX, maxX, minZ, maxZ }) => x0 >= minX && x1 <= maxX && z0 >= minZ && z1 <= maxZ);
      if (!isWithin) squares.push({ x0, z0, size: ROOT_SIZE });
    }
  }
  return squares;
}

/** All of a map that stands still. It is drawn anew only when the view moves or more of the ground has arrived. */
export class GroundLayer {
  private readonly pen = newPen(1);
  private drawn = '';

  constructor(
    private readonly backgrounds: MapBackgrounds,
    private readonly content: WorldAssembly,
  ) {
    whenEmptied(() => {
      this.drawn = '';
    });
  }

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
    // The neighbours are asked for later, and would be painted first.
    const middle = zoneContaining(view.center.x, view.center.z);
    if (middle && backgrounds.known(middle.id)?.finished === false) backgrounds.mapZoneBg(middle.id);
    const hasCoast = !hasCustomTopology(this.content);
    const isCovered = fine.some(({ region }) => covers(rectOf(view, region), view.size));
    if (hasCoast && !isCovered) backgrounds.prewarmMapBg(WORLD_MAP_KEY);
    const isFinished = fine.some(({ region, finished }) => finished && covers(rectOf(view, region), view.size));
    const coarse = !hasCoast || isFinished ? undefined : backgrounds.known(WORLD_MAP_KEY);
    const country = hasCoast || isCovered ? [] : countryIn(view, zones).map((square) => backgrounds.countryBg(square));

    beginSheet(pen, view.size, pixels);
    pen.fillStyle = coarse?.finished ? mapPalette().sea : mapPalette().unfinished;
    pen.fillRect(0, 0, view.size, view.size);
    for (const { picture, region } of [...country, ...(coarse ? [coarse] : []), ...fine]) {
      const { mx, my, w, h } = rectOf(view, region);
      if (picture) pen.drawImage(picture, mx, my, w, h);
    }
    if (hasCoast) drawLandmarkPlans(pen, view);
    drawTown(pen, view, this.content.props);
    for (const { decorations } of [...country, ...fine]) drawDecorations(pen, view, decorations);
  }
}
