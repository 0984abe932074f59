// Condemnation gathers from what marked enemies do and suffer. What it is spent on: `warlockSentence.ts`.

import type { AuraKind } from '../../../content/abilities/auraKind';
import type { EffectOf } from '../../../content/abilities/effect';
import { SENTENCE } from '../../../content/abilities/power';
import { removeAura, withdrawAuras } from '../../auras/applyAura';
import { auraOfKind, bearersOf, findAura, hasAuraKind } from '../../auras/find';
import { type AuraSpec, addStacks, grantState, spendCharge, stacksOf } from '../../auras/states';
import type { Cast } from '../../casting/cast';
import { payHealth } from '../../casting/effects/resources';
import { foe } from '../../casting/effects/steps';
import { modsOf } from '../../casting/known';
import { cue, cueAt } from '../../combat/cues';
import { type DamageOptions, damageDoneMult, dealDamage } from '../../combat/damage';
import { enterCombat } from '../../combat/engagement';
import { hostilesInRadius, isHostileTo } from '../../combat/relations';
import type { Aura } from '../../world/aura';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';

export const FULL_CONDEMNATION = SENTENCE.most;
const MARK_SECONDS = 30;
const GAZE = { id: 'maledict_gaze', name: 'Maledict Gaze', base: 3, every: 3, everyPossessed: 1.5, cueSeconds: 0.28 };
/** What a marked enemy's attack is worth, and for how many seconds its next ones are worth nothing. */
const DEED = { gain: 2, pause: 2 };
const ACCOMPLICE_GAIN = { own: 2, others: 3 };
const SUFFERING = { share: 0.2, floor: 0.15, gainPerBlow: 3, redirectId: 'vicarious_suffering_redirect' };

const shadow = { school: 'shadow' } as const;
export const CONDEMNATION: AuraSpec = {
  ...shadow,
  id: 'affliction_doom',
  name: 'Condemnation',
  kind: 'affliction_doom',
  duration: 20,
  maxStacks: FULL_CONDEMNATION,
};
/** A mark's value is the weight of what comes through it. */
export const EVIL_EYE: AuraSpec = {
  ...shadow,
  id: 'evil_eye',
  name: 'Evil Eye',
  kind: 'affliction_eye',
  duration: MARK_SECONDS,
  value: 1,
};
export const COVEN = { ...shadow, id: 'coven', name: 'Coven', kind: 'affliction_eye_secondary', value: 0.5 } as const;
const ACCOMPLICE: AuraSpec = {
  ...shadow,
  id: 'cursed_accomplice',
  name: 'Cursed Accomplice',
  kind: 'affliction_accomplice',
  duration: MARK_SECONDS,
  icd: 0,
  icdMax: 3,
};

/** A state named after the ability that is being cast. */
function stateOf({ id, known }: Cast, kind: AuraKind, duration: number): AuraSpec {
  return { ...shadow, id, name: known.def.name, kind, duration };
}

function isEye({ kind }: Aura): boolean {
  return kind === EVIL_EYE.kind || kind === COVEN.kind;
}

function eyeOn(unit: Entity, warlock: Entity): Aura | undefined {
  return unit.auras.find((aura) => isEye(aura) && aura.sourceId === warlock.id);
}

function eyeTarget(ctx: WorldContext, warlock: Entity): Entity | undefined {
  return bearersOf(ctx, warlock, EVIL_EYE.id)[0];
}

export function isPossessed(warlock: Entity): boolean {
  return hasAuraKind(warlock, 'affliction_possession');
}

/** Harm that follows from a mark, and sets off nothing in turn. */
export function afflict(
  ctx: WorldContext,
  warlock: Entity,
  victim: Entity,
  amount: number,
  { id, name }: { id: string; name: string },
  more?: Partial<DamageOptions>,
): number {
  const blow = { ...shadow, ability: name, abilityId: id, indirect: true, ...more };
  return dealDamage(ctx, warlock, victim, amount * damageDoneMult(warlock, 'shadow'), blow);
}

export function gainCondemnation(ctx: WorldContext, warlock: Entity, amount: number): void {
  if (amount <= 0 || warlock.dead || modsOf(ctx, warlock).spec !== 'affliction') return;
  const before = stacksOf(warlock, CONDEMNATION);
  addStacks(ctx, warlock, CONDEMNATION, Math.max(1, Math.round(amount)));
  if (before < FULL_CONDEMNATION) triggerLitanyOfGuilt(ctx, warlock);
}

export function castLitany(ctx: WorldContext, cast: Cast, effect: EffectOf<'afflictionLitany'>): void {
  const values = { value: effect.damage, value2: effect.radius, value3: effect.maxTargets, icdMax: effect.icd };
  grantState(ctx, cast.caster, { ...stateOf(cast, 'affliction_litany', effect.duration), ...values });
}

