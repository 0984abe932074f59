import { isInstanceSpace } from '../../../game/content/instances/space';
import { kal7NpcTemplateId } from '../../../game/content/kal7/arc/arcNpcs';
import {
  type Kal7ArcQuestDef,
  type Kal7StageFamily,
  kal7StageFamily,
  kal7StageTargets,
} from '../../../game/content/kal7/arc/arcQuest';
import {
  type Kal7ArcQuestState,
  kal7ArcQuest,
  kal7ArcQuests,
  kal7CurrentStage,
  nextKal7MainQuest,
} from '../../../game/content/kal7/arc/arcQuests';
import { kal7LegacyQuest } from '../../../game/content/kal7/arc/legacyQuest';
import { kal7PlacedStep, kal7StageObjectivePoint } from '../../../game/content/kal7/arc/objectivePoints';
import { kal7TravelPortals } from '../../../game/content/kal7/arc/portals';
import { kal7RouteWaypoint } from '../../../game/sim/kal7/campaign/routing';
import { kal7StageSeeks } from '../../../game/sim/kal7/campaign/stages';
import type { Kal7ProfilePayload } from '../../../game/sim/kal7/payload';
import { followQuestGuide, type GuidedArea, type GuidedOffer } from '../../../game/sim/quests/questGuide';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import { areasAround } from '../../map/questPlaces';
import { kal7StepText } from './questTexts';

/** Seconds of the world: plates and maps ask far more often than anything changes. */
const FRESH = 0.5;
/** Their people are marked instead, or a window is where they are done. */
const WITHOUT_PLACE: readonly Kal7StageFamily[] = ['talk', 'deliver', 'tutorial'];
const CLUSTER_GAP = 20; // yards

type Offers = Map<string, GuidedOffer[]>;

function offersBy(state: Kal7ProfilePayload): Offers {
  const offers: Offers = new Map();
  const add = ({ mapId, questId }: Kal7ArcQuestDef, npcId: string, kind: GuidedOffer['kind']): void => {
    if (!npcId || !state.campaignMapIds.includes(mapId)) return;
    const templateId = kal7NpcTemplateId(mapId, npcId);
    offers.set(templateId, [...(offers.get(templateId) ?? []), { questId, kind }]);
  };
  if (!state.fullCampaignAvailable) {
    const { id: questId, giverTemplateId } = kal7LegacyQuest;
    const legacy = state.kal7Quests?.[questId]?.state;
    if (!legacy || legacy === 'ready') offers.set(giverTemplateId, [{ questId, kind: legacy ?? 'available' }]);
    return offers;
  }
  const states = state.kal7ArcQuests ?? {};
  for (const entry of Object.values(states)) {
    const quest = kal7ArcQuest(entry.questId);
    const stage = kal7CurrentStage(entry);
    if (!quest || entry.state === 'done') continue;
    if (entry.state === 'ready') add(quest, quest.turnInNpcId, 'ready');
    else if (stage?.kind === 'talk' || stage?.kind === 'deliver')
      for (const target of kal7StageTargets(stage)) add(quest, target, 'ready');
  }
  const main = nextKal7MainQuest(states);
  if (main && !states[main.questId]) add(main, main.giverNpcId, 'available');
  for (const quest of kal7ArcQuests) {
    const isOpen = quest.group !== 'main' && !states[quest.questId];
    if (isOpen && state.playerLevel >= (quest.levelRange?.[0] ?? 1)) add(quest, quest.giverNpcId, 'available');
  }
  return offers;
}

function areasOf(entry: Kal7ArcQuestState, { cfg }: GameWorld): GuidedArea[] {
  const stage = kal7CurrentStage(entry);
  if (!stage || WITHOUT_PLACE.includes(kal7StageFamily(stage.kind))) return [];
  const { questId, stageProgress } = entry;
  const projections = cfg.world?.kal7ArcMapProjections;
  const left = Array.from({ length: Math.max(1, (stage.goal ?? 1) - stageProgress) }, (_, step) =>
    kal7PlacedStep(stage, stageProgress + step),
  );
  const points = [...new Set(left)].flatMap((step) => {
    const pos = kal7StageObjectivePoint(questId, stage, step, projections);
    return pos ? [{ pos }] : [];
  });
  return areasAround(points, CLUSTER_GAP).map((area) => ({ questId, ...area }));
}

function legacyAreas(state: Kal7ProfilePayload | null): GuidedArea[] {
  const { id: questId, sites } = kal7LegacyQuest;
  const quest = state?.kal7Quests?.[questId];
  if (quest?.state !== 'active') return [];
  const left = sites.filter((_, index) => !quest.inspected.includes(index));
  return areasAround(
    left.map((pos) => ({ pos })),
    CLUSTER_GAP,
  ).map((area) => ({ questId, ...area }));
}

function campaignStageObjectivePoints(world: GameWorld, state: Kal7ProfilePayload | null): GuidedArea[] {
  if (state?.fullCampaignAvailable === false) return legacyAreas(state);
  return Object.values(state?.kal7ArcQuests ?? {}).flatMap((entry) => areasOf(entry, world));
}

let freshUntil = -1;
let offers: Offers = new Map();
let areas: GuidedArea[] = [];
let followed: string | undefined;

function refresh(world: GameWorld): void {
  // A new character's clock begins anew.
  if (world.time < freshUntil && world.time > freshUntil - FRESH * 2) return;
  freshUntil = world.time + FRESH;
  const state = world.kal7PlayerState();
  offers = state ? offersBy(state) : new Map();
  areas = campaignStageObjectivePoints(world, state);
  // The one that plays itself, else the first of the tracker's.
  const open = world.kal7QuestTrackerEntries();
  followed = (open.find(({ autoJourneyActive }) => autoJourneyActive) ?? open[0])?.id;
}

const NOTHING: readonly GuidedOffer[] = [];

followQuestGuide({
  offersOf(world, npcTemplateId) {
    refresh(world);
    return offers.get(npcTemplateId) ?? NOTHING;
  },
  areas(world) {
    refresh(world);
    return areas;
  },
  followed(world) {
    refresh(world);
    return followed;
  },
  wayTo({ player, cfg }, place) {
    const projections = cfg.world.kal7ArcMapProjections;
    if (isInstanceSpace(player.pos.x)) return place;
    return kal7RouteWaypoint(player.pos, place, kal7TravelPortals(cfg.world), projections, cfg.world);
  },
  stepsFor(world, mobTemplateId) {
    const entries = Object.values(world.kal7PlayerState()?.kal7ArcQuests ?? {});
    return entries.flatMap((entry) => {
      const stage = kal7StageSeeks(entry, mobTemplateId) ? kal7CurrentStage(entry) : undefined;
      const { questId, stageProgress: current } = entry;
      return stage ? { questId, label: kal7StepText(entry) ?? '', current, total: stage.goal ?? 1 } : [];
    });
  },
});
