// Views that are put together from players' records, afresh at every read.
import { clamp, levelForXp } from '../../content/shared/formulas';
import { keysStillCooling } from '../quests/cadence';
import type { PlayerRecord } from './playerRecord';
import type { CraftingIdentity, LeaderboardPage } from './views';
import type { WorldContext } from './worldContext';

const MAX_PROFICIENCY = 100;

export function pageOf<Row>(rows: Row[], wanted = 0, size = 50): LeaderboardPage<Row> {
  const pageSize = Math.max(1, Math.floor(size) || 1);
  const pageCount = Math.max(1, Math.ceil(rows.length / pageSize));
  const page = clamp(Math.floor(wanted) || 0, 0, pageCount - 1);
  return { leaders: rows.slice(page * pageSize, (page + 1) * pageSize), page, pageCount, total: rows.length, pageSize };
}

export function leaderboardPage(ctx: WorldContext, page?: number, size?: number): LeaderboardPage {
  const players = [...ctx.players.keys()].flatMap((pid) => ctx.resolve(pid) ?? []);
  players.sort(
    (a, b) => b.meta.lifetimeXp - a.meta.lifetimeXp || b.e.level - a.e.level || a.meta.name.localeCompare(b.meta.name),
  );
  const rows = players.map(({ meta: { name, cls, lifetimeXp, prestigeRank, activeTitle }, e }, index) => ({
    rank: index + 1,
    name,
    cls,
    level: e.level,
    virtualLevel: levelForXp(lifetimeXp),
    lifetimeXp,
    prestigeRank,
    title: activeTitle,
    ...(e.guild && { guild: e.guild }),
  }));
  return pageOf(rows, page, size);
}

export function craftingIdentityFor(record: PlayerRecord, tickCount: number): CraftingIdentity {
  const { activeArchetype, pairedMajor, hobbyCraft, attunedPairs } = record.archetype;
  return {
    version: 1,
    synced: true,
    craftSkills: Object.fromEntries(record.craftSkills),
    activeArchetype,
    pairedMajor,
    hobbyCraft,
    attunedPairs: [...attunedPairs],
    // Nobody can change his trade yet.
    switchCount: 0,
    amendsProgress: 0,
    amendsRequired: 0,
    knownRecipes: [...record.knownRecipes].sort(),
    cadenceBlockedQuests: keysStillCooling(record.questCadence, tickCount),
  };
}

export function professionSkills(record: PlayerRecord): { professionId: string; skill: number; max: number }[] {
  return [...record.gatheringProficiency].map(([professionId, skill]) => ({
    professionId,
    skill,
    max: MAX_PROFICIENCY,
  }));
}
