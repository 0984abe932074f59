// What each part of the picture costs, found by drawing it without that part.
import type { SceneCensus, SceneCensusRow } from '../../game/perf/rendererStats';
import type { DrawCounters } from './drawStats';

export interface CensusTarget {
  children(): { category: string; readonly visible: boolean; setVisible(on: boolean): void }[];
  /** One full frame, as the player sees it. */
  render(): void;
  /** Since the last reset. */
  counters(): DrawCounters;
  resetCounters(): void;
  countersAutoReset(): boolean;
  setCountersAutoReset(on: boolean): void;
  programCount(): number;
  textureCount(): number;
  geometryCount(): number;
  shadowsEnabled(): boolean;
  shadowAutoUpdate(): boolean;
  setShadowAutoUpdate(on: boolean): void;
  discardOutOfBand(): void;
}

type CensusContext = Pick<SceneCensus, 'atMs' | 'tier' | 'playerPosition' | 'cameraPosition'>;

const shareOf = (part: number, whole: number): number => (whole > 0 ? part / whole : 0);

/** Leaves the scene as it found it, whatever happens. */
export function measureSceneCensus(target: CensusTarget, context: CensusContext): SceneCensus {
  const roots = target.children().map((root) => ({ root, category: root.category, wasVisible: root.visible }));
  const shadowAutoUpdate = target.shadowAutoUpdate();
  const countersAutoReset = target.countersAutoReset();
  let renders = 0;
  const measure = (): DrawCounters => {
    target.resetCounters();
    target.render();
    renders++;
    const { calls, triangles, points, lines } = target.counters();
    return { calls, triangles, points, lines };
  };

  try {
    target.setCountersAutoReset(false);
    const baseline = measure();
    const without = () => {
      const { calls, triangles, points } = measure();
      return {
        calls: Math.max(0, baseline.calls - calls),
        triangles: Math.max(0, baseline.triangles - triangles),
        points: Math.max(0, baseline.points - points),
      };
    };

    const shadow = { measured: false, calls: 0, triangles: 0, callsShare: 0 };
    if (target.shadowsEnabled()) {
      target.setShadowAutoUpdate(false);
      const { calls, triangles } = without();
      target.setShadowAutoUpdate(shadowAutoUpdate);
      Object.assign(shadow, { measured: true, calls, triangles, callsShare: shareOf(calls, baseline.calls) });
    }

    const rows = [...new Set(roots.map(({ category }) => category))].map((category): SceneCensusRow => {
      const own = roots.filter((one) => one.category === category);
      for (const { root } of own) root.setVisible(false);
      const cost = without();
      for (const { root, wasVisible } of own) root.setVisible(wasVisible);
      return {
        category,
        roots: own.length,
        visibleRoots: own.filter(({ wasVisible }) => wasVisible).length,
        ...cost,
        callsShare: shareOf(cost.calls, baseline.calls),
        trianglesShare: shareOf(cost.triangles, baseline.triangles),
      };
    });
    rows.sort((a, b) => b.calls - a.calls || b.triangles - a.triangles || (a.category < b.category ? -1 : 1));
    const residualOf = (key: 'calls' | 'triangles') =>
      Math.max(0, baseline[key] - rows.reduce((sum, row) => sum + row[key], 0));

    return {
      ...context,
      baseline,
      shadow,
      rows,
      residual: { calls: residualOf('calls'), triangles: residualOf('triangles') },
      programs: target.programCount(),
      textures: target.textureCount(),
      geometries: target.geometryCount(),
      renders,
    };
  } finally {
    for (const { root, wasVisible } of roots) if (root.visible !== wasVisible) root.setVisible(wasVisible);
    target.setShadowAutoUpdate(shadowAutoUpdate);
    target.setCountersAutoReset(countersAutoReset);
    try {
      target.render();
    } catch {
      // The failure that matters has gone to the caller.
    }
    target.discardOutOfBand();
  }
}
