// Blows that only KAL7's classes strike, on the joints that all people share.
import type { ArtRow } from '../../pipeline/artRow';
import { writeGlb } from '../kit/glb';
import { glbJoints } from '../kit/rig';
import { type Act, act, blow, ON_GUARD, ON_GUARD_WITH_STAFF, trunk } from '../people/acts';
import { actClips } from '../people/clips';
import { humanRig } from '../people/rig';

const acts: Record<string, Act> = {
  /** Both hands carry it from one side to the other. */
  Wide_Cut: blow(0.88, 1.1, (at) => [
    [
      0.22,
      { ...trunk(-92, -2), armR: [-96, -62, -6], handR: [50, 30, -60], armL: [-84, 40, -30], handL: [40, 30, 0, 1] },
    ],
    [at - 0.055, { armR: [-94, -46, -14], handR: [30, 50, -70], armL: [-84, 38, -30] }],
    [at, { ...trunk(18, 18), armR: [-88, -2, -24], handR: [10, 80, -70], armL: [-78, 30, -36], handL: [26, 40, 0, 1] }],
    [at + 0.1, { ...trunk(90, 22), armR: [-70, 44, -26], handR: [16, 80, -60], armL: [-58, 10, -30] }],
    [0.68, { ...trunk(30, 20), armR: [-32, 16, -12], handR: [50, 48, -20] }],
  ]),
  Ground_Slam: blow(1, 1.25, (at) => [
    [0.14, { armR: [-60, 14, -30], armL: [-60, 22, -34], handL: [50, 30, 0, 1] }],
    [0.32, { ...trunk(-16, -36), armR: [-172, 0, -30], handR: [72, 36], armL: [-168, 0, -36], handL: [76, 40, 0, 1] }],
    [at - 0.06, { armR: [-142, 6, -36], handR: [42, 44], armL: [-136, 10, -40] }],
    [at, { ...trunk(6, 54), armR: [-72, 8, -36], handR: [10, 62], armL: [-62, 20, -40], handL: [24, 40, 0, 1] }],
    [at + 0.16, { ...trunk(10, 62), armR: [-56, 8, -36], handR: [10, 52], armL: [-46, 20, -40] }],
  ]),
  Rising_Cut: blow(0.8, 1, (at) => [
    [0.2, { ...trunk(-58, 38), armR: [26, -16, 8], handR: [60, 60, -40], armL: [-20, 30, -20], handL: [60, 20, 0, 1] }],
    [at - 0.05, { armR: [-20, -20, 4], handR: [40, 60, -50] }],
    [
      at,
      { ...trunk(30, -8), armR: [-104, -14, -14], handR: [14, 66, -40], armL: [-20, 0, 18], handL: [50, 0, 0, 0.8] },
    ],
    [at + 0.1, { ...trunk(52, -24), armR: [-152, 10, -6], handR: [24, 50, -20], armL: [10, 0, 30] }],
  ]),
  /** The point goes ahead, and the back hand follows it. */
  Spear_Thrust: blow(0.66, 1.3, (at) => [
    [0.16, { ...trunk(-70, 4), armR: [44, 0, 10], handR: [104, 64], armL: [-72, 16, -12], handL: [36, 0, 0, 1] }],
    [at, { ...trunk(54, 24), armR: [-100, -38, -22], handR: [8, 88], armL: [-92, 16, -20], handL: [20, 0, 0, 1] }],
    [at + 0.1, { ...trunk(60, 30), armR: [-104, -42, -22], handR: [6, 86], armL: [-94, 14, -20] }],
  ]),
  /** Aimed at the clouds: what is shot comes down by itself. */
  Shoot_High: act(
    0.9,
    [0, ON_GUARD],
    [
      0.2,
      {
        ...trunk(-20, -18),
        head: [-30, 10, 0],
        armR: [-104, 26, -16],
        handR: [34, 2],
        armL: [-122, 12, -28],
        handL: [22, 0, 0, 0.6],
      },
    ],
    [0.42, { ...trunk(-22, -20), head: [-32, 10, 0], armR: [-106, 28, -16], handR: [32, 2], armL: [-124, 12, -28] }],
    [0.5, { ...trunk(-26, -30), armR: [-112, 28, -16], handR: [52, 0], armL: [-132, 12, -28] }],
    [0.68, { ...trunk(-20, -14), armR: [-90, 26, -16], handR: [36, 4], armL: [-104, 12, -28], handL: [26, 0, 0, 0.6] }],
  ),
  Palm_Push: act(
    0.84,
    [0, ON_GUARD_WITH_STAFF],
    [
      0.2,
      {
        ...trunk(-34, -8),
        armL: [-30, 34, -20],
        handL: [112, -30, 0, 0],
        armR: [-30, 20, -12],
        handR: [104, 30],
        move: [0, -0.1, -0.06],
      },
    ],
    [
      0.38,
      {
        ...trunk(20, 16),
        armL: [-94, -6, -16],
        handL: [4, -70, 10, -0.8],
        armR: [-78, 10, -18],
        handR: [34, 44],
        move: [0, -0.12, 0.12],
        cloak: [26],
      },
    ],
    [
      0.6,
      {
        ...trunk(16, 14),
        armL: [-92, -4, -16],
        handL: [8, -64, 10, -0.6],
        armR: [-74, 10, -18],
        handR: [38, 44],
        move: [0, -0.1, 0.1],
      },
    ],
  ),
  Sky_Call: act(
    1,
    [0, ON_GUARD_WITH_STAFF],
    [
      0.2,
      {
        ...trunk(-20, 16),
        armR: [-20, 10, -6],
        handR: [100, 30],
        armL: [-24, 10, -8],
        handL: [90, 0, 0, 0.4],
        move: [0, -0.12, 0],
      },
    ],
    [
      0.45,
      {
        ...trunk(14, -18),
        head: [-26, 0, 0],
        armR: [-166, 0, 2],
        handR: [10, 60],
        armL: [-40, -20, 40],
        handL: [30, -50, 0, -0.7],
        move: [0, 0, 0],
        cloak: [24],
      },
    ],
    [
      0.74,
      {
        ...trunk(12, -16),
        head: [-24, 0, 0],
        armR: [-162, 0, 4],
        handR: [12, 60],
        armL: [-36, -20, 44],
        handL: [34, -50, 0, -0.6],
      },
    ],
  ),
};

export const rows: ArtRow[] = [
  {
    path: '/models/animations/kal7.glb',
    wave: 3,
    make: () => writeGlb({ nodes: [{ name: 'clips' }], joints: glbJoints(humanRig), clips: actClips(acts) }),
  },
];
