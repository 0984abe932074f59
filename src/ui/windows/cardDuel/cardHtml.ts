import type { CrestEmblem } from '../../../game/content/contests/crests';
import { formatNumber } from '../../../game/language/format';
import { EMBLEM_BOX, emblemPath } from '../../../icons/emblems/nationEmblems';

/** Each value has a figure of its own, so that a hand is read at a glance. */
// biome-ignore format: a table
const FIGURES: readonly CrestEmblem[] = [
  'wheat', 'wheat', 'pick', 'heron', 'bell', 'fist', 'peak', 'crescent', 'swords', 'swords',
];

const figureHtml = (emblem: CrestEmblem) =>
  `<svg viewBox="0 0 ${EMBLEM_BOX} ${EMBLEM_BOX}" aria-hidden="true"><path d="${emblemPath(emblem)}"/></svg>`;

/** Low cards are green, middling ones blue, high ones red, and the ten is gold. */
const suitOf = (value: number) => (value >= 10 ? 'gold' : value >= 7 ? 'red' : value >= 4 ? 'blue' : 'green');

export function cardFaceHtml(value: number): string {
  const number = formatNumber(value);
  const figure = figureHtml(FIGURES[Math.min(FIGURES.length, Math.max(1, value)) - 1]);
  return `<span class="cd-face ${suitOf(value)}"><b>${number}</b>${figure}<b>${number}</b></span>`;
}

export const cardBackHtml = (): string => `<span class="cd-face back">${figureHtml('crescent')}</span>`;
