// Where we stand: `npm run bench`, or one group of it: `npm run bench rules`. Every figure has its reference from the same run.

import { readdirSync } from 'node:fs';
import { serveGame } from '../../e2e/site';
import { askedNames } from '../askedNames';
import { formatTable, missesAim, type Row } from './table';

/** What a file in `groups` exports. */
interface Group {
  measure(): Row[] | Promise<Row[]>;
  /** It plays the built game in a browser. */
  needsPage?: boolean;
}

const known = readdirSync(new URL('groups', import.meta.url)).map((file) => file.replace(/\.ts$/, ''));
const asked = askedNames('bench group', known);

const groups: Group[] = await Promise.all(asked.map((name) => import(`./groups/${name}.ts`)));
const rows: Row[] = [];
// Those without a page go first, while nothing else has run in this process.
for (const group of groups) if (!group.needsPage) rows.push(...(await group.measure()));
if (groups.some((group) => group.needsPage)) {
  const stop = await serveGame({ rebuild: true });
  try {
    for (const group of groups) if (group.needsPage) rows.push(...(await group.measure()));
  } finally {
    await stop();
  }
}
console.log(formatTable(rows));
process.exitCode = rows.some(missesAim) ? 1 : 0;
