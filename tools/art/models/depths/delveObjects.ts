// What can be worked, broken, opened or left by in a delve. A node for each state: the game swaps them at once.

import { Vector3 } from 'three';
import { anyAshlar, anyFlag, coldFlag, joint, oldWood, wax } from '../interiors/paints';
import { chestGold, chestGoldShut } from '../interiors/wares';
import { at, type Triple } from '../solid/faces';
import { packRow } from '../solid/modelRow';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { skull } from '../solid/wares';
import { flameAt, glyph, light, seal } from './sigils';

/**
 * A builder draws one model by calling methods on the model it is handed and returns nothing.
 * Where an object has two states, an outer function takes the state as a boolean and returns the
 * builder for it, so both states share one set of measurements. Several of these builders lay the
 * same floor plate first and stand their own shape on it. At the end the builders are gathered in
 * a table by state name, and that table is packed into a single GLB file. Boxes stand on their
 * given point and grow upward, which is why heights add up from the floor.
 */
type Build = (model: SolidModel) => void;

const greenBronze = p.paint('drowned_bronze', 0x7a9a7c, 'Metal');
const blackIron = p.paint('gate_iron', 0x54505c, 'Metal');
const wetStone = p.paint('wet_stone', 0x6c8078, 'Stone');
const reedGreen = p.paint('shrine_reed', 0xa8b85c, 'Leaves');

/** A sunken slab in a frame; pressed, it lies lower and shows a cross of light. */
function plate(model: SolidModel, done: boolean): void {
  // One bar is drawn four times at quarter turns. Each is 3.3 long and set 1.5 from the middle, so
  // the ends overlap and close the corners.
  for (const turn of [0, 1, 2, 3])
    model.within(at(0, 0, 0, (turn * Math.PI) / 2), () =>
      model.box(at(0, 0, 1.5), [3.3, 0.14, 0.3], joint, { bevel: 0.03 }),
    );
  // The frame is 0.14 high, so the slab stands above it at 0.24 and drops below the rim at 0.08.
  // Studs, cross and hoop all take their height from this value and follow the slab down.
  const top = done ? 0.08 : 0.24;
  model.box(at(0, 0, 0), [2.7, top, 2.7], done ? joint : coldFlag, { bevel: 0.06 });
  for (const x of [-0.9, 0.9])
    for (const z of [-0.9, 0.9])
      model.turned(
        at(x, top, z),
        [
          [0.16, 0],
          [0.1, 0.07],
          [0, 0.07],
        ],
        done ? light.done : p.gold,
        { sides: 6 },
      );
  if (done)
    glyph(
      model,
      at(0, top, 0),
      0.9,
      [
        [-1, 0, 1, 0],
        [0, -1, 0, 1],
      ],
      light.done,
    );
  else model.hoop(at(0, top + 0.02, 0, 0, -Math.PI / 2), 0.62, 0.1, 0.05, p.gold, 14);
}

const valve =
  (open: boolean): Build =>
  (model) => {
    plate(model, open);
    model.turned(
      at(0, 0, 0),
      [
        [0.34, 0],
        [0.26, 0.3],
        [0.2, 1.05],
        [0.26, 1.1],
        [0, 1.12],
      ],
      greenBronze,
      { sides: 8 },
    );
    // Rim, spokes and hub share one frame, so they tilt and turn together. The open wheel is
    // rolled 0.6 radians, about 34 degrees; the three spokes repeat every 120 degrees, so a roll
    // of a full third would look the same as shut.
    model.within(at(0, 1.28, 0.04, 0, -0.5, open ? 0.6 : 0), () => {
      model.hoop(at(0, 0, 0), 0.56, 0.1, 0.1, open ? greenBronze : p.copper, 12);
      // Each spoke starts at the hub and runs 0.5 outward, ending inside the rim of radius 0.56.
      for (const turn of around(3))
        model.within(at(0, 0, 0, 0, 0, turn), () =>
          model.box(at(0, 0, 0), [0.08, 0.5, 0.07], greenBronze, { closed: true }),
        );
      model.disc(at(0, 0, -0.04), 0.13, 0.12, open ? light.done : light.sealed, 8);
    });
  };

