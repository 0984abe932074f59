// What holds the page's thread in one go, in that thread's own time: on a busy machine the wall's clock would blame the
// game for whatever else runs there. Waiting for the driver takes none.
import type { ScriptedPlayer } from '../../e2e/player';

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  /** Microseconds, and how long it took; `tts` and `tdur` are those of the thread. */
  ts: number;
  dur?: number;
  tts?: number;
  tdur?: number;
  args: { data?: { message?: string } };
}

const [DRAWING, DRAWN] = ['drawing', 'drawn'];

/** The longest task in milliseconds, besides the render call. */
export async function longestTask(player: ScriptedPlayer, during: () => Promise<unknown>): Promise<number> {
  const { page } = player;
  const browser = page.context().browser();
  if (!browser) throw new Error('The player sits before no browser of his own');
  const forget = await page.evaluateHandle(
    ([drawing, drawn]) => {
      const { screen } = window.__game.renderer;
      const draw = screen.draw.bind(screen);
      screen.draw = () => {
        console.timeStamp(drawing);
        draw();
        console.timeStamp(drawn);
      };
      return () => Reflect.deleteProperty(screen, 'draw');
    },
    [DRAWING, DRAWN],
  );
  await browser.startTracing(page, {
    categories: ['-*', 'devtools.timeline', 'disabled-by-default-devtools.timeline'],
  });
  await during();
  const { traceEvents } = JSON.parse(`${await browser.stopTracing()}`) as { traceEvents: TraceEvent[] };
  await forget.evaluate((go) => go());
  return longestIn(traceEvents);
}

function longestIn(events: readonly TraceEvent[]): number {
  const marks = events.filter(({ args }) => [DRAWING, DRAWN].includes(args.data?.message ?? ''));
  marks.sort((a, b) => a.ts - b.ts);
  const first = marks.findIndex(({ args }) => args.data?.message === DRAWING);
  if (first < 0) throw new Error('No frame was drawn while the tasks were measured');
  const { pid, tid, ts: since } = marks[first];
  let longest = 0;
  for (const task of events) {
    const { ts, dur = 0, tdur = 0 } = task;
    // The tracing itself begins with a long one.
    if (task.name !== 'RunTask' || task.pid !== pid || task.tid !== tid || ts < since || tdur <= longest) continue;
    const drawing = marks
      .filter((mark) => mark.ts >= ts && mark.ts <= ts + dur)
      .reduce((sum, { args, tts = 0 }) => sum + (args.data?.message === DRAWN ? tts : -tts), 0);
    longest = Math.max(longest, tdur - drawing);
  }
  return longest / 1000;
}
