// What an account is outside the world: in the community, as a developer, as the holder of a wallet.
import {
  type ClaimReason,
  communityTiers,
  mayClaim,
  type StreamerLinks,
  type Swag,
  tierFor,
} from '../../../src/game/content/community/tiers';
import type { CommunityMember } from '../../../src/game/session/api/records';
import type { Database, SqlValue } from './database';
import { recordIn } from './storedJson';

export interface Profile {
  /** Null while no Discord account is linked. */
  discordName: string | null;
  discordAvatar: string | null;
  discordRole: string | null;
  /** When he joined the community's server, if he has. */
  discordJoined: number | null;
  /** Still to spend. */
  points: number;
  lifetimePoints: number;
  githubLogin: string | null;
  mergedPrs: number;
  holderBalance: number;
  isAi: 0 | 1;
  isStreamer: 0 | 1;
  /** JSON. They are shown while he is marked as a streamer. */
  streamerLinks: string | null;
  /** Whether friends and guild hear of his great deeds. */
  tellsDeeds: 0 | 1;
}

const COLUMNS: Record<keyof Profile, string> = {
  discordName: 'discord_name',
  discordAvatar: 'discord_avatar',
  discordRole: 'discord_role',
  discordJoined: 'discord_joined',
  points: 'community_points',
  lifetimePoints: 'lifetime_points',
  githubLogin: 'github_login',
  mergedPrs: 'merged_prs',
  holderBalance: 'holder_balance',
  isAi: 'is_ai',
  isStreamer: 'is_streamer',
  streamerLinks: 'streamer_links',
  tellsDeeds: 'tells_deeds',
};
const FIELDS = Object.keys(COLUMNS) as (keyof Profile)[];
const SELECT = `SELECT ${FIELDS.map((field) => `${COLUMNS[field]} AS ${field}`).join()} FROM accounts WHERE id = ?`;
const UPDATE = `UPDATE accounts SET ${FIELDS.map((field) => `${COLUMNS[field]} = ?`).join()} WHERE id = ?`;

export const streamerLinksOf = ({ streamerLinks }: Profile): StreamerLinks => recordIn(streamerLinks) ?? {};

export class Profiles {
  constructor(
    private readonly db: Database,
    private readonly now: () => number,
  ) {}

  of(accountId: number): Profile {
    return this.db.one(SELECT, accountId) as Profile;
  }

  /** Those of the account who are in the world show it after `Community.restyle`. False when it was so before. */
  change(accountId: number, changes: Partial<Profile>): boolean {
    const before = this.of(accountId);
    const profile = { ...before, ...changes };
    if (FIELDS.every((field) => profile[field] === before[field])) return false;
    return this.db.run(UPDATE, ...FIELDS.map((field): SqlValue => profile[field]), accountId) > 0;
  }

  memberOf(accountId: number): CommunityMember {
    const { discordName, discordAvatar, discordJoined, points, lifetimePoints } = this.of(accountId);
    const claims = this.db.all<{ id: string }>('SELECT swag_id AS id FROM swag_claims WHERE account_id = ?', accountId);
    return {
      linked: discordName !== null,
      username: discordName,
      avatar: discordAvatar,
      guildMember: discordJoined !== null,
      points,
      lifetimePoints,
      statusTier: discordName === null ? 0 : tierFor(communityTiers, lifetimePoints),
      claimedSwagIds: claims.map(({ id }) => id),
    };
  }

  claim(accountId: number, swag: Swag): ClaimReason {
    return this.db.transaction(() => {
      const member = this.memberOf(accountId);
      const reason = mayClaim(swag, member);
      if (reason !== 'ok') return reason;
      this.change(accountId, { points: member.points - swag.cost });
      const sql = 'INSERT INTO swag_claims (account_id, swag_id, cost, claimed_at) VALUES (?, ?, ?, ?)';
      this.db.run(sql, accountId, swag.id, swag.cost, this.now());
      return reason;
    });
  }
}
