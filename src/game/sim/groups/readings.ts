import type { Id } from '../../content/shared/constants';
import type { DungeonFinderInfo, GroupListingView } from '../../content/shared/later';
import { NONE, type Viewer } from '../world/viewer';
import type { PartyInfoView } from '../world/views';

export const groupReadings = {
  partyInfo: (_: Viewer): PartyInfoView | null => null,
  dungeonFinderInfo: (_: Viewer): DungeonFinderInfo | null => null,
  dungeonFinderBoard: (_: Viewer): readonly GroupListingView[] => NONE,
};

export const groupQueries = {
  markerFor: (_: Viewer, _id: Id): number | null => null,
};
