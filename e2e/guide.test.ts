import { gzipSync } from 'node:zlib';
import type { Page } from 'playwright-core';
import { expect, it } from 'vitest';
import { guidePath, guideSequence } from '../src/guide/routes';
import { ScriptedPlayer } from './player';

/** Gzipped kilobytes: all scripts of the guide, and everything that its front page asks for. */
const BUDGET = { scripts: 300, firstView: 1000 };

/** Of all that the page has fetched, or of its scripts. */
async function kilobytes(page: Page, kind = ''): Promise<number> {
  const fetched = await page.evaluate(() => performance.getEntriesByType('resource').map(({ name }) => name));
  const files = [...new Set(fetched)].filter((url) => url.endsWith(kind) && !url.includes('/api/'));
  const sizes = await Promise.all(
    files.map(async (url) => gzipSync(await (await fetch(url)).arrayBuffer()).length / 1000),
  );
  return sizes.reduce((sum, size) => sum + size, 0);
}

it('is read from the start page to its end and back, in one piece and by keys', async () => {
  const player = await ScriptedPlayer.visit({ width: 1280, height: 720 });
  const { page: game } = player;
  await game.waitForLoadState('networkidle');
  const context = game.context();
  const asked: string[] = [];
  const failed: string[] = [];
  context.on('request', (request) => void asked.push(request.url()));
  context.on('response', (response) => void (response.status() >= 400 && failed.push(response.url())));
  await context.addInitScript(`{
    const getContext = HTMLCanvasElement.prototype.getContext;
    HTMLCanvasElement.prototype.getContext = function (kind, ...rest) {
      if (kind.startsWith('webgl')) window.madeWebgl = true;
      return getContext.call(this, kind, ...rest);
    };
  }`);
  const [guide] = await Promise.all([context.waitForEvent('page'), game.click('#nav-btn-wiki')]);
  const shows = (id: string) => guide.waitForSelector(`body[data-guide-route="${id}"]`);
  await shows('home');
  await guide.waitForLoadState('networkidle');
  const { origin } = new URL(guide.url());
  expect(await kilobytes(guide)).toBeLessThan(BUDGET.firstView);

  await guide.evaluate('window.sameLoad = true');
  const ids = guideSequence.map(({ id }) => id);
  for (const [place, id] of ids.entries()) {
    await guide.click(place === 0 ? '.guide-cta-ghost' : '.guide-seq-next');
    await shows(id);
  }
  for (const id of [...ids.slice(0, -1).reverse(), 'home']) {
    await guide.goBack();
    await shows(id);
  }

  for (const [query, anchor] of [
    ['pantano', 'map-m09-pantano-das-lanternas'],
    ['old root', 'quest-M03-Q06'],
  ]) {
    await guide.keyboard.press('/');
    await guide.keyboard.type(query);
    await guide.keyboard.press('ArrowDown');
    await guide.keyboard.press('Enter');
    const found = guide.locator(`#${anchor}.is-target`);
    await found.waitFor();
    const top = (await found.boundingBox())?.y ?? -1;
    expect(top).toBeGreaterThan(60);
    expect(top).toBeLessThan(200);
    await guide.keyboard.press('Escape');
    await guide.locator('#guide-main').focus();
  }
  expect(await guide.evaluate('[window.sameLoad, window.madeWebgl]')).toEqual([true, undefined]);
  expect(await kilobytes(guide, '.js')).toBeLessThan(BUDGET.scripts);

  await guide.goto(`${origin}${guidePath('quests')}#quest-M12-Q03`);
  await guide.locator('#quest-M12-Q03.is-target').waitFor();
  expect(failed).toEqual([]);
  expect(asked.filter((url) => !url.startsWith(origin) && !url.startsWith('data:'))).toEqual([]);
  expect(player.faults).toEqual([]);
  await player.leave();
});
