import { clamp } from '../../game/content/shared/numbers';
import { dropStrayClicks } from './doubleClicks';
import { placeAt, SCREEN_MARGIN } from './popups/placement';
import { createWindowDragController, createWindowResizeController, WINDOW } from './windowGestures';
import type { WindowRow } from './windowRack';

const LOWEST_LAYER = 20;
const HIGHEST_LAYER = 80;
const CASCADE_STEP = 28; // screen pixels
const CASCADE_STEPS = 8;
const BANNER_REACH = 280; // screen pixels to either side of the middle
const BANNERS_END = 200; // screen pixels from the top
const WORDS_WIDTH = 560; // screen pixels that most of the large words fit into
/** Side by side, as its style sheet says, when both are open. */
const STORE_PAIR = ['daily-rewards-window', 'sorvium-window'];
const RISE = { translate: ['0 calc(6px * var(--motion))', '0 0'] };
const RISE_TIMING = { duration: 140, easing: 'cubic-bezier(0.2, 0.8, 0.3, 1)', composite: 'add' } as const;

interface WindowManagerDeps {
  uiScale(): number;
  isMobileLayout(): boolean;
  hideTooltip(): void;
  /** Asks the window's owner to close it, or to let another take its place; false when it has none. */
  closeByOwner(window: HTMLElement, forAnother: boolean): boolean;
}

/** As the style sheet decides it, and not by what is drawn: a closed window is still seen while it fades. */
const isVisible = ({ isConnected, hidden, style, classList }: HTMLElement) =>
  isConnected && !hidden && (style.display === 'block' || style.display === 'flex' || classList.contains('open'));
/** Whether its title is where the large words would come. */
function standsUnderBanners(window: HTMLElement): boolean {
  const { left, right, top } = window.getBoundingClientRect();
  return top < BANNERS_END && left < innerWidth / 2 + BANNER_REACH && right > innerWidth / 2 - BANNER_REACH;
}
/** As near the middle as the windows to either side allow; null where one covers it, or too little is left between them. */
function placeForWords(windows: readonly HTMLElement[]): number | null {
  const middle = innerWidth / 2;
  let [from, to] = [0, innerWidth];
  for (const window of windows) {
    const { left, right, top } = window.getBoundingClientRect();
    if (top >= BANNERS_END) continue;
    if (right <= middle) from = Math.max(from, right);
    else if (left >= middle) to = Math.min(to, left);
    else return null;
  }
  return to - from < WORDS_WIDTH ? null : clamp(middle, from + WORDS_WIDTH / 2, to - WORDS_WIDTH / 2);
}
const layerOf = (window: HTMLElement) => Number(window.style.zIndex) || 0;

/** Treats all windows alike by watching their elements: whoever shows one gets placing, raising and dragging. */
export class WindowManager {
  private readonly watched = new Set<HTMLElement>();
  private readonly attributes = new MutationObserver((changes) => {
    for (const window of new Set(changes.map((change) => change.target as HTMLElement))) this.syncOpenState(window);
  });
  private readonly drag;
  private topLayer = LOWEST_LAYER;

  constructor(
    private readonly rows: readonly WindowRow[],
    private readonly deps: WindowManagerDeps,
  ) {
    for (const window of document.querySelectorAll<HTMLElement>(WINDOW)) this.watch(window);
    // Windows made later are children of these two; watching the whole tree would wake us at every number drawn.
    const additions = new MutationObserver((changes) => this.noteAdditions(changes));
    for (const parent of document.querySelectorAll('body, #ui')) additions.observe(parent, { childList: true });
    this.drag = createWindowDragController({
      getScale: deps.uiScale,
      bringToFront: (window) => this.bringToFront(window),
      hideTooltip: deps.hideTooltip,
    });
    createWindowResizeController(deps.uiScale);
    dropStrayClicks();
    document.addEventListener('click', (event) => {
      const window = (event.target as Element).closest?.('[data-close]')?.closest<HTMLElement>(WINDOW);
      if (window && isVisible(window)) this.close(window);
    });
  }

  bringToFront(window: HTMLElement): void {
    if (window.classList.contains('front') && layerOf(window) >= this.topLayer) return;
    if (this.topLayer >= HIGHEST_LAYER) {
      this.topLayer = LOWEST_LAYER;
      for (const other of this.visible()) this.raise(other);
    }
    this.raise(window);
    for (const other of this.watched) other.classList.toggle('front', other === window);
  }

  topmost(): HTMLElement | null {
    return this.visible().at(-1) ?? null;
  }

  /** What Escape closes. Of a counter and the bags beside it that is the counter, whichever was touched last. */
  foremost(): HTMLElement | null {
    const front = this.topmost();
    if (front?.id !== 'bags') return front;
    return this.visible().findLast((window) => window.id !== 'char-window' && this.areBeside(window, front)) ?? front;
  }

