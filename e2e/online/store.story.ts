import { afterAll, beforeAll, expect, it } from 'vitest';
import type { TestRealm } from '../../tools/realm/testRealm';
import type { ScriptedPlayer } from '../player';
import { comeOnline, once } from './neighbours';
import { chooseRealm, enterWorld, realmWithGame, returnAs, visitRealm } from './screens';

const SKIN = 'cinderbrand';
const SAVED = { level: 5, equipment: { mainhand: 'worn_sword' } };
let realm: TestRealm;
let player: ScriptedPlayer;

beforeAll(async () => {
  realm = await realmWithGame({ standIns: true });
  player = await visitRealm(realm);
});
afterAll(async () => {
  await player.leave();
  await realm.stop();
});

it('sells a glowing blade to who had nothing, which others see and his other character owns', async () => {
  const { page } = player;
  const buyer = realm.addCharacter('Ansa', 'warrior', SAVED);
  await returnAs(page, buyer, 'account');
  await chooseRealm(page);
  await enterWorld(player);
  // Not before, or the roster would offer him first, who holds no sword.
  const other = realm.addCharacter('Tobb', 'mage', {}, buyer.accountId);
  const witness = await comeOnline(realm, realm.addCharacter('Wenna'));

  await page.click('.store-promo-card-open');
  await page.click(`[data-armory-skin=${SKIN}]`);
  await page.click('[data-armory-buy]');
  await page.click('#confirm-dialog [data-ok]');
  await page.click('[data-sku=sorvium_1050]');
  await page.click('#stripe-checkout-mount >> text=Pay');
  for (const place of ['[data-sorvium-balance]', '[data-store-balance]'])
    await page.waitForSelector(`${place}:has-text("1,050")`);
  await page.click('#sorvium-window [data-close]');
  await page.click(`[data-armory-skin=${SKIN}]`);
  await page.click('[data-armory-buy]');
  await page.click('#confirm-dialog [data-ok]');
  await page.click('[data-armory-apply]');
  await page.waitForSelector('[data-armory-detach]');
  await once(() => [...witness.entities.values()].some(({ weaponSkinId }) => weaponSkinId === SKIN));
  witness.close();
  expect(player.faults).toEqual([]);

  await realm.restart();
  const sibling = await comeOnline(realm, other, 'mage');
  expect(sibling.accountCosmetics.weaponSkinIds).toEqual([SKIN]);
  sibling.close();
});
