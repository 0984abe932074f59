// Venomweald: roots have taken the stone apart, and something has laid its eggs between them.

import { anyAshlar, flame } from '../interiors/paints';
import { bough, streamer } from '../solid/boughs';
import { at, type Triple } from '../solid/faces';
import { moss, tussock } from '../solid/growth';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { patch, strewn } from './growths';

const root = p.paint('rift_root', 0x5a4a34, 'Bark');
const greenRoot = p.paint('rift_root_green', 0x55613a, 'Bark');
const cap = p.paint('rift_cap', 0x9a4f7c, 'Leaves');
const stalk = p.paint('rift_stalk', 0xd8d4ac, 'Leaves');
const silk = p.paint('rift_silk', 0xd4dcd2, 'Cloth');
const sac = p.paint('rift_sac', 0xb9c48a, 'Leaves');
/**
 * Most users alternate by index; the pool rim picks at random.
 */
const roots = [root, greenRoot];

/** Its gills shine. */
function mushroom(model: SolidModel, height: number, radius: number): void {
  // The stalk goes up to height, while gills and cap begin at 0.94 of it, so the stalk ends inside
  // the cap even when it leans. The cap adds 0.66 of the radius on top: height 1.35 with radius
  // 0.8 makes a mushroom of about 1.8. Leave room for that when placing one.
  model.turned(
    at(0, 0, 0, 0, model.stray(0.14)),
    [
      [radius * 0.3, 0],
      [radius * 0.18, height * 0.6],
      [radius * 0.24, height],
    ],
    stalk,
    { sides: 6 },
  );
  // A nearly flat ring that ends at 0.94 of the radius, just where the cap's profile starts, so
  // that no gap shows between them.
  model.turned(
    at(0, height * 0.94, 0),
    [
      [radius * 0.2, 0.02],
      [radius * 0.94, 0],
    ],
    flame,
    { sides: 9, vary: 0 },
  );
  model.turned(
    at(0, height * 0.94, 0),
    [
      [radius * 0.94, 0],
      [radius, radius * 0.12],
      [radius * 0.66, radius * 0.5],
      [0, radius * 0.66],
    ],
    cap,
    { sides: 9, vary: 0.12 },
  );
}

/** Winds upward round the axis, from a broad foot. */
function winding(model: SolidModel, turn: number, height: number, reach: number, radius: number, paint: p.Paint): void {
  // The fifth power makes the foot spread and then die away quickly: out is 2.1 times reach on the
  // ground, but only 1.03 times halfway up. The spine turns by 2.6 radians in all, somewhat less
  // than half a circle.
  const spine = spread(0, 1, 8).map((share): Triple => {
    const angle = turn + 2.6 * share;
    const out = reach * (1 + 1.1 * (1 - share) ** 5);
    return [out * Math.sin(angle), height * share, out * Math.cos(angle)];
  });
  bough(model, spine, radius, paint, { tip: 0.45, sides: 6 });
}

export function pillar(model: SolidModel): void {
  // The stones are 1.22 tall but mostly 1.3 apart, which leaves cracks of 0.08 between them. Only
  // the last step is 1.2, and there they overlap slightly. The shift by k % 3 puts them out of
  // line.
  for (const [k, y] of [0, 1.3, 2.6, 3.9, 5.2, 6.4].entries())
    model.turned(
      at(0.05 * (k % 3), y, 0, 0.6 * k),
      [
        [0.62, 0],
        [0.64, 1.1],
        [0.56, 1.22],
      ],
      anyAshlar(model),
      { sides: 8, rough: 0.05 },
    );
  // A reach of 0.66 lays the roots against stones of radius 0.64, and their wide feet stand clear
  // of the lowest one.
  for (const [k, turn] of around(4).entries()) winding(model, turn, 7.4, 0.66, 0.3, roots[k % 2]);
  // The third number is the cap's radius. With a stalk of only 0.2, the caps sit close to the
  // pillar like shelves.
  for (const [turn, y, size] of [
    [0.4, 1.5, 0.6],
    [2.3, 2.4, 0.46],
    [3.6, 3.3, 0.55],
    [5.2, 1.9, 0.4],
  ])
    model.within(at(0.78 * Math.sin(turn), y, 0.78 * Math.cos(turn), turn), () => mushroom(model, 0.2, size));
  for (const turn of around(5, 0.4))
    streamer(model, [0.9 * Math.sin(turn), 5.6 + model.stray(0.8), 0.9 * Math.cos(turn)], 1.7, 0.3, moss);
}

