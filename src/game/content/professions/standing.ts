// The ten crafts stand on a ring. Two neighbours are a pair; who attunes to one has two majors and, opposite them,
// a hobby. This standing decides what a craft still teaches and how fine its work can come out.
import type { ItemQuality } from '../items/item';
import type { QuestDef } from '../zones/quest';
import { craftProfessionCount, craftProfessionPerks, craftProfessionSlots, craftProfessions } from './crafts';
import type { ComboRequirement } from './recipe';
import { recipeIndex } from './recipeIndex';

export type CraftSkills = ReadonlyMap<string, number>;

export interface Standing {
  activeArchetype: string | null;
  pairedMajor: string | null;
  hobbyCraft: string | null;
}
/** What the quests of the trades ask about. */
export interface StandingHistory extends Standing {
  attunedPairs: readonly string[];
  isJackOfAllTrades?: boolean;
}

export type CraftRole = 'major' | 'hobby' | 'dormant' | 'unattuned';
export type CraftCeiling = 'unlimited' | 'rare' | 'common';

export const SKILL_PER_TIER = 25;
const GAIN_BY_TIERS_OUTGROWN = [1, 0.5, 0.25];
const AMENDS = { first: 5, more: 3 }; // beasts
const TREND_THRESHOLD = 50; // points in both crafts together

export const roleLimits: Record<CraftRole, { ceiling: CraftCeiling; tier: number; masterwork: ItemQuality | null }> = {
  major: { ceiling: 'unlimited', tier: Infinity, masterwork: 'legendary' },
  hobby: { ceiling: 'rare', tier: 2, masterwork: 'rare' },
  unattuned: { ceiling: 'rare', tier: 2, masterwork: 'rare' },
  dormant: { ceiling: 'common', tier: 0, masterwork: null },
};

/** The pairs that have a master, who gives their quests. */
export const pairMasters = {
  'engineering+alchemy': 'tinker_gizzel',
  'alchemy+cooking': 'cook_marlow',
  'leatherworking+tailoring': 'weaver_ottilie',
  'weaponcrafting+armorcrafting': 'forgemistress_darva',
} as const;
export type MasteredPair = keyof typeof pairMasters;

export function isMasteredPair(pairId: string): pairId is MasteredPair {
  return Object.hasOwn(pairMasters, pairId);
}

function craftAfter(craftId: string, steps: number): string {
  return craftProfessions[((craftProfessionSlots.get(craftId) ?? 0) + steps) % craftProfessionCount].id;
}

export function oppositeCraft(craftId: string): string {
  return craftAfter(craftId, craftProfessionCount / 2);
}

/** Null unless the two are neighbours. */
export function pairIdOf(a: string | null, b: string | null): string | null {
  if (!a || !b || !craftProfessionSlots.has(a) || !craftProfessionSlots.has(b)) return null;
  if (craftAfter(a, 1) === b) return `${a}+${b}`;
  return craftAfter(b, 1) === a ? `${b}+${a}` : null;
}

export function craftsOfPair(pairId: string): [string, string] | null {
  const [a, b] = pairId.split('+');
  return pairIdOf(a, b) === pairId ? [a, b] : null;
}

export function currentPair({ activeArchetype, pairedMajor }: Standing): string | null {
  return pairIdOf(activeArchetype, pairedMajor);
}

/** The next on the ring, unless only the one before makes a pair that has a master. */
export function defaultPartner(craftId: string): string {
  const neighbours = [craftAfter(craftId, 1), craftAfter(craftId, craftProfessionCount - 1)];
  return neighbours.find((other) => isMasteredPair(pairIdOf(craftId, other) ?? '')) ?? neighbours[0];
}

export function hobbyChoices(pairId: string | null): string[] {
  return craftsOfPair(pairId ?? '')?.map(oppositeCraft) ?? [];
}

/** The better skilled, then one that has recipes. */
export function defaultHobby(pairId: string | null, skills: CraftSkills): string | null {
  const skill = (craftId: string) => skills.get(craftId) ?? 0;
  const makes = (craftId: string) => Number(recipeIndex.some(({ professionId }) => professionId === craftId));
  return hobbyChoices(pairId).sort((a, b) => skill(b) - skill(a) || makes(b) - makes(a))[0] ?? null;
}

