/*
 * Builds a squat frog-like biped whose wide head is one field that skin, mouth and eyes all share.
 * A single curve gives the height of the mouth, and both the dark opening and the teeth are
 * measured from it. The base function joins its description with the caller's kin before the biped
 * builder gets it; the figure at the end adds just a spear.
 */
import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { type Figure, shaped } from '../kit/body';
import { ball, melt, mirrored } from '../kit/field';
import { joinShapes, patch, tube } from '../kit/grids';
import { bump, eitherSide, several, times, type Vec } from '../kit/maths';
import { dye } from '../kit/paint';
import { STAB } from '../people/acts';
import { bareChest, fringe } from '../people/garments';
import { bareArms, clawedFeet, hands, trousers } from '../people/limbs';
import { held } from '../people/person';
import { fishSpear } from '../people/props';
import { blade, blades, hunched, type Kin, kinOf, type Monster, monster, skinned, torso } from './biped';
import { beastEyes } from './quadruped';

const { abs, sin } = Math;
const pair = { pair: true };
/**
 * The roots of the fin run from about 1.63 on the head down to 1.18, so it is bound to all four
 * bones and bends with the back.
 */
const TRUNK = ['hips', 'spine', 'chest', 'head'];

/** A mud frog on two legs: all mouth, with eyes on top and a fin down the back. */
export function mudfin(kin: Kin, finned = true): Figure {
  // Height of the mouth at a distance x from the middle: 1.5 there, about 1.527 at the corners.
  // The dark patch is 0.038 high in the middle and narrows to about 0.005 at x 0.172. Its edges
  // would cross at 0.2, so a wider mouth needs gentler slopes too.
  const grin = (x: number) => 1.5 + 0.9 * x * x;
  const head = mirrored(
    melt(
      0.05,
      ball([0, 1.53, 0.05], [0.2, 0.125, 0.19]),
      ball([0, 1.44, 0.07], [0.165, 0.1, 0.15]),
      ball([0.105, 1.645, 0.09], 0.058),
      ball([0, 1.42, -0.03], [0.15, 0.15, 0.12]),
    ),
  );
  const teeth = () =>
    joinShapes(
      ...several(7, (i) => {
        const x = (i - 3) * 0.043;
        // Follows the round of the muzzle, just in front of the skin: 0.245 in the middle, about
        // 0.202 at the outermost teeth. If the head's front changes, this has to change with it.
        const z = 0.245 - 2.6 * x * x;
        // Odd teeth hang from the upper edge and even ones rise from the lower, so three point
        // down between four that point up.
        return tube(
          [
            [x, grin(x) + (i % 2 ? 0.016 : -0.018), z, 0.011],
            [x, grin(x) + (i % 2 ? -0.02 : 0.022), z + 0.006, 0.001],
          ],
          4,
        );
      }),
    );
  // Runs from 0 on what faces back to 1 on what faces forward below 1.47. Above 1.51 the front
  // stays at 0.3, so the pale skin begins at the mouth. Head and chest share it, or a seam would
  // show at the throat.
  const paleBelly = ({ y, normal }: { y: number; normal: Vec }) =>
    0.3 + 0.7 * smoothstep(0.1, 0.7, normal[2]) * smoothstep(1.51, 1.47, y) - 0.3 * smoothstep(0.3, -0.6, normal[2]);
  const fin = () =>
    eitherSide((k) =>
      several(8, (i) => {
        const angle = 0.1 + i * 0.27;
        // The cap at 1.6 keeps the last three roots at z -0.15, straight down the back; without it
        // the sine would fall again and draw them into the body. Each blade is made twice, 0.002
        // to either side, facing outward.
        return blade(
          [k * 0.002, 1.38 + 0.25 * Math.cos(angle * 1.25), 0.04 - 0.19 * sin(Math.min(angle * 1.25, 1.6))],
          times([0, Math.cos(angle), -sin(angle)], 0.13 + 0.12 * bump(i, 2.5, 3)),
          0.045,
          [k, 0, 0],
        );
      }),
    );
  const kind: Monster = {
    colors: {
      skin: { colors: [0x4a8a78, 0x7cb890, 0xb4d4a0, 0xf2ecc0], dark: 0.45 },
      fin: { colors: [0x5a9a80, 0xe89a4a, 0xf8c860] },
      eye: dye(0xf8e060),
      cloth: 0x8a8a4a,
    },
    build: {
      legs: 0.6,
      trunk: 0.8,
      head: 1.35,
      waist: 1.4,
      chest: 1.25,
      belly: 0.07,
      armGirth: 0.75,
      legGirth: 1.05,
      hands: 1.15,
      feet: 1.4,
    },
    bearing: { ...hunched(22, 12), footL: [0.1, 0, 0, 0, 16], footR: [0.1, 0, 0, 0, 16] },
    attack: STAB,
    parts: [
      [skinned(1000, head, { cell: 0.007, tone: paleBelly, loose: true }), shaped('bone', 'head', teeth)],
      [
        shaped('dark', 'head', () =>
          patch(
            head,
            [-0.172, 0.172],
            (x) => grin(x) + 0.016 - 0.08 * abs(x),
            (x) => grin(x) - 0.022 + 0.11 * abs(x),
            14,
            2,
            0.004,
            0.35,
          ),
        ),
      ],
      beastEyes(head, { at: [0.122, 1.655, 0.138], yaw: 24, size: 0.046, round: 0.92, slant: 0.1, pupil: [0.5, 0.24] }),
      [
        ...(finned ? [blades('fin', TRUNK, fin)] : []),
        blades(
          'fin',
          'head',
          () => several(3, (i) => blade([0.18, 1.52, 0], [0.13, 0.07 - i * 0.065, -0.07], 0.03, [0.3, 0, 1])),
          pair,
        ),
      ],
      bareChest(torso, 'skin', paleBelly),
      fringe('cloth', 0.3, 0.035),
      bareArms(),
      hands(),
      trousers('skin'),
      clawedFeet('skin', 0.075),
    ],
  };
  return monster(kinOf(kind, kin));
}

export const spearFisher = () => mudfin({ parts: [held(fishSpear(), 'r', { size: 0.85 })] });
