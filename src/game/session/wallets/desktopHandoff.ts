// In the desktop app the player's wallet signs in his own browser. A code leads there, and the realm holds the answer.
import type { ApiClient } from '../api/apiClient';
import type { WalletHandoffRequest, WalletHandoffResult } from '../api/records';
import type { DesktopBridge } from '../desktopBridge';

const POLL_MS = 1000;
const CODE = /^[A-Za-z0-9_-]{43}$/;

export type HandoffResult = Extract<WalletHandoffResult, { status: 'complete' }>['result'];
type HandoffRoutes = Pick<ApiClient, 'createDesktopWalletHandoff' | 'desktopWalletHandoffResult'>;
type HandoffBridge = Pick<DesktopBridge, 'onWalletHandoffCode' | 'takeWalletHandoffCode' | 'openWalletBrowser'>;

export function handoffCodeIn(fragment: string): string | null {
  const code = new URLSearchParams(fragment.replace(/^#/, '')).get('code');
  return code && CODE.test(code) ? code : null;
}

/** A wait that the shell can cut short, also before it has begun. */
class Arrival {
  private arrived = false;
  private wake: (() => void) | undefined;

  mark(): void {
    this.arrived = true;
    this.wake?.();
  }

  async wait(ms: number): Promise<void> {
    if (!this.arrived) {
      let timer: ReturnType<typeof setTimeout> | undefined;
      await new Promise<void>((resolve) => {
        this.wake = resolve;
        timer = setTimeout(resolve, ms);
      });
      clearTimeout(timer);
      this.wake = undefined;
    }
    this.arrived = false;
  }
}

export async function runDesktopWalletHandoff(
  request: WalletHandoffRequest,
  api: HandoffRoutes,
  bridge: HandoffBridge,
): Promise<HandoffResult> {
  const { code, expiresInMs } = await api.createDesktopWalletHandoff(request);
  if (!CODE.test(code) || !(expiresInMs > 0)) throw new Error('server returned an invalid wallet authorization');
  const arrival = new Arrival();
  const take = (arrived: string | null | undefined) => arrived === code && arrival.mark();
  const unsubscribe = bridge.onWalletHandoffCode?.(take);
  try {
    // The shell may hold one already. That of an earlier hand-off is gone with this.
    take(await bridge.takeWalletHandoffCode?.());
    if ((await bridge.openWalletBrowser?.(code)) !== true)
      throw new Error('could not open wallet authorization in the browser');
    const start = Date.now();
    while (Date.now() - start < expiresInMs) {
      const answer = await api.desktopWalletHandoffResult(code);
      if (answer.status === 'complete') return answer.result;
      if (answer.status === 'missing') throw new Error('wallet authorization expired');
      await arrival.wait(POLL_MS);
    }
    throw new Error('wallet authorization timed out');
  } finally {
    unsubscribe?.();
  }
}
