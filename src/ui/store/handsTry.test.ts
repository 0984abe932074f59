// @vitest-environment happy-dom
// @vitest-environment-options { "happyDOM": { "settings": { "fetch": { "disableSameOriginPolicy": true } } } }
import { setTimeout as rest } from 'node:timers/promises';
import { expect, it, vi } from 'vitest';
import { WebSocket } from 'ws';
import { testRealm } from '../../../tools/realm/testRealm';
import { GameSession } from '../../game/session/gameSession';
import { api } from '../../game/start/online/api';
import { createSorviumHooks } from '../../game/start/online/store/sorviumHooks';
import { wholeHud } from '../hud/testWholeHud';
import { element, textsOf } from '../kit/testPage';
import { StoreHud } from './storeHud';

const SKIN = 'cinderbrand';
const seen = new Set<string>();
it('buys', async () => {
  const realm = await testRealm({ byHand: false, standIns: true, allowedOrigins: [location.origin] });
  const c = realm.addCharacter('Ansa', 'warrior', { level: 5, equipment: { mainhand: 'worn_sword' } } as never);
  realm.store.sorvium.purchaseFor('k', {
    id: 'p',
    accountId: c.accountId,
    sku: 'sorvium_1050',
    sorvium: 1050,
    usdCents: 999,
  } as never);
  realm.store.sorvium.creditPurchase('p', 999);
  vi.stubGlobal('WebSocket', WebSocket);
  const session = new GameSession(c.token, c.characterId, 'warrior', realm.url);
  while (!session.socialInfo) await rest(20);
  api.base = realm.url;
  api.token = c.token;
  const hud = await wholeHud(session as never);
  hud.store = new StoreHud(hud);
  hud.store.openShop(createSorviumHooks(() => hud.store!.refreshSorvium()));
  console.log(JSON.stringify(await hud.store.sorviumHooks!.storeSnapshot().catch((e) => String(e))).slice(0, 300));
  const beat = setInterval(() => {
    session.drainEvents?.();
    hud.updateHud(performance.now(), 0.05);
  }, 50);
  element('.store-promo-card-open').click();
  await vi.waitFor(() => expect(element('.armory-card')).toBeTruthy(), 5000);
  console.log(textsOf('[data-store-balance]'));
  element(`[data-armory-skin=${SKIN}]`).click();
  await rest(100);
  element('[data-armory-buy]').click();
  await rest(100);
  console.log(textsOf('#confirm-dialog-body'));
  element('#confirm-dialog [data-ok]').click();
  for (let i = 0; i < 12; i++) {
    await rest(250);
    console.log(textsOf('.armory-inspect-actions'), session.accountCosmetics, textsOf('[data-store-balance]'));
  }
  clearInterval(beat);
  session.close();
  await realm.stop();
}, 60_000);
