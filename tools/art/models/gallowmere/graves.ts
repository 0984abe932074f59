// What Gallowmere has more of than of anything else, and so builds with.

import type { Matrix4 } from 'three';
import { at, type Triple } from '../solid/faces';
import type { Paint } from '../solid/paints';
import type { SolidModel } from '../solid/solidModel';
import { candle, candleHeap } from './candles';
import { moulding } from './moulding';
import { blackBeam, carving, graveStone, oldGraveStone, paleTrim, slateStone } from './paints';

/** A flat piece between two outlines of as many corners. */
function slab(model: SolidModel, back: Triple[], front: Triple[], paint: Paint, tone: number, rimTone: number): void {
  model.face(front, paint, tone);
  for (const k of front.keys()) {
    const next = (k + 1) % front.length;
    model.face([back[k], back[next], front[next], front[k]], paint, rimTone);
  }
}

/** A stone that was meant for somebody, upright on `place`. */
export function headstone(model: SolidModel, place: Matrix4, width: number, height: number): void {
  const [half, shoulder] = [width / 2, height - 0.42 * width];
  const rim = [
    [-half, 0],
    [half, 0],
    [half, shoulder],
    [0.6 * half, height - 0.08],
    [0, height],
    [-0.6 * half, height - 0.08],
    [-half, shoulder],
  ];
  const paint = model.random() < 0.6 ? graveStone : oldGraveStone;
  const tone = 0.85 + model.stray(0.15);
  const [back, front] = [-0.06, 0.08].map((z) => rim.map(([x, y]): Triple => [x, y, z]));
  model.within(place, () => {
    slab(model, back, front, paint, tone, tone);
    model.face([...back].reverse(), paint, 0.8 * tone);
  });
}

/** The foot of a wall: `length` along x, shod with headstones that lean on it. */
export function shodWith(model: SolidModel, place: Matrix4, length: number): void {
  model.within(place, () => {
    for (let x = -length / 2; x < length / 2 - 0.2; ) {
      const width = 0.5 + 0.3 * model.random();
      const leaning = at(x + width / 2, 0, 0.16, 0, -0.14 + model.stray(0.05), model.stray(0.07));
      headstone(model, leaning, width, 0.6 + 0.4 * model.random());
      x += width + 0.03;
    }
  });
}

/** Stones that wait for a name, where a plot has room that nobody may walk on. */
export function waitingStones(model: SolidModel, x: number, z: number, turn = 0): void {
  model.within(at(x, 0, z, turn), () => {
    for (const row of [-0.3, 0.3]) shodWith(model, at(0.5 * row, 0, row), 1.25);
    candleHeap(model, at(0, 0, 0.05), 0.26, 4);
  });
}

/** The lid of a coffin for a door, and a slab with a name on it for a step. */
export function coffinDoor(model: SolidModel, place: Matrix4): void {
  model.within(place, () => {
    const lid: Triple[] = [
      [-0.4, 0.25, 0.1],
      [0.4, 0.25, 0.1],
      [0.62, 1.65, 0.1],
      [0.38, 2.3, 0.1],
      [-0.38, 2.3, 0.1],
      [-0.62, 1.65, 0.1],
    ];
    model.face(lid, blackBeam);
    moulding(model, lid, 0.15, 0.1);
    model.beam([0, 0.6, 0.14], [0, 2, 0.14], 0.09, paleTrim, 0.06);
    model.beam([-0.3, 1.6, 0.14], [0.3, 1.6, 0.14], 0.09, paleTrim, 0.06);
    model.box(at(0, 0, 0.3), [1.5, 0.25, 0.5], oldGraveStone, { closed: true });
    headstone(model, at(0, 0.2, -0.05, 0, Math.PI / 2 + 0.1), 1.05, 0.98);
    candleHeap(model, at(0.78, 0, 0.55), 0.26, 4);
    candle(model, at(-0.66, 0.24, 0.4), 0.42, 0.08);
  });
}

/** Somebody lies under each of them, and minds less than you would think. */
export function ledger(model: SolidModel, x: number, z: number, turn: number, length: number): void {
  const paint = model.pick([graveStone, graveStone, oldGraveStone, slateStone]);
  const [thick, tone] = [0.085 + 0.035 * model.random(), 0.78 + model.stray(0.22)];
  const outline = [
    [-0.28, -0.5],
    [-0.46, 0.2],
    [-0.3, 0.5],
    [0.3, 0.5],
    [0.46, 0.2],
    [0.28, -0.5],
  ].map(([x, z]) => [x * (0.94 + model.stray(0.05)), z * length]);
  const raised = (scale: number, y: number) => outline.map(([x, z]): Triple => [x * scale, y, z * scale]);
  const carve = (x: number, z: number, width: number, depth: number) => {
    const y = thick + 0.02;
    const [left, right, near, far] = [x - width, x + width, z + depth, z - depth];
    model.face(
      [
        [left, y, near],
        [right, y, near],
        [right, y, far],
        [left, y, far],
      ],
      carving,
      tone,
    );
  };
  model.within(at(x, 0, z, turn + model.stray(0.06)), () => {
    slab(model, raised(1, 0), raised(0.93, thick), paint, tone, 0.75 * tone);
    if (model.random() < 0.45) {
      carve(0, 0.02 * length, 0.04, 0.27 * length);
      carve(0, 0.16 * length, 0.2, 0.04);
    } else
      for (const line of [0.27, 0.19, 0.11])
        carve(model.stray(0.04), line * length, 0.08 + 0.15 * model.random(), 0.022);
  });
}
