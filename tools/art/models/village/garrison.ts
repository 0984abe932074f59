// A fortress of cold grey stone. Its walls look the same from both sides; a gate's front is its outside.

import type { Matrix4 } from 'three';
import { GATE_TOWERS, garrisonDecor } from '../../../../src/game/content/models/decor/garrison';
import type { ArtRow } from '../../pipeline/artRow';
import { fourCorners } from '../solid/block';
import { at, type Triple } from '../solid/faces';
import { looseStones } from '../solid/growth';
import { modelRow } from '../solid/modelRow';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { banner, lantern, shield, wheel } from '../solid/wares';
import { masonry, wallsOf } from '../town/masonry';
import { spire } from '../town/roofs';

const granite = [0x8f959c, 0x838a93, 0x9ea2a5, 0x70767e].map((hex, k) => p.paint(`granite_${k}`, hex, 'Stone'));
/**
 * Skips the first shade and takes the second, so the copings have one even colour while the
 * masonry mixes all four.
 */
const [, coping] = granite;
const snow = p.paint('snow', 0xeef3f8, 'Stone');
const slate = p.paint('slate', 0x4b5a70, 'Stone');
const colours = p.paint('garrison_blue', 0x2f4f86, 'Cloth');

/**
 * Height of the wall below its coping. Both the whole and the mended rampart are built to it, so
 * they line up side by side.
 */
const WALL_WALK = 3.9; // yards
const WALL_DEPTH = 1.5;

function merlon(model: SolidModel, place: Matrix4, width: number, depth: number): void {
  model.box(place, [width, 0.8, depth], model.pick(granite), { vary: 0.1, jitter: 0.03 });
  // `multiply` changes the matrix it is called on, hence the copy: the caller's `place` stays as
  // it was. The snow begins at 0.78, sunk a little into a block 0.8 high.
  model.box(place.clone().multiply(at(0, 0.78, 0)), [0.9 * width, 0.08, 0.86 * depth], snow, {
    taper: 0.75,
    jitter: 0.2,
  });
}

/** From `left` to `right` along x. */
function wallRun(model: SolidModel, left: number, right: number): void {
  const [middle, length] = [(left + right) / 2, right - left];
  masonry(model, at(middle, 0, 0), [length, WALL_WALK, WALL_DEPTH], granite, { openEnds: true });
  model.box(at(middle, WALL_WALK, 0), [length, 0.26, WALL_DEPTH + 0.4], coping, { closed: true });
  // Half a step in from the end, then whole steps: a run from -3 to 3 gets merlons at -2.25,
  // -0.75, 0.75 and 2.25, and the rhythm carries on into the next section.
  for (let x = left + 0.75; x < right; x += 1.5)
    for (const side of bothSides) merlon(model, at(x, WALL_WALK + 0.24, side * 0.7), 0.9, 0.45);
}

function rampart(model: SolidModel): void {
  wallRun(model, -3, 3);
}

/** Something came through here. Logs and props close the hole until masons can be spared. */
function rampartMended(model: SolidModel): void {
  for (const side of bothSides) {
    // The stumps cover 1.7 to 3 on either side, so the outer ends match those of a whole rampart
    // and the two can be swapped in a ring.
    model.within(at(side * 2.35, 0, 0), () => wallRun(model, -0.65, 0.65));
    // Broken masonry steps down into the gap, higher on the left than on the right. In the two
    // loops below, `side` picks the front or back of the wall instead.
    masonry(model, at(side * 1.35, 0, 0), [0.7, side > 0 ? 1.3 : 2.5, WALL_DEPTH - 0.1], granite);
    for (const y of [1.2, 2.9])
      model.beam(
        [-2.2, y + model.stray(0.3), side * 0.88],
        [2.2, y + model.stray(0.3), side * 0.88],
        0.28,
        p.paleWood,
        0.1,
      );
    for (const x of [-0.7, 0.6]) model.pole([x, 0, side * 1.9], [x, 3, side * 0.3], 0.11, p.bark);
  }
  for (const x of spread(-1.5, 1.5, 7)) {
    // The logs end near 3.5 and their points add 0.55, so the palisade tops out close to the wall
    // walk at 3.9.
    const height = 3.5 + model.stray(0.3);
    model.turned(
      at(x, 0, 0),
      [
        [0.28, 0],
        [0.25, height],
      ],
      p.bark,
      { sides: 6, vary: 0.2 },
    );
    model.turned(
      at(x, height, 0),
      [
        [0.25, 0],
        [0, 0.55],
      ],
      p.paleWood,
      { sides: 6 },
    );
  }
  looseStones(model, [2.2, 1.8], 14, 0.5, granite);
}

