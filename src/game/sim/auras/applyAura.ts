import type { Id } from '../../content/shared/constants';
import { kitOf } from '../classes/classHooks';
import { recalcPlayer } from '../combat/stats';
import { CHEATER_MARK } from '../dev/cheaterMark';
import { applyNonPlayerHealthAura } from '../pets/petStats';
import { bgCancelFlagAura } from '../pvp/battleground/flags';
import type { Aura } from '../world/aura';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import {
  affectsStats,
  canCancelAura,
  isControlKind,
  isForm,
  isHarmfulAura,
  isStance,
  standsBesideOthers,
} from './auraKinds';
import { findAura, hasAuraKind } from './find';
import { auraMessages } from './messages';

function isImmune(target: Entity, aura: Aura): boolean {
  const { kind } = aura;
  if (!isHarmfulAura(aura)) return false;
  if (target.kind === 'npc' || target.kind === 'object') return true;
  if (kind === 'slow' && hasAuraKind(target, 'slow_immunity')) return true;
  if ((kind === 'slow' || kind === 'root') && target.auras.some((held) => held.unstoppable)) return true;
  if (aura.sourceId === target.id || aura.undispellable) return false;
  if (hasAuraKind(target, 'ice_block')) return true;
  if (target.kind !== 'mob') return false;
  const { template } = target;
  if (kind === 'slow') return Boolean(target.slowImmune || template?.slowImmune);
  return isControlKind(kind) && Boolean(target.ccImmune || template?.ccImmune);
}

function replaces(fresh: Aura, old: Aura): boolean {
  const sameSource = fresh.sourceId === old.sourceId;
  if (fresh.id === old.id) return sameSource || !standsBesideOthers(fresh);
  if (fresh.exclusiveGroup && fresh.exclusiveGroup === old.exclusiveGroup) return sameSource;
  if (fresh.kind === 'imbue') return old.kind === 'imbue';
  return (isStance(fresh.kind) && isStance(old.kind)) || (isForm(fresh.kind) && isForm(old.kind));
}

/** The one way in for every buff and debuff. False, and no event, when the target is immune. */
export function applyAura(ctx: WorldContext, target: Entity, aura: Aura): boolean {
  if (isImmune(target, aura)) return false;
  const replaced = target.auras.filter((old) => replaces(aura, old));
  if (!aura.undispellable && replaced.some((old) => old.undispellable)) return false;

  // Stats are worked out once, with the new aura in place: a renewed blessing must not cost health in between.
  target.auras = target.auras.filter((old) => !replaced.includes(old));
  target.auras.push(aura);
  for (const old of replaced) if (old.name !== aura.name) reportLoss(ctx, target, old);
  const { name, sourceId, id: abilityId, stacks } = aura;
  ctx.emit({
    type: 'aura',
    targetId: target.id,
    name,
    gained: true,
    sourceId,
    abilityId,
    ...(stacks !== undefined && { stacks }),
    ...(replaced.some((old) => old.name === name) && { refresh: true }),
  });
  if (aura.kind === 'hot') {
    const cue = { sourceId, targetId: target.id, amount: 0, crit: false, ability: name, abilityId };
    ctx.emit({ type: 'heal2', ...cue, cueOnly: true });
  }
  if (target.kind === 'mob' && sourceId !== target.id) target.chaseStall = 0;

  const maxHpBefore = target.maxHp;
  settleUnit(ctx, target, affectsStats(aura.kind) || replaced.some((old) => affectsStats(old.kind)));
  if (aura.kind === 'buff_maxhp_pct' && !target.dead) target.hp += Math.max(0, target.maxHp - maxHpBefore);
  for (const old of replaced) if (old.id !== aura.id) afterAuraEnded(ctx, target, old);
  return true;
}

function reportLoss(ctx: WorldContext, unit: Entity, { name, sourceId, id }: Aura): void {
  ctx.emit({ type: 'aura', targetId: unit.id, name, gained: false, sourceId, abilityId: id });
}

function settleUnit(ctx: WorldContext, unit: Entity, statsChanged: boolean): void {
  unit.stealthed = hasAuraKind(unit, 'stealth');
  if (statsChanged && unit.kind === 'player') recalcPlayer(ctx, unit);
  else if (statsChanged && unit.ownerId !== null) applyNonPlayerHealthAura(unit);
}

function afterAuraEnded(ctx: WorldContext, unit: Entity, aura: Aura): void {
  if (aura.id === CHEATER_MARK) unit.cheaterMark = undefined;
  // What came with a weapon's enchantment goes with it.
  if (aura.kind === 'imbue' && aura.grantedBy) removeAuras(ctx, unit, (held) => held.grantedBy === aura.grantedBy);
  const source = ctx.entities.get(aura.sourceId);
  if (source) kitOf(source).onAuraEnded?.(ctx, source, aura, unit);
}

/** The one way out. False when the unit no longer carried it. */
export function removeAura(ctx: WorldContext, unit: Entity, aura: Aura): boolean {
  if (!unit.auras.includes(aura)) return false;
  // The list is replaced, never spliced: a rule that walks it may end or add auras on the way.
  unit.auras = unit.auras.filter((held) => held !== aura);
  reportLoss(ctx, unit, aura);
  settleUnit(ctx, unit, affectsStats(aura.kind));
  afterAuraEnded(ctx, unit, aura);
  return true;
}

/** Last applied first. Answers how many went. */
export function removeAuras(ctx: WorldContext, unit: Entity, test: (aura: Aura) => boolean): number {
  const { auras } = unit;
  let removed = 0;
  for (let i = auras.length - 1; i >= 0; i--) {
    if (test(auras[i]) && removeAura(ctx, unit, auras[i])) removed += 1;
  }
  return removed;
}

/** Takes auras of one source off every unit of the world. */
export function withdrawAuras(ctx: WorldContext, source: Entity, test: (aura: Aura) => boolean): void {
  for (const unit of ctx.entities.values()) {
    if (unit.auras.length > 0) removeAuras(ctx, unit, (aura) => aura.sourceId === source.id && test(aura));
  }
}

/** A mark that only so many units may carry: makes room for `next` by taking it from who came into the world first. */
export function limitBearers(ctx: WorldContext, source: Entity, id: string, next: Entity, most = 1): void {
  let others = 0;
  for (const unit of [...ctx.entities.values()].reverse()) {
    const aura = unit === next ? undefined : findAura(unit, id, source.id);
    if (aura && ++others >= most) removeAura(ctx, unit, aura);
  }
}

export function cancelAura(ctx: WorldContext, pid: Id, auraId: string): void {
  const player = ctx.resolve(pid)?.e;
  if (!player || bgCancelFlagAura(ctx, player, auraId)) return;
  const aura = findAura(player, auraId, pid) ?? findAura(player, auraId);
  // It may have run out while he pressed.
  if (!aura) return;
  if (canCancelAura(aura, pid)) removeAura(ctx, player, aura);
  else ctx.error(pid, auraMessages.cannotCancel);
}
