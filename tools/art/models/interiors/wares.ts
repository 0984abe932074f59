// Cargo, furniture and arms. Cargo is as large as the bodies that one climbs on.

import { at } from '../solid/faces';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { barrel, crate, shield, sword } from '../solid/wares';
import { anyAshlar, flame, oldWood } from './paints';

const tar = p.paint('tarred_planks', 0x5b4636, 'Wood');
/**
 * A case takes one of these for its whole body, while a table top picks again for each board.
 */
const planks = [p.oak, oldWood, tar];

/** A case of planks between battens. */
function chestOf(model: SolidModel, [x, y, z]: number[], [w, h, d]: number[], paint = model.pick(planks)): void {
  model.within(at(x, y, z), () => {
    // The planks stop short of the given size so that posts and battens stand proud. A case 2 wide
    // gets a body of 1.9, with corner posts reaching 1.005 from the middle.
    model.box(at(0, 0, 0), [w - 0.1, h - 0.03, d - 0.1], paint, { bevel: 0, closed: true });
    for (const sx of bothSides)
      for (const sz of bothSides)
        model.box(at((sx * (w - 0.16)) / 2, 0, (sz * (d - 0.16)) / 2), [0.17, h, 0.17], p.timber);
    // The battens are 0.15 tall, so the upper ones end 0.01 below the posts. For h 1.1 they run
    // from 0.94 to 1.09, over planks that end at 1.07.
    for (const level of [0, h - 0.16]) {
      for (const side of bothSides) {
        model.box(at(0, level, (side * (d - 0.1)) / 2), [w, 0.15, 0.09], p.timber);
        model.box(at((side * (w - 0.1)) / 2, level, 0), [0.09, 0.15, d], p.timber);
      }
    }
  });
}

export function cratesStacked(model: SolidModel): void {
  chestOf(model, [0, 0, 0], [2, 1.1, 2]);
  // The y of 1.1 is the height of the case beneath, so the two must change together.
  chestOf(model, [0.3, 1.1, -0.2], [1.1, 1, 1.1]);
}

export function boxStacked(model: SolidModel): void {
  chestOf(model, [0, 0, 0], [3.3, 1.5, 3.3]);
  chestOf(model, [-0.5, 1.5, -0.33], [1.83, 1.33, 1.83]);
}

export const boxSmall = (model: SolidModel): void => crate(model, at(0, 0, 0, 0.1), 0.68);

/** Round, and as wide as its body. */
const cask =
  (radius: number, height: number) =>
  (model: SolidModel): void =>
    model.within(at(0, 0, 0).makeScale(radius / (0.42 * height), 1, radius / (0.42 * height)), () =>
      barrel(model, at(0, 0, 0), height),
    );
/**
 * The divisor in cask takes a barrel's own radius to be 0.42 of its height, here about 0.94.
 * Stretching x and z by about 1.07 brings that to 1 and leaves the height alone. If the barrel's
 * proportions change, the 0.42 must follow.
 */
export const barrelLarge = cask(1, 2.23);
export const keg = cask(0.78, 1.55);

export function barrelSmallStack(model: SolidModel): void {
  for (const [x, z] of [
    [-0.35, -0.2],
    [0.35, -0.25],
    [0, 0.38],
  ])
    barrel(model, at(x, 0, z, model.random()), 0.74);
  // It stands at 0.74, the height of the three below, and near the middle of them: their z values
  // average about -0.02.
  barrel(model, at(0, 0.74, -0.02, 0.4), 0.6);
}

