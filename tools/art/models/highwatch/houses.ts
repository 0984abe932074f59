// Who lives in a garrison lives in a tower. Some are only less polite about it.

import { fourCorners } from '../solid/block';
import { at, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import { lapped, type Slope } from '../solid/slope';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';
import { barrel, woodpile } from '../solid/wares';
import { finial, gallery, hood, ironDoor, loophole } from './hoarding';
import { curledHorn, hornLantern } from './horns';
import { bronze, darkOiled, granite, oiled, quoin, slate, snow } from './paints';
import { drift, snowOn } from './snowfall';
import { courses, raiseKeep } from './stonework';

/** Broad, and warm on whichever side the wind isn't. */
function flue(model: SolidModel, [x, y, z]: Triple, height: number, half = 0.42): void {
  model.within(at(x, y, z), () => {
    raiseKeep(model, { x: half, z: half, height, batter: 0 });
    model.box(at(0, height, 0), [2.6 * half, 0.2, 2.6 * half], quoin, { closed: true });
    for (const [cx, cz] of fourCorners)
      model.box(at(0.9 * half * cx, height + 0.18, 0.9 * half * cz), [0.2, 0.3, 0.2], granite[1]);
    model.box(at(0, height + 0.45, 0), [2.5 * half, 0.12, 2.5 * half], slate, { closed: true });
    model.socket('Socket_Smoke', [0, height + 0.5, 0]);
  });
}

/** A shed whose roof comes off the tower; `place` is the foot of the wall that it leans on. */
function leanTo(
  model: SolidModel,
  place: ReturnType<typeof at>,
  width: number,
  out: number,
  [low, high]: number[],
): void {
  const half = width / 2;
  model.within(place, () => {
    courses(model, (along, y, lift) => [along * half, y, out - 0.25 + lift], half, 0, low);
    for (const side of bothSides)
      model.within(at(side * half, 0, (out - 0.25) / 2, (side * Math.PI) / 2), () =>
        courses(
          model,
          (along, y, lift) => [along * (out - 0.25) * 0.5, y, lift],
          (out - 0.25) / 2,
          0,
          low + 0.35 * (high - low),
        ),
      );
    const slope: Slope = (along, up, lift) => [along * (half + 0.2), low + (high - low) * up + lift, out * (1 - up)];
    for (const row of [0, 1, 2])
      for (const [k, x] of spread(-0.75, 0.75, 4).entries()) {
        const ends = [row / 3, (row + 1.2) / 3] as const;
        const { upper, end } = lapped(slope, [x - 0.25, x + 0.25], ends, 0.09 + model.stray(0.03));
        model.face(upper, slate, 0.85 + 0.08 * (k % 2));
        model.face(end, slate, 0.5);
      }
    model.face([slope(-1, 0, -0.02), slope(1, 0, -0.02), slope(1, 1, -0.02), slope(-1, 1, -0.02)], slate, 0.4);
    snowOn(model, slope, 0.25, 5);
  });
}

export function towerHouse(model: SolidModel): void {
  model.within(at(0.55, 0, -0.1), () => {
    const on = raiseKeep(model, { x: 1.8, z: 1.7, height: 3.5 });
    gallery(model, { x: 2.25, z: 2.15, from: 3.05, to: 4.4 });
    hood(model, { x: 2.5, z: 2.4, eaves: 4.32, ridge: 7.25 });
    finial(model, 0, 7.1, 0, 0.9);
    ironDoor(model, on('front', -0.55, 0, -0.05));
    loophole(model, on('front', 1.05, 1.35), 0.95);
    hornLantern(model, on('front', 0.42, 2.35), 0.75);
    for (const side of ['back', 'right'] as const) loophole(model, on(side, 0.2, 1.5));
    drift(model, on('front', 1.25, 0, -0.1), 1.9, 0.75, 0.75);
    drift(model, on('right', 0, 0, -0.15), 4.2, 0.7, 0.95);
    drift(model, on('back', 0, 0, -0.1), 4.4, 0.75, 0.8);
    leanTo(model, on('left', 0.15, 0, -0.3), 2.7, 1.6, [1.5, 2.75]);
    flue(model, [-1.75, 2, -1.35], 3.6, 0.36);
  });
  woodpile(model, at(-2.3, 0, 1.95, 0.1), 4, 3, 0.6);
  drift(model, at(-2.75, 0, -0.3, -Math.PI / 2), 4, 0.25, 0.7);
}

/** One fire, forty-one pairs of boots, and soup. */
export function garrisonInn(model: SolidModel): void {
  const on = raiseKeep(model, { x: 2.2, z: 2.35, height: 3.35 });
  gallery(model, { x: 2.65, z: 2.85, from: 2.95, to: 4.3, windows: [3, 3, 2, 2] });
  hood(model, { x: 2.88, z: 3.1, eaves: 4.22, ridge: 6.9, along: 1.1, snow: [0.66, 0.5, 0.1, 0.35] });
  for (const side of bothSides) {
    lathe(model, at(side * 1.25, 6.55, 0), [0.34, 0, 0.26, 0.5, 0, 0.55], bronze, 7);
    curledHorn(model, at(side * 1.3, 6.75, 0, 0, 0, side * 0.25), side, 1.5);
  }
  flue(model, [0, 5.2, -0.9], 2, 0.62);
  // A porch on two posts, and over it what tells a tired man that he is there.
  ironDoor(model, on('front', 0, 0), 1.5);
  for (const side of bothSides) {
    loophole(model, on('front', side * 1.55, 1.2), 1.15, 0.42);
    for (const along of [-1.2, 1.1]) loophole(model, on(side > 0 ? 'right' : 'left', along, 1.3), 1.05, 0.34);
    hornLantern(model, on('front', side * 1.05, 2.3), 0.8);
  }
  model.within(on('front', 0, 3.75, 0.62), () => {
    for (const side of bothSides) curledHorn(model, at(side * 0.18, 0, 0, 0, 0, side > 0 ? -0.5 : 0.5), side, 0.85);
    lathe(model, at(0, 0, 0, 0, Math.PI / 2), [0.26, -0.1, 0.26, 0.12, 0, 0.18], bronze, 8);
  });
  for (const along of [-1.7, -0.9]) barrel(model, on('right', along, 0, 0.1), 0.8);
  drift(model, on('right', 0.9, 0, -0.1), 2.6, 0.6, 0.7);
  drift(model, on('left', 0, 0, -0.1), 4.6, 0.6, 1);
  drift(model, on('back', 0, 0, -0.1), 4.6, 0.9, 1.05);
  for (const side of bothSides) drift(model, on('front', side * 1.9, 0, -0.05), 1.4, 0.8, 0.6);
}

/** The nave keeps its head down. The tower has to see who is coming. */
export function watchChapel(model: SolidModel): void {
  const [half, from, to, eaves, ridge] = [1.75, -3.2, 1, 1.35, 5.6];
  for (const side of bothSides) {
    model.within(at(side * half, 0, (from + to) / 2, (side * Math.PI) / 2), () =>
      courses(
        model,
        (along, y, out) => [(along * (to - from)) / 2, y, out + 0.12 * (1.4 - y)],
        (to - from) / 2,
        0,
        1.45,
      ),
    );
    model.within(at(0, 0, (from + to) / 2, (side * Math.PI) / 2), () => {
      const long = (to - from) / 2;
      const slope: Slope = (along, up, lift) => [
        along * (long + 0.25),
        eaves + (ridge - eaves) * up + 0.4 * lift,
        (half + 0.5) * (1 - up) * (1 - 0.12 * Math.sin(up * Math.PI)) + lift,
      ];
      const rows = 8;
      for (let row = 0; row < rows; row++) {
        const joints = spread(-1, 1, 8);
        for (let k = 1; k < joints.length; k++) {
          const ends = [row / rows, Math.min(1, (row + 1.2) / rows)] as const;
          const { upper, end } = lapped(slope, [joints[k - 1], joints[k]], ends, 0.1 + model.stray(0.035));
          model.face(upper, slate, 0.88 + model.stray(0.12));
          model.face(end, slate, 0.45);
        }
      }
      // Boards under the slates. They hang in as the slope does, or they would lie over them.
      for (const low of [0, 0.25, 0.5, 0.75]) {
        const high = low + 0.25;
        const strip = [slope(-1, low, -0.02), slope(1, low, -0.02), slope(1, high, -0.02), slope(-1, high, -0.02)];
        model.face(strip, slate, 0.4);
      }
      snowOn(model, slope, side > 0 ? 0.72 : 0.3, 7);
    });
    drift(model, at(side * (half + 0.1), 0, (from + to) / 2, (side * Math.PI) / 2), 4.2, 0.6, 0.9);
  }
  // The gable behind the altar, with the one great window that the masons were allowed.
  model.within(at(0, 0, from, Math.PI), () => {
    const narrowing = (y: number) => (y < eaves ? 1 : Math.max(0.04, (ridge - y) / (ridge - eaves)));
    courses(model, (along, y, out) => [along * half * narrowing(y), y, out], half, 0, ridge - 0.35);
    loophole(model, at(0, 1.5, 0.12), 2.2, 0.6);
  });
  model.within(at(0, 0, 2), () => {
    const on = raiseKeep(model, { x: 1.2, z: 1.15, height: 6.9, batter: 0.35 });
    ironDoor(model, on('front', 0, 0, -0.08));
    for (const side of ['front', 'left', 'right'] as const) loophole(model, on(side, 0, 4.2), 1.3, 0.3);
    // The bell hangs in the gallery, where whoever rings it is out of the wind.
    model.box(at(0, 6.85, 0), [3, 0.24, 2.95], darkOiled, { closed: true });
    for (const [x, z] of fourCorners) model.beam([1.3 * x, 7, 1.27 * z], [1.3 * x, 8.4, 1.27 * z], 0.26, oiled);
    for (const side of bothSides) {
      model.beam([-1.3, 7.6, 1.27 * side], [1.3, 7.6, 1.27 * side], 0.14, oiled);
      model.beam([1.3 * side, 7.6, -1.27], [1.3 * side, 7.6, 1.27], 0.14, oiled);
    }
    lathe(model, at(0, 7.15, 0), [0, 0.1, 0.62, 0, 0.44, 0.35, 0.34, 0.85, 0.12, 1.05, 0, 1.1], bronze, 9);
    hood(model, { x: 1.55, z: 1.52, eaves: 8.3, ridge: 10.35, snow: [0.6, 0.5, 0.2, 0.3] });
    lathe(model, at(0, 10.1, 0), [0.2, 0, 0.08, 0.2, 0.18, 0.4, 0, 0.75], bronze, 6);
  });
  model.box(at(0, 0, 0), [0.1, 0.1, 0.1], snow);
}
