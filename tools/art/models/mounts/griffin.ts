// A griffin: a hawk to the shoulders, a lion behind, and wings the grey of a storm.
import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { coat } from '../creatures/beastFigure';
import { claws, legs, paws } from '../creatures/beastParts';
import { hawkHead } from '../creatures/hawk';
import { strapRound, thrownOver } from '../creatures/hide';
import { overlay } from '../creatures/looseClips';
import { beastOf, fleshBones, onSkin } from '../creatures/quadruped';
import { featherWing, type Wing, winged, wingTurns } from '../creatures/wings';
import { type Figure, lockShade, shaped, solid } from '../kit/body';
import { ball, chain, form, grow, limb, melt, mirrored } from '../kit/field';
import { FUR, strands, tuft } from '../kit/locks';
import { between, several } from '../kit/maths';
import { dye } from '../kit/paint';
import { on } from '../kit/sketch';
import { fourLegged, mountFigure, seatOf } from './mountFigure';
import { reins, saddle, stirrups } from './tack';

const { PI, cos, sin } = Math;
const BACK = ['hips', 'spine', 'chest'];

/**
 * The leg length also sets the pace: fourLegged multiplies its cycles by it, so 1.4 makes a walk
 * of about 0.76 seconds and a run of about 0.52.
 */
const beast = beastOf({
  legs: 1.4,
  track: 0.22,
  fore: 0.54,
  hind: -0.54,
  back: 1.15,
  girth: 0.25,
  neck: [0, 1.32, 0.68],
  head: [0, 1.78, 0.96],
  jaw: [0, 1.76, 1.1],
  nose: [0, 1.8, 1.36],
  ear: [0.1, 1.95, 0.96],
  tail: [
    [0, 1.25, -0.8],
    [0, 1, -1.1],
    [0, 0.8, -1.38],
    [0, 0.92, -1.7],
  ],
});
/**
 * Both the feathers and the wing joints are made from these points, so the two can't drift apart
 * when the wing is reshaped.
 */
const wing: Wing = {
  shoulder: [0.24, 1.36, 0.58],
  wrist: [0.78, 1.88, 0.62],
  edge: [
    [1.52, 2.27, 0.16],
    [1.52, 1.82, -0.22],
    [1.05, 1.44, -0.2],
    [0.56, 1.28, 0.1],
  ],
};

/** It runs with them spread, and beats them only in the air. */
function wingsIn(clip: string, t: number) {
  // One turn for t from 0 to 1, so every swing below ends where it began and the clips loop
  // without a jump.
  const a = 2 * PI * t;
  if (clip === 'Run') return wingTurns(-24 + 8 * sin(a), 6, -8 + 8 * sin(a - 1));
  // The jump beats widely, its first angle going from 4 down to -56 and back, while the fall only
  // wavers between -18 and -34. The last angle trails by one radian, so the wing doesn't move as a
  // stiff board.
  if (clip === 'Jump' || clip === 'Fall')
    return wingTurns(-26 + (clip === 'Jump' ? 30 : 8) * cos(a), -8, 14 * cos(a - 1));
  return wingTurns(1.5 * sin(a), 12);
}

