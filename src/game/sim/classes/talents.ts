import type { KnownAbility } from '../../content/abilities/ability';
import { validateTalentAllocation } from '../../content/classes/allocation';
import { computeTalentMods } from '../../content/classes/talentMods';
import type { TalentAllocation } from '../../content/classes/talents';
import type { Id } from '../../content/shared/constants';
import { canPrestige } from '../../content/shared/formulas';
import { fillTextTemplate } from '../../content/texts';
import { withdrawAuras } from '../auras/applyAura';
import { stopCast } from '../casting/advanceCast';
import { rescaleAbilityCharges } from '../casting/cooldowns';
import { endGroundEffects } from '../casting/groundEffects';
import { PROGRESS_COLOR, refreshKnownAbilities } from '../casting/known';
import { castingMessages } from '../casting/messages';
import { recalcPlayer } from '../combat/stats';
import { revalidateOffhandForSpec } from '../items/equipment';
import { summonClassPet } from '../pets/summoning';
import { markDeedsDirty } from '../quests/deeds';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';
import { kitOf } from './classHooks';
import { dismissTalentGuardian, guardiansOf } from './guardians';
import { endFrozenOrbs } from './kits/mageOrb';
import { classMessages } from './messages';

export function announceProgress(ctx: WorldContext, pid: Id, text: string): void {
  ctx.emit({ type: 'log', text, color: PROGRESS_COLOR, pid });
}

export function talentChangeBlockReason(ctx: WorldContext, unit: Entity): string | null {
  if (unit.dead) return castingMessages.dead;
  if (unit.inCombat) return classMessages.talentsInCombat;
  return ctx.arenaMatches.has(unit.id) ? classMessages.talentsInArena : null;
}

/** All that follows from talents and level: totals, stats, abilities and their charges. */
export function recomputeTalentMods(ctx: WorldContext, record: PlayerRecord, announce = true): void {
  const unit = ctx.entities.get(record.entityId);
  if (!unit) return;
  record.talentMods = computeTalentMods(record.cls, record.talents, unit.level);
  recalcPlayer(ctx, unit);
  refreshKnownAbilities(ctx, record, announce);
  rescaleAbilityCharges(unit, record.known);
  record.wireRev += 1;
}

/** Nothing of the old build may outlive it, on anybody: else a player could gather the best of all builds. */
function forgetOldBuild(
  ctx: WorldContext,
  unit: Entity,
  record: PlayerRecord,
  oldKnown: readonly KnownAbility[],
): void {
  const effectsOf = (list: readonly KnownAbility[], id: string) =>
    JSON.stringify(list.find(({ def }) => def.id === id)?.effects.filter((effect) => !effect.rider));
  const isAltered = (id: string) => {
    const now = effectsOf(record.known, id);
    return now === undefined || now !== effectsOf(oldKnown, id);
  };
  if (record.runningCast) stopCast(ctx, unit);
  unit.queuedOnSwing = null;
  withdrawAuras(
    ctx,
    unit,
    ({ ofBuild, grantedBy }) => ofBuild === true || (grantedBy !== undefined && isAltered(grantedBy)),
  );
  endGroundEffects(ctx, unit, ({ abilityId }) => isAltered(abilityId));
  endFrozenOrbs(ctx, unit, ({ abilityId }) => isAltered(abilityId));
  for (const guardian of guardiansOf(ctx, unit)) {
    if (isAltered(guardian.guardianState?.grantedBy ?? '')) dismissTalentGuardian(ctx, guardian);
  }

  const { procs, global } = record.talentMods;
  const kept = new Set([...procs.map(({ id }) => id), ...(global.cheatDeathIcd > 0 ? ['cheat_death'] : [])]);
  for (const table of Object.values(unit.procState ?? {})) {
    for (const key of table.keys()) if (!kept.has(key)) table.delete(key);
  }
  summonClassPet(ctx, unit, record);
  kitOf(unit).onTalentsChanged?.(ctx, unit);
}

function sameAllocation(a: TalentAllocation, b: TalentAllocation): boolean {
  const levels = Object.keys({ ...a.rows, ...b.rows });
  return a.spec === b.spec && levels.every((level) => a.rows[level] === b.rows[level]);
}

/** True when the build is in force afterwards. */
export function applyTalentBuild(ctx: WorldContext, pid: Id, allocation: TalentAllocation): boolean {
  const player = ctx.resolve(pid);
  if (!player) return false;
  const { e: unit, meta: record } = player;
  const check = validateTalentAllocation(record.cls, allocation, unit.level);
  const refusal = talentChangeBlockReason(ctx, unit) ?? (check.ok ? null : check.reason || classMessages.invalidBuild);
  if (refusal) {
    ctx.error(pid, refusal);
    return false;
  }
  if (sameAllocation(allocation, record.talents)) return true;

  const oldKnown = record.known;
  record.talents = { spec: allocation.spec, rows: { ...allocation.rows } };
  recomputeTalentMods(ctx, record);
  forgetOldBuild(ctx, unit, record, oldKnown);
  revalidateOffhandForSpec(ctx, pid);
  markDeedsDirty(ctx, pid);
  return true;
}

export function prestigePlayer(ctx: WorldContext, pid: Id): boolean {
  const player = ctx.resolve(pid);
  if (!player) return false;
  const { e: unit, meta: record } = player;
  if (!canPrestige(unit.level, record.lifetimeXp, record.prestigeRank)) {
    ctx.error(pid, classMessages.cannotPrestige);
    return false;
  }
  record.xp = 0;
  const rank = ++record.prestigeRank;
  markDeedsDirty(ctx, pid);
  announceProgress(ctx, pid, fillTextTemplate(classMessages.prestiged, { rank }));
  ctx.emit({ type: 'prestige', rank, pid });
  return true;
}
