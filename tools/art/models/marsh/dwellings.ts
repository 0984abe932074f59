// What the trolls, the mudfins and the Gravecallers set up.

import { bough, hornedSkull, streamer, tatters, tusk } from '../solid/boughs';
import { at, type Triple } from '../solid/faces';
import { tussock } from '../solid/growth';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import * as wares from '../solid/wares';
import { bogWood, peat, reeds, turf, weed } from './paints';

const shroud = p.paint('shroud', 0x3b2d52, 'Cloth');
const ochre = p.paint('ochre', 0xa8502c, 'Cloth');

/** A cord with bones knotted into it. */
function boneString(model: SolidModel, [x, y, z]: Triple, length: number): void {
  model.beam([x, y, z], [x, y - length, z], 0.025, p.leather);
  for (const share of [0.35, 0.65]) {
    const height = y - share * length;
    model.beam([x - 0.24, height + model.stray(0.1), z], [x + 0.24, height, z + model.stray(0.15)], 0.07, p.bone);
  }
  wares.skull(model, at(x, y - length - 0.25, z, model.stray(0.6)), 0.28);
}

/** A barrow that has new tenants: its door is framed in tusks, and its crown staked and hung with bones. */
export function trollMound(model: SolidModel): void {
  model.turned(
    at(0, 0, 0),
    [
      [4.7, 0],
      [4.3, 1],
      [3.9, 1.5],
    ],
    peat,
    { sides: 13, rough: 0.05, vary: 0.12 },
  );
  model.turned(
    at(0, 1.2, 0),
    [
      [4.3, 0],
      [3.6, 1.1],
      [2.4, 2.2],
      [1.1, 2.8],
      [0, 2.95],
    ],
    turf,
    { sides: 13, rough: 0.06, vary: 0.14 },
  );
  for (const [k, angle] of around(9, 0.5).entries()) {
    const out = (reach: number, y: number): Triple => [reach * Math.sin(angle), y, reach * Math.cos(angle)];
    tussock(model, at(...out(k % 2 ? 3.6 : 2.2, k % 2 ? 2.2 : 3.4)), 0.9, reeds[1], 5);
    if (k === 0 || k === 8) continue;
    model.lump(at(...out(4.5, 0.3), angle), [0.44, 0.44, 0.35], p.greyStone);
    if (k % 2 === 0) tusk(model, at(...out(3.9, 1.4), angle - Math.PI / 2, 0, -0.7), 2.3, 0.15, { sweep: 1 });
  }
  model.lump(at(0, 0.9, 3.7), [1.3, 1.6, 0.95], p.gloom, { rough: 0.02, vary: 0 });
  model.box(at(0, 2.3, 3.7), [3.3, 0.55, 1.9], p.greyStone, { jitter: 0.1, closed: true });
  hornedSkull(model, at(0, 2.85, 4.1, 0, 0.25), 1.4);
  for (const side of bothSides) {
    model.box(at(side * 1.35, 0, 4), [0.6, 2.35, 1.3], p.greyStone, { jitter: 0.1 });
    tusk(model, at(side * 2.1, 0, 4.7, side > 0 ? 0 : Math.PI, 0, -0.25), 3.4, 0.2);
    model.pole([side * 1.7, 3.3, 0], [side * 2.1, 6.3, 0], 0.1, bogWood, { sides: 5 });
  }
  model.pole([-2.5, 6, 0], [2.5, 6.1, 0], 0.07, bogWood, { sides: 4 });
  for (const x of spread(-1.3, 1.3, 3)) boneString(model, [x, 6.05 + 0.02 * x, 0], 1.1 + model.stray(0.25));
}

export function boneTotem(model: SolidModel): void {
  bough(
    model,
    [
      [0, 0, 0],
      [0.12, 2, 0],
      [0, 3.9, 0],
    ],
    0.17,
    bogWood,
    { tip: 0.6 },
  );
  model.pole([-1.15, 3.1, 0], [1.15, 3.3, 0], 0.07, bogWood, { sides: 4 });
  hornedSkull(model, at(0, 3.7, 0.1, 0, 0.5), 0.95);
  for (const side of bothSides) {
    // Tied to the bar, which isn't level.
    boneString(model, [side, 3.2 + 0.09 * side, 0], 1.3 + 0.25 * side);
    streamer(model, [side * 0.45, 3.2 + 0.04 * side, 0], 1.3, 0.35, ochre);
    for (const y of [1.5, 1.85, 2.2]) tusk(model, at(0.1, y, 0, side > 0 ? 0 : Math.PI, 0, 1.3), 0.6, 0.045);
  }
}

/** Of something larger than any troll. Along z, and open to walk through. */
export function giantRibs(model: SolidModel): void {
  for (const [k, z] of spread(-2.6, 2.6, 5).entries()) {
    const size = 1 - 0.06 * (k - 2) ** 2;
    model.lump(at(0, 0.15, z), [0.4, 0.3, 0.44], p.bone);
    for (const side of bothSides)
      tusk(model, at(side * 2 * size, 0, z, side > 0 ? 0 : Math.PI, 0, -0.4), 4.4 * size, 0.2, { sweep: 1.7 });
  }
}

