// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest';
import type { HudPicture, PortraitSubject } from '../hud/services';
import { PortraitCache } from './portraitCache';
import { fillPendingPortraits, portraitChipElement, portraitChipHtml } from './portraitChip';
import type { PortraitEncoder } from './portraitEncoder';
import { previewPrewarmUnits, schedulePreviewPrewarm } from './previewPrewarm';

vi.mock('../../icons/images', () => ({
  iconImageUrl: (_kind: string, id: string) => `crest:${id}`,
  iconBackdropUrl: () => null,
  proceduralIconImageUrl: (_kind: string, id: string) => `drawn:${id}`,
}));

const settled = () => new Promise((resolve) => setTimeout(resolve));

function portraits(
  capture = vi.fn(async (..._how: unknown[]) => ({}) as ImageBitmap),
  encoder = { takesBitmaps: true, encode: async (): Promise<string | null> => `data:${capture.mock.calls.length}` },
) {
  const picture = {
    portraitKey: (subject: PortraitSubject) => `${Object.values(subject).slice(0, 2)}`,
    capturePortrait: capture,
  } as unknown as HudPicture;
  return { capture, cache: new PortraitCache(picture, encoder as unknown as PortraitEncoder) };
}

it('faces taken in advance never push out one that is shown', async () => {
  const { capture, cache } = portraits();
  cache.urlOf({ cls: 'mage' });
  await settled();
  for (let skin = 0; skin < 120; skin++) await cache.prepare({ cls: 'rogue', skin });
  expect(cache.urlOf({ cls: 'mage' })).toBe('data:1');
  expect(capture).toHaveBeenCalledTimes(121);
});

it('a face that the worker fails at is taken again at once without it', async () => {
  const encoder = {
    takesBitmaps: true,
    encode: async () => {
      const url = encoder.takesBitmaps ? null : 'data:read';
      encoder.takesBitmaps = false;
      return url;
    },
  };
  const { capture, cache } = portraits(undefined, encoder);
  cache.urlOf({ cls: 'mage' });
  await settled();
  expect(cache.urlOf({ cls: 'mage' })).toBe('data:read');
  expect(capture.mock.calls.map((call) => call[3])).toEqual(['transfer', 'readback']);
});

it('a chip shows the crest until its face has been taken, and is then filled in place', async () => {
  const { cache } = portraits();
  const hud = { portraitUrl: cache.urlOf.bind(cache) };
  document.body.innerHTML = [0, 3]
    .map((skin) => portraitChipHtml(hud, { cls: 'mage', name: 'Ada', skin, deferSource: skin > 0 }))
    .join('');
  const sources = () => [...document.querySelectorAll('.portrait-img')].map((image) => image.getAttribute('src'));
  expect(sources()).toEqual(['crest:class_mage', null]);
  await settled();
  fillPendingPortraits(hud, document, { cls: 'mage', skin: 0 });
  expect([sources()[0], sources()[1]]).toEqual([expect.stringMatching(/^data/), null]);
  fillPendingPortraits(hud);
  await settled();
  expect(sources()[1]).toMatch(/^data/);
  expect(document.querySelectorAll('.is-fallback')).toHaveLength(0);
});

it('a chip by itself turns into the face, and a crest whose file fails is drawn', async () => {
  const { cache } = portraits();
  const holder = portraitChipElement({ portraitUrl: cache.urlOf.bind(cache) }, { cls: 'rogue', name: 'Ada' });
  const [face, badge] = holder.querySelectorAll('img');
  for (const image of [face, badge]) image.dispatchEvent(new Event('error'));
  expect([face.src, badge.src]).toEqual(['drawn:class_rogue', 'drawn:class_rogue']);
  await settled();
  expect(holder.querySelector<HTMLImageElement>('.portrait-img')?.src).toMatch(/^data/);
});

it('a face that comes late is not given to whoever is looked at by then', async () => {
  const { cache } = portraits();
  const hud = { portraitUrl: cache.urlOf.bind(cache) };
  const within = document.createElement('div');
  within.innerHTML = portraitChipHtml(hud, { cls: 'rogue', name: 'Ada', within });
  within.innerHTML = portraitChipHtml(hud, { cls: 'mage', name: 'Bo', within });
  await settled();
  expect(within.querySelector('.portrait-chip:not(.is-fallback)')?.getAttribute('data-cls')).toBe('mage');
});

it('makes previews ready one at a time, holds them while the sheet is open, and goes on after a failure', async () => {
  const work = { renderCharShell: vi.fn(), prewarmCharSkin: vi.fn(), renderPortrait: vi.fn() };
  const units = previewPrewarmUnits({
    includeCharFamily: true,
    playerClass: 'mage',
    warmCharSkins: true,
    skinCount: () => 2,
    ...work,
    allClasses: ['mage', 'rogue'],
    cardPoses: [{ clips: ['cheer'], fraction: 0.5 }],
  });
  expect(units.map(({ label }) => label.slice(8))).toEqual([
    ...['char-window', 'char-skin:0', 'char-skin:1', 'card-pose:0'],
    ...[
      'portrait:mage:0:headshot',
      'portrait:mage:1:headshot',
      'portrait:rogue:0:headshot',
      'portrait:rogue:1:headshot',
    ],
  ]);
  work.renderCharShell.mockRejectedValue(new Error('no context'));
  const delays: number[] = [];
  const onUnitError = vi.fn();
  const schedule = schedulePreviewPrewarm(units, {
    isFamilyBusy: () => delays.length < 2,
    hasHeadroom: () => delays.length !== 4,
    delay: async (ms) => {
      delays.push(ms);
      if (delays.length === 6) schedule.cancel();
    },
    enqueue: async (_label, run) => run(),
    onUnitError,
  });
  await schedule.done;
  expect(delays).toEqual([250, 250, 750, 750, 250, 750]);
  expect(onUnitError).toHaveBeenCalledExactlyOnceWith('preview:char-window', expect.any(Error));
  expect([work.prewarmCharSkin.mock.calls.length, work.renderPortrait.mock.calls.length]).toEqual([2, 0]);
});
