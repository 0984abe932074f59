// Where bandits, diggers, mudfins and one fisherman have made themselves at home.

import { DOCK_DECK, DOCK_PILES } from '../../../../src/game/content/models/sizes';
import { fourCorners } from '../solid/block';
import { at, between, type Triple } from '../solid/faces';
import { coals } from '../solid/fires';
import { beddedRock } from '../solid/growth';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import * as wares from '../solid/wares';
import { archFill, casement, plankDoor } from '../town/fittings';
import { gableRoof } from '../town/roofs';

const ash = p.paint('wood_ash', 0x8f8a86, 'Rock');
const charcoal = p.paint('charcoal', 0x2c2724, 'Rock');
const sootyRock = p.paint('sooty_rock', 0x5c5752, 'Rock');

export function tent(model: SolidModel): void {
  const canvas = (side: number, down: number, z: number): Triple => {
    const slack = Math.cos((z / 1.5) * (Math.PI / 2));
    return [side * 1.55 * down, 2 * (1 - down) - 0.16 * Math.sin(down * Math.PI) - 0.12 * slack * (1 - down), z];
  };
  const seams = spread(-1.5, 1.5, 5);
  for (const side of bothSides) {
    for (let k = 1; k < seams.length; k++) {
      const tone = 1 + model.stray(0.08);
      for (const [top, foot] of [
        [0, 0.35],
        [0.35, 0.72],
        [0.72, 0.84],
        [0.84, 1],
      ]) {
        model.sheet(
          [
            canvas(side, foot, seams[k - 1]),
            canvas(side, foot, seams[k]),
            canvas(side, top, seams[k]),
            canvas(side, top, seams[k - 1]),
          ],
          top === 0.72 ? p.redCloth : p.sacking,
          tone,
        );
      }
    }
    for (const z of [-1.55, 1.55]) {
      model.pole([side * 1.6, 0, z], [-side * 0.22, 2.28, z], 0.055, p.bark, { sides: 5 });
      model.box(at(side * 1.64, 0, z * 1.05, 0, 0, -side * 0.3), [0.08, 0.3, 0.08], p.paleWood);
    }
    model.sheet(
      [canvas(side, 0, 1.5), canvas(side, 1, 1.5), [side * 0.95, 0, 1.56], [side * 0.85, 0.7, 1.58]],
      p.sacking,
      0.9,
    ); // the flap, tied back
  }
  model.pole([0, 2.03, -1.7], [0, 2.03, 1.7], 0.05, p.bark, { sides: 5 });
  model.sheet([canvas(-1, 1, -1.5), canvas(1, 1, -1.5), canvas(1, 0, -1.5)], p.sacking, 0.85);
  // The dark within keeps clear of the canvas, which sags.
  const dark = (side: number, down: number) => canvas(0.92 * side, down, 1.1);
  for (const top of [0, 0.5])
    model.face([dark(-1, top + 0.5), dark(1, top + 0.5), dark(1, top), dark(-1, top)], p.gloom);
  model.within(at(0.04, 0.05, 0), () =>
    model.sheet([canvas(1, 0.6, -0.2), canvas(1, 0.6, 0.45), canvas(1, 0.36, 0.5), canvas(1, 0.37, -0.15)], p.teal),
  );
  model.pole([-0.5, 0.16, 1.3], [0.35, 0.16, 1.38], 0.16, p.redCloth);
}

export function crate(model: SolidModel): void {
  wares.crate(model, at(0, 0, 0), 0.88);
  model.box(at(0.12, 0, 0), [0.06, 0.9, 0.9], p.sacking);
}

export function barrel(model: SolidModel): void {
  wares.barrel(model, at(0, 0, 0), 1.04);
}

