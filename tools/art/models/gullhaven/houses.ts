// Where Gullhaven lives: half a hull each, and for the inn what a great ship had at her stern.

import { at, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import * as p from '../solid/paints';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';
import { boathook, cabinDoor, cabinWindow, coil, gull, gunport, keg, oar, porthole, sternLantern } from './fittings';
import {
  barnacles,
  boatBlue,
  hemp,
  ironwork,
  limewash,
  ochre,
  paleLead,
  redLead,
  sawn,
  shipOak,
  silvered,
  tarBlue,
} from './paints';
import { boat, bulkhead, flank, keelson, type Lines, type Skin, strakes } from './shipwright';

const HALF_BEAM = 2.62;
const KEEL = 6.9;
/** Where she was sawn through, and where her bow comes down to the ground. */
const SAWN_AT = 2.75;
const BOW_AT = -2.95;

const hull: Lines = {
  z: (share) => SAWN_AT + (BOW_AT - SAWN_AT) * share,
  beam: (share) => HALF_BEAM * (1 - share ** 2.6) ** 0.8,
  rail: () => 0,
  keel: (share) => KEEL * (1 - 0.06 * share - 0.94 * share ** 5) ** 0.7,
};

const bottomPaint = (model: SolidModel) => () => {
  const roll = model.random();
  return roll < 0.62 ? redLead : roll < 0.86 ? paleLead : barnacles;
};

export function hullHouse(model: SolidModel): void {
  const bottom = bottomPaint(model);
  for (const side of bothSides) {
    const skin = flank(hull, side);
    const paint = (row: number) => (row < 3 ? tarBlue : row === 3 ? limewash : bottom());
    strakes(model, skin, { rows: 11, columns: 8, paint });
    // Her ribs show where she was sawn.
    const edge = spread(0, 1, 10).map((up) => skin(side > 0 ? 0 : 1, up));
    for (let k = 1; k < edge.length; k++) model.beam(edge[k - 1], edge[k], 0.26, sawn, 0.2);
    const rib = spread(0, 1, 8).map((up): Triple => {
      const [x, y] = skin(side > 0 ? 0 : 1, up);
      return [0.95 * x, 0.97 * y, SAWN_AT - 0.42];
    });
    for (let k = 1; k < rib.length; k++) model.beam(rib[k - 1], rib[k], 0.2, shipOak);
  }
  keelson(model, hull, 0.38, shipOak, 0, 0.985);
  const front = SAWN_AT - 0.62;
  bulkhead(model, front, HALF_BEAM, KEEL);
  cabinDoor(model, at(-0.75, 0, front + 0.05));
  gunport(model, at(1.15, 1.1, front + 0.05), 0.95, 0.85);
  model.box(at(0, 2.95, front + 0.1), [4.7, 0.2, 0.24], shipOak, { closed: true });
  for (const x of [-1.05, 0, 1.05]) cabinWindow(model, at(x, 3.4, front + 0.05), 0.85, 1.05, boatBlue);
  porthole(model, at(0, 5.35, front + 0.05), 0.36);
  // The keel still has its hoist, and the hoist its lamp.
  model.beam([0, KEEL - 0.3, front], [0, KEEL + 0.25, SAWN_AT + 0.75], 0.24, shipOak);
  model.beam([0, KEEL - 0.9, front], [0, KEEL + 0.05, SAWN_AT + 0.45], 0.12, shipOak);
  model.beam([0, KEEL + 0.2, SAWN_AT + 0.55], [0, 5, SAWN_AT + 0.55], 0.05, hemp);
  sternLantern(model, at(0, 4.2, SAWN_AT + 0.55), 0.75);
  for (const [z, side] of [
    [0.9, 1],
    [-0.7, 1],
    [0.5, -1],
  ]) {
    const out = side * (HALF_BEAM - 0.03);
    gunport(model, at(out, 1.25, z, (side * Math.PI) / 2), 0.75, 0.7, side > 0 ? redLead : boatBlue);
  }
  // What stands in the corners that her bow leaves free.
  boat(model, at(1.85, 1.5, -1.95, -0.85, -0.2 - Math.PI / 2), [1.3, 0.5, 3], {
    topsides: boatBlue,
    rows: 4,
    columns: 4,
  });
  for (const [x, z, height] of [
    [-2.45, -2.45, 0.9],
    [-1.75, -2.6, 0.8],
  ])
    keg(model, at(x, 0, z), height);
  boathook(model, [-2.7, 0, -1.6], [-1.95, 3.4, -1.35]);
  oar(model, [-2.75, 0, -1.2], [-2.3, 3.1, -1.1]);
  coil(model, at(1.9, 0, 2.5), 0.38, 0.26);
  stovepipe(model, [0.85, 5.2, -0.6], 2.2);
  gull(model, at(0, KEEL + 0.2, 1.3, 0.7));
  gull(model, at(0, KEEL - 0.05, -0.9, -2));
}

function stovepipe(model: SolidModel, [x, y, z]: Triple, height: number): void {
  lathe(model, at(x, y, z), [0.2, 0, 0.17, 0.3, 0.15, height], ironwork, 7);
  lathe(model, at(x, y + height, z), [0, -0.02, 0.36, 0, 0.3, 0.1, 0, 0.34], ironwork, 7);
}

/** The flank of the stern castle: it leans inward above the gun deck, and its rail rises in steps. */
const STERN_AT = 2.35;
const STUMP_AT = -3.3;
const RAKE = 0.13;
const tumblehome = (y: number) =>
  2.42 + 0.28 * Math.sin((Math.min(y, 3.6) / 3.6) * Math.PI) - 0.1 * Math.max(0, y - 1.8);

export function sternInn(model: SolidModel): void {
  model.within(at(0, 0, 0, 0, 0, 0.035), () => {
    for (const side of bothSides) sternSide(model, side);
    transom(model);
    decks(model);
    stump(model);
  });
  for (const [x, z] of [
    [2.5, 2.9],
    [2.45, 2.1],
  ])
    keg(model, at(x, 0, z), 0.85);
}

const sternEnd = (y: number) => STERN_AT + RAKE * y;

function sternSide(model: SolidModel, side: number): void {
  for (const [from, to, top] of [
    [STERN_AT, 0.1, 6.3],
    [0.1, STUMP_AT, 4.6],
  ]) {
    const skin: Skin = (along, up) => {
      const y = top * up;
      const share = side > 0 ? along : 1 - along;
      const near = from === STERN_AT ? sternEnd(y) : from;
      return [
        side * tumblehome(y),
        y - 0.4 * (1 - up) + 0.14 * (near + (to - near) * share),
        near + (to - near) * share,
      ];
    };
    const rows = Math.round(top / 0.42);
    const paint = (row: number) => {
      const y = (row + 0.5) * 0.42;
      return y < 1 ? redLead : y < 1.4 ? limewash : y < 2.7 ? tarBlue : y < 3.1 ? ochre : y < 4.4 ? limewash : tarBlue;
    };
    strakes(model, skin, { rows, columns: 4, paint });
    strakes(model, (along, up) => skin(1 - along, 0.7 + 0.3 * up), {
      rows: 2,
      columns: 2,
      paint: () => silvered,
      lip: 0,
    });
    const rail = spread(0, 1, 4).map((along) => skin(along, 1));
    for (let k = 1; k < rail.length; k++) model.beam(rail[k - 1], rail[k], 0.24, ochre, 0.16);
    for (const share of [0.3, 0.72]) {
      const [, , z] = skin(side > 0 ? share : 1 - share, 0);
      const y = 1.5 + 0.14 * z;
      gunport(model, at(side * tumblehome(y), y, z, (side * Math.PI) / 2), 0.8, 0.75, redLead);
      if (top > 5)
        cabinWindow(
          model,
          at(side * (tumblehome(3.5) + 0.09), 3.3 + 0.14 * z, z, (side * Math.PI) / 2, -0.16),
          0.7,
          0.85,
        );
    }
  }
  // Her quarter gallery: the captain's own view of the weather.
  model.within(at(side * 2.5, 2.9, 2.1), () => {
    lathe(model, at(0, -0.9, 0), [0, 0, 0.3, 0.35, 0.55, 0.85], ochre, 6);
    lathe(model, at(0, 0, 0), [0.5, 0, 0.48, 1.05], p.pane, 6);
    for (const turn of [0, 1, 2, 3, 4, 5])
      model.within(at(0, 0, 0, (Math.PI * (turn + 0.5)) / 3), () =>
        model.beam([0, 0, 0.5], [0, 1.05, 0.5], 0.1, ochre),
      );
    lathe(model, at(0, 1, 0), [0.68, 0, 0.6, 0.12, 0.42, 0.5, 0.14, 0.8, 0.1, 1, 0, 1.25], tarBlue, 6);
  });
}

function transom(model: SolidModel): void {
  const astern = (x: number, y: number): Triple => [x, y, sternEnd(y)];
  const heights = spread(0, 6.6, 16);
  for (let k = 1; k < heights.length; k++) {
    const [low, high] = [heights[k - 1], heights[k]];
    const [a, b] = [tumblehome(low), tumblehome(high)];
    const paint = low < 2.5 ? tarBlue : low < 3 ? limewash : low < 4.3 ? tarBlue : limewash;
    model.face(
      [astern(-a, low), astern(a, low), astern(b, high), astern(-b, high)],
      paint,
      0.85 + 0.15 * model.random(),
    );
  }
  const on = (x: number, y: number) => at(x, y, sternEnd(y) + 0.02, 0, Math.atan(RAKE));
  cabinDoor(model, on(0, 0), 2.1, redLead);
  for (const side of bothSides) gunport(model, on(1.55 * side, 1), 0.85, 0.8);
  for (const x of spread(-1.72, 1.72, 5)) cabinWindow(model, on(x, 3.05), 0.68, 1.05);
  for (const x of spread(-1.2, 1.2, 4)) cabinWindow(model, on(x, 4.75), 0.6, 0.85);
  for (const [y, half, deep] of [
    [2.62, 2.55, 0.5],
    [4.32, 2.4, 0.55],
    [5.85, 2.15, 0.3],
  ]) {
    model.box(on(0, y).multiply(at(0, 0, 0.1)), [2 * half, 0.16, deep], ochre, { closed: true });
  }
  // The taffrail rises to its middle, where a gull spreads its wings.
  const crest = spread(-1, 1, 9).map((x): Triple => [2.1 * x, 6.05 + 0.75 * (1 - x * x), sternEnd(6.4) + 0.05]);
  for (let k = 1; k < crest.length; k++) model.beam(crest[k - 1], crest[k], 0.2, ochre, 0.16);
  for (const [x, y] of [
    [-1.9, 6.1],
    [0, 6.85],
    [1.9, 6.1],
  ])
    sternLantern(model, at(x, y, sternEnd(6.3) + 0.05), 0.95);
}

function decks(model: SolidModel): void {
  for (const [y, from, to, half] of [
    [5.4, sternEnd(5.4), 0.1, 2],
    [3.85, 0.1, STUMP_AT, 2.2],
  ])
    for (const x of spread(-half + 0.2, half - 0.2, 10))
      model.box(at(x, y, (from + to) / 2, 0, -0.13), [0.44, 0.08, from - to], silvered, { vary: 0.16 });
  model.box(at(0, 3.8, 0.1), [4.3, 1.65, 0.12], limewash);
  cabinDoor(model, at(-0.9, 3.75, 0.05, Math.PI), 1.35, redLead);
  stovepipe(model, [1.1, 3.8, -1.3], 2.2);
  for (const x of [-1.4, -0.7]) keg(model, at(x, 3.6, -2.3), 0.7);
}

/** Where the rest of her broke away. */
function stump(model: SolidModel): void {
  for (const x of spread(-2.25, 2.25, 13)) {
    const height = 3.7 + 0.9 * Math.sin(5 * x) + model.stray(0.3);
    model.box(
      at(x, 0, STUMP_AT, 0, 0, model.stray(0.04)),
      [0.4, height, 0.12],
      model.random() < 0.6 ? limewash : silvered,
      {
        vary: 0.15,
        taper: 0.9,
      },
    );
  }
  for (const x of [-1.1, 1.1]) gunport(model, at(x, 1.3, STUMP_AT - 0.06, Math.PI), 0.8, 0.8);
  for (const side of bothSides)
    model.beam([2.4 * side, 0, STUMP_AT], [2.2 * side, 5.6, STUMP_AT - 0.15], 0.24, shipOak);
  model.beam([-2.3, 2.7, STUMP_AT - 0.1], [2.3, 2.6, STUMP_AT - 0.1], 0.16, hemp);
}
