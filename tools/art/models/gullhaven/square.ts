// What the square is: her deck, her hatch, and the mast that held the landing's bell when all else went.

import { at, between, type Triple } from '../solid/faces';
import { lathe, shard } from '../solid/lathe';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { boathook, canvas, coil, gull, hatch, oar, sternLantern, strawSailor } from './fittings';
import {
  bellBronze,
  boatBlue,
  hemp,
  hookSteel,
  ironwork,
  limewash,
  ochre,
  oilskin,
  paleLead,
  redLead,
  sailcloth,
  sawn,
  shipOak,
  silvered,
  tarBlue,
} from './paints';
import { boat } from './shipwright';

/** Her hatch, and the capstan that has only ever brought up water since. */
export function capstanWell(model: SolidModel): void {
  for (const turn of around(8))
    model.within(at(0, 0, 0, turn), () => {
      model.box(at(0, 0, 1.24), [1.12, 0.72, 0.26], limewash, { vary: 0.1 });
      model.box(at(0, 0.72, 1.24), [1.22, 0.12, 0.4], shipOak, { closed: true });
    });
  lathe(model, at(0, 0.3, 0), [1.2, 0, 0, 0], p.water, 8);
  model.box(at(0, 0.66, 0, 0.4), [2.5, 0.22, 0.5], shipOak, { closed: true });
  lathe(model, at(0, 0.88, 0), [0.5, 0, 0.34, 0.25, 0.3, 0.7, 0.46, 0.85, 0.46, 1.12, 0, 1.18], redLead, 8);
  lathe(model, at(0, 1.12, 0), [0.35, 0, 0.38, 0.14, 0.34, 0.3], hemp, 8);
  for (const turn of around(6)) {
    const out = (reach: number): Triple => [reach * Math.sin(turn), 1.86, reach * Math.cos(turn)];
    model.beam(out(0.3), out(1.42), 0.09, sawn);
  }
  lathe(model, at(0.75, 0.84, 0.9), [0.17, 0, 0.22, 0.34, 0.18, 0.3, 0, 0.28], silvered, 7);
}

const BREAK = 14.2;

/** It went in a storm, and has been lashed, wedged and bound with all that could be spared. */
export function bellMast(model: SolidModel): void {
  const foot: Triple = [0, 0, 0];
  const top: Triple = [0, BREAK, 0];
  model.pole(foot, top, 0.5, shipOak, { taper: 0.68, sides: 9 });
  for (const [k, share] of [0.05, 0.14, 0.23, 0.36, 0.5, 0.64, 0.86].entries()) {
    const [x, y, z] = between(foot, top, share);
    const radius = 0.5 * (1 - 0.32 * share) + 0.05;
    lathe(model, at(x, y, z), [radius, 0, radius, k % 2 ? 0.5 : 0.24], k % 2 ? hemp : ironwork, 9);
  }
  for (const turn of around(6))
    model.within(at(0, 0, 0, turn), () => model.beam([0, 0, 0.72], [0, 0.75, 0.42], 0.2, sawn));
  for (const turn of around(6))
    shard(model, at(0, BREAK - 0.4, 0, turn).multiply(at(0, 0, 0.2, 0, 0.08)), 1.1 + 0.9 * model.random(), 0.16, sawn);
  // Shrouds and their ratlines.
  for (const side of bothSides) {
    const rope = (z: number, share: number): Triple => [
      side * (0.85 - 0.5 * share),
      0.9 + 10.6 * share,
      z * (1 - 0.85 * share),
    ];
    for (const z of [-0.6, 0, 0.6]) model.beam(rope(z, 0), rope(z, 1), 0.045, hemp);
    for (const share of spread(0.06, 0.9, 12)) model.beam(rope(-0.6, share), rope(0.6, share), 0.035, hemp);
    model.box(at(0.82 * side, 0.72, 0), [0.3, 0.16, 1.5], shipOak, { closed: true });
  }
  coil(model, at(0.2, 0.75, 0.75), 0.3, 0.2);
}

/** Yards from the mast to the middle of the bell. */
const BELL_AT = 2.15;

