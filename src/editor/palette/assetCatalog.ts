// All that can be placed: every tree, rock, prop and building whose model was made, and the pieces of the dungeons.

import { DUNGEON_KIT, placedModelFolders, UPLOADED } from '../../game/content/models/placedModels';
import { loadGltf, loadModelIndex, releaseGltf } from '../../render/assets/loaders';
import type { UploadedAsset } from '../persistence/editorApi';

export interface EditorAsset {
  id: string;
  label: string;
  category: string;
}

export const assetCategories = ['foliage', 'nature', 'decor', 'town', 'dungeon'] as const;

export const editorAssetCatalog: EditorAsset[] = [];
const uploads = new Map<string, UploadedAsset>();
let loading: Promise<void> | undefined;

/** `eastbrook_grandArmoury2` becomes "Eastbrook Grand Armoury 2". */
export function readableName(name: string): string {
  const words = name
    .replace(/([a-z\d])([A-Z])/g, '$1 $2')
    .replace(/([a-zA-Z])(\d)/g, '$1 $2')
    .split(/[_\s-]+/)
    .filter(Boolean);
  return words.map((word) => word[0].toUpperCase() + word.slice(1)).join(' ');
}

const entry = (category: string, name: string): EditorAsset => ({
  id: `${category}/${name}`,
  label: readableName(name),
  category,
});

export function loadAssetCatalog(): Promise<void> {
  loading ??= fillCatalog().catch((error: unknown) => {
    loading = undefined;
    throw error;
  });
  return loading;
}

async function fillCatalog(): Promise<void> {
  const files = [...(await loadModelIndex())];
  const found: EditorAsset[] = [];
  for (const [category, folder] of Object.entries(placedModelFolders)) {
    for (const file of files) {
      const name = file.startsWith(folder) ? file.slice(folder.length, -'.glb'.length) : '/';
      if (!name.includes('/')) found.push(entry(category, name));
    }
  }
  const { scene } = await loadGltf(DUNGEON_KIT);
  for (const { name } of scene.children) if (name) found.push(entry('dungeon', name));
  releaseGltf(DUNGEON_KIT);
  editorAssetCatalog.splice(0, Infinity, ...found);
}

// What the author has uploaded.

export const uploadedAssetId = (sha256: string): string => `${UPLOADED}/${sha256}`;

export function registerUploadedAssets(assets: readonly UploadedAsset[]): void {
  for (const asset of assets) uploads.set(uploadedAssetId(asset.sha256), asset);
}
export const forgetUploadedAsset = (assetId: string): void => void uploads.delete(assetId);
export const uploadedAssets = (): ReadonlyMap<string, UploadedAsset> => uploads;
export const uploadedLabel = ({ name, sha256 }: UploadedAsset): string => name || sha256.slice(0, 8);

export function placementLabel(assetId: string): string {
  const upload = uploads.get(assetId);
  if (upload) return uploadedLabel(upload);
  return readableName(assetId.slice(assetId.lastIndexOf('/') + 1)) || assetId;
}
