import { afterEach, describe, expect, it } from 'vitest';
import { installWorld, travelPortalsOf, zoneAt, zoneContaining } from './activeWorld';
import { builtinWorld, centreZones, npcIndex, worldBounds } from './builtinWorld';
import { dungeonDefs } from './instances/dungeonDefs';
import { itemDefs } from './items/itemDefs';
import { resourceNodes } from './professions/nodes';
import { zoneBorders } from './terrain/zoneBorders';
import { mobTemplates } from './zones/allMobs';
import { questDefs, worldQuestOrder, zoneQuests } from './zones/allQuests';
import { contentModules, escortDefs, npcDefs } from './zones/allZones';
import { emptyTownProps, mergeTownProps } from './zones/assembly';
import type { ContentModule } from './zones/contentModule';
import { type QuestDef, type QuestObjective, questTurnInNpcIds } from './zones/quest';
import { assertNoticeboardDefinition, noticeboards } from './zones/services';
import { veiledHollowModule } from './zones/veiledHollow/module';
import type { ZoneDef } from './zones/zoneDef';

afterEach(() => installWorld(null));

describe('the tables of the world', () => {
  const quests = Object.values(questDefs);
  const mobs = Object.values(mobTemplates);
  const npcs = Object.values(npcDefs);
  const inDungeons = Object.values(dungeonDefs).flatMap(({ spawns }) => spawns.map(({ mobId }) => mobId));
  const unknown = (ids: (string | undefined)[], table: object) =>
    [...new Set(ids.filter((id) => id && !(id in table)))].sort();

  it('name only items, creatures and quests that exist', () => {
    const objectives = quests.flatMap((quest) => quest.objectives);
    const items = [
      ...objectives.flatMap((objective) => [objective.itemId, objective.targetObjectItemId]),
      ...quests.flatMap((quest) => [...Object.values(quest.itemRewards), ...(quest.requiredItems ?? [])]),
      ...mobs.flatMap((mob) => mob.loot.map((row) => row.itemId)),
      ...npcs.flatMap((npc) => npc.vendorItems ?? []),
      ...builtinWorld.groundObjects.map((kind) => kind.itemId),
    ];
    const creatures = [
      ...objectives.map((objective) => objective.targetMobId),
      ...builtinWorld.camps.map((camp) => camp.mobId),
      ...inDungeons,
      ...mobs.flatMap((mob) => [mob.summonAdds?.mobId, mob.broodEgg?.hatchMobId]),
      ...Object.values(escortDefs).flatMap(({ npcMobId, ambushes }) => [
        npcMobId,
        ...ambushes.map(({ mobId }) => mobId),
      ]),
    ];
    const questIds = [
      ...npcs.flatMap((npc) => npc.questIds),
      ...quests.map((quest) => quest.requiresQuest),
      ...mobs.flatMap((mob) => [mob.requiresQuestId, ...mob.loot.map((row) => row.questId)]),
      ...Object.values(itemDefs).map((item) => item.questId),
    ];
    expect(unknown(items, itemDefs)).toEqual(['train_valorsteed']); // no thing, but the riding lesson's own mark
    expect(unknown(creatures, mobTemplates)).toEqual([]);
    expect(unknown(questIds, questDefs)).toEqual([]);
  });

  it('order every quest once, and put each in the hands of those who give and take it', () => {
    expect([...worldQuestOrder].sort()).toEqual(Object.keys(questDefs).sort());
    const unasked = quests.flatMap((quest) =>
      [quest.giverNpcId, ...questTurnInNpcIds(quest)]
        .filter((npcId) => !npcDefs[npcId].questIds.includes(quest.id))
        .map((npcId) => `${npcId}: ${quest.id}`),
    );
    expect(unasked, 'Missing in the questIds of these people').toEqual([]);
  });

  it('have a source for all that a quest asks, but in the royal crypt, ponds and the paddock', () => {
    const atHome = [...builtinWorld.camps.map((camp) => camp.mobId), ...inDungeons].map((id) => mobTemplates[id]);
    const canBeMet = (
      quest: QuestDef,
      { type, targetMobId, itemId, targetObjectItemId, targetNpcId, escortId }: QuestObjective,
    ) =>
      type === 'gather' ||
      (!!targetNpcId && targetNpcId in npcDefs) ||
      escortDefs[escortId ?? '']?.questId === quest.id ||
      atHome.some(
        ({ id, loot }) =>
          id === targetMobId || loot.some((row) => itemId && row.itemId === itemId && row.questId === quest.id),
      ) ||
      builtinWorld.groundObjects.some((kind) => kind.itemId === (itemId ?? targetObjectItemId));
    const stuck = quests.filter(
      (quest) =>
        !quest.repeatable &&
        !quest.completionEffect &&
        !quest.objectives.every((objective) => canBeMet(quest, objective)),
    );
    expect(stuck.map((quest) => quest.id).sort()).toEqual([
      'q_nythraxis_bound_guardian',
      'q_nythraxis_sealed_crypt',
      'q_riding_lessons',
      'q_the_codfather',
    ]);
  });

  it('say in every quest where to go', () => {
    expect(
      quests.filter((quest) => !/north|south|east|west|Fallen Chapel/.test(quest.text)).map((quest) => quest.id),
    ).toEqual([]);
  });

  it('tell the far zones in texts that open like no other, and share no sentence with any', () => {
    const textsOf = (modules: readonly ContentModule[]) =>
      modules.flatMap((module) => [
        ...Object.values(module.zone ? zoneQuests[module.zone.id].quests : {}).flatMap((quest) => [
          quest.text,
          quest.completionText,
        ]),
        ...Object.values(module.npcs ?? {}).map((npc) => npc.greeting),
      ]);
    const piecesOf = (text: string) => {
      const sentences = text.split(/(?<=[.!?]) /).filter((sentence) => sentence.split(' ').length > 2);
      return [...new Set([text.split(' ', 3).join(' '), ...sentences])];
    };
    const all = textsOf(contentModules).flatMap(piecesOf);
    const far = textsOf(contentModules.slice(contentModules.indexOf(veiledHollowModule)));
    expect(far.length).toBeGreaterThan(200);
    expect(far.flatMap(piecesOf).filter((piece) => all.indexOf(piece) !== all.lastIndexOf(piece))).toEqual([]);
  });

  it('keep every node in the zone it names', () => {
    expect(new Set(resourceNodes.map((node) => node.id)).size).toBe(resourceNodes.length);
    expect(resourceNodes.filter(({ pos, zoneId }) => zoneAt(pos.x, pos.z).id !== zoneId)).toEqual([]);
  });
});

