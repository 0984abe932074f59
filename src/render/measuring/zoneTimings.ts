import type { ZonePrepareStats } from '../../game/perf/rendererStats';
import { rounded } from '../../game/perf/samples';
import { buildLedger } from './buildLedger';

type Part = 'sky' | 'terrain' | 'water' | 'features';

/** How long a zone took, and each part of it; they are worked on side by side. The spans show in the browser's own tools. */
export class ZoneTimings {
  private readonly start = performance.now();
  private readonly partMs: Record<Part, number> = { sky: 0, terrain: 0, water: 0, features: 0 };

  constructor(private readonly zoneId: string) {}

  of<Result>(part: Part, work: Promise<Result>): Promise<Result> {
    const start = performance.now();
    return work.finally(() => {
      const { duration } = performance.measure(`zone-prepare/${part}`, { start });
      this.partMs[part] = duration;
      if (part !== 'features') buildLedger.record(`zone-wall:${part}`, duration);
    });
  }

  finish(): ZonePrepareStats {
    const { zoneId, partMs } = this;
    const { duration } = performance.measure(`zone:${zoneId}`, { start: this.start });
    return {
      zoneId,
      skyMs: rounded(partMs.sky),
      terrainMs: rounded(partMs.terrain),
      waterMs: rounded(partMs.water),
      featuresMs: rounded(partMs.features),
      totalMs: rounded(duration),
    };
  }
}
