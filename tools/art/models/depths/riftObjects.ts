// The works of a rift: what is lit, pushed, slid to or trodden on. The whirls of its gates are drawn by the game.

import { Vector3 } from 'three';
import { coldFlag, joint } from '../interiors/paints';
import { chest, chestGold, chestGoldShut, chestOpen } from '../interiors/wares';
import { at, type Triple } from '../solid/faces';
import { packRow } from '../solid/modelRow';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { flameAt, glyph, light, seal } from './sigils';

/**
 * Shapes a rift's objects from turned profiles, boxes, lumps and hoops. A builder draws one object
 * into the model it is handed and returns nothing. Where an object has two states, an outer
 * function takes a flag and returns the builder, so both states share most of their geometry and
 * differ in glow, pose or a few pieces. The table near the end gives the builders their names, and
 * the export prefixes those names and packs them into one row.
 */
type Build = (model: SolidModel) => void;
/**
 * The two ends of a line as x1, z1, x2, z2, in a square from -1 to 1 that glyph multiplies by its
 * size. The smaller z is the top of the sign: the flame's point at z -0.9 is highest once the sign
 * is stood upright.
 */
type Stroke = readonly [number, number, number, number];

const slate = p.paint('rift_slate', 0x6c7088, 'Stone');
const paleSlate = p.paint('rift_slate_pale', 0x9ca0b4, 'Stone');
const boulderStone = p.paint('rift_boulder', 0xa89c88, 'Rock');
const infernal = p.paint('rift_infernal', 0x6c4448, 'Stone');
const bronze = p.paint('rift_bronze', 0xb08850, 'Metal');

/** Four that can't be taken for each other, upside down or not. */
const GLYPHS: Stroke[][] = [
  // a flame, an hourglass, an arrow in the ground, an eye
  [
    [-0.8, 0.8, 0, -0.9],
    [0, -0.9, 0.8, 0.8],
    [0.8, 0.8, -0.8, 0.8],
    [0, -0.1, 0, 0.45],
  ],
  [
    [-0.7, -0.85, 0.7, -0.85],
    [0.7, -0.85, -0.7, 0.85],
    [-0.7, 0.85, 0.7, 0.85],
    [0.7, 0.85, -0.7, -0.85],
  ],
  [
    [0, -0.9, 0, 0.9],
    [-0.7, -0.4, 0, -0.9],
    [0.7, -0.4, 0, -0.9],
    [-0.7, 0.5, 0.7, 0.5],
  ],
  [
    [-0.7, -0.7, 0.7, -0.7],
    [0.7, -0.7, 0.7, 0.7],
    [0.7, 0.7, -0.7, 0.7],
    [-0.7, 0.7, -0.7, -0.7],
    [0, -0.2, 0, 0.2],
  ],
];

const rune =
  (strokes: Stroke[], lit: boolean): Build =>
  (model) => {
    model.turned(
      at(0, 0, 0),
      [
        [1.7, 0],
        [1.6, 0.16],
        [0, 0.16],
      ],
      slate,
      { sides: 8 },
    );
    // Starts at 0.1, inside the lower slab that ends at 0.16, so no gap shows between them. Its
    // top comes to 0.1 + 0.1 = 0.2, the height at which the glyph is laid.
    model.turned(
      at(0, 0.1, 0),
      [
        [1.34, 0],
        [1.3, 0.1],
        [0, 0.1],
      ],
      lit ? joint : paleSlate,
      { sides: 8 },
    );
    glyph(model, at(0, 0.2, 0), 0.9, strokes, lit ? light.frost : p.gloom);
    if (lit) model.hoop(at(0, 0.2, 0, 0, -Math.PI / 2), 1.5, 0.12, 0.06, light.frost, 16);
    // Seen from afar a slab is a line: the same sign stands over it.
    model.within(at(0, 0.2, -1.36, 0, -0.08), () => {
      model.box(at(0, 0, 0), [0.9, 1.5, 0.24], slate, { taper: 0.8, bevel: 0.05 });
      model.within(at(0, 0.9, 0.12, 0, Math.PI / 2), () =>
        glyph(model, at(0, 0, 0), 0.32, strokes, lit ? light.frost : p.gloom),
      );
    });
  };

