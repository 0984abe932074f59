import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { refusals } from '../../../../src/game/session/api/refusals';
import { type TestRealm, testRealm } from '../../testRealm';

let realm: TestRealm;
beforeAll(async () => {
  realm = await testRealm();
});
afterAll(() => realm.stop());

it('signs the desktop app in once, within two minutes, by a code that is kept nowhere', async () => {
  const { token, accountId } = realm.addCharacter('Ann');
  const browser = Object.assign(realm.client(), { token });
  const app = realm.client();
  const refused = async (code: string) =>
    expect(app.redeemDesktopLogin(code)).rejects.toMatchObject({ status: 400, message: refusals.desktopCode });

  const code = await browser.desktopLoginCode();
  expect(code).toMatch(/^[0-9a-f]{64}$/);
  expect(JSON.stringify(realm.store.db.all('SELECT * FROM tokens'))).not.toContain(code);
  await app.redeemDesktopLogin(code);
  expect(app.username).toBe('Ann_account');
  expect((await app.getAccount()).username).toBe('Ann_account');
  await refused(code);

  const replaced = await browser.desktopLoginCode();
  const late = await browser.desktopLoginCode();
  await refused(replaced);
  realm.advance(2 * 60_000);
  await refused(late);
  await refused('');

  const afterwards = await browser.desktopLoginCode();
  realm.store.accounts.deactivate(accountId);
  await expect(app.redeemDesktopLogin(afterwards)).rejects.toMatchObject({ status: 403 });
});

it("hands out the app's updates, and nothing else of its data", async () => {
  const folder = join(realm.data, 'desktop-updates');
  mkdirSync(folder);
  writeFileSync(join(folder, 'latest-linux.yml'), 'version: 9.9.9');
  const get = async (path: string) => {
    const response = await fetch(realm.url + path);
    return [response.status, (await response.text()).slice(0, 14)];
  };
  expect(await get('/desktop-updates/latest-linux.yml')).toEqual([200, 'version: 9.9.9']);
  for (const path of ['/desktop-updates/..%2frealm.sqlite', '/desktop-updates/', '/realm.sqlite'])
    expect((await get(path))[0]).toBe(404);
});
