import type { Viewer } from '../world/viewer';
import type { RaidLockout } from '../world/views';
import { delveQueries, delveReadings } from './delves/readings';
import { dungeonDifficultyOf } from './difficulty';
import { lockoutNowMs } from './lockouts';
import { riftQueries, riftReadings } from './rifts/readings';

export const instanceReadings = {
  ...delveReadings,
  ...riftReadings,
};

export const instanceQueries = {
  dungeonDifficulty: ({ ctx, record }: Viewer) => dungeonDifficultyOf(ctx, record),
  raidLockouts({ ctx, record }: Viewer): readonly RaidLockout[] {
    const now = lockoutNowMs(ctx);
    return Array.from(record.raidLockouts, ([id, until]) => ({ id, msRemaining: Math.max(0, until - now) }));
  },
  ...riftQueries,
  ...delveQueries,
};
