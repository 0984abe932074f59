// A toad's flesh and its hop, for the wild ones and for the one that is ridden.

import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { type Part, shaped, solid } from '../kit/body';
import { ball, form, grow, melt, mirrored } from '../kit/field';
import { pawPath } from '../kit/gait';
import { bead, joinShapes, placed } from '../kit/grids';
import { curve, minus, plus, several, stray, turn } from '../kit/maths';
import { both, type Motion } from '../kit/rig';
import { cord, on, onBoth, rod } from '../kit/sketch';
import { legs } from './beastParts';
import type { Clips } from './looseClips';
import { type Beast, beastOf, fleshBones, LEGS, legPoint, onSkin } from './quadruped';
import { standing } from './quadrupedClips';

/**
 * Gives a toad its frame, flesh, tongue and hop. The frame feeds the fields, which melt into
 * `toadBody`; `toadParts` then casts lips and warts on to that body. `hopping` makes a looped
 * motion from a few measures and works for whatever beast it is given. `flickTongue` edits clips
 * that exist already, so it has to run after they are made, and it is what moves the jaw that
 * `toadTongue` hangs its tip on.
 */
const { PI, cos, max, sin } = Math;
const TURN = 2 * PI;

/**
 * The four tail points lie within 0.07 of each other: a toad shows no tail, but the frame still
 * has the joints. `toadParts` leaves them out of the flesh.
 */
export const toadBeast = beastOf({
  strikes: 'toad',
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
export function hopping(
  beast: Beast,
  speed: number,
  seconds: number,
  grounded: number,
  high: number,
): readonly [number, Motion] {
  const stand = standing(beast);
  // The hind pair lands half a stance after the fore and stays as long, so it leaves at 1.5
  // stances. With `grounded` at 0.4 the hands are down from 0 to 0.4, the feet from 0.2 to 0.6,
  // and the flight fills the rest. `grounded` must stay below 2/3, or no time is left to fly and
  // the division below fails.
  const landsAt = { fore: 0, hind: grounded / 2 };
  const leaves = grounded * 1.5;
  const motion: Motion = (t) => {
    const flight = max(0, (t - leaves) / (1 - leaves));
    // A parabola that is 0 at both ends and `high` in the middle, so the body leaves the ground
    // and meets it without a jump.
    const lift = high * 4 * flight * (1 - flight);
    const pitch = -40 * high * sin(TURN * flight);
    // On the ground the body sinks by up to 0.07 and is level again at take-off; the `min` holds
    // it there through the flight. The head turns back 40% of the pitch, to stay steadier than the
    // hips.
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
      // Before its pair has landed the phase is below zero, as far as -`grounded` / 2 for the hind
      // feet at t 0.
      const paw = pawPath(t - landsAt[leg], { speed, seconds, stance: grounded }, step);
      // The paws rise a tenth more than the body, so the legs tuck, and the hind ones trail
      // behind. With `lift` at 0 nothing is added, which leaves planted feet to `pawPath`.
      return { ...paw, y: paw.y + lift * 1.1, z: paw.z - (leg === 'hind' ? 1.2 * lift : 0) };
    });
  };
  return [seconds, motion];
}

export const toadTrunk = melt(0.18, ball([0, 0.7, 0.12], [0.4, 0.41, 0.55]), ball([0, 0.56, -0.42], [0.38, 0.36, 0.4]));
export const toadSkull = melt(
  0.08,
  ball([0, 1, 0.72], [0.46, 0.25, 0.42]),
  ball([0, 0.76, 0.66], [0.36, 0.26, 0.33]),
  ball([0.26, 1.27, 0.74], 0.165),
);
export const toadBody = mirrored(
  form(
    toadTrunk,
    grow(0.14, toadSkull),
    ...legs(toadBeast, [0.15, 0.11, 0.075], [0.23, 0.16, 0.075]).map((leg) => grow(0.04, leg)),
  ),
);

const TONGUE = 1.25; // metres that it shoots out
/**
 * Share of the reach against share of the clip: in until 0.38, fully out from 0.45 to 0.5, home by
 * 0.6. That hold is a twentieth of the clip, so it takes some 21 even keys to be sure of catching
 * it.
 */
const flick = curve([0, 0], [0.38, 0], [0.45, 1], [0.5, 1], [0.6, 0], [1, 0]);

