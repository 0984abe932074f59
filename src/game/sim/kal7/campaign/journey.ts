// Which quest comes next. Client and world ask with the same record, and get the same answer.
import type { Kal7ArcQuestDef } from '../../../content/kal7/arc/arcQuest';
import {
  type Kal7ArcQuestState,
  kal7ArcQuest,
  kal7ArcQuests,
  nextKal7MainQuest,
} from '../../../content/kal7/arc/arcQuests';
import { kal7LegacyQuest } from '../../../content/kal7/arc/legacyQuest';
import type { Kal7FollowedQuest, Kal7LegacyQuestState } from '../../../content/kal7/playerState';
import type { Kal7Route } from '../autoplay/routes';

export type Kal7JourneyPhase = 'to-giver' | 'to-site' | 'return';

export interface Kal7AutoQuestState extends Kal7FollowedQuest {
  /** Turned away for want of a ticket: letting go of the keys doesn't go on by itself. */
  waitsForTicket?: boolean;
  /** Of the stage that its player must see to himself, once he is where that is done. */
  waitsAt?: string;
  /** How often he has died on the way, and how far the story had come. */
  defeats?: { at: string; count: number };
  route?: Kal7Route;
}

export interface Kal7Journey {
  questId: string;
  phase: Kal7JourneyPhase;
  siteIndex: number;
  source: 'arc' | 'legacy';
  /** Whether he is on it already. */
  active: boolean;
}

export interface Kal7JourneyInputs {
  playerLevel: number;
  fullCampaignAvailable: boolean;
  campaignMapIds?: readonly string[];
  kal7Quests?: Record<string, Kal7LegacyQuestState>;
  kal7ArcQuests?: Record<string, Kal7ArcQuestState>;
  kal7AutoQuest?: Kal7AutoQuestState;
}

function isAllowed({ campaignMapIds }: Kal7JourneyInputs, questId: string): boolean {
  const mapId = kal7ArcQuest(questId)?.mapId;
  return mapId === undefined || campaignMapIds === undefined || campaignMapIds.includes(mapId);
}

const meetsLevel = ({ playerLevel }: Kal7JourneyInputs, quest: Kal7ArcQuestDef): boolean =>
  quest.group === 'main' || playerLevel >= (quest.levelRange?.[0] ?? 1);

function onState({ questId, state, stageIndex }: Kal7ArcQuestState): Kal7Journey {
  return {
    questId,
    phase: state === 'ready' ? 'return' : 'to-site',
    siteIndex: stageIndex,
    source: 'arc',
    active: false,
  };
}

const toGiver = (questId: string): Kal7Journey => ({
  questId,
  phase: 'to-giver',
  siteIndex: 0,
  source: 'arc',
  active: false,
});

function legacyJourney({ kal7Quests }: Kal7JourneyInputs): Kal7Journey | null {
  const { id } = kal7LegacyQuest;
  const known = kal7Quests?.[id];
  if (known?.state === 'done') return null;
  const phase = !known ? 'to-giver' : known.state === 'ready' ? 'return' : 'to-site';
  return { questId: id, phase, siteIndex: known?.inspected.length ?? 0, source: 'legacy', active: false };
}

export function nextKal7Journey(inputs: Kal7JourneyInputs): Kal7Journey | null {
  const { kal7AutoQuest: followed, kal7ArcQuests: states = {} } = inputs;
  if (followed && followed.phase !== 'done' && isAllowed(inputs, followed.questId)) {
    const { questId, phase, siteIndex } = followed;
    return { questId, phase, siteIndex, source: kal7ArcQuest(questId) ? 'arc' : 'legacy', active: true };
  }
  const open = (main: boolean): Kal7ArcQuestState | undefined =>
    kal7ArcQuests
      .filter((quest) => (quest.group === 'main') === main && isAllowed(inputs, quest.questId))
      .map((quest) => states[quest.questId])
      .find((state) => state && state.state !== 'done');
  const mainState = open(true);
  if (mainState) return onState(mainState);
  const next = inputs.fullCampaignAvailable ? nextKal7MainQuest(states) : undefined;
  if (next && isAllowed(inputs, next.questId) && meetsLevel(inputs, next)) return toGiver(next.questId);
  const other = open(false);
  if (other) return onState(other);
  return inputs.fullCampaignAvailable ? null : legacyJourney(inputs);
}

/** For one that the player has picked himself. */
export function kal7JourneyForQuest(inputs: Kal7JourneyInputs, questId: string): Kal7Journey | null {
  if (inputs.kal7AutoQuest?.questId === questId) return nextKal7Journey(inputs);
  if (questId === kal7LegacyQuest.id) return legacyJourney(inputs);
  const quest = kal7ArcQuest(questId);
  if (!quest || !isAllowed(inputs, questId) || !meetsLevel(inputs, quest)) return null;
  const state = inputs.kal7ArcQuests?.[questId];
  if (state) return state.state === 'done' ? null : onState(state);
  if (quest.group === 'main' && nextKal7MainQuest(inputs.kal7ArcQuests) !== quest) return null;
  return toGiver(questId);
}
