// What a deed is made of. Which there are stands in the tables beside this file; their ids are saved and never change.
import type { DeedStatKey } from '../shared/constants';

export type DeedCategory =
  'progression' | 'exploration' | 'chronicle' | 'combat' | 'dungeons' | 'pvp' | 'collection' | 'hidden';

/** What a place, a person or a thing has left with a character for good: what it was, and which. */
export type DeedMark = `${DeedMarkKind}:${string}`;
export type DeedMarkKind = 'poi' | 'dungeon' | 'witness' | 'npc' | 'fish' | 'gather' | 'slain' | 'powerup';

const markKinds: Record<DeedMarkKind | 'masterwork' | 'craft_rare' | 'gather_event', true> = {
  poi: true,
  dungeon: true,
  witness: true,
  npc: true,
  fish: true,
  gather: true,
  slain: true,
  powerup: true,
  masterwork: true,
  craft_rare: true,
  gather_event: true,
};
export function isDeedMark(mark: string): boolean {
  const [kind, which] = mark.split(':', 2);
  return Boolean(which) && Object.hasOwn(markKinds, kind);
}

/** Those that no count decides: the rule at whose place one is earned grants it. */
export type GrantedDeedId =
  | 'prog_well_rested'
  | 'chr_vale_packbreaker'
  | 'chr_marsh_hush_the_mending'
  | 'cmb_giantslayer'
  | 'dgn_morthen_deathless'
  | 'dgn_korzul_deathless'
  | 'dgn_nythraxis_deathless'
  | 'dgn_morthen_three'
  | 'dgn_vael_alone'
  | 'dgn_velkhar_alone'
  | 'dgn_nythraxis_untouched'
  | 'dgn_nythraxis_wardens'
  | 'dgn_korzul_swift'
  | 'dgn_nhalia_unstruck'
  | 'dgn_rite_faultless'
  | 'dgn_companion_rescue'
  | 'dgn_lock_one_pick'
  | 'pvp_arena_first_match'
  | 'pvp_fiesta_first_bout'
  | 'pvp_fiesta_first_win'
  | 'pvp_fiesta_full_build'
  | 'pvp_fiesta_double'
  | 'pvp_fiesta_shutdown'
  | 'pvp_fiesta_ten'
  | 'pvp_vcup_first_goal'
  | 'pvp_vcup_first_win'
  | 'pvp_vcup_golden_goal'
  | 'pvp_vcup_hat_trick'
  | 'pvp_vcup_first_save'
  | 'pvp_vcup_clean_sheet'
  | 'col_page_crypt'
  | 'col_page_raid'
  | 'col_page_rares'
  | 'col_curator'
  | 'col_reliquary_conquerors'
  | 'col_reliquary_complete'
  | 'hid_keepers_toll_twice';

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
  | { kind: 'visit'; markId: DeedMark }
  | { kind: 'visits'; markIds: readonly DeedMark[]; count?: number }
  | { kind: 'meta'; deedIds: readonly string[]; questIds?: readonly string[] }
  | { kind: 'meter'; meter: DeedMeter; amount: number }
  | { kind: 'flag'; flag: DeedFlag }
  | { kind: 'manual' };
export type CountedCriterion = Exclude<DeedCriterion, { kind: 'manual' }>;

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

type RowOf<DeedId, Trigger> = [
  id: DeedId,
  name: string,
  description: string,
  renown: number,
  trigger: Trigger,
  more?: Pick<Deed, 'reward' | 'hidden' | 'feat' | 'milestone'>,
];
type Row = RowOf<string, CountedCriterion> | RowOf<GrantedDeedId, { kind: 'manual' }>;

export function deeds(category: DeedCategory, rows: readonly Row[]): Deed[] {
  return rows.map(([id, name, description, renown, trigger, more]) => {
    return { id, category, name, description, renown, trigger, ...more };
  });
}

export const title = { reward: { kind: 'title' } } as const;
export const border = { reward: { kind: 'border' } } as const;
