// The six houses round the square, each with an outline and a story of its own.

import { fourCorners } from '../solid/block';
import { at, type Triple } from '../solid/faces';
import { coals, litPane } from '../solid/fires';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel } from '../solid/solidModel';
import { barrel, crate, flowers, gear, lantern, pot, sack, shield, sword, wheel, woodpile } from '../solid/wares';
import { archedDoor, archedWindow, archFill, archStones, casement, chimney, dormer, ivy, plankDoor } from './fittings';
import { gableRoof, spire } from './roofs';
import { raiseShell, TERRACE } from './shell';

/** A house whose gable faces the square: its right wall becomes the front. */
const gableToFront = at(0, 0, 0, -Math.PI / 2);
/** What the coals light of a hearth's back. */
const warmSoot = p.paint('sootGlow', 0x8a3410, null);

/**
 * The shell comes first because it returns the function that places doors and windows on its
 * walls. Columns, pediment and chimney are then set by numbers fitted to this width, depth and
 * roof.
 */
export function bank(model: SolidModel): void {
  const on = raiseShell(model, {
    width: 7,
    depth: 5.5,
    eaves: 4.2,
    ridge: 6.9,
    roof: p.blueRoof,
    masonry: true,
    sag: 0.012,
  });
  for (const [x, z] of fourCorners) {
    const foot = at(x * 2.88, TERRACE, z * 2.13);
    // The profile climbs from the foot and ends on the axis, which closes the top. The bottom
    // stays open, as it rests on the terrace.
    model.turned(
      foot,
      [
        [0.66, 0],
        [0.66, 0.35],
        [0.54, 0.5],
        [0.57, 1.5],
        [0.48, 2.9],
        [0.64, 3.1],
        [0.64, 3.35],
        [0, 3.4],
      ],
      p.warmStone,
      { vary: 0.1 },
    );
    // The gilt band uses the same foot as its column, so they move together. The shaft is about
    // 0.5 thick in radius at 2.62, and the band's 0.52 keeps it just outside the stone.
    model.turned(
      foot,
      [
        [0.52, 2.62],
        [0.51, 2.8],
      ],
      p.gold,
    );
  }
  archedDoor(model, on('front', 0, TERRACE), 1.6, 2.5, p.gold);
  for (const side of bothSides) {
    archedWindow(model, on('front', side * 1.72, 1.6), 0.5, 1.25);
    archedWindow(model, on('back', side * 1.2, 1.8), 0.55, 1.3);
  }
  // At 4.4 these windows sit above the eaves at 4.2, which works only because the left and right
  // walls are the gable ends.
  for (const side of ['left', 'right'] as const) archedWindow(model, on(side, 0, 4.4), 0.6, 1.15);

  // A pediment with a coin that can be read from the far gate.
  model.within(on('front', 0, 3.5, 0.56), () => {
    // The block reaches 1.4 back from the pediment's face while that face stands 0.56 before the
    // wall, so 0.84 of it is buried and no gap can show behind.
    model.box(at(0, 0, -0.7), [2.9, 1.1, 1.4], p.warmStone, { closed: true });
    model.face(
      [
        [-1.45, 1.1, 0],
        [1.45, 1.1, 0],
        [0, 2.3, 0],
      ],
      p.warmStone,
    );
    // The small roof is turned so that its ridge runs toward the square. With a length of 2.75
    // about -1.2 it juts 0.175 past the pediment and runs back 2.575 toward the main roof.
    model.within(at(0, 0, -1.2, Math.PI / 2), () =>
      gableRoof(model, { length: 2.75, run: 1.8, eaves: 0.95, ridge: 2.45, paint: p.blueRoof, sag: 0, shingle: 0.8 }),
    );
    model.disc(at(0, 1, 0), 0.56, 0.12, p.gold, 12);
    model.hoop(at(0, 1, 0.12), 0.6, 0.09, 0.08, p.gold, 12);
    // A round hole and a box that narrows upward overlap to draw a keyhole. Both lie on the coin's
    // face at 0.12; any further back and the gold would cover them.
    model.disc(at(0, 1.12, 0.12), 0.13, 0.02, p.iron, 6);
    model.box(at(0, 0.72, 0.13), [0.22, 0.36, 0.02], p.iron, { taper: 0.4 });
  });
  chimney(model, at(-2, 5.3, -0.7), 2.5, 0.7);
}

