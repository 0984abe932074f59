// The queries that a session answers from its mirror. The compiler asks for a row here for each that can't be sent.
import { resourceNode } from '../content/professions/worldNodes';
import { markerOn } from '../sim/groups/markers';
import { type QuestState, questAvailability } from '../sim/quests/availability';
import type { GameWorldQueries } from '../sim/world/gameWorld';
import { queries } from '../sim/world/readings';
import type { Viewer } from '../sim/world/viewer';
import type { CraftingIdentity } from '../sim/world/views';
import type { Mirror } from './mirror';
import type { realmQueries } from './realmQueries';
import type { SessionQuery } from './selfReadings';

/** Sent, and not yet answered, by quest. */
export type PendingQuestCommands = ReadonlyMap<string, 'accept' | 'turnIn'>;

type MirrorQuery = Exclude<SessionQuery, keyof ReturnType<typeof realmQueries> | 'takeActionBarLayoutRestore'>;

const NO_CADENCE = new Map<string, number>();

/** As it will be once the realm has answered, so that a talk goes on to the next quest without a pause. */
function questState({ record, unit, values }: Mirror, pending: PendingQuestCommands, questId: string): QuestState {
  const archetype = values.craftingIdentity as CraftingIdentity;
  const questCadence = archetype.cadenceBlockedQuests.includes(questId) ? new Map([[questId, Infinity]]) : NO_CADENCE;
  let { questLog, questsDone } = record;
  for (const [id, command] of pending) {
    if (command !== 'turnIn' || questLog.get(id)?.state !== 'ready') continue;
    questLog = new Map([...questLog].filter(([other]) => other !== id));
    questsDone = new Set([...questsDone, id]);
  }
  const seeker = { cls: record.cls, questLog, questsDone, questCadence, archetype };
  const state = questAvailability(questId, seeker, unit.level, 0);
  return state === 'available' && pending.get(questId) === 'accept' ? 'active' : state;
}

export function sessionQueries(mirror: Mirror, pending: PendingQuestCommands): Pick<GameWorldQueries, MirrorQuery> {
  /** The world's own function will do where the mirror holds all that it looks at. */
  const shared =
    <Args extends unknown[], Answer>(ask: (viewer: Viewer, ...args: Args) => Answer) =>
    (...args: Args) =>
      ask(mirror, ...args);
  const nodeRespawnSeconds = (nodeId: string) => mirror.timers.nodeCooldowns.get(nodeId) ?? 0;
  return {
    questState: (questId) => questState(mirror, pending, questId),
    nodeRespawnSeconds,
    nodeHarvestableByMe: (nodeId) => resourceNode(nodeId) !== undefined && nodeRespawnSeconds(nodeId) === 0,
    resolvedAbility: shared(queries.resolvedAbility),
    markerFor: (id) => markerOn(mirror.party?.markers, id),
    delveShopOffers: shared(queries.delveShopOffers),
    reliquaryPageCompletion: shared(queries.reliquaryPageCompletion),
    reliquaryPageClearCount: shared(queries.reliquaryPageClearCount),
    reliquaryCatalogCompletion: shared(queries.reliquaryCatalogCompletion),
    reliquaryCuratorRank: shared(queries.reliquaryCuratorRank),
    kal7ActionAbilities: shared(queries.kal7ActionAbilities),
    kal7QuestTrackerEntries: shared(queries.kal7QuestTrackerEntries),
    kal7QuestStatusText: shared(queries.kal7QuestStatusText),
  };
}
