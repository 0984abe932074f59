import { afterAll, beforeAll, expect, it } from 'vitest';
import { talkTo } from './talking';
import { isBitten, Thumbs, toughen } from './thumbs';

// A first hour without keyboard and mouse; only the name is typed.

const WOLVES = 8;
let thumbs: Thumbs;

beforeAll(async () => {
  thumbs = await Thumbs.visit();
  await thumbs.enter('warrior');
  // So strong that wolves are no danger on a slow machine, where every touch takes him a while.
  await thumbs.player.become({ level: 12, bags: { baked_bread: 10, militia_vest: 1 } });
});
afterAll(() => thumbs.player.leave());

it('takes the first quest, kills eight wolves, trades, hands in, dies and returns', async () => {
  const { page, player } = thumbs;
  const bags = () => page.evaluate(() => window.__game.world.inventory.map(({ itemId }) => itemId));
  await talkTo(thumbs, 'marshal_redbrook');
  await thumbs.tap('#quest-dialog .qd-list-item');
  await thumbs.tap('#quest-dialog .btn-primary');
  await player.until(() => window.__game.world.questLog.has('q_wolves'));
  // He has more work to offer.
  if (await page.isVisible('#quest-dialog')) await thumbs.tap('#quest-dialog [data-close]');

  const isDone = () => page.evaluate(() => window.__game.world.questLog.get('q_wolves')?.state === 'ready');
  // The attack button finds the nearest, who need not be a wolf.
  for (let killed = 0; !(await isDone()); killed++) {
    expect(killed).toBeLessThan(2 * WOLVES);
    const wolf = await player.track('forest_wolf');
    await thumbs.approach(wolf, 8);
    const corpse = await thumbs.fight();
    await thumbs.approach(corpse, 2.5);
    await thumbs.tap('#mobile-interact');
    await player.wait(0.3);
  }
  await player.until(() => !window.__game.world.player.inCombat, undefined, 30);
  // He may have come off unhurt, and nobody eats for nothing.
  await page.evaluate(() => Object.assign(window.__game.world.player, { hp: 1 }));
  await thumbs.tap('#mobile-consumable-seat');
  await player.until(() => window.__game.world.player.eating);
  expect(await page.textContent('#quest-strip')).toContain('Marshal Redbrook');

  await talkTo(thumbs, 'trader_wilkes');
  await thumbs.tap('#quest-dialog .qd-list-item:has-text("goods")');
  const before = await bags();
  const spoil = before.findIndex((id) => /fang|pelt|hide/.test(id));
  await thumbs.tap(`#bags [data-stack="${spoil}"]`);
  await player.wait(0.2);
  await thumbs.tap('#vendor-window .vendor-item');
  await player.wait(0.2);
  expect(await bags()).not.toEqual(before);
  await thumbs.tap('#bags [data-close]');
  expect(await page.isVisible('#vendor-window')).toBe(false);

  await thumbs.quickAction('mobile-menu-bags');
  // While a slow machine still draws the window, the browser takes a tap for a long press.
  await player.wait(1);
  await thumbs.tap('#bags [data-item=militia_vest]');
  // It has more than one use, so he is asked which.
  await thumbs.tap('#ctx-menu .ctx-item');
  await player.until(() => window.__game.world.equipment.chest === 'militia_vest');
  const { fingers } = thumbs;
  await fingers.press(0, await fingers.middleOf('#bags [data-item=recruit_tunic]'));
  await page.waitForSelector('.touch-drag-ghost');
  await fingers.slide(0, await fingers.middleOf('#mobile-drop-world'), 4);
  await fingers.lift(0);
  await thumbs.tap('.discard-item-prompt .btn-primary');
  await player.until(() => !window.__game.world.inventory.some(({ itemId }) => itemId === 'recruit_tunic'));
  await thumbs.tap('#bags [data-close]');

  await talkTo(thumbs, 'marshal_redbrook');
  await thumbs.tap('#quest-dialog .qd-list-item');
  await thumbs.tap('#quest-dialog .btn-primary');
  await player.until(() => window.__game.world.questsDone.has('q_wolves'));
  if (await page.isVisible('#quest-dialog')) await thumbs.tap('#quest-dialog [data-close]');

  const wolf = await player.track('forest_wolf');
  await thumbs.approach(wolf, 4);
  await page.evaluate(toughen, wolf);
  await thumbs.tap('#mobile-action-attack');
  await player.until(isBitten, undefined, 60);
  await thumbs.tap('#death-panel button');
  await player.until(() => window.__game.world.player.ghost);
  const body = await page.evaluate(() => window.__game.world.player.corpsePos);
  if (!body) throw new Error('There is no way back');
  await thumbs.walkTo(body, 8);
  await thumbs.tap('#death-panel button');
  await player.until(() => !window.__game.world.player.ghost && !window.__game.world.player.dead);

  const moved = await page.evaluate(() => [scrollX, scrollY, visualViewport?.scale, getSelection()?.toString()]);
  expect(moved).toEqual([0, 0, 1, '']);
  expect(player.faults).toEqual([]);
});
