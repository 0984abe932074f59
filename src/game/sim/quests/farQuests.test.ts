// What the far zones' quests ask for, where it stands in the built-in world.
import { expect, it } from 'vitest';
import { builtinWorld } from '../../content/builtinWorld';
import { DEFAULT_SEED } from '../../content/shared/constants';
import { angleToward, distXZ, type Point } from '../../content/shared/geometry';
import { questDefs } from '../../content/zones/allQuests';
import { escortDefs } from '../../content/zones/allZones';
import { handleDeath } from '../combat/handleDeath';
import { addItem } from '../items/bags';
import { isSwimming } from '../movement/swimming';
import { eventsOf, hold, run, teleport } from '../world/testWorld';
import { World } from '../world/world';
import { acceptQuestForPlayer, turnInQuestForPlayer } from './log';
import { hasUsedObject, needsQuestDrop } from './objectives';

const newWorld = () =>
  new World({ seed: DEFAULT_SEED, playerClass: 'warrior', world: builtinWorld, idleMobTickRadius: 60 });

/** With the camps cleared away. */
function onQuest(questId: string, at: Point): World {
  const world = newWorld();
  const { ctx } = world;
  for (const { id, kind, escortId } of [...world.entities.values()])
    if (kind === 'mob' && !escortId) ctx.dropEntity(id);
  acceptQuestForPlayer(ctx, ctx.players.get(world.playerId) ?? expect.unreachable(), questDefs[questId]);
  teleport(world, world.player, at);
  return world;
}

const objects = (world: World, itemId: string) =>
  [...world.entities.values()].filter(({ objectItemId }) => objectItemId === itemId);

it('each bell counts once, also after a night away, and hangs there for the next player', () => {
  const ring = (world: World, index: number) => {
    const bell = objects(world, 'gullhaven_watchbell')[index];
    teleport(world, world.player, bell.pos);
    world.pickUpObject(bell.id);
    expect([bell.lootable, world.inventory.some(({ itemId }) => itemId === bell.objectItemId)]).toEqual([true, false]);
    return eventsOf(world.tick(), 'error')[0]?.text ?? world.questLog.get('q_fs_the_three_bells')?.counts[0];
  };
  const evening = onQuest('q_fs_the_three_bells', builtinWorld.playerStart);
  expect(ring(evening, 0)).toBe(1);
  // Everybody sees it for a while, he himself for good.
  const looks = () =>
    objects(evening, 'gullhaven_watchbell').map((bell) => [bell.used === true, hasUsedObject(evening, bell)]);
  const others = Array(2).fill([false, false]);
  expect(looks()).toEqual([[true, true], ...others]);
  run(evening, 31);
  expect(looks()).toEqual([[false, true], ...others]);

  const morning = newWorld();
  expect(ring(morning, 0)).toBe("The watchbell answers only the bellkeeper's errand.");
  morning.loadCharacter(morning.playerId, JSON.parse(JSON.stringify(evening.saveCharacter(evening.playerId))));
  expect([0, 1, 2, 1].map((index) => ring(morning, index))).toEqual([
    'You have already done this one.',
    2,
    3,
    'Every coastal watchbell has been rung.',
  ]);
  const record = morning.ctx.players.get(morning.playerId) ?? expect.unreachable();
  expect(turnInQuestForPlayer(morning.ctx, record, questDefs.q_fs_the_three_bells)).toBe(true);
  morning.tick();
  expect(ring(morning, 1)).toBe("The watchbell answers only the bellkeeper's errand.");
});

it('the Waking Warden leaves his seal once, to whom he was hunted for', () => {
  const world = newWorld();
  const record = world.ctx.players.get(world.playerId) ?? expect.unreachable();
  const seal = { questId: 'q_waking_warden', itemId: 'wardens_seal' };
  expect(needsQuestDrop(record, seal)).toBe(false);
  acceptQuestForPlayer(world.ctx, record, questDefs.q_waking_warden);
  expect(needsQuestDrop(record, seal)).toBe(true);
  addItem(world.ctx, world.playerId, seal.itemId);
  expect(needsQuestDrop(record, seal)).toBe(false);
});

it('a swimmer raises the sunken toll-chest from the surface', () => {
  const world = onQuest('q_wf_toll_and_tangle', { x: -345, z: 360 });
  const { player } = world;
  const [chest] = objects(world, 'bridgemere_toll_chest');
  hold(world, { forward: true }, angleToward(player.pos, chest.pos));
  run(world, 10, () => distXZ(player.pos, chest.pos) < 1);
  world.interact();
  expect(isSwimming(DEFAULT_SEED, player)).toBe(true);
  expect(world.questLog.get('q_wf_toll_and_tangle')?.counts).toEqual([0, 1]);
});

it.each(Object.values(escortDefs))('$npcMobId gets round all that stands in the way home', (def) => {
  const world = onQuest(def.questId, def.start);
  const { ctx, player } = world;
  const npc = [...world.entities.values()].find(({ escortId }) => escortId === def.id) ?? expect.unreachable();
  const unvisited = new Set(def.waypoints);
  world.interact();
  run(world, 60, () => {
    for (const id of ctx.escortRuns.get(def.id)?.run?.ambushIds ?? []) {
      const ambusher = world.entities.get(id);
      if (ambusher && !ambusher.dead) handleDeath(ctx, ambusher, player);
    }
    for (const waypoint of unvisited) if (distXZ(npc.pos, waypoint) <= 2.5) unvisited.delete(waypoint);
    teleport(world, player, npc.pos);
    return world.questState(def.questId) === 'ready';
  });
  expect([world.questState(def.questId), ...unvisited]).toEqual(['ready']);
});
