import '../../../language/en/refusals';
import { byId, makeElement } from '../../../../ui/kit/elements';
import { markText } from '../../../language/page';
import { translate } from '../../../language/translate';
import { api } from '../api';
import { input, MessageLine, onClick, onSubmit } from '../forms';
import { saveFile } from './saveFile';

/** Each step, and the one block that it shows. */
const STEPS = {
  off: 'account-2fa-setup-btn',
  begin: 'account-2fa-begin-form',
  setup: 'account-2fa-setup',
  recovery: 'account-2fa-recovery',
  on: 'account-2fa-disable-form',
};
type Step = keyof typeof STEPS;

const line = new MessageLine('account-2fa-msg');
/** The realm shows them once; they are here until the player says that he has them. */
let recoveryCodes: string[] = [];

export function recoveryCodesFileText(codes: readonly string[], username: string, brand = 'Ostravel'): string {
  return [
    translate('hudChrome.account.recoveryCodesFileHeader', { brand }),
    translate('hudChrome.account.recoveryCodesFileAccount', { username }),
    '',
    translate('hudChrome.account.recoveryCodesFileHint'),
    translate('hudChrome.account.recoveryCodesFileWarn'),
    '',
    ...codes.map((code, index) => `${String(index + 1).padStart(2, '0')}. ${code}`),
    '',
  ].join('\n');
}

/** A secret is in the page only during the step that shows it. */
function showStep(step: Step, { secret = '', otpauthUri = '', codes = [] as string[] } = {}): void {
  for (const [name, id] of Object.entries(STEPS)) byId(id).hidden = name !== step;
  for (const form of byId('account-2fa').querySelectorAll('form')) form.reset();
  const isOn = step === 'on' || step === 'recovery';
  markText(byId('account-2fa-status'), `hudChrome.account.twoFactorStatus${isOn ? 'On' : 'Off'}`);
  byId('account-2fa-secret').textContent = secret.replace(/(.{4})(?=.)/g, '$1 ');
  byId('account-2fa-link').setAttribute('href', otpauthUri.startsWith('otpauth://') ? otpauthUri : '');
  recoveryCodes = codes;
  byId('account-2fa-codes').replaceChildren(...codes.map((code) => makeElement('li', {}, code)));
  line.clear();
}

export function showAccountSecurity(twoFactorEnabled: boolean): void {
  showStep(twoFactorEnabled ? 'on' : 'off');
}

async function beginSetup(): Promise<void> {
  showStep('setup', await api.twoFactorSetup(input('account-2fa-password').value));
  input('account-2fa-code').focus();
}

async function confirmSetup(): Promise<void> {
  const code = input('account-2fa-code').value.replace(/\s/g, '');
  if (!/^\d{6}$/.test(code)) return line.refuse('hudChrome.account.errTwoFactorCode');
  showStep('recovery', { codes: (await api.twoFactorEnable(code)).recoveryCodes });
  line.say('hudChrome.account.twoFactorEnabledMsg');
  byId('account-2fa-download').focus();
}

async function turnOff(): Promise<void> {
  await api.twoFactorDisable(input('account-2fa-disable-pass').value);
  showStep('off');
  line.say('hudChrome.account.twoFactorDisabledMsg');
}

export function wireTwoFactor(): void {
  onClick('account-2fa-setup-btn', () => {
    showStep('begin');
    input('account-2fa-password').focus();
  });
  onSubmit('account-2fa-begin-form', line, beginSetup);
  onSubmit('account-2fa-confirm-form', line, confirmSetup);
  onSubmit('account-2fa-disable-form', line, turnOff);
  onClick('account-2fa-download', () =>
    saveFile('ostravel-recovery-codes.txt', 'text/plain', recoveryCodesFileText(recoveryCodes, api.username)),
  );
  onClick('account-2fa-done', () => showStep('on'));
}
