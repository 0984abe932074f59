import { clamp } from '../../../game/content/shared/numbers';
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
  /** The middle of each row, downwards. Every row has its items at the same places. */
  rows: readonly number[];
  itemSize: number;
  count: number;
  /** The item under the finger, or -1. */
  live: number;
  cancelLive: boolean;
  viewportWidth: number;
  margin: number;
}

const ITEM_SIZE = 46;
/** What a thumb can still tell from its neighbour. */
const LEAST_SIZE = 44;
const GAP = 5;
const MARGIN = 6;

/**
 * A row of buttons that comes out of one control: press, slide to an item, lift. Or tap, and tap again. Where the screen
 * is too narrow for one row, two hang below the control.
 */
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
    const anchorY = top + height / 2;
    const items = count();
    const roomFor = (across: number) => (innerWidth - 2 * MARGIN - GAP * (across - 1)) / across;
    const isOneRow = roomFor(items) >= LEAST_SIZE;
    const across = isOneRow ? items : Math.ceil(items / 2);
    const itemSize = Math.min(ITEM_SIZE, roomFor(across));
    const pitch = itemSize + GAP;
    const way = direction();
    this.open = {
      anchorX,
      anchorY,
      placement: stripItemCenters({
        // What hangs below the control begins right under it.
        anchorX: isOneRow ? anchorX : anchorX + (way === 'left' ? pitch : -pitch),
        itemSize,
        gap: GAP,
        count: across,
        direction: way,
        margin: MARGIN,
        viewportWidth: innerWidth,
      }),
      rows: isOneRow ? [anchorY] : [anchorY + pitch, anchorY + 2 * pitch],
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
    const { placement, rows, itemSize } = open;
    const { centers, pitch } = placement;
    const row = clamp(Math.round((clientY - rows[0]) / pitch), 0, rows.length - 1);
    const reached = finger.travelled && finger.isFar && Math.abs(clientY - rows[row]) < itemSize * 1.4;
    const column = reached ? centers.findIndex((center) => Math.abs(clientX - center) <= pitch / 2) : -1;
    const live = column < 0 ? -1 : row * centers.length + column;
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
