import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { ArtRow } from './artRow.ts';
import { ART_CACHE, type Bundle, bundleEntry, PROJECT_ROOT, writeAtomically } from './bundles.ts';
import { type ArtJob, WorkerPool } from './workerPool.ts';

/** A row of the manifest with the bundle that can make it. */
export interface ArtEntry extends Omit<ArtRow, 'make'> {
  family: string;
  bundle: Bundle;
  /** Of all that decides its bytes. */
  hash: string;
}

export interface Catalogue {
  entries: Map<string, ArtEntry>;
  /** Families that didn't load. The dev server goes on without them; a build must not. */
  faults: Error[];
}

interface Family {
  bundle: Bundle;
  entries: ArtEntry[];
}

export const MODEL_INDEX_PATH = '/models/index.json';
/** A page load asks for a hundred files at once; they share one look at the sources. */
const RECHECK_MS = 1000;

const source = (path: string): string => JSON.stringify(join(PROJECT_ROOT, path));

export function modelIndex({ entries }: Catalogue): string {
  return JSON.stringify([...entries.keys()].filter((path) => path.endsWith('.glb')).sort());
}

/** Knows every file of the game's art, and makes each at most once for one state of its sources. */
export class Workshop {
  /** Told the paths that are being made, whenever that set changes. */
  onWork: (paths: string[]) => void = () => {};
  private readonly pool = new WorkerPool();
  private readonly families = new Map<string, Family>();
  private readonly underway = new Map<string, { path: string; done: Promise<string> }>();
  private manifest: Bundle | null = null;
  private packer: Bundle | null = null;
  private current: Promise<Catalogue> | null = null;
  private checkedAt = 0;

  catalogue(): Promise<Catalogue> {
    if (!this.current || Date.now() - this.checkedAt > RECHECK_MS) {
      this.checkedAt = Infinity;
      this.current = this.readCatalogue().finally(() => {
        this.checkedAt = Date.now();
      });
    }
    return this.current;
  }

  /** Answers where the file lies in the cache. */
  make({ family, bundle, hash, path, from = [] }: ArtEntry): Promise<string> {
    const file = join(ART_CACHE, `${family}-${hash}`, path);
    return this.once(file, path, async () => ({ bundle: bundle.file, path, sources: await this.sources(from) }));
  }

  /** Where the copy lies that the page gets. All else is made from, and tested with, the plain file. */
  async makeForPage(entry: ArtEntry): Promise<string> {
    const plain = await this.make(entry);
    if (!entry.path.endsWith('.glb')) return plain;
    const { file: bundle, hash } = this.packer as Bundle;
    const file = join(ART_CACHE, `packed-${hash}`, `${entry.family}-${entry.hash}`, entry.path);
    return this.once(file, entry.path, async () => ({ bundle, path: entry.path, sources: [plain] }));
  }

  private once(file: string, path: string, job: () => Promise<ArtJob>): Promise<string> {
    if (existsSync(file)) return Promise.resolve(file);
    const running = this.underway.get(file);
    if (running) return running.done;
    const done = job()
      .then((wanted) => this.pool.run<Uint8Array>(wanted))
      .then((bytes) => {
        writeAtomically(file, bytes);
        return file;
      })
      .finally(() => {
        this.underway.delete(file);
        this.reportWork();
      });
    this.underway.set(file, { path, done });
    this.reportWork();
    return done;
  }

  /** Makes all chosen files, the slow ones first; answers path and cache file of each. */
  makeAll(chosen?: (entry: ArtEntry) => boolean): Promise<[path: string, file: string][]> {
    return this.allBy((entry) => this.make(entry), chosen);
  }

  makeAllForPage(): Promise<[path: string, file: string][]> {
    return this.allBy((entry) => this.makeForPage(entry));
  }

