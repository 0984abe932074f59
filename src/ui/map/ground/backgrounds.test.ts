import { createCanvas, Path2D } from '@napi-rs/canvas';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { installWorld } from '../../../game/content/activeWorld';
import { builtinWorld } from '../../../game/content/builtinWorld';
import { DEFAULT_SEED } from '../../../game/content/shared/constants';
import { paintMapGround } from '../../../game/content/terrain/paint/mapGround';
import { roadDistance } from '../../../game/content/terrain/roads';
import { waterDepthAt } from '../../../game/content/terrain/shore';
import { eastbrookZone } from '../../../game/content/zones/eastbrook/zone';
import { regionView, toWorld } from '../projection';
import { MapBackgrounds } from './backgrounds';
import { GroundLayer } from './groundLayer';
import { SlicedWork } from './slicedWork';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  installWorld(null);
});

test('water and road lie on the map where they lie in the world', () => {
  const region = { minX: -120, maxX: -40, minZ: 30, maxZ: 110 };
  const image = { data: new Uint8ClampedArray(4 * 160 * 160), width: 160, height: 160 };
  Array.from(paintMapGround(image, region, DEFAULT_SEED));
  const seen = new Set<string>();
  for (let n = 0; n < 160 * 160; n++) {
    const { x, z } = toWorld(regionView(region, 160), { mx: (n % 160) + 0.5, my: Math.floor(n / 160) + 0.5 });
    const [red, green, blue] = image.data.subarray(4 * n);
    const depth = waterDepthAt(x, z, DEFAULT_SEED);
    if (depth > 0.4) seen.add(`water is blue: ${blue > red}`);
    else if (depth < -0.4) seen.add(`land is blue: ${blue > red}`);
    if (depth < -1 && roadDistance(x, z) < 1) seen.add(`road is tan: ${red > green && red > 200}`);
  }
  expect([...seen].sort()).toEqual(['land is blue: false', 'road is tan: true', 'water is blue: true']);
});

test('work stops after its slice; urgent work goes first, and the other goes on where it was', () => {
  let clock = 0;
  vi.stubGlobal('performance', { now: () => clock });
  let done = '';
  function* job(name: string) {
    for (let step = 0; step < 4; step++) {
      clock += 2;
      done += name + step;
      yield;
    }
  }
  const work = new SlicedWork();
  const urgent = job('a');
  work.add(urgent);
  work.add(job('b'));
  vi.advanceTimersToNextTimer();
  expect(done).toBe('b0b1b2');
  work.hurry(urgent);
  vi.runAllTimers();
  expect(done).toBe('b0b1b2a0a1a2a3b3');
});

test('a picture is asked for once, and painted here when it fails to come', async () => {
  vi.stubGlobal('document', { createElement: () => createCanvas(1, 1) });
  const load = vi.fn(async () => null);
  const backgrounds = new MapBackgrounds(builtinWorld, DEFAULT_SEED, load);
  const vale = backgrounds.mapZoneBg('eastbrook_vale');
  backgrounds.mapZoneBg('eastbrook_vale');
  expect(backgrounds.mapZoneBg('atlantis')).toBeUndefined();
  await vi.runAllTimersAsync();
  expect(load).toHaveBeenCalledTimes(1);
  expect(vale?.finished).toBe(true);
  expect(vale?.decorations.length).toBeGreaterThan(300);
});

test('the land on which one stands is painted before its neighbours', () => {
  let clock = 0;
  vi.stubGlobal('performance', { now: () => clock++ });
  vi.stubGlobal('document', { createElement: () => createCanvas(1, 1) });
  vi.stubGlobal('getComputedStyle', () => ({ getPropertyValue: () => '#3e6e84' }));
  vi.stubGlobal('Path2D', Path2D);
  const backgrounds = new MapBackgrounds(builtinWorld, 7);
  for (const id of ['eastbrook_vale', 'mirefen_marsh']) backgrounds.prewarmMapBg(id);
  new GroundLayer(backgrounds, builtinWorld).picture({ center: { x: 0, z: 0 }, scale: 1, size: 60 }, 60);
  vi.advanceTimersToNextTimer();
  expect(backgrounds.known('eastbrook_vale')?.picture).not.toBeNull();
  expect(backgrounds.known('mirefen_marsh')?.picture).toBeNull();
});

test('shows the meadow on which one stands beyond the border of a map without a coast', async () => {
  vi.stubGlobal('document', { createElement: () => createCanvas(1, 1) });
  vi.stubGlobal('getComputedStyle', () => ({ getPropertyValue: () => '#3e6e84' }));
  vi.stubGlobal('Path2D', Path2D);
  const content = { ...builtinWorld, zones: [eastbrookZone] };
  installWorld(content);
  const ground = new GroundLayer(new MapBackgrounds(content, DEFAULT_SEED), content);
  const view = { center: { x: 300, z: 40 }, scale: 1, size: 60 };
  ground.picture(view, 60);
  await vi.runAllTimersAsync();
  const picture = ground.picture(view, 60);
  const [red, green, blue] = picture.getContext('2d')?.getImageData(30, 30, 1, 1).data ?? [];
  expect(Math.min(red, green)).toBeGreaterThan(blue);
});

test('the ground is drawn again once a driver that started anew has forgotten it', () => {
  const page = new EventTarget();
  vi.stubGlobal('addEventListener', page.addEventListener.bind(page));
  vi.stubGlobal('document', { createElement: () => createCanvas(1, 1) });
  vi.stubGlobal('getComputedStyle', () => ({ getPropertyValue: () => '#3e6e84' }));
  vi.stubGlobal('Path2D', Path2D);
  const ground = new GroundLayer(new MapBackgrounds(builtinWorld, DEFAULT_SEED, async () => null), builtinWorld);
  const draw = () => ground.picture({ center: { x: 0, z: 0 }, scale: 1, size: 60 }, 60).getContext('2d');
  const isEmpty = () => draw()?.getImageData(1, 1, 1, 1).data[3] === 0;
  draw()?.clearRect(0, 0, 60, 60);
  expect(isEmpty()).toBe(true);
  page.dispatchEvent(new Event('contextrestored'));
  expect(isEmpty()).toBe(false);
});
