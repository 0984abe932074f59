/*
 * Turns a short description of an upright creature into a figure with rig, palette and clips. Each
 * kind lists its parts in groups, which are flattened, coloured and set on the people's rig;
 * `monster` then adds the clips of movement that rig needs. A variant is first merged over its
 * kind, so both go down the same path. The remaining helpers supply a stoop, a bare body and thin
 * blades of fin or feather.
 */
import { type Figure, lockShade, type Part, shaped, solid } from '../kit/body';
import type { Field } from '../kit/field';
import { FUR, lock, strands } from '../kit/locks';
import { plus, times, type Vec } from '../kit/maths';
import type { Act } from '../people/acts';
import type { Build } from '../people/build';
import { type Bearing, bipedClips, floatingClips } from '../people/clips';
import { type Blows, foeBlows } from '../people/foeActs';
import { torsoField } from '../people/garments';
import { skinShade } from '../people/head';
import { bareArms, clawedFeet, hands, trousers } from '../people/limbs';
import { figureOf, type Person, paletteOf } from '../people/person';

export const torso = torsoField();

export interface Monster {
  parts: Part[][];
  colors: NonNullable<Person['colors']>;
  skin?: number;
  build?: Build;
  bearing?: Bearing;
  attack?: Act;
  /** Both, of a kind that strikes like no other. */
  blows?: Blows;
  floats?: boolean;
}

/** Without clips: whoever keeps the common legs and stands upright plays those that all people share. */
export const manlike = ({ parts, colors, skin, build }: Monster) =>
  figureOf(parts.flat(), paletteOf({ hair: ['bald', 0x2e2624], skin, colors }), build);

/** What sets one of a kind apart from its kin. */
export type Kin = Pick<Monster, 'parts'> & Partial<Monster>;

/**
 * Parts add up, colours and build merge key by key, and other fields of the kin replace the
 * kind's. Inherited `blows` still win over an `attack` that only the kin names.
 */
export const kinOf = (kind: Monster, kin: Kin): Monster => ({
  ...kind,
  ...kin,
  parts: [...kind.parts, ...kin.parts],
  colors: { ...kind.colors, ...kin.colors },
  build: { ...kind.build, ...kin.build },
});

/**
 * `foeBlows` fills in only if `blows` is undefined. A floating creature's clips take neither.
 */
export function monster(described: Monster): Figure {
  const figure = manlike(described);
  const { bearing, attack, blows = foeBlows(figure.rig, attack), floats } = described;
  return { ...figure, clips: floats ? floatingClips(figure.rig, bearing) : bipedClips(figure.rig, bearing, blows) };
}

/**
 * The head turns back by what spine and chest bend together: at 20 these give 10 each and the head
 * -20, so the face stays level.
 */
export const hunched = (by: number, arms = 8): Bearing => ({
  move: [0, -0.03, -0.03],
  spine: [by * 0.5],
  chest: [by * 0.5],
  head: [-by],
  armL: [-by, 0, arms],
  armR: [-by, 0, arms],
  handR: [18, -22], // on short legs a lowered weapon would dig into the ground
});
export const naked = (): Part[][] => [bareArms(), hands(), trousers('skin'), clawedFeet('skin')];
export const skinned = (triangles: number, field: Field, more: Partial<Part> = {}) =>
  solid('skin', 'head', triangles, field, { cell: 0.005, shade: skinShade, tone: () => 0.35, ...more });
/** Flat blades that stand out from `root`: fins, flames, feathers. */
export const blade = (root: Vec, toward: Vec, width: number, facing: Vec, curl: Vec = [0, 0, 0]) =>
  lock(
    [
      root,
      plus(root, times(toward, 0.4)),
      plus(root, plus(times(toward, 0.75), times(curl, 0.4))),
      plus(root, plus(toward, curl)),
    ],
    [0.7, 1, 0.7, 0.03].map((share) => share * width),
    () => facing,
    0.3,
    4,
  );
export const blades = (
  swatch: string,
  bind: Part['bind'],
  make: () => ReturnType<typeof blade>[],
  more: Partial<Part> = {},
) => shaped(swatch, bind, () => strands(make(), FUR), { shade: lockShade, tone: ({ along }) => along, ...more });
