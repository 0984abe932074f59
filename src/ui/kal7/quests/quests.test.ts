import { describe, expect, it } from 'vitest';
import { kal7ArcMaps } from '../../../game/content/kal7/arc/arcMaps';
import { kal7NpcTemplateId } from '../../../game/content/kal7/arc/arcNpcs';
import { kal7ArcQuests, kal7MainQuests } from '../../../game/content/kal7/arc/arcQuests';
import { profileWorldContent } from '../../../game/content/kal7/arc/campaignWorld';
import { kal7PlacementOf } from '../../../game/content/kal7/arc/placement';
import type { Point } from '../../../game/content/shared/geometry';
import type { Kal7NarrativeDialogue } from '../../../game/sim/kal7/campaign/narrative';
import type { Kal7ProfilePayload } from '../../../game/sim/kal7/payload';
import { questGuide } from '../../../game/sim/quests/questGuide';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import { kal7DialogueForNpc } from './dialogue';
import './questGuide';
import { kal7QuestLogModel, kal7QuestLogSignature } from './questLogModel';
import { kal7ObjectiveLabel, kal7PassageText } from './questTexts';
import { kal7WorkshopPage } from './questWindows';

const [first, second] = kal7MainQuests;
const side = kal7ArcQuests.find(({ group, mapId }) => group === 'side' && mapId === first.mapId) ?? first;
const state = (more: Partial<Kal7ProfilePayload> = {}): Kal7ProfilePayload => ({
  classId: 1,
  playerLevel: 5,
  fullCampaignAvailable: true,
  campaignMapIds: [first.mapId],
  ultimateGauge: 0,
  ...more,
});
const at = (questId: string, stageIndex = 0, progress: 'active' | 'ready' | 'done' = 'active') => ({
  [questId]: { questId, state: progress, stageIndex, stageProgress: 0 },
});
const giver = kal7NpcTemplateId(first.mapId, first.giverNpcId);

describe('the quest log', () => {
  it('sends a newcomer to the first giver', () => {
    const { item, summary } = kal7QuestLogModel(state());
    expect(item).toMatchObject({
      questId: first.questId,
      autoJourneyAvailable: true,
      objective: { kind: 'reach-giver' },
    });
    expect(summary).toEqual({ active: 1, completed: 0 });
  });

  it('puts the story before an errand, unless the errand is followed', () => {
    const kal7ArcQuests = { ...at(side.questId), ...at(first.questId, 1) };
    expect(kal7QuestLogModel(state({ kal7ArcQuests })).item?.questId).toBe(first.questId);
    const kal7AutoQuest = { questId: side.questId, phase: 'to-site', siteIndex: 0, suspended: false } as const;
    const followed = kal7QuestLogModel(state({ kal7ArcQuests, kal7AutoQuest }));
    expect(followed.item).toMatchObject({ questId: side.questId, autoJourneyActive: true });
    // He may turn from it to the story's next, which he hasn't taken yet.
    const errand = state({ kal7ArcQuests: at(side.questId), kal7AutoQuest });
    expect(kal7QuestLogModel(errand, first.questId).item).toMatchObject({
      questId: first.questId,
      autoJourneyAvailable: true,
      autoJourneyActive: false,
    });
    const paused = kal7QuestLogModel(state({ kal7ArcQuests, kal7AutoQuest: { ...kal7AutoQuest, suspended: true } }));
    expect(kal7QuestLogSignature(paused)).not.toBe(kal7QuestLogSignature(followed));
  });

  it('names a step by its own text, and one without by its kind', () => {
    const step = { questId: first.questId, kind: 'campaign-stage', ready: false } as const;
    expect(kal7ObjectiveLabel({ ...step, stageIndex: 0 })).toBe(first.stages[0].text);
    expect(kal7ObjectiveLabel({ ...step, stageKind: 'survive-zone' })).toBe('Defend the marked objective');
    expect(kal7ObjectiveLabel(step)).toBe('Complete the current objective');
  });
});