export function griffin(): Figure {
  const seat = seatOf('stormfeather_griffin');
  const head = hawkHead([0, 1.83, 1.02], 0.18);
  // The neck is built between these two points, and the rows of hackles are spaced along the same
  // line.
  const [nape, poll] = [
    [0, 1.22, 0.58],
    [0, 1.74, 0.95],
  ];
  const trunk = melt(
    0.14,
    ball([0, 1.08, 0.44], [0.3, 0.37, 0.36]),
    ball([0, 1.14, -0.04], [0.25, 0.26, 0.44]),
    ball([0, 1.14, -0.54], [0.26, 0.26, 0.3]),
  );
  const front = melt(0.08, trunk, limb(nape, poll, 0.27, 0.155));
  // Each radius is paired with a tail point by index, so there must be four of both. The last
  // swells again to 0.06 under the tassel.
  const tail = chain(...beast.frame.tail.map((point, i) => [...point, [0.06, 0.042, 0.036, 0.06][i]]));
  const limbs = [...legs(beast, [0.16, 0.11, 0.062], [0.21, 0.12, 0.07]), ...paws(beast, 1.7)];
  const body = mirrored(form(front, grow(0.04, head.skull), grow(0.05, tail), ...limbs.map((leg) => grow(0.05, leg))));
  const hackles = several(36, (i) => {
    // Six rows of six. Odd rows are turned by 0.25 so that their tufts cover the gaps of the row
    // above; tuft 7 is in row 1 at 0.58 + 0.25 = 0.83. The angles span only half a turn, as the
    // strands are mirrored.
    const [row, angle] = [Math.floor(i / 6), (i % 6) * 0.58 + (Math.floor(i / 6) % 2) * 0.25];
    // The direction circles square to the slope of the neck, from the throat at angle 0 round to
    // the back near a half turn.
    const { at } = onSkin(front, between(poll, nape, row * 0.22), [sin(angle), -0.58 * cos(angle), 0.82 * cos(angle)]);
    return tuft(front, at, [0, -1, -0.6], 0.26, 0.07 + row * 0.005, 0.045);
  });
  const tassel = several(4, (i) =>
    tuft(tail, [0.05 * sin(i), 0.88 + 0.05 * cos(i), -1.6], [0, 0.3, -1], 0.2, 0.05, 0.08),
  );
  const blanket = { from: -0.34, to: 0.26, middle: 1.14, hang: 0.1, lift: 0.028 };
  // Both steps must be passed, so the forelegs stay lion below 0.5 however far forward they are.
  // At y = 1.1 and z = 0.21 the result is 0.5 * 1, halfway between the two coats.
  const isHawk = (y: number, z: number) => smoothstep(0.12, 0.3, z) * smoothstep(0.5, 0.62, y);
  const parts = [
    solid('fur', fleshBones(beast), 2700, body, {
      cell: 0.019,
      softness: 0.045,
      tone: ({ y, z, normal }) => 0.3 + 0.08 * normal[1] + 0.7 * isHawk(y, z),
      importance: (_x, y) => (y > 1.7 ? 3 : 1),
    }),
    shaped('plume', ['chest', 'neck', 'head'], () => strands(hackles, FUR, { mirror: true }), {
      softness: 0.045,
      // Hackles pale towards the head: a root at height 1.22 gives about 0.67 and one at 1.74
      // about 1.06, each losing 0.15 by its tip.
      tone: ({ along, root }) => root[1] * 0.75 - 0.25 - 0.15 * along,
      shade: lockShade,
    }),
    shaped('plume', 'tail_3', () => strands(tassel, FUR, { mirror: true }), { tone: () => 0.1, shade: lockShade }),
    ...head.face(body, 'plume'),
    claws(beast, 1.9),
    ...featherWing(wing, 'plume', 0.075),
    shaped('cloth', BACK, () => thrownOver(trunk, blanket, [0, 0.88]), { pair: true, softness: 0.06 }),
    shaped('steel', BACK, () => thrownOver(trunk, blanket, [0.88, 1]), { pair: true, softness: 0.06 }),
    ...on('cloth', 'head', strapRound(mirrored(head.skull), [0, 1.82, 1], [0, 0, 1], 0.04, 0.014)),
    ...saddle(seat, 'spine', 'leather', 'steel'),
    ...stirrups(seat, 'spine', 'steel'),
    reins(seat, 'spine', [0.16, 1.76, 1.02], 0.25),
  ];
  const colors = {
    fur: coat(0x8a6238, 0xc89c58, 0xdccca8, 0xf0f0f0),
    plume: coat(0x3c4660, 0x68788e, 0xa8b4c4, 0xf4f4f4),
    beak: dye(0xe8b038),
    cloth: dye(0x2c8c90),
  };
  // The rig must have its wing joints before it is passed on, since both the pieces and the clips
  // are made from it.
  const figure = mountFigure(winged(beast.rig, wing), 'spine', seat, parts, colors, fourLegged(beast, 0.7));
  // This works on the finished clips and its result isn't kept, so it must come after mountFigure
  // has made them.
  overlay(figure.clips ?? {}, wingsIn);
  return figure;
}
