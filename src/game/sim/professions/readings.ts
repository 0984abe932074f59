import { GATHERING_CAPS } from '../../content/professions/gatheringCaps';
import { recipeIndex } from '../../content/professions/recipeIndex';
import { amendsRequired, currentPair } from '../../content/professions/standing';
import { resourceNode } from '../../content/professions/worldNodes';
import { TIMER_EPSILON } from '../../content/shared/constants';
import { keysStillCooling } from '../quests/cadence';
import { NONE, type Viewer } from '../world/viewer';
import type { CraftingIdentity, ToolEffectSlotView } from '../world/views';
import { type CommissionOrderView, listCommissionOrders } from './commissions';
import { activeMobileStationCraft } from './crafting';
import { nodeSecondsLeft } from './gathering';

function craftingIdentityFor({ ctx, record }: Viewer): CraftingIdentity {
  const { isJackOfAllTrades, ...archetype } = record.archetype;
  return {
    version: 1,
    synced: true,
    craftSkills: Object.fromEntries(record.craftSkills),
    ...archetype,
    attunedPairs: [...archetype.attunedPairs],
    amendsRequired: amendsRequired(archetype.switchCount),
    knownRecipes: [...record.knownRecipes].sort(),
    cadenceBlockedQuests: keysStillCooling(record.questCadence, ctx.tickCount),
  };
}

function toolEffectSlotsFor({ record }: Viewer): readonly ToolEffectSlotView[] {
  if (record.toolEffectSlots.size === 0) return NONE;
  return Array.from(record.toolEffectSlots, ([professionId, slot]) => ({
    professionId,
    effectId: slot.effectId,
    charges: slot.durability,
    maxCharges: slot.maxDurability,
    confirmMode: slot.confirmMode,
    selfCrafted: slot.craftedBy === record.name,
  })).sort((a, b) => (a.professionId < b.professionId ? -1 : 1));
}

export const professionReadings = {
  craftSkills: ({ record }: Viewer) => record.craftSkills,
  gatheringProficiency: ({ record }: Viewer) => record.gatheringProficiency,
  townFocus: ({ record }: Viewer) => record.townFocus,
  hobbyCraft: ({ record }: Viewer) => record.archetype.hobbyCraft,
  activeMobileStationCraft: ({ ctx, record }: Viewer) => activeMobileStationCraft(ctx, record),
  craftingIdentity: craftingIdentityFor,
  professionsState: ({ record }: Viewer) => ({
    skills: Object.entries(GATHERING_CAPS).map(([professionId, maxSkill]) => ({
      professionId,
      skill: record.gatheringProficiency.get(professionId) ?? 0,
      maxSkill,
    })),
  }),
  stationPlacements: ({ ctx }: Viewer) => ctx.stationPlacements,
  /** Seconds left, by node. */
  nodeCooldowns: ({ ctx, record }: Viewer) => {
    const cooling = [...record.nodeHarvestReadyAt].filter(([, at]) => at - ctx.time > TIMER_EPSILON);
    return new Map(cooling.map(([nodeId, at]) => [nodeId, at - ctx.time]));
  },
  /** The pair that he is attuned to; the client has the words for it. */
  archetypeTitle: ({ record }: Viewer) => currentPair(record.archetype),
  toolEffectSlots: toolEffectSlotsFor,
  recipeList: (_: Viewer) => recipeIndex,
  commissionOrders: ({ ctx, record }: Viewer): readonly CommissionOrderView[] =>
    ctx.commissionOrderBoard.length === 0 ? NONE : listCommissionOrders(ctx, record),
};

export const professionQueries = {
  nodeRespawnSeconds: ({ ctx, record }: Viewer, nodeId: string) => nodeSecondsLeft(record, nodeId, ctx.time),
  nodeHarvestableByMe: ({ ctx, record }: Viewer, nodeId: string) =>
    resourceNode(nodeId) !== undefined && nodeSecondsLeft(record, nodeId, ctx.time) <= 0,
};
