// How dear a piece of armour is shows in its colours, from as far away as its wearer is seen.
import { type ArmorRank, type ArmorSetId, BODY_SLOTS, bodyKits, type WornArmor } from './bodyParts';
import {
  ANY,
  classBodyTuning,
  type Dye,
  type DyeBand,
  type DyeRule,
  hsvToColor,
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
  /** What burns in the stones of an epic piece. */
  flame: Flame;
  /** Where an epic suit's own colour would shout: by how many degrees it is turned, and what is left of its strength. */
  hushed?: { turn: number; saturation: number; brightness: number };
}

const rankedParts: Record<ArmorSetId, RankedParts> = {
  knight: { stuff: 'metal', flame: [8, 0.94] },
  paladin: {
    stuff: 'metal',
    plates: { ref: 44, band: 60, sat: [-1, -0.5, 0.24, 0.32], val: ANY },
    flame: [204, 0.8],
  },
  barbarian: { stuff: 'hide', flame: [174, 0.86] },
  druid: { stuff: 'hide', flame: [96, 0.86], hushed: { turn: -10, saturation: 0.72, brightness: 0.8 } },
  hunter: { stuff: 'hide', flame: [22, 0.94], hushed: { turn: 40, saturation: 0.84, brightness: 0.77 } },
  rogue: { stuff: 'hide', flame: [300, 0.8] },
  mage: { stuff: 'hide', flame: [186, 0.84] },
  priest: { stuff: 'linen', flame: [30, 0.9] },
  warlock: { stuff: 'hide', flame: [100, 0.9], hushed: { turn: -8, saturation: 0.86, brightness: 0.86 } },
};

/** Whoever dresses in one colour burns in it too. */
const outfitFlames: Readonly<Record<string, Flame>> = {
  royal: [232, 0.5],
  wild: [88, 0.66],
  ashen: [12, 0.8],
  blue: [200, 0.6],
  green: [138, 0.6],
  ochre: [28, 0.8],
  violet: [278, 0.55],
};

/** What names no hue of its own is dyed in that of the cloth. */
interface RankDyes extends Record<Stuff | 'edges', Partial<DyeRule>> {
  /** What no other rule names. */
  all: Partial<DyeRule>;
  /** In the hue that its wearer has chosen. */
  cloth: { satMul: number; valMul: number; valAdd?: number };
}

/** Raw wool, hide and dull iron; plain colour, steel and leather; full colour and gold; and all of that in the sun. */
const rankDyes: Record<ArmorRank, RankDyes> = {
  common: {
    all: { hueMode: 'abs', hue: 32, satMul: 0.1, satAdd: 0.2, valMul: 0.52, valAdd: 0.1 },
    cloth: { satMul: 0.4, valMul: 0.62 },
    metal: { hue: 28, satMul: 0.1, satAdd: 0.1, valMul: 0.5 },
    hide: { hue: 26, satMul: 0.3, satAdd: 0.2, valMul: 0.6 },
    linen: { hue: 36, satMul: 0.2, satAdd: 0.2, valMul: 0.6 },
    edges: { hue: 28, satMul: 0.2, satAdd: 0.24, valMul: 0.36, valAdd: 0.12 },
  },
  uncommon: {
    all: { valMul: 0.76 },
    cloth: { satMul: 0.9, valMul: 0.76, valAdd: 0.04 },
    metal: { hue: 212, satMul: 0.1, satAdd: 0.05, valMul: 0.7 },
    hide: { hue: 24, satMul: 0.3, satAdd: 0.36, valMul: 0.66 },
    linen: { hue: 40, satMul: 0.2, satAdd: 0.04, valMul: 0.8 },
    edges: { hue: 24, satMul: 0.2, satAdd: 0.4, valMul: 0.3, valAdd: 0.12 },
  },
  rare: {
    all: { satMul: 1.1, valMul: 0.84 },
    cloth: { satMul: 1.15, valMul: 0.9 },
    metal: { hue: 214, satMul: 0.3, satAdd: 0.08, valMul: 0.86 },
    hide: { hue: 18, satMul: 0.3, satAdd: 0.45, valMul: 0.72 },
    linen: { hue: 44, satMul: 0.2, satAdd: 0.04, valMul: 0.92 },
    edges: { hue: 42, satMul: 0.2, satAdd: 0.62, valMul: 0.6, valAdd: 0.37 },
  },
  // One colour from head to foot, and gold.
  epic: {
    all: { hueMode: 'abs', satMul: 1.3, valMul: 1.2, valAdd: 0.04 },
    cloth: { satMul: 1.4, valMul: 0.92, valAdd: 0.18 },
    metal: { hue: 40, satMul: 0.1, satAdd: 0.62, valMul: 0.9, valAdd: 0.28 },
    hide: { satMul: 0.2, satAdd: 0.55, valMul: 0.5, valAdd: 0.03 },
    linen: { hue: 46, satMul: 0.1, satAdd: 0.04, valMul: 0.9, valAdd: 0.16 },
    edges: { hue: 43, satMul: 0.2, satAdd: 0.58, valMul: 0.8, valAdd: 0.3 },
  },
};

/** Opens so slowly that about half of the raw wool shows through, whatever the shade. */
const FADED = [-1.5, 2.5] as const;

export function rankedDye(materialName: string, outfit: string, rank?: ArmorRank): Dye | null {
  const chosen = outfitRecolorRules(materialName, outfit);
  const kit = kitOfMaterial(materialName);
  if (!kit || !rank) return chosen;
  const { steel, leather, cloth } = classBodyTuning(kit);
  const { stuff, plates = stuff === 'hide' ? leather : steel } = rankedParts[kit];
  const dyes = rankDyes[rank];
  const own = chosen?.rules.at(-1) ?? rule(cloth, {});
  const hushed = rank === 'epic' && !chosen ? rankedParts[kit].hushed : undefined;
  const { turn, saturation, brightness } = hushed ?? { turn: 0, saturation: 1, brightness: 1 };
  const hue = (own.hueMode === 'keep' ? bodyKits[kit].ref : own.hue) + turn;
  const edgeDye = rule(EDGES, { hueMode: 'abs', ...dyes.edges });
  // Where others have leather, whoever wears linen has more of his cloth.
  if (rank === 'uncommon' && stuff === 'linen') Object.assign(edgeDye, { hue, satAdd: 0.5 * Math.min(1, own.satMul) });
  const clothDye: DyeRule = {
    ...own,
    ...(hushed && { hueMode: 'rel', hue }),
    val: [...(rank === 'common' ? FADED : OPEN_LOW), ...OPEN_HIGH],
    satMul: own.satMul * dyes.cloth.satMul * saturation,
    valMul: own.valMul * dyes.cloth.valMul * brightness,
    valAdd: (dyes.cloth.valAdd ?? 0) * brightness,
  };
  const platesDye = rule(plates, { hueMode: 'abs', hue, ...dyes[stuff] });
  return { rules: [rule(ALL, { hue, ...dyes.all }), platesDye, edgeDye, clothDye] };
}

/** One fire burns in all that he wears. */
export function emberColor(worn: WornArmor, outfit: string): number {
  const slot = BODY_SLOTS.find((one) => worn.ranks?.[one] === 'epic');
  const [hue, saturation] = outfitFlames[outfit] ?? rankedParts[(slot && (worn[slot] as ArmorSetId)) || 'knight'].flame;
  return hsvToColor(hue, saturation, 1);
}
