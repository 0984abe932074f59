import { hasEastbrook } from '../../../game/content/towns/fixtures';
import type { OwnDressing } from '../ownDressing';
import { raiseTown } from '../town/raiseTown';
import { buildEastbrookTown, eastbrookModels } from './eastbrookTown';

export const models: OwnDressing['models'] = (world) => (hasEastbrook(world) ? eastbrookModels : []);

export const build: OwnDressing['build'] = function* (stage, world, groundAt) {
  return raiseTown(stage, 'eastbrook', yield* buildEastbrookTown(world, groundAt));
};
