// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { placeDraggableOverlay } from '../../ui/classes/draggableOverlay';
import { Dialogs } from '../../ui/hud/popups/dialogs';
import { buildDropdown } from '../../ui/hud/popups/dropdown';
import { ModalFocusStack } from '../../ui/kit/focus';
import { wireGridKeys } from '../../ui/kit/repaint';
import { dismissItemPrompt, showItemPrompt } from '../../ui/windows/bags/itemPrompt';
import type { InputCallbacks } from './inputCallbacks';
import { InputManager } from './inputManager';
import { KeyBindings } from './keyBindings';

Element.prototype.getClientRects = () => [1] as never;
document.body.innerHTML = `<canvas id="game-canvas" tabindex="0"></canvas><button id="micro"></button><textarea></textarea>
  <div id="shop" class="window" tabindex="-1"><button data-close></button><input type="search"><input type="range"><button data-cell></button><button data-cell></button></div>
  <div id="talk" class="window"><button></button></div><div id="prompt-stack"></div>`;
const find = (selector: string) => document.querySelector(selector) as HTMLElement;
const [shop, talk, canvas, chat] = ['#shop', '#talk', 'canvas', 'textarea'].map(find);
const [close, bread, water] = shop.querySelectorAll('button');
const focus = new ModalFocusStack();
const dialogs = new Dialogs(focus, () => {});
const filter = buildDropdown([{ value: 'all', label: 'All' }], 'all');
shop.append(filter);
wireGridKeys(shop);

let heard = '';
const opens: Record<string, () => void> = {
  chat: () => chat.focus(),
  bags: () => shop.focus(),
  arena: () => close.focus(),
  nextPane: () => bread.focus(),
  interact() {
    focus.open({ root: () => talk });
    talk.querySelector('button')?.focus();
  },
};
const input = new InputManager(
  canvas as HTMLCanvasElement,
  {
    onTab: () => (heard = 'game'),
    onUiKey(action: string) {
      if (action === 'chat') heard = 'game';
      opens[action]?.();
    },
    onPet() {},
    onAbilityDown() {},
    onAbilityUp() {},
    canUseGameKeys: () => !dialogs.isOpen,
  } as unknown as InputCallbacks,
  new KeyBindings('owner'),
);

const key = (type: string, code: string, more: KeyboardEventInit = {}) =>
  (document.activeElement ?? document.body).dispatchEvent(
    new KeyboardEvent(type, { code, key: code === 'Space' ? ' ' : code, bubbles: true, cancelable: true, ...more }),
  );
function tap(code: string, more?: KeyboardEventInit): boolean {
  const isLeftToBrowser = key('keydown', code, more);
  key('keyup', code, more);
  return isLeftToBrowser;
}
function click(control: HTMLElement): void {
  control.dispatchEvent(new Event('pointerdown', { bubbles: true }));
  control.focus();
  control.dispatchEvent(new MouseEvent('click', { detail: 1, bubbles: true }));
}
/** As the browser does it. */
const tabTo = (control: HTMLElement) => tap('Tab') && control.focus();
const openShop = () => tap('KeyB');
const ask = () => dialogs.confirm('Sure?', '', 'Yes', 'No', () => {});

