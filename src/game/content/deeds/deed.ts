// What a deed is made of. Which there are stands in the tables beside this file; their ids are saved and never change.
import type { DeedStatKey } from '../shared/constants';

export type DeedCategory =
  'progression' | 'exploration' | 'chronicle' | 'combat' | 'dungeons' | 'pvp' | 'collection' | 'hidden';

export type DeedCriterion =
  | { kind: 'level'; level: number }
  | { kind: 'lifetimeXp'; amount: number }
  | { kind: 'quest'; questId: string }
  | { kind: 'quests'; questIds: readonly string[] }
  | { kind: 'stat'; stat: DeedStatKey; count: number }
  | { kind: 'dungeonClears'; dungeonId: string; difficulty: 'normal' | 'heroic' | 'any'; count: number }
  | { kind: 'delveClears'; delveId: string; tier?: string; count: number }
  | { kind: 'arenaRating'; bracket: '1v1' | '2v2'; rating: number }
  | { kind: 'craftSkill'; craftId?: string; level: number; count?: number }
  | { kind: 'gathering'; professionId?: string; amount: number; count?: number }
  | { kind: 'collectItems'; itemIds: readonly string[]; count?: number }
  | { kind: 'visit'; markId: string }
  | { kind: 'visits'; markIds: readonly string[]; count?: number }
  | { kind: 'meta'; deedIds: readonly string[]; questIds?: readonly string[] }
  | { kind: 'meter'; meter: DeedMeter; amount: number }
  | { kind: 'flag'; flag: DeedFlag }
  | { kind: 'manual' };

export type DeedMeter = 'itemsFound' | 'mounts' | 'fieldWins' | 'fieldCaptures';
export type DeedFlag = 'specialised' | 'prestiged' | 'riding';

/** Something to wear: its words or colours go by the deed's id. */
export interface DeedReward {
  kind: 'title' | 'border';
}

export interface Deed {
  id: string;
  category: DeedCategory;
  name: string;
  description: string;
  renown: number;
  trigger: DeedCriterion;
  reward?: DeedReward;
  hidden?: true;
  /** Shown apart, and counted in no total. */
  feat?: true;
  /** Its name in `unlockedMilestones`. */
  milestone?: string;
}

export interface DeedProgress {
  current: number;
  target: number;
}

/** In the order of the book's rail. Hidden deeds are shown among the explorer's once they are earned. */
export const deedRailCategories = [
  'progression',
  'exploration',
  'chronicle',
  'combat',
  'dungeons',
  'pvp',
  'collection',
] as const;
export type DeedRailCategory = (typeof deedRailCategories)[number];

export const railCategoryOf = ({ category }: Deed): DeedRailCategory =>
  category === 'hidden' ? 'exploration' : category;

export const deedCountsTowardCompletion = ({ feat }: Deed): boolean => !feat;

export const deedCrestId = ({ id, category, reward }: Deed): string => (reward ? id : `deed_cat_${category}`);

type Row = [
  id: string,
  name: string,
  description: string,
  renown: number,
  trigger: DeedCriterion,
  more?: Pick<Deed, 'reward' | 'hidden' | 'feat' | 'milestone'>,
];

export function deeds(category: DeedCategory, rows: readonly Row[]): Deed[] {
  return rows.map(([id, name, description, renown, trigger, more]) => {
    return { id, category, name, description, renown, trigger, ...more };
  });
}

export const title = { reward: { kind: 'title' } } as const;
export const border = { reward: { kind: 'border' } } as const;