const tablet =
  (lit: boolean): Build =>
  (model) => {
    plate(model, lit);
    model.within(at(0, 0, -0.3, 0.05, -0.1), () => {
      model.box(at(0, 0, 0), [1.2, 1.7, 0.26], wetStone, { taper: 0.86, bevel: 0.06 });
      // Odd lines are 0.64 wide instead of 0.8 and sit 0.04 to the side, so the rows end unevenly
      // like writing. At depth 0.12 the bars are partly sunk in the slab and stand a little proud
      // of its face.
      for (const [k, y] of spread(0.5, 1.3, 4).entries())
        model.box(at(0.04 * (k % 2), y, 0.12), [0.8 - 0.16 * (k % 2), 0.08, 0.06], lit ? light.done : joint, {
          closed: true,
          vary: 0,
        });
    });
  };

const corpseCandle =
  (lit: boolean): Build =>
  (model) => {
    plate(model, lit);
    skull(model, at(0, 0.2, 0), 0.52);
    for (const [x, z, tall] of [
      [0, 0, 0.7],
      [0.3, 0.12, 0.44],
      [-0.28, 0.16, 0.34],
    ]) {
      // The x value also picks the footing: the candle at x 0 stands on the skull at 0.62, the
      // others at 0.2. A further candle placed at exactly x 0 would be lifted onto the skull as
      // well.
      model.turned(
        at(x, x ? 0.2 : 0.62, z),
        [
          [0.13, 0],
          [0.09, 0.12],
          [0.08, tall],
          [0, tall],
        ],
        wax,
        { sides: 7, rough: 0.06 },
      );
      // The flame repeats the footing rule and adds the candle's height, so the middle one burns
      // at 0.62 + 0.7 = 1.32. Change the footing in both places or the flame leaves its wick.
      if (lit) flameAt(model, at(x, (x ? 0.2 : 0.62) + tall, z), 0.34, light.done);
    }
  };

const bellRope =
  (pulled: boolean): Build =>
  (model) => {
    for (const side of bothSides) {
      model.box(at(side, 0, 0), [0.26, 3.2, 0.26], oldWood, { jitter: 0.03 });
      model.beam([side, 1, 0], [side, 0, 0.7], 0.14, oldWood);
    }
    model.beam([-1.3, 3.2, 0], [1.3, 3.24, 0], 0.24, oldWood);
    // The bell is drawn downward from this frame's origin, from -0.62 to -0.02, so the roll swings
    // it from its crown and not from its mouth.
    model.within(at(0, 3.1, 0, 0, 0, pulled ? 0.5 : 0), () => {
      model.turned(
        at(0, -0.62, 0),
        [
          [0.42, 0],
          [0.44, 0.05],
          [0.3, 0.2],
          [0.22, 0.48],
          [0.1, 0.58],
          [0, 0.6],
        ],
        greenBronze,
        { sides: 10 },
      );
      model.turned(
        at(0, -0.58, 0),
        [
          [0.43, 0],
          [0.43, 0.07],
        ],
        p.gold,
        { sides: 10 },
      );
    });
    // Rope and tassel share this end point. Pulled, it jumps from 0.72 up to 1.9 and aside by
    // 0.34, while the top of the rope stays at 2.5, near the mouth of the hanging bell.
    const end: Triple = pulled ? [0.34, 1.9, 0] : [0, 0.72, 0];
    model.pole([0, 2.5, 0], end, 0.05, p.linen, { sides: 5 });
    model.lump(at(...end), [0.12, 0.16, 0.12], pulled ? light.done : p.redCloth, { rough: 0.08 });
    if (pulled) model.hoop(at(0, 0.04, 0, 0, -Math.PI / 2), 1.05, 0.16, 0.05, light.done, 18);
  };

