// Of the Hollow Crypt: the yew that has come down through its vault with the chapel's bell, and the dead in its walls.

import { CatmullRomCurve3, Vector3 } from 'three';
import type { ArtRow } from '../../pipeline/artRow';
import { anyAshlar, anyFlag, coldFlag, darkWood, flame, joint, oldWood, wax } from '../interiors/paints';
import { at, type Triple } from '../solid/faces';
import { packRow } from '../solid/modelRow';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { skull } from '../solid/wares';

const yew = p.paint('yew_root', 0x5e5146, 'Bark');
const paleYew = p.paint('yew_root_pale', 0x776a5c, 'Bark');
const verdigris = p.paint('verdigris', 0x86866a, 'Metal');
const bellBronze = p.paint('bell_bronze', 0xb4864a, 'Metal');
const calling = p.paint('callingGlow', 0x8d63f0, null);
const risenWood = p.paint('risen_wood', 0x86694e, 'Wood');
const shroud = p.paint('shroud', 0xb4aa94, 'Cloth');
const anyYew = (model: SolidModel): p.Paint => (model.random() < 0.3 ? paleYew : yew);

/** A smooth, tapering limb through the points, with ridges along it. */
function root(
  model: SolidModel,
  spine: Triple[],
  thick: number,
  { tip = 0.15, sides = 6, divide = 2, paint = anyYew(model) } = {},
): void {
  const points = spine.map((point) => new Vector3(...point));
  const way = new CatmullRomCurve3(points, false, 'catmullrom').getPoints(divide * (points.length - 1));
  const up = new Vector3(0.31, 0.2, 0.93);
  const rings = way.map((point, k) => {
    const ahead = way[Math.min(k + 1, way.length - 1)]
      .clone()
      .sub(way[Math.max(0, k - 1)])
      .normalize();
    const across = ahead.clone().cross(up).normalize();
    const other = ahead.clone().cross(across);
    const radius = thick * (1 - (1 - tip) * (k / (way.length - 1)) ** 0.8) * (1 + model.stray(0.1));
    return around(sides, 0.06 * k).map((turn, side): Triple => {
      const reach = radius * (side % 2 ? 0.84 : 1.08);
      return point
        .clone()
        .addScaledVector(across, reach * Math.cos(turn))
        .addScaledVector(other, reach * Math.sin(turn))
        .toArray();
    });
  });
  for (let k = 1; k < rings.length; k++)
    for (let side = 0; side < sides; side++) {
      const next = (side + 1) % sides;
      model.face(
        [rings[k - 1][side], rings[k][side], rings[k][next], rings[k - 1][next]],
        paint,
        side % 2 ? 0.82 : 1.1,
      );
    }
}

const BELL = { lip: 2.75, radius: 4.8, height: 6.3 };

