// A scan that a player can run himself: he plays on for a quarter of a minute, and is told what slows his game down.
import './panel.css';
import { type TextKey, translate, translatePlural } from '../../language/translate';
import { isLoopback } from '../../settings/siteOrigin';
import { diagnosePerfSnapshot } from '../diagnosis/diagnosePerfSnapshot';
import {
  compact,
  diagnosisReportText,
  localizeDiagnosis,
  oneDigit,
  type PerfDiagnosis,
  type PerfFinding,
  severityAndConfidence,
  whole,
} from '../diagnosis/diagnosisText';
import type { PerfSnapshot } from '../perfMonitor';
import type { SceneCensus } from '../rendererStats';
import '../../language/en/perf';

export interface PerfDiagnosticsPanelOptions {
  startMeasurement(): void;
  snapshot(): PerfSnapshot;
  runSceneCensus(): SceneCensus | null;
  desktopShell: boolean;
}

const SCAN_MS = 15_000;
/** Few, for the slowest machines need it most. */
const LEAST_FRAMES = 10;
const BUTTON_NOTE_MS = 1400;
const CAPTURE_PATH = '/__diagnostics/capture';

const text = (name: string, values?: Record<string, string>): string =>
  translate(`hudChrome.perf.diagnostics.${name}` as TextKey, values);

function element<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  attributes: Record<string, string>,
  ...children: (Node | string)[]
): HTMLElementTagNameMap[Tag] {
  const made = document.createElement(tag);
  for (const [name, value] of Object.entries(attributes)) made.setAttribute(name, value);
  made.append(...children);
  return made;
}

/** Reports are left with the dev server only from its own machine, and only on request. */
export const mayCapture = (search: string, hostname: string): boolean =>
  new URLSearchParams(search).get('diagnostics') === 'capture' && isLoopback(hostname);

export class PerfDiagnosticsPanel {
  private state: 'waiting' | 'collecting' | 'complete' = 'waiting';
  private ready = false;
  private playable = false;
  private autoStartPending = true;
  private activeElapsedMs = 0;
  private activeSegmentStartedAt: number | null = null;
  private scanInterrupted = false;
  private lastSeenHiddenSkips: number | null = null;
  private diagnosis: PerfDiagnosis | null = null;
  private finalSnapshot: PerfSnapshot | null = null;
  private completedAt: string | null = null;

  private readonly status = element('p', { class: 'diag-status', role: 'status', 'aria-live': 'polite' });
  private readonly metrics = element('div', { class: 'diag-metrics' });
  private readonly progressFill = element('div', {});
  private readonly progress = element(
    'div',
    { class: 'diag-progress', role: 'progressbar', 'aria-valuemin': '0', 'aria-valuemax': '100' },
    this.progressFill,
  );
  private readonly results = element('div', { class: 'diag-results' });
  private readonly startButton = this.button('start', () => this.start());
  private readonly censusButton = this.button('refreshCensus', () => this.refreshSceneCensus());
  private readonly copyButton = this.button('copyReport', () => void this.copy());
  private readonly downloadButton = this.button('downloadReport', () => this.download());

  constructor(private readonly options: PerfDiagnosticsPanelOptions) {
    this.metrics.setAttribute('aria-label', text('aria.liveMeasurements'));
    this.progress.setAttribute('aria-label', text('aria.scanProgress'));
    this.results.setAttribute('aria-label', text('aria.findings'));
    const minimise = element('button', { type: 'button', 'aria-controls': 'qel-diagnostics-panel' });
    const header = element(
      'header',
      {},
      element('div', {}, element('h2', {}, text('title')), element('p', {}, text('subtitle'))),
      minimise,
    );
    const buttons = element('div', { class: 'diag-buttons' }, ...this.buttons());
    const rest = [
      this.status,
      this.metrics,
      this.progress,
      buttons,
      element('p', { class: 'diag-instruction' }, text('instruction')),
      this.results,
    ];
    const root = element('section', { id: 'qel-diagnostics-panel', 'aria-label': text('panelAria') }, header, ...rest);
    const showRest = (shown: boolean): void => {
      for (const part of rest) part.hidden = !shown;
      minimise.textContent = text(shown ? 'controls.minimize' : 'controls.expand');
      minimise.setAttribute('aria-expanded', String(shown));
    };
    minimise.addEventListener('click', () => showRest(rest[0].hidden === true));
    showRest(true);
    // The game must not act on what is clicked here.
    for (const type of ['mousedown', 'wheel', 'touchstart'])
      root.addEventListener(type, (event) => event.stopPropagation(), { passive: true });
    document.body.append(root);
    document.addEventListener('visibilitychange', () => this.onVisibilityChange());
    this.renderWaiting();
  }

  setReady(ready: boolean): void {
    this.ready = ready;
    if (!ready) {
      this.playable = false;
      this.autoStartPending = true;
      this.startButton.disabled = true;
      this.renderWaiting();
      return;
    }
    this.startButton.disabled = !this.playable;
    if (this.state === 'waiting') this.status.textContent = text('status.worldLoaded');
  }

