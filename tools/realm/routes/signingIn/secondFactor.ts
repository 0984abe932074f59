import { refusals } from '../../../../src/game/session/api/refusals';
import { Refusal, route, text } from '../route';
import { requireCode, requirePassword } from './proof';

export const secondFactorRoutes = [
  route('POST account/2fa/setup', { password: text }, async (call) => {
    const { account, body, store } = call;
    await requirePassword(call, body.password);
    if (store.secondFactors.stateOf(account.id) === 'on') throw new Refusal(409, refusals.twoFactorAlreadyOn);
    return store.secondFactors.begin(account.id, account.username);
  }),

  route('POST account/2fa/enable', { code: text }, (call) => {
    const { account, body } = call;
    const { secondFactors } = call.store;
    const state = secondFactors.stateOf(account.id);
    if (state === 'on') throw new Refusal(409, refusals.twoFactorAlreadyOn);
    if (state === 'off') throw new Refusal(409, refusals.twoFactorNotStarted);
    const accepted = () => secondFactors.acceptCode(account.id, body.code);
    requireCode(call, account, accepted, new Refusal(400, refusals.setupCode));
    return { recoveryCodes: secondFactors.enable(account.id) };
  }),

  route('POST account/2fa/disable', { password: text }, async (call) => {
    const { account, body, store } = call;
    await requirePassword(call, body.password);
    if (store.secondFactors.stateOf(account.id) !== 'on') throw new Refusal(409, refusals.twoFactorOff);
    store.secondFactors.disable(account.id);
  }),
];
