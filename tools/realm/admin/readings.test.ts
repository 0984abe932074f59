// The console reads on the thread of the realm's worlds, so a statement that is slow on a realm with a long past stops them.
import { expect, it, onTestFinished, vi } from 'vitest';
import { Database } from '../store/database';
import { databasePath } from '../store/store';
import { testRealm } from '../testRealm';
import { consoleReadings } from './testConsole';

const GROWING = /^(accounts|characters|sign_ins|address_accounts|homes|\w+_reports)$/;

/** Whether it reads such a table from end to end without an index, and then sorts. */
function sortsAll(sql: string, plan: readonly string[]): boolean {
  const scanned = plan.flatMap((step) => /^SCAN (\w+)$/.exec(step)?.[1] ?? []);
  // The plan knows a table by the name that the statement has given it.
  const meant = scanned.flatMap((name) => new RegExp(`(\\w+)\\s+(?:AS\\s+)?${name}\\b`, 'i').exec(sql)?.[1] ?? []);
  return (
    plan.some((step) => step.startsWith('USE TEMP B-TREE')) && [...scanned, ...meant].some((at) => GROWING.test(at))
  );
}

it('sorts no table that grows with the realm', async () => {
  const realm = await testRealm();
  onTestFinished(() => realm.stop());
  const readings = consoleReadings(realm, realm.addCharacter('Bot1'));
  const asked = vi.spyOn(realm.store.db, 'all');
  for (const { read } of readings) await read();
  const statements = new Map(asked.mock.calls.map(([sql, ...values]) => [sql, values]));
  asked.mockRestore();
  expect(statements.size).toBeGreaterThan(0);

  // A line of its own, since a plan that has been asked for keeps the file from being closed.
  const planner = new Database(databasePath(realm.data));
  const slow = Array.from(statements, ([sql, values]) => {
    const plan = planner.all<{ detail: string }>(`EXPLAIN QUERY PLAN ${sql}`, ...values).map(({ detail }) => detail);
    return sortsAll(sql, plan) ? sql : [];
  }).flat();
  planner.close();
  expect(slow, 'They need an index with their order (`store/migrations.ts`)').toEqual([]);
});
