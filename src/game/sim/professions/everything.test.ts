// All that a recipe or an enchant asks for can be had, and every skill can reach its cap.
import { expect, it } from 'vitest';
import { builtinWorld } from '../../content/builtinWorld';
import { itemDefs } from '../../content/items/itemDefs';
import { gatherToolOf, harvestComponents, nodeKinds, nodeYieldItem } from '../../content/items/materials';
import { catchList } from '../../content/professions/angling';
import { disenchantYield, isDisenchantable, isSalvageable, salvageYield } from '../../content/professions/breaking';
import { enchantDefs } from '../../content/professions/enchants';
import { resourceNodes } from '../../content/professions/nodes';
import type { RecipeDef } from '../../content/professions/recipe';
import { recipeForItem, recipeIndex } from '../../content/professions/recipeIndex';
import { craftTier, pairMasters, skillGain } from '../../content/professions/standing';
import { isTaught, knowsRecipe } from '../../content/professions/workshop';
import { mobTemplates } from '../../content/zones/allMobs';
import { addItem } from '../items/bags';
import { stack } from '../items/testGoods';
import { attuneProfessionPair } from './archetype';
import { landOne } from './testAngling';
import { workshop } from './testWorkshop';

/** From vendors, nodes, corpses, the water and drops; with `made`, also from crafting and breaking those. */
function obtainable(): { raw: Set<string>; made: Set<string> } {
  const { npcs, camps, zones } = builtinWorld;
  const mobs = camps.map(({ mobId }) => mobTemplates[mobId]);
  const raw = new Set([
    ...Object.values(npcs).flatMap(({ vendorItems = [] }) => vendorItems),
    ...mobs.flatMap(({ loot }) => loot.flatMap(({ itemId, questId }) => (itemId && !questId ? [itemId] : []))),
    ...mobs.flatMap(({ componentTags = [] }) =>
      componentTags.flatMap((tag) =>
        [harvestComponents[tag]?.itemId ?? [], harvestComponents[tag]?.specimenId ?? []].flat(),
      ),
    ),
    ...zones.flatMap(({ id, lakes }) => (lakes.length > 0 ? catchList(0, id).map(({ itemId }) => itemId) : [])),
  ]);
  const made = new Set<string>();
  const has = (itemId: string) => raw.has(itemId) || made.has(itemId);
  // A better tool brings up a finer grade, of which a better tool is made.
  for (let known = -1; known < raw.size + made.size; ) {
    known = raw.size + made.size;
    const items = [...raw, ...made].map((id) => itemDefs[id]);
    for (const tool of items.flatMap((item) => gatherToolOf(item) ?? []))
      for (const node of resourceNodes)
        if (nodeKinds[node.type].professionId === tool.professionId && tool.tier >= node.tier)
          raw.add(nodeYieldItem(node, tool.tier));
    for (const item of items.filter(isSalvageable)) raw.add(salvageYield(item).itemId);
    for (const item of items.filter(isDisenchantable))
      for (const { itemId } of Object.values(disenchantYield(item))) raw.add(itemId);
    for (const { reagents, resultItemId } of recipeIndex)
      if (reagents.every(({ itemId }) => has(itemId))) made.add(resultItemId);
  }
  return { raw, made };
}

it('every reagent has a source', () => {
  const { raw, made } = obtainable();
  const reagents = [...recipeIndex, ...enchantDefs.values()].flatMap((row) => row.reagents.map(({ itemId }) => itemId));
  expect([...new Set(reagents)].filter((id) => !raw.has(id) && !made.has(id))).toEqual([]);
});

it('raw goods alone make every recipe, and take eight crafts to 125', () => {
  const { raw } = obtainable();
  const { world, me, finish } = workshop();
  const { ctx, playerId: pid } = world;
  me.copper = 10_000_000;
  const crafted = new Set<string>();
  const skill = (craftId: string) => me.craftSkills.get(craftId) ?? 0;
  const learnable = (row: RecipeDef) => !isTaught(row) || craftTier(skill(row.professionId)) >= craftTier(row.skillReq);
  const supply = ({ reagents }: Pick<RecipeDef, 'reagents'>) => {
    for (const { itemId } of reagents) if (!raw.has(itemId)) make(recipeForItem(itemId) ?? expect.unreachable(itemId));
    for (const { itemId, count } of reagents) if (raw.has(itemId)) addItem(ctx, pid, itemId, count);
  };
  const make = (recipe: RecipeDef) => {
    me.inventory.length = 0;
    supply(recipe);
    if (!knowsRecipe(recipe, me.knownRecipes)) world.trainRecipe(recipe.id);
    world.craftItem(recipe.id);
    expect(finish('craftResult')).toMatchObject([{ ok: true, recipeId: recipe.id }]);
    crafted.add(recipe.id);
  };

  // Enchanting has no recipe to begin with, and is never a major: he masters it before he takes up a trade.
  const enchants = ['enchant_mainhand_str_2', 'enchant_mainhand_agi_2'];
  for (let round = 0; skill('enchanting') < 125 && round < 300; round++) {
    supply(enchantDefs.get(enchants[round % 2]) ?? expect.unreachable());
    world.enchantItem(me.equipment.mainhand ?? '', enchants[round % 2], {
      equipSlot: 'mainhand',
      confirmReplace: true,
    });
    finish('enchantResult');
  }
  for (const pairId of Object.keys(pairMasters)) {
    attuneProfessionPair(ctx, pid, pairId, 'new');
    const recipes = recipeIndex.filter(
      ({ professionId }) => pairId.includes(professionId) || professionId === 'enchanting',
    );
    const teaches = (row: RecipeDef) =>
      !row.comboRequirement &&
      learnable(row) &&
      skillGain(me.craftSkills, me.archetype, row.professionId, craftTier(row.skillReq)) > 0;
    for (let next = recipes.findLast(teaches); next; next = recipes.findLast(teaches)) make(next);
    for (const recipe of recipes) if (!crafted.has(recipe.id)) make(recipe);
  }
  expect([crafted.size, [...me.craftSkills.values()]]).toEqual([recipeIndex.length, Array(8).fill(125)]);
});

it('the best water takes fishing to 200', () => {
  const rod = 'silverstream_fishing_rod';
  const { world, me } = workshop([stack(rod)], [], {
    terrainEdits: [{ x: 0, z: 14, radius: 9, delta: -8, falloff: 'flat', mode: 'level' }],
  });
  let casts = 0;
  // Every bite comes at once and brings the first fish of the list: the waiting proves nothing.
  world.ctx.rng.next = () => 0;
  for (; casts < 3000 && me.gatheringProficiency.get('fishing') !== 200; casts++) {
    landOne(world, rod);
    me.inventory.length = 1;
  }
  expect(casts).toBe(50 + 100 + 500 + 1000);
});
