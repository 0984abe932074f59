import { afterEach, expect, it } from 'vitest';
import { resize } from './browser';
import { hiddenFromThumbs } from './hud/windowWalk';
import { ScriptedPlayer } from './player';

let player: ScriptedPlayer;
afterEach(() => player.leave());

async function tabTo(selector: string): Promise<void> {
  const { page } = player;
  for (
    let presses = 0;
    !(await page.evaluate((wanted) => document.activeElement?.matches(wanted), selector));
    presses++
  ) {
    if (presses === 60) throw new Error(`Tab never reaches ${selector}`);
    await page.keyboard.press('Tab');
  }
}

it('leads by keyboard alone from the first page into the world, with the face that was chosen', async () => {
  player = await ScriptedPlayer.visit({ width: 960, height: 540 });
  const { page } = player;
  const { keyboard } = page;
  await page.waitForSelector('#btn-play:focus');
  await keyboard.press('Enter');
  await page.waitForSelector('.mini-class:focus');
  await tabTo('[data-class=druid]');
  await keyboard.press('Space');
  await tabTo('#offline-appearance .segments button:nth-child(2)');
  await keyboard.press('Enter');
  await page.focus('#offline-appearance [role=tab]');
  for (const key of ['ArrowRight', 'ArrowRight']) await keyboard.press(key);
  await tabTo('#offline-appearance select');
  await keyboard.press('ArrowDown');
  const hair = await page.inputValue('#offline-appearance select');

  await tabTo('#char-name');
  await keyboard.type('R2');
  await keyboard.press('Enter');
  expect(await page.textContent('#offline-error')).toContain('2 to 16 letters');
  await keyboard.press('Backspace');
  await keyboard.type('owan');

  await page.evaluate(() => {
    const bar = document.querySelector('.ls-bar') as HTMLElement;
    const seen: number[] = [];
    new MutationObserver(() => {
      seen.push(Number(bar.getAttribute('aria-valuenow')));
      bar.dataset.seen = seen.join();
    }).observe(bar, { attributeFilter: ['aria-valuenow'] });
  });
  await keyboard.press('Enter');
  await player.arrive();

  const percents = (await page.getAttribute('.ls-bar', 'data-seen'))?.split(',').map(Number) ?? [];
  expect(percents).toEqual(percents.toSorted((a, b) => a - b));
  expect(new Set(percents).size).toBeGreaterThan(10);
  expect(
    await page.evaluate(() => {
      const { name, templateId, modularAppearance } = window.__game.world.player;
      return { name, templateId, modularAppearance };
    }),
  ).toMatchObject({ name: 'Rowan', templateId: 'druid', modularAppearance: { gender: 'female', hair } });
  expect(player.faults).toEqual([]);
});

it('has everything on the way in within reach of thumbs, and large enough for them', async () => {
  // The way in has its longest words in French.
  player = await ScriptedPlayer.visit({ touch: true, unseen: true, query: 'lang=fr_FR' });
  const { page } = player;
  const missed: Record<string, string[]> = {};
  for (const wayOn of ['#btn-play', '.game-choice [data-profile=kal7-gameplay-port]', '#char-name']) {
    await page.waitForSelector(wayOn);
    for (const [width, height] of [
      [390, 844],
      [667, 375],
      [1024, 768],
    ]) {
      await resize(page, width, height);
      const faults = await hiddenFromThumbs(page, '#start-screen');
      if (await page.isVisible('#mobile-menu-toggle')) {
        await page.click('#mobile-menu-toggle');
        faults.push(...(await hiddenFromThumbs(page, '.homepage-header')));
        await page.click('#mobile-menu-toggle');
      }
      if (faults.length > 0) missed[`before ${wayOn}, ${width} x ${height}`] = faults;
    }
    await page.click(wayOn);
  }
  expect(missed).toEqual({});
});

it('plays a film behind the menu that begins as the painting, and rests it behind a character', async () => {
  player = await ScriptedPlayer.visit();
  const { page } = player;
  await page.waitForSelector('.trailer-playing');
  const unlikeness = await page.evaluate(async () => {
    const film = document.getElementById('bg-home') as HTMLVideoElement;
    film.pause();
    film.currentTime = 0;
    await new Promise((resolve) => film.addEventListener('seeked', resolve, { once: true }));
    const painting = document.querySelector('.start-poster') as HTMLImageElement;
    const [one, other] = [film, painting].map((picture) => {
      const pen = new OffscreenCanvas(64, 36).getContext('2d') as OffscreenCanvasRenderingContext2D;
      pen.drawImage(picture, 0, 0, 64, 36);
      return pen.getImageData(0, 0, 64, 36).data;
    });
    await film.play();
    return one.reduce((sum, value, at) => sum + Math.abs(value - other[at]), 0) / one.length;
  });
  expect(unlikeness).toBeLessThan(4);
  await page.click('#btn-play');
  await page.waitForFunction(() => (document.getElementById('bg-home') as HTMLVideoElement).paused);
});

it('ends in a message and a way back when the picture cannot be built', async () => {
  player = await ScriptedPlayer.visit();
  await player.page.evaluate(() => {
    (document.getElementById('game-canvas') as HTMLCanvasElement).getContext = () => null;
  });
  await expect(player.enter()).rejects.toThrow('The world could not be built');
  await player.page.click('#disconnect-overlay button');
  await player.page.waitForSelector('#btn-play:enabled');
});

it('lowers the graphics after an entry that took the page down, and starts with broken settings', async () => {
  player = await ScriptedPlayer.visit();
  await player.page.evaluate(() => {
    localStorage.qel_settings = '{"graphicsPreset":3,"uiScale":"huge","fromTheFuture":[1]';
    localStorage.qel_entry_guard = JSON.stringify({ preset: 3, at: Date.now() });
  });
  await player.page.reload();
  await player.page.waitForSelector('#btn-play:enabled');
  expect(await player.page.textContent('#entry-guard-banner')).toContain('Medium');
  await player.page.reload();
  await player.page.waitForSelector('#btn-play:enabled');
  expect(await player.page.isVisible('#entry-guard-banner')).toBe(false);
});
