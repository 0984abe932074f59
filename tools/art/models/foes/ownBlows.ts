// Blows by which one knows a giant from afar, even as a shadow. Each kind has two, and no two kinds share one.
// They are worked out when asked for, else every family would carry them all.
import type { Vec } from '../kit/maths';
import { type Act, act, blow, ON_GUARD, type Some, trunk } from '../people/acts';
import { type Blows, during, slam } from '../people/foeActs';
import type { Key } from '../people/posing';

const { PI, cos, sin } = Math;
/** Of fingers spread to claw. */
const CLAWS = -0.6;

/** From the guard and back to it; `keys` is given the moment of the blow. */
const fromGuard = (seconds: number, keys: (at: number) => Key[]): Act =>
  act(seconds, [0, ON_GUARD], ...during(seconds, keys));

/** All arm: a lash from far behind that stays low and whips back, and a rake from the ground to above his head. */
export const trollBlows = (): Blows => [
  fromGuard(1, (at) => [
    [
      at * 0.6,
      {
        ...trunk(-84, 20),
        move: [-0.08, -0.3, -0.16],
        armR: [-10, 0, 44],
        handR: [10],
        armL: [-60, 30, 0],
        handL: [40, 0, 0, 0],
        footL: [0.13, 0.1, 0.3, -10, 0],
      },
    ],
    [at * 0.84, { ...trunk(-92, 24), move: [-0.06, -0.34, -0.1], armR: [0, 0, 46], handR: [40] }],
    [at * 0.94, { footL: [0.14, 0, 0.56, 0, 0] }],
    [at, { ...trunk(20, 40), move: [0.03, -0.3, 0.26], armR: [-96, -2, 0], handR: [2], armL: [20, 0, 30] }],
    [at * 1.2, { ...trunk(88, 34), armR: [-70, 56, 0], handR: [60], armL: [46, 0, 36] }],
    [at * 1.34, { ...trunk(80, 30), move: [0.03, -0.3, 0.24], armR: [-64, 50, 0], footL: [0.14, 0, 0.56, 0, 0] }],
    [at * 1.66, { ...trunk(-50, 18), armR: [-30, 0, 60], handR: [4], armL: [-20, 0, 10] }],
    [at * 1.84, { ...trunk(-60, 16), armR: [-20, 0, 56], handR: [40], footL: [0.13, 0.06, 0.36] }],
  ]),
  fromGuard(1.05, (at) => [
    [
      at * 0.6,
      {
        ...trunk(-46, 44),
        move: [-0.06, -0.3, -0.14],
        armR: [34, 0, 20],
        handR: [10],
        armL: [-80, 0, 20],
        handL: [30, 0, 0, 0],
      },
    ],
    [at * 0.82, { ...trunk(-56, 48), move: [-0.06, -0.33, -0.16], armR: [46, 0, 22], handR: [10] }],
    [at * 0.92, { ...trunk(-26, 32), move: [-0.02, -0.2, 0], armR: [-20, 0, 16], handR: [50] }],
    [at, { ...trunk(10, 14), move: [0, -0.1, 0.2], armR: [-88, 0, 0], handR: [4], armL: [0, 0, 30] }],
    [
      at * 1.22,
      {
        ...trunk(44, -36),
        move: [0.04, 0.02, 0.26],
        armR: [-176, 0, 6],
        handR: [6],
        armL: [40, 0, 50],
        footR: [0.14, 0.05, -0.16, 50, 20],
      },
    ],
    [at * 1.5, { ...trunk(36, -30), move: [0.02, -0.04, 0.16], armR: [-190, 0, 10], handR: [70] }],
  ]),
];

/** Belly first he leaps, and all of him comes down at once. */
const stomp = (): Act =>
  fromGuard(1.2, (at) => {
    const planted = (ahead: number): Some => ({ footL: [0.2, 0, ahead, 0, 14], footR: [0.2, 0, ahead, 0, 14] });
    const wide: Some = { armR: [10, 0, 92], handR: [30, 30], armL: [10, 0, 92], handL: [30, 0, 0, 1] };
    return [
      [at * 0.4, { ...trunk(0, 34), move: [0, -0.36, -0.06], armR: [-20, 0, 50], handR: [70, 30], armL: [-20, 0, 50] }],
      [at * 0.52, { footL: ON_GUARD.footL, footR: ON_GUARD.footR }],
      [
        at * 0.78,
        {
          ...trunk(0, -34),
          ...wide,
          move: [0, 0.5, 0.1],
          footL: [0.24, 0.62, 0.2, 20, 16],
          footR: [0.24, 0.62, 0.1, 20, 16],
        },
      ],
      [at, { ...trunk(0, -14), move: [0, -0.24, 0.36], ...planted(0.32), armR: [0, 0, 100], armL: [0, 0, 100] }],
      [at + 0.09, { ...trunk(0, 34), move: [0, -0.46, 0.3], armR: [-30, 0, 50], handR: [60, 30], armL: [-30, 0, 50] }],
      [at + 0.2, { ...trunk(0, 14), move: [0, -0.28, 0.28] }],
      [at + 0.3, { ...trunk(0, 24), move: [0, -0.36, 0.26], ...planted(0.32), armR: [-30, 0, 30], armL: [-30, 0, 30] }],
      [at + 0.46, { footL: [0.14, 0, 0.3], footR: [0.16, 0.1, 0.1, 0, 30] }],
    ];
  });

export const ogreBlows = (): Blows => [slam(), stomp()];

