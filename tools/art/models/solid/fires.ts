// What burns, and what has a light behind it: never one flat colour, or nobody can tell a fire from a door.

import type { Matrix4 } from 'three';
import { at, type Triple } from './faces';
import { ember, type Paint, paint } from './paints';
import { around, type SolidModel, spread } from './solidModel';

const heat = paint('heatGlow', 0xffb040, null);
const dying = paint('dyingGlow', 0x9a2408, null);

const GOLDEN_ANGLE = 2.399963;

/** Heaped on an oval of these half sizes: hot in the middle, under `crust` at the rim. */
export function coals(model: SolidModel, place: Matrix4, [wide, deep]: readonly [number, number], crust: Paint): void {
  const size = 0.3 * Math.sqrt(wide * deep);
  const count = 17;
  model.within(place, () => {
    for (let k = 0; k < count; k++) {
      const out = Math.sqrt((k + 0.5) / count);
      const [x, z] = [wide * out * Math.sin(GOLDEN_ANGLE * k), deep * out * Math.cos(GOLDEN_ANGLE * k)];
      const glow = out < 0.45 ? heat : out < 0.8 ? ember : dying;
      // Every third has ash and clinker on it.
      const isCrusted = k % 3 === 2;
      const reach = size * (0.85 + 0.3 * model.random());
      model.lump(
        at(x, (isCrusted ? 0.55 : 0.35) * size * (1.3 - out), z, 6 * model.random()),
        [reach, 0.62 * reach, 0.9 * reach],
        isCrusted ? crust : glow,
        { rough: 0.2, vary: 0.3 },
      );
    }
  });
}

/** With a light behind it, brightest at its `heart`: `rim` is how much of that gets to the edge. */
export function litPane(model: SolidModel, outline: readonly Triple[], heart: Triple, glow: Paint, rim = 0.25): void {
  for (const [k, from] of outline.entries())
    model.face([heart, from, outline[(k + 1) % outline.length]], glow, [1, rim, rim]);
}

/** A round one that looks to +z from `place`. */
export function litRound(model: SolidModel, place: Matrix4, radius: number, glow: Paint, rim?: number): void {
  const outline = around(9).map((turn): Triple => [-radius * Math.sin(turn), radius * Math.cos(turn), 0]);
  model.within(place, () => litPane(model, outline, [0, -0.15 * radius, 0], glow, rim));
}

interface Mouth {
  width: number;
  height: number;
  deep: number;
  /** Of its coals. */
  crust: Paint;
  /** Of its grate. */
  iron: Paint;
}

/**
 * The inside of an oven, from `place` back: its round vault lit from below, coals on its floor, and a grate before them.
 * Whoever builds the wall leaves room for it.
 */
export function fireMouth(model: SolidModel, place: Matrix4, { width, height, deep, crust, iron }: Mouth): void {
  const radius = width / 2;
  const spring = height - radius;
  const arch = [
    [radius, 0],
    ...spread(0, Math.PI, 9).map((turn) => [radius * Math.cos(turn), spring + radius * Math.sin(turn)]),
    [-radius, 0],
  ];
  /** What light of the coals gets there. */
  const light = (y: number, back: boolean) => (back ? 0.6 : 0.2) * (1 - 0.9 * (y / height)) + 0.03;
  const heart: Triple = [0, 0.2 * height, -deep];
  model.within(place, () => {
    for (let k = 1; k < arch.length; k++) {
      const [[x, y], [nextX, nextY]] = [arch[k - 1], arch[k]];
      const edge: Triple[] = [
        [x, y, -deep],
        [nextX, nextY, -deep],
      ];
      const lit = [light(y, true), light(nextY, true)];
      model.face([heart, ...edge], ember, [1, ...lit]);
      model.face([[nextX, nextY, 0], [x, y, 0], ...edge], ember, [light(nextY, false), light(y, false), ...lit]);
    }
    coals(model, at(0, 0.04, -0.55 * deep), [0.82 * radius, 0.4 * deep], crust);
    model.beam([-radius, 0.3 * height, -0.04], [radius, 0.3 * height, -0.04], 0.05, iron);
    for (const x of spread(-0.72 * radius, 0.72 * radius, 4))
      model.beam([x, 0, -0.04], [x, 0.34 * height, -0.04], 0.04, iron);
  });
}
