// Every experience goes through here: the rested bonus, the lifetime total, and the levels.
import { type Id, TICK_SECONDS } from '../../content/shared/constants';
import { levelForXp, MAX_LEVEL, xpToNextLevel } from '../../content/shared/formulas';
import { lotContainsPoint } from '../../content/towns/buildings';
import type { BuildingKind } from '../../content/zones/assembly';
import { grantDeed, markDeedsDirty } from '../quests/deeds';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import { fitToLevel } from '../world/population/players';
import type { WorldContext } from '../world/worldContext';

const INNS = new Set<BuildingKind>(['inn', 'hollowInn']);
const INN_SURROUNDINGS = 6; // yards
const REST_PERIOD = 20; // ticks
// Both as shares of the level's experience.
const REST_PER_SECOND = 0.005 / 60;
const REST_CAP = 1.5;

export function grantExperience(ctx: WorldContext, pid: Id, earned: number, options?: { fromKill?: boolean }): void {
  const who = ctx.resolve(pid);
  // At a lent level it would be counted for the wrong one.
  if (!who || !(earned > 0) || who.meta.fiestaRestore) return;
  const { meta: record, e: player } = who;
  if (ctx.rules.gainExperience(ctx, record, earned, options?.fromKill === true)) return;
  const growing = player.level < MAX_LEVEL;
  const rested = growing && options?.fromKill ? Math.min(Math.floor(record.restedXp), earned) : 0;
  const amount = earned + rested;
  record.restedXp -= rested;
  if (rested > 0 && record.restedXp < 1) grantDeed(ctx, record, 'prog_well_rested');
  addLifetimeXp(ctx, record, player, amount);
  record.counters.xpGained += amount;
  ctx.emit({ type: 'xp', amount, pid, ...(rested > 0 && { rested }) });
  if (!growing) return;

  record.xp += amount;
  while (player.level < MAX_LEVEL && record.xp >= xpToNextLevel(player.level)) {
    record.xp -= xpToNextLevel(player.level);
    player.level++;
    record.counters.levelUps++;
    ctx.emit({ type: 'levelup', level: player.level, pid });
    fitToLevel(ctx, record, player, true);
  }
  if (player.level === MAX_LEVEL) record.xp = 0;
}

/** Past the last level the total goes on, and marks virtual levels. */
export function addLifetimeXp(ctx: WorldContext, record: PlayerRecord, player: Entity, amount: number): void {
  const before = record.lifetimeXp;
  record.lifetimeXp = Math.min(Number.MAX_SAFE_INTEGER, before + amount);
  if (player.level >= MAX_LEVEL) {
    const reached = levelForXp(record.lifetimeXp);
    for (let level = levelForXp(before) + 1; level <= reached; level++) {
      ctx.emit({ type: 'virtualLevelUp', level, pid: player.id });
    }
  }
  markDeedsDirty(ctx, player.id);
}

export function gainRest(ctx: WorldContext, player: Entity, record: PlayerRecord): void {
  if ((ctx.tickCount + player.id) % REST_PERIOD !== 0 || player.level >= MAX_LEVEL || player.inCombat) return;
  if (!ctx.rules.hasRestedBonus) return;
  const { x, z } = player.pos;
  const { buildings } = ctx.worldContent.props;
  if (!buildings.some((building) => INNS.has(building.kind) && lotContainsPoint(building, x, z, INN_SURROUNDINGS)))
    return;
  const level = xpToNextLevel(player.level);
  if (record.restedXp === 0) record.wireRev++;
  record.restedXp = Math.min(level * REST_CAP, record.restedXp + level * REST_PER_SECOND * REST_PERIOD * TICK_SECONDS);
}
