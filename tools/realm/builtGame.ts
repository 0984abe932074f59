import { existsSync, readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { build } from 'vite';
import { MODEL_INDEX_PATH } from '../art/pipeline/workshop.ts';

export const BUILT_GAME = 'dist';

/** Written last, with the art: a build that was broken off has none. */
const BUILD_MARK = join(BUILT_GAME, MODEL_INDEX_PATH);
const SOURCE_FOLDERS = ['src', 'tools/art', 'tools/page'];

function lastChange(): number {
  const inFolders = SOURCE_FOLDERS.flatMap((folder) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((file) => join(folder, file)),
  );
  const atRoot = readdirSync('.').filter((file) => /\.html$|^\.env|^vite\.config\.ts$|^package-lock\.json$/.test(file));
  return [...inFolders, ...atRoot].reduce((latest, file) => Math.max(latest, statSync(file).mtimeMs), 0);
}

/** A page older than its sources would be turned away by the realm, which runs on those sources. */
export async function buildWhenNeeded(): Promise<void> {
  if (existsSync(BUILD_MARK) && statSync(BUILD_MARK).mtimeMs >= lastChange()) return;
  console.log('Building the game. The first time this takes some minutes, for the art.');
  await build({ logLevel: 'warn' });
}
