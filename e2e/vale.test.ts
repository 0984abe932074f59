import { afterAll, afterEach, beforeAll, expect, test } from 'vitest';
import { resourceNodes } from '../src/game/content/professions/nodes';
import { eastbrookGroundObjects } from '../src/game/content/zones/eastbrook/objects';
import { eastbrookQuests } from '../src/game/content/zones/eastbrook/quests';
import { ScriptedPlayer } from './player';

let player: ScriptedPlayer;

beforeAll(async () => {
  player = await (await ScriptedPlayer.visit()).enter();
  // Not a thing a player can do: these stories are about what lies in the camps, not about who guards it.
  await player.page.evaluate(() => {
    const { ctx, entities } = window.__game.world;
    for (const entity of [...entities.values()]) if (entity.kind === 'mob') ctx.dropEntity(entity.id);
  });
});
afterEach(() => expect(player.faults).toEqual([]));
afterAll(() => player.leave());

/** Stands so near that the thing is in reach, and beside it, so that his own back doesn't cover it. */
const standBy = ({ x, z }: { x: number; z: number }) => player.placeAt({ x: x + 1.6, z: z - 2.4 });

test.each(eastbrookGroundObjects)('$name can be seen, pointed at and picked up', async ({ itemId, positions }) => {
  const quest = Object.values(eastbrookQuests).find(({ objectives }) =>
    objectives.some((objective) => objective.itemId === itemId),
  );
  await standBy(positions[0]);
  const id = await player.page.evaluate(
    (wanted) => {
      const { world } = window.__game;
      world.record.questLog.set(wanted.questId, { questId: wanted.questId, counts: [0], state: 'active' });
      return [...world.entities.values()].find((entity) => entity.objectItemId === wanted.itemId)?.id ?? -1;
    },
    { itemId, questId: quest?.id ?? '' },
  );
  await player.until((shown) => window.__game.renderer.views.get(shown)?.group.visible, id);
  await player.click(id, 'right');
  await player.until((wanted) => window.__game.world.inventory.some((stack) => stack.itemId === wanted), itemId);
});

test.each([
  ['ore', 'copper_mining_pick'],
  ['wood', 'handaxe'],
  ['herb', 'gathering_sickle'],
])('%s can be pointed at and gathered', async (type, tool) => {
  const [{ id, pos }] = resourceNodes.filter((node) => node.type === type);
  await standBy(pos);
  const { x, y } = await player.page.evaluate(
    (node) => {
      const { world, renderer } = window.__game;
      world.record.inventory.push({ itemId: node.tool, count: 1 });
      return renderer.worldToScreen(node.x, world.ctx.groundPos(node.x, node.z).y + 0.45, node.z);
    },
    { ...pos, tool },
  );
  await player.page.mouse.click(x, y, { button: 'right' });
  await player.until((nodeId) => !window.__game.world.nodeHarvestableByMe(nodeId), id);
});