it('marks one place for a post that is held, however long he has held it', () => {
  const marked = (stageProgress: number) => {
    const kal7ArcQuests = { 'M01-Q05': { ...at('M01-Q05', 1)['M01-Q05'], stageProgress } };
    const world = { time: stageProgress, cfg: {}, kal7PlayerState: () => state({ kal7ArcQuests }) };
    return questGuide()?.areas({ ...world, kal7QuestTrackerEntries: () => [] } as unknown as GameWorld);
  };
  const atFirst = marked(0);
  expect(atFirst).toHaveLength(1);
  expect(marked(15)).toEqual(atFirst);
});

it('leads to the passage when the story goes on in another land', () => {
  const [ford, reeds] = kal7ArcMaps.map(({ mapId }) => kal7PlacementOf(mapId) ?? expect.unreachable());
  const world = profileWorldContent(2);
  const at = (pos: Point) => ({ player: { pos }, cfg: { world } }) as unknown as GameWorld;
  const wayTo = (from: Point, to: Point) => questGuide()?.wayTo(at(from), to);
  expect(wayTo(ford.hub, reeds.hub)).toMatchObject(ford.portalOut);
  expect(wayTo(reeds.hub, ford.hub)).toMatchObject(reeds.portalIn);
  expect(wayTo(reeds.hub, reeds.sites[0].pos)).toBe(reeds.sites[0].pos);
  expect(kal7PassageText('M03-Q01', ford.hub)).toBe('Passage to Trilha dos Juncos');
  expect(kal7PassageText('M02-Q01', reeds.hub)).toBe('');
});

it('opens the workshop where the quest needs it', () => {
  const page = (questId: string, stageIndex: number) => kal7WorkshopPage(at(questId, stageIndex));
  expect([page('M01-Q04', 1), page('M01-Q04', 2), page('M05-Q03', 1), page('M06-Q03', 1)]).toEqual([
    ...['scrolls', 'refinement', 'enchantment', 'blessing'],
  ]);
  expect([page('M02-Q05', 1), page('M02-Q05', 0)]).toEqual(['orders', null]);
});

describe('a talk', () => {
  const says = (more?: Partial<Kal7ProfilePayload>) => kal7DialogueForNpc(giver, 'Maela do Vau', state(more));

  it('offers the next quest of the story, then hears of it, and takes it back', () => {
    expect(says()).toMatchObject({ questId: first.questId, action: 'accept' });
    const [accept, reveal] = first.dialogue.map(({ text }) => text);
    expect(says({ kal7ArcQuests: at(first.questId, 1) })).toMatchObject({ action: 'none', lines: [{ text: accept }] });
    expect(says({ kal7ArcQuests: at(first.questId, 2) })).toMatchObject({ action: 'none', lines: [{ text: reveal }] });
    const back = kal7NpcTemplateId(first.mapId, first.turnInNpcId);
    const ready = state({ kal7ArcQuests: at(first.questId, 1, 'ready') });
    expect(kal7DialogueForNpc(back, 'Maela', ready)).toMatchObject({ action: 'complete', autoNarrative: false });
    const isNext = kal7NpcTemplateId(second.mapId, second.giverNpcId);
    const done = state({ kal7ArcQuests: at(first.questId, 1, 'done') });
    expect(kal7DialogueForNpc(isNext, 'Maela', done)).toMatchObject({ questId: second.questId, action: 'accept' });
  });

  it('goes on by itself where the world runs it', () => {
    const kal7NarrativeDialogue: Kal7NarrativeDialogue = {
      id: 'x',
      questId: first.questId,
      npcEntityId: 7,
      npcTemplateId: giver,
      action: 'accept',
      beat: 'accept',
      startedAt: 0,
      durationSeconds: 8,
      completesAt: 8,
    };
    expect(says({ kal7NarrativeDialogue })).toMatchObject({ autoNarrative: true, readingSeconds: 8 });
    expect(kal7DialogueForNpc('innkeeper', 'Ann', state())).toBeNull();
  });
});
