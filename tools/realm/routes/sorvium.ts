// The store's routes. A refusal of one of the four POSTs has the status 200: the page hears no other one's reason.
import * as v from 'valibot';
import { weaponSkinList } from '../../../src/game/content/items/weaponSkins';
import { refusals } from '../../../src/game/session/api/refusals';
import type {
  NativePrice,
  NativeRails,
  SorviumBalance,
  SorviumSku,
  SpendAnswer,
  StoreItem,
} from '../../../src/game/session/api/storeRecords';
import { packOf, packs, skinPrice } from '../money/prices';
import { isAddress } from '../money/signatures';
import { isRail } from '../money/till';
import { Refusal, type Route, route, type SignedInCall, text } from './route';

type Money = NonNullable<SignedInCall['money']>;
/** These routes only exist where it does. */
export const moneyOf = ({ money }: Pick<SignedInCall, 'money'>): Money => money as Money;

const RAILS: NativeRails = { sol: true, usdc: true, qel: true };

function ownerIn({ params }: SignedInCall<undefined>): string {
  if (!isAddress(params.owner)) throw new Refusal(400, refusals.invalidRequest);
  return params.owner;
}

export const sorviumRoutes: Route[] = [
  route('GET sorvium/balance', null, ({ account, store }): SorviumBalance => {
    return { available: true, balance: store.sorvium.balanceOf(account.id) };
  }),

  route('GET sorvium/price/:sku', null, ({ params }) => {
    const pack = packOf(params.sku);
    if (!pack) throw new Refusal(404, refusals.notFound);
    return { available: true, sku: pack.sku, usd: pack.usdCents / 100, sorvium: pack.sorvium };
  }),

  route('GET sorvium/skus', null, () => {
    const skus = packs.map(
      ({ sku, sorvium, usdCents }): SorviumSku => ({ sku, usd: usdCents / 100, sorvium, stripeConfigured: true }),
    );
    return { available: true, skus };
  }),

  route('GET sorvium/store', null, ({ account, store }) => {
    const owned = new Set(store.sorvium.ownedSkins(account.id));
    const items = weaponSkinList.map(
      ({ id }): StoreItem => ({ kind: 'skin', itemId: id, owned: owned.has(id), costSorvium: skinPrice(id) ?? 0 }),
    );
    return { available: true, items };
  }),

  route('GET sorvium/native/rails', null, () => ({ available: true, rails: RAILS })),

  route('GET sorvium/native/price/:rail', null, async (call): Promise<NativePrice> => {
    if (!isRail(call.params.rail)) throw new Refusal(404, refusals.notFound);
    return moneyOf(call).till.nativePrice(call.params.rail, call.query.sku ?? '');
  }),

  route('GET sorvium/native/balance/sol/:owner', null, async (call) => {
    const owner = ownerIn(call);
    return { owner, lamports: String(await moneyOf(call).chain.balanceOf('sol', owner)) };
  }),

  route('GET sorvium/native/balance/usdc/:owner', null, async (call) => {
    const owner = ownerIn(call);
    return { owner, amountBase: String(await moneyOf(call).chain.balanceOf('usdc', owner)) };
  }),

  route('POST sorvium/purchase', { rail: text, sku: text, idempotencyKey: text }, (call) => {
    const { rail, sku, idempotencyKey } = call.body;
    return moneyOf(call).till.purchase(call.account.id, rail, sku, idempotencyKey);
  }),

  route('POST sorvium/native/quote', { rail: text, sku: text, payer: text }, (call) =>
    moneyOf(call).till.quote(call.account.id, call.body),
  ),

  route('POST sorvium/native/confirm', { reference: text, signature: text }, (call) =>
    moneyOf(call).till.confirm(call.account.id, call.body.reference, call.body.signature),
  ),

  route(
    'POST sorvium/spend',
    { itemId: text, kind: text, costSorvium: v.number() },
    (call): SpendAnswer => moneyOf(call).till.spend(call.account.id, call.body),
  ),
];
