// Stuns, slows, burns and boosts of KAL7 skills. What binds a body is mirrored as an aura, so that movement, casts and
// frames know of it; all else is read from here.

import type { AuraKind } from '../../../content/abilities/auraKind';
import type { Kal7ControlKind, Kal7HardControl } from '../../../content/kal7/skills/skill';
import { type Id, TICK_SECONDS } from '../../../content/shared/constants';
import { clamp } from '../../../content/shared/numbers';
import { applyAura } from '../../auras/applyAura';
import { hasAuraKind } from '../../auras/find';
import { makeAura } from '../../auras/makeAura';
import { pvpController } from '../../combat/relations';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import type { Kal7ControlEffect, Kal7ControlState } from '../unitState';
import { KAL7_CONTROL_RULES, KAL7_RATING_CURVES, kal7RatingBps } from './balance';
import type { Kal7TargetKind } from './damage';

const SHORT_TAIL = 0.75; // seconds of immunity after a hard control
const LONG_TAIL = 2.5; // once those of the last seconds add up
const LONG_TAIL_FROM = 3;
const HISTORY_SECONDS = 8;
const DIMINISHED_WITHIN = 6;
const DIMINISHED_SHARE = 0.7;
const EPSILON = 1e-9;
const DEFENSE_BOUNDS = { least: 0.2, most: 2 };

const hardControls: Record<Kal7HardControl, true> = { stun: true, knockdown: true, dazed: true, freeze: true };
const isHard = (kind: Kal7ControlKind): kind is Kal7HardControl => kind in hardControls;

export interface Kal7ControlRequest {
  effectId: string;
  kind: Kal7ControlKind;
  durationSeconds: number;
  magnitude?: number;
  name: string;
  sourceId: Id;
}

export type Kal7ControlCode = 'KAL7_CC_TARGET_INVALID' | 'KAL7_CC_ALREADY_ACTIVE' | 'KAL7_CC_IMMUNE';
export type Kal7ControlResult = { ok: true } | { ok: false; code: Kal7ControlCode };

const refused = (code: Kal7ControlCode): Kal7ControlResult => ({ ok: false, code });

function activeEffects(unit: Entity): readonly Kal7ControlEffect[] {
  return unit.kal7Effects?.active ?? [];
}

function hasActive(unit: Entity, accepts: (kind: Kal7ControlKind) => boolean): boolean {
  return activeEffects(unit).some((effect) => effect.remaining > EPSILON && accepts(effect.kind));
}

export function checkKal7Control(
  target: Entity,
  effectId: string,
  kind: Kal7ControlKind,
  now: number,
): Kal7ControlResult {
  if (target.dead) return refused('KAL7_CC_TARGET_INVALID');
  const running = activeEffects(target).some((effect) => effect.effectId === effectId && effect.remaining > EPSILON);
  if (running) return refused('KAL7_CC_ALREADY_ACTIVE');
  const binds = isHard(kind) || kind === 'root';
  if (binds && (target.ccImmune || target.template?.ccImmune)) return refused('KAL7_CC_IMMUNE');
  const immuneUntil = target.kal7Effects?.controlImmuneUntil ?? 0;
  return isHard(kind) && immuneUntil > now ? refused('KAL7_CC_IMMUNE') : { ok: true };
}

const auraKinds: Partial<Record<Kal7ControlKind, AuraKind>> = { root: 'root', slow: 'slow', silence: 'silence' };

