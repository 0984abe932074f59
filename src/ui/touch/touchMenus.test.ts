// @vitest-environment happy-dom
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { ringSlot } from '../bars/ringSlots';
import { barDragStep, type EditorSelection } from './ring/barDragStep';
import { listSeatConsumables } from './ring/consumableSeat';
import { gestureMenuTapDecision, ringPetalLayout, stripItemCenters } from './ring/gestureGeometry';
import { RingGesture, type RingGestureOptions } from './ring/ringGesture';
import { stanceRingModel } from './ring/stanceRadial';
import { indexAfterChange, questStripSeat, questStripView, stepOfSwipe } from './strips/questStripView';
import { StripGesture } from './strips/stripGesture';

function buttons(count: number): HTMLElement[] {
  const made = Array.from({ length: count }, () => document.createElement('button'));
  document.body.replaceChildren(...made);
  for (const [index, button] of made.entries()) {
    button.setPointerCapture = () => {};
    button.getBoundingClientRect = () => new DOMRect(400 + 60 * index, 200, 50, 50);
  }
  return made;
}

function finger(control: HTMLElement, pointerId = 1) {
  const send = (type: string, x = 0, y = 0) =>
    control.dispatchEvent(
      new PointerEvent(type, { pointerId, pointerType: 'touch', bubbles: true, clientX: 425 + x, clientY: 225 + y }),
    );
  return {
    down: () => send('pointerdown'),
    to: (x: number, y: number) => send('pointermove', x, y),
    up: () => send('pointerup'),
    lose: () => send('pointercancel'),
  };
}

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

describe('a button of the ring', () => {
  function ring(options: Partial<RingGestureOptions> = {}) {
    const anchors = buttons(2);
    const cast = vi.fn();
    const onCancel = vi.fn();
    const gesture = new RingGesture({
      buttons: anchors,
      tapMenus: () => false,
      metricsHost: document.body,
      hasSlot: (_, direction) => direction !== 'left',
      cast,
      onCancel,
      repaint: () => {},
      ...options,
    });
    return { gesture, cast, onCancel, thumb: finger(anchors[0]) };
  }

  it('is its middle when tapped, and a direction when flicked or held and pushed', () => {
    const { gesture, cast, thumb } = ring();
    thumb.down();
    thumb.up();
    thumb.down();
    thumb.to(0, -40);
    thumb.up();
    thumb.down();
    vi.advanceTimersByTime(300);
    expect(gesture.isOpen).toBe(true);
    thumb.to(40, 4);
    expect(gesture.liveDirection).toBe('right');
    thumb.up();
    expect(cast.mock.calls).toEqual([
      [0, 'center'],
      [0, 'up'],
      [0, 'right'],
    ]);
    expect(gesture.isOpen).toBe(false);
  });

  it('casts nothing after a rest on the middle, toward an empty side, or when the touch is lost', () => {
    const { gesture, cast, onCancel, thumb } = ring();
    thumb.down();
    vi.advanceTimersByTime(300);
    thumb.up();
    thumb.down();
    thumb.to(-50, 0);
    thumb.up();
    thumb.down();
    thumb.to(0, 50);
    thumb.lose();
    expect(cast).not.toHaveBeenCalled();
    expect(onCancel).toHaveBeenCalledTimes(3);
    expect(gesture.isOpen).toBe(false);
  });

  it('with nothing round it is only a button, however long it is held; claimed by others it is none', () => {
    const alone = ring({ hasSlot: () => false });
    alone.thumb.down();
    vi.advanceTimersByTime(900);
    alone.thumb.up();
    expect(alone.cast).toHaveBeenCalledWith(0, 'center');
    const claimed = ring({ pressClaimed: () => true });
    claimed.thumb.down();
    claimed.thumb.up();
    expect(claimed.cast).not.toHaveBeenCalled();
  });

  it('that only opens a menu stays open after a tap, until a touch elsewhere', () => {
    const { gesture, cast, thumb } = ring({ anchorRole: 'toggle' });
    thumb.down();
    thumb.up();
    expect(gesture.isOpen).toBe(true);
    document.body.dispatchEvent(new PointerEvent('pointerdown', { bubbles: true }));
    expect(gesture.isOpen).toBe(false);
    expect(cast).not.toHaveBeenCalled();
  });
});

