// Small files that always come together travel in one, a parcel: a town's props, its people, the first sounds.
import { artAddress } from './artAddress';
import { parcelContents } from './artMarks';

type Parcel = () => Promise<ReadonlyMap<string, ArrayBuffer>>;

export const parcelPath = (name: string): string => `/parcels/${name}.parcel`;

const opened = new Set<string>();
/** The parcel of each file that nobody has taken out yet. */
const waiting = new Map<string, Parcel>();

/** First the length of the list, then the list of paths and lengths, then the files. */
export function readParcel(parcel: ArrayBuffer): Map<string, ArrayBuffer> {
  const [listLength] = new Uint32Array(parcel, 0, 1);
  const list: [path: string, length: number][] = JSON.parse(
    new TextDecoder().decode(new Uint8Array(parcel, 4, listLength)),
  );
  let at = 4 + listLength;
  return new Map(
    list.map(([path, length]) => {
      at += length;
      return [path, parcel.slice(at - length, at)];
    }),
  );
}

async function fetchParcel(name: string): Promise<ReadonlyMap<string, ArrayBuffer>> {
  try {
    const response = await fetch(artAddress(parcelPath(name)));
    if (response.ok) return readParcel(await response.arrayBuffer());
  } catch {
    // Then each of its files is asked for by itself.
  }
  return new Map();
}

/** From now on its files are taken out of it. It sets out when the first of them is wanted. */
export function openParcel(name: string): void {
  if (opened.has(name) || !Object.hasOwn(parcelContents, name)) return;
  opened.add(name);
  let files: ReturnType<Parcel> | undefined;
  const parcel: Parcel = () => {
    files ??= fetchParcel(name);
    return files;
  };
  for (const path of parcelContents[name]) waiting.set(path, parcel);
}

/** Once: whoever wants the file again asks for it by itself. Undefined for what is in no open parcel. */
export async function takeFromParcel(path: string): Promise<ArrayBuffer | undefined> {
  const parcel = waiting.get(path);
  if (!parcel) return undefined;
  waiting.delete(path);
  return (await parcel()).get(path);
}
