/*
 * Builds the options page on which the player chooses the overlay's look and its metrics. The
 * overlay is fetched when the page is first drawn, so the body stays empty until it arrives, and a
 * second drawing then fills it. The controls write to the overlay's own store and call its
 * `apply`, so the panel shows each change while the page is open. Most changes then redraw the
 * page from the store, but sliders and colour fields hold that back while they are being moved.
 * Leaving ends the placement and lets go of the overlay, so a later visit fetches it again.
 */
import { translate } from '../../game/language/translate';
import { makeElement } from '../kit/elements';
import { focusByKey } from '../kit/repaint';
import type { OptionsPage, PageContent, PageHost } from '../windows/options/page';
import { optionButton, rangeRow, settingRow, toggleRow } from '../windows/options/rows';
import { FONT_SCALE, OPACITY, type PerfOverlayConfig, perfOverlayThemes } from './config';
import { perfOverlayMetricGroups, perfOverlayMetricPreset } from './metrics';
import type { PerfOverlay } from './perfOverlay';
import './performancePage.css';
import '../../game/language/en/perf';

const PRESETS = ['everything', 'standard', 'minimal'] as const;

/** The page of the game menu that sets up the performance overlay, which shows meanwhile and can be dragged. */
export class PerformancePage implements OptionsPage {
  readonly titleKey = 'hudChrome.perf.title';
  readonly wide = 'perf-wide';
  private overlay: PerfOverlay | null = null;
  /**
   * Tells a fetch that is still under way that its page has gone.
   */
  private left = false;

  constructor(private readonly host: PageHost) {}

  draw(): PageContent {
    const { overlay } = this;
    if (!overlay) {
      // The same page object can be drawn again after it was left, so the mark is cleared before a
      // new fetch.
      this.left = false;
      void this.fetchOverlay();
      return { body: [] };
    }
    const config = overlay.store.get();
    return { body: [this.lookCard(config), this.metricsCard(config)], foot: [this.placeButton()] };
  }

  resetToDefaults(): void {
    // The empty patch is never used here: a given `act` takes its place.
    this.change({}, () => this.overlay?.store.reset());
  }

  leave(): void {
    this.left = true;
    this.overlay?.setPlacement(false);
    this.overlay = null;
  }

  private async fetchOverlay(): Promise<void> {
    // A failed load becomes null, so it gets the same treatment as a hook that yields nothing: an
    // error and the way back to the menu.
    const overlay = await this.host.hooks.performanceOverlay().catch(() => null);
    // Without this, an overlay arriving late would be put into placement with no page left to end
    // it.
    if (this.left) return;
    if (!overlay) {
      this.host.hud.showError(translate('hud.errors.windowNotLoaded'));
      this.host.showMenu();
      return;
    }
    // Must be set before the redraw, or `draw` would find none and start another fetch.
    this.overlay = overlay;
    overlay.setPlacement(true);
    this.host.redraw();
    // The toggle exists only after the redraw, since the body was empty until then.
    focusByKey(this.host.root, 'hudChrome.perf.enabled');
  }

  /**
   * The order matters: the store changes first, then the overlay takes the new config over, and
   * the redraw shows the controls as they now stand.
   */
  private change(patch: Partial<PerfOverlayConfig>, act?: () => void): void {
    const { overlay, host } = this;
    if (act) act();
    else overlay?.store.patch(patch);
    overlay?.apply();
    host.redraw();
  }

  private lookCard(config: PerfOverlayConfig): HTMLElement {
    // No redraw here, because `draw` builds new controls and would replace the slider in the
    // player's hand.
    const slide = (key: 'opacity' | 'fontScale') => (value: number) => {
      this.overlay?.store.patch({ [key]: value });
      this.overlay?.apply();
    };
    const rows = [
      toggleRow('hudChrome.perf.enabled', config.enabled, (enabled) => this.change({ enabled })),
      makeElement('p', { class: 'set-note' }, translate('hudChrome.perf.placementHint')),
      this.themeRow(config),
      this.colourRow('hudChrome.perf.textColor', 'textColor', config),
      this.colourRow('hudChrome.perf.bgColor', 'bgColor', config),
      rangeRow('hudChrome.perf.opacity', OPACITY, config.opacity, slide('opacity')),
      rangeRow('hudChrome.perf.fontScale', FONT_SCALE, config.fontScale, slide('fontScale')),
      toggleRow('hudChrome.perf.solidBg', config.solidBg, (solidBg) => this.change({ solidBg })),
      toggleRow('hudChrome.perf.graph', config.graph, (graph) => this.change({ graph })),
      toggleRow('hudChrome.perf.thresholds', config.thresholds, (thresholds) => this.change({ thresholds })),
    ];
    return makeElement('section', { class: 'perf-card' }, this.heading('hudChrome.perf.look'), ...rows);
  }

