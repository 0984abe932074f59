// What several things of the Collapsed Reliquary are made of.

import { flame, wax } from '../interiors/paints';
import { at } from '../solid/faces';
import * as p from '../solid/paints';
import { bothSides, type Profile, type SolidModel } from '../solid/solidModel';

export const oldBone = p.paint('ossuary_bone', 0xc9bc99, 'Plaster');
export const bones = [p.bone, oldBone];
export const marble = p.paint('saint_marble', 0xcfc8b6, 'Stone');
export const marbleShade = p.paint('saint_marble_worn', 0xb3ab98, 'Stone');
const bellBronze = p.paint('reliquary_bronze', 0x9a7440, 'Metal');
const bellLip = p.paint('reliquary_bronze_lip', 0xc79c58, 'Metal');

/** Seen by the hundred: a brow, a jaw and two holes. */
export function smallSkull(model: SolidModel, x: number, y: number, z: number, size: number): void {
  model.within(at(x, y, z, model.stray(0.35), 0, model.stray(0.12)), () => {
    model.lump(at(0, 0.6 * size, 0), [0.5 * size, 0.5 * size, 0.55 * size], model.pick(bones), { rough: 0.04 });
    for (const side of bothSides) {
      const [u, v, front] = [0.2 * side * size, 0.55 * size, 0.56 * size];
      model.face(
        [
          [u - 0.12 * size, v, front],
          [u, v - 0.13 * size, front],
          [u + 0.12 * size, v, front],
          [u, v + 0.13 * size, front],
        ],
        p.gloom,
      );
    }
  });
}

export function candle(model: SolidModel, x: number, y: number, z: number, height: number): void {
  model.turned(
    at(x, y, z),
    [
      [0.075, 0],
      [0.055, 0.05],
      [0.05, height],
      [0, height],
    ],
    wax,
    { sides: 6, rough: 0.06 },
  );
  model.turned(
    at(x, y + height, z),
    [
      [0, 0],
      [0.035, 0.05],
      [0, 0.18],
    ],
    flame,
    { sides: 4, vary: 0 },
  );
}

export function bellAt(model: SolidModel, y: number, size: number): void {
  const scaled = (profile: Profile): Profile => profile.map(([radius, height]) => [radius * size, height * size]);
  model.turned(
    at(0, y, 0),
    scaled([
      [0.62, 0],
      [0.52, 0.12],
      [0.4, 0.42],
      [0.34, 0.78],
      [0.24, 0.94],
      [0, 1],
    ]),
    bellBronze,
    { sides: 14 },
  );
  for (const [radius, height] of [
    [0.58, 0.05],
    [0.415, 0.4],
  ])
    model.turned(
      at(0, y + height * size, 0),
      scaled([
        [radius, 0],
        [radius + 0.035, 0.03],
        [radius - 0.01, 0.07],
      ]),
      bellLip,
      { sides: 14 },
    );
  model.turned(
    at(0, y + 0.02, 0),
    scaled([
      [0.5, 0.1],
      [0.6, 0],
    ]),
    p.gloom,
    { sides: 14 },
  );
  model.pole([0, y + 0.5 * size, 0], [0, y - 0.06 * size, 0], 0.03 * size, p.iron);
  model.lump(at(0, y - 0.06 * size, 0), [0.1 * size, 0.11 * size, 0.1 * size], p.iron, { rough: 0.02 });
}
