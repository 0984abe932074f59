import { hasCustomTopology } from '../../game/content/activeWorld';
import { dungeonAtX } from '../../game/content/instances/space';
import type { Point } from '../../game/content/shared/geometry';
import { biomeColor, type MapColour } from '../../game/content/terrain/paint/mapColours';
import { translate } from '../../game/language/translate';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import type { TextSpriteCache } from '../../icons/textSpriteCache';
import { drawChartFrame, drawCompassRose, drawTitle, labelStyle } from './chart';
import type { ContinentLayout, ContinentRegion } from './continent';
import { isOnContinent } from './interiorPlan';
import { levelsText } from './levelsText';
import { classColor, zoneName } from './markers/mapModel';
import { stampMarker } from './markers/sprites';
import { mapPalette } from './palette';
import { type Pen, strokeShape, TEXT_FACE, TITLE_FACE } from './pen';
import type { MapPoint } from './projection';

const LINE_HEIGHT = 14;
const MARKER = 18;
const RHUMB_LINES = 16;

function drawSea(pen: Pen, size: number, rose: MapPoint): void {
  pen.save();
  pen.globalAlpha = 0.09;
  const lines = Array.from({ length: RHUMB_LINES }, (_, index) => {
    const angle = (2 * Math.PI * index) / RHUMB_LINES;
    return `M${rose.mx} ${rose.my}l${Math.round(2 * size * Math.cos(angle))} ${Math.round(2 * size * Math.sin(angle))}`;
  });
  strokeShape(pen, lines.join(''), mapPalette().label, 1);
  pen.restore();
}

function drawRegion(pen: Pen, { zone, rect, isCurrent }: ContinentRegion, asTile: boolean, isHovered: boolean): void {
  const { area, semanticGold } = mapPalette();
  const { mx, my, w, h } = rect;
  if (asTile) {
    const colour: MapColour = [0, 0, 0];
    biomeColor(zone.biome, zone.hub.x, zone.hub.z, colour);
    pen.fillStyle = `rgb(${colour.join(' ')})`;
    pen.fillRect(mx, my, w, h);
  }
  pen.fillStyle = area;
  if (isHovered) pen.fillRect(mx, my, w, h);
  if (!isHovered && !isCurrent) return;
  Object.assign(pen, { strokeStyle: semanticGold, lineWidth: 1.5 });
  pen.strokeRect(mx, my, w, h);
}

/** Behind small figures, which would be lost on snow. `y` is their baseline. */
function drawTag(pen: Pen, x: number, y: number, width: number): void {
  pen.fillStyle = mapPalette().halo;
  pen.beginPath();
  pen.roundRect(x - width / 2 - 5, y - 11, width + 10, 15, 7);
  pen.fill();
}

/** The world is narrow, so the names of its outer zones stand beside it in the open sea. */
function drawName(pen: Pen, texts: TextSpriteCache, region: ContinentRegion, side: number, isHovered: boolean): void {
  const { zone, rect, labelX, labelY, isCurrent } = region;
  const style = labelStyle(`700 14px ${TEXT_FACE}`, isHovered || isCurrent ? 'player' : 'label');
  const levelStyle = labelStyle(`700 13px ${TEXT_FACE}`);
  const name = zoneName(zone.id);
  const fits = side !== 0 || texts.measureAdvance(name, style) < rect.w;
  const [from, to] = zone.levelRange;
  const levels = side === 0 && from < to ? translate('hudChrome.continentMap.range', { from, to }) : levelsText(zone);
  const lines = [...(fits ? [name] : name.split(/ (?=\S+$)/)), levels];
  // In the player's own zone the middle is left to his arrow.
  const parted = isCurrent && side === 0;
  const top = parted ? rect.my + LINE_HEIGHT : labelY - (lines.length / 2 - 0.8) * LINE_HEIGHT;
  for (const [index, line] of lines.entries()) {
    const isLast = index === lines.length - 1;
    const lineStyle = isLast ? levelStyle : style;
    const x = labelX + side * (rect.w / 2 + 6 + texts.measureAdvance(line, lineStyle) / 2);
    const y = parted && isLast ? rect.my + rect.h - 6 : top + index * LINE_HEIGHT + (isLast ? 2 : 0);
    if (isLast && side === 0) drawTag(pen, x, y, texts.measureAdvance(line, lineStyle));
    texts.draw(pen, line, x, y, lineStyle);
  }
}

export function paintContinent(
  pen: Pen,
  texts: TextSpriteCache,
  { player, partyInfo, cfg }: GameWorld,
  { image, regions, spotOf }: ContinentLayout,
  { size, picture, hoveredId }: { size: number; picture: CanvasImageSource | null; hoveredId: string | null },
): void {
  const title = translate('hudChrome.continentMap.title');
  const hasCoast = !hasCustomTopology(cfg.world);
  pen.fillStyle = image ? mapPalette()[hasCoast ? 'sea' : 'unfinished'] : mapPalette().badge;
  pen.fillRect(0, 0, size, size);
  if (image && picture) {
    const rose = { mx: size - 84, my: size - 60 };
    pen.drawImage(picture, image.mx, image.my, image.w, image.h);
    if (hasCoast) drawSea(pen, size, rose);
    drawChartFrame(pen, size);
    drawCompassRose(pen, texts, rose.mx, rose.my, 32);
    drawTitle(pen, texts, title, '');
  } else texts.draw(pen, title, size / 2, 22, labelStyle(`700 17px ${TITLE_FACE}`, 'player'));

  for (const region of regions) drawRegion(pen, region, !image, region.zone.id === hoveredId);
  const hasMargins = image !== null && image.w < size / 2;
  for (const region of regions) {
    const side = hasMargins ? Math.sign(Math.round(region.labelX - size / 2)) : 0;
    drawName(pen, texts, region, side, region.zone.id === hoveredId);
  }

  const placeOf = (at: Point) => (isOnContinent(at) ? spotOf(dungeonAtX(at.x)?.doorPos ?? at) : null);
  for (const member of partyInfo?.members ?? []) {
    const art = { id: 'party-member', state: member.dead ? 'jammed' : undefined } as const;
    const at = member.pid === player.id ? null : placeOf(member);
    if (at) stampMarker(pen, { art, tint: classColor(member.cls) }, at, MARKER);
  }
  const here = placeOf(player.pos);
  if (here) stampMarker(pen, { art: { id: 'own-arrow' }, turn: -player.facing }, here, MARKER);
}
