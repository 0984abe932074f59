import { clamp, clamp01 } from '../../game/content/shared/numbers';
import { isRecord } from '../../game/content/shared/records';
import { readJson, writeJson } from '../../game/settings/storage';
import { perfOverlayMetricDefaults } from './metrics';
import '../../game/language/en/perf';

export const perfOverlayThemes = [
  { id: 'gold', labelKey: 'hudChrome.perf.themes.gold', fg: '#ffd76a', bg: '#08080d' },
  { id: 'frost', labelKey: 'hudChrome.perf.themes.frost', fg: '#8fd8ff', bg: '#070b14' },
  { id: 'ember', labelKey: 'hudChrome.perf.themes.ember', fg: '#ff9a5c', bg: '#130b06' },
  { id: 'jade', labelKey: 'hudChrome.perf.themes.jade', fg: '#88e6a6', bg: '#06120b' },
  { id: 'crimson', labelKey: 'hudChrome.perf.themes.crimson', fg: '#ff8079', bg: '#130708' },
  { id: 'mono', labelKey: 'hudChrome.perf.themes.mono', fg: '#e8e0c8', bg: '#0b0b10' },
] as const;
const [GOLD] = perfOverlayThemes;

export interface PerfOverlayConfig {
  enabled: boolean;
  /** Shares of the free space: 0, 0 is the top left corner. */
  posX: number;
  posY: number;
  opacity: number;
  solidBg: boolean;
  fontScale: number;
  /** `#rrggbb`, in lower case. */
  textColor: string;
  bgColor: string;
  graph: boolean;
  thresholds: boolean;
  metrics: Record<string, boolean>;
}

export const FONT_SCALE = { min: 0.85, max: 1.6, step: 0.05 };
export const OPACITY = { min: 0, max: 1, step: 0.05 };
const SHARE = { min: 0, max: 1 };
const MARGIN = 8;

export const defaultPerfOverlayConfig = (): PerfOverlayConfig => ({
  enabled: false,
  posX: 0,
  posY: 0,
  opacity: 0.55,
  solidBg: false,
  fontScale: 1,
  textColor: GOLD.fg,
  bgColor: GOLD.bg,
  graph: true,
  thresholds: true,
  metrics: perfOverlayMetricDefaults(),
});

type Triple = readonly [red: number, green: number, blue: number];
export const TEXT_FALLBACK: Triple = [255, 215, 106];
export const BG_FALLBACK: Triple = [8, 8, 13];
const HEX = /^#[\da-f]{6}$/i;

export function hexToRgbTriple(color: string, fallback: Triple): Triple {
  if (!HEX.test(color)) return fallback;
  const channel = (at: number) => Number.parseInt(color.slice(at, at + 2), 16);
  return [channel(1), channel(3), channel(5)];
}

export const rgbaFromHex = (color: string, alpha: number, fallback: Triple): string =>
  `rgba(${[...hexToRgbTriple(color, fallback), alpha].join(', ')})`;

/** Pixels. Zero and one are the edges, less a margin. */
export function perfOverlayPanelPosition(
  posX: number,
  posY: number,
  viewport: { width: number; height: number },
  panel: { width: number; height: number },
  margin = MARGIN,
): { left: number; top: number } {
  const along = (share: number, room: number, size: number) =>
    Math.round(margin + (Number.isFinite(share) ? clamp01(share) : 0) * Math.max(0, room - size - 2 * margin));
  return { left: along(posX, viewport.width, panel.width), top: along(posY, viewport.height, panel.height) };
}

/** The way back: the share of the free space at which a dragged panel stands. */
export const shareOfRoom = (at: number, room: number, size: number): number =>
  clamp01((at - MARGIN) / Math.max(1, room - size - 2 * MARGIN));

export function normalizePerfOverlayConfig(
  value: unknown,
  defaults: PerfOverlayConfig = defaultPerfOverlayConfig(),
): PerfOverlayConfig {
  const stored = isRecord(value) ? value : {};
  const storedMetrics = isRecord(stored.metrics) ? stored.metrics : {};
  const number = (key: 'posX' | 'posY' | 'opacity' | 'fontScale', { min, max }: { min: number; max: number }) => {
    const given = key in stored ? Number(stored[key]) : Number.NaN;
    return Number.isFinite(given) ? clamp(given, min, max) : defaults[key];
  };
  const flag = (key: 'enabled' | 'solidBg' | 'graph' | 'thresholds') =>
    typeof stored[key] === 'boolean' ? stored[key] : defaults[key];
  const color = (key: 'textColor' | 'bgColor') => {
    const given = stored[key];
    return typeof given === 'string' && HEX.test(given) ? given.toLowerCase() : defaults[key];
  };
  const metrics = Object.entries(defaults.metrics).map(([key, on]) => {
    const given = Object.hasOwn(storedMetrics, key) ? storedMetrics[key] : undefined;
    return [key, typeof given === 'boolean' ? given : on];
  });
  return {
    enabled: flag('enabled'),
    posX: number('posX', SHARE),
    posY: number('posY', SHARE),
    opacity: number('opacity', OPACITY),
    solidBg: flag('solidBg'),
    fontScale: number('fontScale', FONT_SCALE),
    textColor: color('textColor'),
    bgColor: color('bgColor'),
    graph: flag('graph'),
    thresholds: flag('thresholds'),
    metrics: Object.fromEntries(metrics),
  };
}

export class PerfOverlayConfigStore {
  private config = this.load();

  load(): PerfOverlayConfig {
    return normalizePerfOverlayConfig(readJson('qel_perf_overlay'));
  }

  save(): void {
    writeJson('qel_perf_overlay', this.config);
  }

  get(): PerfOverlayConfig {
    return structuredClone(this.config);
  }

  patch(change: Partial<PerfOverlayConfig>): PerfOverlayConfig {
    const metrics = { ...this.config.metrics, ...change.metrics };
    this.config = normalizePerfOverlayConfig({ ...this.config, ...change, metrics });
    this.save();
    return this.get();
  }

  setMetric(key: string, on: boolean): PerfOverlayConfig {
    return this.patch({ metrics: { [key]: on } });
  }

  resetPosition(): PerfOverlayConfig {
    return this.patch({ posX: 0, posY: 0 });
  }

  reset(): PerfOverlayConfig {
    this.config = defaultPerfOverlayConfig();
    this.save();
    return this.get();
  }
}
