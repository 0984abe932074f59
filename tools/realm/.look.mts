import { chromium } from 'playwright-core';
import { testRealm } from '/work/main/tools/realm/testRealm';

const realm = await testRealm({ standIns: true, byHand: false });
const browser = await chromium.launch({
  executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium',
  args: ['--no-sandbox'],
});
const page = await browser.newPage({ viewport: { width: 900, height: 640 } });
const api = Object.assign(realm.client(), { token: realm.addCharacter('Looker').token });
const errors: string[] = [];
page.on('pageerror', (e) => errors.push(String(e)));
page.on('console', (m) => m.type() === 'error' && errors.push(m.text()));
const { url } = await api.discordStart('link');
await page.goto(realm.url + url);
await page.screenshot({ path: '/tmp/w/scratch/ledger/look/discord.png' });
const popup = page.waitForEvent('popup');
await page.evaluate(() => {
  (window as any).said = new Promise((done) => addEventListener('message', ({ data }) => done(data)));
});
const { url: next } = await api.githubStart();
await page.evaluate((to) => {
  window.open(to, 'qel-github', 'width=600,height=760');
}, realm.url + next);
const window2 = await popup;
await window2.waitForSelector('input[name=name]');
await window2.screenshot({ path: '/tmp/w/scratch/ledger/look/github.png' });
await window2.fill('input[name=name]', 'Coder');
await window2.fill('input[name=amount]', '15');
await window2.click('button >> text=Allow');
const message: any = await page.evaluate(() => (window as any).said);
console.log('message', message);
await api.call('POST', 'github/link', { code: message.code });
console.log(await api.githubStatus());
const purchase: any = await api.call('POST', 'sorvium/purchase', {
  rail: 'stripe',
  sku: 'sorvium_500',
  idempotencyKey: 'x',
});
await page.evaluate(() => {
  document.body.innerHTML =
    '<div style="width:420px;background:#1b1610;border:1px solid #6b5a3c;border-radius:8px"><div id="mount"></div></div>';
});
await page.addScriptTag({ url: `${realm.url}/api/stand-ins/card.js` });
await page.evaluate(async ({ publishableKey, clientSecret }) => {
  const checkout = await (window as any).Stripe(publishableKey).createEmbeddedCheckoutPage({
    fetchClientSecret: async () => clientSecret,
    onComplete: () => {
      (window as any).complete = true;
    },
  });
  checkout.mount('#mount');
}, purchase.stripe);
await page.screenshot({ path: '/tmp/w/scratch/ledger/look/card.png' });
await page.click('text=Decline');
await page.screenshot({ path: '/tmp/w/scratch/ledger/look/declined.png' });
await page.click('text=Pay');
await page.waitForFunction(() => (window as any).complete);
for (let n = 0; n < 12 && (await api.call<any>('GET', 'sorvium/balance')).balance === 0; n++)
  await page.waitForTimeout(500);
console.log(await api.call('GET', 'sorvium/balance'), errors, realm.lines);
await browser.close();
await realm.stop();