/**
 * The keys are also the list of rites: the type and the state table are both taken from them. A
 * new key gets its two states by itself, but its emblem needs a branch of its own in the shrine
 * builder.
 */
const SHRINE_LIGHTS = { bell: light.candle, candle: light.sealed, reed: light.done, skull: light.violet };
type Rite = keyof typeof SHRINE_LIGHTS;

/** Each rite has its colour and its shape; while it sounds, the light stands over it as a ring and floods its foot. */
const shrine =
  (rite: Rite, sounding: boolean): Build =>
  (model) => {
    const glow = SHRINE_LIGHTS[rite];
    model.turned(
      at(0, 0, 0),
      [
        [0.86, 0],
        [0.8, 0.16],
        [0.66, 0.2],
        [0.6, 0.5],
        [0, 0.5],
      ],
      wetStone,
      { sides: 8 },
    );
    model.turned(
      at(0, 0.5, 0),
      [
        [0.5, 0],
        [0.42, 0.66],
        [0.56, 0.72],
        [0.56, 0.82],
        [0, 0.82],
      ],
      anyAshlar(model),
      { sides: 8 },
    );
    // This band of light is drawn in both states, so a silent shrine already shows which rite it
    // belongs to. It starts at 1.3, just under the pillar's top at 0.5 + 0.82 = 1.32, and leaves
    // no gap.
    model.turned(
      at(0, 1.3, 0),
      [
        [0.46, 0],
        [0.46, 0.06],
      ],
      glow,
      { sides: 12, vary: 0 },
    );
    if (rite === 'bell')
      model.turned(
        at(0, 1.42, 0),
        [
          [0.38, 0],
          [0.4, 0.05],
          [0.27, 0.2],
          [0.2, 0.46],
          [0.08, 0.56],
          [0, 0.66],
        ],
        p.gold,
        { sides: 10 },
      );
    if (rite === 'candle') {
      model.turned(
        at(0, 1.34, 0),
        [
          [0.2, 0],
          [0.14, 0.1],
          [0.13, 0.66],
          [0, 0.66],
        ],
        wax,
        { sides: 8, rough: 0.05 },
      );
      flameAt(model, at(0, 2, 0), 0.36, glow);
    }
    // Six reeds lean outward from a ring of radius 0.12 to one of 0.3. Their tips repeat the
    // heights 2, 2.14 and 2.28, so the bunch isn't cut level.
    if (rite === 'reed')
      for (const [k, turn] of around(6).entries())
        model.pole(
          [0.12 * Math.sin(turn), 1.32, 0.12 * Math.cos(turn)],
          [0.3 * Math.sin(turn), 2 + 0.14 * (k % 3), 0.3 * Math.cos(turn)],
          0.05,
          reedGreen,
          { taper: 0.4, sides: 4 },
        );
    if (rite === 'skull') skull(model, at(0, 1.34, 0), 0.62);
    // What follows is added for the sounding state alone; anything both states need must be drawn
    // above this line.
    if (!sounding) return;
    model.hoop(at(0, 2.5, 0), 0.62, 0.1, 0.1, glow, 16);
    // The frame turns about the ring's centre and the ray starts 0.66 out, just past the ring's
    // radius of 0.62, so eight rays stand around it.
    for (const turn of around(8))
      model.within(at(0, 2.5, 0, 0, 0, turn), () =>
        model.box(at(0, 0.66, 0), [0.08, 0.26, 0.08], glow, { closed: true, taper: 0.2 }),
      );
    model.hoop(at(0, 0.04, 0, 0, -Math.PI / 2), 1.3, 0.18, 0.05, glow, 20);
  };