/** A clutch under a shroud of silk. */
export function tomb(model: SolidModel): void {
  patch(model, 1.1, 0.2, root, 9);
  // Place and size of the eggs. The lumps below take their height and offset from size as well, so
  // a new row keeps the same shape, the same depth in the ground and its glow on the same side.
  for (const [x, z, size] of [
    [0, 0, 0.95],
    [-0.35, 1.15, 0.7],
    [0.4, -1.2, 0.78],
    [0.55, 0.75, 0.5],
    [-0.6, -0.5, 0.52],
    [0.1, 1.75, 0.4],
  ]) {
    model.lump(at(x, size * 0.75, z), [size * 0.72, size, size * 0.72], sac, { rough: 0.05, vary: 0.1 });
    model.lump(at(x + 0.3 * size, size * 0.85, z + 0.4 * size), [size * 0.34, size * 0.5, size * 0.34], flame, {
      rough: 0.04,
    });
  }
  // Nine strips run from an oval on the ground, 1.05 by 2, to one peak at height 2. Each is 0.24
  // radians wide at the foot where the next begins after about 0.7, so two thirds stay open and
  // the eggs show through.
  for (const turn of around(9)) {
    const [sin, cos] = [Math.sin(turn), Math.cos(turn)];
    model.sheet(
      [
        [1.05 * sin, 0, 2 * cos],
        [1.05 * Math.sin(turn + 0.24), 0, 2 * Math.cos(turn + 0.24)],
        [0.1, 2, 0.1],
      ],
      silk,
    );
  }
}

export function clutterA(model: SolidModel): void {
  mushroom(model, 1.35, 0.8);
  // Grows with k, from 0.35 high and 0.26 wide to 0.77 and 0.41.
  strewn(model, 4, [0.45, 0.75], (k) => mushroom(model, 0.35 + 0.14 * k, 0.26 + 0.05 * k));
}

/** Brambles, as thick as an arm. */
export function clutterB(model: SolidModel): void {
  for (const [k, turn] of around(5).entries()) {
    const [tall, wide] = [0.8 + 0.6 * model.random(), 0.8];
    // Half a circle from 0 to π, flattened by tall, so that both ends are on the ground. The
    // doubled angle in z gives it a slight S when seen from above.
    const spine = spread(0, Math.PI, 6).map(
      (angle): Triple => [wide * Math.cos(angle), tall * Math.sin(angle), 0.16 * Math.sin(2 * angle)],
    );
    // An arch reaches out on both sides of the axis, so half of each turn is enough to spread five
    // of them all round.
    model.within(at(0, 0, 0, turn / 2), () => {
      bough(model, spine, 0.09, roots[k % 2], { tip: 0.7, sides: 5 });
      // Leaves out the first and last of the six points, which lie on the ground. The roll of -x
      // makes the thorns lean outward, away from the top of the arch.
      for (const [x, y] of spine.slice(1, 5))
        model.turned(
          at(x, y, 0, 0, model.stray(0.6), -x),
          [
            [0.06, 0],
            [0, 0.34],
          ],
          p.bone,
          { sides: 4 },
        );
    });
  }
}

/** Roots that came through the wall. */
export function wallA(model: SolidModel): void {
  for (const [k, x] of spread(-1.6, 1.6, 5).entries()) {
    const lean = model.stray(0.7);
    // Runs from the top down, so that the thin end is at the ground. The shares of lean change
    // sign on the way, which makes the root wander, and the last point steps out to 0.75 from the
    // wall.
    const spine: Triple[] = [
      [x + lean, 5.4 + model.stray(0.8), 0],
      [x + 0.6 * lean, 3.8, 0.28],
      [x - 0.4 * lean, 2.1, 0.16],
      [x + 0.3 * lean, 0.7, 0.34],
      [x + 0.8 * lean, 0, 0.75],
    ];
    bough(model, spine, 0.26 - 0.02 * k, roots[k % 2], { tip: 0.5, sides: 6 });
  }
  for (const x of spread(-1.4, 1.4, 6))
    streamer(model, [x, 5 + model.stray(0.8), 0.3], 1.4 + model.random(), 0.36, moss);
  model.within(at(0.5, 1.5, 0.32), () => mushroom(model, 0.16, 0.42));
  model.within(at(-0.7, 2.3, 0.3), () => mushroom(model, 0.14, 0.34));
}

