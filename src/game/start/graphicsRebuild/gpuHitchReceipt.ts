// What the address asked of the graphics, beside what came of it: for whoever compares two runs.
import type { LinkPacingReceipt, RendererPerfStats } from '../../perf/rendererStats';
import { CLIENT } from '../../settings/version';

/** As asked for, whether or not it took effect. */
export interface GfxUrlFlags {
  linkmode: 'adaptive' | null;
  linkrate: number | null;
  linkburst: number | null;
  compileroots: number | null;
  prewarmdeadline: number | null;
  modular: string | null;
  modularpeers: string | null;
  gfx: string | null;
}

export function readGfxUrlFlags(search: string): GfxUrlFlags {
  const query = new URLSearchParams(search);
  const number = (key: string): number | null => {
    const text = query.get(key)?.trim();
    return text && Number.isFinite(Number(text)) ? Number(text) : null;
  };
  const word = (key: string): string | null => query.get(key)?.trim().toLowerCase() || null;
  return {
    linkmode: query.get('linkmode') === 'adaptive' ? 'adaptive' : null,
    linkrate: number('linkrate'),
    linkburst: number('linkburst'),
    compileroots: number('compileroots'),
    prewarmdeadline: number('prewarmdeadline'),
    modular: word('modular'),
    modularpeers: word('modularpeers'),
    gfx: query.has('lowgfx') ? 'low' : word('gfx'),
  };
}

const NO_PACING = {
  available: false,
  mode: 'unsupported',
  linksPerSecond: null,
  burst: null,
  compileBatchRoots: null,
  hardMaxMs: null,
  reason: 'prewarm has not published an effective pacing receipt',
};

export interface GpuHitchReceipt {
  schemaVersion: 4;
  buildId: string;
  requested: GfxUrlFlags;
  effective: {
    prewarmPacing: LinkPacingReceipt | typeof NO_PACING;
    modular: { available: false; self: null; peers: null; reason: string };
    renderer: { tier: string | null; glVendor: string | null; glRenderer: string | null; contextLost: number | null };
  };
}

declare global {
  interface Window {
    __qelGpuHitchReceipt?: GpuHitchReceipt;
  }
}

export function buildGpuHitchReceipt({
  search = globalThis.location?.search ?? '',
  renderer,
}: {
  search?: string;
  renderer?: Partial<RendererPerfStats>;
}): GpuHitchReceipt | null {
  if (!globalThis.window) return null;
  const text = (value: unknown) => (typeof value === 'string' ? value : null);
  const { tier, glVendor, glRenderer, contextLost, prewarm } = renderer ?? {};
  const receipt: GpuHitchReceipt = {
    schemaVersion: 4,
    buildId: CLIENT.build,
    requested: readGfxUrlFlags(search),
    effective: {
      prewarmPacing: prewarm?.prewarmPacing ?? NO_PACING,
      modular: {
        available: false,
        self: null,
        peers: null,
        reason: 'modular self/peer flags are not present in this experimental build',
      },
      renderer: {
        tier: text(tier),
        glVendor: text(glVendor),
        glRenderer: text(glRenderer),
        contextLost: typeof contextLost === 'number' ? contextLost : null,
      },
    },
  };
  window.__qelGpuHitchReceipt = receipt;
  return receipt;
}
