// Cottages that are clipped, not built. One side of each is cut to a line; the other hasn't been reached for years.

import type { Matrix4 } from 'three';
import { at } from '../solid/faces';
import { lathe } from '../solid/lathe';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';
import { clipped, grownOut, type Plan, rose, roseRow, step, swelling } from './hedge';
import { casement, gardenDoor, ladder, trellis } from './joinery';
import { box, roses, terracotta, whitewash, yew } from './paints';

/** Places on the walls of a plan that look outward. */
export function wallsOf({ x, z }: Plan) {
  // Turns to face the wall, then goes out by half the plan's depth, so +z looks outward and along
  // runs to the right as seen from outside. On the right wall, along -0.9 therefore lies 0.9
  // toward the front.
  return (side: 'front' | 'right' | 'back' | 'left', along: number, y: number, out = 0): Matrix4 => {
    const k = ['front', 'right', 'back', 'left'].indexOf(side);
    return at(0, 0, 0, (k * Math.PI) / 2).multiply(at(along, y, (k % 2 ? x : z) + out));
  };
}

/** Blocks of hedge with a rose in each gap. On the right they have run together and shoot. */
export function battlements(model: SolidModel, { x, z }: Plan, y: number, size = 0.85): void {
  // Blocks are centred on this line, so their outer faces come to 0.16 beyond the plan whatever
  // their size, just within the 0.2 by which the edge of a step stands out.
  const rim: Plan = { x: x + 0.16 - size / 2, z: z + 0.16 - size / 2 };
  const on = wallsOf(rim);
  for (const side of ['front', 'right', 'back', 'left'] as const) {
    const half = side === 'front' || side === 'back' ? rim.x : rim.z;
    const count = Math.round(half / size) + 1;
    const places = spread(-half, half, count);
    // The first place is left out because the neighbouring wall ends on that same corner;
    // otherwise two blocks would stand in each other there.
    for (const along of places.slice(1)) {
      // Along runs the other way on the back wall, so the end near the right side is positive in
      // front and negative behind.
      const isWild =
        side === 'right' || (side === 'front' && along > 0.6 * half) || (side === 'back' && along < -0.4 * half);
      const high = isWild ? size * (0.9 + 0.7 * model.random()) : size;
      model.within(on(side, along, y - 0.05), () => {
        model.box(at(0, 0, 0), [size, high, size], model.pick(box), { bevel: 0.1, jitter: isWild ? 0.09 : 0.02 });
        // Balls come only on the two left corners, since the right ones are wild. The exact
        // comparison needs spread to end on half itself.
        if (isWild) grownOut(model, [at(0, 0.9 * high, 0)], 0.95, 5);
        else if (along === half)
          swelling(model, at(0, high + 0.35, 0), [0.55, 0.55, 0.55], { paints: [box], sides: 8, rows: 4 });
      });
    }
    for (const [k, along] of places.slice(1).entries()) {
      // The index is one behind because the first place was sliced off: places[k] is the block
      // before along.
      const gap = (along + places[k]) / 2;
      model.within(on(side, gap, y - 0.1), () => rose(model, [0, 0, 0], 0.32, roses[k % 2]));
    }
  }
}

/** Where there is smoke, there is a pot. */
export function chimneyPot(model: SolidModel, place: Matrix4, height = 1.5): void {
  model.within(place, () => {
    const [width, clay] = [0.3 * height, model.pick(terracotta)];
    lathe(model, at(0, 0, 0), [0.68 * width, 0, 0.95 * width, 0.72 * height], clay, 8);
    // Pairs of radius and height, with the radii already scaled; only the odd entries, the
    // heights, are still shares of the pot. At height 2.1 the lip is at 2.1 and the floor inside
    // it at 1.785, so the mouth is hollow.
    const rim = [0.95 * width, 0.72, 1.15 * width, 0.72, 1.18 * width, 1, 0.9 * width, 1, 0.7 * width, 0.85, 0, 0.85];
    lathe(
      model,
      at(0, 0, 0),
      rim.map((part, k) => (k % 2 ? part * height : part)),
      terracotta[2],
      8,
    );
    model.socket('Socket_Smoke', [0, height, 0]);
  });
}

/** What a gardener does with a tree when nobody stops him. */
type Crown = (model: SolidModel, y: number) => void;

const balls =
  (...radii: number[]): Crown =>
  (model, y) => {
    // Each ball takes 1.85 of its radius, not 2, so that it sinks into the next. With 1.35 and 0.9
    // the stem is 4.16 long and ends inside the upper ball.
    const whole = radii.reduce((sum, radius) => sum + 1.85 * radius, 0);
    lathe(model, at(0, y - 0.2, 0), [0.2, 0, 0.14, whole], whitewash, 5);
    let foot = y + 0.15;
    for (const radius of radii) {
      const round: [number, number, number] = [radius, radius, radius];
      swelling(model, at(0, foot + radius, 0), round, { paints: [box], sides: 10, rows: 6 });
      foot += 1.85 * radius;
    }
  };