/** Under a vault 14 yards high. */
function yewBell(model: SolidModel): void {
  const { lip, radius, height } = BELL;
  const outline: [number, number][] = [
    [1, 0],
    [0.99, 0.05],
    [0.87, 0.13],
    [0.74, 0.26],
    [0.65, 0.44],
    [0.6, 0.64],
    [0.56, 0.79],
    [0.47, 0.9],
    [0.27, 0.97],
    [0, 1],
  ];
  const tilt = at(0, lip + 0.7, 0, 0.6, 0.08, 0.16);
  model.within(tilt, () => {
    const profile = outline.map(([r, y]): [number, number] => [r * radius, y * height]);
    model.turned(at(0, 0, 0), profile.slice(0, 3), bellBronze, { sides: 20, rough: 0.003 });
    model.turned(at(0, 0, 0), profile.slice(2, 6), verdigris, { sides: 20, rough: 0.004, vary: 0.16 });
    model.turned(at(0, 0, 0), profile.slice(5), verdigris, { sides: 20, rough: 0.004, vary: 0.16 });
    for (const [y, r] of [
      [0.19, 0.825],
      [0.245, 0.775],
      [0.74, 0.585],
      [0.79, 0.57],
    ])
      model.turned(
        at(0, y * height, 0),
        [
          [r * radius, 0],
          [r * radius + 0.07, 0.03],
          [r * radius + 0.07, 0.1],
          [r * radius - 0.03, 0.14],
        ],
        bellBronze,
        { sides: 20 },
      );
    // Dark from below. From within one looks out through it, for there the eye comes by.
    model.face(
      around(20)
        .map((turn): Triple => [0.88 * radius * Math.sin(turn), 0.12 * height, 0.88 * radius * Math.cos(turn)])
        .reverse(),
      p.gloom,
    );
    for (const turn of around(3)) model.hoop(at(0, height + 0.3, 0, turn), 0.62, 0.2, 0.24, bellBronze, 8);
    // A crack runs up from the lip.
    for (const [k, y] of [0.02, 0.13, 0.24, 0.35].entries())
      model.box(
        at(0.12 * (k % 2), y * height, [0.985, 0.87, 0.75, 0.69][k] * radius - 0.02, 0, -0.5 + 0.1 * k),
        [0.07, 0.62, 0.05],
        p.iron,
      );
  });
  model.pole([0.3, lip + 3, 0.1], [0.75, lip + 0.15, 0.05], 0.12, p.iron, { sides: 5 });
  model.lump(at(0.78, lip + 0.1, 0.05), [0.42, 0.48, 0.42], p.iron, { rough: 0.05 });

  // Great roots come down round it, and hold it by shoulder and waist.
  for (const [k, turn] of around(8, 0.2).entries()) {
    const lead = k % 2 ? 0.8 : -0.7;
    const ring = (out: number, y: number, on: number): Triple => [
      out * Math.sin(turn + lead * on),
      y,
      out * Math.cos(turn + lead * on),
    ];
    root(
      model,
      [
        ring(4.4, 16, 0),
        ring(3.4, 13.6, 0.1),
        ring(2, 11.6, 0.3),
        ring(1.6, 10, 0.6),
        ring(2.75, 8.7, 0.9),
        ring(2.95, 7.5, 1.2),
        ring(3.1, 6.5 + model.random(), 1.5),
      ],
      0.55 + 0.2 * (k % 2),
      { sides: 6, tip: 0.14 },
    );
  }
  root(
    model,
    around(11, 0.1).map((turn, k): Triple => [2.85 * Math.sin(turn), 7.3 + 0.14 * k, 2.85 * Math.cos(turn)]),
    0.36,
    { tip: 0.3 },
  );
  // Fine ones hang from the hole's rim.
  for (const [k, turn] of around(24, 0.3).entries()) {
    const out = 4.6 + 2 * model.random();
    const [x, z] = [out * Math.sin(turn), out * Math.cos(turn)];
    const drop = 4.8 + 4.2 * model.random();
    root(
      model,
      [
        [x, 14.6, z],
        [x + model.stray(0.7), 10.5, z + model.stray(0.7)],
        [x + model.stray(0.9), drop + 1.2, z + model.stray(0.9)],
        [x + model.stray(1.1), drop - 0.6, z + model.stray(1.1)],
      ],
      0.1 + 0.07 * (k % 3),
      { sides: 4, tip: 0.1 },
    );
  }
}

/** Winds down a pillar at its middle and runs out over the floor. */
const rootsOfPillar =
  (count: number) =>
  (model: SolidModel): void => {
    for (const [k, turn] of around(count, 0.3).entries()) {
      const wind = (k % 2 ? 1 : -1) * (1.7 + 1.2 * model.random());
      const spine: Triple[] = [];
      for (const share of spread(0, 1, 9)) {
        const angle = turn + wind * share + 0.42 * Math.sin(8 * share + 2 * k);
        // Close to the stone as high as a man is, for he stops at the pillar.
        const out = 0.88 + 0.12 * Math.sin(11 * share + 3 * k) ** 2 + 0.8 * share ** 16;
        spine.push([out * Math.sin(angle), 9.6 - 9.35 * share, out * Math.cos(angle)]);
      }
      const foot = turn + wind;
      let [x, z, heading] = [2.6 * Math.sin(foot), 2.6 * Math.cos(foot), foot];
      const length = 5 + Math.floor(3 * model.random());
      for (let step = 0; step < length; step++) {
        spine.push([x, step === 0 ? 0.06 : -0.06, z]);
        heading += model.stray(0.8);
        x += 1.35 * Math.sin(heading);
        z += 1.35 * Math.cos(heading);
      }
      root(model, spine, 0.16 + 0.16 * model.random(), { tip: 0.3, sides: 5 });
    }
  };

