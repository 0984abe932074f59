import { availableParallelism } from 'node:os';
import { defineConfig } from 'vitest/config';
import { LongFirst } from '../tools/longFirst.ts';

/** Drawing in software, a browser keeps two cores busy. */
export const BROWSERS = Math.max(1, Math.floor(availableParallelism() / 2));

export default defineConfig({
  test: {
    include: ['e2e/**/*.test.ts'],
    globalSetup: 'e2e/site.ts',
    sequence: { sequencer: LongFirst },
    maxWorkers: BROWSERS,
    testTimeout: 300_000,
    hookTimeout: 300_000,
    expect: { poll: { timeout: 60_000 } },
  },
});
