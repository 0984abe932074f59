import { existsSync } from 'node:fs';
import { build } from 'vite';
import { findChromium } from './browser';

/**
 * Serves the built game through a realm with temporary data, and names its address in `GAME_URL`; answers how to stop.
 * With `GAME_URL` already set, such as to the dev server, that game is played instead.
 */
export async function serveGame({ rebuild = false } = {}): Promise<() => Promise<void>> {
  findChromium();
  if (process.env.GAME_URL) return async () => {};
  if (!process.env.GAME_DIST && (rebuild || !existsSync('dist/index.html'))) await build({ logLevel: 'warn' });
  const { ownRealm } = await import('./realm');
  const realm = await ownRealm();
  process.env.GAME_URL = `${realm.url}/`;
  return () => realm.stop();
}

export default () => serveGame();
