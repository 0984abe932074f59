import type { BiomeId } from '../zones/zoneDef';

interface GreatTreeLook {
  model: string;
  /** Factors on the model's colours, which are pale. */
  leaves: number;
  bark: number;
}

const OAK = '/models/nature/great_tree.glb';
const BANYAN = '/models/nature/great_banyan.glb';

const looks: Partial<Record<BiomeId, GreatTreeLook>> = {
  dusk: { model: OAK, leaves: 0xf0a2d0, bark: 0xc8b4c4 },
  night: { model: OAK, leaves: 0x8f96f0, bark: 0xb4b8dc },
  haunt: { model: OAK, leaves: 0x55654c, bark: 0x6b7a6b },
  jungle: { model: BANYAN, leaves: 0x3f9440, bark: 0xc4bc9c },
};
const USUAL_LOOK: GreatTreeLook = { model: OAK, leaves: 0x7cba4e, bark: 0xd0c4a8 };

/** In yards at scale 1, round the axis of its trunk. */
export const GREAT_TREE_SIZE = { width: 3.1, height: 2.4, depth: 3.1 };

export const greatTreeLook = (biome: BiomeId): GreatTreeLook => looks[biome] ?? USUAL_LOOK;
