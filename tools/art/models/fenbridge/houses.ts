// The seven houses of Fenbridge. They are painted like Eastbrook's; the town's atlas turns that to moss and tar.

import { Matrix4 } from 'three';
import { fourCorners } from '../solid/block';
import { at, type Triple } from '../solid/faces';
import { coals } from '../solid/fires';
import * as p from '../solid/paints';
import { around, bothSides, type Profile, type SolidModel, spread } from '../solid/solidModel';
import { banner, barrel, crate, lantern, pot, sack, shield, woodpile } from '../solid/wares';
import { archedDoor, archedWindow, casement, chimney, ivy, plankDoor } from '../town/fittings';
import { masonry, wallsOf } from '../town/masonry';
import { gableRoof, spire } from '../town/roofs';
import { raiseShell, TERRACE } from '../town/shell';
import {
  boardedGable,
  boardedStorey,
  DECK,
  deck,
  hideFrame,
  hides,
  hungFish,
  logStorey,
  mirelight,
  reed,
  rope,
  thatch,
  vat,
  weathered,
} from './timberwork';

/**
 * Plain stone is listed twice to outweigh the grey.
 */
const dampStones = [p.stone, p.stone, p.greyStone];
const SIDES = ['left', 'right'] as const;

/** What is built within it stands `share` yards farther along x for each yard of height. */
const leaning = (share: number) => new Matrix4().makeShear(0, 0, share, 0, 0, 0);

/** A hatch with a board to lean on and a hood over it; `place` is the middle of the board. */
function counter(model: SolidModel, place: Matrix4, width: number, bars?: p.Paint): void {
  // The top of the board is at y 0 of this frame, so goods can be set on it at the same height
  // that `place` was given.
  model.within(place, () => {
    model.box(at(0, 0, 0.06), [width, 0.95, 0.1], p.pane, { vary: 0 });
    model.box(at(0, -0.12, 0.22), [width + 0.4, 0.12, 0.5], p.oak, { closed: true });
    // The tilt brings the front edge of the hood down.
    model.box(at(0, 1.12, 0.26, 0, 0.45), [width + 0.45, 0.08, 0.66], p.townBlue, { closed: true });
    for (const side of bothSides) model.box(at((side * width) / 2, 0, 0.1), [0.14, 1.1, 0.16], p.timber);
    // With `bars` the opening gets four of them in that paint; without, a single timber upright in
    // the middle.
    for (const x of bars ? spread(-0.3 * width, 0.3 * width, 4) : [0])
      model.box(at(x, 0, 0.13), [0.05, 0.95, 0.05], bars ?? p.timber);
  });
}

