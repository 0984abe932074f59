// The floor of the square is the sky as it stood on the night that hasn't ended.

import { at, type Triple } from '../solid/faces';
import { tussock } from '../solid/growth';
import { lathe } from '../solid/lathe';
import type { Paint } from '../solid/paints';
import { around, type SolidModel, spread } from '../solid/solidModel';
import {
  darkStalk,
  gutter,
  indigoSlab,
  lilacPetal,
  midnight,
  moonlight,
  moonSilver,
  pearlPetal,
  rosePetal,
  stalk,
  sunBrass,
  tarnish,
} from './paints';

const SLAB = 0.11;
const INLAY = 0.14;
type Spot = readonly [x: number, z: number];

/** A flat piece that looks up. Its corners run from +z toward +x. */
function flat(model: SolidModel, corners: Spot[], y: number, paint: Paint, tone = 1): void {
  model.face(
    corners.map(([x, z]): Triple => [x, y, z]),
    paint,
    tone,
  );
}

const onRing = (out: number, turn: number): Spot => [out * Math.sin(turn), out * Math.cos(turn)];

function round(model: SolidModel, [x, z]: Spot, radius: number, y: number, paint: Paint, sides = 9, tone = 1): void {
  flat(
    model,
    around(sides).map((turn): Spot => [x + radius * Math.sin(turn), z + radius * Math.cos(turn)]),
    y,
    paint,
    tone,
  );
}

function stroke(model: SolidModel, from: Spot, to: Spot, width: number, paint: Paint): void {
  const length = Math.hypot(to[0] - from[0], to[1] - from[1]) || 1;
  const [x, z] = [((to[1] - from[1]) / length) * width * 0.5, (-(to[0] - from[0]) / length) * width * 0.5];
  const corners: Spot[] = [
    [from[0] - x, from[1] - z],
    [to[0] - x, to[1] - z],
    [to[0] + x, to[1] + z],
    [from[0] + x, from[1] + z],
  ];
  flat(model, corners, INLAY, paint);
}

function starStone(model: SolidModel, [x, z]: Spot, size: number, paint: Paint): void {
  for (const turn of around(4)) {
    const ray: Spot[] = [[0, 0], onRing(0.3 * size, turn - 0.78), onRing(size, turn), onRing(0.3 * size, turn + 0.78)];
    flat(
      model,
      ray.map(([dx, dz]): Spot => [x + dx, z + dz]),
      INLAY + 0.015,
      paint,
    );
  }
}

function slabs(model: SolidModel, [from, to]: Spot, count: number, paints: readonly Paint[], share = 1): void {
  for (const turn of around(count)) {
    if (model.random() > share) continue;
    const half = Math.PI / count - 0.03 / to;
    const [outer, y] = [to + (share < 1 ? model.stray(0.35) : 0), SLAB + model.stray(0.012)];
    const corners = [
      onRing(from, turn - half),
      onRing(outer, turn - half),
      onRing(outer, turn + half),
      onRing(from, turn + half),
    ];
    flat(model, corners, y, model.pick(paints), 0.88 + model.stray(0.12));
  }
}

/** As much of it as shows at its `age`: 0 is a new moon and 0.5 a full one. */
function phase(model: SolidModel, turn: number, out: number, radius: number, age: number): void {
  const [x, z] = onRing(out, turn);
  round(model, [x, z], radius + 0.1, INLAY - 0.012, tarnish, 12);
  round(model, [x, z], radius, INLAY, midnight, 12);
  const edge = Math.cos(2 * Math.PI * age);
  const rows = spread(-1, 1, 9);
  const place = (across: number, up: number): Spot => [
    x + radius * (across * Math.cos(turn) + up * Math.sin(turn)),
    z + radius * (-across * Math.sin(turn) + up * Math.cos(turn)),
  ];
  for (let k = 1; k < rows.length; k++) {
    const spans = [rows[k - 1], rows[k]].map((up) => {
      const wide = Math.sqrt(Math.max(0, 1 - up * up));
      return age <= 0.5 ? [edge * wide, wide] : [-wide, -edge * wide];
    });
    flat(
      model,
      [
        place(spans[0][0], rows[k - 1]),
        place(spans[1][0], rows[k]),
        place(spans[1][1], rows[k]),
        place(spans[0][1], rows[k - 1]),
      ],
      INLAY + 0.015,
      pearlPetal,
    );
  }
}

const PHASES = 12;
const MOONS = 4;

