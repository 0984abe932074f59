// The banners under which the ball game is played.

export const CREST_EMBLEMS = ['wheat', 'heron', 'peak', 'swords', 'bell', 'fist', 'crescent', 'pick'] as const;
export type CrestEmblem = (typeof CREST_EMBLEMS)[number];

export interface Crest {
  readonly id: string;
  readonly primary: number;
  readonly secondary: number;
  readonly emblem: CrestEmblem;
}

// biome-ignore format: a table
export const valeCupCrests = [
  { id: 'vale',      primary: 0x3f7d34, secondary: 0xd9b23a, emblem: 'wheat' },
  { id: 'mirefen',   primary: 0x33707a, secondary: 0x9aa6a4, emblem: 'heron' },
  { id: 'thornpeak', primary: 0x5d84c4, secondary: 0xe9f0f8, emblem: 'peak' },
  { id: 'coliseum',  primary: 0xa32c2c, secondary: 0x27221f, emblem: 'swords' },
  { id: 'choir',     primary: 0x9fc4d8, secondary: 0xcfd8e2, emblem: 'bell' },
  { id: 'ogre',      primary: 0xc06a2a, secondary: 0x5c4530, emblem: 'fist' },
  { id: 'moon',      primary: 0x6d5a9c, secondary: 0xc9c2dd, emblem: 'crescent' },
  { id: 'copperdig', primary: 0xa66a3a, secondary: 0x66422a, emblem: 'pick' },
] as const satisfies Crest[];

export type NationId = (typeof valeCupCrests)[number]['id'];

export const valeCupCrestIds: readonly NationId[] = valeCupCrests.map(({ id }) => id);

export const valeCupCrestById = (id: string): Crest | null => valeCupCrests.find((crest) => crest.id === id) ?? null;

export const isNation = (id: string): id is NationId => valeCupCrestById(id) !== null;
