// All of the start screens that needs a realm. It is fetched at the first click that leads there.

import { findDesktopBridge } from '../../session/origin';
import { showSignedIn } from '../screens/header';
import { loadAccountView, openAccountPage } from './account/accountView';
import { api } from './api';
import { openHighScores } from './highScores';
import { isPlayPage } from './markup';
import { openNews } from './news';
import { wireCharacterSelect } from './roster/characterSelect';
import { wireDeleteCharacter } from './roster/deleteCharacter';
import { wireRealmList } from './roster/realmList';
import { logOut, openNextStep } from './signedIn';
import { offerAppleSignIn } from './signIn/appleSignIn';
import { offerDiscordSignIn } from './signIn/discordSignIn';
import { openLogin, wireLoginPanel } from './signIn/loginPanel';
import { openPasswordReset, wirePasswordReset } from './signIn/passwordReset';
import { wireSignInChoice } from './signIn/signInChoice';
import './forms.css';
import './roster/roster.css';
import './pages.css';

/**
 * A function rather than a plain import, so the desktop module is fetched only once a shell is
 * found or a code is to be redeemed; both callers then get the same module instance.
 */
const desktopLogin = () => import('../desktop/desktopLogin');

/**
 * Has to run before a roster is opened: wireCharacterSelect mounts the elements that openRoster
 * looks up and creates the dialog that every selection consults.
 */
export function wireOnlineScreens() {
  wireLoginPanel();
  wireRealmList();
  wireCharacterSelect();
  wireDeleteCharacter();
  if (!isPlayPage()) {
    wirePasswordReset();
    wireSignInChoice();
    void offerAppleSignIn();
    void offerDiscordSignIn();
  }
  void import('./links/tokenContract').then(({ offerTokenContract }) => offerTokenContract());
  const shell = findDesktopBridge();
  if (shell) void desktopLogin().then(({ wireDesktopLogin }) => wireDesktopLogin(shell));
  showSignedIn(Boolean(api.token));
  // Started here but not awaited, so the caller gets its screens at once; play waits for this same
  // promise.
  const sessionChecked = loadAccountView();
  return {
    // The token is read only after the account check has settled, as the check may change whether
    // there is one. Should the check reject, play rejects too and opens neither screen.
    async play(): Promise<void> {
      await sessionChecked;
      if (api.token) await openNextStep();
      else openLogin();
    },
    openAccountPage,
    openHighScores,
    openNews,
    openPasswordReset,
    resumeDiscordSignIn: async (code: string | null) => (await import('./links/discordLink')).resumeDiscordSignIn(code),
    redeemDesktopCode: async (code: string) => (await desktopLogin()).redeemDesktopCode(code),
    logOut,
  };
}

export type OnlineScreens = ReturnType<typeof wireOnlineScreens>;
