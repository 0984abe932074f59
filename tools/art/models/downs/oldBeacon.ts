// A drum with a gallery on top, round which a stair winds past two balconies, and the lantern's tower in its middle.
// All that one walks on or bumps into is drawn where the record of the stair has it.

import {
  BEACON_PARAPET,
  BEACON_STAIR,
  stairHeightAt,
  stairReachAt,
} from '../../../../src/game/content/models/beaconStair';
import { FULL_TURN, lerp } from '../../../../src/game/content/shared/numbers';
import { battlement, HARBOUR, shaft } from '../estates/styles';
import { at, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import * as p from '../solid/paints';
import { around, type SolidModel, spread } from '../solid/solidModel';
import { banner, lantern } from '../solid/wares';
import { archedDoor, archedWindow } from '../town/fittings';
import { spire } from '../town/roofs';

/**
 * The ends are turns counted from startAngle, in the order in which one climbs. Neighbouring parts
 * share an end, so they meet without a gap only while both take it from this record.
 */
const { startAngle, flight1End, balcony1End, flight2End, balcony2End, coreRadius, coreHeight } = BEACON_STAIR;
const { stairOut, balconyOut } = BEACON_STAIR;
const { height: PARAPET, thickness: THICKNESS } = BEACON_PARAPET;
const { stone, trim, colour, roof } = HARBOUR;

/** Yards. */
const COURSE = 0.6;
const RISER = 0.27;
const SILL = 0.78;
const COPING = 0.13;
const SLAB = 0.45;
/** Beneath a balcony nobody can stand, so the foot of its bastion fills that room. */
const BATTER = 4 * COURSE;
const OVERHANG = 0.7;
/**
 * The widest a column of masonry may be. A block covers two columns, so at a radius of 8 it is at
 * most about 1.36 long.
 */
const COLUMN = 0.085; // radians

/**
 * The parapet leaves out the arc from flight2End to balcony2End, which keeps the way from the
 * second balcony open. `to` lies beyond a full turn so that it stays greater than `from`.
 */
const GALLERY = { from: balcony2End, to: flight2End + FULL_TURN };
/** Between the stair's end and its beginning. */
const DOOR = (balcony2End + FULL_TURN) / 2;

/**
 * Turn 0 is the foot of the stair. Angles run from +z toward +x, and the order of corners in every
 * face below relies on that.
 */
const point = (out: number, turn: number, y: number): Triple => [
  out * Math.sin(startAngle + turn),
  y,
  out * Math.cos(startAngle + turn),
];
/** On a round wall, looking out. */
const onWall = (out: number, turn: number, y: number) => at(0, y, 0, startAngle + turn).multiply(at(0, 0, out));
/**
 * The edges of equal strips no wider than `pitch`, at least one strip. From 0 to 1 with a pitch of
 * 0.3 there are 4 strips of 0.25, hence 5 values. `from` may be the greater.
 */
const steps = (from: number, to: number, pitch: number) =>
  spread(from, to, 1 + Math.max(1, Math.ceil(Math.abs(to - from) / pitch)));

/**
 * A wall is worked out flat, in `across` and height, and only the finished corners are bent into
 * place.
 */
interface Masonry {
  /** Angles or radii, from left to right as one looks at it. */
  across: number[];
  place(across: number, y: number): Triple;
  bottom?(across: number): number;
  top(across: number): number;
}

/** Courses of blocks, each of its own shade, cut off along a slanting top. */
function masonry(model: SolidModel, { across, place, bottom = () => 0, top }: Masonry, paint = stone): void {
  const highest = Math.max(...across.map(top));
  for (let course = 0; course * COURSE < highest; course++) {
    const [low, high] = [course * COURSE, (course + 1) * COURSE];
    let tone = 1 + model.stray(0.07);
    for (let column = 1; column < across.length; column++) {
      const [left, right] = [across[column - 1], across[column]];
      // A new shade every second column, shifted by one in each course, gives blocks two columns
      // wide with staggered joints. This comes before the skip below, so a block whose first half
      // is hidden still gets its own shade.
      if ((column + course) % 2 === 0) tone = 1 + model.stray(0.07);
      // Blocks are left out whole and not cut at the bottom, so a wall may reach up to a course
      // lower than `bottom`.
      if (high < Math.min(bottom(left), bottom(right))) continue;
      const corners = [
        { a: left, y: low },
        { a: right, y: low },
        { a: right, y: high },
        { a: left, y: high },
      ];
      // Heights above the top edge; what is above zero is cut away. Take a course from 0 to 0.6
      // under a top rising from 0.3 to 0.9: `over` is -0.3, -0.9, -0.3, 0.3. Three corners stay,
      // and the two edges that change sign are each cut halfway, at the middle of the upper edge
      // and at 0.3 on the left, which makes five corners. `cut` may divide by zero on a level
      // edge, but it is used only where the signs differ.
      const over = corners.map(({ a, y }) => y - top(a));
      const kept = corners.flatMap((corner, k) => {
        const next = (k + 1) % 4;
        const cut = over[k] / (over[k] - over[next]);
        const to = corners[next];
        return [
          ...(over[k] <= 0 ? [corner] : []),
          ...(over[k] * over[next] < 0 ? [{ a: lerp(corner.a, to.a, cut), y: lerp(corner.y, to.y, cut) }] : []),
        ];
      });
      if (kept.length > 2)
        model.face(
          kept.map(({ a, y }) => place(a, y)),
          paint,
          tone,
        );
    }
  }
}

/** Flat or sloping, seen from above. */
function ring(
  model: SolidModel,
  [from, to]: [number, number],
  [inner, outer]: [number, number],
  heightAt: (turn: number) => number,
  paint: p.Paint,
  tone = 1,
): void {
  // The height is taken at the two ends only. Passing the greater turn first reverses the corners,
  // so that the face looks down; the undersides below use this.
  const [a, b] = [heightAt(from), heightAt(to)];
  model.face([point(outer, from, a), point(outer, to, b), point(inner, to, b), point(inner, from, a)], paint, tone);
}

/** Flags of uneven shades. */
function pave(model: SolidModel, from: number, to: number, radii: number[], y: number): void {
  // All rings are cut at the same angles, or the ground would show through the joints.
  const turns = steps(from, to, 0.16);
  for (let k = 1; k < radii.length; k++) {
    for (let flag = 1; flag < turns.length; flag++)
      ring(model, [turns[flag - 1], turns[flag]], [radii[k - 1], radii[k]], () => y, trim, 1 + model.stray(0.09));
  }
}

/** What stands on a wall's edge: its inner face, a coping, and merlons on top. */
function parapet(
  model: SolidModel,
  from: number,
  to: number,
  outer: number,
  floorAt: (turn: number) => number,
  merlons = true,
): void {
  // The outer stone face below the coping isn't drawn here. Each caller brings its own wall up to
  // SILL above the floor, and a wall that stops lower would leave a slit.
  const inner = outer - THICKNESS;
  const turns = steps(from, to, COLUMN);
  for (let k = 1; k < turns.length; k++) {
    const [a, b] = [turns[k - 1], turns[k]];
    const tone = 1 + model.stray(0.05);
    const quad = (out: number, lowest: number, highest: number, paint: p.Paint, inward: boolean) => {
      // A face seen from the tower's middle needs its corners in the opposite order.
      const [left, right] = inward ? [b, a] : [a, b];
      const corners = [
        point(out, left, floorAt(left) + lowest),
        point(out, right, floorAt(right) + lowest),
        point(out, right, floorAt(right) + highest),
        point(out, left, floorAt(left) + highest),
      ];
      model.face(corners, paint, tone);
    };
    quad(inner, -0.3, SILL, stone, true);
    quad(inner - 0.05, SILL, SILL + COPING, trim, true);
    quad(outer + 0.07, SILL, SILL + COPING, trim, false);
    ring(model, [a, b], [inner - 0.05, outer + 0.07], (turn) => floorAt(turn) + SILL + COPING, trim, tone);
    ring(model, [b, a], [inner - 0.05, outer + 0.07], (turn) => floorAt(turn) + SILL, trim, 0.7);
    // A band where the floor is.
    quad(outer + 0.06, -0.3, -0.06, trim, false);
    ring(model, [a, b], [outer - 0.02, outer + 0.06], (turn) => floorAt(turn) - 0.06, trim, tone);
    ring(model, [b, a], [outer - 0.02, outer + 0.06], (turn) => floorAt(turn) - 0.3, trim, 0.7);
  }
  if (!merlons) return;
  // An arc length turned into an angle: merlons stand about 1.55 apart whatever the radius, and
  // the count is rounded so that they fill the stretch evenly.
  const pitch = 1.55 / outer;
  const count = Math.max(1, Math.round((to - from) / pitch));
  for (let k = 0; k < count; k++) {
    const turn = lerp(from, to, (k + 0.5) / count);
    // Set so deep that on a slope its lower end doesn't hang in the air.
    const size: Triple = [0.8, PARAPET - SILL + 0.3, THICKNESS - 0.03];
    // It starts 0.3 below the sill and is that much taller, so its top is still at PARAPET.
    model.box(onWall(outer - THICKNESS / 2, turn, floorAt(turn) + SILL - 0.3), size, stone);
  }
}

/**
 * The shaft begins 0.2 under the floor and ends 0.05 inside the cap, which hides both joints.
 */
function post(model: SolidModel, turn: number, out: number, floor: number, lit = false): void {
  model.box(onWall(out, turn, floor - 0.2), [0.56, PARAPET + 0.25, 0.56], stone);
  model.box(onWall(out, turn, floor + PARAPET), [0.7, 0.14, 0.7], trim, { closed: true });
  if (lit) lantern(model, onWall(out, turn, floor + PARAPET + 0.14), 0.9);
}

/** The middle of each tread lies on the slope that feet follow. */
function flight(model: SolidModel, from: number, to: number): void {
  const rise = stairHeightAt(to) - stairHeightAt(from);
  // RISER is a wish: a rise of 3 gives 11 treads of about 0.273.
  const treads = Math.round(rise / RISER);
  const edge = stairOut - THICKNESS + 0.02;
  const inmost = coreRadius - 0.05;
  const middle = (coreRadius + stairOut) / 2;
  const turnOf = (tread: number) => lerp(from, to, tread / treads);
  let below = stairHeightAt(from);
  // Each call starts where the last one ended, through `below`, so risers have to be made from the
  // bottom up. As a tread lies at the height of its middle, the first and last risers are about
  // half as high as the others: on an even rise of 2.7 with 10 treads they are 0.139 and 0.131,
  // the rest 0.27.
  const riser = (turn: number, top: number) => {
    const corners = [
      point(inmost, turn, below),
      point(edge, turn, below),
      point(edge, turn, top),
      point(inmost, turn, top),
    ];
    model.face(corners, trim, 0.72 + model.stray(0.04));
    below = top;
  };
  for (let k = 0; k < treads; k++) {
    const top = stairHeightAt(turnOf(k + 0.5)) + 0.004;
    riser(turnOf(k), top);
    const joint = middle + model.stray(0.5);
    for (const [inner, outer] of [
      [inmost, joint],
      [joint, edge],
    ])
      ring(model, [turnOf(k), turnOf(k + 1)], [inner, outer], () => top, trim, 1.06 + model.stray(0.07));
  }
  riser(to, stairHeightAt(to));
  masonry(model, {
    across: steps(from, to, COLUMN),
    place: (turn, y) => point(stairOut, turn, y),
    // As high as the sill of the parapet that follows, for which this is the outer face.
    top: (turn) => stairHeightAt(turn) + SILL,
  });
  parapet(model, from, to, stairOut, stairHeightAt);
}

/** On a bastion with a broad foot, and on corbels. */
function balcony(model: SolidModel, from: number, to: number): void {
  const floor = stairHeightAt(to);
  const across = steps(from, to, COLUMN);
  const pier = balconyOut - OVERHANG;
  // The foot slopes in from balconyOut - 0.05 to the pier over the first 2.4, then the wall goes
  // straight up. BATTER is a whole number of courses so that the bend falls on a joint: only the
  // corners of blocks are placed, and a block across the bend would cut it off.
  const outAt = (y: number) => lerp(balconyOut - 0.05, pier, Math.min(1, y / BATTER));
  masonry(model, { across, place: (turn, y) => point(outAt(y), turn, y), top: () => floor - SLAB });
  // The end walls face opposite ways, so one runs outward and the other inward.
  for (const [turn, shares] of [
    [from, [0, 0.5, 1]],
    [to, [1, 0.5, 0]],
  ] as const) {
    const inner = stairOut - 0.2;
    const place = (share: number, y: number) => point(lerp(inner, outAt(y), share), turn, y);
    masonry(model, { across: [...shares], place, top: () => floor - SLAB });
  }
  for (let k = 1; k < across.length; k++) {
    const [a, b] = [across[k - 1], across[k]];
    ring(model, [b, a], [pier - 0.1, balconyOut], () => floor - SLAB, trim, 0.75);
    const face = [
      point(balconyOut, a, floor - SLAB),
      point(balconyOut, b, floor - SLAB),
      point(balconyOut, b, floor + SILL),
      point(balconyOut, a, floor + SILL),
    ];
    model.face(face, stone, 1 + model.stray(0.05));
  }
  // About one corbel for every 1.1 of the outer edge.
  const corbels = Math.round(((to - from) * balconyOut) / 1.1);
  for (const turn of spread(from + 0.03, to - 0.03, corbels)) {
    model.box(onWall(pier + 0.2, turn, floor - SLAB - 0.5), [0.42, 0.52, 0.9], trim, { closed: true });
    model.box(onWall(pier + 0.05, turn, floor - SLAB - 1), [0.38, 0.52, 0.6], trim, { closed: true });
  }
  // The floor runs slightly under the wall and the parapet, so no gap shows. The three radii in
  // the middle are fixed and must stay between the outer two if the record's measures change.
  pave(model, from, to, [coreRadius - 0.05, 5.9, 7.1, 8.2, balconyOut - THICKNESS + 0.02], floor);
  parapet(model, from, to, balconyOut, () => floor);
}

/** Across a balcony's end. */
function cheek(model: SolidModel, turn: number, inner: number): void {
  // `inner` decides how much is closed off: beside a flight it begins at the stair's parapet and
  // leaves the steps open, while at balcony2End it begins at the core.
  const floor = stairHeightAt(turn);
  const middle = (inner + balconyOut) / 2;
  const length = balconyOut - inner;
  model.box(onWall(middle, turn, floor - SLAB), [THICKNESS, SILL + SLAB, length], stone, { closed: true });
  model.box(onWall(middle, turn, floor + SILL), [THICKNESS + 0.12, COPING, length], trim, { closed: true });
  const merlons = Math.floor(length / 1.5);
  for (let k = 0; k < merlons; k++) {
    const out = lerp(inner, balconyOut, (k + 0.5) / merlons);
    const size: Triple = [THICKNESS, PARAPET - SILL - COPING + 0.02, 0.8];
    model.box(onWall(out, turn, floor + SILL + COPING - 0.02), size, stone);
  }
  post(model, turn, balconyOut - THICKNESS / 2, floor);
}

function drum(model: SolidModel): void {
  const place = (turn: number, y: number) => point(coreRadius, turn, y);
  const rim = () => coreHeight + SILL;
  masonry(model, { across: steps(GALLERY.from, FULL_TURN, 0.13), place, top: rim });
  // Behind the stair the wall starts just below the slope, as the flight covers what lies beneath.
  masonry(model, { across: steps(0, flight2End, 0.13), place, bottom: (turn) => stairHeightAt(turn) - 0.2, top: rim });
  parapet(model, GALLERY.from, GALLERY.to, coreRadius, () => coreHeight);
  for (const turn of [GALLERY.from, GALLERY.to]) post(model, turn, coreRadius - THICKNESS / 2, coreHeight);
  pave(model, 0, FULL_TURN, [1.7, 3.2, coreRadius], coreHeight);
  // The stair ends in a sheer wall.
  masonry(model, {
    across: steps(stairOut, coreRadius, 0.6),
    // Here `across` holds radii at one fixed turn, running inward, which settles the side that the
    // wall faces.
    place: (out, y) => point(out, balcony2End, y),
    top: () => coreHeight,
  });
  // This wall faces along the circle and not away from its middle, hence the quarter turn. The
  // 0.12 holds the cloth off the stones.
  const outOfWall = at(0, 0, 0.12, startAngle + balcony2End + Math.PI / 2);
  model.within(at(...point((coreRadius + balconyOut) / 2 - 0.2, balcony2End, coreHeight - 1.2)), () =>
    banner(model, outOfWall, 1.9, 5.4, colour),
  );
  archedDoor(model, onWall(coreRadius - 0.06, DOOR, 0.1), 1.7, 3, colour);
  for (const turn of [DOOR - 0.38, DOOR + 0.38]) lantern(model, onWall(coreRadius + 0.25, turn, 2.2), 0.9);
  archedWindow(model, onWall(coreRadius - 0.03, DOOR, 6), 0.7, 1.7);
}

/** A few stones that stand out, as in the walls of the harbour's towers. */
function studs(model: SolidModel, out: number, [from, to]: [number, number], topAt: (turn: number) => number): void {
  const count = Math.round(9 * (to - from));
  for (let k = 0; k < count; k++) {
    // Each stud has its own slice of the arc and strays only within it, so they don't bunch up.
    const turn = lerp(from + 0.06, to - 0.06, (k + model.random()) / count);
    // Where the top is at 3 or lower there is none. Under a top of 8, `room` is 5 and studs lie
    // between 1.6 and 6.6.
    const room = topAt(turn) - 3;
    if (room > 0) model.box(onWall(out, turn, 1.6 + room * model.random()), [0.8, 0.42, 0.12], trim, { vary: 0.15 });
  }
}

export function oldBeacon(model: SolidModel): void {
  // A paved ring round its foot.
  lathe(model, at(0, 0, 0), [9.8, 0, 9.78, 0.04, coreRadius, 0.04], trim, 48);
  drum(model);
  flight(model, 0, flight1End);
  balcony(model, flight1End, balcony1End);
  flight(model, balcony1End, flight2End);
  balcony(model, flight2End, balcony2End);
  for (const turn of [flight1End, balcony1End, flight2End]) cheek(model, turn, stairOut - THICKNESS);
  cheek(model, balcony2End, coreRadius);
  post(model, 0, stairOut - THICKNESS / 2, 0, true);
  studs(model, stairOut, [0, flight1End], stairHeightAt);
  studs(model, stairOut, [balcony1End, flight2End], stairHeightAt);
  for (const beside of [
    [GALLERY.from, DOOR - 0.3],
    [DOOR + 0.3, FULL_TURN],
  ] as const)
    studs(model, coreRadius, [...beside], () => coreHeight);
  // A window needs the radius of the wall it is set in: where the stair's reach is greater than
  // stairOut that is a balcony's pier, elsewhere the flight's outer wall.
  for (const [turn, y] of [
    [2.95, 4.2],
    [3.55, 6.6],
    [(flight1End + balcony1End) / 2, 3.1],
    [(flight2End + balcony2End) / 2, 7.6],
  ])
    archedWindow(
      model,
      onWall((stairReachAt(turn) > stairOut ? balconyOut - OVERHANG : stairOut) - 0.03, turn, y),
      0.6,
      1.5,
    );

  // Its broad foot lies under the gallery's floor.
  model.within(at(0, coreHeight - 1.1, 0), () => shaft(model, HARBOUR, 1.85, 9.1, 1.65));
  // Heights from here on count from the gallery's floor. The shaft starts 1.1 below it and is 9.1
  // tall, so the battlement stands on its top at 8; the light fills 8.6 to 11.6, where the spire
  // begins.
  model.within(at(0, coreHeight, 0), () => {
    lathe(model, at(0, 2.9, 0), [1.8, 0, 1.77, 1.3], colour, 12);
    battlement(model, HARBOUR, 8, 2.7);
    lathe(model, at(0, 8.6, 0), [1.2, 0, 1.5, 1.5, 1.2, 3], p.paint('beaconGlow', 0xffe2a0, null));
    for (const turn of around(8))
      model.within(at(0, 8.6, 0, turn), () => model.beam([0, 0, 1.75], [0, 3.1, 1.75], 0.16, p.iron));
    model.within(at(0, 11.6, 0), () => spire(model, 2.2, 2.6, roof, 8));
  });
  // It looks out through the arc that the gallery's parapet leaves open, toward the second
  // balcony.
  archedDoor(model, onWall(1.78, (flight2End + balcony2End) / 2, coreHeight + 0.05), 1.1, 2.2, colour);
}