/** For the many that nobody sees from near. */
function plainSkull(model: SolidModel, x: number, y: number, z: number): void {
  model.lump(at(x, y + 0.2, z), [0.17, 0.16, 0.17], p.bone, { rough: 0.04 });
  model.box(at(x, y, z + 0.05), [0.17, 0.13, 0.18], p.bone, { bevel: 0 });
  for (const side of bothSides)
    model.face(
      [
        [x + side * 0.07 - 0.04, y + 0.14, z + 0.168],
        [x + side * 0.07 + 0.04, y + 0.14, z + 0.168],
        [x + side * 0.07 + 0.035, y + 0.23, z + 0.166],
        [x + side * 0.07 - 0.035, y + 0.23, z + 0.166],
      ],
      p.gloom,
    );
}

/** An arched grave in a wall, before stones that reach to z = 1. About 2.5 wide and 1.7 high. */
const niche =
  (fill: 'shroud' | 'skulls' | 'sealed' | 'open') =>
  (model: SolidModel): void => {
    const [back, w, spring] = [1.03, 1.02, 0.62];
    const plain = { bevel: 0 };
    const arc = spread(-Math.PI / 2, Math.PI / 2, 7).map(
      (turn): Triple => [w * Math.sin(turn), spring + 0.52 * Math.cos(turn), back],
    );
    model.face([[-w, 0, back], [w, 0, back], ...[...arc].reverse()], joint, fill === 'sealed' ? 1 : 0.36);
    model.box(at(0, -0.2, back + 0.04), [2.7, 0.2, 0.5], anyFlag(model), { bevel: 0.05, closed: true });
    for (const side of bothSides)
      model.box(at(side * 1.13, 0, back + 0.02), [0.24, spring, 0.34], anyAshlar(model), plain);
    for (const [k, turn] of spread(-1.3, 1.3, 5).entries())
      model.box(
        at(1.1 * Math.sin(turn), spring + 0.58 * Math.cos(turn), back + 0.02, 0, 0, -0.8 * turn),
        [0.56, 0.26, k === 2 ? 0.42 : 0.34],
        k === 2 ? coldFlag : anyAshlar(model),
        { taper: 1.1, bevel: 0 },
      );
    if (fill === 'shroud') {
      model.box(at(0, 0, back + 0.1), [1.7, 0.3, 0.3], shroud, { bevel: 0, jitter: 0.05, taper: 0.8 });
      model.lump(at(0.68, 0.32, back + 0.1), [0.2, 0.18, 0.17], shroud, { rough: 0.06 });
    } else if (fill === 'skulls') {
      for (const [x, y] of [
        [-0.55, 0],
        [0.1, 0],
        [-0.25, 0.34],
      ])
        plainSkull(model, x, y, back + 0.12);
      model.pole([0.7, 0, back + 0.2], [0.7, 0.22, back + 0.2], 0.06, wax, { sides: 4 });
      model.turned(
        at(0.7, 0.22, back + 0.2),
        [
          [0, 0],
          [0.055, 0.07],
          [0, 0.26],
        ],
        flame,
        { sides: 4, vary: 0 },
      );
    } else if (fill === 'sealed') {
      model.box(at(0, 0.26, back), [0.1, 0.62, 0.08], coldFlag, plain);
      model.box(at(0, 0.6, back), [0.42, 0.1, 0.08], coldFlag, plain);
    } else {
      // Whoever lay here has got up: the slab hangs in pieces.
      model.box(at(-0.62, 0, back + 0.1, 0, 0.1, 0.24), [0.66, 0.5, 0.12], anyFlag(model), { jitter: 0.08 });
      model.box(at(0.7, 0, back + 0.14, 0, 0.3, -0.5), [0.5, 0.34, 0.12], anyFlag(model), { jitter: 0.1 });
    }
  };

