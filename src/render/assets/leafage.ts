// The painted sheet that heaps, bushes and great leaves are cut from. It comes with the first model that is.

import type { Object3D, Texture } from 'three';
import { LEAFAGE, LEAFAGE_URL } from '../../game/content/models/leafage';
import { loadTexture } from './loaders';

export const leafage: { picture: Texture | null } = { picture: null };

export async function loadLeafageFor(model: Object3D): Promise<void> {
  if (!model.getObjectByName(LEAFAGE)) return;
  leafage.picture ??= Object.assign(await loadTexture(LEAFAGE_URL, { srgb: true }), { anisotropy: 2 });
}
