import { cpSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it, onTestFinished } from 'vitest';
import type { InventoryEntry } from '../../src/game/content/items/item';
import { openStore } from '../../tools/realm/store/store';
import type { TestCharacter } from '../../tools/realm/testRealm';
import { type GivenCharacter, savedFieldsOf } from '../givenCharacter';
import { chooseRealm, enterWorld, realmWithGame, returnAs, shows, visitRealm } from './screens';

const SWORD = 'thorium_warblade';
const RECIPE = `recipe_${SWORD}`;

/** What a realm that is killed now would wake up with: its files as they lie, with no farewell saving. */
function swordsOnDisk(data: string, characters: TestCharacter[]): number[] {
  const copy = mkdtempSync(join(tmpdir(), 'killed-'));
  cpSync(data, copy, { recursive: true });
  const store = openStore(copy, Date.now);
  const counts = characters.map(({ accountId, characterId }) => {
    const { inventory } = JSON.parse(store.characters.owned(accountId, characterId)?.saved ?? '');
    return inventory.filter(({ itemId }: InventoryEntry) => itemId === SWORD).length;
  });
  store.db.close();
  rmSync(copy, { recursive: true });
  return counts;
}

it('one orders a sword, the other makes it and hands it over, and the forge releases it', async () => {
  const realm = await realmWithGame();
  onTestFinished(() => realm.stop());
  const { x, z } = realm.live.world.ctx.worldContent.npcs.forgemistress_darva.pos;
  const enter = async (name: string, given: GivenCharacter) => {
    const character = realm.addCharacter(name, 'warrior', savedFieldsOf({ at: { x: x + 1, z: z + 1 }, ...given }));
    const player = await visitRealm(realm, { width: 1100, height: 620, settings: { renderScale: 0.5 } });
    onTestFinished(() => player.leave());
    await returnAs(player.page, character, `${name}_account`);
    await chooseRealm(player.page);
    await enterWorld(player);
    await player.page.keyboard.press('KeyT');
    await player.page.click('[data-orders]');
    return { character, player, page: player.page };
  };
  const anya = await enter('Anya', { copper: 2500, bags: {} });
  const bram = await enter('Bram', {
    bags: { thorium_ore: 4, arcanite_bar: 1, smithing_flux: 2 },
    saved: { knownRecipes: [RECIPE] },
  });

  await anya.page.selectOption('#cob-recipe', RECIPE);
  await anya.page.check('[name="cob-scope"][value="crafter"]');
  await anya.page.fill('#cob-crafter-name', 'bram');
  await anya.page.click('#cob-submit');
  await bram.page.click('[data-accept]');
  await shows(anya.page, '.commission-order-row', 'by Bram');
  await bram.page.click('#commission-board-window [data-close]');
  await bram.page.click('[data-tab="weaponcrafting"]');
  await bram.page.check(`[type="checkbox"][data-recipe="${RECIPE}"]`);
  await bram.page.click(`[data-craft="${RECIPE}"]`);
  await shows(bram.page, '#chatlog', 'You craft');
  await bram.page.click('[data-orders]');
  await bram.page.click('[data-deliver]');
  await shows(anya.page, '.commission-order-row', 'Delivered');
  expect(swordsOnDisk(realm.data, [anya.character, bram.character])).toEqual([1, 0]);

  for (const id of ['commission-board-window', 'crafting-window']) await anya.page.click(`#${id} [data-close]`);
  await anya.player.talk('forgemistress_darva');
  await anya.page.click('[data-action="unbind"]');
  await anya.page.hover('[data-unbind]');
  await shows(anya.page, '#tooltip', 'Made by Bram');
  await anya.page.click('[data-unbind]');
  await anya.page.click('#confirm-dialog [data-ok]');
  await shows(anya.page, '#unbind-window', 'nothing that is bound');
  expect(await anya.page.evaluate(() => window.__game.world.copper)).toBe(0);
  expect([...anya.player.faults, ...bram.player.faults]).toEqual([]);
});
