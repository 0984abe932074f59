// The models of a zone are loaded before it is dressed, so that its builders needn't wait.

import type { Object3D } from 'three';
import type { Steps } from '../../game/content/shared/steps';
import { loadLeafageFor } from '../assets/leafage';
import { loadGltf, loadModelIndex, releaseGltf } from '../assets/loaders';
import { loadSurfaceAtlas } from '../assets/surfaceAtlasMaterial';

/** Null for a model that was asked for and can't be had. */
const settled = new Map<string, Object3D | null>();
/** Those whose files failed, and what has been said of it: many builders may ask for one model. */
const failed = new Set<string>();
/** Who needs it, by address. */
const owners = new Map<string, Set<string>>();
const NOBODY_IN_PARTICULAR = '';
/** Told when a model is let go. */
export const modelForgotten = new Set<(url: string) => void>();
const reported = new Set<string>();
const RETRY_MS = 10_000;
const retried = new Set<string>();

/** For a builder that can't do without. */
export class MissingModelError extends Error {
  constructor(
    readonly url: string,
    message: string,
  ) {
    super(message);
  }
}

async function loadModel(url: string): Promise<void> {
  try {
    // Tables may name what has no model yet; its builder then does without.
    const model = (await loadModelIndex()).has(url) ? (await loadGltf(url)).scene : null;
    if (model) await loadLeafageFor(model);
    settled.set(url, model);
    failed.delete(url);
  } catch (error) {
    settled.set(url, null);
    failed.add(url);
    throw error;
  }
}

/**
 * A file that fails is reported and left out: one missing tent must not keep anybody from the game. What an `owner` asked
 * for stays until he, and all others who did, have released it; anything else stays for good.
 */
export async function loadDressingModels(urls: readonly string[], owner = NOBODY_IN_PARTICULAR): Promise<void> {
  for (const url of urls) owners.set(url, (owners.get(url) ?? new Set()).add(owner));
  for (const outcome of await Promise.allSettled([loadSurfaceAtlas(), ...[...new Set(urls)].map(loadModel)])) {
    if (outcome.status === 'fulfilled' || reported.has(String(outcome.reason))) continue;
    reported.add(String(outcome.reason));
    console.error(outcome.reason);
  }
}

/** Whatever was built from them stays as it is. */
export function releaseDressingModels(owner: string): void {
  for (const [url, needing] of owners) {
    if (!needing.delete(owner) || needing.size > 0) continue;
    owners.delete(url);
    settled.delete(url);
    releaseGltf(url);
    for (const tell of modelForgotten) tell(url);
  }
}

/** For what turns up where no zone has listed it. Asks for the model, and answers whether the answer is still out. */
export function awaitsDressingModel(url: string): boolean {
  if (settled.has(url)) return false;
  void loadDressingModels([url]);
  return true;
}

/** For what nothing may stand in for. A file that was lost on the way can be asked for again after a while. */
export function isDressingModelLost(url: string): boolean {
  if (!failed.has(url)) return false;
  if (!retried.has(url)) {
    retried.add(url);
    setTimeout(() => {
      retried.delete(url);
      if (failed.delete(url)) settled.delete(url);
    }, RETRY_MS);
  }
  return true;
}

/** Shared: copy what you change. */
export function dressingModel(url: string): Object3D | undefined {
  return settled.get(url) ?? undefined;
}

function report(error: unknown): undefined {
  if (!(error instanceof MissingModelError && failed.has(error.url))) console.error(error);
}

/** Runs one builder; its failure costs only its own part of the picture. */
export function tryBuilding<Built>(build: () => Built): Built | undefined {
  try {
    return build();
  } catch (error) {
    return report(error);
  }
}

/** The same for one that takes long. */
export function* tryInSteps<Built>(steps: Steps<Built>): Steps<Built | undefined> {
  try {
    return yield* steps;
  } catch (error) {
    return report(error);
  }
}
