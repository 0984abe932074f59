// What the creatures of one theme have in common.

import { coat } from '../creatures/beastFigure';
import { type Part, shaped } from '../kit/body';
import { joinShapes, type Shape } from '../kit/grids';
import { glow } from '../kit/paint';

/**
 * Gives creatures a shared set of glows, a coat of ice colours and a helper that joins any number
 * of shapes into one ice part on a joint.
 */
export const LIGHTS = {
  frost: glow(0xa8e8ff),
  ember: glow(0xff9030),
  venom: glow(0xb8f848),
  bone: glow(0xc8ff98),
  void: glow(0xd088ff),
  storm: glow(0x88f0ff),
  tide: glow(0x70ffd8),
  pact: glow(0xff4850),
};
export const ICE = coat(0x4888c0, 0x98d0f0, 0xe8faff);

export const iceOn = (joint: string, ...shapes: Shape[]): Part =>
  shaped('ice', joint, () => joinShapes(...shapes), {
    tone: ({ along }) => along,
    // Faces that look up are lighter: 0.82 on top, 0.68 on an upright side, 0.54 underneath.
    shade: ({ normal }) => 0.68 + 0.14 * normal[1],
  });
