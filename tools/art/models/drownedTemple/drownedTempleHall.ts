// What stands in the drowned temple and nowhere else. Yards; fronts look to +z.

import type { Matrix4 } from 'three';
import type { ArtRow } from '../../pipeline/artRow';
import { ball, carve, type Field, form, gradient, grow, limb, melt, mirrored } from '../kit/field';
import { surface, thin } from '../kit/surface';
import { at, Faces, type Triple } from '../solid/faces';
import { packRow } from '../solid/modelRow';
import * as p from '../solid/paints';
import type { SolidModel } from '../solid/solidModel';

const marble = p.paint('temple_marble', 0xb4b2a0, 'Stone');

/** Fields are meshed in metres near the origin; what is as large as a house is made a tenth of its size. */
const SHRUNK = 0.1;
/** Yards at which the open air before a point of a great statue is felt. */
const HOLLOWS = [0.7, 2.2];

interface Carving {
  cell: number;
  triangles: number;
  importance?: Field;
}

/** One smooth stone, darker in its hollows. */
function carved(model: SolidModel, field: Field, paint: p.Paint, { cell, triangles, importance }: Carving): void {
  const small: Field = (x, y, z) => field(x / SHRUNK, y / SHRUNK, z / SHRUNK) * SHRUNK;
  const raw = surface(small, cell * SHRUNK);
  const weight = importance && ((x: number, y: number, z: number) => importance(x / SHRUNK, y / SHRUNK, z / SHRUNK));
  const faces = new Faces();
  const renumbered = new Map<number, number>();
  for (const corner of thin(raw, triangles, weight)) {
    let index = renumbered.get(corner);
    if (index === undefined) {
      index = faces.tones.length;
      renumbered.set(corner, index);
      const place = [0, 1, 2].map((axis) => raw.pos[3 * corner + axis] / SHRUNK) as Triple;
      const normal = gradient(field, place, cell);
      const open = HOLLOWS.map((far) => {
        const [x, y, z] = place.map((part, axis) => part + normal[axis] * far);
        return Math.min(1, Math.max(0, field(x, y, z) / far));
      });
      // No finer than is seen, which packs well.
      faces.positions.push(...place.map((part) => Math.round(256 * part) / 256));
      faces.normals.push(...normal.map((part) => Math.round(64 * part) / 64));
      faces.tones.push((0.2 + 0.8 * open[0]) * (0.35 + 0.65 * open[1]));
    }
    faces.indices.push(index);
  }
  model.parts.set(paint, faces);
}

/** How far a stone that lies on the god's head stands out there. */
const onHead = (x: number, y: number): number =>
  6.4 * Math.sqrt(Math.max(0.02, 1 - (x / 19) ** 2 - ((y - 8.4) / 15) ** 2)) - 1.6;

/** Strands side by side, that sway as weed does in a current and curl at their ends. */
function lock(at: (share: number) => readonly [x: number, y: number], thick: number, sway: number, out = 0): Field {
  const steps = 10;
  const strands = [-1.5, -0.5, 0.5, 1.5].map((strand) => {
    const points = Array.from({ length: steps + 1 }, (_, k) => {
      const share = k / steps;
      const [x, y] = at(share);
      const [nextX, nextY] = at(share + 0.02);
      const length = Math.hypot(nextX - x, nextY - y) || 1;
      const [acrossX, acrossY] = [-(nextY - y) / length, (nextX - x) / length];
      const size = thick * (0.5 + 0.6 * Math.sin(Math.PI * (0.1 + 0.8 * share)) - 0.25 * share);
      const aside = sway * Math.sin(2 * Math.PI * share * 1.2 + 0.5) * (0.4 + 0.6 * share) + strand * size * 0.62;
      const [px, py] = [x + acrossX * aside, y + acrossY * aside];
      const raised = Math.abs(strand) < 1 ? 0.32 * size : 0;
      return [px, py, onHead(px, py) + out + raised + 0.12 * Math.sin(9 * share + 2 * strand), 0.4 * size];
    });
    const [first, ...rest] = points.slice(1).map((to, k) => limb(points[k], to, points[k][3], to[3]));
    return melt(0.12, first, ...rest);
  });
  return melt(0.05, strands[0], ...strands.slice(1));
}

