// For tests: art as a build has it, of a few families only, since to list them all takes seconds.
import { readFileSync } from 'node:fs';
import { GLTFLoader } from 'three/addons/loaders/GLTFLoader.js';
import { artFamilies } from './manifest';
import { Workshop } from './pipeline/workshop';

/**
 * By its path, what makes each file or reads it from the cache. Only the whole catalogue knows when a row's sources have
 * changed, so these families have no rows that are made `from` others.
 */
export async function artOf(...families: string[]): Promise<Map<string, () => Promise<Uint8Array<ArrayBuffer>>>> {
  const workshop = new Workshop();
  const lists = await Promise.all(families.map((name) => workshop.loadFamily(name, artFamilies[name])));
  return new Map(
    lists
      .flatMap(({ entries }) => entries)
      .map((entry) => [entry.path, async () => new Uint8Array(readFileSync(await workshop.make(entry)))]),
  );
}

/** Stands in for the page's loaders. */
export async function loadersOf(...families: string[]) {
  const art = await artOf(...families);
  return {
    releaseGltf: () => {},
    loadTexture: () => Promise.reject(new Error('no pictures here')),
    async loadGltf(url: string) {
      const bytes = await art.get(url)?.();
      if (!bytes) throw new Error(`no model ${url}`);
      return new GLTFLoader().parseAsync(bytes.buffer, '');
    },
  };
}
