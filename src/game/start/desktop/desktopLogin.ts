// Signing in to the app: the browser does it, and sends a code back by a link. Any page on the web can fire such a link, so
// only one that was asked for counts, and it signs in nobody who is signed in already.
import '../../language/en/desktop';
import { byId, makeElement, within } from '../../../ui/kit/elements';
import { markText, translateMarked } from '../../language/page';
import { refusals } from '../../session/api/refusals';
import type { DesktopBridge } from '../../session/desktopBridge';
import { read, remove, write } from '../../settings/storage';
import { api } from '../online/api';
import { onClick } from '../online/forms';
import { button, text } from '../online/markup';
import { afterSignIn } from '../online/signedIn';
import { loginLine, openLogin } from '../online/signIn/loginPanel';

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
  if (api.token || !askedAt) return;
  // Who is in an offline world by now finds himself signed in when he comes back.
  const isPlaying = () => document.body.classList.contains('game-active');
  try {
    if (Date.now() - askedAt > PATIENCE_MS) {
      remove(ASKED_KEY);
      throw new Error(refusals.desktopCode);
    }
    await api.redeemDesktopLogin(code);
  } catch (error) {
    // The link may have started the app, and then the panel isn't open yet.
    if (!isPlaying()) openLogin((line) => line.fail(error));
    return;
  }
  // Not before: somebody else's bad link mustn't use up the player's request.
  remove(ASKED_KEY);
  if (!isPlaying()) await afterSignIn();
}
