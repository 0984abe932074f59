// The map editor on `medium`, without the graphics card's share, which software would have to do here.
import { MapAuthor } from '../../../e2e/editor/mapAuthor';
import type { Point } from '../../../src/game/content/shared/geometry';
import type { Placement, TerrainEdit } from '../../../src/game/content/zones/assembly';
import { type Row, row } from '../table';

const MOST = 4000; // stamps, and placements
const STAMPS = 7;
const MAPS = 10;
const MODELS = 20;

/**
 * Sorts a copy, so the caller's order stays. Seven values give index 3; an even number gives the
 * upper of the two middle ones.
 */
const median = (values: readonly number[]): number => values.toSorted((a, b) => a - b)[values.length >> 1];

/** From the press to the first frame that shows the new ground. */
async function stampTime(author: MapAuthor, at: Point): Promise<number> {
  // The promise is handed over inside an object. A bare promise would be awaited by
  // evaluateHandle, which would then never return, as the press that settles it comes only
  // afterwards.
  const shown = await author.page.evaluateHandle(({ x, z }) => {
    const ground = () => window.__editor.viewport3d?.renderer?.land.terrain.fineChunkAt(x, z);
    const before = ground();
    const time = new Promise<number>((resolve) => {
      const begin = () => {
        const pressedAt = performance.now();
        // The ground counts as new once fineChunkAt returns something other than it did before the
        // press, so this is a comparison by identity, made once a frame.
        const look = () => (ground() === before ? requestAnimationFrame(look) : resolve(performance.now() - pressedAt));
        requestAnimationFrame(look);
      };
      // Listening on the window in the capture phase, this runs before the handlers of the
      // elements below it, so their work is part of the time. It is gone after one press and
      // cannot disturb the next stamp.
      window.addEventListener('pointerdown', begin, { capture: true, once: true });
    });
    return { time };
  }, at);
  await author.use('r', [at.x, at.z]);
  return shown.evaluate(({ time }) => time);
}

/**
 * Seven stamps in a row, 6 yards apart, from 20 yards on one side of the hub to 16 on the other.
 * Waiting for quiet after each keeps the work of one out of the time of the next.
 */
async function stampTimes(author: MapAuthor, hub: Point): Promise<number> {
  const times: number[] = [];
  for (let stamp = 0; stamp < STAMPS; stamp++) {
    times.push(await stampTime(author, { x: hub.x - 20 + 6 * stamp, z: hub.z + 6 }));
    await author.quiet();
  }
  return median(times);
}

/** The longest that the page's thread was held, from the press until all follows the new ground: with the render call, and without. */
async function longestTask(author: MapAuthor, hub: Point): Promise<{ whole: number; besides: number }> {
  // The page sends itself a message, and sends another whenever one arrives. A message can only be
  // handled when the thread is free, so the gap between two of them shows how long it was held.
  // Closing the port ends the loop.
  const watch = await author.page.evaluateHandle(() => {
    const { port1, port2 } = new MessageChannel();
    const renderer = window.__editor.viewport3d?.renderer;
    const watch = { whole: 0, besides: 0, stop: () => port1.close() };
    let last = performance.now();
    let frame = renderer?.frame.index;
    port1.onmessage = () => {
      const now = performance.now();
      // If the frame index has moved since the last message, a frame was drawn in this gap and its
      // submit time is taken off. A gap of 60 ms with 45 ms of submit gives 60 for whole and 15
      // for besides.
      const drawing = frame === renderer?.frame.index ? 0 : (renderer?.lastFrameStats.phaseMs.submit ?? 0);
      watch.whole = Math.max(watch.whole, now - last);
      watch.besides = Math.max(watch.besides, now - last - drawing);
      frame = renderer?.frame.index;
      last = now;
      port2.postMessage(null);
    };
    port2.postMessage(null);
    return watch;
  });
  await author.use('r', [hub.x - 50, hub.z + 30], [hub.x, hub.z + 34], [hub.x + 50, hub.z + 30]);
  await author.quiet();
  return watch.evaluate(({ whole, besides, stop }) => {
    stop();
    return { whole, besides };
  });
}

/** Median milliseconds of a frame besides the render call, and the calls of its colour pass. */
const frameCost = ({ page }: MapAuthor): Promise<{ outside: number; calls: number }> =>
  page.evaluate(async () => {
    const renderer = window.__editor.viewport3d?.renderer;
    if (!renderer) throw new Error('There is no 3D view');
    const outside: number[] = [];
    // One reading a frame for 120 frames; index 60 of the sorted values is then the median.
    while (outside.length < 120) {
      await new Promise(requestAnimationFrame);
      const { total, submit } = renderer.lastFrameStats.phaseMs;
      outside.push(total - submit);
    }
    const { calls, shadowCalls } = renderer.perfStats();
    return { outside: outside.sort((a, b) => a - b)[60], calls: calls - shadowCalls };
  });