const pylon =
  (lit: boolean): Build =>
  (model) => {
    model.turned(
      at(0, 0, 0),
      [
        [0.9, 0],
        [0.8, 0.26],
        [0.5, 0.34],
        [0, 0.34],
      ],
      slate,
      { sides: 6 },
    );
    model.turned(
      at(0, 0.3, 0),
      [
        [0.4, 0],
        [0.26, 2],
        [0, 2],
      ],
      paleSlate,
      { sides: 6 },
    );
    // Three claws lean out by 0.35 radians, so one 0.9 long ends about 0.28 + 0.31 = 0.59 from the
    // axis and leaves room for the crystal, 0.28 at its widest.
    for (const turn of around(3))
      model.within(at(0, 0, 0, turn), () =>
        model.box(at(0, 1.9, 0.28, 0, 0.35), [0.14, 0.9, 0.12], bronze, { closed: true, taper: 0.4 }),
      );
    model.turned(
      at(0, 2.3, 0),
      [
        [0, 0],
        [0.28, 0.4],
        [0.2, 0.66],
        [0, 1.1],
      ],
      lit ? light.frost : light.dim,
      { sides: 6, vary: 0 },
    );
    for (const y of [0.7, 1.2, 1.7])
      model.turned(
        at(0, y, 0),
        [
          [0.39 - 0.06 * y, 0],
          [0.39 - 0.06 * y, 0.07],
        ],
        lit ? light.frost : joint,
        { sides: 6, vary: 0 },
      );
    // The unlit pylon ends here. The lit one gains a ring about the crystal and another on the
    // ground.
    if (!lit) return;
    model.hoop(at(0, 2.78, 0, 0, -Math.PI / 2), 0.72, 0.07, 0.07, light.frost, 16);
    model.hoop(at(0, 0.04, 0, 0, -Math.PI / 2), 1.3, 0.14, 0.05, light.frost, 18);
  };

const boulder =
  (placed: boolean): Build =>
  (model) => {
    model.lump(at(0, 1.15, 0), [1.25, 1.2, 1.25], boulderStone, { rough: 0.12 });
    // Seals go round the stone so that its state can be read from whichever side the player
    // stands.
    for (const turn of around(5))
      model.within(at(0, 1.15, 0, turn), () =>
        model.within(at(0, 0.1, 1.26), () => seal(model, at(0, 0, 0), 0.34, placed ? light.done : light.dim)),
      );
  };
/**
 * A dish for the boulder: the profile climbs to a rim at 0.22 and falls back to 0.06 at radius
 * 1.3, just wider than the boulder's 1.25. If one is widened, the other has to follow.
 */
const socket: Build = (model) => {
  model.turned(
    at(0, 0, 0),
    [
      [1.9, 0],
      [1.8, 0.2],
      [1.5, 0.22],
      [1.3, 0.06],
      [0, 0.05],
    ],
    slate,
    { sides: 12 },
  );
  model.hoop(at(0, 0.22, 0, 0, -Math.PI / 2), 1.74, 0.14, 0.05, light.candle, 20);
  for (const turn of around(4, 0.5))
    model.within(at(0, 0, 0, turn), () => model.box(at(0, 0, 2), [0.34, 1, 0.34], paleSlate, { taper: 0.5 }));
};

/** Iron-bound, so that nobody takes it for one of the boulders that can be pushed. */
const roller: Build = (model) => {
  // Radius and centre height are both 1.6, so the ball rests on the ground. A new size has to
  // change both, and the bands and spikes with them.
  model.lump(at(0, 1.6, 0), [1.6, 1.6, 1.6], infernal, { rough: 0.06 });
  for (const turn of [0, 1.05, 2.1])
    model.within(at(0, 1.6, 0, turn), () => model.hoop(at(0, 0, 0), 1.66, 0.1, 0.3, p.steel, 16));
  // The remainder gives tilts of -0.8, 0 and 0.8 in turn, which scatters the spikes above, on and
  // below the middle. A spike starts at 1.5, inside the ball, and ends 1.5 + 0.52 = 2.02 from its
  // centre.
  for (const [k, turn] of around(7).entries())
    model.within(at(0, 1.6, 0, turn, (k % 3) * 0.8 - 0.8), () =>
      model.turned(
        at(0, 0, 1.5, 0, Math.PI / 2),
        [
          [0.2, 0],
          [0, 0.52],
        ],
        p.steel,
        { sides: 5 },
      ),
    );
  model.hoop(at(0, 1.6, 0, Math.PI / 2, 0.5), 1.65, 0.05, 0.08, light.fire, 16);
};

