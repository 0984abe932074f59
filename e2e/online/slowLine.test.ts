// The windows, behind a line on which every answer takes its time.
import { afterAll, afterEach, beforeAll, expect, it } from 'vitest';
import { angleToward } from '../../src/game/content/shared/geometry';
import { teleport } from '../../src/game/sim/world/testWorld';
import type { TestCharacter, TestRealm } from '../../tools/realm/testRealm';
import type { ScriptedPlayer } from '../player';
import { chooseRealm, delayLine, enterWorld, meetOnRealm, realmWithGame, returnAs, shows, visitRealm } from './screens';

/** Each way. */
const DELAY_MS = 150;

/**
 * All tests share one realm and one character and build on each other in order: the last one's 577
 * copper counts on the 500 that the shop test leaves.
 */
let realm: TestRealm;
let character: TestCharacter;
let player: ScriptedPlayer;

/**
 * Reads the realm's own state at once, without the delay, whereas window.__game holds what the
 * page has heard or assumed so far. A character who is not in the world yields -1.
 */
const onRealm = () => realm.live.world.seat(realm.live.pidOf(character.characterId) ?? -1);
const cell = (index: number) => `#bags [data-bag-index="${index}"]`;
const carried = () => onRealm().inventory.map(({ itemId }) => itemId);

/**
 * Sets him down one yard off on both axes. The second of waiting lets the new place reach the page
 * before he speaks.
 */
async function visit(npcId: string): Promise<void> {
  const { pos } =
    [...onRealm().entities.values()].find(({ templateId }) => templateId === npcId) ?? expect.unreachable();
  teleport(realm.live.world, onRealm().player, { x: pos.x + 1, z: pos.z + 1 });
  await player.wait(1);
  await player.talk(npcId);
}

beforeAll(async () => {
  realm = await realmWithGame();
  // Two swords alike, so that a double click which sold twice would show: only the staff would be
  // left.
  const inventory = ['worn_sword', 'worn_sword', 'apprentice_staff'].map((itemId) => ({ itemId, count: 1 }));
  character = realm.addCharacter('Ansa', 'mage', { level: 12, copper: 500, inventory, autoEquip: false });
  player = await visitRealm(realm, { width: 1100, height: 620, settings: { renderScale: 0.5 } });
  // Must come before returnAs, whose reload is the page load from which the delay takes effect.
  await delayLine(player.page, DELAY_MS);
  await returnAs(player.page, character, 'Ansa_account');
  await chooseRealm(player.page);
  await enterWorld(player);
});
afterEach(() => expect(player.faults).toEqual([]));
afterAll(async () => {
  await player?.leave();
  await realm.stop();
});

it('draws him running before the realm has heard of it, and at rest where the realm has him', async () => {
  const { page } = player;
  // There and back takes 300 ms; the 10 are leave for inexact timers.
  expect(await page.evaluate(() => window.__game.online?.echoMs)).toBeGreaterThan(2 * DELAY_MS - 10);
  // How far the drawn figure stands from where the page's world has him. The function is pasted
  // into the page as text below, so it may use nothing from this file.
  const ahead = () => {
    const { renderer, world } = window.__game;
    return Math.hypot(renderer.self.position.x - world.player.pos.x, renderer.self.position.z - world.player.pos.z);
  };
  await page.keyboard.down('w');
  await page.waitForFunction(`(${ahead})() > 0.5`);
  await page.keyboard.up('w');
  await player.wait(1);
  await page.waitForFunction(`(${ahead})() < 0.01`);
});

it('takes a quest in a talk, and drops it in the log', async () => {
  const { page } = player;
  await visit('marshal_redbrook');
  const offer = '#quest-dialog [data-quest=q_wolves]:has(.available)';
  await page.click(offer);
  await page.click('#quest-dialog .btn-primary');
  // The talk goes on at once, and no longer offers it.
  expect(await page.isVisible(offer)).toBe(false);
  // The dialog above did not wait for the realm; the log is given time for its answer.
  await player.until(() => window.__game.world.questLog.has('q_wolves'));
  await player.open('quest-log-window');
  await page.click('#quest-log-window [data-abandon]');
  await page.click('#confirm-dialog .btn-primary');
  await page.waitForSelector('#quest-log-window [data-abandon]', { state: 'detached' });
  await page.click('#quest-log-window [data-close]');
});

