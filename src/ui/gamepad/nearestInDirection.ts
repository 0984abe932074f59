import type { PadDirection } from '../../game/input/gamepad/padButtons';

/** Pixels that a control must lie ahead: one whose middle is on the same line is beside it, not beyond. */
const LEAST_STEP = 4;
/** A control straight ahead is wanted more than a nearer one off to the side. */
const SIDEWAYS = 2;
/** Pixels that count against what isn't in the same row, for a push to the left or right. */
const OTHER_ROW = 500;

type Box = Pick<DOMRect, 'left' | 'top' | 'width' | 'height'>;

/** Which control a push leads to; the same one when there is none that way. */
export function nearestInDirection(boxes: readonly Box[], from: number, direction: PadDirection): number {
  if (boxes.length === 0) return -1;
  if (!(from >= 0 && from < boxes.length)) return 0;
  const middle = ({ left, top, width, height }: Box) => [left + width / 2, top + height / 2];
  const along = direction === 'left' || direction === 'right' ? 0 : 1;
  const sign = direction === 'left' || direction === 'up' ? -1 : 1;
  const start = middle(boxes[from]);
  let best = from;
  let least = Infinity;
  for (const [index, box] of boxes.entries()) {
    const place = middle(box);
    const ahead = (place[along] - start[along]) * sign;
    if (index === from || ahead < LEAST_STEP) continue;
    const aside = Math.abs(place[1 - along] - start[1 - along]);
    const leavesRow = along === 0 && aside > Math.max(box.height, boxes[from].height) / 2;
    const score = ahead + aside * SIDEWAYS + (leavesRow ? OTHER_ROW : 0);
    if (score >= least) continue;
    least = score;
    best = index;
  }
  return best;
}
