// Where Icemantle keeps its warmth.

import type { Matrix4 } from 'three';
import { snow } from '../highwatch/paints';
import { drift } from '../highwatch/snowfall';
import { bough } from '../solid/boughs';
import { at, type Triple } from '../solid/faces';
import { litPane, litRound } from '../solid/fires';
import { lathe, spine } from '../solid/lathe';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { woodpile } from '../solid/wares';
import { beastHead, winterClaw } from './carving';
import { gable, type Hull, hullOf, planking } from './hull';
import { iceBlock, icicles } from './ice';
import { carved, carvedShade, doorPlanks, fang, firelight, fur, litHide, logEnd, pitch } from './paints';

/** How a hall's door is cut: from one foot of its arch, at -1, over the top to the other. */
const archOf =
  (half: number, height: number) =>
  (share: number, z: number, wider = 0): Triple => {
    const up = 1 - Math.abs(share);
    return [Math.sign(share) * (half + wider) * (1 - up ** 2.2), (height + wider) * up, z];
  };

/** Of a door's height: where its leaves end, and the hide over them begins. */
const LEAF = 0.66;

/** Three planks of a ship's side on bands of iron. It closes against the middle, but for a finger's breadth of light. */
function doorLeaf(model: SolidModel, side: number, half: number, height: number, z: number): void {
  const top = LEAF * height;
  const edges = spread(0.035, 0.97 * half, 4);
  for (let k = 1; k < edges.length; k++) {
    const [near, far] = [edges[k - 1], edges[k] - 0.02];
    // The arch leans in over the outer ones.
    const upTo = (x: number) => Math.min(top, height * (1 - Math.min(1, x / half)) ** (1 / 2.2));
    const corners: Triple[] = [
      [side * near, 0.06, z],
      [side * far, 0.06, z],
      [side * far, upTo(far), z],
      [side * near, upTo(near), z],
    ];
    const tone = 0.9 + model.stray(0.1);
    model.face(side > 0 ? corners : corners.toReversed(), doorPlanks[(k + (side > 0 ? 1 : 0)) % 3], tone);
  }
  for (const y of [0.16, 0.46])
    model.beam([0.07 * side, y * height, z + 0.03], [0.74 * half * side, y * height, z + 0.03], 0.11, p.iron, 0.05);
  model.hoop(at(0.2 * side, 0.33 * height, z + 0.05), 0.1, 0.03, 0.04, fang, 7);
}

/** A doorway under a little keel of its own, which looks to +z from `place`: two leaves, and a scraped hide over them. */
function hallDoor(model: SolidModel, place: Matrix4, width: number, height: number, deep: number): void {
  const half = width / 2;
  const arch = archOf(half, height);
  const back = deep - 0.22;
  model.within(place, () => {
    const steps = [...spread(-1, 0, 6), ...spread(0, 1, 6).slice(1)];
    for (let k = 1; k < steps.length; k++) {
      const [from, to] = [steps[k - 1], steps[k]];
      // Clockwise over the top as one faces it: the outside of the porch is above.
      model.face(
        [arch(from, 0, 0.22), arch(from, deep, 0.22), arch(to, deep, 0.22), arch(to, 0, 0.22)],
        k > 3 && k < 8 ? snow : pitch[k % 3],
      );
      model.beam(arch(from, deep, 0.1), arch(to, deep, 0.1), 0.26, carved, 0.26);
    }
    // What falls through the gap is brightest near the floor, where the hearth is.
    const slit = (y: number): Triple[] => [
      [-0.045, y, back - 0.03],
      [0.045, y, back - 0.03],
    ];
    model.face([...slit(0.04), ...slit(LEAF * height).toReversed()], firelight, [1, 1, 0.15, 0.15]);
    model.face(
      spread(1, -1, 9).map((share) => arch(share, back - 0.06)),
      pitch[1],
      0.5,
    );
    for (const side of bothSides) doorLeaf(model, side, half, height, back);
    const foot = 1 - LEAF;
    const hide = spread(foot, -foot, 9).map((share) => arch(share, back - 0.02));
    litPane(model, hide, [0, (LEAF + 0.09) * height, back - 0.02], litHide, 0.22);
    const lintel = Math.abs(arch(foot, 0)[0]) + 0.06;
    model.beam([-lintel, LEAF * height, back + 0.05], [lintel, LEAF * height, back + 0.05], 0.16, carvedShade, 0.14);
    for (const side of bothSides)
      model.beam([0, LEAF * height, back + 0.02], arch(0.17 * side, back + 0.02), 0.055, carvedShade);
    model.box(at(0, 0, deep + 0.1), [1.1 * width, 0.12, 0.5], logEnd);
  });
}

