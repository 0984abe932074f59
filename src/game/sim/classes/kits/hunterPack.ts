// What a hunter and his beast do together: Pack Command builds Ferocity, Unleash Beast spends it.
import type { EffectOf } from '../../../content/abilities/effect';
import { abilityScalingBonus, combatPowerScaling } from '../../../content/abilities/power';
import type { Span } from '../../../content/shared/constants';
import { distXZ } from '../../../content/shared/geometry';
import { auraOfKind, hasAuraKind } from '../../auras/find';
import { type AuraSpec, addStacks, endState, grantState, stacksOf } from '../../auras/states';
import type { Cast } from '../../casting/cast';
import { shortenCooldown } from '../../casting/cooldowns';
import { echoDamage } from '../../casting/effects/steps';
import { castingMessages } from '../../casting/messages';
import { enemyRefusal } from '../../casting/targeting';
import { missChance } from '../../combat/chances';
import { dealDamage, reportAvoided } from '../../combat/damage';
import { enterCombat } from '../../combat/engagement';
import { hostilesInRadius } from '../../combat/relations';
import { effectiveAttackPower } from '../../combat/stats';
import { hasLineOfSight } from '../../movement/sight';
import { petMessages } from '../../pets/messages';
import { afterArmor, PET_CRIT_CHANCE, rollPetBlow } from '../../pets/petAttacks';
import { petDamageMult } from '../../pets/petStats';
import { livingPetOf } from '../../pets/pets';
import { sendPetAt } from '../../pets/petTargets';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import { guardiansOf, spawnTalentGuardian } from '../guardians';
import { countTo, procStateOf } from '../procs';
import { grantHunterFocus } from './hunter';

const COMMAND_RANGE = 35; // yards from the beast
const DAMAGE_PER_FEROCITY = 0.1;
const FRENZIED = { haste: 1.35, cleaveShare: 0.5, cleaveReach: 5, cleaveTargets: 2 };
const ENRAGED_UNLEASH = { factor: 1.5, moreSeconds: 4 };
const FANGS = { share: 0.5, clapReach: 4 };
const STAMPEDE = { id: 'stampede', color: 0xa02d24, range: 35, speed: 16, resetChance: 0.2, sureAfter: 6 };

const FEROCITY: AuraSpec = {
  id: 'hunter_ferocity',
  name: 'Pack Ferocity',
  kind: 'hunter_ferocity',
  duration: 30,
  maxStacks: 3,
};
const FRENZY: AuraSpec = {
  id: 'hunter_frenzy',
  name: 'Unleashed Frenzy',
  kind: 'hunter_frenzy',
  duration: 8,
  value: 0.25,
};
const RAGE_READY: AuraSpec = { id: 'hunter_unleash_ready', name: 'Unleash Beast', kind: 'tally', duration: 12 };
const FANG_CHORUS: AuraSpec = {
  id: 'hunter_fang_chorus',
  name: 'Fang Chorus',
  kind: 'tally',
  duration: 120,
  maxStacks: 2,
};

function ferocityFactor(hunter: Entity): number {
  return 1 + DAMAGE_PER_FEROCITY * stacksOf(hunter, FEROCITY);
}

export function beastDamageMult(hunter: Entity): number {
  return ferocityFactor(hunter) * (1 + (auraOfKind(hunter, FRENZY.kind)?.value ?? 0));
}

export function beastHaste(hunter: Entity): number {
  return hasAuraKind(hunter, FRENZY.kind) ? FRENZIED.haste : 1;
}

export function clearBeastMasteryState(ctx: WorldContext, hunter: Entity): void {
  for (const state of [FEROCITY, FRENZY, RAGE_READY, FANG_CHORUS]) endState(ctx, hunter, state);
}

/** Answers the damage, 0 for a miss. */
export function petStrike(
  ctx: WorldContext,
  pet: Entity,
  target: Entity,
  { min, max }: Span,
  name: string,
  mayMiss = false,
): number {
  if (mayMiss && ctx.rng.chance(missChance(pet, target))) {
    reportAvoided(ctx, pet, target, 'miss', 'physical', name);
    enterCombat(ctx, pet, target);
    return 0;
  }
  const crit = ctx.rng.chance(PET_CRIT_CHANCE);
  const fromPower = effectiveAttackPower(pet) * combatPowerScaling.beastStrikeShare;
  const blow = (ctx.rng.range(min, max) + fromPower) * (crit ? 2 : 1) * petDamageMult(ctx, pet);
  return dealDamage(ctx, pet, target, afterArmor(blow, pet, target), {
    school: 'physical',
    ability: name,
    crit,
    direct: true,
  });
}

export function beastReachRefusal(ctx: WorldContext, hunter: Entity, target: Entity | null): string | null {
  const pet = livingPetOf(ctx, hunter.id);
  if (!pet) return castingMessages.noPet;
  if (!target || enemyRefusal(ctx, hunter, target)) return castingMessages.noTarget;
  const reaches = distXZ(pet.pos, target.pos) <= COMMAND_RANGE && hasLineOfSight(ctx, pet, target);
  return reaches ? null : petMessages.cannotReach;
}

export function packCommandCheck(ctx: WorldContext, hunter: Entity, target: Entity | null): string | null {
  return hasAuraKind(hunter, FRENZY.kind) ? petMessages.mustCalm : beastReachRefusal(ctx, hunter, target);
}