  close(window: HTMLElement, forAnother = false): void {
    this.drag.cancel(window);
    if (!this.deps.closeByOwner(window, forAnother)) {
      window.classList.remove('open');
      window.style.display = 'none';
    }
    this.deps.hideTooltip();
    this.syncOpenState(window);
  }

  closeOthers(keep: readonly HTMLElement[]): void {
    const alone = this.deps.isMobileLayout();
    const rows = keep.map((window) => this.rowOf(window));
    const withNpc = rows.some((row) => row?.tiedToNpc);
    const atCounter = rows.some((row) => row?.tiedToNpc && row.besideBags);
    for (const window of this.visible()) {
      if (alone && keep.some((other) => this.areBeside(window, other))) continue;
      const parts = alone || (withNpc && this.rowOf(window)?.tiedToNpc) || (atCounter && this.liesUnderCounter(window));
      if (!keep.includes(window) && parts) this.close(window, true);
    }
  }

  /** A counter and the bags fill the row between them. What the player has put elsewhere himself may stay. */
  private liesUnderCounter(window: HTMLElement): boolean {
    const row = this.rowOf(window);
    return row !== undefined && !row.placed && !row.besideBags && !window.dataset.windowMoved;
  }

  /** After the screen or the interface scale changed. */
  keepOnScreen(): void {
    for (const window of this.visible()) this.pullInside(window);
    this.makeWayForWords();
  }

  /** A dialog has none. */
  private rowOf(window: HTMLElement): WindowRow | undefined {
    return this.rows.find(({ id }) => id === window.id);
  }

  private areBeside(one: HTMLElement, other: HTMLElement): boolean {
    const partner = one.id === 'bags' ? other : other.id === 'bags' ? one : null;
    return partner !== null && this.rowOf(partner)?.besideBags !== undefined;
  }

  /** With half a screen each, a counter and the bags are closed as one window. What one wears is worth seeing alone. */
  private closePartners(window: HTMLElement): void {
    if (!this.deps.isMobileLayout() || window.id === 'char-window') return;
    for (const other of this.visible()) {
      if (other.id !== 'char-window' && this.areBeside(window, other)) this.close(other);
    }
  }

  /** Those that stand side by side with the bags just now. */
  private besideBags(): WindowRow[] {
    return this.rows.filter(({ besideBags }) => besideBags && document.body.classList.contains(besideBags));
  }

  /** All that its style sheets place in one row with it just now, itself included; empty where it stands by itself. */
  private rowAround({ id }: HTMLElement): HTMLElement[] {
    const counters = this.besideBags().map((row) => row.id);
    const rows = [counters.length > 0 ? [...counters, 'bags'] : []];
    if (document.body.classList.contains('store-stack-open')) rows.push(STORE_PAIR);
    const ids = rows.find((row) => row.includes(id)) ?? [];
    return this.visible().filter((window) => ids.includes(window.id));
  }

  private raise(window: HTMLElement): void {
    // A dialog has a layer of its own, above all of these.
    if (layerOf(window) <= HIGHEST_LAYER) window.style.zIndex = String(++this.topLayer);
  }

  /** From the back to the front. */
  visible(): HTMLElement[] {
    return [...this.watched].filter(isVisible).sort((a, b) => layerOf(a) - layerOf(b));
  }

  private watch(window: HTMLElement): void {
    this.watched.add(window);
    window.classList.toggle('window-resizable', window.id !== 'confirm-dialog' && !this.rowOf(window)?.fixedSize);
    this.attributes.observe(window, { attributeFilter: ['class', 'style', 'hidden'] });
  }

  private noteAdditions(changes: MutationRecord[]): void {
    for (const node of changes.flatMap((change) => [...change.addedNodes, ...change.removedNodes])) {
      if (!(node instanceof HTMLElement) || !node.matches(WINDOW)) continue;
      if (node.isConnected) this.watch(node);
      else this.watched.delete(node);
      this.syncOpenState(node);
    }
  }

  private syncOpenState(window: HTMLElement): void {
    if (window.classList.contains('window-dragging')) return;
    if (!isVisible(window)) {
      const wasOpen = window.dataset.windowOpen !== undefined;
      delete window.dataset.windowOpen;
      if (wasOpen) {
        this.closePartners(window);
        this.resettleBags(window);
      }
      window.querySelector<HTMLElement>(':focus')?.blur();
      const next = window.classList.contains('front') && this.topmost();
      if (next) this.bringToFront(next);
    } else if (!window.dataset.windowOpen) {
      window.dataset.windowOpen = '1';
      // Its place depends on its neighbours.
      this.syncBodyClasses();
      if (window.id !== 'confirm-dialog') this.placeNew(window);
      this.bringToFront(window);
      // Not from the style sheet: placing would measure the window while it is still low.
      window.animate(RISE, RISE_TIMING);
    }
    this.syncBodyClasses();
    this.makeWayForWords();
  }

