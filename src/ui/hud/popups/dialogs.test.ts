// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ModalFocusStack } from '../../kit/focus';
import { Dialogs } from './dialogs';
import { buildDropdown } from './dropdown';
import { Tooltip } from './hover';
import { ContextMenu } from './menus';

const press = (key: string) =>
  document.activeElement?.dispatchEvent(new KeyboardEvent('keydown', { key, bubbles: true, cancelable: true }));
const click = (selector: string) => document.querySelector<HTMLElement>(selector)?.click();

let said: string[];
let dialogs: Dialogs;
const say = (text: string) => () => said.push(text);

beforeEach(() => {
  document.body.innerHTML = '<div id="prompt-stack"></div>';
  said = [];
  dialogs = new Dialogs(new ModalFocusStack(), (text) => said.push(text));
});
afterEach(() => vi.useRealTimers());

test('every way out but OK cancels, once; texts are never markup', () => {
  dialogs.confirm('<img>', '<img>', 'Yes', 'No', say('a ok'), say('a cancel'));
  expect(document.querySelector('img')).toBeNull();
  dialogs.confirm('B', '', 'Yes', 'No', say('b ok'), say('b cancel'));
  press('Escape');
  dialogs.confirm('C', '', 'Yes', 'No', say('c ok'), say('c cancel'));
  click('[data-ok]');
  dialogs.cancel();
  expect(said).toEqual(['a cancel', 'b cancel', 'c ok']);
  expect(document.getElementById('confirm-dialog')).toBeNull();
});

test('the focus is back before the answer counts, also where the window was painted anew meanwhile', () => {
  const paint = () => {
    home.innerHTML = '<button data-focus-key="forge"></button>';
  };
  const home = document.body.appendChild(document.createElement('div'));
  home.setAttribute('role', 'dialog');
  paint();
  for (const meanwhile of [() => {}, paint]) {
    home.querySelector('button')?.focus();
    dialogs.confirm('Forge?', '', 'Yes', 'No', () => said.push(String(document.activeElement === home.firstChild)));
    meanwhile();
    click('[data-ok]');
  }
  expect(said).toEqual(['true', 'true']);
});

test('Enter submits a line but not a page, and a refused copy is not called copied', async () => {
  dialogs.input({ title: 'Name', value: 'Osk', onOk: (text) => said.push(text) });
  press('Enter');
  dialogs.input({ title: 'Code', multiline: true, copy: true, onOk: say('submitted') });
  press('Enter');
  vi.spyOn(navigator.clipboard, 'writeText').mockRejectedValue(new Error('refused'));
  click('[data-copy]');
  await new Promise((resume) => setTimeout(resume));
  expect(said).toEqual(['Osk']);
});

test('a prompt runs out unless it was answered', () => {
  vi.useFakeTimers();
  dialogs.prompt('Join?', 'Join', say('joined'), say('declined'));
  dialogs.prompt('Trade?', 'Trade', say('traded'), say('ran out'));
  click('.prompt .btn-primary');
  vi.advanceTimersByTime(28_000);
  expect(said).toEqual(['joined', 'ran out']);
});

test('a list is worked by keys, and its Escape goes no further', () => {
  const options = [...'abc'].map((value) => ({ value, label: value.toUpperCase() }));
  const list = document.body.appendChild(buildDropdown(options, 'c', (value) => said.push(value)));
  document.body.onkeydown = say('leaked');
  list.querySelector('button')?.focus();
  for (const key of ['ArrowDown', 'ArrowDown', 'Enter', 'End', 'Escape']) press(key);
  expect(said).toEqual(['b']);
  expect(document.activeElement?.textContent).toContain('B');
});

test('a creature under the resting pointer leaves the tooltip to who goes on by keys', () => {
  document.body.innerHTML = '<div id="tooltip"></div><button></button>';
  const [tooltip, button] = [
    new Tooltip(
      () => 1,
      () => false,
    ),
    document.querySelector('button'),
  ];
  tooltip.attach(button as HTMLElement, () => 'Sword');
  const shown = (act: () => void) => {
    act();
    tooltip.showInCorner('wolf', () => 'Wolf');
    return document.getElementById('tooltip')?.textContent;
  };
  expect([shown(() => {}), shown(() => button?.focus()), shown(() => button?.blur())]).toEqual([
    'Wolf',
    'Sword',
    'Wolf',
  ]);
});

test('a click beside an open menu closes it, and uses no goods there', () => {
  document.body.innerHTML = '<div id="ctx-menu"></div><i class="bag-item"></i><i class="tab"></i>';
  const menu = new ContextMenu(() => 1);
  document.body.addEventListener('click', ({ target }) => said.push((target as Element).className));
  const clickOn = (selector: string) => {
    for (const type of ['pointerdown', 'click'])
      document.querySelector(selector)?.dispatchEvent(new MouseEvent(type, { bubbles: true, detail: 1 }));
  };
  for (const beside of ['.bag-item', '.tab']) {
    menu.open('Bread', [{ label: 'Split' }], 0, 0);
    clickOn(beside);
    expect(menu.isOpen).toBe(false);
  }
  clickOn('.bag-item');
  expect(said).toEqual(['tab', 'bag-item']);
});
