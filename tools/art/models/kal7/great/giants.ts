// What the great foes of KAL7 have in common. They stand as high as a house, so none of them is a person made larger: their
// legs are pillars and their heads small, and on each hangs something that one knows the size of.
import { hunched, type Kin, kinOf, type Monster, manlike } from '../../creatures/biped';
import { ogreBlows, treantBlows } from '../../foes/ownBlows';
import type { Figure } from '../../kit/body';
import type { GlbClip } from '../../kit/glb';
import { addVertex, emptyShape, type Shape, tube } from '../../kit/grids';
import { along, cross, minus, plus, several, times, unit, type Vec } from '../../kit/maths';
import { rebuilder } from '../../people/build';
import { bipedClips } from '../../people/clips';
import { slam } from '../../people/foeActs';
import { humanRig } from '../../people/rig';

const { PI, abs, cos, max, sin, sqrt } = Math;
export const { place } = humanRig;

/** All of them share clips, which fit whoever keeps legs, waist and feet. */
const BUILD = {
  legs: 0.8,
  legGirth: 2,
  feet: 1.7,
  waist: 1.6,
  trunk: 1.35,
  chest: 2,
  arms: 1.4,
  armGirth: 2,
  hands: 2,
  head: 0.9,
};
type OwnBuild = Omit<NonNullable<Monster['build']>, 'legs' | 'legGirth' | 'waist' | 'feet'>;

export const giant = (kin: Omit<Kin, 'build'> & { build?: OwnBuild }): Figure =>
  manlike(kinOf({ parts: [], colors: {}, build: BUILD }, kin));

export const giantRig = rebuilder(BUILD).rig;

/** Each has two blows of these. */
export function giantClips(): Record<string, GlbClip> {
  const bearing = { ...hunched(16, 12), footL: [0.07], footR: [0.07] };
  const [, stomp] = ogreBlows();
  const [topple, storm] = treantBlows();
  const { Attack: Topple, Attack_2: Storm } = bipedClips(giantRig, bearing, [topple, storm]);
  const { Attack, Attack_2, ...others } = bipedClips(giantRig, bearing, [slam(), stomp]);
  return { ...others, Slam: Attack, Stomp: Attack_2, Topple, Storm };
}

interface Winding {
  /** How far from the way, and how thick. */
  far: Vec;
  girth: Vec;
  turns: number;
  from?: number;
  steps?: number;
  sides?: number;
}

const numberAlong = (values: Vec, t: number) =>
  along(
    values.map((v) => [v]),
    t,
  )[0];

/** The place `radius` from the way through `points`, on the side that `angle` names. */
function beside(points: readonly Vec[], t: number, radius: number, angle: number): Vec {
  const ahead = unit(minus(along(points, Math.min(1, t + 0.02)), along(points, Math.max(0, t - 0.02))));
  const side = unit(cross(ahead, [0.1, 0.05, 1]));
  return plus(along(points, t), plus(times(side, radius * cos(angle)), times(cross(ahead, side), radius * sin(angle))));
}

/** Something that winds `turns` times round the way through `points`, and thins out with it. */
export const winding = (
  points: readonly Vec[],
  { far, girth, turns, from = 0, steps = 10, sides = 5 }: Winding,
): Shape =>
  tube(
    several(steps + 1, (i) => {
      const t = i / steps;
      return [...beside(points, t, numberAlong(far, t), from + 2 * PI * turns * t), numberAlong(girth, t)];
    }),
    sides,
    steps,
  );

/** `count` of them, so close that only the outer side of each is seen: a rope with a crease between each two. `up` is 0 there. */
export function twist(
  points: readonly Vec[],
  count: number,
  { far, girth, turns, from = 0, steps = 10, sides = 3 }: Winding,
): Shape {
  const rope = emptyShape();
  const row = count * (sides + 1);
  const add = (t: number, strand: number, place: number) => {
    const [away, thick] = [numberAlong(far, t), numberAlong(girth, t)];
    const aside = (PI / count) * ((2 * place) / sides - 1);
    const out = away * cos(aside) + sqrt(max(0, thick ** 2 - (away * sin(aside)) ** 2));
    const angleOf = (share: number) => from + 2 * PI * (turns * t + share / count);
    // Neighbours meet in the very same point, so that they are one piece from afar.
    const at = beside(points, t, out, angleOf(((strand * sides + place) % (count * sides)) / sides));
    const normal = unit(minus(at, beside(points, t, away, angleOf(strand + 0.5))));
    return addVertex(rope, at, normal, t, 1 - abs((2 * place) / sides - 1));
  };
  for (let i = 0; i <= steps; i++) {
    for (let j = 0; j < row; j++) {
      const place = j % (sides + 1);
      const a = add(i / steps, Math.floor(j / (sides + 1)), place);
      if (i && place) rope.idx.push(a - row - 1, a - row, a, a - row - 1, a, a - 1);
    }
  }
  for (const end of [0, 1]) {
    const first = end * steps * row;
    const ahead = unit(minus(along(points, end || 0.02), along(points, end && 0.98)));
    const hub = addVertex(rope, along(points, end), times(ahead, end ? 1 : -1), end);
    for (let a = first + 1; a < first + row; a++)
      if ((a - first) % (sides + 1)) rope.idx.push(hub, ...(end ? [a - 1, a] : [a, a - 1]));
  }
  return rope;
}
