import { afterAll, afterEach, beforeAll, expect, test } from 'vitest';
import { encodeTalentBuildString } from '../../src/game/content/classes/buildString';
import { ScriptedPlayer } from '../player';

let player: ScriptedPlayer;

const slot = (index: number) => `[data-hotbar-slot="${index}"]`;
const spell = (id: string) => `#spellbook .spell-row[data-ability-id="${id}"]`;
const option = (id: string) => `#talents-window [data-option-id="${id}"]`;
const slotOf = (id: string) =>
  player.page.evaluate((wanted) => window.__game.hud.actionBars.actions.findIndex((on) => on?.id === wanted) + 1, id);
const talents = () => player.page.evaluate(() => window.__game.world.talents);
const loadouts = () => player.page.evaluate(() => window.__game.world.loadouts.map(({ name }) => name));

async function tooltipOf(selector: string): Promise<string> {
  await player.page.hover(selector);
  return player.page.innerText('#tooltip');
}

async function chooseFromMenu(item: string): Promise<void> {
  await player.page.click('.tal-loadout-btn');
  await player.page.click(`.tal-loadout-menu ${item}`);
}

async function saveAs(name: string): Promise<void> {
  await chooseFromMenu('.tal-lo-new >> nth=0');
  await player.page.keyboard.type(name);
  await player.page.keyboard.press('Enter');
}

async function importBuild(code: string): Promise<void> {
  await chooseFromMenu('.tal-lo-import');
  await player.page.keyboard.insertText(code);
  await player.page.click('#confirm-dialog [data-ok]');
}

beforeAll(async () => {
  player = await ScriptedPlayer.visit({ width: 1100, height: 620, query: 'gfx=low', settings: { renderScale: 0.5 } });
  await player.enter('mage');
});
afterEach(() => expect(player.faults).toEqual([]));
afterAll(() => player.leave());

test('an ability is learnt under the open book, and goes on the bar by drag and by keys', async () => {
  const { page } = player;
  await player.open('spellbook');
  await page.waitForSelector(`${spell('frostbolt')}.locked`);
  await page.evaluate(() => window.__game.world.setPlayerLevel(8));
  await page.waitForSelector(`${spell('frostbolt')}:not(.locked)`);

  await page.dragAndDrop(spell('frostbolt'), slot(11));
  expect(await slotOf('frostbolt')).toBe(11);

  await page.keyboard.press('F6');
  await page.focus(spell('frostbolt'));
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  expect(await slotOf('frostbolt')).toBe(0);
  await page.keyboard.press('Space');
  expect(await slotOf('frostbolt')).toBeGreaterThan(0);
  await page.keyboard.press('Escape');
});

test('a specialisation and a talent change what an ability says', async () => {
  const { page } = player;
  await player.open('talents-window');
  await page.click('[data-spec="frost"] .ts-view-talents');
  const blink = slot(await slotOf('blink'));
  expect(await tooltipOf(blink)).not.toContain('charges');
  await page.click(option('mag_r5_twin_flicker'));
  expect(await talents()).toEqual({ spec: 'frost', rows: { 5: 'mag_r5_twin_flicker' } });
  expect(await tooltipOf(blink)).toContain('2 charges');
});

test('builds are saved with their bars, switched and deleted', async () => {
  const { page } = player;
  const frost = { talents: await talents(), slot: await slotOf('fireball') };
  await saveAs('Winter');
  await chooseFromMenu('.tal-lo-clear');
  await page.dragAndDrop(slot(frost.slot), slot(11));
  await saveAs('Bare');
  expect([await loadouts(), (await talents()).rows, await slotOf('fireball')]).toEqual([['Winter', 'Bare'], {}, 11]);

  await chooseFromMenu('.tal-lo-pick >> nth=0');
  expect({ talents: await talents(), slot: await slotOf('fireball') }).toEqual(frost);

  await chooseFromMenu('.tal-lo-del >> nth=1');
  await page.keyboard.press('Enter');
  expect([await loadouts(), await page.innerText('.tal-loadout-btn')]).toEqual([['Winter'], 'Winter']);
});

test('a build is imported, but not that of another class', async () => {
  await importBuild(encodeTalentBuildString('warrior', { spec: 'arms', rows: {} }));
  await player.page.waitForSelector('#error-line.shown');
  expect((await talents()).spec).toBe('frost');
  await importBuild(` ${encodeTalentBuildString('mage', { spec: 'fire', rows: {} })}\n`);
  expect(await talents()).toEqual({ spec: 'fire', rows: {} });
});
