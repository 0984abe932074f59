import type { AuraKind } from '../../content/abilities/auraKind';
import { TICK_SECONDS, TIMER_EPSILON } from '../../content/shared/constants';
import { gainMana } from '../casting/cost';
import { countDown } from '../casting/upkeep';
import { kitOf } from '../classes/classHooks';
import { fireProcs } from '../classes/procs';
import { cue } from '../combat/cues';
import { dealDamage } from '../combat/damage';
import { healOverTime } from '../combat/healing';
import { updatePullAura } from '../movement/forced';
import type { Aura } from '../world/aura';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { removeAura } from './applyAura';
import { sumAuras } from './find';

const SHEEP_HEAL_SHARE = 0.1; // of the maximum health, each tick

type AuraTick = (ctx: WorldContext, unit: Entity, aura: Aura, source: Entity | null) => void;

const periodicEffects: Partial<Record<AuraKind, AuraTick>> = {
  dot(ctx, unit, aura, source) {
    const bleeding = aura.school === 'physical' ? sumAuras(unit, 'bleed_vuln') : 0;
    const amount = Math.round(aura.value * (1 + bleeding));
    cue(ctx, { id: aura.sourceId }, unit, aura.school, 'tick');
    dealDamage(ctx, source, unit, amount, {
      school: aura.school,
      ability: aura.name,
      abilityId: aura.id,
      indirect: true,
      overTime: true,
      final: aura.finalDamage,
      threat: { mult: aura.threatMult },
    });
    if (aura.leechPct && source) healOverTime(ctx, source, source, amount * aura.leechPct, aura);
  },
  hot(ctx, unit, aura, source) {
    healOverTime(ctx, source, unit, aura.value, aura);
  },
  buff_mana_grace(_ctx, unit, aura) {
    gainMana(unit, Math.round(aura.value));
  },
  polymorph(_ctx, unit) {
    unit.hp = Math.min(unit.maxHp, unit.hp + Math.round(unit.maxHp * SHEEP_HEAL_SHARE));
  },
};

function tickAura(ctx: WorldContext, unit: Entity, aura: Aura, interval: number): void {
  aura.tickTimer = (aura.tickTimer ?? interval) - TICK_SECONDS;
  if (aura.tickTimer > TIMER_EPSILON) return;
  aura.tickTimer += interval;
  const source = ctx.entities.get(aura.sourceId) ?? null;
  if (source && kitOf(source).onAuraTick?.(ctx, source, aura, unit)) return;
  periodicEffects[aura.kind]?.(ctx, unit, aura, source);
}

function expire(ctx: WorldContext, unit: Entity, aura: Aura): void {
  if (!removeAura(ctx, unit, aura) || aura.kind !== 'hot') return;
  const healer = ctx.entities.get(aura.sourceId);
  if (!healer || healer.dead) return;
  fireProcs(ctx, healer, unit, (trigger) => trigger.on === 'hotExpired' && trigger.ability === aura.id);
}

/** One tick of a unit's auras, last applied first. The auras of the dead stand still. */
export function updateAuras(ctx: WorldContext, unit: Entity): void {
  const { auras } = unit;
  for (let i = auras.length - 1; i >= 0 && !unit.dead; i--) {
    const aura = auras[i];
    if (!aura || (unit.auras !== auras && !unit.auras.includes(aura))) continue;
    if (aura.kind === 'forced_move') updatePullAura(ctx, unit, aura);
    if (!aura.permanent) aura.remaining -= TICK_SECONDS;
    if (aura.icd) aura.icd = countDown(aura.icd);
    if (aura.tickInterval) tickAura(ctx, unit, aura, aura.tickInterval);
    if (!aura.permanent && aura.remaining <= TIMER_EPSILON && !unit.dead) expire(ctx, unit, aura);
  }
}
