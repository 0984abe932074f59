import { existsSync } from 'node:fs';
import { build, preview } from 'vite';
import { findChromium } from './browser';

/**
 * Serves the built game and names its address in `GAME_URL`; answers how to stop. With `GAME_URL` already set,
 * such as to the dev server, that game is played instead.
 */
export async function serveGame({ rebuild = false } = {}): Promise<() => Promise<void>> {
  findChromium();
  if (process.env.GAME_URL) return async () => {};
  if (rebuild || !existsSync('dist/index.html')) await build({ logLevel: 'warn' });
  const server = await preview({ preview: { port: 0, open: false }, logLevel: 'warn' });
  process.env.GAME_URL = server.resolvedUrls?.local[0];
  return () => server.close();
}

export default () => serveGame();