/**
 * Hearth and chimney both stand at 1.1, and door and dormer both at -1.55. Move either of a pair
 * and the other has to follow.
 */
export function smithy(model: SolidModel): void {
  const on = raiseShell(model, { width: 7, depth: 5.5, eaves: 3.7, ridge: 6.2, roof: p.redRoof, masonry: true });
  model.within(on('front', 1.1, TERRACE), () => {
    archFill(model, 2.3, 2.3, 0.07, p.gloom);
    // Its back is black with soot, but for what the coals light of it.
    const lit = around(12).map((turn): Triple => [-1.1 * Math.sin(turn), 1.05 + Math.cos(turn), 0.08]);
    // The glow is an oval, 1.1 to each side and from 0.05 to 2.05 high. It lies 0.01 in front of
    // the black filling, which would otherwise hide it.
    litPane(model, lit, [0, 0.7, 0.08], warmSoot, 0.06);
    archStones(model, 2.3, 2.3, 0.36, 0.5);
    model.box(at(0, 0, 0.22), [2.1, 0.7, 0.55], p.darkStone);
    // The coals rest on the stone block, whose top is at 0.7. The fire's socket sits 0.06 above
    // them.
    for (const side of bothSides) coals(model, at(0.42 * side, 0.7, 0.22), [0.42, 0.2], p.gloom);
    model.socket('Socket_Fire', [0, 0.76, 0.26]);
  });
  plankDoor(model, on('front', -1.55, TERRACE), p.oak);
  model.hoop(on('front', -1.55, 2.82, 0.08), 0.2, 0.07, 0.06, p.steel, 7);
  barrel(model, on('front', -2.85, TERRACE, 0.25), 0.7);
  // The swords share the barrel's place along the wall and start at 0.6. The lean is multiplied in
  // last, so they fan out from one common point inside the barrel.
  for (const lean of [-0.2, 0.05, 0.25])
    sword(model, on('front', -2.85, 0.6, 0.25).multiply(at(0, 0, 0, 0, 0, lean)), 1.15);
  chimney(model, at(1.1, 3.6, 1.3), 3.9, 1.3, 0.45);
  dormer(model, at(-1.55, 3.85, 1.95), p.redRoof);
  casement(model, on('back', 1, 1.4), { shutters: p.oak });
  woodpile(model, on('back', -1.2, TERRACE, 0.25), 6, 4, 0.45);
  for (const side of ['left', 'right'] as const) casement(model, on(side, 0, 3.95), { size: 0.85, shutters: p.oak });
  // The two shields hang at -0.6 and 0.6, evenly about the middle of the wall.
  for (const [k, paint] of [p.townBlue, p.redCloth].entries())
    shield(model, on('left', k * 1.2 - 0.6, 2.1, 0.06), 0.45, paint);
  casement(model, on('right', 0, 1.4), { shutters: p.oak });
}

/**
 * Windows follow the storeys: 1.25 is on the ground floor, 3.5 and 3.6 lie above the upper floor
 * at 2.85, and 5.6 is in the gable, above the eaves at 5.3. A new floor height means new window
 * heights.
 */
