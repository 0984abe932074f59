import type { Page } from 'playwright-core';

/** What a thumb would trip over: controls of the HUD that are too small, off the screen, over one another or over words. */
export function layoutFaults(page: Page, least = 44): Promise<string[]> {
  return page.evaluate((smallest) => {
    const CONTROLS =
      '#ui :is(button, input, select, a, [role=button]), #player-frame, #target-frame, #mobile-move-joystick';
    const WORDS = '.class-gauge, .kal7-battle-status';
    const controls = [...document.querySelectorAll<HTMLElement>(`${CONTROLS}, ${WORDS}`)]
      .filter((control) => !control.closest('.window, #chatlog-wrap'))
      .filter((control) => control.checkVisibility({ opacityProperty: true, visibilityProperty: true }))
      .map((control) => {
        const { left, top, right, bottom, width, height } = control.getBoundingClientRect();
        const { borderRadius, pointerEvents } = getComputedStyle(control);
        const name = control.id || `${control.className} ${control.dataset.mobileIndex ?? ''}`;
        const [round, isRead] = [borderRadius === '50%', control.matches(WORDS)];
        return { control, name, left, top, right, bottom, width, height, round, isRead, pointerEvents };
      })
      .filter(({ width, isRead, pointerEvents }) => width > 0 && (isRead || pointerEvents !== 'none'));
    const faults = controls
      .filter(({ isRead, width, height }) => !isRead && Math.min(width, height) < smallest - 0.5)
      .map(({ name, width, height }) => `${name} is ${Math.round(width)} x ${Math.round(height)}`);
    for (const [index, one] of controls.entries()) {
      if (one.left < -1 || one.top < -1 || one.right > innerWidth + 1 || one.bottom > innerHeight + 1)
        faults.push(`${one.name} is off the screen`);
      for (const other of controls.slice(0, index)) {
        if (one.control.contains(other.control) || other.control.contains(one.control)) continue;
        const across = Math.min(one.right, other.right) - Math.max(one.left, other.left);
        const down = Math.min(one.bottom, other.bottom) - Math.max(one.top, other.top);
        if (across <= 1 || down <= 1) continue;
        // Two circles may share a corner of their boxes.
        const apart = Math.hypot(
          (one.left + one.right - other.left - other.right) / 2,
          (one.top + one.bottom - other.top - other.bottom) / 2,
        );
        if (one.round && other.round && apart >= (one.width + other.width) / 2 - 1) continue;
        faults.push(`${one.name} lies over ${other.name}`);
      }
    }
    return faults;
  }, least);
}
