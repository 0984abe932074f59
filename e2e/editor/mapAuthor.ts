import type { Browser, BrowserContext, Page } from 'playwright-core';
import type { EditorApp } from '../../src/editor/app/editorApp';
import type { Point } from '../../src/game/content/shared/geometry';
import { launchBrowser } from '../browser';
import { offerParallelCompile } from '../drawing/parallelCompile';
import { DRAWING_CALLS } from '../player';

declare global {
  interface Window {
    __editor: EditorApp;
    /** How many 3D contexts the page holds. */
    liveContexts(): number;
  }
}

interface Visit {
  width?: number;
  height?: number;
  query?: string;
  /** The editor finds no WebGL, and he works on the map from above. */
  flat?: boolean;
  /** Of the 3D view only the graphics card's share is left out, which software has to do here. */
  unseen?: boolean;
  /** As on a graphics card that links programs in the background, each in so many frames. */
  framesToLink?: number;
  token?: string;
  /** Of a realm of the story's own. */
  url?: string;
}

const HANG_MS = 240_000;

/** Makes maps by mouse and keys, and reads them through `window.__editor`. */
export class MapAuthor {
  /** A story ends with none. */
  readonly faults: string[] = [];

  private constructor(
    private readonly browser: Browser,
    readonly context: BrowserContext,
    readonly page: Page,
  ) {}

  static async visit(visit: Visit = {}): Promise<MapAuthor> {
    const { width = 1000, height = 640, query = '', flat, unseen, framesToLink, token } = visit;
    const { url = process.env.GAME_URL } = visit;
    const browser = await launchBrowser();
    const context = await browser.newContext({ viewport: { width, height } });
    await context.addInitScript(`
      globalThis.__name = (fn) => fn;
      localStorage.qel_editor_tutorial ??= '1';
      ${token ? `localStorage.qel_session = ${JSON.stringify(JSON.stringify({ token }))};` : ''}`);
    if (flat) {
      await context.addInitScript(() => {
        const { getContext } = HTMLCanvasElement.prototype;
        HTMLCanvasElement.prototype.getContext = function (this: HTMLCanvasElement, kind: string, ...rest: unknown[]) {
          return /webgl/.test(kind) && location.pathname.startsWith('/editor')
            ? null
            : getContext.call(this, kind as '2d', ...(rest as []));
        } as never;
      });
    }
    await context.addInitScript(() => {
      const contexts = new Set<WeakRef<WebGL2RenderingContext>>();
      const { getContext } = HTMLCanvasElement.prototype;
      HTMLCanvasElement.prototype.getContext = function (this: HTMLCanvasElement, ...args: unknown[]) {
        const context = getContext.apply(this, args as never) as unknown;
        if (context instanceof WebGL2RenderingContext && ![...contexts].some((known) => known.deref() === context))
          contexts.add(new WeakRef(context));
        return context;
      } as never;
      window.liveContexts = () => [...contexts].filter((known) => known.deref()?.isContextLost() === false).length;
    });
    if (framesToLink !== undefined) await context.addInitScript(offerParallelCompile, framesToLink);
    if (unseen) {
      await context.addInitScript((calls) => {
        for (const call of calls) Reflect.set(WebGL2RenderingContext.prototype, call, () => {});
      }, DRAWING_CALLS);
    }
    return MapAuthor.inTabOf(browser, context, `${url}editor?${query}`);
  }

  private static async inTabOf(browser: Browser, context: BrowserContext, url: string): Promise<MapAuthor> {
    const page = await context.newPage();
    const author = new MapAuthor(browser, context, page);
    page.setDefaultTimeout(HANG_MS);
    page.on('pageerror', (error) => author.faults.push(error.stack ?? error.message));
    page.on('console', (message) => message.type() === 'error' && author.faults.push(message.text()));
    await page.goto(url);
    await author.ready();
    return author;
  }

  /** The editor once more, beside this one. */
  inSecondTab(): Promise<MapAuthor> {
    return MapAuthor.inTabOf(this.browser, this.context, this.page.url());
  }

  async ready(): Promise<void> {
    await this.page.waitForFunction(() => window.__editor && !document.querySelector('.ed-loading'));
  }

  /** Until the 3D view has caught up with all edits. */
  async quiet(): Promise<void> {
    await this.page.evaluate(async () => {
      const { renderer, follower } = window.__editor.viewport3d ?? {};
      if (!renderer || !follower) throw new Error('There is no 3D view');
      const { terrain, foliage } = renderer.land;
      const isPreparing = () => {
        const { preparing, queued } = renderer.zones.stats();
        return preparing.length + queued > 0;
      };
      const isAtWork = () => follower.isBusy || isPreparing() || terrain.pendingChunks > 0 || foliage.isGrowing;
      for (let frames = 0; frames < 20; frames = isAtWork() ? 0 : frames + 1) await new Promise(requestAnimationFrame);
    });
  }

  leave(): Promise<void> {
    return this.browser.close();
  }

  /** Where a point of the land lies in the view that is shown. */
  private async onScreen(point: Point): Promise<[number, number]> {
    return this.page.evaluate((at) => {
      const { cam, canvas, viewMode, viewport3d } = window.__editor;
      const renderer = viewport3d?.renderer;
      if (viewMode === '3d' && renderer) {
        const { left, top, width, height } = renderer.screen.canvas.getBoundingClientRect();
        const { camera } = renderer;
        const { x, y } = camera.position.clone().set(at.x, window.__editor.heightAt(at), at.z).project(camera);
        return [left + ((x + 1) / 2) * width, top + ((1 - y) / 2) * height] as [number, number];
      }
      const { left, top } = canvas.getBoundingClientRect();
      const { sx, sy } = cam.worldToScreen(at, canvas);
      return [left + sx, top + sy] as [number, number];
    }, point);
  }

  /** By its letter, then along the points. */
  async use(tool: string, ...points: [x: number, z: number][]): Promise<void> {
    await this.page.keyboard.press(tool);
    const [first, ...rest] = points.map(([x, z]) => ({ x, z }));
    await this.page.mouse.move(...(await this.onScreen(first)));
    await this.page.mouse.down();
    for (const point of rest) await this.page.mouse.move(...(await this.onScreen(point)), { steps: 3 });
    await this.page.mouse.up();
  }

  press(label: string): Promise<void> {
    return this.page.getByRole('button', { name: label, exact: true }).first().click();
  }

  /** The document without the hour of its last change. */
  map(): Promise<EditorApp['map']> {
    return this.page.evaluate(() => {
      const { map } = window.__editor;
      return { ...map, meta: { ...map.meta, updatedAt: 0 } };
    });
  }
}
