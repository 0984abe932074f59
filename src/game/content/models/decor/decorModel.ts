// One thing that stands about outside the authored towns: its model, and the body one bumps into, side by side.

/** In the model's own frame, at scale 1. With a `top` it can be climbed; without, it is a wall. */
export type DecorBody = { x?: number; z?: number; top?: number } & ({ r: number } | { hw: number; hd: number });

export interface DecorModel {
  url: string;
  size: readonly [width: number, height: number, depth: number];
  bodies: readonly DecorBody[];
  /** It lies on the ground: no shadow, no sinking in. */
  flat?: boolean;
  /** It bends with the ground under it: for what is long or low, such as a wall, rails or a fallen tree. */
  draped?: boolean;
  /** People have laid it to walk on: nothing grows through it. */
  floor?: boolean;
  /** It keeps its shape on any slope: for what was built level. All else that stands uneven bends a little. */
  rigid?: boolean;
  /** It hangs this many yards above the ground, and hides a player only from whoever looks down through it. */
  aloft?: number;
  /** It swims, this many yards deep; where there is no water, it lies on the ground. */
  draught?: number;
  /** It stands at the height of its door, on a base of this colour where the ground falls away. */
  footing?: number;
  /** The footing's shapes, where it is neither the body's own nor the legs that the model names. */
  piles?: readonly DecorBody[];
  /** A flame burns at this height. On snow the light of a small one would do for a bonfire, unless it is a lantern's. */
  fire?: { y: number; size: number; look?: 'lantern' };
  /** Where a light hangs that falls on the ground at night; a lantern's unless it says otherwise. */
  lamp?: {
    x: number;
    y: number;
    z?: number;
    look?: 'crystal' | 'windows' | 'forge' | 'gateLantern' | 'mirelight' | 'moonlight' | 'ritual' | 'chandelier';
  };
  /** Another model turns slowly round an axle that points along z. */
  spinner?: { key: string; y: number; z: number };
}

/** How a model names its legs: nodes that stand where each meets the ground, and are as wide as it is. */
export const LEG = 'Leg_';

export function model(name: string, size: DecorModel['size'], ...bodies: DecorBody[]): DecorModel {
  return { url: `/models/props/decor/${name}.glb`, size, bodies };
}

export const floor = (name: string, size: DecorModel['size']): DecorModel => ({
  ...model(name, size),
  draped: true,
  floor: true,
});

/** What fills a plot, which is its body. The footing stands back from its edges by `inset` yards. */
export function building(name: string, size: DecorModel['size'], footing: number, inset = 0.04): DecorModel {
  const [width, , depth] = size;
  return {
    ...model(name, size),
    footing,
    piles: [{ hw: width / 2 - inset, hd: depth / 2 - inset }],
    lamp: { x: 0, y: 2.6, z: depth / 2 + 1.5, look: 'windows' },
  };
}
