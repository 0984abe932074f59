// What card provider and chain would answer to the player's browser themselves.
import * as v from 'valibot';
import { refusals } from '../../../src/game/session/api/refusals';
import { openRoute, Refusal, type Route, text } from '../routes/route';
import { moneyOf } from '../routes/sorvium';
import { cardScript } from './card';

const CALLS_A_MINUTE = 120;
/** Of a transaction, the largest that a chain takes is 1,232 bytes. */
const transaction = v.pipe(v.string(), v.maxLength(1644), v.base64());

export const moneyStandInRoutes: Route[] = [
  openRoute('GET stand-ins/card.js', null, () => {
    return new Response(cardScript(), { headers: { 'Content-Type': 'text/javascript; charset=utf-8' } });
  }),

  openRoute(
    'POST stand-ins/card/show',
    { clientSecret: text },
    (call) => {
      const checkout = moneyOf(call).card.show(call.body.clientSecret);
      if (!checkout) throw new Refusal(404, refusals.notFound);
      return checkout;
    },
    { ownLimit: CALLS_A_MINUTE },
  ),

  openRoute(
    'POST stand-ins/card/pay',
    { clientSecret: text },
    (call) => moneyOf(call).card.pay(call.body.clientSecret),
    { ownLimit: CALLS_A_MINUTE },
  ),

  openRoute(
    'POST stand-ins/chain/send',
    { transactionBase64: transaction },
    async (call) => {
      try {
        return { signature: await moneyOf(call).chain.send(Buffer.from(call.body.transactionBase64, 'base64')) };
      } catch (error) {
        // Whoever sent it is told why, as a chain would.
        return Response.json({ error: error instanceof Error ? error.message : String(error) }, { status: 400 });
      }
    },
    { ownLimit: CALLS_A_MINUTE },
  ),
];
