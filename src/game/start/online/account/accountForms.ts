import '../../../language/en/refusals';
import { byId } from '../../../../ui/kit/elements';
import type { TextKey } from '../../../language/translate';
import { PASSWORD_LENGTH } from '../../../session/api/refusals';
import { clearResumeMarker } from '../../arrival/resumeMarker';
import { api } from '../api';
import { input, isEmailAddress, MessageLine, onClick, onSubmit, whileBusy } from '../forms';
import { LONGEST } from '../markup';
import { openRoster } from '../roster/characterSelect';
import { openRealms } from '../roster/realmList';
import { logOut } from '../signedIn';
import { saveFile } from './saveFile';
import { wireTwoFactor } from './twoFactor';

/** Long enough to read that it is done. */
const FAREWELL_MS = 1200;

const passwordLine = new MessageLine('account-password-msg');
const emailLine = new MessageLine('account-change-email-msg');
const exportLine = new MessageLine('account-export-msg');
const deactivateLine = new MessageLine('account-deactivate-msg');

export function passwordChangeRefusal(current: string, wanted: string, again: string): TextKey | null {
  if (!current) return 'hudChrome.account.errCurrentRequired';
  if (wanted.length < PASSWORD_LENGTH.least) return 'hudChrome.account.errPasswordShort';
  if (wanted.length > LONGEST.password) return 'hudChrome.account.errPasswordLong';
  if (wanted !== again) return 'hudChrome.account.errPasswordConfirm';
  if (wanted === current) return 'hudChrome.account.errPasswordUnchanged';
  return null;
}

async function changePassword(): Promise<void> {
  const [current, wanted] = [input('account-current-pass').value, input('account-new-pass').value];
  const refusal = passwordChangeRefusal(current, wanted, input('account-confirm-pass').value);
  if (refusal) return passwordLine.refuse(refusal);
  await api.changePassword(current, wanted);
  byId<HTMLFormElement>('account-password-form').reset();
  passwordLine.say('hudChrome.account.passwordChanged');
}

async function changeEmail(): Promise<void> {
  const email = input('account-change-email-new').value.trim();
  if (!isEmailAddress(email)) return emailLine.refuse('hudChrome.account.errEmailInvalid');
  await api.changeEmail(input('account-change-email-pass').value, email);
  byId<HTMLFormElement>('account-change-email-form').reset();
  emailLine.say('hudChrome.account.changeEmailSent');
}

async function exportData(): Promise<void> {
  saveFile('ostravel-account-export.json', 'application/json', JSON.stringify(await api.exportData(), null, 2));
  exportLine.say('hudChrome.account.exportDone');
}

const typedUsername = (): string => input('account-deactivate-user').value.trim();

function syncDeactivateButton(): void {
  const isHe = Boolean(api.token) && typedUsername().toLowerCase() === api.username.toLowerCase();
  byId<HTMLButtonElement>('account-deactivate-btn').disabled = !isHe || !input('account-deactivate-pass').value;
}

async function deactivate(): Promise<void> {
  await api.deactivateAccount(typedUsername(), input('account-deactivate-pass').value);
  api.clearSession();
  clearResumeMarker();
  deactivateLine.say('hudChrome.account.deactivated');
  setTimeout(() => location.reload(), FAREWELL_MS);
}

const links = () => import('../links/linkGroups');
const walletLink = () => import('../links/walletLink');

const goToCharacters = () => (api.realm ? openRoster() : openRealms());

export function resetAccountForms(): void {
  for (const form of byId('account-view').querySelectorAll('form')) form.reset();
  for (const line of [passwordLine, emailLine, exportLine, deactivateLine]) line.clear();
  syncDeactivateButton();
}

export function wireAccountForms(): void {
  onSubmit('account-password-form', passwordLine, changePassword);
  onSubmit('account-change-email-form', emailLine, changeEmail);
  onSubmit('account-deactivate-form', deactivateLine, deactivate, syncDeactivateButton);
  byId('account-deactivate-form').addEventListener('input', syncDeactivateButton);
  onClick('account-export-btn', () => whileBusy(byId<HTMLButtonElement>('account-export-btn'), exportLine, exportData));
  onClick('account-go-characters', goToCharacters);
  onClick('account-manage-wallet', () => {
    goToCharacters();
    void links().then(({ setWalletRowShown }) => setWalletRowShown(true));
  });
  void walletLink().then(async ({ walletsOffered }) => {
    byId('account-wallet-card').hidden = !(await walletsOffered());
  });
  onClick('account-logout', logOut);
  wireTwoFactor();
}
