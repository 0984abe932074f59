// The bow, Focus and the guises. With his beast: `hunterPack.ts`; at close quarters: `hunterSurvival.ts`.

import type { KnownAbility } from '../../../content/abilities/ability';
import { abilityDefs } from '../../../content/abilities/abilityDefs';
import { type EffectOf, findEffect } from '../../../content/abilities/effect';
import { buildAbilityAtRank } from '../../../content/abilities/known';
import { levelOfLimbs } from '../../../content/classes/classDefs';
import { distXZ, type Point } from '../../../content/shared/geometry';
import { removeAura } from '../../auras/applyAura';
import { applyRootAura } from '../../auras/control';
import { auraOfKind, bearersOf, findAura } from '../../auras/find';
import {
  type AuraSpec,
  addStacks,
  claimLockout,
  endState,
  grantState,
  spendCharge,
  stacksOf,
} from '../../auras/states';
import type { Cast } from '../../casting/cast';
import { shortenCooldown } from '../../casting/cooldowns';
import { gainResource } from '../../casting/cost';
import { echoDamage, group } from '../../casting/effects/steps';
import { endGroundEffects } from '../../casting/groundEffects';
import { hasTalent, withCost } from '../../casting/known';
import { castingMessages } from '../../casting/messages';
import { applyHeal } from '../../combat/healing';
import type { RangedProfile } from '../../combat/projectiles';
import { hostilesInRadius } from '../../combat/relations';
import { noPetText } from '../../pets/orders';
import { livingPetOf } from '../../pets/pets';
import { checkTameTarget } from '../../pets/taming';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import type { ClassKit } from '../classKit';
import { classMessages } from '../messages';
import {
  beastDamageMult,
  beastHaste,
  beastReachRefusal,
  clearBeastMasteryState,
  fangChorusBite,
  frenziedCleave,
  packCommandCheck,
  readyEnragedUnleash,
} from './hunterPack';
import { armReentry, finishBloodhookCharge, onSurvivalStrikeHit } from './hunterSurvival';

const NO_SHOTS = ['startle_shot', 'counter_shot', 'shrapnel_charge'];
const FOCUS_GENERATORS = ['measured_shot', 'raptor_strike', 'pack_command'];
const GUTTING_FOCUS = 15;
const COLD_FOCUS = { cost: 0.5, damage: 1.2 };
const RHYTHM = { everyFocus: 75, bonus: 20 };
const OVERDRAWN = { afterShots: 2, damage: 1.35, splash: 0.5, reach: 5, targets: 2 };
const RECEDING_SHELL = { share: 0.5, most: 45 };
const SHELL_AND_FANG_GUARD = 0.4;
const RECOVERED_SHARE = 0.3; // of the beast's health
const TRAPCRAFT = { focus: 20, seconds: 5 };
const CHAIN = { reach: 4, share: 0.4 };

const counting = { kind: 'tally', duration: 120 } as const;
const RHYTHM_BUILDING: AuraSpec = { ...counting, id: 'hunter_efficient_rhythm', name: 'Efficient Rhythm' };
const RHYTHM_READY: AuraSpec = {
  ...counting,
  id: 'hunter_efficient_rhythm_ready',
  name: 'Efficient Rhythm',
  value: RHYTHM.bonus,
};
const OVERDRAW: AuraSpec = { ...counting, id: 'hunter_overdraw', name: 'Overdraw', maxStacks: OVERDRAWN.afterShots };
const CHAIN_CHARGES: AuraSpec = {
  id: 'hunter_chain_reaction',
  name: 'Chain Reaction',
  kind: 'tally',
  duration: 8,
  maxStacks: 3,
};
const COURSER_BURST: AuraSpec = {
  id: 'hunter_enduring_courser_burst',
  name: 'Enduring Courser',
  kind: 'buff_speed',
  duration: 3,
  value: 1.6,
  school: 'nature',
};
const COURSER_LOCKOUT: AuraSpec = {
  id: 'hunter_enduring_courser_icd',
  name: 'Enduring Courser',
  kind: 'internal_cd',
  duration: 20,
};
const GUISE_LOCKOUT: AuraSpec = {
  id: 'hunter_guise_mastery_icd',
  name: 'Guise Mastery',
  kind: 'internal_cd',
  duration: 20,
};
const SHARED_RECOVERY: AuraSpec = {
  id: 'hunter_shared_recovery',
  name: 'Shared Recovery',
  kind: 'shield_wall',
  duration: 4,
  value: 0.2,
  school: 'nature',
};

