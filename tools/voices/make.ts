// Speaks every line whose words or voice have changed: `npm run voices`, or only those whose file has a word in its name.
// A build can't speak, so the recordings are kept, with a list that the game reads.

import { fork } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, rmSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { allLines, LIST, markOf, pathOf, recordings } from './recordings';
import { CORES_EACH, MODEL } from './speech';

if (!existsSync(join(process.env.VOICE_MODEL ?? '', MODEL))) {
  console.error(`VOICE_MODEL must name a folder with ${MODEL} and vocab.json: see docs/voices.md.`);
  process.exit(1);
}

const [only = ''] = process.argv.slice(2);
const lines = allLines();
const made = recordings();
const files = new Set(lines.map(({ file }) => file));
for (const file of Object.keys(made).filter((name) => !files.has(name))) {
  rmSync(pathOf(file), { force: true });
  delete made[file];
}
const keepList = () => {
  const sorted = Object.fromEntries(Object.entries(made).sort(([a], [b]) => (a < b ? -1 : 1)));
  writeFileSync(LIST, `${JSON.stringify(sorted, null, 2)}\n`);
};

const old = lines.filter((line) => (only ? line.file.includes(only) : made[line.file] !== markOf(line)));
const queue = old.values();

async function keepBoothBusy(): Promise<void> {
  const booth = fork(join(import.meta.dirname, 'booth.ts'));
  const failed = once(booth, 'exit').then(([code]) => {
    throw new Error(`A booth ended with ${code}`);
  });
  await Promise.race([once(booth, 'message'), failed]);
  for (const line of queue) {
    booth.send(line);
    await Promise.race([once(booth, 'message'), failed]);
    made[line.file] = markOf(line);
    keepList();
  }
  failed.catch(() => {});
  booth.disconnect();
}

const booths = Math.min(old.length, Math.max(1, Math.floor(availableParallelism() / CORES_EACH)));
await Promise.all(Array.from({ length: booths }, keepBoothBusy));
keepList();
console.log(`${old.length} of ${lines.length} lines were spoken anew.`);
