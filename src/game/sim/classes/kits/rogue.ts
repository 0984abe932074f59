// One tally for each school of the trade: Redline, Venom Ritual and Gloam.
import { findEffect } from '../../../content/abilities/effect';
import { findAura } from '../../auras/find';
import { type AuraSpec, addStacks, endState, grantState, stacksOf } from '../../auras/states';
import type { Cast } from '../../casting/cast';
import { shortenCooldown } from '../../casting/cooldowns';
import { gainResource } from '../../casting/cost';
import { echoDamage } from '../../casting/effects/steps';
import { modsOf, withCost } from '../../casting/known';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import type { ClassKit } from '../classKit';
import { countTo } from '../procs';

const GLOAM_ABILITIES = ['ambush', 'garrote', 'cheap_shot', 'backstab'];
const FULL_GLOAM = 3;
const OPEN_VEINS_PER_GLOAM = 3;
const REDLINE_RULES = { fromPoints: 4, maxStacks: 4, damagePerStack: 0.25 };
const VENOM_REFUND = 10; // energy
const VENOMREND_STRETCH = { seconds: 6, upTo: 20 };
const CRIPPLE_CHANCE = 0.3;

const REDLINE: AuraSpec = { id: 'redline', name: 'Redline', kind: 'redline', duration: 8, stacks: 1 };
const VENOM_RITUAL: AuraSpec = {
  id: 'venom_ritual',
  name: 'Venom Ritual',
  kind: 'venom_ritual',
  duration: 20,
  maxStacks: 6,
  school: 'nature',
};
const GLOAM: AuraSpec = {
  id: 'gloam',
  name: 'Gloam',
  kind: 'gloam',
  duration: 20,
  maxStacks: FULL_GLOAM,
  school: 'shadow',
};
const SHADOW_VEIL: AuraSpec = {
  id: 'rogue_shadow_veil',
  name: 'Shadow Veil',
  kind: 'buff_dmg_done',
  duration: 6,
  value: 0.1,
  school: 'shadow',
};
const VEILED_EDGE: AuraSpec = {
  id: 'rogue_veiled_edge',
  name: 'Veiled Edge',
  kind: 'veiled_edge',
  duration: 6,
  value: 1,
  school: 'shadow',
};
const DUSK_ECONOMY: AuraSpec = {
  id: 'rogue_dusk_economy',
  name: 'Dusk Economy',
  kind: 'dusk_economy',
  duration: 6,
  school: 'shadow',
};
const CHEAP_TRICK: AuraSpec = { id: 'rog_cheap_trick', name: 'Cheap Trick', kind: 'buff_dr', duration: 5 };
const LEADEN_VENOM: AuraSpec = {
  id: 'crippling_poison_slow',
  name: 'Leaden Venom',
  kind: 'slow',
  duration: 8,
  value: 0.6,
  school: 'nature',
};

/** Full Gloam stands in for stealth; a rogue who is truly hidden keeps it. */
function spendsGloam(unit: Entity, abilityId: string): boolean {
  const full = stacksOf(unit, GLOAM) >= FULL_GLOAM && !findAura(unit, SHADOW_VEIL.id);
  return full && !unit.stealthed && GLOAM_ABILITIES.includes(abilityId);
}

export function consumeGloam(ctx: WorldContext, { caster, id, mods }: Cast): void {
  if (!spendsGloam(caster, id)) return;
  endState(ctx, caster, GLOAM);
  grantState(ctx, caster, SHADOW_VEIL);
  grantState(ctx, caster, VEILED_EDGE);
  if (mods.global.duskEconomyPct > 0) grantState(ctx, caster, { ...DUSK_ECONOMY, value: mods.global.duskEconomyPct });
}

const specRules: Record<string, (ctx: WorldContext, cast: Cast) => void> = {
  combat(ctx, { caster, id, points, result }) {
    const redline = findAura(caster, REDLINE.id);
    // Haymaker deepens the Redline but buys it no time.
    if (id === 'body_blow' && redline) redline.stacks = Math.min(REDLINE_RULES.maxStacks, (redline.stacks ?? 1) + 1);
    if (id === 'eviscerate' && result.connected && points >= REDLINE_RULES.fromPoints) grantState(ctx, caster, REDLINE);
  },
  assassination(ctx, { caster, id, target }) {
    if (id !== 'venom_dart' && id !== 'backstab' && id !== 'sinister_strike') return;
    addStacks(ctx, caster, VENOM_RITUAL);
    if (id !== 'sinister_strike') gainResource(caster, VENOM_REFUND);
    const wound = id === 'venom_dart' && target && findAura(target, 'venomrend', caster.id);
    if (!wound) return;
    wound.remaining = Math.min(VENOMREND_STRETCH.upTo, wound.remaining + VENOMREND_STRETCH.seconds);
    wound.duration = Math.max(wound.duration, wound.remaining);
  },
  subtlety(ctx, { caster, id }) {
    const opened = GLOAM_ABILITIES.includes(id) && !findAura(caster, SHADOW_VEIL.id);
    if (opened || (id === 'hemorrhage' && countTo(caster, id, OPEN_VEINS_PER_GLOAM))) addStacks(ctx, caster, GLOAM);
  },
};

export const rogueKit: ClassKit = {
  adjust(_ctx, unit, known) {
    if (spendsGloam(unit, known.def.id)) return { ...known, cost: 0, ignoreStealthRequirement: true };
    return withCost(known, Math.round(known.cost * (1 - (findAura(unit, DUSK_ECONOMY.id)?.value ?? 0))));
  },

  waives: (unit, id, gate) => gate === 'behind' && (spendsGloam(unit, id) || !!findAura(unit, VEILED_EDGE.id)),

  beforeCast(ctx, cast) {
    consumeGloam(ctx, cast);
    if (cast.id !== 'knockout_blow') return;
    cast.damageMult *= 1 + REDLINE_RULES.damagePerStack * stacksOf(cast.caster, REDLINE);
    endState(ctx, cast.caster, REDLINE);
  },

  afterImpact(ctx, cast) {
    const { caster, target, result } = cast;
    const { foulPlayGuard, secondShadowPct } = cast.mods.global;
    const held = result.placed.some(({ kind }) => kind === 'stun' || kind === 'incapacitate');
    if (held && foulPlayGuard > 0) grantState(ctx, caster, { ...CHEAP_TRICK, value: foulPlayGuard });
    if (target && findEffect(cast.known.effects, 'finisherDamage')) {
      echoDamage(ctx, cast, target, result.damage * secondShadowPct, 'Second Shadow', 'shadow');
    }
  },

  afterCast(ctx, cast) {
    specRules[cast.mods.spec ?? '']?.(ctx, cast);
  },

  onWeaponHit(ctx, unit, target) {
    if (!target.dead && findAura(unit, 'crippling_poison') && ctx.rng.chance(CRIPPLE_CHANCE))
      grantState(ctx, unit, LEADEN_VENOM, target);
  },

  onKill(ctx, unit) {
    if (modsOf(ctx, unit).global.onKillVanishReset > 0) shortenCooldown(unit, 'vanish');
  },
};