/** All that hangs in the mast, drawn round its axis. */
export function bellYard(model: SolidModel): void {
  const onYard = (x: number): Triple => [x, 10.5 + 0.1 * x, 0.55];
  model.pole(onYard(0), onYard(6.6), 0.25, shipOak, { taper: 0.5 });
  model.pole(onYard(0), onYard(-6.6), 0.25, shipOak, { taper: 0.5 });
  for (const x of [-0.5, 0.5]) model.beam(onYard(x), [0, 9.6, -0.4], 0.12, ironwork);
  bell(model);
  tornSail(model, onYard);
  nest(model);
  // Her topmast, which has not quite come down.
  model.pole([0.4, 14.4, 0.2], [5.4, 11.5, -0.5], 0.27, shipOak, { taper: 0.6 });
  model.pole([3.2, 14.1, -0.3], [4.5, 10.9, -0.3], 0.09, shipOak);
  for (const x of [1, 3.9, 5.2]) model.beam([0, 13.6, 0], [x, 14.05 - 0.58 * x + 0.35, -0.15], 0.045, hemp);
  for (const x of [-6.3, 6.3]) {
    model.beam([0, 13.4, 0], onYard(x), 0.045, hemp);
    const [, y, z] = onYard(x);
    model.beam([x, y, z], [x, y - 0.55, z], 0.05, ironwork);
    sternLantern(model, at(x, y - 1.95, z), 1.25);
  }
  for (const [x, turn] of [
    [5.2, 0.4],
    [-3.2, -0.5],
    [-4.1, 2.5],
  ]) {
    const [, y, z] = onYard(x);
    gull(model, at(x, y + 0.14, z, turn), 1.2);
  }
}

function bell(model: SolidModel): void {
  model.within(at(BELL_AT, 7, 0.55, 0, 0, 0.07), () => {
    lathe(
      model,
      at(0, 0, 0),
      [1.3, 0, 1.34, 0.16, 1.08, 0.55, 0.86, 1.2, 0.76, 1.85, 0.6, 2.2, 0.22, 2.4, 0, 2.42],
      bellBronze,
      14,
    );
    lathe(model, at(0, 0.5, 0), [1.13, 0, 1.09, 0.12], redLead, 14);
    lathe(model, at(0, 1.72, 0), [0.82, 0, 0.79, 0.1], redLead, 14);
    lathe(model, at(0, 0.02, 0), [0, 1.2, 1.24, 0], ironwork, 12);
    lathe(model, at(0, -0.42, 0), [0, 0, 0.24, 0.14, 0.24, 0.32, 0.07, 0.5, 0.07, 0.9], ironwork, 6);
    for (const x of [-0.35, 0, 0.35]) model.beam([x, 2.2, 0], [1.3 * x, 3.5, 0], 0.12, ironwork);
    model.box(at(0, 2.55, 0), [1.5, 0.34, 0.5], shipOak, { closed: true });
  });
}

function tornSail(model: SolidModel, onYard: (x: number) => Triple): void {
  const columns = spread(-6, -0.9, 8);
  const cloth = (x: number, down: number): Triple => {
    const [, y, z] = onYard(x);
    return [x, y - 0.1 - down, z + 0.95 * Math.sin(Math.min(1, down / 4.4) * 2.4)];
  };
  for (let k = 1; k < columns.length; k++) {
    const [left, right] = [columns[k - 1], columns[k]];
    const length = [3.9, 3.2, 3.7, 2.1, 2.5, 1.3, 1.8][k - 1];
    for (let row = 0; row < 3; row++) {
      const [top, foot] = [(length * row) / 3, (length * (row + 1)) / 3];
      const ragged = row === 2 ? 0.5 * model.random() : 0;
      const patch = (k * 3 + row) % 7 === 4 ? paleLead : sailcloth;
      canvas(
        model,
        [cloth(left, foot), cloth(right, foot - ragged), cloth(right, top), cloth(left, top)],
        patch,
        0.88 + 0.12 * model.random(),
      );
    }
  }
}

function nest(model: SolidModel): void {
  lathe(model, at(0, 11.9, 0), [0.35, -0.5, 0.85, 0, 1, 1.05, 0.92, 1.05, 0.8, 0.2, 0, 0.2], limewash, 10);
  for (const y of [12, 12.75])
    lathe(model, at(0, y, 0), [0.93 + 0.13 * (y - 12), 0, 0.95 + 0.13 * (y - 12), 0.14], ironwork, 10);
  strawSailor(model, at(0.35, 12.2, 0.45, 0.5), oilskin);
  // The pennant of the watch.
  const streak = (k: number, side: number): Triple => [
    -0.3 - 1.05 * k,
    13.7 + 0.28 * Math.sin(1.3 * k) + side * (0.42 - 0.06 * k),
    0.3 * Math.sin(1.1 * k),
  ];
  model.beam([-0.3, 12.6, 0], [-0.3, 14.6, 0], 0.07, sawn);
  for (let k = 0; k < 5; k++)
    model.sheet(
      [streak(k, -1), streak(k + 1, -1), streak(k + 1, 1), streak(k, 1)].reverse(),
      k === 1 ? p.linen : p.redCloth,
    );
}

