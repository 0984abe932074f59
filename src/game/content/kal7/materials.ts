// What is gathered, won and spent on growing. The keys are saved; their order is the one that bags show them in.
const RANKED_FAMILIES = [
  'noirsoulHerb',
  'unihorn',
  'flowerOil',
  'centuryFruit',
  'greaterYangPill',
  'greaterYinPill',
  'lesserYangPill',
  'lesserYinPill',
] as const;
const RANKS = ['Rare', 'Epic', 'Legendary'] as const;

export type Kal7MaterialFamily = (typeof RANKED_FAMILIES)[number];
export type Kal7MaterialRank = Lowercase<(typeof RANKS)[number]>;
type RankedKey = `${Kal7MaterialFamily}${(typeof RANKS)[number]}`;

const PLAIN_KEYS = [
  'metalCommon',
  'metalUncommon',
  'metalRare',
  'metalEpic',
  'metalLegendary',
  'metalMythic',
  'sunStone',
  'moonStone',
  'solarScroll',
  'lunarSeal',
  'dawnTear',
  'solarWard',
  'knowledgeFragment',
  'knowledgeTomeCommon',
  'knowledgeTomeRare',
  'knowledgeTomeEpic',
  'knowledgeTomeLegendary',
  'herbLeaf',
  'reishi',
  'herbRoot',
  'unihornSlice',
  'flowerOil',
  'centuryFruit',
  'etherealShard',
  'lunarShard',
  'solarShard',
  'boundlessShard',
  'greaterYangPill',
  'greaterYinPill',
  'lesserYangPill',
  'lesserYinPill',
] as const;

export type Kal7MaterialKey = (typeof PLAIN_KEYS)[number] | RankedKey;
export type Kal7Materials = Partial<Record<Kal7MaterialKey, number>>;

export const kal7MaterialKeys: readonly Kal7MaterialKey[] = [
  ...PLAIN_KEYS,
  ...RANKED_FAMILIES.flatMap((family) => RANKS.map((rank): RankedKey => `${family}${rank}`)),
];

const known: ReadonlySet<string> = new Set(kal7MaterialKeys);

export function isKal7MaterialKey(key: string): key is Kal7MaterialKey {
  return known.has(key);
}

export function kal7RankedMaterial(family: Kal7MaterialFamily, rank: Kal7MaterialRank): Kal7MaterialKey {
  return `${family}${rank[0].toUpperCase()}${rank.slice(1)}` as RankedKey;
}

export function kal7MaterialLabelKey(key: Kal7MaterialKey): `hudChrome.kal7.materials.${Kal7MaterialKey}` {
  return `hudChrome.kal7.materials.${key}`;
}

/** Materials and tickets never count further than this. */
export const KAL7_COUNT_CAP = 1_000_000;