/** A square shaft with slits, crowned by a platform on corbels. */
function tower(model: SolidModel, side: number, height: number): void {
  masonry(model, at(0, 0, 0), [side, height, side], granite);
  model.box(at(0, 0, 0), [side + 0.5, 1, side + 0.5], granite[3], { taper: 0.94 });
  model.box(at(0, height, 0), [side + 0.9, 0.45, side + 0.9], coping, { closed: true });
  const half = side / 2;
  // One face is drawn looking to +z and repeated in four turned frames, so a change to it shows on
  // all sides.
  for (const turn of around(4)) {
    model.within(at(0, 0, 0, turn), () => {
      for (const x of spread(0.3 - half, half - 0.3, 4))
        model.box(at(x, height - 0.5, half + 0.15), [0.32, 0.5, 0.5], granite[3], { closed: true });
      // This row runs from corner to corner. The first place is dropped because the neighbouring
      // face already sets a merlon on that corner.
      for (const x of spread(-half - 0.05, half + 0.05, 4).slice(1))
        merlon(model, at(x, height + 0.43, half + 0.2), 0.8, 0.5);
      model.box(at(0, height - 2.1, half + 0.06), [0.62, 1.25, 0.16], granite[3]);
      // Stands 0.03 in front of its stone surround; were they flush, the two would flicker.
      model.box(at(0, height - 1.95, half + 0.1), [0.24, 0.95, 0.14], p.pane, { vary: 0 });
    });
  }
}

function beaconTower(model: SolidModel): void {
  tower(model, 4, 8.4);
  model.box(at(0, 8.8, 0), [1.5, 0.9, 1.5], granite[3], { taper: 0.8 });
  // The profile climbs the outside to the rim and comes back to the middle at 0.4, so the bowl has
  // a floor for the embers rather than a hole.
  model.turned(
    at(0, 9.65, 0),
    [
      [0.5, 0],
      [1, 0.45],
      [0, 0.4],
    ],
    p.iron,
  );
  model.lump(at(0, 10.1, 0), [0.75, 0.22, 0.75], p.ember);
  // Each bar is drawn once, leaning out from 0.9 to 1.15, and its frame is turned about the
  // tower's axis.
  for (const angle of around(10))
    model.within(at(0, 10, 0, angle), () => model.beam([0, 0, 0.9], [0, 0.6, 1.15], 0.08, p.iron));
}

function gatehouse(model: SolidModel): void {
  // Sizes come from the game's own `GATE_TOWERS`. The shaft is 0.2 narrower than that footprint,
  // while banners and lanterns are placed by the full width.
  const side = 2 * GATE_TOWERS.half - 0.2;
  const on = wallsOf(side + 0.2, side + 0.2);
  // `span` is half the passage, from the middle to a tower's footprint. The arch springs at 3.9
  // and peaks at 5.5.
  const [span, spring, crown] = [GATE_TOWERS.x - GATE_TOWERS.half, 3.9, 5.5];
  for (const hand of bothSides) {
    model.within(at(hand * GATE_TOWERS.x, 0, 0), () => {
      tower(model, side, 8);
      model.within(at(0, 8.7, 0), () => spire(model, 1.75, 2.9, slate));
      for (const wall of ['front', 'back'] as const) {
        banner(model, on(wall, 0, 5.6, 0.12), 1.3, 3.2, colours);
        lantern(model, on(wall, (wall === 'front' ? -hand : hand) * 1.45, 3, 0.2), 0.9);
      }
    });
    // The leaves stand open against the towers.
    for (const z of spread(-1.3, 1.3, 6))
      model.box(at(hand * (span - 0.05), 0, z), [0.14, spring, 0.49], p.oak, { vary: 0.2 });
    for (const y of [0.8, 2.9]) model.box(at(hand * (span - 0.1), y, 0), [0.14, 0.2, 3.1], p.iron);
  }
  // Half an ellipse that starts at +x and ends at -x. The 0.2 added to `span` buries its feet in
  // the towers.
  const arch = spread(0, Math.PI, 12).map(
    (angle): Triple => [(span + 0.2) * Math.cos(angle), spring + (crown - spring) * Math.sin(angle), 0],
  );
  for (let k = 1; k < arch.length; k++) {
    // The arch runs right to left, so x0 is the larger. That is why the code below subtracts x1
    // from x0, for the angle as for the width; swapping them would turn the width negative.
    const [[x0, y0], [x1, y1]] = [arch[k - 1], arch[k]];
    model.box(
      at((x0 + x1) / 2, (y0 + y1) / 2 - 0.25, 0, 0, 0, Math.atan2(y0 - y1, x0 - x1)),
      [Math.hypot(x1 - x0, y1 - y0) + 0.04, 0.62, 3.1],
      granite[k % 2 ? 2 : 0],
      { closed: true },
    );
    // Fills the space above each arch stone up to 5.8. Starting from the higher end keeps the
    // block out of the passage, and the masonry above, from 5.7, overlaps it.
    model.box(
      at((x0 + x1) / 2, Math.max(y0, y1), 0),
      [x0 - x1 + 0.05, crown + 0.3 - Math.max(y0, y1), 2.8],
      granite[3],
      { bevel: 0 },
    );
  }
  masonry(model, at(0, crown + 0.2, 0), [2 * span + 0.3, 1.25, 2.8], granite, { openEnds: true });
  model.box(at(0, 6.95, 0), [2 * span + 0.3, 0.26, 3.3], coping, { closed: true });
  for (const face of bothSides) {
    for (const x of spread(-2.1, 2.1, 4)) merlon(model, at(x, 7.2, face * 1.4), 0.85, 0.45);
    // The half turn comes first and the step of 1.55 second, so the step follows the turned frame
    // and the rear shield lands on the back, facing out.
    shield(model, at(0, 6.3, 0, face > 0 ? 0 : Math.PI).multiply(at(0, 0, 1.55)), 0.6, colours);
  }
  // The teeth of the raised portcullis.
  for (const x of spread(-2.2, 2.2, 9))
    model.pole([x, 5.4, 0.9], [x, 4.3, 0.9], 0.07, p.iron, { taper: 0.3, sides: 4 });
  model.beam([-2.6, 4.75, 0.9], [2.6, 4.75, 0.9], 0.1, p.iron);
}

