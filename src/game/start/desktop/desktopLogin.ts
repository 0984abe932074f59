// Signing in to the app: the browser does it, and sends a code back by a link. Any page on the web can fire such a link, so
// only one that was asked for counts, and it signs in nobody who is signed in already.
import { byId, makeElement, within } from '../../../ui/kit/elements';
import { markText, translateMarked } from '../../language/page';
import type { DesktopBridge } from '../../session/desktopBridge';
import { read, remove, write } from '../../settings/storage';
import { api } from '../online/api';
import { onClick } from '../online/forms';
import { button, text } from '../online/markup';
import { afterSignIn } from '../online/signedIn';
import { loginLine } from '../online/signIn/loginPanel';

const ASKED_KEY = 'qel_desktop_login';
const PATIENCE_MS = 10 * 60_000;

const MARKUP = `${text('p', 'desktop.login.body', 'class="auth-hint"')}
  ${button('desktop.login.open', 'id="btn-login-browser"', 'btn btn-primary')}`;

/** The panel keeps its place and its message line; the fields are the browser's. */
export function wireDesktopLogin(bridge: DesktopBridge): void {
  const panel = byId('login-panel');
  panel.classList.add('in-app');
  const holder = makeElement('div', { class: 'app-login' });
  holder.innerHTML = MARKUP;
  within(panel, '.auth-body').prepend(holder);
  translateMarked(holder);
  onClick('btn-login-browser', () => {
    // Kept where a restart finds it: the link may be what starts the app.
    write(ASKED_KEY, String(Date.now()));
    markText(byId('btn-login-browser'), 'desktop.login.again');
    loginLine.hint('desktop.login.waiting');
    bridge.openBrowserLogin().catch((error) => loginLine.fail(error));
  });
}

export async function redeemDesktopCode(code: string): Promise<void> {
  const askedAt = Number(read(ASKED_KEY) ?? 0);
  if (api.token || Date.now() - askedAt > PATIENCE_MS) return;
  remove(ASKED_KEY);
  try {
    await api.redeemDesktopLogin(code);
  } catch (error) {
    loginLine.fail(error);
    return;
  }
  // Who is in an offline world by now finds himself signed in when he comes back.
  if (!document.body.classList.contains('game-active')) await afterSignIn();
}
