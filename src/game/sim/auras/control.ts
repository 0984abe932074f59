import type { AuraKind } from '../../content/abilities/auraKind';
import type { School } from '../../content/shared/constants';
import { isHostileTo } from '../combat/relations';
import type { Aura } from '../world/aura';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { applyAura } from './applyAura';
import { isControlKind } from './auraKinds';
import { hasAuraKind } from './find';
import { makeAura } from './makeAura';

const DIMINISHING_RESET = 18; // seconds
const DIMINISHING_FACTORS = [1, 0.5, 0.25];
const POLYMORPH_SECONDS = [10, 6, 3];

function holdsStill(kind: AuraKind): boolean {
  return kind === 'stun' || kind === 'incapacitate' || kind === 'stasis' || kind === 'ice_block';
}

export function isStunned(unit: Entity): boolean {
  for (const { kind } of unit.auras) if (holdsStill(kind)) return true;
  return false;
}

export function hasLostControl(unit: Entity): boolean {
  for (const { kind } of unit.auras) if (holdsStill(kind) || kind === 'fear' || kind === 'polymorph') return true;
  return false;
}

/** A unit that is being dragged can't walk either. */
export function isRooted(unit: Entity): boolean {
  for (const { kind } of unit.auras) if (kind === 'root' || kind === 'forced_move') return true;
  return false;
}

export function isSilenced(unit: Entity, school: School): boolean {
  return school !== 'physical' && hasAuraKind(unit, 'silence');
}

export function isSchoolLocked(unit: Entity, school: School): boolean {
  return unit.auras.some((aura) => aura.kind === 'lockout' && aura.school === school);
}

export function isSchoolBlocked(unit: Entity, school: School): boolean {
  return isSilenced(unit, school) || isSchoolLocked(unit, school);
}

export function isDisarmed(unit: Entity): boolean {
  return hasAuraKind(unit, 'disarm');
}

/** What a boss holds somebody with, which lesser magic can't undo. */
export function isBossControl(ctx: WorldContext, { kind, sourceId }: Aura): boolean {
  return isControlKind(kind) && ctx.entities.get(sourceId)?.mobBoss === true;
}

/** What grows weaker together. A trap's stun doesn't share with those that somebody deals. */
type ControlKind = AuraKind | 'controlledStun';

/** Between hostile players repeated control of one kind grows weaker. Null: the target is immune for now. */
export function diminishedControlDuration(
  ctx: WorldContext,
  source: Entity,
  target: Entity,
  kind: ControlKind,
  seconds: number,
): number | null {
  const amongPlayers = source.kind === 'player' && target.kind === 'player' && isHostileTo(ctx, source, target);
  if (!amongPlayers || kind === 'slow' || kind === 'disarm') return seconds;
  const record = target.ccDr.get(kind);
  const stage = record && record.resetAt > ctx.time ? record.stage : 0;
  const neverImmune = kind === 'fear' || kind === 'polymorph';
  if (stage >= DIMINISHING_FACTORS.length && !neverImmune) return null;
  target.ccDr.set(kind, { stage: stage + 1, resetAt: ctx.time + DIMINISHING_RESET });
  const step = Math.min(stage, DIMINISHING_FACTORS.length - 1);
  const diminished = kind === 'polymorph' ? POLYMORPH_SECONDS[step] : seconds * DIMINISHING_FACTORS[step];
  return diminished * (1 - target.ccDurationReduction);
}

export function applyRootAura(
  ctx: WorldContext,
  source: Entity,
  target: Entity,
  name: string,
  id: string,
  seconds: number,
  school: School,
): boolean {
  const duration = target.dead ? null : diminishedControlDuration(ctx, source, target, 'root', seconds);
  if (duration === null) return false;
  return applyAura(ctx, target, makeAura(source, id, name, 'root', duration, 0, school));
}
