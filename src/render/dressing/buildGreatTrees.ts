import { Group } from 'three';
import { hash01 } from '../../game/content/shared/noise';
import { FULL_TURN } from '../../game/content/shared/numbers';
import { terrainHeight } from '../../game/content/terrain/lattice';
import { currentWaterLevel } from '../../game/content/terrain/water';
import type { FullTownProps } from '../../game/content/zones/assembly';
import type { BiomeId } from '../../game/content/zones/zoneDef';
import { instancePlants } from './plantTemplates';
import type { ZoneFeature } from './zoneFeature';

const OAK = '/models/nature/great_tree.glb';

/** The model is pale, and takes its colours from the land. */
const looks: Partial<Record<BiomeId, { leaves: number; bark: number; model?: string }>> = {
  dusk: { leaves: 0xf0a2d0, bark: 0xc8b4c4 },
  night: { leaves: 0x8f96f0, bark: 0xb4b8dc },
  haunt: { leaves: 0x55654c, bark: 0x6b7a6b },
  jungle: { leaves: 0x3f9440, bark: 0xc4bc9c, model: '/models/nature/great_banyan.glb' },
};
const USUAL_LOOK = { leaves: 0x7cba4e, bark: 0xd0c4a8 };

export const greatTreeModel = (biome: BiomeId): string => looks[biome]?.model ?? OAK;

/** Like every feature it stays hidden until its programs are compiled, so the first one in view costs no frame. */
export function buildGreatTrees(trees: FullTownProps['greatTrees'], biome: BiomeId, seed: number): ZoneFeature {
  const { leaves, bark } = looks[biome] ?? USUAL_LOOK;
  const placements = trees.flatMap(({ x, z, r }) => {
    const ground = terrainHeight(x, z, seed);
    const s = r * (2.4 + 0.5 * hash01(x, z, seed + 6301));
    const rot = FULL_TURN * hash01(z, x, seed + 6311);
    return ground < currentWaterLevel() ? [] : { x, y: ground - 0.2, z, s, rot, tint: leaves };
  });
  const group = Object.assign(new Group(), { name: 'great-trees' });
  for (const mesh of instancePlants(greatTreeModel(biome), placements, { bark, wind: true })) group.add(mesh);
  return { group };
}
