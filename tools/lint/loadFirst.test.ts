import { once } from 'node:events';
import { readdirSync } from 'node:fs';
import { basename, join } from 'node:path';
import { Worker } from 'node:worker_threads';
import { rolldown } from 'rolldown';
import { expect, test } from 'vitest';

const FOLDER = 'src/game/sim';
/** Node keeps what such a thread has loaded until it ends. */
const FILES_A_THREAD = 125;

test('any rule file may be the first that is loaded, though they import each other in rings', async () => {
  const files = readdirSync(FOLDER, { recursive: true, encoding: 'utf8' })
    .filter((path) => path.endsWith('.ts') && !/^test|\.test\.ts$/.test(basename(path)))
    .map((path) => join(FOLDER, path));
  const bundle = await rolldown({ input: files, treeshake: false, logLevel: 'silent' });
  const { output } = await bundle.generate({ preserveModules: true, preserveModulesRoot: 'src' });
  await bundle.close();
  const sources = new Map(output.flatMap((file) => (file.type === 'chunk' ? [[file.fileName, file.code]] : [])));
  const rules = [...sources.keys()].filter((name) => name.includes('/sim/'));
  expect(rules.length).toBeGreaterThan(400);

  const faults: string[] = [];
  for (let from = 0; from < rules.length; from += FILES_A_THREAD) {
    const thread = new Worker(new URL('loadFirst.mjs', import.meta.url), {
      execArgv: ['--experimental-vm-modules', '--no-warnings'],
      workerData: { sources, firsts: rules.slice(from, from + FILES_A_THREAD) },
    });
    faults.push(...(await once(thread, 'message')).flat());
  }
  expect(faults, 'A rule file calls or spreads what another exports while it loads').toEqual([]);
});
