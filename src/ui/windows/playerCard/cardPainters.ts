// The parts of a player card, each at its place.
import '../../../game/language/en/communityWindows';
import { CARD_HEIGHT, CARD_WIDTH } from '../../../game/content/community/cards';
import { formatNumber } from '../../../game/language/format';
import { languageTag, translate } from '../../../game/language/translate';
import type { Badge } from '../../../icons/emblems/badges';
import type { PlayerCardData } from './cardData';
import { displayFace, PALETTE, type Pen, shaded, textFace, widthOf, withAlpha, withShadow, write } from './cardPen';

type Picture = HTMLImageElement | HTMLCanvasElement;

/** All the writing stands in one column, right of the character. */
const COLUMN = { left: 478, width: 690, inner: 504, half: 319 };
/** Left of the wordmark. */
const HEADER_RIGHT = 1014;
const FIGURE = { x: 232, feet: 612, height: 600 };
const STATS = { top: 228, height: 171, rowHeight: 26 };
const GEAR = { top: 411, rowHeight: 34 };

const { gold, goldDim, cream, muted } = PALETTE;
const upper = (text: string) => text.toLocaleUpperCase(languageTag());

export function drawCardBackground(pen: Pen, classColor: string): void {
  const washes = [
    shaded(pen.createLinearGradient(0, 0, CARD_WIDTH, CARD_HEIGHT), PALETTE.bgTop, PALETTE.bgBottom),
    shaded(
      pen.createRadialGradient(230, 330, 40, 230, 330, 360),
      withAlpha(classColor, 0.34),
      withAlpha(classColor, 0),
    ),
    shaded(pen.createRadialGradient(600, 315, 200, 600, 315, 720), 'rgba(0,0,0,0)', 'rgba(0,0,0,0.5)'),
  ];
  for (const wash of washes) {
    pen.fillStyle = wash;
    pen.fillRect(0, 0, CARD_WIDTH, CARD_HEIGHT);
  }
}

/** A long blade leaves the close-up: it fades out before the writing, instead of ending at an edge. */
function fadedToTheRight(image: Picture): Picture {
  const { width, height } = image;
  const copy = Object.assign(document.createElement('canvas'), { width, height });
  const pen = copy.getContext('2d');
  if (!pen) return image;
  pen.drawImage(image, 0, 0);
  pen.globalCompositeOperation = 'destination-in';
  pen.fillStyle = shaded(pen.createLinearGradient(0.87 * width, 0, 0.97 * width, 0), '#000', '#0000');
  pen.fillRect(0, 0, width, height);
  return copy;
}

/** Before a sun's rays, and lit from behind in his class's colour. */
export function drawCardCharacter(pen: Pen, image: Picture, classColor: string): void {
  const { x, feet, height } = FIGURE;
  const rays = 24;
  pen.fillStyle = shaded(pen.createRadialGradient(x, 290, 30, x, 290, 290), withAlpha(gold, 0.13), withAlpha(gold, 0));
  pen.beginPath();
  for (let ray = 0; ray < rays; ray++) {
    pen.moveTo(x, 290);
    pen.arc(x, 290, 290, (2 * Math.PI * ray) / rays, (2 * Math.PI * (ray + 0.42)) / rays);
  }
  pen.fill();
  const width = (height * image.width) / image.height;
  withShadow(pen, withAlpha(classColor, 0.55), 14, () =>
    pen.drawImage(fadedToTheRight(image), x - width / 2, feet - height, width, height),
  );
}

export interface StandingPill {
  label: string;
  ring: string;
  crest: Picture | null;
}

export function drawCardHeader(
  pen: Pen,
  { name, level, className, realm, titleText }: PlayerCardData,
  pill: StandingPill | null,
): void {
  const { left } = COLUMN;
  const room = HEADER_RIGHT - left;
  withShadow(pen, 'rgba(0,0,0,0.6)', 8, () =>
    write(pen, name, left, 96, { font: displayFace(58), colour: gold, maxWidth: 540 }),
  );

  const pillFont = textFace(700, 16);
  const crestSize = pill?.crest ? 40 : 0;
  const pillWidth = pill ? widthOf(pen, pill.label, pillFont) + 24 : 0;
  const maxWidth = room - (pill ? 16 + crestSize + pillWidth : 0);
  const calling = translate('playerCard.levelClass', { level: formatNumber(level), className });
  const x = left + 16 + write(pen, calling, left, 130, { font: textFace(600, 24), colour: cream, maxWidth });
  if (pill) {
    if (pill.crest) pen.drawImage(pill.crest, x, 102, crestSize, crestSize);
    pen.fillStyle = pill.crest ? pill.ring : gold;
    pen.beginPath();
    pen.roundRect(x + crestSize, 109, pillWidth, 26, 13);
    pen.fill();
    write(pen, pill.label, x + crestSize + 12, 127, { font: pillFont, colour: PALETTE.ink });
  }

  const home = realm ? translate('playerCard.realmSubtitle', { realm }) : translate('playerCard.defaultRealm');
  write(pen, home, left, 158, { font: textFace(400, 19), colour: muted, maxWidth: room });
  if (titleText) write(pen, titleText, left, 183, { font: textFace(600, 19), colour: goldDim, maxWidth: room });
}