const fresh = { duration: 6, school: 'nature' } as const;
const FRESH_HARRIER: AuraSpec = {
  ...fresh,
  id: 'hunter_guise_harrier',
  name: 'Guise Mastery: Harrier',
  kind: 'tally',
  value: 1.5,
};
const FRESH_GUISES: Record<string, AuraSpec> = {
  aspect_of_the_hawk: FRESH_HARRIER,
  aspect_of_the_monkey: {
    ...fresh,
    id: 'hunter_guise_marten',
    name: 'Guise Mastery: Marten',
    kind: 'shield_wall',
    value: 0.25,
  },
  aspect_of_the_cheetah: {
    ...fresh,
    id: 'hunter_guise_courser',
    name: 'Guise Mastery: Courser',
    kind: 'buff_speed',
    value: 1.5,
  },
};

const PACK_RALLY = [
  { id: 'hunter_pack_rally_speed', kind: 'buff_speed', value: 1.3 },
  { id: 'hunter_pack_rally_haste', kind: 'buff_haste', value: 1.1 },
  { id: 'hunter_pack_rally_spellhaste', kind: 'buff_spellhaste', value: 1.1 },
] as const;

function chainMark(hunter: Entity): AuraSpec {
  return { id: `hunter_chain_mark_${hunter.id}`, name: 'Chain Reaction', kind: 'mark', duration: 8, value: 1 };
}

function isShot({ def }: KnownAbility): boolean {
  return def.scalesWith === 'ranged' && !NO_SHOTS.includes(def.id);
}

export function grantHunterFocus(ctx: WorldContext, unit: Entity, amount: number, abilityId: string): void {
  const boosted = Math.round(amount * (findAura(unit, FRESH_HARRIER.id)?.value ?? 1));
  const rhythm = FOCUS_GENERATORS.includes(abilityId) && endState(ctx, unit, RHYTHM_READY);
  gainResource(unit, boosted + (rhythm ? RHYTHM.bonus : 0));
}

export function applyPackRally(ctx: WorldContext, cast: Cast, { duration, radius }: EffectOf<'hunterPackRally'>): void {
  const pet = livingPetOf(ctx, cast.caster.id);
  const pack = pet && distXZ(pet.pos, cast.caster.pos) <= radius ? [pet] : [];
  for (const member of [...group(ctx, cast, radius), ...pack]) {
    for (const aura of PACK_RALLY)
      grantState(ctx, cast.caster, { ...aura, name: 'Pack Rally', duration, school: 'nature' }, member);
  }
}

export function onHunterTrapTriggered(ctx: WorldContext, unit: Entity, at: Point): void {
  if (hasTalent(ctx, unit, 'hun_r14_trapcraft')) {
    gainResource(unit, TRAPCRAFT.focus);
    shortenCooldown(unit, 'trailbreak', TRAPCRAFT.seconds);
  }
  if (!hasTalent(ctx, unit, 'hun_r20_chain_reaction')) return;
  for (const enemy of hostilesInRadius(ctx, unit, at, CHAIN.reach)) grantState(ctx, unit, chainMark(unit), enemy);
  addStacks(ctx, unit, CHAIN_CHARGES, 3);
}

function isShelled(ctx: WorldContext, unit: Entity): boolean {
  return findAura(unit, 'shellskin') !== undefined && !hasTalent(ctx, unit, 'hun_r17_shell_and_fang');
}

export function shellskinForbids(ctx: WorldContext, { caster, hostile, known }: Cast): boolean {
  return isShelled(ctx, caster) && (hostile || findEffect(known.effects, 'aoeDamage', 'frostjawTrap') !== undefined);
}

