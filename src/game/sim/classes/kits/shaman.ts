// The spirits in his weapon, and the talents of all three callings. Their rhythms: `shamanStorm.ts`, `shamanMending.ts`.
import type { KnownAbility } from '../../../content/abilities/ability';
import { MELEE_RANGE } from '../../../content/shared/constants';
import { distXZ } from '../../../content/shared/geometry';
import { removeAuras } from '../../auras/applyAura';
import { hindersMovement } from '../../auras/auraKinds';
import { auraOfKind, findAura } from '../../auras/find';
import { type AuraSpec, addStacks, claimLockout, endState, grantState } from '../../auras/states';
import type { Cast } from '../../casting/cast';
import { gainMana } from '../../casting/cost';
import { strike } from '../../casting/effects/damage';
import { foe, hit, slow } from '../../casting/effects/steps';
import { hasTalent, modsOf } from '../../casting/known';
import { castingMessages } from '../../casting/messages';
import { applyTaunt } from '../../combat/engagement';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import type { ClassKit } from '../classKit';
import { classMessages } from '../messages';
import {
  applyStoneward,
  consumeMendingCurrent,
  MENDING_CURRENT,
  storeMendingCurrentFromHeal,
  tickMendingCurrent,
  unleashLifespring,
} from './shamanMending';
import {
  advanceGaleheartCounter,
  EXALTATION,
  gatherThunder,
  onStormcastConsumed,
  procPrimalMastery,
  procWardCycle,
  releasesFullThunder,
  spendThunder,
  THUNDER,
} from './shamanStorm';

const FLOW_STATE_MANA = 120;
const TRANCE_MANA_SHARE = 0.2;
const GUARD_MASTERY_BONUS = 0.05;
const GRIPPED_SLOW = { mult: 0.6, seconds: 6 };
const PYREBRAND = { min: 54, max: 64, coefficient: 0.3, thunder: 2 };
const STONEBOUND_STRIKE = 0.75;

const nature = { school: 'nature' } as const;
const FLOW_TALLY: AuraSpec = {
  ...nature,
  id: 'shaman_flow_state_tally',
  name: 'Flow State',
  kind: 'tally',
  duration: 60,
};
const FLOW_STATE: AuraSpec = {
  ...nature,
  id: 'shaman_flow_state',
  name: 'Flow State',
  kind: 'next_cast_free',
  duration: 15,
};
const GUST: AuraSpec = {
  ...nature,
  id: 'shaman_gathering_winds',
  name: 'Gathering Winds',
  kind: 'buff_speed',
  duration: 3,
  value: 1.6,
};
const GUST_LOCKOUT: AuraSpec = {
  ...nature,
  id: 'shaman_gathering_winds_icd',
  name: 'Gathering Winds',
  kind: 'internal_cd',
  duration: 20,
};
const UNLEASHED_GALE: AuraSpec = {
  ...nature,
  id: 'shaman_galeheart_unleash',
  name: 'Unleash Weapon',
  kind: 'buff_haste',
  duration: 6,
  value: 1.2,
};
const UNLEASHED_STONE: AuraSpec = {
  ...nature,
  id: 'shaman_stonebound_unleash_guard',
  name: 'Unleash Weapon',
  kind: 'buff_dr',
  duration: 4,
  value: 0.2,
};
const STONEBOUND = [
  { id: 'shaman_stonebound_armor', name: 'Stonebound Armor', kind: 'buff_armor_pct', value: 40 },
  { id: 'shaman_stonebound_dr', name: 'Stonebound Guard', kind: 'buff_dr', value: 0.15 },
  { id: 'shaman_stonebound_stamina', name: 'Stonebound Vigor', kind: 'buff_sta_pct', value: 20 },
] as const;

/** In a Warspirit's hands Stonebound Weapon guards him too, for as long as it lasts. */
function bindStone(ctx: WorldContext, unit: Entity): void {
  const imbue = findAura(unit, 'rockbiter_weapon');
  if (!imbue || modsOf(ctx, unit).spec !== 'enhancement') return;
  const mastery = hasTalent(ctx, unit, 'sha_r14_imbue_mastery') ? GUARD_MASTERY_BONUS : 0;
  for (const aura of STONEBOUND) {
    const value = aura.value + (aura.kind === 'buff_dr' ? mastery : 0);
    grantState(ctx, unit, { ...aura, ...nature, value, duration: imbue.remaining, grantedBy: imbue.id });
  }
}

function applyShamanMobilityTalents(ctx: WorldContext, { caster, mods: { selected } }: Cast): void {
  if (selected.sha_r5_wolfstep) removeAuras(ctx, caster, hindersMovement);
  if (selected.sha_r5_gathering_winds && claimLockout(ctx, caster, GUST_LOCKOUT)) grantState(ctx, caster, GUST);
}

/** What Unleash Weapon does, by the spirit in the weapon. */
const unleashings: Record<string, (ctx: WorldContext, cast: Cast, target: Entity) => void> = {
  flametongue_weapon(ctx, cast, target) {
    cast.known = { ...cast.known, def: { ...cast.known.def, school: 'fire' } };
    if (!foe(ctx, cast)) return;
    const bonus = Math.round(cast.caster.spellPower * PYREBRAND.coefficient);
    hit(ctx, cast, target, PYREBRAND, bonus, { share: cast.known.talentScale?.damage });
    addStacks(ctx, cast.caster, THUNDER, PYREBRAND.thunder);
  },
  galeheart_weapon(ctx, cast, target) {
    strike(ctx, cast, 0, {});
    advanceGaleheartCounter(ctx, cast.caster, target, cast.result.damage, 1);
    grantState(ctx, cast.caster, UNLEASHED_GALE);
  },
  rockbiter_weapon(ctx, cast, target) {
    strike(ctx, cast, 0, { weaponMult: STONEBOUND_STRIKE });
    if (target.kind === 'mob' && !target.dead) applyTaunt(ctx, cast.caster, target);
    grantState(ctx, cast.caster, UNLEASHED_STONE);
  },
  lifespring_weapon: (ctx, { caster }, target) => unleashLifespring(ctx, caster, target),
};

