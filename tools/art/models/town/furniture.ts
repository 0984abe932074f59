// What stands between the houses.

import { fourCorners } from '../solid/block';
import { at, type Triple } from '../solid/faces';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { banner, crate, lantern, pot, sack } from '../solid/wares';
import { gableRoof } from './roofs';

/** Stones end to end along x, flush at both ends. */
function course(model: SolidModel, y: number, height: number, depth: number, paintOf: () => p.Paint): void {
  // Every stone starts where the last one ended. The loop can stop cleanly because the final end
  // is set to exactly 3, with no rounding remainder left to start another stone.
  for (let left = -3, right = left; left < 3; left = right) {
    right = left + 0.62 + 0.7 * model.random();
    // Without this the row could end in a sliver. An end at 2.7 becomes 3, while an end at 2.58
    // leaves 0.42 for one more stone, so the last is at least 0.4 wide.
    if (right > 2.6) right = 3;
    const place = at((left + right) / 2, y, model.stray(0.015), 0, 0, model.stray(0.012));
    model.box(place, [right - left, height, depth + model.stray(0.03)], paintOf(), {
      bevel: 0.06,
      jitter: 0.02,
      vary: 0.16,
    });
  }
}

/** Dry-stone wall: the courses get lower and thinner upward. */
export function wallWing(model: SolidModel): void {
  let y = 0;
  for (const [k, height] of [0.58, 0.5, 0.46, 0.4, 0.36].entries()) {
    // The paint goes in as a function because course calls it once per stone; a plain value would
    // paint the whole row alike. Depth falls from 0.6 in the lowest course to 0.48 in the fifth.
    course(model, y, height, 0.6 - 0.03 * k, () => model.anyStone(0.34 - 0.05 * k));
    // Each course sinks 0.01 into the one below, which keeps the bed joint shut. The heights add
    // up to 2.3, so y ends at 2.25.
    y += height - 0.01;
  }
  // The core has to wait for the loop, since y is only now the full height. At 0.3 deep it stays
  // well inside the thinnest course and backs the joints with dark stone.
  model.box(at(0, 0, 0), [6, y, 0.3], p.darkStone, { bevel: 0, jitter: 0 });
  course(model, y, 0.26, 0.62, () => p.warmStone);
  // This end block spans x from -2.98 to -2.32 and bites 0.04 into the coping, which runs from
  // 2.25 to 2.51.
  model.box(at(-2.65, y + 0.22, 0), [0.66, 0.26, 0.56], p.warmStone);
}

/** A pillar with a lantern and a banner: it shows the gate from far along the road. */
export function gatePost(model: SolidModel): void {
  for (let block = 0; block < 7; block++) {
    const width = 1.22 - 0.045 * block;
    // Blocks are 0.6 high but stand 0.54 apart, so each is buried 0.06 in the next. That overlap
    // hides the gaps which the random turn and the jitter would open.
    model.box(at(model.stray(0.02), block * 0.54, 0, model.stray(0.04)), [width, 0.6, width], model.anyStone(), {
      bevel: 0.08,
      jitter: 0.03,
      vary: 0.14,
      closed: true, // else the sky shows through the joint, over the cut edge below
    });
  }
  // The top block ends at 6 * 0.54 + 0.6 = 3.84, so the cap bites 0.06 into it and ends at 4.08,
  // where the lantern stands. A change in the number of blocks must be carried into these heights
  // by hand.
  model.box(at(0, 3.78, 0), [1.35, 0.3, 1.35], p.warmStone, { bevel: 0.08, closed: true });
  lantern(model, at(0, 4.08, 0), 1.55);
  // At 0.64 the cloth clears the lowest block, which reaches about 0.61, and still hangs under the
  // cap's edge at 0.675.
  banner(model, at(0, 3.55, 0.64), 0.8, 1.9);
}

/**
 * Stone rings, water, posts, roof and crystals are fitted to each other by fixed numbers alone, so
 * raising one part means raising those above it.
 */