export function wardenGatehouse(model: SolidModel): void {
  deck(model, 7.8, 7, 0.3);
  masonry(model, at(0, 0, 0), [5.8, 4.5, 5], dampStones);
  // 0.2 more than the masonry both ways, which sets the fittings 0.1 out from its faces.
  const foot = wallsOf(6, 5.2);
  archedDoor(model, foot('front', 0.3, 0.3), 1.6, 2.5, p.townBlue);
  lantern(model, foot('front', 1.85, 2, 0.3), 0.8);
  banner(model, foot('front', -1.9, 4, 0.12), 0.9, 2.3, p.townBlue, p.saffron);
  for (const side of SIDES) archedWindow(model, foot(side, 0, 2.2), 0.35, 1.1);
  ivy(model, foot('back', 1.4, 0.3), 1.8, 3.2);
  for (const along of [-1.2, -0.4]) barrel(model, foot('left', along, 0.3, 0.42), 0.85);
  woodpile(model, foot('back', -1, 0.3, 0.4), 6, 3);

  // The timber storey begins where the masonry ends, at 4.5, and juts 0.5 beyond it at the sides
  // and 0.45 at front and back.
  const on = boardedStorey(model, { width: 6.8, depth: 5.9, from: 4.5, to: 6.9 }, p.oak);
  for (const side of bothSides) {
    // The brackets rise from the masonry's face at z 2.5 to the upper storey's at 5.9 / 2 = 2.95;
    // they must move if either depth does.
    for (const x of spread(-2.7, 2.7, 4)) model.beam([x, 3.6, side * 2.5], [x, 4.55, side * 2.95], 0.2);
    for (const wall of ['front', 'back'] as const) casement(model, on(wall, side * 1.7, 5.35), { size: 0.95 });
  }
  shield(model, on('front', 0, 5.8, 0.08), 0.5);
  for (const side of SIDES) {
    casement(model, on(side, 0.6, 5.35), { size: 0.95 });
    // 2.95 is half the storey's depth. The gable's peak comes to 6.9 + 2.1 = 9, just under the
    // ridge at 9.1.
    boardedGable(model, on(side, 0, 6.9), 2.95, 2.1, weathered);
  }
  // The roof reaches past the walls, 3.42 against 2.95, so its eaves are set lower than the wall's
  // top at 6.9 to keep the slope above it.
  gableRoof(model, { length: 7.6, run: 3.42, eaves: 6.7, ridge: 9.1, paint: p.blueRoof });

  // The signal fire burns on a stack of its own, well clear of the shingles.
  masonry(model, at(2.1, 6.9, -1.1), [1.4, 2.7, 1.4], dampStones);
  // The cap sits on the stack's top, 6.9 + 2.7 = 9.6, which is already higher than the ridge. The
  // fire basket starts at 9.8, sunk 0.02 into the cap.
  model.box(at(2.1, 9.6, -1.1), [1.9, 0.22, 1.9], p.greyStone, { closed: true });
  model.within(at(2.1, 9.8, -1.1), () => {
    model.turned(
      at(0, 0, 0),
      [
        [0.3, 0],
        [0.62, 0.3],
        [0, 0.28],
      ],
      p.iron,
    );
    coals(model, at(0, 0.27, 0), [0.4, 0.4], p.darkStone);
    for (const angle of around(8))
      model.within(at(0, 0, 0, angle), () => model.beam([0, 0.2, 0.52], [0, 0.7, 0.72], 0.06, p.iron));
    // Given in the basket's frame, a little above the coals.
    model.socket('Socket_Fire', [0, 0.35, 0]);
  });
}

