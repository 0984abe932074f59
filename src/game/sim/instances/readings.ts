import type { DelveRunView } from '../../content/shared/later';
import { NONE, type Viewer } from '../world/viewer';
import type { CompanionView, DeathZone, LockpickState, RaidLockout, RiftFloorState } from '../world/views';
import { dungeonDifficultyOf } from './difficulty';
import { lockoutNowMs } from './lockouts';

export const instanceReadings = {
  delveMarks: ({ record }: Viewer) => record.delveMarks,
  companionUpgrades: ({ record }: Viewer) => record.companionUpgrades,
  delveRun: (_: Viewer): DelveRunView | null => null,
  companionState: (_: Viewer): CompanionView | null => null,
  lockpickState: (_: Viewer): LockpickState | null => null,
  riftFloor: (_: Viewer): RiftFloorState | null => null,
  riftEventExpiresAtMs: (_: Viewer): number | null => null,
  riftCollisionToken: ({ ctx }: Viewer) => ctx.riftCollisionToken,
};

export const instanceQueries = {
  dungeonDifficulty: ({ ctx, record }: Viewer) => dungeonDifficultyOf(ctx, record),
  raidLockouts({ ctx, record }: Viewer): readonly RaidLockout[] {
    const now = lockoutNowMs(ctx);
    return Array.from(record.raidLockouts, ([id, until]) => ({ id, msRemaining: Math.max(0, until - now) }));
  },
  riftBossDeathZones: (_: Viewer): readonly DeathZone[] => NONE,
  delveShopOffers: (_: Viewer, _delveId: string): readonly { itemId: string; marks: number }[] => NONE,
};
