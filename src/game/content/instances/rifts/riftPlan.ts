// What a seed and a base level say of a whole rift, before any floor is built.

import type { RiftTier } from '../../shared/constants';
import { clamp } from '../../shared/numbers';
import { SeededRandom } from '../../shared/random';
import { type RiftTheme, riftThemes } from './riftThemes';

/** By rank: what a rift of it is entered with, and how many floors it has. */
const ranks = {
  C: { baseLevel: 20, floors: [2, 3] },
  B: { baseLevel: 21, floors: [3, 3] },
  A: { baseLevel: 22, floors: [3, 4] },
  S: { baseLevel: 23, floors: [4, 5] },
} as const satisfies Record<RiftTier, { baseLevel: number; floors: [number, number] }>;

export const RIFT_TIERS = Object.keys(ranks) as RiftTier[];
export const riftBaseLevel = (tier: RiftTier): number => ranks[tier].baseLevel;

export function riftRankOf(baseLevel: number): RiftTier {
  return RIFT_TIERS.findLast((tier) => baseLevel >= ranks[tier].baseLevel) ?? 'C';
}

const PLAN_SALT = 0x51a7;
const AUTHORED_EVERY = 10;
export const AUTHORED_FLOORS = 2;
export const AUTHORED_THEME_NAME = 'Infernal';
const AUTHORED_NAMES = ['The Pact Below', 'The Burning Pact', 'The Pit of Azgorath'];
const PLACES = ['Breach', 'Chasm', 'Fissure', 'Maw'];

/** Seeds that follow each other tell stories that have nothing to do with each other, and so do salts. */
export function riftRandom(seed: number, salt: number): SeededRandom {
  let mixed = Math.imul((seed >>> 0) ^ Math.imul(salt, 0x9e3779b1), 0x85ebca6b);
  mixed ^= mixed >>> 15;
  return new SeededRandom(Math.imul(mixed, 0xc2b2ae35) ^ salt);
}

export const isAuthoredRift = (seed: number): boolean => (seed >>> 0) % AUTHORED_EVERY === 0;

interface RiftPlan {
  name: string;
  floorCount: number;
  /** One a floor; none in the authored rift, whose theme is in no table. */
  themes: readonly RiftTheme[];
}

export function riftPlan(seed: number, baseLevel: number): RiftPlan {
  const random = riftRandom(seed, PLAN_SALT);
  if (isAuthoredRift(seed)) return { name: random.pick(AUTHORED_NAMES), floorCount: AUTHORED_FLOORS, themes: [] };
  const [fewest, most] = ranks[riftRankOf(baseLevel)].floors;
  const floorCount = random.int(fewest, most);
  let at = random.int(0, riftThemes.length - 1);
  const themes = [riftThemes[at]];
  while (themes.length < floorCount) {
    // Any but the one before.
    at = (at + random.int(1, riftThemes.length - 1)) % riftThemes.length;
    themes.push(riftThemes[at]);
  }
  return { name: `The ${random.pick(riftThemes[at].nouns)} ${random.pick(PLACES)}`, floorCount, themes };
}

export const clampBaseLevel = (level: number): number => clamp(Math.round(level), 1, 60);
