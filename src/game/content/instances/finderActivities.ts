// What the Dungeon Finder forms groups for, and who may take part. World and window ask the same questions.
import { talentDefs } from '../classes/talentDefs';
import { SPECIALIZATION_LEVEL, type TalentRole } from '../classes/talents';
import type { DungeonDifficulty, PlayerClass } from '../shared/constants';

export const GROUP_ROLES = ['tank', 'healer', 'dps'] as const satisfies TalentRole[];
export const LISTING_TAGS = ['first_run', 'quest_run', 'full_clear', 'learning', 'fast_run'] as const;
export type ListingTag = (typeof LISTING_TAGS)[number];
export type Composition = Record<TalentRole, number>;

export interface FinderEncounter {
  mobId: string;
  final?: boolean;
  summoned?: boolean;
  mechanics: readonly string[];
}

export interface FinderActivity {
  id: string;
  dungeonId: string;
  difficulty: DungeonDifficulty;
  kind: 'dungeon' | 'raid' | 'solo';
  minLevel: number;
  maxLevel: number;
  size: number;
  /** Null: roles are free. Such a group is found on the board, never by the queue. */
  composition: Composition | null;
  autoQueue: boolean;
  entranceDungeonId: string;
  encounters: readonly FinderEncounter[];
  attunementQuestId?: string;
  lockout: 'none' | 'daily';
}

const FIVE: Composition = { tank: 1, healer: 1, dps: 3 };
const TEN: Composition = { tank: 2, healer: 2, dps: 6 };
const TOP_LEVEL = { minLevel: 20, maxLevel: 20 };

const DUNGEONS: { id: string; levels: [number, number]; encounters: FinderEncounter[] }[] = [
  {
    id: 'hollow_crypt',
    levels: [7, 10],
    encounters: [
      { mobId: 'sexton_marrow', mechanics: ['onrush'] },
      { mobId: 'morthen', final: true, mechanics: ['shadow_pulse'] },
    ],
  },
  {
    id: 'sunken_bastion',
    levels: [12, 13],
    encounters: [
      { mobId: 'knight_commander_olen', mechanics: ['onrush', 'reaping_arc'] },
      { mobId: 'vael_the_mistcaller', final: true, mechanics: ['mist_surge', 'summons_adds'] },
    ],
  },
  {
    id: 'drowned_temple',
    levels: [16, 18],
    encounters: [
      { mobId: 'choirmother_selthe', mechanics: [] },
      { mobId: 'ysolei', final: true, mechanics: ['lunar_tide', 'summons_adds', 'enrage'] },
    ],
  },
  {
    id: 'gravewyrm_sanctum',
    levels: [19, 20],
    encounters: [
      { mobId: 'korgath_the_bound', mechanics: ['shuddering_stomp', 'enrage'] },
      { mobId: 'grand_necromancer_velkhar', mechanics: ['summons_adds'] },
      { mobId: 'korzul_the_gravewyrm', final: true, mechanics: ['grave_inferno', 'enrage'] },
    ],
  },
];

function dungeon({ id, levels, encounters }: (typeof DUNGEONS)[number], difficulty: DungeonDifficulty): FinderActivity {
  const heroic = difficulty === 'heroic';
  return {
    id: `${id}_${difficulty}`,
    dungeonId: id,
    difficulty,
    kind: 'dungeon',
    ...(heroic ? TOP_LEVEL : { minLevel: levels[0], maxLevel: levels[1] }),
    size: 5,
    composition: FIVE,
    autoQueue: true,
    entranceDungeonId: id,
    encounters,
    lockout: heroic ? 'daily' : 'none',
  };
}

const abandonedCrypt: FinderActivity = {
  id: 'nythraxis_crypt_normal',
  dungeonId: 'nythraxis_crypt',
  difficulty: 'normal',
  kind: 'solo',
  ...TOP_LEVEL,
  size: 5,
  composition: null,
  autoQueue: false,
  entranceDungeonId: 'nythraxis_crypt',
  encounters: [
    { mobId: 'fallen_captain_aldren', mechanics: ['grave_cleaver'] },
    { mobId: 'corrupted_priest_malric', mechanics: ['shadow_nova', 'profane_mending', 'mana_burn'] },
    { mobId: 'deathstalker_voss', mechanics: ['deathstalker_cleave', 'mortal_wound'] },
    { mobId: 'bound_guardian', final: true, mechanics: ['sealbreak_shockwave', 'summons_adds', 'enrage'] },
  ].map((encounter) => ({ ...encounter, summoned: true })),
  lockout: 'none',
};

function raid(difficulty: DungeonDifficulty): FinderActivity {
  const mechanics = ['gravebreaker', 'raise_fallen', 'soul_rend', 'deathless_rage', 'wardstones'];
  if (difficulty === 'heroic') mechanics.push('dread_curse');
  return {
    id: `nythraxis_boss_arena_${difficulty}`,
    dungeonId: 'nythraxis_boss_arena',
    difficulty,
    kind: 'raid',
    ...TOP_LEVEL,
    size: 10,
    composition: TEN,
    autoQueue: true,
    entranceDungeonId: 'nythraxis_crypt',
    encounters: [{ mobId: 'nythraxis_scourge_of_thornpeak', final: true, mechanics }],
    attunementQuestId: 'q_nythraxis_bound_guardian',
    lockout: 'daily',
  };
}

export const dungeonFinderActivities: readonly FinderActivity[] = [
  ...DUNGEONS.map((row) => dungeon(row, 'normal')),
  ...DUNGEONS.map((row) => dungeon(row, 'heroic')),
  abandonedCrypt,
  raid('normal'),
  raid('heroic'),
];

const byId = new Map(dungeonFinderActivities.map((activity) => [activity.id, activity]));

export function finderActivityOf(id: string): FinderActivity | undefined {
  return byId.get(id);
}

export function isInLevelRange({ minLevel, maxLevel }: FinderActivity, level: number): boolean {
  return level >= minLevel && level <= maxLevel;
}

/** The id under which a player's lockout for it is kept. */
export function lockoutIdOf({ dungeonId, difficulty }: FinderActivity): string {
  return difficulty === 'heroic' ? `${dungeonId}:heroic` : dungeonId;
}

export function needsSpecialization(level: number, specRole: TalentRole | null): boolean {
  return level >= SPECIALIZATION_LEVEL && !specRole;
}

/** His specialisation's role, and dealing damage, which anybody can. Too young for one, whatever his class may become. */
export function dungeonFinderEligibleRoles(cls: PlayerClass, level: number, specRole: TalentRole | null): TalentRole[] {
  if (needsSpecialization(level, specRole)) return [];
  const roles = specRole ? [specRole] : talentDefs[cls].specs.map(({ role }) => role);
  return GROUP_ROLES.filter((role) => role === 'dps' || roles.includes(role));
}
