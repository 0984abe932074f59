// A player's standing among the crafts, how it changes, and how his skills rise under it.
import { zoneAt } from '../../content/activeWorld';
import { craftProfessionSlots, craftProfessions } from '../../content/professions/crafts';
import {
  type CraftSkills,
  canAttune,
  craftsOfPair,
  craftTier,
  currentPair,
  defaultHobby,
  defaultPartner,
  hobbyChoices,
  pairIdOf,
  professionPairTrend,
  type Standing,
  skillGain,
} from '../../content/professions/standing';
import type { Id } from '../../content/shared/constants';
import { isRecord } from '../../content/shared/records';
import type { QuestDef } from '../../content/zones/quest';
import { bumpDeedStat, markDeedsDirty } from '../quests/deeds';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';

export interface ProfessionArchetype extends Standing {
  /** Every pair that he has ever held. */
  attunedPairs: string[];
  isJackOfAllTrades: boolean;
  switchCount: number;
}

function isCraft(id: unknown): id is string {
  return typeof id === 'string' && craftProfessionSlots.has(id);
}

function takeMajors(archetype: ProfessionArchetype, skills: CraftSkills, first: string, second: string): void {
  const pairId = pairIdOf(first, second);
  archetype.activeArchetype = first;
  archetype.pairedMajor = second;
  archetype.hobbyCraft = defaultHobby(pairId, skills);
  if (pairId && !archetype.attunedPairs.includes(pairId)) archetype.attunedPairs.push(pairId);
}

/** From saved data, of which nothing is trusted; from nothing, that of a new character. */
export function parseArchetypeState(saved?: unknown, skills: CraftSkills = new Map()): ProfessionArchetype {
  const stored = isRecord(saved) ? saved : {};
  const { activeArchetype: first, pairedMajor: second, hobbyCraft, attunedPairs } = stored;
  const tally = (value: unknown) => (typeof value === 'number' && Number.isFinite(value) && value >= 0 ? value : 0);
  const archetype: ProfessionArchetype = {
    activeArchetype: null,
    pairedMajor: null,
    hobbyCraft: null,
    attunedPairs: [],
    isJackOfAllTrades: !isCraft(first) && stored.isJackOfAllTrades === true,
    switchCount: tally(stored.switchCount),
  };
  if (!isCraft(first)) return archetype;

  const pairs = Array.isArray(attunedPairs) ? attunedPairs : [];
  archetype.attunedPairs = [...new Set(pairs.filter((id) => typeof id === 'string' && craftsOfPair(id)))];
  takeMajors(archetype, skills, first, isCraft(second) && pairIdOf(first, second) ? second : defaultPartner(first));
  if (isCraft(hobbyCraft) && hobbyChoices(currentPair(archetype)).includes(hobbyCraft))
    archetype.hobbyCraft = hobbyCraft;
  return archetype;
}

export function attuneProfessionPair(ctx: WorldContext, pid: Id, pairId: string, mode: 'new' | 'return'): boolean {
  const player = ctx.players.get(pid);
  const crafts = craftsOfPair(pairId);
  if (!player || !crafts || !canAttune(player.archetype, pairId, mode)) return false;
  takeMajors(player.archetype, player.craftSkills, ...crafts);
  if (mode === 'return') player.archetype.switchCount++;
  return true;
}

/** The other players in his zone. */
export function zoneMatesOf(ctx: WorldContext, pid: Id): Id[] {
  const zoneOf = (id: Id) => {
    const at = ctx.entities.get(id)?.pos;
    return at && zoneAt(at.x, at.z);
  };
  const zone = zoneOf(pid);
  return [...ctx.players.keys()].filter((other) => other !== pid && zoneOf(other) === zone);
}

/** At the hand-in of a quest of the trades, whose choice has been checked. */
export function applyCompletionEffect(
  ctx: WorldContext,
  player: PlayerRecord,
  effect: NonNullable<QuestDef['completionEffect']>,
  choice: string,
): void {
  const pid = player.entityId;
  if (effect.type === 'switchHobby') player.archetype.hobbyCraft = choice;
  else if (attuneProfessionPair(ctx, pid, choice, effect.mode)) {
    bumpDeedStat(ctx, pid, 'attunementsCompleted');
    ctx.emit({ type: 'attuned', pairId: choice, pid });
    for (const other of zoneMatesOf(ctx, pid))
      ctx.emit({ type: 'attunedZone', celebrantName: player.name, pairId: choice, pid: other });
  }
}

/** Answers the points gained. Skill never falls, so each of the two hints is passed once in a life. */
export function practise(ctx: WorldContext, player: PlayerRecord, craftId: string, workTier: number): number {
  const { craftSkills, archetype, entityId: pid } = player;
  const gain = skillGain(craftSkills, archetype, craftId, workTier);
  if (gain === 0) return 0;
  const pastFirstTier = () => [...craftSkills.values()].some((skill) => craftTier(skill) > 0);
  const wasBeginner = !pastFirstTier();
  const wasTrending = professionPairTrend(player)?.crossed;
  const before = craftSkills.get(craftId) ?? 0;
  const after = Math.min(before + gain, craftProfessions[craftProfessionSlots.get(craftId) ?? 0].maxSkill);
  craftSkills.set(craftId, after);
  markDeedsDirty(ctx, pid);

  if (wasBeginner && pastFirstTier()) ctx.emit({ type: 'profTierTutorial', pid });
  const trend = professionPairTrend(player);
  if (trend?.crossed && !wasTrending && !archetype.activeArchetype)
    ctx.emit({ type: 'profTrendNudge', pairId: trend.pairId, pid });
  return after - before;
}
