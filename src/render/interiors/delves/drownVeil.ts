// The Litany was hung in red. The water has taken the colour, and only what was red has changed.

import { lerp, smoothstep } from '../../../game/content/shared/numbers';
import { addMould, mouldsOf } from '../moulds';

const DEEP = [0.04, 0.13, 0.2];

/** Linear, three a corner. Grey, wood and gold keep theirs: what counts is how far red leads. */
export function drownVeil(colours: Float32Array): Float32Array {
  const drowned = new Float32Array(colours);
  for (let k = 0; k < colours.length; k += 3) {
    const red = colours[k];
    const veil = smoothstep(0.02, 0.15, red - Math.max(colours[k + 1], colours[k + 2]));
    for (let part = 0; part < 3; part++) drowned[k + part] = lerp(colours[k + part], DEEP[part] * (0.4 + red), veil);
  }
  return drowned;
}

/** Beside the dry ones, under names of their own. */
export function drownBanners(): void {
  for (const kind of ['banner_red', 'banner_triple_red'])
    addMould(
      `${kind}_drowned`,
      (mouldsOf(kind) ?? []).map((piece) => ({ ...piece, colours: drownVeil(piece.colours) })),
    );
}
