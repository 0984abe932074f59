// @vitest-environment happy-dom
import { readFileSync } from 'node:fs';
import { beforeEach, expect, it, vi } from 'vitest';

let film: HTMLVideoElement;
let isPlaying: boolean;

beforeEach(() => {
  vi.useFakeTimers();
  vi.resetModules();
  vi.unstubAllGlobals();
  localStorage.clear();
  [, document.body.innerHTML] = /<body[^>]*>([\s\S]*)<\/body>/.exec(readFileSync('index.html', 'utf8')) ?? [];
  film = document.querySelector('#bg-home') as HTMLVideoElement;
  isPlaying = false;
  film.play = async () => {
    isPlaying = true;
  };
  film.pause = () => {
    isPlaying = false;
  };
});

it('plays after all else has come, where it is seen, and is dropped when a world is entered', async () => {
  const { playStartTrailer, stopStartTrailer } = await import('./trailer');
  const { showTopView, syncStage } = await import('./topViews');
  playStartTrailer(false);
  await vi.advanceTimersByTimeAsync(500);
  expect(film.hasAttribute('src')).toBe(false);
  await vi.advanceTimersByTimeAsync(5000);
  expect(film.getAttribute('src')).toBe(film.dataset.trailerSrc);
  expect(isPlaying).toBe(true);

  const showMaker = (shown: boolean) => {
    document.querySelector('.stage-panel')?.toggleAttribute('hidden', !shown);
    syncStage();
  };
  const steps: [go: () => void, plays: boolean][] = [
    [() => showTopView('#news-view'), false],
    [() => showTopView('#hero-view'), true],
    [() => showMaker(true), false],
    [() => showMaker(false), true],
    [stopStartTrailer, false],
    [syncStage, false],
  ];
  for (const [go, plays] of steps) {
    go();
    await vi.advanceTimersByTimeAsync(500);
    expect(isPlaying, String(go)).toBe(plays);
  }
  expect(film.hasAttribute('src')).toBe(false);
});

it('begins anew as the last picture is due to go, and never in the midst of the film', async () => {
  const { playStartTrailer } = await import('./trailer');
  playStartTrailer(false);
  await vi.advanceTimersByTimeAsync(5000);
  Object.defineProperty(film, 'duration', { value: 16 });
  for (const [at, then] of [
    [8, 8],
    [15.7, 0],
  ]) {
    film.currentTime = at;
    film.dispatchEvent(new Event('timeupdate'));
    await vi.advanceTimersByTimeAsync(299);
    expect(film.currentTime).toBe(then);
  }
});

const matching = (part: string) =>
  vi.stubGlobal('matchMedia', (query: string) => ({ matches: query.includes(part), addEventListener() {} }));

it.each<[string, () => void, highContrast?: boolean]>([
  [
    'a phone',
    () => {
      matching('pointer: coarse');
      vi.stubGlobal('navigator', { maxTouchPoints: 5 });
    },
  ],
  ['who saves data', () => vi.stubGlobal('navigator', { connection: { saveData: true } })],
  ['a system with less motion', () => matching('prefers-reduced-motion')],
  ['a game with less motion', () => localStorage.setItem('qel_settings', JSON.stringify({ reduceMotion: true }))],
  ['who wants a plain ground', () => {}, true],
])('spares %s the film', async (_, prepare, highContrast = false) => {
  prepare();
  const { playStartTrailer } = await import('./trailer');
  playStartTrailer(highContrast);
  await vi.advanceTimersByTimeAsync(5000);
  expect(film.hasAttribute('src')).toBe(false);
  expect(document.querySelector('#start-screen-backdrop.backdrop-static')).toBeTruthy();
});