  private async allBy(
    make: (entry: ArtEntry) => Promise<string>,
    chosen: (entry: ArtEntry) => boolean = () => true,
  ): Promise<[path: string, file: string][]> {
    const { entries } = await this.catalogue();
    const slowFirst = [...entries.values()].filter(chosen).sort((a, b) => (b.cost ?? 0) - (a.cost ?? 0));
    return Promise.all(slowFirst.map(async (entry): Promise<[string, string]> => [entry.path, await make(entry)]));
  }

  /** Where these lie in the cache, for what is made from them. */
  async sources(paths: readonly string[]): Promise<string[]> {
    if (paths.length === 0) return [];
    const { entries } = await this.catalogue();
    return Promise.all(paths.map((path) => this.make(entries.get(path) as ArtEntry)));
  }

  private reportWork(): void {
    this.onWork([...this.underway.values()].map(({ path }) => path));
  }

  private async readCatalogue(): Promise<Catalogue> {
    if (!this.manifest || this.manifest.isStale()) {
      this.manifest = await bundleEntry('manifest', `export * from ${source('tools/art/manifest.ts')};`);
    }
    if (!this.packer || this.packer.isStale()) {
      this.packer = await bundleEntry('packer', `export * from ${source('tools/art/pipeline/packModel.ts')};`);
    }
    const { artFamilies }: typeof import('../manifest') = await import(pathToFileURL(this.manifest.file).href);
    const waiting = Object.entries(artFamilies);
    const loaded: PromiseSettledResult<Family>[] = [];
    // All at once they take two gigabytes, and no less time.
    while (waiting.length > 0) {
      const next = waiting.splice(0, this.pool.size).map(([name, module]) => this.loadFamily(name, module));
      loaded.push(...(await Promise.allSettled(next)));
    }
    const catalogue: Catalogue = { entries: new Map(), faults: [] };
    const byName = new Map<string, ArtEntry>();
    for (const family of loaded) {
      if (family.status === 'rejected') catalogue.faults.push(family.reason);
      else for (const entry of family.value.entries) addEntry(catalogue, byName, entry);
    }
    for (const entry of catalogue.entries.values()) if (entry.from) addSources(catalogue, entry);
    return catalogue;
  }

  /** Also of rows that belong to no build. */
  async loadFamily(name: string, module: string): Promise<Family> {
    const known = this.families.get(`${name}:${module}`);
    if (known && !known.bundle.isStale()) return known;
    const bundle = await bundleEntry(
      name,
      `export { rows } from ${source(`tools/art/${module}`)};
       export { SeededRandom, fnv1aHash } from ${source('src/game/content/shared/random.ts')};`,
    );
    const list = `${bundle.file}.json`;
    if (!existsSync(list)) writeAtomically(list, JSON.stringify(await this.pool.run({ bundle: bundle.file })));
    const rows: Omit<ArtRow, 'make'>[] = JSON.parse(readFileSync(list, 'utf8'));
    const family = { bundle, entries: rows.map((row) => ({ ...row, family: name, bundle, hash: bundle.hash })) };
    this.families.set(`${name}:${module}`, family);
    return family;
  }
}

function addEntry({ entries, faults }: Catalogue, byName: Map<string, ArtEntry>, entry: ArtEntry): void {
  // Windows and a Mac keep one file of two whose names differ only by case.
  const name = entry.path.toLowerCase();
  const first = byName.get(name);
  if (first) faults.push(new Error(`${entry.path} is made twice: by ${first.family} and by ${entry.family}`));
  else entries.set(entry.path, entry);
  byName.set(name, entry);
}

function addSources({ entries, faults }: Catalogue, entry: ArtEntry): void {
  const hash = createHash('sha256').update(entry.bundle.hash);
  for (const path of entry.from ?? []) {
    const source = entries.get(path);
    if (source) hash.update(source.hash);
    else faults.push(new Error(`${entry.path} is made from ${path}, which nobody makes`));
  }
  entry.hash = hash.digest('hex').slice(0, 16);
}