/** He roars with his arms flung up, and claws crosswise through whoever stands there; or charges with his horns. */
export const yetiBlows = (): Blows => [
  blow(1.25, 0.9, (at) => {
    const flung: Some = {
      armR: [-20, 0, 118],
      handR: [34, 0, 0, CLAWS],
      armL: [-20, 0, 118],
      handL: [34, 0, 0, CLAWS],
    };
    return [
      [at * 0.24, { ...trunk(0, 34), armR: [-50, 30, 0], armL: [-50, 30, 0] }],
      [at * 0.58, { ...trunk(0, -40), ...flung, head: [-14, 0, 0] }],
      [at * 0.72, { ...trunk(0, -44), head: [-20, 14, 0] }],
      [at * 0.86, { ...trunk(0, -44), ...flung, head: [-18, -10, 0] }],
      [
        at,
        {
          ...trunk(0, 40),
          armR: [-104, 8, 10],
          handR: [6, 0, 0, CLAWS],
          armL: [-104, 8, 10],
          handL: [6, 0, 0, CLAWS],
        },
      ],
      [
        at + 0.1,
        {
          ...trunk(0, 56),
          armR: [-90, 56, -6],
          handR: [24, 0, 0, CLAWS],
          armL: [-90, 56, -6],
          handL: [24, 0, 0, CLAWS],
        },
      ],
      [at + 0.3, { ...trunk(0, 44), armR: [-70, 46, -6], armL: [-70, 46, -6] }],
    ];
  }),
  fromGuard(1.15, (at) => [
    [
      at * 0.56,
      {
        ...trunk(0, 74),
        move: [0, -0.24, -0.2],
        armR: [-92, 0, 14],
        handR: [30, 0, 0, 1],
        armL: [-92, 0, 14],
        handL: [30, 0, 0, 1],
      },
    ],
    [
      at * 0.84,
      { ...trunk(0, 78), head: [-10, 0, 0], move: [0, -0.28, -0.32], armR: [-104, 0, 18], armL: [-104, 0, 18] },
    ],
    [at, { ...trunk(0, 56), head: [-50, 0, 0], move: [0, -0.2, 0.42], armR: [10, 0, 34], armL: [10, 0, 34] }],
    [at + 0.12, { ...trunk(0, -20), head: [-44, 0, 0], move: [0, -0.04, 0.42], armR: [40, 0, 50], armL: [40, 0, 50] }],
    [at + 0.28, { ...trunk(0, 0), move: [0, -0.14, 0.24] }],
  ]),
];

/** Stiff from root to crown, he tips over his toes. */
function tipped(by: number, bow = 0): Some {
  const angle = (by * PI) / 180;
  return {
    hips: [by, 0, 0],
    spine: [bow, 0, 0],
    chest: [bow, 0, 0],
    head: [0, 0, 0],
    move: [0, 0.86 * (cos(angle) - 1), 0.86 * sin(angle)],
  };
}
/** Bent by a storm that comes from one side. */
const blown = (toRight: number, left: number, bend: number): Some => ({
  hips: [bend * 0.3, left * 0.4, toRight * 0.3],
  spine: [bend * 0.4, left * 0.3, toRight * 0.4],
  chest: [bend * 0.3, left * 0.3, toRight * 0.4],
  head: [0, 0, 0],
});

/** He falls like a felled tree, and rights himself slowly; or bends aside as in a storm, and his boughs sweep back. */
export const treantBlows = (): Blows => {
  const rooted = (heels = 0): Some => ({ footL: [0.1, 0, 0.04, heels, 14], footR: [0.1, 0, -0.04, heels, 18] });
  const boughs = (left: Vec, right: Vec): Some => ({ armL: left, armR: right, handL: [16], handR: [16] });
  const even = (swing: number, raise: number) => boughs([swing, 0, raise], [swing, 0, raise]);
  return [
    fromGuard(1.5, (at) => [
      [at * 0.26, rooted()],
      [at * 0.5, { ...tipped(-22, -9), ...even(-30, 60) }],
      [at * 0.64, { ...tipped(-25, -10), ...even(-34, 66) }],
      [at * 0.8, { ...tipped(-4, -7), ...rooted() }],
      [at * 0.91, { ...tipped(18, -3), ...even(-70, 64) }],
      [at, { ...tipped(46, 5), ...even(-120, 24), ...rooted(30) }],
      [at + 0.1, { ...tipped(41, 2), ...even(-100, 40) }],
      [at + 0.2, tipped(47, 4)],
      [at + 0.36, { ...tipped(40, 2), ...rooted(24) }],
    ]),
    fromGuard(1.4, (at) => [
      [at * 0.26, rooted()],
      [at * 0.62, { ...blown(56, -40, 0), move: [-0.1, -0.06, -0.04], ...boughs([-96, 70, 0], [-20, 0, 84]) }],
      [at * 0.82, { ...blown(62, -48, 0), move: [-0.12, -0.08, -0.04], ...boughs([-96, 76, 0], [-10, 0, 96]) }],
      [at, { ...blown(0, 6, 46), move: [0, -0.12, 0.1], ...boughs([-110, 10, 0], [-110, 10, 0]) }],
      [at * 1.22, { ...blown(-58, 46, 10), move: [0.12, -0.08, 0.04], ...boughs([-10, 0, 96], [-96, 76, 0]) }],
      [at * 1.5, { ...blown(-46, 36, 8), ...rooted(), ...boughs([0, 0, 70], [-80, 60, 0]) }],
    ]),
  ];
};
