import { consecrationViews, frostRingViews, hourglassViews } from '../world/groundViews';
import type { Viewer } from '../world/viewer';
import { resolvedAbility } from './known';

export const castingReadings = {
  known: ({ record }: Viewer) => record.known,
  activeFrostRings: ({ ctx }: Viewer) => frostRingViews(ctx),
  activeTemporalHourglasses: ({ ctx }: Viewer) => hourglassViews(ctx),
  activeConsecrations: ({ ctx }: Viewer) => consecrationViews(ctx),
};

export const castingQueries = {
  /** The ability as it would be cast right now; null when it isn't known. */
  resolvedAbility: ({ ctx, pid }: Viewer, abilityId: string) => resolvedAbility(ctx, pid, abilityId),
};
