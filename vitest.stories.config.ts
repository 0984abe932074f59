import { defineConfig } from 'vitest/config';

// Long play-throughs: run by hand with `npm run stories`, since together they take longer than CI may.
export default defineConfig({
  test: { include: ['{src,tools,e2e}/**/*.story.ts'], passWithNoTests: true, testTimeout: 1_800_000 },
});
