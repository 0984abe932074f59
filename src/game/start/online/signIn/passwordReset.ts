import '../../../language/en/onlineScreens';
import { byId } from '../../../../ui/kit/elements';
import { showStartPanel } from '../../screens/panels';
import { api } from '../api';
import { input, MessageLine, onClick, onSubmit } from '../forms';
import { button, field, messageLine, mountPanel, submitButton, text } from '../markup';
import { forgetAccount } from '../signedIn';
import { openLogin } from './loginPanel';

const FORGOT_MARKUP = `<form id="forgot-panel" class="start-panel auth-panel panel" hidden>
  ${text('h2', 'hudChrome.auth.forgotTitle', 'class="auth-title"')}
  <div class="auth-body">
    ${text('p', 'hudChrome.auth.forgotHint', 'class="auth-hint"')}
    ${field({ id: 'forgot-user', kind: 'username', label: 'auth.username', placeholder: 'auth.usernamePlaceholder' })}
    ${messageLine('id="forgot-status"')}
  </div>
  <div class="auth-actions">
    ${button('hudChrome.auth.forgotBack', 'id="btn-forgot-back"')}${submitButton('hudChrome.auth.forgotSubmit')}
  </div>
</form>`;

const RESET_MARKUP = `<form id="reset-panel" class="start-panel auth-panel panel" hidden>
  ${text('h2', 'hudChrome.auth.resetTitle', 'class="auth-title"')}
  <div class="auth-body">
    ${field({ id: 'reset-pass', kind: 'newPassword', label: 'hudChrome.auth.resetNewPassword' })}
    ${field({ id: 'reset-pass2', kind: 'newPassword', label: 'hudChrome.auth.resetConfirm' })}
    ${messageLine('id="reset-status"')}
  </div>
  <div class="auth-actions">
    ${button('hudChrome.auth.forgotBack', 'id="btn-reset-back"')}${submitButton('hudChrome.auth.resetSubmit')}
  </div>
</form>`;

const forgotLine = new MessageLine('forgot-status');
const resetLine = new MessageLine('reset-status');
let linkToken = '';

async function askForResetLink(): Promise<void> {
  const username = input('forgot-user').value.trim();
  if (!username) return forgotLine.refuse('auth.usernameError');
  await api.forgotPassword(username);
  // The same words for every name, so that nobody learns here which accounts there are.
  forgotLine.say('hudChrome.auth.forgotSent');
}

async function submitPasswordReset(): Promise<void> {
  const [password, again] = [input('reset-pass').value, input('reset-pass2').value];
  if (!password || !again) return resetLine.refuse('auth.passwordError');
  if (password !== again) return resetLine.refuse('hudChrome.auth.resetMismatch');
  await api.resetPassword(linkToken, password);
  byId<HTMLFormElement>('reset-panel').reset();
  // A reset ends every session of the account.
  forgetAccount();
  resetLine.say('hudChrome.auth.resetDone');
  openLogin((line) => line.say('hudChrome.auth.resetDone'));
}

export function openPasswordReset(token: string): void {
  linkToken = token;
  showStartPanel('#reset-panel', input('reset-pass'));
}

export function wirePasswordReset(): void {
  mountPanel(FORGOT_MARKUP);
  mountPanel(RESET_MARKUP);
  onSubmit('forgot-panel', forgotLine, askForResetLink);
  onSubmit('reset-panel', resetLine, submitPasswordReset);
  onClick('btn-forgot-open', () => {
    forgotLine.clear();
    input('forgot-user').value = input('login-user').value;
    showStartPanel('#forgot-panel', input('forgot-user'));
  });
  for (const id of ['btn-forgot-back', 'btn-reset-back']) onClick(id, () => openLogin());
}
