// @vitest-environment happy-dom
import { beforeEach, expect, it, vi } from 'vitest';
import { AriaAnnouncer } from './ariaAnnouncer';
import { createDomWriter } from './createDomWriter';
import { byId } from './elements';
import { ModalFocusStack, wirePromptDialog } from './focus';
import { repaint } from './repaint';

const press = (key: string, shiftKey = false) =>
  document.activeElement?.dispatchEvent(
    new KeyboardEvent('keydown', { key, shiftKey, bubbles: true, cancelable: true }),
  );

beforeEach(() => {
  vi.useFakeTimers();
  document.body.innerHTML = `
    <div id="window"><button id="close" data-close></button><button id="opener"></button></div>
    <div id="dialog"><p class="prompt-text"></p><button id="yes"></button>
      <input type="radio" name="size" id="small"><input type="radio" name="size" id="large" checked><input type="radio" name="size">
    </div>`;
});

it('keeps Tab inside the top layer and gives focus back to what opened it', () => {
  const stack = new ModalFocusStack();
  stack.open({ root: () => byId('window') }).focusFirst();
  vi.runAllTimers();
  const dialog = stack.open({ root: () => byId('dialog') });
  dialog.focusFirst();
  vi.runAllTimers();
  const visited = [true, false].map((backwards) => {
    press('Tab', backwards);
    return document.activeElement?.id;
  });
  expect(visited).toEqual(['large', 'yes']);
  dialog.release();
  vi.runAllTimers();
  expect(document.activeElement?.id).toBe('opener');
  stack.stopListening();
});

it('keeps the keys of a prompt from the game, and frees its window on Escape', () => {
  const [game, dismissed] = [vi.fn(), vi.fn()];
  addEventListener('keydown', game);
  wirePromptDialog(byId('dialog'), byId('opener'), dismissed, { inertRoot: byId('window') });
  expect(byId('window').inert).toBe(true);
  byId('yes').focus();
  for (const key of ['Enter', ' ', 'Escape']) press(key);
  expect([game.mock.calls.length, dismissed.mock.calls.length]).toEqual([0, 1]);
  expect([byId('window').inert, document.activeElement?.id]).toEqual([false, 'opener']);
});

it('a repaint hands the focus of what can no longer be pressed to its neighbour, at last to the close button', () => {
  const root = byId('window');
  const wares = (...enabled: boolean[]) =>
    `<button data-focus-key="close"></button><div data-grid="wares">${enabled
      .map((on, at) => `<button data-cell data-focus-key="buy:${at}" ${on ? '' : 'disabled'}></button>`)
      .join('')}</div>`;
  repaint(root, wares(true, true, true, true));
  root.querySelector<HTMLElement>('[data-focus-key="buy:1"]')?.focus();
  const steps = [
    wares(true, false, true, true),
    wares(true, false, false, true),
    wares(true, false, false, false),
    wares(false, false, false, false),
  ].map((html) => {
    repaint(root, html);
    return (document.activeElement as HTMLElement).dataset.focusKey;
  });
  expect(steps).toEqual(['buy:2', 'buy:3', 'buy:0', 'close']);
});

it('a repaint keeps the place on a page, and begins another tab’s page at its top', () => {
  const root = byId('window');
  const page = (tab: string) =>
    `<button role="tab" aria-selected="true" data-tab="${tab}"></button><div role="tabpanel" data-scroll></div>`;
  const scroller = () => root.querySelector('[data-scroll]') as HTMLElement;
  repaint(root, page('a'));
  scroller().scrollTop = 90;
  const places = ['a', 'b'].map((tab) => {
    repaint(root, page(tab));
    return scroller().scrollTop;
  });
  expect(places).toEqual([90, 0]);
});

it('writes only what changed', () => {
  const written = vi.fn();
  const writer = createDomWriter(written);
  for (const text of ['a', 'a', 'b']) {
    writer.setText(byId('yes'), text);
    writer.setAttr(byId('yes'), 'title', null);
    writer.toggleClass(byId('yes'), 'title', true);
  }
  expect([written.mock.calls.length, byId('yes').textContent]).toEqual([4, 'b']);
});

it('announces the newest text no faster than its interval, and a repeated one in another form', () => {
  const heard: string[] = [];
  const announcer = new AriaAnnouncer((text) => heard.push(text), 100);
  for (const [now, text] of ['hit', 'miss', 'hit'].entries()) announcer.push(text, now);
  announcer.flush(100);
  expect(heard.map((text) => text.trim())).toEqual(['hit', 'hit']);
  expect(heard[0]).not.toBe(heard[1]);
});
