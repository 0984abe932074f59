// What only a realm knows in full. A `World` answers from its own players, or with nothing.
import type { DailyRewardStatus, GuildBankInfo, GuildBankLog, SocialInfo } from '../../content/shared/later';
import { leaderboardPage, pageOf } from '../world/standings';
import type { Viewer } from '../world/viewer';
import type { CharacterSheet } from '../world/views';
import { closedMessages } from '../world/worldMessages';

const emptyBoard = async (_: Viewer, page?: number, size?: number) => pageOf<unknown>([], page, size);

export const socialReadings = {
  socialInfo: (_: Viewer): SocialInfo | null => null,
  guildBankInfo: (_: Viewer): GuildBankInfo | null => null,
  guildBankLog: (_: Viewer): GuildBankLog | null => null,
};

export const socialQueries = {
  searchCharacters: async ({ ctx }: Viewer, text: string) => {
    const names = [...ctx.players.values()].map(({ name }) => ({ name }));
    return names.filter(({ name }) => name.toLowerCase().includes(text.toLowerCase()));
  },
  characterProfile: async (_: Viewer, _name: string): Promise<CharacterSheet | null> => null,
  leaderboard: async ({ ctx }: Viewer, page?: number, size?: number) => leaderboardPage(ctx, page, size),
  guildLeaderboard: emptyBoard,
  devLeaderboard: emptyBoard,
  deedsLeaderboard: emptyBoard,
  dailyRewardLeaderboard: emptyBoard,
  dailyRewards: (_: Viewer): Promise<DailyRewardStatus> => Promise.reject(new Error(closedMessages.online)),
  dailyRewardHistory: async (_: Viewer): Promise<unknown[]> => [],
  spinDailyReward: (_: Viewer): Promise<unknown> => Promise.reject(new Error('daily spin unavailable')),
};