/** The god of the lake, whose open mouth is the gate. He wept until his temple was drowned. */
function weepingGod(model: SolidModel): void {
  const arc =
    (radius: number, from: number, to: number, flare = 0) =>
    (share: number): readonly [number, number] => {
      const angle = from + (to - from) * share;
      return [radius * Math.cos(angle) + flare * share ** 2, 0.6 + 1.02 * radius * Math.sin(angle)];
    };
  const flow =
    (x: number, y: number, toX: number, toY: number, lift: number) =>
    (share: number): readonly [number, number] => [
      x + (toX - x) * share,
      y + (toY - y) * share + lift * Math.sin(Math.PI * share),
    ];
  const locks = [
    lock(arc(6.9, 1.5, -0.25), 0.95, 0.15, 0.6),
    lock(arc(8.5, 1.28, -0.25, 0.6), 1.05, 0.3, 0.4),
    lock(arc(10.3, 0.98, -0.2, 1.2), 1.15, 0.45, 0.2),
    lock(flow(9.6, 7.4, 15.4, -1.6, 0.8), 1.15, 0.6),
    lock(flow(10.8, 8.6, 18.6, -1.4, 1.2), 1.25, 0.7),
    lock(flow(11.6, 10.4, 21.6, 0.6, 1.4), 1.3, 0.8),
    lock(flow(11.8, 12.4, 22.2, 4.6, 1.5), 1.35, 0.8),
    lock(flow(10.8, 14.6, 22.4, 8.8, 1.7), 1.4, 0.8),
    lock(flow(7.4, 16.8, 22.4, 13.4, 1.8), 1.4, 0.8),
    lock(flow(0.5, 16.4, 12.2, 13, 1.2), 1.05, 0.4, 0.5),
    lock(flow(0, 18.4, 15, 17.4, 1.4), 1.4, 0.6),
  ];
  const face = form(
    ball([0, 8.4, -1.4], [13, 13.2, 6.6]),
    grow(2, ball([8, 8.9, 2.2], [3, 2, 2.5])), // cheek
    grow(1.2, limb([1.4, 14, 5.1], [10, 11.7, 2.9], 0.95, 0.65)), // brow, raised in sorrow
    carve(1.3, ball([5.4, 11.2, 6.5], [3.4, 1.6, 2.9])),
    grow(0.25, ball([5.4, 10.9, 3.3], [2.6, 1.3, 1.7])), // the lid
    carve(0.15, limb([2.8, 10.5, 5.5], [8, 10, 4.6], 0.28, 0.24)), // and the slit under it
    grow(0.8, limb([0, 13.6, 4.8], [0, 9.2, 6.9], 0.75, 1.2)),
    grow(0.5, ball([1.5, 8.8, 5.8], [1.05, 0.85, 1.1])),
    ...locks.map((each) => grow(0.12, each)),
    carve(0.7, limb([0, 0.7, 6.4], [24, 0.7, 6.4], 2.5, 2.5)), // water has worn away what one would walk into
    carve(0.3, ball([0, 0.9, 0], [5.7, 6, 60])),
    carve(0.01, ball([0, 8, -33], [60, 60, 32.4])),
  );
  carved(model, mirrored(face), marble, {
    cell: 0.2,
    triangles: 17000,
    importance: (x, y) => (Math.abs(x) < 10 && y > 7 ? 1.6 : 1),
  });
}

const pearl = p.paint('pearlGlow', 0xdff0e6, null);

