// The store as a player works through it, for `npm run look`.
import { writeFileSync } from 'node:fs';
import { createCanvas, loadImage } from '@napi-rs/canvas';
import type { Page } from 'playwright-core';
import { weaponSkinList } from '../../src/game/content/items/weaponSkins';
import { TestWallet } from '../../tools/realm/money/testWallet';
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
  if (options.touch) {
    await player.page.tap('#btn-charselect-enter');
    await player.page.tap('#mobile-preflight-continue');
    await player.arrive();
  } else await enterWorld(player);
  return player;
}

const newcomer = (realm: TestRealm) =>
  realm.addCharacter('Ansa', 'warrior', { level: 12, equipment: { mainhand: 'ironedge_longsword' } });

/** From the promo card to a glowing blade, and what the windows say on the way. */
const store: Station = async (fileFor) => {
  const realm = await realmWithGame({ standIns: true });
  const hero = newcomer(realm);
  // On the stand-in chain it holds enough to take part, and to pay on every rail.
  realm.store.wallets.link(hero.accountId, new TestWallet().address);
  realm.store.rewards.ban(hero.accountId, { reason: 'Three accounts', expiresAt: Date.now() + 2e8 });
  const player = await shopper(realm, hero, DESK);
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
    realm.store.rewards.liftBan(hero.accountId);
    await page.click('#qel-store-tab-store');
    await page.click('#qel-store-tab-rewards');
    await page.waitForSelector('.dr-ok');
    await shoot('rewards-open');
    await page.click('[data-spin]');
    await page.waitForSelector('.dr-spin-overlay');
    await page.waitForTimeout(2 * CURTAIN_MS);
    await shoot('wheel-at-rest');
    await page.click('.dr-spin-close');
    await page.click('#daily-rewards-window [data-close]');

    await page.keyboard.press('b');
    await page.click('[data-sorvium-launcher]');
    for (const rail of ['qel', 'usdc', 'sol']) {
      await page.click(`[data-rail=${rail}]`);
      await shoot(`sorvium-${rail}`);
    }
    await page.click('#sorvium-window [data-close]');
    await page.keyboard.press('b');
    await page.keyboard.press('c');
    await page.waitForTimeout(CURTAIN_MS);
    await page.evaluate(() => {
      const { input, world, renderer } = window.__game;
      input.camYaw = world.player.facing + 2.5;
      input.camDist = 4;
      renderer.snapCamera();
    });
    await player.wait(1);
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

/** What the stage's context holds on the card, and how often it has drawn. From its first call on. */
const stageCounts = (page: Page) =>
  page.evaluate(() => {
    const canvas = document.querySelector<HTMLCanvasElement & { counts?: Record<string, number> }>(
      '[data-armory-canvas]',
    );
    const gl = canvas?.getContext('webgl2');
    if (!canvas || !gl) return null;
    if (!canvas.counts) {
      const counts: Record<string, number> = { textures: 0, buffers: 0, draws: 0 };
      const follow = (name: string, key: string, by: number) => {
        const call = Reflect.get(gl, name);
        Reflect.set(gl, name, (...args: unknown[]) => {
          counts[key] += by;
          return call.apply(gl, args);
        });
      };
      follow('createTexture', 'textures', 1);
      follow('deleteTexture', 'textures', -1);
      follow('createBuffer', 'buffers', 1);
      follow('deleteBuffer', 'buffers', -1);
      follow('drawElements', 'draws', 1);
      follow('drawArrays', 'draws', 1);
      canvas.counts = counts;
    }
    return { ...canvas.counts, canvases: document.querySelectorAll('[data-armory-canvas]').length };
  });

/** Every skin alone by night, on one sheet. A second look at them all may leave nothing more on the card. */
const armorySheet: Station = async (fileFor) => {
  const realm = await realmWithGame({ standIns: true });
  const player = await shopper(realm, newcomer(realm), DESK);
  const { page } = player;
  const side = 340;
  const sheet = createCanvas(7 * side, 4 * side);
  const lookAtAll = async (patience: number, see?: (index: number) => Promise<void>) => {
    for (const [index, { id }] of weaponSkinList.entries()) {
      await page.click(`[data-armory-skin="${id}"]`);
      await page.waitForTimeout(patience);
      await see?.(index);
      await page.click('.armory-inspect-close');
    }
    return stageCounts(page);
  };
  try {
    await page.click('.store-promo-card-open');
    await page.click('[data-armory-skin=cinderbrand]');
    await page.waitForTimeout(CURTAIN_MS);
    await page.click('[data-armory-scene=night]');
    await page.click('[data-armory-mode=weapon]');
    await stageCounts(page);
    await page.click('.armory-inspect-close');
    const first = await lookAtAll(CURTAIN_MS, async (index) => {
      const shot = await loadImage(await page.locator('.armory-inspect-stage canvas').screenshot());
      const [x, y] = [(index % 7) * side, Math.floor(index / 7) * side];
      sheet.getContext('2d').drawImage(shot, x, y, side, (side * shot.height) / shot.width);
    });
    writeFileSync(fileFor('armory-sheet'), await sheet.encode('png'));
    const second = await lookAtAll(600);
    await page.waitForTimeout(1000);
    console.log('stage after a round, another, and a rest', first, second, await stageCounts(page));
  } finally {
    await player.leave();
    await realm.stop();
  }
};

export const storeStations = { store, storeOnPhone, armorySheet };
