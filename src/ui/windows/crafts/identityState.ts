/*
 * Turns the raw crafting identity into what the windows display: one row for each craft, a summary
 * of the attuned pair, and nudges gathered while the rows are built. Whether there is a pair of
 * majors decides most of it, as it sets the state, the roles and with them the ceilings.
 */
import '../../../game/language/en/craftWindows';
// A player's standing among the crafts, as the crafting and the professions window show it.
import { craftProfessions } from '../../../game/content/professions/crafts';
import {
  amendsRequired,
  type CraftCeiling,
  type CraftRole,
  craftRole,
  craftTier,
  currentPair,
  roleLimits,
  SKILL_PER_TIER,
} from '../../../game/content/professions/standing';
import { textHtml } from '../../../game/language/format';
import type { CraftingIdentity } from '../../../game/sim/world/views';

const NEAR_TIER = 5; // points

export interface RoleAndCeiling {
  role: CraftRole;
  ceiling: CraftCeiling;
}
export interface SkillRow extends RoleAndCeiling {
  craftId: string;
  skill: number;
  tier: number;
  pointsToNextTier: number;
  dormantKnowledge: boolean;
}
export type Nudge =
  { type: 'nearTier'; craftId: string; points: number } | { type: 'dormantKnowledge'; craftId: string };

export interface IdentityState {
  state: 'syncing' | 'attuned' | 'unattuned';
  summary: {
    pairId: string | null;
    majors: [string, string] | null;
    hobbyCraft: string | null;
    attunedPairCount: number;
    returnCount: number;
    returnCost: number;
  };
  skills: SkillRow[];
  /** What all crafts share, if they do. */
  uniform: RoleAndCeiling | null;
  tutorial: { targetSkill: number } | null;
  nudges: Nudge[];
}

export function professionIdentityState(identity: CraftingIdentity): IdentityState {
  const { synced, activeArchetype, pairedMajor, hobbyCraft, attunedPairs, switchCount } = identity;
  // Both majors and a synced identity are needed. Otherwise this is null, each craft gets the role
  // 'unattuned', and the pair id is null too.
  const majors: [string, string] | null =
    synced && activeArchetype && pairedMajor ? [activeArchetype, pairedMajor] : null;
  const nudges: Nudge[] = [];
  const skills = craftProfessions.map(({ id: craftId }): SkillRow => {
    const exact = identity.craftSkills[craftId] ?? 0;
    const role = majors ? craftRole(identity, craftId) : 'unattuned';
    const tier = craftTier(exact);
    // Rounded up, so 3.5 missing points read as 4. A skill exactly on a tier's edge gives the full
    // length of a tier, never 0.
    const points = Math.ceil(SKILL_PER_TIER - (exact % SKILL_PER_TIER));
    // The limit counts the rounded points: 4.2 missing become 5 and give a nudge, 5.1 become 6 and
    // don't. An untouched craft gets none.
    if (exact > 0 && points <= NEAR_TIER) nudges.push({ type: 'nearTier', craftId, points });
    // Stricter than the row's own flag, which any skill above 0 sets. A craft can give both
    // nudges.
    if (role === 'dormant' && tier > 0) nudges.push({ type: 'dormantKnowledge', craftId });
    return {
      craftId,
      skill: Math.floor(exact),
      tier,
      pointsToNextTier: points,
      role,
      ceiling: roleLimits[role].ceiling,
      dormantKnowledge: role === 'dormant' && exact > 0,
    };
  });
  // The first row is the measure for the others. Comparing roles is enough, since the ceiling
  // follows from the role.
  const [{ role, ceiling }] = skills;
  return {
    state: majors ? 'attuned' : synced ? 'unattuned' : 'syncing',
    summary: {
      pairId: majors && currentPair(identity),
      majors,
      hobbyCraft,
      attunedPairCount: attunedPairs.length,
      returnCount: switchCount,
      returnCost: amendsRequired(switchCount),
    },
    skills,
    uniform: skills.every((row) => row.role === role) ? { role, ceiling } : null,
    tutorial: skills.some(({ tier }) => tier > 0) ? null : { targetSkill: SKILL_PER_TIER },
    nudges,
  };
}

export function standingChipsHtml({ role, ceiling }: RoleAndCeiling): string {
  return `<span class="prof-role-badge">${textHtml(`hudChrome.crafting.role.${role}`)}</span>
    <span class="prof-ceiling">${textHtml(`hudChrome.crafting.ceiling.${ceiling}`)}</span>`;
}
