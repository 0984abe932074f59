import { escapeHtml } from '../../../game/language/format';

/** A title and the lines under it. */
export const tooltipBlock = (title: string, ...lines: string[]): string =>
  `<div class="tt-title">${escapeHtml(title)}</div>${lines.map((line) => `<div class="tt-sub">${escapeHtml(line)}</div>`).join('')}`;
