// Plain JavaScript: a worker thread starts without the TypeScript loader, and all else it runs is bundled.
import { pathToFileURL } from 'node:url';
import { parentPort } from 'node:worker_threads';

async function answer({ bundle, path }) {
  const { rows, SeededRandom, fnv1aHash } = await import(pathToFileURL(bundle).href);
  if (!path) return rows.map(({ path, wave, cost }) => ({ path, wave, cost }));
  const bytes = await rows.find((row) => row.path === path).make(new SeededRandom(fnv1aHash(path)));
  // A copy: a view into a pooled buffer would send the whole pool.
  return new Uint8Array(bytes);
}

parentPort.on('message', (job) =>
  answer(job).then(
    (result) => parentPort.postMessage({ result }),
    (error) => parentPort.postMessage({ error: `${job.path ?? job.bundle}: ${error?.stack ?? error}` }),
  ),
);
