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
  OPEN_LOW,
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
  /** How light his linen is at its darkest, lighter than any cloth. It stays so on black, or he would have no outline. */
  shining?: number;
}

const rankedParts: Record<ArmorSetId, RankedParts> = {
  knight: { stuff: 'metal', flame: [12, 0.9] },
  paladin: {
    stuff: 'metal',
    plates: { ref: 44, band: 60, sat: [-1, -0.5, 0.24, 0.32], val: ANY },
    flame: [44, 0.62],
    shining: 0.79,
  },
  barbarian: { stuff: 'hide', flame: [174, 0.66] },
  druid: { stuff: 'hide', flame: [112, 0.62] },
  hunter: { stuff: 'hide', flame: [72, 0.66] },
  rogue: { stuff: 'hide', flame: [256, 0.42], pale: 1.5 },
  mage: { stuff: 'hide', flame: [205, 0.7] },
  priest: { stuff: 'linen', flame: [54, 0.5] },
  warlock: { stuff: 'hide', flame: [292, 0.6], pale: 1.5 },
};

/** Whoever dresses in one colour burns in it too, but never in the gold of a rare piece. */
const outfitFlames: Readonly<Record<string, Flame>> = {
  royal: [232, 0.5],
  wild: [88, 0.66],
  ashen: [12, 0.9],
  blue: [212, 0.66],
  green: [138, 0.6],
  ochre: [28, 0.85],
  violet: [278, 0.55],
};

interface RankDyes extends Record<Stuff | 'edges', Partial<DyeRule>> {
  /** What no other rule names. */
  all: Partial<DyeRule>;
  /** In the hue that its wearer has chosen. */
  cloth: { satMul: number; valMul: number };
}

/** Raw wool, hide and dull iron; full colour, plain steel and leather; deep colour and gold; black and one ember. */
const rankDyes: Record<ArmorRank, RankDyes> = {
  common: {
    all: { hueMode: 'abs', hue: 32, satMul: 0.1, satAdd: 0.2, valMul: 0.52, valAdd: 0.1 },
    cloth: { satMul: 0.4, valMul: 0.62 },
    metal: { hue: 28, satMul: 0.1, satAdd: 0.1, valMul: 0.55 },
    hide: { hue: 26, satMul: 0.3, satAdd: 0.2, valMul: 0.7 },
    linen: { hue: 36, satMul: 0.2, satAdd: 0.2, valMul: 0.64 },
    edges: { hue: 28, satMul: 0.2, satAdd: 0.24, valMul: 0.36, valAdd: 0.12 },
  },
  uncommon: {
    all: { valMul: 0.82 },
    cloth: { satMul: 1.05, valMul: 0.84 },
    metal: { hue: 212, satMul: 0.1, satAdd: 0.05, valMul: 0.8 },
    hide: { hue: 24, satMul: 0.3, satAdd: 0.36, valMul: 0.75 },
    linen: { hue: 40, satMul: 0.2, satAdd: 0.04, valMul: 0.9 },
    edges: { hue: 24, satMul: 0.2, satAdd: 0.4, valMul: 0.3, valAdd: 0.12 },
  },
  rare: {
    all: { satMul: 1.4, valMul: 0.56 },
    cloth: { satMul: 1.4, valMul: 0.56 },
    metal: { hue: 214, satMul: 0.3, satAdd: 0.52, valMul: 0.54, valAdd: 0.06 },
    hide: { hue: 18, satMul: 0.3, satAdd: 0.45, valMul: 0.5 },
    linen: { hue: 44, satMul: 0.2, satAdd: 0.06, valMul: 0.96 },
    edges: { hue: 43, satMul: 0.2, satAdd: 0.66, valMul: 0.2, valAdd: 0.78 },
  },
  epic: {
    all: { satMul: 0.85, valMul: 0.25 },
    cloth: { satMul: 0.85, valMul: 0.27 },
    metal: { hue: 250, satMul: 0.1, satAdd: 0.1, valMul: 0.2 },
    hide: { hue: 20, satMul: 0.1, satAdd: 0.25, valMul: 0.26 },
    linen: { hue: 220, satMul: 0.3, satAdd: 0.3, valMul: 0.16 },
    edges: { satMul: 0, valMul: 0.2, valAdd: 0.82 },
  },
};

/** Opens so slowly that about half of the raw wool shows through, whatever the shade. */
const FADED = [-1.5, 2.5] as const;

export function rankedDye(materialName: string, outfit: string, rank?: ArmorRank): Dye | null {
  const chosen = outfitRecolorRules(materialName, outfit);
  const kit = kitOfMaterial(materialName);
  if (!kit || !rank) return chosen;
  const { steel, leather, cloth } = classBodyTuning(kit);
  const { stuff, plates = stuff === 'hide' ? leather : steel, flame, pale = 1, shining } = rankedParts[kit];
  const dyes = rankDyes[rank];
  const own = chosen?.rules.at(-1) ?? rule(cloth, {});
  const aboveCloth = shining ? ([shining, shining + 0.02] as const) : OPEN_HIGH;
  const { ref } = bodyKits[kit];

  let platesDye = rule(plates, { hueMode: 'abs', ...dyes[stuff] });
  const edgeDye = rule(EDGES, { hueMode: 'abs', ...dyes.edges });
  let paling = pale ** (1 - dyes.cloth.valMul);
  if (rank === 'epic') {
    const [hue, satAdd] = outfitFlames[outfit] ?? flame;
    Object.assign(edgeDye, { hue, satAdd });
    paling = 1;
    // Steel turns black with all the rest, and leaves its rule to the linen.
    const linen: DyeBand = { ref, band: 50, sat: ANY, val: [...aboveCloth, ...OPEN_HIGH] };
    if (shining) platesDye = rule(linen, { hueMode: 'abs', hue, satMul: 0, satAdd: satAdd / 6, valMul: 0.85 });
  } else if (rank === 'uncommon' && stuff === 'linen') {
    // Where others have leather, whoever wears linen has more of his cloth.
    Object.assign(edgeDye, { hue: own.hueMode === 'keep' ? ref : own.hue, satAdd: 0.5 * Math.min(1, own.satMul) });
  }
  const clothDye: DyeRule = {
    ...own,
    val: [...(rank === 'common' ? FADED : OPEN_LOW), ...aboveCloth],
    satMul: own.satMul * dyes.cloth.satMul,
    valMul: own.valMul * dyes.cloth.valMul * paling,
  };
  return { rules: [rule(ALL, dyes.all), platesDye, edgeDye, clothDye] };
}
