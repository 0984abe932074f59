import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { bundleEntry, PROJECT_ROOT } from './bundles.ts';

export interface Parcel {
  paths: string[];
  bytes: Uint8Array;
}

/** As `readParcel` in the page takes it apart. */
export function parcelOf(files: readonly (readonly [path: string, content: Uint8Array])[]): Uint8Array {
  const list = Buffer.from(JSON.stringify(files.map(([path, { length }]) => [path, length])));
  const listLength = Buffer.from(Uint32Array.of(list.length).buffer);
  return Buffer.concat([listLength, list, ...files.map(([, content]) => content)]);
}

export async function makeParcels(files: ReadonlyMap<string, string>): Promise<Map<string, Parcel>> {
  const lists = JSON.stringify(join(PROJECT_ROOT, 'tools/page/parcelLists.ts'));
  const { file } = await bundleEntry('parcelLists', `export * from ${lists};`);
  const { parcelLists }: typeof import('../../page/parcelLists') = await import(pathToFileURL(file).href);
  const parcels = new Map<string, Parcel>();
  for (const [name, wanted] of Object.entries(await parcelLists())) {
    // Tables may name what has no model yet.
    const paths = [...new Set(wanted)].filter((path) => files.has(path));
    const contents = await Promise.all(
      paths.map(async (path) => [path, await readFile(files.get(path) as string)] as const),
    );
    parcels.set(name, { paths, bytes: parcelOf(contents) });
  }
  return parcels;
}
