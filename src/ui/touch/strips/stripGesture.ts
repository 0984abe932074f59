import { bindTouchTap } from '../../../game/input/touch/tapBinders';
import { HeldFinger } from '../heldFinger';
import {
  type AnchorRole,
  gestureMenuTapDecision,
  type StripPlacement,
  stripItemCenters,
} from '../ring/gestureGeometry';

export interface StripGestureOptions {
  anchor: HTMLElement;
  items: readonly HTMLElement[];
  cancel: HTMLElement;
  anchorRole: AnchorRole;
  tapMenus(): boolean;
  count(): number;
  direction(): 'left' | 'right';
  /** `tap` reached the item's own button, which may act by itself. */
  choose(index: number, how: 'gesture' | 'tap'): void;
  /** A plain tap on an anchor that does something itself. */
  onDefault?(): void;
  onCancel(): void;
  repaint(): void;
}

/** What a painter needs of an open strip. */
export interface OpenStrip {
  anchorX: number;
  anchorY: number;
  placement: StripPlacement;
  itemSize: number;
  count: number;
  /** The item under the finger, or -1. */
  live: number;
  cancelLive: boolean;
  viewportWidth: number;
  margin: number;
}

const ITEM_SIZE = 46;
const GAP = 5;
const MARGIN = 6;

/** A row of buttons that comes out of one control: press, slide to an item, lift. Or tap, and tap again. */
export class StripGesture {
  private open: OpenStrip | null = null;
  private readonly finger: HeldFinger;

  constructor(private readonly options: StripGestureOptions) {
    const { anchor, items, cancel } = options;
    this.finger = new HeldFinger([anchor], {
      claims: () => true,
      onOpen: () => this.options.count() > 0 && this.openSticky(),
      onMove: (event) => this.track(event),
      onLift: (_, tapped) => this.lift(tapped),
      onLost: () => this.cancelNow(),
    });
    anchor.addEventListener('click', (event) => event.detail === 0 && this.tapAnchor());
    for (const [index, item] of items.entries()) {
      bindTouchTap(item, () => {
        const decision = gestureMenuTapDecision({ target: 'item', tapMenus: true, open: this.isOpen, index });
        if (decision.kind !== 'choose') return;
        this.closeSticky();
        this.options.choose(index, 'tap');
      });
    }
    bindTouchTap(cancel, () => this.cancelNow());
    document.addEventListener('pointerdown', (event) => this.onPressElsewhere(event.target as Node), true);
  }

  get isOpen(): boolean {
    return this.open !== null;
  }
  /** A finger is choosing: what it chooses from must not change. */
  get isArmed(): boolean {
    return this.isOpen || this.finger.isDown;
  }
  get liveIndex(): number {
    return this.open?.live ?? -1;
  }
  get openState(): OpenStrip | null {
    return this.open;
  }

  openSticky(): void {
    const { anchor, count, direction } = this.options;
    const { left, top, width, height } = anchor.getBoundingClientRect();
    const anchorX = left + width / 2;
    const items = count();
    // Ten in a row are more than an upright phone has room for.
    const itemSize = Math.min(ITEM_SIZE, (innerWidth - 2 * MARGIN - GAP * (items - 1)) / items);
    this.open = {
      anchorX,
      anchorY: top + height / 2,
      placement: stripItemCenters({
        anchorX,
        itemSize,
        gap: GAP,
        count: items,
        direction: direction(),
        margin: MARGIN,
        viewportWidth: innerWidth,
      }),
      itemSize,
      count: items,
      live: -1,
      cancelLive: false,
      viewportWidth: innerWidth,
      margin: MARGIN,
    };
    this.options.repaint();
  }

  closeSticky(): void {
    if (!this.open) return;
    this.open = null;
    this.options.repaint();
  }

  cancelDrag(): void {
    this.finger.drop();
    if (this.isOpen) this.cancelNow();
  }

  private track({ clientX, clientY }: PointerEvent): void {
    const { open, finger } = this;
    if (!open) return;
    const { placement, anchorY, itemSize } = open;
    const reached = finger.travelled && finger.isFar && Math.abs(clientY - anchorY) < itemSize * 1.4;
    const live = reached
      ? placement.centers.findIndex((center) => Math.abs(clientX - center) <= placement.pitch / 2)
      : -1;
    const cancelLive = finger.travelled && !finger.isFar;
    if (live === open.live && cancelLive === open.cancelLive) return;
    this.open = { ...open, live, cancelLive };
    this.options.repaint();
  }

  private lift(tapped: boolean): void {
    const live = this.liveIndex;
    if (tapped || (!this.isOpen && !this.finger.travelled)) this.tapAnchor();
    else if (live >= 0) {
      this.closeSticky();
      this.options.choose(live, 'gesture');
    } else if (this.options.anchorRole === 'action' || this.finger.travelled) this.cancelNow();
  }

  private tapAnchor(): void {
    const { tapMenus, anchorRole, onDefault } = this.options;
    const { kind } = gestureMenuTapDecision({ target: 'anchor', tapMenus: tapMenus(), open: this.isOpen, anchorRole });
    if (kind === 'dismiss') this.cancelNow();
    else if (anchorRole === 'toggle' || (kind === 'open' && this.options.count() > 0)) this.openSticky();
    else {
      this.closeSticky();
      onDefault?.();
    }
  }

  private onPressElsewhere(target: Node): void {
    const { anchor, items, cancel, tapMenus, anchorRole } = this.options;
    if (!this.isOpen || this.finger.isDown) return;
    if ([anchor, cancel, ...items].some((element) => element.contains(target))) return;
    const decision = gestureMenuTapDecision({ target: 'elsewhere', tapMenus: tapMenus(), open: true, anchorRole });
    if (decision.kind === 'dismiss') this.cancelNow();
  }

  private cancelNow(): void {
    this.closeSticky();
    this.options.onCancel();
  }
}
