import { Color } from 'three';
import { type Paint, paint } from '../solid/paints';

/** Each a shade further along the `stops`. */
const shades = (name: string, stops: readonly number[], count: number): Paint[] =>
  Array.from({ length: count }, (_, k) => {
    const place = Math.min(stops.length - 1.001, (k * (stops.length - 1)) / (count - 1));
    const [from, to] = [Math.floor(place), Math.floor(place) + 1].map((stop) => new Color(stops[stop]));
    return paint(`${name}_${k}`, from.lerp(to, place % 1).getHex(), 'Petal');
  });

/** What Moonrest builds with: petals that never saw a reason to wither. From foot to tip, outside and inside. */
export const petalOutside = shades('moon_petal', [0x5f50b8, 0xb9a0f0, 0xf0e8fd, 0xffffff], 7);
export const petalInside = shades('rose_petal', [0xd0509c, 0xf6a4d6, 0xfff2fb], 5);
export const [, , lilacPetal] = petalOutside;
export const pearlPetal = petalOutside[6];
export const rosePetal = petalInside[1];

export const nightTile = paint('night_tile', 0x272b70, 'Stone');
export const blueTile = paint('blue_tile', 0x3a4298, 'Stone');
export const paleTile = paint('pale_tile', 0x5560b4, 'Stone');
/** Between tiles, where no moon gets in. */
export const gutter = paint('tile_gutter', 0x0e1030, 'Stone');
export const midnight = paint('midnight_slab', 0x1e2150, 'Stone');
export const indigoSlab = paint('indigo_slab', 0x30357a, 'Stone');
export const moonSilver = paint('moon_silver', 0xd9dfee, 'Metal');
export const tarnish = paint('tarnished_silver', 0x8790b4, 'Metal');
export const sunBrass = paint('sun_brass', 0xd9a548, 'Metal');
export const stalk = paint('night_stalk', 0x35608a, 'Leaves');
export const darkStalk = paint('dark_stalk', 0x254468, 'Leaves');
export const fleece = paint('moonfleece', 0xf8f5fc, 'Cloth');

/** Gives back the night that it grew in. */
export const fleeceLight = paint('fleeceGlow', 0x8f88b0, null);

export const moonlight = paint('moonGlow', 0xa9b6f2, null);
/** The seas of the moon. */
export const moonSea = paint('moonSeaGlow', 0x6f7cc4, null);
export const starlight = paint('starGlow', 0xd6e2ff, null);
/** Candlelight through a petal. */
export const petalLight = paint('petalGlow', 0xa8487c, null);
