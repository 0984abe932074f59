import type { SportRole } from '../../content/abilities/sport';
import type { TalentMods } from '../../content/classes/talents';
import type { Id } from '../../content/shared/constants';
import { playerName } from '../groups/announcing';
import { activeInvite } from '../groups/invitations';
import type { GroupQuestion } from '../groups/readings';
import type { Viewer } from '../world/viewer';
import type { ArenaInfoView, BattlegroundInfoView, CardMinigameInfo, ValeCupInfo } from '../world/views';
import { arenaInfoFor } from './arena/arenaInfo';
import { battlegroundInfoFor } from './battleground/battlegroundInfo';
import { cardMinigameInfoFor } from './cards/cardDuel';
import { duelFor, opponentIn } from './duels';
import { valeCupInfoFor } from './vcup/cupInfo';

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
  bgInfo: ({ ctx, pid }: Viewer): BattlegroundInfoView | null => battlegroundInfoFor(ctx, pid),
  /** What he plays as: his abilities follow from it. */
  vcupKit: ({ record }: Viewer): SportRole | null => record.vcupKit,
  /** What a Fiesta lends him: likewise. */
  fiestaMods: ({ record }: Viewer): TalentMods | null => record.fiestaMods ?? null,
  cupInfo: ({ ctx, pid }: Viewer): ValeCupInfo | null => valeCupInfoFor(ctx, pid),
  cardMinigameInfo: ({ ctx, pid }: Viewer): CardMinigameInfo => cardMinigameInfoFor(ctx, pid),
};
