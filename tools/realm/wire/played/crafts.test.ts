import { expect, test } from 'vitest';
import { stack } from '../../../../src/game/sim/items/testGoods';
import { layTable } from '../testClients';

const SWORD = 'ironedge_longsword';
const RECIPE = `recipe_${SWORD}`;

test('an order outlasts the logging out of both, and its delivery is saved at once', async () => {
  const table = await layTable();
  const forge = table.world.ctx.stationPlacements.find(({ type }) => type === 'forge')?.pos;
  const first = [
    await table.join('Buyer', 'warrior', { pos: forge, inventory: [], copper: 500 }),
    await table.join('Smith', 'warrior', {
      pos: forge,
      knownRecipes: [RECIPE],
      inventory: [stack('iron_ore', 5), stack('rough_hide'), stack('smithing_flux', 2)],
    }),
  ];
  first[0].session.openCommissionOrder(RECIPE, 'crafter', 'smith');
  await table.step();
  first[1].session.acceptCommissionOrder(1);
  await table.step();
  const formerIds = first.map(({ session }) => session.playerId);
  for (const { session } of first) session.logout();
  while (table.world.ctx.players.size > 0) await table.step(20);

  const [buyer, smith] = first.map((character) => table.open(character));
  await table.step();
  expect(formerIds).not.toContain(smith.session.playerId);
  expect([buyer, smith].map(({ session }) => session.commissionOrders)).toMatchObject([
    [{ mine: true }],
    [{ mineToCraft: true }],
  ]);
  smith.session.craftItem(RECIPE, true);
  await table.step(62);
  smith.session.deliverCommissionOrder(1);
  await table.step();
  // What a realm killed now would wake up with.
  expect([smith, buyer].map((who) => table.savedOf(who)?.inventory)).toMatchObject([
    [],
    [{ itemId: SWORD, craftedRecipeId: RECIPE, instance: { boundTo: String(buyer.characterId) } }],
  ]);
});

test('all that the crafts add to a character is the same after a restart', async () => {
  const table = await layTable();
  const masterwork = { signer: 'Smith', rolled: { masterwork: true, stats: { str: 1 } } };
  const smith = await table.join('Smith', 'warrior', {
    level: 20,
    craftSkills: { weaponcrafting: 57.25 },
    gatheringProficiency: { fishing: 150.05 },
    knownRecipes: [RECIPE],
    archetype: { activeArchetype: 'alchemy', pairedMajor: 'cooking', hobbyCraft: 'jewelcrafting', switchCount: 2 },
    inventory: [
      stack(SWORD, 1, masterwork),
      stack('arcane_dust', 3),
      stack('handaxe'),
      stack('artisans_eye', 1, { signer: 'Smith' }),
    ],
  });
  const { session } = smith;
  session.setTownFocus({ hide: 4, silk: 6 }, 'free');
  session.slotToolEffect('logging', 'artisans_eye', 'prompt');
  session.equipItemToSlot(SWORD, 'mainhand');
  session.enchantItem(SWORD, 'enchant_mainhand_str_0', { equipSlot: 'mainhand' });
  await table.step(45);
  const shown = ({
    craftingIdentity,
    professionsState,
    toolEffectSlots,
    townFocus,
    equipmentInstance,
    player,
  }: typeof session) =>
    structuredClone({
      craftingIdentity,
      professionsState,
      toolEffectSlots,
      townFocus,
      equipmentInstance,
      stats: player.stats,
    });
  const before = shown(session);
  expect(before).toMatchObject({
    craftingIdentity: {
      craftSkills: { weaponcrafting: 57.25, enchanting: 1 },
      hobbyCraft: 'jewelcrafting',
      amendsRequired: 11,
    },
    toolEffectSlots: [{ confirmMode: 'prompt', selfCrafted: true }],
    townFocus: { hide: 4, silk: 6 },
    equipmentInstance: { mainhand: { rolled: { masterwork: true, stats: { str: 3 } } } },
  });

  await table.realm.restart();
  session.close();
  const again = table.open(smith);
  await table.step();
  expect(shown(again.session)).toEqual(before);
});
