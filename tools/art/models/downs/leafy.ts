// The bushes of the coast and of the walks: many small leaves on a few cards.

import { Matrix4 } from 'three';
import type { LeafyBuilder } from '../foliage/leafage';
import { GOLDEN_ANGLE } from '../foliage/plantMesh';
import { bough } from '../solid/boughs';
import { at } from '../solid/faces';
import { spine } from '../solid/lathe';
import * as p from '../solid/paints';
import { spread } from '../solid/solidModel';

export const gorse: LeafyBuilder = (leafage) => {
  // `spine` only groups the numbers by threes here: the middle one is a radius and not a height.
  // The first puff has radius 0.58 and its centre at 0.29, so it reaches below the ground.
  const puffs = spine(0, 0.58, 0, 0.56, 0.45, 0.2, -0.26, 0.4, 0.48).map(([x, radius, z]) => ({
    x,
    y: 0.5 * radius,
    z,
    radius,
  }));
  const coat = { flat: 0.66, card: 1.6, core: 0.8, lowest: -0.2 };
  leafage.bush(puffs, { ...coat, cards: 8 }, [0x3f6a34, 0x86a83c]);
  // The flowers are a second, slightly larger and higher bush over the green one, without a core
  // that would hide it. Their own values must follow `...coat` to win over it.
  const bloom = puffs.map((puff) => ({ ...puff, y: puff.y + 0.06, radius: 1.08 * puff.radius }));
  leafage.bush(bloom, { ...coat, cards: 9, core: 0, lowest: 0.1 }, [0xffc81e, 0xffe85a]);
};

/** Long grass, combed flat toward +x. */
export const combedGrass: LeafyBuilder = (leafage) => {
  // Moves x by 0.7 for each unit of height, so a blade 1.2 tall leans 0.84. The tuft's own spin is
  // applied before the shear; the other way round, each tuft would lean in a different direction.
  const combed = new Matrix4().makeShear(0, 0, 0.7, 0, 0, 0);
  for (const [k, [x, height, z]] of spine(-0.75, 1.2, -0.6, -0.2, 1, 0.25, -0.6, 0.9, 0.7).entries())
    leafage.tuft(
      at(x, 0, z)
        .multiply(combed)
        .multiply(at(0, 0, 0, k)),
      height,
      [0xa4b070, 0xd2d8a0],
    );
};

/** Everything of it streams toward +x. */
export const windThorn: LeafyBuilder = (leafage, model) => {
  bough(model, spine(-1.4, 0, 0, -1.1, 1.2, 0, -0.1, 2.1, 0.1, 1.6, 2.6, 0), 0.24, p.bark, { tip: 0.3, sides: 4 });
  bough(model, spine(-1.1, 1.2, 0, 0.6, 1.6, 0.6), 0.1, p.bark, { sides: 3 });
  const puffs = spine(0.1, 2.5, -0.1, 1.2, 2.75, -0.1, 2.3, 2.72, 0.1, 1, 1.8, 0.5).map(([x, y, z], k) => ({
    x,
    y,
    z: z + 0.18,
    radius: k === 3 ? 0.66 : 0.84,
  }));
  leafage.bush(puffs, { flat: 0.36, card: 1.9, cards: 11, core: 0.85 }, [0x3a5636, 0x7c9c58]);
};

export const roseBush: LeafyBuilder = (leafage) => {
  const puffs = [{ x: 0, y: 0.56, z: 0, radius: 0.62 }];
  leafage.bush(puffs, { flat: 0.92, card: 1.35, cards: 26, core: 0.9, lowest: -0.75 }, [0x3f6f33, 0x7cbc50]);
  for (const [k, up] of spread(0.95, -0.15, 18).entries()) {
    // Equal steps of `up`, a cosine, cover equal bands of a sphere, and the golden angle keeps
    // neighbours from lining up. The centre is the puff's, and 0.59 lies just within its radius of
    // 0.62.
    const place = at(0, 0.56, 0, GOLDEN_ANGLE * k, Math.acos(up)).multiply(at(0, 0.59, 0, k));
    leafage.blossom(place, k % 3 ? 0.12 : 0.1, k % 4 ? 0xf46a94 : 0xfff2e4);
  }
};
