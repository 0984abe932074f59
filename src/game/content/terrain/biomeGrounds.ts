// Lands that are no meadow at all. Their grounds lie over the meadow in the order given, and under every place.

import { fractalNoise } from '../shared/noise';
import { smoothstep } from '../shared/numbers';
import type { BiomeId } from '../zones/zoneDef';
import type { GroundKind } from './groundKinds';
import type { GroundShape } from './groundPaint';
import { currentWaterLevel } from './water';

interface GroundLayer {
  ground: GroundKind;
  /** 0 to 1. */
  share(at: GroundShape): number;
}

/** 0 to 1, in patches of about so many yards. */
const patches = ({ x, z }: GroundShape, yards: number, salt: number) => fractalNoise(x / yards, z / yards, salt, 2);
const aboveWater = ({ height }: GroundShape) => height - currentWaterLevel();
const flatter = (than: number, { slope }: GroundShape) => 1 - smoothstep(than - 0.15, than + 0.15, slope);

/** The height from which snow lies: it comes down to the valleys as one goes north. */
export const snowLineAt = (z: number): number => 27 - 13 * smoothstep(720, 860, z);

function snowCover(at: GroundShape): number {
  const drifted = at.height + 22 * (patches(at, 13, 625) - 0.5) + 5 * at.curvature;
  return smoothstep(-2, 2, drifted - snowLineAt(at.z)) * flatter(at.height > 34 ? 1.5 : 0.95, at);
}

export const biomeGrounds: readonly { biome: BiomeId; layers: readonly GroundLayer[] }[] = [
  {
    biome: 'marsh',
    layers: [
      { ground: 'wetRock', share: (at) => 1 - flatter(0.75, at) },
      { ground: 'sedge', share: (at) => 0.9 * flatter(0.85, at) },
      { ground: 'peat', share: (at) => smoothstep(0.52, 0.62, patches(at, 9, 621)) * flatter(0.4, at) },
      { ground: 'blackMud', share: (at) => 1 - smoothstep(0, 0.55, aboveWater(at)) },
    ],
  },
  {
    biome: 'peaks',
    layers: [
      { ground: 'heath', share: () => 0.9 },
      { ground: 'scree', share: (at) => smoothstep(0.48, 0.58, patches(at, 15, 623) + 0.3 * at.slope) },
      { ground: 'slate', share: (at) => smoothstep(0.62, 0.72, patches(at, 11, 624) * 0.9 + 0.45 * at.slope) },
      { ground: 'snow', share: snowCover },
    ],
  },
];
