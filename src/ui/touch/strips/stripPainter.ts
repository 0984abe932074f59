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
    const { placement, anchorX, anchorY, itemSize, count } = open;
    const left = Math.min(anchorX, ...placement.centers) - itemSize / 2;
    const right = Math.max(anchorX, ...placement.centers) + itemSize / 2;
    writer.setStyleProp(strip, '--item-size', px(itemSize));
    writer.setStyleProp(strip, '--y', px(anchorY));
    writer.setStyleProp(strip, '--box-left', px(left));
    writer.setStyleProp(strip, '--box-width', px(right - left));
    writer.setStyleProp(cancel, '--x', px(anchorX));
    writer.toggleClass(cancel, 'live', open.cancelLive);
    // Pushed back over its anchor, the strip needs that place for itself.
    writer.setDisplay(cancel, placement.clamped ? 'none' : '');
    for (const [index, item] of items.entries()) {
      writer.setDisplay(item, index < count ? '' : 'none');
      if (index >= count) continue;
      writer.setStyleProp(item, '--x', px(placement.centers[index]));
      writer.toggleClass(item, 'live', index === open.live);
    }
    if (!text) return;
    const x = clamp(placement.centers[open.live], CAPTION_HALF, open.viewportWidth - CAPTION_HALF);
    writer.setText(this.title, text);
    writer.setStyleProp(caption, '--x', px(x));
    writer.setStyleProp(caption, '--y', px(anchorY));
  }
}