describe('zones', () => {
  it('hold their lower edges, and the nearest answers for the gaps', () => {
    expect(worldBounds).toEqual({ minX: -540, maxX: 540, minZ: -180, maxZ: 2420 });
    expect(centreZones).toHaveLength(5);
    expect(zoneAt(0, 180).id).toBe('mirefen_marsh');
    expect(zoneAt(-200, 0).id).toBe('eastbrook_vale');
    expect(zoneContaining(-200, 0)).toBeNull();
  });

  it('meet at borders with their passes', () => {
    const borders = zoneBorders(builtinWorld.zones);
    expect(borders).toContainEqual(expect.objectContaining({ kind: 'h', at: 915, sealed: true }));
    expect(borders).toContainEqual(expect.objectContaining({ kind: 'v', at: 180, lo: 180, hi: 540, passAt: 440 }));
  });

  it('are the built-in ones for a custom map that brings none', () => {
    installWorld({ ...builtinWorld, zones: [] });
    expect(zoneAt(0, 700).id).toBe('thornpeak_heights');
    expect(npcIndex({}).size).toBe(0);
  });

  it('have a passage that no land of one’s own has', () => {
    const passages = (zones: ZoneDef[]) => travelPortalsOf({ ...builtinWorld, zones }).length;
    expect([[], [...builtinWorld.zones], builtinWorld.zones.slice(1)].map(passages)).toEqual([1, 1, 0]);
  });
});

it('merges props in order, and keeps the first race course', () => {
  const withCourse = (x: number) => ({
    ...emptyTownProps(),
    graveyards: [{ x, z: 0 }],
    raceCourse: { arch: { x, z: 0, dir: 0 }, jumps: [] },
  });
  const merged = mergeTownProps([emptyTownProps(), withCourse(1), withCourse(2)]);
  expect(merged.graveyards.map(({ x }) => x)).toEqual([1, 2]);
  expect(merged.raceCourse?.arch.x).toBe(1);
});

it.each([
  ['entityId', { entityId: 2_000_000_000 }],
  ['width', { width: 2.5, name: '' }],
  ['frontStandingPoint.z', { frontStandingPoint: { x: 0, z: Number.NaN } }],
])('refuses a noticeboard for its %s', (field, change) => {
  expect(() => assertNoticeboardDefinition({ ...noticeboards[0], ...change })).toThrow(
    `Invalid canonical Eastbrook noticeboard ${field}`,
  );
});