/**
 * Pushes straight into the map's lists, so the lattice and the 3D view have to be told afterwards.
 * It resolves when the placed models are ready, or a measurement that follows could miss some of
 * them.
 */
const fill = (author: MapAuthor, extra: { terrainEdits?: TerrainEdit[]; placements?: Placement[] }): Promise<void> =>
  author.page.evaluate(async ({ terrainEdits = [], placements = [] }) => {
    const { map } = window.__editor;
    map.terrainEdits.push(...terrainEdits);
    map.placements.push(...placements);
    window.__editor.terrainEditsMutated();
    window.__editor.viewport3d?.rebuildPlacements();
    await window.__editor.viewport3d?.renderer?.placedAssets?.ready;
  }, extra);

/** Of the page's memory after the last map, what it had after the second; and the most 3D contexts alive. */
async function openMaps(author: MapAuthor) {
  const { page } = author;
  const memory: number[] = [];
  const session = await author.context.newCDPSession(page);
  let contexts = 0;
  for (let map = 0; map < MAPS; map++) {
    await author.press('New');
    await page.getByRole('button', { name: 'OK', exact: true }).click();
    await author.ready();
    await author.quiet();
    // Collected first, so that the reading holds what is still in use and not what merely awaits
    // collection.
    await session.send('HeapProfiler.collectGarbage');
    memory.push(
      await page.evaluate(
        () => (performance as unknown as { memory: { usedJSHeapSize: number } }).memory.usedJSHeapSize / 1e6,
      ),
    );
    contexts = Math.max(contexts, await page.evaluate(() => window.liveContexts()));
  }
  // The second map is the base, so that whatever the page loads just once, for the first, does not
  // pass for growth.
  return { contexts, second: memory[1], last: memory[MAPS - 1] };
}

export async function measure(): Promise<Row[]> {
  const author = await MapAuthor.visit({ width: 1280, height: 720, query: 'gfx=medium', unseen: true });
  try {
    await author.quiet();
    const hub = await author.page.evaluate(() => window.__editor.content.zones[0].hub);
    const stamp = await stampTimes(author, hub);
    const task = await longestTask(author, hub);

    await author.page.keyboard.press('p');
    await author.page.locator('.ed-tile').first().waitFor();
    const models = await author.page.evaluate(() =>
      ['foliage', 'nature'].flatMap((category) => window.__editor.palette.idsIn(category)),
    );
    await author.page.keyboard.press('v');
    // Taken before the placements are there. The rows subtract it from the full view, which leaves
    // what the placements add.
    const bare = await frameCost(author);
    // Rows of 63 points, 1.3 yards apart, so 4,000 points fill about 81 by 82 yards. Point 64 is
    // the second of the second row, at hub.x - 38.7 and hub.z - 8.7.
    const near = (i: number): Point => ({ x: hub.x - 40 + (i % 63) * 1.3, z: hub.z - 10 + Math.floor(i / 63) * 1.3 });
    // The models take turns, so each of the first 20 ids is placed 200 times.
    const placements = Array.from({ length: MOST }, (_, i) => ({
      assetId: models[i % MODELS],
      ...near(i),
      rotY: i,
      scale: 0.4,
      collide: false,
    }));
    await fill(author, { placements });
    const full = await frameCost(author);

    // Counts the edits made by the strokes above as well. With 100 known, 3,892 are added, which
    // makes 3,992 and leaves room under 4,000 for the seven stamps that are timed next. Raising
    // and lowering take turns, so overlapping edits largely cancel out.
    const known = await author.page.evaluate(() => window.__editor.map.terrainEdits.length);
    const terrainEdits = Array.from({ length: MOST - known - STAMPS - 1 }, (_, i) => ({
      ...near(i),
      radius: 14,
      delta: i % 2 ? 0.5 : -0.5,
      falloff: 'smooth' as const,
    }));
    await fill(author, { terrainEdits });
    await author.quiet();
    const crowded = await stampTimes(author, hub);
    await author.page.evaluate(() => {
      window.__editor.dirty = false;
    });
    const maps = await openMaps(author);
    return [
      row('from a stamp to its ground being shown', stamp, 'ms', 100, 'ms budget', 1),
      row(`  on a map with ${MOST} stamps`, crowded, 'ms', 200, 'ms budget', 1),
      row('longest page task in a stroke of 100 yards', task.whole, 'ms', 50, 'ms budget', 1),
      row('  the same, besides the render call', task.besides, 'ms', task.whole, 'ms of it'),
      row(`${MOST} placements of ${MODELS} models in view`, full.calls - bare.calls, 'more calls', 100, 'budget', 1),
      row('  the same, outside the render call', full.outside - bare.outside, 'ms more', 1, 'ms budget', 1),
      row(`3D contexts while ${MAPS} maps are opened`, maps.contexts, 'alive', 2, 'budget', 1),
      row('  memory after the last', maps.last, 'MB', maps.second, 'MB after the second', 1.1),
    ];
  } finally {
    await author.leave();
  }
}
