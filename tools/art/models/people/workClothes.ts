import type { Field } from '../kit/field';
import { bib, cuts, panel } from './garments';
import { boots, trousers } from './limbs';

export const GREY = 0xb8b4b0;
export const WHITE = 0xece8e0;
export const SMOCK = { width: 0.205, depth: 0.156, reach: 0.22 };
export const DRESS = { ...cuts.robe, reach: 0.86 };

export const legsAndBoots = (top?: number) => [...trousers(), ...boots('leather', top)];
export const apron = (torso: Field, swatch: string, length = 1) => [
  ...bib(torso, swatch, 0.1, false, 1.36),
  ...panel(cuts.knee, swatch, 0.85, length),
];