export function crookedReedInn(model: SolidModel): void {
  deck(model, 9, 8);
  // The shear moves things by -0.16 for each yard of height, and the shift of 0.55 makes up for
  // part of it: the walls stand 0.55 to the right at the ground, about 0.05 at 3.1, and the ridge
  // at 8.2 is some 0.76 to the left. The deck, the props and the sign are built outside this frame
  // and don't lean with it.
  model.within(at(0.55, 0, -0.2).multiply(leaning(-0.16)), () => {
    const below = boardedStorey(model, { width: 7.6, depth: 6, from: DECK, to: 3.1 }, p.oak);
    plankDoor(model, below('front', -3, DECK));
    lantern(model, below('front', -1.8, 1.9, 0.28), 0.7);
    counter(model, below('front', -0.25, 1.5), 1.7);
    casement(model, below('front', 2.45, 1.45));
    for (const x of [-0.5, 0.3]) pot(model, below('front', x, 1.5, 0.3), 0.24, p.steel);
    for (const along of [-1.6, 1.6]) casement(model, below('back', along, 1.45));

    // Deeper than the storey below, 6.5 against 6, so it hangs over by 0.25 at front and back. Its
    // top at 5.2 runs up into the thatch, whose eaves are at 5.05.
    model.box(at(0, 3.1, 0), [7.5, 2.1, 6.5], p.plaster, { bevel: 0, jitter: 0, closed: true });
    const above = wallsOf(7.5, 6.5);
    for (const side of ['front', 'right', 'back', 'left'] as const) {
      // Half the length of the wall in hand: 7.5 / 2 along the front and back, 6.5 / 2 along the
      // sides. The timbers are then laid out in the wall's own frame, with x along it.
      const half = side === 'front' || side === 'back' ? 3.75 : 3.25;
      model.within(above(side, 0, 3.1), () => {
        model.beam([-half - 0.1, 0.05, 0], [half + 0.1, 0.12, 0], 0.28);
        for (const x of spread(-half, half, 4)) model.beam([x, 0, 0], [x + model.stray(0.14), 2.1, 0], 0.2);
        model.beam([-half / 3, 0.1, 0], [half / 3, 2.1, 0], 0.15);
      });
      // The windows scale with the wall: 2.475 from the middle on the long walls, 2.145 on the
      // short.
      for (const end of bothSides) casement(model, above(side, end * half * 0.66, 3.6), { size: 0.85 });
    }
    thatch(model, { width: 8.7, depth: 7.7, eaves: 5.05, ridge: 8.2, ridgeLength: 1.8, brim: 0.17, roundness: 0.24 });
    chimney(model, at(2.3, 5.4, -1), 2.7, 0.75, 0.5);
  });
  // All that keeps it out of the mire.
  for (const z of [-2.6, 0, 2.4]) model.pole([-4.35, DECK, z], [-3.75, 3.2, z], 0.13, weathered);

  // The sign: a bent reed, and a tankard that hangs from its tip.
  const stalk: Triple[] = [
    [3.9, DECK, 3.65],
    [3.95, 2.7, 3.65],
    [3.5, 3.7, 3.7],
    [2.6, 3.85, 3.7],
  ];
  for (let k = 1; k < stalk.length; k++) model.pole(stalk[k - 1], stalk[k], 0.08, reed);
  model.pole([2.65, 3.85, 3.7], [1.9, 3.7, 3.7], 0.16, p.leather);
  // Hangs from the reed, which passes x 3 at a height of about 3.78, and ends at 3.4, within the
  // top of the tankard at 3.42.
  model.beam([3, 3.8, 3.7], [3, 3.4, 3.7], 0.04, p.iron);
  model.turned(
    at(3, 2.8, 3.7),
    [
      [0, 0],
      [0.27, 0],
      [0.23, 0.6],
      [0, 0.62],
    ],
    p.gold,
  );
  model.hoop(at(3.3, 3.1, 3.7), 0.2, 0.07, 0.08, p.gold, 7);
  for (const x of [1.7, 2.5]) barrel(model, at(x, DECK, 3.4), 0.8);
}

export function lanternChapel(model: SolidModel): void {
  // The quarter turn brings the shell's right wall round to the front of the model. Wall names
  // inside this frame are those of the unturned shell: 'right' holds the door, 'left' is the back,
  // and 'front' and 'back' are the long sides.
  model.within(at(0, 0, 0, -Math.PI / 2), () => {
    const on = raiseShell(model, {
      width: 7,
      depth: 7,
      eaves: 3.1,
      ridge: 5.7,
      roof: p.blueRoof,
      masonry: true,
      sag: 0.05,
    });
    archedDoor(model, on('right', 0, TERRACE), 1.5, 2.4, p.townBlue, p.gold);
    // The scale is multiplied on last, so it shrinks the counter about its own place, and its
    // depth most of all.
    counter(model, on('right', -2.3, 1.3, 0.03).multiply(new Matrix4().makeScale(0.9, 0.9, 0.7)), 0.8, p.iron);
    model.disc(on('right', 0, 4), 0.42, 0.1, mirelight);
    model.hoop(on('right', 0, 4, 0.08), 0.56, 0.16, 0.22, p.warmStone);
    for (const side of ['front', 'back'] as const)
      for (const along of [-1.5, 0, 1.5]) archedWindow(model, on(side, along, 1.1), 0.5, 1.3);
    archedWindow(model, on('left', 0, 1.6), 1, 2.1);
    ivy(model, on('right', 2, TERRACE), 1.5, 3);
    ivy(model, on('left', 1.7, TERRACE), 1.6, 2.8);
  });
  // The lantern by which the lost find their way home across the fen.
  model.within(at(0, 4.7, 1.3), () => {
    // The stone base starts at 4.7, well under the ridge at 5.7, so that the roof closes round it.
    // Its profile ends on the axis, which gives a flat floor at 1.22 for the light to stand on.
    model.turned(
      at(0, 0, 0),
      [
        [1.05, 0],
        [0.95, 0.9],
        [1.2, 1.1],
        [1.2, 1.22],
        [0, 1.22],
      ],
      p.greyStone,
      { sides: 6 },
    );
    // The glass flares from 0.8 to 1.02, and the irons round it lean out from 0.84 to 1.06 to keep
    // the same 0.04 outside it.
    model.turned(
      at(0, 1.22, 0),
      [
        [0.8, 0],
        [1.02, 1.4],
      ],
      mirelight,
      { sides: 6, vary: 0.25 },
    );
    for (const angle of around(6, 0.5))
      model.within(at(0, 1.2, 0, angle), () => model.beam([0, 0, 0.84], [0, 1.45, 1.06], 0.11, p.iron));
    // At this height the glass has a radius of about 0.9, so a band of 0.94 goes round the
    // outside.
    model.turned(
      at(0, 1.85, 0),
      [
        [0.94, 0],
        [0.96, 0.08],
      ],
      p.iron,
      { sides: 6 },
    );
    // Begins at 2.6, just below the top of the irons at 2.65, so their ends are covered.
    model.within(at(0, 2.6, 0), () => spire(model, 1.15, 0.85, p.blueRoof, 6));
  });
}

