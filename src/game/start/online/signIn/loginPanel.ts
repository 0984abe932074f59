import '../../../language/en/onlineScreens';
import { byId } from '../../../../ui/kit/elements';
import { markText } from '../../../language/page';
import { getLanguage, type TextKey } from '../../../language/translate';
import { trackAnalyticsEvent } from '../../landing/analytics';
import { storedAttribution } from '../../landing/attribution';
import { showStartPanel } from '../../screens/panels';
import { api } from '../api';
import { input, isEmailAddress, MessageLine, markField, onClick, onSubmit, splitSecondFactor } from '../forms';
import { button, field, isPlayPage, messageLine, mountPanel, submitButton, text } from '../markup';
import { afterSignIn } from '../signedIn';
import { botChallenge, mountBotChallenge } from './botChallenge';

export type AuthMode = 'login' | 'register';

/** Element → its text when logging in, and when registering. */
const MODE_TEXTS: Record<string, Record<AuthMode, TextKey>> = {
  'auth-title': { login: 'auth.enterRealm', register: 'auth.createAccount' },
  'btn-login': { login: 'auth.logIn', register: 'auth.createAccount' },
  'auth-switch-prompt': { login: 'auth.noAccountPrompt', register: 'auth.haveAccountPrompt' },
  'btn-auth-toggle': { login: 'auth.createAccount', register: 'auth.logIn' },
};
const CHECKED_FIELDS = ['login-user', 'login-pass', 'login-email'];

const EYE = `<button type="button" id="btn-toggle-password" class="x-btn" data-icon="eye"
  data-i18n-aria="auth.showPassword" aria-pressed="false"></button>`;

const MARKUP = `<form id="login-panel" class="start-panel auth-panel panel" data-auth-mode="login" hidden>
  <h2 id="auth-title" class="auth-title"></h2>
  <div class="auth-body">
    ${button('hudChrome.auth.appleLoginCta', 'id="btn-login-apple" hidden', 'btn wide')}
    ${button('hudChrome.discord.loginCta', 'id="btn-login-discord" hidden', 'btn wide')}
    ${text('p', 'hudChrome.discord.orEmail', 'id="auth-or-divider" class="wide" hidden')}
    ${field({ id: 'login-user', kind: 'username', label: 'auth.username', placeholder: 'auth.usernamePlaceholder', error: 'auth.usernameError' })}
    ${field({ id: 'login-pass', kind: 'password', label: 'auth.password', placeholder: 'auth.passwordPlaceholder', error: 'auth.passwordError', inside: EYE })}
    ${field({ id: 'login-email', kind: 'email', label: 'auth.email', placeholder: 'auth.emailPlaceholder', error: 'auth.emailError', block: 'id="login-email-field" hidden' })}
    <label id="login-marketing-field" class="auth-check" hidden>
      <input id="login-marketing" type="checkbox">${text('span', 'auth.marketingOptIn')}
    </label>
    ${field({ id: 'login-2fa-code', kind: 'anyCode', label: 'auth.twoFactorLabel', placeholder: 'auth.twoFactorPlaceholder', block: 'id="login-2fa-field" hidden' })}
    <div id="cf-turnstile-container" class="wide"></div>
    ${messageLine('id="login-error"')}
  </div>
  <div class="auth-actions">
    ${button('auth.back', 'id="btn-login-back"')}
    ${submitButton('auth.logIn', 'id="btn-login"')}
  </div>
  <p class="auth-links">
    <span><span id="auth-switch-prompt"></span> ${button('auth.createAccount', 'id="btn-auth-toggle"', 'link')}</span>
    ${button('hudChrome.auth.forgotPrompt', 'id="btn-forgot-open"', 'link')}
  </p>
</form>`;

export const loginLine = new MessageLine('login-error');

const authMode = (): AuthMode => byId('login-panel').dataset.authMode as AuthMode;