/** Who has Enter, Space and Tab after what the player has done. */
const DEEDS: [deed: string, owners: string, does: () => void][] = [
  ['clicks a ware', 'game game game', () => click(bread)],
  ['clicks a ware, then commands his pet', 'game game game', () => [click(bread), tap('Digit1', { shiftKey: true })]],
  ['clicks a ware, then turns by an arrow', 'game game game', () => [click(bread), tap('ArrowRight')]],
  ['clicks a ware, then an unbound key', 'game game game', () => [click(bread), tap('F9')]],
  ['clicks a button that opens a window', 'game game game', () => [click(find('#micro')), shop.focus()]],
  ['picks from a list by mouse', 'game game game', () => [click(find('.ui-dd-btn')), click(find('.ui-dd-item'))]],
  ['has a list open', 'control game control', () => click(find('.ui-dd-btn'))],
  ['is asked', 'control control control', () => [click(bread), ask()]],
  [
    'is asked whether to destroy a thing',
    'control game control',
    () => {
      click(bread);
      showItemPrompt(shop, { className: '', title: '', confirmText: '', cancelText: '', send: () => {} });
      find('.item-prompt button').focus();
    },
  ],
  ['answers by mouse', 'game game game', () => [click(bread), ask(), click(find('[data-ok]'))]],
  ['answers by Escape', 'game game game', () => [click(bread), ask(), tap('Escape')]],
  ['opens a window', 'game game control', openShop],
  ['opens one that begins on its close button', 'game game control', () => tap('KeyH')],
  ['begins a talk', 'control game control', () => tap('KeyF')],
  ['goes to a ware by Tab', 'control control control', () => [openShop(), tabTo(bread)]],
  ['goes to a ware by an arrow', 'control control control', () => [openShop(), water.focus(), tap('ArrowLeft')]],
  ['goes to a ware by F6', 'control control control', () => tap('F6')],
  ['goes there, then walks', 'game game game', () => [openShop(), tabTo(bread), tap('KeyW')]],
  ['goes there, then runs', 'game game game', () => [openShop(), tabTo(bread), tap('NumLock')]],
  ['goes there, then fights', 'game game game', () => [openShop(), tabTo(bread), tap('Digit1')]],
  ['goes there, then clicks', 'game game game', () => [openShop(), tabTo(bread), click(water)]],
  [
    'walks by an arrow',
    'game game game',
    () => [openShop(), key('keydown', 'ArrowUp'), key('keydown', 'ArrowUp', { repeat: true })],
  ],
  ['moves a slider by mouse and arrow', 'game game game', () => [click(find('[type=range]')), tap('ArrowRight')]],
  ['has searched for a ware', 'game game game', () => [click(find('[type=search]')), tap('Enter')]],
  [
    'has searched, and mended a letter',
    'game game game',
    () => [click(find('[type=search]')), tap('ArrowLeft'), tap('Enter')],
  ],
  ['has said something', 'game game game', () => [openShop(), tap('Enter'), chat.blur()]],
];

test.each(DEEDS)('who %s', (_, owners, does) => {
  const owner = (code: string) => {
    while (dialogs.isOpen) dialogs.cancel(false);
    dismissItemPrompt();
    click(document.body);
    canvas.focus();
    tap('KeyX');
    does();
    heard = '';
    key('keydown', code);
    if (input.readMoveInput().jump) heard = 'game';
    key('keyup', code);
    for (let ticks = 0; ticks < 3; ticks++) input.noteTick();
    key('keyup', 'ArrowUp');
    return heard || 'control';
  };
  expect(['Enter', 'Space', 'Tab'].map(owner).join(' ')).toBe(owners);
});

test('the arrows move on what he has dragged elsewhere', () => {
  const gauge = Object.assign(document.createElement('div'), { tabIndex: 0 });
  document.body.append(gauge);
  gauge.setAttribute('aria-keyshortcuts', 'ArrowRight');
  placeDraggableOverlay(gauge, 'qel_proc_overlay', { fx: 0.5, fy: 0.5 });
  click(gauge);
  tap('ArrowRight');
  expect(Number.parseFloat(gauge.style.left)).toBeGreaterThan(50);
});

test('the second Enter key buys nothing once more either', () => {
  click(bread);
  expect(tap('NumpadEnter')).toBe(false);
});

test('Ctrl+Enter works the stack that he has clicked', () => {
  click(bread);
  const isHeard = new Promise((resolve) => bread.addEventListener('keydown', () => resolve(true), { once: true }));
  tap('Enter', { ctrlKey: true });
  return expect(Promise.race([isHeard, false])).resolves.toBe(true);
});

test.each([
  ['click', { detail: 1 }, false],
  ['contextmenu', { button: 2 }, false],
  ['click', { detail: 0 }, true],
])('a %s with %o leaves the focus on a control beside the picture: %s', (type, how, stays) => {
  const button = find('#micro');
  button.focus();
  button.dispatchEvent(new MouseEvent(type, { bubbles: true, ...how }));
  expect(document.activeElement === button).toBe(stays);
});