function triggerLitanyOfGuilt(ctx: WorldContext, warlock: Entity): void {
  const litany = auraOfKind(warlock, 'affliction_litany');
  const judged = litany && !litany.icd && eyeTarget(ctx, warlock);
  if (!litany || !judged) return;
  const { value, value2: radius = 0, value3: most = 0 } = litany;
  const victims = hostilesInRadius(ctx, warlock, judged.pos, radius).filter((unit) => unit !== judged);
  if (victims.length === 0) return;
  litany.icd = litany.icdMax;
  cueAt(ctx, judged.pos, 'shadow', 'nova', { radius, sourceId: warlock.id, ability: litany.id });
  for (const victim of victims.slice(0, most)) afflict(ctx, warlock, victim, value, litany, { area: true });
}

function gazeInterval(warlock: Entity): number {
  return isPossessed(warlock) ? GAZE.everyPossessed : GAZE.every;
}

/** Set on a unit that has a lesser eye, the two marks change places; each unit keeps its own pause. */
export function placeEvilEye(ctx: WorldContext, warlock: Entity, target: Entity): void {
  const earlier = eyeTarget(ctx, warlock);
  const earlierPause = earlier && findAura(earlier, EVIL_EYE.id, warlock.id)?.actionGainLockout;
  const lesser = findAura(target, COVEN.id, warlock.id);
  if (earlier && earlier !== target) withdrawAuras(ctx, warlock, ({ id }) => id === EVIL_EYE.id);
  if (lesser) removeAura(ctx, target, lesser);
  const gaze = { tickInterval: gazeInterval(warlock), actionGainLockout: lesser?.actionGainLockout };
  grantState(ctx, warlock, { ...EVIL_EYE, ...gaze }, target);
  if (!lesser || !earlier || earlier === target) return;
  grantState(ctx, warlock, { ...COVEN, duration: lesser.remaining, actionGainLockout: earlierPause }, earlier);
}

export function castEvilEye(ctx: WorldContext, cast: Cast): void {
  const target = foe(ctx, cast);
  if (target) placeEvilEye(ctx, cast.caster, target);
}

export function possessEvilEye(ctx: WorldContext, cast: Cast, { duration }: EffectOf<'afflictionPossession'>): void {
  grantState(ctx, cast.caster, stateOf(cast, 'affliction_possession', duration));
  retimeGaze(ctx, cast.caster);
}

/** Possession has begun or ended. */
export function retimeGaze(ctx: WorldContext, warlock: Entity): void {
  const bearer = eyeTarget(ctx, warlock);
  const eye = bearer && findAura(bearer, EVIL_EYE.id, warlock.id);
  if (!eye) return;
  eye.tickInterval = gazeInterval(warlock);
  eye.tickTimer = Math.min(eye.tickTimer ?? Infinity, eye.tickInterval);
}

function claimAccomplice(
  ctx: WorldContext,
  warlock: Entity,
  accomplice: Aura | undefined,
  mark: Aura | undefined,
): void {
  if (!accomplice || accomplice.icd || !mark) return;
  accomplice.icd = accomplice.icdMax;
  gainCondemnation(ctx, warlock, accomplice.value * mark.value);
}

export function tickMaledictGaze(ctx: WorldContext, warlock: Entity, bearer: Entity, eye: Aura): void {
  if (warlock.dead || !isHostileTo(ctx, warlock, bearer)) return;
  cue(ctx, warlock, bearer, 'shadow', 'evilEyeGaze', { duration: GAZE.cueSeconds, ability: GAZE.id });
  const dealt = afflict(ctx, warlock, bearer, GAZE.base + warlock.level, GAZE);
  if (dealt > 0) claimAccomplice(ctx, warlock, findAura(warlock, ACCOMPLICE.id, warlock.id), eye);
}

export function bindCursedAccomplice(ctx: WorldContext, { caster: warlock, target }: Cast): void {
  const holder = target?.kind === 'player' ? target : warlock;
  withdrawAuras(ctx, warlock, ({ id }) => id === ACCOMPLICE.id);
  grantState(ctx, warlock, { ...ACCOMPLICE, value: ACCOMPLICE_GAIN[holder === warlock ? 'own' : 'others'] }, holder);
}