/** A dinghy for a counter, and a sail on oars above it. */
export function dinghyStall(model: SolidModel): void {
  boat(model, at(0, 1.02, 0.35, Math.PI / 2, 0, Math.PI), [0.95, 0.5, 2.35], {
    topsides: boatBlue,
    rows: 4,
    columns: 5,
    open: true,
  });
  for (const x of [-0.65, 0.65])
    for (const z of bothSides) model.beam([x, 0, 0.35 + 0.4 * z], [x, 0.75, 0.35 - 0.2 * z], 0.1, sawn);
  for (const side of bothSides) {
    oar(model, [1.12 * side, 2.5, -0.75], [1.1 * side, 0, -0.75], silvered);
    boathook(model, [1.08 * side, 0, 0.85], [1.1 * side, 1.95, 0.85]);
  }
  const canopy = (x: number, share: number): Triple => [
    x,
    2.35 - 0.55 * share - 0.16 * Math.sin(share * Math.PI) + 0.05 * Math.cos(3 * x),
    -0.85 + 1.85 * share,
  ];
  const edges = spread(-1.15, 1.15, 6);
  for (let k = 1; k < edges.length; k++)
    for (let row = 0; row < 3; row++) {
      const [from, to] = [row / 3, (row + 1) / 3];
      canvas(
        model,
        [canopy(edges[k - 1], to), canopy(edges[k], to), canopy(edges[k], from), canopy(edges[k - 1], from)],
        k % 2 ? sailcloth : p.redCloth,
      );
    }
  for (const [k, x] of spread(-0.75, 0.7, 6).entries())
    if (k % 2) lathe(model, at(x, 0.9, 0.3, 0, 0.5), [0.05, 0, 0.14, 0.12, 0, 0.5], hookSteel, 4);
    else model.lump(at(x, 1, 0.38), [0.12, 0.08, 0.26], k ? hookSteel : ochre, { rough: 0.05 });
  sternLantern(model, at(0.95, 1.35, 0.95), 0.55);
  for (const [x, z, height] of [
    [-0.6, -0.45, 0.75],
    [0.1, -0.55, 0.6],
  ])
    lathe(
      model,
      at(x, 0, z),
      [0.28, 0, 0.34, 0.5 * height, 0.28, height, 0, 0.94 * height],
      x < 0 ? tarBlue : silvered,
      8,
    );
  coil(model, at(0.7, 0, -0.4), 0.3, 0.24);
}

/** Where the camp fire burns on bare sand. */
const FIRE = [2, 2.2];

/** From one end of her to the other, as far as it has been laid: bow toward the road. */
export function shipDeck(model: SolidModel): void {
  const [stern, stem] = [-9.5, 10.5];
  const half = (z: number) => (z > 0 ? 4.9 * (1 - (z / stem) ** 2.6) ** 0.8 : 4.9 - 0.9 * (z / stern) ** 2);
  const board = 0.44;
  for (const x of spread(-4.84, 4.84, 23)) {
    let z = stern + 1.4 * model.random();
    while (z < stem) {
      const length = 1.5 + 1.1 * model.random();
      const end = z + length;
      const inside = Math.abs(x) < half(Math.min(stem, (z + 2 * end) / 3)) + 0.05;
      // Some have been wanted elsewhere.
      const isThere =
        inside &&
        Math.hypot(x - FIRE[0], (z + end) / 2 - FIRE[1]) > 1.5 &&
        model.random() < 0.93 - 0.3 * (Math.abs(x) / 5) ** 3;
      if (isThere) {
        const paint = model.random() < 0.8 ? silvered : model.random() < 0.5 ? sawn : limewash;
        model.box(
          at(x, 0, (z + end) / 2, model.stray(0.012)),
          [board - 0.05, 0.13 + model.stray(0.015), length - 0.05],
          paint,
          { vary: 0.2 },
        );
      }
      z = end;
    }
  }
  for (const side of bothSides) {
    const rim = spread(stern, stem - 0.1, 15).map((z): Triple => [side * (half(z) + 0.15), 0.08, z]);
    for (let k = 1; k < rim.length; k++) if (k % 5) model.beam(rim[k - 1], rim[k], 0.34, shipOak, 0.2);
  }
  hatch(model, at(0, 0, 6), 1.9, 1.5, 0.2);
  hatch(model, at(0.4, 0, -6.8), 1.6, 1.6, 0.2);
}
