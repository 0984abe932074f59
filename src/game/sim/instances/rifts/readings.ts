import { NONE, type Viewer } from '../../world/viewer';
import type { DeathZone, RiftFloorState } from '../../world/views';
import { riftRunAt } from './run';
import { riftExpiryMs, riftFloorView } from './state';

export const riftReadings = {
  /** Null outside a rift. `buildRiftFloor` makes the floor from it. */
  riftFloor({ ctx, unit }: Viewer): RiftFloorState | null {
    const run = riftRunAt(ctx, unit.pos);
    return run && riftFloorView(ctx, run);
  },
  /** By the wall's clock: when the way in closes for good. */
  riftEventExpiresAtMs({ ctx, unit }: Viewer): number | null {
    const run = riftRunAt(ctx, unit.pos);
    return run && riftExpiryMs(ctx, run);
  },
};

export const riftQueries = {
  riftBossDeathZones: ({ ctx, unit }: Viewer): readonly DeathZone[] => riftRunAt(ctx, unit.pos)?.bossDeathZones ?? NONE,
};
