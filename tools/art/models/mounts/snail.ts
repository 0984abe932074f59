/*
 * Builds a snail to ride, with moss, rail, lamp and tack all fixed to its shell. The rig is made
 * once on loading and serves the sculpting, the skin and the clips alike. The body is one field,
 * while the shell is a tube wound along a spiral and mirrored. Having no legs, it takes nothing
 * from the gaits of the other mounts: a single motion, scaled by haste, gives idle, walk, run and
 * leap.
 */
import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { coat } from '../creatures/beastFigure';
import { strapRound } from '../creatures/hide';
import { onSkin } from '../creatures/quadruped';
import { type Figure, lockShade, shaped, solid } from '../kit/body';
import { ball, chain, form, grow, keepHeights, limb, melt, mirrored } from '../kit/field';
import { bead, joinShapes, tube } from '../kit/grids';
import { FUR, strands, tuft } from '../kit/locks';
import { plus, several, turn, type Vec } from '../kit/maths';
import { dye, glow } from '../kit/paint';
import { type Motion, makeRig, sides } from '../kit/rig';
import { cord, on, onBoth, rod, vessel } from '../kit/sketch';
import { mountFigure, seatOf } from './mountFigure';
import { reins, saddle, stirrups } from './tack';

const { PI, cos, sin } = Math;
const TURN = 2 * PI;

/**
 * The second table gives a segment and a radius to the four joints that the body's skin follows.
 * Shell and stalks have none, because their pieces are bound to them by name.
 */
const snailRig = makeRig(
  {
    root: [null, [0, 0, 0]],
    foot: ['root', [0, 0.15, 0]],
    shell: ['foot', [0, 0.35, -0.1]],
    tail: ['foot', [0, 0.12, -0.7]],
    neck: ['foot', [0, 0.3, 0.66]],
    head: ['neck', [0, 1.05, 0.95]],
    ...sides((s, k) => ({ [`stalk${s}`]: ['head', [0.1 * k, 1.36, 1.02]] as const })),
  },
  {
    foot: [[0, 0.15, -0.5], [0, 0.15, 0.5], 0.3],
    tail: [[0, 0.1, -0.9], [0, 0.08, -1.3], 0.2],
    neck: [[0, 0.5, 0.8], [0, 0.85, 0.92], 0.2],
    head: [[0, 1.15, 1], [0, 1.25, 1.1], 0.2],
  },
);

/** He leans into the wind, and his stalks trail in it. */
const sliding =
  (haste: number, rear = 0): Motion =>
  (t) => {
    // Everything swings once per cycle, so the clip closes on itself. The shell lags the neck by 1
    // radian and the tail by 1.5, which sends the wave backwards through the body.
    const a = TURN * t;
    // At haste 0 the neck barely nods and the head sways by 8 degrees; at haste 1 the neck leans
    // 16 degrees, the head tilts back 12 to make up for it, and the sway is gone.
    const turns = {
      foot: turn(-12 * rear),
      shell: turn(1.5 * haste * sin(a - 1), 0, (0.5 + 1.5 * haste) * sin(a)),
      tail: turn(0, (3 + 9 * haste) * sin(a - 1.5)),
      neck: turn(16 * haste + (1 + 4 * haste) * sin(a)),
      head: turn(-12 * haste, 8 * (1 - haste) * sin(a)),
      ...sides((s, k) => ({ [`stalk${s}`]: turn(-34 * haste + 6 * sin(a + k), 0, 5 * sin(a - k)) })),
    };
    return { move: [0, 0, 0.04 * haste * sin(a)], turns };
  };

