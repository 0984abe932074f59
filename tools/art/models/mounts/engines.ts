// The two mounts that were built: a boiler on two wheels, and a lance of glass that floats.
import { HOVER_CYCLE_CLEARANCE, MOUNT_GALLOP_SPEED } from '../../../../src/game/content/models/strides';
import { coat } from '../creatures/beastFigure';
import { crystal } from '../creatures/stones';
import { type Figure, type Part, shaped } from '../kit/body';
import { bead, brick, hoop, joinShapes, lathe, loft, placed, plate, type Shape } from '../kit/grids';
import { plus, several, turn, type Vec } from '../kit/maths';
import { dye, glow } from '../kit/paint';
import { type Motion, makeRig, sides } from '../kit/rig';
import { around, band, cord, on, onBoth, rod, spike, vessel } from '../kit/sketch';
import { mountFigure, seatOf } from './mountFigure';
import { FIST, STIRRUP, saddle } from './tack';

/**
 * Assembles two machines from turned, lofted and boxed shapes, each bound to a single bone, and
 * moves them by sines and full turns. A builder sets the seat and the rig, places the parts from a
 * few shared points, and cuts idle, walk, run and leap from one motion maker. `controls` measures
 * its bar and pegs from the seat, so they follow when it moves. On the wheeled mount one radius
 * ties shape to speed, while the floating one takes its height from the clearance that it shares
 * with the game.
 */
const { PI, cos, sin } = Math;
const TURN = 2 * PI;

/** What was turned on the lathe, laid along z or along x. */
const lengthwise = (shape: Shape, at: Vec) => placed(shape, at, turn(90));
/**
 * The quarter turn is about z, so what was height on the lathe now runs across the machine: the
 * second number of each hub point is a place along the axle.
 */
const crosswise = (shape: Shape, at: Vec) => placed(shape, at, turn(0, 0, 90));

/** A bar and two pegs where other mounts have reins and stirrups. `stem` is where the bar stands. */
function controls(seat: Vec, stem: Vec, metal: string): Part[] {
  const [fist, peg] = [plus(seat, FIST), plus(seat, STIRRUP)];
  // The sideways place is set to 0 because the mirrored halves of the bar both start here and have
  // to meet.
  const middle = plus(fist, [0, -0.03, 0.07]).with(0, 0);
  return [
    ...on(metal, 'frame', rod(stem, middle, 0.035, 0.025)),
    ...onBoth(
      metal,
      'frame',
      cord(0.018, middle, fist, plus(fist, [0.1, 0.01, -0.02])),
      rod(plus(peg, [-0.36, 0.14, 0]), plus(peg, [0, 0.03, 0]), 0.022),
      brick(plus(peg, [0, 0.025, 0]), [0.08, 0.015, 0.12]),
    ),
    ...onBoth('leather', 'frame', bead(plus(fist, [0.11, 0.01, -0.02]), 0.034)),
  ];
}

/**
 * Also the height of the axles, so that the wheels just reach the ground, and the measure for the
 * seconds of walk and run.
 */
const WHEEL_RADIUS = 0.5;
const AXLES = { front: [0, WHEEL_RADIUS, 0.82], rear: [0, WHEEL_RADIUS, -0.72] };

/**
 * The hoop ends at 0.415 + 0.045 = 0.46, and the treads are centred there and reach 0.04 further,
 * to the full radius of 0.5. `half` is half the tyre's width. All of it is set at the place of the
 * wheel's own bone, so that it turns about the axle; anywhere else it would wobble.
 */
function wheel(joint: keyof typeof AXLES, half: number): Part[] {
  const at = AXLES[joint];
  return [
    ...on(
      'iron',
      joint,
      crosswise(
        joinShapes(
          hoop(WHEEL_RADIUS - 0.085, half, 0.045, 16),
          around(12, brick([0, 0, WHEEL_RADIUS - 0.04], [0.055, half, 0.04])),
        ),
        at,
      ),
    ),
    ...on('paint', joint, crosswise(around(6, rod([0, 0, 0], [0, 0, 0.4], 0.06, 0.04)), at)),
    ...on(
      'copper',
      joint,
      crosswise(
        lathe([
          [0.06, -half - 0.08],
          [0.13, -half],
          [0.13, half],
          [0.06, half + 0.08],
        ]),
        at,
      ),
    ),
  ];
}

