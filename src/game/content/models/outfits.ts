// Outfits recolour armour by rules over hue, saturation and value; the same rules drive the shader and the swatches.

import { clamp, clamp01, mod, smoothstep } from '../shared/numbers';
import { type ArmorSetId, armorSetList, bodyKits } from './bodyParts';

/** The weight rises from the first number to the second and falls from the third to the fourth. */
export type DyeWindow = readonly [number, number, number, number];
export interface DyeBand {
  ref: number;
  band: number;
  sat: DyeWindow;
  val: DyeWindow;
}
export interface DyeRule extends DyeBand {
  hueMode: 'keep' | 'abs' | 'rel';
  hue: number;
  satMul: number;
  satAdd: number;
  valMul: number;
  valAdd: number;
}
export interface Dye {
  rules: readonly DyeRule[];
}
type Hsv = [hue: number, saturation: number, value: number];

export const OPEN_LOW = [-1, -0.5] as const;
export const OPEN_HIGH = [1.5, 2] as const;
export const ANY: DyeWindow = [...OPEN_LOW, ...OPEN_HIGH];
const STEEL_BAND = 360; // degrees: grey has no hue worth asking for

export function classBodyTuning(
  kit: ArmorSetId,
): Record<'steel' | 'steelShadow' | 'bright' | 'leather' | 'cloth', DyeBand> {
  const grey: DyeWindow = kit === 'barbarian' ? [...OPEN_LOW, 0.06, 0.12] : [...OPEN_LOW, 0.12, 0.28];
  const { ref, band } = bodyKits[kit];
  return {
    steel: { ref: 0, band: STEEL_BAND, sat: grey, val: ANY },
    steelShadow: { ref: 0, band: STEEL_BAND, sat: grey, val: [...OPEN_LOW, 0.45, 0.6] },
    bright: { ref: 26, band: 34, sat: [0.2, 0.26, 0.72, 0.8], val: [0.72, 0.84, ...OPEN_HIGH] },
    leather: { ref: 17, band: 26, sat: [0.3, 0.4, 0.68, 0.76], val: [...OPEN_LOW, 0.8, 0.88] },
    cloth: { ref, band, sat: [0.24, 0.34, ...OPEN_HIGH], val: ANY },
  };
}

export const rule = (band: DyeBand, change: Partial<DyeRule>): DyeRule => ({
  ...band,
  hueMode: 'keep',
  hue: 0,
  satMul: 1,
  satAdd: 0,
  valMul: 1,
  valAdd: 0,
  ...change,
});

const kitOutfits: Record<string, (bands: ReturnType<typeof classBodyTuning>) => DyeRule[]> = {
  royal: ({ steel, leather, cloth }) => [
    rule(steel, { hueMode: 'abs', hue: 44, satAdd: 0.42, valMul: 1.08 }),
    rule(leather, { hueMode: 'abs', hue: 232, satMul: 0.7, valMul: 0.75 }),
    rule(cloth, { hueMode: 'abs', hue: 228, satMul: 1.1 }),
  ],
  wild: ({ steel, bright, cloth }) => [
    rule(steel, { hueMode: 'abs', hue: 24, satAdd: 0.4, valMul: 0.78 }),
    rule(bright, { hueMode: 'abs', hue: 46, satMul: 0.4 }),
    rule(cloth, { hueMode: 'abs', hue: 88, satMul: 0.9, valMul: 0.8 }),
  ],
  ashen: ({ steel, bright, leather, cloth }) => [
    rule(steel, { valMul: 0.5 }),
    rule(leather, { satMul: 0.3, valMul: 0.7 }),
    rule(bright, { hueMode: 'abs', hue: 12, satMul: 1.4 }),
    rule(cloth, { satMul: 0.12, valMul: 0.62 }),
  ],
};

