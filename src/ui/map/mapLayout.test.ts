import { expect, test } from 'vitest';
import { builtinWorld, worldBounds } from '../../game/content/builtinWorld';
import { compassOffset } from './compass';
import { continentMapLayout, fitsOnePicture, nextContinentZone, regionAt } from './continent';
import { MapTouchGestures } from './gestures';
import { placeMapLabel, stackMapLabels } from './labels';
import { compassPointOf, followFacing, regionView, toMap } from './projection';

test('map and compass agree: north is up, and +x is to the left, in the west', () => {
  const view = regionView({ minX: -100, maxX: 100, minZ: 0, maxZ: 200 }, 400);
  expect(toMap(view, { x: 100, z: 200 })).toEqual({ mx: 0, my: 0 });
  const towardPlusX = Math.PI / 2;
  expect(compassPointOf(-towardPlusX)).toBe('W');
  expect(compassOffset(0, towardPlusX)).toBeCloseTo(1);
});

test('what shows a facing begins with it, then turns the short way and arrives', () => {
  let shown = followFacing(NaN, 3, 0.05);
  expect(shown).toBe(3);
  shown = followFacing(shown, -3, 0.05);
  expect([shown > 3, shown < 2 * Math.PI - 3]).toEqual([true, true]);
  for (let frame = 0; frame < 20; frame++) shown = followFacing(shown, -3, 0.05);
  expect(shown).toBe(-3);
});

test('a zoomed view stops at the edge of its region', () => {
  const view = regionView({ minX: -100, maxX: 100, minZ: 0, maxZ: 200 }, 400, 4, { x: 500, z: 100 });
  expect(view.center).toEqual({ x: 75, z: 100 });
});

test('labels at one point stack by turns above and below; the eighth gives up', () => {
  const labels = Array.from({ length: 8 }, () => ({ mx: 280, my: 280, width: 50 }));
  expect(stackMapLabels(labels, 560, 13).map(({ labelY }) => (labelY - 280) / 16)).toEqual([0, -1, 1, -2, 2, -3, 3, 0]);
});

test('a name goes to the side of its sign where there is no room above or below', () => {
  const taken = [{ left: 200, right: 290, top: 200, bottom: 360 }];
  const [label] = stackMapLabels([{ mx: 280, my: 280, width: 50, aside: 14 }], 560, 13, 3, taken);
  expect([label.labelX, label.labelY]).toEqual([280 + 14 + 25, 280]);
});

test('a sign leaves a taken place, and the edge', () => {
  const spacing = { edgeInset: 10, separation: 20 };
  const taken = { mx: 50, my: 50 };
  expect(placeMapLabel(taken, [taken], 100, spacing)).toEqual({ mx: 70, my: 50 });
  expect(placeMapLabel({ mx: 2, my: 50 }, [], 100, spacing).mx).toBeGreaterThanOrEqual(10);
});

test('lands too far apart to be named on one picture get a tile each', () => {
  expect(fitsOnePicture(builtinWorld.zones, worldBounds, 560)).toBe(true);
  expect(fitsOnePicture(builtinWorld.zones, { ...worldBounds, maxX: 7000 }, 560)).toBe(false);
});

test.each([
  ['picture', worldBounds],
  ['grid', null],
])('on the %s of all lands every town lies in its own zone', (_, pictured) => {
  const { regions, spotOf } = continentMapLayout(builtinWorld.zones, 'eastbrook_vale', 560, pictured);
  for (const { id, hub } of builtinWorld.zones) {
    const spot = spotOf(hub);
    expect(spot && regionAt(regions, spot)?.zone.id).toBe(id);
  }
});

test.each([
  [null, 'ArrowUp', 'mirefen_marsh'],
  [null, 'ArrowLeft', 'farshore_isle'],
  [null, 'ArrowDown', 'eastbrook_vale'],
  ['mirefen_marsh', 'ArrowRight', 'willowfen'],
  ['mirefen_marsh', 'Home', 'drakelands'],
])('from %s, %s leads to %s', (hovered, key, expected) => {
  const { regions } = continentMapLayout(builtinWorld.zones, 'eastbrook_vale', 560, worldBounds);
  expect(nextContinentZone(regions, hovered, key)).toBe(expected);
});

test('a pinch zooms in steps, rests under a third finger, and ends in no tap', () => {
  const touch = new MapTouchGestures();
  const at = (x: number) => ({ x, y: 0 });
  touch.pointerDown(1, at(0));
  touch.pointerDown(2, at(100));
  expect([105, 110, 90].map((x) => touch.pointerMove(2, at(x)))).toEqual([0, 1, -1]);
  touch.pointerDown(3, at(50));
  expect(touch.pointerMove(2, at(300))).toBe(0);
  expect(touch.pointerEnd(3, at(50))).toBe(false);
  expect([310, 400].map((x) => touch.pointerMove(2, at(x)))).toEqual([0, 1]);
  expect([touch.pointerEnd(1, at(0)), touch.pointerEnd(2, at(400))]).toEqual([false, false]);
  touch.pointerDown(1, at(0));
  expect(touch.pointerEnd(1, at(6))).toBe(true);
});
