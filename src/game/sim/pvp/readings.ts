import type { Id } from '../../content/shared/constants';
import type { BattlegroundInfoView, CardMinigameInfo, ValeCupInfo } from '../../content/shared/later';
import type { Viewer } from '../world/viewer';
import type { ArenaInfoView } from '../world/views';

export const pvpReadings = {
  honor: ({ record }: Viewer) => record.honor,
  fame: ({ record }: Viewer) => record.fame,
  renown: ({ record }: Viewer) => record.renown,
  pkMarked: ({ unit }: Viewer) => unit.pkMarked,
  duelInfo: (_: Viewer): { state: string; otherPid: Id } | null => null,
  arenaInfo: (_: Viewer): ArenaInfoView | null => null,
  bgInfo: (_: Viewer): BattlegroundInfoView | null => null,
  cupInfo: (_: Viewer): ValeCupInfo | null => null,
  cardMinigameInfo: (_: Viewer): CardMinigameInfo | null => null,
};
