// Effects that put an aura on somebody, or take one off.

import { auraTraits } from '../../../content/abilities/auraKind';
import type { AbilityEffectKind } from '../../../content/abilities/effect';
import { abilityScalingBonus } from '../../../content/abilities/power';
import { applyAura, removeAura, removeAuras } from '../../auras/applyAura';
import { isDispellable, isHarmfulAura } from '../../auras/auraKinds';
import { isBossControl } from '../../auras/control';
import { EXHAUSTIONS } from '../../auras/exhaustion';
import { auraOfKind, findAura, hasAuraKind } from '../../auras/find';
import { grantState } from '../../auras/states';
import { breakStealth } from '../../auras/stealth';
import { kitOf } from '../../classes/classHooks';
import { dropThreatAndCombat } from '../../combat/engagement';
import { friendliesInRadius } from '../../combat/relations';
import { addThreat } from '../../mobs/threat';
import type { Aura } from '../../world/aura';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import type { Cast, EffectTable } from '../cast';
import { ally, foe, group, groupWithPets, heal, hit, landedInArea, placeAura } from './steps';

const PARTY_BUFF_RANGE = 40; // yards
const SUNDER_SECONDS = 30;
const STOLEN_SECONDS = 120;

function vanish(ctx: WorldContext, unit: Entity): void {
  unit.autoAttack = false;
  unit.queuedOnSwing = null;
  if (unit.inCombat) dropThreatAndCombat(ctx, unit);
}

/** Blessings of an enemy or curses of a friend, last applied first. */
export function dispellableAuras({ target, hostile }: Cast): Aura[] {
  return (target?.auras ?? []).filter((aura) => isDispellable(aura) && isHarmfulAura(aura) !== hostile).reverse();
}