/** Its stone has been pushed aside from below. Sunk by 0.2, so that one may walk over it. */
function openGrave(model: SolidModel): void {
  const floor = 0.2;
  model.face(
    [
      [-1.1, 0.04, 1.9],
      [1.1, 0.04, 1.9],
      [1.1, 0.04, -1.9],
      [-1.1, 0.04, -1.9],
    ],
    p.soil,
    0.5,
  );
  for (const side of bothSides) {
    for (const z of [-1.05, 0.9])
      model.box(at(side * 0.98, 0, z, model.stray(0.05), 0, model.stray(0.04)), [0.3, floor, 1.8], anyFlag(model), {
        bevel: 0.04,
      });
    model.box(at(0, 0, side * 1.95, model.stray(0.06)), [2.2, floor - 0.02, 0.3], anyFlag(model), { bevel: 0.04 });
    model.box(at(side * 0.62, 0.02, 0, 0.04 * side), [0.09, 0.14, 3.2], darkWood);
  }
  // The lid, in two pieces.
  model.box(at(1.75, floor - 0.04, 0.5, 0.34, 0, 0.05), [1.75, 0.16, 2.1], coldFlag, { bevel: 0.05, jitter: 0.03 });
  model.box(at(1.5, floor - 0.05, -1.5, -0.2, 0.03, -0.03), [1.7, 0.16, 1.3], anyFlag(model), {
    bevel: 0.05,
    jitter: 0.05,
  });
  for (const [x, z, turn] of [
    [-0.2, 0.7, 0.3],
    [0.3, -0.5, 1.2],
    [-0.3, -1.2, 2.2],
  ])
    model.box(at(x, 0.04, z, turn, 0.06), [0.3, 0.06, 1], oldWood, { jitter: 0.06 });
  for (let k = 0; k < 9; k++)
    model.lump(at(model.stray(1.7) - 0.5, floor - 0.06, model.stray(2.3)), [0.16, 0.09, 0.14], k % 3 ? p.soil : joint);
  skull(model, at(-0.1, 0.04, 1.45, 0.4), 0.26);
}

/** An angel with a light in its hands; stands on a corbel above a man's head, its back to a wall. */
function mourner(model: SolidModel): void {
  const back = 1.35;
  const marble = anyFlag(model);
  model.box(at(0, 0, back), [1.5, 0.5, 1], anyFlag(model), { taper: 1.3, closed: true, bevel: 0.05 });
  model.box(at(0, 0.5, back), [2, 0.24, 1.3], coldFlag, { closed: true });
  model.within(at(0, 0.72, back), () => {
    model.turned(
      at(0, 0, 0),
      [
        [0.82, 0],
        [0.66, 0.7],
        [0.5, 1.8],
        [0.46, 2.3],
        [0.62, 2.95],
        [0.56, 3.25],
        [0.2, 3.5],
        [0.17, 3.7],
      ],
      marble,
      { sides: 10, rough: 0.04, vary: 0.14 },
    );
    for (const x of [-0.4, -0.14, 0.12, 0.4])
      model.beam([x, 0, 0.82 - 0.5 * x * x], [0.62 * x, 2.1, 0.44], 0.11, coldFlag);
    // Its head is bowed under a veil.
    model.lump(at(0, 3.98, 0.12), [0.27, 0.34, 0.3], marble, { rough: 0.03 });
    model.turned(
      at(0, 3.45, -0.06, 0, 0.12),
      [
        [0.46, 0],
        [0.38, 0.42],
        [0.33, 0.75],
        [0, 0.98],
      ],
      coldFlag,
      { sides: 8 },
    );
    model.lump(at(0, 3.92, 0.27), [0.2, 0.25, 0.16], p.gloom, { rough: 0 });
    for (const side of bothSides) {
      model.beam([side * 0.56, 3.05, 0.05], [side * 0.56, 2.3, 0.36], 0.26, marble);
      model.beam([side * 0.56, 2.34, 0.34], [side * 0.08, 2.52, 0.8], 0.2, marble);
      // Wings, half raised: long feathers under short ones.
      const fold = (points: [number, number, number][], tone: number) => {
        const corners = points.map(([x, y, z]): Triple => [side * x, y, z]);
        model.face(side > 0 ? corners : corners.reverse(), marble, tone);
      };
      for (const [k, reach] of [1.95, 1.8, 1.58, 1.3, 1].entries())
        fold(
          [
            [0.3, 2.5 - 0.1 * k, -0.22 + 0.03 * k],
            [reach - 0.34, 0.7 + 0.12 * k, -0.3 + 0.03 * k],
            [reach, 1.05 + 0.12 * k, -0.26 + 0.03 * k],
            [reach + 0.12, 3.9 - 0.2 * k, -0.2 + 0.04 * k],
          ],
          0.72 + 0.07 * k,
        );
      fold(
        [
          [0.3, 2.9, 0.02],
          [1.15, 2.5, 0],
          [1.9, 3.5, -0.04],
          [2.12, 4.7, -0.06],
          [1.5, 4.5, 0],
          [0.75, 3.7, 0.04],
        ],
        1.1,
      );
    }
    model.turned(
      at(0, 2.62, 0.84),
      [
        [0.18, 0],
        [0.25, 0.1],
        [0.1, 0.12],
      ],
      p.iron,
      { sides: 6 },
    );
  });
}

