// The models of a zone are loaded before it is dressed, so that its builders needn't wait.

import type { Object3D } from 'three';
import { loadGltf, loadModelIndex } from '../assets/loaders';
import { loadSurfaceAtlas } from '../assets/surfaceAtlasMaterial';

/** Null for a model that was asked for and can't be had. */
const settled = new Map<string, Object3D | null>();

async function loadModel(url: string): Promise<void> {
  try {
    // Tables may name what has no model yet; its builder then does without.
    settled.set(url, (await loadModelIndex()).has(url) ? (await loadGltf(url)).scene : null);
  } catch (error) {
    settled.set(url, null);
    throw error;
  }
}

/** A file that fails is reported and left out: one missing tent must not keep anybody from the game. */
export async function loadDressingModels(urls: readonly string[]): Promise<void> {
  for (const outcome of await Promise.allSettled([loadSurfaceAtlas(), ...[...new Set(urls)].map(loadModel)])) {
    if (outcome.status === 'rejected') console.error(outcome.reason);
  }
}

/** For what turns up where no zone has listed it. Asks for the model, and answers whether the answer is still out. */
export function awaitsDressingModel(url: string): boolean {
  if (settled.has(url)) return false;
  void loadDressingModels([url]);
  return true;
}

/** Shared: copy what you change. */
export function dressingModel(url: string): Object3D | undefined {
  return settled.get(url) ?? undefined;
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