  /** Out of their row, they would lie over the trackers. */
  private resettleBags(former: HTMLElement): void {
    this.syncBodyClasses();
    const bags = this.visible().find((window) => window.id === 'bags' && this.areBeside(former, window));
    if (bags) this.placeNew(bags);
  }

  private placeNew(window: HTMLElement): void {
    const neighbours = this.rowAround(window);
    if (neighbours.length > 0) {
      // One that had stepped aside before takes its place in the row.
      for (const each of neighbours) this.unplace(each);
      for (const each of neighbours) this.pullInside(each);
      return;
    }
    const isFree = this.unplace(window) && !this.rowOf(window)?.placed;
    if (isFree && !this.deps.isMobileLayout()) {
      this.clearTrackers(window);
      this.cascade(window);
    }
    this.pullInside(window);
  }

  /** Back to its own place, or a window opened again and again would wander off the screen. False where it has another. */
  private unplace(window: HTMLElement): boolean {
    if (window.dataset.windowMoved || this.rowOf(window)?.placed === 'byItself') return false;
    for (const side of ['left', 'top', 'right', 'bottom', 'transform']) window.style.removeProperty(side);
    return true;
  }

  /** One reads there what is to be done: a window stands to its left, if there is room for it. */
  private clearTrackers(window: HTMLElement): void {
    const trackers = document.getElementById('right-tracker-stack')?.getBoundingClientRect();
    const rect = window.getBoundingClientRect();
    const margin = SCREEN_MARGIN * this.deps.uiScale();
    if (!trackers?.height || rect.right <= trackers.left || rect.bottom <= trackers.top) return;
    const left = trackers.left - margin - rect.width;
    if (left >= margin) placeAt(window, left, rect.top, this.deps.uiScale(), rect);
  }

  private cascade(window: HTMLElement): void {
    const others = this.visible().filter((other) => other !== window);
    const rect = window.getBoundingClientRect();
    const covers = (other: HTMLElement) => {
      const { left, right, top, bottom } = other.getBoundingClientRect();
      return rect.left < right && left < rect.right && rect.top < bottom && top < rect.bottom;
    };
    if (!others.some(covers)) return;
    const offset = (((others.length - 1) % CASCADE_STEPS) + 1) * CASCADE_STEP;
    placeAt(window, rect.left + offset, rect.top + offset, this.deps.uiScale(), rect);
  }

  private pullInside(window: HTMLElement): void {
    // On a phone the style sheet gives every window its place.
    if (window.id === 'confirm-dialog' || this.deps.isMobileLayout()) return;
    const rect = window.getBoundingClientRect();
    const outside = rect.left < 0 || rect.top < 0 || rect.right > innerWidth || rect.bottom > innerHeight;
    if (outside || window.dataset.windowMoved) placeAt(window, rect.left, rect.top, this.deps.uiScale(), rect);
  }

  private syncBodyClasses(): void {
    const open = new Set([...this.watched].filter((window) => window.dataset.windowOpen).map((window) => window.id));
    const { classList } = document.body;
    classList.toggle('char-bags-paired', open.has('char-window') && open.has('bags'));
    const paired = this.besideBags().length > 0;
    classList.toggle('bags-beside', paired && open.has('bags'));
    // One walks on beside the drawer.
    classList.toggle('mobile-window-open', open.size - Number(open.has('mobile-extra-controls')) > 0);
    classList.toggle('mobile-fullscreen-window-open', paired || open.has('bags') || open.has('char-window'));
    classList.toggle('store-stack-open', open.has('daily-rewards-window') && open.has('sorvium-window'));
    classList.toggle('mobile-map-quest-open', open.has('map-window') && open.has('quest-log-window'));
  }

  /** Beside the windows, or else in one line above them. */
  private makeWayForWords(): void {
    const { classList } = document.body;
    const windows = this.visible();
    const isAmid = windows.some(standsUnderBanners);
    const aside = isAmid ? placeForWords(windows) : null;
    classList.toggle('window-amid', isAmid && aside === null);
    classList.toggle('words-aside', aside !== null);
    if (aside === null) return;
    // On the body, all of the HUD would be styled anew.
    for (const { style } of document.querySelectorAll<HTMLElement>('#banner, #error-line, #hint'))
      style.setProperty('--words-middle', `${(aside / innerWidth) * 100}%`);
  }
}
