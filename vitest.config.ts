import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: { include: ['{src,tools,desktop}/**/*.test.ts'], testTimeout: 60_000, hookTimeout: 60_000 },
});
