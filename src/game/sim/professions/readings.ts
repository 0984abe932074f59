import { resourceNodesById } from '../../content/professions/nodes';
import type { CommissionOrder } from '../../content/shared/later';
import { craftingIdentityFor, professionSkills } from '../world/standings';
import { NONE, type Viewer } from '../world/viewer';
import type { ToolEffectSlotView } from '../world/views';
import { nodeSecondsLeft } from './gathering';

export const professionReadings = {
  craftSkills: ({ record }: Viewer) => record.craftSkills,
  gatheringProficiency: ({ record }: Viewer) => record.gatheringProficiency,
  townFocus: ({ record }: Viewer) => record.townFocus,
  hobbyCraft: ({ record }: Viewer) => record.archetype.hobbyCraft,
  activeMobileStationCraft: ({ record }: Viewer) => record.mobileStation?.craftId ?? null,
  craftingIdentity: ({ ctx, record }: Viewer) => craftingIdentityFor(record, ctx.tickCount),
  professionsState: ({ record }: Viewer) => ({ skills: professionSkills(record) }),
  stationPlacements: ({ ctx }: Viewer) => ctx.stationPlacements,
  /** Seconds left, by node. */
  nodeCooldowns: ({ ctx, record }: Viewer) => {
    const cooling = [...record.nodeHarvestReadyAt].filter(([, at]) => at > ctx.time);
    return new Map(cooling.map(([nodeId, at]) => [nodeId, at - ctx.time]));
  },
  archetypeTitle: (_: Viewer): string | null => null,
  toolEffectSlots: (_: Viewer): readonly ToolEffectSlotView[] => NONE,
  recipeList: (_: Viewer): readonly unknown[] => NONE,
  commissionOrders: (_: Viewer): readonly CommissionOrder[] => NONE,
};

export const professionQueries = {
  nodeRespawnSeconds: ({ ctx, record }: Viewer, nodeId: string) => nodeSecondsLeft(record, nodeId, ctx.time),
  nodeHarvestableByMe: ({ ctx, record }: Viewer, nodeId: string) =>
    resourceNodesById.has(nodeId) && nodeSecondsLeft(record, nodeId, ctx.time) <= 0,
};
