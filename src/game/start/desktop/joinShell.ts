// What the pages do for the desktop shell and it for them, from the first moment on. A browser fetches none of this.
import '../../language/en/desktop';
import { LANGUAGE_CHANGE_EVENT } from '../../language/page';
import { translate } from '../../language/translate';
import { captureErrorRecord } from '../../perf/notices/errorRecord';
import type { DesktopBridge, GpuStatus } from '../../session/desktopBridge';
import { setShellHidden } from '../../settings/pageHidden';
import type { OnlineScreens } from '../online/onlineScreens';
import { wireDesktopNotifications } from './notices';
import { mountDesktopUpdateToast } from './updateToast';

const GAME_NAME = 'Ostravel';

/** For when the page itself can't speak any more. */
function sendShellStrings({ setShellStrings }: DesktopBridge): void {
  setShellStrings?.({
    crashTitle: GAME_NAME,
    crashBody: translate('desktop.shell.crashBody'),
    crashReload: translate('desktop.shell.crashReload'),
    crashQuit: translate('desktop.shell.crashQuit'),
    fatalTitle: GAME_NAME,
    fatalBody: translate('desktop.shell.fatalBody'),
  }).catch(() => {});
}

/** The shell's log has the page's console anyway, but no stack in it. */
function relayErrors({ reportRendererError }: DesktopBridge): void {
  if (!reportRendererError) return;
  for (const kind of ['error', 'unhandledrejection'] as const)
    addEventListener(kind, (event) => reportRendererError(captureErrorRecord(kind, event)));
}

function takeLoginCodes(bridge: DesktopBridge, withOnlineScreens: (use: (screens: OnlineScreens) => unknown) => void) {
  // A code waits in the shell until it is taken, and one that was pushed waits there as well.
  const take = async (): Promise<void> => {
    const code = await bridge.takeLoginCode();
    if (code) withOnlineScreens((screens) => screens.redeemDesktopCode(code));
  };
  bridge.onLoginCode(() => void take());
  void take();
}

export function joinShell(
  bridge: DesktopBridge,
  withOnlineScreens: (use: (screens: OnlineScreens) => unknown) => void,
  gpuStatus: Promise<GpuStatus>,
): void {
  relayErrors(bridge);
  document.getElementById('nav-btn-download')?.closest('li')?.remove();
  sendShellStrings(bridge);
  document.addEventListener(LANGUAGE_CHANGE_EVENT, () => sendShellStrings(bridge));
  // A page that was reloaded, as at a logout, may have left its line behind.
  bridge.setDiscordActivity?.(null);
  void gpuStatus.then(async (status) => {
    const { updateGpuStatus } = await import('../../perf/notices/gpuNotice');
    updateGpuStatus(status);
  });
  bridge.onPresentationChanged?.(({ hidden }) => setShellHidden(hidden));
  // The window has come to a screen of another density; whatever is drawn by pixels looks again.
  bridge.onDisplayChanged?.(() => dispatchEvent(new Event('resize')));
  mountDesktopUpdateToast(bridge);
  wireDesktopNotifications(bridge);
  takeLoginCodes(bridge, withOnlineScreens);
}
