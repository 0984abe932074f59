// Which file a placed thing is made from. Its id comes out of a map that anybody may have written, so it names a file in
// one of these folders or nothing.

export const placedModelFolders = {
  foliage: '/models/foliage/',
  nature: '/models/nature/',
  decor: '/models/props/decor/',
  town: '/models/props/',
} as const;

/** One file with many pieces, by name. */
export const DUNGEON_KIT = '/models/dungeon/kit.glb';
export const UPLOADED = 'upload';

/** Stored maps go on calling a model by its old name. */
const renamed: ReadonlyMap<string, string> = new Map([['decor/watchTower', 'fireTower']]);

export type PlacedModelFile =
  | { kind: 'model'; url: string; isPlant: boolean }
  | { kind: 'piece'; piece: string }
  | { kind: 'upload'; sha256: string };

export function placedModelFile(assetId: string): PlacedModelFile | null {
  const [category, name, rest] = assetId.split('/');
  if (!name || rest !== undefined || !/^[\w-]+$/.test(name)) return null;
  if (category === UPLOADED) return /^[0-9a-f]{64}$/.test(name) ? { kind: 'upload', sha256: name } : null;
  if (category === 'dungeon') return { kind: 'piece', piece: name };
  if (!Object.hasOwn(placedModelFolders, category)) return null;
  const file = renamed.get(assetId) ?? name;
  const url = `${placedModelFolders[category as keyof typeof placedModelFolders]}${file}.glb`;
  return { kind: 'model', url, isPlant: category === 'foliage' };
}
