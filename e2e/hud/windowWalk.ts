import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { windowRows } from '../../src/ui/hud/windows';
import { kal7WindowRows } from '../../src/ui/kal7/systems/kal7HudSystems';
import { resize } from '../browser';
import type { Fingers } from '../hands/fingers';
import type { PadHands } from '../hands/padHands';
import { tangledWords } from '../pageFaults';
import { type AnyWindow, openWindow } from './openWindow';

const names = [...Object.keys(windowRows), ...Object.keys(kal7WindowRows)] as AnyWindow[];

/** All that the game which is being played has, with the hands that are in use. */
export const windowNames = (page: Page): Promise<AnyWindow[]> =>
  page.evaluate((all) => {
    const { hud } = window.__game;
    return all.filter((name) => hud.answersTo(name) && (name !== 'moreDrawer' || hud.isMobileLayout()));
  }, names);

interface Hands {
  /** What they can't get at in the windows that are open. */
  unreached(): Promise<string[]>;
  /** Each of their ways to close what is in front, whose corner is handed on. */
  ways: Record<string, (corner: string) => Promise<void>>;
}

export const openWindows = (page: Page) =>
  page.evaluate(() => [...document.querySelectorAll('[data-window-open]')].map(({ id }) => id));

/** Opens the trays that lie folded somewhere, for what is in them is to be reached as well. */
export const unfold = (page: Page) =>
  page.evaluate(async () => {
    for (const summary of document.querySelectorAll<HTMLElement>('#ui details:not([open]) > summary'))
      if (summary.checkVisibility()) summary.click();
    await new Promise(requestAnimationFrame);
  });

/** What a thumb can't get at or would miss, however it scrolls, and what is too small to read. */
export const hiddenFromThumbs = (page: Page, within = '[data-window-open]') =>
  page.evaluate((roots) => {
    // Pixels from a control's middle: thumbs come down long rather than wide.
    const REACH = { across: 12, down: 18 };
    const LEAST_TEXT = 12; // pixels
    const isSeen = (element: Element) => element.checkVisibility({ visibilityProperty: true, opacityProperty: true });
    const faults = new Set<string>();
    const controls = `:is(${roots}) :is(button, input, select, textarea, summary, a[href])`;
    for (const control of document.querySelectorAll<HTMLElement>(controls)) {
      if (!isSeen(control) || control.offsetWidth === 0 || getComputedStyle(control).pointerEvents === 'none') continue;
      const whole = control.closest('label') ?? control;
      whole.scrollIntoView({ block: 'nearest', inline: 'nearest', behavior: 'instant' });
      const { left, top, width, height } = control.getBoundingClientRect();
      const isHitAt = (across: number, down: number) => {
        const met = document
          .elementsFromPoint(left + width / 2 + across, top + height / 2 + down)
          // It can be dragged away.
          .find((element) => !element.closest('#perf-overlay'));
        return met !== undefined && whole.contains(met);
      };
      const name = control.dataset.focusKey || control.id || control.outerHTML.slice(0, 80);
      if (!isHitAt(0, 0)) faults.add(`${name} is hidden`);
      else if (![-1, 1].every((side) => isHitAt(side * REACH.across, 0) && isHitAt(0, side * REACH.down)))
        faults.add(`${name} is only ${Math.round(width)} x ${Math.round(height)}`);
    }
    for (const list of document.querySelectorAll(`:is(${roots}) [data-scroll]`)) {
      const beyond = list.scrollWidth - list.clientWidth;
      if (beyond > 1 && getComputedStyle(list).touchAction === 'pan-y')
        faults.add(`${list.id || list.className} is ${beyond} px too wide`);
    }
    for (const root of document.querySelectorAll(roots)) {
      const walker = document.createTreeWalker(root, NodeFilter.SHOW_TEXT);
      while (walker.nextNode()) {
        const { textContent, parentElement: holder } = walker.currentNode;
        const words = textContent?.trim();
        if (!words || !holder || !isSeen(holder) || holder.offsetWidth < 2) continue;
        const { width } = holder.getBoundingClientRect();
        // Its own width is rounded to whole pixels, which in a short word would count as a smaller scale.
        const scale = Math.abs(width - holder.offsetWidth) <= 0.5 ? 1 : width / holder.offsetWidth;
        const size = Number.parseFloat(getComputedStyle(holder).fontSize) * scale;
        if (size < LEAST_TEXT - 0.1) faults.add(`“${words.slice(0, 30)}” has letters of ${size.toFixed(1)} px`);
        if (holder.scrollWidth > holder.clientWidth + 1 && getComputedStyle(holder).textOverflow === 'ellipsis')
          faults.add(`“${words.slice(0, 30)}” is cut short`);
      }
    }
    return [...faults];
  }, within);

