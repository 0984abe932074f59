// Houses for any hub: plaster and timber over stone, under roofs that take the colour of their land.

import { fourCorners } from '../solid/block';
import { at } from '../solid/faces';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { barrel, lantern, sack, shield, woodpile } from '../solid/wares';
import { archedDoor, archedWindow, casement, chimney, dormer, plankDoor } from '../town/fittings';
import { masonry, wallsOf } from '../town/masonry';
import { gableRoof, spire } from '../town/roofs';
import { raiseShell, TERRACE } from '../town/shell';

/** White, for the game multiplies it. */
export const roof = p.paint('roof', 0xffffff, 'Roof');
const limewash = p.paint('limewash', 0xd9d6cb, 'Plaster');
const shutters = p.paint('shutters', 0x4d6a86, 'Wood');
const innRed = p.paint('inn_red', 0x8f3b34, 'Wood');

/** Its right wall becomes the front. */
const gableToFront = at(0, 0, 0, -Math.PI / 2);

export function house(model: SolidModel): void {
  // Inside the turn the walls keep the names they had before it: 'right' is the front with the
  // door, 'left' the rear with the woodpile.
  model.within(gableToFront, () => {
    const on = raiseShell(model, {
      width: 6,
      depth: 6,
      upperFloor: 2.9,
      eaves: 4.7,
      ridge: 7.5,
      roof,
      walls: limewash,
      masonry: true,
    });
    plankDoor(model, on('right', -0.75, TERRACE), shutters);
    casement(model, on('right', 0.95, 1.3), { size: 0.85, shutters: null });
    lantern(model, on('right', -1.8, 1.9, 0.26), 0.6);
    // The ridge runs from left to right, so these two walls are gables with room for a window at
    // 5.1, above the eaves at 4.7. Front and back stop at 3.3.
    for (const side of ['right', 'left'] as const) {
      casement(model, on(side, 0, 3.4), { shutters });
      casement(model, on(side, 0, 5.1), { size: 0.7, shutters: null });
    }
    for (const side of ['front', 'back'] as const) {
      casement(model, on(side, 0, 1.3), { shutters });
      casement(model, on(side, 0, 3.3), { size: 0.8, shutters });
    }
    woodpile(model, on('left', 0, TERRACE, 0.28), 7, 4, 0.45);
    // Set by plain coordinates, not through a wall. At z 0.9 a straight slope from 7.5 down to 4.7
    // is still about 6.66 high, so the foot at 5.4 is hidden inside the roof.
    chimney(model, at(-1.2, 5.4, 0.9), 2.6);
  });
}

export function inn(model: SolidModel): void {
  const on = raiseShell(model, {
    width: 7,
    depth: 7,
    upperFloor: 2.9,
    eaves: 4.9,
    ridge: 7.3,
    roof,
    walls: limewash,
    masonry: true,
    sag: 0.05,
  });
  archedDoor(model, on('front', 0, TERRACE), 1.4, 2.15, innRed);
  for (const side of bothSides) {
    casement(model, on('front', side * 1.75, 1.25), { size: 0.9, shutters: null });
    for (const wall of ['front', 'back', 'left', 'right'] as const)
      casement(model, on(wall, side * 1.25, 3.5), { size: 0.9, shutters: innRed });
    // The slope falls 2.4 over 3.5 and is about 5.55 high at z 2.55. A foot at 5.05 therefore lies
    // under the roof and the dormer grows out of it without a gap.
    dormer(model, at(side * 1.4, 5.05, 2.55), roof);
  }
  for (const side of ['left', 'right'] as const) {
    // Moved 0.6 off the middle, away from the barrels on the right wall and the sack on the left,
    // which stand at negative places along them.
    casement(model, on(side, 0.6, 1.25), { shutters: innRed });
    casement(model, on(side, 0, 5.3), { size: 0.7, shutters: null });
  }
  shield(model, on('front', 0, 3.95, 0.12), 0.42, innRed);
  lantern(model, on('front', -2.65, 2, 0.35), 0.7);
  for (const along of [-1.7, -0.95]) barrel(model, on('right', along, TERRACE, 0.24), 0.8);
  sack(model, on('left', -1.3, TERRACE, 0.25));
  woodpile(model, on('back', 0.6, TERRACE, 0.3), 7, 4);
  chimney(model, at(-2, 5.3, -0.9), 2.5, 0.9);
}

/** The nave. Its door is in the tower. */
export function chapel(model: SolidModel): void {
  // The turn brings 'right' to the front, and that wall gets no fitting here. The large window on
  // 'left' thus looks out of the far end.
  model.within(gableToFront, () => {
    const on = raiseShell(model, { width: 7, depth: 5, eaves: 3.9, ridge: 7, roof, masonry: true, sag: 0.015 });
    for (const side of ['front', 'back'] as const) {
      for (const along of [-1.5, 0, 1.5]) archedWindow(model, on(side, along, 1.4), 0.55, 1.6);
      for (const along of [-0.75, 0.75])
        model.box(on(side, along, TERRACE, 0.15), [0.36, 2.4, 0.6], p.greyStone, { taper: 0.6 });
    }
    archedWindow(model, on('left', 0, 1.9), 1, 2.4);
  });
}

