// Plain JavaScript: a worker thread starts without the TypeScript loader, and all else it runs is bundled.
import { readFileSync } from 'node:fs';
import { pathToFileURL } from 'node:url';
import { parentPort } from 'node:worker_threads';

async function answer({ bundle, path, sources = [] }) {
  const { rows, pack, SeededRandom, fnv1aHash } = await import(pathToFileURL(bundle).href);
  if (pack) return pack(readFileSync(sources[0]));
  if (!path) return rows.map(({ path, wave, cost, from }) => ({ path, wave, cost, from }));
  const row = rows.find((each) => each.path === path);
  const bytes = await row.make(
    new SeededRandom(fnv1aHash(path)),
    sources.map((file) => readFileSync(file)),
  );
  // A copy: a view into a pooled buffer would send the whole pool.
  return new Uint8Array(bytes);
}

parentPort.on('message', (job) =>
  answer(job).then(
    (result) => parentPort.postMessage({ result }),
    (error) => parentPort.postMessage({ error: `${job.path ?? job.bundle}: ${error?.stack ?? error}` }),
  ),
);
