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
/** Gold, old ivory and bindings, in light and shade. */
const EDGES: DyeBand = { ref: 44, band: 18, sat: [0.24, 0.32, ...OPEN_HIGH], val: ANY };

type Stuff = 'metal' | 'hide' | 'linen';
type Flame = readonly [hue: number, saturation: number];
interface RankedParts {
  stuff: Stuff;
  /** Other than the kit's steel or leather. */
  plates?: DyeBand;
  /** The one bright thing on black. */
  flame: Flame;
  /** Of cloth that is dark by itself: it would be black before its time. */
  pale?: number;
}

const rankedParts: Record<ArmorSetId, RankedParts> = {
  knight: { stuff: 'metal', flame: [12, 0.9] },
  paladin: {
    stuff: 'metal',
    plates: { ref: 44, band: 60, sat: [-1, -0.5, 0.24, 0.32], val: ANY },
    flame: [44, 0.62],
  },
  barbarian: { stuff: 'hide', flame: [174, 0.66] },
  druid: { stuff: 'hide', flame: [112, 0.62] },
  hunter: { stuff: 'hide', flame: [72, 0.66] },
  rogue: { stuff: 'hide', flame: [250, 0.14], pale: 1.5 },
  mage: { stuff: 'hide', flame: [205, 0.7] },
  priest: { stuff: 'linen', flame: [44, 0.46] },
  warlock: { stuff: 'hide', flame: [288, 0.58], pale: 1.5 },
};

/** Whoever dresses in one colour burns in it too. */
const outfitFlames: Readonly<Record<string, Flame>> = {
  royal: [44, 0.62],
  wild: [30, 0.8],
  ashen: [12, 0.9],
  blue: [212, 0.66],
  green: [138, 0.6],
  ochre: [40, 0.85],
  violet: [278, 0.55],
};

interface RankDyes extends Record<Stuff | 'edges', Partial<DyeRule>> {
  all: Partial<DyeRule> & { valMul: number };
}

/** Undyed; bronze; blued steel and gold; black and one ember. */
const rankDyes: Record<ArmorRank, RankDyes> = {
  common: {
    all: { satMul: 0.7, valMul: 0.98 },
    metal: { hue: 30, satMul: 0.3, satAdd: 0.04, valMul: 0.85 },
    hide: { hue: 26, satMul: 0.5, satAdd: 0.06 },
    linen: { hue: 36, satMul: 0.3, satAdd: 0.07, valMul: 0.92 },
    edges: { hue: 28, satMul: 0.4, satAdd: 0.16, valMul: 0.5, valAdd: 0.08 },
  },
  uncommon: {
    all: { valMul: 0.7 },
    metal: { hue: 29, satMul: 0.3, satAdd: 0.54, valMul: 0.95 },
    hide: { hue: 24, satMul: 0.3, satAdd: 0.5, valMul: 0.85 },
    linen: { satMul: 0.3, satAdd: 0.34, valMul: 0.86 },
    edges: { hue: 22, satMul: 0.2, satAdd: 0.56, valMul: 0.5, valAdd: 0.24 },
  },
  rare: {
    all: { satMul: 1.4, valMul: 0.56 },
    metal: { hue: 214, satMul: 0.3, satAdd: 0.52, valMul: 0.54, valAdd: 0.06 },
    hide: { hue: 18, satMul: 0.3, satAdd: 0.45, valMul: 0.5 },
    linen: { satMul: 0.3, satAdd: 0.6, valMul: 0.5 },
    edges: { hue: 42, satMul: 0.2, satAdd: 0.65, valMul: 0.4, valAdd: 0.55 },
  },
  epic: {
    all: { satMul: 0.85, valMul: 0.27 },
    metal: { hue: 250, satMul: 0.1, satAdd: 0.1, valMul: 0.2 },
    hide: { hue: 20, satMul: 0.1, satAdd: 0.25, valMul: 0.26 },
    linen: { satMul: 0.3, satAdd: 0.4, valMul: 0.2 },
    edges: { satMul: 0, valMul: 0.6, valAdd: 0.36 },
  },
};

/** Cloth keeps the hue that its wearer has chosen, and only darkens. */
export function rankedDye(materialName: string, outfit: string, rank?: ArmorRank): Dye | null {
  const chosen = outfitRecolorRules(materialName, outfit);
  const kit = kitOfMaterial(materialName);
  if (!kit || !rank) return chosen;
  const { steel, leather } = classBodyTuning(kit);
  const { stuff, plates = stuff === 'hide' ? leather : steel, flame, pale = 1 } = rankedParts[kit];
  const { all, edges, [stuff]: dyed } = rankDyes[rank];
  const cloth = chosen?.rules.at(-1);
  const valMul = all.valMul * (rank === 'epic' ? 1 : pale ** (1 - all.valMul));
  const plateDye = { hue: !cloth || cloth.hueMode === 'keep' ? bodyKits[kit].ref : cloth.hue, ...dyed };
  if (stuff === 'linen') plateDye.satAdd = (dyed.satAdd ?? 0) * (cloth?.satMul ?? 1);
  const [flameHue, flameSat] = outfitFlames[outfit] ?? flame;
  const edgeDye = rank === 'epic' ? { ...edges, hue: flameHue, satAdd: flameSat } : edges;
  return {
    rules: [
      rule(ALL, { ...all, valMul }),
      rule(plates, { hueMode: 'abs', ...plateDye }),
      rule(EDGES, { hueMode: 'abs', ...edgeDye }),
      ...(cloth ? [{ ...cloth, valMul: cloth.valMul * valMul }] : []),
    ],
  };
}
