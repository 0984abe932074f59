// @vitest-environment happy-dom
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { crestFallbackAttributes } from './crestMarkup';
import { applyCrestFallbacks, clearCrestFallback, setCrestImage } from './crests';
import { iconImageUrl, proceduralIconImageUrl } from './images';
import { paintIconFrame } from './paintIconFrame';
import { answerIconRequest } from './renderIconPng';
import { fallbackIconRecipe } from './resolveIconRecipe';
import { dedupeWarmList, entriesOf, runWarmQueue, warmIcon } from './warming';
import { requestIcon } from './workerClient';

// This page has no canvas: a painted icon is known by its seed text.
vi.mock('./paintIconFrame', () => ({
  paintIconFrame: vi.fn((canvas, _recipe, seedText) => Object.assign(canvas, { toDataURL: () => `data:,${seedText}` })),
}));

beforeEach(() => {
  // Call counts start anew, but what the icon modules have stored stays, since nothing reloads
  // them. A test that counts paints needs ids that no earlier test has painted.
  vi.clearAllMocks();
});
afterEach(() => {
  // Undone here and not at the end of a test, so that a failed expectation cannot leave stubs or a
  // stopped clock to the next one.
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

test('an icon is painted once for each size, and not at all where it has a file', () => {
  // Four requests but two distinct sizes; with the item below served from its file, the painter
  // must have run exactly twice.
  for (const size of [96, 20, 96, 20])
    expect(iconImageUrl('ability', 'smite', size)).toBe(`data:,ability|smite|${size}`);
  expect(iconImageUrl('item', 'keen_dirk')).toBe('/ui/items/keen_dirk.webp');
  expect(paintIconFrame).toHaveBeenCalledTimes(2);
});

describe('warming', () => {
  test('two askers share one request, and the page then paints nothing', async () => {
    const operations = { requestIcon: vi.fn(async () => new Blob()), toDataUrl: async () => 'data:,worker' };
    const warm = () => warmIcon('item', 'worn_sword', 96, 'procedural', operations);
    expect(warmIcon('item', 'worn_sword', 96, 'default', operations)).toBeNull();
    const first = warm();
    // Compares the promise itself: while the first request is under way, a second asker must get
    // the same one and not an equal copy.
    expect(warm()).toBe(first);
    await first;
    expect(warm()).toBeNull();
    expect(operations.requestIcon).toHaveBeenCalledOnce();
    // An icon painted by the page would carry its seed text here, so this value can only come from
    // the warmed result.
    expect(proceduralIconImageUrl('item', 'worn_sword')).toBe('data:,worker');
  });

  test("the caller's entries come first and count once", () => {
    const { entries, priorityCount } = dedupeWarmList(entriesOf('ability', ['renew', 'attack', 'renew']));
    expect(entries.slice(0, 2).map(({ id }) => id)).toEqual(['renew', 'attack']);
    // Three entries raise the count by just one: the second `renew` is dropped, and one of the two
    // ids left already belongs to the default head.
    expect(priorityCount).toBe(dedupeWarmList().priorityCount + 1);
    expect(entries.filter(({ id }) => id === 'renew')).toHaveLength(1);
  });

  test('the head runs at once and past failures, the rest in idle time until it is cancelled', async () => {
    vi.useFakeTimers();
    const idle: IdleRequestCallback[] = [];
    vi.stubGlobal('requestIdleCallback', (callback: IdleRequestCallback) => idle.push(callback));
    // Runs the oldest waiting callback with a made-up deadline, and does nothing if none waits.
    // Cancelling does not empty this list, so a callback may still run after it and must then warm
    // nothing.
    const idleFor = async (ms: number, didTimeout = false) => idle.shift()?.({ didTimeout, timeRemaining: () => ms });
    let warmed = '';
    // Fails in both possible ways, `a` by throwing at once and `b` by a rejected promise. The id
    // is noted first, so failed attempts show up in `warmed` too.
    const warm = (_kind: string, id: string) => {
      warmed += id;
      if (id === 'a') throw new Error('no');
      return id === 'b' ? Promise.reject(new Error('no')) : Promise.resolve();
    };
    const cancel = runWarmQueue(entriesOf('item', 'abcdefg'), { warm, eagerCount: 3 });
    await vi.runAllTimersAsync();
    // Two milliseconds are too few to start on `d`. The next two calls, one with 10 ms left and
    // one with none but timed out, bring `d` and `e`.
    await idleFor(2);
    expect(warmed).toBe('abc');
    await idleFor(10);
    await idleFor(0, true);
    cancel();
    await idleFor(10);
    expect(warmed).toBe('abcde');
  });

  test('replies find their requests; a worker that fails takes all with it and is not started again', async () => {
    const workers: Pick<Worker, 'postMessage' | 'terminate'>[] = [];
    vi.stubGlobal('OffscreenCanvas', class {});
    vi.stubGlobal(
      'Worker',
      class {
        postMessage = vi.fn();
        terminate = vi.fn();
        constructor() {
          workers.push(this);
        }
      },
    );
    const [lost, refused, served] = ['a', 'b', 'c'].map((id) => requestIcon('item', id, 96));
    const worker = workers[0] as Worker;
    const blob = new Blob();
    // Takes the id from the message that was posted. The answers come in reverse order, so they
    // can be matched by id only, and call 0 stays open until the worker fails.
    const reply = (call: number, answer: object) =>
      worker.onmessage?.(
        new MessageEvent('message', {
          data: { requestId: vi.mocked(worker.postMessage).mock.calls[call][0].requestId, ...answer },
        }),
      );
    reply(2, { blob });
    reply(1, { error: 'no ink' });
    worker.onerror?.(new ErrorEvent('error'));
    // Nothing is awaited between the replies and this point; otherwise the rejections could be
    // reported as unhandled before these expectations catch them.
    await Promise.all([
      expect(served).resolves.toBe(blob),
      expect(refused).rejects.toThrow('no ink'),
      expect(lost).rejects.toThrow('worker failed'),
    ]);
    // The failure is remembered by the module, so later tests in this run cannot get a worker from
    // `requestIcon` either.
    expect(requestIcon('item', 'd', 96)).toBeNull();
    expect(workers).toHaveLength(1);
  });

  test('the worker answers a failure instead of dying of it', async () => {
    vi.stubGlobal('OffscreenCanvas', undefined);
    expect(await answerIconRequest({ requestId: 7, kind: 'item', id: 'a', recipe: fallbackIconRecipe })).toEqual({
      requestId: 7,
      error: 'OffscreenCanvas is unavailable',
    });
  });
});

describe('crest images', () => {
  test('a failed file gives way to the crest that the image shows by then', () => {
    // `complete` is read-only on an image, hence the redefinition. False means still loading, so
    // only the error event sent below can bring the fallback.
    const image = Object.defineProperty(document.createElement('img'), 'complete', { value: false });
    setCrestImage(image, 'class_mage', 40);
    setCrestImage(image, 'class_druid', 40);
    expect(image.getAttribute('src')).toBe('/ui/classes/druid.webp');
    image.dispatchEvent(new Event('error'));
    expect(image.getAttribute('src')).toBe('data:,crest|class_druid|40');
    clearCrestFallback(image);
    image.src = '/other.png';
    image.dispatchEvent(new Event('error'));
    expect([image.getAttribute('src'), image.className]).toEqual(['/other.png', '']);
  });

  test('an image that failed before it was wired falls back at once', () => {
    document.body.innerHTML = `<img src="/gone.webp" alt="Boss" ${crestFallbackAttributes('status_boss', 20, { decorative: true })}>`;
    // The load is over before the wiring and no error event follows, so `applyCrestFallbacks` has
    // to notice the failure itself.
    const image = Object.defineProperty(document.body.firstChild as HTMLImageElement, 'complete', { value: true });
    applyCrestFallbacks(document.body);
    expect([image.getAttribute('src'), image.alt]).toEqual(['data:,crest|status_boss|20', '']);
  });

  test('ids and sizes that are not plain never reach the markup', () => {
    // The quote would close the attribute and let the rest of the id in as markup of its own.
    expect(() => crestFallbackAttributes('a" onload="x', 20)).toThrow('unsafe crest fallback id');
    expect(() => crestFallbackAttributes('class_mage', 12.5)).toThrow('invalid crest fallback size: 12.5');
  });
});
