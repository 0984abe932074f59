// All that can be done beside the story. Each map begins with a hero who has come as far as its last main quest.
import { expect, it } from 'vitest';
import { kal7ArcMaps } from '../../../src/game/content/kal7/arc/arcMaps';
import { kal7ArcQuests, kal7MainQuests } from '../../../src/game/content/kal7/arc/arcQuests';
import { profileWorldContent } from '../../../src/game/content/kal7/arc/campaignWorld';
import { kal7Chapters } from '../../../src/game/content/kal7/arc/quests/chapters';
import { KAL7_GEAR_RANKS, kal7RankItems, kal7RankRequiredLevel } from '../../../src/game/content/kal7/gear/equipment';
import { DEFAULT_SEED } from '../../../src/game/content/shared/constants';
import { kal7Rules } from '../../../src/game/sim/kal7/kal7Rules';
import { run, teleport } from '../../../src/game/sim/world/testWorld';
import { World } from '../../../src/game/sim/world/world';
import { Campaigner } from './campaigner';

const DAY = 24 * 3600 * 1000;
const MOST_DAYS = 30;
const ENHANCEMENT = 5;
const WARRIOR = 1;

it.each(kal7ArcMaps)('every errand and every order of $mapId can be finished', ({ mapId, sequence, levelMax }) => {
  let now = Date.UTC(2030, 0, 1, 12);
  const world = new World({
    seed: DEFAULT_SEED,
    playerClass: 'warrior',
    playerName: 'Story',
    playerClassKal7: 'warrior',
    world: profileWorldContent(),
    rules: kal7Rules,
    lockoutNowMs: () => now,
  });
  const hero = new Campaigner('warrior', world);
  const { record } = hero;
  const told = kal7MainQuests.slice(0, 6 * sequence);
  record.kal7ArcQuests = Object.fromEntries(
    told.map(({ questId, stages: { length } }) => [
      questId,
      { questId, state: 'done', stageIndex: length, stageProgress: 0 },
    ]),
  );
  const rank = KAL7_GEAR_RANKS.findLast((each) => kal7RankRequiredLevel(each) <= levelMax) ?? 1;
  const gear = kal7RankItems(WARRIOR, rank).map(({ itemId }) => [itemId, { itemId, enhancement: ENHANCEMENT }]);
  record.kal7EquipmentInstances = Object.fromEntries(gear);
  // Two for each main quest.
  const goods = kal7Chapters.find((chapter) => chapter.mapId === mapId)?.goods.key ?? '';
  record.kal7ArcRewards = { items: { [goods]: 12 } };
  world.setPlayerLevel(levelMax);
  const board = world.ctx.worldContent.services.noticeboards.find(({ id }) => id.includes(mapId));
  if (!board) throw new Error(`${mapId} has no board`);
  const goToBoard = () => teleport(world, world.player, board.frontStandingPoint);

  goToBoard();
  run(world, 1);
  const { size } = world.entities;
  const quests = kal7ArcQuests.filter((quest) => quest.mapId === mapId);
  for (const { questId } of quests.filter(({ group }) => group === 'side')) hero.playErrand(questId);

  const [orders] = quests.filter(({ group }) => group === 'repeatable');
  const played = new Set<number>();
  for (let day = 0; played.size < orders.stages.length && day < MOST_DAYS; day++) {
    goToBoard();
    now += DAY;
    run(world, 2);
    hero.useBoard();
    for (const index of record.kal7ArcQuests?.[orders.questId]?.selectedStageIndexes ?? []) played.add(index);
    hero.playErrand(orders.questId);
  }
  expect(played.size).toBe(orders.stages.length);
  run(world, 1);
  expect(world.entities.size).toBe(size);
  expect(world.ctx.kal7RuntimeMobTemplates.size).toBe(0);
});
