// What the sea has brought into the sunken bastion, and what its garrison has made of it. Yards; bows point to +z.

import type { ArtRow } from '../../pipeline/artRow';
import { at, between, type Triple } from '../solid/faces';
import { packRow } from '../solid/modelRow';
import * as p from '../solid/paints';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';
import { lantern, shield } from '../solid/wares';
import { burstArch, seaArch, seaGate } from './seaArches';

const tarred = p.paint('hull_tarred', 0x6b5039, 'Wood');
const strakes = [tarred, p.paint('hull_worn', 0x856748, 'Wood'), p.paint('hull_bleached', 0xa08763, 'Wood')];
const rope = p.paint('tow_rope', 0x9c8458, 'Cloth');
const net = p.paint('herring_net', 0x7c7454, 'Cloth');
const feathers = p.paint('heron_wing', 0xb9bcb4, 'Wood');
const sail = p.paint('rotten_sail', 0xa89c80, 'Cloth');

const HULL = { length: 27, beam: 4.3, frames: 20, strakes: 11 };

/** Of the hull at a share of its length, and from the keel up to the rail. */
function hullPoint(along: number, up: number, side: number, out = 0): Triple {
  const half = HULL.beam * Math.max(0.02, 1 - along ** 3.4) ** 0.62 * (0.82 + 0.18 * Math.min(1, 4 * along));
  const [keel, rail] = [5.4 * along ** 5, 6 + 2.2 * along ** 3];
  const turn = (up * Math.PI) / 2;
  return [
    side * (half * Math.sin(turn) ** 0.75 + out),
    keel + (rail - keel) * (1 - Math.cos(turn)) ** 0.85,
    along * HULL.length,
  ];
}

/** The fore half of a cog. It has been through a wall, and shows its ribs. */
function wreck(model: SolidModel): void {
  const { length, frames, strakes: rows } = HULL;
  for (const side of bothSides) {
    for (let row = 0; row < rows; row++) {
      let paint = model.pick(strakes);
      let tone = 1;
      for (let frame = 0; frame < frames; frame++) {
        if (frame % 4 === row % 4) {
          paint = model.pick(strakes);
          tone = 0.8 + 0.35 * model.random();
        }
        const hole = Math.hypot((frame - 11) / 3.4, (row - 4 - side) / 2.3);
        if (hole < 0.85 + 0.3 * model.random() || (row > rows - 3 && model.random() < 0.16)) continue;
        const corner = (i: number, j: number, out: number) => hullPoint(i / frames, j / rows, side, out);
        const quad = [
          corner(frame, row, 0.11),
          corner(frame + 1, row, 0.11),
          corner(frame + 1, row + 1, 0),
          corner(frame, row + 1, 0),
        ];
        if (side > 0) quad.reverse();
        model.face(quad, paint, tone);
        model.face([...quad].reverse(), tarred, 0.5);
        const edge = [
          corner(frame, row, 0.11),
          corner(frame, row, 0),
          corner(frame + 1, row, 0),
          corner(frame + 1, row, 0.11),
        ];
        model.face(side > 0 ? edge.reverse() : edge, tarred, 0.6);
      }
    }
    for (let frame = 1; frame < frames; frame += 2)
      for (let k = 1; k < 6; k++)
        model.beam(
          hullPoint(frame / frames, k / 6 - 0.02, side, -0.22),
          hullPoint(frame / frames, (k + 1) / 6, side, -0.22),
          0.26,
          p.timber,
        );
    for (let frame = 0; frame < frames; frame += 2)
      for (const up of [0.62, 1])
        model.beam(
          hullPoint(frame / frames, up, side, 0.12),
          hullPoint((frame + 2) / frames, up, side, 0.12),
          0.32,
          p.timber,
        );
  }
  for (let frame = 0; frame < frames; frame += 2) {
    const [from, to] = [frame, frame + 2].map((k) => hullPoint(k / frames, 0, 0));
    model.beam([0, from[1] - 0.1, from[2]], [0, to[1] - 0.1, to[2]], 0.42, p.timber);
  }
  model.beam([0, 5, length - 0.2], [0, 9.6, length + 0.9], 0.5, p.timber);
  const sprit: Triple[] = [
    [0, 7.9, length - 3],
    [0, 10.6, length + 6.5],
  ];
  model.pole(sprit[0], sprit[1], 0.24, p.driftwood, { taper: 0.55 });
  for (const share of [0.45, 0.95]) {
    const [x, y, z] = between(sprit[0], sprit[1], share);
    model.pole([x, y, z], [x, y - 1.5, z], 0.025, rope, { sides: 3 });
    lantern(model, at(x, y - 2.4, z), 1.9);
  }
  // What is left of the foresail.
  const cloth = (u: number, v: number): Triple => [
    0.5 * Math.sin(3 * v + u),
    9.9 - 4.4 * v * (1 - 0.35 * u),
    length - 1 + 6 * u + 0.5 * v,
  ];
  for (const u of spread(0, 0.8, 5))
    for (const v of spread(0, 0.75, 4).slice(0, 1 + Math.floor(3.4 * model.random())))
      model.sheet(
        [cloth(u, v), cloth(u, v + 0.25), cloth(u + 0.2, v + 0.25), cloth(u + 0.2, v)],
        sail,
        0.9 + model.stray(0.1),
      );
  heron(model);
  // The arms of those whom it was to relieve.
  for (const side of bothSides)
    for (const [k, along] of spread(0.3, 0.8, 7).entries()) {
      const [x, y, z] = hullPoint(along, 0.9, side, 0.24);
      shield(model, at(x, y, z, (side * Math.PI) / 2, 0.12), 0.82, k % 2 ? p.linen : p.redCloth);
    }
}