export function inn(model: SolidModel): void {
  const on = raiseShell(model, {
    width: 7.5,
    depth: 6,
    upperFloor: 2.85,
    eaves: 5.3,
    ridge: 7.9,
    roof: p.redRoof,
    sag: 0.055,
  });
  plankDoor(model, on('front', 0, TERRACE), p.greenRoof);
  const inviting = { shutters: p.greenRoof, flowerBox: true };
  for (const side of bothSides) {
    // The size is added to a copy of the shared options, so the upper windows, which use the same
    // object, keep their default.
    casement(model, on('front', side * 1.95, 1.25), { ...inviting, size: 1.1 });
    casement(model, on('front', side * 1.4, 3.5), inviting);
    casement(model, on('back', side * 1.3, 3.5), { shutters: p.greenRoof });
  }
  for (const side of ['left', 'right'] as const) {
    casement(model, on(side, 0, 3.6), inviting);
    casement(model, on(side, 0, 5.6), { size: 0.75, shutters: null });
  }
  casement(model, on('left', 0.4, 1.25), { shutters: p.greenRoof });
  lantern(model, on('front', -0.98, 1.95, 0.24), 0.7);

  // The sign: a tankard with its froth, as big as a child.
  model.within(on('front', 0, 3.35, 0.12), () => {
    model.disc(at(0, 0.5, -0.08), 0.58, 0.08, p.greenRoof);
    // The tankard has a bottom but no top. The froth, set at about 0.78 over a rim at 0.75, covers
    // the opening.
    model.turned(
      at(-0.05, 0.15, 0.1),
      [
        [0, 0],
        [0.27, 0],
        [0.23, 0.6],
      ],
      p.gold,
    );
    model.hoop(at(0.25, 0.45, 0.1), 0.21, 0.07, 0.08, p.gold, 7);
    for (const x of [-0.2, -0.02, 0.13]) model.lump(at(x, 0.78 + model.stray(0.04), 0.12), [0.17, 0.13, 0.17], p.linen);
  });
  for (const along of [-1.3, -0.55]) barrel(model, on('right', along, TERRACE, 0.2), 0.8);
  sack(model, on('right', 0.3, TERRACE, 0.25));
  ivy(model, on('right', 1.5, TERRACE), 1.2, 2.6);
  woodpile(model, on('back', 0.8, TERRACE, 0.3), 6, 3);
  dormer(model, at(0.9, 5.45, 2.2), p.redRoof);
  chimney(model, at(-1.9, 5.8, -0.6), 2.7);
}

/**
 * Walls, doors and windows are built inside the turned frame, so width runs away from the square
 * and depth is the breadth of the front. The bell turret is placed after that frame closes and
 * uses plain coordinates again.
 */
export function chapel(model: SolidModel): void {
  model.within(gableToFront, () => {
    const on = raiseShell(model, {
      width: 6,
      depth: 5.5,
      eaves: 2.9,
      ridge: 5.75,
      roof: p.blueRoof,
      masonry: true,
      sag: 0.015,
    });
    archedDoor(model, on('right', 0, TERRACE), 1.3, 2.15, p.townBlue, p.gold);
    model.within(on('right', 0, 3.85), () => {
      model.disc(at(0, 0, 0), 0.56, 0.1, p.pane, 12);
      model.hoop(at(0, 0, 0.08), 0.72, 0.18, 0.24, p.warmStone, 12);
      model.hoop(at(0, 0, 0.11), 0.22, 0.06, 0.06, p.gold, 8);
      // Eight gilt spokes start at 0.2, just within the small hoop, and end at 0.56, the radius of
      // the glass.
      for (const ray of around(8))
        model.within(at(0, 0, 0.11, 0, 0, ray), () => model.box(at(0, 0.2, 0), [0.05, 0.36, 0.05], p.gold));
    });
    for (const side of ['front', 'back'] as const)
      for (const along of [-1.05, 1.05]) archedWindow(model, on(side, along, 1.05), 0.55, 1.25);
    archedWindow(model, on('left', 0, 1.7), 0.9, 2);
    for (const side of bothSides) flowers(model, on('right', side * 1.6, TERRACE, 0.25), 0.9);
    ivy(model, on('right', -1.7, TERRACE), 1, 2.5);
    ivy(model, on('left', 1.4, TERRACE), 1.3, 2.4);
  });
  // Outside the turned frame, 1.9 along z points straight at the square. Inside it the same spot
  // would lie along x.
  model.within(at(0, 5, 1.9), () => {
    model.box(at(0, 0, 0), [1.15, 0.55, 1.15], p.warmStone);
    for (const [x, z] of fourCorners) model.beam([x * 0.44, 0.5, z * 0.44], [x * 0.42, 1.2, z * 0.42], 0.15, p.oak);
    // The profile begins on the axis at 0.05, above the rim at 0, which leaves the bell slightly
    // hollow underneath. Its tilt of 0.15 makes it seem to swing.
    model.turned(
      at(0, 0.62, 0, 0, 0, 0.15),
      [
        [0, 0.05],
        [0.3, 0],
        [0.2, 0.16],
        [0.15, 0.42],
        [0, 0.52],
      ],
      p.gold,
    );
    // The hood starts at 1.15 and the posts end at 1.2, so their tops are hidden in it. So low a
    // spire would round to a single row of shingles; spire raises that to its minimum of 3.
    model.within(at(0, 1.15, 0), () => spire(model, 0.72, 0.7, p.blueRoof));
  });
}

