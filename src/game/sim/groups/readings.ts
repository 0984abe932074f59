import type { Id } from '../../content/shared/constants';
import type { Viewer } from '../world/viewer';
import { playerName } from './announcing';
import { activeInvite } from './invitations';
import { markerOn } from './markers';
import { partyOf } from './party';
import { buildPartyView, type PartyInfoView } from './partyView';
import { pendingReadyCheck } from './readyCheck';

/** Something that waits for the player's yes or no. */
export interface GroupQuestion {
  fromName: string;
  expiresAt: number;
}

export const groupReadings = {
  partyInfo({ ctx, pid }: Viewer): PartyInfoView | null {
    const party = partyOf(ctx, pid);
    return party && buildPartyView(ctx, party);
  },
  partyInvitation({ ctx, pid }: Viewer): GroupQuestion | null {
    const invite = activeInvite(ctx, ctx.party.partyInvites, pid);
    return invite && { fromName: playerName(ctx, invite.fromPid), expiresAt: invite.expires };
  },
  readyQuestion({ ctx, pid }: Viewer): GroupQuestion | null {
    const check = pendingReadyCheck(ctx, pid);
    return check && { fromName: playerName(ctx, check.initiator), expiresAt: check.endsAt };
  },
};

export const groupQueries = {
  markerFor: ({ ctx, pid }: Viewer, id: Id) => markerOn(partyOf(ctx, pid)?.markers, id),
};