export function drawCardDevBadge(pen: Pen, { label, ring, glow }: Badge, crest: Picture, merged: number | null): void {
  withShadow(pen, withAlpha(glow, 0.9), 6, () => pen.drawImage(crest, COLUMN.left, 193, 22, 22));
  const width = write(pen, upper(label), 509, 208, { font: displayFace(14), colour: ring });
  if (merged === null) return;
  const work = translate('hudChrome.devBadge.prsLanded', { count: formatNumber(merged) });
  write(pen, work, 509 + width + 10, 208, { font: textFace(400, 12), colour: muted, maxWidth: 250 });
}

export function drawCardBalanceBadge(
  pen: Pen,
  badge: Badge & { caption: string },
  crest: Picture,
  balance: number | null,
): void {
  const [x, maxWidth] = [COLUMN.left + 72, 240];
  withShadow(pen, withAlpha(badge.glow, 0.9), 8, () => pen.drawImage(crest, COLUMN.left, 545, 60, 60));
  write(pen, upper(badge.label), x, 562, { font: displayFace(18), colour: badge.ring, maxWidth });
  if (balance !== null) {
    const amount = translate('wallet.balanceAmount', { amount: formatNumber(Math.floor(balance)) });
    write(pen, amount, x, 585, { font: textFace(700, 20), colour: gold, maxWidth });
  }
  write(pen, badge.caption, x, 603, { font: textFace(400, 12), colour: muted, maxWidth });
}

function drawPanel(pen: Pen, top: number, height: number): void {
  Object.assign(pen, { fillStyle: PALETTE.panel, strokeStyle: PALETTE.panelEdge, lineWidth: 1.5 });
  pen.beginPath();
  pen.roundRect(COLUMN.left, top, COLUMN.width, height, 12);
  pen.fill();
  pen.stroke();
}

export function drawCardStats(pen: Pen, { primaryStats, combatStats }: PlayerCardData): void {
  const { top, height, rowHeight } = STATS;
  drawPanel(pen, top, height);
  for (const [column, stats] of [primaryStats, combatStats].entries()) {
    const left = COLUMN.inner + column * COLUMN.half;
    const right = left + (column === 0 ? 285 : COLUMN.half);
    for (const [row, { label, value }] of stats.entries()) {
      const y = top + 27 + row * rowHeight;
      const labelWidth = write(pen, label, left, y, { font: textFace(400, 19), colour: muted, maxWidth: 190 });
      const valueWidth = write(pen, value, right, y, {
        font: displayFace(19),
        colour: cream,
        maxWidth: 85,
        align: 'right',
      });
      pen.fillStyle = withAlpha(goldDim, 0.16);
      pen.fillRect(left + labelWidth + 8, y - 1, right - left - labelWidth - valueWidth - 16, 1);
    }
  }
}

export function drawCardGearPanel(pen: Pen, gear: PlayerCardData['gear']): void {
  const { top, rowHeight } = GEAR;
  drawPanel(pen, top, Math.ceil(gear.length / 2) * rowHeight + 17);
  for (const [index, { slot, name, color }] of gear.entries()) {
    const x = COLUMN.inner + (index % 2) * COLUMN.half;
    const y = top + 20 + Math.floor(index / 2) * rowHeight;
    write(pen, upper(slot), x, y, { font: textFace(600, 12), colour: muted });
    // Any larger or lower, and its descenders would run into the next slot's name.
    write(pen, name, x, y + 17, { font: textFace(600, 18), colour: color, maxWidth: 295 });
  }
}

export function drawCardWordmark(
  pen: Pen,
  wordmark: Picture | null,
  { referralHandle, referralCount, siteUrl }: PlayerCardData,
): void {
  const align = 'right';
  if (wordmark?.width) {
    const width = (104 * wordmark.width) / wordmark.height;
    pen.drawImage(wordmark, 1156 - width, 38, width, 104);
  } else
    write(pen, translate('playerCard.brandWordmark'), 1156, 100, {
      font: displayFace(34),
      colour: gold,
      maxWidth: 130,
      align,
    });

  const handle = referralHandle || translate('playerCard.fileNameFallback');
  const recruited = referralCount && translate('playerCard.recruited', { count: formatNumber(referralCount) });
  const line = recruited
    ? translate('playerCard.footerHandleWithRecruits', { handle, recruited })
    : translate('playerCard.footerHandle', { handle });
  write(pen, line, 1168, 582, { font: textFace(600, 19), colour: cream, maxWidth: 600, align });
  write(pen, translate('playerCard.footerCta', { siteUrl }), 1168, 604, {
    font: textFace(400, 16),
    colour: goldDim,
    maxWidth: 360,
    align,
  });
}

export function drawCardFrame(pen: Pen, classColor: string): void {
  const gilt = shaded(pen.createLinearGradient(0, 0, CARD_WIDTH, CARD_HEIGHT), PALETTE.frame, gold, PALETTE.frame);
  const stroke = (inset: number, strokeStyle: Pen['strokeStyle'], lineWidth: number) =>
    Object.assign(pen, { strokeStyle, lineWidth }).strokeRect(
      inset,
      inset,
      CARD_WIDTH - 2 * inset,
      CARD_HEIGHT - 2 * inset,
    );
  stroke(5, PALETTE.frameInner, 10);
  stroke(10, gilt, 3);
  stroke(15, withAlpha(classColor, 0.5), 1.5);
}
