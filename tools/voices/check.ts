// Names the lines whose recording no longer says what is written. Part of `npm run check`.

import { allLines, listed, markOf, recordings } from './recordings';

const list = listed();
const made = recordings();
const lines = allLines();
const namesOf = (some: typeof lines) => some.map(({ file }) => file).join('\n');

// Whoever writes a line needn't be able to have it spoken: until somebody does, it is only read.
const silent = lines.filter(({ file }) => !(file in list));
if (silent.length > 0) console.log(`Spoken lines that wait for \`npm run voices\`:\n${namesOf(silent)}`);

const old = lines.filter((line) => line.file in list && made[line.file] !== markOf(line));
if (old.length > 0) {
  console.error(
    'Spoken lines that say something else than what is written. Run `npm run voices`, or take their recordings and their ' +
      `rows in lines.json out of public/audio/voice, and they wait for it:\n${namesOf(old)}`,
  );
  process.exit(1);
}