/** A great fish's bones, set up by those who would like to grow as large. */
export function fishTotem(model: SolidModel): void {
  model.pole([0, 0, 0], [0, 3, 0], 0.09, p.driftwood, { sides: 5 });
  for (const [k, y] of spread(1.3, 2.7, 6).entries())
    for (const side of bothSides)
      model.pole([0, y, 0], [side * (0.25 + 0.1 * k), y - 0.28, 0], 0.045, p.bone, { taper: 0.2, sides: 3 });
  for (const side of bothSides) {
    model.sheet(
      [
        [0, 1.1, 0.1],
        [side * 0.6, 0.45, 0.1],
        [0, 0.75, 0.1],
      ],
      p.teal,
    );
    model.box(at(side * 0.2, 2.85, 0, 0, 0, side * -0.25), [0.5, 1, 0.34], p.bone, { taper: 0.15, closed: true });
    model.disc(at(0.22, 3.1, side * 0.14, side > 0 ? 0 : Math.PI), 0.11, 0.04, p.gloom, 6);
    streamer(model, [side * 0.42, 2.9, 0], 1, 0.2, weed);
  }
}

export function graveBanner(model: SolidModel): void {
  model.pole([0, 0, 0], [0, 4.3, 0], 0.08, bogWood, { sides: 5 });
  model.pole([-0.85, 3.9, 0.1], [0.85, 3.9, 0.1], 0.05, p.bone, { sides: 4 });
  tatters(model, at(0, 3.9, 0.12), 1.4, 2.7, shroud);
  model.hoop(at(0, 3.1, 0.12), 0.4, 0.09, 0.16, p.bone, 8);
  model.box(at(0, 2.3, 0.12), [0.09, 1, 0.16], p.bone);
  wares.skull(model, at(0, 4.25, 0), 0.36);
  model.lump(at(0, 4.85, 0), [0.1, 0.2, 0.1], p.witchlight, { rough: 0 });
}

/** Where the drowned are called: a slab under a gallows, and a bell to call them with. */
export function callingAltar(model: SolidModel): void {
  model.box(at(0, 0, 0), [4.4, 0.25, 2.6], p.darkStone, { jitter: 0.06 });
  model.box(at(0, 0.25, 0.3), [2.4, 0.85, 1.1], p.greyStone, { taper: 1.12 });
  model.lump(at(0, 1.2, 0.3), [0.95, 0.2, 0.3], p.linen, { rough: 0.1 });
  tatters(model, at(0, 1.1, 0.95), 1.2, 0.85, shroud);
  for (const side of bothSides) {
    bough(
      model,
      [
        [side * 1.9, 0, -0.8],
        [side * 2.05, 2.6, -0.8],
        [side * 1.5, 5.4, -0.8],
      ],
      0.22,
      bogWood,
      { tip: 0.4 },
    );
    tatters(model, at(side * 1.15, 4.6, -0.8), 0.7, 3, shroud);
    for (const [x, z, height] of [
      [1.7, 0.9, 0.7],
      [1.95, 0.5, 0.45],
      [1.45, 0.55, 0.95],
    ]) {
      model.pole([side * x, 0.25, z], [side * x, 0.25 + height, z], 0.08, p.bone, { sides: 5 });
      model.lump(at(side * x, 0.4 + height, z), [0.07, 0.14, 0.07], p.witchlight, { rough: 0 });
    }
  }
  model.pole([-2.4, 4.65, -0.8], [2.4, 4.7, -0.8], 0.15, bogWood);
  model.turned(
    at(0, 3.4, -0.8),
    [
      [0, 0.1],
      [0.62, 0],
      [0.42, 0.35],
      [0.34, 1],
      [0, 1.25],
    ],
    p.iron,
  );
  for (const x of [-0.5, 0, 0.5]) wares.skull(model, at(x, 4.8, -0.8), 0.34);
}

/** Dug up, and open. */
export function coffins(model: SolidModel): void {
  const coffin = (place: ReturnType<typeof at>, inside: p.Paint) =>
    model.within(place, () => {
      model.box(at(0, 0.22, 0.35, 0, -Math.PI / 2), [0.8, 1.4, 0.44], p.driftwood, { taper: 0.65, closed: true });
      model.box(at(0, 0.22, 0.35, 0, Math.PI / 2), [0.8, 0.55, 0.44], p.driftwood, { taper: 0.65, closed: true });
      model.box(at(0, 0.4, 0), [0.46, 0.07, 1.6], inside);
    });
  coffin(at(-0.6, 0, 0, 0.1), p.timber);
  coffin(at(0.5, 0, 0.1, -0.15), p.gloom);
  coffin(at(-0.35, 0.46, 0, 0.7, 0.05), shroud);
  wares.skull(model, at(0.42, 0.42, 0.65), 0.28);
}
