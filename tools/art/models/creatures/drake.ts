// A stocky fire drake: bull chest, short neck, wings too small for it. Voskar's are not, and they burn at the hem.

import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { type Figure, lockShade, type Part, shaped, solid } from '../kit/body';
import { ball, block, chain, type Field, form, grow, limb, melt, mirrored } from '../kit/field';
import { bead, joinShapes } from '../kit/grids';
import { FUR, strands } from '../kit/locks';
import { along, curve, plus, several, times } from '../kit/maths';
import { glow, type Palette } from '../kit/paint';
import { horn, on, onBoth, spike } from '../kit/sketch';
import { coat, quadruped } from './beastFigure';
import { claws, legs, mouth, paws, trunkBones } from './beastParts';
import { blade } from './hide';
import { overlay } from './looseClips';
import { beastEyes, beastOf, type FurRow, fleshBones, furRows, onSkin } from './quadruped';
import { leatherWing, type Wing, winged, wingTurns } from './wings';

const { PI, sin } = Math;

/**
 * The one frame under every drake. `drakeOf` varies wings, belly and trimmings but not these
 * joints, and its head is placed by hand to fit them, as are the extra parts passed in through
 * `more`.
 */
const drake = beastOf({
  strikes: 'drake',
  legs: 1.05,
  track: 0.29,
  fore: 0.44,
  hind: -0.48,
  back: 0.85,
  girth: 0.27,
  neck: [0, 1, 0.64],
  head: [0, 1.36, 0.98],
  jaw: [0, 1.27, 1.04],
  nose: [0, 1.33, 1.52],
  ear: [0.15, 1.42, 0.98],
  tail: [
    [0, 0.84, -0.72],
    [0, 0.66, -1.16],
    [0, 0.52, -1.6],
    [0, 0.62, -2.05],
  ],
});

/**
 * The points are offsets from the shoulder times `span`: at 0.5 the wrist lies at [0.41, 1.49,
 * 0.35]. The last point of the edge is not scaled, so that the wing stays rooted at the same place
 * on the flank whatever its size.
 */
const wingOf = (span: number): Wing => {
  const shoulder = [0.2, 1.14, 0.34];
  const out = (...point: number[]) => plus(shoulder, times(point, span));
  return {
    shoulder,
    wrist: out(0.42, 0.7, 0.02),
    edge: [out(1.15, 0.8, -0.55), out(1.02, 0.3, -0.85), out(0.58, 0.04, -0.9), [0.18, 1.08, -0.36]],
  };
};

/**
 * Pairs of time and value: a lift, then a hard stroke down at 0.47. It is 0 at both ends, so the
 * wings leave their resting pose and come back to it.
 */
const buffet = curve([0, 0], [0.3, 1], [0.47, -0.8], [1, 0]);
/** Folded away while the neck is drawn back, so that one sees it; up for balance when it snaps. */
const flare = curve([0, 0], [0.28, -1], [0.36, -1], [0.47, 1], [0.62, 0.7], [1, 0]);
/**
 * Gives the wing turns for a clip at `t`, from 0 to 1. The beat makes one full cycle, so looping
 * clips end where they began, while Death moves one way and stays there. In Attack a flare of -1
 * gives turns of -30, 24 and -14, and a flare of 1 gives 14, -10 and 14. Clip names without a line
 * of their own fall through to the last one.
 */
function wingsIn(clip: string, t: number) {
  const beat = sin(2 * PI * t);
  if (clip === 'Death') return wingTurns(20 * t, 62 * t, -20 * t);
  if (clip === 'Attack') return wingTurns(22 * flare(t) - 8, -34 * Math.min(0, flare(t)) - 10, 14 * flare(t));
  if (clip === 'Attack_2') return wingTurns(26 * buffet(t) - 8, -10, 14 * buffet(t));
  if (clip === 'Run') return wingTurns(-16 + 14 * beat, 22, 10 * sin(2 * PI * t - 1));
  if (clip === 'Idle' || clip === 'Walk') return wingTurns(3 * beat, 14, -8);
  return wingTurns(-8 + (clip === 'Cast' ? 18 : 6) * beat, -10, 5 * beat);
}

