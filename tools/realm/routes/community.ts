// The community panel's: an account's points, and the swag that they buy.
import { swagItems } from '../../../src/game/content/community/tiers';
import type { CommunityStatus } from '../../../src/game/session/api/records';
import { refusals } from '../../../src/game/session/api/refusals';
import { Refusal, route, type SignedInCall, text } from './route';

const CLAIM_REFUSALS = { claimed: refusals.swagClaimed, tier: refusals.swagTier, points: refusals.swagPoints };

/** No realm speaks to the real service, so the panel is on only where stand-ins are. */
function statusOf({ settings, store, realms, communityServer, account }: SignedInCall): CommunityStatus {
  const onlineCount = realms.all.reduce((sum, { community }) => sum + community.linkedCount, 0);
  return {
    enabled: settings.standIns,
    status: { ...store.profiles.memberOf(account.id), passwordSet: account.passwordHash !== null },
    presence: {
      onlineCount,
      voiceChannelName: communityServer?.voiceChannelName ?? '',
      voice: communityServer?.voice ?? [],
    },
    inviteUrl: communityServer?.inviteUrl ?? '',
  };
}

export const communityRoutes = [
  route('GET discord/status', null, statusOf),

  route('POST discord/swag/claim', { swagId: text }, (call) => {
    const swag = swagItems.find(({ id }) => id === call.body.swagId);
    const { enabled, status } = statusOf(call);
    if (!enabled || !swag) throw new Refusal(404, refusals.notFound);
    if (!status.linked) throw new Refusal(403, refusals.discordNotLinked);
    const reason = call.store.profiles.claim(call.account.id, swag);
    if (reason !== 'ok') throw new Refusal(409, CLAIM_REFUSALS[reason]);
    return statusOf(call);
  }),
];
