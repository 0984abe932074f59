// For tests: the real art, made or read from its cache, in the model store.
import { readFileSync } from 'node:fs';
import { Texture } from 'three';
import { GLTFLoader } from 'three/addons/loaders/GLTFLoader.js';
import { Workshop } from '../../../tools/art/pipeline/workshop';
import { storeModel } from './modelStore';

/** From nothing this takes minutes, so what needs only tables is tested in a file of its own. */
export async function storeAllBodies(): Promise<void> {
  // Node can't decode pictures, and no test looks at one.
  const loader = new GLTFLoader().register(() => ({
    name: 'blank',
    loadTexture: () => Promise.resolve(new Texture()),
  }));
  const made = await new Workshop().makeAll(({ path }) =>
    /^\/models\/(characters|animations|creatures|mounts|weapons)\//.test(path),
  );
  for (const [path, file] of made)
    storeModel(path, await loader.parseAsync(new Uint8Array(readFileSync(file)).buffer, ''));
}
