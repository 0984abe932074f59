/** The paint of a place's ground. */
export interface GroundLook {
  /** sRGB. It is mottled between the two. */
  colours: readonly [number, number];
  /** Shares of grass, dirt, rock and sand: whose strokes it shows, and what a foot hears. Tufts need the first. */
  splat: readonly [number, number, number, number];
  /** 0 to 1 each. Fallen leaves and chips of stone have shades of the ground's own colour. */
  mud?: number;
  /**
   * Set by snow and blueSnow only; packedSnow and glacier do without, though they belong to the
   * same lands. Like the other optional shares it is undefined when left out, not 0, so sums need
   * a fallback: undefined times a number is NaN.
   */
  snow?: number;
  /**
   * Separate from the splat: redLeaves has leaves at 1 and still a grass share of 0.25. The kinds
   * that set this have dirt as their largest share.
   */
  leaves?: number;
  /**
   * Runs from 0.05 on trodden earth to 1 on shingle. The kinds that set it are at least 0.8 dirt
   * in their splat; those that are all rock, such as slate and chalk, leave it out.
   */
  chips?: number;
  /**
   * Says nothing about what grows there: mossyPaving has it at 1 with a grass share of 0.72, while
   * oldPaving has it at 1 with no grass at all.
   */
  flagstones?: number;
}

