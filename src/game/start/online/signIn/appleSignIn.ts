import '../../../language/en/onlineScreens';
import { byId } from '../../../../ui/kit/elements';
import { APPLE_STAND_IN_PREFIX } from '../../../session/api/records';
import { api } from '../api';
import { input, onClick, whileBusy } from '../forms';
import { button, field, mount, submitButton, text } from '../markup';
import { afterSignIn } from '../signedIn';
import { loginLine } from './loginPanel';
import { openSignInChoice } from './signInChoice';

const STAND_IN_MARKUP = `<dialog id="apple-stand-in" class="start-modal panel ridge front" aria-labelledby="apple-stand-in-title">
  <form method="dialog">
    ${text('h2', 'hudChrome.auth.appleLoginCta', 'id="apple-stand-in-title" class="auth-title"')}
    ${text('p', 'hudChrome.auth.standInHint', 'class="auth-hint"')}
    ${field({ id: 'apple-stand-in-name', kind: 'typedUsername', label: 'auth.name' })}
    <div class="auth-actions">
      ${button('deleteCharacter.cancel', 'id="btn-apple-stand-in-cancel"')}
      ${submitButton('hudChrome.auth.standInContinue', 'value="continue"')}
    </div>
  </form>
</dialog>`;

/** In place of the provider's own window. Answers no name when the player thinks better of it. */
function askStandInForName(): Promise<string> {
  const dialog = byId<HTMLDialogElement>('apple-stand-in');
  dialog.returnValue = '';
  dialog.showModal();
  return new Promise((resolve) => {
    const answer = () => resolve(dialog.returnValue ? input('apple-stand-in-name').value.trim() : '');
    dialog.addEventListener('close', answer, { once: true });
  });
}

async function signInWithApple(): Promise<void> {
  try {
    const name = await askStandInForName();
    if (!name) return;
    const { choose, linkToken, username } = await api.appleLogin(APPLE_STAND_IN_PREFIX + name, name);
    if (choose && linkToken) openSignInChoice({ provider: 'apple', linkToken, username });
    else await afterSignIn();
  } catch (error) {
    console.error('[apple] could not sign in', error);
    loginLine.refuse('hudChrome.auth.appleError');
  }
}

/** The button shows only where the realm says that it plays this part. */
export async function offerAppleSignIn(): Promise<void> {
  if (!(await api.standIns()).includes('apple')) return;
  mount(byId('start-screen'), STAND_IN_MARKUP);
  onClick('btn-apple-stand-in-cancel', () => byId<HTMLDialogElement>('apple-stand-in').close());
  onClick('btn-login-apple', () => whileBusy(byId<HTMLButtonElement>('btn-login-apple'), loginLine, signInWithApple));
  byId('btn-login-apple').hidden = byId('auth-or-divider').hidden = false;
}
