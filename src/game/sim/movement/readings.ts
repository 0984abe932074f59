import type { MountRaceView } from '../../content/shared/later';
import type { Viewer } from '../world/viewer';

export const movementReadings = {
  mountRaceView: (_: Viewer): MountRaceView | null => null,
};

export const movementQueries = {
  ownedMounts: ({ record }: Viewer) => [...record.ownedMounts],
};
