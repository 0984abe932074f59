import type { Id } from '../../content/shared/constants';
import type { BattlegroundInfoView, CardMinigameInfo, ValeCupInfo } from '../../content/shared/later';
import { playerName } from '../groups/announcing';
import { activeInvite } from '../groups/invitations';
import type { GroupQuestion } from '../groups/readings';
import type { Viewer } from '../world/viewer';
import type { ArenaInfoView } from '../world/views';
import { arenaInfoFor } from './arena/arenaInfo';
import { duelFor, opponentIn } from './duels';

export const pvpReadings = {
  honor: ({ record }: Viewer) => record.honor,
  fame: ({ record }: Viewer) => record.fame,
  renown: ({ record }: Viewer) => record.renown,
  pkMarked: ({ unit }: Viewer) => unit.pkMarked,
  duelInfo({ ctx, pid }: Viewer): { state: string; otherPid: Id } | null {
    const duel = duelFor(ctx, pid);
    return duel && { state: duel.state, otherPid: opponentIn(duel, pid) };
  },
  duelInvitation({ ctx, pid }: Viewer): GroupQuestion | null {
    const invite = activeInvite(ctx, ctx.duelInvites, pid);
    return invite && { fromName: playerName(ctx, invite.fromPid), expiresAt: invite.expires };
  },
  arenaInfo: ({ ctx, pid }: Viewer): ArenaInfoView | null => arenaInfoFor(ctx, pid),
  bgInfo: (_: Viewer): BattlegroundInfoView | null => null,
  cupInfo: (_: Viewer): ValeCupInfo | null => null,
  cardMinigameInfo: (_: Viewer): CardMinigameInfo | null => null,
};