export function well(model: SolidModel): void {
  for (let ring = 0; ring < 3; ring++) {
    for (const angle of around(11, ring / 2)) {
      const paint = ring === 2 ? p.warmStone : model.anyStone();
      // The turn comes before the push of 1.27, which makes each stone face away from the axis.
      // Eleven stones need about 0.75 each at that radius; at 0.8 wide they overlap and leave no
      // gap.
      model.box(at(0, ring * 0.28, 0, angle).multiply(at(0, 0, 1.27)), [0.8, 0.29, ring === 2 ? 0.46 : 0.38], paint, {
        bevel: 0.06,
        vary: 0.14,
      });
    }
  }
  // A radius of 1.2 reaches past the inner faces of the stones, at about 1.08, so the edge of the
  // water is hidden in the ring. It lies 0.3 below the rim at 0.85.
  model.turned(
    at(0, 0.55, 0),
    [
      [1.2, 0],
      [0, 0],
    ],
    p.water,
    { sides: 11, vary: 0 },
  );
  for (const [x, z] of fourCorners) {
    // The posts start 0.05 inside the top ring. A corner at 0.92 by 0.92 is 1.3 from the axis,
    // close to the middle of the stones.
    model.beam([x * 0.92, 0.8, z * 0.92], [x * 0.9, 2.32, z * 0.9], 0.16, p.oak);
    model.beam([x * 0.9, 1.75, z * 0.9], [x * 0.4, 2.26, z * 0.9], 0.1);
  }
  for (const z of [-0.9, 0.9]) model.beam([-1.3, 2.28, z], [1.3, 2.28, z], 0.14);
  // Small shingles give this small roof enough rows: the slope is about 1.72 long, and 1.72 /
  // (0.62 * 0.62) rounds to 4, where full-size shingles would give 3.
  gableRoof(model, { length: 3.1, run: 1.55, eaves: 2.25, ridge: 3, paint: p.blueRoof, sag: 0.02, shingle: 0.62 });
  // Cut like a gem, with two small companions, lest it be taken for a flame.
  model.turned(
    at(0, 1.05, 0),
    [
      [0, 0],
      [0.26, 0.28],
      [0.26, 0.68],
      [0, 1],
    ],
    p.crystal,
    { sides: 6, vary: 0.3 },
  );
  // The two companions start at 1.47 and 1.23, so they don't read as a matched pair.
  for (const side of bothSides)
    model.turned(
      at(side * 0.52, 1.35 + side * 0.12, 0),
      [
        [0, 0],
        [0.09, 0.14],
        [0, 0.32],
      ],
      p.crystal,
      { sides: 4, vary: 0.3 },
    );
}

export function marketStall(model: SolidModel): void {
  // The front posts are shorter because the canopy falls toward the customer. Both heights end
  // about 0.03 under the cloth, so a new slope in canopy needs new posts.
  for (const [x, z] of fourCorners) model.beam([x * 1.25, 0, z * 0.95], [x * 1.25, z > 0 ? 2.2 : 2.62, z * 0.92], 0.13);
  for (const x of spread(-1, 1, 6)) model.box(at(x, 0, 0.95), [0.385, 0.9, 0.08], p.oak, { vary: 0.2 });
  for (const side of bothSides)
    for (const y of [0.15, 0.55]) model.box(at(side * 1.25, y, 0), [0.07, 0.28, 1.85], p.oak, { vary: 0.2 });
  model.box(at(0, 0.88, 0.68), [2.65, 0.1, 0.8], p.paleWood);
  // Gives the point where a seam crosses the front edge (k = 0), the crease (1) or the back edge
  // (2). Neighbouring strips ask for the same points, so they meet without a gap.
  const canopy = (x: number, k: number): Triple => [x, [2.2, 2.36, 2.7][k], [1.1, 0.1, -1.1][k]];
  const seams = spread(-1.4, 1.4, 9);
  for (let i = 1; i < seams.length; i++) {
    const [left, right] = [seams[i - 1], seams[i]];
    for (const k of [0, 1])
      model.sheet([canopy(left, k), canopy(right, k), canopy(right, k + 1), canopy(left, k + 1)], p.awning);
    // The hanging flap of each strip shares the canopy's front edge at 2.2 and dips to 1.92 in the
    // middle, which makes the scalloped border.
    model.sheet(
      [
        [left, 2.2, 1.1],
        [left + 0.04, 2, 1.1],
        [(left + right) / 2, 1.92, 1.1],
        [right - 0.04, 2, 1.1],
        [right, 2.2, 1.1],
      ],
      p.awning,
    );
  }
  for (const x of [-1.05, -0.8, -0.55])
    model.lump(at(x, 1.06, 0.72, model.stray(0.3)), [0.12, 0.1, 0.27], p.straw, { rough: 0.04 });
  for (const [x, fruit] of [
    [-0.02, p.redCloth],
    [0.55, p.paleLeaf],
  ] as const) {
    model.box(at(x, 0.98, 0.75), [0.5, 0.1, 0.48], p.oak);
    // The fifth fruit has u = 0, so it lands in the middle and is raised from 1.12 to 1.24, on top
    // of the other four.
    for (const [u, v] of [...fourCorners, [0, 0]])
      model.lump(at(x + u * 0.11, u ? 1.12 : 1.24, 0.75 + v * 0.11), [0.1, 0.1, 0.1], fruit, { rough: 0.03 });
  }
  pot(model, at(1.05, 0.98, 0.7), 0.42, p.teal);
  crate(model, at(-0.7, 0, -0.6, 0.15), 0.75);
  for (const x of [0.25, 0.8]) sack(model, at(x, 0, -0.65), 0.8);
}