export function groundshaker(): Figure {
  const seat = seatOf('terrorspark_groundshaker', -0.08);
  const shoulder = [0.26, 1, 0.62];
  // The wheels hang from `chassis` and the arms from `frame`. Shaking the frame thus rattles
  // boiler, saddle and fists but leaves the wheels on the ground, while pitching the chassis tilts
  // everything.
  const rig = makeRig(
    {
      root: [null, [0, 0, 0]],
      chassis: ['root', [0, 0.5, 0]],
      frame: ['chassis', [0, 0.9, 0]],
      front: ['chassis', AXLES.front],
      rear: ['chassis', AXLES.rear],
      ...sides((s, k) => ({ [`arm${s}`]: ['frame', shoulder.with(0, k * shoulder[0])] as const })),
    },
    {},
  );
  const boiler = [0, 1.03, 0];
  const fist = [0.36, 0.86, 1.42];
  // One of a pair: pipe, stack, bands and flame are all measured from here, so the chimney can be
  // moved as a whole.
  const chimney = [0.36, 1.02, -0.62];
  // All three lie between -0.38 and 0.58, where the boiler keeps its full radius of 0.28. Further
  // out it tapers, and a hoop would hang loose. The rivets stand at 0.295, on the hoop's outer
  // edge.
  const hoops = [-0.3, 0.2, 0.52].map((z) =>
    lengthwise(joinShapes(hoop(0.28, 0.03, 0.015), around(10, bead([0, 0, 0.295], 0.018, 4))), plus(boiler, [0, 0, z])),
  );
  // The glow of the firebox is a brick 0.008 wider to each side than the iron one, but lower and
  // shorter. It therefore shows only at the sides, framed in iron, with the bars across it.
  const parts = [
    ...wheel('front', 0.11),
    ...wheel('rear', 0.2),
    ...on(
      'paint',
      'frame',
      lengthwise(
        lathe(
          [
            [0.12, -0.46],
            [0.28, -0.38],
            [0.28, 0.1],
            [0.28, 0.58],
            [0.2, 0.7],
          ],
          12,
        ),
        boiler,
      ),
      brick([0, 1.1, -0.68], [0.26, 0.05, 0.36]),
    ),
    ...on(
      'copper',
      'frame',
      ...hoops,
      vessel([0, 1.28, 0.42], [0.1, 0], [0.09, 0.1], [0.03, 0.16]),
      lengthwise(hoop(0.13, 0.04, 0.025), [0, 1.13, 0.72]),
    ),
    ...on('iron', 'frame', brick([0, 0.58, 0.05], [0.22, 0.22, 0.24])),
    ...on(
      'fire',
      'frame',
      bead([0, 1.13, 0.73], [0.12, 0.12, 0.06], 8),
      brick([0, 0.58, 0.05], [0.228, 0.11, 0.16], 0.004),
    ),
    ...onBoth(
      'iron',
      'frame',
      ...several(3, (i) => rod([0.235, 0.45, i * 0.09 - 0.04], [0.235, 0.71, i * 0.09 - 0.04], 0.018)),
      rod([0.2, 0.95, 0.5], plus(AXLES.front, [0.18, 0, 0]), 0.04),
      rod([0.24, 0.7, 0], plus(AXLES.rear, [0.27, 0, 0]), 0.04),
    ),
    ...onBoth(
      'iron',
      'frame',
      cord(0.06, [0.2, 0.98, -0.3], plus(chimney, [-0.02, 0, 0.08]), plus(chimney, [0, 0.2, 0])),
      vessel(chimney, [0.075, 0.15], [0.07, 0.66], [0.14, 0.84], [0.11, 0.88]),
    ),
    ...onBoth(
      'copper',
      'frame',
      band(plus(chimney, [0, 0.4, 0]), 0.075, 0.03, 0.014),
      band(plus(chimney, [0, 0.85, 0]), 0.13, 0.025, 0.014),
    ),
    ...onBoth('fire', 'frame', spike(plus(chimney, [0, 0.86, 0]), plus(chimney, [0, 0.98, -0.05]), 0.1)),
    ...onBoth(
      'steel',
      'arm.l',
      bead(shoulder, 0.11),
      rod(shoulder, fist, 0.055, 0.045, 7),
      brick(fist, [0.15, 0.14, 0.13]),
      brick(plus(fist, [-0.15, -0.05, 0.05]), [0.05, 0.06, 0.1]),
    ),
    ...onBoth(
      'copper',
      'arm.l',
      lengthwise(hoop(0.11, 0.05, 0.03), plus(fist, [-0.015, 0.025, -0.18])),
      ...several(4, (i) => brick(plus(fist, [i * 0.074 - 0.111, 0.02, 0.15]), [0.034, 0.125, 0.06])),
    ),
    ...saddle(seat, 'frame', 'leather', 'copper'),
    ...controls(seat, [0, 1.28, 0.44], 'iron'),
  ];
  /** One turn of the wheels is one cycle, and the fists box as they go. */
  const rolling =
    (turns: number, shake: number, pitch = 0): Motion =>
    (t) => ({
      move: [0, 0, 0],
      turns: {
        chassis: turn(pitch),
        frame: turn(0.4 * shake * sin(TURN * t * 2), 0, 0.5 * sin(TURN * t * (turns ? 1 : 7))),
        front: turn(360 * turns * t),
        rear: turn(360 * turns * t),
        ...sides((s, k) => ({ [`arm${s}`]: turn((2 + 4 * shake) * k * sin(TURN * t)) })),
      },
    });
  const colors = { paint: dye(0xa83a2c), copper: dye(0xc8843c), fire: glow(0xff9a30) };
  // One turn of a wheel covers about 3.14, so at a speed of 2.5 the walk's cycle takes 1.26
  // seconds; the run fits two turns into its cycle. So the wheels do not slip, and whole turns let
  // the cycle close. With no turns at all, the frame sways seven times a cycle instead of once, as
  // over a running engine.
  return mountFigure(rig, 'frame', seat, parts, colors, {
    idle: rolling(0, 0),
    walk: [(TURN * WHEEL_RADIUS) / 2.5, rolling(1, 1)],
    run: [(2 * TURN * WHEEL_RADIUS) / MOUNT_GALLOP_SPEED, rolling(2, 2)],
    // A held pose with the wheels unturned: the nose is 5 degrees up at `rising` 0 and 18 at 1.
    leap: (rising) => rolling(0, 0, -5 - 13 * rising)(0),
  });
}

