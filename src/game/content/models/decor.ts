// Everything that stands about outside the authored towns: its model, and the body one bumps into, side by side.

/** In the model's own frame, at scale 1. With a `top` it can be climbed; without, it is a wall. */
export type DecorBody = { x?: number; z?: number; top?: number } & ({ r: number } | { hw: number; hd: number });

export interface DecorModel {
  url: string;
  size: readonly [width: number, height: number, depth: number];
  bodies: readonly DecorBody[];
  /** Small things vanish in the distance; the others are seen from afar. */
  small?: boolean;
}

function model(name: string, size: DecorModel['size'], ...bodies: DecorBody[]): DecorModel {
  return { url: `/models/props/decor/${name}.glb`, size, bodies, small: Math.max(...size) < 1.6 };
}

export const decorModels = {
  tent: model('tent', [3.4, 2.3, 3.4], { hw: 1.5, hd: 1.5 }),
  crate: model('crate', [0.9, 0.9, 0.9], { hw: 0.45, hd: 0.45, top: 0.9 }),
  crateBarrel: model('crateBarrel', [0.9, 1, 0.9], { r: 0.45, top: 1 }),
  campfire: model('campfire', [1.2, 0.35, 1.2], { r: 0.55, top: 0.3 }),
  dock: model('dock', [3, 1.6, 9], { hw: 1.5, hd: 4.5, top: 1 }),
  dockHut: model('dockHut', [3.4, 3, 3], { hw: 1.55, hd: 1.35 }),
  mudHut: model('mudHut', [3.6, 2.8, 3.6], { r: 1.7 }),
  ruinColumn: model('ruinColumn', [1.1, 3.8, 1.1], { r: 0.5 }),
  ruinColumnBroken: model('ruinColumnBroken', [1.1, 1.9, 1.1], { r: 0.5, top: 1.8 }),
  headstone: model('headstone', [0.7, 0.9, 0.2], { hw: 0.35, hd: 0.1, top: 0.9 }),
  mineMouth: model('mineMouth', [4.5, 3.6, 3], { hw: 2.1, hd: 1.3 }),
  delveMarker: model('delveMarker', [1, 2.2, 0.6], { hw: 0.45, hd: 0.28 }),
  reeds: { ...model('reeds', [0.8, 0.7, 0.8]), url: '/models/nature/reeds.glb' },
} satisfies Record<string, DecorModel>;

export type DecorKey = keyof typeof decorModels;

export function isDecorKey(key: string): key is DecorKey {
  return Object.hasOwn(decorModels, key);
}