export function castCoven(
  ctx: WorldContext,
  cast: Cast,
  { duration, radius, count }: EffectOf<'afflictionCoven'>,
): void {
  const { caster: warlock, target } = cast;
  if (!target) return;
  const around = hostilesInRadius(ctx, warlock, target.pos, radius).filter((unit) => unit !== target);
  for (const unit of around.slice(0, count)) {
    if (grantState(ctx, warlock, { ...COVEN, duration }, unit)) enterCombat(ctx, warlock, unit);
  }
}

export function hexWithViolence(ctx: WorldContext, cast: Cast, effect: EffectOf<'afflictionViolence'>): void {
  const target = foe(ctx, cast);
  const values = { charges: effect.charges, value: effect.condemnation, value2: effect.damage };
  if (target)
    grantState(ctx, cast.caster, { ...stateOf(cast, 'affliction_violence', effect.duration), ...values }, target);
}

export function signCruelPact(
  ctx: WorldContext,
  { caster, known }: Cast,
  effect: EffectOf<'afflictionCruelPact'>,
): void {
  payHealth(ctx, caster, caster.maxHp * effect.hpPct, known.def.name);
  gainCondemnation(ctx, caster, effect.condemnation);
}

/** `value` is the Condemnation that it may yield, `value2` what it has yielded. */
export function sufferVicariously(ctx: WorldContext, cast: Cast, effect: EffectOf<'afflictionVicarious'>): void {
  const state = { ...stateOf(cast, 'affliction_vicarious', effect.duration), value: effect.budget, value2: 0 };
  grantState(ctx, cast.caster, state, cast.target ?? cast.caster);
}

/** Answers what the victim still takes. */
export function redirectVicariousSuffering(
  ctx: WorldContext,
  enemy: Entity | null,
  victim: Entity,
  amount: number,
): number {
  const pact = enemy && auraOfKind(victim, 'affliction_vicarious');
  const warlock = pact && ctx.entities.get(pact.sourceId);
  if (!enemy || !pact || !warlock || warlock.dead || !isHostileTo(ctx, warlock, enemy)) return amount;
  const share = Math.round(amount * SUFFERING.share);
  if (victim === warlock) return amount - share;
  const paid = Math.min(share, warlock.hp - Math.ceil(warlock.maxHp * SUFFERING.floor));
  if (paid <= 0) return amount;
  const blow = { ...shadow, ability: pact.name, abilityId: SUFFERING.redirectId, indirect: true, final: true };
  dealDamage(ctx, null, warlock, paid, blow);
  return amount - paid;
}

interface Deed {
  attacker: Entity;
  victim: Entity;
}
type Witness = (ctx: WorldContext, warlock: Entity, aura: Aura, deed: Deed) => void;

function watchDeed(ctx: WorldContext, warlock: Entity, eye: Aura): void {
  if ((eye.actionGainLockout ?? 0) > ctx.time) return;
  eye.actionGainLockout = ctx.time + DEED.pause;
  gainCondemnation(ctx, warlock, DEED.gain * eye.value);
}

/** What each aura on an attacker makes of his blow. */
const WITNESSES: Partial<Record<AuraKind, Witness>> = {
  affliction_eye: watchDeed,
  affliction_eye_secondary: watchDeed,
  affliction_violence(ctx, warlock, hex, { attacker }) {
    gainCondemnation(ctx, warlock, hex.value * (eyeOn(attacker, warlock)?.value ?? 1));
    spendCharge(ctx, attacker, hex);
    afflict(ctx, warlock, attacker, hex.value2 ?? 0, hex);
  },
  affliction_accomplice(ctx, warlock, accomplice, { attacker, victim }) {
    if (attacker !== warlock) claimAccomplice(ctx, warlock, accomplice, eyeOn(victim, warlock));
  },
};

/** After any blow of anybody, and any tick of a wound: the marks on the two sides tell their warlocks. */
export function onAfflictionDamage(
  ctx: WorldContext,
  attacker: Entity,
  victim: Entity,
  { overTime }: Pick<DamageOptions, 'overTime'>,
): void {
  for (const aura of attacker.auras) {
    // A hex of violence waits for an attack.
    const witness = overTime && aura.kind === 'affliction_violence' ? undefined : WITNESSES[aura.kind];
    const warlock = witness && ctx.entities.get(aura.sourceId);
    if (witness && warlock && !warlock.dead) witness(ctx, warlock, aura, { attacker, victim });
  }
  const pact = auraOfKind(victim, 'affliction_vicarious');
  const warlock = pact && ctx.entities.get(pact.sourceId);
  if (!pact || !warlock || !isHostileTo(ctx, warlock, attacker)) return;
  const gain = Math.min(SUFFERING.gainPerBlow, pact.value - (pact.value2 ?? 0));
  pact.value2 = (pact.value2 ?? 0) + gain;
  gainCondemnation(ctx, warlock, gain);
}
