// Where the garrison sleeps, when the roof lets it.

import type { Matrix4 } from 'three';
import { at, type Triple } from '../solid/faces';
import { pane } from '../solid/paints';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';
import { greatBolt } from './bolts';
import { onPanel, type Panel } from './hides';
import { claySkirt, cornersOf, fireBucket, hideHump, palings, panelOf, type Ring, shodStake } from './hump';
import { badge, beamWood, charred, freshPlanks, gloom, logs, oxblood, shoe, strap } from './paints';

/** Looks to +z. The lintel carries the badge that one is asked not to look at. */
function ironDoor(model: SolidModel, place: Matrix4, width: number): void {
  // The origin is the middle of the sill, on the ground. Each post is 0.34 wide and centred 0.16
  // beyond the door's edge, so it laps over the door by 0.01 and no light shows between them.
  const half = width / 2;
  model.within(place, () => {
    for (const side of bothSides) model.box(at(side * (half + 0.16), 0, 0), [0.34, 2.35, 0.5], beamWood);
    model.box(at(0, 2.2, 0.03), [width + 1, 0.34, 0.6], beamWood, { closed: true });
    model.box(at(0, 0, 0), [width, 2.25, 0.2], oxblood, { bevel: 0 });
    for (const y of [0.5, 1.55]) model.box(at(0, y, 0.1), [width, 0.16, 0.06], strap);
    model.box(at(0.34 * width, 1.02, 0.12), [0.09, 0.22, 0.09], shoe);
    model.box(at(0, 0, 0.5), [width + 0.5, 0.13, 0.75], logs[2]);
    model.within(at(0, 2.72, 0.62), () => {
      model.disc(at(0, 0, 0), 0.46, 0.08, oxblood, 8);
      model.hoop(at(0, 0, 0.05), 0.5, 0.09, 0.12, shoe, 8);
      // Counter-clockwise as seen from +z, so that it faces whoever comes to the door, point down.
      model.face(
        [
          [-0.26, 0.2, 0.1],
          [0, -0.34, 0.1],
          [0.26, 0.2, 0.1],
        ],
        badge,
      );
    });
  });
}

/** The side of the inn's roof that is always being mended: the right. */
const HOLE = 2;

/** Wide enough for a look at the sky, and for nothing that comes out of it. */
function slit(model: SolidModel, place: Matrix4): void {
  // The origin is the foot of the pane and +z is outdoors, so a slit in any wall but the front has
  // to be turned by its caller.
  model.within(place, () => {
    model.box(at(0, 0, 0), [0.3, 0.85, 0.16], pane, { vary: 0, bevel: 0 });
    for (const side of bothSides) model.box(at(side * 0.24, -0.08, 0.03), [0.2, 1, 0.24], beamWood);
    model.box(at(0, 0.85, 0.04), [0.75, 0.16, 0.3], beamWood, { closed: true });
    model.box(at(0, -0.14, 0.04), [0.75, 0.14, 0.3], beamWood, { closed: true });
  });
}

function logWalls(model: SolidModel, ring: Ring, height: number): void {
  const corners = cornersOf(ring);
  // The remainder joins the last of the eight corners to the first and closes the wall.
  for (const [k, corner] of corners.entries()) palings(model, corner, corners[(k + 1) % 8], height);
}

/** Round a ring, about `apart` yards from each other. They lean outward by `lean`. */
function stakeRow(
  model: SolidModel,
  ring: Ring,
  apart: number,
  lean: number,
  length: number,
  spare = (_place: Triple) => false,
): void {
  const corners = cornersOf(ring);
  for (const [k, from] of corners.entries()) {
    const to = corners[(k + 1) % 8];
    const [dx, dz] = [to[0] - from[0], to[2] - from[2]];
    const count = Math.max(1, Math.round(Math.hypot(dx, dz) / apart));
    for (let i = 0; i < count; i++) {
      // Stakes stand in the middle of equal shares, never on a corner, where those of two sides
      // would meet. A side of 2.3 yards at 1.25 apart gets two, at a quarter and three quarters of
      // its length.
      const share = (i + 0.5) / count;
      const place: Triple = [from[0] + dx * share, ring.y, from[2] + dz * share];
      // True means that this place gets no stake.
      if (spare(place)) continue;
      // The heading from the middle of the house, 0 toward +z and a quarter turn toward +x. It
      // points outward only while the ring is centred on the origin.
      const turn = Math.atan2(place[0], place[2]);
      shodStake(model, place, turn + model.stray(0.15), lean + model.stray(0.08), length * (1 + model.stray(0.1)));
    }
  }
}

export function hedgehogHouse(model: SolidModel): void {
  // From the eaves up. The walls are 2.8 high and the lowest ring is at 2.75, so the two overlap
  // by 0.05 and the eaves stand 0.3 outside the logs.
  const rings: Ring[] = [
    { y: 2.75, x: 2.4, z: 2.4, cut: 0.7 },
    { y: 4.3, x: 2.1, z: 2.1, cut: 0.8 },
    { y: 5.5, x: 1.35, z: 1.35, cut: 0.6 },
    { y: 6.05, x: 0.5, z: 0.5, cut: 0.2 },
  ];
  logWalls(model, { y: 0, x: 2.1, z: 2.1, cut: 0.5 }, 2.8);
  claySkirt(model, { y: 0, x: 2.5, z: 2.5, cut: 0.5 }, { y: 0.85, x: 2.26, z: 2.26, cut: 0.5 });
  hideHump(model, rings);
  // Set inside the hides, so that the feet don't show. At 3.9 up, a straight line between the
  // first two rings is about 2.18 out, and these stand at 1.95. Change the rings and the stakes
  // have to follow.
  stakeRow(model, { y: 3.9, x: 1.95, z: 1.95, cut: 0.8 }, 1.25, 0.42, 2.2);
  stakeRow(model, { y: 5, x: 1.4, z: 1.4, cut: 0.7 }, 1.2, 0.3, 2.2);
  shodStake(model, [0, 5.8, 0], 0, 0, 2.2, 0.2);
  ironDoor(model, at(0, 0, 2.18), 1.2);
  for (const side of bothSides) {
    slit(model, at(1.3 * side, 1.35, 2.24));
    slit(model, at(2.24 * side, 1.35, 0, (side * Math.PI) / 2));
    for (const z of [-1.2, 1.2]) fireBucket(model, [2.5 * side, 2.6, z]);
    // At the back only: the front has the door.
    fireBucket(model, [1.5 * side, 2.6, -2.5]);
  }
  slit(model, at(0, 1.35, -2.24, Math.PI));
}

