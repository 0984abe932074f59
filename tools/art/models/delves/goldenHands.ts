// Reliquaries in the shape of an arm, as large as pillars: the saints' own hands hold up what is left of their vault.

import { anyAshlar, anyFlag, flame, joint, wax } from '../interiors/paints';
import { bough } from '../solid/boughs';
import { at, type Triple } from '../solid/faces';
import * as p from '../solid/paints';
import { around, type Profile, type SolidModel } from '../solid/solidModel';

/**
 * All the models below share these paints, so a new colour for one part changes every other part
 * that wears it: gilt is on the hands, the grasp and the gloria alike.
 */
const gilt = p.paint('reliquary_gilt', 0xcf9a40, 'Metal');
const oldGilt = p.paint('reliquary_gilt_worn', 0x96662a, 'Metal');
const garnet = p.paint('reliquary_garnet', 0x8e1f2c, 'Metal');
const azure = p.paint('vault_azure', 0x2c56b4, 'Plaster');
const star = p.paint('vault_star', 0xf2c860, 'Metal');

/** From its base: out to the side, up, and toward the palm. */
interface Finger {
  spine: Triple[];
  radius: number;
}

/**
 * Listed from the side away from the thumb, for a hand whose thumb is at +x. A spine needs exactly
 * four points, since goldenHand takes index 3 as the fingertip. As z grows along it, the finger
 * curls toward the palm's side.
 */
const fingers: readonly Finger[] = [
  {
    spine: [
      [-0.78, 4.5, 0],
      [-1.28, 5.35, 0.02],
      [-1.5, 6.05, 0.2],
      [-1.5, 6.6, 0.46],
    ],
    radius: 0.29,
  },
  {
    spine: [
      [-0.28, 4.7, 0],
      [-0.46, 5.75, 0],
      [-0.52, 6.5, 0.16],
      [-0.5, 7.1, 0.44],
    ],
    radius: 0.33,
  },
  {
    spine: [
      [0.28, 4.7, 0],
      [0.42, 5.7, 0],
      [0.5, 6.45, 0.16],
      [0.48, 7, 0.44],
    ],
    radius: 0.32,
  },
  {
    spine: [
      [0.8, 4.45, 0],
      [1.26, 5.3, 0.02],
      [1.48, 5.95, 0.2],
      [1.48, 6.45, 0.46],
    ],
    radius: 0.28,
  },
];
const thumb: Finger = {
  spine: [
    [0.75, 3.5, 0.1],
    [1.62, 3.95, 0.3],
    [2.12, 4.6, 0.5],
    [2.2, 5.2, 0.6],
  ],
  radius: 0.34,
};

/**
 * A hoop 0.22 high that bulges 0.09 beyond the given radius. Its edges lie 0.06 inside that
 * radius, so they sink into whatever it is put round and leave no gap.
 */
const ringed = (radius: number, y: number): Profile => [
  [radius - 0.06, y],
  [radius + 0.09, y + 0.05],
  [radius + 0.09, y + 0.17],
  [radius - 0.06, y + 0.22],
];