export function applyKal7Control(ctx: WorldContext, target: Entity, request: Kal7ControlRequest): Kal7ControlResult {
  const { effectId, kind, sourceId, name, magnitude = 0 } = request;
  if (!(request.durationSeconds > 0)) return refused('KAL7_CC_TARGET_INVALID');
  const admitted = checkKal7Control(target, effectId, kind, ctx.time);
  if (!admitted.ok) return admitted;

  const hard = isHard(kind);
  const recent = target.kal7Effects?.hardControlHistory?.some((past) => ctx.time - past.appliedAt < DIMINISHED_WITHIN);
  const duration = request.durationSeconds * (hard && recent ? DIMINISHED_SHARE : 1);
  const auraKind = hard ? 'stun' : auraKinds[kind];
  if (auraKind) {
    const value = kind === 'slow' ? 1 - magnitude : 0;
    const school = kind === 'silence' ? 'shadow' : 'physical';
    const aura = makeAura({ id: sourceId }, effectId, name, auraKind, duration, value, school);
    if (!applyAura(ctx, target, aura)) return refused('KAL7_CC_IMMUNE');
  }

  const state = ensureKal7ControlState(target);
  pruneKal7ControlHistory(state, ctx.time);
  const effect: Kal7ControlEffect = { effectId, kind, remaining: duration, duration, magnitude, sourceId };
  if (hard) rememberHardControl(state, effect, ctx.time);
  const source = ctx.entities.get(sourceId);
  if (kind === 'burn' && source && duration >= 1) {
    effect.burn = {
      name,
      tickRemaining: 1,
      ticksRemaining: Math.floor(duration),
      periodicRawDamage: kal7BurnTickDamage(source.spellPower, magnitude),
    };
  }
  state.active.push(effect);
  return { ok: true };
}

export function endKal7Boost({ kal7Effects }: Entity, effectId: string, sourceId: Id): void {
  if (!kal7Effects) return;
  kal7Effects.active = kal7Effects.active.filter((held) => held.effectId !== effectId || held.sourceId !== sourceId);
}

export function kal7BurnTickDamage(spellPower: number, magnitude: number): number {
  return Math.max(1, Math.floor(Math.max(0, spellPower) * Math.max(0, magnitude)));
}

function ensureKal7ControlState(unit: Entity): Kal7ControlState {
  unit.kal7Effects ??= { active: [], controlImmuneUntil: 0 };
  return unit.kal7Effects;
}

function pruneKal7ControlHistory(state: Kal7ControlState, now: number): void {
  const kept = state.hardControlHistory?.filter((past) => now - past.appliedAt < HISTORY_SECONDS) ?? [];
  if (kept.length > 0) state.hardControlHistory = kept;
  else delete state.hardControlHistory;
}

function rememberHardControl(
  state: Kal7ControlState,
  { effectId, sourceId, duration }: Kal7ControlEffect,
  now: number,
): void {
  const history = [...(state.hardControlHistory ?? []), { effectId, sourceId, appliedAt: now, duration }];
  const held = history.reduce((sum, past) => sum + past.duration, 0);
  const until = now + duration + (held >= LONG_TAIL_FROM - EPSILON ? LONG_TAIL : SHORT_TAIL);
  attributeKal7Immunity(state, now);
  state.hardControlHistory = history;
  state.controlImmuneUntil = Math.max(state.controlImmuneUntil, until);
  state.controlImmunityByEffectId = { ...state.controlImmunityByEffectId, [effectId]: { sourceId, until } };
}

/** An immunity whose earners aren't known is shared out among the controls that still run. */
function attributeKal7Immunity(state: Kal7ControlState, now: number): void {
  if (state.controlImmunityByEffectId) return;
  const hard = state.active.filter((effect) => effect.remaining > EPSILON && isHard(effect.kind));
  if (hard.length === 0) return;
  state.controlImmunityByEffectId = Object.fromEntries(
    hard.map(({ effectId, sourceId, remaining }) => {
      const until = state.controlImmuneUntil > now ? state.controlImmuneUntil : now + remaining + SHORT_TAIL;
      return [effectId, { sourceId, until }];
    }),
  );
}

function expireKal7Immunities(state: Kal7ControlState, now: number): void {
  if (!state.controlImmunityByEffectId) return;
  const left = Object.entries(state.controlImmunityByEffectId).filter(([, { until }]) => until > now);
  state.controlImmuneUntil = left.reduce((latest, [, { until }]) => Math.max(latest, until), 0);
  if (left.length > 0) state.controlImmunityByEffectId = Object.fromEntries(left);
  else delete state.controlImmunityByEffectId;
}

