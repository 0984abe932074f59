// @vitest-environment happy-dom
import { beforeEach, expect, it, vi } from 'vitest';
import { actionDisplayName, keybindActionList } from './keyActions';
import { KeyBindings } from './keyBindings';
import { keyChipLabel, keyLabel } from './keyCodes';
import { integrateTurnFacing } from './turnFacing';

beforeEach(() => localStorage.clear());

it('moves a code from its old action, refuses reserved ones, and remembers by character', () => {
  const keys = new KeyBindings('mage:Ada');
  expect(keys.bind('jump', 1, 'Shift+KeyB')).toBe(true);
  expect([keys.codesForAction('jump'), keys.codesForAction('bags')]).toEqual([['Space', 'KeyB'], []]);
  expect(['Escape', 'F5', 'Ctrl+KeyW'].map((code) => keys.bind('map', 0, code))).toEqual([false, false, false]);
  expect(keys.bind('attackMove', 0, 'KeyM') && keys.edgeActionForCombo('KeyM')).toBeTruthy();
  expect(keys.codesForAction('map')).toEqual(['KeyM']);
  expect(new KeyBindings('mage:Ada').heldActionForCode('KeyB')).toBe('jump');
  expect(new KeyBindings('mage:Bo').heldActionForCode('KeyB')).toBeNull();
});

it('lets stored codes win over defaults, and the earlier of two stored actions keep a code', () => {
  localStorage.setItem('qel_keybinds', JSON.stringify({ map: ['KeyW', 'Escape'], chat: ['KeyW', 7], bags: 'KeyX' }));
  const keys = new KeyBindings('rogue:Cy');
  expect(['map', 'chat', 'forward', 'bags'].map((id) => keys.codesForAction(id))).toEqual([
    ['KeyW'],
    [],
    ['ArrowUp'],
    ['KeyB'],
  ]);
  expect(keys.primaryLabel('forward')).toBe('↑');
});

it('gives the first bar its keys back and takes those of the others', () => {
  const keys = new KeyBindings();
  keys.bind('map', 0, 'Digit2');
  keys.resetSlots();
  expect(['slot1', 'slot12', 'map'].map((id) => keys.codesForAction(id))).toEqual([['Digit2'], [], []]);
});

it('names every action on the page of keys', () => {
  expect(keybindActionList.filter((action) => actionDisplayName(action) === action.id)).toEqual([]);
});

it('gives no two actions the same key', () => {
  const codes = keybindActionList.flatMap(({ defaults, shares }) => (shares ? [] : defaults.filter(Boolean)));
  expect(codes.filter((code, index) => codes.indexOf(code) < index)).toEqual([]);
});

it.each([
  ['Shift+KeyZ', 'Shift+Z', 'SZ'],
  ['Numpad7', 'Num7', 'N7'],
  ['Ctrl+Mouse1', 'Ctrl+M3', 'CM3'],
  ['Mouse4', 'M5', 'M5'],
  ['NumpadAdd', 'Num+', 'N+'],
])('labels %s', (code, label, chip) => expect([keyLabel(code), keyChipLabel(code)]).toEqual([label, chip]));

it('calls a key by what is printed on it', async () => {
  const french = new Map(Object.entries({ KeyW: 'z', Digit1: '&' }));
  vi.stubGlobal('navigator', { keyboard: { getLayoutMap: async () => french } });
  vi.resetModules();
  const { keyLabel } = await import('./keyCodes');
  expect(['Shift+KeyW', 'Digit1', 'KeyB'].map(keyLabel)).toEqual(['Shift+Z', '1', 'B']);
  vi.unstubAllGlobals();
});

it('turns at once, holds its facing while the server catches up, then gives way', () => {
  const state = { facing: null, wireFacing: null, releaseMs: 0 };
  const frame = {
    sentFacing: null,
    frameDt: 0.1,
    turnAllowed: true,
    turnLeft: false,
    turnRight: false,
    serverFacing: 0,
    echoMs: 100,
  };
  const turned = integrateTurnFacing(state, { ...frame, turnLeft: true });
  expect(turned).toBeCloseTo(Math.PI / 10);
  const after = Array.from({ length: 5 }, () => integrateTurnFacing(state, frame));
  expect(after).toEqual([turned, turned, 0, 0, null]);
});
