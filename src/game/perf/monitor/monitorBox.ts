// The developer's box of numbers. It speaks English, as the code does, and styles itself: it must look the same on a
// page whose style sheets failed.

import { translate } from '../../language/translate';
import { HITCH_CAUSES } from '../frameHitches';
import type { PerfSnapshot } from '../perfMonitor';
import type { SceneCensus } from '../rendererStats';
import { sceneCensusText } from './censusText';
import '../../language/en/perf';

/**
 * The box pulls from these on a click; regular updates are pushed to it through renderOverlay.
 */
interface BoxedMonitor {
  report(): PerfSnapshot;
  runSceneCensus(): SceneCensus | null;
  gpuMemory(): Record<string, number>;
}

/**
 * Matched by position with HITCH_CAUSES, so both lists must keep the same order and length. A
 * cause added there needs its word here, or the line shows "undefined".
 */
const CAUSE_WORDS = ['compile', 'tex', 'zone', 'view', 'gc', 'off', 'other'];
/**
 * At most one decimal: 12.34 becomes 12.3, and 12 stays 12. The default makes an undefined figure
 * read 0 instead of NaN.
 */
const shown = (value = 0): string => String(Math.round(value * 10) / 10);

/**
 * Builds the whole text from one snapshot. Hidden skips, hitches and the census get lines only
 * when there is something to tell; the other lines stay in place and fall back to 0, a dash or
 * "net offline".
 */
export function monitorLines(snapshot: PerfSnapshot): string[] {
  const { frameMs, windows, browser, mainMs, renderer, hud, assets, input, network, hitches, census } = snapshot;
  const { longTasks, memory } = browser;
  const { last10s } = windows;
  const { gltf, hdr, texture } = assets.byType;
  // Without a renderer the whole chain gives undefined, which is then shown as 0.
  const phase = (name: 'entities' | 'world' | 'nameplates' | 'submit') => shown(renderer?.phaseMs[name].p95);
  const load = ({ count, p95Ms }: typeof gltf) => `${count}/${shown(p95Ms)}ms`;
  // Empty when there are no hitches, in which case the line that uses it is left out.
  const byCause = hitches && HITCH_CAUSES.map((cause, i) => `${CAUSE_WORDS[i]} ${hitches.byCause[cause]}`).join(' ');
  return [
    `fps ${shown(snapshot.fps)}  p95 ${shown(frameMs.p95)}ms  >50 ${frameMs.long50}`,
    ...(snapshot.hiddenPresentSkips > 0 ? [`hidden skips ${snapshot.hiddenPresentSkips}`] : []),
    `10s fps ${shown(last10s.fps)}  p95 ${shown(last10s.frameMs.p95)}ms  >50 ${last10s.frameMs.long50}`,
    `longtask ${longTasks.count}  p95 ${shown(longTasks.p95)}ms  max ${shown(longTasks.max)}ms  ${
      memory ? `heap ${shown(memory.usedMB)}/${shown(memory.limitMB)}MB` : 'heap -'
    }`,
    `render ${shown(mainMs.renderer.avg)}/${shown(mainMs.renderer.p95)}ms  hud ${shown(mainMs.hud.avg)}/${shown(mainMs.hud.p95)}ms`,
    `hud writes ${hud?.hotDomWrites ?? 0}  skip ${Math.round((hud?.hotDomSkipRate ?? 0) * 100)}%`,
    `rph e ${phase('entities')} w ${phase('world')} np ${phase('nameplates')} sub ${phase('submit')}ms`,
    `calls ${renderer?.calls ?? 0}  tris ${renderer?.triangles ?? 0}  tex ${renderer?.textures ?? 0}`,
    `scale ${renderer?.effectiveRenderScale ?? 0}/${renderer?.renderScale ?? 0}  tier ${renderer?.tier ?? '-'}`,
    `assets wait ${shown(assets.preload.waitMs)}ms  gltf ${load(gltf)}  hdr ${load(hdr)}  tex ${load(texture)}`,
    `input f ${shown(input.intentToFrame.p95)}ms  send ${shown(input.intentToSend.p95)}ms  echo ${shown(input.sendToEcho.p95)}ms  vis ${shown(input.intentToVisible.p95)}ms`,
    `gl ${renderer?.glRenderer.slice(0, 34) || '-'}  lost ${renderer?.contextLost ?? 0}`,
    network
      ? `net ${network.connected ? 'up' : 'down'} snap ${shown(network.snapInterval)}ms age ${shown(network.lastSnapAge)}ms a ${shown(network.alpha)}`
      : 'net offline',
    ...(hitches ? [`hitch ${hitches.hitches} (${byCause})  prog +${hitches.programsAdded}`] : []),
    ...(census ? sceneCensusText(census) : []),
    'click: copy json',
  ];
}