/** A hollow vault, its hinge at the origin and its lock toward +z. */
function chestLid(model: SolidModel, band: p.Paint): void {
  const vault = (from: number, to: number, radius: number, paint: p.Paint) => {
    // Eight points from z -0.01 up and over to z 0.71 at radius 0.36, just past both edges of a
    // chest 0.7 deep.
    const arc = spread(0, Math.PI, 8).map((turn) => [radius * Math.sin(turn), 0.35 - radius * Math.cos(turn)]);
    // Because slice(1) drops the first point but the count still starts at 0, arc[k] is the point
    // before [y, z]. Eight points give seven strips.
    for (const [k, [y, z]] of arc.slice(1).entries()) {
      const [lastY, lastZ] = arc[k];
      model.sheet(
        [
          [from, lastY, lastZ],
          [from, y, z],
          [to, y, z],
          [to, lastY, lastZ],
        ],
        paint,
      );
    }
    return arc;
  };
  const side = vault(-0.55, 0.55, 0.36, p.oak);
  for (const x of [-0.55, 0.55])
    model.sheet(
      side.map(([y, z]) => [x, y, z]),
      p.oak,
    );
  // The bands ride 0.025 above the oak. Starting at -0.5, -0.05 and 0.4 and 0.1 wide, they are
  // centred on -0.45, 0 and 0.45, in line with the straps of the chest's body.
  for (const x of [-0.5, -0.05, 0.4]) vault(x, x + 0.1, 0.385, band);
}

function lockedChest(model: SolidModel, band: p.Paint, open: boolean): void {
  model.box(at(0, 0, 0), [1.1, 0.46, 0.7], p.oak, { bevel: 0.03 });
  for (const x of [-0.45, 0, 0.45]) model.box(at(x, 0, 0), [0.11, 0.49, 0.76], band, { bevel: 0.01 });
  // The hinge is the upper back edge of the body, 0.46 up and half of 0.7 behind the middle. Open,
  // the lid turns 1.8 radians, a little past upright.
  model.within(at(0, 0.46, -0.35, 0, open ? -1.8 : 0), () => chestLid(model, band));
  // The lock spans the seam at 0.46, from 0.34 to 0.58. A shut chest ends here, so it draws no
  // random numbers for coins.
  if (!open) {
    model.box(at(0, 0.34, 0.37), [0.16, 0.24, 0.06], band);
    return;
  }
  // The body is a solid box, so a dark slab across its top stands in for the hollow, and the gold
  // is heaped on that.
  model.box(at(0, 0.44, 0), [0.98, 0.07, 0.6], p.gloom, { bevel: 0 });
  model.lump(at(0, 0.46, 0), [0.47, 0.15, 0.28], p.gold);
  for (let k = 0; k < 12; k++)
    model.disc(
      at(model.stray(0.36), 0.56 + 0.06 * model.random(), model.stray(0.16), 3 * model.random(), -1.3),
      0.09,
      0.03,
      p.gold,
      6,
    );
}
export const chest = (model: SolidModel): void => lockedChest(model, p.iron, false);
export const chestOpen = (model: SolidModel): void => lockedChest(model, p.iron, true);
export const chestGoldShut = (model: SolidModel): void => lockedChest(model, p.gold, false);
export const chestGold = (model: SolidModel): void => lockedChest(model, p.gold, true);

export function trunkLargeA(model: SolidModel): void {
  model.box(at(0, 0, 0), [1.3, 0.78, 0.8], oldWood, { bevel: 0.04 });
  for (const x of [-0.5, 0.5]) model.box(at(x, 0, 0), [0.12, 0.81, 0.86], p.leather, { bevel: 0.01 });
  model.box(at(0, 0.5, 0), [1.36, 0.06, 0.86], p.iron, { closed: true });
  model.box(at(0, 0.4, 0.42), [0.16, 0.22, 0.05], p.gold);
}

export function coinStackMedium(model: SolidModel): void {
  // The first stack goes to the middle and leaves its turn unused, so six stand in the ring with a
  // gap among them.
  for (const [k, turn] of around(7).entries()) {
    const [x, z] = k === 0 ? [0, 0] : [0.15 * Math.sin(turn), 0.15 * Math.cos(turn)];
    const height = 0.08 + 0.2 * model.random();
    // A profile is a list of [radius, height] pairs. Ending it at radius 0 closes the top;
    // starting at 0.075 leaves the foot open, where the stack meets the ground.
    model.turned(
      at(x, 0, z),
      [
        [0.075, 0],
        [0.075, height],
        [0, height],
      ],
      p.gold,
      { sides: 7 },
    );
  }
  for (let k = 0; k < 8; k++) model.disc(at(model.stray(0.3), 0.015, model.stray(0.3), 0, -1.5), 0.07, 0.02, p.gold, 6);
}