/** Moons in all their phases round the well. Where there should be a new one, somebody has laid a sun: it is for the fire. */
export function skyFloor(model: SolidModel): void {
  // Or the joints would show the rosy ground.
  round(model, [0, 0], 6.6, SLAB - 0.03, gutter, 22);
  slabs(model, [1.5, 2.05], 12, [moonSilver, tarnish]);
  slabs(model, [2.1, 2.95], 14, [midnight, indigoSlab]);
  slabs(model, [3, 5], 24, [indigoSlab]);
  slabs(model, [5.05, 5.3], 36, [tarnish, moonSilver]);
  slabs(model, [5.35, 6.6], 22, [midnight, midnight, indigoSlab]);
  slabs(model, [6.65, 7.8], 26, [midnight, indigoSlab], 0.72);
  for (const [k, turn] of around(PHASES).entries())
    if (k !== PHASES / 2) phase(model, turn, MOONS, 0.62, (k / PHASES + 0.5) % 1);
  for (const [k, turn] of around(16).entries()) {
    const [x, z] = [0, -MOONS];
    const [far, side] = [k % 2 ? 1.15 : 1.5, 0.13];
    const ray = [onRing(0.7, turn - side), onRing(far, turn), onRing(0.7, turn + side)];
    flat(
      model,
      ray.map(([dx, dz]): Spot => [x + dx, z + dz]),
      INLAY + 0.01,
      sunBrass,
    );
  }
  round(model, [0, -MOONS], 0.85, INLAY + 0.02, sunBrass, 14);
  for (const [k, turn] of around(8, 0.3).entries()) {
    let last: Spot | undefined;
    for (let point = 0; point < 4; point++) {
      const spot = onRing(5.6 + 0.85 * model.random(), turn + 0.17 * point + model.stray(0.04));
      if (last) stroke(model, last, spot, 0.06, tarnish);
      starStone(model, spot, point === k % 4 ? 0.36 : 0.2, moonSilver);
      last = spot;
    }
  }
  for (const turn of around(9, 0.1))
    starStone(model, onRing(2.5, turn + model.stray(0.1)), 0.18 + 0.1 * model.random(), moonSilver);
  // Between the outermost slabs the night has come up again.
  for (const turn of around(17))
    tussock(model, at(7.7 * Math.sin(turn + 0.1), 0, 7.7 * Math.cos(turn + 0.1)), 0.3, stalk, 4);
}

/** Stars to walk on, joined as charts join them. The next one is always in sight. */
export function starPath(model: SolidModel): void {
  const spots: Spot[] = [-3.5, -2.3, -1.2, 0, 1.15, 2.3, 3.4].map((z, k) => [
    (k % 2 ? 0.55 : -0.5) + model.stray(0.25),
    z,
  ]);
  for (const [k, spot] of spots.entries()) {
    const radius = [0.66, 0.42, 0.5][k % 3] + model.stray(0.05);
    lathe(model, at(spot[0], 0, spot[1]), [1.06 * radius, 0, radius, SLAB, 0, SLAB], k % 2 ? indigoSlab : midnight, 9);
    if (k > 0) stroke(model, spots[k - 1], spot, 0.08, tarnish);
    starStone(model, spot, 0.62 * radius, k % 3 ? moonSilver : moonlight);
  }
  stroke(model, spots[6], [0, 4], 0.08, tarnish);
  stroke(model, [0, -4], spots[0], 0.08, tarnish);
}

/** What comes up along every wall here, whether one has planted it or not. */
export function nightBorder(model: SolidModel): void {
  for (const x of spread(-1.2, 1.2, 7))
    tussock(
      model,
      at(x + model.stray(0.12), 0, model.stray(0.2)),
      0.55 + 0.3 * model.random(),
      model.pick([stalk, darkStalk]),
      5,
    );
  for (const x of [-0.95, -0.3, 0.5, 1.1]) {
    const [height, z] = [0.4 + 0.35 * model.random(), 0.12 + model.stray(0.2)];
    for (const turn of around(5)) {
      const [out, up] = [0.2, height + 0.1];
      model.blade(
        [
          [x, height, z],
          [x + out * Math.sin(turn - 0.5), up, z + out * Math.cos(turn - 0.5)],
          [x + out * Math.sin(turn + 0.5), up, z + out * Math.cos(turn + 0.5)],
        ],
        x > 0 ? pearlPetal : rosePetal,
      );
    }
  }
}

/** They fall all night, and it is always night. */
export function fallenPetals(model: SolidModel): void {
  for (const turn of around(22)) {
    const out = 1.5 * Math.sqrt(model.random());
    const [size, lift] = [0.09 + 0.07 * model.random(), 0.1 + 0.05 * model.random()];
    model.within(at(out * Math.sin(turn), lift, 0.75 * out * Math.cos(turn), 6 * model.random()), () =>
      model.blade(
        [
          [0, 0, size],
          [0.55 * size, 0.02, 0],
          [0, 0, -size],
          [-0.55 * size, 0.03, 0],
        ],
        model.pick([rosePetal, pearlPetal, pearlPetal, lilacPetal]),
      ),
    );
  }
  tussock(model, at(0.3, 0, 0.1), 0.2, stalk, 4);
}
