import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';

export const BUILT_GAME = 'dist';
/** Written last into a built game. Without it a realm takes the build for broken off, and builds again at every start. */
export const BUILD_MARK = 'built';

const SOURCE_FOLDERS = ['src', 'public', 'tools/art', 'tools/page'];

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
  // Players wait while a realm starts, and seldom is there anything to build.
  const { build } = await import('vite');
  await build({ logLevel: 'warn' });
}
