import { describe, expect, it } from 'vitest';
import { stack } from '../items/testGoods';
import { eventsOf, hold, run, teleport } from '../world/testWorld';
import { attuneProfessionPair, parseArchetypeState } from './archetype';
import { workshop } from './testWorkshop';

const VEST = 'recipe_eastbrook_chain_vest';
const SWORD = 'recipe_ironedge_longsword';
const JERKY = 'recipe_tough_jerky';
const MINE = { signer: 'Tester' };
const swordGoods = () => [stack('iron_ore', 5), stack('rough_hide'), stack('smithing_flux', 2)];

describe('crafting', () => {
  it('takes plain stacks, then signed ones, then the fine grade, never a locked one, and what fee he can pay', () => {
    const bags = [
      stack('fine_copper_ore', 3),
      stack('copper_ore', 1),
      stack('copper_ore', 1, MINE),
      stack('copper_ore', 9, { locked: true }),
      stack('smithing_flux', 9),
    ];
    const { world, me, finish, carried } = workshop(bags);
    me.copper = 3;
    world.craftItem(VEST);
    expect(finish('craftResult')).toMatchObject([{ ok: true, itemId: 'eastbrook_chain_vest' }]);
    // His own signed ore has saved one of the four.
    expect(carried()).toEqual(['fine_copper_ore x2', 'copper_ore x9', 'eastbrook_chain_vest x1']);
    expect([me.copper, me.craftSkills.get('armorcrafting'), me.inventory[2].craftedRecipeId]).toEqual([0, 1, VEST]);
  });

  it('runs a batch as casts that are each checked anew, and that walking ends without a result', () => {
    const { world, me, finish } = workshop([stack('spider_leg', 12)]);
    world.craftItem(JERKY, false, 5);
    run(world, 2.5);
    world.discardItem('spider_leg', 9);
    expect(finish('craftResult').map(({ ok, reason }) => reason ?? ok)).toEqual([true, true, 'insufficient_materials']);

    me.inventory.push(stack('spider_leg', 3));
    world.craftItem(JERKY, false, 99);
    expect(world.player.craftCastBatchTotal).toBe(3);
    hold(world, { forward: true });
    expect([finish('craftResult'), world.player.craftCastRecipeId]).toEqual([[], '']);
  });

  it('refuses for each reason, and changes nothing', () => {
    const { world, me, finish, fillBags } = workshop([...swordGoods(), stack('spider_leg', 2)]);
    const refusal = (recipeId: string) => {
      const before = JSON.stringify([me.inventory, me.copper]);
      world.craftItem(recipeId);
      const [{ reason }] = finish('craftResult');
      expect(JSON.stringify([me.inventory, me.copper])).toBe(before);
      return reason;
    };
    const reasons = ['recipe_nothing', 'recipe_ironbound_warplate_helm', SWORD, VEST].map(refusal);
    me.knownRecipes.add(SWORD);
    world.setItemLocked('iron_ore', true);
    fillBags();
    reasons.push(refusal(SWORD), refusal(JERKY));
    teleport(world, world.player, { x: 20.1, z: 0 });
    // biome-ignore format: a list
    expect([...reasons, refusal(SWORD)]).toEqual(['unknown_recipe', 'combo_requirement_unmet', 'recipe_not_learned',
      'insufficient_materials', 'locked', 'no_bag_space', 'station_required']);
  });

  it('signs a masterwork, which is worn with its stats and keeps its recipe through wearing and saving', () => {
    const { world, me, finish } = workshop(swordGoods());
    me.knownRecipes.add(SWORD);
    world.ctx.rng.next = () => 0;
    world.craftItem(SWORD, true);
    expect(finish('masterwork')).toMatchObject([{ itemId: 'ironedge_longsword', crafter: world.playerId }]);
    const instance = { ...MINE, bindOnTrade: true, rolled: { masterwork: true, stats: { str: 1, sta: 1 } } };
    const strength = world.player.stats.str;
    world.equipItemToSlot('ironedge_longsword', 'mainhand');
    expect(world.player.stats.str).toBe(strength + 5);

    const next = workshop();
    next.world.loadCharacter(next.world.playerId, JSON.parse(JSON.stringify(world.saveCharacter(world.playerId))));
    next.world.unequipItem('mainhand');
    expect(next.me.inventory.at(-1)).toEqual({ ...stack('ironedge_longsword', 1, instance), craftedRecipeId: SWORD });
  });

  it('limits the pace by commands, and gives each hint once', () => {
    const { world, me, errors } = workshop([stack('spider_leg', 20), stack('spider_leg', 20)]);
    me.craftSkills.set('cooking', 20).set('alchemy', 24);
    const told: string[] = [];
    for (let commands = 0; commands < 10; commands++) {
      world.craftItem(JERKY, false, 2);
      told.push(...run(world, 4.1).flatMap(({ type }) => (type.startsWith('prof') ? type : [])));
    }
    expect([world.craftItem(JERKY), errors(), told]).toEqual([
      false,
      ['You are working too fast. Catch your breath.'],
      ['profTierTutorial', 'profTrendNudge'],
    ]);
    run(world, 20);
    expect(world.craftItem(JERKY)).toBe(true);
  });

  it('is taught at the station, from the tier, for the fee', () => {
    const { world, me, finish } = workshop();
    const lesson = (recipeId = SWORD) => {
      world.trainRecipe(recipeId);
      return finish('trainResult')[0].reason ?? me.copper;
    };
    const answers = [lesson(VEST), lesson()];
    me.craftSkills.set('weaponcrafting', 25);
    answers.push(lesson());
    me.copper = 501;
    answers.push(lesson(), lesson());
    me.mobileStation = { craftId: 'weaponcrafting', expiresAt: Infinity };
    teleport(world, world.player, { x: 30, z: 0 });
    // biome-ignore format: a list
    expect([...answers, lesson('recipe_copper_bearded_axe')]).toEqual(['train_not_taught_here', 'train_tier_unmet',
      'train_cannot_afford', 1, 'train_already_known', 'train_out_of_range']);
  });
});

