import { afterAll, beforeAll, expect, it } from 'vitest';
import { teleport } from '../../src/game/sim/world/testWorld';
import type { TestRealm } from '../../tools/realm/testRealm';
import { resize } from '../browser';
import { Thumbs } from '../hands/thumbs';
import { layoutFaults } from '../hud/layoutFaults';
import { hiddenFromThumbs } from '../hud/windowWalk';
import { realmWithGame } from './screens';

let realm: TestRealm;
let thumbs: Thumbs;

async function enter(): Promise<void> {
  await thumbs.tap('#server-select .trigger');
  await thumbs.tap('#server-opt-online');
  await thumbs.tap('#btn-play');
  // Who was here before may find himself before his roster at once.
  await thumbs.page.waitForSelector(':is(#realm-list .realm-row, #btn-charselect-enter):visible');
  if (await thumbs.page.isVisible('#realm-list .realm-row')) await thumbs.tap('#realm-list .realm-row');
  await thumbs.tap('#btn-charselect-enter');
  await thumbs.tap('#mobile-preflight-continue');
  await thumbs.player.arrive();
}

beforeAll(async () => {
  realm = await realmWithGame();
  const { token, characterId } = realm.addCharacter('Tamsin', 'warrior', {
    level: 4,
    pos: { x: -10, z: 36 },
    inventory: [{ itemId: 'minor_healing_potion', count: 3 }],
  });
  const guildId = realm.store.guilds.found('Night Watch', characterId) ?? expect.unreachable();
  realm.store.guilds.join(guildId, realm.addCharacter('Thunderbrewster').characterId);
  // Upright, as phones are held on the way; the long story has one on its side.
  const upright = { width: 390, height: 844 };
  thumbs = await Thumbs.visit({ ...upright, url: `${realm.running.frontUrl}/`, token, query: 'gfx=low' });
  await enter();
});
afterAll(async () => {
  await thumbs?.player.leave();
  await realm?.stop();
});

it('fights and speaks on a realm, which remembers where he put his potion', async () => {
  const { page, fingers, player } = thumbs;
  const wolf = await player.track('forest_wolf');
  await thumbs.approach(wolf, 6);
  await thumbs.fight();
  // A realm has signs of its own beside the target.
  expect(await layoutFaults(page)).toEqual([]);
  await thumbs.quickAction('mobile-menu-chat');
  await page.keyboard.type('One down.');
  await page.keyboard.press('Enter');
  await page.waitForSelector('#chatlog :text("One down.")', { state: 'attached' });

  const seat = '.mobile-action-slot[data-mobile-index="3"]';
  await thumbs.quickAction('mobile-menu-bags');
  await fingers.press(0, await fingers.middleOf('#bags [data-stack="0"]'));
  await page.waitForSelector('.touch-drag-ghost');
  await fingers.slide(0, await fingers.middleOf(seat), 4);
  await fingers.lift(0);
  await player.wait(1);

  // Another phone: only the realm can tell it.
  await page.evaluate(() => {
    for (const key of Object.keys(localStorage)) if (key.startsWith('qel_bar')) localStorage.removeItem(key);
  });
  await page.reload();
  await enter();
  await page.waitForSelector(`${seat}[data-action="minor_healing_potion"]`);
  // His wounds may have healed meanwhile, and who is whole drinks nothing.
  const pid = await page.evaluate(() => window.__game.world.playerId);
  Object.assign(realm.live.world.ctx.entities.get(pid) ?? {}, { hp: 10 });
  await thumbs.tap(seat);
  await player.until(() => window.__game.world.inventory[0]?.count === 2);
  expect(player.faults).toEqual([]);
});

it('sees whom his guild has, invites others, and opens its bank', async () => {
  const { page } = thumbs;
  const { world } = realm.live;
  const pid = await page.evaluate(() => window.__game.world.playerId);
  teleport(world, world.seat(pid).player, world.ctx.worldContent.npcs.bursar_fernando.pos);
  await thumbs.player.wait(1);
  await page.evaluate(() => window.__game.hud.withWindow('social', (window) => window.open()));
  await thumbs.tap('.soc-tab[data-tab=guild]');
  const cut = await page.locator('#social-window :is(.soc-name > b, .soc-footer .field)').evaluateAll(
    (parts) =>
      parts.filter((part) => {
        const { left, right } = part.getBoundingClientRect();
        const room = part.closest('.soc-row > .soc-who, .soc-footer')?.getBoundingClientRect();
        return !room || left < room.left || right > room.right;
      }).length,
  );
  expect(cut).toBe(0);
  await thumbs.tap('#social-window [data-close]');

  await page.evaluate(() => window.__game.hud.withWindow('bank', (window) => window.open()));
  await thumbs.tap('#bank-window [data-focus-key="tab:guild"]');
  for (const [width, height] of [
    [844, 390],
    [390, 844],
  ]) {
    await resize(page, width, height);
    expect(await hiddenFromThumbs(page, '#bank-window')).toEqual([]);
  }
});
