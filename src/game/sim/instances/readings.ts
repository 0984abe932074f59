import { wayTo } from '../../content/instances/space';
import type { Point } from '../../content/shared/geometry';
import { NONE, type Viewer } from '../world/viewer';
import type { RaidLockout } from '../world/views';
import { delveQueries, delveReadings } from './delves/readings';
import { dungeonDifficultyOf } from './difficulty';
import { lockoutNowMs } from './lockouts';
import { riftQueries, riftReadings } from './rifts/readings';
import { riftRunAt } from './rifts/run';

export const instanceReadings = {
  /** Where a spirit must go for its body: to the door or portal, while it is on the other side. */
  wayToBody({ ctx, unit }: Viewer): Point | null {
    const { ghost, corpsePos, pos } = unit;
    if (!ghost || !corpsePos) return null;
    const rift = riftRunAt(ctx, corpsePos);
    return rift && riftRunAt(ctx, pos) !== rift ? rift.returnPos : wayTo(corpsePos, pos);
  },
  ...delveReadings,
  ...riftReadings,
};

export const instanceQueries = {
  dungeonDifficulty: ({ ctx, record }: Viewer) => dungeonDifficultyOf(ctx, record),
  raidLockouts({ ctx, record }: Viewer): readonly RaidLockout[] {
    if (record.raidLockouts.size === 0) return NONE;
    const now = lockoutNowMs(ctx);
    return Array.from(record.raidLockouts, ([id, until]) => ({ id, msRemaining: Math.max(0, until - now) }));
  },
  ...riftQueries,
  ...delveQueries,
};
