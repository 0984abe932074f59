import { clamp } from '../../game/content/shared/numbers';
import { readRecord, remove, type StorageKey, writeJson } from '../../game/settings/storage';
import { fitInto, SCREEN_MARGIN } from '../hud/popups/placement';
import { capturePointer } from '../hud/windowGestures';
import { append } from '../kit/elements';
import './meterFrame.css';

const LAYOUT_VERSION = 1;

// All lengths are style pixels.
interface Size {
  w: number;
  h: number;
}
interface Box extends Size {
  x: number;
  y: number;
}

interface MeterFrameOptions {
  el: HTMLElement;
  /** A press on one of these, but not on a control in it, drags the frame. */
  handles: readonly HTMLElement[];
  storageKey: StorageKey;
  /** For a frame that is hidden and measures nothing. */
  fallbackSize: Size;
  limits: { min: Size; max: Size };
  canInteract?(): boolean;
}

interface Screen {
  uiScale(): number;
  isMobileLayout(): boolean;
}

function storedBox(key: StorageKey): Box | null {
  const { version, x, y, w, h } = readRecord(key) ?? {};
  return version === LAYOUT_VERSION && [x, y, w, h].every(Number.isFinite) ? ({ x, y, w, h } as Box) : null;
}

/**
 * Lets a panel be dragged by its handles and resized by its corner. Until then it stands where its style sheet says.
 * The stored box isn't clamped: one chosen on a large screen is whole on a small one, and goes back on the large.
 */
export class MeterFrame {
  private box: Box | null = null;
  /** What its owner asked for, while the style sheet places it. */
  private size: Partial<Size> = {};

  constructor(
    private readonly options: MeterFrameOptions,
    private readonly screen: Screen,
  ) {}

  init(): this {
    const { el, handles, storageKey } = this.options;
    this.box = storedBox(storageKey);
    for (const handle of handles) {
      handle.classList.add('frame-handle');
      this.wire(handle, (from, dx, dy) => ({ ...from, x: from.x + dx, y: from.y + dy }));
    }
    this.wire(append(el, 'i', 'frame-grip'), (from, dx, dy) => ({ ...from, w: from.w + dx, h: from.h + dy }));
    this.refresh();
    return this;
  }

  get isFramed(): boolean {
    return this.box !== null && !this.screen.isMobileLayout();
  }

  /** After the screen, its scale or its layout changed. */
  refresh(): void {
    const { el } = this.options;
    const box = this.box && this.isFramed ? this.fitted(this.box) : null;
    const { w, h } = box ?? this.size;
    const pixels = (length?: number) => (length === undefined ? '' : `${Math.round(length)}px`);
    const free = box ? 'auto' : '';
    el.classList.toggle('framed', box !== null);
    Object.assign(el.style, { left: pixels(box?.x), top: pixels(box?.y), right: free, bottom: free });
    Object.assign(el.style, { width: pixels(w), height: pixels(h) });
  }

  reset(): void {
    this.box = null;
    this.size = {};
    remove(this.options.storageKey);
    this.refresh();
  }

  setWidth(w: number): void {
    this.resize({ w });
  }

  setHeight(h: number): void {
    this.resize({ h });
  }

  currentWidth(): number {
    return this.box?.w ?? this.size.w ?? this.options.fallbackSize.w;
  }

  private resize(size: Partial<Size>): void {
    Object.assign(this.box ?? this.size, size);
    this.refresh();
    this.persist();
  }

  private persist(): void {
    if (this.box) writeJson(this.options.storageKey, { version: LAYOUT_VERSION, ...this.box });
  }

  private fitted({ x, y, w, h }: Box): Box {
    const { min, max } = this.options.limits;
    const roomW = innerWidth / this.screen.uiScale();
    const roomH = innerHeight / this.screen.uiScale();
    const width = Math.min(clamp(w, min.w, max.w), roomW - 2 * SCREEN_MARGIN);
    const height = Math.min(clamp(h, min.h, max.h), roomH - 2 * SCREEN_MARGIN);
    return { x: fitInto(x, width, roomW), y: fitInto(y, height, roomH), w: width, h: height };
  }

  private measured(): Box {
    const { el, fallbackSize } = this.options;
    const scale = this.screen.uiScale();
    const { left, top, width, height } = el.getBoundingClientRect();
    return { x: left / scale, y: top / scale, w: width / scale || fallbackSize.w, h: height / scale || fallbackSize.h };
  }

  private wire(part: HTMLElement, change: (from: Box, dx: number, dy: number) => Box): void {
    let grab: { press: PointerEvent; from: Box } | null = null;
    part.addEventListener('pointerdown', (press) => {
      if (press.button !== 0 || (press.target as Element).closest('button, input')) return;
      if (this.screen.isMobileLayout() || this.options.canInteract?.() === false) return;
      press.preventDefault();
      grab = { press, from: this.measured() };
      capturePointer(part, press.pointerId);
    });
    part.addEventListener('pointermove', ({ pointerId, clientX, clientY }) => {
      if (pointerId !== grab?.press.pointerId) return;
      const { press, from } = grab;
      const scale = this.screen.uiScale();
      this.box = this.fitted(change(from, (clientX - press.clientX) / scale, (clientY - press.clientY) / scale));
      this.refresh();
    });
    for (const type of ['pointerup', 'pointercancel'] as const) {
      part.addEventListener(type, ({ pointerId }) => {
        if (pointerId !== grab?.press.pointerId) return;
        grab = null;
        this.persist();
      });
    }
  }
}