/** Its back at z 0. */
export function swordShield(model: SolidModel): void {
  // The hilts stand apart and the blades lean inward, crossing near y 0.54 behind the shield.
  for (const side of bothSides) {
    model.within(at(0.36 * side, 0.04, 0.08, 0, 0, 0.62 * side), () => sword(model, at(0, 0, 0), 1.2));
  }
  shield(model, at(0, 0.46, 0.12), 0.36);
}

export function swordShieldBroken(model: SolidModel): void {
  model.within(at(0.36, 0.04, 0.08, 0, 0, 0.62), () => sword(model, at(0, 0, 0), 1.2));
  model.within(at(-0.34, 0.04, 0.08, 0, 0, -0.62), () => {
    model.box(at(0, 0, 0), [0.06, 0.22, 0.05], p.leather);
    model.box(at(0, 0.2, 0), [0.3, 0.05, 0.06], p.gold, { closed: true });
    model.box(at(0, 0.24, 0), [0.1, 0.3, 0.03], p.steel, { taper: 0.6, jitter: 0.1 });
  });
  model.within(at(0, 0.44, 0.12, 0, 0, 0.3), () => shield(model, at(0, 0, 0), 0.34, oldWood));
}

function boards(model: SolidModel, width: number, depth: number, y: number): void {
  // Four boards lie a quarter of the depth apart but are a little narrower. At depth 1.1 the pitch
  // is 0.275 and the board 0.256, which leaves a gap of about 0.02.
  for (const z of spread(-depth / 2 + depth / 8, depth / 2 - depth / 8, 4))
    model.box(at(model.stray(0.02), y, z), [width, 0.09, depth / 4.3], model.pick(planks), { closed: true });
}

/** One end has given way. */
export function tableLongBroken(model: SolidModel): void {
  model.within(at(0.1, -0.02, 0, 0, 0, -0.2), () => {
    boards(model, 2.7, 1.1, 0.72);
    for (const z of bothSides) model.box(at(-1.1, 0, 0.42 * z), [0.14, 0.74, 0.14], p.timber);
  });
  // These loose legs are drawn outside the tilted frame, so their points are measured from the
  // floor.
  model.beam([0.9, 0.05, 0.5], [1.45, 0.08, 0.1], 0.13);
  model.beam([1, 0.05, -0.4], [1.4, 0.05, -0.5], 0.13);
}

/** Laid for one who keeps the books: cards, a jug, a candle. */
export function tableMediumDecoratedA(model: SolidModel): void {
  boards(model, 2, 1.2, 0.78);
  for (const x of bothSides)
    for (const z of bothSides) model.box(at(0.86 * x, 0, 0.46 * z), [0.13, 0.8, 0.13], p.timber);
  // What lies on the table starts at 0.87, the boards' 0.78 plus their thickness of 0.09.
  model.box(at(0.3, 0.87, 0.1, 0.3), [0.5, 0.05, 0.36], p.leather);
  model.box(at(0.3, 0.91, 0.1, 0.3), [0.46, 0.02, 0.32], p.linen);
  // After the rim at 0.3 the profile turns inward and down to 0.24 on the axis, which gives the
  // jug a hollow mouth.
  model.turned(
    at(-0.55, 0.87, -0.25),
    [
      [0.1, 0],
      [0.13, 0.12],
      [0.07, 0.25],
      [0.09, 0.3],
      [0, 0.24],
    ],
    p.copper,
    { sides: 7 },
  );
  model.turned(
    at(-0.2, 0.87, 0.3),
    [
      [0.05, 0],
      [0.045, 0.2],
      [0, 0.2],
    ],
    p.linen,
    { sides: 6 },
  );
  // The candle's foot at 0.87 plus its height of 0.2 puts the flame at 1.07.
  model.turned(
    at(-0.2, 1.07, 0.3),
    [
      [0, 0],
      [0.035, 0.05],
      [0, 0.15],
    ],
    flame,
    { sides: 4 },
  );
}

