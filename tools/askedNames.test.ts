import { spawnSync } from 'node:child_process';
import { expect, it } from 'vitest';

// They run outside of Vite, where one import of a window, and so of its styles, keeps all of them from starting.
it.each(['e2e/tour.ts', 'tools/bench/bench.ts'])('starts %s, which lists what it knows', (program) => {
  const { status, stderr } = spawnSync(process.execPath, ['--import', 'tsx', program, 'nothing'], { encoding: 'utf8' });
  expect(stderr).toContain('There are: ');
  expect(status).toBe(2);
});
