// What a ship has a hundred of, and Gullhaven therefore too.

import { type Matrix4, Vector3 } from 'three';
import { at, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import type { Paint } from '../solid/paints';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import {
  beak,
  boatBlue,
  hemp,
  hookSteel,
  ironwork,
  limewash,
  ochre,
  oilskin,
  plumage,
  redLead,
  sawn,
  seaCoat,
  shipOak,
  silvered,
  wingGrey,
} from './paints';

/** Yards from one side of a sail to the other. Any nearer, and each would lie in the other's shadow, in dots. */
const CANVAS = 0.11;

/** A sheet in the sun. */
export function canvas(model: SolidModel, corners: Triple[], paint: Paint, tone = 1): void {
  const [a, b, c] = corners.map((corner) => new Vector3(...corner));
  const through = b.sub(a).cross(c.sub(a)).setLength(CANVAS);
  const back = corners.map((corner) => new Vector3(...corner).sub(through).toArray());
  model.face(corners, paint, tone);
  model.face(back.reverse(), paint, 0.9 * tone);
}

/** A lit opening that looks to +z, under the lid that once kept the sea out. */
export function gunport(model: SolidModel, place: Matrix4, width = 0.8, height = 0.75, lid = redLead): void {
  const half = width / 2;
  model.within(place, () => {
    model.face(
      [
        [-half, 0, 0.03],
        [half, 0, 0.03],
        [half, height, 0.03],
        [-half, height, 0.03],
      ],
      p.pane,
    );
    for (const side of bothSides) model.box(at(side * half, -0.06, 0.03), [0.11, height + 0.14, 0.12], shipOak);
    model.box(at(0, -0.1, 0.05), [width + 0.2, 0.1, 0.18], shipOak, { closed: true });
    model.box(at(0, 0, 0.05), [0.06, height, 0.05], shipOak);
    model.box(at(0, height, 0.08, 0, 1.15), [width + 0.12, 0.95 * height, 0.07], lid, { closed: true });
  });
}

/** A window of a great cabin: small panes in a painted frame. */
export function cabinWindow(model: SolidModel, place: Matrix4, width: number, height: number, frame = ochre): void {
  const half = width / 2;
  model.within(place, () => {
    model.face(
      [
        [-half, 0, 0.02],
        [half, 0, 0.02],
        [half, height, 0.02],
        [-half, height, 0.02],
      ],
      p.pane,
    );
    for (const side of bothSides) model.box(at(side * half, -0.05, 0.03), [0.1, height + 0.1, 0.12], frame);
    for (const y of [-0.06, height]) model.box(at(0, y, 0.04), [width + 0.14, 0.09, 0.16], frame, { closed: true });
    model.box(at(0, 0, 0.03), [0.05, height, 0.04], frame);
    model.box(at(0, 0.55 * height, 0.03), [width, 0.05, 0.04], frame);
  });
}

export function porthole(model: SolidModel, place: Matrix4, radius: number, rim: Paint = ochre): void {
  model.disc(place, 0.9 * radius, 0.04, p.pane, 9);
  model.hoop(place, 1.2 * radius, 0.3 * radius, 0.2, rim, 9);
}

/** Off some captain's cabin; its step is a hatch. */
export function cabinDoor(model: SolidModel, place: Matrix4, height = 2.15, paint = boatBlue): void {
  model.within(place, () => {
    for (const [k, x] of [-0.34, 0, 0.34].entries())
      model.box(at(x, 0.1, 0.05), [0.33, height, 0.1], paint, { vary: 0.12, jitter: k === 1 ? 0.02 : 0 });
    for (const y of [0.45, height - 0.35]) model.box(at(0, y, 0.12), [0.95, 0.1, 0.04], ironwork);
    for (const side of bothSides) model.box(at(0.6 * side, 0, 0.08), [0.2, height + 0.12, 0.26], shipOak);
    model.box(at(0, height + 0.1, 0.1), [1.6, 0.22, 0.34], shipOak, { closed: true });
    porthole(model, at(0, height - 0.72, 0.12), 0.17);
    hatch(model, at(0, 0, 0.62), 1.5, 0.8, 0.12);
  });
}

/** A grating, as it lay over the hold. */
export function hatch(model: SolidModel, place: Matrix4, width: number, depth: number, height: number): void {
  model.within(place, () => {
    model.box(at(0, 0, 0), [width, 0.6 * height, depth], ironwork);
    for (const side of bothSides) {
      model.box(at((side * width) / 2, 0, 0), [0.14, height, depth + 0.14], shipOak);
      model.box(at(0, 0, (side * depth) / 2), [width, height, 0.14], shipOak);
    }
    for (const x of spread(-width / 2, width / 2, Math.round(width / 0.26)).slice(1, -1))
      model.box(at(x, 0.4 * height, 0), [0.09, 0.5 * height, depth], silvered);
    for (const z of spread(-depth / 2, depth / 2, Math.round(depth / 0.3)).slice(1, -1))
      model.box(at(0, 0.4 * height, z), [width, 0.52 * height, 0.09], silvered);
  });
}

/** Six-sided, with a crown: it hung over the sea behind a ship. */
export function sternLantern(model: SolidModel, place: Matrix4, size = 1): void {
  model.within(place.clone().multiply(at(0, 0, 0).makeScale(size, size, size)), () => {
    lathe(model, at(0, 0, 0), [0.05, 0, 0.26, 0.16, 0.3, 0.22], ochre, 6);
    lathe(model, at(0, 0.22, 0), [0.25, 0, 0.33, 0.55], p.pane, 6);
    for (const turn of around(6, 0.5))
      model.within(at(0, 0.2, 0, turn), () => model.beam([0, 0, 0.27], [0, 0.6, 0.35], 0.05, ochre));
    lathe(model, at(0, 0.76, 0), [0.42, 0, 0.36, 0.1, 0.13, 0.3, 0.1, 0.4, 0.12, 0.48, 0, 0.56], ochre, 6);
  });
}

/** Perched on the origin, and looking to +z. */
export function gull(model: SolidModel, place: Matrix4, size = 1): void {
  model.within(place.clone().multiply(at(0, 0, 0).makeScale(size, size, size)), () => {
    lathe(model, at(0, 0.2, -0.2, 0, 1.25), [0.05, 0, 0.15, 0.16, 0.13, 0.34, 0, 0.5], plumage, 5);
    lathe(model, at(0, 0.26, 0.16, 0, 0.1), [0.1, 0, 0.1, 0.16, 0.07, 0.25, 0, 0.28], plumage, 5);
    model.beam([0, 0.46, 0.24], [0, 0.43, 0.42], 0.045, beak);
    for (const side of bothSides) {
      const wing: Triple[] = [
        [0.12 * side, 0.34, 0.12],
        [0.15 * side, 0.2, 0],
        [0.07 * side, 0.24, -0.62],
      ];
      model.sheet(wing, wingGrey);
      model.beam([0.05 * side, 0, 0.02], [0.05 * side, 0.2, 0], 0.03, beak);
    }
  });
}

/** A shaft with the hook that fends off, and grapples: to Gullhaven, a spear. */
export function boathook(model: SolidModel, from: Triple, to: Triple, turn = 0): void {
  model.pole(from, to, 0.055, sawn, { sides: 4 });
  model.within(at(...to, turn), () => {
    lathe(model, at(0, -0.16, 0), [0.08, 0, 0.08, 0.16, 0.05, 0.3, 0, 0.72], hookSteel, 4);
    model.beam([0, 0.02, 0], [0, 0.1, 0.24], 0.06, hookSteel);
    model.beam([0, 0.1, 0.22], [0, -0.16, 0.32], 0.05, hookSteel);
  });
}

export function oar(model: SolidModel, from: Triple, to: Triple, blade: Paint = limewash): void {
  const neck = from.map((part, axis) => part + (to[axis] - part) * 0.72) as Triple;
  model.beam(from, neck, 0.08, sawn);
  model.beam(neck, to, 0.24, blade, 0.05);
}

export function coil(model: SolidModel, place: Matrix4, radius = 0.4, height = 0.2): void {
  lathe(model, place, [radius, 0, 1.05 * radius, 0.5 * height, 0.9 * radius, height, 0.45 * radius, height], hemp, 8);
  lathe(model, place, [0.45 * radius, height, 0.4 * radius, 0.02, 0, 0.02], ironwork, 8);
}

/** Hooped with rope: the iron has gone where all iron goes here. */
export function keg(model: SolidModel, place: Matrix4, height: number): void {
  const r = 0.42 * height;
  const band = (y: number) => place.clone().multiply(at(0, y * height, 0));
  lathe(model, place, [0.8 * r, 0, r, 0.35 * height, r, 0.65 * height, 0.8 * r, height, 0, 0.96 * height], silvered, 9);
  for (const y of [0.14, 0.72]) lathe(model, band(y), [0.97 * r, 0, 0.97 * r, 0.12 * height], hemp, 9);
}

/** Coat, bucket and broomstick: one more man on the wall, for whoever counts from far away. */
export function strawSailor(model: SolidModel, place: Matrix4, coat: Paint = seaCoat): void {
  model.within(place, () => {
    lathe(model, at(0, 0, 0), [0.3, 0, 0.26, 0.5, 0.3, 0.86, 0.12, 1, 0.1, 1.06], coat, 6);
    model.lump(at(0, 1.22, 0), [0.17, 0.2, 0.17], hemp, { rough: 0.08 });
    lathe(model, at(0, 1.24, 0, 0.2, 0.12), [0.27, 0, 0.21, 0.26, 0, 0.26], coat === oilskin ? seaCoat : hookSteel, 7);
    model.beam([-0.62, 0.72, 0.05], [0.62, 0.8, 0.05], 0.2, coat);
    boathook(model, [0.6, 0.1, 0.12], [0.64, 2.3, 0.12]);
  });
}