function beastRefusal(ctx: WorldContext, { caster, target, known: { effects } }: Cast): string | null {
  if (target && findEffect(effects, 'tamePet')) return checkTameTarget(ctx, caster, target);
  if (findEffect(effects, 'packCommand')) return packCommandCheck(ctx, caster, target);
  return findEffect(effects, 'unleashBeast') ? beastReachRefusal(ctx, caster, target) : null;
}

function sharedRecovery(ctx: WorldContext, hunter: Entity): void {
  grantState(ctx, hunter, SHARED_RECOVERY);
  const pet = livingPetOf(ctx, hunter.id);
  if (!pet) return;
  if (pet.hp < pet.maxHp)
    applyHeal(ctx, hunter, pet, pet.maxHp * RECOVERED_SHARE, SHARED_RECOVERY.name, { secondary: true, raw: true });
  grantState(ctx, hunter, SHARED_RECOVERY, pet);
}

function afterGuise(ctx: WorldContext, { caster, id, mods: { selected } }: Cast): void {
  const courser = id === 'aspect_of_the_cheetah' && selected.hun_r5_enduring_courser;
  if (courser && claimLockout(ctx, caster, COURSER_LOCKOUT)) grantState(ctx, caster, COURSER_BURST);
  if (!selected.hun_r14_guise_mastery || !claimLockout(ctx, caster, GUISE_LOCKOUT)) return;
  grantState(ctx, caster, courser ? { ...FRESH_GUISES[id], value: COURSER_BURST.value } : FRESH_GUISES[id]);
}

function cripplingPursuit(ctx: WorldContext, hunter: Entity, target: Entity): void {
  const name = 'Crippling Pursuit';
  const lockout: AuraSpec = {
    id: `hunter_crippling_pursuit_${hunter.id}`,
    name,
    kind: 'internal_cd',
    duration: 12,
    value: 1,
  };
  if (target.dead || !claimLockout(ctx, hunter, lockout, target)) return;
  applyRootAura(ctx, hunter, target, name, `hunter_crippling_root_${hunter.id}`, 2, 'physical');
}

function spreadShot(ctx: WorldContext, cast: Cast, target: Entity, damage: number): void {
  const { caster } = cast;
  if (cast.spentStates.has(OVERDRAW.id)) {
    const beside = hostilesInRadius(ctx, caster, target.pos, OVERDRAWN.reach).filter((unit) => unit !== target);
    for (const unit of beside.slice(0, OVERDRAWN.targets))
      echoDamage(ctx, cast, unit, damage * OVERDRAWN.splash, OVERDRAW.name);
  }
  const mark = chainMark(caster);
  if (stacksOf(caster, CHAIN_CHARGES) === 0 || !findAura(target, mark.id)) return;
  addStacks(ctx, caster, CHAIN_CHARGES, -1);
  for (const unit of bearersOf(ctx, caster, mark.id))
    if (unit !== target) echoDamage(ctx, cast, unit, damage * CHAIN.share, mark.name);
}

function bowOf({ level }: Entity): RangedProfile {
  const strength = levelOfLimbs(level);
  return {
    name: 'Auto Shot',
    min: 2 + 1.4 * strength,
    max: 4 + 2.2 * strength,
    speed: 2.8,
    minRange: 8,
    maxRange: 35,
  };
}

