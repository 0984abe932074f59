import { byId } from '../../../ui/kit/elements';
import { clearResumeMarker } from '../arrival/resumeMarker';
import { showSignedIn } from '../screens/header';
import { showStartPanel } from '../screens/panels';
import { resetAccountPage } from './account/accountView';
import { api } from './api';
import { openRealms } from './roster/realmList';
import { openLogin, resetLoginForm } from './signIn/loginPanel';

/** Where every way of signing in ends. */
export async function afterSignIn(): Promise<void> {
  showSignedIn(true);
  await openRealms();
  resetLoginForm();
}

/** Nothing of the account stays in the page for whoever sits down next. */
export function forgetAccount(): void {
  api.clearSession();
  clearResumeMarker();
  showSignedIn(false);
  resetAccountPage();
}

/** The realm no longer knows the stored token. */
export function handleSessionEnded(): void {
  forgetAccount();
  const atFirstPage = document.body.dataset.startPanel === 'mode-select' && !byId('hero-view').hidden;
  if (!atFirstPage) openLogin((line) => line.hint('auth.sessionEnded'));
}

export function logOut(): void {
  // Not waited for: a realm that is down must not keep anybody signed in.
  void api.logout();
  forgetAccount();
  showStartPanel('#mode-select', byId('btn-play'));
}
