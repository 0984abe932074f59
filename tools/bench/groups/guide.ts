import { ScriptedPlayer } from '../../../e2e/player';
import { type Row, row } from '../table';

const TIMES = 15;

/** Its heaviest page, and its search, as a reader has them: from the click or the letter to the finished page. */
export async function measure(): Promise<Row[]> {
  const player = await ScriptedPlayer.visit({ url: `${process.env.GAME_URL}wiki`, width: 1280, height: 720 });
  const { page } = player;
  // Without a transition a click returns when its page is drawn.
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await page.waitForSelector('body[data-guide-route=home]');
  const { rendering, searching } = await page.evaluate((times) => {
    const median = (task: () => void): number => {
      const taken = Array.from({ length: times }, () => {
        const start = performance.now();
        task();
        return performance.now() - start;
      });
      return taken.sort((a, b) => a - b)[Math.floor(times / 2)];
    };
    const quests = document.querySelector<HTMLElement>('[data-sub=quests]');
    const field = document.querySelector<HTMLInputElement>('#guide-search-input');
    if (!quests || !field) throw new Error('The guide has lost its menu');
    const rendering = median(() => quests.click());
    field.value = 'the';
    return { rendering, searching: median(() => field.dispatchEvent(new Event('input'))) };
  }, TIMES);
  await player.leave();
  return [
    row("the guide's page of all quests, drawn", rendering, 'ms', 50, 'ms budget', 1),
    row("an answer of the guide's search", searching, 'ms', 5, 'ms budget', 1),
  ];
}
