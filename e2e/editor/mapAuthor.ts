import type { Browser, BrowserContext, Page } from 'playwright-core';
import type { EditorApp } from '../../src/editor/app/editorApp';
import type { Point } from '../../src/game/content/shared/geometry';
import { launchBrowser } from '../browser';

declare global {
  interface Window {
    __editor: EditorApp;
  }
}

interface Visit {
  width?: number;
  height?: number;
  query?: string;
  /** His browser knows no WebGL, and he works on the map from above. */
  flat?: boolean;
  token?: string;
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

  static async visit({ width = 1000, height = 640, query = '', flat = false, token }: Visit = {}): Promise<MapAuthor> {
    const browser = await launchBrowser();
    const context = await browser.newContext({ viewport: { width, height } });
    await context.addInitScript(`
      globalThis.__name = (fn) => fn;
      localStorage.qel_editor_tutorial ??= '1';
      ${token ? `localStorage.qel_session = ${JSON.stringify(JSON.stringify({ token }))};` : ''}`);
    const page = await context.newPage();
    const author = new MapAuthor(browser, context, page);
    page.setDefaultTimeout(HANG_MS);
    page.on('pageerror', (error) => author.faults.push(error.stack ?? error.message));
    page.on('console', (message) => message.type() === 'error' && author.faults.push(message.text()));
    if (flat) {
      await page.addInitScript(() => {
        const { getContext } = HTMLCanvasElement.prototype;
        HTMLCanvasElement.prototype.getContext = function (this: HTMLCanvasElement, kind: string, ...rest: unknown[]) {
          return /webgl/.test(kind) ? null : getContext.call(this, kind as '2d', ...(rest as []));
        } as never;
      });
    }
    await page.goto(`${process.env.GAME_URL}editor?${query}`);
    await author.ready();
    return author;
  }

  async ready(): Promise<void> {
    await this.page.waitForFunction(() => window.__editor && !document.querySelector('.ed-loading'));
  }

  leave(): Promise<void> {
    return this.browser.close();
  }

  /** Where a point of the land lies in the view from above. */
  private async onScreen(point: Point): Promise<[number, number]> {
    return this.page.evaluate((at) => {
      const { cam, canvas } = window.__editor;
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
