import { writeFileSync } from 'node:fs';
import { boxOnScreen } from '../../src/ui/kit/elements';

/** A browser with one page. Its keys and pointer are told as WebDriver's actions, which are alike in all browsers. */
export interface RemoteBrowser {
  open(url: string): Promise<void>;
  /** What an expression in the page comes to, once it has settled. */
  evaluate(expression: string): Promise<string>;
  perform(actions: object[]): Promise<void>;
  /** A PNG in base64. */
  picture(): Promise<string>;
  close(): Promise<void>;
}

/** Keys without a character, as WebDriver writes them. */
const KEYS: Record<string, string> = { Escape: '\uE00C', Tab: '\uE004' };
/** Only against a page that hangs: drawing in software takes minutes. */
const HANG_MS = 600_000;

interface Spot {
  x: number;
  y: number;
}

const LEFT_DOWN = { type: 'pointerDown', button: 0 };
const LEFT_UP = { type: 'pointerUp', button: 0 };
/** A press as short as a hand's. */
const PRESSED = { type: 'pause', duration: 50 };
const moveTo = (x: number, y: number) => ({
  type: 'pointerMove',
  x: Math.round(x),
  y: Math.round(y),
  origin: 'viewport',
});

/** Hands and eyes for a browser that Playwright can't drive. */
export class RemotePage {
  constructor(private readonly browser: RemoteBrowser) {}

  open(url: string): Promise<void> {
    return this.browser.open(url);
  }

  close(): Promise<void> {
    return this.browser.close();
  }

  /** `code` is sent as text, and knows only what it is given. */
  async evaluate<Result, Arg = undefined>(
    code: ((arg: Arg) => Result | Promise<Result>) | string,
    arg?: Arg,
  ): Promise<Result> {
    const answer = await this.browser.evaluate(
      `(async () => JSON.stringify(await (${code})(${JSON.stringify(arg)})) ?? 'null')()`,
    );
    return JSON.parse(answer) as Result;
  }

  async until<Arg = undefined>(test: (arg: Arg) => unknown, arg?: Arg): Promise<void> {
    const deadline = Date.now() + HANG_MS;
    while (!(await this.evaluate(`async (arg) => Boolean(await (${test})(arg))`, arg))) {
      if (Date.now() > deadline) throw new Error(`Never came true: ${test}`);
      await new Promise((resolve) => setTimeout(resolve, 250));
    }
  }

  /** Where a visible element is drawn, scrolled into sight: at some share of its width, and half of its height. */
  async spotOf(selector: string, across = 0.5): Promise<Spot> {
    await this.until((wanted) => {
      const element = document.querySelector(wanted);
      element?.scrollIntoView({ block: 'center', behavior: 'instant' });
      return element?.checkVisibility({ visibilityProperty: true });
    }, selector);
    const { x, y, width, height } = await this.evaluate<DOMRect, string>(
      `(wanted) => (${boxOnScreen})(document.querySelector(wanted))`,
      selector,
    );
    return { x: x + width * across, y: y + height / 2 };
  }

  async click(selector: string, across?: number): Promise<void> {
    const { x, y } = await this.spotOf(selector, across);
    await this.point([moveTo(x, y), LEFT_DOWN, PRESSED, LEFT_UP]);
  }

  /** Sideways. The first step makes a press a drag, and turns nothing. */
  async drag({ x, y }: Spot, by: number): Promise<void> {
    const way = [0, 0.25, 0.5, 0.75, 1].map((share) => moveTo(x + by * share, y + 8));
    await this.point([moveTo(x, y), LEFT_DOWN, ...way, LEFT_UP]);
  }

  async press(key: string): Promise<void> {
    const value = KEYS[key] ?? key;
    await this.keys([{ type: 'keyDown', value }, PRESSED, { type: 'keyUp', value }]);
  }

  async type(text: string): Promise<void> {
    await this.keys(
      [...text].flatMap((value) => [
        { type: 'keyDown', value },
        { type: 'keyUp', value },
      ]),
    );
  }

  async picture(file: string): Promise<void> {
    writeFileSync(file, Buffer.from(await this.browser.picture(), 'base64'));
  }

  private point(actions: object[]): Promise<void> {
    return this.browser.perform([{ id: 'mouse', type: 'pointer', parameters: { pointerType: 'mouse' }, actions }]);
  }

  private keys(actions: object[]): Promise<void> {
    return this.browser.perform([{ id: 'keyboard', type: 'key', actions }]);
  }
}
