/*
 * Models a giant out of wound shoots, with thorns, leaves and roses on it and broken pieces caught
 * in the growth. The small builders make one kind of growth apiece, and briarColossus gathers
 * their results beside a palette and passes both to giant, which gives back the Figure. The shoots
 * and thorns of the limbs take their ends from the shared place table, so they follow the joints.
 * The trunk, hands, feet, head, roses and wreckage sit at fixed coordinates and have to be moved
 * by hand if the skeleton changes.
 */
import { coat } from '../../creatures/beastFigure';
import { blade } from '../../creatures/hide';
import { type Figure, type Part, shaped } from '../../kit/body';
import { bead, brick, hoop, joinShapes, placed } from '../../kit/grids';
import { FUR, strands } from '../../kit/locks';
import { along, plus, several, stray, times, turn, type Vec } from '../../kit/maths';
import { glow } from '../../kit/paint';
import { around, claw, horn, on, onBoth, prism, rod, spike } from '../../kit/sketch';
import { giant, place, twist, winding } from './giants';

/**
 * These take radians, whereas turn takes degrees: the six spokes of the wheel below are set with i
 * * 60.
 */
const { PI, cos, sin } = Math;

/** Shoots as thick as a gate, wound round an arm or a leg. */
const twisted = (joints: readonly string[], count: number, far: Vec, girth: Vec, turns: number): Part =>
  shaped(
    'briar',
    joints.slice(0, -1),
    () =>
      twist(
        joints.map((joint) => place[joint]),
        count,
        { far, girth, turns, from: joints.length, steps: 14, sides: 5 },
      ),
    { pair: true, tone: ({ y, normal, up }) => 0.2 + 0.4 * up + 0.3 * normal[1] + 0.05 * sin(y * 31) },
  );

/** The wicker of the trunk, open enough to show what it has swallowed. */
const trunk = (): Part =>
  shaped('briar', ['hips', 'spine', 'chest'], () =>
    joinShapes(
      ...several(12, (i) =>
        winding(
          [
            [0, 0.88, 0],
            [0, 1.08, 0],
            [0, 1.3, 0],
            [0, 1.5, -0.01],
          ],
          {
            far: [0.1, 0.125, 0.17 - 0.02 * (i % 3), 0.07],
            girth: [0.033, 0.033, 0.03, 0.024],
            turns: i % 2 ? 0.42 : -0.42,
            from: (2 * PI * i) / 12,
            steps: 6,
            sides: 6,
          },
        ),
      ),
    ),
  );

/** Hooked, as thorns are, and set all along a limb. */
const thorns = (bind: string, from: Vec, to: Vec, far: number, long: number, count: number) =>
  onBoth(
    'thorn',
    bind,
    ...several(count, (i) => {
      // 2.4 radians is about 137.5 degrees, so neighbouring thorns point well apart and do not
      // form rows down the limb.
      const angle = i * 2.4;
      // The half step keeps roots off the joints: with a count of 5 they sit at 0.1, 0.3, 0.5, 0.7
      // and 0.9 of the way. The push outward is level, whatever the slope of the limb.
      const root = plus(along([from, to], (i + 0.5) / count), [far * cos(angle), 0, far * sin(angle)]);
      // The tip goes out by long and up by 0.55 of it, so a thorn of 0.075 climbs about 0.041.
      return spike(root, plus(root, [long * cos(angle), long * 0.55, long * sin(angle)]), long * 0.26);
    }),
  );

/**
 * Drawn round the origin at unit size, so that turning and scaling do not shift it, then moved to
 * its place. The profile dips from 0.6 to 0.45 before it climbs to 0.8, which folds an inner ring
 * of petals inside the outer one.
 */
const rose = (at: Vec, size: number, lean: number) =>
  placed(
    prism([0, 0, 0], [0.2, -0.2], [0.9, 0.15], [1, 0.6], [0.6, 0.45], [0.5, 0.8], [0.12, 0.7]),
    at,
    turn(20 * stray(at[0] * 9), 0, lean),
    size,
  );