export function weavingWorkshop(model: SolidModel): void {
  const on = raiseShell(model, { width: 5.5, depth: 4.5, eaves: 3.2, ridge: 5.3, roof: p.greenRoof });
  plankDoor(model, on('front', -1.25, TERRACE), p.lilac);
  model.within(on('front', 0.95, 2.55, 0.3), () => {
    model.pole([-1.35, 0, 0], [1.45, 0.02, 0], 0.05, p.oak);
    for (const [k, cloth] of [p.redCloth, p.saffron, p.teal, p.lilac].entries()) {
      // The length is drawn once per cloth, before the strips are made. Drawn inside fold, it
      // would differ at each corner and tear the hem.
      const length = 1.25 + 0.4 * model.random();
      // Takes a point from the pole (down = 0) to the hem (down = 1). The wave is multiplied by
      // down, so the cloth is flat where it hangs and ripples up to 0.06 at the hem; k shifts the
      // wave so that no two cloths fold alike.
      const fold = (x: number, down: number): Triple => [
        k * 0.64 - 1.2 + x,
        0.05 - down * length,
        0.06 + 0.06 * down * Math.sin(x * 11 + k),
      ];
      // Three strips of 0.18 make a cloth 0.54 wide. Cloths start 0.64 apart, which leaves 0.1
      // between them.
      for (const x of [0, 0.18, 0.36])
        model.sheet([fold(x, 1), fold(x + 0.18, 1), fold(x + 0.18, 0), fold(x, 0)], cloth);
    }
  });
  for (const [along, dye] of [
    [0.3, p.redCloth],
    [1.7, p.teal],
  ] as const)
    pot(model, on('front', along, TERRACE, 0.28), 0.45, dye);
  for (const side of ['left', 'right', 'back'] as const)
    casement(model, on(side, 0, 1.3), { shutters: p.lilac, flowerBox: side !== 'back' });
  dormer(model, at(0.7, 3.3, 1.55), p.greenRoof);
  chimney(model, at(-1.5, 3.9, -0.5), 1.9, 0.62);
}

export function toolworks(model: SolidModel): void {
  model.within(gableToFront, () => {
    const on = raiseShell(model, { width: 4.5, depth: 5.5, eaves: 2.85, ridge: 5.4, roof: p.redRoof });
    plankDoor(model, on('right', -0.6, TERRACE), p.teal);
    casement(model, on('right', 1.15, 1.3), { size: 0.85, shutters: null });
    gear(model, on('right', -0.1, 3.75, 0.16), 0.85);
    // The small gear's centre is about 1.19 from the large one's, from offsets of 1.08 and 0.5.
    // Move them together to keep that distance.
    gear(model, on('right', 0.98, 3.25, 0.16), 0.42, p.gold);
    crate(model, on('right', -1.9, TERRACE, 0.15), 0.55);
    casement(model, on('left', 0, 3.1), { size: 0.8, shutters: p.teal });
    casement(model, on('back', 0, 1.2), { size: 0.9, shutters: p.teal });
    // A water wheel, a long way from any water.
    const axle = on('front', 0, 1.55, 0.28);
    wheel(model, axle, 1.1);
    // Matrix4.multiply changes the matrix it is called on, so each paddle needs its own clone;
    // otherwise every turn and shift would pile up on the axle. Turning before moving out by 0.85
    // spreads the paddles like spokes, from 0.85 to 1.21.
    for (const angle of around(10))
      model.box(
        axle
          .clone()
          .multiply(at(0, 0, 0, 0, 0, angle))
          .multiply(at(0, 0.85, 0)),
        [0.06, 0.36, 0.4],
        p.driftwood,
        { vary: 0.15 },
      );
  });
  const flue: Triple[] = [
    [1.3, 3.6, -0.6],
    [1.3, 4.7, -0.6],
    [1.75, 5, -0.6],
    [1.7, 5.5, -0.6],
  ];
  // Four points make three pipes, each starting where the last one ended. The bend between 4.7 and
  // 5 carries the flue 0.45 sideways.
  for (let k = 1; k < flue.length; k++) model.pole(flue[k - 1], flue[k], 0.17, p.copper);
  // The cap repeats the flue's last point by hand, so a change to the end of the pipe must be made
  // here too.
  model.turned(
    at(1.7, 5.5, -0.6),
    [
      [0, 0],
      [0.36, 0],
      [0, 0.3],
    ],
    p.iron,
  );
}
