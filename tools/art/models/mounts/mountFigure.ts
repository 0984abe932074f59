// What makes a body a mount: a joint for the rider, and the clips of one who only ever carries.

import { MOUNT_GALLOP_SPEED, SADDLE_JOINT } from '../../../../src/game/content/models/strides';
import { type MountDef, mountDefOf } from '../../../../src/game/content/riding/mountDefs';
import type { Beast } from '../creatures/quadruped';
import { type BeastGait, GALLOP, gallop, idle, type Stand, standing, tail, trot } from '../creatures/quadrupedClips';
import { beastColors } from '../creatures/wolf';
import { type Figure, type Part, sculpt } from '../kit/body';
import { curve, turn, type Vec } from '../kit/maths';
import { dye, type Palette } from '../kit/paint';
import { clip, type Motion, makeRig, type Rig } from '../kit/rig';

export interface MountMotions {
  idle: Motion;
  /** With the seconds of a cycle. */
  walk: readonly [number, Motion];
  run: readonly [number, Motion];
  /** In the air: `rising` is 1 on the way up and -1 on the way down, `stretched` 0 as it leaves the ground. */
  leap: (rising: number, stretched: number) => ReturnType<Motion>;
}

export const seatOf = (key: string, z = 0): Vec => [0, (mountDefOf(key) as MountDef).seat, z];

const tackColors: Palette = { leather: dye(0x7a4a2c), gold: dye(0xe0b04e), steel: dye(0xb4bcc6), iron: dye(0x5b6068) };
const rising = curve([0, 0.5], [0.2, 1], [0.5, 0.3], [1, -1]);
const stretched = curve([0, 0.2], [0.25, 1], [1, 1]);

/** `back` is the joint that the saddle is tied to. */
export function mountFigure(
  rig: Rig,
  back: string,
  seat: Vec,
  parts: Part[],
  colors: Palette,
  motions: MountMotions,
): Figure {
  const { walk, run, leap } = motions;
  return {
    pieces: sculpt(parts, rig),
    rig: makeRig({ ...rig.joints, [SADDLE_JOINT]: [back, seat] }, {}),
    palette: { ...beastColors, ...tackColors, ...colors },
    clips: {
      Idle: clip(rig, 3.6, 28, motions.idle),
      Walk: clip(rig, walk[0], 24, walk[1]),
      Run: clip(rig, run[0], 24, run[1]),
      Jump: clip(rig, 0.8, 16, (t) => leap(rising(t), stretched(t))),
      Fall: clip(rig, 1, 6, (t) => leap(-0.9 + 0.1 * Math.cos(2 * Math.PI * t), 1)),
    },
  };
}

/** A longer stride than a wolf's at the same beat: each foot only taps the ground. */
const CHARGE: BeastGait = { ...GALLOP, speed: MOUNT_GALLOP_SPEED, seconds: 0.37, stance: 4 / 24 };
const TROT_SECONDS = 0.54;

/** Forelegs folded and hind legs trailing on the way up; on the way down it reaches for the ground. */
const fourLeggedLeap =
  (stand: Stand): MountMotions['leap'] =>
  (up, out) => {
    const turns = {
      hips: turn(-3 - 15 * up),
      chest: turn(3 * up),
      neck: turn(14 + 10 * up),
      head: turn(-14),
      'ear.l': turn(-20),
      'ear.r': turn(-20),
      ...tail(34 - 14 * up, 14, 0, 0),
    };
    return stand({ move: [0, -0.04 * up, 0], turns }, (leg, side) => {
      const lead = side === '.l' ? 0.04 : -0.04;
      const [z, y, pitch] =
        leg === 'fore' ? [0.14 - 0.1 * up, 0.24 + 0.26 * up, 50 + 65 * up] : [-0.24 - 0.16 * up, 0.2 - 0.1 * up, 58];
      return { z: (z + lead) * out, y: y * out, pitch: pitch * out };
    });
  };

/** `supple` is how much of a wolf's bending its back does: little, under a saddle. */
export function fourLegged(beast: Beast, supple = 0.5): MountMotions {
  const stand = standing(beast);
  return {
    idle: idle(stand),
    walk: [TROT_SECONDS * beast.frame.legs, trot(stand)],
    run: [CHARGE.seconds * beast.frame.legs, gallop(stand, CHARGE, supple)],
    leap: fourLeggedLeap(stand),
  };
}
