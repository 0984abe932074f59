import type { Point } from '../../game/content/shared/geometry';
import { zoneRectangle } from '../../game/content/terrain/chunk';
import type { ZoneDef } from '../../game/content/zones/zoneDef';
import { TextSpriteCache } from '../../icons/textSpriteCache';
import { drawChartFrame, drawCompassRose, drawTitle, labelStyle } from './chart';
import type { GroundLayer } from './ground/groundLayer';
import { type LabelBox, placeMapLabel, stackMapLabels } from './labels';
import { levelsText } from './levelsText';
import { drawMarkers, drawQuestAreas } from './markers/drawMarkers';
import { type MapMarker, type MapModel, zoneName } from './markers/mapModel';
import { mapPalette } from './palette';
import { disc, type Pen, ring, TEXT_FACE, TITLE_FACE } from './pen';
import { isShown, type MapPoint, rectOf, toMap } from './projection';

const LABEL_HEIGHT = 13;
const BADGE_RADIUS = 8.5;
const BADGE_SPACING = { edgeInset: 12, separation: 18 };
/** How much room around its point a marker asks of the names. */
const MARKER_ROOM = 7;
/** How far from its point a name begins that stands beside it, clear of any sign there. */
const ASIDE = 14;
/** The corner under the zoom buttons, which lie over the map. */
const BUTTONS = { width: 50, height: 86 };
/** Of a town's radius: no other place's name may lie among its houses. */
const TOWN_ROOM = 0.9;
const PLACE_FONT = `700 14px ${TEXT_FACE}`;
/** Both faces of the game have figures that pass for letters when they stand alone. */
const NUMBER_FONT = '700 12px system-ui, sans-serif';
const TOWN_FONT = `700 15px ${TITLE_FACE}`;

function roomOf({ mx, my }: MapPoint, room = MARKER_ROOM): LabelBox {
  return { left: mx - room, right: mx + room, top: my - room, bottom: my + room };
}

/** Draws one zone into the map window. */
export class OverworldMapPainter {
  readonly texts = new TextSpriteCache();

  constructor(private readonly ground: GroundLayer) {}

  paintOverworld(pen: Pen, model: MapModel, zone: ZoneDef, ping: Point | null, compact: boolean): void {
    const { view } = model;
    pen.drawImage(this.ground.picture(view, pen.canvas.width), 0, 0, view.size, view.size);
    this.veilNeighbours(pen, model, zone);
    drawQuestAreas(pen, model);
    const badges = this.drawQuestNumbers(pen, model);
    drawChartFrame(pen, view.size);
    const { size } = view;
    const plate = drawTitle(pen, this.texts, zoneName(zone.id), levelsText(zone));
    const rose = drawCompassRose(pen, this.texts, 42, size - 40, 22);
    const buttons = { left: size - BUTTONS.width, right: size, top: size - BUTTONS.height, bottom: size };
    // The names don't dodge the player's arrow: they would jump about as he walks.
    const signs = [...badges, ...model.markers.filter(({ label }) => label !== 'you')];
    const towns = model.places.filter(({ radius }) => radius > 0);
    this.drawPlaceNames(pen, model, [
      plate,
      rose,
      buttons,
      ...signs.map((sign) => roomOf(sign)),
      ...towns.map((town) => roomOf(town, TOWN_ROOM * town.radius)),
    ]);
    // On a small map a herb may lie under the title. Closer up it won't.
    const isInSight = ({ group, mx, my }: MapMarker) =>
      group !== 'gather' || mx - MARKER_ROOM > plate.right || my - MARKER_ROOM > plate.bottom;
    drawMarkers(pen, model.markers.filter(isInSight), 'map', compact);
    if (!ping) return;
    const { mx, my } = toMap(view, ping);
    ring(pen, mx, my, 16, mapPalette().keyline, 4.5);
    ring(pen, mx, my, 16, mapPalette().semanticCyan, 2.5);
  }

  private veilNeighbours(pen: Pen, { view }: MapModel, zone: ZoneDef): void {
    const { mx, w, my, h } = rectOf(view, zoneRectangle(zone));
    if (Math.max(mx, my) < 1) return;
    pen.beginPath();
    pen.rect(0, 0, view.size, view.size);
    pen.rect(mx, my, w, h);
    pen.fillStyle = mapPalette().veil;
    pen.fill('evenodd');
  }

  private drawQuestNumbers(pen: Pen, { questAreas, markers, view }: MapModel): MapPoint[] {
    const { badge, lockBronze, player } = mapPalette();
    const placed: MapPoint[] = [];
    for (const area of questAreas.filter((each) => isShown(view, each))) {
      for (const number of area.numbers) {
        const at = placeMapLabel(area, [...placed, ...markers], view.size, BADGE_SPACING);
        placed.push(at);
        disc(pen, at.mx, at.my, BADGE_RADIUS, badge);
        ring(pen, at.mx, at.my, BADGE_RADIUS, lockBronze, 1.3);
        this.texts.draw(pen, String(number), at.mx, at.my + 4.5, { font: NUMBER_FONT, fill: player });
      }
    }
    return placed;
  }

  private drawPlaceNames(pen: Pen, { places, view }: MapModel, taken: readonly LabelBox[]): void {
    const labels = places.map(({ name, mx, my, radius }) => {
      const style = labelStyle(radius > 0 ? TOWN_FONT : PLACE_FONT, radius > 0 ? 'player' : 'label');
      // A town's name stands below its wall.
      const baseline = my + (radius > 0 ? radius + LABEL_HEIGHT : LABEL_HEIGHT / 3);
      const width = this.texts.measureAdvance(name, style);
      return { name, style, radius, width, mx, my: baseline, aside: ASIDE };
    });
    const placed = stackMapLabels(labels, view.size, LABEL_HEIGHT, 3, taken);
    for (const { name, style, radius, labelX, labelY, hasRoom } of placed) {
      // Closer up it will find some. A town is named at any rate.
      if (hasRoom || radius > 0) this.texts.draw(pen, name, labelX, labelY, style);
    }
  }
}
