import type { AddressInfo } from 'node:net';
import { setTimeout } from 'node:timers/promises';
import { Door, type House } from './door';
import type { DoorPlan } from './doorkeeper';

const MOST_TRIES = 5;
const TRY_AGAIN_MS = 1000;

/** Where the door hangs. Should its thread fail, another takes its place: the worlds go on, and their players come back. */
export class Doorway {
  private isClosing = false;
  private watching: Promise<void>;

  private constructor(
    private door: Door,
    private readonly openAnother: () => Promise<Door>,
    onLost: (error: unknown) => void,
  ) {
    this.watching = this.watch().catch(onLost);
  }

  /** `onLost`: no door can be opened any more. */
  static async open(
    plan: DoorPlan,
    now: () => number,
    house: House,
    onLost: (error: unknown) => void,
  ): Promise<Doorway> {
    const first = await Door.open(plan, now, house);
    // Players look for it where it was.
    const settings = { ...plan.settings, port: first.address.port };
    return new Doorway(first, () => Door.open({ ...plan, settings }, now, house), onLost);
  }

  get address(): AddressInfo {
    return this.door.address;
  }

  send(): void {
    this.door.send();
  }

  follow(): () => boolean {
    return this.door.follow();
  }

  async close(): Promise<void> {
    this.isClosing = true;
    await this.door.close();
    await this.watching;
  }

  private async watch(): Promise<void> {
    for (let tries = 0; ; ) {
      await this.door.shut;
      if (this.isClosing) return;
      try {
        this.door = await this.openAnother();
        tries = 0;
        if (this.isClosing) await this.door.close();
      } catch (error) {
        if (++tries === MOST_TRIES) throw error;
        await setTimeout(TRY_AGAIN_MS);
      }
    }
  }
}
