// What only a realm knows in full. A `World` answers from its own players, or with nothing.

import { isBot } from '../world/playerRecord';
import { leaderboardPage, pageOf } from '../world/standings';
import type { Viewer } from '../world/viewer';
import type { CharacterSheet, DailyRewardHistory, DailyRewardStatus, LeaderboardPage } from '../world/views';
import type { DailyRow, DeedsPage, DeveloperRow, GuildRow } from './boards';
import type { Acquaintance, SocialInfo } from './socialInfo';

/**
 * The outer call only fixes the row type, which the empty list can't supply; the inner function is
 * the query itself. Page and size still go through `pageOf`, so a board without rows has the same
 * form as a full one.
 */
const emptyBoard =
  <Page extends LeaderboardPage<unknown>>() =>
  async (_: Viewer, page?: number, size?: number) =>
    pageOf<unknown>([], page, size) as Page;

/** What a player sees of a contest that he can't take part in. */
const NO_CONTEST: DailyRewardStatus = {
  enabled: true,
  day: '1970-01-01',
  resetAt: '1970-01-02T00:00:00.000Z',
  prizePoolUsd: 0,
  prizePoolSol: null,
  eligibility: {
    eligible: false,
    reason: 'no_wallet',
    banReason: null,
    banExpiresAt: null,
    walletPubkey: null,
    qelBalance: null,
    qelUsdPrice: null,
    usdValue: null,
    minUsd: 20,
  },
  score: 0,
  rank: null,
  tasks: [],
  leaderboard: [],
  leaderboardTotal: 0,
  spin: { claimed: false, points: null, outcomeKey: null, claimedAt: null },
};

export const socialReadings = {
  socialInfo: (_: Viewer): SocialInfo | null => null,
};

export const socialQueries = {
  searchCharacters: async ({ ctx }: Viewer, text: string): Promise<Acquaintance[]> => {
    // Matches the beginning of a name in either case, so "an" finds "Ann" but not "Joan". An empty
    // text matches every player who isn't a bot.
    const found = [...ctx.players.values()].filter(
      (record) => !isBot(record) && record.name.toLowerCase().startsWith(text.toLowerCase()),
    );
    // The level is read from the entity, not the record, and falls back to 1 where no entity is
    // found.
    const people = found.map(({ name, cls, entityId }) => ({
      name,
      cls,
      level: ctx.entities.get(entityId)?.level ?? 1,
    }));
    // Sorting in place is harmless here, as `people` is a new array and the world's own order of
    // players stays as it was.
    return people.sort((a, b) => a.name.localeCompare(b.name));
  },
  characterProfile: async (_: Viewer, _name: string): Promise<CharacterSheet | null> => null,
  leaderboard: async ({ ctx }: Viewer, page?: number, size?: number) => leaderboardPage(ctx, page, size),
  guildLeaderboard: emptyBoard<LeaderboardPage<GuildRow>>(),
  devLeaderboard: emptyBoard<LeaderboardPage<DeveloperRow>>(),
  deedsLeaderboard: emptyBoard<DeedsPage>(),
  dailyRewardLeaderboard: emptyBoard<LeaderboardPage<DailyRow>>(),
  // Every call hands out the same object, so a caller must not write to it.
  dailyRewards: async (_: Viewer): Promise<DailyRewardStatus> => NO_CONTEST,
  dailyRewardHistory: async (_: Viewer): Promise<DailyRewardHistory> => ({ payouts: [] }),
  // A rejected promise rather than a throw, so the failure reaches the caller where he awaits the
  // answer.
  spinDailyReward: (_: Viewer): Promise<DailyRewardStatus> => Promise.reject(new Error('daily spin unavailable')),
};
