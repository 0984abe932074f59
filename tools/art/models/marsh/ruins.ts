// What was built on firm ground, before the ground gave way: a chapel and a fortress.

import type { Matrix4 } from 'three';
import { streamer } from '../solid/boughs';
import { at } from '../solid/faces';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { archFill, archStones } from '../town/fittings';
import { beardMoss, bogWood, mireGlow, weed } from './paints';

const damp = [0x4c5048, 0x3d423d, 0x5c5c4e].map((hex, k) => p.paint(`damp_stone_${k}`, hex, 'Stone'));
const slimy = p.paint('slimy_stone', 0x2f3a2a, 'Stone');
const shingle = p.paint('shingle', 0x5a4436, 'Wood');
const verdigris = p.paint('bell_bronze', 0x5f9a80, 'Metal');

const COURSE = 0.85;
const BLOCK = 1.55;
/** Up to here the water has stood. */
const TIDE_LINE = 1.2;

/** Large blocks along x, up to a broken top. `isOpen` leaves out those round a point. */
function wall(
  model: SolidModel,
  width: number,
  thickness: number,
  topAt: (x: number) => number,
  isOpen = (_x: number, _y: number) => false,
): void {
  const blocks = Math.round(width / BLOCK);
  for (let course = 0; course < 16; course++) {
    const y = course * COURSE;
    const joints = spread(-width / 2, width / 2, blocks + 1 + (course % 2));
    for (let k = 1; k < joints.length; k++) {
      const x = (joints[k - 1] + joints[k]) / 2;
      if (y + COURSE / 2 > topAt(x) || isOpen(x, y + COURSE / 2)) continue;
      const paint = y + model.stray(0.8) < TIDE_LINE ? slimy : model.pick(damp);
      model.box(at(x, y, model.stray(0.04)), [joints[k] - joints[k - 1], COURSE + 0.01, thickness], paint, {
        vary: 0.12,
        bevel: 0,
      });
      if (y + 1.5 * COURSE < topAt(x) || model.random() < 0.4) continue;
      for (const side of bothSides)
        streamer(
          model,
          [x, y + COURSE, side * (thickness / 2 + 0.06)],
          1 + 1.6 * model.random(),
          0.8,
          model.pick([weed, beardMoss]),
        );
    }
  }
}

function lancet(model: SolidModel, place: Matrix4, width: number, height: number, fill = p.gloom): void {
  model.within(place, () => {
    archFill(model, width, height, 0.08, fill);
    for (const side of bothSides) {
      model.box(at(side * (width / 2 + 0.1), 0, 0), [0.24, height - width / 2, 0.34], damp[2]);
      model.beam([side * (width / 2 + 0.1), height - width / 2, 0], [0, height + 0.25, 0], 0.24, damp[2], 0.34);
    }
  });
}

/** In to its shoulders, and leaning; the bell still hangs. */
export function sunkenBelfry(model: SolidModel): void {
  model.within(at(0.9, -0.5, 0, 0, 0.04, 0.19), () => {
    for (const turn of around(4)) {
      model.within(at(0, 0, 0, turn), () => {
        model.within(at(0, 0, 1.6), () => wall(model, 3.9, 0.7, () => 5.2));
        lancet(model, at(0, 1.9, 1.96), 0.7, 2, mireGlow);
        model.box(at(1.55, 5.1, 1.55), [0.8, 2.7, 0.8], damp[0]);
        for (const side of bothSides) model.beam([side * 1.4, 6.7, 1.6], [0, 7.8, 1.6], 0.4, damp[2]);
        streamer(model, [1.9, 7.9, 2], 2.4, 0.6, beardMoss);
      });
    }
    for (const y of [5, 7.7]) model.box(at(0, y, 0), [4.4, 0.32, 4.4], damp[2], { closed: true });
    model.turned(
      at(0, 5.7, 0, 0, 0, -0.19),
      [
        [0, 0.2],
        [0.9, 0],
        [0.62, 0.45],
        [0.5, 1.3],
        [0, 1.6],
      ],
      verdigris,
      { sides: 9 },
    );
    for (const [k, y] of spread(8, 11.2, 5).entries())
      model.turned(
        at(0, y, 0),
        [
          [3.2 - 0.62 * k, 0],
          [Math.max(0, 2.4 - 0.62 * k), 0.9],
        ],
        shingle,
        { sides: 4, rough: 0.04, vary: 0.2 },
      );
    model.beam([0, 11.8, 0], [0, 13.2, 0], 0.14, verdigris);
    model.hoop(at(0, 12.7, 0), 0.42, 0.1, 0.1, verdigris);
  });
}