/** A hide stretched over a hole in the logs, with the fire behind it and a cross of wood before it. */
function hideWindow(model: SolidModel, place: Matrix4, size: number): void {
  model.within(place, () => {
    litRound(model, at(0, 0, 0.05), 1.02 * size, firelight, 0.2);
    for (const turn of [0, Math.PI / 2])
      model.within(at(0, 0, 0.1, 0, 0, turn), () =>
        model.beam([0, -size, 0], [0, size, 0], 0.16 * size, carvedShade, 0.05),
      );
    model.hoop(at(0, 0, 0.08), 1.28 * size, 0.3 * size, 0.24, carved, 9);
  });
}

/** Two at each end, back to back, so that nothing comes from a side on which nobody looks. */
function beasts(model: SolidModel, hull: Hull, size: number, ends: readonly number[] = [1, -1]): void {
  const y = hull.ridgeAt(1) - 0.15;
  for (const end of ends)
    for (const side of bothSides) {
      const turn = end > 0 ? 0.7 * side : Math.PI - 0.7 * side;
      // A head looks along +x: a quarter turn more brings it to the front.
      beastHead(model, at(0.3 * side, y, end * (hull.long - 0.25), turn - Math.PI / 2), size);
    }
}

/** The hole over the hearth, under a lid that the wind can't lift. */
function smokeHole(model: SolidModel, hull: Hull, z: number, size = 1): void {
  const y = hull.ridgeAt(z / hull.long) - 0.3;
  model.within(at(0, y, z), () => {
    // The fire is far below: what gets up here fades toward the lid.
    for (const [k, turn] of around(4).entries()) {
      const [half, out] = (k % 2 ? [0.55, 0.45] : [0.45, 0.55]).map((part) => part * size);
      const corners: Triple[] = [
        [-half, 0, out],
        [half, 0, out],
        [half, 0.75 * size, out],
        [-half, 0.75 * size, out],
      ];
      model.within(at(0, 0, 0, turn), () => model.face(corners, litHide, [0.8, 0.8, 0.08, 0.08]));
    }
    for (const x of bothSides)
      for (const end of bothSides)
        model.beam(
          [0.45 * x * size, 0, 0.55 * end * size],
          [0.45 * x * size, 0.8 * size, 0.55 * end * size],
          0.16,
          carvedShade,
        );
    for (const side of bothSides)
      model.within(at(0, 0.72 * size, 0, (side * Math.PI) / 2), () => {
        const half = 0.8 * size;
        const high = 0.45 * size;
        const slab = (lift: number, reach: number): Triple[] => [
          [-reach, lift, half],
          [reach, lift, half],
          [reach, high + lift, 0],
          [-reach, high + lift, 0],
        ];
        model.face(slab(0.12, 0.8 * size), snow);
        model.face(slab(0, 0.8 * size).toReversed(), pitch[1], 0.6);
      });
    model.socket('Socket_Smoke', [0, 1.1 * size, 0]);
  });
}