/** Along z: where, height of the middle, half width, half height. */
const HULL = [
  [-1.05, 0.8, 0.05, 0.05],
  [-0.75, 0.76, 0.22, 0.19],
  [-0.3, 0.7, 0.23, 0.21],
  [0.15, 0.7, 0.22, 0.22],
  [0.48, 0.8, 0.27, 0.3],
  [0.8, 0.78, 0.2, 0.2],
];

export function hoverCycle(): Figure {
  const seat = seatOf('aether_hover_cycle', -0.1);
  const rig = makeRig({ root: [null, [0, 0, 0]], frame: ['root', [0, 0.7, 0]], ring: ['frame', [0, 0.78, -1.02]] }, {});
  // Ten points round each row of `HULL`, starting from the top. Every row needs the same count and
  // start, or the skin between two rows would twist.
  const hull = loft(
    HULL.map(([z, y, wide, high]) =>
      several(10, (i) => [wide * sin((TURN * i) / 10), y + high * cos((TURN * i) / 10), z]),
    ),
  );
  // The shade follows the normal, from 0.52 on faces that look down to 0.92 on those that look up.
  const glass = {
    tone: ({ along }: { along: number }) => along,
    shade: ({ normal }: { normal: Vec }) => 0.72 + 0.2 * normal[1],
  };
  // Drawn flat; the lean of 29 degrees comes only when it is placed, and `pair` gives the second
  // fin.
  const fin = plate(
    [
      [0.2, 0],
      [-0.16, 0.5],
      [-0.46, 0.79],
      [-0.34, 0.3],
      [-0.3, 0],
    ],
    0.025,
  );
  // The glowing bowls begin exactly at this height and the gold ones 0.04 above it, so the
  // clearance is measured to the light beneath.
  const keel = (z: number) => [0, HOVER_CYCLE_CLEARANCE, z];
  const parts = [
    shaped('enamel', 'frame', () => hull),
    shaped(
      'glass',
      'frame',
      () => joinShapes(crystal([0, 0.79, 0.62], [0, 0.72, 2.1], 0.17), crystal([0, 1, 0.62], [0, 1.36, 0.44], 0.1)),
      glass,
    ),
    shaped(
      'glass',
      'frame',
      () =>
        joinShapes(
          crystal([0.2, 0.72, 0.5], [0.36, 0.66, 1.3], 0.07),
          placed(fin, [0.17, 0.8, -0.66], turn(0, 0, -29)),
        ),
      { ...glass, pair: true },
    ),
    ...on(
      'gold',
      'frame',
      lengthwise(hoop(0.2, 0.04, 0.025), [0, 0.78, 0.8]),
      lengthwise(hoop(0.21, 0.025, 0.015), [0, 0.76, -0.72]),
      ...[0.5, -0.55].map((z) => vessel(keel(z), [0.24, 0.04], [0.26, 0.08], [0.14, 0.18])),
    ),
    ...onBoth(
      'gold',
      'frame',
      cord(0.018, [0.22, 0.78, -0.72], [0.235, 0.72, -0.3], [0.225, 0.72, 0.15], [0.275, 0.82, 0.48], [0.2, 0.8, 0.8]),
    ),
    ...on(
      'aether',
      'frame',
      ...[0.5, -0.55].map((z) => vessel(keel(z), [0.16, 0], [0.21, 0.045])),
      bead([0, 0.78, -1.08], [0.1, 0.1, 0.2], 8),
    ),
    ...onBoth('aether', 'frame', bead([0.25, 0.9, 0.5], [0.03, 0.06, 0.1])),
    ...on(
      'gold',
      'ring',
      lengthwise(
        joinShapes(hoop(0.26, 0.035, 0.018, 14), around(3, rod([0, 0, 0.05], [0, 0, 0.26], 0.016))),
        rig.place.ring,
      ),
    ),
    ...on('aether', 'ring', lengthwise(around(3, bead([0, 0, 0.28], 0.05, 6)), rig.place.ring)),
    ...saddle(seat, 'frame'),
    ...controls(seat, [0, 1.05, 0.46], 'gold'),
  ];
  // The bob goes from 0.004 above the rest height to 0.02 below it. The ring's turns are rounded
  // to whole ones, one at a haste of 0.3 and two at 1; unrounded, the walk would end 108 degrees
  // off and jump at each new cycle.
  const floating =
    (haste: number, pitch = 3 * haste): Motion =>
    (t) => ({
      move: [0, 0.012 * (cos(TURN * t) - 0.64), 0],
      turns: {
        frame: turn(pitch, 0, (0.6 + 2 * haste) * sin(TURN * t)),
        ring: turn(0, 0, 360 * t * (1 + Math.round(haste))),
      },
    });
  const colors = {
    enamel: dye(0xe8e4ec),
    glass: coat(0x3c8cd0, 0x7cd4f0, 0xe8fcff),
    aether: glow(0x7ce8ff),
    leather: dye(0x3c3c6c),
  };
  return mountFigure(rig, 'frame', seat, parts, colors, {
    idle: floating(0),
    walk: [1.6, floating(0.3)],
    run: [1.2, floating(1)],
    // Here the pitch is given outright instead of following from haste: the nose is 4 degrees up
    // at `rising` 0 and 16 at 1.
    leap: (rising) => floating(0, -4 - 12 * rising)(0),
  });
}
