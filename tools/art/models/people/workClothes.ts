import { lerp, smoothstep } from '../../../../src/game/content/shared/numbers';
import { type Brush, type Part, shaped } from '../kit/body';
import type { Field } from '../kit/field';
import { drape } from '../kit/grids';
import { cuts, facesIn, overTrunk, skirtPoint, skirtWeights, tape, trunkWeights } from './garments';
import { boots, trousers } from './limbs';

export const GREY = 0xb8b4b0;
export const WHITE = 0xece8e0;
export const SMOCK = { width: 0.205, depth: 0.156, reach: 0.22 };
export const DRESS = { ...cuts.robe, reach: 0.86 };

export const legsAndBoots = (top?: number) => [...trousers(), ...boots('leather', top)];

/** A bib on strings, and below the waist a skirt that hangs in folds, with a round hem and a pocket. */
export function apron(torso: Field, swatch: string, length = 1): Part[] {
  const ripple = (u: number) => Math.cos(u * 7 * Math.PI + 0.5 * Math.sin(u * 9));
  const bib = (u: number, v: number) =>
    overTrunk(
      torso,
      (u * 2 - 1) * lerp(30, 62, Math.abs(v) ** 2.4),
      lerp(1.35 + 0.05 * (u - 0.5) ** 2, 1.03, v),
      0.012,
    );
  const lap = (u: number, v: number, proud = 0) => {
    const drop = v * length * (1 - 0.16 * (u * 2 - 1) ** 4);
    const loose = Math.max(0, drop) ** 0.6;
    return skirtPoint(
      cuts.knee,
      (u * 2 - 1) * lerp(1.15, 0.85, v),
      drop,
      0.008 + 0.024 * smoothstep(0, 0.2, drop) + loose * (0.012 + 0.013 * ripple(u)) + proud,
      0,
    );
  };
  const lapShade: Brush = (p) => (facesIn(p) ? 0.35 : 0.64 + 0.16 * p.along * ripple(Math.atan2(p.x, p.z) / 2 + 0.5));
  return [
    shaped(swatch, trunkWeights, () => drape(bib, [0, 1], [0, 1], 6, 6, 0.006), {
      shade: ({ x, along }) => 0.7 - 0.1 * along * Math.sin(x * 60),
    }),
    shaped(
      swatch,
      trunkWeights,
      () =>
        tape(
          torso,
          [
            [26, 1.34],
            [32, 1.42],
            [70, 1.47],
            [178, 1.46],
          ],
          0.011,
          0.006,
          8,
        ),
      { pair: true, shade: () => 0.5 },
    ),
    shaped(swatch, skirtWeights, () => drape(lap, [0, 1], [0, 1], 14, 5, 0.008), { shade: lapShade }),
    shaped(swatch, skirtWeights, () => drape((u, v) => lap(u, v, 0.008), [0.36, 0.64], [0.2, 0.46], 4, 1, 0.008), {
      shade: ({ along }) => 0.16 + along,
      tone: () => 0.1,
    }),
  ];
}