export function setAuthMode(mode: AuthMode): void {
  const registering = mode === 'register';
  byId('login-panel').dataset.authMode = mode;
  for (const [id, keys] of Object.entries(MODE_TEXTS)) markText(byId(id), keys[mode]);
  input('login-pass').autocomplete = registering ? 'new-password' : 'current-password';
  input('login-email').required = registering;
  for (const id of ['login-email-field', 'login-marketing-field']) byId(id).hidden = !registering;
  if (registering) byId('login-2fa-field').hidden = true;
  for (const id of CHECKED_FIELDS) markField(id, true);
  loginLine.clear();
}

function showPassword(shown: boolean): void {
  input('login-pass').type = shown ? 'text' : 'password';
  byId('btn-toggle-password').setAttribute('aria-pressed', String(shown));
}

export function resetLoginForm(): void {
  byId<HTMLFormElement>('login-panel').reset();
  byId('login-2fa-field').hidden = true;
  showPassword(false);
}

/** `greet` may leave a word in the panel's line, such as why one is here again. */
export function openLogin(greet?: (line: MessageLine) => void): void {
  setAuthMode('login');
  showStartPanel('#login-panel', input('login-user'));
  greet?.(loginLine);
}

function fieldsAreFilled(mode: AuthMode): boolean {
  const valid = [
    markField('login-user', input('login-user').value.trim() !== ''),
    markField('login-pass', input('login-pass').value !== ''),
    markField('login-email', mode === 'login' || isEmailAddress(input('login-email').value.trim())),
  ];
  if (valid.includes(false)) input(CHECKED_FIELDS[valid.indexOf(false)]).focus();
  return !valid.includes(false);
}

/** Answers whether he is signed in; not yet, when the account wants its second factor. */
async function logIn(username: string, password: string): Promise<boolean> {
  const secondFactor = byId('login-2fa-field');
  const codes = splitSecondFactor(secondFactor.hidden ? '' : input('login-2fa-code').value);
  const { twoFactorRequired } = await api.login(username, password, botChallenge.token(), ...codes);
  if (!twoFactorRequired) return true;
  secondFactor.hidden = false;
  input('login-2fa-code').focus();
  loginLine.hint('auth.twoFactorHint');
  return false;
}

async function register(username: string, password: string): Promise<boolean> {
  const email = input('login-email').value.trim();
  const referral = new URLSearchParams(location.search).get('ref') ?? '';
  const accountId = await api.register(username, password, email, botChallenge.token(), referral, {
    attribution: storedAttribution(),
    marketingOptIn: input('login-marketing').checked,
    locale: getLanguage(),
  });
  trackAnalyticsEvent('AccountCreated', {}, accountId === undefined ? undefined : `acct_${accountId}`);
  return true;
}

async function submitAuth(mode: AuthMode): Promise<void> {
  if (!fieldsAreFilled(mode)) return;
  const submit = mode === 'login' ? logIn : register;
  const signedIn = await submit(input('login-user').value.trim(), input('login-pass').value).finally(
    botChallenge.renew,
  );
  if (signedIn) await afterSignIn();
}

export function wireLoginPanel(): void {
  mountPanel(MARKUP);
  if (isPlayPage()) byId('btn-forgot-open').remove();
  setAuthMode('login');
  onSubmit('login-panel', loginLine, () => submitAuth(authMode()));
  for (const id of CHECKED_FIELDS) input(id).addEventListener('input', () => markField(id, true));
  onClick('btn-auth-toggle', () => {
    setAuthMode(authMode() === 'login' ? 'register' : 'login');
    input('login-user').focus();
  });
  onClick('btn-toggle-password', () => showPassword(input('login-pass').type === 'password'));
  onClick('btn-login-back', () => showStartPanel('#mode-select', byId('btn-play')));
  mountBotChallenge(byId('cf-turnstile-container')).catch((error) => loginLine.fail(error));
}
