import type { BiomeId } from '../zones/zoneDef';
import type { DecorKey } from './decor';

/** Factors on a model's colours, by what its parts are made of. Roofs are white until they get theirs. */
export type Dyes = Partial<Record<'Roof' | 'Plaster' | 'Wood' | 'Stone', number>>;

interface VillageLook extends Dyes {
  /** Over mailboxes and notice boards, which have to be found, where the land's other roofs are as dull as its ground. */
  Shelter?: number;
}

/** Each land builds with what it has. */
// biome-ignore format: a table
const villageLooks: Partial<Record<BiomeId, VillageLook>> = {
  marsh:  { Roof: 0x5b6b58, Shelter: 0x2f7d74 },
  peaks:  { Roof: 0x55657c, Shelter: 0x2f4f8c },
  beach:  { Roof: 0x7c8a8c, Shelter: 0xcf9a34, Plaster: 0xfff4dc, Wood: 0xe0e4e4 }, // bleached by salt
  dusk:   { Roof: 0x7a4f96, Plaster: 0xe8cce0, Stone: 0xd8c8e8 },
  ember:  { Roof: 0x8c2a20, Plaster: 0x5e524c, Wood: 0x585050, Stone: 0x988880 }, // black timber
  frost:  { Roof: 0xf2f8ff, Shelter: 0xa63a2a, Plaster: 0xa07c5c, Stone: 0xd0e0f4 }, // snow on tarred boards
  amber:  { Roof: 0x9c4a22, Plaster: 0xffd88c, Stone: 0xffe8c4 },
  fen:    { Roof: 0x6f9440, Plaster: 0xf4f0c0, Stone: 0xd4e4c4 }, // turf
  night:  { Roof: 0x4a50b0, Plaster: 0xe0e4ff, Stone: 0xd0d4ff },
  haunt:  { Roof: 0x383e3a, Shelter: 0x4b5154, Plaster: 0x98a08c, Wood: 0x8c9488, Stone: 0x9ca89c },
  jungle: { Roof: 0xd8b45e, Plaster: 0xe4c490, Stone: 0xfff0d0 }, // thatch over cane
  garden: { Roof: 0x4f8a5c, Plaster: 0xfff0cc, Stone: 0xfff0d0 },
  gale:   { Roof: 0x35699c },
  desert: { Stone: 0xffdc9c }, // sandstone
};
export const USUAL_ROOF = 0xa5482f;
const OF_LOCAL_STUFF: ReadonlySet<DecorKey> = new Set([
  'house',
  'inn',
  'chapel',
  'bellTower',
  'graveObelisk',
  'hexbHomeA',
  'hexbHomeB',
]);

/** Any roof takes the land's colour, but only the village set its walls, and an obelisk its stone. */
export function dyesFor(key: DecorKey, biome: BiomeId): Dyes {
  const { Shelter, ...look } = villageLooks[biome] ?? {};
  return { ...(OF_LOCAL_STUFF.has(key) && look), Roof: look.Roof ?? USUAL_ROOF };
}

/** None: it is as blue as in the vale. */
export const shelterRoofIn = (biome: BiomeId): number | undefined =>
  villageLooks[biome]?.Shelter ?? villageLooks[biome]?.Roof;