export function amendsRequired(switchCount: number): number {
  return AMENDS.first + AMENDS.more * switchCount;
}

export function craftTier(skill = 0): number {
  return Math.floor(skill / SKILL_PER_TIER);
}

export function isSpecialized(skills: CraftSkills, craftId: string): boolean {
  return (skills.get(craftId) ?? 0) >= craftProfessionPerks[craftId].specializedSkillThreshold;
}

export function craftRole({ activeArchetype, pairedMajor, hobbyCraft }: Standing, craftId: string): CraftRole {
  if (!activeArchetype || !pairedMajor) return 'unattuned';
  if (craftId === activeArchetype || craftId === pairedMajor) return 'major';
  return craftId === hobbyCraft ? 'hobby' : 'dormant';
}

/** The points that one piece of work of this tier teaches: 1, 0.5, 0.25 or 0. */
export function skillGain(skills: CraftSkills, standing: Standing, craftId: string, workTier: number): number {
  const skill = skills.get(craftId) ?? 0;
  const { maxSkill } = craftProfessions[craftProfessionSlots.get(craftId) ?? 0];
  if (skill >= maxSkill || workTier > roleLimits[craftRole(standing, craftId)].tier) return 0;
  return GAIN_BY_TIERS_OUTGROWN[Math.max(0, craftTier(skill) - workTier)] ?? 0;
}

export interface AttunementCheck {
  ok: boolean;
  reason: 'not_attuned' | 'wrong_pair' | 'tier_unmet' | null;
  craftA: string | null;
  craftB: string | null;
  minTier: number | null;
  unmetCrafts: string[];
}

export function checkAttunement(
  requirement: ComboRequirement | null | undefined,
  skills: CraftSkills,
  standing: Standing,
): AttunementCheck {
  if (!requirement) return { ok: true, reason: null, craftA: null, craftB: null, minTier: null, unmetCrafts: [] };
  const { craftA, craftB, minTier } = requirement;
  const pairId = currentPair(standing);
  if (!pairId) return { ok: false, reason: 'not_attuned', ...requirement, unmetCrafts: [] };
  if (pairId !== pairIdOf(craftA, craftB)) return { ok: false, reason: 'wrong_pair', ...requirement, unmetCrafts: [] };
  // Both are majors here, so no ceiling holds their tiers down.
  const unmetCrafts = [craftA, craftB].filter((craftId) => craftTier(skills.get(craftId)) < minTier);
  const ok = unmetCrafts.length === 0;
  return { ok, reason: ok ? null : 'tier_unmet', ...requirement, unmetCrafts };
}

export function canAttune(standing: StandingHistory, pairId: string, mode: 'new' | 'return'): boolean {
  if (!craftsOfPair(pairId) || standing.isJackOfAllTrades || pairId === currentPair(standing)) return false;
  return standing.attunedPairs.includes(pairId) === (mode === 'return');
}

/** What a quest of the trades leaves open to choose: pair ids, or crafts for a hobby. */
export function professionChoices(effect: QuestDef['completionEffect'], standing: StandingHistory): string[] {
  if (!effect) return [];
  if (effect.type === 'attunePair') return canAttune(standing, effect.pairId, effect.mode) ? [effect.pairId] : [];
  return hobbyChoices(currentPair(standing)).filter((craftId) => craftId !== standing.hobbyCraft);
}

export interface PairTrend {
  pairId: string;
  crafts: [string, string];
  score: number;
  crossed: boolean;
}

/** The pair that these skills are growing into. Of equals the more even wins, then the one with the better first craft. */
export function professionPairTrend({ craftSkills }: { craftSkills: CraftSkills }): PairTrend | null {
  const [best] = Object.keys(pairMasters)
    .map((pairId) => {
      const crafts = pairId.split('+') as [string, string];
      const [first, second] = crafts.map((craftId) => craftSkills.get(craftId) ?? 0);
      return { pairId, crafts, score: first + second, weaker: Math.min(first, second), first };
    })
    .sort((a, b) => b.score - a.score || b.weaker - a.weaker || b.first - a.first);
  const { pairId, crafts, score } = best;
  return score > 0 ? { pairId, crafts, score, crossed: score >= TREND_THRESHOLD } : null;
}
