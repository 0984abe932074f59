import type { CDPSession, Page } from 'playwright-core';

interface Spot {
  x: number;
  y: number;
}

/** Real touches, several at once, as the browser gets them from a screen. Each finger goes by a number. */
export class Fingers {
  private readonly down = new Map<number, Spot>();

  private constructor(
    private readonly page: Page,
    private readonly screen: CDPSession,
  ) {}

  static async on(page: Page): Promise<Fingers> {
    return new Fingers(page, await page.context().newCDPSession(page));
  }

  async setNotch(width: number): Promise<void> {
    await this.screen.send('Emulation.setSafeAreaInsetsOverride', { insets: { left: width, right: width } });
  }

  async press(finger: number, { x, y }: Spot): Promise<void> {
    this.down.set(finger, { x, y });
    await this.send('touchStart', [...this.down]);
  }

  async slide(finger: number, { x, y }: Spot, steps = 1): Promise<void> {
    const from = this.down.get(finger);
    if (!from) throw new Error(`Finger ${finger} is in the air`);
    for (let step = 1; step <= steps; step++) {
      const share = step / steps;
      this.down.set(finger, { x: from.x + (x - from.x) * share, y: from.y + (y - from.y) * share });
      await this.send('touchMove', [...this.down]);
    }
  }

  async lift(finger: number): Promise<void> {
    const spot = this.down.get(finger);
    if (!spot) return;
    this.down.delete(finger);
    await this.send('touchEnd', [[finger, spot]]);
  }

  /** As when a call comes in. */
  async lose(): Promise<void> {
    if (this.down.size === 0) return;
    this.down.clear();
    await this.send('touchCancel', []);
  }

  async tap(at: Spot | string, finger = 0): Promise<void> {
    const spot = typeof at === 'string' ? await this.middleOf(at) : at;
    // Sent together: on a busy machine the finger would else rest so long that it is no tap any more.
    await Promise.all([this.press(finger, spot), this.lift(finger)]);
  }

  /** The middle of a control, scrolled to if need be; it must be what a finger would meet there. */
  async middleOf(selector: string): Promise<Spot> {
    const control = this.page.locator(selector).first();
    await control.waitFor({ state: 'visible' });
    const middle = await control.evaluate((element, wanted) => {
      if (!element.isConnected) return null;
      const inView = () => {
        const { left, top, width, height } = element.getBoundingClientRect();
        return { x: left + width / 2, y: top + height / 2 };
      };
      let spot = inView();
      if (!element.contains(document.elementFromPoint(spot.x, spot.y))) {
        element.scrollIntoView({ block: 'center', behavior: 'instant' });
        spot = inView();
      }
      const met = document.elementFromPoint(spot.x, spot.y);
      if (!met || !(element.contains(met) || met.contains(element))) {
        throw new Error(`${wanted} lies under ${met?.id || met?.className || 'nothing'}`);
      }
      return spot;
    }, selector);
    // Its window may have been painted anew meanwhile.
    return middle ?? this.middleOf(selector);
  }

  private async send(type: 'touchStart' | 'touchMove' | 'touchEnd' | 'touchCancel', points: [number, Spot][]) {
    const touchPoints = points.map(([id, { x, y }]) => ({ id, x: Math.round(x), y: Math.round(y) }));
    await this.screen.send('Input.dispatchTouchEvent', { type, touchPoints });
  }
}
