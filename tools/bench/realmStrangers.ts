// How long a request of anybody's can hold up the thread of a realm's worlds: the largest that there are, and what costs most to read.
import { once } from 'node:events';
import { performance } from 'node:perf_hooks';
import { setImmediate } from 'node:timers/promises';
import { Worker } from 'node:worker_threads';
import { emptyRecords, largestMap, largestModel } from '../realm/maps/testBodies';
import { testRealm } from '../realm/testRealm';
import { coreWaitMs } from './coreWait';

const REPEATS = 5;
const BUG_REPORTS = 300;

/** On a thread of its own, so that only the realm's work is counted. */
const CALLER = `const { parentPort } = require('node:worker_threads');
  parentPort.on('message', async ({ url, ...options }) => {
    const response = await fetch(url, options);
    parentPort.postMessage([response.status, (await response.arrayBuffer()).byteLength]);
  });`;

/** Each request with its longest turn of the thread, the longest first, in milliseconds. */
export async function measureStrangers(): Promise<[request: string, ms: number][]> {
  const realm = await testRealm();
  const caller = new Worker(CALLER, { eval: true });
  try {
    const { token, accountId } = realm.addCharacter('Stranger', 'mage', { level: 12 });
    const { db } = realm.store;
    db.run(
      `WITH RECURSIVE n(i) AS (SELECT 1 UNION ALL SELECT i + 1 FROM n WHERE i < ?)
       INSERT INTO bug_reports (account_id, created_at, description, meta) SELECT ?, i, 'x', ? FROM n`,
      BUG_REPORTS,
      accountId,
      JSON.stringify({ a: emptyRecords(30_000) }),
    );
    const map = largestMap();
    const model = new Uint8Array(largestModel());
    const requests: [line: string, body?: string | Uint8Array][] = [
      ['POST maps', `{"doc":${emptyRecords(5e6)}}`],
      ['POST maps', map],
      ['GET maps/1'],
      ['POST maps/1/fork', '{}'],
      ['POST editor/assets', model],
      ['POST bug-reports', `{"description":"x","meta":${emptyRecords(8e6)}}`],
      ['POST perf-report', `{"rawSummary":${emptyRecords(262_000)}}`],
      ['POST perf-report', `{"rawSummary":${emptyRecords(64_000)}}`],
      ['GET account/export'],
    ];

    const heldBy = async (line: string, body?: string | Uint8Array): Promise<number> => {
      const [method, path] = line.split(' ');
      const answered = once(caller, 'message');
      caller.postMessage({
        url: `${realm.url}/api/${path}`,
        method,
        body,
        headers: { Authorization: `Bearer ${token}` },
      });
      let isOver = false;
      void answered.then(() => {
        isOver = true;
      });
      let longest = 0;
      while (!isOver) {
        const start = performance.now() - coreWaitMs();
        await setImmediate();
        longest = Math.max(longest, performance.now() - coreWaitMs() - start);
      }
      if (process.env.SHOW) console.log(line, (await answered)[0], longest.toFixed(1));
      return longest;
    };
    const slowest: [string, number][] = [];
    for (const [line, body] of requests) {
      const times: number[] = [];
      for (let repeat = 0; repeat < REPEATS; repeat++) times.push(await heldBy(line, body));
      slowest.push([line, times.sort((a, b) => a - b)[REPEATS >> 1]]);
      realm.advance(60_000);
    }
    return slowest.sort(([, a], [, b]) => b - a);
  } finally {
    await caller.terminate();
    await realm.stop();
  }
}
