// Reed halls: sheaves as thick as a man are planted in two rows, bent together and tied, and mats laid over them.

import { at, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import * as p from '../solid/paints';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';
import { barrel, crate } from '../solid/wares';
import { lamp } from './boats';
import { along, bundle, tuft } from './bundles';
import { deckPlank, gilt, greenReed, netting, reed, reedMat, rope, tar, tarredPlank, workSail } from './paints';

interface Vault {
  /** Half of the floor's width, and how far the vault reaches to both sides along z. */
  half: number;
  back: number;
  front: number;
  foot: number;
  top: number;
  ribs: number;
}

/** A pointed vault. Answers places on it: `turn` goes from one foot to the other. */
function raiseVault(model: SolidModel, { half, back, front, foot, top, ribs }: Vault) {
  const skin = (share: number, z: number, out = 0): Triple => {
    const side = share < 0.5 ? 1 : -1;
    const up = 1 - Math.abs(2 * share - 1);
    return [
      side * (half + out) * (1 - up ** 2.3) * (1 + 0.16 * Math.sin(Math.PI * up)),
      foot + (top - foot + out) * Math.sin((up * Math.PI) / 2) ** 0.92,
      z,
    ];
  };
  const rows = 14;
  for (const [k, z] of spread(back, front, ribs).entries()) {
    if (k > 0) {
      const before = back + ((front - back) * (k - 1)) / (ribs - 1);
      for (let row = 0; row < rows; row++) {
        // Each mat hangs over the one below.
        const [low, high] = [row / rows, (row + 1) / rows];
        const isRising = low < 0.5;
        const [lowOut, highOut] = isRising ? [0.1, -0.02] : [-0.02, 0.1];
        const corners = [
          skin(low, z, lowOut),
          skin(low, before, lowOut),
          skin(high, before, highOut),
          skin(high, z, highOut),
        ];
        model.face(corners, row % 3 === 1 ? greenReed : reedMat, 0.76 + 0.24 * model.random());
      }
    }
    bundle(
      model,
      along(11, (share) => skin(share, z, 0.08)),
      0.24,
      { bound: 1.3, sides: 5 },
    );
  }
  return skin;
}

/** A wall under the vault that looks to +z, with reed tied over its boards. A `door` is so many yards wide. */
function gable(model: SolidModel, skin: ReturnType<typeof raiseVault>, z: number, foot: number, door = 0): void {
  const steps = spread(0, 0.5, 8);
  for (let k = 1; k < steps.length; k++) {
    const [low, high] = [skin(steps[k - 1], z, -0.1), skin(steps[k], z, -0.1)];
    model.face([[-low[0], low[1], z], low, high, [-high[0], high[1], z]], tarredPlank, 0.85 + model.stray(0.15));
  }
  const [wide] = skin(0.04, z);
  const [, ridge] = skin(0.5, z);
  const high = foot + 0.52 * (ridge - foot);
  for (const x of spread(-0.8 * wide, 0.8 * wide, 7))
    if (Math.abs(x) > door / 2) model.beam([x, foot, z + 0.05], [x, high, z + 0.05], 0.13, reedMat);
  if (door > 0) {
    model.box(at(0, foot, z), [door, 2.5, 0.28], reed);
    model.box(at(0, foot, z + 0.06), [door - 0.4, 2.25, 0.28], workSail);
  }
  for (const across of bothSides) {
    const x = across * (door ? 0.5 * wide + 0.3 * door : 0.42 * wide);
    model.box(at(x, foot + 1, z), [1.05, 1.45, 0.24], reed);
    model.box(at(x, foot + 1.15, z + 0.06), [0.75, 1.15, 0.24], p.pane, { vary: 0 });
  }
  // A sun on the sill: half of the town is paid to like it.
  for (const turn of spread(-1.1, 1.1, 7)) {
    const reach = 0.36 * (ridge - foot);
    model.beam(
      [0, high, z + 0.06],
      [0.8 * reach * Math.sin(turn), high + reach * Math.cos(turn), z + 0.06],
      0.15,
      reed,
    );
  }
  model.box(at(0, high - 0.1, z + 0.05), [1.7 * wide, 0.2, 0.2], gilt);
}

/** The same behind, where most people come from. */
function backGable(model: SolidModel, ...[skin, z, foot]: [ReturnType<typeof raiseVault>, number, number]): void {
  model.within(at(0, 0, 0, Math.PI), () => gable(model, skin, z, foot));
}

/** Two sheaves that nobody bent: they stand before the door, and lean apart. */
function horns(model: SolidModel, x: number, z: number, top: number, lean = 0.3): void {
  for (const side of bothSides) {
    const head: Triple = [side * (x + lean), top, z];
    bundle(model, [[side * x, 0, z], [side * (x - 0.08), 0.5 * top, z], head], 0.34, { tip: 0.72, bound: 1.1 });
    tuft(model, head, 0.95, 0.55);
  }
}

/** Boards on piles, over whatever the tide leaves under them. */
function staging(model: SolidModel, width: number, depth: number, height: number): void {
  model.box(at(0, 0, 0), [width - 0.3, height - 0.1, depth - 0.3], tar);
  const boards = Math.round(depth / 0.6);
  for (const z of spread(-depth / 2 + 0.3, depth / 2 - 0.3, boards))
    model.box(at(0, height - 0.14, z), [width, 0.14, 0.56], deckPlank, { vary: 0.18 });
}

export function reedHouse(model: SolidModel): void {
  staging(model, 6, 6, 0.4);
  const skin = raiseVault(model, { half: 2.45, back: -2.7, front: 1.9, foot: 0.35, top: 7.1, ribs: 5 });
  gable(model, skin, 1.8, 0.4, 1.5);
  backGable(model, skin, 2.6, 0.4);
  horns(model, 2.45, 2.35, 7.2);
  lamp(model, [0, 3.75, 2.3], 0.26);
  model.beam([0, 3.7, 1.8], [0, 3.78, 2.4], 0.09, tar);
  barrel(model, at(2.2, 0.4, 2.6), 0.8);
  hungNet(model, [-2.75, 2.9, 1.6], [-2.6, 2.7, -2.2]);
}

/** Two halls that have grown together, with a loft from which one sees who is coming. */
export function pilotsInn(model: SolidModel): void {
  staging(model, 6, 7, 0.5);
  const skin = raiseVault(model, { half: 2.5, back: -3.2, front: 2.3, foot: 0.45, top: 6.2, ribs: 6 });
  gable(model, skin, 2.2, 0.5, 1.7);
  backGable(model, skin, 3.1, 0.5);
  horns(model, 2.5, 2.85, 6.5);
  // Half a boat keeps the rain from the door.
  for (const [k, x] of spread(-1.9, 1.9, 7).entries())
    model.beam(
      [x, 3.9 - 0.16 * Math.abs(x), 2.2],
      [x, 3.2 - 0.25 * Math.abs(x), 3.45],
      0.62,
      k % 2 ? workSail : gilt,
      0.1,
    );
  for (const x of [-1.7, 0, 1.7]) lamp(model, [x, 3 - 0.2 * Math.abs(x), 3.25], 0.24);
  // The loft stands across the ridge.
  model.within(at(0, 0, -0.9), () => {
    for (const side of bothSides) {
      model.box(at(1.5 * side, 4.3, 0), [1.5, 1.9, 1.7], tarredPlank);
      model.within(at(2.2 * side, 4.7, 0, (side * Math.PI) / 2), () => {
        model.box(at(0, 0, 0), [1.1, 1.2, 0.16], reed);
        model.box(at(0, 0.12, 0.05), [0.8, 0.95, 0.16], p.pane, { vary: 0 });
      });
    }
    for (const x of spread(-2.3, 2.3, 6))
      bundle(
        model,
        along(7, (share) => [x, 6.1 + 1.5 * Math.sin(Math.PI * share), 1.1 * Math.cos(Math.PI * share)]),
        0.42,
        { bound: 0, sides: 5, paint: Math.abs(x) > 2 ? reed : greenReed },
      );
  });
  barrel(model, at(-2.4, 0.5, 2.5), 0.85);
  crate(model, at(2.35, 0.5, 2.2, 0.2), 0.7);
}

/** Its bell was brought up once, and goes back at every spring tide. */
export function bellHall(model: SolidModel): void {
  staging(model, 5, 7, 0.5);
  const skin = raiseVault(model, { half: 2.05, back: -3.2, front: 1.2, foot: 0.45, top: 7, ribs: 5 });
  gable(model, skin, 1.1, 0.5, 1.5);
  backGable(model, skin, 3.1, 0.5);
  // Four sheaves, tied together over the bell.
  for (const x of bothSides)
    for (const z of [1.5, 3.2])
      bundle(
        model,
        [
          [2.1 * x, 0.3, z],
          [2 * x, 4.2, z],
          [1.35 * x, 7.6, 2.35 + 0.6 * (z - 2.35)],
          [-0.12 * x, 10, 2.35 - 0.1 * (z - 2.35)],
        ],
        0.34,
        { tip: 0.7, bound: 1.2 },
      );
  tuft(model, [0, 9.8, 2.35], 1, 0.8);
  model.beam([-1.5, 7.1, 2.35], [1.5, 7.1, 2.35], 0.24, tar);
  lathe(model, at(0, 5.1, 2.35), [1.02, 0, 0.82, 0.25, 0.6, 1.2, 0.45, 1.6, 0, 1.8], gilt, 9);
  lathe(model, at(0, 4.85, 2.35), [0, 0, 0.22, 0.15, 0.1, 0.5], tar, 6);
  model.beam([0, 4.9, 2.35], [0.9, 1.2, 2.8], 0.06, rope);
}

/** Hung out between two points. */
function hungNet(model: SolidModel, from: Triple, to: Triple): void {
  const columns = 7;
  const on = (share: number, drop: number): Triple => [
    from[0] + (to[0] - from[0]) * share - 0.1 * Math.sin(drop),
    from[1] + (to[1] - from[1]) * share - 0.5 * Math.sin(Math.PI * share) - drop,
    from[2] + (to[2] - from[2]) * share,
  ];
  for (let k = 0; k < columns; k++) {
    const [left, right] = [k / columns, (k + 1) / columns];
    model.beam(on(left, 0), on(right, 0), 0.07, rope);
    model.beam(on(left, 0), on(right, 1.5), 0.035, netting);
    model.beam(on(right, 0), on(left, 1.5), 0.035, netting);
  }
}
