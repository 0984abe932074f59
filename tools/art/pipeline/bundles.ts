import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, renameSync, statSync, writeFileSync } from 'node:fs';
import { dirname, isAbsolute, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { rolldown } from 'rolldown';

export const PROJECT_ROOT = fileURLToPath(new URL('../../../', import.meta.url));
export const ART_CACHE = join(PROJECT_ROOT, '.cache/art');

/** A module with everything of ours that it imports, in one file that Node can load. */
export interface Bundle {
  file: string;
  /** Of the bundled code and its packages' versions: it changes when anything that the module runs does, and only then. */
  hash: string;
  isStale(): boolean;
}

/** A reader in another process sees the whole file or none of it. */
export function writeAtomically(file: string, content: string | Uint8Array): void {
  mkdirSync(dirname(file), { recursive: true });
  const draft = `${file}.${process.pid}.part`;
  writeFileSync(draft, content);
  renameSync(draft, file);
}

const changedAt = (file: string): number => statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? Infinity;

const packageIn = (folder: string) => JSON.parse(readFileSync(join(PROJECT_ROOT, folder, 'package.json'), 'utf8'));
const { dependencies, devDependencies } = packageIn('');
/** A package is named where it is imported, and where the path of one of its files is asked for. */
const NAMED = new RegExp(`["'\`](${Object.keys({ ...dependencies, ...devDependencies }).join('|')})["'\`/]`, 'g');

/** Packages that the code loads from `node_modules`, and which version of each lies there. */
function packagesOf(code: string): string[] {
  const names = new Set(Array.from(code.matchAll(NAMED), ([, name]) => name));
  return [...names].sort().map((name) => `${name}@${packageIn(`node_modules/${name}`).version}`);
}

/** Bundles a few lines of entry code; packages stay outside and are loaded from `node_modules`. */
export async function bundleEntry(name: string, entry: string): Promise<Bundle> {
  const startedAt = Date.now();
  const sources: string[] = [];
  const build = await rolldown({
    input: 'entry',
    cwd: PROJECT_ROOT,
    platform: 'node',
    logLevel: 'silent',
    external: (id) => id !== 'entry' && !id.startsWith('.') && !isAbsolute(id),
    plugins: [
      {
        name: 'entry',
        resolveId: (id) => (id === 'entry' ? '\0entry' : null),
        load(id) {
          if (id === '\0entry') return entry;
          if (isAbsolute(id)) sources.push(id);
          return null;
        },
      },
    ],
  });
  const { output } = await build
    .generate({ format: 'esm', codeSplitting: false, comments: false })
    .finally(() => build.close());
  const { code } = output[0];
  const hash = createHash('sha256').update(code).update(packagesOf(code).join()).digest('hex').slice(0, 16);
  const file = join(ART_CACHE, 'bundles', `${name}-${hash}.mjs`);
  if (!existsSync(file)) writeAtomically(file, code);
  return { file, hash, isStale: () => sources.some((source) => changedAt(source) > startedAt) };
}
