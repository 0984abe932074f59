import { BUTTON } from '../../game/input/gamepad/padButtons';
import type { PadFamily } from '../../game/input/gamepad/padFamily';
import { escapeHtml } from '../../game/language/format';
import './padGlyphs.css';

/** What is printed on each maker's buttons, in the standard order. Signs and letters are the same in every language. */
const LABELS: Record<PadFamily, readonly string[]> = {
  playstation: ['✕', '○', '□', '△', 'L1', 'R1', 'L2', 'R2', 'Create', 'Options', 'L3', 'R3', '↑', '↓', '←', '→', 'PS'],
  xbox: ['A', 'B', 'X', 'Y', 'LB', 'RB', 'LT', 'RT', 'View', 'Menu', 'LS', 'RS', '↑', '↓', '←', '→', 'Home'],
  nintendo: ['B', 'A', 'Y', 'X', 'L', 'R', 'ZL', 'ZR', '−', '+', 'LS', 'RS', '↑', '↓', '←', '→', 'Home'],
  generic: ['A', 'B', 'X', 'Y', 'LB', 'RB', 'LT', 'RT', 'Back', 'Start', 'L3', 'R3', '↑', '↓', '←', '→', 'Home'],
};

export const padButtonLabel = (family: PadFamily, button: number): string => LABELS[family][button] ?? '';

const SHAPES: Record<string, string> = {
  '✕': 'M7.5 7.5l9 9M16.5 7.5l-9 9',
  '○': 'M12 6.5a5.5 5.5 0 1 0 .01 0',
  '□': 'M7.5 7.5h9v9h-9z',
  '△': 'M12 6l6 10.5H6z',
};
const CROSS = 'M9 3h6v6h6v6h-6v6H9v-6H3V9h6z';
const ARMS: Record<number, string> = {
  [BUTTON.UP]: 'M9 3h6v6H9z',
  [BUTTON.DOWN]: 'M9 15h6v6H9z',
  [BUTTON.LEFT]: 'M3 9h6v6H3z',
  [BUTTON.RIGHT]: 'M15 9h6v6h-6z',
};

const svg = (inside: string, width = 24) =>
  `<svg class="pad-glyph" viewBox="0 0 ${width} 24" width="${width}" height="24" aria-hidden="true">${inside}</svg>`;

/** The button's own sign as a line icon: a ring for the thumb's buttons, a key for those on the shoulders. */
export function padGlyphHtml(family: PadFamily, button: number): string {
  const arm = ARMS[button];
  if (arm) return svg(`<path d="${CROSS}"/><path class="pad-arm" d="${arm}"/>`);
  const label = padButtonLabel(family, button);
  const ring = '<circle cx="12" cy="12" r="10"/>';
  if (SHAPES[label]) return svg(`${ring}<path class="pad-sign-${button}" d="${SHAPES[label]}"/>`);
  const text = (x: number) => `<text x="${x}" y="16.5" text-anchor="middle">${escapeHtml(label)}</text>`;
  if (button <= BUTTON.Y) return svg(ring + text(12));
  const width = 14 + label.length * 8;
  return svg(`<rect x="1.5" y="4" width="${width - 3}" height="16" rx="5"/>${text(width / 2)}`, width);
}
