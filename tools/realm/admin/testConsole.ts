// The console's calls without its page.
import type { AdminRole } from '../../../src/admin/rights';
import type { TestRealm } from '../testRealm';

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
