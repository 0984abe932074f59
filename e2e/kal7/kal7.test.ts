import { afterAll, beforeAll, expect, it } from 'vitest';
import { resize } from '../browser';
import { Fingers } from '../hands/fingers';
import { PadHands } from '../hands/padHands';
import { layoutFaults } from '../hud/layoutFaults';
import { byThumb, hiddenFromThumbs, padAndDesk, walkWindows } from '../hud/windowWalk';
import { ScriptedPlayer } from '../player';

let player: ScriptedPlayer;

beforeAll(async () => {
  player = await ScriptedPlayer.visit({ width: 800, height: 450, query: 'gfx=low' });
});
afterAll(() => player.leave());

/** In the page: has all be said at once that stands between the thumbs. Answers what then covers the next below it. */
const coveredWords = (): string[] => {
  const { hud } = window.__game;
  const edges = (selector: string) => (document.querySelector(selector) as HTMLElement).getBoundingClientRect();
  const call = document.querySelector('.kal7-gear-call') as HTMLElement;
  const wasHidden = call.hidden;
  call.hidden = false;
  hud.showBanner('Fordwatch Ring', ['+14']);
  hud.showError('Out of range.');
  const downwards = ['#banner', '#error-line', '.kal7-gear-call', '#kal7-ultimate'];
  const covering = downwards.filter((one, index) => {
    const next = downwards[index + 1];
    return next !== undefined && edges(one).bottom > edges(next).top;
  });
  call.hidden = wasHidden;
  return covering;
};

it('chooses the second game, and has it fight by itself', async () => {
  const { page } = player;
  await page.click('#btn-play');
  // Until its classes are there a quick hand would set out in the classic one.
  const isHeld = await page
    .locator('.game-choice [data-profile=kal7-gameplay-port]')
    .evaluate((choice: HTMLElement) => {
      choice.click();
      return document.querySelector<HTMLButtonElement>('#btn-start-offline')?.disabled;
    });
  expect(isHeld).toBe(true);
  await page.waitForSelector('#offline-select .mini-class[data-class=lancer]');
  expect(await page.locator('#offline-select .mini-class').count()).toBe(5);
  await player.enter('lancer', 'Ilvane');

  // The first camp lies outside the village. Where one of them stands, nothing hides him.
  const camp = await page.evaluate(() => {
    const { entities, player } = window.__game.world;
    const away = ({ x, z }: { x: number; z: number }) => Math.hypot(x - player.pos.x, z - player.pos.z);
    const foes = [...entities.values()].filter(({ kind, hostile, dead }) => kind === 'mob' && hostile && !dead);
    const { x, z } = foes.sort((a, b) => away(a.pos) - away(b.pos))[0].pos;
    return { x, z };
  });
  await player.placeAt(camp);
  await page.keyboard.press('Shift+KeyR');
  await player.until(() => window.__game.world.kal7AutoBattleActive());
  await player.until(() => document.getElementById('kal7-auto-battle')?.getAttribute('aria-pressed') === 'true');
  await player.until(() => window.__game.world.xp > 0 || window.__game.world.player.level > 1, undefined, 60);
  await page.keyboard.press('Shift+KeyR');
  await player.until(() => !window.__game.world.kal7AutoBattleActive());
  expect(player.faults).toEqual([]);
});

it('keeps its controls for thumbs apart, and closes every window by its corner', async () => {
  const { page } = player;
  await page.evaluate(() => window.__game.settings.set('interfaceMode', 2));
  // In the village it says that nobody is near.
  await player.standBy('kal7_m01_vila_do_vau_maela_do_vau');
  await page.click('#mobile-auto-battle');
  await page.waitForSelector('.kal7-battle-status:not(:empty)');
  for (const [width, height] of [
    [390, 844],
    [667, 375],
  ]) {
    await resize(page, width, height);
    expect(await layoutFaults(page), `${width} x ${height}`).toEqual([]);
    expect(await page.evaluate(coveredWords), `${width} x ${height}`).toEqual([]);
  }
  await page.click('#mobile-auto-battle');

  // On a phone's side an errand takes two columns, and the goods have to find room beside it.
  await player.standBy('kal7_m01_vila_do_vau_sara_das_ervas');
  await page.click('#mobile-interact');
  await page.waitForSelector('#quest-dialog:has([data-kal7-answer]) [data-vendor]');
  expect(await hiddenFromThumbs(page)).toEqual([]);
  await page.click('#quest-dialog [data-close]');

  expect((await walkWindows(page, byThumb(page, await Fingers.on(page)))).length).toBeGreaterThan(20);
  expect(player.faults).toEqual([]);
});

it('has every window reached and closed from a desk', async () => {
  const { page } = player;
  await page.setViewportSize({ width: 1280, height: 720 });
  await page.evaluate(() => window.__game.settings.set('interfaceMode', 1));
  await page.waitForSelector('#actionbar');
  const pad = await PadHands.plugIn(player);
  expect((await walkWindows(page, padAndDesk(page, pad))).length).toBeGreaterThan(20);

  const config = '.potion-health-config';
  const popover = '.kal7-potion-threshold-popover';
  for (const close of [
    () => page.click(`${popover} .x-btn`),
    () => page.keyboard.press('Escape'),
    () => pad.press('B'),
  ]) {
    await page.evaluate(() => window.__game.hud.padLayer?.focus.turnToPanels());
    await page.waitForSelector('#ui .pad-focus');
    // Whenever it gets there, it begins with the first of them.
    do {
      await page.evaluate((opener) => {
        window.__game.hud.padLayer?.focus.show(document.querySelector(opener));
      }, config);
      await pad.frames();
    } while (!(await page.$(`${config}.pad-focus`)));
    await pad.press('A');
    await page.waitForSelector(popover);
    await close();
    await page.waitForSelector(popover, { state: 'hidden' });
  }
  expect(player.faults).toEqual([]);
});
