import { type DeedStatsView, deedStatsFor } from '../deeds/deedStats';
import { NONE, type Viewer } from '../world/viewer';
import { questStateFor } from './availability';

const NO_MARKS: ReadonlySet<string> = new Set();
const NO_FINDS = Object.freeze({});

export const questReadings = {
  questLog: ({ record }: Viewer) => record.questLog,
  questsDone: ({ record }: Viewer) => record.questsDone,
  unlockedMilestones: ({ record }: Viewer) => record.unlockedMilestones,
  activeTitle: ({ record }: Viewer) => record.activeTitle,
  activeBorder: ({ record }: Viewer) => record.activeBorder,
  deedsEarned: ({ record }: Viewer) => record.deedsEarned,
  deedStats: ({ ctx, record }: Viewer): DeedStatsView => deedStatsFor(ctx, record),
  reliquaryMarks: (_: Viewer) => NO_MARKS,
  reliquaryFirstFind: (_: Viewer): Record<string, string> => NO_FINDS,
  reliquaryObtainCounts: (_: Viewer): Record<string, number> => NO_FINDS,
  reliquaryRecent: (_: Viewer): readonly string[] => NONE,
};

export const questQueries = {
  questState: ({ ctx, pid }: Viewer, questId: string) => questStateFor(ctx, pid, questId),
  deedsRecent: async ({ record }: Viewer): Promise<string[] | null> =>
    [...record.deedsEarned.keys()].slice(-8).reverse(),
  deedsRarity: async (_: Viewer): Promise<Record<string, number> | null> => null,
  reliquaryPageCompletion: (_: Viewer, _pageId: string) => 0,
  reliquaryPageClearCount: (_: Viewer, _pageId: string) => 0,
  reliquaryCatalogCompletion: (_: Viewer) => 0,
  reliquaryCuratorRank: (_: Viewer) => 0,
};
