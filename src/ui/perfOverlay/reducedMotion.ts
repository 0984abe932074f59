const QUERY = '(prefers-reduced-motion: reduce)';
const current = new WeakMap<Window, MotionWatch>();

interface MotionWatch {
  notify(): void;
  dispose(): void;
}

/** Tells of a changed wish for less motion, at most once a frame. A window has one watcher: a new one replaces the old. */
export function watchReducedMotion(view: Window, changed: () => void): MotionWatch {
  current.get(view)?.dispose();
  const media = view.matchMedia?.(QUERY) ?? null;
  let pending: number | null = null;
  let disposed = false;
  const watch: MotionWatch = {
    notify() {
      if (disposed || pending !== null) return;
      if (!view.requestAnimationFrame) {
        changed();
        return;
      }
      pending = view.requestAnimationFrame(() => {
        pending = null;
        if (!disposed) changed();
      });
    },
    dispose() {
      if (disposed) return;
      disposed = true;
      media?.removeEventListener('change', watch.notify);
      if (pending !== null) view.cancelAnimationFrame(pending);
      if (current.get(view) === watch) current.delete(view);
    },
  };
  media?.addEventListener('change', watch.notify);
  current.set(view, watch);
  return watch;
}
