// `npm run e2e`. A browser shares its machine with whatever else runs there, so a file that fails gets a second run by
// itself. What failed at first stays in the log, and a file that fails twice fails the run.
import { spawnSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, relative } from 'node:path';

/** With more than these something is broken. */
const SECOND_RUNS = 3;

interface Report {
  testResults: { name: string; status: string }[];
}

const folder = mkdtempSync(join(tmpdir(), 'e2e-'));
const reportFile = join(folder, 'report.json');

function run(files: string[]): boolean {
  const reporters = ['--reporter=default', '--reporter=json', `--outputFile=${reportFile}`];
  const args = ['node_modules/vitest/vitest.mjs', 'run', '--config', 'e2e/vitest.config.ts', ...reporters, ...files];
  return spawnSync(process.execPath, args, { stdio: 'inherit' }).status === 0;
}

function failedFiles(): string[] {
  const { testResults } = JSON.parse(readFileSync(reportFile, 'utf8')) as Report;
  return testResults.flatMap(({ name, status }) => (status === 'passed' ? [] : [relative('', name)]));
}

try {
  if (!run(process.argv.slice(2))) {
    const failed = failedFiles();
    console.log(`\nFailed: ${failed.join(', ')}.`);
    const worthAnother = failed.length > 0 && failed.length <= SECOND_RUNS;
    if (worthAnother) console.log('Each gets a second run by itself.\n');
    if (!worthAnother || !run(failed)) process.exitCode = 1;
    else console.log(`\nPassed at the second run only: ${failed.join(', ')}.`);
  }
} finally {
  rmSync(folder, { recursive: true });
}
