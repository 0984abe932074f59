// What beginners wear over the plain tunic, who have yet to earn a breastplate or a robe. Trousers and boots are seen below them.

import type { ArmorSetId, GownId } from '../../../../src/game/content/models/bodyParts';
import { smoothstep } from '../../../../src/game/content/shared/numbers';
import type { Part } from '../kit/body';
import { dye, type Swatch } from '../kit/paint';
import type { WeightRule } from '../kit/rig';
import { WHITE } from './armorSets';
import { belt, mantle, panel, pouch, scarf, skirt } from './garments';

const SHORT = { width: 0.2, depth: 0.15, reach: 0.19 };
const CUT = { width: 0.215, depth: 0.142, reach: 0.42 };

/** A gown goes with the thigh under it, not with the joints of a long skirt: it lies in the lap of whoever sits down. */
const lapWeights: WeightRule = (x, y) => {
  const [loose, left] = [smoothstep(0.96, 0.8, y), smoothstep(-0.09, 0.09, x)];
  return { hips: 1 - loose, 'thigh.l': loose * left, 'thigh.r': loose * (1 - left) };
};
const onLap = (parts: Part[]) => parts.map((part) => ({ ...part, bind: lapWeights }));

interface Gown {
  /** The set that its wearer hopes for, from which it has the colours of its trimmings. */
  of: ArmorSetId;
  linen: Swatch;
  /** What is worn over the tunic, by men and women alike. */
  parts(): Part[];
}

export const gowns: Record<GownId, Gown> = {
  paladin_tabard: {
    of: 'paladin',
    linen: WHITE,
    parts: () => [
      ...skirt(SHORT, 'cape', 'gold'),
      ...onLap(panel(CUT, 'cape', 0.3, 0.85)),
      ...belt('leather', 0.02),
      ...scarf('cape'),
    ],
  },
  shaman_smock: {
    of: 'barbarian',
    linen: dye(0xb8864a),
    parts: () => [
      ...skirt({ ...SHORT, reach: 0.25, torn: 0.25 }, 'linen', null),
      ...mantle('fur', 0.8),
      ...belt('dark', 0.03, 'bone'),
    ],
  },
  mage_gown: {
    of: 'mage',
    linen: dye(0x6f8fbc),
    parts: () => [...onLap(skirt({ ...CUT, slit: [0.05, 0.35] }, 'linen', 'cape')), ...belt(), ...pouch(-70)],
  },
  priest_gown: {
    of: 'priest',
    linen: dye(0xf2efe8),
    parts: () => [
      ...onLap([...skirt(CUT, 'linen', 'cloth'), ...panel(CUT, 'cloth', 0.15, 0.8, 0.55)]),
      ...belt('cloth', 0.02, null),
      ...scarf('cloth'),
    ],
  },
  warlock_gown: {
    of: 'warlock',
    linen: dye(0x70486f),
    parts: () => [...onLap(skirt({ ...CUT, torn: 0.25 }, 'linen', null)), ...belt('dark', 0.03, 'bone')],
  },
};