const reliquary =
  (open: boolean): Build =>
  (model) => {
    model.box(at(0, 0, 0), [2.3, 0.26, 1.6], joint, { bevel: 0.06 });
    model.box(at(0, 0.24, 0), [1.9, 0.82, 1.2], wetStone, { bevel: 0.05 });
    for (const x of bothSides)
      for (const z of bothSides)
        model.turned(
          at(0.94 * x, 0.24, 0.6 * z),
          [
            [0.15, 0],
            [0.11, 0.1],
            [0.11, 0.76],
            [0.16, 0.86],
            [0, 0.86],
          ],
          greenBronze,
          { sides: 6 },
        );
    for (const y of [0.36, 0.72]) model.box(at(0, y, 0), [1.94, 0.05, 1.24], light.teal, { closed: true, vary: 0 });
    // The open lid turns about a line at the back edge, so its parts are moved 0.62 forward from
    // there; the shut lid is centred on its own frame. Both rest at 1.06, the top of the body
    // (0.24 + 0.82). Move the frame and the 0.62 together.
    const lid = open ? at(0, 1.06, -0.66, 0, -0.95) : at(0, 1.06, 0);
    model.within(lid, () => {
      model.box(at(0, 0, open ? 0.62 : 0), [2.02, 0.26, 1.34], greenBronze, { bevel: 0.08, closed: true });
      model.turned(
        at(0, 0.24, open ? 0.62 : 0),
        [
          [0.3, 0],
          [0.24, 0.16],
          [0.12, 0.36],
          [0, 0.46],
        ],
        p.gold,
        { sides: 8 },
      );
    });
    // The glow reaches from 1 to 1.08, just over the rim, and shows as a filled surface without a
    // hollow inside. Shut, the seal sits at depth 0.66, in front of the body's face at 0.6.
    if (open) model.box(at(0, 1, 0), [1.66, 0.08, 0.98], light.teal, { vary: 0 });
    else seal(model, at(0, 0.66, 0.66), 0.34, light.teal);
  };

const cache =
  (build: Build, sealed = false): Build =>
  (model) => {
    // The scale sits on the frame, so it enlarges everything the wrapped builder draws by 1.6. The
    // seal below is drawn outside it and keeps its own size and place, which are therefore in
    // final units.
    model.within(at(0, 0, 0).scale(new Vector3(1.6, 1.6, 1.6)), () => build(model));
    if (sealed) seal(model, at(0, 0.72, 0.72), 0.36, light.sealed);
  };

/** As wide as the widest room: what is too much of it stands in the rock. */
const portcullis: Build = (model) => {
  model.box(at(0, 7.5, 0), [48, 0.6, 0.6], joint, { closed: true });
  for (const side of bothSides) model.box(at(23.7 * side, 0, 0), [0.6, 8, 0.7], joint);
  for (const y of [0.22, 4]) model.box(at(0, y, 0), [47.4, 0.36, 0.34], blackIron, { closed: true });
  // Nineteen bars over 45 units stand 2.5 apart, and each reaches 0.2 + 7.3 = 7.5, the underside
  // of the lintel.
  for (const x of spread(-22.5, 22.5, 19)) {
    model.box(at(x, 0.2, 0), [0.26, 7.3, 0.26], blackIron, { closed: true });
    model.turned(
      at(x, 0.4, 0),
      [
        [0.2, 0],
        [0, 0.3],
      ],
      blackIron,
      { sides: 4 },
    );
  }
  // The three seals fall on bars, at the height of the upper rail. In a narrow opening the one at
  // 0 is still in view when the outer two are inside the rock.
  for (const x of [-10, 0, 10]) seal(model, at(x, 4.2, 0.3), 0.7, light.sealed);
};

