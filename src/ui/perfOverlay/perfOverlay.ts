// The player's own instrument panel: what he has chosen to see of how the game runs, wherever he has put it.
import './perfOverlay.css';
import { translate } from '../../game/language/translate';
import { SETTINGS_CHANGE_EVENT } from '../../game/settings/settings';
import type { HudOverlay, HudServices } from '../hud/services';
import { capturePointer } from '../hud/windowGestures';
import { byId, makeElement } from '../kit/elements';
import {
  BG_FALLBACK,
  type PerfOverlayConfig,
  PerfOverlayConfigStore,
  perfOverlayPanelPosition,
  rgbaFromHex,
  shareOfRoom,
  TEXT_FALLBACK,
} from './config';
import { PerfFrameSampler } from './frameSampler';
import { formatPerfValue } from './metrics';
import { applyPerfOrnaments } from './ornaments';
import { watchReducedMotion } from './reducedMotion';
import { perfOverlayRows } from './rows';
import { createPerfSampleCollector, type PerfOverlaySample, type PerfSampleSources } from './sample';
import { drawPerfSparkline } from './sparkline';
import '../../game/language/en/perf';

/**
 * The meter and the count of actions are left out because the overlay makes both itself.
 */
export interface PerfOverlayHost extends Omit<PerfSampleSources, 'meter' | 'getApm'> {
  /** Of the last frame, in full: what the HUD is told is cut short. */
  frameMs(): number;
  /**
   * A running total, not a rate: ActionCount works from its growth since the last reading.
   */
  padPresses(): number;
}

/**
 * Ten seconds' worth at 60 frames a second.
 */
const KEPT_FRAMES = 600;
const REPAINT_MS = 250;
const CALM_REPAINT_MS = 1000;
const GRAPH = { width: 176, height: 34 };
const MINUTE_MS = 60_000;
const ORNAMENTS = ['gilt', 'top', 'right', 'bottom', 'left', 's1', 's2', 's3', 's4', 'c1', 'c2', 'c3', 'c4'];

/** Keys, clicks, touches and a pad's buttons of the last minute. */
export class ActionCount {
  private readonly times: number[] = [];
  /**
   * How much of the pad's running total already has its entries in `times`.
   */
  private padCounted: number;

  constructor(private readonly padPresses: () => number) {
    // Starting from the present total keeps earlier presses out of the first minute.
    this.padCounted = padPresses();
    const count = (event: Event): void => {
      // What a pad's button comes to has been counted with the button.
      if (event.isTrusted && !(event instanceof KeyboardEvent && event.repeat)) this.times.push(performance.now());
    };
    // Capturing at the window hears a press before any handler further in can stop it, as the
    // overlay's own dragging does.
    for (const type of ['keydown', 'pointerdown']) addEventListener(type, count, { capture: true, passive: true });
  }

  /**
   * Brings the pad up to date, then forgets what is older than a minute. If the total went from 40
   * to 43, three entries are added and `padCounted` becomes 43, so the next call adds none.
   */
  perMinute(): number {
    const now = performance.now();
    const presses = this.padPresses();
    // The total doesn't tell when each press happened, so they're all dated to this reading.
    for (; this.padCounted < presses; this.padCounted++) this.times.push(now);
    const since = now - MINUTE_MS;
    // Entries are added in order of time, so the oldest stands first and the loop can stop at the
    // first one young enough.
    while (this.times.length > 0 && this.times[0] < since) this.times.shift();
    return this.times.length;
  }
}

/**
 * The label isn't kept, since it is written once, when the row is made.
 */
interface RowElements {
  row: HTMLElement;
  value: HTMLElement;
}

export class PerfOverlay implements HudOverlay {
  readonly store = new PerfOverlayConfigStore();
  private readonly root = byId('perf-overlay');
  private readonly list = makeElement('dl', {});
  private readonly badges = makeElement('div', { class: 'po-badges' });
  private readonly canvas = makeElement('canvas', {});
  private readonly meter = new PerfFrameSampler(KEPT_FRAMES, REPAINT_MS);
  private readonly collect: () => PerfOverlaySample;
  /**
   * By metric key. A row that isn't wanted is hidden and stays here for reuse; only a change of
   * language empties the map.
   */
  private readonly rows = new Map<string, RowElements>();
  /**
   * In the HUD's own pixels, as last reported by the observer, and zero until its first report.
   */
  private readonly size = { width: 0, height: 0 };
  private config = this.store.get();
  private placing = false;
  private lastPaintAt = 0;
  private calm = false;

