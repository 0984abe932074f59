// The game tells of its own pace: to the player, when he should know, and to its server.
import { afterAll, beforeAll, expect, it } from 'vitest';
import { ScriptedPlayer } from './player';

let player: ScriptedPlayer;

beforeAll(async () => {
  player = await ScriptedPlayer.visit({ width: 1100, height: 620, measured: true, query: 'gfx=low' });
  await player.enter();
});
afterAll(() => player.leave());

it('says once that the graphics card is idle, where nothing of the HUD stands', async () => {
  const { page } = player;
  await page.waitForSelector('#gpu-notice:not([hidden])');
  const covered = await page.evaluate(() => {
    const notice = document.getElementById('gpu-notice')?.getBoundingClientRect() ?? new DOMRect();
    const marked = [...document.querySelectorAll<HTMLElement>('[data-covers-world]')];
    return marked
      .filter((part) => part.checkVisibility({ visibilityProperty: true }))
      .filter((part) => {
        const { left, right, top, bottom } = part.getBoundingClientRect();
        return left < notice.right && right > notice.left && top < notice.bottom && bottom > notice.top;
      })
      .map(({ id }) => id);
  });
  expect(covered).toEqual([]);
  await player.open('quest-log-window');
  await page.waitForSelector('#gpu-notice', { state: 'hidden' });
  await page.keyboard.press('Escape');
  await page.click('.gpu-notice-dismiss');
  await page.waitForSelector('#gpu-notice', { state: 'hidden' });
});

it('takes a census that finds an owner for every draw, and leaves no trace', async () => {
  const census = await player.page.evaluate(() => {
    const { perf, renderer } = window.__game;
    const shown = () => renderer.scene.children.map(({ visible }) => visible).join();
    const before = { shown: shown(), programs: renderer.perfStats().programs };
    const taken = perf.runSceneCensus();
    if (!taken) throw new Error('There is no census');
    const unknown = taken.rows.find(({ category }) => category === 'unknown')?.calls ?? 0;
    return {
      before,
      after: { shown: shown(), programs: taken.programs },
      unknownShare: unknown / taken.baseline.calls,
      categories: taken.rows.length,
    };
  });
  expect(census.after).toEqual(census.before);
  expect(census.unknownShare).toBeLessThan(0.05);
  expect(census.categories).toBeGreaterThan(8);
});

it('lets a player put his overlay into a corner', async () => {
  const { page } = player;
  await page.keyboard.press('Escape');
  await page.click('#options-menu [data-focus-key="hudChrome.perf.title"]');
  await page.click('#options-menu [data-focus-key="hudChrome.perf.enabled"]');
  await page.click('#options-menu [data-focus-key="metric-gpu"]');
  const overlay = page.locator('#perf-overlay');
  const from = await overlay.boundingBox();
  if (!from) throw new Error('The overlay does not show');
  await page.mouse.move(from.x + 20, from.y + 20);
  await page.mouse.down();
  await page.mouse.move(600, 300);
  await page.mouse.move(1095, 615);
  await page.mouse.up();
  await page.keyboard.press('Escape');
  await page.waitForSelector('#options-menu', { state: 'hidden' });
  const stored = await page.evaluate(() => JSON.parse(localStorage.qel_perf_overlay));
  expect(stored).toMatchObject({ enabled: true, posX: 1, posY: 1, metrics: { gpu: true } });
  const to = await overlay.boundingBox();
  expect([(to?.x ?? 0) > 700, (to?.y ?? 0) > 300]).toEqual([true, true]);
  expect(await overlay.textContent()).toMatch(/FPS.*SwiftShader/);
});

it('reports to its server, in no more than a leaving page may send', async () => {
  const { page } = player;
  // By itself it would wait for its turn in the minute.
  await page.waitForFunction(() => window.__game.perf.report().seconds > 15);
  await page.evaluate(() => window.__perfReporter?.sendNow());
  await page.waitForFunction(() => (window.__perfReporter?.state.successCount ?? 0) > 0);
  expect(await page.evaluate(() => window.__perfReporter?.state.lastBodyBytes)).toBeLessThan(60_000);
  expect(player.faults).toEqual([]);
});