/** A web as high as a house. */
export function wallB(model: SolidModel): void {
  // The hub is at 0.34 and the rim at 0.1, so the web bulges away from the wall.
  const hub: Triple = [0.1, 2.9, 0.34];
  const rim = around(9).map((turn): Triple => [1.9 * Math.sin(turn), 2.9 + 2.6 * Math.cos(turn), 0.1]);
  // Draws a flat band between two points. The normal is taken in x and y alone, so depth doesn't
  // count in its width, and width is half of what one sees: 0.035 gives a band of 0.07.
  const thread = (a: Triple, b: Triple, width: number) => {
    const [dx, dy] = [b[0] - a[0], b[1] - a[1]];
    // Two points with the same x and y would divide by zero; with 1 instead, the band shrinks to
    // nothing and no NaN gets into the model.
    const long = Math.hypot(dx, dy) || 1;
    const [nx, ny] = [(-dy / long) * width, (dx / long) * width];
    model.face(
      [
        [a[0] - nx, a[1] - ny, a[2]],
        [b[0] - nx, b[1] - ny, b[2]],
        [b[0] + nx, b[1] + ny, b[2]],
        [a[0] + nx, a[1] + ny, a[2]],
      ],
      silk,
    );
    // The same four corners in reverse order, for the other side.
    model.face(
      [
        [a[0] + nx, a[1] + ny, a[2]],
        [b[0] + nx, b[1] + ny, b[2]],
        [b[0] - nx, b[1] - ny, b[2]],
        [a[0] - nx, a[1] - ny, a[2]],
      ],
      silk,
    );
  };
  // One spoke per rim point, and four cross threads to the next point. The remainder leads the
  // last spoke back to the first.
  for (const [k, end] of rim.entries()) {
    thread(hub, end, 0.035);
    for (const share of [0.3, 0.52, 0.74, 0.94]) {
      // Goes the given share of the way from the hub to both tips. For a tip at [0, 5.5, 0.1] and
      // share 0.3 this is about [0.07, 3.68, 0.27].
      const [a, b] = [end, rim[(k + 1) % rim.length]].map((tip) =>
        hub.map((part, axis) => part + (tip[axis] - part) * share),
      ) as Triple[];
      thread(a, b, 0.022);
    }
  }
  model.lump(at(-0.7, 3.5, 0.36), [0.26, 0.42, 0.22], silk, { rough: 0.08 });
  model.lump(at(0.65, 2, 0.34), [0.2, 0.36, 0.18], silk, { rough: 0.08 });
  for (const side of bothSides)
    model.within(at(side * 1.2, 0, 0.4), () => tussock(model, at(0, 0, 0), 0.8, greenLeaf, 6));
}
/**
 * Declared below wallB, which uses it. That works because wallB reads it when called, after the
 * module has loaded; code that runs during loading must stay below this line.
 */
const greenLeaf = p.paint('rift_leaf', 0x6f9a3a, 'Leaves');

/** What she has put by. */
export function floor(model: SolidModel): void {
  model.lump(at(0, 0.1, 0), [0.26, 0.24, 0.62], silk, { rough: 0.1 });
  model.lump(at(0, 0.16, 0.62), [0.17, 0.18, 0.22], silk, { rough: 0.08 });
  // One mushroom, for the first index, and grass for the other two.
  strewn(model, 3, [0.6, 1.2], (k) =>
    k === 0 ? mushroom(model, 0.22, 0.16) : tussock(model, at(0, 0, 0), 0.42, greenLeaf, 5),
  );
}

export const ring = (model: SolidModel): void => mushroom(model, 0.8, 0.42);

/** Around a pool: roots that drink from it. */
export function rim(model: SolidModel): void {
  // The second point takes -z, so the two roots cross before they end at the same place.
  for (const z of [-0.12, 0.14])
    bough(
      model,
      [
        [-0.75, 0.02, z],
        [-0.2, 0.2, -z],
        [0.3, 0.1, z],
        [0.8, 0.02, 0],
      ],
      0.13,
      model.pick(roots),
      { tip: 0.5 },
    );
  model.within(at(0.2, 0, -0.3), () => mushroom(model, 0.3, 0.17));
}