  constructor(
    private readonly hud: HudServices,
    private readonly host: PerfOverlayHost,
  ) {
    const { root, list, badges, canvas, meter } = this;
    // This function is handed over bare, and the next statement spreads the host, so the host's
    // functions must be its own properties and must not depend on `this`.
    const actions = new ActionCount(host.padPresses);
    this.collect = createPerfSampleCollector({ ...host, meter, getApm: () => actions.perMinute() });
    const frame = ORNAMENTS.map((name) => makeElement('i', { class: `po-ornament po-${name}` }));
    root.replaceChildren(...frame, badges, list, canvas);
    applyPerfOrnaments();
    // Told by the browser after its own layout: asking for the size would cost one.
    new ResizeObserver(([{ borderBoxSize }]) => {
      this.size.width = borderBoxSize[0].inlineSize;
      this.size.height = borderBoxSize[0].blockSize;
      this.layOut();
    }).observe(root);
    // The answer comes from the HUD, not from the media query: the watcher only says when to ask
    // again.
    const followMotion = (): void => {
      this.calm = hud.reducedMotion();
    };
    const { notify } = watchReducedMotion(window, followMotion);
    // A changed setting takes the same way as a change in the system, so both together still cause
    // one call a frame.
    addEventListener(SETTINGS_CHANGE_EVENT, notify);
    // The watcher reports changes only, so the first value has to be read here.
    followMotion();
    this.makeDraggable();
    // This may paint at once, so `collect` and the elements must be ready by now.
    this.apply();
  }

  everyFrame(now: number): void {
    // The meter takes seconds. It is stepped before the check for being shown, so that frames are
    // gathered while the panel is hidden and the graph and lows have a past when it appears.
    const due = this.meter.step(this.host.frameMs() / 1000, now);
    if (!due || !this.isShown) return;
    // Numbers that jump four times a second are motion too.
    if (this.calm && now - this.lastPaintAt < CALM_REPAINT_MS) return;
    // Set only when a painting goes through. With a reading due every 250 ms, a calm overlay skips
    // three and paints at about the fourth. Paintings from `apply` don't count, so a changed
    // setting shows immediately.
    this.lastPaintAt = now;
    this.paint();
  }

  /** While its page is up, the overlay shows and can be dragged; otherwise the world is behind it for every click. */
  setPlacement(on: boolean): void {
    this.placing = on;
    this.apply();
  }

  /** After a change of the store. */
  apply(): void {
    const { root, store } = this;
    const config = store.get();
    // Must come first: `isShown`, `layOut` and `paint` all read this field.
    this.config = config;
    root.hidden = !this.isShown;
    root.classList.toggle('placing', this.placing);
    const { style } = root;
    style.setProperty('--po-text', rgbaFromHex(config.textColor, 1, TEXT_FALLBACK));
    // A solid background overrules the chosen opacity but leaves it stored for later.
    style.setProperty('--po-bg', rgbaFromHex(config.bgColor, config.solidBg ? 1 : config.opacity, BG_FALLBACK));
    style.setProperty('--po-scale', String(config.fontScale));
    this.layOut();
    if (this.isShown) this.paint();
  }

  /**
   * The position is kept as shares of the free room, not as pixels, so calling this again is
   * enough when the window, the HUD's scale or the panel's size has changed.
   */
  layOut(): void {
    const { posX, posY } = this.config;
    const { left, top } = perfOverlayPanelPosition(posX, posY, this.room(), this.size);
    Object.assign(this.root.style, { left: `${left}px`, top: `${top}px` });
  }

  /**
   * Labels are translated only when a row is made, so the rows are thrown away and the next
   * painting makes them anew. Map and list must be emptied together, or `paint` would go on
   * writing to rows no longer on the page.
   */
  relocalize(): void {
    this.rows.clear();
    this.list.replaceChildren();
    if (this.isShown) this.paint();
  }

  private get isShown(): boolean {
    return this.placing || this.config.enabled;
  }

  /** In the HUD's own pixels. */
  private room(): { width: number; height: number } {
    // A window 1200 pixels wide at a scale of 1.5 has room for 800 of the HUD's pixels.
    const scale = this.hud.uiScale();
    return { width: innerWidth / scale, height: innerHeight / scale };
  }

