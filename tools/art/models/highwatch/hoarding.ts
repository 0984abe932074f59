// What stands on a Highwatch wall: a gallery of oiled boards, wider than the stone below, under a hood of slate.

import type { Matrix4 } from 'three';
import { at, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import * as p from '../solid/paints';
import { lapped, type Slope } from '../solid/slope';
import { around, type SolidModel, spread } from '../solid/solidModel';
import { bronze, darkOiled, freshPlank, granite, hornPane, oiled, paleSlate, quoin, slate, watchBlue } from './paints';
import { snowOn } from './snowfall';

interface Hood {
  /** Half sizes at the eaves. */
  x: number;
  z: number;
  eaves: number;
  ridge: number;
  /** Half the ridge's length, along x. */
  along?: number;
  /** From which share of the slope the snow lies on each side: front, right, back, left. */
  snow?: readonly number[];
}

const SLATE = 0.78;
const HOLLOW = 0.05;

/** Steep and hipped: whatever lands on it should think better of it. */
export function hood(model: SolidModel, { x, z, eaves, ridge, along = 0, snow = [0.62, 0.5, 0.15, 0.3] }: Hood): void {
  const drawnIn = (up: number) => (1 - up) * (1 - HOLLOW * Math.sin(up * Math.PI));
  for (const [k, turn] of around(4).entries()) {
    const [half, deep, kept, keptDeep] = k % 2 ? [z, x, 0, along] : [x, z, along, 0];
    const slope: Slope = (share, up, lift) => [
      share * (kept + (half - kept) * drawnIn(up) + 0.4 * lift),
      eaves + (ridge - eaves) * up + 0.6 * lift,
      keptDeep + (deep - keptDeep) * drawnIn(up) + 0.8 * lift,
    ];
    model.within(at(0, 0, 0, turn), () => {
      const rows = Math.max(3, Math.round(Math.hypot(deep, ridge - eaves) / 0.6));
      const covered = snow[k];
      for (let row = 0; row < rows; row++) {
        const [foot, top] = [row / rows, Math.min(1, (row + 1.2) / rows)];
        if (foot > covered + 0.14) continue;
        const width = 2 * slope(1, foot, 0)[0];
        const joints = spread(-1, 1, Math.max(2, Math.round(width / SLATE) + 1));
        for (let j = 1; j < joints.length; j++) {
          const [left, right] = [joints[j - 1], joints[j]];
          const { upper, end } = lapped(slope, [left, right], [foot, top], 0.1 + model.stray(0.035));
          const paint = model.random() < 0.25 ? paleSlate : slate;
          const tone = 0.88 + model.stray(0.14);
          model.face(upper, paint, tone);
          model.face(end, paint, 0.5 * tone);
        }
      }
      if (covered < 1) snowOn(model, slope, covered, Math.max(3, Math.round(half / 0.55)));
      for (const [low, high] of [
        [0, 0.4],
        [0.4, 0.97],
      ])
        model.beam(slope(1, low, 0.06), slope(1, high, 0.06), 0.17, slate, 0.17);
      // Boards under the slates, else the sky shines through the joints; and the underside, which one sees from the ground.
      for (const [low, high] of [
        [0, 0.5],
        [0.5, 1],
      ])
        model.face(
          [slope(-1, low, -0.02), slope(1, low, -0.02), slope(1, high, -0.02), slope(-1, high, -0.02)],
          slate,
          0.4,
        );
      model.face([slope(1, 0, -0.03), slope(-1, 0, -0.03), [0, eaves + 0.05, 0]], darkOiled, 0.7);
    });
  }
}

interface Gallery {
  /** Half sizes of its outside. */
  x: number;
  z: number;
  from: number;
  to: number;
  /** How far it stands out from the stone. */
  reach?: number;
  /** Windows on each side: front, right, back, left. */
  windows?: readonly number[];
}

/** Boards on brackets all round a tower. */
export function gallery(model: SolidModel, { x, z, from, to, reach = 0.5, windows = [2, 2, 1, 1] }: Gallery): void {
  for (const [k, turn] of around(4).entries()) {
    const [half, deep] = k % 2 ? [z, x] : [x, z];
    model.within(at(0, 0, 0, turn), () => {
      boards(model, at(0, from, deep), half, to - from);
      model.face(
        [
          [half, from, deep],
          [-half, from, deep],
          [-half + reach, from, deep - reach - 0.1],
          [half - reach, from, deep - reach - 0.1],
        ],
        darkOiled,
        0.6,
      );
      model.beam([-half - 0.06, from + 0.08, deep + 0.05], [half + 0.06, from + 0.08, deep + 0.05], 0.2, darkOiled);
      for (const along of spread(-half + reach + 0.1, half - reach - 0.1, Math.max(2, Math.round(half / 0.8) + 1)))
        model.beam([along, from - 0.85, deep - reach - 0.02], [along, from + 0.02, deep - 0.08], 0.18, darkOiled);
      const count = windows[k];
      for (const along of count > 1 ? spread(-0.52 * half, 0.52 * half, count) : [0].slice(0, count))
        hatch(model, at(along, from + 0.36 * (to - from), deep + 0.05), 0.62, 0.44 * (to - from));
    });
  }
}

/** Upright ones, over a width of twice `half`. */
export function boards(model: SolidModel, place: Matrix4, half: number, height: number): void {
  const count = Math.max(2, Math.round((2 * half) / 0.42));
  const width = (2 * half) / count;
  model.within(place, () => {
    // Behind them, lest one look through the joints.
    model.face(
      [
        [-half, 0, -0.02],
        [half, 0, -0.02],
        [half, height, -0.02],
        [-half, height, -0.02],
      ],
      darkOiled,
      0.4,
    );
    for (let k = 0; k < count; k++) {
      const [left, right] = [-half + k * width, -half + (k + 1) * width];
      const [out, foot] = [0.03 + 0.05 * model.random(), -0.1 * model.random()];
      const paint = model.random() < 0.06 ? freshPlank : model.random() < 0.3 ? darkOiled : oiled;
      const tone = 0.85 + model.stray(0.15);
      const [a, b]: Triple[] = [
        [left, foot, out],
        [right - 0.03, foot, out],
      ];
      model.face([a, b, [b[0], height, out], [a[0], height, out]], paint, tone);
      model.face([b, [right, foot, -0.02], [right, height, -0.02], [b[0], height, out]], paint, 0.45);
    }
  });
}

/** A flap on hinges, propped open over the light of a fire. */
export function hatch(model: SolidModel, place: Matrix4, width: number, height: number): void {
  const half = width / 2;
  model.within(place, () => {
    model.box(at(0, 0, 0), [width, height, 0.08], hornPane, { vary: 0 });
    model.box(at(0, 0, 0.04), [0.06, height, 0.05], darkOiled);
    model.box(at(0, -0.1, 0.05), [width + 0.2, 0.1, 0.16], darkOiled, { closed: true });
    const flap: Triple[] = [
      [-half - 0.06, 0.62 * height, 0.42],
      [half + 0.06, 0.62 * height, 0.42],
      [half + 0.06, height + 0.06, 0.06],
      [-half - 0.06, height + 0.06, 0.06],
    ];
    model.sheet(flap, oiled, 1);
  });
}

/** Tall and narrow, and lit: one shoots out of it, and hangs one's socks in it. */
export function loophole(model: SolidModel, place: Matrix4, height = 1.05, width = 0.26): void {
  model.within(place, () => {
    model.box(at(0, -0.16, -0.02), [width + 0.4, height + 0.3, 0.14], quoin);
    model.box(at(0, 0, 0.06), [width, height, 0.06], hornPane, { vary: 0 });
    model.box(at(0, 0.55 * height, 0.08), [width + 0.02, 0.07, 0.07], p.iron);
  });
}

export function ironDoor(model: SolidModel, place: Matrix4, width = 1.15): void {
  const half = width / 2;
  model.within(place, () => {
    for (const side of [-1, 1])
      for (const [k, y] of [0, 0.62, 1.24, 1.86].entries())
        model.box(at(side * (half + 0.17), y, 0), [k % 2 ? 0.32 : 0.44, 0.6, 0.26], quoin);
    model.box(at(0, 2.2, 0.02), [width + 0.9, 0.42, 0.34], quoin, { closed: true });
    for (const x of spread(-half + 0.14, half - 0.14, 4))
      model.box(at(x, 0.12, 0.03), [width / 4 - 0.02, 2.1, 0.09], watchBlue, { vary: 0.15 });
    for (const y of [0.5, 1.65]) model.box(at(0, y, 0.09), [width - 0.06, 0.13, 0.06], p.iron);
    model.box(at(0, 0, 0.35), [width + 0.7, 0.18, 0.8], granite[2], { closed: true });
  });
}

/** Upright, with its head at `height`: each of the forty-one has a roof, a rack or a man to keep it. */
export function spear(model: SolidModel, [x, y, z]: Triple, height: number, pennon = false): void {
  model.beam([x, y, z], [x, y + height - 0.5, z], 0.075, p.paleWood);
  lathe(model, at(x, y + height - 0.55, z), [0.05, 0, 0.13, 0.14, 0, 0.55], p.steel, 4);
  if (pennon) {
    const top = y + height - 0.65;
    model.sheet(
      [
        [x, top - 0.42, z],
        [x + 0.85, top - 0.16, z + 0.12],
        [x, top, z],
      ],
      watchBlue,
    );
  }
}

/** A cap of bronze under a spear, so that the wet stays out. */
export function finial(model: SolidModel, x: number, ridge: number, z: number, height: number): void {
  lathe(model, at(x, ridge - 0.25, z), [0.26, 0, 0.12, 0.35, 0.05, 0.42], bronze, 6);
  spear(model, [x, ridge, z], height, true);
}