const grave: Build = (model) => {
  model.box(at(0, 0, 0.9), [1.5, 0.26, 2.2], p.soil, { bevel: 0.12, jitter: 0.08 });
  model.box(at(0, 0, -0.36), [1.5, 0.28, 0.7], anyFlag(model), { bevel: 0.05 });
  model.within(at(0, 0.2, -0.36, 0, 0, -0.09), () => {
    model.box(at(0, 0, 0), [1.05, 1.5, 0.26], coldFlag, { bevel: 0.05 });
    // The disc's radius of 0.52 is about half the slab's width and its thickness is the same 0.26,
    // so it rounds off the top of the headstone.
    model.disc(at(0, 1.48, -0.13), 0.52, 0.26, coldFlag, 12);
    model.box(at(0.1, 0.5, 0.12, 0, 0, 0.24), [0.09, 1, 0.06], light.candle, { closed: true, vary: 0 });
    model.box(at(-0.08, 0.7, 0.12, 0, 0, -0.7), [0.07, 0.5, 0.06], light.candle, { closed: true, vary: 0 });
  });
  for (const [x, z] of [
    [-0.8, 0.5],
    [0.7, -0.7],
    [0.9, 1.3],
  ])
    model.lump(at(x, 0.08, z), [0.2, 0.13, 0.17], anyFlag(model));
};

const crackedWall: Build = (model) => {
  // Even courses have five blocks 1.45 apart, odd ones six blocks 1.16 apart, so the inner joints
  // don't line up. Block widths of 1.42 and 1.14 leave a thin gap before the small random shifts.
  for (let row = 0; row < 6; row++)
    for (const x of spread(-2.9, 2.9, 5 + (row % 2)))
      model.box(
        at(x + model.stray(0.05), row, model.stray(0.06)),
        [row % 2 ? 1.14 : 1.42, 0.97, 0.74],
        anyAshlar(model),
        { bevel: 0.06, closed: true },
      );
  const crack: Triple[] = [
    [-0.3, 5.6, 0.42],
    [0.35, 4.4, 0.42],
    [-0.1, 3.5, 0.42],
    [0.6, 2.3, 0.42],
    [0.1, 1.2, 0.42],
    [0.5, 0.3, 0.42],
  ];
  // The segments thin on the way down, from 0.155 for the first to 0.095 for the last. The two
  // side branches below repeat points of this path by value, so moving those points means moving
  // the branches too.
  for (let k = 1; k < crack.length; k++) model.beam(crack[k - 1], crack[k], 0.17 - 0.015 * k, p.gloom, 0.12);
  model.beam([0.6, 2.3, 0.42], [1.8, 1.5, 0.42], 0.1, p.gloom);
  model.beam([-0.1, 3.5, 0.42], [-1.5, 2.9, 0.42], 0.1, p.gloom);
  // The sine only scatters the rubble in depth, and the same way on each run: the lump at -2 lies
  // at about 1.07, the one at -0.6 at about 0.97.
  for (const x of [-2, -0.6, 0.7, 1.9])
    model.lump(at(x, 0.15, 0.8 + 0.3 * Math.abs(Math.sin(x))), [0.34, 0.22, 0.3], anyFlag(model));
};

const passage =
  (open: boolean): Build =>
  (model) => {
    for (const side of bothSides) model.box(at(1.85 * side, 0, 0), [0.72, 5, 0.8], anyAshlar(model), { bevel: 0.07 });
    model.box(at(0, 5, 0), [4.6, 0.62, 0.86], coldFlag, { bevel: 0.07, closed: true });
    seal(model, at(0, 5.32, 0.46), 0.26, open ? light.done : light.sealed);
    // The open way is a dark sheet between the posts with strips of light in front of it. The
    // early return keeps the blocking stones out of this state.
    if (open) {
      model.box(at(0, 0, -0.2), [3, 4.96, 0.08], p.gloom, { vary: 0 });
      for (const side of bothSides) model.box(at(1.44 * side, 0, 0.1), [0.08, 4.9, 0.08], light.done, { vary: 0 });
      model.box(at(0, 4.88, 0.1), [2.9, 0.08, 0.08], light.done, { closed: true, vary: 0 });
      for (const x of [-1.5, 1.4]) model.lump(at(x, 0.14, 0.8), [0.4, 0.24, 0.34], anyFlag(model));
      return;
    }
    // Six courses of 0.82 reach 4.92, just under the lintel at 5. The even courses have their
    // joint at the middle, where the odd courses lay a whole block over it.
    for (let row = 0; row < 6; row++)
      for (const x of row % 2 ? [-0.98, 0, 0.98] : [-0.62, 0.62])
        model.box(
          at(x, row * 0.82, model.stray(0.12), model.stray(0.08)),
          [row % 2 ? 0.98 : 1.34, 0.82, 0.62],
          anyFlag(model),
          { bevel: 0.09, jitter: 0.05, closed: true },
        );
  };

