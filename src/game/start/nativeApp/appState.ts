import type { GameSession } from '../../session/gameSession';
import { findNativeApp, type ListenerHandle } from './nativeApp';

async function remove(handle: ListenerHandle): Promise<void> {
  try {
    await handle.remove();
  } catch (error) {
    console.error('[net] could not remove native lifecycle listener', error);
  }
}

/** Until the session ends. A phone may freeze the page before that hears of anything. */
export async function followAppState(
  session: Pick<GameSession, 'sessionEnded' | 'onEnd' | 'handleForegroundBackground'>,
): Promise<void> {
  const app = findNativeApp();
  if (!app?.onAppState) return;
  try {
    const handle = await app.onAppState(({ isActive }) => session.handleForegroundBackground(isActive));
    // It may arrive when there is nothing to follow any more.
    if (session.sessionEnded) await remove(handle);
    else session.onEnd = () => void remove(handle);
  } catch (error) {
    console.error('[net] could not install native lifecycle listener', error);
  }
}
