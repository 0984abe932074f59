import { BUTTON, BUTTON_COUNT } from '../../src/game/input/gamepad/padButtons';
import type { ScriptedPlayer } from '../player';

type ButtonName = keyof typeof BUTTON;

declare global {
  interface Window {
    __pad: { buttons: { pressed: boolean; value: number }[]; axes: number[]; connected: boolean };
  }
}

/** A pad in the scripted player's hands. The page sees it as it sees any other; no function of the game is called. */
export class PadHands {
  private constructor(private readonly player: ScriptedPlayer) {}

  static async plugIn(player: ScriptedPlayer, id = 'Xbox Wireless Controller'): Promise<PadHands> {
    await player.page.evaluate(
      ({ id, count }) => {
        const buttons = Array.from({ length: count }, () => ({ pressed: false, touched: false, value: 0 }));
        const pad = { id, index: 0, connected: true, mapping: 'standard', axes: [0, 0, 0, 0], buttons, timestamp: 0 };
        window.__pad = pad;
        navigator.getGamepads = () => (pad.connected ? [pad as unknown as Gamepad] : [null]);
        dispatchEvent(Object.assign(new Event('gamepadconnected'), { gamepad: pad }));
      },
      { id, count: BUTTON_COUNT },
    );
    const hands = new PadHands(player);
    await hands.taken();
    return hands;
  }

  /** On the start page the focus shows it; the world has a reader of its own. */
  async taken(): Promise<void> {
    await this.player.page.waitForFunction(() =>
      window.__game ? window.__game.gamepad?.isConnected() : document.querySelector('.pad-focus'),
    );
  }

  async pullOut(): Promise<void> {
    await this.player.page.evaluate(() => {
      window.__pad.connected = false;
      dispatchEvent(Object.assign(new Event('gamepaddisconnected'), { gamepad: window.__pad }));
    });
  }

  async down(...names: ButtonName[]): Promise<void> {
    await this.set(names, true);
  }

  async up(...names: ButtonName[]): Promise<void> {
    await this.set(names, false);
  }

  async press(...names: ButtonName[]): Promise<void> {
    await this.down(...names);
    await this.up(...names);
  }

  /** From -1 to 1, right and down. */
  async stick(side: 'left' | 'right', x: number, y: number): Promise<void> {
    await this.player.page.evaluate(
      ({ axis, x, y }) => {
        window.__pad.axes[axis] = x;
        window.__pad.axes[axis + 1] = y;
      },
      { axis: side === 'left' ? 0 : 2, x, y },
    );
    await this.frames();
  }

  private async set(names: ButtonName[], pressed: boolean): Promise<void> {
    await this.player.page.evaluate(
      ({ indices, pressed }) => {
        for (const index of indices) Object.assign(window.__pad.buttons[index], { pressed, value: Number(pressed) });
      },
      { indices: names.map((name) => BUTTON[name]), pressed },
    );
    await this.frames();
  }

  /** A pad is read once a frame: what is shorter is never seen. */
  async frames(): Promise<void> {
    await this.player.page.evaluate(async () => {
      for (let frame = 0; frame < 2; frame++) await new Promise(requestAnimationFrame);
    });
  }
}