/** On the stump of a pillar. Its palm looks to +z, its thumb to the given side. */
const goldenHand =
  (side: number) =>
  (model: SolidModel): void => {
    // Mirrors x alone, so one set of spines serves both hands. The side must be 1 or -1, as other
    // numbers would stretch the hand too.
    const turned = (spine: Triple[]) => spine.map(([x, y, z]): Triple => [side * x, y, z]);
    // The sleeve: a window in it on every side, with a bone behind.
    model.turned(
      at(0, 0.8, 0),
      [
        [1.12, 0],
        [1.02, 0.5],
        [0.9, 1.5],
        [0.98, 2],
      ],
      gilt,
      { sides: 12, vary: 0.1 },
    );
    // Each radius is close to the sleeve's own at that height: at y 0.95 the sleeve is about 1.09
    // wide from its axis, and this ring's edge starts at 1.02, hidden inside.
    for (const [radius, y] of [
      [1.08, 0.95],
      [0.92, 2.1],
      [0.98, 2.62],
    ])
      model.turned(at(0, 0, 0), ringed(radius, y), oldGilt, { sides: 12 });
    for (const turn of around(6)) {
      model.within(at(0, 1.3, 0, turn), () => {
        // Leans inward with the sleeve, which narrows from 1.02 at y 1.3 to 0.9 at y 2.3. The bone
        // stands slightly ahead of this dark panel, or it would not be seen.
        model.box(at(0, 0, 0.9, 0, -0.1), [0.34, 0.68, 0.16], p.gloom, { bevel: 0 });
        model.pole([0, 0.06, 1.02], [0, 0.58, 0.98], 0.06, p.bone, { sides: 4 });
      });
      // Half a step on from the windows, as 0.52 is about half of a sixth of a turn. At 1.06 out
      // and 2.74 up, the stone sits in the rim of the topmost ring, which reaches 1.07.
      model.lump(at(1.06 * Math.sin(turn + 0.52), 2.74, 1.06 * Math.cos(turn + 0.52)), [0.12, 0.12, 0.12], garnet, {
        rough: 0,
      });
    }
    // Starts at 2.7, a little below the sleeve's end at 2.8, so that no slit shows between them.
    model.turned(
      at(0, 2.7, 0),
      [
        [0.66, 0],
        [0.62, 0.5],
        [0.7, 0.8],
      ],
      gilt,
      { sides: 10 },
    );
    // Palm and ball of the thumb.
    model.box(at(0, 3.2, 0), [1.5, 1.65, 0.72], gilt, { taper: 1.28, bevel: 0.18, closed: true });
    model.lump(at(0.5 * side, 3.6, 0.26), [0.5, 0.62, 0.36], gilt, { rough: 0.03 });
    model.lump(at(-0.5 * side, 3.75, 0.24), [0.36, 0.66, 0.28], gilt, { rough: 0.03 });
    for (const { spine, radius } of [...fingers, thumb]) {
      const way = turned(spine);
      bough(model, way, radius, gilt, { tip: 0.72, sides: 7 });
      // Lumps cover the bends. They shrink from 1.06 to 0.79 of the radius, so a finger of 0.33
      // has 0.35 at its root and 0.26 at its tip. In this loop joint is a point of the spine and
      // hides the paint of that name.
      for (const [k, joint] of way.entries())
        model.lump(at(...joint), Array(3).fill(radius * (1.06 - 0.09 * k)) as Triple, k === 3 ? gilt : oldGilt, {
          rough: 0.02,
        });
    }
    // One ring, for whoever kissed it.
    model.turned(
      at(-0.48 * side, 5.5, 0.02, 0, 0.02, 0.05),
      [
        [0.3, 0],
        [0.38, 0.05],
        [0.38, 0.17],
        [0.3, 0.22],
      ],
      garnet,
      {
        sides: 8,
      },
    );
    for (const turn of around(9, 0.3)) {
      const [x, z] = [1.85 * Math.sin(turn), 1.85 * Math.cos(turn)];
      const height = 0.16 + 0.24 * model.random();
      model.pole([x, 0, z], [x, height, z], 0.07, wax, { sides: 5 });
      // The flame takes the same random height as the wax, so it starts exactly where the candle
      // ends.
      model.turned(
        at(x, height, z),
        [
          [0, 0],
          [0.055, 0.08],
          [0, 0.28],
        ],
        flame,
        { sides: 4, vary: 0 },
      );
    }
  };