/**
 * Puts itself on the page when constructed, then waits for snapshots. A click anywhere on the box
 * copies the report, except on its two controls, which keep their clicks to themselves. The text
 * is replaced as a whole each time, while the elements stay the same.
 */
export class MonitorBox {
  private readonly overlay = document.createElement('div');
  private readonly overlayToggle = document.createElement('button');
  private readonly overlayText = document.createElement('div');
  private readonly overlayCensusButton = document.createElement('div');
  private overlayCollapsed = false;

  constructor(private readonly monitor: BoxedMonitor) {
    this.mountOverlay();
  }

  renderOverlay(snapshot: PerfSnapshot): void {
    // Nothing is formatted while collapsed, so after expanding, the old lines stand until the next
    // snapshot.
    if (!this.overlayCollapsed) this.overlayText.textContent = monitorLines(snapshot).join('\n');
  }

  /**
   * Applies a given state in full, whatever the one before. Mounting relies on this too: the first
   * call gives the toggle its label and the box its padding and width.
   */
  setOverlayCollapsed(collapsed: boolean): void {
    const { overlay, overlayToggle, overlayText, overlayCensusButton } = this;
    this.overlayCollapsed = collapsed;
    overlayText.hidden = overlayCensusButton.hidden = collapsed;
    Object.assign(overlay.style, { minWidth: collapsed ? '0' : '210px', padding: collapsed ? '4px' : '8px' });
    overlayToggle.style.marginBottom = collapsed ? '0' : '6px';
    const label = translate(
      collapsed ? 'hudChrome.perf.diagnostics.controls.expand' : 'hudChrome.perf.diagnostics.controls.minimize',
    );
    // The label names what a click will do, while aria-expanded below tells the present state.
    overlayToggle.textContent = overlayToggle.title = label;
    overlayToggle.setAttribute('aria-label', label);
    overlayToggle.setAttribute('aria-expanded', String(!collapsed));
  }

  private mountOverlay(): void {
    const { overlay, overlayToggle, overlayText, overlayCensusButton, monitor } = this;
    overlay.id = 'perf-monitor';
    overlay.title = 'Click to copy a JSON perf report';
    // The monospaced font and white-space: pre belong together: they keep the line breaks and the
    // padded columns of the census.
    overlay.style.cssText = `position: fixed; top: 8px; right: 8px; z-index: 2147483647; max-height: calc(100vh - 16px);
      overflow-y: auto; font: 12px/1.4 monospace; white-space: pre; color: #d7f5dc; background: rgb(8 12 14 / 0.86);
      border: 1px solid #3a5a48; border-radius: 4px; cursor: pointer; user-select: none;`;
    overlayToggle.type = 'button';
    overlayToggle.style.cssText = `display: block; min-width: 40px; min-height: 40px; margin-left: auto; padding: 0 10px;
      font: inherit; color: inherit; background: #1b2a24; border: 1px solid #3a5a48; border-radius: 4px; cursor: pointer;`;
    overlayText.textContent = 'perf: collecting...';
    overlayCensusButton.textContent = '[run scene census]';
    overlayCensusButton.title =
      'One-shot per-system draw breakdown (a short burst of extra renders, results in the overlay + console JSON)';
    overlayCensusButton.style.textDecoration = 'underline';
    overlay.append(overlayToggle, overlayText, overlayCensusButton);

    overlay.addEventListener('click', () => void this.copyReport());
    overlayToggle.addEventListener('click', (event) => {
      // Otherwise the click would bubble up to the overlay and copy a report as well.
      event.stopPropagation();
      this.setOverlayCollapsed(!this.overlayCollapsed);
    });
    overlayCensusButton.addEventListener('click', (event) => {
      event.stopPropagation();
      // The returned census isn't used here. The box is redrawn from a report made right
      // afterwards, without waiting for the next regular update.
      monitor.runSceneCensus();
      this.renderOverlay(monitor.report());
    });
    document.body.append(overlay);
    this.setOverlayCollapsed(false);
  }

  /** Pages from a plain address, as in a local network, have no clipboard. */
  private async copyReport(): Promise<void> {
    const { monitor } = this;
    // Gathered at the moment of the click, so the copy may be newer than the numbers on screen. It
    // holds the full snapshot plus the GPU memory, which the box doesn't show.
    const text = JSON.stringify({ ...monitor.report(), gpuMemory: monitor.gpuMemory() }, null, 2);
    try {
      // In an insecure context navigator.clipboard is undefined and this line throws. It has to
      // stand inside the try, so that this case ends in the console just like a refused
      // permission.
      await navigator.clipboard.writeText(text);
    } catch {
      console.info('Ostravel performance report:', text);
    }
  }
}
