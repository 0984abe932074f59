// A fallen chapel and a shrine, in pieces.

import { at } from '../solid/faces';
import { looseStones, moss, tussock } from '../solid/growth';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel } from '../solid/solidModel';
import { ivy } from '../town/fittings';

/**
 * The height of one course. Openings are cut in steps of this size.
 */
const COURSE = 0.55;
const BLOCK = 1;
const THICKNESS = 0.8;

/**
 * Heights count from the foot of the wall, and `x` is the middle of the opening.
 */
interface Opening {
  x: number;
  halfWidth: number;
  sill: number;
  /** Where its pointed arch begins. */
  spring: number;
}

/** Half the width of an opening at a height: two arcs, each struck from the other side's foot. */
function gapAt({ halfWidth, sill, spring }: Opening, y: number): number {
  if (y < sill) return 0;
  // Up to the spring the root gives 2 * halfWidth, less halfWidth, so the full opening. Above it
  // the gap closes and reaches 0 at 1.73 * halfWidth: a half width of 0.85 and a spring of 2.9 put
  // the tip at about 4.37. The inner limit keeps the root from going negative above the tip.
  return Math.max(0, Math.sqrt(Math.max(0, 4 * halfWidth ** 2 - Math.max(0, y - spring) ** 2)) - halfWidth);
}

/** Dressed stones round an opening, which hide the steps of the courses behind. */
function dressOpening(model: SolidModel, { x, halfWidth, sill, spring }: Opening, depth = THICKNESS + 0.16): void {
  // The middle line of the stones runs 0.18 outside the opening. As they are 0.42 wide, they lap
  // 0.03 over its edge.
  const radius = 2 * halfWidth + 0.18;
  for (const side of bothSides) {
    const courses = Math.max(1, Math.round((spring - sill) / 0.7));
    for (let k = 0; k < courses; k++)
      model.box(
        at(x + side * (halfWidth + 0.18), sill + (k * (spring - sill)) / courses, 0),
        [0.42, (spring - sill) / courses, depth],
        p.warmStone,
        { vary: 0.1 },
      );
    // The angle at which the arc reaches the middle of the opening, where both sides meet. For a
    // half width of 0.85 it is about 63 degrees.
    const sweep = Math.acos(halfWidth / radius);
    for (let k = 0; k < 4; k++) {
      const angle = (sweep * k) / 4;
      // Each stone starts on the arc and leans half a step further than its angle, so that it lies
      // along the chord to the next one.
      const place = at(
        x + side * (radius * Math.cos(angle) - halfWidth),
        spring + radius * Math.sin(angle),
        0,
        0,
        0,
        side * (angle + sweep / 8),
      );
      // A tenth longer than its share of the arc, which closes the wedges between straight stones.
      model.box(place, [0.42, (1.1 * radius * sweep) / 4, depth], p.warmStone, { vary: 0.1, closed: true });
    }
  }
}

/** Courses along x, up to a broken top. */
function masonry(model: SolidModel, width: number, topAt: (x: number) => number, openings: Opening[] = []): void {
  for (let y = 0, course = 0; y < 10; y += COURSE, course++) {
    // A course is cut by the gap at its middle height, so the edge of an arch comes out in steps.
    const gaps = openings.map((opening) => ({ x: opening.x, half: gapAt(opening, y + COURSE / 2) }));
    for (let left = -width / 2, right = left; left < width / 2 - 0.1; left = right) {
      // Odd courses open with a half block, so the joints do not stand above each other. Later
      // blocks vary from 0.85 to 1.2, and the last is cut at the wall's end.
      right = Math.min(
        width / 2,
        left + BLOCK * (left === -width / 2 && course % 2 ? 0.5 : 0.85 + 0.35 * model.random()),
      );
      let [from, to] = [left, right];
      for (const { x, half } of gaps) {
        if (half === 0 || to < x - half || from > x + half) continue;
        // With a gap of 0.85 either side of 0, a block from -1.3 to -0.3 now ends at -0.9, and one
        // from 0.2 to 1.2 starts at 0.9.
        if (from < x - half) to = x - half - 0.05;
        else from = x + half + 0.05;
      }
      const [middle, top] = [(from + to) / 2, topAt((left + right) / 2)];
      // Slivers are dropped. A block is laid whole once its foot is at or below the top line, so
      // the broken edge rises in steps and can stand almost a course above that line.
      if (to - from < 0.15 || y > top) continue;
      model.box(at(middle, y, model.stray(0.035)), [to - from, COURSE + 0.01, THICKNESS], model.anyStone(0.55), {
        jitter: 0.03,
        vary: 0.15,
        bevel: 0.05,
      });
      // Moss goes just on blocks that cross the top line, since others may have a course above
      // them.
      if (y + COURSE > top && model.random() < 0.45) model.lump(at(middle, y + COURSE, 0), [0.42, 0.1, 0.4], moss);
    }
  }
  for (const opening of openings) dressOpening(model, opening);
}