describe('a trade', () => {
  it('is taken, left and returned to by quests, one at a time, and each return costs more', () => {
    const { world, me } = workshop([], ['forgemistress_darva', 'weaver_ottilie', 'smith_haldren']);
    const take = (questId: string, choice: string) => {
      expect([world.acceptQuest(questId), world.acceptQuest(questId, choice)]).toEqual([false, true]);
      expect(world.questState('q_prof_attune_apothecary')).toBe('unavailable');
      const entry = me.questLog.get(questId) ?? expect.unreachable();
      Object.assign(entry, { state: 'ready', counts: entry.resolvedCounts ?? [4] });
      expect(world.turnInQuest(questId)).toBe(true);
      return entry.resolvedCounts?.[0];
    };
    const [smith, outfitter] = ['weaponcrafting+armorcrafting', 'leatherworking+tailoring'];
    me.craftSkills.set('tailoring', 3);
    me.questsDone.add('q_prof_intro');
    take('q_prof_attune_smith', smith);
    expect([eventsOf(world.tick(), 'attuned').length, world.hobbyCraft]).toEqual([1, 'tailoring']);
    take('q_prof_attune_outfitter', outfitter);
    expect([
      take('q_prof_amends_smith', smith),
      take('q_prof_amends_outfitter', outfitter),
      take('q_prof_amends_smith', smith),
    ]).toEqual([5, 8, 11]);
    take('q_prof_hobby_switch', 'leatherworking');
    expect(world.craftingIdentity).toMatchObject({
      hobbyCraft: 'leatherworking',
      attunedPairs: [smith, outfitter],
      amendsRequired: 14,
    });
  });

  it('is mended when it is loaded, and switched only for amends', () => {
    const saved = {
      activeArchetype: 'cooking',
      pairedMajor: 'tailoring',
      hobbyCraft: 'cooking',
      isJackOfAllTrades: true,
    };
    expect(parseArchetypeState({ ...saved, attunedPairs: ['alchemy+engineering', 7], switchCount: -1 })).toEqual({
      activeArchetype: 'cooking',
      pairedMajor: 'alchemy',
      hobbyCraft: 'enchanting',
      attunedPairs: ['alchemy+cooking'],
      isJackOfAllTrades: false,
      switchCount: 0,
    });
    const { world } = workshop();
    const { ctx, playerId: pid } = world;
    const answers = (['return', 'new', 'new'] as const).map((mode) =>
      attuneProfessionPair(ctx, pid, 'alchemy+cooking', mode),
    );
    expect([...answers, world.archetypeTitle]).toEqual([false, true, false, 'alchemy+cooking']);
  });
});