export function fence(model: SolidModel): void {
  for (const y of [0.25, 0.62]) model.beam([-2, y, -0.02], [2, y + model.stray(0.02), -0.02], 0.1, p.oak, 0.08);
  for (const x of spread(-1.75, 1.75, 8)) {
    const height = 0.74 + model.stray(0.04);
    // A picket and its point are built in one leaning frame; leaning them one by one would part
    // them at the joint.
    model.within(at(x, 0, 0.07, 0, 0, model.stray(0.05)), () => {
      model.box(at(0, 0, 0), [0.2, height, 0.07], p.paleWood, { vary: 0.2 });
      model.box(at(0, height, 0), [0.2, 0.12, 0.07], p.paleWood, { taper: 0.2 });
    });
  }
  for (const x of [-1.9, 0, 1.9]) model.box(at(x, 0, -0.08), [0.16, 0.86, 0.16], p.timber);
}

export function bench(model: SolidModel): void {
  for (const side of bothSides) {
    model.box(at(side * 0.68, 0, 0.02), [0.16, 0.38, 0.5], p.timber, { taper: 0.85 });
    model.beam([side * 0.68, 0.3, -0.19], [side * 0.68, 0.88, -0.26], 0.1);
  }
  for (const z of [-0.08, 0.17]) model.box(at(0, 0.37, z), [1.8, 0.08, 0.24], p.oak, { vary: 0.15, closed: true });
  // The tilt of 0.12 matches the back posts, which recede 0.07 over a rise of 0.58. Change one and
  // the board no longer lies along them.
  model.box(at(0, 0.66, -0.18, 0, -0.12), [1.76, 0.24, 0.07], p.oak, { closed: true });
}

export function mailbox(model: SolidModel): void {
  model.box(at(0, 0, 0), [0.75, 0.32, 0.65], p.stone, { bevel: 0.07 });
  model.beam([0, 0.3, 0], [0, 1.25, 0], 0.26);
  for (const side of bothSides) model.beam([0, 0.8, 0], [side * 0.4, 1.22, 0], 0.1);
  model.box(at(0, 1.2, 0), [0.95, 0.85, 0.76], p.oak, { closed: true });
  // These triangles close the gables between the box and the roof. They start 0.02 below the top
  // of the box and stay under the ridge at 2.52.
  for (const side of bothSides)
    model.sheet(
      [
        [-0.47, 2.03, side * 0.36],
        [0.47, 2.03, side * 0.36],
        [0, 2.45, side * 0.36],
      ],
      p.oak,
    );
  model.within(at(0, 0, 0, Math.PI / 2), () =>
    gableRoof(model, { length: 1, run: 0.63, eaves: 1.95, ridge: 2.52, paint: p.blueRoof, sag: 0, shingle: 0.42 }),
  );
  model.box(at(0, 1.7, 0.39), [0.68, 0.26, 0.05], p.gold);
  // The slot stands slightly proud of the gold plate, 0.435 against 0.415, so the two faces don't
  // fight for the same depth.
  model.box(at(0, 1.79, 0.42), [0.5, 0.08, 0.03], p.gloom);
  model.box(at(0.08, 1.8, 0.4, 0, 1.15, 0.15), [0.28, 0.14, 0.02], p.linen, { closed: true }); // a letter that didn't quite go in
  model.hoop(at(0, 1.42, 0.39), 0.13, 0.04, 0.04, p.gold, 8);
  model.socket('Socket_MailGlow', [0, 1.62, 0.478]);
}