/** What no way of a pad's pushes leads to, by the names that the controls bear. */
export function beyondPad(page: Page): Promise<string[]> {
  return page.evaluate(() => {
    const focus = window.__game.hud.padLayer?.focus;
    const start = document.querySelector<HTMLElement>('.pad-focus');
    if (!focus || !start) return ['There is no focus'];
    // A list may lie as somebody has left it.
    for (const list of document.querySelectorAll('[data-window-open] [data-scroll]')) list.scrollTop = 0;
    // Where a long list of alike things has led so far, it leads on.
    const alike = new Map<string, number>();
    const farDown = new Set<HTMLElement>();
    for (const control of focus.controls()) {
      const before = alike.get(control.classList[0]) ?? 0;
      alike.set(control.classList[0], before + 1);
      if (before > 30) farDown.add(control);
    }
    const lost = new Set(focus.controls().filter((control) => control !== start && !farDown.has(control)));
    const reached = new Set([start]);
    for (const control of reached) {
      if (lost.size === 0) return [];
      focus.show(control);
      for (const way of ['down', 'right', 'left', 'up'] as const) {
        const next = focus.neighbour(way);
        if (!next) continue;
        lost.delete(next);
        if (!farDown.has(next)) reached.add(next);
      }
    }
    return [...lost].map(({ id, dataset, outerHTML }) => dataset.focusKey || id || outerHTML.slice(0, 80));
  });
}

/** Whether an open window keeps him from jumping beside it. A question may, and so may a field to type in. */
async function takesJump(page: Page): Promise<boolean> {
  const isFree = await page.evaluate(
    () => !window.__game.hud.isModalOpen() && !document.activeElement?.matches('input, textarea'),
  );
  if (!isFree) return false;
  await page.keyboard.down('Space');
  const jumps = await page.evaluate(() => window.__game.input.readMoveInput().jump);
  await page.keyboard.up('Space');
  return !jumps;
}

/** A pad, a keyboard and a mouse. */
export const padAndDesk = (page: Page, pad: PadHands): Hands => ({
  unreached: async () => {
    // In the world, the pad looks out for windows only now and then.
    await page.waitForSelector('[data-window-open] .pad-focus');
    return [...((await takesJump(page)) ? ['It takes the jump'] : []), ...(await beyondPad(page))];
  },
  ways: {
    pad: () => pad.press('B'),
    Escape: () => page.keyboard.press('Escape'),
    mouse: (corner) => page.click(corner, { timeout: 10_000 }),
  },
});

const PHONES = [
  [390, 844],
  [667, 375],
];

/** On a phone, held upright and on its side. */
export const byThumb = (page: Page, fingers: Fingers): Hands => ({
  async unreached() {
    const faults: string[] = [];
    for (const [width, height] of PHONES) {
      await resize(page, width, height);
      const found = [...(await hiddenFromThumbs(page)), ...(await tangledWords(page))];
      faults.push(...found.map((fault) => `${width} x ${height}: ${fault}`));
    }
    return faults;
  },
  ways: { thumb: (corner) => fingers.tap(corner) },
});

/** Answers what stays open. */
async function closeAll(page: Page, close: (corner: string) => Promise<unknown>): Promise<string[]> {
  let open = await openWindows(page);
  // A phone closes the bags with their counter. On a desk they may be a window of their own.
  const isPhone = (await page.$('body.mobile-touch')) !== null;
  const most = isPhone ? 1 : open.length;
  for (let presses = 0; presses < most && open.length > 0; presses++) {
    // There a trade is called off by its own corner only.
    const closing = isPhone ? open.find((id) => id !== 'bags' || !open.includes('trade-window')) : open[0];
    await close(`#${closing} [data-close]`);
    open = await openWindows(page);
  }
  return open;
}

/** Opens one window after the other, looks it through, and closes it in every way there is. */
export async function walkWindows(page: Page, { unreached, ways }: Hands) {
  const lost: Record<string, string[]> = {};
  const walked: AnyWindow[] = [];
  for (const name of await windowNames(page)) {
    for (const [way, close] of Object.entries(ways)) {
      // Some open only upon their occasion.
      if (!(await openWindow(page, name))) break;
      if (walked.at(-1) !== name) {
        walked.push(name);
        await unfold(page);
        const controls = await unreached();
        if (controls.length > 0) lost[name] = controls;
      }
      expect(await closeAll(page, close), `${name}, by ${way}`).toEqual([]);
    }
  }
  expect(lost).toEqual({});
  return walked;
}
