import type { Page } from 'playwright-core';
import { windowRows } from '../src/ui/hud/windows';

type WindowName = keyof typeof windowRows;
const allNames = Object.keys(windowRows) as WindowName[];
/** Without those that close by themselves when nobody is there to talk to. */
export const windowNames = allNames.filter((name) => !('tiedToNpc' in windowRows[name]));

/** Opens a window of the HUD. Answers whether it is open now: some open only upon their occasion. */
export function openWindow(page: Page, name: WindowName): Promise<boolean> {
  return page.evaluate(async (wanted) => {
    const { hud } = window.__game;
    await new Promise<void>((resolve) => {
      hud.withWindow(wanted, (window) => {
        if ('toggle' in window) window.toggle();
        resolve();
      });
    });
    for (let frame = 0; frame < 3; frame++) await new Promise(requestAnimationFrame);
    return document.querySelector('[data-window-open]') !== null;
  }, name);
}

export const openWindows = (page: Page) =>
  page.evaluate(() => [...document.querySelectorAll('[data-window-open]')].map(({ id }) => id));

/** What a thumb can't get at in the open windows, however it scrolls. */
export const hiddenFromThumbs = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll<HTMLElement>('[data-window-open] :is(button, input, select, textarea, a[href])')]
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
