/**
 * Replaces a window's markup without losing the player's place in it: the scroll offset of `scrollerSelector`, and
 * the focus, which returns to the element with the same `data-place`.
 */
export function repaintKeepingPlace(root: HTMLElement, scrollerSelector: string, html: string): void {
  const scrollTop = root.querySelector(scrollerSelector)?.scrollTop ?? 0;
  const focused = document.activeElement;
  const place = root.contains(focused) ? focused?.getAttribute('data-place') : null;
  root.innerHTML = html;
  const scroller = root.querySelector(scrollerSelector);
  if (scroller && scrollTop > 0) scroller.scrollTop = scrollTop;
  if (place) root.querySelector<HTMLElement>(`[data-place="${place}"]`)?.focus({ preventScroll: true });
}
