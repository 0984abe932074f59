import { availableParallelism } from 'node:os';
import { defineConfig } from 'vitest/config';

// Drawing in software, a browser keeps two cores busy.
export default defineConfig({
  test: {
    include: ['e2e/**/*.test.ts'],
    globalSetup: 'e2e/site.ts',
    maxWorkers: Math.max(1, Math.floor(availableParallelism() / 2)),
    testTimeout: 300_000,
    hookTimeout: 300_000,
  },
});
