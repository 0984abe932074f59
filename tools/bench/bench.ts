// Where we stand: `npm run bench`, or one group of it: `npm run bench rules`. Every figure has its reference from the same run.

import { fork } from 'node:child_process';
import { once } from 'node:events';
import { readdirSync } from 'node:fs';
import { serveGame } from '../../e2e/site';
import { askedNames } from '../askedNames';
import { Cores } from './cores';
import { formatTable, missesAim, type Row } from './table';

/** What a file in `groups` exports. */
interface Group {
  measure(): Row[] | Promise<Row[]>;
  /** It plays the built game in a browser. */
  needsPage?: boolean;
  /** How many it keeps busy. Most wait more than they compute, so several run at once; one if it doesn't say. */
  cores?: number;
}

const cores = new Cores();

async function measureApart(name: string): Promise<Row[]> {
  const startedAt = performance.now();
  const child = fork(new URL('oneGroup.ts', import.meta.url), [name], { serialization: 'advanced' });
  const failure = once(child, 'exit').then(([code]) => {
    throw new Error(`The group ended with ${code}`);
  });
  const [rows] = await Promise.race([once(child, 'message'), failure]);
  console.warn(`${name}: ${Math.round((performance.now() - startedAt) / 1000)} s`);
  return rows;
}

const known = readdirSync(new URL('groups', import.meta.url)).map((file) => file.replace(/\.ts$/, ''));
const asked = askedNames('bench group', known);
const groups: Group[] = await Promise.all(asked.map((name) => import(`./groups/${name}.ts`)));

const site = groups.some(({ needsPage }) => needsPage)
  ? cores.lend(Infinity, () => serveGame({ rebuild: true }))
  : undefined;
const outcomes = await Promise.allSettled(
  groups.map(async ({ needsPage, cores: wanted = 1 }, index) => {
    if (needsPage) await site;
    return cores.lend(wanted, () => measureApart(asked[index]));
  }),
);
await (await site)?.();

const rows = outcomes.flatMap((outcome) => (outcome.status === 'fulfilled' ? outcome.value : []));
console.log(formatTable(rows));
for (const [index, outcome] of outcomes.entries())
  if (outcome.status === 'rejected') console.error(`${asked[index]} could not be measured: ${outcome.reason}`);
process.exitCode = rows.some(missesAim) || outcomes.some(({ status }) => status === 'rejected') ? 1 : 0;