function buttress(model: SolidModel, x: number, height: number): void {
  model.box(at(x, 0, 0), [0.75, 0.55 * height, 1.7], p.greyStone, { bevel: 0.08 });
  model.box(at(x, 0.55 * height, 0), [0.7, 0.45 * height, 1.5], p.stone, { bevel: 0.08, taper: 0.6 });
}

function ivyOnBothSides(model: SolidModel, x: number, width: number, height: number): void {
  // The back growth is turned half round and also mirrored in x, so the two do not stand at the
  // same place in the wall.
  for (const side of bothSides) ivy(model, at(side * x, 0, side * 0.33, side > 0 ? 0 : Math.PI), width, height);
}

export function chapelWindow(model: SolidModel): void {
  const opening = { x: 0, halfWidth: 0.85, sill: 1.1, spring: 2.9 };
  // Falls away more steeply on the left: at the ends the top is about 1.1 on the left and 2.9 on
  // the right.
  masonry(model, 5.2, (x) => 5.3 - (x > 0 ? 0.35 : 0.62) * x * x, [opening]);
  model.box(at(0, 1, 0), [2.3, 0.16, 1.1], p.warmStone, { closed: true });
  model.beam([0, 1.1, 0], [0, 3, 0], 0.15, p.warmStone);
  // The branches of the tracery end at about the edge of the arch, where the gap at 3.8 is 0.59
  // wide from the middle.
  for (const side of bothSides) model.beam([0, 2.95, 0], [side * 0.62, 3.8, 0], 0.13, p.warmStone);
  buttress(model, 2.25, 3.2);
  ivyOnBothSides(model, 1.6, 1.2, 2.2);
}

/** The end wall: three lancets under what is left of the roof's line. One can walk through the middle one. */
export function chapelGable(model: SolidModel): void {
  const lancet = (x: number) => ({ x, halfWidth: 0.55, sill: 1.65, spring: 3.2 });
  // The roof line falls by 0.95 for each unit from the middle, and right of 3.8 it breaks off to
  // 2.4. The middle opening has its sill at 0, which makes it the way through.
  masonry(model, 10, (x) => (x > 3.8 ? 2.4 : 8.2 - 0.95 * Math.abs(x)), [
    lancet(-2.9),
    { x: 0, halfWidth: 1.3, sill: 0, spring: 3.3 },
    lancet(2.9),
  ]);
  model.hoop(at(0, 6.8, 0), 0.62, 0.2, 1, p.warmStone, 12);
  // No hole is cut for the round window. The dark disc is 0.92 deep and the wall 0.8, so it shows
  // on both faces.
  model.disc(at(0, 6.8, -0.46), 0.45, 0.92, p.gloom);
  // The right buttress is 3.1 high and the left 4.1, in keeping with the lower wall on the right.
  for (const side of bothSides) buttress(model, side * 4.65, 3.6 - 0.5 * side);
  ivyOnBothSides(model, 3.7, 1.4, 2.4);
}

export function lowWall(model: SolidModel): void {
  // The top swings between 0.05 and 1.15, which gives one to three courses.
  masonry(model, 4, (x) => 0.6 + 0.55 * Math.sin(1.5 * x + 2.4));
  for (const side of bothSides) tussock(model, at(side * 1.1, 0, side * 0.42), 0.7, p.thatch);
}

export function rubble(model: SolidModel): void {
  for (const angle of around(7)) {
    const out = 0.3 + model.random();
    // Sunk by 0.12, so that the tilted stones do not show a gap beneath.
    const place = at(
      out * Math.sin(angle),
      -0.12,
      out * Math.cos(angle),
      6 * model.random(),
      model.stray(0.3),
      model.stray(0.3),
    );
    model.box(place, [0.5 + 0.4 * model.random(), 0.42, 0.5], model.anyStone(0.55), { jitter: 0.07, vary: 0.15 });
  }
  looseStones(model, [1.5, 1.5], 10, 0.26, [p.greyStone, p.stone]);
}

/** Along x, as it fell. */
export function fallenColumn(model: SolidModel): void {
  // Drums of 0.95 with gaps of 0.1 and 0.25 between them, each 0.08 further out of line. Their
  // middle is at 0.42 with a radius of 0.5, so they lie a little in the ground.
  for (const [k, x] of [-1.9, -0.85, 0.35].entries())
    model.pole([x, 0.42, 0.08 * k], [x + 0.95, 0.42, 0.08 * k + model.stray(0.2)], 0.5, k % 2 ? p.stone : p.warmStone, {
      sides: 12,
      ends: p.greyStone,
    });
  model.box(at(1.85, -0.1, 0, 0.3, 0, 0.35), [0.4, 1.15, 1.15], p.warmStone, { jitter: 0.08 });
  model.lump(at(-1.3, 0.88, 0), [0.4, 0.08, 0.3], moss);
}

