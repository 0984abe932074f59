// How long the page's thread is held by a window that opens: all of its content, and its layout.
import { ScriptedPlayer } from '../../../e2e/player';
import { deedIds } from '../../../src/game/content/deeds/deedTable';
import { itemDefs } from '../../../src/game/content/items/itemDefs';
import { type Row, row } from '../table';

/**
 * The slowest of these sets the limit for the two in `FULL`, so the limit moves with the machine
 * it runs on.
 */
const OTHERS = ['char', 'spellbook', 'talents', 'questlog'] as const;
const FULL = ['deeds', 'reliquary'] as const;
/**
 * Odd, so that the sorted times have one in the middle: `9 >> 1` is index 4.
 */
const OPENINGS = 9;

/** Medians in milliseconds. The first opening fetches the window, and isn't counted. */
function timeOpenings({ page }: ScriptedPlayer, names: readonly (typeof OTHERS | typeof FULL)[number][]) {
  // The function runs in the page, where this module's constants don't exist, so the names and the
  // count are handed over as arguments.
  return page.evaluate(
    async ([wanted, openings]) => {
      const { hud } = window.__game;
      const medians: number[] = [];
      for (const name of wanted) {
        const view = await hud.window(name);
        const times: number[] = [];
        // `<=` makes ten rounds of nine openings; `slice(1)` below drops the first.
        for (let opening = 0; opening <= openings; opening++) {
          const start = performance.now();
          // Not every window has `open`. `toggle` does the same here, as each round ends with the
          // window closed.
          if ('open' in view) view.open();
          else view.toggle();
          // Asking for the box forces the browser to lay the window out at once, inside the
          // measured time instead of in the next frame.
          view.root.getBoundingClientRect();
          times.push(performance.now() - start);
          // Three frames pass before closing and one after it, outside the measured time, so that
          // what the window still does after opening doesn't run into the next round.
          for (let frame = 0; frame < 3; frame++) await new Promise(requestAnimationFrame);
          view.close();
          await new Promise(requestAnimationFrame);
        }
        medians.push(times.slice(1).sort((a, b) => a - b)[openings >> 1]);
      }
      return medians;
    },
    [names, OPENINGS] as const,
  );
}

export async function measure(): Promise<Row[]> {
  const player = await ScriptedPlayer.visit({ width: 1280, height: 720, query: 'gfx=low', unseen: true });
  try {
    // Every second deed is earned, starting with the first, which makes the book half full. All
    // items count as discovered, so the reliquary has everything to show.
    await player.enterAs({
      level: 20,
      saved: {
        deedsEarned: Object.fromEntries(deedIds.filter((_, index) => index % 2 === 0).map((id) => [id, '2026-03-14'])),
        deedStats: { counters: {}, itemsDiscovered: Object.keys(itemDefs), visited: [], dungeonClears: {} },
      } as object,
    });
    await player.wait(1);
    const slowest = Math.max(...(await timeOpenings(player, OTHERS)));
    // In the order of `FULL`, as the medians come back in the order of the names.
    const [deeds, reliquary] = await timeOpenings(player, FULL);
    return [
      row('the Book of Deeds opens, half full', deeds, 'ms', slowest, 'ms, the slowest of four other windows', 1),
      row('the reliquary opens, full', reliquary, 'ms', slowest, 'ms, the slowest of four other windows', 1),
    ];
  } finally {
    await player.leave();
  }
}