export function moonwortApothecary(model: SolidModel): void {
  deck(model, 7, 6);
  const on = boardedStorey(model, { width: 5.4, depth: 4.2, from: DECK, to: 3.5, z: -0.2 }, p.townBlue);
  plankDoor(model, on('front', 0, DECK), p.lilac);
  for (const [side, along] of [
    ['front', -1.72],
    ['left', 0],
    ['back', 0.8],
  ] as const) {
    model.disc(on(side, along, 1.9), 0.55, 0.1, p.pane, 12);
    model.hoop(on(side, along, 1.9, 0.1), 0.68, 0.15, 0.2, p.oak, 12);
    // Two bars at about 45 degrees either way make a cross. The turn is multiplied on after the
    // wall's placing, so it spins them in the plane of the window; at 0.56 each way they reach the
    // edge of the pane.
    for (const turn of [0.78, -0.78])
      model.within(on(side, along, 1.9, 0.12).multiply(at(0, 0, 0, 0, 0, turn)), () =>
        model.beam([-0.56, 0, 0], [0.56, 0, 0], 0.06),
      );
  }
  // Only the thatch leans: by about 0.16 at the eaves and 0.35 at its peak. The walls under it
  // stay upright.
  model.within(leaning(0.05), () =>
    thatch(model, { width: 6.6, depth: 5.7, eaves: 3.15, ridge: 6.9, ridgeLength: 0, brim: 0.12, roundness: 0.6 }),
  );
  chimney(model, at(-1.3, 3.9, -0.9), 2.2, 0.6, -0.3);

  model.pole([0.95, 2.7, 2.35], [3.2, 2.7, 2.35], 0.04, weathered);
  model.pole([3.15, DECK, 2.35], [3.15, 2.9, 2.35], 0.07, weathered);
  // The profile runs from -0.75 up to 0, so the bundles hang below the rail instead of standing on
  // it.
  for (const x of spread(1.15, 2.85, 5))
    model.turned(
      at(x, 2.68, 2.35),
      [
        [0, -0.75],
        [0.17, -0.55],
        [0.04, -0.12],
        [0.05, 0],
      ],
      model.pick([p.leaf, p.paleLeaf, p.lilac, p.straw]),
      { sides: 5, rough: 0.2 },
    );
  for (const [x, paint] of [
    [1.3, p.teal],
    [1.9, p.copper],
    [2.45, p.lilac],
    [-2.6, p.teal],
  ] as const)
    pot(model, at(x, DECK, 2.4), 0.45 + 0.25 * model.random(), paint);

  // The crescent stands out on the roof's brow, where it is seen from the square.
  model.beam([0, 3.6, 2.3], [0, 4.1, 2.6], 0.1);
  // A point on the crescent's outer or inner edge. The two share their height and differ only in
  // how far they bulge to the left: at a right angle the outer is at x -0.32 and the inner at
  // 0.06, while at 0 and at pi both come to 0.3 and the edges meet.
  const horn = (angle: number, inner: boolean): Triple => [
    -(inner ? 0.24 : 0.62) * Math.sin(angle) + 0.3,
    4.6 - 0.62 * Math.cos(angle),
    2.65,
  ];
  // The run goes 0.2 beyond both meeting points, where the sine turns negative, so the horns end
  // in small hooks to the right.
  const steps = spread(-0.2, Math.PI + 0.2, 9);
  for (let k = 1; k < steps.length; k++)
    model.sheet(
      [horn(steps[k - 1], false), horn(steps[k - 1], true), horn(steps[k], true), horn(steps[k], false)],
      p.glint,
    );
}