/** Stones that were to hand, a bed of ash, and logs that lean on each other until they have burnt through. */
export function campfire(model: SolidModel): void {
  for (const [k, angle] of around(9).entries()) {
    const size = [1, 0.78, 1.12][k % 3];
    const out = 0.47 + model.stray(0.02);
    model.lump(
      at(out * Math.sin(angle), 0.06, out * Math.cos(angle), angle + model.stray(0.3)),
      [0.17 * size, 0.14 * size, 0.125 * size],
      k % 4 === 1 ? sootyRock : p.rock,
      { rough: 0.2 },
    );
  }
  model.turned(
    at(0, 0, 0),
    [
      [0.46, 0],
      [0.3, 0.05],
      [0, 0.06],
    ],
    ash,
    { sides: 9, rough: 0.08, vary: 0.1 },
  );
  coals(model, at(0, 0.05, 0), [0.28, 0.28], charcoal);
  for (const [k, angle] of around(5, 0.2).entries()) {
    const [x, z] = [Math.sin(angle), Math.cos(angle)];
    const far: Triple = [0.37 * x, 0.07, 0.37 * z];
    const near: Triple = [-0.04 * x, 0.27 + 0.03 * (k % 2), -0.04 * z];
    const burnt = between(far, near, 0.4);
    model.pole(far, burnt, 0.06, p.bark, { sides: 6 });
    model.pole(burnt, near, 0.06, charcoal, { taper: 0.6, sides: 6 });
  }
}

export function brazier(model: SolidModel): void {
  for (const angle of around(4)) {
    const [x, z] = [Math.sin(angle), Math.cos(angle)];
    model.beam([0.45 * x, 0, 0.45 * z], [0.1 * x, 0.6, 0.1 * z], 0.07, p.iron);
    model.beam([0.1 * x, 0.6, 0.1 * z], [0.46 * x, 1.45, 0.46 * z], 0.07, p.iron);
  }
  model.turned(
    at(0, 0.95, 0),
    [
      [0, 0],
      [0.28, 0.08],
      [0.46, 0.34],
      [0.38, 0.34],
    ],
    p.iron,
  );
  coals(model, at(0, 1.24, 0), [0.3, 0.3], charcoal);
}

/** Runs along z; its far end is at +z. */
export function dock(model: SolidModel): void {
  for (const z of spread(-4.3, 4.3, 21)) {
    model.box(
      at(model.stray(0.05), DOCK_DECK - 0.1, z, model.stray(0.015)),
      [2.75, 0.1, 0.4],
      model.random() < 0.2 ? p.oak : p.driftwood,
      { vary: 0.18, closed: true },
    );
  }
  for (const side of bothSides) {
    const x = side * DOCK_PILES.x;
    model.beam([side * 1.1, DOCK_DECK - 0.2, -4.4], [side * 1.1, DOCK_DECK - 0.2, 4.4], 0.2);
    for (const z of DOCK_PILES.z) {
      model.pole([x, 0, z], [x + model.stray(0.02), 1.55 + model.stray(0.05), z], DOCK_PILES.radius, p.bark, {
        ends: p.paleWood,
      });
      model.turned(
        at(x, 1.2, z),
        [
          [0.165, 0],
          [0.165, 0.14],
        ],
        p.sacking,
        { sides: 6 },
      );
    }
  }
}

export function dockHut(model: SolidModel): void {
  model.box(at(0, 0, 0), [2.8, 2.1, 2.3], p.timber, { bevel: 0 });
  for (const [side, turn] of around(4).entries()) {
    const [half, out] = side % 2 ? [1.15, 1.4] : [1.4, 1.15];
    for (const x of spread(0.17 - half, half - 0.17, Math.round(half / 0.175))) {
      const height = side % 2 ? 2.8 - 0.6 * Math.abs(x) : 2.15;
      model.box(at(0, 0, 0, turn).multiply(at(x, 0, out)), [0.33, height, 0.08], p.driftwood, { vary: 0.2 });
    }
  }
  gableRoof(model, { length: 3.3, run: 1.45, eaves: 2.05, ridge: 2.9, paint: p.thatch, shingle: 0.7 });
  plankDoor(model, at(-0.5, 0, 1.18).multiply(at(0, 0, 0).makeScale(0.9, 0.88, 1)), p.teal);
  casement(model, at(0, 1, -1.19, Math.PI), { size: 0.7, shutters: p.teal });
  model.hoop(at(-1.48, 1.5, 0, -Math.PI / 2), 0.36, 0.14, 0.12, p.redCloth);
  casement(model, at(1.44, 1, 0, Math.PI / 2), { size: 0.7, shutters: null });
  for (const k of spread(0, 1, 5)) {
    model.beam([0.45 + 0.8 * k, 1.8, 1.23], [0.4 + 0.6 * k, 0.55 + 0.2 * k, 1.26], 0.025, p.sacking);
    model.beam([0.44, 1.75 - 1.1 * k, 1.25], [1.25 - 0.22 * k, 1.72 - 0.95 * k, 1.25], 0.025, p.sacking);
  }
  for (const x of [0.55, 0.9, 1.2]) model.lump(at(x, 1.72, 1.29), [0.07, 0.09, 0.07], p.pumpkin);
}