// biome-ignore format: a table
const table = {
  lush:       { colours: [0x3f6a30, 0x628a38], splat: [1, 0, 0, 0] },
  deadGrass:  { colours: [0x77714a, 0xa39a68], splat: [0.85, 0.15, 0, 0] },
  moss:       { colours: [0x35492c, 0x55683a], splat: [0.62, 0.38, 0, 0] },
  leafLitter: { colours: [0x4b4130, 0x6e5838], splat: [0.1, 0.9, 0, 0], leaves: 1 },
  needles:    { colours: [0x4f4a2c, 0x74603a], splat: [0.3, 0.7, 0, 0], leaves: 0.5 },
  trodden:    { colours: [0x6d5638, 0x93774e], splat: [0.08, 0.92, 0, 0], chips: 0.05 },
  bareEarth:  { colours: [0x74553c, 0x9a7856], splat: [0, 1, 0, 0], chips: 0.07 },
  gravel:     { colours: [0x68625a, 0x90887a], splat: [0, 1, 0, 0], chips: 0.9 },
  bareRock:   { colours: [0x6c6a66, 0x8f8a80], splat: [0, 0, 1, 0] },
  flagstones: { colours: [0x4a4a34, 0x625c42], splat: [0.1, 0.9, 0, 0], flagstones: 1 },
  mossyPaving: { colours: [0x37532a, 0x55703a], splat: [0.72, 0.28, 0, 0], flagstones: 1 },
  sand:       { colours: [0xb5a172, 0xd2bf90], splat: [0, 0, 0, 1] },
  mud:        { colours: [0x453a28, 0x5f5038], splat: [0.05, 0.95, 0, 0], mud: 1 },
  blackMud:   { colours: [0x1d1c18, 0x33302a], splat: [0, 1, 0, 0], mud: 1 },
  scorched:   { colours: [0x1f1c1b, 0x463d38], splat: [0, 1, 0, 0], chips: 0.35 },
  sedge:      { colours: [0x46523c, 0x6c7350], splat: [0.9, 0.1, 0, 0], mud: 1 },
  peat:       { colours: [0x3c372c, 0x59523e], splat: [0.2, 0.8, 0, 0], mud: 1 },
  wetRock:    { colours: [0x3f4843, 0x5c655a], splat: [0, 0, 1, 0] },
  heath:      { colours: [0x4c5c54, 0x7c8068], splat: [0.85, 0.15, 0, 0] },
  scree:      { colours: [0x555c60, 0x798084], splat: [0, 1, 0, 0], chips: 0.8 },
  slate:      { colours: [0x535e66, 0x7a858c], splat: [0, 0, 1, 0] },
  oldPaving:  { colours: [0x434a56, 0x5c6470], splat: [0, 1, 0, 0], flagstones: 1 },
  ash:        { colours: [0x333230, 0x55524b], splat: [0, 1, 0, 0], chips: 0.25 },
  snow:       { colours: [0xbccadc, 0xe2eaf4], splat: [0.5, 0.5, 0, 0], snow: 1 },

  duneGrass:    { colours: [0x8c9068, 0xb4ac7c], splat: [0.8, 0, 0, 0.2] },
  paleSand:     { colours: [0xb4a078, 0xccbc94], splat: [0.05, 0, 0, 0.95] },
  whiteSand:    { colours: [0xccc0a0, 0xe0d8bc], splat: [0, 0, 0, 1] },
  shellPath:    { colours: [0x8c7c64, 0xa4987e], splat: [0, 1, 0, 0], chips: 0.2 },
  shingle:      { colours: [0x8c887c, 0xb0a894], splat: [0, 1, 0, 0], chips: 1 },
  chalk:        { colours: [0xa8a494, 0xd0ccbc], splat: [0, 0, 1, 0] },
  downland:     { colours: [0x6c8858, 0x98a470], splat: [1, 0, 0, 0] },
  heather:      { colours: [0x6c6068, 0x84747c], splat: [0.9, 0.1, 0, 0] },
  tealMoss:     { colours: [0x3c8474, 0x5ca890], splat: [0.95, 0.05, 0, 0] },
  violetMoss:   { colours: [0x585090, 0x7868a8], splat: [0.9, 0.1, 0, 0] },
  amethystRock: { colours: [0x544c70, 0x786c94], splat: [0, 0, 1, 0] },
  lilacSand:    { colours: [0x9088b0, 0xb4a8cc], splat: [0, 0, 0, 1] },
  roseGravel:   { colours: [0x907888, 0xb098a4], splat: [0, 1, 0, 0], chips: 0.3 },
  indigoGrass:  { colours: [0x485478, 0x647094], splat: [0.95, 0.05, 0, 0] },
  moonPath:     { colours: [0x5d5d7a, 0x777694], splat: [0, 1, 0, 0], chips: 0.25 },
  dune:         { colours: [0xb49464, 0xd0b480], splat: [0, 0, 0, 1] },
  redDust:      { colours: [0x8c5c40, 0xa8744c], splat: [0, 0.8, 0, 0.2], chips: 0.1 },
  basalt:       { colours: [0x343438, 0x505058], splat: [0, 0, 1, 0] },
  cinders:      { colours: [0x3c3838, 0x585050], splat: [0, 1, 0, 0], chips: 0.6 },
  glowingCrust: { colours: [0x8c240c, 0xc84410], splat: [0, 0, 1, 0] },
  blueSnow:     { colours: [0x9cb8dc, 0xc0d6ec], splat: [0.5, 0.5, 0, 0], snow: 1 },
  packedSnow:   { colours: [0x848a98, 0xa6acba], splat: [0, 1, 0, 0] },
  glacier:      { colours: [0x5c98c8, 0x9cd0ec], splat: [0, 0, 1, 0] },
  goldGrass:    { colours: [0xa88430, 0xd0a840], splat: [0.95, 0.05, 0, 0] },
  redLeaves:    { colours: [0x8c3c1c, 0xb86424], splat: [0.25, 0.75, 0, 0], leaves: 1 },
  fenGrass:     { colours: [0x5c8c3c, 0x88ac4c], splat: [1, 0, 0, 0] },
  duckweed:     { colours: [0x4c7838, 0x78a040], splat: [0.7, 0.3, 0, 0], mud: 1 },
  greyMoss:     { colours: [0x445248, 0x687464], splat: [0.8, 0.2, 0, 0] },
  rottenLeaves: { colours: [0x343630, 0x505044], splat: [0.15, 0.85, 0, 0], leaves: 0.9 },
  boneDust:     { colours: [0x66634f, 0x7e7a68], splat: [0, 1, 0, 0], chips: 0.15 },
  jungleGrass:  { colours: [0x2c6430, 0x4c843c], splat: [1, 0, 0, 0] },
  lawn:         { colours: [0x487c3c, 0x4e8440], splat: [1, 0, 0, 0] },
  mownStripe:   { colours: [0x70a054, 0x78a858], splat: [1, 0, 0, 0] },
  creamGravel:  { colours: [0xa4947a, 0xc2b292], splat: [0, 1, 0, 0], chips: 0.3 },
} satisfies Record<string, GroundLook>;

/**
 * Follows from the rows, so a new row is a new kind with nothing else to add here. This works
 * because the table is only checked with `satisfies`: annotated as a Record<string, GroundLook>,
 * it would keep no names, and a misspelt kind would pass as any other string.
 */
export type GroundKind = keyof typeof table;
/**
 * The same object as the table, not a copy, under a wider type. In the table's own type a row has
 * just the fields written in it, so `mud` could not be read from any kind at hand; as a GroundLook
 * it can, and is undefined for lush. The four splat shares of each row add up to 1, such as 0.8 +
 * 0.2 for duneGrass. No type checks that, so a new row has to keep to it by hand.
 */
export const groundKinds: Record<GroundKind, GroundLook> = table;