export const buffEffects = {
  selfBuff(ctx, cast, effect) {
    const { caster } = cast;
    const { kind, duration, permanent, charges, healthDrainPctMax, disableBelowHpPct } = effect;
    const most = auraTraits[kind].stacks;
    const stacks = most && Math.min(most, (auraOfKind(caster, kind)?.stacks ?? 0) + 1);
    const values = healthDrainPctMax
      ? { value2: healthDrainPctMax, value3: disableBelowHpPct, tickInterval: 1 }
      : { value2: effect.value2, value3: effect.value3 };
    placeAura(ctx, cast, caster, effect, {
      kind,
      duration,
      value: effect.value * (stacks ?? 1),
      permanent,
      charges,
      stacks,
      ...values,
    });
    if (kind === 'stealth') vanish(ctx, caster);
  },

  buffTarget(ctx, cast, effect) {
    const { kind, duration, value, value2, permanent } = effect;
    for (const bearer of effect.party ? groupWithPets(ctx, cast, PARTY_BUFF_RANGE) : [ally(cast)]) {
      if (bearer)
        placeAura(ctx, cast, bearer, effect, {
          kind,
          duration,
          value,
          value2,
          permanent,
          tickInterval: auraTraits[kind].tickEvery,
        });
    }
  },

  applyDebuff(ctx, cast, effect) {
    const target = foe(ctx, cast);
    if (target)
      placeAura(ctx, cast, target, effect, { kind: effect.kind, duration: effect.duration, value: effect.value });
  },

  debuffTargetSource(ctx, cast, effect) {
    const target = foe(ctx, cast);
    if (target)
      placeAura(ctx, cast, target, effect, { kind: effect.kind, duration: effect.duration, value: effect.value });
  },

  imbue(ctx, cast, effect) {
    placeAura(ctx, cast, cast.caster, effect, { kind: 'imbue', duration: effect.duration, value: effect.bonus });
  },

  finisherHaste(ctx, cast, effect) {
    const duration = effect.basedur + effect.perCombo * cast.points;
    placeAura(ctx, cast, cast.caster, effect, { kind: 'buff_haste', duration, value: effect.mult });
  },

  enrageChance(ctx, cast, effect) {
    if (!ctx.rng.chance(effect.chance)) return;
    const duration = Math.max(effect.duration, findAura(cast.caster, 'enrage')?.remaining ?? 0);
    placeAura(
      ctx,
      cast,
      cast.caster,
      { ...effect, auraId: 'enrage', auraName: 'Enraged' },
      { kind: 'enrage', duration, value: 1 },
    );
  },

  sunder(ctx, cast, effect) {
    const target = foe(ctx, cast);
    if (!target) return;
    const { maxStacks } = effect;
    const held = findAura(target, cast.id)?.stacks ?? 0;
    const stacks = Math.min(maxStacks, effect.perCombo ? Math.max(held, cast.points) : held + 1);
    placeAura(ctx, cast, target, effect, {
      kind: 'sunder',
      duration: SUNDER_SECONDS,
      value: effect.armor,
      stacks,
      maxStacks,
    });
    if (target.kind === 'mob') addThreat(ctx, target, cast.caster, cast.known.threatFlat);
  },

  faerieFire(ctx, cast, effect) {
    const target = foe(ctx, cast);
    if (!target) return;
    placeAura(ctx, cast, target, effect, { kind: 'faerie_fire', duration: effect.duration, value: 0 });
    breakStealth(ctx, target);
  },

  aoeAttackPower(ctx, cast, effect) {
    const { amount, pct, duration } = effect;
    for (const victim of landedInArea(ctx, cast, effect.radius)) {
      if (pct > 0) placeAura(ctx, cast, victim, effect, { kind: 'hex', duration, value: pct });
      if (amount > 0) placeAura(ctx, cast, victim, effect, { kind: 'debuff_ap', duration, value: amount });
    }
  },

  aoeAttackSpeed(ctx, cast, effect) {
    for (const victim of landedInArea(ctx, cast, effect.radius)) {
      placeAura(ctx, cast, victim, effect, { kind: 'attackspeed', duration: effect.duration, value: effect.mult });
    }
  },

  aoeAllyHaste(ctx, cast, effect) {
    const { caster } = cast;
    const { mult: value, duration, radius, exhaust } = effect;
    for (const bearer of effect.groupOnly
      ? group(ctx, cast, radius)
      : friendliesInRadius(ctx, caster, caster.pos, radius)) {
      if (exhaust && hasAuraKind(bearer, 'sated')) continue;
      placeAura(ctx, cast, bearer, effect, { kind: 'buff_haste', duration, value });
      if (effect.spell)
        placeAura(
          ctx,
          cast,
          bearer,
          { ...effect, auraId: `${cast.id}_spell` },
          { kind: 'buff_spellhaste', duration, value },
        );
      if (exhaust) grantState(ctx, caster, EXHAUSTIONS.sated, bearer);
    }
  },

  aoeAllyAttackPower(ctx, cast, effect) {
    for (const bearer of friendliesInRadius(ctx, cast.caster, cast.caster.pos, effect.radius)) {
      placeAura(ctx, cast, bearer, effect, { kind: 'buff_ap', duration: effect.duration, value: effect.amount });
    }
  },

  aoeAllyDamage(ctx, cast, effect) {
    for (const bearer of group(ctx, cast, effect.radius)) {
      placeAura(ctx, cast, bearer, effect, { kind: 'buff_dmg_done', duration: effect.duration, value: effect.pct });
    }
  },

  aoeAllyMaxHp(ctx, cast, effect) {
    for (const bearer of group(ctx, cast, effect.radius)) {
      placeAura(ctx, cast, bearer, effect, {
        kind: 'buff_maxhp_pct',
        duration: effect.duration,
        value: effect.pct * 100,
      });
    }
  },

  aoeAllySureCrit(ctx, cast, effect) {
    const { caster } = cast;
    for (const bearer of friendliesInRadius(ctx, caster, caster.pos, effect.radius)) {
      if (bearer.kind !== 'player') continue;
      const charges = bearer === caster ? effect.charges : 1;
      placeAura(ctx, cast, bearer, effect, { kind: 'next_attack_crit', duration: effect.duration, value: 1, charges });
    }
  },

  partyMeleeBuff(ctx, cast, effect) {
    const { duration } = effect;
    for (const bearer of group(ctx, cast, effect.radius)) {
      if (kitOf(bearer).fightsFromAfar) continue;
      placeAura(ctx, cast, bearer, effect, { kind: 'buff_haste', duration, value: effect.attackSpeedMult });
      placeAura(ctx, cast, bearer, effect, { kind: 'buff_dmg_done', duration, value: effect.dmgPct });
    }
  },

  greaterInvisibility(ctx, cast, effect) {
    vanish(ctx, cast.caster);
    placeAura(ctx, cast, cast.caster, effect, { kind: 'stealth', duration: effect.duration, value: 1, value2: 0 });
  },

  consumeAura(ctx, cast, effect) {
    const { caster } = cast;
    const target = cast.hostile ? foe(ctx, cast) : cast.target;
    const aura = target?.auras.find(({ id, sourceId }) => sourceId === caster.id && effect.auras.includes(id));
    if (!target || !aura) return;
    if (!cast.spentStates.has('verdance')) removeAura(ctx, target, aura);
    const bonus = abilityScalingBonus(cast.known, effect, caster);
    if (cast.hostile && effect.deal) hit(ctx, cast, target, effect.deal, bonus);
    if (!cast.hostile && effect.heal) heal(ctx, cast, target, ctx.rng.range(effect.heal.min, effect.heal.max) + bonus);
  },

  dispel(ctx, cast, { count, steal, selfHealPctMaxOnDispel }) {
    const { caster } = cast;
    const target = cast.hostile ? foe(ctx, cast) : cast.target;
    if (!target) return;
    const taken = dispellableAuras(cast)
      .filter((aura) => !isBossControl(ctx, aura))
      .slice(0, count);
    for (const aura of taken) {
      removeAura(ctx, target, aura);
      const remaining = Math.min(aura.remaining, STOLEN_SECONDS);
      if (steal)
        applyAura(ctx, caster, { ...aura, sourceId: caster.id, remaining, duration: remaining, grantedBy: cast.id });
    }
    if (taken.length > 0 && selfHealPctMaxOnDispel)
      heal(ctx, cast, caster, caster.maxHp * selfHealPctMaxOnDispel, true);
  },

  cleanseSelf(ctx, { caster }) {
    removeAuras(ctx, caster, (aura) => isHarmfulAura(aura) && isDispellable(aura));
  },
} satisfies Partial<EffectTable<AbilityEffectKind>>;