export const hunterKit: ClassKit = {
  fightsFromAfar: true,
  rangedWeapon: bowOf,
  holdsBack: isShelled,
  onChargeEnd: finishBloodhookCharge,
  petDamageMult: beastDamageMult,
  petHaste: beastHaste,
  onPetLost: clearBeastMasteryState,

  adjust(_ctx, unit, known, mods) {
    const { id } = known.def;
    if (id === 'shellskin' && mods.selected.hun_r17_shell_and_fang) {
      const thinner = known.effects.map((effect) =>
        effect.type === 'selfBuff' ? { ...effect, value: SHELL_AND_FANG_GUARD } : effect,
      );
      return { ...known, effects: thinner };
    }
    if (
      id === 'aspect_of_the_cheetah' &&
      mods.selected.hun_r17_pack_rally &&
      unit.inCombat &&
      !unit.cooldowns.has('pack_rally')
    ) {
      return buildAbilityAtRank(abilityDefs.pack_rally, unit.level, mods);
    }
    return isShot(known) && auraOfKind(unit, 'hunter_cold_focus')
      ? withCost(known, Math.round(known.cost * COLD_FOCUS.cost))
      : known;
  },

  takesRecast(ctx, unit, abilityId) {
    const shell =
      abilityId === 'shellskin' && hasTalent(ctx, unit, 'hun_r8_receding_shell') && findAura(unit, abilityId);
    if (!shell) return false;
    shortenCooldown(unit, abilityId, Math.min(RECEDING_SHELL.most, shell.remaining * RECEDING_SHELL.share));
    return removeAura(ctx, unit, shell);
  },

  shortage(unit, { def, effects }) {
    if (unit.petId !== null) return null;
    if (def.requiresPet || findEffect(effects, 'dismissPet')) return noPetText(unit);
    const commands = findEffect(effects, 'packCommand', 'unleashBeast', 'petBuff');
    return commands ? noPetText(unit, castingMessages.noPet) : null;
  },

  refusal(ctx, cast) {
    return shellskinForbids(ctx, cast) ? classMessages.shellskin : beastRefusal(ctx, cast);
  },

  beforeCast(ctx, cast) {
    const { caster } = cast;
    if (!isShot(cast.known)) return;
    const coldFocus = auraOfKind(caster, 'hunter_cold_focus');
    if (coldFocus) {
      cast.damageMult *= COLD_FOCUS.damage;
      spendCharge(ctx, caster, coldFocus);
    }
    if (!cast.mods.selected.hun_r20_overdraw) return;
    if (stacksOf(caster, OVERDRAW) < OVERDRAWN.afterShots) return addStacks(ctx, caster, OVERDRAW);
    endState(ctx, caster, OVERDRAW);
    cast.spentStates.add(OVERDRAW.id);
    cast.damageMult *= OVERDRAWN.damage;
  },

  onPaid(ctx, { caster, known, spent, mods }) {
    if (!mods.selected.hun_r14_efficient_rhythm || spent <= 0 || !isShot(known)) return;
    const total = (findAura(caster, RHYTHM_BUILDING.id)?.value ?? 0) + spent;
    endState(ctx, caster, RHYTHM_BUILDING);
    grantState(ctx, caster, total >= RHYTHM.everyFocus ? RHYTHM_READY : { ...RHYTHM_BUILDING, value: total });
  },

  onHit(ctx, cast, target, damage) {
    // Of a shot at a spot the first whom it hits counts, once a volley.
    const struck = cast.target ? target === cast.target : cast.result.totalDamage === damage;
    if (!struck) return;
    if (cast.mods.spec === 'survival') onSurvivalStrikeHit(ctx, cast, target, damage);
    if (!isShot(cast.known)) return;
    spreadShot(ctx, cast, target, damage);
    if (cast.id === 'arcane_shot') frenziedCleave(ctx, cast, target, damage);
    if (cast.mods.selected.hun_r20_fang_chorus) fangChorusBite(ctx, cast.caster, target);
  },

  afterImpact(ctx, { caster, id, target, result, mods }) {
    if (!target || !result.connected) return;
    if (id === 'raptor_strike') grantHunterFocus(ctx, caster, GUTTING_FOCUS, id);
    if ((id === 'concussive_shot' || id === 'wing_clip') && mods.selected.hun_r11_crippling_pursuit)
      cripplingPursuit(ctx, caster, target);
  },

  afterCast(ctx, cast) {
    if (cast.id in FRESH_GUISES) afterGuise(ctx, cast);
    if (cast.id === 'wildheart' && cast.mods.selected.hun_r8_shared_recovery) sharedRecovery(ctx, cast.caster);
    if (cast.id === 'bestial_wrath') readyEnragedUnleash(ctx, cast.caster);
    if (cast.id === 'trailbreak') armReentry(ctx, cast.caster);
  },

  onTalentsChanged(ctx, unit) {
    endGroundEffects(ctx, unit, (effect) => effect.hunterTrap !== undefined);
  },
};
