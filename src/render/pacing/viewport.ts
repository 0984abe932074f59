export interface ViewportSize {
  width: number;
  height: number;
}

/** With its corner in client pixels. */
export interface Viewport extends ViewportSize {
  left: number;
  top: number;
}

/** The part of a full-size target that is drawn into. */
export interface RenderRegion {
  targetWidth: number;
  targetHeight: number;
  renderWidth: number;
  renderHeight: number;
  renderScale: number;
  uvScaleX: number;
  uvScaleY: number;
  /** The largest coordinates that may be sampled: half a pixel inside the drawn part. */
  uvMaxX: number;
  uvMaxY: number;
}

export const LOWEST_RENDER_SCALE = 0.5;
const positive = (value: number): number => (value > 0 && Number.isFinite(value) ? value : 1);

export function renderTargetSize(
  { width, height }: ViewportSize,
  pixelRatio: number,
  renderScale: number,
  maxRenderScale: number,
  minRenderScale: number,
): RenderRegion {
  const max = positive(maxRenderScale);
  const floor = Math.min(max, Math.max(LOWEST_RENDER_SCALE, Number.isFinite(minRenderScale) ? minRenderScale : 0));
  const scale = Number.isFinite(renderScale) ? Math.min(max, Math.max(floor, renderScale)) : max;
  const pixels = (size: number, factor: number) =>
    Math.max(1, Math.floor(positive(size) * positive(pixelRatio) * factor));
  const [targetWidth, targetHeight] = [pixels(width, max), pixels(height, max)];
  const [renderWidth, renderHeight] = [pixels(width, scale), pixels(height, scale)];
  return {
    targetWidth,
    targetHeight,
    renderWidth,
    renderHeight,
    renderScale: scale,
    uvScaleX: renderWidth / targetWidth,
    uvScaleY: renderHeight / targetHeight,
    uvMaxX: renderWidth === targetWidth ? 1 : (renderWidth - 0.5) / targetWidth,
    uvMaxY: renderHeight === targetHeight ? 1 : (renderHeight - 0.5) / targetHeight,
  };
}

/** The canvas's own box: in the game it fills the window, in the editor it doesn't. */
export function measureViewport(canvas: HTMLCanvasElement): Viewport {
  const box = canvas.getBoundingClientRect();
  const view = window.visualViewport;
  return {
    left: box.left,
    top: box.top,
    width: Math.max(1, Math.round(box.width || view?.width || window.innerWidth)),
    height: Math.max(1, Math.round(box.height || view?.height || window.innerHeight)),
  };
}

/** Calls back whenever the window's size or the device pixel ratio may have changed, until the signal aborts. */
export function watchViewport(changed: () => void, signal: AbortSignal): void {
  window.addEventListener('resize', changed, { signal });
  window.addEventListener('orientationchange', changed, { signal });
  window.visualViewport?.addEventListener('resize', changed, { signal });
  document.addEventListener('fullscreenchange', changed, { signal });
  // A media query matches one ratio only, so each change needs a new one.
  const watchRatio = (): void => {
    const query = window.matchMedia?.(`(resolution: ${window.devicePixelRatio}dppx)`);
    const onChange = (): void => {
      watchRatio();
      changed();
    };
    query?.addEventListener?.('change', onChange, { once: true, signal });
  };
  watchRatio();
}
