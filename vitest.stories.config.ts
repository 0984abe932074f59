import { defineConfig } from 'vitest/config';
import { BROWSERS } from './e2e/vitest.config.ts';

const patience = { testTimeout: 1_800_000, hookTimeout: 300_000 };
const inBrowser = { ...patience, globalSetup: 'e2e/site.ts', expect: { poll: { timeout: 60_000 } } };
/** They measure how long things take, and have the machine to themselves. */
const TIMED = 'e2e/**/diagnostics.story.ts';

// Long play-throughs: run by hand with `npm run stories`, since together they take longer than CI may.
export default defineConfig({
  test: {
    projects: [
      { test: { ...patience, name: 'rules', include: ['{src,tools}/**/*.story.ts'] } },
      {
        test: {
          ...inBrowser,
          name: 'browser',
          include: ['e2e/**/*.story.ts'],
          exclude: [TIMED],
          maxWorkers: BROWSERS,
          sequence: { groupOrder: 1 },
        },
      },
      {
        test: {
          ...inBrowser,
          name: 'timed',
          include: [TIMED],
          fileParallelism: false,
          sequence: { groupOrder: 2 },
        },
      },
    ],
  },
});
