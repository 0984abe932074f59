import type { Viewer } from '../world/viewer';
import { mountsOwnedBy } from './mounts';
import { mountRaceViewOf } from './race';

export const ridingReadings = {
  mountRaceView: ({ ctx, record }: Viewer) => mountRaceViewOf(ctx, record),
};

export const ridingQueries = {
  ownedMounts: ({ record }: Viewer) => mountsOwnedBy(record),
};
