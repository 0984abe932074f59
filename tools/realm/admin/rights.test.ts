import { afterAll, beforeAll, expect, it } from 'vitest';
import { hasAdminPermission } from '../../../src/admin/rights';
import { refusals } from '../../../src/game/session/api/refusals';
import { type TestRealm, testRealm } from '../testRealm';
import { adminRoutes } from './adminApi';
import { TestConsole } from './testConsole';

const PASSWORD = 'wolves at the fence';
let realm: TestRealm;
beforeAll(async () => {
  realm = await testRealm();
});
afterAll(() => realm.stop());

it('opens no route to who has no right to it', async () => {
  const player = realm.addCharacter('Orla');
  const viewer = TestConsole.of(realm, 'Viewer', 'viewer');
  const granted = realm.store.accounts.rightsOf(viewer.accountId)?.permissions ?? [];
  const before = realm.store.adminHistory.page(1, 0).total;
  let refused = 0;
  for (const { method, path, access } of adminRoutes) {
    if (access === 'open') continue;
    const at = path.replace(':id', String(player.accountId));
    for (const token of ['', player.token, 'a'.repeat(64)]) {
      const answer = await new TestConsole(realm, token, 0).ask(method, at);
      expect([method, path, answer]).toEqual([
        method,
        path,
        { status: 401, success: false, error: refusals.notAuthenticated },
      ]);
    }
    if (access === 'staff' || hasAdminPermission(granted, access)) continue;
    expect([path, (await viewer.ask(method, at)).status]).toEqual([path, 403]);
    refused++;
  }
  expect(refused).toBeGreaterThan(25);
  expect(adminRoutes.filter(({ access }) => access === 'open').map(({ path }) => path)).toEqual(['login']);
  expect(realm.store.adminHistory.page(1, 0).total).toBe(before);
  // Nor is the console's token of any use to the game.
  const inGame = await fetch(`${realm.url}/api/account`, { headers: { Authorization: `Bearer ${viewer.token}` } });
  expect(inGame.status).toBe(401);
});

it('answers all that the pages ask for', () => {
  const sources = import.meta.glob<string>(['../../../src/admin/**/*.{ts,tsx}', '!**/*.test.ts'], {
    query: '?raw',
    import: 'default',
    eager: true,
  });
  const asked = Object.values(sources).flatMap((source) =>
    Array.from(source.matchAll(/\/admin\/api\/([^'`?]+)['`?]/g), ([, path]) => path),
  );
  expect(asked.length).toBeGreaterThan(30);
  // A page fills in ids, and which of several deeds it is.
  const routeOf = (path: string) => new RegExp(`^${path.replaceAll(/\$\{\w+\}/g, '[^/]+')}$`);
  expect(asked.filter((path) => !adminRoutes.some((route) => routeOf(path).test(route.path)))).toEqual([]);
});

it('lets in the staff alone, and only for as long as they are', async () => {
  realm.advance(15 * 60_000);
  for (const name of ['Anselm', 'Bettina']) await realm.client().register(name, PASSWORD, '');
  const anybody = new TestConsole(realm, '', 0);
  const signIn = (username: string) => anybody.ask('POST', 'login', { username, password: PASSWORD });
  expect(await signIn('anselm')).toMatchObject({ status: 401, error: refusals.invalidCredentials });
  const chief = TestConsole.of(realm, 'Anselm', 'admin');
  expect((await signIn('anselm')).data).toMatchObject({ username: 'Anselm', roles: ['admin'], permissions: ['*'] });

  await chief.post('staff/grant', { username: 'bettina', role: 'moderator' });
  const { data } = await signIn('Bettina');
  const helper = new TestConsole(realm, data.token, realm.store.accounts.byName('Bettina')?.id ?? 0);
  expect(await helper.get('moderation/queue')).toEqual({ rows: [] });
  expect(await helper.ask('GET', 'staff')).toMatchObject({ status: 403 });
  await chief.post(`staff/${helper.accountId}/revoke`, { role: 'moderator' });
  expect(await helper.ask('GET', 'moderation/queue')).toMatchObject({ status: 403 });
  expect(await helper.get('me')).toEqual({ username: 'Bettina', roles: [], permissions: [], dailyRewards: false });
  expect(await chief.ask('POST', `staff/${chief.accountId}/revoke`, { role: 'admin' })).toMatchObject({ status: 409 });

  realm.advance(12 * 3_600_000);
  expect(await chief.ask('GET', 'me')).toMatchObject({ status: 401 });
});