/** A piece of painted vault. It lies on what stands under its middle, and shows its painted side to +z. */
const vaultShard =
  (reach: number, lean: number) =>
  (model: SolidModel): void => {
    // The minus sign tips the top away and brings the hollow underside, which is the painted one,
    // round to +z.
    model.within(at(0, 0, 0, 0, -lean, model.stray(0.12)), () => {
      const rim = around(9).map((turn): readonly [number, number] => {
        const out = reach * (0.78 + 0.36 * model.random());
        return [out * Math.sin(turn), 0.86 * out * Math.cos(turn)];
      });
      // Hollow, as vaults are.
      const height = (x: number, z: number) => -0.035 * (x * x + z * z) + 0.2;
      // Moves a rim point toward the middle by share and takes the vault's height at the new
      // place, so inner points stay on the curve. For x 4 and z 0 the rim is at -0.36, but at
      // share 0.55 it is at 0.03.
      const corner = ([x, z]: readonly [number, number], up = 0, share = 1): Triple => [
        share * x,
        height(share * x, share * z) + up,
        share * z,
      ];
      for (const [k, a] of rim.entries()) {
        const b = rim[(k + 1) % rim.length];
        // The underside takes b before a, and the broken edge and the top take a before b. That
        // order decides which way a face looks, so keep it when you change the corners.
        model.face([corner(b, 0, 0.55), corner(a, 0, 0.55), [0, 0.2, 0]], azure, 0.95 + model.stray(0.1));
        model.face([corner(b), corner(a), corner(a, 0, 0.55), corner(b, 0, 0.55)], azure, 0.95 + model.stray(0.1));
        model.face([corner(a), corner(b), corner(b, 0.7), corner(a, 0.7)], anyAshlar(model));
        model.face([corner(a, 0.7), corner(b, 0.7), [0, 0.95, 0]], anyAshlar(model), 0.6);
      }
      for (let count = 0; count < 15; count++) {
        // The square root spreads the stars evenly over the area. Without it they would crowd in
        // the middle.
        const [turn, out] = [model.random() * 6.28, 0.82 * reach * Math.sqrt(model.random())];
        const [x, z] = [out * Math.sin(turn), 0.8 * out * Math.cos(turn)];
        const size = 0.3 + 0.24 * model.random();
        // Each point asks for the height at its own place, so a star bends with the vault, 0.07 to
        // the painted side of the curve.
        const ray = (angle: number, far: number): Triple => {
          const [px, pz] = [x + far * Math.sin(angle), z + far * Math.cos(angle)];
          return [px, height(px, pz) - 0.07, pz];
        };
        // Long and short points alternate, which makes four rays. Each ray is then a kite of its
        // tip, both short neighbours and the centre, and adding 7 modulo 8 steps back one without
        // going below zero.
        const points = around(8).map((angle, k) => ray(angle, k % 2 ? 0.36 * size : size));
        for (let k = 0; k < 8; k += 2)
          model.face([points[(k + 1) % 8], points[k], points[(k + 7) % 8], ray(0, 0)], star);
      }
      // The rib that it hung on.
      for (const [from, to] of [
        [-0.9, -0.3],
        [-0.3, 0.3],
        [0.3, 0.85],
      ]) {
        // Neighbouring pieces share an end, so three straight beams follow the curve without gaps.
        // With a reach of 4.8 the first climbs from about -0.55 to 0.03.
        const end = (share: number): Triple => [share * reach, height(share * reach, 0) - 0.1, 0];
        model.beam(end(from), end(to), 0.46, anyFlag(model));
      }
      model.lump(at(0.2, -0.05, 0.1), [0.4, 0.3, 0.4], joint, { rough: 0.1 });
    });
  };

