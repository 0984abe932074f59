// Where the Veiled Hollow's flora and rocks stand. Rocks and trees have bodies, so the rules know their places.

import type { Steps } from '../../../game/content/shared/steps';
import { hollowBoulders, hollowCoastRocks } from '../../../game/content/terrain/growth/hollowRocks';
import { hollowTreeSpots } from '../../../game/content/terrain/growth/scatterSpots';
import type { Lean } from '../../../game/content/terrain/growth/spotSearch';
import { type PlacingRule, type StrewnPoint, strewPoints } from '../../../game/content/terrain/growth/strewing';
import { veiledHollowZone } from '../../../game/content/zones/veiledHollow/zone';
import { circle } from '../../../game/content/zones/zoneDef';
import type { PropPlacement } from '../zoneFeature';

/**
 * `tint`, which comes with the copies that `tinted` makes, is the spot's own colour; `variant` and
 * `lean` stay optional, as sown plants aren't given them here.
 */
export interface FloraSpot extends PropPlacement {
  variant?: number;
  lean?: Lean;
}

const ROSE = 0xff8fd0;
const VIOLET = 0xb48cff;
const TEAL = 0x6fe8dc;
const GOLD = 0xffd88a;
const GLEAMING_DEEP = circle(-80, 1170, 55);
const SHALLOWS = circle(76, 1164, 50);
const STARFALL = circle(110, 985, 48);
const STAG_MEADOWS = circle(0, 1112, 40);

/**
 * Being a generator, it hands on the steps of its searches, and its result is whole only once it
 * has been run to the end. `trees` is searched once and split at a `pick` of 0.3, so that no tree
 * is both willow and blossom.
 */
export function* realmFloraLayout(seed: number) {
  // The lowest digits of the pick, since its highest choose the kind of tree.
  const tinted = (tints: number[]) => (spot: StrewnPoint) => ({
    ...spot,
    tint: tints[Math.floor(97 * spot.pick) % tints.length],
  });
  // Each rule draws from salts 10 apart: the mushrooms take 7300 and 7310, and the crystals start
  // at 7320. A third rule in one call would therefore share its salt with the next kind. A tint
  // listed twice is chosen about twice as often: with three tints a pick of 0.5 gives 48, and 48 %
  // 3 = 0, the first.
  function* sown(salt: number, tints: number[], ...rules: PlacingRule[]): Steps<FloraSpot[]> {
    const spots: StrewnPoint[] = [];
    for (const [n, rule] of rules.entries())
      spots.push(...(yield* strewPoints(veiledHollowZone, rule, seed, salt + 10 * n)));
    return spots.map(tinted(tints));
  }
  const trees = hollowTreeSpots(seed);
  // biome-ignore format: a table
  return {
    mushrooms: yield* sown(7300, [TEAL, TEAL, VIOLET],
      { step: 9, share: 0.3, scale: [1, 2.2], fromRoad: [4, 50] },
      { step: 5, share: 0.4, scale: [1, 2.6], within: [GLEAMING_DEEP] }),
    crystals: yield* sown(7320, [VIOLET, VIOLET, ROSE],
      { step: 16, share: 0.25, scale: [0.9, 1.6], fromRoad: [4, 70] },
      { step: 6, share: 0.4, scale: [0.8, 1.7], within: [SHALLOWS] }),
    flowers: yield* sown(7340, [ROSE, ROSE, VIOLET, TEAL],
      { step: 3, share: 0.45, scale: [1.8, 2.9], fromRoad: [2.8, 10] },
      { step: 4, share: 0.4, scale: [1.8, 2.9], within: [STAG_MEADOWS] }),
    starbuds: yield* sown(7360, [GOLD, GOLD, TEAL],
      { step: 10, share: 0.3, scale: [0.8, 1.3], fromRoad: [3, 40] },
      { step: 4.5, share: 0.45, scale: [0.8, 1.5], within: [STARFALL] }),
    willows: trees.filter(({ pick }) => pick < 0.3).map(tinted([0x58b0a8, 0x9a78c8])),
    blossoms: trees.filter(({ pick }) => pick >= 0.3).map(tinted([0xf0a2d0, 0xe488c0, 0xcf9cec])),
    boulders: hollowBoulders(seed),
    ...hollowCoastRocks(seed),
  };
}
