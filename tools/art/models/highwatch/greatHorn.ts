// The horn of Highwatch is as long as a house, and one man can blow it.

import { Matrix4, Quaternion, Vector3 } from 'three';
import { at } from '../solid/faces';
import { lathe } from '../solid/lathe';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { type HornShape, hornBody } from './horns';
import { bronze, coals, darkOiled, granite, oiled, quoin, snow } from './paints';
import { drift } from './snowfall';
import { courses } from './stonework';

/** Yards from the middle of the well, on which it turns. */
const GREAT: HornShape = {
  spine: [
    [-9, 1.72, -1.8],
    [-6.6, 2.5, -1.45],
    [-3.6, 3.5, -0.75],
    [-0.4, 4.3, -0.05],
    [2.8, 4.75, 0.2],
    [5.6, 5.1, -0.2],
    [7.9, 5.8, -1.5],
    [9.3, 7.1, -3.5],
  ],
  radii: [0.09, 0.15, 0.25, 0.42, 0.66, 0.95, 1.35, 2.4],
  segments: 30,
  sides: 14,
};
/** Where the part begins that one has to look up at. */
const REED_ENDS = 0.36;

const along = (place: Vector3, way: Vector3): Matrix4 =>
  new Matrix4().compose(place, new Quaternion().setFromUnitVectors(new Vector3(0, 1, 0), way), new Vector3(1, 1, 1));

export function greatHorn(model: SolidModel): void {
  const whole = hornBody(model, { ...GREAT, from: REED_ENDS, segments: 24 });
  const band = (share: number, width: number) => {
    const { place, way, radius } = whole(share);
    const out = 1.07 * radius + 0.05;
    lathe(
      model,
      along(place, way),
      [0.9 * out, -width, out, -0.8 * width, out, 0.8 * width, 0.9 * out, width],
      bronze,
      14,
    );
  };
  for (const share of [0.42, 0.56, 0.7, 0.82]) band(share, 0.17);
  const { place, way, radius } = whole(1);
  const rim = along(place, way);
  lathe(
    model,
    rim,
    [0.97 * radius, -0.35, 1.04 * radius, -0.1, 1.09 * radius, 0.06, 1.02 * radius, 0.16, 0.9 * radius, 0.02],
    bronze,
    14,
  );
  // Nobody has ever seen the far end of it from here.
  lathe(model, rim, [0.92 * radius, 0.03, 0.6 * radius, -0.6, 0.42 * radius, -1.4], p.leather, 14);
  lathe(model, rim, [0.42 * radius, -1.4, 0, -1.5], p.gloom, 14);
}

/** The end that fits a man's mouth. */
export function hornReed(model: SolidModel): void {
  const whole = hornBody(model, { ...GREAT, to: REED_ENDS, segments: 12, sides: 8 });
  const { place, way } = whole(0);
  lathe(model, along(place, way), [0, -0.32, 0.2, -0.34, 0.24, -0.26, 0.11, 0, 0.13, 0.3, 0.1, 0.34], bronze, 8);
  for (const share of [0.14, 0.25, 0.35]) {
    const { place, way, radius } = whole(share);
    lathe(model, along(place, way), [radius, -0.1, 1.35 * radius, -0.07, 1.35 * radius, 0.07, radius, 0.1], bronze, 8);
  }
}

export function hornWell(model: SolidModel): void {
  for (const turn of around(8))
    model.within(at(0, 0, 0, turn), () => {
      const half = 1.5 * Math.tan(Math.PI / 8);
      courses(
        model,
        (along, y, out) => [along * (half + 0.41 * out), y, 1.42 + 0.1 * (1 - y) + 0.6 * out],
        half,
        0,
        0.95,
        false,
      );
      model.box(at(0, 0.92, 1.27), [1.12, 0.16, 0.52], quoin);
      model.box(at(model.stray(0.1), 1.07, 1.27), [0.95, 0.09, 0.42], snow, { taper: 0.8, jitter: 0.1 });
    });
  lathe(model, at(0, 0.55, 0), [1.2, 0, 0, 0], p.water, 10);
  for (const turn of [0.4, 2.3, 4])
    lathe(model, at(0, 0.56, 0, turn).multiply(at(0, 0, 0.75)), [0.5, 0, 0.42, 0.05, 0, 0.06], snow, 5);
}

/** What it lies and turns on; the stone that hangs in the well keeps it from tipping. */
export function hornCradle(model: SolidModel): void {
  for (const z of bothSides) {
    for (const [k, y] of spread(0.95, 3.05, 4).entries())
      model.box(
        at(model.stray(0.03), y, 1.12 * z),
        [k % 2 ? 1.15 : 0.95, 0.75, 0.62],
        model.pick([...granite, quoin]),
        {
          vary: 0.12,
          jitter: 0.04,
          closed: true,
        },
      );
    model.box(at(0, 3.78, 1.12 * z), [1, 0.18, 0.66], snow, { taper: 0.75, jitter: 0.1 });
    for (const x of bothSides) model.beam([1.15 * x, 0.95, 1.12 * z], [0.5 * x, 3.1, 1.12 * z], 0.22, oiled);
  }
  for (const x of bothSides) model.beam([0.3 * x, 3.62, -1.3], [0.3 * x, 3.62, 1.3], 0.26, darkOiled);
  model.beam([-0.8, 4, 0], [-0.8, 2, 0], 0.08, p.iron);
  model.box(at(-0.8, 1.25, 0), [0.7, 0.8, 0.7], granite[2], { closed: true });
  model.hoop(at(-0.8, 2.05, 0), 0.16, 0.06, 0.07, p.iron, 7);
}

/** Whoever blows stands here, and thaws the mouthpiece first. */
export function hornStep(model: SolidModel): void {
  lathe(model, at(0, 0, 0), [0.5, 0, 0.46, 0.3, 0.36, 0.34], granite[2], 8);
  model.beam([0, 0.3, 0], [0, 1.5, 0], 0.14, oiled);
  for (const side of bothSides) model.beam([0, 1.3, 0], [0, 1.62, 0.16 * side], 0.07, p.iron);
  lathe(model, at(0.3, 0.34, 0), [0.12, 0, 0.26, 0.25, 0.2, 0.22, 0, 0.2], p.iron, 7);
  model.lump(at(0.3, 0.6, 0), [0.18, 0.08, 0.18], coals);
  drift(model, at(0, 0, -0.35, Math.PI), 0.9, 0.2, 0.2);
}
