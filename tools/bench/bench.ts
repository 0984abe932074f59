// Where we stand: `npm run bench`, or one group of it: `npm run bench rules`. Every figure has its reference from the same run.

import { fork } from 'node:child_process';
import { once } from 'node:events';
import { serveGame } from '../../e2e/site';
import { askedNames } from '../askedNames';
import { Cores } from './cores';
import { shares } from './shares';
import { formatTable, missesAim, type Row } from './table';

async function measureApart(name: string, cores: readonly number[]): Promise<Row[]> {
  const startedAt = performance.now();
  const child = fork(new URL('oneGroup.ts', import.meta.url), [name, cores.join()], { serialization: 'advanced' });
  const failure = once(child, 'exit').then(([code]) => {
    throw new Error(`The group ended with ${code}`);
  });
  const [rows] = await Promise.race([once(child, 'message'), failure]);
  console.warn(`${name}: ${Math.round((performance.now() - startedAt) / 1000)} s`);
  return rows;
}

const asked = askedNames('bench group', Object.keys(shares));
const letGo = asked.some((name) => shares[name].needsPage) ? await serveGame({ rebuild: true }) : undefined;
const cores = new Cores();
const measured = await Promise.all(
  asked.map(async (name) => {
    const task = cores.lend(shares[name].cores, (lent) => measureApart(name, lent));
    return { name, ...(await task.then((rows) => ({ rows, error: null })).catch((error) => ({ rows: [], error }))) };
  }),
);
await letGo?.();

measured.sort((a, b) => (a.name < b.name ? -1 : 1));
const rows = measured.flatMap((group) => group.rows);
console.log(formatTable(rows));
const failed = measured.filter(({ error }) => error);
for (const { name, error } of failed) console.error(`${name} could not be measured: ${error}`);
process.exitCode = rows.some(missesAim) || failed.length > 0 ? 1 : 0;
