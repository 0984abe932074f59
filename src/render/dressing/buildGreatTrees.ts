import { Group } from 'three';
import { greatTreeLook } from '../../game/content/models/greatTrees';
import { placeGreatTree } from '../../game/content/towns/greatTrees';
import type { FullTownProps } from '../../game/content/zones/assembly';
import type { BiomeId } from '../../game/content/zones/zoneDef';
import { FarLeaves } from './merging/farLeaves';
import { instancePlants } from './plantTemplates';
import type { ZoneFeature } from './zoneFeature';

/** Like every feature it stays hidden until its programs are compiled, so the first one in view costs no frame. */
export function buildGreatTrees(trees: FullTownProps['greatTrees'], biome: BiomeId, seed: number): ZoneFeature {
  const { model, leaves, bark } = greatTreeLook(biome);
  const placements = trees.flatMap((tree) => {
    const placed = placeGreatTree(tree, seed);
    return placed ? { ...placed, tint: leaves } : [];
  });
  const group = Object.assign(new Group(), { name: 'great-trees' });
  const plants = instancePlants(model, placements, { bark, wind: true });
  const crowns = new FarLeaves(plants);
  return {
    group: plants.length > 0 ? group.add(...plants) : group,
    update: (_, { eye }) => crowns.update(eye),
    dispose: () => crowns.dispose(),
  };
}
