/*
 * Checks the recipe and enchant tables against items, vendors and quests, and the rules of
 * standing, masterwork and enchanting against worked cases. The table checks mostly collect the
 * offending ids and expect an empty list, so a failure names what is wrong. The money check goes
 * further and computes the least cost of every item it can reach, through `reagentNeeds`,
 * `craftFee` and the yields of breaking. The rule checks feed small standings and skill maps,
 * built by the helpers at the top, to the real functions.
 */
import { expect, it } from 'vitest';
import type { ItemDef } from '../items/item';
import { itemDefs } from '../items/itemDefs';
import { harvestComponents } from '../items/materials';
import { questDefs } from '../zones/allQuests';
import { npcDefs } from '../zones/allZones';
import { disenchantYield, isDisenchantable, isSalvageable, salvageYield } from './breaking';
import { enchantDefs, replaceEnchantment } from './enchants';
import { masterworkChance, masterworkStats } from './masterwork';
import { reagentNeeds } from './reagents';
import type { RecipeDef } from './recipe';
import { recipeById, recipeForItem, recipeIndex } from './recipeIndex';
import { checkAttunement, pairMasters, professionPairTrend, skillGain } from './standing';
import { craftFee } from './workshop';

const SMITH = { activeArchetype: 'weaponcrafting', pairedMajor: 'armorcrafting', hobbyCraft: 'tailoring' };
/**
 * With no majors `craftRole` answers 'unattuned' for every craft, which holds work to tier 2.
 */
const NOBODY = { activeArchetype: null, pairedMajor: null, hobbyCraft: null };
const skillsOf = (skills: Record<string, number>) => new Map(Object.entries(skills));
/**
 * The cast only quiets the type: an item without a recipe still comes out undefined at run time.
 */
const recipeOf = (itemId: string) => recipeForItem(itemId) as RecipeDef;

it('holds 79 recipes and 45 enchants of known items, and has a use for all that is harvested', () => {
  const counted: Record<string, number> = {};
  for (const { professionId } of recipeIndex) counted[professionId] = (counted[professionId] ?? 0) + 1;
  // biome-ignore format: a list
  expect(counted).toEqual({ armorcrafting: 13, tailoring: 12, leatherworking: 12, weaponcrafting: 11, alchemy: 11,
    cooking: 10, engineering: 8, enchanting: 2 });
  // The crafts above add up to 79, so 79 distinct products also means that no two recipes make the
  // same item.
  expect([new Set(recipeIndex.map((row) => row.resultItemId)).size, enchantDefs.size]).toEqual([79, 45]);
  expect([recipeOf('boundstone_helm').id, recipeById('recipe_boundstone_helm')]).toEqual([
    'recipe_ironbound_warplate_helm',
    undefined,
  ]);

  // Enchants count as a use too; some harvested goods may go into nothing else.
  const used = new Set(
    [...recipeIndex, ...enchantDefs.values()].flatMap(({ reagents }) => reagents.map((each) => each.itemId)),
  );
  expect([...used, ...recipeIndex.map((row) => row.resultItemId)].filter((id) => !itemDefs[id])).toEqual([]);
  // A component without a specimen repeats its plain id here, which does no harm to the filter
  // below.
  const harvested = Object.values(harvestComponents).flatMap(({ itemId, specimenId }) => [
    itemId,
    specimenId ?? itemId,
  ]);
  const wanted = [...harvested, ...Object.keys(itemDefs).filter((id) => /^(resonant|raw)_/.test(id))];
  // Poor goods may go unused. An id that has no item definition throws here instead of being
  // listed.
  expect(wanted.filter((id) => itemDefs[id].quality !== 'poor' && !used.has(id))).toEqual([]);
});

it('sells no product for what its reagents are worth', () => {
  const worth = (itemId: string) => itemDefs[itemId].buyValue ?? itemDefs[itemId].sellValue;
  // Counts are taken undiscounted, and a tie is already too dear: a product selling for 20 fails
  // against reagents worth 20.
  const tooDear = recipeIndex.filter(
    ({ resultItemId, resultCount, reagents }) =>
      resultCount * itemDefs[resultItemId].sellValue >=
      reagents.reduce((sum, { itemId, count }) => sum + count * worth(itemId), 0),
  );
  expect(tooDear.map(({ id }) => id)).toEqual([]);
});