  private metricsCard(config: PerfOverlayConfig): HTMLElement {
    const presets = PRESETS.map((name) =>
      optionButton(translate(`hudChrome.perf.presets.${name}`), `preset-${name}`, 'set-choice-btn', () =>
        this.change({ metrics: perfOverlayMetricPreset(name) }),
      ),
    );
    const groups = perfOverlayMetricGroups().map(({ labelKey, chips }) =>
      makeElement(
        'div',
        { class: 'perf-group', role: 'group', 'aria-label': translate(labelKey) },
        makeElement('h4', {}, translate(labelKey)),
        ...chips.map(({ key, labelKey: chipKey }) => {
          // Fixed at the time of drawing: a click sends the opposite, and the redraw that follows
          // makes a chip with the new state.
          const on = config.metrics[key];
          const chip = optionButton(
            translate(chipKey),
            `metric-${key}`,
            `perf-chip set-choice-btn${on ? ' sel' : ''}`,
            () => this.change({ metrics: { [key]: !on } }),
          );
          chip.setAttribute('aria-pressed', String(on));
          return chip;
        }),
      ),
    );
    const choice = makeElement('div', { class: 'set-choice' }, ...presets);
    return makeElement(
      'section',
      { class: 'perf-card' },
      this.heading('hudChrome.perf.metrics'),
      settingRow('hudChrome.perf.preset', choice),
      ...groups,
    );
  }

  private themeRow(config: PerfOverlayConfig): HTMLElement {
    const swatches = perfOverlayThemes.map(({ id, labelKey, fg, bg }) => {
      // The chosen theme isn't stored. A swatch is marked when both colours match it, so changing
      // either one by hand takes the mark away.
      const on = config.textColor === fg && config.bgColor === bg;
      const swatch = optionButton('', `theme-${id}`, `perf-swatch${on ? ' sel' : ''}`, () =>
        this.change({ textColor: fg, bgColor: bg }),
      );
      swatch.title = translate(labelKey);
      // The button has no text, so its name for a screen reader must come from here.
      swatch.setAttribute('aria-label', translate(labelKey));
      swatch.setAttribute('aria-pressed', String(on));
      swatch.style.setProperty('--fg', fg);
      swatch.style.setProperty('--bg', bg);
      return swatch;
    });
    return settingRow('hudChrome.perf.theme', makeElement('div', { class: 'set-choice' }, ...swatches));
  }

  private colourRow(
    labelKey: 'hudChrome.perf.textColor' | 'hudChrome.perf.bgColor',
    key: 'textColor' | 'bgColor',
    config: PerfOverlayConfig,
  ): HTMLElement {
    const input = makeElement('input', {
      type: 'color',
      class: 'perf-colour',
      value: config[key],
      'aria-label': translate(labelKey),
      'data-focus-key': key,
    });
    // Fires while the colour is still being picked, so the overlay follows along but the page is
    // left as it is.
    input.addEventListener('input', () => {
      this.overlay?.store.patch({ [key]: input.value });
      this.overlay?.apply();
    });
    // Comes once the choice is made, when a redraw can bring the marks on the swatches up to date.
    input.addEventListener('change', () => this.host.redraw());
    return settingRow(labelKey, input);
  }

  private placeButton(): HTMLElement {
    return optionButton(translate('hudChrome.perf.resetPosition'), 'reset-position', '', () =>
      this.change({}, () => this.overlay?.store.resetPosition()),
    );
  }

  private heading(key: 'hudChrome.perf.look' | 'hudChrome.perf.metrics'): HTMLElement {
    return makeElement('h3', { class: 'section' }, translate(key));
  }
}