/** It has grown through the seal, the granary and the last cart, and carries their pieces about. */
export function briarColossus(): Figure {
  // A three by three grid of roots: i % 3 steps outward and the whole part of i / 3 steps from
  // back to front. Root 5 is at x 0.22, z 0. The roses pick roots 1, 3, 5 and 7, the middles of
  // the four edges, so reordering this list moves them.
  const thicket = several(
    9,
    (i): Vec => [0.13 + 0.045 * (i % 3), 1.475 + 0.012 * stray(i), 0.05 * (Math.floor(i / 3) - 1)],
  );
  const leaves = (): Part =>
    shaped(
      'leaf',
      'clavicle.l',
      () =>
        strands(
          thicket.flatMap((root, n) =>
            several(4, (i) => {
              // Four leaves stand a quarter turn apart, and adding n twists the whole sprig so
              // that neighbouring roots do not match.
              const out = [sin(i * 1.57 + n), 0.5 + 0.3 * stray(i + n), cos(i * 1.57 + n)];
              return blade(root, plus(root, times(out, 0.066)), 0.028, [0, 1, 0.2], 0.01, 2);
            }),
          ),
          FUR,
        ),
      { pair: true, tone: ({ along: far }) => far },
    );
  const crown = several(7, (i) => {
    // Runs from -1 through 0 to 1 over the seven horns; squaring it below treats both sides alike.
    const k = (i - 3) / 3;
    // The middle tip reaches 2.08, while the outermost stop at 1.82 and stand 0.36 to the side.
    return horn(
      0.03,
      [0.05 * k, 1.68, -0.02],
      [0.15 * k, 1.8 - 0.05 * k * k, -0.05],
      [0.28 * k, 1.94 - 0.12 * k * k, 0.01],
      [0.36 * k, 2.08 - 0.26 * k * k, 0.08],
    );
  });
  return giant({
    colors: {
      briar: coat(0x2c1828, 0x5c2c44, 0x98586c),
      thorn: 0xe8d0a0,
      leaf: coat(0x2c5c28, 0x64a038, 0xb4d860),
      rose: coat(0x8c1028, 0xe02840, 0xff7880),
      stone: coat(0x6c6860, 0xa8a294, 0xd8d2c0),
      wood: 0x9c7044,
      spark: glow(0x98f838),
    },
    parts: [
      [
        trunk(),
        twisted(
          ['clavicle.l', 'upperarm.l', 'forearm.l', 'hand.l'],
          4,
          [0.02, 0.036, 0.03, 0.03],
          [0.03, 0.034, 0.028],
          1.4,
        ),
        twisted(['hips', 'thigh.l', 'shin.l', 'foot.l'], 4, [0.03, 0.04, 0.032, 0.034], [0.026, 0.036, 0.03], 1.1),
        leaves(),
      ],
      thorns('upperarm.l', place['upperarm.l'], place['forearm.l'], 0.05, 0.075, 5),
      thorns('forearm.l', place['forearm.l'], place['hand.l'], 0.045, 0.08, 5),
      thorns('thigh.l', place['thigh.l'], place['shin.l'], 0.055, 0.06, 4),
      onBoth(
        'briar',
        'hand.l',
        bead([0.44, 0.885, 0], [0.037, 0.068, 0.045], 7),
        ...several(4, (i) =>
          claw(0.02, [0.445, 0.87, (i - 1.5) * 0.03], [0.49, 0.79, (i - 1.5) * 0.045], [0.43, 0.68, (i - 1.5) * 0.05]),
        ),
      ),
      onBoth(
        'briar',
        'foot.l',
        around(5, horn(0.042, [0, 0.13, 0.02], [0, 0.05, 0.08], [0, 0.006, 0.17]), [0.115, 0, 0.02]),
      ),
      on('spark', 'chest', bead([0, 1.26, 0.01], [0.075, 0.1, 0.07], 8)),
      on('dark', 'spine', bead([0, 1.05, 0], [0.08, 0.12, 0.07], 7)),
      // A knot for a head, with a hollow for its light.
      on('briar', 'head', bead([0, 1.62, 0.02], [0.085, 0.105, 0.09], 9), ...crown),
      on(
        'briar',
        'head',
        ...several(5, (i) =>
          winding(
            [
              [-0.09, 1.53 + i * 0.045, 0.02],
              [0, 1.52 + i * 0.045, 0.1],
              [0.09, 1.53 + i * 0.045, 0.02],
            ],
            { far: [0.008, 0.008], girth: [0.014, 0.019, 0.014], turns: 1, from: i, steps: 6 },
          ),
        ),
      ),
      onBoth(
        'spark',
        'head',
        placed(bead([0, 0, 0], [0.028, 0.013, 0.014], 10), [0.042, 1.645, 0.108], turn(0, 0, 22)),
      ),
      onBoth(
        'rose',
        'clavicle.l',
        ...[1, 3, 5, 7].map((i) => rose(plus(thicket[i], [0, 0.026, 0.012]), 0.036, 10 - i * 9)),
      ),
      // Half of the round lid that lay on the seal.
      on(
        'stone',
        'chest',
        placed(
          joinShapes(
            ...several(6, (i) =>
              placed(brick([0, 0.2, 0], [0.062, 0.13, 0.035]), [0, 0, 0], turn(0, 0, (i - 2.6) * 32)),
            ),
          ),
          [0.02, 1.36, -0.16],
          turn(-10, 0, -9),
          [0.7, 1, 0.7],
        ),
      ),
      on(
        'wood',
        'clavicle.r',
        placed(
          joinShapes(
            hoop(0.1, 0.009, 0.01, 12),
            ...several(6, (i) => placed(rod([0, 0, 0], [0, 0, 0.1], 0.007), [0, 0, 0], turn(0, i * 60))),
          ),
          [-0.24, 1.45, 0.02],
          turn(24, 0, 62),
        ),
      ),
    ],
  });
}