/** It reaches out of a wall with a pearl on its palm. `thumb` is the side of it. */
const godHand =
  (thumb: number) =>
  (model: SolidModel): void => {
    const finger = (x: number, length: number, lift: number): Field => {
      const joint = (share: number, y: number, radius: number) => [
        x * (1 + 0.12 * share),
        y,
        7.5 + length * share,
        radius,
      ];
      const joints = [
        joint(-0.25, 0.5, 0.5),
        joint(0.38, 0.62, 0.47),
        joint(0.74, 1.05 + lift, 0.42),
        joint(0.98, 1.85 + lift, 0.34),
      ];
      const [first, ...rest] = joints.slice(1).map((to, k) => limb(joints[k], to, joints[k][3], to[3]));
      return melt(0.12, first, ...rest);
    };
    const hand = form(
      limb([0, -0.3, -1.5], [0, 0.2, 4.4], 1.75, 1.12),
      grow(0.9, ball([0, 0.35, 6.2], [1.85, 0.82, 2.1])),
      grow(0.5, ball([1.15, 0.7, 5.3], [0.75, 0.6, 1.2])), // of the thumb
      grow(0.4, ball([-1.2, 0.65, 5.4], [0.6, 0.5, 1.3])),
      carve(0.5, ball([0, 1.75, 6.5], [1.15, 0.95, 1.35])),
      grow(0.16, finger(-1.38, 2, 0.15)),
      grow(0.16, finger(-0.48, 2.6, 0)),
      grow(0.16, finger(0.44, 2.8, -0.05)),
      grow(0.16, finger(1.34, 2.4, 0.1)),
      grow(0.25, limb([1.5, 0.6, 5.1], [2.55, 0.95, 6.3], 0.62, 0.52)),
      grow(0.1, limb([2.55, 0.95, 6.3], [2.75, 1.65, 7.5], 0.5, 0.38)),
      grow(0.08, ball([0, 0.08, 3.1], [1.55, 1.5, 0.42])), // a bracelet
      grow(0.08, ball([0, 0.02, 2.2], [1.62, 1.58, 0.26])),
    );
    carved(model, (x, y, z) => hand(x * thumb, y, z), marble, { cell: 0.16, triangles: 4200 });
    model.turned(
      at(0, 0.86, 6.5),
      Array.from({ length: 9 }, (_, k) => [Math.sin((k / 8) * Math.PI), 1 - Math.cos((k / 8) * Math.PI)]),
      pearl,
      { sides: 16, vary: 0 },
    );
  };

const pad = p.paint('lily_pad', 0x4f7a48, 'Leaves');
const oldPad = p.paint('lily_pad_old', 0x77803f, 'Leaves');
const petal = p.paint('lily_petal', 0xf2dfe0, 'Leaves');
const heart = p.paint('lily_heart', 0xe9c04c, 'Leaves');
const reed = p.paint('temple_reed', 0x56744a, 'Leaves');

/** Leaves that lie on the water, notched where the stalk meets them, and a flower or two. */
const lilies =
  (leaves: number, flowers: number) =>
  (model: SolidModel): void => {
    const placed: number[][] = [];
    for (let tries = 0; placed.length < leaves && tries < 400; tries++) {
      const size = 0.26 + 0.34 * model.random() ** 1.6;
      const [x, z] = [model.stray(1.7), model.stray(1.3)];
      if (placed.some(([px, pz, reach]) => Math.hypot(px - x, pz - z) < 0.88 * (reach + size))) continue;
      placed.push([x, z, size]);
      const [notch, paint] = [6.28 * model.random(), model.random() < 0.2 ? oldPad : pad];
      const rim = Array.from({ length: 10 }, (_, k): Triple => {
        const angle = notch + 0.2 + (k / 9) * 5.88;
        const reach = size * (1 + model.stray(0.05));
        return [x + reach * Math.sin(angle), 0.035 + 0.03 * model.random(), z + reach * Math.cos(angle)];
      });
      for (let k = 1; k < rim.length; k++)
        model.face([[x, 0.015, z], rim[k - 1], rim[k]], paint, 0.85 + 0.12 * (k % 2));
    }
    for (let flower = 0; flower < flowers; flower++) {
      const [x, z] = [model.stray(1.1), model.stray(0.9)];
      for (const [ring, count, out, up] of [
        [0, 8, 0.24, 0.12],
        [1, 6, 0.13, 0.2],
      ])
        for (let k = 0; k < count; k++) {
          const angle = ((k + 0.5 * ring) / count) * 2 * Math.PI;
          const point = (turn: number, reach: number, y: number): Triple => [
            x + reach * Math.sin(angle + turn),
            y,
            z + reach * Math.cos(angle + turn),
          ];
          model.blade(
            [
              point(0, 0.03, 0.05),
              point(0.34, 0.6 * out, 0.05 + 0.5 * up),
              point(0, out, 0.05 + up),
              point(-0.34, 0.6 * out, 0.05 + 0.5 * up),
            ],
            petal,
            0.9 + 0.1 * ring,
          );
        }
      model.lump(at(x, 0.12, z), [0.05, 0.05, 0.05], heart);
    }
  };

