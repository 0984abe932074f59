import { playerName } from '../groups/announcing';
import { activeInvite } from '../groups/invitations';
import type { GroupQuestion } from '../groups/readings';
import type { Viewer } from '../world/viewer';
import { bankInfoFor } from './bank';
import { guildBankInfoFor } from './guildBank';
import { mailInfoFor, mailUnreadFor } from './mail';
import { collectPendingFor, marketInfoFor } from './marketBrowse';
import { tradeInfoFor } from './trade';

export const economyReadings = {
  tradeInfo: ({ ctx, pid }: Viewer) => tradeInfoFor(ctx, pid),
  tradeInvitation({ ctx, pid }: Viewer): GroupQuestion | null {
    const invite = activeInvite(ctx, ctx.tradeInvites, pid);
    return invite && { fromName: playerName(ctx, invite.fromPid), expiresAt: invite.expires };
  },
  mailInfo: ({ ctx, pid }: Viewer) => mailInfoFor(ctx, pid),
  mailUnread: ({ ctx, pid }: Viewer) => mailUnreadFor(ctx, pid),
  marketInfo: ({ ctx, pid }: Viewer) => marketInfoFor(ctx, pid),
  /** Proceeds or unsold goods wait with the Merchant. */
  marketCollectPending: ({ ctx, pid }: Viewer) => collectPendingFor(ctx, pid),
  bankInfo: ({ ctx, pid }: Viewer) => bankInfoFor(ctx, pid),
  guildBankInfo: ({ ctx, pid }: Viewer) => guildBankInfoFor(ctx, pid),
};

export const economyQueries = {
  /** The last movements in his guild's bank, the newest first, as the realm has kept them. Null: it can't be had. */
  guildBankLog: async (_: Viewer): Promise<readonly unknown[] | null> => null,
};
