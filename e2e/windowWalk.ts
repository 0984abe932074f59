import type { Page } from 'playwright-core';
import { windowRows } from '../src/ui/hud/windows';

/** Those that need nothing but a player; a window that opens only upon its occasion stays closed and is passed over. */
export const windowNames = Object.keys(windowRows) as (keyof typeof windowRows)[];

/** Opens a window of the HUD. Answers whether it is open now and has anything in it: a trainer's hasn't when nobody is near. */
export function openWindow(page: Page, name: keyof typeof windowRows): Promise<boolean> {
  return page.evaluate(async (wanted) => {
    const { hud } = window.__game;
    await new Promise<void>((resolve) => {
      hud.withWindow(wanted, (window) => {
        if ('toggle' in window) window.toggle();
        resolve();
      });
    });
    for (let frame = 0; frame < 3; frame++) await new Promise(requestAnimationFrame);
    if (document.querySelector('[data-window-open] [data-close]')) return true;
    hud.closeAll();
    return false;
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
