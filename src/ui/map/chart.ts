// What makes a picture of the ground a chart: frame, title and compass rose.
import { translate } from '../../game/language/translate';
import type { TextSpriteCache, TextSpriteStyle } from '../../icons/textSpriteCache';
import type { LabelBox } from './labels';
import { type MapPalette, mapPalette } from './palette';
import { fillShape, type Pen, ring, strokeShape, TEXT_FACE, TITLE_FACE } from './pen';

export function labelStyle(font: string, colour: keyof MapPalette = 'label'): TextSpriteStyle {
  return { font, fill: mapPalette()[colour], stroke: mapPalette().halo, lineWidth: 2.6 };
}

export function drawChartFrame(pen: Pen, size: number): void {
  const { halo, lockHighlight } = mapPalette();
  pen.save();
  pen.strokeStyle = halo;
  pen.globalAlpha = 0.09;
  for (const width of [10, 18, 28, 40]) {
    pen.lineWidth = width;
    pen.strokeRect(0, 0, size, size);
  }
  Object.assign(pen, { strokeStyle: lockHighlight, globalAlpha: 0.6, lineWidth: 1 });
  pen.strokeRect(5.5, 5.5, size - 11, size - 11);
  pen.restore();
}

/** On a plate in the upper left corner; answers the room it takes. */
export function drawTitle(pen: Pen, texts: TextSpriteCache, title: string, subtitle: string): LabelBox {
  const { badge, lockBronze, player, label } = mapPalette();
  const large = { font: `700 17px ${TITLE_FACE}`, fill: player };
  const small = { font: `400 14px ${TEXT_FACE}`, fill: label };
  const width = Math.max(texts.measureAdvance(title, large), texts.measureAdvance(subtitle, small)) + 24;
  const height = subtitle ? 45 : 30;
  const plate = `M14 14h${width}v${height}H14Z`;
  pen.globalAlpha = 0.88;
  fillShape(pen, plate, badge);
  pen.globalAlpha = 1;
  strokeShape(pen, plate, lockBronze, 1);
  texts.draw(pen, title, 14 + width / 2, 35, large);
  texts.draw(pen, subtitle, 14 + width / 2, 52, small);
  return { left: 14, right: 14 + width, top: 14, bottom: 14 + height };
}

/** Answers the room it takes. */
export function drawCompassRose(pen: Pen, texts: TextSpriteCache, x: number, y: number, radius: number): LabelBox {
  const { halo, label, lockBronze } = mapPalette();
  pen.save();
  pen.translate(x, y);
  pen.scale(radius / 20, radius / 20);
  ring(pen, 0, 0, 12.5, label, 0.7);
  // The four short points first, under the long ones.
  for (const eighth of [1, 3, 5, 7, 0, 2, 4, 6]) {
    const tip = eighth % 2 === 0 ? -20 : -12;
    pen.save();
    pen.rotate((eighth * Math.PI) / 4);
    strokeShape(pen, `M-3.5-3.5L0 ${tip}L3.5-3.5`, halo, 1.4);
    fillShape(pen, `M0 0L-3.5-3.5L0 ${tip}Z`, label);
    fillShape(pen, `M0 0L3.5-3.5L0 ${tip}Z`, lockBronze);
    pen.restore();
  }
  pen.restore();
  texts.draw(pen, translate('hudChrome.compass.N'), x, y - radius - 4, labelStyle(`700 13px ${TITLE_FACE}`));
  return { left: x - radius, right: x + radius, top: y - radius - 15, bottom: y + radius };
}