function isKal7ControlStateEmpty(state: Kal7ControlState, now: number): boolean {
  return state.active.length === 0 && state.controlImmuneUntil <= now && !state.hardControlHistory;
}

/** Once a tick, for every unit of the world. */
export function tickKal7Controls(ctx: WorldContext): void {
  for (const unit of ctx.entities.values()) if (unit.kal7Effects || unit.kal7Shield) tickUnit(ctx, unit);
}

function tickUnit(ctx: WorldContext, unit: Entity): void {
  // Whoever has given up his fight would be drawn into it again by what still burns on him.
  if (unit.dead || unit.aiState === 'evade') {
    unit.kal7Shield = undefined;
    unit.kal7Effects = undefined;
    return;
  }
  const shield = unit.kal7Shield;
  if (shield) {
    shield.remaining -= TICK_SECONDS;
    if (shield.remaining <= EPSILON) unit.kal7Shield = undefined;
  }
  const state = unit.kal7Effects;
  if (!state) return;
  pruneKal7ControlHistory(state, ctx.time);
  attributeKal7Immunity(state, ctx.time);
  expireKal7Immunities(state, ctx.time);
  for (const effect of state.active) {
    effect.remaining -= TICK_SECONDS;
    if (effect.burn) burn(ctx, unit, effect, effect.burn);
  }
  state.active = state.active.filter((effect) => effect.remaining > EPSILON);
  if (isKal7ControlStateEmpty(state, ctx.time)) unit.kal7Effects = undefined;
}

function burn(
  ctx: WorldContext,
  target: Entity,
  effect: Kal7ControlEffect,
  fire: NonNullable<Kal7ControlEffect['burn']>,
): void {
  fire.tickRemaining -= TICK_SECONDS;
  while (fire.tickRemaining <= EPSILON && fire.ticksRemaining > 0) {
    const source = ctx.entities.get(effect.sourceId);
    if (source && !source.dead) {
      source.kal7PendingImpacts ??= [];
      source.kal7PendingImpacts.push({
        dueAt: ctx.time,
        sourceId: source.id,
        targetId: target.id,
        rawDamage: fire.periodicRawDamage,
        channel: 'magic',
        attackKind: 'skill',
        name: fire.name || 'Burn',
        gaugeGain: 0,
        spiritProcEligible: false,
        forceHit: true,
        forceCritical: false,
        periodic: true,
      });
    }
    fire.ticksRemaining--;
    fire.tickRemaining += 1;
  }
}

export function isKal7HardControlled(unit: Entity): boolean {
  return hasActive(unit, isHard);
}

export function isKal7Rooted(unit: Entity): boolean {
  return hasActive(unit, (kind) => kind === 'root');
}

export function isKal7Silenced(unit: Entity): boolean {
  return hasActive(unit, (kind) => kind === 'silence') || hasAuraKind(unit, 'silence');
}

function product(unit: Entity, lowers: Kal7ControlKind, raises?: Kal7ControlKind): number {
  let factor = 1;
  for (const { kind, magnitude, remaining } of activeEffects(unit)) {
    if (remaining <= EPSILON) continue;
    if (kind === lowers) factor *= 1 - magnitude;
    else if (kind === raises) factor *= 1 + magnitude;
  }
  return factor;
}

export function kal7MoveFactor(unit: Entity): number {
  return isKal7HardControlled(unit) || isKal7Rooted(unit) ? 0 : product(unit, 'slow');
}

/** However often it is broken, a fifth of a defence stays. */
export function kal7DefenseFactor(unit: Entity): number {
  return clamp(product(unit, 'defense-break', 'defense-boost'), DEFENSE_BOUNDS.least, DEFENSE_BOUNDS.most);
}

export function kal7OutgoingDamageFactor(unit: Entity): number {
  return Math.max(0, product(unit, 'blind', 'damage-boost'));
}

export function kal7DodgeBonus(unit: Entity): number {
  let sum = 0;
  for (const { kind, magnitude, remaining } of activeEffects(unit)) {
    if (kind === 'dodge-boost' && remaining > EPSILON) sum += magnitude;
  }
  return sum;
}

