// What the HUD remembers over a reload, and what of it reaches another player.
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { TestRealm } from '../../tools/realm/testRealm';
import { savedFieldsOf } from '../givenCharacter';
import type { ScriptedPlayer } from '../player';
import { chooseRealm, enterWorld, realmWithGame, returnAs, visitRealm } from './screens';

let realm: TestRealm;
let anya: ScriptedPlayer;
let bram: ScriptedPlayer;

async function enter(name: string, x: number, width: number, height: number): Promise<ScriptedPlayer> {
  const character = realm.addCharacter(name, 'warrior', savedFieldsOf({ level: 5, at: { x, z: -2 } }));
  const player = await visitRealm(realm, { width, height });
  await returnAs(player.page, character, `${name}_account`);
  await chooseRealm(player.page);
  await enterWorld(player);
  return player;
}

beforeAll(async () => {
  realm = await realmWithGame();
  anya = await enter('Anya', 2, 1280, 720);
  bram = await enter('Bram', 5, 640, 360);
});
afterAll(async () => {
  await Promise.all([anya, bram].map((player) => player?.leave()));
  await realm?.stop();
});

test('Bram sees the clip, the bubble and the line of what Anya picks on her wheel', async () => {
  const { page } = anya;
  const anyaId = await page.evaluate(() => window.__game.world.playerId);
  await bram.until((id) => window.__game.renderer.views.get(id)?.visual, anyaId);
  const seen = bram.until((id) => {
    const { world, renderer } = window.__game;
    const clip = renderer.views.get(id)?.visual?.animator.current?.getClip().name;
    return world.entities.get(id)?.overheadEmoteId === 'point' && clip === 'Emote_point';
  }, anyaId);
  await page.keyboard.down('r');
  await page.mouse.move(535, 331);
  await page.keyboard.up('r');
  await seen;
  await bram.page.waitForSelector('#chatlog p:has-text("Anya points the way.")');
});

test('the "!" menu completes a command, and the realm says it to Bram', async () => {
  const { page } = anya;
  await page.keyboard.press('Enter');
  await page.keyboard.type('!w');
  expect(await page.locator('.chat-cmd-id').allTextContents()).toEqual(['!wts', '!wtb']);
  await page.keyboard.press('ArrowUp');
  await page.keyboard.press('Tab');
  await page.keyboard.type('a <b>shield</b>');
  await page.keyboard.press('Enter');
  await bram.page.waitForSelector('#chatlog p:has-text("[Want to Buy] Anya: a <b>shield</b>")');
});

test('a separated meter and a recoloured alert are there again after a reload in a smaller page', async () => {
  const { page } = anya;
  await page.keyboard.press('Shift+M');
  await page.click('.mt-tab[data-tab=heal]', { button: 'right' });
  await page.click('.ctx-item');
  await page.hover('#heal-window .mt-view');
  await page.mouse.down();
  await page.mouse.move(1250, 650);
  await page.mouse.up();
  await anya.open('options-menu');
  await page.click('.opt-btn:text-is("Proc Alerts")');
  await page.fill('.aura-settings-card [type=color]', '#00ff88');

  await page.setViewportSize({ width: 800, height: 450 });
  await page.reload();
  await page.click('#btn-play:enabled');
  await enterWorld(anya);
  const { x, y, width, height } = (await page.locator('#heal-window').boundingBox()) ?? expect.unreachable();
  expect([x > 400, y > 225, x + width <= 800, y + height <= 450]).toEqual([true, true, true, true]);
  await anya.until(() => window.__game.renderer.effects.auraRings.rings[0]?.color === '#00ff88');
  expect([...anya.faults, ...bram.faults]).toEqual([]);
});
