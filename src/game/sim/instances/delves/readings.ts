import type { Viewer } from '../../world/viewer';
import type { CompanionView, LockpickState } from '../../world/views';
import { delveShopOffersFor } from './board';
import { rankOf } from './companion';
import { lockpickStateOf } from './lockKeepers';
import { solidsOf } from './objects';
import { riteViewOf } from './rite';
import { delveRunAt } from './run';
import type { DelveRunView, DelveShopOffer } from './views';

export const delveReadings = {
  delveMarks: ({ record }: Viewer) => record.delveMarks,
  companionUpgrades: ({ record }: Viewer) => record.companionUpgrades,
  delveClears: ({ record }: Viewer): ReadonlyMap<string, number> => record.delveClears,
  delveRun({ ctx, unit }: Viewer): DelveRunView | null {
    const run = delveRunAt(ctx, unit.pos);
    if (!run) return null;
    const { delveId, tierId, slot, origin, moduleIndex, modules, objective, affixes, completed } = run;
    return {
      delveId,
      tierId,
      slot,
      origin: { ...origin },
      moduleIndex,
      moduleCount: modules.length,
      modules,
      objective,
      affixes,
      completed,
      exitPortalOpen: run.exitPortalOpen,
      bountiful: run.bountiful,
      rite: riteViewOf(run),
      solids: solidsOf(ctx, run),
    };
  },
  companionState({ ctx, record, unit }: Viewer): CompanionView | null {
    const companion = delveRunAt(ctx, unit.pos)?.companion;
    if (!companion || ctx.entities.get(companion.entityId)?.ownerId !== record.entityId) return null;
    return { ...companion, rank: rankOf(ctx, record.entityId, companion.companionId) };
  },
  lockpickState: ({ ctx, pid }: Viewer): LockpickState | null => lockpickStateOf(ctx, pid),
};

export const delveQueries = {
  delveShopOffers: ({ record }: Viewer, delveId: string): readonly DelveShopOffer[] =>
    delveShopOffersFor(record, delveId),
};
