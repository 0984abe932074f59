import * as v from 'valibot';
import { refusals } from '../../../../src/game/session/api/refusals';
import { hashPassword } from '../../store/passwords';
import { NEW_ACCOUNTS_A_DAY, soundEmail, soundPassword, soundUsername } from '../accountFields';
import { looseRecord, openRoute, Refusal, route, text, textOrNone } from '../route';
import { requireOpenAddress } from '../standing';
import { beginSession, closeEndedSessions, credentials, identify } from './proof';

/** From a household. A whole class may be told the address at the same moment, and mistype. */
const SIGN_INS_A_MINUTE = 60;

const registration = {
  username: text,
  password: text,
  email: textOrNone,
  ref: textOrNone,
  attribution: looseRecord(4096),
  marketingOptIn: v.optional(v.boolean(), false),
  locale: v.optional(v.pipe(text, v.maxLength(16))),
};

export const signInRoutes = [
  openRoute(
    'POST register',
    registration,
    async (call) => {
      requireOpenAddress(call);
      const { ref: referral, attribution, marketingOptIn, locale, ...typed } = call.body;
      const username = soundUsername(typed.username);
      if (!call.warden.allowsName(username)) throw new Refusal(400, refusals.usernameNotAllowed);
      const password = soundPassword(typed.password);
      const email = typed.email && soundEmail(typed.email);
      const passwordHash = await hashPassword(password, call);
      const chosen = { username, passwordHash, email, marketingOptIn, locale, referral, attribution };
      const account = call.store.accounts.create(chosen);
      if (!account) throw new Refusal(409, refusals.usernameTaken);
      call.store.cards.noteRecruit(account.id, referral);
      return beginSession(call, account);
    },
    { ownLimit: SIGN_INS_A_MINUTE, dailyLimit: NEW_ACCOUNTS_A_DAY },
  ),

  openRoute(
    'POST login',
    credentials,
    async (call) => {
      const account = await identify(call);
      return account ? beginSession(call, account) : { twoFactorRequired: true };
    },
    { ownLimit: SIGN_INS_A_MINUTE },
  ),

  route('POST logout', null, (call) => {
    call.store.tokens.end(call.sessionId);
    closeEndedSessions(call, call.account.id);
  }),
];
