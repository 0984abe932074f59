// The store as a player works through it, for `npm run look`.
import type { TestCharacter, TestRealm } from '../../tools/realm/testRealm';
import type { ScriptedPlayer, VisitOptions } from '../player';
import type { Station } from '../stations';
import { chooseRealm, enterWorld, realmWithGame, returnAs, visitRealm } from './screens';

const DESK: VisitOptions = { width: 1280, height: 720, query: 'gfx=low' };
const PHONE: VisitOptions = { width: 844, height: 390, touch: true, query: 'gfx=low' };
/** The stage draws by itself, once its weapon's file has come. */
const CURTAIN_MS = 2500;

async function shopper(realm: TestRealm, hero: TestCharacter, options: VisitOptions): Promise<ScriptedPlayer> {
  const player = await visitRealm(realm, options);
  await returnAs(player.page, hero, 'account');
  await chooseRealm(player.page);
  await enterWorld(player);
  return player;
}

const newcomer = (realm: TestRealm) =>
  realm.addCharacter('Ansa', 'warrior', { level: 12, equipment: { mainhand: 'ironedge_longsword' } });

/** From the promo card to a glowing blade, and what the windows say on the way. */
const store: Station = async (fileFor) => {
  const realm = await realmWithGame({ standIns: true });
  const player = await shopper(realm, newcomer(realm), DESK);
  const { page } = player;
  const shoot = (name: string) => player.picture(fileFor(name));
  const inspect = async (skin: string) => {
    await page.click(`[data-armory-skin="${skin}"]`);
    await page.waitForTimeout(CURTAIN_MS);
  };
  try {
    await page.waitForSelector('.store-promo-card');
    await shoot('promo');
    await page.click('.store-promo-card-open');
    await page.waitForSelector('.armory-card');
    await page.waitForTimeout(CURTAIN_MS);
    await shoot('armory');
    await inspect('cinderbrand');
    await shoot('try-on-day');
    await page.click('[data-armory-scene=dusk]');
    await page.waitForTimeout(500);
    await shoot('try-on-dusk');
    await page.click('[data-armory-scene=night]');
    await page.waitForTimeout(500);
    await shoot('try-on-night');
    await page.click('[data-armory-mode=weapon]');
    await page.waitForTimeout(CURTAIN_MS);
    await shoot('weapon-alone');
    await page.click('[data-armory-buy]');
    await shoot('need-more');
    await page.click('#confirm-dialog [data-ok]');
    await page.waitForSelector('.sorvium-pack:enabled');
    await shoot('sorvium');
    await page.click('[data-sku=sorvium_1050]');
    await page.waitForSelector('#stripe-checkout-mount button');
    await shoot('checkout');
    await page.click('#stripe-checkout-mount >> text=Pay');
    await page.waitForSelector('[data-sorvium-balance]:has-text("1,050")');
    await page.waitForSelector('[data-store-balance]:has-text("1,050")');
    await shoot('paid');
    await page.click('#sorvium-window [data-close]');
    await inspect('cinderbrand');
    await page.click('[data-armory-buy]');
    await page.click('#confirm-dialog [data-ok]');
    await page.click('[data-armory-apply]');
    await page.waitForSelector('[data-armory-detach]');
    await shoot('applied');
    await page.click('.armory-inspect-close');
    await page.click('#qel-store-tab-rewards');
    await page.waitForSelector('.dr-summary');
    await shoot('rewards-locked');
    await page.click('#daily-rewards-window [data-close]');
    await page.keyboard.press('b');
    await player.wait(2);
    await shoot('worn');
  } finally {
    for (const fault of new Set(player.faults)) console.warn(fault);
    await player.leave();
    await realm.stop();
  }
};

const storeOnPhone: Station = async (fileFor) => {
  const realm = await realmWithGame({ standIns: true });
  const player = await shopper(realm, newcomer(realm), PHONE);
  const { page } = player;
  try {
    await page.evaluate(() => window.__game.hud.toggleWindow('dailyRewards'));
    await page.waitForSelector('.armory-card');
    await page.waitForTimeout(CURTAIN_MS);
    await player.picture(fileFor('phone-armory'));
    await page.tap('[data-armory-skin=solheim_last_light_of_the_dawn]');
    await page.waitForTimeout(CURTAIN_MS);
    await player.picture(fileFor('phone-inspect'));
    await page.tap('.armory-inspect-close');
    await page.tap('[data-buy-sorvium]');
    await page.waitForSelector('.sorvium-pack:enabled');
    await player.picture(fileFor('phone-sorvium'));
  } finally {
    await player.leave();
    await realm.stop();
  }
};

export const storeStations = { store, storeOnPhone };
