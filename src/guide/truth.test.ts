// What the guide says, held against the rules by which the game is played.
import { expect, it } from 'vitest';
import { kal7RankItems } from '../game/content/kal7/gear/equipment';
import { kal7EquipmentRecipe } from '../game/content/kal7/growth/recipes';
import { kal7Rules } from '../game/sim/kal7/kal7Rules';
import { registerKal7CodexRequirement } from '../game/sim/kal7/progress/codex';
import { craftKal7Equipment } from '../game/sim/kal7/progress/crafting';
import { testWorld } from '../game/sim/world/testWorld';
import { guideFacts, kal7EquipmentRanks } from './facts';

function newcomer() {
  const world = testWorld({ config: { rules: kal7Rules, playerClassKal7: 'warrior' } });
  const record = world.ctx.players.get(world.playerId) ?? expect.unreachable();
  return { world, record };
}

it.each(kal7EquipmentRanks)('a piece of the $rarity rank takes what its card says, and no less', (rank) => {
  const { catalogRank, metal, metalCount, darksteelCost, previousCatalogRank } = rank;
  const forge = (metals: number, darksteel: number) => {
    const { world, record } = newcomer();
    const [piece] = kal7RankItems(1, catalogRank);
    const [before] = previousCatalogRank ? kal7RankItems(1, previousCatalogRank) : [];
    record.kal7EquipmentInstances = before ? { [before.itemId]: { itemId: before.itemId, enhancement: 0 } } : {};
    record.kal7Materials = { [metal]: metals };
    record.kal7Currencies = { energy: 0, darksteel };
    const { ok } = craftKal7Equipment(world.ctx, world.playerId, kal7EquipmentRecipe(piece.itemId)?.recipeId ?? '');
    return [ok, record.kal7Materials[metal], record.kal7Currencies?.darksteel];
  };
  expect(forge(metalCount, darksteelCost)).toEqual([true, 0, 0]);
  expect(forge(metalCount - 1, darksteelCost)[0]).toBe(false);
  expect(forge(metalCount, darksteelCost - 1)[0]).toBe(false);
});

it('the codex opens at the level that is named', () => {
  const register = (level: number) => {
    const { world, record } = newcomer();
    world.setPlayerLevel(level);
    record.kal7Materials = { knowledgeFragment: 5 };
    return registerKal7CodexRequirement(world.ctx, world.playerId, 'field-notes', 'knowledge-fragment', 1, 0).ok;
  };
  expect([register(guideFacts.codexUnlockLevel - 1), register(guideFacts.codexUnlockLevel)]).toEqual([false, true]);
});
