import { eastbrookTownLayout as layout } from '../../../game/content/towns/eastbrookTownLayout';
import { hasEastbrook } from '../../../game/content/towns/fixtures';
import type { OwnDressing } from '../ownDressing';
import { raiseTown } from '../town/raiseTown';
import { buildEastbrookTown, GATE_POST_MODEL } from './eastbrookTown';

export const models: OwnDressing['models'] = (world) => {
  if (!hasEastbrook(world)) return [];
  const { preservedBuildings, buildings, civic, market, fences, services, wall } = layout;
  const furniture = [civic.wellBeacon, ...civic.benches, ...market.stalls, ...fences, services.bankerChest];
  return [...[...preservedBuildings, ...buildings, ...furniture, wall].map(({ assetId }) => assetId), GATE_POST_MODEL];
};

export const build: OwnDressing['build'] = (stage, world, groundAt) =>
  raiseTown(stage, 'eastbrook', buildEastbrookTown(world, groundAt));
