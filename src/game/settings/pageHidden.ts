// Whether anybody can see the game. A browser says so itself; in the desktop app a page counts as visible even while its
// window is minimized, and hears the truth from the shell.

const listeners = new Set<(hidden: boolean) => void>();
let shellHidden = false;
let last = false;

export function isPageHidden(): boolean {
  return shellHidden || globalThis.document?.hidden === true;
}

/** Resolves once what was written to the page before is on the screen. A hidden page paints nothing, and doesn't wait. */
export function nextPaint(): Promise<void> {
  return new Promise((resolve) =>
    document.hidden ? setTimeout(resolve) : requestAnimationFrame(() => setTimeout(resolve)),
  );
}

function tell(): void {
  const hidden = isPageHidden();
  if (hidden === last) return;
  last = hidden;
  for (const listener of [...listeners]) listener(hidden);
}

export function setShellHidden(hidden: boolean): void {
  shellHidden = hidden;
  tell();
}

/** Answers how to stop listening. */
export function onPageHiddenChange(listener: (hidden: boolean) => void): () => void {
  if (listeners.size === 0) last = isPageHidden();
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

globalThis.document?.addEventListener('visibilitychange', tell);