it('sells once for a double click, buys back, and dresses', async () => {
  const { page } = player;
  await visit('trader_wilkes');
  await page.click('#quest-dialog [data-vendor]');
  await page.dblclick(cell(0));
  await page.click('#vendor-window [data-tab="buyback"]');
  await page.waitForSelector('#vendor-window .vendor-item[data-item="worn_sword"]');
  // Longer than the 300 ms of a round trip, so a second sale would have shown in the realm's bags
  // by the check below.
  await player.wait(0.5);
  expect(carried()).toEqual(['worn_sword', 'apprentice_staff']);
  await page.click('#vendor-window .vendor-item[data-item="worn_sword"]');
  // The bags close up behind the sold sword: the staff has moved to cell 1, and the sword bought
  // back fills cell 2.
  await page.waitForSelector(`${cell(2)}[data-stack]`);
  await page.click('#vendor-window [data-close]');

  if (!(await page.isVisible('#bags'))) await player.open('bags');
  await player.open('char-window');
  await page.dblclick(cell(1));
  await player.until(() => window.__game.world.equipment.mainhand === 'apprentice_staff');
  await page.click('#equip-slot-mainhand', { button: 'right' });
  await page.waitForSelector(`${cell(3)}[data-stack]`);
  // The purse is back at 500, so buying back cost just what the sale had brought.
  expect([onRealm().equipment.mainhand, onRealm().copper]).toEqual([undefined, 500]);
  for (const window of ['#char-window', '#bags']) await page.click(`${window} [data-close]`);
});

it('keeps talents that are picked faster than the realm answers, saves the build, and learns its spells', async () => {
  const { page } = player;
  await player.open('talents-window');
  await page.click('[data-spec="frost"] .ts-view-talents');
  // Both clicks happen within one call, so the second is made before the realm can have answered
  // the first.
  await page.evaluate(() => {
    for (const level of [5, 8]) document.querySelector<HTMLElement>(`[data-row-level="${level}"]`)?.click();
  });
  // First the realm must have both rows, then the page. The pause after that gives late answers
  // time to undo a pick, if they would.
  await expect.poll(() => [onRealm().talentSpec, Object.keys(onRealm().talents.rows)]).toEqual(['frost', ['5', '8']]);
  await player.until(() => Object.keys(window.__game.world.talents.rows).length === 2);
  await player.wait(0.5);
  await page.click('.tal-loadout-btn');
  await page.click('.tal-loadout-menu .tal-lo-new');
  await page.keyboard.type('Winter');
  await page.keyboard.press('Enter');
  await shows(page, '.tal-loadout-btn', 'Winter');

  await page.click('#talents-window [data-close]');
  await player.open('spellbook');
  const known = () => window.__game.world.known.map(({ def }) => def.id);
  // The same spells in the same order on both sides.
  expect(await page.evaluate(known)).toEqual(onRealm().known.map(({ def }) => def.id));
  await page.keyboard.press('p');
});

it('fights, and loots by the window', async () => {
  const { page } = player;
  const wolfId = await meetOnRealm(realm, 'forest_wolf', 3, player);
  const wolf = realm.live.world.ctx.entities.get(wolfId) ?? expect.unreachable();
  await page.evaluate((id) => window.__game.world.targetEntity(id), wolf.id);
  // Set on the realm's own wolf, so that a single fireball is enough.
  wolf.hp = 1;
  await player.face(angleToward(onRealm().player.pos, wolf.pos));
  await player.cast('fireball');
  await player.until((id) => window.__game.world.entities.get(id)?.dead, wolf.id);
  // Replaces whatever the kill left with a known sum: 500 and 77 make the 577 awaited at the end.
  Object.assign(wolf, { lootable: true, loot: { copper: 77, items: [] } });
  // Two yards from the body, with a second for the page to learn of it before the window opens.
  teleport(realm.live.world, onRealm().player, { x: wolf.pos.x, z: wolf.pos.z - 2 });
  await player.wait(1);
  await page.evaluate((id) => window.__game.hud.windows.loot.openCorpse(id), wolf.id);
  await page.click('#loot-window .loot-take');
  await player.until(() => window.__game.world.copper === 577);
});
