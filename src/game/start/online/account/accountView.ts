import { byId, within } from '../../../../ui/kit/elements';
import { formatDate, formatNumber } from '../../../language/format';
import { registerRelocalizer } from '../../../language/page';
import { translate } from '../../../language/translate';
import { isAuthFailure } from '../../../session/api/request';
import { showTopView } from '../../screens/topViews';
import { api } from '../api';
import { input } from '../forms';
import { mount } from '../markup';
import { handleSessionEnded } from '../signedIn';
import { resetAccountForms, wireAccountForms } from './accountForms';
import { ACCOUNT_MARKUP } from './accountMarkup';
import { showAccountSecurity } from './twoFactor';

export interface AccountView {
  loggedIn: boolean;
  header: { username: string; memberSinceIso: string; characterCount: number };
  email: string;
}

const LOGGED_OUT: AccountView = {
  loggedIn: false,
  header: { username: '', memberSinceIso: '', characterCount: 0 },
  email: '',
};

const isMounted = (): boolean => document.getElementById('account-logged-out') !== null;

function renderHeader({ username, memberSinceIso, characterCount }: AccountView['header']): void {
  const date = memberSinceIso && formatDate(new Date(memberSinceIso), { dateStyle: 'medium' });
  byId('account-username').textContent = username;
  byId('account-member-since').textContent = date && translate('hudChrome.account.memberSince', { date });
  byId('account-char-count').textContent = translate('hudChrome.account.charactersCount', {
    count: formatNumber(characterCount),
  });
}

export function renderAccountView(view: AccountView, keepEmail = false, twoFactorEnabled = false): void {
  if (!isMounted()) return;
  byId('account-logged-out').hidden = view.loggedIn;
  byId('account-sections').hidden = !view.loggedIn;
  showAccountSecurity(twoFactorEnabled);
  renderHeader(view.header);
  registerRelocalizer('account', () => renderHeader(view.header));
  if (!keepEmail) input('account-email').value = view.email;
}

export function resetAccountPage(): void {
  if (!isMounted()) return;
  resetAccountForms();
  renderAccountView(LOGGED_OUT);
}

/** Also the check of a stored session, which is made whether or not the page is there. */
export async function loadAccountView(resetForms = false): Promise<void> {
  const { token } = api;
  if (!token) return renderAccountView(LOGGED_OUT);
  let render: () => void;
  try {
    const { username, email, createdAt, characterCount, twoFactorEnabled } = await api.getAccount();
    const header = { username, memberSinceIso: createdAt, characterCount };
    render = () => renderAccountView({ loggedIn: true, header, email }, false, twoFactorEnabled);
  } catch (error) {
    if (isAuthFailure(error) && api.token === token) return handleSessionEnded();
    console.warn('account session check deferred (transient):', error);
    const header = { ...LOGGED_OUT.header, username: api.username };
    render = () => renderAccountView({ loggedIn: true, header, email: '' }, true);
  }
  // He may have logged out while the answer was on its way.
  if (api.token !== token) return;
  if (resetForms && isMounted()) resetAccountForms();
  render();
}

export function openAccountPage(): void {
  if (!isMounted()) {
    mount(within(byId('start-screen'), 'main'), ACCOUNT_MARKUP);
    wireAccountForms();
  }
  showTopView('#account-view');
  // Recovery codes that he hasn't put away yet would be gone for good.
  if (byId('account-2fa-recovery').hidden) void loadAccountView(true);
}
