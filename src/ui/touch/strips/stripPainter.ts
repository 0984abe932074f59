import { clamp } from '../../../game/content/shared/numbers';
import type { DomWriter } from '../../kit/createDomWriter';
import { byId, within } from '../../kit/elements';
import type { OpenStrip } from './stripGesture';

const CAPTION_HALF = 70;
const px = (value: number) => `${Math.round(value)}px`;

/** Draws an open strip: its tray, its items, the way out on its anchor, and the name of what the finger is on. */
export class StripPainter {
  private readonly strip;
  private readonly cancel;
  private readonly caption;
  private readonly title;

  /** `kind`, as the ids of its parts have it: `mobile-<kind>-strip` and so on. */
  constructor(
    private readonly writer: DomWriter,
    kind: 'menu' | 'consumable',
    private readonly items: readonly HTMLElement[],
  ) {
    this.strip = byId(`mobile-${kind}-strip`);
    this.cancel = byId(`mobile-${kind}-cancel`);
    this.caption = byId(`mobile-${kind}-caption`);
    this.title = within(this.caption, '.tt-title');
  }

  paint(open: OpenStrip | null, captionOf: (index: number) => string): void {
    const { writer, strip, cancel, caption, items } = this;
    writer.toggleClass(strip, 'open', open !== null);
    const text = open && open.live >= 0 ? captionOf(open.live) : '';
    writer.toggleClass(caption, 'open', text !== '');
    if (!open) return;
    const { placement, rows, anchorX, anchorY, itemSize, count } = open;
    const { centers, clamped } = placement;
    const isOnAnchor = rows[0] === anchorY;
    const ends = isOnAnchor ? [anchorX, ...centers] : centers;
    const left = Math.min(...ends) - itemSize / 2;
    const right = Math.max(...ends) + itemSize / 2;
    const [top, bottom] = [rows[0], rows[rows.length - 1]];
    writer.setStyleProp(strip, '--item-size', px(itemSize));
    writer.setStyleProp(strip, '--box-left', px(left));
    writer.setStyleProp(strip, '--box-width', px(right - left));
    writer.setStyleProp(strip, '--box-top', px(top - itemSize / 2));
    writer.setStyleProp(strip, '--box-height', px(bottom - top + itemSize));
    writer.setStyleProp(cancel, '--x', px(anchorX));
    writer.setStyleProp(cancel, '--y', px(anchorY));
    writer.toggleClass(cancel, 'live', open.cancelLive);
    // Pushed back over its anchor, the strip needs that place for itself.
    writer.setDisplay(cancel, isOnAnchor && clamped ? 'none' : '');
    for (const [index, item] of items.entries()) {
      writer.setDisplay(item, index < count ? '' : 'none');
      if (index >= count) continue;
      writer.setStyleProp(item, '--x', px(centers[index % centers.length]));
      writer.setStyleProp(item, '--y', px(rows[Math.floor(index / centers.length)]));
      writer.toggleClass(item, 'live', index === open.live);
    }
    if (!text) return;
    const x = clamp(centers[open.live % centers.length], CAPTION_HALF, open.viewportWidth - CAPTION_HALF);
    writer.setText(this.title, text);
    writer.setStyleProp(caption, '--x', px(x));
    writer.setStyleProp(caption, '--y', px(bottom));
  }
}