const chitin = p.paint('rift_chitin', 0x3a2c34, 'Metal');
const chitinBand = p.paint('rift_chitin_band', 0xa88c58, 'Plaster');

/** One of hers: over the wall, and down to its foot. */
export function leg(model: SolidModel): void {
  // Comes from behind the wall at z -5.4, over it at height 10, and down to the ground in front.
  const way: Triple[] = [
    [-0.6, 4.6, -5.4],
    [-0.2, 9, -3.4],
    [0, 10, -1.2],
    [0.1, 5.2, 0.35],
    [0, 2.1, 0.3],
    [0.05, 0, 0.6],
  ];
  // Thickness at the points of way, in the same order, so both lists need the same length.
  const sizes = [0.66, 0.74, 0.6, 0.46, 0.3, 0.04];
  for (let k = 1; k < way.length; k++) {
    // The taper is the ratio of two sizes, so a section ends as thick as the next begins. The
    // first widens, 0.74 / 0.66 or about 1.12, and the last shrinks to about 0.13.
    model.pole(way[k - 1], way[k], sizes[k - 1], chitin, { taper: sizes[k] / sizes[k - 1], sides: 7 });
    // Joints cover the bends; the last point is the tip on the ground and gets none.
    if (k < 5) model.lump(at(...way[k]), Array(3).fill(1.2 * sizes[k]) as Triple, chitinBand, { rough: 0.04 });
    // Bristles, as long as a hand.
    for (const share of spread(0.12, 0.9, 5)) {
      const [x, y, z] = way[k - 1].map((part, axis) => part + (way[k][axis] - part) * share);
      const turn = 6 * model.random();
      // Measured from the middle of the leg, so 0.4 is added to the thickness to make the bristle
      // stick out.
      const reach = sizes[k - 1] + 0.4;
      model.pole([x, y, z], [x + reach * Math.sin(turn), y + 0.5, z + reach * Math.cos(turn)], 0.06, chitin, {
        taper: 0.1,
        sides: 3,
      });
    }
  }
}

/** She sits behind the last wall, and looks over it. */
export function mother(model: SolidModel): void {
  model.lump(at(0, 9.5, -7), [6.2, 5, 5.4], chitin, { rough: 0.05 });
  for (const [x, y, size] of [
    [0, 12.6, 1.5],
    [-2.4, 11.6, 0.9],
    [2.4, 11.6, 0.9],
  ])
    model.lump(at(x, y, -3.2), [size, size, 0.7], chitinBand, { rough: 0.08 });
  // Lower and much further forward than the body. Eyes, jaws and fangs are placed by hand against
  // this lump, so they have to move with it.
  model.lump(at(0, 7, -0.4), [3, 2.1, 2.5], chitin, { rough: 0.05 });
  // Two that see, and six that feel the light.
  for (const side of bothSides) {
    // One side's four eyes, mirrored by side, with the largest first.
    for (const [x, y, z, size] of [
      [0.72, 7.3, 1.85, 0.56],
      [1.75, 7.7, 1.25, 0.36],
      [0.62, 8.5, 1.15, 0.32],
      [1.5, 8.65, 0.5, 0.26],
    ])
      model.lump(at(side * x, y, z), [size, size, size], flame, { rough: 0, vary: 0 });
    model.lump(at(side * 0.85, 5.7, 1.9), [0.75, 1, 0.7], chitinBand, { rough: 0.05 });
    // The fang bends down and inward, from 0.9 beside the middle to 0.2, so the two tips nearly
    // meet.
    bough(
      model,
      [
        [side * 0.9, 5.2, 2.2],
        [side * 1.15, 4, 2.5],
        [side * 0.7, 2.9, 2.3],
        [side * 0.2, 2.2, 1.8],
      ],
      0.42,
      p.gloom,
      { tip: 0.1, sides: 6 },
    );
    // Two legs on each side. The outer one bends 1 lower because of k, and both come down to
    // height 0 in front of the wall.
    for (const [k, out] of [4.4, 7.6].entries())
      bough(
        model,
        [
          [side * 2, 7, -1.6],
          [side * (out - 1.6), 11.2 - k, -1.4],
          [side * out, 9.6 - k, -0.2],
          [side * (out + 0.5), 4.4, 0.7],
          [side * (out + 0.1), 0, 1],
        ],
        0.62,
        chitin,
        { tip: 0.15, sides: 7 },
      );
  }
}