/** Rafters, some of them burnt, and as many new planks as one has got round to. */
function mendedSide(model: SolidModel, low: Panel, high: Panel): void {
  // Lifts a spot off the roof by going equally toward +x and up. That is outward only for a side
  // that looks to +x, so this won't serve for another side as it is.
  const over = (panel: Panel, u: number, v: number, off: number): Triple => {
    const [x, y, z] = onPanel(panel, u, v);
    return [x + off, y + off, z];
  };
  // Three layers: the dark lies on the panel itself, rafters 0.04 off it and planks 0.12 off it.
  // At one depth they would run into each other.
  for (const [panel, rafters] of [
    [low, 6],
    [high, 4],
  ] as const) {
    model.face([...panel], gloom);
    for (const [k, u] of spread(0.04, 0.96, rafters).entries())
      model.beam(over(panel, u, 0, 0.04), over(panel, u, 1, 0.04), 0.17, k % 2 ? charred : logs[0]);
  }
  // Each is where a plank starts and ends along the lower panel, and how far up it lies. The first
  // three get shorter as they climb, and the first sticks out past the edge at 1.03. The 0.02 lays
  // them a little askew.
  for (const [k, [from, to, v]] of [
    [0.5, 1.03, 0.05],
    [0.56, 0.98, 0.27],
    [0.62, 0.93, 0.49],
    [0, 0.2, 0.07],
  ].entries())
    model.beam(over(low, from, v, 0.12), over(low, to, v + 0.02, 0.12), 0.28, freshPlanks[k % 2], 0.1);
}

/** Leans toward -x. */
function ladder(model: SolidModel, [x, z]: readonly [number, number], height: number, lean: number): void {
  // `lean` is in yards here, not an angle: the inn's ladder has its foot at x = 3 and its top at
  // 2.25.
  const on = (share: number, side: number): Triple => [x - lean * share, height * share, z + 0.32 * side];
  for (const side of bothSides) model.beam(on(0, side), on(1, side), 0.1, freshPlanks[0]);
  for (const share of spread(0.1, 0.92, 8)) model.beam(on(share, -1), on(share, 1), 0.08, freshPlanks[1]);
}

/** The great crossbow aims at the sky, and what goes up comes down. */
export function boltInn(model: SolidModel): void {
  const rings: Ring[] = [
    { y: 2.75, x: 2.85, z: 3.35, cut: 0.8 },
    { y: 3.95, x: 2.45, z: 2.95, cut: 0.85 },
    { y: 4.7, x: 1.5, z: 2.1, cut: 0.6 },
    { y: 5, x: 0.5, z: 1.1, cut: 0.2 },
  ];
  logWalls(model, { y: 0, x: 2.55, z: 3.05, cut: 0.6 }, 2.8);
  claySkirt(model, { y: 0, x: 3, z: 3.5, cut: 0.6 }, { y: 0.85, x: 2.72, z: 3.22, cut: 0.6 });
  // Has to agree with the call of mendedSide below, which builds this same side from ring 1 up to
  // ring 3. Out of step, the roof would have hides over the rafters or a gap beside them.
  hideHump(model, rings, (level, side) => side === HOLE && level > 1);
  // Keeps stakes out of the open side, where there is no hide to hold them: one at x = 2.3, z = 0
  // goes, its opposite at x = -2.3 stays.
  const nearHole = ([x, , z]: Triple) => x > 0.9 && Math.abs(z) < 1.9;
  stakeRow(model, { y: 3.7, x: 2.3, z: 2.8, cut: 0.8 }, 1.25, 0.45, 1.8, nearHole);
  stakeRow(model, { y: 4.6, x: 1.5, z: 2, cut: 0.7 }, 1.3, 0.3, 1.6, nearHole);
  mendedSide(model, panelOf(rings[1], rings[2], HOLE), panelOf(rings[2], rings[3], HOLE));
  // It starts at 3.9, below the roof there, so the lower end is indoors and the feathers stick
  // out.
  greatBolt(model, at(0.75, 3.9, 0.5, 0.9, 0.3), { length: 3.8, thick: 0.2, isBuried: true });
  ladder(model, [3, -0.9], 4.7, 0.75);

  ironDoor(model, at(0, 0, 3.12), 1.4);
  for (const side of bothSides) {
    slit(model, at(1.55 * side, 1.35, 3.18));
    // Not evenly placed: the ladder's rails are at z = -1.22 and -0.58, and a slit at -1.2 would
    // be right behind one.
    for (const z of [-1.6, 1.2]) slit(model, at(2.68 * side, 1.35, z, (side * Math.PI) / 2));
    for (const z of [-2.1, 2.1]) fireBucket(model, [2.95 * side, 2.6, z]);
    slit(model, at(1.1 * side, 1.35, -3.18, Math.PI));
  }
}