const vine = p.paint('temple_vine', 0x4c6c40, 'Leaves');
const daylight = p.paint('dayGlow', 0xd4e6e0, null);
const wax = p.paint('lamp_wax', 0xf3dcb0, 'Leaves');
const lampGlow = p.paint('lampGlow', 0xffb45c, null);

/** An offering: a flame in a folded leaf that floats. */
function lotusLamp(model: SolidModel): void {
  for (const [count, out, up, turn] of [
    [8, 0.3, 0.1, 0],
    [7, 0.2, 0.19, 0.4],
  ])
    for (let k = 0; k < count; k++) {
      const angle = turn + (2 * Math.PI * k) / count;
      const point = (aside: number, reach: number, y: number): Triple => [
        reach * Math.sin(angle + aside),
        y,
        reach * Math.cos(angle + aside),
      ];
      model.blade(
        [point(0, 0.06, 0.02), point(0.42, 0.7 * out, 0.5 * up), point(0, out, up), point(-0.42, 0.7 * out, 0.5 * up)],
        k % 2 ? petal : wax,
      );
    }
  model.lump(at(0, 0.14, 0), [0.07, 0.1, 0.07], lampGlow, { rough: 0 });
}

/** Blades that lean apart, each bent near its tip. */
function reeds(model: SolidModel): void {
  for (let k = 0; k < 26; k++) {
    const [turn, out] = [6.28 * model.random(), 0.75 * Math.sqrt(model.random())];
    const [x, z, tall] = [out * Math.sin(turn), out * Math.cos(turn), 1 + 1.5 * model.random()];
    const [lean, wide] = [0.22 + 0.5 * out, 0.035 + 0.02 * model.random()];
    const point = (share: number, side: number): Triple => {
      const away = lean * tall * (0.25 * share + 0.55 * share ** 3);
      return [
        x + away * Math.sin(turn) + side * wide * (1 - share) * Math.cos(turn),
        tall * (share - 0.22 * share ** 3),
        z + away * Math.cos(turn) - side * wide * (1 - share) * Math.sin(turn),
      ];
    };
    const tone = 0.7 + 0.5 * model.random();
    model.blade([point(0, -1), point(0, 1), point(0.55, 1), point(0.55, -1)], reed, 0.8 * tone);
    model.blade([point(0.55, -1), point(0.55, 1), point(1, 0)], reed, tone);
  }
}

