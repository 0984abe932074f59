// Two mounts that nobody would think fast: a black toad who hops, and a snail who slides.
import { MOUNT_GALLOP_SPEED } from '../../../../src/game/content/models/strides';
import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { coat } from '../creatures/beastFigure';
import { legs } from '../creatures/beastParts';
import { blade, strapRound, thrownOver } from '../creatures/hide';
import { type Beast, beastOf, fleshBones, LEGS, legPoint, onSkin } from '../creatures/quadruped';
import { standing } from '../creatures/quadrupedClips';
import { type Figure, lockShade, shaped, solid } from '../kit/body';
import { ball, chain, form, grow, keepHeights, limb, melt, mirrored } from '../kit/field';
import { pawPath } from '../kit/gait';
import { bead, joinShapes, placed, tube } from '../kit/grids';
import { FUR, HAIR, strands, tuft } from '../kit/locks';
import { plus, several, stray, turn, type Vec } from '../kit/maths';
import { dye, glow } from '../kit/paint';
import { both, type Motion, makeRig, sides } from '../kit/rig';
import { cord, on, onBoth, rod, vessel } from '../kit/sketch';
import { fourLegged, mountFigure, seatOf } from './mountFigure';
import { reins, saddle, stirrups } from './tack';

/**
 * Models two riding beasts as smooth fields and small grids bound to bones, and writes the motions
 * that drive those bones. In each builder the fields come before the details that are probed from
 * them, so reshaping a body moves lips, warts, straps or moss with it. The toad takes a
 * four-legged skeleton and gets hops for walk and run; the snail has a rig of his own and one
 * motion maker with a setting for haste. Both end in `mountFigure`, with the tack hung from the
 * same seat.
 */
const { PI, cos, max, sin } = Math;
const TURN = 2 * PI;

/**
 * A toad shows no tail, so its four points lie within 0.07 of each other at the rump, and `toad`
 * leaves the bones named tail out when it binds the hide.
 */
const toadBeast = beastOf({
  legs: 1,
  legShape: {
    fore: { upper: [0.66, 0], lower: [0.36, -0.17], foot: [0.08, 0.02], paw: [0.03, 0.08] },
    hind: { upper: [0.52, 0], lower: [0.5, 0.42], foot: [0.14, -0.08], paw: [0.03, 0.16] },
  },
  track: 0.5,
  fore: 0.52,
  hind: -0.66,
  back: 0.68,
  girth: 0.36,
  neck: [0, 0.88, 0.5],
  head: [0, 1, 0.66],
  jaw: [0, 0.9, 0.7],
  nose: [0, 1.05, 1.1],
  ear: [0.2, 1.3, 0.4],
  tail: [
    [0, 0.5, -0.7],
    [0, 0.49, -0.72],
    [0, 0.48, -0.74],
    [0, 0.47, -0.76],
  ],
});

/** He lands on his hands, his feet come down behind them, and he is off again. `grounded` is each pair's share of the cycle. */
function hopping(
  beast: Beast,
  speed: number,
  seconds: number,
  grounded: number,
  high: number,
): readonly [number, Motion] {
  const stand = standing(beast);
  const landsAt = { fore: 0, hind: grounded / 2 };
  // The feet land at `grounded / 2` and stay down for `grounded`, so the last paw leaves at 1.5
  // times `grounded`: 0.5 in the walk, 0.125 in the run. `grounded` must stay below 2/3, or no
  // time is left to fly and the division below breaks down.
  const leaves = grounded * 1.5;
  const motion: Motion = (t) => {
    const flight = max(0, (t - leaves) / (1 - leaves));
    // A parabola that is 0 at both ends of the flight and exactly `high` in the middle, since 4 *
    // 0.5 * 0.5 is 1.
    const lift = high * 4 * flight * (1 - flight);
    // Degrees: nose up while he rises, level at the top, nose down as he falls. It grows with the
    // height, to 4 in the walk and 14.4 in the run.
    const pitch = -40 * high * sin(TURN * flight);
    // On the ground he sinks by up to 0.07, lowest halfway to take-off. `Math.min` holds the sine
    // at its end during the flight, so that the dip takes nothing from the leap.
    const pose = {
      move: [0, lift - 0.07 * sin(PI * Math.min(1, t / leaves)), 0],
      turns: { hips: turn(pitch + 3), head: turn(-pitch * 0.4) },
    };
    return stand(pose, (leg) => {
      const step = {
        ahead: leg === 'hind' ? -0.12 : 0,
        lift: 0.06,
        land: 0,
        leave: 30,
        fold: leg === 'hind' ? 110 : 30,
      };
      // Each pair runs on its own clock, set back by its landing. For the feet it starts below
      // zero, so `pawPath` has to take negative phases.
      const paw = pawPath(t - landsAt[leg], { speed, seconds, stance: grounded }, step);
      // The paws need the leap added as the body does. The factor 1.1 tucks them up a little, and
      // the hind feet trail by up to 0.43 in the run.
      return { ...paw, y: paw.y + lift * 1.1, z: paw.z - (leg === 'hind' ? 1.2 * lift : 0) };
    });
  };
  return [seconds, motion];
}

