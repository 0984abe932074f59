import { collectionCompletion, completionOf, curatorRankFor, relicPagesById } from '../../content/deeds/relics';
import { own } from '../../content/shared/records';
import { type DeedStatsView, deedStatsFor } from '../deeds/deedStats';
import { deedSourceCount, ownershipOf } from '../deeds/reliquary';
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
  reliquaryMarks: ({ record }: Viewer): ReadonlySet<string> => record.reliquary?.marks ?? NO_MARKS,
  reliquaryFirstFind: ({ record }: Viewer): Readonly<Record<string, { clears?: number }>> =>
    record.reliquary?.firstFind ?? NO_FINDS,
  reliquaryObtainCounts: ({ record }: Viewer): Readonly<Record<string, number>> => record.reliquary?.counts ?? NO_FINDS,
  reliquaryRecent: ({ record }: Viewer): readonly string[] => record.reliquary?.recent ?? NONE,
};

export const questQueries = {
  questState: ({ ctx, pid }: Viewer, questId: string) => questStateFor(ctx, pid, questId),
  deedsRecent: async ({ record }: Viewer): Promise<string[] | null> =>
    [...record.deedsEarned.keys()].slice(-8).reverse(),
  deedsRarity: async (_: Viewer): Promise<Record<string, number> | null> => null,
  reliquaryPageCompletion: ({ record }: Viewer, pageId: string) => {
    const page = own(relicPagesById, pageId);
    return page ? completionOf(ownershipOf(record), page) : null;
  },
  /** Null for a page that counts no victories. */
  reliquaryPageClearCount: ({ record }: Viewer, pageId: string) =>
    deedSourceCount(record, own(relicPagesById, pageId)?.clearSource),
  reliquaryCatalogCompletion: ({ record }: Viewer) => collectionCompletion(ownershipOf(record)),
  reliquaryCuratorRank: ({ record }: Viewer) => curatorRankFor(collectionCompletion(ownershipOf(record))),
};
