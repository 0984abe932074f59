import { describe, expect, it } from 'vitest';
import { kal7StageRank } from '../../../sim/kal7/campaign/encounters';
import { matchesKal7Lesson } from '../../../sim/kal7/campaign/lessons';
import type { Point } from '../../shared/geometry';
import { kal7ArcMaps } from './arcMaps';
import {
  type Kal7ArcQuestDef,
  type Kal7StageKind,
  kal7StageFamilies,
  kal7StageFamily,
  kal7StageTargets,
} from './arcQuest';
import { kal7ArcQuest, kal7ArcQuests } from './arcQuests';
import { kal7StoryBoundDungeon } from './dungeonSources';
import { kal7Greetings } from './greetings';
import { normalizeKal7Quest } from './normalizing';
import { kal7StageObjectivePoint } from './objectivePoints';
import { kal7ArcPeople, kal7ArcPerson } from './people';
import { kal7PlacementOf } from './placement';
import { kal7Chapters } from './quests/chapters';

const kindsOf = ({ stages }: Kal7ArcQuestDef): Kal7StageKind[] => stages.map(({ kind }) => kind);
const ofMap = (mapId: string): Kal7ArcQuestDef[] => kal7ArcQuests.filter((quest) => quest.mapId === mapId);

describe('the campaign', () => {
  it('has its 230 quests, and every kind of stage', () => {
    const counts = { main: 0, side: 0, repeatable: 0 };
    for (const { group } of kal7ArcQuests) counts[group]++;
    expect(counts).toEqual({ main: 120, side: 90, repeatable: 20 });
    const used = new Set(kal7ArcQuests.flatMap(kindsOf));
    expect(Object.values(kal7StageFamilies).flat()).toHaveLength(35);
    expect(
      Object.values(kal7StageFamilies)
        .flat()
        .filter((kind) => !used.has(kind)),
    ).toEqual([]);
  });

  it('tells on every map something of its own', () => {
    const faults: string[] = [];
    for (const { mapId, sequence } of kal7ArcMaps) {
      const quests = ofMap(mapId);
      const main = quests.filter(({ group }) => group === 'main');
      const stages = main.flatMap((quest) => quest.stages);
      const rows = quests.map((quest) => kindsOf(quest).join());
      const ranks = stages
        .filter((stage) => stage.kind !== 'survive-zone' || stage.guardian)
        .map((stage) => kal7StageRank(stage));
      const check = (holds: boolean, what: string): void => void (holds || faults.push(`${mapId}: ${what}`));
      check(new Set(stages.map(({ kind }) => kind)).size >= 12, 'too few kinds');
      check(ranks.filter((rank) => rank === 'veteran').length === 2, 'not two veterans');
      check(ranks.filter((rank) => rank === 'guardian').length === 2, 'not two guardians');
      check(main[5].stages.at(-1)?.kind === 'guardian-resolution', 'no guardian at the end');
      check(sequence % 2 === 1 || stages.some(({ kind }) => kind.startsWith('escort')), 'no escort');
      check(new Set(rows).size === rows.length, `alike: ${rows.filter((row, at) => rows.indexOf(row) !== at)}`);
      check(
        main.every((quest) => quest.stages.length >= 3 && quest.stages.length <= 6),
        'length of a main quest',
      );
      check(quests.length === (sequence % 4 === 0 ? 13 : 11), `${quests.length} quests`);
    }
    expect(faults).toEqual([]);
  });

  it('names only people who live on the map, and asks for nothing that its own stages do not yield', () => {
    const faults: string[] = [];
    for (const quest of kal7ArcQuests) {
      const people = quest.stages
        .filter(({ kind }) => kind === 'talk' || kind === 'deliver')
        .flatMap((stage) => kal7StageTargets(stage));
      const named = [...people, quest.giverNpcId, quest.turnInNpcId].filter((npcId) => npcId !== '');
      for (const npcId of named) {
        if (kal7ArcPerson(npcId)?.mapId !== quest.mapId) faults.push(`${quest.questId}: ${npcId} isn't here`);
      }
      for (const npcId of people) {
        const answers = quest.dialogue.some(
          ({ beat, speaker }) => beat === 'reveal' && speaker === kal7ArcPerson(npcId)?.name,
        );
        if (!answers) faults.push(`${quest.questId}: ${npcId} has nothing to say`);
      }
      const held: Record<string, number> = {};
      const yields = (key: string, amount: number): void => {
        held[key] = (held[key] ?? 0) + amount;
        if (held[key] < 0) faults.push(`${quest.questId}: not enough ${key}`);
      };
      for (const [index, stage] of quest.stages.entries()) {
        const { kind, goal = 1 } = stage;
        const [target = ''] = kal7StageTargets(stage);
        if (kind === 'gather-resource-patches') yields('material', goal);
        if (kind === 'refine-receipt') {
          yields('material', -2 * goal);
          yields('refined', goal);
        }
        if (kind === 'craft-receipt') {
          if (target.startsWith('city-infrastructure-')) yields('refined', -2 * goal);
          else yields('material', -4 * goal);
        }
        const repaired = quest.stages.slice(0, index).some((before) => before.kind === 'repair-public-anchor');
        if (kind === 'salvage-receipt' && !repaired) faults.push(`${quest.questId}: nothing to salvage`);
        const isDungeon = kal7StageFamily(kind) === 'dungeon';
        if (isDungeon && quest.group === 'main' && !kal7StoryBoundDungeon(quest.questId)) {
          faults.push(`${quest.questId}: the story waits for a ticket`);
        }
        const isFight = kal7StageFamily(kind) === 'combat' || isDungeon || kind === 'collect-quest-wallet';
        if (isFight && kal7StageTargets(stage).length < goal) faults.push(`${quest.questId}: too few names`);
      }
    }
    expect(faults).toEqual([]);
  });

  it('sends one to the side of the map that its words name', () => {
    // North is +z, and +x lies in the west.
    const aheadOf: Record<string, (from: Point, to: Point) => number> = {
      north: (from, to) => to.z - from.z,
      south: (from, to) => from.z - to.z,
      west: (from, to) => to.x - from.x,
      east: (from, to) => from.x - to.x,
    };
    const sides = kal7ArcQuests.flatMap(({ questId, mapId, stages }) =>
      stages.flatMap((stage) => {
        const [, side] = /the (north|south|west|east)(?:ern)? (?!and)/.exec(stage.text) ?? [];
        const place = side && kal7StageObjectivePoint(questId, stage, 0);
        const hub = kal7PlacementOf(mapId)?.hub;
        return place && hub ? [{ text: stage.text, ahead: aheadOf[side](hub, place) }] : [];
      }),
    );
    expect(sides.length).toBeGreaterThan(2);
    expect(sides.filter(({ ahead }) => ahead <= 0)).toEqual([]);
  });

  it('gives everybody something of his own to say to a passer-by', () => {
    expect(Object.keys(kal7Greetings).sort()).toEqual(kal7ArcPeople.map(({ npcId }) => npcId).sort());
    expect(new Set(Object.values(kal7Greetings)).size).toBe(kal7ArcPeople.length);
  });

  it('teaches each deed at its place', () => {
    const lessons: [string, number, Parameters<typeof matchesKal7Lesson>[1], number?][] = [
      ['M01-Q02', 2, 'use-health-potion'],
      ['M01-Q03', 2, 'equip-item'],
      ['M01-Q04', 1, 'craft-item'],
      ['M01-Q04', 2, 'enhance-item', 1],
      ['M02-Q01', 1, 'portal-travel'],
      ['M02-Q04', 0, 'summon-mount'],
      ['M03-Q04', 0, 'equip-spirit'],
      ['M04-Q03', 3, 'enhance-item', 5],
      ['M05-Q03', 1, 'resolve-enchantment'],
      ['M06-Q03', 1, 'resolve-blessing'],
      ['M08-Q03', 2, 'enhance-item', 6],
      ['M10-Q03', 4, 'combine-spirit'],
      ['M11-Q05', 2, 'enhance-item', 7],
      ['M13-Q03', 1, 'craft-item'],
      ['M15-Q05', 1, 'enhance-item', 8],
      ['M17-Q06', 1, 'enhance-item', 9],
      ['M19-Q06', 1, 'enhance-item', 10],
    ];
    const taught = (questId: string, index: number): string => kal7ArcQuest(questId)?.stages[index]?.lesson ?? '';
    const missed = lessons.filter(
      ([questId, index, action, reached]) =>
        !matchesKal7Lesson(taught(questId, index), action, reached) ||
        (reached !== undefined && matchesKal7Lesson(taught(questId, index), action, reached - 1)),
    );
    expect(missed).toEqual([]);
    const all = kal7ArcQuests.flatMap(({ stages }) => stages).filter(({ kind }) => kind === 'system-tutorial');
    expect(all).toHaveLength(lessons.length);
  });

  it('leaves English texts alone, and tells the old Portuguese ones anew', () => {
    const written = kal7Chapters.flatMap(({ quests }) => quests);
    const changed = written.filter((quest) => {
      const textsOf = ({ title, purpose, stages, dialogue }: Kal7ArcQuestDef) =>
        [title, purpose, ...[...stages, ...dialogue].map(({ text }) => text)].join();
      return textsOf(normalizeKal7Quest(quest)) !== textsOf(quest);
    });
    expect(changed.map(({ questId }) => questId)).toEqual([]);

    const quest = normalizeKal7Quest({
      ...written[0],
      order: 7,
      title: 'O boss do waypoint',
      purpose: 'Siga os rastros porque os lobos fugiram da luz. Esta missão abre o caminho.',
      dialogue: [
        {
          beat: 'accept',
          speaker: 'Maela do Vau',
          text: 'A ordem diz “achar a trilha”, mas uma vitória cega não ajuda.',
        },
        {
          beat: 'reveal',
          speaker: 'Maela do Vau',
          text: 'Os sinais convergem: a trilha é recente. Isso muda nossa leitura do caminho para chegar ao vau.',
        },
        {
          beat: 'complete',
          speaker: 'Maela do Vau',
          text: 'Registramos que A TRILHA E RECENTE. Agora podemos seguir.',
        },
      ],
    });
    expect(quest.title).toBe('O chefe do ponto de viagem');
    expect(quest.dialogue[0].text).toBe('Os lobos fugiram da luz. Preciso que você cuide disto: achar a trilha.');
    expect(quest.dialogue[1].text).toContain('chegar ao vau');
  });
});
