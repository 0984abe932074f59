import { afterAll, beforeAll, expect, it } from 'vitest';
import { ScriptedPlayer } from '../player';
import { PadPlayer } from './padPlayer';
import { talkTo } from './talking';
import { isBitten, toughen } from './thumbs';

// A first hour from a sofa: neither keyboard nor mouse, and no pointer that a stick moves.

const WOLVES = 8;
let player: ScriptedPlayer;
let hands: PadPlayer;

beforeAll(async () => {
  player = await ScriptedPlayer.visit({ width: 1280, height: 720, query: 'gfx=low' });
  hands = await PadPlayer.plugIn(player);
  await hands.enter('mage');
  // So strong that wolves are no danger on a slow machine, where every press takes him a while.
  await player.become({ cls: 'mage', level: 12, bags: { baked_bread: 10, spring_water: 20, woven_robe: 1 } });
});
afterAll(() => player?.leave());

const held = () => player.page.evaluate(() => window.__game.world.inventory.map(({ itemId }) => itemId));

/** Out of the bags, sitting down for as long as it takes. */
async function rest(): Promise<void> {
  const { pad } = hands;
  // He may have come off unhurt, and nobody eats or drinks for nothing.
  await player.page.evaluate(() => Object.assign(window.__game.world.player, { hp: 1, resource: 1 }));
  await pad.press('UP');
  await hands.choose('#bags [data-item=baked_bread]');
  await hands.choose('#bags [data-item=spring_water]');
  await pad.press('B');
  await hands.closed();
  const eats = () => window.__game.world.player.eating !== null && window.__game.world.player.drinking !== null;
  await player.until(eats);
  await player.until(() => !window.__game.world.player.eating && !window.__game.world.player.drinking, undefined, 60);
}

it('takes the first quest, kills eight wolves, trades, wears, throws away, hands in, dies and returns', async () => {
  const { page } = player;
  const { pad } = hands;
  await talkTo(hands, 'marshal_redbrook');
  await hands.choose('#quest-dialog .qd-list-item');
  await hands.choose('#quest-dialog .btn-primary');
  await player.until(() => window.__game.world.questLog.has('q_wolves'));
  if (await page.isVisible('#quest-dialog')) await pad.press('B');

  for (let killed = 0; killed < WOLVES; killed++) {
    await hands.approach(await player.track('forest_wolf'), 22);
    const corpse = await hands.fight('RIGHT');
    await hands.approach(corpse, 2.5);
    await pad.press('A');
    await player.wait(0.3);
    if ((await page.evaluate(() => window.__game.world.questLog.get('q_wolves')?.state)) === 'ready') break;
    const isWeak = () => {
      const { resource, maxResource, inCombat } = window.__game.world.player;
      return resource < maxResource * 0.5 && !inCombat;
    };
    if (killed === 0) await player.until(() => !window.__game.world.player.inCombat, undefined, 30);
    if (killed === 0 || (await page.evaluate(isWeak))) await rest();
  }

  await talkTo(hands, 'trader_wilkes');
  await hands.choose('#quest-dialog [data-vendor]');
  await page.waitForSelector('#vendor-window .vendor-item.pad-focus');
  const before = await held();
  // Held for a second it is still one purchase.
  const copper = () => page.evaluate(() => window.__game.world.copper);
  const purse = await copper();
  await pad.down('A');
  await player.wait(0.3);
  const paid = purse - (await copper());
  expect(paid).toBeGreaterThan(0);
  await player.wait(0.8);
  await pad.up('A');
  expect(purse - (await copper())).toBe(paid);
  await hands.choose('#bags [data-item*=wolf]');
  await player.wait(0.2);
  expect(await held()).not.toEqual(before);
  await pad.press('B');
  await pad.press('B');
  await hands.closed();

  await pad.press('UP');
  await hands.choose('#bags [data-item=woven_robe]');
  await player.until(() => window.__game.world.equipment.chest === 'woven_robe');
  // What he wore until now.
  await hands.choose('#bags [data-item=apprentice_robe]', 'Y');
  await hands.choose('.discard-item-prompt .btn-primary');
  await player.until(() => !window.__game.world.inventory.some(({ itemId }) => itemId === 'apprentice_robe'));
  await pad.press('B');
  await hands.closed();

  await talkTo(hands, 'marshal_redbrook');
  await hands.choose('#quest-dialog .qd-list-item');
  await hands.choose('#quest-dialog .btn-primary');
  await player.until(() => window.__game.world.questsDone.has('q_wolves'));
  if (await page.isVisible('#quest-dialog')) await pad.press('B');

  const wolf = await player.track('forest_wolf');
  await hands.approach(wolf, 15);
  await page.evaluate(toughen, wolf);
  await pad.down('LT');
  await pad.press('RIGHT');
  await pad.up('LT');
  await player.until(isBitten, undefined, 60);
  await hands.choose('#death-panel button');
  await player.until(() => window.__game.world.player.ghost);
  const body = await page.evaluate(() => window.__game.world.player.corpsePos);
  if (!body) throw new Error('There is no way back');
  await hands.walkTo(body, 8);
  await pad.press('DOWN');
  await hands.choose('#death-panel button');
  await player.until(() => !window.__game.world.player.ghost && !window.__game.world.player.dead);
  expect(player.faults).toEqual([]);
});

it('picks a talent, gives a cell a spell from the book, moves a slider and logs out', async () => {
  const { page } = player;
  const { pad } = hands;
  await player.become({ cls: 'mage', level: 12, at: { x: 2, z: 6 } });
  await player.until(() => !window.__game.world.player.inCombat, undefined, 20);

  await pad.press('DOWN');
  await hands.choose('#ctx-menu [data-act=talents]');
  await hands.choose('#talents-window [data-spec=frost] .ts-panel-head');
  await hands.choose('#talents-window [data-spec=frost] .ts-view-talents');
  await hands.choose('#talents-window .tal-row-opt:not([aria-disabled=true])');
  await player.until(() => Object.keys(window.__game.world.talents.rows).length > 0);
  await pad.press('B');
  await hands.closed();

  const cell = () =>
    page.evaluate(() => window.__game.hud.padLayer?.hotbar.store.setActions(0).map((action) => action?.id));
  const first = (await cell())?.at(0);
  await pad.down('LB');
  await pad.press('Y');
  await pad.up('LB');
  await hands.focus('#cross-hotbar [data-cell="0"]');
  await pad.press('B');
  expect((await cell())?.at(0)).toBeUndefined();
  await pad.press('A');
  await hands.choose('#spellbook .spell-row[data-ability-id=frostbolt]');
  await hands.choose('#cross-hotbar [data-cell="0"]');
  expect((await cell())?.at(0)).toBe('frostbolt');
  expect(first).not.toBe('frostbolt');
  await pad.press('START');

  await pad.press('START');
  await hands.choose('#options-menu [data-focus-key="hud.options.audio"]');
  await hands.focus('#options-menu input[type=range]');
  const volume = () => page.evaluate(() => window.__game.settings.get('sfxVolume'));
  const loud = await volume();
  await pad.press('LEFT');
  expect(await volume()).toBeLessThan(loud);
  await hands.choose('#options-menu [data-focus-key=back]');
  await hands.choose('#options-menu [data-focus-key="hud.options.logout"]');
  await hands.focus('#confirm-dialog [data-ok]');
  // The page goes while the button is still down.
  await pad.down('A').catch(() => {});
  await page.waitForSelector('#btn-play');
  expect(player.faults).toEqual([]);
});