it('lets no round of buying, making, breaking and selling end with more coin, at the best of luck and skill', () => {
  // Each way of breaking is a list of yields, and a way that the item doesn't allow drops out as
  // false.
  const breakings = (item: ItemDef) =>
    [
      isSalvageable(item) && [salvageYield(item)],
      isDisenchantable(item) && Object.values(disenchantYield(item)),
    ].filter((way) => !!way);
  // The yields of one way are added up, but the ways compete with each other and with a plain
  // sale, as an item can be used up just once.
  const fetches = (item: ItemDef) =>
    Math.max(
      item.sellValue,
      ...breakings(item).map((way) =>
        way.reduce((sum, { itemId, most }) => sum + most * itemDefs[itemId].sellValue, 0),
      ),
    );
  // The least that one unit can be had for. Each pass builds on the last; the longest chain is shorter than five.
  const cost = new Map<string, number>();
  // Prices can only fall: offers of 12, 9 and 10 leave 9.
  const offer = (itemId: string, copper: number) => cost.set(itemId, Math.min(copper, cost.get(itemId) ?? Infinity));
  for (const id of Object.values(npcDefs).flatMap((npc) => npc.vendorItems ?? []))
    offer(id, itemDefs[id].buyValue ?? Infinity);
  // Repeated because a recipe may come before the one that makes its reagent; its price then
  // settles in a later pass.
  for (let pass = 0; pass < 5; pass++) {
    for (const recipe of recipeIndex) {
      // Every reagent is signed by the crafter herself, to get the extra unit off. With a discount
      // of a fifth, a need of 6 drops by 2 to 4, and then to 3.
      const signed = recipe.reagents.map(({ itemId }) => ({ itemId, count: 1, instance: { signer: 'Ann' } }));
      const needs = reagentNeeds(recipe, signed, {
        name: 'Ann',
        craftSkills: skillsOf({ [recipe.professionId]: 125 }),
      });
      // A reagent without a known price makes the whole craft cost Infinity, so it can't lower
      // anything. Needs stay at 1 or more, which rules out 0 times Infinity, a NaN.
      const copper = needs.reduce(
        (sum, { itemId, count }) => sum + count * (cost.get(itemId) ?? Infinity),
        craftFee(recipe),
      );
      offer(recipe.resultItemId, copper / recipe.resultCount);
    }
    // Loops over a copy, because `offer` may add entries, and a Map being iterated would visit
    // those too.
    for (const [id, copper] of [...cost])
      for (const { itemId, most } of breakings(itemDefs[id]).flat()) offer(itemId, copper / most);
  }
  // Breaking even is allowed here; only a gain is listed.
  expect([...cost].filter(([id, copper]) => fetches(itemDefs[id]) > copper)).toEqual([]);
});

it('names the givers of the quests as the masters of the pairs', () => {
  // The double brackets survive the one level that `flatMap` removes, leaving pairs for
  // `Object.fromEntries`. If several quests attune the same pair, the last giver stands.
  const givers = Object.values(questDefs).flatMap(({ completionEffect: effect, giverNpcId }) =>
    effect?.type === 'attunePair' ? [[effect.pairId, giverNpcId]] : [],
  );
  expect(Object.fromEntries(givers)).toEqual(pairMasters);
});