/** Hangs by three chains. */
function candleRing(model: SolidModel): void {
  const radius = 1.5;
  model.turned(
    at(0, 0, 0),
    [
      [radius - 0.1, 0],
      [radius + 0.08, 0.02],
      [radius + 0.08, 0.2],
      [radius - 0.1, 0.2],
      [radius - 0.1, 0],
    ],
    p.iron,
    { sides: 14 },
  );
  for (const turn of around(3)) {
    const [x, z] = [radius * Math.sin(turn), radius * Math.cos(turn)];
    model.pole([x, 0.15, z], [0, 2.6, 0], 0.035, p.iron, { sides: 3 });
  }
  model.pole([0, 2.5, 0], [0, 8, 0], 0.05, p.iron, { sides: 3 });
  for (const turn of around(9, 0.4)) {
    const [x, z] = [radius * Math.sin(turn), radius * Math.cos(turn)];
    const height = 0.2 + 0.2 * model.random();
    model.pole([x, 0.18, z], [x, 0.18 + height, z], 0.075, wax, { sides: 5 });
    model.turned(
      at(x, 0.18 + height, z),
      [
        [0, 0],
        [0.065, 0.09],
        [0, 0.32],
      ],
      flame,
      { sides: 4, vary: 0 },
    );
  }
}

/** Taken out of the earth by no hand, with a light in it. Its lid has slipped. */
const risenCoffin =
  (tilt: number, lean: number) =>
  (model: SolidModel): void => {
    const outline: [number, number][] = [
      [0.34, 1.35],
      [0.62, 0.62],
      [0.4, -1.35],
      [-0.4, -1.35],
      [-0.62, 0.62],
      [-0.34, 1.35],
    ];
    model.within(at(0, 1.1, 0, 0, tilt, lean), () => {
      const ring = (y: number, size = 1) => outline.map(([x, z]): Triple => [x * size, y, z * size]);
      const [low, high, inner] = [ring(0, 0.9), ring(0.7), ring(0.6, 0.9)];
      model.face([...low].reverse(), risenWood, 0.8);
      model.face(inner, calling);
      for (const k of low.keys()) {
        const next = (k + 1) % low.length;
        model.face([low[k], low[next], high[next], high[k]], risenWood, 1 - 0.12 * (k % 2));
      }
      model.within(at(0.42, 0.72, -0.1, 0.2, 0.06, -0.22), () => {
        const [under, over] = [ring(0, 1.04), ring(0.1, 1.0)];
        model.face([...under].reverse(), risenWood, 0.9);
        model.face(over, risenWood, 1.1);
        for (const k of under.keys())
          model.face([under[k], under[(k + 1) % 6], over[(k + 1) % 6], over[k]], risenWood, 0.8);
        model.box(at(0, 0.1, 0), [0.1, 0.05, 1.9], p.iron);
        model.box(at(0, 0.1, 0.5), [0.62, 0.05, 0.1], p.iron);
      });
    });
    for (let k = 0; k < 6; k++)
      model.lump(
        at(model.stray(0.7), 0.2 + 0.8 * model.random(), model.stray(1.2)),
        [0.07 + 0.08 * model.random(), 0.08, 0.08],
        k % 2 ? p.soil : joint,
      );
  };

export const rows: ArtRow[] = [
  packRow('/models/dungeon/hollow_crypt.glb', 3, {
    yew_bell: { build: yewBell },
    yew_pillar_A: { build: rootsOfPillar(5) },
    yew_pillar_B: { build: rootsOfPillar(4) },
    niche_shroud: { build: niche('shroud') },
    niche_skulls: { build: niche('skulls') },
    niche_sealed: { build: niche('sealed') },
    niche_open: { build: niche('open') },
    open_grave: { build: openGrave, sunk: 0.2 },
    mourner: { build: mourner },
    candle_ring: { build: candleRing },
    risen_coffin_A: { build: risenCoffin(0.3, -0.25) },
    risen_coffin_B: { build: risenCoffin(-0.42, 0.3) },
    risen_coffin_C: { build: risenCoffin(0.12, 0.5) },
  }),
];