/** Curled up behind the lips. Its tip goes with the jaw, which carries no flesh of a toad's, and the rest stretches. */
export const toadTongue = () =>
  shaped(
    'tongue',
    (_x, _y, z) => ({ jaw: +(z > 0.88), head: +(z <= 0.88) }),
    () =>
      joinShapes(rod([0, 0.94, 0.76], [0, 0.94, 0.96], 0.08, 0.06, 6), bead([0, 0.94, 0.96], [0.15, 0.075, 0.1], 6)),
    { shade: () => 0.8 },
  );

/** Every clip says where the tongue is, or a toad that dies with it out would keep it so. */
export function flickTongue(clips: Clips): void {
  const { jaw, head } = toadBeast.rig.place;
  for (const [name, { times, moves }] of Object.entries(clips)) {
    const out = (t: number) => (name === 'Attack_2' ? TONGUE * flick(t) : 0);
    // Replaces whatever the clip had for the jaw, with the jaw's place measured from the head as
    // rest. Time is read from the key's index, so the keys have to be evenly spaced, and
    // `Attack_2` needs at least two.
    moves.jaw = several(times.length, (i) => plus(minus(jaw, head), [0, 0, out(i / (times.length - 1))])).flat();
  }
}

export function toadParts(wartSwatch: string): Part[] {
  const toes = LEGS.flatMap((leg) =>
    [-1, 0, 1].map((u) => {
      // `with` copies the point, so the frame keeps its own height.
      const root = legPoint(toadBeast.frame, leg, 'paw').with(1, 0.05);
      // The middle toe reaches 0.2 forward and the outer ones 0.15. The tip ends at height 0.045,
      // the radius of its bead, so it just touches the ground.
      const tip = plus(root, [u * 0.13 + 0.02, -0.005, 0.2 - 0.05 * u * u]);
      return joinShapes(rod(root, tip, 0.045, 0.028), bead(tip, 0.045, 6));
    }),
  );
  // Nine rays fanned almost from ear to ear. The square drops the corners by 0.064, which turns
  // the mouth down. Both sides are covered already, so the cord is not mirrored.
  const lip = several(
    9,
    (i) => onSkin(toadBody, [0, 0.96 - 0.004 * (i - 4) ** 2, 0.72], [sin((i - 4) * 0.38), 0, cos((i - 4) * 0.38)]).at,
  );
  // The first eleven go down the back, their rays leaning further to the rear each time; the last
  // five start at z 0.36 and sit over the shoulders.
  const warts = several(16, (i) =>
    bead(
      onSkin(
        toadBody,
        [0, 0.6, i < 11 ? -0.42 - 0.02 * i : 0.36],
        [0.15 + (i % 4) * 0.3, 1, i < 11 ? 0.1 - i * 0.12 : (i - 12) * 0.06],
      ).at,
      0.04 + 0.014 * stray(i),
      5,
    ),
  );
  const flesh = fleshBones(toadBeast).filter((name) => !name.startsWith('tail'));
  return [
    solid('hide', flesh, 2900, toadBody, {
      cell: 0.022,
      softness: 0.06,
      // The pale throat needs all three steps at once: forward of z 0.5, below 0.95 and above
      // 0.45. At full strength it adds 0.75 to the 0.25 of the hide.
      tone: ({ y, z, normal }) =>
        0.25 +
        0.15 * normal[1] +
        0.75 * smoothstep(0.5, 0.8, z) * smoothstep(0.95, 0.86, y) * smoothstep(0.45, 0.55, y),
      importance: (_x, y) => (y > 1.15 ? 3 : 1),
    }),
    shaped('hide', both('fore_foot', 'hind_foot'), () => joinShapes(...toes), { pair: true, tone: () => 0.45 }),
    ...onBoth(wartSwatch, flesh, ...warts),
    ...on('dark', 'head', cord(0.02, ...lip)),
    ...onBoth('dark', 'head', bead([0.08, 1.11, 1.08], 0.018, 5)),
    ...onBoth('eye', 'head', bead([0.315, 1.285, 0.81], 0.135, 10)),
    ...onBoth('dark', 'head', placed(bead([0, 0, 0], [0.075, 0.028, 0.03]), [0.382, 1.295, 0.914], turn(0, 33, 10))),
  ];
}