export function mudHut(model: SolidModel): void {
  model.turned(
    at(0, 0, 0),
    [
      [1.75, 0],
      [1.72, 0.6],
      [1.5, 1.25],
      [1.1, 1.8],
      [0.5, 2.2],
    ],
    p.mud,
    { sides: 11, rough: 0.04, vary: 0.1 },
  );
  for (const [y, radius] of [
    [1.5, 1.5],
    [1.9, 1.05],
  ])
    model.turned(
      at(0, y, 0),
      [
        [radius * 0.7, 0.1],
        [radius, 0],
        [radius * 0.3, 0.6],
      ],
      p.thatch,
      { sides: 15, rough: 0.1, vary: 0.16 },
    );
  for (const angle of around(7))
    model.pole([0, 2.25, 0], [0.4 * Math.sin(angle), 2.75 + model.stray(0.05), 0.4 * Math.cos(angle)], 0.07, p.straw, {
      taper: 0.3,
      sides: 4,
    });
  for (const angle of around(9, 0.5)) {
    model.within(at(0, 0, 0, angle), () => {
      model.pole([0, 0, 1.76], [0, 0.7, 1.74], 0.06, p.paleWood, { sides: 4 });
      model.pole([0, 0.68, 1.74], [0, 1.55, 1.38], 0.06, p.paleWood, { sides: 4 });
    });
  }
  for (const angle of around(9).slice(1))
    model.lump(
      at(0, 0, 0, angle).multiply(at(0, 0.85, 1.6, 0, -0.3)),
      [0.2, 0.24, 0.08],
      model.pick([p.teal, p.bone, p.blossom]),
    ); // shells
  model.within(at(0, 0, 1.62), () => {
    model.turned(
      at(0, 0.45, -0.6, 0, Math.PI / 2),
      [
        [0.7, 0],
        [0.68, 0.7],
        [0.5, 0.76],
      ],
      p.mud,
      { rough: 0.05 },
    );
    archFill(model, 1, 0.98, 0.13, p.gloom);
    // the skull of a fish that must have been a story
    model.turned(
      at(0, 1.36, -0.3, 0, Math.PI / 2),
      [
        [0, 0],
        [0.27, 0.05],
        [0.22, 0.3],
        [0.06, 0.5],
        [0, 0.5],
      ],
      p.bone,
      { sides: 6 },
    );
    for (const side of bothSides) {
      model.lump(at(side * 0.17, 1.46, -0.04), [0.07, 0.07, 0.07], p.gloom);
      for (const z of [-0.05, 0.08])
        model.pole([side * 0.1, 1.28, z], [side * 0.11, 1.1, z + 0.03], 0.035, p.bone, { taper: 0.1, sides: 4 });
    }
  });
}