/** What sets one drake apart from another. Sizes are factors. */
export interface Drake {
  /**
   * Scales the wings and nothing else.
   */
  span: number;
  sag?: number;
  /** A ruff of horns, and fire on ridge and wings. */
  burning?: boolean;
  /**
   * Widens the belly and also lowers and lengthens it; 1 when left out.
   */
  belly?: number;
  /** As high as a house: its face has more corners. */
  large?: boolean;
  /** Something lies along its spine, over the highest scales. */
  laden?: boolean;
  /**
   * An 'ember' given here is overridden by the common one.
   */
  colors: Palette;
  /**
   * Is handed the finished body, without wings, so that additions can be set on its surface.
   */
  more?: (skin: Field) => Part[];
}

/**
 * Fields come first, then the scales and plates laid on them, then the parts. The figure is made
 * from those on a rig with wings, and the wing motion is added to its clips at the end.
 */
export function drakeOf({ span, sag, burning, belly = 1, large, laden, colors, more }: Drake): Figure {
  const wing = { ...wingOf(span), sag };
  // The belly is the second ball. At 1.85 its centre sinks from 0.8 to about 0.67 and its radius
  // grows from 0.3 to 0.555, so it hangs low but clears the ground.
  const trunk = melt(
    0.14,
    ball([0, 0.84, 0.32], [0.35, 0.38, 0.4]),
    ball([0, 0.8 - 0.15 * (belly - 1), -0.1], [0.3 * belly, 0.3 * belly, 0.42 + 0.2 * (belly - 1)]),
    ball([0, 0.82, -0.48], [0.27, 0.26, 0.28]),
    limb([0, 0.98, 0.58], [0, 1.32, 0.92], 0.25, 0.155),
  );
  const skull = melt(
    0.05,
    ball([0, 1.4, 1.06], [0.18, 0.15, 0.19]),
    block([0, 1.355, 1.31], [0.1, 0.058, 0.19], 0.045),
    limb([0.05, 1.48, 1.22], [0.15, 1.53, 1.06], 0.034),
    ball([0.055, 1.41, 1.44], 0.04),
  );
  // One radius for each tail joint, so a joint added to the frame needs a number here too.
  const tail = chain(...drake.frame.tail.map((point, i) => [...point, [0.19, 0.135, 0.08, 0.025][i]]));
  const limbs = [...legs(drake, [0.18, 0.125, 0.085], [0.22, 0.135, 0.08]), ...paws(drake, 1.9)];
  // `trunk` stays in use beside the joined body: the rows of scales and the breast plates are laid
  // on it, free of legs and head.
  const body = mirrored(form(trunk, grow(0.05, skull), grow(0.08, tail), ...limbs.map((leg) => grow(0.05, leg))));
  const backbone = [[0, 1.32, 0.9], [0, 1, 0.5], [0, 0.85, 0], [0, 0.84, -0.5], ...drake.frame.tail.slice(1)];
  // Spines from neck to tail, shrinking towards the rear. The first three look for the skin up and
  // backward, because the neck climbs steeply there and straight up would miss its back. They stop
  // at 16/17 of the line, and a separate blade finishes the tail.
  const ridge = several(17, (i) => {
    const { at } = onSkin(body, along(backbone, i / 17), [0, 1, i < 3 ? -0.8 : 0]);
    return blade(plus(at, [0, -0.04, 0.02]), plus(at, [0, 0.2 - i * 0.006, -0.12]), 0.075, [1, 0, 0], 0, 2);
  });
  // Eight rows from z = 0.56 back to -0.56. Odd and even rows use different angles, so that the
  // scales overlap like tiles. A laden drake loses the 0.28 scales, the ones nearest the spine.
  const scales: FurRow[] = several(8, (i) => [
    0.56 - i * 0.16,
    0.86,
    i % 2 ? [0.5, 0.95, 1.4] : [...(laden ? [] : [0.28]), 0.72, 1.18, 1.6],
    0.24,
    0.08,
    0.028,
  ]);
  // Plates from the throat down to the breast, widening from 0.11 to 0.182.
  const plates = several(7, (i) => {
    const { at, out } = onSkin(
      trunk,
      along(
        [
          [0, 1.28, 0.9],
          [0, 1, 0.6],
          [0, 0.8, 0.36],
        ],
        i / 6,
      ),
      [0, -0.55, 1],
    );
    return blade(
      plus(at, [0, 0.08, 0.03]),
      plus(plus(at, times(out, 0.02)), [0, -0.13, -0.07]),
      0.11 + i * 0.012,
      out,
      0.012,
    );
  });
  // Used whole for the hide and without the leg bones for the ridge, or a spine near a hip could
  // be dragged along by a stride.
  const flesh = fleshBones(drake);
  const crown = several(3, (i) =>
    horn(0.04, [0.13, 1.42 - i * 0.07, 1], [0.27, 1.47 - i * 0.12, 0.92], [0.4 - i * 0.03, 1.58 - i * 0.19, 0.78]),
  );
  const parts = [
    solid('scale', flesh, large ? 3800 : 2500, body, {
      cell: 0.02,
      softness: 0.045,
      // About 0.2 on the back and 0.42 on the flanks. Surfaces that face well downward gain up to
      // 0.45 for a pale belly, and the feet lose 0.3.
      tone: ({ y, normal }) =>
        0.42 - 0.22 * normal[1] + 0.45 * smoothstep(-0.4, -0.8, normal[1]) - 0.3 * smoothstep(0.4, 0.1, y),
      importance: (_x, _y, z) => (z > 1 ? (large ? 6 : 3) : 1),
    }),
    shaped('scale', trunkBones(drake), () => strands(furRows(trunk, scales), FUR, { mirror: true }), {
      softness: 0.045,
      tone: ({ along }) => 0.05 + 0.4 * along,
      shade: lockShade,
    }),
    shaped('scale', ['chest', 'neck'], () => strands(plates, FUR), { tone: () => 1, shade: lockShade }),
    shaped(
      burning ? 'ember' : 'skin',
      flesh.filter((name) => !/fore|hind/.test(name)),
      () => strands([...ridge, blade([0, 0.6, -1.95], [0, 0.7, -2.35], 0.13, [0, 1, 0])], FUR),
    ),
    solid('scale', 'jaw', 140, mirrored(limb([0.06, 1.26, 1.04], [0.035, 1.255, 1.43], 0.07, 0.04)), {
      cell: 0.012,
      loose: true,
      tone: () => 0.85,
    }),
    mouth([0, 1.29, 1.2], [0.085, 0.03, 0.2]),
    ...onBoth(
      'bone',
      'head',
      horn(0.058, [0.1, 1.5, 1.02], [0.17, 1.62, 0.84], [0.18, 1.8, 0.7]),
      ...(burning ? crown : []),
    ),
    ...onBoth(
      'bone',
      'head',
      joinShapes(
        ...several(4, (i) =>
          spike([0.088, 1.32, 1.45 - i * 0.07], [0.094, 1.235 + (i ? 0.025 : 0), 1.45 - i * 0.07], 0.017),
        ),
      ),
    ),
    ...on('bone', 'head', spike([0, 1.4, 1.38], [0, burning ? 1.62 : 1.52, 1.43], 0.04)),
    ...onBoth('ember', 'head', bead([0.062, 1.415, 1.472], 0.018, 8)),
    claws(drake, 2),
    ...beastEyes(body, { at: [0.125, 1.45, 1.18], yaw: 48, size: 0.046, pupil: [0.14, 0.4] }),
    ...leatherWing(wing, 'scale', 'skin', burning ? 'ember' : 'skin'),
    ...(more?.(body) ?? []),
  ];
  // The winged rig goes into a copy, so the shared `drake` keeps its plain one for the next call
  // with another span.
  const figure = quadruped({ ...drake, rig: winged(drake.rig, wing) }, parts, {
    ...colors,
    ember: glow(0xff9a30),
  });
  // Must come after `quadruped`, since it adds the wings to clips that exist only then.
  overlay(figure.clips ?? {}, wingsIn);
  return figure;
}

/**
 * The plain drake: span 1, with the other factors left at their defaults.
 */
export const fireDrake = () =>
  drakeOf({
    span: 1,
    colors: { scale: coat(0x6a2c2c, 0xb84c34, 0xdc8448, 0xf4d898), skin: coat(0xa04838, 0xd88048, 0xecb068) },
  });

/**
 * Differs from the fire drake in three things: wider wings, `burning` and the colours.
 */
export const voskar = () =>
  drakeOf({
    span: 1.45,
    burning: true,
    colors: { scale: coat(0x2e2430, 0x6a3030, 0xb0502e, 0xf0b060), skin: coat(0x5a2428, 0xb83c24, 0xf08030) },
  });
