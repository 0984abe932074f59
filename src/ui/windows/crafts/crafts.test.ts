// @vitest-environment happy-dom
import { expect, it } from 'vitest';
import { enchantDefs } from '../../../game/content/professions/enchants';
import { resourceNodesById } from '../../../game/content/professions/nodes';
import { recipeIndex } from '../../../game/content/professions/recipeIndex';
import { stack } from '../../../game/sim/items/testGoods';
import { workshop } from '../../../game/sim/professions/testWorkshop';
import { gatherToolPrompt } from '../../tooltips/charmPrompt';
import { asksBeforeBreaking, itemWorkActions } from '../bags/itemMenu';
import { craftingWindowModel } from './crafting/craftingModel';
import { enchantTargets, enchantUsesGrouped } from './enchanting/enchantingModel';
import { professionIdentityState } from './identityState';
import { nextProfessionUnlock, professionRingLayout, professionsViewModel } from './professions/professionsModel';
import { PendingLearnTracker, stationCraftRows } from './stations/trainerModel';

const SMITH = { activeArchetype: 'weaponcrafting', pairedMajor: 'armorcrafting', hobbyCraft: 'tailoring' };

it('promises of every recipe what the world then takes and teaches', () => {
  const gains = { full: 1, reduced: 0.5, minimal: 0.25, none: 0 };
  const { world, me, finish } = workshop();
  Object.assign(me.archetype, SMITH);
  me.knownRecipes = new Set(recipeIndex.map(({ id }) => id));
  const seen = new Set<string>();
  for (const [index, recipe] of recipeIndex.entries()) {
    const { professionId, reagents } = recipe;
    const skill = (index * 13) % 120;
    me.craftSkills.set(professionId, skill);
    me.inventory = reagents.map(({ itemId, count }) =>
      stack(itemId, count, index % 2 ? { signer: me.name } : undefined),
    );
    const { inventory, craftSkills, craftingIdentity: identity, stationPlacements } = world;
    const stations = new Set(stationPlacements.map(({ type }) => type));
    const [row] = craftingWindowModel([recipe], { name: me.name, inventory, craftSkills, identity, stations });
    expect(world.craftItem(recipe.id), recipe.id).toBe(row.craftable);
    finish('craftResult');
    if (!row.craftable) continue;
    const left = reagents.map(({ itemId }) => me.inventory.find((each) => each.itemId === itemId)?.count ?? 0);
    expect([left, me.craftSkills.get(professionId)]).toEqual([
      row.reagents.map(({ have, required }) => have - required),
      skill + gains[row.difficulty],
    ]);
    seen.add(row.difficulty);
  }
  expect(seen.size).toBe(4);
});

it('shows a beginner one step, and everybody else his standing', () => {
  const { world, me } = workshop();
  const next = () => professionsViewModel(world, new Set()).simplified;
  expect(next()).toEqual({ raise: null });
  me.craftSkills.set('cooking', 20.5);
  expect(next()?.raise).toMatchObject({ identity: { craftId: 'cooking' }, nextUnlock: { pointsRemaining: 5 } });
  me.craftSkills.set('alchemy', 25);
  Object.assign(me.archetype, SMITH);
  expect([next(), professionIdentityState(world.craftingIdentity).nudges]).toEqual([
    null,
    [
      { type: 'dormantKnowledge', craftId: 'alchemy' },
      { type: 'nearTier', craftId: 'cooking', points: 5 },
    ],
  ]);
  expect([49, 74.2, 75, 125].map((skill) => Object.values(nextProfessionUnlock('cooking', skill)).join())).toEqual([
    'tier,1',
    'specialized,1',
    'tier,25',
    'mastered,0',
  ]);
  const { pairArc, hobbyChord } = professionRingLayout(['engineering', 'armorcrafting'], 'tailoring');
  expect([...(pairArc ?? []), ...(hobbyChord ?? [])].map(({ craftId }) => craftId)).toEqual([
    'armorcrafting',
    'engineering',
    'tailoring',
    'armorcrafting',
  ]);
});

it('holds a lesson pending until its answer or for five seconds, and counts its fee as spent', () => {
  const { world } = workshop();
  const learns = new PendingLearnTracker();
  const [maul, sword] = ['recipe_ironshod_maul', 'recipe_ironedge_longsword'];
  const rows = (now: number) =>
    stationCraftRows('forgemistress_darva', {
      stations: world.stationPlacements,
      knownRecipes: [],
      craftSkills: new Map([['weaponcrafting', 25]]),
      copper: 700,
      pendingRecipes: learns.pendingIds(now),
      confirmedRecipes: learns.confirmedIds([]),
    })
      .filter(({ recipe }) => [maul, sword].includes(recipe.id))
      .map(({ state, pending, affordable }) => `${pending ? 'pending' : state} ${affordable}`);
  expect([learns.begin(sword, 0), learns.begin(sword, 1)]).toEqual([true, false]);
  expect([rows(4999), rows(5000)]).toEqual([
    ['pending true', 'teachable false'],
    ['teachable true', 'teachable true'],
  ]);
  learns.resolve(sword, true);
  expect(rows(5001)).toEqual(['known true', 'teachable false']);
});

it('lists an enchant’s targets apart by what they would lose, and offers breaking only where it can be done', () => {
  const enchant = (id: string) => enchantDefs.get(id) ?? expect.unreachable();
  const [boar, hare] = [enchant('enchant_mainhand_str_0'), enchant('enchant_mainhand_agi_0')];
  const bags = [
    stack('keen_dirk'),
    stack('keen_dirk', 1, { enchant: boar.id }),
    stack('keen_dirk'),
    stack('arcane_dust', 2),
  ];
  expect(enchantTargets(bags, hare)).toMatchObject([
    { count: 2, mixedHolding: true },
    { count: 1, replace: boar, mixedHolding: true },
  ]);
  expect(enchantTargets(bags, boar)).toEqual([{ itemId: 'keen_dirk', count: 2 }]);
  expect(enchantUsesGrouped(bags, 'arcane_dust').map(({ rows }) => [rows.length, rows[0].affordable])).toEqual([
    [15, false],
    [15, false],
  ]);
  const others = [stack('keen_dirk', 1, { locked: true }), stack('baked_bread')];
  expect([bags[0], bags[3], ...others].map(itemWorkActions)).toEqual([['disenchant', 'salvage'], ['enchant'], [], []]);
  expect([bags[0], bags[1], stack('thorium_warblade')].map(asksBeforeBreaking)).toEqual([false, true, true]);
});

it.each([
  ['gatherers_cache', 'prompt', 'iron_mining_pick', 20, true],
  ['artisans_eye', 'prompt', 'copper_mining_pick', 20, true],
  ['artisans_eye', 'prompt', 'iron_mining_pick', 20, false],
  ['gatherers_cache', 'prompt', 'iron_mining_pick', 0, false],
  ['gatherers_cache', 'always', 'iron_mining_pick', 20, false],
] as const)('%s on %s with a %s and %i charges asks: %s', (effectId, confirmMode, pick, durability, asks) => {
  const { world, me } = workshop([stack(pick)]);
  me.gatheringProficiency.set('mining', 25);
  me.toolEffectSlots.set('mining', { effectId, confirmMode, durability, maxDurability: 20 });
  expect(gatherToolPrompt(world, resourceNodesById.get('ore_eastbrook_1') ?? expect.unreachable()) !== null).toBe(asks);
});
