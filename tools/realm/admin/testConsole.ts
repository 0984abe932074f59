// The console's calls without its page.
import type { AdminRole } from '../../../src/admin/rights';
import { ACCOUNT_ORDERS, CHARACTER_ORDERS } from '../store/directory';
import type { TestCharacter, TestRealm } from '../testRealm';
import { adminRoutes } from './adminApi';
import type { AdminCall, AdminRoute } from './adminRoute';

export interface Answer {
  status: number;
  success: boolean;
  // biome-ignore lint/suspicious/noExplicitAny: a test says what it expects
  data: any;
  error?: string;
}

export class TestConsole {
  constructor(
    private readonly realm: TestRealm,
    readonly token: string,
    readonly accountId: number,
  ) {}

  /** Somebody with that role, signed in. */
  static of(realm: TestRealm, name: string, ...roles: AdminRole[]): TestConsole {
    const { accounts, tokens } = realm.store;
    const account = accounts.byName(name) ?? accounts.create({ username: name, passwordHash: null });
    if (!account) throw new Error(`The name ${name} is taken`);
    for (const role of roles) accounts.grant(account.id, role);
    return new TestConsole(realm, tokens.issue('admin', account.id), account.id);
  }

  async ask(method: 'GET' | 'POST', path: string, body?: unknown): Promise<Answer> {
    const response = await fetch(`${this.realm.url}/admin/api/${path}`, {
      method,
      headers: { 'Content-Type': 'application/json', ...(this.token && { Authorization: `Bearer ${this.token}` }) },
      ...(method === 'POST' && { body: JSON.stringify(body ?? {}) }),
    });
    return { status: response.status, ...(await response.json()) };
  }

  /** Throws a refusal. */
  async get(path: string) {
    return sound(await this.ask('GET', path));
  }

  async post(path: string, body?: unknown) {
    return sound(await this.ask('POST', path, body));
  }
}

function sound({ status, success, data, error }: Answer) {
  if (!success) throw new Error(`${status}: ${error}`);
  return data;
}

/** Beyond the first page without a search: a late one, a common part of a name, and one that nobody has. */
const WISHES: AdminCall['query'][] = [{}, { page: '400' }, { search: 'bot1' }, { search: 'nobody' }];
const ORDERS: Record<string, readonly string[]> = {
  accounts: Object.keys(ACCOUNT_ORDERS),
  characters: Object.keys(CHARACTER_ORDERS),
  'shared-ips': ['accounts', 'last_seen'],
};

/** All that the console reads, each list by each of its orders, without the way over the network. */
export function consoleReadings({ running }: TestRealm, { accountId, characterId }: TestCharacter) {
  const { accounts, bugReports, guilds } = running.store;
  const admin = accounts.byId(accountId);
  bugReports.add(accountId, 'Stuck', null, { type: 'image/png', file: 'none', byteSize: 0 });
  const ids: Record<string, number | undefined> = {
    accounts: accountId,
    characters: characterId,
    guilds: guilds.found('Bots', characterId),
    'bug-reports': bugReports.page(1, 0).rows[0].id,
  };
  return adminRoutes.flatMap(({ method, path, handle }) => {
    if (method !== 'GET') return [];
    const params = { id: String(ids[path.split('/')[0]]) };
    return (ORDERS[path] ?? [undefined]).flatMap((sort) =>
      WISHES.map((wish) => {
        const query = { ...wish, sort, ip: '10.0.1.1' };
        const call = { ...running, admin, tokenId: 0, can: () => true, params, query, address: '', body: undefined };
        return { path, read: (): ReturnType<AdminRoute['handle']> => handle(call as unknown as AdminCall) };
      }),
    );
  });
}
