// @vitest-environment happy-dom
import { beforeEach, expect, it } from 'vitest';
import type { BarAction } from '../hud/services';
import { CELL_COUNT } from './crossHotbarCells';
import { CrossHotbarStore } from './crossHotbarStore';
import { nearestInDirection } from './nearestInDirection';

const spell = (id: string): BarAction => ({ type: 'ability', id });
/**
 * Empty cells are dropped, so these lists show the order and not the positions.
 */
const idsOf = (store: CrossHotbarStore, set = 0) => store.setActions(set).flatMap((action) => action?.id ?? []);

beforeEach(() => localStorage.clear());

it('fills itself once from the bars, and gives a removed ability no second cell', () => {
  const store = new CrossHotbarStore('mage:Ann');
  expect(store.seedOnce([spell('fireball'), null], [spell('fireball'), spell('blink')])).toBe(true);
  expect(idsOf(store)).toEqual(['attack', 'fireball', 'blink']);

  // Blink leaves cell 2 but stays among the seen. Only frostbolt is new then, and it takes the
  // first free cell, which is 2.
  store.bind(0, 2, null);
  expect(store.syncKnown(['fireball', 'blink', 'frostbolt'])).toBe(true);
  expect(idsOf(store)).toEqual(['attack', 'fireball', 'frostbolt']);
  store.swap(0, 0, 1, 3);
  // Set 2 and position CELL_COUNT lie outside the layout, so neither call may change anything.
  store.bind(2, 0, spell('blink'));
  store.bind(0, CELL_COUNT, spell('blink'));

  // A second store reads what the first one saved and, being seeded already, refuses the new bar.
  const again = new CrossHotbarStore('mage:Ann');
  expect(again.seedOnce([spell('blink')], [])).toBe(false);
  expect([idsOf(again), idsOf(again, 1)]).toEqual([['fireball', 'frostbolt'], ['attack']]);
});

it('keeps nothing of what a match has lent', () => {
  const store = new CrossHotbarStore('mage:Ann');
  store.seedOnce([spell('fireball')], []);
  store.lend(true);
  store.syncKnown(['fireball', 'pyroblast']);
  expect(idsOf(store)).toContain('pyroblast');
  // The end of the loan reads the stored layout again, and pyroblast was only in memory.
  store.lend(false);
  expect([idsOf(store), idsOf(new CrossHotbarStore('mage:Ann'))]).toEqual(Array(2).fill(['attack', 'fireball']));
});

it('hands the one old layout to the first character, and makes rubbish empty cells', () => {
  // One good action, one without an id, one unknown item and a bare number: only the first
  // survives.
  const old = {
    layout: [[spell('smite'), { type: 'spell' }, { type: 'item', id: 'no_such_thing' }, 7]],
    seen: ['smite', 3],
  };
  localStorage.setItem('qel_cross_hotbar', JSON.stringify(old));
  expect(idsOf(new CrossHotbarStore('priest:Ann'))).toEqual(['smite']);
  // The first store has set the claimed mark, so another character gets nothing. The third store
  // reads the copy saved under its own key.
  expect(idsOf(new CrossHotbarStore('priest:Bea'))).toEqual([]);
  expect(idsOf(new CrossHotbarStore('priest:Ann'))).toEqual(['smite']);
});

it('leads to what lies that way, and stays where nothing does', () => {
  const box = (left: number, top: number) => ({ left, top, width: 10, height: 10 });
  const boxes = [box(0, 0), box(40, 0), box(20, 30), box(0, 60)];
  const from = (index: number) =>
    (['right', 'down', 'left', 'up'] as const).map((to) => nearestInDirection(boxes, index, to));
  // Down from box 0 leads to box 3, straight below, though box 2 is nearer but off to the side.
  // Nothing lies left or up, so the index stays 0.
  expect(from(0)).toEqual([1, 3, 0, 0]);
  expect(from(2)).toEqual([1, 3, 0, 0]);
  // The far end of a row comes before what is nearer in the next one.
  const form = [box(0, 0), box(300, 40), box(400, 0)];
  expect(nearestInDirection(form, 2, 'left')).toBe(0);
  // An empty list gives -1, and a start that doesn't exist gives the first box.
  expect([nearestInDirection([], 0, 'up'), nearestInDirection(boxes, 9, 'up')]).toEqual([-1, 0]);
});
