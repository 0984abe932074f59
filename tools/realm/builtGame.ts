import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { build } from 'vite';
import { BUILD_MARK } from '../art/pipeline/workshop.ts';

export const BUILT_GAME = 'dist';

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
  const mark = statSync(join(BUILT_GAME, BUILD_MARK), { throwIfNoEntry: false });
  if (mark && mark.mtimeMs >= lastChange()) return;
  console.log('Building the game. The first time this takes some minutes, for the art.');
  await build({ logLevel: 'warn' });
}
