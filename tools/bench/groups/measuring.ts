/*
 * Finds what the game's own frame meters cost, by calling them in a tight loop inside the page. It
 * does so on two pages, one without any switch and one with `?perf` and the overlay. The loop
 * never yields, so none of the game's real frames can fall into the measured time.
 * `costOfMeasuring` returns one `Cost` a page, and the order of the queries decides which is
 * which.
 */
import { ScriptedPlayer } from '../../../e2e/player';
import type { RendererMeter } from '../../../src/render/measuring/rendererMeter';
import { type Row, row } from '../table';

const FRAMES = 6000;
const FRAME_MS = 1000 / 60;
/** With `?perf` the scene is walked through in an idle moment, each time after this many frames. */
const FRAMES_A_WALK = 120;
const WALKS = 20;

interface Cost {
  /**
   * Includes a frame's share of the walks.
   */
  msAFrame: number;
  heapKb: number;
  /** Of one walk through the scene; 0 where there is none. */
  walkMs: number;
}

/** What measuring costs in a frame, over a hundred seconds of frames that do nothing else. */
function costOfMeasuring({ page }: ScriptedPlayer): Promise<Cost> {
  return page.evaluate(
    async ([frames, frameMs, walks, framesAWalk]) => {
      const { perf, renderer, hud } = window.__game;
      const overlay = await hud.optionsHooks?.performanceOverlay();
      // Fetched by its name as a string and then cast, so the compiler won't notice if the
      // renderer's field is renamed.
      const meter = Reflect.get(renderer, 'meter') as RendererMeter;
      // If the element is missing, the comparison gives `undefined === false`, and the overlay is
      // left out of the loop.
      const shows = document.getElementById('perf-overlay')?.hidden === false;
      const heap = () => (performance as unknown as { memory: { usedJSHeapSize: number } }).memory.usedJSHeapSize;
      const buckets = ['sim', 'events', 'renderer', 'hud', 'other'] as const;
      // An invented clock that starts five seconds ahead of the real one and advances by a frame's
      // length each round. The meters thus see 100 seconds go by in each run, however quickly the
      // loop is done.
      let now = performance.now() + 5000;
      const run = (count: number): void => {
        for (let i = 0; i < count; i++) {
          now += frameMs;
          perf.frame(frameMs);
          meter.beginFrame();
          meter.endFrame();
          for (const bucket of buckets) perf.bucket(bucket, 1);
          if (shows) overlay?.everyFrame(now);
          perf.tick(now);
        }
      };
      // A first run that isn't counted: by the second the code is warm and buffers that grow with
      // use have had time to grow.
      run(frames);
      // `gc` exists only in a browser started with it exposed. Elsewhere the call is skipped, and
      // older garbage may blur the heap figure.
      Reflect.get(globalThis, 'gc')?.();
      const [startedAt, before] = [performance.now(), heap()];
      run(frames);
      const [msAFrame, heapKb] = [(performance.now() - startedAt) / frames, (heap() - before) / 1024];
      // These frames leave no idle moment between them.
      const walksFrom = performance.now();
      for (let walk = 0; walk < walks; walk++) meter.renderDiagnostics.collect();
      const walkMs = (performance.now() - walksFrom) / walks;
      // A walk is spread over the frames between two of them: one of 6 ms adds 6 / 120 = 0.05 ms
      // to each.
      return { msAFrame: msAFrame + walkMs / framesAWalk, heapKb, walkMs };
    },
    [FRAMES, FRAME_MS, WALKS, FRAMES_A_WALK],
  );
}

export async function measure(): Promise<Row[]> {
  const costs: Cost[] = [];
  for (const query of ['', 'perf']) {
    const player = await ScriptedPlayer.visit({ query, unseen: true });
    try {
      // Stored before the game is entered, so that the setting is already there on the way in.
      if (query) await player.page.evaluate(() => localStorage.setItem('qel_perf_overlay', '{"enabled":true}'));
      await player.enter();
      await player.wait(2);
      costs.push(await costOfMeasuring(player));
    } finally {
      await player.leave();
    }
  }
  // In the order of the queries above: first the page without a switch, then the one with `perf`.
  const [off, on] = costs;
  return [
    row('measuring a frame, no switch on', off.msAFrame, 'ms', 0.05, 'ms budget', 1),
    row('  heap after 100 s of it', off.heapKb, 'KB', 4096, 'KB budget', 1),
    row('  with the overlay and ?perf', on.msAFrame, 'ms', 0.3, 'ms budget', 1),
    row('    of it a walk through the scene, every 2 s', on.walkMs, 'ms', FRAME_MS, 'ms a frame', 1),
  ];
}
