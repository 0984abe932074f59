import { expect, test } from 'vitest';
import { resourceNodes } from '../../../../src/game/content/professions/nodes';
import { questDefs } from '../../../../src/game/content/zones/allQuests';
import { eastbrookZone } from '../../../../src/game/content/zones/eastbrook/zone';
import { fishingPlaceAt } from '../../../../src/game/sim/professions/testAngling';
import type { Adventurer } from '../../../story/adventurer';
import { accept, carryOut, fulfil, handIn, visit } from '../../../story/errands';
import { gather } from '../../../story/objectives';
import { advance, attendToSelf } from '../../../story/survival';
import { expectSameOnBothSides } from '../testReplay';

const [SMITH, OUTFITTER] = ['weaponcrafting+armorcrafting', 'leatherworking+tailoring'];
const AXE = 'copper_bearded_axe';
const POLE = 'simple_fishing_pole';
const DOCK_FOOT = { x: -64, z: 60 };

function quest(hero: Adventurer, questId: string, trade?: string): number | undefined {
  accept(hero, questId, trade);
  const kills = hero.world.questLog.get(questId)?.resolvedCounts?.[0];
  fulfil(hero, questId);
  handIn(hero, questId);
  return kills;
}

function collect(hero: Adventurer, type: string, itemId: string, count: number): void {
  const task = gather(resourceNodes.filter((node) => node.type === type)) ?? expect.unreachable();
  carryOut(hero, `gathering ${itemId}`, task, () => hero.count(itemId) >= count);
}

/** Stands still, gives the command, and waits for its cast. */
function work(hero: Adventurer, command: () => boolean): void {
  hero.halt();
  hero.tick();
  if (!command()) hero.giveUp(`is refused ${command}`);
  hero.until(
    'the work',
    30,
    () => hero.me.castingAbility === null,
    () => {},
  );
}

function buy(hero: Adventurer, npcId: string, itemId: string, count = 1): void {
  const { id } = visit(hero, npcId);
  work(hero, () => hero.world.buyItem(id, itemId, { count }));
}

function fishForPerch(hero: Adventurer): void {
  const { world, me } = hero;
  const nearDock = ({ x, z }: typeof DOCK_FOOT) => Math.hypot(x - DOCK_FOOT.x, z - DOCK_FOOT.z) < 9;
  const shore = fishingPlaceAt(eastbrookZone.lakes[0], nearDock) ?? expect.unreachable();
  let heard = hero.story.length;
  hero.until(
    'fishing',
    900,
    () => hero.count('raw_river_perch') >= 2,
    () => {
      const bite = hero.story.slice(heard).some(({ type }) => type === 'fishingBite');
      heard = hero.story.length;
      if (bite) world.interact();
      if (bite || (me.castingAbility && !me.inCombat) || attendToSelf(hero) || !advance(hero, shore, 1)) return;
      hero.legs.halt(eastbrookZone.lakes[0]);
      world.useItem(POLE);
    },
  );
}

test('a young warrior takes up the crafts, alike in his own world and on a realm', async () => {
  const play = (hero: Adventurer) => {
    const { world } = hero;
    quest(hero, 'q_prof_intro');
    quest(hero, 'q_prof_attune_smith', SMITH);
    collect(hero, 'ore', 'copper_ore', 16);
    collect(hero, 'wood', 'ironbark_log', 10);
    buy(hero, questDefs.q_prof_attune_smith.giverNpcId, 'smithing_flux', 5);
    work(hero, () => world.trainRecipe(`recipe_${AXE}`));
    work(hero, () => world.craftItem(`recipe_${AXE}`, false, 4));
    if (world.equipment.mainhand !== AXE) work(hero, () => world.equipItemToSlot(AXE, 'mainhand'));
    work(hero, () => world.salvageItem('worn_sword'));
    while (hero.count(AXE) > 0) work(hero, () => world.disenchantItem(AXE));
    const { str } = hero.me.stats;
    work(hero, () => world.enchantItem(AXE, 'enchant_mainhand_str_0', { equipSlot: 'mainhand' }));
    expect(hero.me.stats.str).toBe(str + 2);

    buy(hero, 'tinker_gizzel', POLE);
    fishForPerch(hero);
    buy(hero, 'cook_marlow', 'cooking_salt');
    work(hero, () => world.trainRecipe('recipe_pan_seared_perch'));
    work(hero, () => world.craftItem('recipe_pan_seared_perch'));
    hero.me.hp = 1;
    work(hero, () => world.useItem('pan_seared_perch'));
    expect(hero.me.eating).not.toBeNull();

    quest(hero, 'q_prof_attune_outfitter', OUTFITTER);
    expect([quest(hero, 'q_prof_amends_smith', SMITH), quest(hero, 'q_prof_amends_outfitter', OUTFITTER)]).toEqual([
      5, 8,
    ]);
    quest(hero, 'q_prof_hobby_switch', 'armorcrafting');
  };
  // The levels and the coin that the vale's own quests would give him are not this story.
  const world = await expectSameOnBothSides('warrior', play, (host, pid) => {
    host.setPlayerLevel(8, pid);
    Object.assign(host.ctx.players.get(pid) ?? {}, { copper: 500, bags: ['linen_pouch', 'linen_pouch', null, null] });
  });
  expect(world.craftingIdentity).toMatchObject({
    pairedMajor: 'tailoring',
    hobbyCraft: 'armorcrafting',
    switchCount: 2,
  });
}, 900_000);
