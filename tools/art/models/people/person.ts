// From a short description to a whole person in one mesh.
import type { BeardStyle, HairStyle } from '../../../../src/game/content/models/bodyParts';
import { type Figure, type Part, sculpt } from '../kit/body';
import type { Field } from '../kit/field';
import { placed } from '../kit/grids';
import { between, plus, type Quat, REST, turn, turnBy, type Vec } from '../kit/maths';
import { channels, dye, type Palette, type Swatch } from '../kit/paint';
import { makeRig, type Rig } from '../kit/rig';
import { weaponPalette } from '../weapons/fittings';
import { commonColors } from './armorSets';
import { type Build, rebuilt } from './build';
import { faceParts } from './features';
import { torsoField } from './garments';
import { beardParts, hairParts } from './hair';
import type { Face } from './head';
import { humanRig } from './rig';

export const skinTones = { fair: 0xeab894, warm: 0xdca47a, tan: 0xc48858, brown: 0x96603c, deep: 0x6a422c };

export interface Person {
  face?: Face;
  skin?: number;
  eyes?: number;
  hair: readonly [HairStyle, color: number];
  beard?: BeardStyle;
  build?: Build;
  /** A number is dyed in the usual three tones. */
  colors?: Record<string, number | Swatch>;
  wears(torso: Field): Part[][];
}

const mixed = (a: number, b: number, share: number) =>
  between(channels(a), channels(b), share).reduce((sum, v) => sum * 256 + Math.round(v * 255), 0);

const skinSwatch = (skin: number): Swatch => ({
  colors: [mixed(skin, 0x9a8078, 0.14), skin, mixed(skin, 0xf08a78, 0.22), mixed(skin, 0xe86a5c, 0.36)],
  dark: 0.52,
  cool: 12,
  deepen: -0.4,
});

export function paletteOf({
  skin = skinTones.warm,
  eyes = 0x4a7a94,
  hair,
  colors = {},
}: Omit<Person, 'wears'>): Palette {
  const own = Object.entries(colors).map(([name, color]) => [name, typeof color === 'number' ? dye(color) : color]);
  return {
    ...weaponPalette,
    ...commonColors,
    skin: skinSwatch(skin),
    lip: { colors: [mixed(skin, 0xc0484c, 0.34)], dark: 0.28 },
    iris: { colors: [eyes], dark: 0.3, light: 1.6 },
    hair: dye(hair[1]),
    ...Object.fromEntries(own),
  };
}

export function partsOf({ face = {}, hair, beard = 'none', wears }: Person): Part[] {
  return [
    ...faceParts(face),
    ...hairParts(hair[0]),
    ...beardParts(beard, face),
    ...wears(torsoField(face.female)).flat(),
  ];
}

/** Adds joints that no clip moves, since the game turns them itself, and what hangs on them, at its final size. */
export function withHinges(figure: Figure & { rig: Rig }, hinges: Rig['joints'], parts: Part[]): Figure {
  const { joints, bones, kin } = figure.rig;
  return {
    ...figure,
    rig: makeRig({ ...joints, ...hinges }, bones, kin),
    pieces: [...figure.pieces, ...sculpt(parts, null)],
  };
}

export function figureOf(parts: Part[], palette: Palette, build: Build = {}): Figure & { rig: Rig } {
  return { ...rebuilt(sculpt(parts, humanRig), build), palette };
}

/** Fixes a weapon or a prop to a joint. `paint` gives its swatches other names, for a sheet that is running full. */
export function fixed(
  parts: Part[],
  joint: string,
  at: Vec,
  by: Quat = REST,
  size = 1,
  paint: Record<string, string> = {},
): Part[] {
  return parts.map(({ shape, swatch, ...part }) => ({
    ...part,
    bind: joint,
    swatch: paint[swatch] ?? swatch,
    shape: shape && (() => placed(shape(), at, by, size)),
  }));
}

export function held(
  parts: Part[],
  side: 'l' | 'r' = 'r',
  { size = 1, paint = {}, by = REST, at = [0, 0, 0] as Vec } = {},
): Part[] {
  return fixed(parts, `hand.${side}`, plus(humanRig.place[`handslot.${side}`], at), turnBy(turn(90), by), size, paint);
}