function garrisonBanner(model: SolidModel): void {
  model.box(at(0, 0, 0), [0.7, 0.5, 0.7], granite[3], { taper: 0.75 });
  // Starts at 0.4, inside the foot, which is 0.5 high.
  model.pole([0, 0.4, 0], [0, 4.8, 0], 0.07, p.timber);
  model.turned(
    at(0, 4.8, 0),
    [
      [0.04, 0],
      [0.11, 0.12],
      [0, 0.42],
    ],
    p.steel,
    { sides: 4 },
  );
  banner(model, at(0, 4.6, 0.12), 1.1, 2.5, colours);
}

function ballista(model: SolidModel): void {
  // The hubs sit as high as the size given to the wheels, 0.42, so that the rims touch the ground.
  for (const [x, z] of fourCorners) wheel(model, at(x * 0.8, 0.42, z * 0.8, Math.PI / 2), 0.42);
  for (const side of bothSides) {
    model.beam([side * 0.6, 0.45, -1.2], [side * 0.6, 0.45, 1.2], 0.2, p.oak);
    model.beam([-0.8, 0.45, side * 0.8], [0.8, 0.45, side * 0.8], 0.16);
    model.beam([side * 0.6, 0.5, 0], [0, 1.25, 0], 0.18);
  }
  // The struts above meet at this point. Stock, bow and bolt are drawn level around it and tilted
  // together by the frame.
  model.within(at(0, 1.25, 0, 0, -0.25), () => {
    model.box(at(0, 0, 0), [0.3, 0.18, 2.9], p.oak, { closed: true });
    model.box(at(0, -0.15, 0.85), [0.9, 0.55, 0.22], p.timber, { closed: true });
    for (const side of bothSides) {
      model.pole([side * 0.35, 0.15, 0.85], [side * 1.48, 0.15, 0.4], 0.08, p.paleWood, { taper: 0.6 });
      // From the tip of the arm back to z -0.8, where the bolt's shaft begins: the weapon is
      // drawn.
      model.beam([side * 1.45, 0.15, 0.4], [0, 0.22, -0.8], 0.03, p.linen);
    }
    model.pole([0, 0.24, -0.8], [0, 0.24, 1.4], 0.04, p.paleWood);
    model.pole([0, 0.24, 1.35], [0, 0.24, 1.75], 0.1, p.steel, { taper: 0.05, sides: 4 });
  });
}

function archeryButt(model: SolidModel): void {
  for (const side of bothSides) model.beam([side * 0.55, 0, 0.3], [side * 0.12, 1.9, -0.1], 0.09);
  model.beam([0, 0, -0.55], [0, 1.7, -0.08], 0.09);
  model.within(at(0, 1.1, 0.08, 0, -0.2), () => {
    // Rings shrink from 0.7 to 0.16, and each is 0.01 thicker than the last, so the inner ones
    // stand out in front instead of sharing a plane.
    for (const [k, paint] of [p.straw, p.linen, colours, p.redCloth].entries())
      model.disc(at(0, 0, 0), 0.7 - 0.18 * k, 0.16 + 0.01 * k, paint, 12);
    for (const [x, y] of [
      [0.1, 0.06],
      [-0.3, 0.25],
    ])
      model.beam([x, y, 0.15], [x + 0.05, y + 0.03, 0.45], 0.03, p.paleWood);
  });
}

/**
 * The keys have to match those of `garrisonDecor`, since the rows below look builders up by them.
 * Path and size come from the game's table, so a new piece needs an entry in both.
 */
const builders = { rampart, rampartMended, beaconTower, gatehouse, garrisonBanner, ballista, archeryButt };

/** A ring of wall is many props, so each is one mesh: its few planks and flags take the relief of stone. */
export const rows: ArtRow[] = Object.entries(garrisonDecor).map(([key, { url, size }]) => ({
  ...modelRow(url, builders[key as keyof typeof garrisonDecor], { size, bodyName: 'Stone' }),
  wave: 2,
}));