/** A hooded figure who holds a light, under four arches and a dome of green copper. */
export function shrine(model: SolidModel): void {
  // Steps rise by 0.28 but are 0.3 high, so they overlap. The uppermost ends at 0.86, and the
  // frame below starts at 0.84 to sink everything slightly into it.
  for (const [step, radius] of [4, 3.55, 3.1].entries())
    model.turned(
      at(0, 0.28 * step, 0),
      [
        [radius, 0],
        [radius, 0.24],
        [radius - 0.06, 0.3],
        [radius - 0.9, 0.3],
        [0, 0.3],
      ],
      step % 2 ? p.stone : p.greyStone,
      { sides: 16, vary: 0.14, rough: 0.008 },
    );
  model.within(at(0, 0.84, 0), () => {
    // Each turn adds one corner pier with its lintel and arch; the piers at the far ends come from
    // the other turns.
    for (const turn of around(4)) {
      model.within(at(0, 0, 0, turn), () => {
        for (let k = 0; k < 6; k++)
          model.box(at(1.65, 0.7 * k, 1.65), [k % 2 ? 0.8 : 0.9, 0.71, k % 2 ? 0.8 : 0.9], model.anyStone(0.2), {
            bevel: 0.07,
            vary: 0.12,
          });
        model.box(at(1.65, 4.4, 1.65), [0.7, 1.2, 0.7], p.warmStone, { taper: 0.1 });
        model.box(at(0, 4.15, 1.65), [4.4, 0.32, 0.95], p.stone, { closed: true });
        // The dressing stands here without a wall around it. It is built at z 0 of its frame,
        // hence the shift out to the line of the piers.
        model.within(at(0, 0, 1.65), () => dressOpening(model, { x: 0, halfWidth: 1.05, sill: 0, spring: 2.2 }, 0.6));
        model.hoop(at(0, 4.3, 2.14), 0.34, 0.1, 0.1, p.gold);
        ivy(model, at(1.65, 0, 2), 0.9, 1.2 + 2 * model.random());
      });
    }
    // The profile starts at the middle and runs out flat, which closes the dome from below for
    // someone who stands inside.
    model.turned(
      at(0, 4.45, 0),
      [
        [0, 0],
        [2, 0],
        [1.75, 0.8],
        [1.1, 1.5],
        [0.3, 1.95],
        [0.1, 2.5],
        [0, 2.5],
      ],
      p.paint('verdigris_roof', 0x4f9c8a, 'Wood'),
      { sides: 12, vary: 0.16 },
    );
    model.hoop(at(0, 7.25, 0), 0.42, 0.1, 0.1, p.gold, 12);

    model.box(at(0, 0, 0), [1.3, 0.55, 1.3], p.darkStone, { bevel: 0.08 });
    model.turned(
      at(0, 0.55, 0),
      [
        [0.6, 0],
        [0.46, 0.9],
        [0.4, 1.4],
        [0.52, 1.75],
        [0.2, 2],
      ],
      p.linen,
      { sides: 11, rough: 0.07 },
    );
    model.lump(at(0, 2.75, 0), [0.3, 0.4, 0.33], p.linen, { rough: 0.04 });
    model.disc(at(0, 2.68, 0.22), 0.16, 0.07, p.darkStone, 7);
    // Sleeves that widen towards the hands, which meet at the crystal.
    for (const side of bothSides)
      model.pole([side * 0.44, 2.2, 0], [side * 0.16, 1.65, 0.62], 0.15, p.linen, { taper: 1.2 });
    model.turned(
      at(0, 1.7, 0.72),
      [
        [0, 0],
        [0.26, 0.3],
        [0, 0.8],
      ],
      p.crystal,
      { sides: 6, vary: 0.3 },
    );
    for (const x of [-0.9, -0.7, 0.75, 0.95]) {
      const height = 0.2 + 0.25 * model.random();
      model.pole([x, 0, 2.2], [x, height, 2.2], 0.06, p.linen, { sides: 5 });
      // The flame takes the candle's random height, so the two must share one draw.
      model.turned(
        at(x, height, 2.2),
        [
          [0.05, 0],
          [0, 0.17],
        ],
        p.glint,
        { sides: 4 },
      );
    }
  });
}

export function menhir(model: SolidModel): void {
  model.box(at(0, 0, 0, 0, 0.03, 0.04), [1.4, 3.3, 0.9], p.rock, { bevel: 0.2, jitter: 0.09, taper: 0.62 });
  // The signs follow the lean of the stone: at 2.2 a tilt of 0.04 shifts it by about -0.09 in x.
  model.hoop(at(-0.08, 2.2, 0.42), 0.26, 0.06, 0.1, p.crystal, 9);
  model.beam([-0.04, 1.2, 0.47], [-0.07, 1.95, 0.44], 0.06, p.crystal);
  for (const angle of around(4, 0.4)) {
    model.lump(at(0.55 * Math.sin(angle), 0.1, 0.35 * Math.cos(angle)), [0.35, 0.3, 0.25], moss);
    tussock(model, at(0.7 * Math.sin(angle), 0, 0.5 * Math.cos(angle)), 0.7);
  }
}
