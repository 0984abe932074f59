// Lands that are no meadow at all.

import { smoothstep } from '../../shared/numbers';
import type { BiomeId } from '../../zones/zoneDef';
import { farGrounds } from './farGrounds';
import { aboveWater, type BiomeGround, flatter, patches } from './groundLayers';
import type { GroundShape } from './groundPaint';

/** The height from which snow lies: it comes down to the valleys as one goes north. */
export const snowLineAt = (z: number): number => 27 - 13 * smoothstep(720, 860, z);

/**
 * Positive above the snow line. Noise of 0.5 leaves the line alone, and each 0.1 more counts as
 * 2.2 yards of extra height, so the edge wavers instead of following a contour.
 */
const aboveSnowLine = (at: GroundShape): number =>
  at.height + 22 * (patches(at, 13, 625) - 0.5) + 5 * at.curvature - snowLineAt(at.z);
/**
 * Nothing two yards below the wavering line, half on it, full two yards above. The switch from
 * 0.95 to 1.5 goes by the bare height and has no blend.
 */
const snowCover = (at: GroundShape): number =>
  smoothstep(-2, 2, aboveSnowLine(at)) * flatter(at.height > 34 ? 1.5 : 0.95, at);
/** Feet carry it some way down the road. */
const snowOnRoad = (at: GroundShape): number => smoothstep(-9, 1, aboveSnowLine(at));

/**
 * Partial, since some biomes, such as the vale, have no entry: a lookup can give undefined. The
 * far lands are spread in last, so a marsh or peaks among them would replace the one here.
 */
export const biomeGrounds: Partial<Record<BiomeId, BiomeGround>> = {
  marsh: {
    layers: [
      { ground: 'wetRock', share: (at) => 1 - flatter(0.75, at) },
      { ground: 'sedge', share: (at) => 0.9 * flatter(0.85, at) },
      { ground: 'peat', share: (at) => smoothstep(0.52, 0.62, patches(at, 9, 621)) * flatter(0.4, at) },
      { ground: 'blackMud', share: (at) => 1 - smoothstep(0, 0.55, aboveWater(at)) },
    ],
  },
  peaks: {
    road: 'packedSnow',
    roadShare: snowOnRoad,
    layers: [
      { ground: 'heath', share: () => 0.9 },
      { ground: 'scree', share: (at) => smoothstep(0.48, 0.58, patches(at, 15, 623) + 0.3 * at.slope) },
      { ground: 'slate', share: (at) => smoothstep(0.62, 0.72, patches(at, 11, 624) * 0.9 + 0.45 * at.slope) },
      { ground: 'snow', share: snowCover },
    ],
  },
  ...farGrounds,
};