/** Blocks of the tarn's ice along one side, with what light the strakes let out between them. */
function iceLee(model: SolidModel, x: number, [from, to]: readonly [number, number], height: number): void {
  const count = Math.round((to - from) / 1.02) + 1;
  for (const [k, z] of spread(from, to, count).entries()) {
    const tall = height * (0.85 + 0.3 * ((k * 7) % 3) * 0.5);
    iceBlock(model, at(x, 0, z, Math.PI / 2 + model.stray(0.06)), [1.05, tall, 0.5], k % 3 === 1);
    if (k % 2) iceBlock(model, at(x * 0.97, tall, z, Math.PI / 2 + model.stray(0.1)), [0.8, 0.5, 0.42]);
    model.box(at(x, tall + (k % 2 ? 0.48 : -0.02), z), [0.46, 0.12, 0.9], snow, { taper: 0.8 });
  }
}

function halfBuried(model: SolidModel, hull: Hull, height: number): void {
  for (const side of bothSides)
    drift(
      model,
      at(side * (hull.half - 0.3), 0, 0, (side * Math.PI) / 2),
      2 * hull.long + 0.5,
      0.75,
      side > 0 ? height : 0.6 * height,
    );
}

export function beastHall(model: SolidModel): void {
  const hull = hullOf({
    half: 2.65,
    long: 2.8,
    eaves: 0.6,
    ridge: 4.9,
    sheer: 1.15,
    rake: 0.8,
    snow: [0.34, 0.52],
    slip: [-0.7, 0.1],
  });
  planking(model, hull);
  gable(model, hull);
  model.within(at(0, 0, 0, Math.PI), () => gable(model, hull));
  beasts(model, hull, 1.05);
  smokeHole(model, hull, -0.2);
  hallDoor(model, at(0, 0, hull.lengthAt(0) - 0.4), 1.7, 2.6, 1.2);
  hideWindow(model, at(0, 3.75, hull.lengthAt(3.75) - 0.3), 0.36);
  // One over the other: three together would be a face.
  hideWindow(model, at(0, 3.5, 0.3 - hull.lengthAt(3.5), Math.PI), 0.32);
  hideWindow(model, at(0, 2.05, 0.3 - hull.lengthAt(2.05), Math.PI), 0.56);
  icicles(model, [-2.2, 1.6, hull.lengthAt(1.6) + 0.05], [-1.35, 4.1, hull.lengthAt(4.1) + 0.05], 5, 0.8);
  icicles(model, [2.2, 1.6, hull.lengthAt(1.6) + 0.05], [1.35, 4.1, hull.lengthAt(4.1) + 0.05], 5, 0.8);
  iceLee(model, -2.65, [-2, 2], 1.3);
  halfBuried(model, hull, 1.6);
  woodpile(model, at(1.85, 0, 2.45, 0.1), 4, 3, 0.6);
  drift(model, at(-1.9, 0, hull.long - 0.3), 1.7, 0.75, 0.75);
}

/** An elk's, from the root at `place` toward +x. */
function antler(model: SolidModel, place: Matrix4, side: number, size: number): void {
  const s = side * size;
  model.within(place, () => {
    const beam: Triple[] = [
      [0, 0, 0],
      [0.45 * s, 0.12 * size, 0.1],
      [1.1 * s, 0.35 * size, 0.15],
      [1.65 * s, 0.95 * size, 0.1],
      [1.75 * s, 1.6 * size, 0],
    ];
    bough(model, beam, 0.13 * size, fur, { tip: 0.35 });
    for (const [x, y, tx, ty] of [
      [0.5, 0.15, 0.6, 0.85],
      [0.9, 0.28, 1.02, 1.2],
      [1.3, 0.55, 1.35, 1.5],
      [1.6, 0.9, 2.15, 1.25],
    ])
      bough(
        model,
        spine(x * s, y * size, 0.12, 0.5 * (x + tx) * s, 0.6 * (y + ty) * size, 0.2, tx * s, ty * size, 0.05),
        0.085 * size,
        fur,
        { tip: 0.2, sides: 4 },
      );
  });
}