export function mineMouth(model: SolidModel): void {
  beddedRock(model, at(0, 0, -1.3), [3.3, 5.6, 1.1], { bed: 0.8, narrowing: 0.2 });
  beddedRock(model, at(0, 3.3, -0.1), [3, 1.7, 1.4], { bed: 0.7, narrowing: 0.25 });
  for (const side of bothSides) {
    beddedRock(model, at(side * 2.6, 0, 0), [1, 3.5, 1.4], { bed: 0.7, narrowing: 0.05, turf: false });
    for (const z of [0.7, 1.55]) model.beam([side * 1.6, 0, z], [side * 1.45, 3.1, z], 0.38, z > 1 ? p.oak : p.timber);
    model.beam([side * 1.47, 2.2, 1.58], [side * 0.7, 3.1, 1.58], 0.22, p.oak);
    for (const y of [0.5, 2.6]) model.box(at(side * (1.6 - 0.05 * y), y, 1.55), [0.44, 0.12, 0.44], p.iron);
    wares.lantern(model, at(side * 2, 2.2, 1.75), 0.8, p.glint);
    model.beam([side * 2, 2.75, 1.75], [side * 2, 3.1, 1.7], 0.03, p.iron);
  }
  for (const z of [0.7, 1.6]) model.beam([-2.2, 3.2, z], [2.2, 3.28, z], 0.44, p.oak);
  for (const x of spread(-1.8, 1.8, 8))
    model.box(at(x, 3.45, 1.3, model.stray(0.05), 0.1), [0.48, 0.1, 1.3], p.driftwood, { vary: 0.2, closed: true });
  model.box(at(0, 0, 0.1), [3.3, 3.3, 0.7], p.gloom, { vary: 0 });
  model.face(
    [
      [-1.4, 0.12, 1.1],
      [1.4, 0.12, 1.1],
      [1.4, 0.2, 0.4],
      [-1.4, 0.2, 0.4],
    ],
    p.gloom,
  );
  // Crossed picks: the sign of a mine.
  for (const side of bothSides) {
    model.within(at(0, 3.3, 1.86, 0, 0, side * 0.7), () => {
      model.box(at(0, -0.45, 0), [0.07, 0.95, 0.05], p.paleWood);
      model.box(at(0, 0.42, 0), [0.56, 0.1, 0.07], p.steel, { taper: 0.5, closed: true });
    });
  }
}

export function mineCart(model: SolidModel): void {
  for (const [x, z] of fourCorners) model.disc(at(x * 0.45, 0.22, z * 0.42, (x * Math.PI) / 2), 0.22, 0.08, p.iron, 8);
  model.box(at(0, 0.25, 0), [0.8, 0.62, 1.2], p.oak, { taper: 1.22, closed: true });
  model.box(at(0, 0.76, 0), [1.04, 0.1, 1.52], p.iron, { closed: true });
  for (let k = 0; k < 7; k++)
    model.lump(
      at(model.stray(0.22), 0.9 + 0.08 * model.random(), k * 0.16 - 0.48),
      [0.22, 0.18, 0.2],
      k % 3 ? p.rock : p.copper,
    );
}

export function boulders(model: SolidModel): void {
  model.lump(at(0, 0.6, 0), [1.75, 2.2, 1.5], p.rock, { rough: 0.14 });
  for (const angle of around(4, 0.3))
    model.lump(
      at(1.35 * Math.sin(angle), 0.3, 1.2 * Math.cos(angle), angle),
      [0.9, 0.7 + 0.6 * model.random(), 0.75],
      p.rock,
    );
}

/** Sharpened stakes, leaning outward toward +z. */
export function stakes(model: SolidModel): void {
  for (const x of spread(-1.8, 1.8, 11)) {
    const top: Triple = [x + model.stray(0.08), 1.5 + model.stray(0.25), 0.2 + model.stray(0.06)];
    model.pole([x, -0.2, -0.15], top, 0.17, p.bark);
    model.pole(top, between([x, -0.2, -0.15], top, 1.22), 0.17, p.paleWood, { taper: 0.05 });
  }
  model.pole([-1.95, 0.9, -0.15], [1.95, 0.98, -0.15], 0.07, p.oak);
}

export function warBanner(model: SolidModel): void {
  model.pole([0, 0, 0], [0.06, 3.5, 0], 0.07, p.bark);
  wares.banner(model, at(0.05, 3.25, 0.1), 0.9, 1.7, p.redCloth, p.gloom);
  wares.skull(model, at(0.06, 3.45, 0), 0.34);
  for (const angle of around(4))
    model.lump(at(0.2 * Math.sin(angle), 0.08, 0.2 * Math.cos(angle)), [0.18, 0.15, 0.18], p.rock);
}