export function noticeboard(model: SolidModel): void {
  for (const side of bothSides) {
    model.box(at(side * 0.96, 0, 0), [0.42, 0.32, 0.42], p.greyStone);
    model.beam([side * 0.96, 0.3, 0], [side * 0.96, 2.35, 0], 0.18);
  }
  for (const y of spread(0.92, 1.82, 4)) model.box(at(0, y, 0), [1.85, 0.29, 0.1], p.oak, { vary: 0.15, closed: true });
  gableRoof(model, { length: 2.34, run: 0.28, eaves: 2.2, ridge: 2.53, paint: p.blueRoof, sag: 0.015, shingle: 0.42 });
  for (const [k, [x, y]] of [
    [-0.58, 1.72],
    [-0.17, 1.42],
    [0.22, 1.76],
    [0.6, 1.4],
  ].entries()) {
    model.within(at(x, y, 0.065, 0, 0, model.stray(0.12)), () => {
      model.face(
        [
          [-0.16, -0.14, 0],
          [0.16, -0.14, 0],
          [0.16, 0.24, 0],
          [-0.16, 0.24, 0],
        ],
        k === 2 ? p.saffron : p.linen,
      );
      // The lower edge of the paper curls outward. It shares the line at -0.14 with the flat part
      // above, and both must choose the same paint or the sheet looks torn.
      model.sheet(
        [
          [-0.16, -0.22, 0.02],
          [0.15, -0.2, 0.08],
          [0.16, -0.14, 0],
          [-0.16, -0.14, 0],
        ],
        k === 2 ? p.saffron : p.linen,
      );
      for (const line of [0.12, 0.04, -0.04])
        model.box(at(-0.01, line, 0), [0.2 + model.stray(0.04), 0.02, 0.012], p.leather);
      model.disc(at(0, 0.2, 0), 0.025, 0.02, p.redCloth, 5);
    });
    model.socket(`Socket_Notice_${k + 1}`, [0, 1.51, 0.15]);
  }
  model.socket('Socket_Interaction', [0, 1.3, 0.31]);
}

export function bankerChest(model: SolidModel): void {
  model.box(at(0, 0, 0), [2.1, 0.72, 1.18], p.oak);
  // A barrel laid on its side: the profile's heights become positions along x, and the lower half
  // sinks into the chest. The iron bands reuse it with radius 0.64 instead of 0.6, so they stand
  // out from the wood.
  const lid = (x: number, from: number, to: number, radius: number, paint: p.Paint) =>
    model.turned(
      at(x, 0.68, 0, 0, 0, -Math.PI / 2),
      [
        [0, from],
        [radius, from],
        [radius, to],
        [0, to],
      ],
      paint,
      { sides: 10, vary: 0.12 },
    );
  lid(0, -1.03, 1.03, 0.6, p.oak);
  for (const x of [-1, -0.45, 0.45, 1]) {
    model.box(at(x, 0, 0), [0.17, 0.72, 1.25], p.iron);
    lid(x, -0.085, 0.085, 0.64, p.iron);
  }
  // The lock plate runs from 0.46 to 0.86 and so bridges the seam between chest and lid at 0.72.
  model.box(at(0, 0.46, 0.6), [0.34, 0.4, 0.1], p.gold, { closed: true });
  model.disc(at(0, 0.66, 0.65), 0.05, 0.01, p.gloom, 5);
}

const glass = p.paint('glow', p.pane.hex, null);
const flame = p.paint('flame', 0xffe2a0, null);

/** The foot stands on the origin; the lantern hangs toward -x. */
export function streetlamp(model: SolidModel): void {
  model.box(at(0, 0, 0), [0.5, 0.55, 0.5], p.greyStone, { bevel: 0.07, taper: 0.8 });
  model.beam([0, 0.4, 0], [0.05, 5.2, 0], 0.18, p.oak);
  model.turned(
    at(0.05, 5.2, 0),
    [
      [0.13, 0],
      [0, 0.2],
    ],
    p.gold,
    { sides: 4 },
  );
  model.beam([0.2, 4.88, 0], [-0.95, 5.08, 0], 0.13, p.oak);
  model.beam([0.04, 4.1, 0], [-0.5, 4.98, 0], 0.1);
  // The rod starts at the arm, which is 5.05 high at this x, and ends inside the lantern's hood,
  // whose top is at 3.98 + 0.89 = 4.87.
  model.beam([-0.78, 4.8, 0], [-0.78, 5.05, 0], 0.04, p.iron);
  model.within(at(-0.78, 3.98, 0), () => {
    model.box(at(0, 0, 0), [0.4, 0.06, 0.4], p.iron, { closed: true });
    model.box(at(0, 0.05, 0), [0.3, 0.16, 0.3], glass, { taper: 1.1, vary: 0 });
    model.turned(
      at(0, 0.18, 0),
      [
        [0.1, 0],
        [0.15, 0.12],
        [0.09, 0.27],
        [0, 0.42],
      ],
      flame,
      { sides: 6, vary: 0 },
    );
    for (const [x, z] of fourCorners) model.beam([x * 0.17, 0, z * 0.17], [x * 0.21, 0.62, z * 0.21], 0.04, p.iron);
    model.box(at(0, 0.6, 0), [0.62, 0.08, 0.62], p.blueRoof, { closed: true });
    model.box(at(0, 0.67, 0), [0.5, 0.22, 0.5], p.blueRoof, { taper: 0.2 });
    // Given in the lantern's frame, this point lies inside the flame, which runs from 0.18 to 0.6.
    model.socket('LightSocket', [0, 0.3, 0]);
  });
}