const frostSigil: Build = (model) => {
  model.hoop(at(0, 0.05, 0, 0, -Math.PI / 2), 1.7, 0.14, 0.06, light.frost, 22);
  for (const turn of around(6)) {
    model.within(at(0, 0.04, 0, turn), () => {
      model.box(at(0, 0, 0.75), [0.12, 0.05, 1.5], light.frost, { vary: 0 });
      for (const side of bothSides)
        model.box(at(0.22 * side, 0, 1.05, side * 0.8), [0.1, 0.05, 0.6], light.frost, { vary: 0 });
    });
    // Half a radian is close to half the step between six spokes, so the icicles stand in the
    // gaps. The random number varies the shoulder's height, while the tip stays at 1.2.
    model.within(at(0, 0, 0, turn + 0.5), () =>
      model.turned(
        at(0, 0, 1.95, 0, 0.16),
        [
          [0.2, 0],
          [0.16, 0.4 + 0.3 * model.random()],
          [0, 1.2],
        ],
        light.frost,
        { sides: 5 },
      ),
    );
  }
};

/** From wall to wall of the widest floor. */
const gate =
  (open: boolean): Build =>
  (model) => {
    // Closed, the bars run from the ground to 6.4, just under the beam at 6.6. Open, they are
    // stubs from 5.4 to 7 that end inside the beam, and so look drawn up.
    const [lift, tall] = open ? [5.4, 1.6] : [0, 6.4];
    model.box(at(0, 6.6, 0), [78, 0.7, 0.8], slate, { closed: true });
    // Open, nothing stands in the way.
    for (const x of open ? [-38.7, 38.7] : spread(-38.7, 38.7, 16))
      model.box(at(x, 0, 0), [0.5, 6.7, 0.7], slate, { taper: 0.9 });
    for (const x of spread(-36.6, 36.6, 48))
      model.box(at(x, lift, 0), [0.24, tall, 0.22], bronze, { closed: true, taper: 0.7 });
    if (!open) for (const y of [1.2, 4.4]) model.box(at(0, y, 0), [77, 0.3, 0.3], bronze, { closed: true });
    // Open, a seal sits at 6.95, the middle of the 0.7 beam, and its radius of 0.3 fits there.
    // Closed, it hangs large between the two rails. A depth of 0.42 keeps it just before the
    // beam's front at 0.4.
    for (const x of [-20, 0, 20])
      seal(model, at(x, open ? 6.95 : 3.2, 0.42), open ? 0.3 : 0.8, open ? light.done : light.sealed);
  };

const switchStone =
  (thrown: boolean): Build =>
  (model) => {
    model.turned(
      at(0, 0, 0),
      [
        [0.9, 0],
        [0.8, 0.3],
        [0, 0.3],
      ],
      slate,
      { sides: 8 },
    );
    model.box(at(0, 0.28, 0), [0.7, 0.5, 0.9], paleSlate, { bevel: 0.05 });
    // The lever is rooted inside the block, whose top is at 0.78, and leans one way or the other,
    // so the state shows by pose as well as by colour.
    model.within(at(0, 0.7, 0, 0, thrown ? 0.8 : -0.8), () => {
      model.pole([0, 0, 0], [0, 1.5, 0], 0.09, bronze, { taper: 0.7 });
      model.lump(at(0, 1.56, 0), [0.22, 0.22, 0.22], thrown ? light.done : light.sealed, { rough: 0.02, vary: 0 });
    });
    model.hoop(at(0, 0.31, 0, 0, -Math.PI / 2), 0.78, 0.1, 0.05, thrown ? light.done : light.sealed, 14);
  };

const orb =
  (awake: boolean): Build =>
  (model) => {
    model.turned(
      at(0, 0, 0),
      [
        [1.1, 0],
        [0.94, 0.24],
        [0.5, 0.36],
        [0.42, 1.1],
        [0.7, 1.3],
        [0, 1.3],
      ],
      infernal,
      { sides: 5 },
    );
    // The horns lean inward: a tip 0.95 up its horn comes to about 0.6 - 0.28 = 0.32 from the
    // axis, within the orb's radius of 0.5, so they seem to grip it.
    for (const turn of around(5))
      model.within(at(0, 1.2, 0, turn), () =>
        model.turned(
          at(0, 0, 0.6, 0, -0.3),
          [
            [0.13, 0],
            [0.1, 0.4],
            [0, 0.95],
          ],
          infernal,
          { sides: 5 },
        ),
      );
    model.lump(at(0, 1.86, 0), [0.5, 0.5, 0.5], awake ? light.fire : p.gloom, { rough: 0.02, vary: 0 });
    if (!awake) return;
    for (const turn of around(5, 0.5))
      flameAt(model, at(0.62 * Math.sin(turn), 1.3, 0.62 * Math.cos(turn)), 0.8, light.fire);
    const star = around(5).map((turn): Triple => [1.9 * Math.sin(turn), 0.04, 1.9 * Math.cos(turn)]);
    // Joining a point to the next but one draws a five-pointed star: 0-2, 1-3, 2-4, 3-0, 4-1. The
    // remainder brings the last two back to the start.
    for (let k = 0; k < 5; k++) model.beam(star[k], star[(k + 2) % 5], 0.1, light.fire, 0.06);
  };

