// What all houses share: a stone terrace that fills the plot, walls, a timber frame, gables and a roof.
// The ridge runs along x. Eaves and all stay inside the plot, for that is where the rules stop a walker.

import type { Matrix4 } from 'three';
import { fourCorners } from '../solid/block';
import { at } from '../solid/faces';
import { greyStone, type Paint, plaster, stone, timber } from '../solid/paints';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';
import { gableRoof } from './roofs';

/** Doors open at this height. */
export const TERRACE = 0.34;
/**
 * How far the roof runs out past the upper wall along z. The wall stands 0.52 inside the plot and
 * the roof comes back out by 0.42, so the eaves end 0.1 short of the edge.
 */
const EAVES_REACH = 0.42;
const GABLE_REACH = 0.4;

export interface Shell {
  width: number;
  depth: number;
  eaves: number;
  ridge: number;
  roof: Paint;
  /** Where an upper floor begins, which juts out. */
  upperFloor?: number;
  /** Of the ground floor. */
  masonry?: boolean;
  walls?: Paint;
  sag?: number;
  /** Size of shingles and stones against those of a cottage. */
  grain?: number;
}

type Side = 'front' | 'right' | 'back' | 'left';
/**
 * Turns about the upright axis. An unturned wall looks to +z, and a quarter turn carries that to
 * +x, which makes +x the right side.
 */
const turns: Record<Side, number> = { front: 0, right: Math.PI / 2, back: Math.PI, left: -Math.PI / 2 };

/** A place on a wall that looks outward: `along` it from its middle, at a height, and `out` from it. */
export type WallPlace = (side: Side, along: number, y: number, out?: number) => Matrix4;

/**
 * Builds from the ground up and hands back the `on` it used itself, so that a caller's doors and
 * windows land on the same wall faces, the jut included.
 */
export function raiseShell(model: SolidModel, shell: Shell): WallPlace {
  // Without an `upperFloor` the lower box takes the whole height up to the eaves and `jut` comes
  // out as 0.
  const { width, depth, eaves, ridge, upperFloor = eaves, masonry, walls = plaster, grain = 1 } = shell;
  // Half sizes of the upper walls, measured inward from the plot. For a plot of 10 by 8 they are
  // 4.54 and 3.48; with a jut the lower walls shrink to 4.44 and 3.28, so the house grows inward
  // and not over its neighbour.
  const upper = { x: width / 2 - GABLE_REACH - 0.06, z: depth / 2 - EAVES_REACH - 0.1 };
  const jut = upperFloor < eaves ? 0.2 : 0;
  const lower = { x: upper.x - jut / 2, z: upper.z - jut };
  const on: WallPlace = (side, along, y, out = 0) => {
    // A height of exactly `upperFloor` already counts as the upper wall. The upper frame below
    // relies on this.
    const half = y >= upperFloor ? upper : lower;
    // The turn comes first, so `along` and `out` are measured in the wall's own frame, whichever
    // way it looks.
    return at(0, 0, 0, turns[side]).multiply(
      at(along, y, (side === 'front' || side === 'back' ? half.z : half.x) + out),
    );
  };

  terrace(model, width, depth, grain);
  model.box(at(0, 0, 0), [2 * lower.x, upperFloor, 2 * lower.z], masonry ? stone : walls, {
    bevel: 0,
    jitter: 0,
    vary: 0,
  });
  if (jut)
    model.box(at(0, upperFloor, 0), [2 * upper.x, eaves - upperFloor, 2 * upper.z], walls, {
      bevel: 0,
      jitter: 0,
      vary: 0,
      closed: true,
    });
  if (masonry) quoins(model, lower.x, lower.z, TERRACE, upperFloor, 0.62 * grain);

  for (const side of ['front', 'right', 'back', 'left'] as const) {
    const isGable = side === 'left' || side === 'right';
    // The gable walls span the depth and the other two span the width, so half the length of a
    // wall comes from the opposite axis to its distance from the middle.
    const [lowHalf, highHalf] = isGable ? [lower.z, upper.z] : [lower.x, upper.x];
    // Inside this frame heights count from the terrace, hence the subtraction of TERRACE from what
    // is passed on.
    model.within(on(side, 0, TERRACE), () => {
      if (masonry) raisedStones(model, lowHalf - 0.6, upperFloor - TERRACE, grain);
      else framePanel(model, lowHalf, upperFloor - TERRACE - 0.1, side === 'back');
    });
    model.within(on(side, 0, upperFloor), () => {
      if (jut) framePanel(model, highHalf, eaves - upperFloor - 0.05, true);
      // Joist ends under the jut. They start 0.3 behind the upper face, which is 0.1 inside the
      // lower wall, and show 0.12 in front.
      if (jut && !isGable)
        for (const x of spread(-lowHalf, lowHalf, 6)) model.beam([x, -0.1, -0.3], [x, -0.1, 0.12], 0.2);
    });
    if (isGable)
      model.within(on(side, 0, eaves), () =>
        gable(model, upper.z, ridge - eaves - 0.3, masonry && !jut ? stone : walls),
      );
  }

  // The roof keeps falling beyond the wall at its own slope. With a ridge at 7, eaves at 4 and an
  // upper half depth of 3.5 that is 0.42 * 3 / 3.5 = 0.36, so the roof's edge goes to 4 - 0.36 +
  // 0.2 = 3.84.
  const drop = (EAVES_REACH * (ridge - eaves)) / upper.z;
  gableRoof(model, {
    length: width - 0.12,
    run: upper.z + EAVES_REACH,
    eaves: eaves - drop + 0.2,
    ridge,
    paint: shell.roof,
    sag: shell.sag,
    shingle: grain,
  });
  return on;
}