/** A hunter without luck still gets it back: the chances that failed are counted. */
function tryStampedeReset(ctx: WorldContext, hunter: Entity): void {
  if (!hunter.cooldowns.has(STAMPEDE.id) || guardiansOf(ctx, hunter).length > 0) return;
  if (countTo(hunter, STAMPEDE.id, STAMPEDE.sureAfter) || ctx.rng.chance(STAMPEDE.resetChance)) {
    shortenCooldown(hunter, STAMPEDE.id);
  }
}

export function packCommand(ctx: WorldContext, cast: Cast, effect: EffectOf<'packCommand'>): void {
  const { caster: hunter, target } = cast;
  const pet = livingPetOf(ctx, hunter.id);
  if (!pet || !target) return;
  sendPetAt(pet, target);
  enterCombat(ctx, hunter, target);
  if (petStrike(ctx, pet, target, effect, cast.known.def.name, true) === 0) return;
  grantHunterFocus(ctx, hunter, effect.focus, cast.id);
  addStacks(ctx, hunter, { ...FEROCITY, duration: effect.ferocityDuration });
  tryStampedeReset(ctx, hunter);
}

/** Pack Rage also waits for the next Unleash Beast. */
export function readyEnragedUnleash(ctx: WorldContext, hunter: Entity): void {
  grantState(ctx, hunter, RAGE_READY);
}

export function unleashBeast(ctx: WorldContext, cast: Cast, effect: EffectOf<'unleashBeast'>): void {
  const { caster: hunter, target } = cast;
  const { name } = cast.known.def;
  const pet = livingPetOf(ctx, hunter.id);
  if (!pet || !target || target.dead) return;
  const enraged = endState(ctx, hunter, RAGE_READY);
  const factor = enraged ? ENRAGED_UNLEASH.factor : 1;
  sendPetAt(pet, target);
  enterCombat(ctx, hunter, target);
  petStrike(ctx, pet, target, { min: effect.primaryMin * factor, max: effect.primaryMax * factor }, name);
  for (const victim of hostilesInRadius(ctx, pet, pet.pos, effect.radius)) {
    if (!hasLineOfSight(ctx, pet, victim)) continue;
    const share = factor * (victim === target ? 1 : effect.secondaryClapMult);
    petStrike(ctx, pet, victim, { min: effect.clapMin * share, max: effect.clapMax * share }, `${name} Clap`);
  }
  endState(ctx, hunter, FEROCITY);
  grantState(ctx, hunter, { ...FRENZY, duration: effect.frenzyDuration + (enraged ? ENRAGED_UNLEASH.moreSeconds : 0) });
}

/** While the beast is frenzied, Fell Shot catches those beside its target. */
export function frenziedCleave(ctx: WorldContext, cast: Cast, target: Entity, damage: number): void {
  if (!hasAuraKind(cast.caster, FRENZY.kind)) return;
  const beside = hostilesInRadius(ctx, cast.caster, target.pos, FRENZIED.cleaveReach).filter((unit) => unit !== target);
  for (const unit of beside.slice(0, FRENZIED.cleaveTargets)) {
    echoDamage(ctx, cast, unit, damage * FRENZIED.cleaveShare, cast.known.def.name);
  }
}

export function summonStampede(ctx: WorldContext, cast: Cast, effect: EffectOf<'hunterStampede'>): void {
  const { caster: hunter, target, known } = cast;
  if (!target) return;
  procStateOf(hunter).counters.delete(STAMPEDE.id);
  const factor = (1 + cast.mods.global.petDmgPct) * ferocityFactor(hunter);
  const bonus = abilityScalingBonus(known, effect, hunter);
  for (let index = 0; index < effect.beasts; index++) {
    spawnTalentGuardian(ctx, hunter, {
      key: `${STAMPEDE.id}_${index}`,
      grantedBy: cast.id,
      name: `Stampede Beast ${index + 1}`,
      color: STAMPEDE.color,
      scale: 0.85 + index * 0.08,
      runs: { speed: STAMPEDE.speed, bearing: (index * 2 * Math.PI) / effect.beasts },
      remaining: effect.duration,
      attackInterval: effect.attackInterval,
      minDamage: Math.round((effect.min + bonus) * factor),
      maxDamage: Math.round((effect.max + bonus) * factor),
      school: 'physical',
      abilityId: cast.id,
      abilityName: known.def.name,
      preferredTargetId: target.id,
      maxRange: STAMPEDE.range,
      dismissWhenUntargeted: false,
    });
  }
  enterCombat(ctx, hunter, target);
}

/** Two bites, then a clap that catches all around. */
export function fangChorusBite(ctx: WorldContext, hunter: Entity, target: Entity): void {
  const pet = livingPetOf(ctx, hunter.id);
  if (!pet) return;
  const claps = stacksOf(hunter, FANG_CHORUS) === FANG_CHORUS.maxStacks;
  if (claps) endState(ctx, hunter, FANG_CHORUS);
  else addStacks(ctx, hunter, FANG_CHORUS);
  const bite = rollPetBlow(ctx, pet) * FANGS.share * petDamageMult(ctx, pet);
  const ability = claps ? `${FANG_CHORUS.name} Clap` : FANG_CHORUS.name;
  for (const victim of claps ? hostilesInRadius(ctx, pet, target.pos, FANGS.clapReach) : [target]) {
    dealDamage(ctx, pet, victim, afterArmor(bite, pet, victim), { school: 'physical', ability, indirect: true });
  }
}
