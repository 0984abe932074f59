// What only a realm knows in full. A `World` answers from its own players, or with nothing.

import { isBot } from '../world/playerRecord';
import { leaderboardPage, pageOf } from '../world/standings';
import type { Viewer } from '../world/viewer';
import type { CharacterSheet, DailyRewardStatus, LeaderboardPage } from '../world/views';
import { closedMessages } from '../world/worldMessages';
import type { DailyRow, DeedsPage, DeveloperRow, GuildRow } from './boards';
import type { Acquaintance, SocialInfo } from './socialInfo';

const emptyBoard =
  <Page extends LeaderboardPage<unknown>>() =>
  async (_: Viewer, page?: number, size?: number) =>
    pageOf<unknown>([], page, size) as Page;

export const socialReadings = {
  socialInfo: (_: Viewer): SocialInfo | null => null,
};

export const socialQueries = {
  searchCharacters: async ({ ctx }: Viewer, text: string): Promise<Acquaintance[]> => {
    const found = [...ctx.players.values()].filter(
      (record) => !isBot(record) && record.name.toLowerCase().startsWith(text.toLowerCase()),
    );
    const people = found.map(({ name, cls, entityId }) => ({
      name,
      cls,
      level: ctx.entities.get(entityId)?.level ?? 1,
    }));
    return people.sort((a, b) => a.name.localeCompare(b.name));
  },
  characterProfile: async (_: Viewer, _name: string): Promise<CharacterSheet | null> => null,
  leaderboard: async ({ ctx }: Viewer, page?: number, size?: number) => leaderboardPage(ctx, page, size),
  guildLeaderboard: emptyBoard<LeaderboardPage<GuildRow>>(),
  devLeaderboard: emptyBoard<LeaderboardPage<DeveloperRow>>(),
  deedsLeaderboard: emptyBoard<DeedsPage>(),
  dailyRewardLeaderboard: emptyBoard<LeaderboardPage<DailyRow>>(),
  dailyRewards: (_: Viewer): Promise<DailyRewardStatus> => Promise.reject(new Error(closedMessages.online)),
  dailyRewardHistory: async (_: Viewer): Promise<unknown[]> => [],
  spinDailyReward: (_: Viewer): Promise<unknown> => Promise.reject(new Error('daily spin unavailable')),
};
