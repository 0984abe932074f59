import { afterAll, afterEach, beforeAll, describe, expect, test } from 'vitest';
import type { InventoryEntry } from '../../src/game/content/items/item';
import { ScriptedPlayer } from '../player';
import { HEATH } from '../wild';

let player: ScriptedPlayer;

const HEIRLOOM: InventoryEntry = {
  itemId: 'crossroads_saber',
  count: 1,
  instance: { signer: 'Haldren', rolled: { quality: 'rare', stats: { str: 3 } } },
};

const cell = (index: number) => `#bags [data-bag-index="${index}"]`;
const tile = (itemId: string) => `#vendor-window .vendor-item[data-item="${itemId}"]`;
const stacks = (...rows: [string, number][]) => rows.map(([itemId, count]) => ({ itemId, count }));
const carried = () =>
  player.page.evaluate(() => window.__game.world.inventory.map(({ itemId, count }) => `${itemId} x${count}`));
const worn = () => player.page.evaluate(() => window.__game.world.equipment);
const purse = () => player.page.evaluate(() => window.__game.world.copper);
const focusKey = () => player.page.evaluate(() => (document.activeElement as HTMLElement).dataset.focusKey ?? '');
const said = (text: string) =>
  player.until((wanted) => document.getElementById('error-line')?.textContent === wanted, text);

/** Until the windows show what the last press did: they aren't painted under a press. */
const painted = () => player.wait(0.3);

/** Not a thing a player can do: each story starts from bags of its own. */
async function pack(inventory: InventoryEntry[], copper = 0): Promise<void> {
  await player.page.evaluate(
    (packed) => {
      const { world } = window.__game;
      Object.assign(world.ctx.players.get(world.playerId) ?? {}, packed);
    },
    { inventory, copper, autoEquip: false, vendorBuyback: [] },
  );
  await player.until(
    (count) =>
      !document.getElementById('bags')?.checkVisibility() ||
      document.querySelectorAll('#bags [data-stack]').length === count,
    inventory.length,
  );
  await painted();
}

async function drag(from: string, to: string | { x: number; y: number }): Promise<void> {
  const { page } = player;
  await painted();
  const middle = async (selector: string) => {
    const box = await page.locator(selector).boundingBox();
    if (!box) throw new Error(`${selector} isn't on the screen`);
    return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
  };
  const [start, end] = [await middle(from), typeof to === 'string' ? await middle(to) : to];
  await page.mouse.move(start.x, start.y);
  await page.mouse.down();
  await page.mouse.move(end.x, end.y, { steps: 3 });
  await page.mouse.move(end.x + 1, end.y);
  await page.mouse.up();
  await painted();
}

async function answerPrompt(count?: number): Promise<void> {
  await player.page.waitForSelector('.item-prompt :focus');
  if (count !== undefined) await player.page.keyboard.type(String(count));
  await player.page.keyboard.press('Enter');
}

async function tabTo(keyStart: string): Promise<void> {
  for (let presses = 0; !(await focusKey()).startsWith(keyStart); presses++) {
    if (presses === 30) throw new Error(`Tab never reaches ${keyStart}`);
    await player.page.keyboard.press('Tab');
  }
}

beforeAll(async () => {
  player = await ScriptedPlayer.visit({ width: 1100, height: 620, query: 'gfx=low', settings: { renderScale: 0.5 } });
  await player.enter('warrior');
  await player.placeAt(HEATH);
});
afterEach(() => expect(player.faults).toEqual([]));
afterAll(() => player.leave());

