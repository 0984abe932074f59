import type { RecycledGlContext } from '../../../render/worldRenderer';

interface Scheduler {
  setTimeout(run: () => void, ms: number): number;
  clearTimeout(timer: number | undefined): void;
}

/** Loses a context and has it restored: the one sure way to make the driver drop all that it held. */
export function recycleWebgl2Context(
  surface: RecycledGlContext,
  { scheduler = window, timeoutMs = 5000 }: { scheduler?: Scheduler; timeoutMs?: number } = {},
): Promise<RecycledGlContext> {
  const { canvas, context } = surface;
  const extension = context.getExtension('WEBGL_lose_context');
  if (!extension) return Promise.reject(new Error('WEBGL_lose_context is required to recycle WebGL2'));

  return new Promise((resolve, reject) => {
    const listening = new AbortController();
    let restoreTimer: number | undefined;
    const deadline = scheduler.setTimeout(
      () => settle(new Error(`WebGL2 context recycle timed out after ${timeoutMs}ms`)),
      timeoutMs,
    );
    function settle(error?: unknown): void {
      listening.abort();
      scheduler.clearTimeout(deadline);
      scheduler.clearTimeout(restoreTimer);
      if (error) reject(error);
      else resolve(surface);
    }
    function attempt(step: () => void): void {
      try {
        step();
      } catch (error) {
        settle(error);
      }
    }
    // Not from inside the event: the browser allows a restore only once that has been handled.
    const scheduleRestore = () => {
      restoreTimer ??= scheduler.setTimeout(() => attempt(() => extension.restoreContext()), 0);
    };
    const onLost = (event: Event) => {
      event.preventDefault();
      scheduleRestore();
    };
    const onRestored = () => {
      if (restoreTimer === undefined) return;
      if (context.isContextLost()) settle(new Error('WebGL2 context reported restored while it was still lost'));
      else
        settle(
          canvas.getContext('webgl2') === context ? undefined : new Error('WebGL2 recycle replaced the canvas context'),
        );
    };
    canvas.addEventListener('webglcontextlost', onLost, { signal: listening.signal });
    canvas.addEventListener('webglcontextrestored', onRestored, { signal: listening.signal });
    if (context.isContextLost()) scheduleRestore();
    else attempt(() => extension.loseContext());
  });
}
