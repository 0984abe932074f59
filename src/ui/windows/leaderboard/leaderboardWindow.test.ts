// @vitest-environment happy-dom
import { setImmediate } from 'node:timers/promises';
import { expect, it } from 'vitest';
import { pageOf } from '../../../game/sim/world/standings';
import { find, MARKUP, openOver, textsOf } from '../testHud';
import { LeaderboardWindow } from './leaderboardWindow';

const rows = Array.from({ length: 120 }, (_, at) => {
  return {
    rank: at + 1,
    name: `Hero${at + 1}`,
    cls: 'mage',
    level: 1,
    virtualLevel: 1,
    lifetimeXp: 0,
    realm: MARKUP,
    renown: 5,
  };
});

function openBoards() {
  const waiting: (() => void)[] = [];
  const world = {
    realm: MARKUP,
    cfg: { playerClass: 'mage' },
    player: { name: 'Hero60', level: 1 },
    lifetimeXp: 0,
    leaderboard: (page: number) => new Promise((resolve) => waiting.push(() => resolve(pageOf(rows, page)))),
    deedsLeaderboard: async () => ({ ...pageOf(rows.slice(0, 3)), self: { rank: 2, topPercent: 67 } }),
    guildLeaderboard: () => Promise.reject(new Error('down')),
  };
  const answerLastFirst = async () => {
    for (const answer of waiting.splice(0).reverse()) {
      answer();
      await setImmediate();
    }
  };
  const choose = async (board: string) => {
    find(`[data-leaderboard-tab=${board}]`).click();
    await setImmediate();
  };
  return { window: openOver(LeaderboardWindow, world), answerLastFirst, choose };
}

it('shows the page that was asked for last, and the own line on the others', async () => {
  const { window, answerLastFirst, choose } = openBoards();
  await answerLastFirst();
  expect(textsOf('.lb-page-status, .lb-sticky .lb-rank')).toEqual(['—', 'Page 1 of 3']);

  // The second page is still on its way when he opens the window anew, on the first.
  find('[data-leaderboard-page=next]').click();
  window.toggle();
  window.toggle();
  await answerLastFirst();
  expect(textsOf('.lb-page-status')).toEqual(['Page 1 of 3']);
  find('[data-leaderboard-page=next]').click();
  await answerLastFirst();
  expect(textsOf('.lb-page-status, .lb-mine .lb-rank')).toEqual(['60', 'Page 2 of 3']);

  await choose('guilds');
  expect(find('.lb-error')).not.toBeNull();
  await choose('players');
  await choose('deeds');
  await answerLastFirst();
  expect(textsOf('.lb-mine .lb-realm, .lb-self')).toEqual([MARKUP, 'You: rank 2, top 67%']);
  expect([find('img:not(.lb-crown)'), find('.lb-pager')]).toEqual([null, null]);
});
