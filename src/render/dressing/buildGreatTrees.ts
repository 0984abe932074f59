import { Group } from 'three';
import { placeGreatTree } from '../../game/content/towns/greatTrees';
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

export const greatTreeLook = (biome: BiomeId) => looks[biome] ?? USUAL_LOOK;
export const greatTreeModel = (biome: BiomeId): string => looks[biome]?.model ?? OAK;

/** Like every feature it stays hidden until its programs are compiled, so the first one in view costs no frame. */
export function buildGreatTrees(trees: FullTownProps['greatTrees'], biome: BiomeId, seed: number): ZoneFeature {
  const { leaves, bark } = greatTreeLook(biome);
  const placements = trees.flatMap((tree) => {
    const placed = placeGreatTree(tree, seed);
    return placed ? { ...placed, tint: leaves } : [];
  });
  const group = Object.assign(new Group(), { name: 'great-trees' });
  for (const mesh of instancePlants(greatTreeModel(biome), placements, { bark, wind: true })) group.add(mesh);
  return { group };
}