function terrace(model: SolidModel, width: number, depth: number, grain: number): void {
  // The core stays 0.05 below the kerbs and 0.15 inside the plot, where the kerb stones cover its
  // edge.
  model.box(at(0, 0, 0), [width - 0.3, TERRACE - 0.05, depth - 0.3], greyStone, { bevel: 0, jitter: 0 });
  for (const turn of Object.values(turns)) {
    // Front and back kerbs run the full width. The side rows are 1 shorter, since the other two
    // already fill about 0.5 at either end.
    const [length, out] = Math.abs(turn) === Math.PI / 2 ? [depth - 1, width / 2] : [width, depth / 2];
    const kerbs = Math.round(length / (1.15 * grain));
    // Inner joints stray, but the two end joints stay put so that the row still fills its length
    // exactly.
    const joints = spread(-length / 2, length / 2, kerbs + 1).map((x, k) =>
      k > 0 && k < kerbs ? x + model.stray(0.2) : x,
    );
    model.within(at(0, 0, 0, turn), () => {
      for (let k = 1; k <= kerbs; k++) {
        const place = at((joints[k - 1] + joints[k]) / 2, 0, out - 0.26);
        model.box(place, [joints[k] - joints[k - 1] - 0.02, TERRACE + model.stray(0.025), 0.5], model.anyStone(), {
          bevel: 0.06,
          vary: 0.12,
        });
      }
    });
  }
}

/** Long and short corner stones in turn. */
export function quoins(model: SolidModel, halfX: number, halfZ: number, from: number, to: number, course = 0.62): void {
  // The course is a wish: the count is rounded and the rise stretched to fit. From 0.34 to 3 at
  // 0.62 gives 4 courses of 0.665. A span below half a course rounds to none and lays nothing.
  const courses = Math.round((to - from) / course);
  const rise = (to - from) / courses;
  for (const [x, z] of fourCorners) {
    for (let k = 0; k < courses; k++) {
      const [width, depth] = k % 2 ? [0.8, 0.48] : [0.48, 0.8];
      // Half the stone's size is taken off, so long and short stones share one outer corner, 0.07
      // proud of both walls.
      const place = at(x * (halfX + 0.07 - width / 2), from + k * rise, z * (halfZ + 0.07 - depth / 2));
      model.box(place, [width, rise - 0.02, depth], model.anyStone(0.45), { vary: 0.12 });
    }
  }
}

/** A few stones stand out of a wall, mostly low down; the rest is left at peace. */
export function raisedStones(model: SolidModel, half: number, height: number, grain = 1): void {
  for (let y = 0.05; y < height - 0.4 * grain; y += 0.42 * grain) {
    for (let x = -half + 0.5 * model.random(); x < half - 0.4 * grain; x += 0.82 * grain) {
      // The chance of a stone is 0.7 at the foot and falls evenly with height: halfway up it is
      // 0.425, near the top about 0.15.
      if (model.random() > 0.7 - (0.55 * y) / height) continue;
      model.box(
        at(x + 0.3 * grain, y, 0),
        [0.66 * grain + model.stray(0.12), 0.36 * grain, 0.09],
        model.anyStone(0.4),
        {
          vary: 0.12,
          jitter: 0.1,
        },
      );
    }
  }
}

/** Sill, plate and corner post of one wall; with `braced` the slanting timbers too. */
function framePanel(model: SolidModel, half: number, height: number, braced: boolean): void {
  for (const y of [0.1, height])
    model.beam([-half - 0.1, y, 0], [half + 0.1, y + model.stray(0.03), 0], 0.24, timber, 0.2);
  // One post, at the +x end. The four walls are turned copies, so every corner gets its post from
  // one of them.
  model.beam([half - 0.03, 0, -0.03], [half - 0.03 + model.stray(0.03), height, -0.03], 0.28);
  if (!braced) return;
  for (const end of bothSides) {
    model.beam([end * (half - 0.1), height - 0.15, 0], [end * (half - 0.8), 0.15, 0], 0.16, timber, 0.12);
    model.beam([end * (half - 0.85), 0.1, 0], [end * (half - 0.85), height, 0], 0.16, timber, 0.14);
  }
}

function gable(model: SolidModel, half: number, height: number, paint: Paint): void {
  // Narrows as if to a point 0.25 above `height`, so the top edge keeps some width. Three strips
  // are stacked between the four levels.
  const halfAt = (y: number) => half * (1 - y / (height + 0.25));
  const steps = spread(0, height, 4);
  for (let k = 1; k < steps.length; k++) {
    const [low, high] = [steps[k - 1], steps[k]];
    model.face(
      [
        [-halfAt(low), low, 0],
        [halfAt(low), low, 0],
        [halfAt(high), high, 0],
        [-halfAt(high), high, 0],
      ],
      paint,
    );
  }
  const tie = height * 0.68;
  model.beam([-halfAt(tie), tie, 0.02], [halfAt(tie), tie, 0.02], 0.16);
  model.beam([0, tie, 0.02], [0, height, 0.02], 0.16);
}