const plates =
  (...radii: number[]): Crown =>
  (model, y) => {
    lathe(model, at(0, y - 0.2, 0), [0.2, 0, 0.1, 0.95 * radii.length], whitewash, 5);
    for (const [k, r] of radii.entries()) {
      const profile = [0.3 * r, 0.2, r, 0.35, 1.04 * r, 0.55, 0.7 * r, 0.75, 0, 0.85];
      // Turned by k radians, so the flat sides of one plate don't line up with those of the next.
      lathe(model, at(0, y + 0.85 * k, 0, k), profile, box[k % 3], 10);
    }
  };

interface Cottage {
  /**
   * Half sizes of the ground storey; those above are cut back from it.
   */
  walls: Plan;
  /** The heights at which its storeys end, and then the steps of its roof. */
  storeys: number[];
  steps: number[];
  crown: Crown;
}

function cottage(model: SolidModel, { walls, storeys, steps, crown }: Cottage): void {
  // Replaced at each storey, never altered in place, because the callers use their walls again for
  // the creeping hedge.
  let plan = walls;
  for (const [storey, y] of storeys.entries()) {
    const foot = storeys[storey - 1] ?? 0;
    step(model, plan, foot, y, { batter: storey ? 0.1 : 0.34 });
    battlements(model, plan, y);
    const on = wallsOf(plan);
    const sill = foot + (storey ? 0.95 : 1.15);
    // Taken from x for the side walls as well, so the plan should be nearly square.
    const across = 0.58 * plan.x;
    if (storey === 0) {
      gardenDoor(model, on('front', 0, 0, 0.21), 2.05);
      for (const side of bothSides) casement(model, on('front', 1.12 * side * across, sill, 0.14), 0.95, 1.15);
      for (const side of ['left', 'back'] as const) {
        trellis(model, on(side, 0, 0.35, 0.26), 1.9, y - 1);
        for (const along of bothSides) casement(model, on(side, along * across * 1.05, sill, 0.12), 0.9, 1.15);
      }
      casement(model, on('right', -0.9, sill, 0.1), 0.9, 1.15, false);
    } else
      for (const side of ['front', 'left', 'back', 'right'] as const)
        for (const along of bothSides) casement(model, on(side, 0.8 * along * across, sill, 0.08), 0.85, 1);
    // Leaves room behind the battlements. From 3.7 the blocks reach in to 3.01, while the next
    // storey stands at 2.75, or 2.85 at its spread foot.
    plan = { x: plan.x - 0.95, z: plan.z - 0.95, corner: 0.4 };
  }
  let foot = storeys[storeys.length - 1];
  for (const y of steps) {
    step(model, plan, foot, y, { edge: 0.12 });
    roseRow(
      model,
      [-plan.x + 0.2, y, plan.z - 0.12],
      [plan.x - 0.2, y, plan.z - 0.12],
      Math.round(plan.x / 0.45),
      0.24,
    );
    // Along the left side, and stopped 0.5 short of the front so as not to crowd the row there.
    roseRow(
      model,
      [-plan.x + 0.12, y, -plan.z + 0.2],
      [-plan.x + 0.12, y, plan.z - 0.5],
      Math.round(plan.z / 0.45),
      0.24,
    );
    plan = { x: plan.x - 0.72, z: plan.z - 0.72, corner: 0.3 };
    foot = y;
  }
  // With no roof steps, foot is still the top of the last storey, and the crown stands on that.
  crown(model, foot);
}

/** The hedge has come round the corner, and halfway over a window. */
function crept(model: SolidModel, { x, z }: Plan, height: number): void {
  model.within(at(x + 0.1, 0, z - 0.4), () => {
    clipped(
      model,
      { x: 0.55, z: 0.95, corner: 0.4 },
      [
        [0.25, 0],
        [0.1, 0.5 * height],
        [-0.25, height],
      ],
      { paints: [yew[2], box[0]], rough: 0.16 },
    );
    grownOut(
      model,
      spread(0.5, height, 7).map((y, k) => at(-0.3 + 0.15 * (k % 3), y - 0.2, 0.85, 0.5 * k, 0.7)),
      0.75,
    );
  });
}

export function clippedHouse(model: SolidModel): void {
  const walls: Plan = { x: 3.5, z: 3.5 };
  cottage(model, { walls, storeys: [3.6], steps: [], crown: balls(1.35, 0.9) });
  crept(model, walls, 2.9);
  // Starts 0.1 below the top of the storey, so no gap shows under the pot.
  chimneyPot(model, at(-1.9, 3.5, -1.7), 2.1);
}

export function tallHouse(model: SolidModel): void {
  const walls: Plan = { x: 3.7, z: 3.5 };
  cottage(model, { walls, storeys: [3.6, 6.2], steps: [], crown: plates(2.1, 1.6, 1.1, 0.6) });
  crept(model, walls, 4.1);
  chimneyPot(model, at(-1.9, 6.1, -1.7), 1.9);
  ladder(model, at(-4.3, 0, 0.6, Math.PI / 2, -0.1), 5.2);
}
