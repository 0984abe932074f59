/*
 * Computes all that the professions window shows from a slice of the world, without changing it.
 * The shared identity state gives the craft rows, to which bars and next unlocks are added;
 * gathering rows come from the profession skills and the charms in the inventory. Last it decides
 * whether the player gets the whole page or the simplified one, which depends on both.
 */
import {
  charmEffectOf,
  checkToolCharm,
  quoteToolRecharge,
  type ToolEffectSlot,
} from '../../../../game/content/professions/charms';
import {
  craftProfessionCount,
  craftProfessionPerks,
  craftProfessionSlots,
  craftProfessions,
} from '../../../../game/content/professions/crafts';
import {
  craftsOfPair,
  craftTier,
  isSpecialized,
  oppositeCraft,
  pairIdOf,
  SKILL_PER_TIER,
} from '../../../../game/content/professions/standing';
import type { GameWorld } from '../../../../game/sim/world/gameWorld';
import { toolEffectSlotsByProfession } from '../../../tooltips/charmPrompt';
import { professionIdentityState } from '../identityState';

export type ProfessionsInput = Pick<
  GameWorld,
  'craftingIdentity' | 'craftSkills' | 'professionsState' | 'toolEffectSlots' | 'inventory' | 'player'
>;

export interface NextUnlock {
  kind: 'mastered' | 'specialized' | 'tier';
  pointsRemaining: number;
}

function slotOf(craftId: string): number {
  return craftProfessionSlots.get(craftId) ?? 0;
}

/**
 * Names the nearer of two goals, and on a tie the specialization. Suppose tiers of 25 points and a
 * threshold of 50: skill 10 gives a tier in 15 points, skill 30 gives the specialization in 20.
 */
export function nextProfessionUnlock(craftId: string, skill: number): NextUnlock {
  if (skill >= craftProfessions[slotOf(craftId)].maxSkill) return { kind: 'mastered', pointsRemaining: 0 };
  const threshold = craftProfessionPerks[craftId].specializedSkillThreshold;
  const nextTier = (craftTier(skill) + 1) * SKILL_PER_TIER;
  if (skill < threshold && threshold <= nextTier)
    return { kind: 'specialized', pointsRemaining: Math.ceil(threshold - skill) };
  return { kind: 'tier', pointsRemaining: Math.ceil(nextTier - skill) };
}

/**
 * The number is rounded down but the fill uses the exact skill, so 12.7 reads as 12 and fills a
 * little further. The fill is capped at 1.
 */
function skillBar(skill: number, maxSkill: number) {
  return {
    skill: Math.floor(skill),
    maxSkill,
    fillFraction: Math.min(1, skill / maxSkill),
    pipSlots: craftTier(maxSkill),
    filledPips: craftTier(skill),
  };
}
export type SkillBar = ReturnType<typeof skillBar>;

/** On the unit circle, clockwise from the right. */
function ringNode(craftId: string) {
  // The y axis points down on the page, so growing angles run clockwise. Were there 8 crafts, slot
  // 2 would sit at the bottom, at (0, 1).
  const angle = (2 * Math.PI * slotOf(craftId)) / craftProfessionCount;
  return { craftId, x: Math.cos(angle), y: Math.sin(angle) };
}

/**
 * The pair's crafts are looked up by its id, not taken from the majors as given, because the arc
 * is drawn from the first to the second. The hobby's chord runs to the craft opposite.
 */
export function professionRingLayout(majors: [string, string] | null, hobbyCraft: string | null) {
  return {
    nodes: craftProfessions.map(({ id }) => ringNode(id)),
    pairArc: craftsOfPair((majors && pairIdOf(...majors)) ?? '')?.map(ringNode) ?? null,
    hobbyChord: hobbyCraft ? [hobbyCraft, oppositeCraft(hobbyCraft)].map(ringNode) : null,
  };
}

/** The window offers only what the world's own checks would accept. */
function gatheringRows(input: ProfessionsInput, asking: ReadonlySet<string>) {
  const { inventory, craftSkills, player } = input;
  const slots = toolEffectSlotsByProfession(input);
  // Items that aren't charms add nothing, and several stacks of one charm count once.
  const charms = [...new Set(inventory.flatMap(({ itemId }) => charmEffectOf(itemId) ?? []))];
  return input.professionsState.skills.map(({ professionId, skill, maxSkill }) => {
    const slot = slots.get(professionId);
    const quote = slot && quoteToolRecharge(inventory, professionId, slot, { name: player.name, craftSkills });
    const asks = asking.has(professionId);
    // Tests each charm as if it were placed in the given mode, since the present slot may refuse
    // one mode and accept the other.
    const slottableAs = (confirmMode: ToolEffectSlot['confirmMode']) =>
      charms.filter(
        (effectId) => checkToolCharm(inventory, { professionId, effectId, confirmMode }, player.name, slot).ok,
      );
    const slottable = slottableAs(asks ? 'prompt' : 'always');
    return {
      professionId,
      bar: skillBar(skill, maxSkill),
      slot,
      recharge: quote?.ok ? quote : null,
      asks,
      slottable,
      /** A full charm may be placed anew for the other mode's sake. */
      choosesMode: slottable.length > 0 || slottableAs(asks ? 'always' : 'prompt').length > 0,
    };
  });
}

/** `asking`: the professions whose next charm is to ask before each use. */
export function professionsViewModel(input: ProfessionsInput, asking: ReadonlySet<string>) {
  const identity = professionIdentityState(input.craftingIdentity);
  // The rows come in the order of the craft table, so the index also finds the craft's maximum.
  const crafts = identity.skills.map((row, slot) => {
    const skill = input.craftSkills.get(row.craftId) ?? 0;
    return {
      identity: row,
      bar: skillBar(skill, craftProfessions[slot].maxSkill),
      specialized: isSpecialized(input.craftSkills, row.craftId),
      nextUnlock: nextProfessionUnlock(row.craftId, skill),
    };
  });
  // On a tie the earlier craft stays. If all are at 0 this is simply the first one, and no craft
  // to raise is given.
  const best = crafts.reduce((most, craft) => (craft.bar.fillFraction > most.bar.fillFraction ? craft : most));
  const gathering = gatheringRows(input, asking);
  // Only the whole page has a place for charms, and a miner without a craft may own some.
  const hasCharms = gathering.some(({ slot, slottable }) => slot || slottable.length > 0);
  // A beginner is synced, has no pair and has no craft at its first tier. Syncing alone also gives
  // the short page, even to an owner of charms.
  const isBeginner = identity.state === 'unattuned' && identity.tutorial !== null;
  const simplified = identity.state === 'syncing' || (isBeginner && !hasCharms);
  return {
    identity,
    /** One thing to do next, for who would make nothing of the whole page: raise his best craft, or start one. */
    simplified: simplified ? { raise: best.bar.fillFraction > 0 ? best : null } : null,
    crafts,
    ring: professionRingLayout(identity.summary.majors, identity.summary.hobbyCraft),
    gathering,
  };
}
export type ProfessionsView = ReturnType<typeof professionsViewModel>;
