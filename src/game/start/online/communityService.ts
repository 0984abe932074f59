import type { CommunityService, DeedBroadcastSetting } from '../../../ui/hud/services';
import { getLanguage } from '../../language/translate';
import { publicPagesOrigin } from '../../session/origin';

// Offline play has this file too, and must not fetch the realm's client with it.
const client = async () => (await import('./api')).api;

const discordLink = () => import('./links/discordLink');

export const deedBroadcasts: DeedBroadcastSetting = {
  get: async () => (await client()).deedBroadcasts(),
  set: async (on) => (await client()).setDeedBroadcasts(on),
};

export function createCommunityService(characterId: number): CommunityService {
  return {
    referral: async () => (await client()).referralStats(characterId),
    standing: async () => (await client()).characterStanding(characterId),
    refreshBalance: async () => (await client()).linkedWallet(),
    async publishCard(png) {
      const api = await client();
      const { url } = await api.uploadCard(characterId, png, getLanguage());
      return new URL(url, publicPagesOrigin(api.base)).href;
    },
    status: async () => (await client()).communityStatus(),
    claimSwag: async (swagId) => (await client()).claimSwag(swagId),
    linkDiscord: async () => (await discordLink()).startDiscordOAuth('link'),
    unlinkDiscord: async (hasPassword) => (await discordLink()).unlinkDiscord(hasPassword),
  };
}
