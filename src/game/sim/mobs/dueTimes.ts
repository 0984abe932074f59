// When the rare creatures and the world bosses come next: what a realm must remember, or a restart would bring them all back.
import { isInstanceSpace } from '../../content/instances/space';
import { worldBossList } from '../../content/zones/worldBosses';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';

/** Seconds from now, by a name that outlasts a world's ids. Below zero: he has come, and is still about. */
export type DueTimes = Map<string, number>;

/** No rare creature stays away for longer. More is told only by a clock that was wrong, then or now. */
const LONGEST_ABSENCE = 2 * 24 * 3600; // seconds

export function hasDueTime({ template, summonedAdd, spawnPos }: Entity): boolean {
  return !summonedAdd && !!(template?.rare || template?.worldBoss) && !isInstanceSpace(spawnPos.x);
}

/** Two of a kind are told apart by the order of their camps. */
function raresByName(ctx: WorldContext): Map<string, Entity> {
  const rares = new Map<string, Entity>();
  for (const mob of ctx.entities.values()) {
    if (!hasDueTime(mob) || mob.template?.worldBoss) continue;
    let name = mob.templateId;
    for (let nth = 2; rares.has(name); nth++) name = `${mob.templateId} ${nth}`;
    rares.set(name, mob);
  }
  return rares;
}

export function dueTimesOf(ctx: WorldContext): DueTimes {
  const times: DueTimes = new Map();
  for (const [name, rare] of raresByName(ctx)) if (rare.dead) times.set(name, rare.respawnTimer);
  for (const [slot, nextAt] of ctx.worldBossNextAt.entries()) {
    const { mobId, intervalSeconds } = worldBossList[slot];
    const isAbout = ctx.entities.get(ctx.worldBossEntityIds[slot] ?? 0)?.dead === false;
    times.set(mobId, nextAt - ctx.time - (isAbout ? intervalSeconds : 0));
  }
  return times;
}

/** Onto a world that hasn't ticked yet. Names that it doesn't know are passed over. */
export function restoreDueTimes(ctx: WorldContext, times: DueTimes): void {
  for (const [name, rare] of raresByName(ctx)) {
    const seconds = Math.min(times.get(name) ?? 0, LONGEST_ABSENCE);
    // Dead, and his corpse long gone.
    if (seconds > 0) Object.assign(rare, { dead: true, hp: 0, aiState: 'dead', corpseTimer: 0, respawnTimer: seconds });
  }
  for (const slot of ctx.worldBossNextAt.keys()) {
    const { mobId, intervalSeconds } = worldBossList[slot];
    const seconds = times.get(mobId);
    // However many of his hours have passed meanwhile, he comes once, and keeps to his round.
    if (seconds !== undefined)
      ctx.worldBossNextAt[slot] =
        ctx.time + (seconds > 0 ? Math.min(seconds, intervalSeconds) : seconds % intervalSeconds);
  }
}