/** The gable toward +z, and behind it a roof that goes down into the water. */
export function sunkenNave(model: SolidModel): void {
  model.within(at(0, -0.9, 0, 0, -0.17, -0.07), () => {
    model.within(at(0, 0, 4.2), () => wall(model, 7.4, 0.8, (x) => 7.4 - 1.05 * Math.abs(x)));
    lancet(model, at(0, 0, 4.62), 2, 2.7);
    model.hoop(at(0, 4.5, 4.6), 1.05, 0.22, 0.4, damp[2], 12);
    model.disc(at(0, 4.5, 4.6), 0.85, 0.06, mireGlow, 12);
    for (const angle of around(6).slice(0, 3))
      model.within(at(0, 4.5, 4.7, 0, 0, angle), () => model.beam([-0.9, 0, 0], [0.9, 0, 0], 0.13, damp[1]));
    model.beam([0, 6.9, -4.6], [0, 6.9, 4], 0.3, bogWood);
    for (const side of bothSides) {
      model.within(at(side * 3.3, 0, 0, (side * Math.PI) / 2), () => {
        wall(model, 8.6, 0.7, () => 3.4);
        for (const x of [-2, 2]) lancet(model, at(x, 1, 0.36), 0.8, 1.9);
      });
      for (const [k, z] of spread(-4.2, 3.3, 6).entries()) {
        model.beam([side * 3.8, 3.2, z], [0, 6.9, z], 0.24, bogWood);
        streamer(model, [side * 1.2, 5.7, z], 1.6, 0.5, beardMoss);
        // The shingles have slid from the ridge, and from the middle most of all.
        for (let row = 0; row < [4, 3, 1, 2, 4, 5][k]; row++)
          model.box(at(side * (4 - 0.76 * row), 3.2 + 0.75 * row, z, 0, 0, side * 0.85), [0.1, 1.2, 1.55], shingle, {
            vary: 0.25,
            closed: true,
          });
      }
    }
  });
}

function drumTower(model: SolidModel, place: Matrix4, radius: number, courses: number): void {
  model.within(place, () => {
    for (let course = 0; course < courses; course++) {
      const girth = radius * (course < 2 ? 1.12 - 0.05 * course : course >= courses - 1 ? 1.16 : 1);
      const ring: [number, number][] = [
        [0.9 * girth, 0],
        [girth, 0.04],
        [girth, COURSE - 0.04],
        [0.9 * girth, COURSE],
      ];
      model.turned(at(0, course * COURSE, 0, 0.3 * course), ring, course < 2 ? slimy : model.pick(damp), {
        sides: 10,
        rough: 0.015,
        vary: 0.14,
      });
    }
    const top = courses * COURSE;
    model.turned(
      at(0, top - 0.05, 0),
      [
        [1.1 * radius, 0],
        [0, 0],
      ],
      weed,
      { sides: 10 },
    );
    for (const [k, turn] of around(8).entries()) {
      model.within(at(0, 0, 0, turn), () => {
        if (k % 5 !== 3) model.box(at(0, top, radius), [0.45 * radius, 1, 0.55], model.pick(damp));
        streamer(model, [0.6, top - 0.3, 1.17 * radius], 1.5 + 3 * model.random(), 0.9, k % 2 ? weed : beardMoss);
        if (k % 2 === 0)
          model.box(at(0, top * (k % 4 ? 0.42 : 0.62), 0.98 * radius), [0.26, 1.3, 0.14], k ? p.gloom : mireGlow);
      });
    }
  });
}

/** Two towers that have settled apart, and between them a gate with its portcullis down. */
export function bastionGate(model: SolidModel): void {
  for (const side of bothSides) drumTower(model, at(side * 5.6, -0.3, 0, 0, 0, side * -0.07), 2.6, side > 0 ? 14 : 12);
  wall(model, 7.8, 3, (x) => (Math.abs(x) % 3 < 1 ? 8.6 : 7.7));
  model.within(at(0, 0, 1.55), () => {
    archFill(model, 4, 5.2, 0.05, p.gloom);
    archStones(model, 4, 5.2, 0.7, 0.8);
    for (const x of spread(-1.6, 1.6, 6)) model.beam([x, 0.4, 0.2], [x, 3.2 + Math.sqrt(4 - x * x), 0.2], 0.12, p.iron);
    for (const y of [1.3, 2.4, 3.5]) model.beam([-2, y, 0.24], [2, y, 0.24], 0.12, p.iron);
    for (const side of bothSides) model.lump(at(side * 3, 3.6, 0.5), [0.22, 0.32, 0.22], mireGlow, { rough: 0 });
  });
}

export function bastionTower(model: SolidModel): void {
  drumTower(model, at(1, -0.7, 0, 0, 0, 0.22), 2.7, 12);
}

/** Along x, one end deeper in the mire than the other. */
export function bastionWall(model: SolidModel): void {
  model.within(at(0, -0.5, 0, 0, 0.05, 0.1), () =>
    wall(model, 8, 1.8, (x) => (x < -2.5 ? 3.6 : Math.abs(x + 9) % 3 < 1.5 ? 6.1 : 5.2)),
  );
}
