// The Sentence, and the Fate Threads that are spun for it or burnt in Drain Life.
import type { EffectOf } from '../../../content/abilities/effect';
import { SENTENCE, sentenceDamage } from '../../../content/abilities/power';
import { auraOfKind, bearersOf, findAura } from '../../auras/find';
import { type AuraSpec, addStacks, endState, grantState, setStacks, stacksOf } from '../../auras/states';
import type { Cast } from '../../casting/cast';
import { foe, noteDamage } from '../../casting/effects/steps';
import { modsOf } from '../../casting/known';
import { castingMessages } from '../../casting/messages';
import { cue } from '../../combat/cues';
import { damageDoneMult, dealDamage } from '../../combat/damage';
import { applyHeal } from '../../combat/healing';
import { hostilesInRadius } from '../../combat/relations';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import { CONDEMNATION, COVEN, EVIL_EYE, FULL_CONDEMNATION, gainCondemnation, isPossessed } from './warlockAffliction';

const NEEDS_EYE = ['sentence', 'coven', 'possess_evil_eye', 'hour_of_judgment', 'litany_of_guilt'];

/** From this much Condemnation on, a Sentence can be spoken, heals, and strikes those around. */
const FROM = { spoken: SENTENCE.least, heals: 50, splashes: 80 };
const FACTORS = { perThread: 0.1, possessed: 1.2, judged: 1.25, againstTheMighty: 1.15, threat: 0.8 };
/** Shares of the Sentence. */
const SHARES = { healed: 0.2, splash: 0.3, marked: 0.25, demonic: 0.3 };
const SPLASH_RADIUS = 8; // yards
const DOOMED_BELOW = 0.2; // share of the maximum health
const DRAIN_PER_THREAD = 0.25;

const shadow = { school: 'shadow' } as const;
const THREADS: AuraSpec = {
  ...shadow,
  id: 'needle_of_fate',
  name: 'Fate Threads',
  kind: 'affliction_fate_threads',
  duration: 12,
  maxStacks: SENTENCE.threads,
  undispellable: true,
};
const JUDGMENT = { ...shadow, id: 'hour_of_judgment', name: 'Hour of Judgment', kind: 'affliction_judgment' } as const;
const CONSUME = {
  ...shadow,
  id: 'drain_life_fate_threads',
  name: 'Consume',
  kind: 'affliction_consume_threads',
} as const;
const DEMONIC_SENTENCE: AuraSpec = {
  ...shadow,
  id: 'demonic_sentence',
  name: 'Demonic Sentence',
  kind: 'dot',
  duration: 3,
  tickInterval: 3,
  finalDamage: true,
};

export function afflictionNotReadyReason({ caster, target, id }: Cast): string | null {
  if (!NEEDS_EYE.includes(id)) return null;
  return target && findAura(target, EVIL_EYE.id, caster.id) ? null : castingMessages.notReady;
}

export function threadNeedle(ctx: WorldContext, { caster, result }: Cast, effect: EffectOf<'afflictionNeedle'>): void {
  if (!result.connected || modsOf(ctx, caster).spec !== 'affliction') return;
  gainCondemnation(ctx, caster, effect.condemnation);
  addStacks(ctx, caster, THREADS, effect.threads);
}

export function invokeHourOfJudgment(ctx: WorldContext, cast: Cast, effect: EffectOf<'afflictionJudgment'>): void {
  const { caster: warlock, target } = cast;
  const { duration } = effect;
  gainCondemnation(ctx, warlock, effect.gain);
  setStacks(ctx, warlock, THREADS, SENTENCE.threads);
  grantState(ctx, warlock, { ...JUDGMENT, duration, value: effect.refund, charges: 1 });
  const eye = target && findAura(target, EVIL_EYE.id, warlock.id);
  if (!target || !eye) return;
  // The eye doesn't close before the hour is over.
  eye.remaining = Math.max(eye.remaining, duration);
  cue(ctx, warlock, target, 'shadow', 'evilEyeGaze', { ability: JUDGMENT.id });
}