/** `speed` already carries all that slows him: what is left is who can't move at all. */
export function kal7SlowedSpeed(unit: Entity, speed: number): number {
  return kal7MoveFactor(unit) === 0 ? 0 : speed;
}

/** When a contest between two ends, so does what one has done to the other. */
export function clearKal7ControlsFrom(
  ctx: WorldContext,
  unit: Entity,
  pid: Id,
  furtherSources: ReadonlySet<Id> = new Set(),
): void {
  const state = unit.kal7Effects;
  if (!state) return;
  const isTheirs = (sourceId: Id): boolean => {
    const source = ctx.entities.get(sourceId);
    const controller = source ? pvpController(ctx, source)?.id : sourceId;
    return controller === pid || furtherSources.has(sourceId);
  };
  attributeKal7Immunity(state, ctx.time);
  state.active = state.active.filter((effect) => !isTheirs(effect.sourceId));
  const history = state.hardControlHistory?.filter((past) => !isTheirs(past.sourceId)) ?? [];
  if (history.length > 0) state.hardControlHistory = history;
  else delete state.hardControlHistory;
  const earned = Object.entries(state.controlImmunityByEffectId ?? {}).filter(
    ([, { sourceId }]) => !isTheirs(sourceId),
  );
  state.controlImmunityByEffectId = Object.fromEntries(earned);
  expireKal7Immunities(state, ctx.time);
}

/** What a kind of control is resisted as. */
export type Kal7ControlCategory = 'stun' | 'knockdown' | 'silence' | 'debilitation';

const categories: Partial<Record<Kal7ControlKind, Kal7ControlCategory>> = {
  stun: 'stun',
  freeze: 'stun',
  dazed: 'stun',
  knockdown: 'knockdown',
  silence: 'silence',
  root: 'debilitation',
};

export function kal7ControlCategory(kind: Kal7ControlKind): Kal7ControlCategory | undefined {
  return categories[kind];
}

type StatusValues = Readonly<Record<number, number>>;

/** Status ids: what raises and what resists each category, everywhere, among players, and against creatures. */
const categoryStatuses: Record<
  Kal7ControlCategory,
  {
    any: readonly [number, number];
    player: readonly [number, number];
    monster: readonly [number, number];
    lasts?: number;
  }
> = {
  stun: { any: [48, 49], player: [121, 122], monster: [129, 130], lasts: 153 },
  debilitation: { any: [50, 51], player: [123, 124], monster: [131, 132], lasts: 154 },
  silence: { any: [52, 53], player: [125, 126], monster: [133, 134], lasts: 155 },
  knockdown: { any: [119, 120], player: [127, 128], monster: [135, 136] },
};

export function kal7ControlChanceBps(
  baseBps: number,
  category: Kal7ControlCategory,
  caster: StatusValues,
  target: StatusValues,
  targetKind: Kal7TargetKind,
): number {
  const { any, player, monster } = categoryStatuses[category];
  const context = targetKind === 'player' ? player : monster;
  const raised = (caster[any[0]] ?? 0) + (caster[context[0]] ?? 0);
  const resisted = (target[any[1]] ?? 0) + (target[context[1]] ?? 0);
  const { maximumChancePvpBps, maximumChancePveBps } = KAL7_CONTROL_RULES;
  return clamp(baseBps + raised - resisted, 0, targetKind === 'player' ? maximumChancePvpBps : maximumChancePveBps);
}

export function kal7ControlDurationMs(
  durationMs: number,
  category: Kal7ControlCategory,
  caster: StatusValues,
  targetKind: Kal7TargetKind,
): number {
  const { lasts } = categoryStatuses[category];
  const rules = KAL7_CONTROL_RULES;
  const longer = lasts ? kal7RatingBps(caster[lasts] ?? 0, 1, KAL7_RATING_CURVES.controlDuration) : 0;
  const most = targetKind === 'player' ? rules.maximumDurationMultiplierPvpBps : rules.maximumDurationMultiplierPveBps;
  return Math.floor((durationMs * clamp(10000 + longer, rules.minimumDurationMultiplierBps, most)) / 10000);
}