/** Of a strip with so many items, held by its anchor. */
function openStrip(count: number) {
  const [anchor, cancel, ...items] = buttons(count + 2);
  const choose = vi.fn();
  const strip = new StripGesture({
    anchor,
    items,
    cancel,
    anchorRole: 'toggle',
    tapMenus: () => false,
    count: () => items.length,
    direction: () => 'left',
    choose,
    onCancel: () => {},
    repaint: () => {},
  });
  const thumb = finger(anchor);
  thumb.down();
  thumb.to(-30, 0);
  return { strip, choose, thumb, open: strip.openState ?? expect.unreachable() };
}

it('a strip gives the item that the finger is lifted on', () => {
  const { strip, choose, thumb, open } = openStrip(4);
  thumb.to(open.placement.centers[1] - 425, 3);
  thumb.up();
  expect(choose).toHaveBeenCalledWith(1, 'gesture');
  expect(strip.isOpen).toBe(false);
});

it('a strip too long for an upright phone hangs below its anchor in two rows, with items as large as ever', () => {
  vi.stubGlobal('innerWidth', 390);
  const { choose, thumb, open } = openStrip(10);
  const { placement, rows, itemSize } = open;
  expect(itemSize).toBeGreaterThanOrEqual(44);
  expect(rows[0] - open.anchorY).toBeGreaterThanOrEqual(itemSize);
  thumb.to(placement.centers[2] - 425, rows[1] - 225);
  thumb.up();
  expect(choose).toHaveBeenCalledWith(7, 'gesture');
  vi.unstubAllGlobals();
});

describe('places', () => {
  const screen = { viewportWidth: 390, viewportHeight: 844 };
  it('keeps all petals of a ring on the screen', () => {
    const { originX, originY } = ringPetalLayout({
      buttonCx: 380,
      buttonCy: 840,
      radius: 70,
      petalHalf: 25,
      ...screen,
    });
    expect([originX, originY]).toEqual([295, 749]);
    const narrow = { ...screen, viewportWidth: 150 };
    expect(ringPetalLayout({ buttonCx: 10, buttonCy: 400, radius: 70, petalHalf: 25, ...narrow }).originX).toBe(75);
  });

  it('pushes a strip back by exactly what lay outside', () => {
    const strip = { anchorX: 100, itemSize: 40, gap: 10, viewportWidth: 390 };
    expect(stripItemCenters({ ...strip, count: 3 })).toEqual({ centers: [120, 70, 20], pitch: 50, clamped: true });
    expect(stripItemCenters({ ...strip, count: 2, direction: 'right' }).centers).toEqual([150, 200]);
    expect(stripItemCenters({ ...strip, count: 0 })).toEqual({ centers: [], pitch: 50, clamped: false });
  });

  it.each([
    [0, 0, 0, 1],
    [0, 3, 4, 20],
    [1, 0, 0, 21],
    [1, 0, 3, 33],
    [1, 1, 3, null],
  ])('page %i, button %i, direction %i is slot %s', (page, button, direction, slot) => {
    expect(ringSlot(page, button, direction)).toBe(slot);
  });
});

it.each([
  ['anchor', true, false, 'action', 'open'],
  ['anchor', true, true, 'toggle', 'dismiss'],
  ['anchor', true, true, 'action', 'default'],
  ['anchor', false, true, 'toggle', 'dismiss'],
  ['anchor', false, true, 'action', 'gesture'],
  ['elsewhere', false, true, 'toggle', 'dismiss'],
  ['elsewhere', false, true, 'action', 'none'],
] as const)(
  'a tap on the %s, tap menus %s, open %s, of a menu that is an %s: %s',
  (target, tapMenus, open, anchorRole, kind) => {
    expect(gestureMenuTapDecision({ target, tapMenus, open, anchorRole }).kind).toBe(kind);
  },
);

