// Names the lines whose recording no longer says what is written. Part of `npm run check`.

import { allLines, markOf, recordings } from './recordings';

const made = recordings();
const old = allLines().filter((line) => made[line.file] !== markOf(line));
if (old.length > 0) {
  console.error(`Spoken lines out of date, run \`npm run voices\`:\n${old.map(({ file }) => file).join('\n')}`);
  process.exit(1);
}