describe('in the field', () => {
  test('a right click opens a corpse: first its coins, then its hide', async () => {
    const { page } = player;
    await pack([]);
    // Beside him, so that his back doesn't hide it.
    const spots = [{ x: HEATH.x + 1.5, z: HEATH.z + 3 }];
    const [wolf] = await player.bring({ templateId: 'forest_wolf', spots, strength: { hp: 1 } });
    await player.fight(wolf);
    await player.wait(1.5);

    await player.click(wolf, 'right');
    await page.click('#loot-window .loot-take');
    expect(await purse()).toBeGreaterThan(0);
    await player.click(wolf, 'right');
    await page.check('#loot-window [value="hide"]');
    await page.click('#loot-window .corpse-harvest-btn');
    expect(await carried()).toContain('rough_hide x1');
    expect(await page.isVisible('#loot-window')).toBe(false);
  });

  test('gear is compared, put on by click and by drag, and taken off again', async () => {
    const { page } = player;
    await pack(stacks(['redbrook_blade', 1], ['militia_vest', 1], ['apprentice_staff', 1]));
    await player.open('bags');
    await player.open('char-window');
    await page.hover(cell(0));
    expect(await page.innerText('#tooltip')).toMatch(/Pitted Shortsword[\s\S]*\+2\.1 Damage per Second\s+\+2 Strength/);

    await page.click(cell(0));
    await drag(cell(0), '#equip-slot-legs');
    expect(await worn()).toEqual({ mainhand: 'redbrook_blade', chest: 'recruit_tunic' });
    await drag(cell(0), '#equip-slot-chest');
    expect(await page.innerText('#char-window [data-stat="str"] b')).toBe('26');
    await page.click(cell(0));
    await said('You cannot equip that.');

    await page.click('#equip-slot-chest', { button: 'right' });
    await drag('#equip-slot-mainhand', cell(9));
    expect(await worn()).toEqual({});
    await pack(stacks(['redbrook_blade', 1]));
    await page.click(cell(0), { button: 'right', modifiers: ['Alt'] });
    expect(await page.innerText('#ctx-menu')).toMatch(/Salvage/);
    await page.keyboard.press('Escape');
    // Sooner it would be the second half of a double click.
    await painted();
    await page.click(cell(0), { button: 'right' });
    expect(await worn()).toEqual({ mainhand: 'redbrook_blade' });
    await page.click('#equip-slot-mainhand', { button: 'right' });
    await page.keyboard.press('c');
  });

  test('stacks are swapped, split, and destroyed by dropping them outside', async () => {
    await pack(stacks(['baked_bread', 12], ['wolf_fang', 5]));
    await drag(cell(0), cell(1));
    await player.page.click(cell(1), { modifiers: ['Shift'] });
    await answerPrompt(4);
    await drag(cell(0), { x: 420, y: 250 });
    await answerPrompt(2);
    expect(await carried()).toEqual(['wolf_fang x3', 'baked_bread x8', 'baked_bread x4']);
  });

  test('a prompt follows its stack through the bags, and sends nothing once it has gone', async () => {
    const { page } = player;
    const signed = { itemId: 'copper_ore', count: 3, instance: { signer: 'Ann' } };
    await pack([...stacks(['copper_ore', 3]), signed]);
    await drag(cell(1), { x: 420, y: 250 });
    await pack([signed, ...stacks(['copper_ore', 3])]);
    await answerPrompt(1);
    expect(await carried()).toEqual(['copper_ore x2', 'copper_ore x3']);

    await drag(cell(0), { x: 420, y: 250 });
    await pack(stacks(['copper_ore', 3]));
    await answerPrompt(1);
    await said("You don't have that item.");
    expect([await carried(), await page.isVisible('.item-prompt')]).toEqual([['copper_ore x3'], false]);
  });

  test('typed text and caret stay while the bags change; the keys alone equip and destroy', async () => {
    const { page } = player;
    await page.click('#bags .bag-search');
    await page.keyboard.type('or');
    await pack(stacks(['worn_sword', 1], ['copper_ore', 3]));
    await page.keyboard.type('e');
    expect([await page.inputValue('#bags .bag-search'), await page.locator('#bags [data-stack]').count()]).toEqual([
      'ore',
      1,
    ]);
    await page.keyboard.press('Escape');
    await painted();
    expect(await page.locator('#bags [data-stack]').count()).toBe(2);

    await page.focus('#bags .bag-search');
    await tabTo('bag:');
    await page.keyboard.press('Enter');
    expect([(await worn()).mainhand, await focusKey()]).toEqual(['worn_sword', 'bag:copper_ore:0']);
    await page.keyboard.press('Delete');
    await answerPrompt(9);
    expect(await carried()).toEqual([]);
    await page.keyboard.press('Escape');
  });
});