const beacon: Build = (model) => {
  model.turned(
    at(0, 0, 0),
    [
      [1.3, 0],
      [1.2, 0.2],
      [0.9, 0.24],
      [0, 0.24],
    ],
    paleSlate,
    { sides: 10 },
  );
  for (const turn of around(3))
    model.within(at(0, 0, 0, turn), () => model.box(at(0, 0.1, 0.8, 0, -0.3), [0.24, 2.1, 0.2], slate, { taper: 0.5 }));
  model.turned(
    at(0, 1.1, 0),
    [
      [0, 0],
      [0.36, 0.5],
      [0.24, 0.9],
      [0, 1.6],
    ],
    light.day,
    { sides: 6, vary: 0 },
  );
  model.hoop(at(0, 0.26, 0, 0, -Math.PI / 2), 0.8, 0.12, 0.05, light.day, 16);
};

/** Where the whirl goes down: a broken rim round it. */
const descent: Build = (model) => {
  // Heights cycle through 0.2, 0.34 and 0.48 and colours through two, so the pattern repeats every
  // six stones and twelve close the ring without a break.
  for (const [k, turn] of around(12).entries())
    model.within(at(0, 0, 0, turn), () =>
      model.box(at(0, 0, 1.75), [0.86, 0.2 + 0.14 * (k % 3), 0.5], k % 2 ? slate : coldFlag, {
        bevel: 0.06,
        jitter: 0.05,
      }),
    );
};
/** Two horns of stone that the upright whirls stand between. */
const gatestones: Build = (model) => {
  for (const side of bothSides) {
    // Multiplying by side mirrors both place and lean, so the horns tilt toward each other. The
    // upper stone is placed within this frame, and its lean adds up to 0.1 + 0.34 = 0.44.
    model.within(at(1.5 * side, 0, 0, 0, 0, 0.1 * side), () => {
      model.box(at(0, 0, 0), [0.62, 1.5, 0.66], slate, { bevel: 0.08, taper: 0.82 });
      model.within(at(0, 1.42, 0, 0, 0, 0.34 * side), () =>
        model.box(at(0, 0, 0), [0.46, 1.3, 0.5], paleSlate, { bevel: 0.07, taper: 0.3 }),
      );
    });
  }
  for (const x of [-0.9, 0.2, 1]) model.lump(at(x, 0.1, 0.5 - 0.3 * x), [0.24, 0.16, 0.2], slate);
};

const cache =
  (build: Build, glow?: p.Paint): Build =>
  (model) => {
    // Only the chest is enlarged. The seal is drawn outside this frame, so its place and radius
    // are final sizes and don't grow with the chest.
    model.within(at(0, 0, 0).scale(new Vector3(1.5, 1.5, 1.5)), () => build(model));
    if (glow) seal(model, at(0, 0.68, 0.68), 0.34, glow);
  };

/**
 * Some names share a builder, as portal and exit do, so a change to it shows in both. The runes
 * are named by their index in GLYPHS, an unlit and a lit one for each sign: reordering that list
 * changes which sign seq_rune_2 carries.
 */
const states: Record<string, Build> = {
  portal: gatestones,
  exit: gatestones,
  descent,
  beacon,
  pylon: pylon(false),
  pylon_lit: pylon(true),
  boulder: boulder(false),
  boulder_placed: boulder(true),
  boulder_pad: socket,
  roller,
  ice_goal: frostSigil,
  gate: gate(false),
  gate_open: gate(true),
  switch: switchStone(false),
  switch_on: switchStone(true),
  infernal_orb: orb(false),
  infernal_orb_active: orb(true),
  treasure: cache(chest, light.candle),
  treasure_open: cache(chestOpen),
  locked_chest: cache(chestGoldShut, light.sealed),
  chest_open: cache(chestGold),
  chest_jammed: cache(chestGoldShut, light.dim),
  ...Object.fromEntries(
    GLYPHS.flatMap((strokes, i) => [
      [`seq_rune_${i}`, rune(strokes, false)],
      [`seq_rune_lit_${i}`, rune(strokes, true)],
    ]),
  ),
};

/**
 * A key such as pylon_lit leaves here as rift_pylon_lit, so renaming a key renames the model.
 */
export const rows = [
  packRow(
    '/models/rift/objects.glb',
    3,
    Object.fromEntries(Object.entries(states).map(([name, build]) => [`rift_${name}`, { build }])),
  ),
];