function takeThreads(ctx: WorldContext, warlock: Entity): number {
  const threads = stacksOf(warlock, THREADS);
  endState(ctx, warlock, THREADS);
  return threads;
}

export function consumeFateThreads(ctx: WorldContext, cast: Cast): void {
  const { caster: warlock, target, known } = cast;
  const threads = target && findAura(target, EVIL_EYE.id, warlock.id) ? takeThreads(ctx, warlock) : 0;
  if (threads === 0) return;
  cast.damageMult *= 1 + DRAIN_PER_THREAD * threads;
  grantState(ctx, warlock, { ...CONSUME, duration: known.def.channel?.duration ?? 0, value: threads, stacks: threads });
}

export function endConsume(ctx: WorldContext, warlock: Entity): void {
  endState(ctx, warlock, CONSUME);
}

function weighSentence(cast: Cast, effect: EffectOf<'afflictionSentence'>, level: number, threads: number): number {
  const { caster: warlock } = cast;
  let weight = sentenceDamage(effect, level, warlock.level) * (1 + FACTORS.perThread * threads);
  if (isPossessed(warlock)) weight *= FACTORS.possessed;
  if (auraOfKind(warlock, JUDGMENT.kind)) weight *= FACTORS.judged;
  return Math.round((weight + (effect.flat ?? 0)) * cast.damageMult * damageDoneMult(warlock, 'shadow'));
}

/** The full Sentence weighs more on players and bosses, and ends a common creature that is nearly done. */
function fullSentence(target: Entity, base: number): number {
  if (target.kind === 'player' || target.mobBoss) return Math.round(base * FACTORS.againstTheMighty);
  const doomed = !target.mobElite && !target.template?.dummy && target.hp < target.maxHp * DOOMED_BELOW;
  return doomed ? Math.max(base, target.hp) : base;
}

export function pronounceSentence(ctx: WorldContext, cast: Cast, effect: EffectOf<'afflictionSentence'>): void {
  const { caster: warlock, id: abilityId } = cast;
  const level = stacksOf(warlock, CONDEMNATION);
  const target = level >= FROM.spoken && foe(ctx, cast);
  if (!target) return;
  const threads = takeThreads(ctx, warlock);
  const base = weighSentence(cast, effect, level, threads);
  // Spent before the refund, which would else be lost above the brim.
  endState(ctx, warlock, CONDEMNATION);
  const judgment = auraOfKind(warlock, JUDGMENT.kind);
  if (judgment?.charges) {
    // Only the refund is spent: what remains of the hour still weighs on every Sentence.
    judgment.charges--;
    gainCondemnation(ctx, warlock, judgment.value);
  }

  const { name } = cast.known.def;
  const blow = { ...shadow, ability: name, abilityId, threat: { mult: FACTORS.threat } };
  const before = target.hp;
  dealDamage(ctx, warlock, target, level === FULL_CONDEMNATION ? fullSentence(target, base) : base, {
    ...blow,
    direct: true,
  });
  const dealt = Math.max(0, before - target.hp);
  cue(ctx, warlock, target, 'shadow', 'sentenceBurst', { level, ...(threads > 0 && { threads }) });
  noteDamage(ctx, cast, target, dealt, false);
  if (dealt > 0 && level >= FROM.heals) {
    applyHeal(ctx, warlock, warlock, Math.round(dealt * SHARES.healed), name, { abilityId, secondary: true });
  }
  if (dealt > 0 && !target.dead && isPossessed(warlock)) {
    grantState(ctx, warlock, { ...DEMONIC_SENTENCE, value: Math.max(1, Math.round(dealt * SHARES.demonic)) }, target);
  }

  const strike = (units: Entity[], share: number) => {
    for (const unit of units) {
      if (unit !== target) dealDamage(ctx, warlock, unit, base * share, { ...blow, indirect: true, area: true });
    }
  };
  if (level >= FROM.splashes) strike(hostilesInRadius(ctx, warlock, target.pos, SPLASH_RADIUS), SHARES.splash);
  strike(bearersOf(ctx, warlock, COVEN.id), SHARES.marked);
}