interface ColorOutfit {
  id: string;
  hue: number | null;
  sat: number;
  light: number;
}
const colorOutfits: readonly ColorOutfit[] = [
  { id: 'blue', hue: 216, sat: 1, light: 1 },
  { id: 'green', hue: 138, sat: 0.9, light: 0.82 },
  { id: 'ochre', hue: 40, sat: 1.1, light: 1.1 },
  { id: 'violet', hue: 278, sat: 0.9, light: 0.92 },
];

const kitOutfitRules = (kit: ArmorSetId, outfit: string) =>
  Object.hasOwn(kitOutfits, outfit) ? kitOutfits[outfit](classBodyTuning(kit)) : null;

export const kitOfMaterial = (name: string) => armorSetList.find((id) => name === `kit_${id}`);

/** The last rule is that of the cloth. */
export function outfitRecolorRules(materialName: string, outfit?: string | null): Dye | null {
  const kit = kitOfMaterial(materialName);
  if (!kit || !outfit) return null;
  const rules = kitOutfitRules(kit, outfit);
  if (rules) return { rules };
  const color = colorOutfits.find(({ id }) => id === outfit);
  if (!color) return null;
  const { ref, band } = bodyKits[kit];
  const cloth: DyeBand = { ref, band, sat: [0.24, 0.36, ...OPEN_HIGH], val: ANY };
  const hueMode = color.hue === null ? 'keep' : 'rel';
  return { rules: [rule(cloth, { hueMode, hue: color.hue ?? 0, satMul: color.sat, valMul: color.light })] };
}

const inWindow = ([a, b, c, d]: DyeWindow, value: number) => smoothstep(a, b, value) * (1 - smoothstep(c, d, value));

/** Every rule tests the undyed colour; their results are blended in order. */
export function applyRecolorRules(rules: readonly DyeRule[], hue: number, saturation: number, value: number): Hsv {
  const result: Hsv = [hue, saturation, value];
  for (const dye of rules) {
    const away = ((hue - dye.ref + 540) % 360) - 180;
    const inBand = 1 - smoothstep(0.7 * dye.band, dye.band, Math.abs(away));
    const weight = inBand * inWindow(dye.sat, saturation) * inWindow(dye.val, value);
    if (weight <= 0.001) continue;
    const hues = { keep: hue, abs: dye.hue, rel: mod(dye.hue + away, 360) };
    const target = [
      hues[dye.hueMode],
      clamp01(saturation * dye.satMul + dye.satAdd),
      clamp01(value * dye.valMul + dye.valAdd),
    ];
    for (let i = 0; i < 3; i++) result[i] += (target[i] - result[i]) * weight;
  }
  return result;
}

export function hslToColor(hue: number, saturation: number, lightness: number): number {
  const reach = saturation * Math.min(lightness, 1 - lightness);
  const channel = (offset: number) => {
    const k = mod(offset + hue / 30, 12);
    return Math.round(255 * (lightness - reach * clamp(Math.min(k - 3, 9 - k), -1, 1)));
  };
  return (channel(0) << 16) | (channel(8) << 8) | channel(4);
}

export function hsvToColor(hue: number, saturation: number, value: number): number {
  const light = value * (1 - saturation / 2);
  return hslToColor(hue, light <= 0 || light >= 1 ? 0 : (value - light) / Math.min(light, 1 - light), light);
}

/** Metal, trim and cloth of a kit outfit; the one colour of any other. */
export function outfitSwatches(kit: ArmorSetId, outfit: string): number[] {
  const { ref } = bodyKits[kit];
  const rules = kitOutfitRules(kit, outfit);
  if (rules) {
    const samples: Hsv[] = [
      [30, 0.05, 0.8],
      [26, 0.32, 0.96],
      [ref, 0.75, 0.62],
    ];
    return samples.map((sample) => hsvToColor(...applyRecolorRules(rules, ...sample)));
  }
  const undyed: ColorOutfit = { id: 'classic', hue: null, sat: 1, light: 1 };
  const { hue, sat, light } = colorOutfits.find(({ id }) => id === outfit) ?? undyed;
  return [hslToColor(hue ?? ref, clamp01(0.62 * sat), clamp(0.48 * light, 0.06, 0.94))];
}
