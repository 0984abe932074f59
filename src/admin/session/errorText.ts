import { refusals } from '../../game/session/api/refusals';
import { type AdminTextKey, lookupAdminText } from '../language/adminText';

const wordings: Record<string, AdminTextKey> = {
  [refusals.invalidCredentials]: 'auth.invalidCredentials',
  [refusals.signInCode]: 'auth.invalidCode',
  [refusals.tooManyFailed]: 'auth.tooManyAttempts',
  [refusals.tooManyAttempts]: 'auth.tooManyAttempts',
  [refusals.notPermitted]: 'alert.notPermitted',
  [refusals.staffProtected]: 'blockedIps.adminProtected',
  [refusals.ownCharacter]: 'alert.ownCharacter',
  [refusals.invalidRequest]: 'alert.invalidRequest',
  [refusals.notFound]: 'alert.notFound',
  [refusals.serverFault]: 'alert.actionFailed',
};

/** For the message of a failed call. The realm's other sentences are written for operators, and stay as they are. */
export function adminErrorText(message: string): string {
  const key = wordings[message];
  if (key) return lookupAdminText(key);
  return message ? message[0].toUpperCase() + message.slice(1) : lookupAdminText('alert.actionFailed');
}