/** Thirty-one people, nineteen blankets, and a fire that has never been out. */
export function hearthLodge(model: SolidModel): void {
  const hull = hullOf({
    half: 2.7,
    long: 3.2,
    eaves: 0.6,
    ridge: 4.6,
    sheer: 1.05,
    rake: 0.8,
    snow: [0.34, 0.5],
    slip: [-0.1, 0.55],
  });
  planking(model, hull);
  gable(model, hull, [1.1, 2.95, 3.75]);
  model.within(at(0, 0, 0, Math.PI), () => gable(model, hull));
  const top = hull.ridgeAt(1);
  beasts(model, hull, 1, [-1]);
  beastHead(model, at(0, top - 0.35, hull.long - 0.2, -Math.PI / 2), 1.05);
  for (const side of bothSides) antler(model, at(0.12 * side, top + 1, hull.long - 0.25), side, 1.05);
  smokeHole(model, hull, 0.7, 1.15);
  smokeHole(model, hull, -1.1, 0.9);
  hallDoor(model, at(0, 0, hull.lengthAt(0) - 0.4), 2, 2.8, 1.25);
  for (const side of bothSides) hideWindow(model, at(1.35 * side, 2.15, hull.lengthAt(2.15) - 0.3), 0.34);
  hideWindow(model, at(0, 3.85, hull.lengthAt(3.85) - 0.3), 0.42);
  hideWindow(model, at(0, 2.4, 0.3 - hull.lengthAt(2.4), Math.PI), 0.46);
  icicles(model, [-2.3, 1.6, hull.lengthAt(1.6) + 0.05], [-1.4, 4, hull.lengthAt(4) + 0.05], 6, 0.8);
  iceLee(model, -2.7, [-2.5, 2.5], 1.35);
  halfBuried(model, hull, 1.6);
  woodpile(model, at(-2, 0, hull.long + 0.15, 0.05), 5, 3, 0.6);
  lathe(model, at(2, 0, hull.long + 0.15), [0.28, 0, 0.38, 0.35, 0.26, 0.62, 0, 0.6], pitch[0], 8);
  drift(model, at(2.1, 0, hull.long - 0.4), 1.3, 0.6, 0.7);
}

/** Over its door is carved what the old winter knocked with. */
export function clawChapel(model: SolidModel): void {
  const nave = hullOf({
    half: 2.15,
    long: 3.2,
    eaves: 0.7,
    ridge: 5.2,
    sheer: 0.7,
    rake: 0.7,
    snow: [0.34, 0.5],
    slip: [-0.6, 0],
  });
  planking(model, nave);
  model.within(at(0, 0, 0, Math.PI), () => gable(model, nave));
  gable(model, nave);
  // A second hull, stood on the first.
  model.within(at(0, 3.6, 0.6), () => {
    const upper = hullOf({ half: 1.25, long: 2, eaves: 0.5, ridge: 3.8, sheer: 0.5, rake: 0.3, snow: [0.15, 0.5] });
    planking(model, upper);
    gable(model, upper, [0.9, 2.75]);
    model.within(at(0, 0, 0, Math.PI), () => gable(model, upper, [0.9, 2.75]));
    hideWindow(model, at(0, 1.9, upper.lengthAt(1.9) - 0.3), 0.4);
  });
  winterClaw(model, at(0, 7.3, 2.5, -0.6), 2.9);
  beasts(model, nave, 0.85, [-1]);
  hallDoor(model, at(0, 0, nave.lengthAt(0) - 0.4), 1.7, 2.9, 1.1);
  hideWindow(model, at(0, 2.5, 0.3 - nave.lengthAt(2.5), Math.PI), 0.5);
  iceLee(model, -2.3, [-2.5, 2.5], 1.2);
  halfBuried(model, nave, 1.4);
  for (const side of bothSides) drift(model, at(1.6 * side, 0, nave.long - 0.4), 1.5, 0.7, 0.8);
  icicles(model, [-1.9, 1.6, nave.lengthAt(1.6) + 0.05], [-1.2, 4, nave.lengthAt(4) + 0.05], 5, 0.8);
  icicles(model, [1.9, 1.6, nave.lengthAt(1.6) + 0.05], [1.2, 4, nave.lengthAt(4) + 0.05], 5, 0.8);
}
