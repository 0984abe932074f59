/**
 * A finger that only scrolls past a slider has moved it by coming down there, and the browser leaves it so: it goes on
 * setting it until the lift, and then reports a change.
 */
export function keepScrolledSliders(): void {
  let touched: { slider: HTMLInputElement; value: string; scrolls: boolean } | null = null;
  const putBack = ({ target }: Event): void => {
    if (touched?.scrolls && touched.slider === target) touched.slider.value = touched.value;
  };
  const listen = <Type extends keyof DocumentEventMap>(type: Type, act: (event: DocumentEventMap[Type]) => void) =>
    document.addEventListener(type, act, { capture: true, passive: true });

  listen('pointerdown', ({ target }) => {
    if (target instanceof HTMLInputElement && target.type === 'range')
      touched = { slider: target, value: target.value, scrolls: false };
  });
  listen('pointercancel', ({ target }) => {
    if (!touched || touched.slider !== target) return;
    touched.scrolls = true;
    touched.slider.dispatchEvent(new Event('input', { bubbles: true }));
  });
  listen('input', putBack);
  listen('change', putBack);
  // The change comes after the lift.
  const forget = (): void => {
    setTimeout(() => {
      touched = null;
    });
  };
  listen('touchend', forget);
  listen('touchcancel', forget);
}
