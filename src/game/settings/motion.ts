import type { GraphicsTier } from './presets';

export type FxTier = 'full' | 'reduced' | 'minimal';

export interface BrowserEngine {
  engine: 'webkit' | 'gecko' | 'chromium' | 'unknown';
  /** Major version; 0 when unknown. */
  version: number;
}

/** How much the page around the picture may move and blur. */
export interface FxResolution {
  tier: FxTier;
  reducedMotion: boolean;
}

const FORCED_TIERS: (FxTier | undefined)[] = [undefined, 'full', 'reduced', 'minimal'];
const DEBOUNCE_MS = 180;

export function detectBrowserEngine(userAgent: string): BrowserEngine {
  const version = (pattern: RegExp): number => Number(pattern.exec(userAgent)?.[1] ?? 0);
  const safari = version(/Version\/(\d+)/);
  // Whatever it calls itself, a browser on a phone or tablet of this maker is WebKit.
  if (/iPhone|iPad|iPod/.test(userAgent)) return { engine: 'webkit', version: safari || version(/OS (\d+)[_.]/) };
  const firefox = version(/Firefox\/(\d+)/);
  if (firefox && /Gecko\/\d/.test(userAgent)) return { engine: 'gecko', version: firefox };
  const chromium = version(/(?:Chrome|Chromium|CriOS|Edg|OPR)\/(\d+)/);
  if (chromium) return { engine: 'chromium', version: chromium };
  if (safari && /AppleWebKit/.test(userAgent)) return { engine: 'webkit', version: safari };
  return { engine: 'unknown', version: 0 };
}

export function browserEffectsTier(
  facts: BrowserEngine & { override: number; mobile: boolean; renderTier: GraphicsTier },
): FxTier {
  const { engine, version, mobile, renderTier } = facts;
  const forced = FORCED_TIERS[facts.override];
  if (forced) return forced;
  if (mobile) return engine === 'chromium' && renderTier !== 'low' ? 'reduced' : 'minimal';
  const olderThan = (least: number) => version > 0 && version < least;
  const struggles = {
    webkit: olderThan(16) || renderTier === 'medium',
    gecko: olderThan(115),
    chromium: false,
    unknown: true,
  };
  return renderTier === 'low' || struggles[engine] ? 'reduced' : 'full';
}

/** As it was last settled. */
export const currentFxTier = (): FxTier => (document.documentElement.dataset.fxLevel as FxTier | undefined) ?? 'full';

/** Keeps `data-fx-level` and the motion variables of the document's root true. */
export class ReducedMotionResolver {
  private readonly preference = globalThis.matchMedia?.('(prefers-reduced-motion: reduce)');
  private committed: FxResolution | null = null;
  private timer: ReturnType<typeof setTimeout> | undefined;

  constructor(private readonly resolve: (systemAsksForLess: boolean) => FxResolution) {
    this.preference?.addEventListener('change', () => this.applyNow());
  }

  applyNow(): void {
    this.commit(this.resolve(this.preference?.matches ?? false));
  }

  applyDebounced(): void {
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.applyNow(), DEBOUNCE_MS);
  }

  commit(fx: FxResolution): void {
    if (fx.tier === this.committed?.tier && fx.reducedMotion === this.committed.reducedMotion) return;
    this.committed = fx;
    const root = document.documentElement;
    root.dataset.fxLevel = fx.tier;
    root.style.setProperty('--motion', fx.reducedMotion ? '0' : '1');
    // For what never ends: that costs, too.
    root.style.setProperty('--pulse-state', fx.tier === 'full' && !fx.reducedMotion ? 'running' : 'paused');
  }
}
