// Optional libraries. An installed app takes them only from its own package: a folder beside it may be anybody's.
import { realpathSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { fileInside } from './appProtocol';

/** Each way of loading, in the order to try them. */
export function libraryLoaders(appFolder: string, packaged: boolean): ((name: string) => unknown)[] {
  const require = createRequire(join(appFolder, 'package.json'));
  const fromPackage = (name: string): unknown => {
    const file = require.resolve(name);
    // Resolved, the file has left every link on the way, such as a home folder on another disk.
    if (!fileInside(realpathSync(appFolder), file)) throw new Error(`${name} isn't part of the app`);
    return require(file);
  };
  return packaged ? [fromPackage] : [fromPackage, require];
}

/** The first that loads and has the shape that is wanted. */
export function loadOptional<Library>(
  loaders: readonly ((name: string) => unknown)[],
  open: (load: (name: string) => unknown) => unknown,
  fits: (library: unknown) => library is Library,
): Library | null {
  for (const load of loaders) {
    try {
      const library = open(load);
      if (fits(library)) return library;
    } catch {
      // Not there, or broken: the next one, or none.
    }
  }
  return null;
}
