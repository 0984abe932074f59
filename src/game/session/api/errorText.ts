// A failed call or a socket's last word, in the player's language.
import { isRecord, own } from '../../content/shared/records';
import { formatDate, formatNumber } from '../../language/format';
import { type TextKey, translate } from '../../language/translate';
import { refusals } from './refusals';
import '../../language/en/account';
import '../../language/en/refusals';

/** A text matches the whole message, whatever its case; a pattern, the lower-cased message. The first row wins. */
const wordings: [key: TextKey, ...messages: (string | RegExp)[]][] = [
  ['errors.api.tooManyAttempts', /^too many attempts/, 'rate limited'],
  ['errors.api.usernameShape', refusals.usernameShape],
  ['errors.api.usernameNotAllowed', refusals.usernameNotAllowed],
  ['errors.api.passwordMin', refusals.passwordShort],
  ['errors.api.usernameTaken', refusals.usernameTaken],
  ['errors.api.invalidCredentials', refusals.invalidCredentials],
  ['errors.api.invalidCharacterName', refusals.characterName],
  ['errors.api.characterNameNotAllowed', refusals.characterNameNotAllowed],
  ['errors.api.invalidClass', refusals.invalidClass],
  ['errors.api.characterLimit', refusals.characterLimit],
  ['errors.api.nameTaken', refusals.nameTaken],
  ['errors.api.characterNotFound', refusals.characterNotFound, 'no such character', refusals.notFound],
  ['errors.api.characterOnline', refusals.characterOnline],
  ['errors.api.leadsGuild', refusals.leadsGuild],
  ['errors.api.renameNotPermitted', refusals.renameNotPermitted],
  ['errors.api.deleteConfirm', refusals.deleteConfirm],
  ['errors.api.notAuthenticated', refusals.notAuthenticated, 'authentication required', 'account not found'],
  ['errors.api.accountBanned', refusals.banned],
  ['errors.api.alreadyInWorld', refusals.alreadyInWorld],
  ['errors.api.accountSessionLimit', refusals.accountSessionLimit],
  ['errors.api.takenOver', refusals.takenOver],
  ['errors.api.renameBeforeEntering', refusals.renameFirst],
  ['errors.api.webLoginOnly', refusals.foreignOrigin],
  ['errors.api.unknownHost', refusals.unknownHost],
  ['hudChrome.account.errCurrentPassword', refusals.currentPassword],
  ['hudChrome.account.errEmailInvalid', refusals.emailInvalid],
  ['hudChrome.account.errUsernameMatch', refusals.usernameMismatch],
  ['hudChrome.account.errPasswordIncorrect', refusals.passwordIncorrect],
  ['hudChrome.account.errCharactersOnline', refusals.charactersOnline],
  ['hudChrome.account.errLeadsGuild', refusals.accountLeadsGuild],
  ['hudChrome.account.deactivatedLocked', refusals.deactivated],
  ['hudChrome.account.errPasswordLong', refusals.passwordLong],
  ['hudChrome.account.errEmailUnchanged', refusals.emailUnchanged],
  ['hudChrome.auth.resetErrInvalid', refusals.invalidLink],
  ['hudChrome.account.errTwoFactorCode', refusals.setupCode, refusals.signInCode],
  [
    'hudChrome.account.errTwoFactorState',
    refusals.twoFactorNotStarted,
    refusals.twoFactorAlreadyOn,
    refusals.twoFactorOff,
  ],
  ['errors.api.verificationFailed', refusals.verificationFailed],
  ['errors.api.serverFault', refusals.serverFault],
  ['errors.api.noRoom', refusals.noRoom],
  ['errors.api.identityTaken', refusals.identityTaken],
  ['errors.api.desktopCodeInvalid', refusals.desktopCode, 'missing desktop login code'],
  ['loading.connectionLost', refusals.connectionLost],
  ['loading.connectionRejected', refusals.rejected],
  ['loading.messageRateExceeded', refusals.messageRate],
  ['loading.realmFull', refusals.realmFull],
  ['loading.characterFails', refusals.characterFails],
  ['loading.realmUnavailable', refusals.realmUnavailable],
  ['loading.tooManyConnections', refusals.tooManyConnections],
  ['loading.incompatibleWorldVersion', refusals.incompatible],
  ['moderation.suspended', refusals.suspended],
  ['moderation.forceRename', refusals.renameOrdered],
  ['moderation.tooManyFailed', /^too many failed attempts/],
];

/** Each answers undefined when its parameters are incomplete. */
const codedErrors: Record<string, (params: Record<string, unknown>) => string | undefined> = {
  'moderation.suspended_until': ({ date }) => {
    if (date === undefined || date === null || date === '') return undefined;
    const until = new Date(date as string | number);
    const worded = Number.isNaN(until.getTime())
      ? String(date)
      : formatDate(until, { dateStyle: 'medium', timeStyle: 'short' });
    return translate('errors.api.accountSuspended', { date: worded });
  },
  'rate_limit.exceeded': ({ retryAfterSeconds: seconds }) =>
    typeof seconds === 'number' && Number.isFinite(seconds)
      ? translate('errors.api.rateLimited', { seconds: formatNumber(seconds) })
      : undefined,
};

const GATEWAY_STATUSES = [502, 503, 504];
/** What browsers, and Node, say of a request that could not be made. */
const UNREACHABLE = [
  'failed to fetch',
  'load failed',
  'fetch failed',
  'network request failed',
  'the network connection was lost',
  'the internet connection appears to be offline',
];

const fieldsOf = (error: unknown): Record<string, unknown> => (isRecord(error) ? error : {});

function messageOf(error: unknown): string {
  const { message } = fieldsOf(error);
  return typeof message === 'string' ? message : String(error);
}

export function localizeCodedError(code: string, params: Record<string, unknown> = {}): string | undefined {
  return own(codedErrors, code)?.(params);
}

/** No server answered, as opposed to one that refused. */
export function isConnectionFailure(error: unknown): boolean {
  const { code, status } = fieldsOf(error);
  const message = messageOf(error).trim().toLowerCase();
  if (code) return false;
  if (typeof status === 'number') return GATEWAY_STATUSES.includes(status) && message === `request failed (${status})`;
  const bare = message.replace(/[.!]+$/, '');
  return error instanceof TypeError && (bare.includes('networkerror') || UNREACHABLE.includes(bare));
}

/** Takes an error or a bare text. Words that it doesn't know reach the player as they are. */
export function localizeApiError(error: unknown): string {
  const { code, params } = fieldsOf(error);
  const coded = typeof code === 'string' && localizeCodedError(code, fieldsOf(params));
  if (coded) return coded;
  if (isConnectionFailure(error)) return translate('loading.connectionLost');

  const message = messageOf(error);
  const date = /^This account is suspended until (.*)\.$/s.exec(message)?.[1];
  if (date !== undefined) return translate('errors.api.accountSuspended', { date });
  const said = message.toLowerCase();
  const matches = (known: string | RegExp) =>
    typeof known === 'string' ? known.toLowerCase() === said : known.test(said);
  const row = wordings.find(([, ...messages]) => messages.some(matches));
  return row ? translate(row[0]) : message;
}