/** One that nobody has seen the arm of: five fingers out of the floor, round whatever stands in the palm. Looks to +z. */
function goldenGrasp(model: SolidModel): void {
  const grasp: readonly (readonly [x: number, lean: number, height: number, radius: number])[] = [
    [-4.3, -2.6, 3.7, 1.02],
    [-1.9, -1.1, 6.3, 0.92],
    [0.2, 0.1, 7, 0.96],
    [2.2, 1.1, 6.4, 0.9],
    [4, 2, 5.1, 0.76],
  ];
  for (const [k, [x, lean, height, radius]] of grasp.entries()) {
    // They lean apart, and close over the middle.
    const spine: Triple[] = [
      [x, -0.5, -0.3],
      [x + 0.45 * lean, 0.45 * height, -0.45],
      [x + 0.86 * lean, 0.78 * height, 0.1],
      [x + 0.92 * lean, height, 1.3],
    ];
    bough(model, spine, radius, gilt, { tip: 0.66, sides: 10 });
    for (const [knuckle, place] of spine.entries()) {
      // Ends at 0.661 of the radius, which matches the bough's tip of 0.66 and rounds it off. The
      // first point gets no lump, as it lies at -0.5 under the floor.
      const size = radius * (1 - 0.113 * knuckle);
      if (knuckle > 0) model.lump(at(...place), [size, size, size], gilt, { rough: 0.01 });
    }
    // Where it came up.
    for (const turn of around(5, k / 3)) {
      const out = 1.2 * radius;
      model.box(
        at(x + out * Math.sin(turn), -0.06, out * Math.cos(turn) - 0.3, turn, -0.5, model.stray(0.2)),
        [0.9, 0.16, 0.6],
        anyFlag(model),
        { jitter: 0.06 },
      );
    }
    // Two of the five wear a ring, tilted by their own lean so that it sits square on the finger.
    if (k === 1 || k === 3)
      model.turned(at(x + 0.24 * lean, 0.24 * height, -0.38, 0, 0, -0.16 * lean), ringed(0.96 * radius, 0), garnet, {
        sides: 10,
      });
  }
}

/** Rays on a wall, about its origin. */
function gloria(model: SolidModel): void {
  const count = 32;
  for (const [k, turn] of around(count, 0.5).entries()) {
    // Odd rays reach 5, and even ones 6 or 7.4 by turns. The count must stay a multiple of four,
    // or the pattern breaks where the circle closes.
    const [from, to, half] = [1.5, k % 2 ? 5 : k % 4 ? 6 : 7.4, k % 2 ? 0.12 : 0.2];
    const corner = (out: number, across: number, deep: number): Triple => [
      out * Math.sin(turn) + across * Math.cos(turn),
      out * Math.cos(turn) - across * Math.sin(turn),
      deep,
    ];
    const paint = k % 2 ? oldGilt : gilt;
    // The two flanks meet in a ridge, and their fixed tones, 1.15 and 0.8, make it show even in
    // flat light.
    model.face([corner(from, -half, 0), corner(from, 0, 0.2), corner(to, 0, 0.1)], paint, 1.15);
    model.face([corner(from, 0, 0.2), corner(from, half, 0), corner(to, 0, 0.1)], paint, 0.8);
  }
  model.hoop(at(0, 0, 0.1), 1.8, 0.3, 0.3, gilt, 20);
}

/** Flat enough to walk over. */
function vaultCrumbs(model: SolidModel): void {
  model.lump(at(0, -0.05, 0), [1.5, 0.14, 1.2], joint, { rough: 0.12 });
  for (let k = 0; k < 9; k++) {
    const [turn, out] = [6.28 * model.random(), 0.3 + 1.3 * model.random()];
    const size = 0.3 + 0.45 * model.random();
    const place = at(
      out * Math.sin(turn),
      0.02,
      out * Math.cos(turn),
      6 * model.random(),
      model.stray(0.14),
      model.stray(0.14),
    );
    const isPainted = k % 3 < 2;
    model.box(place, [1.2 * size, 0.16, size], isPainted ? azure : anyAshlar(model), { jitter: 0.05 });
    // A star is 0.44 across and the piece is as deep as its size, so smaller ones have no room for
    // it. It lies at 0.18, just over the 0.16 of the slab.
    if (isPainted && size > 0.45)
      model.within(place, () => {
        const points = around(8).map((angle, ray): Triple => {
          const far = ray % 2 ? 0.08 : 0.22;
          return [far * Math.sin(angle), 0.18, far * Math.cos(angle)];
        });
        model.face(points, star);
      });
  }
}

export const goldenHands = {
  golden_hand_left: goldenHand(-1),
  golden_hand_right: goldenHand(1),
  golden_grasp: goldenGrasp,
  vault_crumbs: vaultCrumbs,
  gloria,
  vault_shard_A: vaultShard(4.8, 0.85),
  vault_shard_B: vaultShard(4, 0.72),
};
