import { hasFenbridge } from '../../../game/content/towns/fixtures';
import type { OwnDressing } from '../ownDressing';
import { raiseTown } from '../town/raiseTown';
import { type FenbridgeTextures, loadFenbridgeTextures } from './fenbridgeSurface';
import { buildFenbridgeTown, fenbridgeModels } from './fenbridgeTown';

let textures: FenbridgeTextures = { map: null, normal: null, roughness: null };

export const models: OwnDressing['models'] = (world) => (hasFenbridge(world) ? fenbridgeModels : []);

export const loadPictures: OwnDressing['loadPictures'] = async (world) => {
  if (hasFenbridge(world)) textures = await loadFenbridgeTextures();
};

export const build: OwnDressing['build'] = function* (stage, world, groundAt) {
  return raiseTown(stage, 'fenbridge', yield* buildFenbridgeTown(world, groundAt, textures));
};
