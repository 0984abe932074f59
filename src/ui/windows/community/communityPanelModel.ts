import { communityTiers, mayClaim, pointsToNextTier, swagItems } from '../../../game/content/community/tiers';
import type { CommunityStatus } from '../../../game/session/api/records';

export interface CommunityPanelInput extends CommunityStatus {
  characterName?: string;
  origin?: string;
}

export function communityPanelModel({
  enabled,
  status,
  presence,
  inviteUrl,
  characterName = '',
  origin = '',
}: CommunityPanelInput) {
  const { username, avatar, guildMember, points, lifetimePoints, statusTier } = status;
  const linked = enabled && status.linked;
  const name = (linked && characterName.trim()) || null;
  const tiers = communityTiers.map(({ key, threshold }, at) => {
    return { index: at + 1, key, threshold, reached: lifetimePoints >= threshold, current: at + 1 === statusTier };
  });
  const swag = swagItems.map((item) => {
    const reason = mayClaim(item, status);
    return { ...item, claimed: reason === 'claimed', claimable: reason === 'ok', reason };
  });
  return {
    mode: enabled ? (linked ? 'linked' : 'unlinked') : 'disabled',
    username,
    avatar,
    guildMember,
    points,
    lifetimePoints,
    inviteUrl,
    tierIndex: statusTier,
    characterName: name,
    characterUrl: name && `${origin}/c/${encodeURIComponent(name)}`,
    showJoinCta: linked && !guildMember,
    pointsToNext: linked ? pointsToNextTier(lifetimePoints) : null,
    tiers: linked ? tiers : [],
    swag: linked ? swag : [],
    claimableCount: linked ? swag.filter(({ claimable }) => claimable).length : 0,
    onlineCount: Math.max(0, presence.onlineCount),
    voiceChannelName: presence.voiceChannelName,
    voice: presence.voice,
  } as const;
}
export type CommunityPanelView = ReturnType<typeof communityPanelModel>;