export function snail(): Figure {
  const seat = seatOf('stalkglider_snail', -0.1);
  // The whorls, the ball at their centre and the moss are all placed from this point, so the shell
  // moves as one.
  const hub = [0, 0.82, -0.12];
  // The cut at height 0 comes last, after the frill has rippled the surface, so the sole stays
  // flat on the ground although the lowest ball reaches down to -0.16.
  const body = mirrored(
    form(
      melt(
        0.16,
        ball([0, 0.04, -0.1], [0.44, 0.2, 1]),
        ball([0, 0.25, -0.05], [0.28, 0.22, 0.55]),
        limb([0, 0.1, -0.7], [0, 0.04, -1.35], 0.2, 0.05),
        chain([0, 0.22, 0.55, 0.28], [0, 0.6, 0.86, 0.21], [0, 1.05, 0.96, 0.175]),
      ),
      grow(0.08, ball([0, 1.2, 1.05], [0.21, 0.2, 0.24])),
      (d, x, y, z) => d - 0.022 * smoothstep(0.14, 0, y) * sin(z * 13 + x * 9), // the frill of his foot
      keepHeights(0, 3),
    ),
  );
  // One whorl in the middle, and on each side the older ones, ever narrower.
  const whorl = (u: number): Vec => {
    // The spiral winds back through 2.4 turns while its distance falls from 0.38 to 0.076, so each
    // full turn is about half the size of the one before.
    const [angle, far] = [2.5 - u * TURN * 2.4, 0.38 * 0.2 ** u];
    // Up to u = 0.22 the whorl stays in the middle plane, where both mirrored halves coincide;
    // from there it moves out to 0.27. The last value is the tube's radius, kept close to the
    // distance so that little hole is left inside.
    return [
      0.27 * smoothstep(0.22, 1, u),
      hub[1] + far * cos(angle) * (u < 0.3 ? 1.08 : 1),
      hub[2] + far * sin(angle) * 1.2,
      far * 0.92,
    ];
  };
  // This ball isn't drawn. It gives the moss a smooth surface to sit on, slightly larger than the
  // ball that fills the shell.
  const core = ball(hub, [0.3, 0.58, 0.62]);
  const moss = several(12, (i) =>
    tuft(
      core,
      onSkin(core, hub, [0.1 + (i % 3) * 0.35, 1, -0.75 - Math.floor(i / 3) * 0.35]).at,
      [0.3, -1, -0.4],
      0.2,
      0.06,
      0.07,
    ),
  );
  // The rail is a horseshoe open to the front. The middle point is behind the rider and highest,
  // at 0.22; the ends come round to his sides at about 0.11. The lamp's arm starts from point 4,
  // so a new count would move it.
  const rail = several(7, (i) =>
    plus(seat, [0.3 * sin((i - 3) * 0.6), 0.22 - 0.012 * (i - 3) ** 2, -0.38 * cos((i - 3) * 0.6)]),
  );
  const lamp = plus(seat, [0.42, 0.2, -0.52]);
  // Stalk, eyeball and pupil all take this point, so the eye stays on the end of its stalk.
  const eye = [0.22, 1.915, 1.12];
  // The shell's stripes count in the 64 steps of its tube: successive steps give tones 0.5, 1, 0.5
  // and 0, then repeat. The 64 in the tone must follow the one in the tube.
  const parts = [
    solid('flesh', Object.keys(snailRig.bones), 1900, body, {
      cell: 0.022,
      softness: 0.1,
      tone: ({ y, normal }) => 0.4 + 0.3 * normal[2] + 0.5 * smoothstep(0.12, 0.02, y),
    }),
    shaped(
      'shell',
      'shell',
      () =>
        tube(
          several(25, (i) => whorl(i / 24)),
          10,
          64,
        ),
      { pair: true, tone: ({ along }) => 0.5 + 0.5 * sin(along * 64 * (PI / 2)) },
    ),
    shaped('shell', 'shell', () => bead(hub, [0.25, 0.56, 0.58], 12), { tone: () => 0.3 }),
    shaped('moss', 'shell', () => strands(moss, FUR, { mirror: true }), {
      tone: ({ along }) => along,
      shade: lockShade,
    }),
    shaped(
      'flesh',
      'stalk.l',
      () =>
        joinShapes(
          tube([
            [0.09, 1.3, 1.03, 0.06],
            [0.14, 1.6, 1.04, 0.036],
            [...eye, 0.04],
          ]),
        ),
      { pair: true, tone: () => 0.45 },
    ),
    ...onBoth('bone', 'stalk.l', bead(eye, 0.1, 9)),
    ...onBoth('dark', 'stalk.l', bead(plus(eye, [0.015, 0, 0.075]), [0.048, 0.054, 0.035])),
    ...onBoth(
      'flesh',
      'head',
      tube([
        [0.12, 1.1, 1.2, 0.035],
        [0.2, 1.05, 1.32, 0.022],
        [0.26, 1.08, 1.38, 0.03],
      ]),
    ),
    ...on('dark', 'head', cord(0.011, [-0.1, 1.19, 1.262], [0, 1.15, 1.288], [0.1, 1.19, 1.262])),
    ...on('cloth', 'head', strapRound(body, [0, 0.98, 0.95], [0, 1, 0.2], 0.07)),
    ...on('cloth', 'shell', vessel(plus(seat, [0, -0.24, -0.06]), [0.33, 0], [0.31, 0.1], [0.2, 0.17])),
    ...on(
      'leather',
      'shell',
      cord(0.022, ...rail),
      ...rail.map((top) => rod(top.with(1, seat[1] - 0.18), top, 0.016)),
      cord(0.014, rail[4], plus(lamp, [-0.12, 0.26, 0.08]), plus(lamp, [0, 0.17, 0])),
    ),
    ...on('lamp', 'shell', vessel(lamp, [0.03, 0], [0.075, 0.05], [0.075, 0.11], [0.03, 0.16])),
    ...saddle(seat, 'shell'),
    ...stirrups(seat, 'shell'),
    reins(seat, 'shell', [0.19, 1, 0.95], 0.2),
  ];
  const colors = {
    flesh: coat(0x5c7c6c, 0x98b088, 0xd0d8a0, 0xf0e4b8),
    shell: coat(0x6a3c2c, 0xc07c44, 0xf4dcac),
    moss: coat(0x3e5c2e, 0x6c9c3c, 0xb4cc58),
    cloth: dye(0x2c8090),
    lamp: glow(0xffc060),
  };
  // The rider's joint hangs from the shell, so he rocks with it and not with the neck.
  return mountFigure(snailRig, 'shell', seat, parts, colors, {
    idle: sliding(0),
    walk: [1.2, sliding(0.4)],
    run: [0.7, sliding(1)],
    // The motion is held at t = 0, so only `rising` moves him in the air: the foot tips by -12
    // degrees at 1 and by 12 at -1.
    leap: (rising) => sliding(0.6, rising)(0),
  });
}