// The columns are standing, craft, skill, tier of the work and points gained. Skill 124 is tier 4,
// two above work of tier 2, hence 0.25; dormant skill 75 is three above tier 0, past the end of
// the gain table, hence 0.
it.each([
  ['a major, far above him', SMITH, 'weaponcrafting', 0, 6, 1],
  ['a major, one tier below', SMITH, 'weaponcrafting', 75, 2, 0.5],
  ['a major, two below', SMITH, 'weaponcrafting', 124, 2, 0.25],
  ['a major at its cap', SMITH, 'weaponcrafting', 125, 6, 0],
  ['the hobby, rare', SMITH, 'tailoring', 50, 2, 1],
  ['the hobby, beyond rare', SMITH, 'tailoring', 75, 3, 0],
  ['a dormant craft, common', SMITH, 'cooking', 74, 0, 0.25],
  ['a dormant craft, grey', SMITH, 'cooking', 75, 0, 0],
  ['a dormant craft, beyond common', SMITH, 'cooking', 25, 1, 0],
  ['nobody, beyond rare', NOBODY, 'engineering', 0, 3, 0],
])('teaches by tier and standing: %s', (_, standing, craftId, skill, tier, gain) => {
  expect(skillGain(skillsOf({ [craftId]: skill }), standing, craftId, tier)).toBe(gain);
});

it('asks a pair recipe for the pair, and for its tier in both crafts', () => {
  const { comboRequirement } = recipeOf('boundstone_helm');
  // Armorcrafting at 20 is tier 0 and falls short, while weaponcrafting at 25 just reaches tier 1.
  const skills = skillsOf({ weaponcrafting: 25, armorcrafting: 20 });
  const cook = { activeArchetype: 'alchemy', pairedMajor: 'cooking', hobbyCraft: null };
  expect([NOBODY, cook, SMITH].map((standing) => checkAttunement(comboRequirement, skills, standing))).toMatchObject([
    { reason: 'not_attuned' },
    { reason: 'wrong_pair' },
    { reason: 'tier_unmet', unmetCrafts: ['armorcrafting'] },
  ]);
  // Two pairs tie at 50: 50 + 0 for leatherworking and tailoring, 20 + 30 for the smiths. The more
  // even one wins, and 50 is exactly enough to count as crossed.
  const trend = professionPairTrend({
    craftSkills: skillsOf({ leatherworking: 50, weaponcrafting: 20, armorcrafting: 30 }),
  });
  expect(trend).toMatchObject({ pairId: 'weaponcrafting+armorcrafting', crossed: true });
});

it('makes masterworks of pieces with stats, as far as the standing allows, and at a chance of at most 15 %', () => {
  // The warblade comes twice with the same recipe, so standing alone makes the difference between
  // stats and null.
  const cases = [
    ['ironedge_longsword', NOBODY],
    ['thorium_warblade', SMITH],
    ['thorium_warblade', NOBODY],
    ['marshstalker_jerkin', SMITH],
    ['copper_bearded_axe', SMITH],
  ] as const;
  expect(cases.map(([itemId, standing]) => masterworkStats(recipeOf(itemId), standing))).toEqual([
    { str: 1, sta: 1 },
    { str: 2, sta: 1 },
    null,
    null,
    null,
  ]);
  const draw = (itemId: string, signer?: string) => ({ stack: { itemId, count: 1, instance: { signer } }, count: 1 });
  // Rounded to whole percent, so that floating point fractions can be compared exactly.
  const chance = (skill: number, ...used: ReturnType<typeof draw>[]) =>
    Math.round(100 * masterworkChance(recipeOf('ironedge_longsword'), skillsOf({ weaponcrafting: skill }), used));
  expect([
    chance(0),
    chance(50, draw('fine_iron_ore')),
    chance(75, draw('iron_ore', 'Ann')),
    chance(125, draw('pristine_hide', 'Ann')),
  ]).toEqual([2, 5, 12, 15]);
});

it('replaces an enchantment and leaves the masterwork', () => {
  // `expect.unreachable` throws, so a misspelled enchant id fails at once and the result needs no
  // cast.
  const enchant = (id: string) => enchantDefs.get(id) ?? expect.unreachable();
  const first = replaceEnchantment(
    { rolled: { masterwork: true, stats: { str: 2 } } },
    enchant('enchant_mainhand_str_2'),
  );
  // Works on the result of the first. Strength went from 2 to 8, so those 6 points must come off
  // again while the masterwork's own 2 stay; otherwise it would end at 8 beside the new agility.
  const second = replaceEnchantment(first, enchant('enchant_mainhand_agi_0'));
  expect([first.rolled?.stats, second.rolled]).toEqual([{ str: 8 }, { masterwork: true, stats: { str: 2, agi: 2 } }]);
});