  private paint(): void {
    const { writer } = this.hud;
    const { rows, badges, graph } = perfOverlayRows(this.collect(), this.config);
    const shown = new Set(rows.map(({ key }) => key));
    // A row can drop out without being switched off, when its reading turns null, and this brings
    // it back once there is a value again.
    for (const [key, { row }] of this.rows) writer.toggleClass(row, 'absent', !shown.has(key));
    for (const { key, labelKey, value, severity } of rows) {
      const elements = this.rows.get(key) ?? this.addRow(key, translate(labelKey));
      writer.setText(elements.value, formatPerfValue(value));
      writer.setAttr(elements.row, 'data-severity', severity);
    }
    writer.setText(this.badges, badges.map((badge) => translate(`hudChrome.perf.badges.${badge}`)).join(' · '));
    writer.toggleClass(this.canvas, 'absent', graph === null);
    if (graph) this.drawGraph(graph, this.config);
  }

  private addRow(key: string, label: string): RowElements {
    const value = makeElement('dd', {});
    const row = makeElement('div', { 'data-metric': key }, makeElement('dt', {}, label), value);
    this.rows.set(key, { row, value });
    // In the table's order, whichever was switched on last.
    const order = Object.keys(this.config.metrics);
    const rankOf = (other: Element) => order.indexOf((other as HTMLElement).dataset.metric ?? '');
    // The first row that ranks after the new one. With a and c present, b finds c and goes before
    // it; if nothing ranks later, the null below appends the row.
    const next = [...this.list.children].find((other) => rankOf(other) > order.indexOf(key));
    this.list.insertBefore(row, next ?? null);
    return { row, value };
  }

  private drawGraph(graph: { samples: number[]; targetMs: number }, { textColor, fontScale }: PerfOverlayConfig): void {
    const { canvas } = this;
    const cssW = Math.round(GRAPH.width * fontScale);
    const cssH = Math.round(GRAPH.height * fontScale);
    // Canvas pixels for each of the HUD's pixels. At a device ratio of 2 and a HUD scale of 1.5
    // this is 3, so a graph of 176 by 34 gets 528 by 102 and stays sharp.
    const density = devicePixelRatio * this.hud.uiScale();
    const [width, height] = [Math.round(cssW * density), Math.round(cssH * density)];
    // Assigning a size clears a canvas and resets its context even when the value is the same, so
    // it is done only on a change.
    if (canvas.width !== width || canvas.height !== height) {
      Object.assign(canvas, { width, height });
      Object.assign(canvas.style, { width: `${cssW}px`, height: `${cssH}px` });
    }
    const ctx = canvas.getContext('2d');
    // This replaces the transform instead of adding to it, so repeated paintings don't compound
    // the scale.
    ctx?.setTransform(density, 0, 0, density, 0, 0);
    if (ctx) drawPerfSparkline(ctx, { cssW, cssH, color: textColor, ...graph });
  }

  private makeDraggable(): void {
    const { root } = this;
    // Where within the panel it was taken hold of, so that its corner doesn't jump to the pointer.
    const grip = { x: 0, y: 0 };
    const move = ({ clientX, clientY }: PointerEvent): void => {
      const scale = this.hud.uiScale();
      const { width, height } = this.room();
      // Moves change only the config in hand; the store hears of the position once, at the drop.
      this.config.posX = shareOfRoom(clientX / scale - grip.x, width, this.size.width);
      this.config.posY = shareOfRoom(clientY / scale - grip.y, height, this.size.height);
      this.layOut();
    };
    root.addEventListener('pointerdown', (event) => {
      if (!this.placing) return;
      event.preventDefault();
      event.stopPropagation();
      const scale = this.hud.uiScale();
      const { left, top } = root.getBoundingClientRect();
      grip.x = (event.clientX - left) / scale;
      grip.y = (event.clientY - top) / scale;
      capturePointer(root, event.pointerId);
      // A pad's pointer only clicks.
      if (!root.hasPointerCapture(event.pointerId)) return;
      // Added only when the capture holds, since losing the capture is what takes the listener off
      // again.
      root.addEventListener('pointermove', move);
      const drop = (): void => {
        root.removeEventListener('pointermove', move);
        const { posX, posY } = this.config;
        this.store.patch({ posX, posY });
      };
      // This event follows a release and a cancelled pointer alike, so either way the drag ends
      // and the position is stored.
      root.addEventListener('lostpointercapture', drop, { once: true });
    });
  }
}
