// @vitest-environment happy-dom
import { expect, onTestFinished, test } from 'vitest';
import { combatTextKind, FloatingCombatText } from './combatText';

const HEAD = { x: 600, y: 300 };
function pool(cap?: number) {
  const mount = document.createElement('div');
  return { mount, texts: new FloatingCombatText(mount, { ui: () => 1, text: () => 1 }, cap) };
}

test.each([
  [{ kind: 'parry' }, true, false, 'dodge'],
  [{ kind: 'hit', ability: 'Smite' }, true, false, 'damage-done-ability'],
  [{ kind: 'block' }, false, true, 'damage-taken-block'],
  [{ kind: 'hit', amount: 0, absorbed: 9 }, false, true, null],
  [{ kind: 'miss' }, false, false, null],
] as const)('%o, by the player %s, at the player %s, shows as %s', (blow, by, at, kind) => {
  expect(combatTextKind({ amount: 5, ability: null, ...blow }, by, at)).toBe(kind);
});

test('a dozen numbers over one head in one moment each get a place of their own', () => {
  const { mount, texts } = pool();
  for (let n = 0; n < 12; n++) texts.spawn({ kind: 'damage-done-auto', text: '123', crit: n % 4 === 0 }, HEAD, 0);
  const places = [...mount.querySelectorAll('span')].map(({ style }) => [style.left, style.top].map(Number.parseFloat));
  for (const [index, [x, y]] of places.entries()) {
    for (const [otherX, otherY] of places.slice(0, index)) {
      expect(Math.abs(x - otherX) >= 40 || Math.abs(y - otherY) >= 26).toBe(true);
    }
  }
});

test('keeps what rises beside a name on the screen, whichever side the name leaves free', () => {
  const { mount, texts } = pool();
  for (const x of [40, innerWidth - 40])
    for (let n = 0; n < 4; n++) texts.spawn({ kind: 'damage-done-auto', text: '123' }, { ...HEAD, x }, 0);
  const places = [...mount.querySelectorAll('span')].map(({ style }) => Number.parseFloat(style.left));
  expect(places.filter((x) => x < 20 || x > innerWidth - 20)).toEqual([]);
});

test('the pool never grows: the oldest text gives way, a fifth loot line takes the row of the first', () => {
  const { mount, texts } = pool(6);
  for (const text of 'abcde') texts.spawn({ kind: 'loot', text }, HEAD, 0);
  expect(mount.textContent).toBe('bcde');
  expect(new Set([...mount.querySelectorAll('span')].map((node) => node.style.top)).size).toBe(4);
  for (const text of '123') texts.spawn({ kind: 'heal', text }, HEAD, 0);
  expect(mount.textContent).toBe('cde123');
  texts.step(1200);
  expect(mount.textContent).toBe('cde');
  document.documentElement.dataset.fxLevel = 'reduced';
  onTestFinished(() => document.documentElement.removeAttribute('data-fx-level'));
  texts.spawn({ kind: 'heal', text: '4' }, HEAD, 1200);
  expect(mount.textContent).toBe('de4');
});
