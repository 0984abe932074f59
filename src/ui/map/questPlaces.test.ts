import { expect, test } from 'vitest';
import { builtinWorld } from '../../game/content/builtinWorld';
import { isAtRaceStart } from '../../game/content/riding/course';
import { distXZ } from '../../game/content/shared/geometry';
import { questDefs } from '../../game/content/zones/allQuests';
import type { QuestLogEntry } from '../../game/content/zones/quest';
import type { QuestState } from '../../game/sim/quests/availability';
import { questLogModel } from '../quests/questLogModel';
import { clusterPoints, questGiverMarkers, questObjectiveAreas, questObjectivesForMob } from './questPlaces';

const logOf = (counts: Record<string, number[]>) =>
  new Map(
    Object.entries(counts).map(([id, each]): [string, QuestLogEntry] => [
      id,
      { questId: id, counts: each, state: 'active' },
    ]),
  );

const logWith = (...ids: string[]) => {
  const questLog = logOf(Object.fromEntries(ids.map((id) => [id, [0]])));
  return questLogModel({ questLog, questsDone: new Set() }, 'q_boars');
};

test('a chain of near points is one cluster', () => {
  const row = [0, 14, 8, 4].map((x) => ({ pos: { x, z: 0 } }));
  expect(clusterPoints(row, 5).map((points) => points.map(({ x }) => x))).toEqual([[0, 8, 4], [14]]);
});

test('objectives on one creature share its area, and a met one leads nowhere', () => {
  const shared = questObjectiveAreas(logOf({ q_spiders: [0, 0] }), builtinWorld);
  expect(shared.map(({ objectives }) => objectives.length)).toEqual([2]);
  const rest = questObjectiveAreas(logOf({ q_spiders: [99, 0] }), builtinWorld);
  expect(rest[0].objectives).toEqual([{ questId: 'q_spiders', objectiveIndex: 1 }]);
  expect(questObjectivesForMob(logOf({ q_wolves: [3], q_spiders: [0, 0] }), 'forest_wolf')).toMatchObject([
    { questId: 'q_wolves', current: 3 },
  ]);
});

test.each(['q_wolves', 'q_boars', 'q_supplies', 'q_prof_intro', 'q_hollow'])(
  '%s leads to a place in the vale',
  (questId) => {
    const areas = questObjectiveAreas(logOf({ [questId]: [] }), builtinWorld);
    expect(areas.some(({ center }) => distXZ(center, { x: 0, z: 0 }) < 150)).toBe(true);
  },
);

test('every objective leads somewhere, unless any water or any beast will do', () => {
  const nowhere = Object.values(questDefs).flatMap(({ id, objectives }) => {
    const places = questObjectiveAreas(logOf({ [id]: [] }), builtinWorld).flatMap((area) => area.objectives);
    return objectives.filter((_, index) => !places.some(({ objectiveIndex }) => objectiveIndex === index));
  });
  expect(nowhere.map(({ itemId }) => itemId).sort()).toEqual([
    'game_meat',
    'rough_hide',
    'spider_silk',
    'the_codfather',
  ]);
});

test('the riding lesson, which has no object, leads to the start of the course', () => {
  const [{ center }] = questObjectiveAreas(logOf({ q_riding_lessons: [0] }), builtinWorld);
  expect(isAtRaceStart(center)).toBe(true);
});

test('a giver shows his most pressing quest, and nothing for those under way', () => {
  const order = 'q_prof_workorder_forge';
  const states: Record<string, QuestState> = { q_wolves: 'available', q_bandits: 'ready', q_boars: 'active' };
  const seeker = {
    questState: (id: string) => states[id] ?? 'unavailable',
    craftingIdentity: { cadenceBlockedQuests: [order] },
  };
  expect(questGiverMarkers(seeker, builtinWorld)).toMatchObject([
    { npcId: 'marshal_redbrook', kind: 'ready', quests: [{ questId: 'q_bandits' }, { questId: 'q_wolves' }] },
    { npcId: questDefs[order].giverNpcId, kind: 'cooldown' },
  ]);
});

test('the log falls back to its first quest when the chosen one has left it', () => {
  const chosen = (...ids: string[]) => logWith(...ids).selected?.questId;
  expect([chosen('q_wolves', 'q_boars'), chosen('q_wolves'), chosen()]).toEqual(['q_boars', 'q_wolves', undefined]);
});

test('a quest keeps its place in the log, though those taken later are easier', () => {
  const taken = ['q_greyjaw', 'q_bandits', 'q_boars'];
  expect(logWith(...taken).items.map(({ questId }) => questId)).toEqual(taken);
});