  onMonitorReset(): void {
    if (!this.ready) return;
    this.playable = true;
    this.startButton.disabled = this.state === 'collecting';
    if (!this.autoStartPending) return;
    this.autoStartPending = false;
    this.beginCollection();
  }

  update(snapshot: PerfSnapshot): void {
    this.renderMetrics(snapshot);
    if (this.state !== 'collecting') return;
    const skips = snapshot.hiddenPresentSkips;
    const rose = this.lastSeenHiddenSkips !== null && skips > this.lastSeenHiddenSkips;
    this.lastSeenHiddenSkips = skips;
    if (rose) {
      this.restart();
      return;
    }

    const stretch = this.activeSegmentStartedAt === null ? 0 : performance.now() - this.activeSegmentStartedAt;
    const elapsed = this.activeElapsedMs + stretch;
    this.showProgress(elapsed / SCAN_MS);
    const { frames } = snapshot.windows.last10s;
    if (snapshot.browser.visibilityState !== 'visible') this.say('status.pausedHiddenContinue');
    else if (elapsed < SCAN_MS) {
      const seconds = Math.max(0, Math.ceil((SCAN_MS - elapsed) / 1000));
      this.status.textContent = translatePlural('perfScanSeconds', seconds, { seconds });
    } else if (frames < LEAST_FRAMES)
      this.say('status.waitingFrames', { current: whole(frames), minimum: whole(LEAST_FRAMES) });
    else {
      this.options.runSceneCensus();
      this.complete();
    }
  }

  start(): void {
    if (!this.ready || !this.playable) {
      this.renderWaiting();
      return;
    }
    this.autoStartPending = false;
    this.options.startMeasurement();
    this.beginCollection();
  }

  beginCollection(): void {
    this.state = 'collecting';
    this.activeElapsedMs = 0;
    this.activeSegmentStartedAt = document.hidden ? null : performance.now();
    this.scanInterrupted = false;
    this.lastSeenHiddenSkips = null;
    this.forgetResult();
    this.showScanning('status.collectingNow');
  }

  complete(): void {
    if (!this.ready) return;
    this.state = 'complete';
    this.activeSegmentStartedAt = null;
    this.scanInterrupted = false;
    this.finalSnapshot = this.options.snapshot();
    this.completedAt = new Date().toISOString();
    this.showProgress(1);
    this.startButton.textContent = text('controls.scanAnother');
    for (const button of this.buttons()) button.disabled = false;
    this.renderDiagnosis(this.diagnose(this.finalSnapshot));
    this.postLocalCapture();
  }

  refreshSceneCensus(): void {
    if (this.state !== 'complete' || !this.finalSnapshot) return;
    const census = this.options.runSceneCensus();
    if (!census) return;
    this.finalSnapshot = { ...this.finalSnapshot, census };
    this.renderDiagnosis(this.diagnose(this.finalSnapshot));
  }

  reportText(): string | null {
    const { diagnosis, finalSnapshot, completedAt } = this;
    if (!diagnosis || !finalSnapshot) return null;
    return diagnosisReportText(diagnosis, finalSnapshot, completedAt ? { capturedAt: completedAt } : {});
  }

  private diagnose(snapshot: PerfSnapshot): PerfDiagnosis {
    const { desktopShell } = this.options;
    this.diagnosis = localizeDiagnosis(diagnosePerfSnapshot(snapshot, location.search, { desktopShell }), snapshot);
    return this.diagnosis;
  }

  private onVisibilityChange(): void {
    if (this.state !== 'collecting') this.activeSegmentStartedAt = null;
    else if (document.hidden) {
      if (this.activeSegmentStartedAt !== null) this.activeElapsedMs += performance.now() - this.activeSegmentStartedAt;
      this.activeSegmentStartedAt = null;
      this.scanInterrupted = true;
      this.say('status.pausedHiddenRestart');
    } else if (this.scanInterrupted) this.restart();
    else this.activeSegmentStartedAt = performance.now();
  }

  /** A scan never mixes frames from before and after a hidden spell. */
  private restart(): void {
    this.scanInterrupted = false;
    this.activeElapsedMs = 0;
    this.activeSegmentStartedAt = performance.now();
    this.options.startMeasurement();
    this.lastSeenHiddenSkips = null;
    this.showScanning('status.restoredRestart');
  }

  private forgetResult(): void {
    this.diagnosis = this.finalSnapshot = this.completedAt = null;
    this.results.replaceChildren();
  }

  private showScanning(statusName: string): void {
    this.startButton.textContent = text('controls.scanning');
    for (const button of this.buttons()) button.disabled = true;
    this.showProgress(0);
    this.status.dataset.status = '';
    this.say(statusName);
  }

  private renderWaiting(): void {
    this.state = 'waiting';
    this.activeSegmentStartedAt = null;
    this.scanInterrupted = false;
    this.forgetResult();
    this.startButton.textContent = text('controls.start');
    for (const button of [this.censusButton, this.copyButton, this.downloadButton]) button.disabled = true;
    this.status.dataset.status = '';
    this.say(this.ready ? 'status.ready' : 'status.waitingWorld');
    const lines = ['waitingRenderer', 'waitingCensus', 'waitingHitch'].map((name) => text(`metrics.${name}`));
    this.metrics.textContent = lines.join('\n');
    this.showProgress(0);
  }

