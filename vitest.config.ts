import { defineConfig } from 'vitest/config';
import { LongFirst } from './tools/longFirst.ts';
import { testCache } from './tools/testCache.ts';

// Times only say when to give up: a busy machine takes several times as long as a quiet one.
export default defineConfig({
  plugins: [testCache()],
  test: {
    include: ['{src,tools,desktop}/**/*.test.ts'],
    sequence: { sequencer: LongFirst },
    // From version 25 on Node has a storage of its own, and the page's would stay behind it.
    execArgv: process.allowedNodeEnvironmentFlags.has('--webstorage') ? ['--no-webstorage'] : [],
    setupFiles: ['tools/testPatience.ts', 'tools/testPageTimers.ts'],
    testTimeout: 600_000,
    hookTimeout: 600_000,
    expect: { poll: { timeout: 60_000 } },
    experimental: { fsModuleCache: true },
  },
});