export function gildedStrongbox(model: SolidModel): void {
  // Deck, walls, door and straps all start from this height. The fittings higher up have heights
  // of their own, worked out for 0.9, and won't follow a change.
  const floor = 0.9;
  deck(model, 7.5, 6.5, floor);
  masonry(model, at(0, floor, -0.25), [6, 4, 4.7], dampStones);
  const on = wallsOf(6.2, 4.9, -0.25);
  // Strapped and studded like the chest that it is named for.
  model.box(at(0, 4.15, -0.25), [6.36, 0.26, 5.06], p.iron, { closed: true });
  for (const [x, z] of fourCorners) {
    // The -0.25 repeats the masonry's own shift in z; it has to be added after the corner's sign
    // is applied, or the straps would miss the walls.
    model.box(at(x * 2.92, floor, z * 2.27 - 0.25), [0.5, 4, 0.5], p.iron);
    // The upper caps reach 4.4 + 0.55 = 4.95 and so cover the tops of the straps at 4.9.
    for (const y of [floor, 4.4])
      model.box(at(x * 2.9, y, z * 2.25 - 0.25), [0.72, 0.55, 0.72], p.gold, { closed: true });
  }
  // 4.28 is the middle of the iron band, which is 0.26 high and starts at 4.15.
  for (const x of spread(-2.1, 2.1, 7)) model.disc(on('front', x, 4.28, 0.08), 0.08, 0.05, p.gold, 5);
  archedDoor(model, on('front', 1.65, floor), 1.1, 2.2, p.iron, p.gold);
  counter(model, on('front', -1.25, 1.8), 1.3, p.gold);
  model.disc(on('front', 0.1, 3.55), 0.42, 0.12, p.gold, 12);
  model.box(on('front', 0.1, 3.33, 0.13), [0.18, 0.4, 0.02], p.iron, { taper: 0.5 });
  for (const side of [...SIDES, 'back'] as const) archedWindow(model, on(side, 0, 2.4), 0.4, 1);
  for (const step of [1, 2]) model.box(at(1.75, 0, 3.25 - 0.1 * step), [1.4, 0.3 * step, 0.2], weathered);
  crate(model, at(-3.2, floor, 2.6, 0.2), 0.6);
  model.box(at(0, 4.9, -0.25), [6.7, 0.24, 5.4], p.greyStone, { closed: true });
  // A drum laid along x, from `from` to `to`. Read from right to left, the matrices lay the
  // upright shape on its side, flatten its height to 0.96, then lift it to 5.1. Flattening after
  // the turn lowers the lid and leaves its length alone.
  const lid = (from: number, to: number, radius: number, paint: p.Paint) => {
    const onItsSide = at(0, 5.1, -0.25)
      .multiply(new Matrix4().makeScale(1, 0.96, 1))
      .multiply(at(0, 0, 0, 0, 0, -Math.PI / 2));
    // Starting and ending on the axis closes both ends of the drum.
    const section: Profile = [
      [0, from],
      [radius, from],
      [radius, to],
      [0, to],
    ];
    // Its lower half lies within the walls.
    model.turned(onItsSide, section, paint, { sides: 22, vary: 0.18 });
  };
  lid(-2.9, 2.9, 2.3, p.blueRoof);
  // The bands stand 0.08 proud of the lid. The outer two, at 2.78 either way, are iron and reach
  // 2.96, just over the lid's ends at 2.9; the inner two, at about 0.93, are gold.
  for (const x of spread(-2.78, 2.78, 4)) lid(x - 0.18, x + 0.18, 2.38, Math.abs(x) > 2 ? p.iron : p.gold);
}

