// What the great foes of KAL7 have in common. They stand as high as a house, so none of them is a person made larger: their
// legs are pillars and their heads small, and on each hangs something that one knows the size of.
import { hunched, type Kin, kinOf, type Monster, manlike } from '../../creatures/biped';
import { ogreBlows, treantBlows } from '../../foes/ownBlows';
import type { Figure } from '../../kit/body';
import type { GlbClip } from '../../kit/glb';
import { type Shape, tube } from '../../kit/grids';
import { along, cross, minus, plus, several, times, unit, type Vec } from '../../kit/maths';
import { rebuilder } from '../../people/build';
import { bipedClips } from '../../people/clips';
import { slam } from '../../people/foeActs';
import { humanRig } from '../../people/rig';

const { PI, cos, sin } = Math;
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

/** Something that winds `turns` times round the way through `points`, `far` from it, and thins out with it. */
export function winding(
  points: readonly Vec[],
  { far, girth, turns, from = 0, steps = 10 }: { far: Vec; girth: Vec; turns: number; from?: number; steps?: number },
): Shape {
  const at = (t: number): Vec => {
    const middle = along(points, t);
    const ahead = unit(minus(along(points, Math.min(1, t + 0.02)), along(points, Math.max(0, t - 0.02))));
    const side = unit(cross(ahead, [0.1, 0.05, 1]));
    const angle = from + 2 * PI * turns * t;
    const [radius] = along(
      far.map((v) => [v]),
      t,
    );
    return plus(middle, plus(times(side, radius * cos(angle)), times(cross(ahead, side), radius * sin(angle))));
  };
  const girths = girth.map((v) => [v]);
  return tube(
    several(steps + 1, (i) => [...at(i / steps), along(girths, i / steps)[0]]),
    5,
    steps,
  );
}