export function toad(): Figure {
  const seat = seatOf('shadowjump_toad', -0.1);
  const trunk = melt(0.18, ball([0, 0.7, 0.12], [0.4, 0.41, 0.55]), ball([0, 0.56, -0.42], [0.38, 0.36, 0.4]));
  // The small ball is the bulge for one eye; the other comes from `mirrored`, which whatever is
  // built on `skull` therefore needs, as the scarf does.
  const skull = melt(
    0.08,
    ball([0, 1, 0.72], [0.46, 0.25, 0.42]),
    ball([0, 0.76, 0.66], [0.36, 0.26, 0.33]),
    ball([0.26, 1.27, 0.74], 0.165),
  );
  const body = mirrored(
    form(
      trunk,
      grow(0.14, skull),
      ...legs(toadBeast, [0.15, 0.11, 0.075], [0.23, 0.16, 0.075]).map((leg) => grow(0.04, leg)),
    ),
  );
  const toes = LEGS.flatMap((leg) =>
    [-1, 0, 1].map((u) => {
      // The paw's own height is replaced by 0.05, which puts the tip at 0.045. Its bead has that
      // same radius and so just touches the ground.
      const root = legPoint(toadBeast.frame, leg, 'paw').with(1, 0.05);
      const tip = plus(root, [u * 0.13 + 0.02, -0.005, 0.2 - 0.05 * u * u]);
      return joinShapes(rod(root, tip, 0.045, 0.028), bead(tip, 0.045, 6));
    }),
  );
  // Nine probes from inside the head, fanned out to 87 degrees on either side. They start at a
  // height of 0.96 in the middle and 0.896 at the ends, which draws the corners of the mouth down.
  const lip = several(
    9,
    (i) => onSkin(body, [0, 0.96 - 0.004 * (i - 4) ** 2, 0.72], [sin((i - 4) * 0.38), 0, cos((i - 4) * 0.38)]).at,
  );
  const warts = several(16, (i) =>
    bead(
      onSkin(
        body,
        [0, 0.6, i < 11 ? -0.42 - 0.02 * i : 0.36],
        [0.15 + (i % 4) * 0.3, 1, i < 11 ? 0.1 - i * 0.12 : (i - 12) * 0.06],
      ).at,
      0.04 + 0.014 * stray(i),
      5,
    ),
  );
  const knot = [0, 1.26, 0.42];
  const scarfEnds = [1, -1].map((k) => blade(knot, [k * 0.3, 1.6 - 0.05 * (1 - k), 0.3], 0.075, [0, 0.2, 1], 0.04, 4));
  const blanket = { from: -0.44, to: 0.2, middle: 0.72, hang: 0.02, lift: 0.025 };
  const back = ['hips', 'spine', 'chest'];
  const flesh = fleshBones(toadBeast).filter((name) => !name.startsWith('tail'));
  const parts = [
    solid('hide', flesh, 2900, body, {
      cell: 0.022,
      softness: 0.06,
      // Dark, a little lighter where the hide faces up, and pale at the throat: all three
      // smoothsteps are 1 from z 0.8 on, between y 0.55 and 0.86. A spot there that faces straight
      // ahead gets 0.25 + 0.75 = 1.
      tone: ({ y, z, normal }) =>
        0.25 +
        0.15 * normal[1] +
        0.75 * smoothstep(0.5, 0.8, z) * smoothstep(0.95, 0.86, y) * smoothstep(0.45, 0.55, y),
      importance: (_x, y) => (y > 1.15 ? 3 : 1),
    }),
    shaped('hide', both('fore_foot', 'hind_foot'), () => joinShapes(...toes), { pair: true, tone: () => 0.45 }),
    ...onBoth('gold', flesh, ...warts),
    ...on('dark', 'head', cord(0.02, ...lip)),
    ...onBoth('dark', 'head', bead([0.08, 1.11, 1.08], 0.018, 5)),
    ...onBoth('eye', 'head', bead([0.315, 1.285, 0.81], 0.135, 10)),
    ...onBoth('dark', 'head', placed(bead([0, 0, 0], [0.075, 0.028, 0.03]), [0.382, 1.295, 0.914], turn(0, 33, 10))),
    ...on(
      'scarf',
      ['chest', 'neck'],
      strapRound(mirrored(melt(0.14, trunk, skull)), [0, 0.82, 0.44], [0, 0.1, 1], 0.11, 0.016, 18),
      bead(knot, 0.07),
    ),
    shaped('scarf', 'neck', () => strands(scarfEnds, HAIR)),
    shaped('scarf', back, () => thrownOver(trunk, blanket, [0, 0.55]), { pair: true, softness: 0.06 }),
    ...saddle(seat, 'spine'),
    ...stirrups(seat, 'spine'),
    reins(seat, 'spine', [0.45, 0.92, 0.76], 0.42),
  ];
  // The hops must follow the spread, or any walk and run in it would replace them. Walking, he
  // flies for half of each cycle, running for seven eighths.
  const motions = {
    ...fourLegged(toadBeast),
    walk: hopping(toadBeast, 2.5, 0.6, 8 / 24, 0.1),
    run: hopping(toadBeast, MOUNT_GALLOP_SPEED, 0.6, 2 / 24, 0.36),
  };
  const colors = { hide: coat(0x2c2834, 0x484a5e, 0x787488, 0xc8bc9c), scarf: dye(0xc43434), eye: glow(0xf2c233) };
  return mountFigure(toadBeast.rig, 'spine', seat, parts, colors, motions);
}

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
    const a = TURN * t;
    // The sines run on whole turns of `a`, so a cycle ends as it began. At full haste the neck
    // leans 16 degrees forward and the head takes 12 of them back, so that he still looks ahead.
    // `foot` carries all the other bones, so `rear` lifts the whole snail.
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
  const hub = [0, 0.82, -0.12];
  // The lowest ball reaches down to -0.16, so `keepHeights` cuts the foot off at the ground. The
  // frill has its full 0.022 there and is gone at a height of 0.14.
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
    // The spiral makes 2.4 turns while its distance from the hub shrinks to a fifth, from 0.38 to
    // 0.076, and the tube thins in step. Up to `u` 0.22 it stays in the middle plane, then it
    // moves out to 0.27.
    const [angle, far] = [2.5 - u * TURN * 2.4, 0.38 * 0.2 ** u];
    return [
      0.27 * smoothstep(0.22, 1, u),
      hub[1] + far * cos(angle) * (u < 0.3 ? 1.08 : 1),
      hub[2] + far * sin(angle) * 1.2,
      far * 0.92,
    ];
  };
  // Not drawn: it is only the surface on which the moss finds its roots.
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
  // An arc behind the seat. Its ends come round 103 degrees from the rearmost point, slightly
  // ahead of the seat, and lie 0.108 lower than its middle.
  const rail = several(7, (i) =>
    plus(seat, [0.3 * sin((i - 3) * 0.6), 0.22 - 0.012 * (i - 3) ** 2, -0.38 * cos((i - 3) * 0.6)]),
  );
  const lamp = plus(seat, [0.42, 0.2, -0.52]);
  const eye = [0.22, 1.915, 1.12];
  // The 64 in the shell's tone belongs to the 64 of its tube. At steps of 1/64 the tone goes 0.5,
  // 1, 0.5, 0, so a stripe takes four steps and there are sixteen; change both numbers together.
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
  return mountFigure(snailRig, 'shell', seat, parts, colors, {
    idle: sliding(0),
    walk: [1.2, sliding(0.4)],
    run: [0.7, sliding(1)],
    // A held pose, taken at the start of the cycle; `rising` only sets how far he rears, 12
    // degrees at 1.
    leap: (rising) => sliding(0.6, rising)(0),
  });
}