  private renderMetrics({ windows: { last10s }, renderer, hitches }: PerfSnapshot): void {
    const p95 = (phase: 'submit' | 'world' | 'entities') => oneDigit(renderer?.phaseMs[phase].p95);
    const { byCause } = hitches ?? {};
    this.metrics.textContent = [
      text('metrics.recent', {
        fps: oneDigit(last10s.fps),
        p95: oneDigit(last10s.frameMs.p95),
        longFrames: whole(last10s.frameMs.long50),
      }),
      text('metrics.render', { submit: p95('submit'), world: p95('world'), entities: p95('entities') }),
      text('metrics.scene', {
        calls: whole(renderer?.calls),
        triangles: compact(renderer?.triangles),
        views: whole(renderer?.views),
      }),
      text('metrics.hitches', {
        hitches: whole(hitches?.hitches),
        shaders: whole(byCause?.['shader-compile']),
        uploads: whole(byCause?.['texture-upload']),
        views: whole(byCause?.['view-create']),
      }),
      text('metrics.hitchesBuild', {
        zoneBuilds: whole(byCause?.['zone-build']),
        offFrame: whole(byCause?.['off-frame']),
        gc: whole(byCause?.gc),
      }),
      text('metrics.gpu', { renderer: renderer?.glRenderer.slice(0, 74) || text('metrics.waitingValue') }),
    ].join('\n');
  }

  private renderDiagnosis(diagnosis: PerfDiagnosis): void {
    const { status, score, headline, summary, findings } = diagnosis;
    this.status.dataset.status = status;
    this.say('scoreHeadline', { score: whole(score), headline });
    this.results.replaceChildren(
      element('p', {}, summary),
      ...(findings.length === 0 ? [element('div', { class: 'diag-healthy' }, text('healthyNoFindings'))] : []),
      ...findings.map((finding, index) => this.card(finding, index + 1)),
    );
  }

  private card(finding: PerfFinding, number: number): HTMLElement {
    const { severity, title, cause, evidence, immediateFixes, codeFixes, sourceFiles, action } = finding;
    const list = (name: string, items: readonly string[]) => [
      element('h4', {}, text(`sections.${name}`)),
      element('ul', {}, ...items.map((item) => element('li', {}, item))),
    ];
    return element(
      'article',
      { class: 'diag-finding', 'data-finding': finding.id, 'data-severity': severity },
      element('h3', {}, `${number}. ${title}`),
      element(
        'p',
        { class: 'diag-meta' },
        translate('hudChrome.perf.diagnostics.findingMeta', severityAndConfidence(finding)),
      ),
      element('p', {}, cause),
      ...list('evidence', evidence),
      ...list('tryNow', immediateFixes),
      ...list('codeFix', codeFixes),
      ...list('source', sourceFiles),
      ...(action ? [element('a', { href: action.href }, action.label)] : []),
    );
  }

  private async copy(): Promise<void> {
    const report = this.reportText();
    if (report === null) return;
    let outcome = 'reportLogged';
    if (navigator.clipboard) {
      outcome = await navigator.clipboard.writeText(report).then(
        () => 'copied',
        () => 'copyBlocked',
      );
    }
    if (outcome !== 'copied') console.info('Ostravel diagnosis:', report);
    this.copyButton.textContent = text(`controls.${outcome}`);
    setTimeout(() => {
      this.copyButton.textContent = text('controls.copyReport');
    }, BUTTON_NOTE_MS);
  }

  private download(): void {
    const report = this.reportText();
    if (report === null) return;
    const href = URL.createObjectURL(new Blob([report], { type: 'text/markdown' }));
    const stamp = new Date().toISOString().replace(/[:.]/g, '-');
    element('a', { href, download: `quillmarch-performance-${stamp}.md` }).click();
    URL.revokeObjectURL(href);
  }

  private postLocalCapture(): void {
    const report = this.reportText();
    if (report === null || !mayCapture(location.search, location.hostname)) return;
    const headers = { 'Content-Type': 'text/markdown;charset=UTF-8' };
    fetch(CAPTURE_PATH, { method: 'POST', headers, body: report }).catch(() => {});
  }

  private say(name: string, values?: Record<string, string>): void {
    this.status.textContent = text(name, values);
  }

  private showProgress(share: number): void {
    const percent = Math.round(Math.min(1, share) * 100);
    this.progressFill.style.width = `${percent}%`;
    this.progress.setAttribute('aria-valuenow', String(percent));
  }

  private buttons(): HTMLButtonElement[] {
    return [this.startButton, this.censusButton, this.copyButton, this.downloadButton];
  }

  private button(name: string, onClick: () => void): HTMLButtonElement {
    const button = element('button', { type: 'button' }, text(`controls.${name}`));
    button.disabled = true;
    button.addEventListener('click', onClick);
    return button;
  }
}