/** Up, and out: the only daylight down here. */
const stairs: Build = (model) => {
  for (const side of bothSides) model.box(at(1.85 * side, 0, -1), [0.5, 4.5, 4.5], anyAshlar(model), { bevel: 0.06 });
  model.box(at(0, 4.1, 1), [4.2, 0.5, 0.6], coldFlag, { bevel: 0.06, closed: true });
  // Each step is a full block from the floor up, 0.5 higher than the one before. Blocks 0.76 deep
  // at intervals of 0.72 overlap, so no slit shows between them; the last tops out at 3, just
  // above the foot of the daylight panel.
  for (let k = 0; k < 6; k++)
    model.box(at(0, 0, 1 - 0.72 * k), [3.2, 0.5 * (k + 1), 0.76], anyFlag(model), { bevel: 0.05 });
  model.box(at(0, 2.9, -3.1), [3.2, 1.5, 0.08], light.day, { vary: 0, closed: true });
  // Each shaft of light is a flat quad that widens from 0.32 at the top to 0.56 near the foot of
  // the stairs. The corners run counterclockwise as seen from the front, so reversing them would
  // turn its face away.
  for (const x of spread(-1.1, 1.1, 3))
    model.face(
      [
        [x - 0.16, 4.3, -3],
        [x - 0.36, 0.6, 0.6],
        [x + 0.2, 0.6, 0.6],
        [x + 0.16, 4.3, -3],
      ],
      light.day,
    );
  for (const side of bothSides) {
    model.turned(
      at(1.85 * side, 2.6, 1.4),
      [
        [0.06, -0.3],
        [0.22, 0],
        [0.26, 0.1],
      ],
      p.iron,
      { sides: 6 },
    );
    flameAt(model, at(1.85 * side, 2.66, 1.4), 0.6);
  }
};

const rites = Object.keys(SHRINE_LIGHTS) as Rite[];
/**
 * The keys become the model names once the prefix is added. The rites add a plain and a lit entry
 * each, eight in all.
 */
const states: Record<string, Build> = {
  pressure_plate: (model) => plate(model, false),
  pressure_plate_triggered: (model) => plate(model, true),
  sluice_valve: valve(false),
  sluice_valve_open: valve(true),
  grave_tablet: tablet(false),
  grave_tablet_lit: tablet(true),
  corpse_candle: corpseCandle(false),
  corpse_candle_lit: corpseCandle(true),
  bell_rope: bellRope(false),
  bell_rope_pulled: bellRope(true),
  drowned_reliquary: reliquary(false),
  drowned_reliquary_open: reliquary(true),
  locked_chest: cache(chestGoldShut, true),
  reward_chest: cache(chestGoldShut),
  reward_chest_open: cache(chestGold),
  locked_door: portcullis,
  cracked_grave: grave,
  destructible_wall: crackedWall,
  module_exit: passage(false),
  module_exit_open: passage(true),
  surface_exit: stairs,
  ...Object.fromEntries(
    rites.flatMap((rite) => [
      [`rite_shrine_${rite}`, shrine(rite, false)],
      [`rite_shrine_${rite}_lit`, shrine(rite, true)],
    ]),
  ),
};

/**
 * Each builder is wrapped under its prefixed name, so the entry reward_chest is packed as
 * delve_reward_chest. Renaming a state therefore renames its model.
 */
export const rows = [
  packRow(
    '/models/delve/objects.glb',
    3,
    Object.fromEntries(Object.entries(states).map(([name, build]) => [`delve_${name}`, { build }])),
  ),
];