export function heskTannery(model: SolidModel): void {
  deck(model, 12, 7, 0.3);
  // The closed room takes only the middle 3.6 of a shed nearly 11 wide; the bays on either side
  // are open at the front.
  const on = boardedStorey(model, { width: 3.6, depth: 5.4, from: 0.3, to: 3.6, z: -0.2 }, weathered);
  plankDoor(model, on('front', 0.7, 0.3), p.oak);
  casement(model, on('front', -0.9, 1.4), { size: 0.8, shutters: null });
  // Boards of 0.46 set 0.505 apart leave slits in the back wall.
  for (const x of spread(-5.3, 5.3, 22)) model.box(at(x, 0.3, -2.9), [0.46, 3.2, 0.08], weathered, { vary: 0.25 });
  for (const side of bothSides) {
    model.beam([-5.6, 3.5, side * 2.9], [5.6, 3.55, side * 2.9], 0.26);
    for (const x of [-5.4, -2.1, 2.1, 5.4]) {
      model.pole([x, 0.3, side * 2.9], [x + model.stray(0.08), 3.5, side * 2.9], 0.17, p.timber);
      // Subtracting the sign of x sends each brace towards the middle: from 5.4 to 4.6, and from
      // -5.4 to -4.6.
      model.beam([x, 2.6, side * 2.9], [x - Math.sign(x) * 0.8, 3.45, side * 2.9], 0.13);
    }
    boardedGable(model, at(side * 5.45, 3.5, 0, (side * Math.PI) / 2), 2.9, 2.3, p.oak);
    model.beam([side * 5.45, 3.5, -3], [side * 5.45, 3.5, 3], 0.24);
    hideFrame(model, at(side * 5.5, 0.3, 0.4, (side * Math.PI) / 2), 2.2, 2.9);
    // The two bays are not mirrored: on the right the hides stand at the front and the vat behind
    // them, on the left the other way about.
    hideFrame(model, at(side * 3.7, 0.3, side > 0 ? 2.7 : -1.8, 0, -0.1), 2, 2.7);
    vat(model, at(side * 3.6, 0.3, side > 0 ? -0.2 : 1.3), 0.95, 0.9, side > 0 ? p.soil : hides[1]);
  }
  gableRoof(model, { length: 11.8, run: 3.45, eaves: 3.35, ridge: 6, paint: p.blueRoof, sag: 0.04, shingle: 1.15 });
  // A louvre lets out the worst of the smell.
  for (const y of spread(5.5, 6.2, 4)) model.box(at(0, y, 0), [3, 0.14, 1.2], weathered, { closed: true });
  // A core for the louvre, 0.15 smaller all round than the slats, so that it is seen in the gaps
  // between them.
  model.box(at(0, 5.3, 0), [2.7, 1.1, 0.9], p.timber);
  gableRoof(model, { length: 3.6, run: 1, eaves: 6.3, ridge: 7.05, paint: p.blueRoof, shingle: 0.7 });
  // Inside the louvre's own little roof, between its eaves at 6.3 and its ridge at 7.05.
  model.socket('Socket_Smoke', [0, 6.6, 0]);
  lantern(model, at(-2.1, 2.3, 3.2), 0.7);
}