describe('at the trader’s', () => {
  beforeAll(async () => {
    await player.standBy('trader_wilkes', { yards: 2 });
    await player.talk('trader_wilkes');
    await player.page.click('#quest-dialog [data-vendor]');
  });

  test('five are bought at once; a full bag costs nothing', async () => {
    const { page } = player;
    await pack([], 500);
    await page.click('#vendor-window [data-multiple="5"]');
    await page.click(tile('baked_bread'));
    await page.click('#vendor-window [data-multiple="custom"]');
    await page.click(tile('minor_healing_potion'));
    await answerPrompt(7);
    expect([await carried(), await purse()]).toEqual([['baked_bread x5', 'minor_healing_potion x7'], 347]);

    await pack(Array(16).fill({ itemId: 'worn_sword', count: 1 }), 500);
    await page.click(tile('handaxe'));
    await said('Your bags are full.');
    expect(await purse()).toBe(500);
  });

  test('a click in the bags sells, and the very same copy comes back', async () => {
    const { page } = player;
    await pack([...stacks(['boar_hide', 2], ['wolf_fang', 6], ['crossroads_saber', 1]), HEIRLOOM]);
    await page.click(cell(0));
    await said('Merchants will not buy this.');
    await page.click(cell(1), { modifiers: ['Shift'] });
    await answerPrompt(4);
    await page.click(cell(3));
    await answerPrompt();
    expect([await carried(), await purse()]).toEqual([['boar_hide x2', 'wolf_fang x2', 'crossroads_saber x1'], 186]);

    await page.click('#vendor-window [data-tab="buyback"]');
    await page.click(tile('crossroads_saber'));
    expect(await page.evaluate(() => window.__game.world.inventory.at(-1))).toEqual(HEIRLOOM);
    expect(await purse()).toBe(16);
  });

  test('a locked stack is not sold until it is unlocked', async () => {
    const { page } = player;
    await pack(stacks(['wolf_fang', 2]));
    await page.click(cell(0), { modifiers: ['Control'] });
    await page.click(cell(0));
    expect(await carried()).toEqual(['wolf_fang x2']);
    await page.press(cell(0), 'Control+Enter');
    await page.click(cell(0));
    expect(await carried()).toEqual([]);
  });

  test('the keyboard keeps its place from sale to sale, and walking off closes the shop', async () => {
    const { page } = player;
    await pack(stacks(['wolf_fang', 2], ['linen_scrap', 1], ['tallow_candle', 3], ['spider_leg', 1]));
    await page.click('#vendor-window [data-tab="sell"]');
    await page.keyboard.press('F6');
    await page.focus('#vendor-window [data-tab="sell"]');
    await tabTo('sell:');
    await page.keyboard.press('ArrowRight');
    await page.keyboard.press('Enter');
    expect(await focusKey()).toBe('sell:tallow_candle:1');
    await tabTo('sell-junk');
    await page.keyboard.press('Space');
    expect([await carried(), await purse()]).toEqual([['wolf_fang x2', 'spider_leg x1'], 18]);

    await player.placeAt(HEATH);
    await page.waitForSelector('#vendor-window', { state: 'hidden' });
  });
});

test('who has clicked his way to the market still walks and jumps by his keys', async () => {
  await player.standBy('the_merchant', { yards: 2 });
  await player.talk('the_merchant');
  await player.page.click('#quest-dialog [data-action="market"]');
  await player.page.waitForSelector('.mkt-row');
  await player.page.keyboard.type('s');
  expect(await player.page.inputValue('.mkt-search')).toBe('');
  await player.page.keyboard.press('Escape');
  await player.page.keyboard.press('Escape');
});

test('bank, post and market by the keyboard alone', async () => {
  const { page } = player;
  const press = async (...keys: string[]) => {
    for (const key of keys) await page.keyboard.press(key);
  };
  const visit = async (templateId: string) => {
    await player.standBy(templateId, { yards: 2, left: 1 });
    await press('f');
  };
  const shown = (selector: string) => page.waitForSelector(selector);
  await pack(stacks(['copper_ore', 20], ['keen_dirk', 1]), 5000);

  await visit('bursar_fernando');
  await shown('#bank-window:focus');
  await tabTo('bag:copper_ore');
  await press('Enter');
  await shown('.bank-grid [data-slot]');
  await tabTo('bank:copper_ore');
  await press('Shift+Enter');
  await answerPrompt(5);
  await tabTo('bank-buy');
  await press('Enter');
  await answerPrompt();
  expect([await carried(), await purse()]).toEqual([['keen_dirk x1', 'copper_ore x5'], 4500]);
  expect(await page.innerText('#bank-window .bank-capacity')).toContain('1/30');
  await press('Escape', 'Escape');

  await visit('mailbox');
  await shown('.mail-row');
  await tabTo('letter:');
  await press('Enter');
  expect(await page.innerText('.mail-letter')).toContain('The Postmaster');
  await press('Escape', 'Escape');

  await visit('the_merchant');
  await press('Enter');
  await shown('#market-window:focus');
  await press('Tab');
  await shown('.mkt-search:focus');
  await page.keyboard.type('loaf');
  await player.until(() => document.querySelectorAll('.mkt-row').length === 1);
  await tabTo('listing:');
  await press('Enter');
  await shown('#confirm-dialog [data-ok]:focus');
  await press('Enter');
  expect([(await carried())[2], await purse()]).toEqual(['baked_bread x20', 3500]);

  await tabTo('tab:browse');
  await press('ArrowRight');
  await tabTo('bag:keen_dirk');
  await press('Enter');
  await tabTo('list');
  await press('Enter');
  expect(await carried()).not.toContain('keen_dirk x1');
  await tabTo('tab:sell');
  await press('ArrowLeft');
  await tabTo('search');
  await page.keyboard.type('dirk');
  await shown('.mkt-row.mine');
  await tabTo('listing:');
  await press('Enter');
  expect(await carried()).toContain('keen_dirk x1');
});
