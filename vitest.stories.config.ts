import { defineConfig } from 'vitest/config';

const patience = { testTimeout: 1_800_000, hookTimeout: 300_000 };

// Long play-throughs: run by hand with `npm run stories`, since together they take longer than CI may.
// Those in a browser come last, one at a time: drawing in software takes all cores by itself.
export default defineConfig({
  test: {
    projects: [
      { test: { ...patience, name: 'rules', include: ['{src,tools}/**/*.story.ts'] } },
      {
        test: {
          ...patience,
          name: 'browser',
          include: ['e2e/**/*.story.ts'],
          globalSetup: 'e2e/site.ts',
          fileParallelism: false,
          sequence: { groupOrder: 1 },
        },
      },
    ],
  },
});