export function bellTower(model: SolidModel): void {
  masonry(model, at(0, 0, 0), [1.85, 7, 1.85], [p.stone, p.stone, p.greyStone]);
  // These walls are 2 apart while the core is 1.85 wide, so a fitting starts 0.075 outside the
  // core. The door's -0.08 draws it back to the face.
  const on = wallsOf(2, 2);
  archedDoor(model, on('front', 0, TERRACE, -0.08), 1.05, 2.15, shutters, p.gold);
  archedWindow(model, on('front', 0, 4.2, -0.02), 0.45, 1.2);
  model.box(at(0, 7, 0), [2.2, 0.25, 2.2], p.greyStone, { closed: true });
  // The posts start 0.05 inside the slab, whose top is at 7.25, and end at 8.5, which is 0.05
  // above the foot of the spire. Move one of the three and a joint may gape.
  for (const [x, z] of fourCorners) model.box(at(x * 0.75, 7.2, z * 0.75), [0.36, 1.3, 0.36], p.stone);
  // Pairs of radius and height. The bell ends at 8.35, under the spire, and its rim of 0.48 clears
  // the inner faces of the posts at 0.57.
  model.turned(
    at(0, 7.5, 0),
    [
      [0, 0.08],
      [0.48, 0],
      [0.32, 0.25],
      [0.25, 0.68],
      [0, 0.85],
    ],
    p.gold,
  );
  model.within(at(0, 8.45, 0), () => spire(model, 1.02, 1.8, roof));
}

export function well(model: SolidModel): void {
  // The offset grows by a half with the ring, so the joints do not line up. The order of the
  // product matters: a stone is turned first, then pushed 1.24 out along its own z.
  for (let ring = 0; ring < 3; ring++)
    for (const angle of around(10, ring / 2))
      model.box(at(0, ring * 0.3, 0, angle).multiply(at(0, 0, 1.24)), [0.86, 0.31, 0.42], model.anyStone(0.55), {
        vary: 0.14,
      });
  model.turned(
    at(0, 0.45, 0),
    [
      [1.15, 0],
      [0, 0],
    ],
    p.water,
    { sides: 10, vary: 0 },
  );
  for (const side of bothSides) {
    model.beam([side * 1.2, 0.85, 0], [side * 1.17, 2.85, 0], 0.18, p.oak);
    model.beam([side * 1.18, 2.25, -1.05], [side * 1.18, 2.25, 1.05], 0.12);
  }
  model.pole([-1.35, 1.8, 0], [1.45, 1.8, 0], 0.1, p.paleWood);
  model.pole([-0.25, 1.8, 0], [0.25, 1.8, 0], 0.15, p.sacking);
  model.beam([1.42, 1.8, 0], [1.42, 1.45, 0.2], 0.06, p.iron);
  // The rope hangs at z 0.12 because it leaves the side of a winding of radius 0.15, not its
  // middle. The bucket below has the same z.
  model.beam([0, 1.7, 0.12], [0, 1.35, 0.12], 0.03, p.sacking);
  barrel(model, at(0, 1, 0.12), 0.38);
  gableRoof(model, { length: 2.9, run: 1.25, eaves: 2.2, ridge: 2.95, paint: roof, sag: 0.02, shingle: 0.62 });
}

/** Three boxes under one roof, their half doors to +z. */
export function horseStalls(model: SolidModel): void {
  model.box(at(0, 0, 0), [9.2, 2.8, 3.6], p.gloom, { bevel: 0, jitter: 0 });
  const on = wallsOf(9.2, 3.6);
  const board = (side: Parameters<typeof on>[0], along: number, height: number, paint: p.Paint) =>
    model.box(on(side, along, 0), [0.43, height, 0.1], paint, { vary: 0.2 });
  for (const x of spread(-4.37, 4.37, 20)) board('back', x, 2.9, innRed);
  // The boards follow the gable: the outermost, at z 1.58, is about 3.02 high and the inner ones,
  // near 0.23, about 4.03. That keeps them under a roof that climbs from 2.7 to 4.45.
  for (const side of ['left', 'right'] as const)
    for (const z of spread(-1.58, 1.58, 8)) board(side, z, 4.2 - 0.75 * Math.abs(z), innRed);
  for (const x of spread(-4.6, 4.6, 4)) model.beam([x, 0, 1.85], [x, 2.9, 1.85], 0.26, limewash);
  model.beam([-4.7, 2.7, 1.85], [4.7, 2.7, 1.85], 0.24, limewash);
  for (const middle of [-3.07, 0, 3.07]) {
    // The six boards stand at 1.13, 0.68 and 0.23 on either side of the middle. The outer two pass
    // the test and become full jambs, the inner four make the half door.
    for (const x of spread(-1.13, 1.13, 6)) board('front', middle + x, Math.abs(x) > 1 ? 2.7 : 1.35, innRed);
    for (const side of bothSides)
      model.beam([middle - side * 0.85, 0.15, 1.88], [middle + side * 0.85, 1.25, 1.88], 0.11, limewash);
    model.beam([middle - 0.95, 1.35, 1.88], [middle + 0.95, 1.35, 1.88], 0.13, limewash);
    model.lump(at(middle + 0.3, 1.4, 1.75), [0.45, 0.2, 0.2], p.straw);
  }
  lantern(model, at(1.53, 1.95, 2.1), 0.6);
  gableRoof(model, { length: 9.9, run: 2.28, eaves: 2.7, ridge: 4.45, paint: roof, sag: 0.02 });
}
