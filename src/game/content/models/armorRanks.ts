// How dear a piece of armour is shows in its colours, from as far away as its wearer is seen.
import { type ArmorRank, type ArmorSetId, bodyKits } from './bodyParts';
import {
  ANY,
  classBodyTuning,
  type Dye,
  type DyeBand,
  type DyeRule,
  kitOfMaterial,
  OPEN_HIGH,
  outfitRecolorRules,
  rule,
} from './outfits';

const ALL: DyeBand = { ref: 0, band: 360, sat: ANY, val: ANY };
/** In light and shade. */
const GOLD: DyeBand = { ref: 44, band: 18, sat: [0.34, 0.44, ...OPEN_HIGH], val: ANY };
/** Horns, teeth and the tips of fur. */
const BONE: DyeBand = { ref: 40, band: 60, sat: [0.05, 0.09, 0.26, 0.32], val: [0.62, 0.84, ...OPEN_HIGH] };

interface RankedParts {
  plates: DyeBand;
  edges: DyeBand;
  /** Its plates are of cloth too, and keep its hue. */
  soft?: boolean;
}

function rankedParts(kit: ArmorSetId): RankedParts {
  const { steel, steelShadow, leather } = classBodyTuning(kit);
  const parts: Record<ArmorSetId, RankedParts> = {
    knight: { plates: steel, edges: GOLD },
    barbarian: { plates: leather, edges: BONE },
    druid: { plates: leather, edges: BONE },
    rogue: { plates: steelShadow, edges: { ...leather, val: [0.34, 0.58, 0.8, 0.88] }, soft: true },
    mage: { plates: leather, edges: GOLD, soft: true },
    priest: { plates: steel, edges: GOLD, soft: true },
    warlock: { plates: leather, edges: BONE, soft: true },
  };
  return parts[kit];
}

interface RankDyes {
  all: Partial<DyeRule> & { valMul: number };
  plates: Partial<DyeRule>;
  /** In place of that of the plates, where they are soft. */
  softSatAdd: number;
  edges: Partial<DyeRule>;
}

/** Bronze; blued steel and gold; black and one ember. */
const rankDyes: Record<ArmorRank, RankDyes> = {
  uncommon: {
    all: { valMul: 0.72 },
    plates: { hue: 29, satMul: 0.3, satAdd: 0.54, valMul: 0.95 },
    softSatAdd: 0.26,
    edges: { hue: 28, satMul: 0.5, satAdd: 0.38, valMul: 0.5, valAdd: 0.27 },
  },
  rare: {
    all: { valMul: 0.5 },
    plates: { hue: 214, satMul: 0.3, satAdd: 0.52, valMul: 0.54, valAdd: 0.06 },
    softSatAdd: 0.52,
    edges: { hue: 38, satMul: 0.5, satAdd: 0.38, valMul: 0.7, valAdd: 0.28 },
  },
  epic: {
    all: { satMul: 0.7, valMul: 0.26 },
    plates: { hue: 250, satMul: 0.1, satAdd: 0.1, valMul: 0.2 },
    softSatAdd: 0.1,
    edges: { hue: 14, satMul: 0.2, satAdd: 0.78, valMul: 0.75, valAdd: 0.2 },
  },
};

/** Cloth keeps the hue that its wearer has chosen, and only darkens. */
export function rankedDye(materialName: string, outfit: string, rank?: ArmorRank): Dye | null {
  const chosen = outfitRecolorRules(materialName, outfit);
  const kit = kitOfMaterial(materialName);
  if (!kit || !rank) return chosen;
  const { plates, edges, soft } = rankedParts(kit);
  const dyes = rankDyes[rank];
  const cloth = chosen?.rules.at(-1);
  const likeCloth = {
    hue: !cloth || cloth.hueMode === 'keep' ? bodyKits[kit].ref : cloth.hue,
    satAdd: dyes.softSatAdd * (cloth?.satMul ?? 1),
  };
  return {
    rules: [
      rule(ALL, dyes.all),
      rule(plates, { hueMode: 'abs', ...dyes.plates, ...(soft && likeCloth) }),
      rule(edges, { hueMode: 'abs', ...dyes.edges }),
      ...(cloth ? [{ ...cloth, valMul: cloth.valMul * dyes.all.valMul }] : []),
    ],
  };
}