export function stool(model: SolidModel): void {
  model.turned(
    at(0, 0.42, 0),
    [
      [0, 0],
      [0.26, 0],
      [0.26, 0.07],
      [0, 0.08],
    ],
    p.oak,
    { sides: 9 },
  );
  // The legs start 0.02 inside the seat, so no gap shows, and splay from 0.16 to 0.24, still under
  // its edge at 0.26.
  for (const turn of around(3))
    model.beam(
      [0.16 * Math.sin(turn), 0.44, 0.16 * Math.cos(turn)],
      [0.24 * Math.sin(turn), 0, 0.24 * Math.cos(turn)],
      0.07,
    );
}

/** Hangs from its place; drawn a yard up and then lowered. */
export function keyringHanging(model: SolidModel): void {
  model.box(at(0, 0.93, 0.03), [0.08, 0.07, 0.08], p.iron, { closed: true });
  model.hoop(at(0, 0.76, 0.06), 0.17, 0.025, 0.03, p.iron, 12);
  for (const turn of [-0.5, 0, 0.45])
    model.within(at(0.15 * Math.sin(turn), 0.76 - 0.15 * Math.cos(turn), 0.07, 0, 0, -0.4 * turn), () => {
      model.box(at(0, -0.3, 0), [0.035, 0.3, 0.03], p.gold);
      model.box(at(0.05, -0.3, 0), [0.1, 0.07, 0.03], p.gold);
    });
}

/**
 * Going up, the parts overlap slightly or meet exactly: foot to 0.16, post 0.14 to 1.86, tray to
 * 1.9, flame to 2.22, bars to 2.24, cap from 2.23. Raising one means moving what stands on it.
 */
export function postLantern(model: SolidModel): void {
  model.box(at(0, 0, 0), [0.6, 0.16, 0.6], anyAshlar(model), { bevel: 0.04 });
  model.box(at(0, 0.14, 0), [0.14, 1.72, 0.14], p.timber);
  model.box(at(0, 1.84, 0), [0.36, 0.06, 0.36], p.iron, { closed: true });
  model.box(at(0, 1.9, 0), [0.24, 0.32, 0.24], flame, { vary: 0 });
  for (const x of bothSides)
    for (const z of bothSides) model.box(at(0.15 * x, 1.88, 0.15 * z), [0.04, 0.36, 0.04], p.iron);
  model.box(at(0, 2.23, 0), [0.46, 0.16, 0.46], p.iron, { taper: 0.2, closed: true });
}

/** The back at z 0, the bowl at (0, 0.69, 0.45). The fire in it is the game's. */
export function torchMounted(model: SolidModel): void {
  model.box(at(0, 0.1, 0.03), [0.2, 0.5, 0.06], p.iron, { closed: true });
  model.beam([0, 0.2, 0.05], [0, 0.5, 0.44], 0.07, p.iron);
  model.beam([0, 0.5, 0.05], [0, 0.5, 0.44], 0.05, p.iron);
  // The rim comes at 0.72 and the profile then falls to 0.62 on the axis, so the bowl is open and
  // the fire's place at 0.69 lies within it.
  model.turned(
    at(0, 0.48, 0.45),
    [
      [0.05, 0],
      [0.16, 0.12],
      [0.2, 0.24],
      [0.16, 0.22],
      [0, 0.14],
    ],
    p.iron,
    { sides: 8 },
  );
}

/** Straw, a blanket and a pillow. */
export function prisonBed(model: SolidModel): void {
  model.box(at(0, 0, 0), [1.1, 0.18, 2.1], p.straw, { jitter: 0.08, bevel: 0.06 });
  model.box(at(0, 0.16, -0.25), [1.05, 0.06, 1.4], p.sacking, { jitter: 0.03 });
  model.lump(at(0, 0.22, 0.8), [0.36, 0.1, 0.2], p.linen);
}