export function scoutLodge(model: SolidModel): void {
  deck(model, 8, 6.5);
  // Set back by 0.75, which puts the front wall at z 1.25 and leaves a porch on the deck for the
  // punt and its posts.
  const on = logStorey(model, { width: 6.4, depth: 4, from: DECK, to: 3.7, z: -0.75 });
  plankDoor(model, on('front', 0, DECK));
  for (const side of bothSides) casement(model, on('front', side * 2, 1.5), { size: 0.85 });
  for (const side of [...SIDES, 'back'] as const) casement(model, on(side, 0, 1.6), { size: 0.85 });
  // The thatch is given no z of its own, so this frame moves it back over the shifted walls.
  model.within(at(0, 0, -0.7), () =>
    thatch(model, { width: 7.8, depth: 5.1, eaves: 3.5, ridge: 6.1, ridgeLength: 4.4, brim: -0.08, roundness: 0.3 }),
  );
  chimney(model, at(-2.2, 4.4, -1.5), 2.2, 0.65);

  // A punt, keel up, keeps the rain off the door.
  const hull = (along: number, round: number): Triple => {
    // Half the width at this point, 0.95 amidships and 0 at the ends, where the sides close.
    // Math.abs is needed, since a negative number raised to 2.6 is NaN. The keel's height follows
    // from it too: about 3.62 in the middle and 3.1 at the ends.
    const beam = 0.95 * (1 - Math.abs(along) ** 2.6);
    return [2.7 * along, 2.85 + (0.25 + 0.55 * beam) * Math.sin(round), 2.25 + beam * Math.cos(round)];
  };
  const [ribs, strakes] = [spread(-1, 1, 9), spread(0, Math.PI, 7)];
  for (let i = 1; i < ribs.length; i++) {
    for (let j = 1; j < strakes.length; j++) {
      // The corners go round the patch in order; swapping two would cross the sheet over itself.
      const corners = [
        hull(ribs[i - 1], strakes[j - 1]),
        hull(ribs[i], strakes[j - 1]),
        hull(ribs[i], strakes[j]),
        hull(ribs[i - 1], strakes[j]),
      ];
      // 1 and 6 are the first and last strakes, the two edges of the boat. The 6 depends on the
      // seven points in `strakes` and must change with them.
      model.sheet(corners, j === 1 || j === 6 ? p.redCloth : p.townBlue, j % 2 ? 1 : 0.8);
    }
    // Half of pi is the top of the curve, so these beams follow the keel.
    model.beam(hull(ribs[i - 1], Math.PI / 2), hull(ribs[i], Math.PI / 2), 0.12);
  }
  for (const side of bothSides) model.pole([side * 1.3, DECK, 2.95], [side * 1.3, 2.95, 2.9], 0.09, weathered);
  for (const x of [-1.05, -0.75]) hungFish(model, at(x, 2.8, 3), 0.6);
  sack(model, at(-3, DECK, 2.3));

  // The perch from which the fen is watched.
  for (const [x, z] of fourCorners)
    model.beam([2.3 + x * 0.6, 4, z * 0.6 - 0.7], [2.3 + x * 0.55, 7.2, z * 0.55 - 0.7], 0.12, weathered);
  // The platform is fixed to the legs at 6.4, and the rope rail goes round at 7.05, a little under
  // their tops at 7.2.
  model.box(at(2.3, 6.4, -0.7), [1.5, 0.12, 1.5], p.oak, { closed: true });
  for (const turn of around(4))
    model.within(at(2.3, 7.05, -0.7, turn), () => model.beam([-0.65, 0, 0.58], [0.65, 0, 0.58], 0.07, rope));
  model.pole([2.85, 7, -0.15], [2.85, 7.6, -0.15], 0.03, p.timber);
  // The first two corners lie on the pole and the third flies free to the right.
  model.sheet(
    [
      [2.85, 7.6, -0.15],
      [2.85, 7.25, -0.15],
      [3.7, 7.38, -0.05],
    ],
    p.redCloth,
  );
}