const imbueOf = (unit: Entity): string => auraOfKind(unit, 'imbue')?.id ?? '';

/** A spring mends, and goes to himself while an enemy is his target, as all mending does. */
function unleashedBy(imbue: string, known: KnownAbility): KnownAbility {
  return imbue === 'lifespring_weapon' ? { ...known, def: { ...known.def, targetType: 'friendly' } } : known;
}

function unleashRefusal({ caster, target, hostile }: Cast): string | null {
  const imbue = imbueOf(caster);
  if (!target) return castingMessages.noTarget;
  if (hostile === (imbue === 'lifespring_weapon')) return castingMessages.invalidTarget;
  if (!hostile) return findAura(target, MENDING_CURRENT.id, caster.id) ? null : castingMessages.nothingToConsume;
  return imbue !== 'flametongue_weapon' && distXZ(caster.pos, target.pos) > MELEE_RANGE
    ? castingMessages.outOfRange
    : null;
}

const afterCasts: Record<string, (ctx: WorldContext, cast: Cast) => void> = {
  lightning_shield: applyShamanMobilityTalents,
  ghost_wolf: applyShamanMobilityTalents,
  elemental_mastery: procPrimalMastery,
  stoneward: applyStoneward,
  rockbiter_weapon: (ctx, { caster }) => bindStone(ctx, caster),
  primal_exaltation: (ctx, { caster }) => grantState(ctx, caster, EXALTATION),
  unleash_weapon(ctx, cast) {
    if (cast.target) unleashings[imbueOf(cast.caster)]?.(ctx, cast, cast.target);
  },
  earthbind(ctx, cast) {
    for (const [id, landed] of cast.result.landed) {
      const victim = landed && ctx.entities.get(id);
      const rooted = victim ? (findAura(victim, cast.id)?.duration ?? 0) : 0;
      if (victim)
        slow(ctx, cast, victim, { type: 'slow', rider: true }, GRIPPED_SLOW.mult, rooted + GRIPPED_SLOW.seconds);
    }
  },
};

export const shamanKit: ClassKit = {
  toggles: ['ghost_wolf'],
  sharedCooldown: ['earth_shock', 'flame_shock', 'frost_shock'],
  beforeCast: spendThunder,
  onTalentsChanged: bindStone,
  adjust: (_ctx, unit, known) => (known.def.id === 'unleash_weapon' ? unleashedBy(imbueOf(unit), known) : known),
  shortage: (unit, { def }) =>
    def.id === 'unleash_weapon' && !unleashings[imbueOf(unit)] ? classMessages.needsImbue : null,
  primes: releasesFullThunder,
  refusal: (_ctx, cast) => (cast.id === 'unleash_weapon' ? unleashRefusal(cast) : null),
  rechargeRate: (unit, abilityId) => (abilityId === 'tidecall' && findAura(unit, EXALTATION.id) ? 2 : 1),

  onPaid(ctx, { caster, spent, mods }) {
    if (!mods.selected.sha_r14_flow_state || spent <= 0) return;
    const total = (findAura(caster, FLOW_TALLY.id)?.value ?? 0) + spent;
    const kept = total >= FLOW_STATE_MANA ? total - FLOW_STATE_MANA : total;
    if (kept < total) grantState(ctx, caster, FLOW_STATE);
    if (kept > 0) grantState(ctx, caster, { ...FLOW_TALLY, value: kept });
    else endState(ctx, caster, FLOW_TALLY);
  },

  onHeal(ctx, cast, target, whole) {
    if (cast.mods.spec !== 'restoration') return;
    if (cast.id === 'chain_heal') consumeMendingCurrent(ctx, cast, target);
    storeMendingCurrentFromHeal(ctx, cast, target, whole);
  },

  afterImpact(ctx, cast) {
    if (cast.mods.spec === 'elemental') gatherThunder(ctx, cast);
  },

  afterCast(ctx, cast) {
    afterCasts[cast.id]?.(ctx, cast);
    onStormcastConsumed(ctx, cast);
  },

  onWeaponHit(ctx, unit, target, { damage, abilityId }) {
    if (modsOf(ctx, unit).spec !== 'enhancement') return;
    if (abilityId === null) advanceGaleheartCounter(ctx, unit, target, damage, 1);
    if (abilityId !== 'stormstrike') return;
    advanceGaleheartCounter(ctx, unit, target, damage, 2);
    procWardCycle(ctx, unit);
  },

  onDamageDealt(_ctx, unit, _target, damage) {
    if (findAura(unit, 'elemental_trance')) gainMana(unit, Math.round(damage * TRANCE_MANA_SHARE));
  },

  onAuraTick(ctx, unit, aura, bearer) {
    if (aura.id === MENDING_CURRENT.id) tickMendingCurrent(ctx, unit, aura, bearer);
    return aura.id === MENDING_CURRENT.id;
  },
};
