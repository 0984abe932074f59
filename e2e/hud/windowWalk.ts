import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { type WindowName, windowRows } from '../../src/ui/hud/windows';

export const windowNames = Object.keys(windowRows) as WindowName[];

/** By a window's name, what opens it and says whether it did: some open only upon their occasion. */
type Openings = Record<string, () => Promise<boolean>>;

export const openWindows = (page: Page) =>
  page.evaluate(() => [...document.querySelectorAll('[data-window-open]')].map(({ id }) => id));

/** Opens the trays that lie folded somewhere, for what is in them is to be reached as well. */
export const unfold = (page: Page) =>
  page.evaluate(async () => {
    for (const summary of document.querySelectorAll<HTMLElement>('#ui details:not([open]) > summary'))
      if (summary.checkVisibility()) summary.click();
    await new Promise(requestAnimationFrame);
  });

/** What a thumb can't get at in the open windows, however it scrolls. */
export const hiddenFromThumbs = (page: Page) =>
  page.evaluate(() =>
    [
      ...document.querySelectorAll<HTMLElement>(
        '[data-window-open] :is(button, input, select, textarea, summary, a[href])',
      ),
    ]
      .filter((control) => control.checkVisibility({ visibilityProperty: true, opacityProperty: true }))
      .filter((control) => control.offsetWidth > 0 && getComputedStyle(control).pointerEvents !== 'none')
      .filter((control) => {
        control.scrollIntoView({ block: 'nearest', inline: 'nearest', behavior: 'instant' });
        const { left, top, width, height } = control.getBoundingClientRect();
        const met = document.elementFromPoint(left + width / 2, top + height / 2);
        return !met || !(control.contains(met) || met.closest('label')?.contains(control));
      })
      .map(({ id, dataset, outerHTML }) => dataset.focusKey || id || outerHTML.slice(0, 80)),
  );

/** Opens one window after the other, and presses its corner to close it. */
export async function walkWindows(page: Page, openings: Openings, press: (corner: string) => Promise<void>) {
  const hidden: Record<string, string[]> = {};
  let walked = 0;
  for (const [name, open] of Object.entries(openings)) {
    if (!(await open())) continue;
    walked++;
    await unfold(page);
    const names = await hiddenFromThumbs(page);
    if (names.length > 0) hidden[name] = names;
    const [front] = await openWindows(page);
    await press(`#${front} [data-close]`);
    expect(await openWindows(page), name).toEqual([]);
  }
  return { walked, hidden };
}
