// Those who were laid in the royal crypt, and what they have kept.

import type { ArtRow } from '../../pipeline/artRow';
import { at } from '../solid/faces';
import { packRow } from '../solid/modelRow';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { crownGold, rage, soul } from './royalPaints';

const marble = p.paint('king_marble', 0xa39eaa, 'Stone');
const marbleEdge = p.paint('king_marble_edge', 0xc4bfca, 'Stone');
/** How far what bears it reaches down. */
const CORBEL = 0.9;

/**
 * Stands on a corbel, its back to a wall whose stones reach to z = 1. 6.8 high to the neck, where it ends.
 */
function headlessKing(model: SolidModel): void {
  const back = 1.5;
  model.box(at(0, 0, back), [1.5, CORBEL, 0.9], marble, { taper: 1.35, closed: true, bevel: 0.05 });
  model.box(at(0, CORBEL, back), [2.5, 0.34, 1.6], marbleEdge, { closed: true, bevel: 0.05 });
  model.within(at(0, CORBEL + 0.34, back), () => {
    for (const side of bothSides) {
      const x = 0.46 * side;
      model.box(at(x * 1.08, 0, 0.28, 0.16 * side), [0.46, 0.34, 0.95], marbleEdge, { taper: 0.86, bevel: 0.06 });
      model.turned(
        at(x, 0.2, 0.02),
        [
          [0.3, 0],
          [0.36, 0.6],
          [0.27, 1.12],
          [0.4, 1.34],
          [0.34, 1.6],
          [0.44, 2.6],
        ],
        marble,
        { sides: 8 },
      );
      model.lump(at(x, 1.52, 0.3), [0.26, 0.3, 0.2], marbleEdge, { rough: 0.04 });
    }
    // Plates over the hips, a narrow waist, a broad chest; and at the neck it ends.
    model.turned(
      at(0, 2, 0),
      [
        [1, 0],
        [0.94, 0.1],
        [0.66, 1.12],
        [0.62, 1.3],
      ],
      marbleEdge,
      { sides: 10, vary: 0.16 },
    );
    model.turned(
      at(0, 3.2, 0),
      [
        [0.72, 0],
        [0.74, 0.18],
        [0.66, 0.22],
      ],
      crownGold,
      { sides: 10 },
    );
    model.turned(
      at(0, 3.3, 0),
      [
        [0.62, 0],
        [0.86, 0.75],
        [0.96, 1.25],
        [0.78, 1.66],
        [0.42, 1.86],
        [0.36, 2.12],
        [0, 2.06],
      ],
      marble,
      { sides: 10, rough: 0.01, vary: 0.1 },
    );
    // A mantle behind him, from the shoulders to the ground.
    for (const [k, x] of spread(-1.16, 1.16, 7).entries())
      model.beam(
        [1.12 * x, 0, -0.52 + 0.12 * (k % 2)],
        [0.74 * x, 4.85, -0.42],
        0.44,
        k % 2 ? marbleEdge : marble,
        0.26,
      );
    for (const side of bothSides) {
      model.lump(at(side * 1.1, 4.66, 0), [0.56, 0.46, 0.56], marbleEdge, { rough: 0.05 });
      model.lump(at(side * 1.24, 4.36, 0.06), [0.44, 0.34, 0.46], marble, { rough: 0.05 });
      model.pole([side * 1.24, 4.4, 0.08], [side * 1.16, 3.36, 0.4], 0.27, marble, { taper: 0.86, sides: 7 });
      model.pole([side * 1.16, 3.42, 0.38], [side * 0.16, 3.44, 1.02], 0.25, marbleEdge, { taper: 0.8, sides: 7 });
      model.lump(at(side * 1.16, 3.4, 0.38), [0.28, 0.26, 0.28], marbleEdge, { rough: 0.05 });
    }
    // Both hands on the pommel of a sword that is as long as a man.
    model.box(at(0, 0.1, 1.04), [0.34, 2.9, 0.1], p.steel, { taper: 1.2, bevel: 0.02 });
    model.box(at(0, 2.92, 1.04), [1.15, 0.16, 0.2], crownGold, { bevel: 0.03 });
    model.box(at(0, 3.05, 1.04), [0.16, 0.62, 0.16], p.iron);
    model.lump(at(0, 3.5, 1.04), [0.34, 0.2, 0.24], marbleEdge, { rough: 0.05 });
    model.turned(
      at(0, 5.36, 0),
      [
        [0.3, 0],
        [0.34, 0.08],
        [0, 0.1],
      ],
      p.gloom,
      { sides: 8 },
    );
  });
}

/** 2 wide, with what is left of its king in it. */
function lostCrown(model: SolidModel): void {
  const band: [number, number][] = [
    [0.94, 0],
    [1, 0.04],
    [1, 0.12],
    [0.97, 0.16],
    [0.98, 0.44],
    [1.02, 0.48],
    [1.02, 0.58],
    [0.92, 0.6],
    [0.88, 0.5],
    [0.88, 0.06],
    [0.94, 0],
  ];
  model.turned(at(0, 0, 0), band, crownGold, { sides: 20 });
  for (const [k, turn] of around(10).entries()) {
    const [x, z] = [0.96 * Math.sin(turn), 0.96 * Math.cos(turn)];
    model.box(at(x, 0.56, z, turn, 0.1), [0.4, k % 2 ? 0.5 : 0.95, 0.1], crownGold, { taper: 0.12, bevel: 0.01 });
    if (k % 2 === 0)
      model.lump(at(1.03 * Math.sin(turn), 0.3, 1.03 * Math.cos(turn)), [0.09, 0.11, 0.07], rage, { rough: 0 });
  }
  model.lump(at(0, 0.2, 0), [0.2, 0.34, 0.2], soul, { rough: 0.1 });
}

export const rows: ArtRow[] = [
  packRow('/models/dungeon/nythraxis_crypt.glb', 3, {
    headless_king: { build: headlessKing, sunk: CORBEL },
    lost_crown: { build: lostCrown },
  }),
];