it('the bar editor picks, places, swaps, clears and thinks better of it', () => {
  const tap = (selection: EditorSelection, slot: number, occupied = true) =>
    barDragStep(selection, { slot, inRange: slot <= 33 }, occupied);
  expect(tap(null, 3)).toMatchObject({ kind: 'pick', selection: { kind: 'slot', slot: 3 } });
  expect(tap(null, 3, false).kind).toBe('idle');
  expect(tap({ kind: 'slot', slot: 3 }, 9, false)).toMatchObject({ kind: 'swap', from: 3, to: 9, selection: null });
  expect(tap({ kind: 'slot', slot: 3 }, 3).kind).toBe('cancel');
  expect(tap({ kind: 'ability', abilityId: 'x' }, 3)).toMatchObject({ kind: 'place', abilityId: 'x', selection: null });
  expect(tap({ kind: 'clear' }, 3, false)).toMatchObject({ kind: 'idle', selection: { kind: 'clear' } });
  expect(tap({ kind: 'clear' }, 40)).toMatchObject({ kind: 'idle', selection: { kind: 'clear' } });
});

it('the seat holds six kinds at most, potions first, each once', () => {
  const kinds: Record<string, string> = {
    b: 'potion',
    a: 'potion',
    z: 'food',
    y: 'drink',
    x: 'drink',
    w: 'elixir',
    v: 'elixir',
    junk: 'junk',
  };
  const bags = ['v', 'w', 'junk', 'b', 'z', 'y', 'b', 'x', 'a'].map((itemId) => ({ itemId, count: 1 }));
  const lookup = (id: string) => ({ kind: kinds[id] }) as never;
  expect(listSeatConsumables(bags, lookup, ['old'])).toEqual(['a', 'b', 'z', 'x', 'y', 'v']);
});

it('the stance ring wears the one that is on, and offers four others', () => {
  const model = stanceRingModel(['a', 'b', 'c', 'd', 'e', 'f'], 'b');
  expect(model).toMatchObject({ anchorId: 'b', overflow: ['f'] });
  expect(model.petals.map(({ direction, id }) => `${direction} ${id}`)).toEqual([
    'up a',
    'right c',
    'down d',
    'left e',
  ]);
  expect(stanceRingModel([], null).visible).toBe(false);
});

it('the quest strip leafs round, and turns to the quest that has moved on unless the player has just leafed', () => {
  const quest = (id: string, text = '0/8') => ({ id, title: id, complete: false, objectives: [{ text, done: false }] });
  const quests = [quest('a'), quest('b'), quest('c')];
  expect(questStripView(quests, 3)).toMatchObject({ index: 0, counter: { position: 1, total: 3 } });
  expect(questStripView(quests, -1).index).toBe(2);
  expect(questStripView([], 2).quest).toBeNull();
  const moved = [quest('a'), quest('b'), quest('c', '1/8')];
  expect(indexAfterChange(quests, moved, 1, Infinity)).toBe(2);
  expect(indexAfterChange(quests, moved, 1, 100)).toBe(1);
  expect(indexAfterChange(quests, [quest('b'), quest('c')], 1, Infinity)).toBe(0);
  expect([-40, 0, 40].map(stepOfSwipe)).toEqual([1, 1, -1]);
  const frame = { left: 10, right: 180, top: 8, bottom: 60 };
  const map = { left: 700, right: 834, top: 8, bottom: 100 };
  const below = { left: 300, right: 400, top: 80, bottom: 120 };
  expect(questStripSeat(844, { left: 390, top: 8 }, [frame, map, below], 56)).toBe(300);
  expect(questStripSeat(844, { left: 590, top: 110 }, [frame, map], 56)).toBe(244);
});