/** A fluted shaft that has sunk aside, half into the wall behind it, where nobody walks; its head lies beside it. */
function leaningColumn(model: SolidModel): void {
  const flutes = 14;
  const shaft = (place: Matrix4, length: number, foot: number, head: number): void =>
    model.turned(
      place,
      [
        [foot, 0],
        [head, length],
        [0, length + 0.06],
      ],
      marble,
      { sides: flutes, vary: 0.16, rough: 0.02 },
    );
  shaft(at(0.3, 0, 0.05, 0.1, -0.05, 0.24), 3.1, 0.62, 0.6);
  shaft(at(-0.42, 2.98, -0.05, 0.5, -0.07, 0.31), 3.4, 0.59, 0.55);
  shaft(at(1.4, 0.42, -0.25, 1.5, Math.PI / 2, 0), 1.9, 0.6, 0.58);
  model.box(at(-1.6, -0.2, 0.1, 0.3, 0.2, 0.3), [1.4, 0.6, 1], marble, { bevel: 0.08 });
  for (const [x, z, size] of [
    [1, 0.4, 0.34],
    [-0.7, 0.4, 0.3],
    [3.9, 0.2, 0.4],
    [-2.8, 0.1, 0.5],
  ])
    model.box(at(x, -0.1, z, 3 * model.random(), 0.2, model.stray(0.4)), [1.5 * size, size, size], marble, {
      jitter: 0.08,
      bevel: 0.05,
    });
}

/** Strands that hang from a ledge, the longest in the middle. Its top is at y 0 of a place three yards up. */
function hangingVines(model: SolidModel): void {
  for (let k = 0; k < 15; k++) {
    const [x, z] = [model.stray(0.95), 0.1 + 0.25 * model.random()];
    const drop = (1.1 + 1.8 * model.random()) * (1 - 0.5 * Math.abs(x));
    for (let y = 3, leaf = 0; y > 3 - drop; y -= 0.17, leaf++) {
      const [side, size] = [leaf % 2 ? 1 : -1, 0.09 + 0.05 * model.random()];
      const sway = x + 0.05 * Math.sin(3 * y + k);
      model.blade(
        [
          [sway, y, z],
          [sway + side * size, y - 0.3 * size, z + 0.05],
          [sway + 0.6 * side * size, y - 1.7 * size, z + 0.06],
        ],
        vine,
        0.65 + 0.6 * model.random(),
      );
    }
  }
}

/** In a gable, with the day behind its tracery. */
function roundWindow(model: SolidModel): void {
  const [radius, sill] = [4.6, 5];
  for (let k = 0; k < 20; k++) {
    const angle = ((k + 0.5) / 20) * 2 * Math.PI;
    model.box(
      at(radius * Math.sin(angle), sill + radius * Math.cos(angle) - 0.45, 0.2, 0, 0, -angle),
      [1.4, 0.9, 0.7],
      marble,
      { bevel: 0.06, closed: true },
    );
  }
  for (let k = 0; k < 8; k++) {
    if (k === 3) continue; // the water has broken it
    const [x, y] = [Math.sin((k / 8) * 2 * Math.PI), Math.cos((k / 8) * 2 * Math.PI)];
    model.beam([1.1 * x, sill + 1.1 * y, 0.16], [4.3 * x, sill + 4.3 * y, 0.16], 0.26, marble);
  }
  model.hoop(at(0, sill, 0.18), 1.35, 0.3, 0.3, marble, 12);
  const rim = Array.from(
    { length: 24 },
    (_, k): Triple => [4.4 * Math.sin((k / 12) * Math.PI), sill + 4.4 * Math.cos((k / 12) * Math.PI), 0.05],
  );
  for (let k = 0; k < 24; k++) model.face([[0, sill, 0.05], rim[(k + 1) % 24], rim[k]], daylight);
}

export const rows: ArtRow[] = [
  packRow('/models/dungeon/drowned_temple.glb', 3, {
    weeping_god: { build: weepingGod },
    god_hand_left: { build: godHand(-1) },
    god_hand_right: { build: godHand(1) },
    lily_bed: { build: lilies(13, 1) },
    lily_few: { build: lilies(6, 2) },
    lotus_lamp: { build: lotusLamp },
    temple_reeds: { build: reeds },
    hanging_vines: { build: hangingVines },
    round_window: { build: roundWindow },
    leaning_column: { build: leaningColumn },
  }),
];
