// All that the dressing is made of is loaded before the world is shown, so that its builders needn't wait.

import type { Object3D } from 'three';
import { decorModels } from '../../game/content/models/decor';
import { loadGltf, loadModelIndex } from '../assets/loaders';
import { loadSurfaceAtlas } from '../assets/surfaceAtlasMaterial';

const FOLDERS = /^\/models\/(props\/|quest\/|nature\/gather_|dungeon\/(bench|gate_dungeon))/;

const loaded = new Map<string, Object3D>();

/** A file that fails is reported and left out: one missing tent must not keep anybody from the game. */
export async function loadDressingModels(): Promise<void> {
  const decor = new Set(Object.values(decorModels).map((model) => model.url));
  const urls = [...(await loadModelIndex())].filter((url) => FOLDERS.test(url) || decor.has(url));
  const loads = urls.map(async (url) => {
    loaded.set(url, (await loadGltf(url)).scene);
  });
  for (const outcome of await Promise.allSettled([loadSurfaceAtlas(), ...loads])) {
    if (outcome.status === 'rejected') console.error(outcome.reason);
  }
}

/** Shared: copy what you change. */
export function dressingModel(url: string): Object3D | undefined {
  return loaded.get(url);
}

/** Runs one builder; its failure costs only its own part of the picture. */
export function tryBuilding<Built>(build: () => Built): Built | undefined {
  try {
    return build();
  } catch (error) {
    console.error(error);
    return undefined;
  }
}