/** At the bow, its wings laid back along the planks. */
function heron(model: SolidModel): void {
  const { length } = HULL;
  for (const side of bothSides)
    for (const k of [0, 1, 2, 3, 4])
      model.beam(
        hullPoint(0.985, 0.93 - 0.05 * k, side, 0.3),
        hullPoint(0.8 + 0.03 * k, 0.93 - 0.13 * k, side, 0.34),
        0.5 - 0.04 * k,
        k % 2 ? feathers : p.linen,
        0.16,
      );
  model.lump(at(0, 7.3, length + 0.3), [0.62, 0.8, 0.95], p.linen, { rough: 0.05 });
  const neck: Triple[] = [
    [0, 7.6, length + 0.8],
    [0, 8.5, length + 1.9],
    [0, 9.5, length + 1.7],
    [0, 10, length + 2.2],
  ];
  for (const [k, from] of neck.slice(0, -1).entries())
    model.pole(from, neck[k + 1], 0.34 - 0.05 * k, p.linen, { taper: 0.85 });
  model.lump(at(0, 10.05, length + 2.4), [0.3, 0.32, 0.5], p.linen, { rough: 0.04 });
  model.pole([0, 10, length + 2.7], [0, 9.6, length + 4.6], 0.16, p.saffron, { taper: 0.1 });
}

/** A net between two points, that sags. */
function netOver(model: SolidModel, corner: (u: number, v: number) => Triple, columns: number, rows: number): void {
  const strand = (a: Triple, b: Triple) => {
    const wide = 0.022;
    const upright = Math.abs(a[1] - b[1]) > Math.abs(a[0] - b[0]);
    const shift = ([x, y, z]: Triple, by: number): Triple => (upright ? [x + by, y, z] : [x, y + by, z]);
    model.blade([shift(a, -wide), shift(b, -wide), shift(b, wide), shift(a, wide)], net);
  };
  for (let i = 0; i <= columns; i++)
    for (let j = 0; j <= rows; j++) {
      const here = corner(i / columns, j / rows);
      if (i < columns) strand(here, corner((i + 1) / columns, j / rows));
      if (j < rows) strand(here, corner(i / columns, (j + 1) / rows));
    }
}

/** Drying on a wall, with its floats. Its top is at five yards. */
function hungNet(model: SolidModel): void {
  const corner = (u: number, v: number): Triple => [
    6 * (u - 0.5) * (1 - 0.25 * v),
    5 - 1.1 * Math.sin(Math.PI * u) * (1 - 0.3 * v) - 3.4 * v * (0.75 + 0.25 * Math.sin(7 * u)),
    0.25 + 0.25 * Math.sin(5 * u + 3 * v),
  ];
  netOver(model, corner, 15, 9);
  for (const u of spread(0.1, 0.9, 6)) {
    const [x, y, z] = corner(u, 1);
    model.lump(at(x, y - 0.1, z), [0.13, 0.16, 0.13], p.driftwood);
  }
}

export const rows: ArtRow[] = [
  packRow('/models/dungeon/sunken_bastion.glb', 3, {
    wreck: { build: wreck },
    sea_arch: { build: seaArch },
    burst_arch: { build: burstArch },
    sea_gate: { build: seaGate },
    hung_net: { build: hungNet },
  }),
];
