import '../../language/en/onlineScreens';
import { byId } from '../../../ui/kit/elements';
import { readRecord, remove, write, writeJson } from '../../settings/storage';
import { clearResumeMarker } from '../arrival/resumeMarker';
import { showSignedIn } from '../screens/header';
import { showStartPanel } from '../screens/panels';
import { resetAccountPage } from './account/accountView';
import { api } from './api';
import { isHandoffPage } from './markup';
import { openRealms } from './roster/realmList';
import { openLogin, resetLoginForm } from './signIn/loginPanel';

const SIGNED_IN_PLACES = ':is(#realm-panel, #charselect-panel, #charcreate-panel, #account-view):not([hidden])';

/** What a player who is signed in has come for. */
export async function openNextStep(): Promise<void> {
  if (isHandoffPage()) return (await import('../desktop/handoffPage')).openHandoff();
  await openRealms();
  if (api.emailMissing) (await import('./links/recoveryEmail')).askForRecoveryEmail();
}

/** Where every way of signing in ends. */
export async function afterSignIn(): Promise<void> {
  remove('qel_discord_choice');
  // His characters are where Play leads him the next time.
  write('qel_play_mode', 'online');
  showSignedIn(true);
  await openNextStep();
  resetLoginForm();
}

/** Whoever sits down next finds neither the session nor anything that was typed on the account page. */
export function forgetAccount(): void {
  api.clearSession();
  remove('qel_discord_choice');
  clearResumeMarker();
  showSignedIn(false);
  resetAccountPage();
  if (document.getElementById('charselect-links'))
    void import('./links/linkGroups').then(({ forgetLinks }) => forgetLinks());
}

/** The realm no longer knows the stored token. */
export function handleSessionEnded(): void {
  const stored = readRecord('qel_session');
  const isOurs = stored?.token === api.token;
  forgetAccount();
  // Somebody has signed in anew in another tab, and stays so.
  if (stored && !isOurs) writeJson('qel_session', stored);
  // Whoever reads the news, or has followed a reset link, is left in peace.
  if (document.querySelector(SIGNED_IN_PLACES)) openLogin((line) => line.hint('auth.sessionEnded'));
}

export function logOut(): void {
  // Not waited for: a realm that is down must not keep anybody signed in.
  void api.logout();
  forgetAccount();
  showStartPanel('#mode-select', byId('btn-play'));
}
