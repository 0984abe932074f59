// What all mages share. Their three schools: `mageFire.ts`, `mageFrost.ts`, `mageArcane.ts`.

import { findAura, sumAuras } from '../../auras/find';
import { type AuraSpec, claimLockout, endState, grantState } from '../../auras/states';
import type { Cast } from '../../casting/cast';
import { shortenCooldown, trimCooldowns } from '../../casting/cooldowns';
import { modsOf } from '../../casting/known';
import { wandOf } from '../../combat/projectiles';
import { addItem, canAddItem } from '../../items/bags';
import { itemMessages } from '../../items/messages';
import type { WorldContext } from '../../world/worldContext';
import type { ClassKit } from '../classKit';
import { chargedSurge, echoArcaneDamage, useArcaneCharges } from './mageArcane';
import { announceMeteor, igniteOnCrit, tryCauterize, updateHeatingUp } from './mageFire';
import { afterFrostImpact, frozenCritBonus, frozenHitMult, spendFrostStates } from './mageFrost';
import { HOURGLASS_ID, tickHourglassStasisHeal } from './mageHourglass';

const BARRIERS = ['ice_barrier', 'blazing_barrier', 'temporal_barrier', 'mass_barrier'];
const DEFENCES = [...BARRIERS, 'ice_block', 'blink', 'greater_invisibility'];
const CONJURED: Record<string, string> = { conjure_water: 'conjured_water', conjure_food: 'conjured_bread' };
const CONJURED_COUNT = 2;
const ORB_SECONDS_PER_HIT = 0.5;

const convergence = { name: 'Elemental Convergence', kind: 'internal_cd' } as const;
const CONVERGENCE_MARK: AuraSpec = { ...convergence, id: 'convergence_mark', duration: 10 };
const CONVERGENCE_LOCKOUT: AuraSpec = { ...convergence, id: 'convergence_cd', duration: 30 };
const CONVERGENCE: AuraSpec = {
  ...convergence,
  id: 'elemental_convergence',
  kind: 'buff_dmg_done',
  duration: 8,
  value: 0.15,
};
const OVERFLOWING_POWER: AuraSpec = {
  id: 'overflowing_power_cap',
  name: 'Overflowing Power',
  kind: 'internal_cd',
  duration: 30,
  school: 'arcane',
};

/** Each rank conjures a better grade. */
function conjuredItem({ id, known: { rank } }: Cast): string | undefined {
  return CONJURED[id] && CONJURED[id] + (rank > 1 ? rank : '');
}

function trackElementalConvergence(ctx: WorldContext, { caster, known, mods }: Cast): void {
  const { school } = known.def;
  if (mods.global.convergence <= 0 || (school !== 'fire' && school !== 'frost')) return;
  const last = findAura(caster, CONVERGENCE_MARK.id)?.school;
  const converges =
    last !== undefined && last !== school && claimLockout(ctx, caster, { ...CONVERGENCE_LOCKOUT, school });
  if (converges) endState(ctx, caster, CONVERGENCE_MARK);
  grantState(ctx, caster, { ...(converges ? CONVERGENCE : CONVERGENCE_MARK), school });
}

export const mageKit: ClassKit = {
  fightsFromAfar: true,
  rangedWeapon: (unit) => wandOf(unit, 'arcane'),
  hitMult: frozenHitMult,
  onHit: igniteOnCrit,
  onCastBar: announceMeteor,
  savesFromDeath: tryCauterize,

  adjust(_ctx, unit, known, mods) {
    const { def } = known;
    if (def.id === 'blink' && mods.global.blinkCast > 0) return { ...known, def: { ...def, usableWhileCasting: true } };
    return def.id === 'arcane_surge' ? chargedSurge(unit, known) : known;
  },

  refusal(ctx, cast) {
    const itemId = conjuredItem(cast);
    return itemId && !canAddItem(ctx, cast.caster.id, itemId, CONJURED_COUNT) ? itemMessages.bagsFull : null;
  },

  beforeCast(ctx, cast) {
    spendFrostStates(ctx, cast);
    useArcaneCharges(ctx, cast);
  },

  onPaid(ctx, { caster, spent, mods }) {
    trimCooldowns(
      ctx,
      caster,
      OVERFLOWING_POWER,
      DEFENCES,
      (spent / caster.maxMana) * 10 * mods.global.manaDefCdrPer10,
    );
  },

  critBonus(ctx, cast, target) {
    return (
      frozenCritBonus(ctx, cast, target) + (cast.known.def.school === 'fire' ? sumAuras(cast.caster, 'combustion') : 0)
    );
  },

  afterImpact(ctx, cast) {
    if (cast.mods.spec === 'fire') updateHeatingUp(ctx, cast);
    if (cast.mods.spec === 'frost') afterFrostImpact(ctx, cast);
  },

  afterCast(ctx, cast) {
    const itemId = conjuredItem(cast);
    if (itemId) addItem(ctx, cast.caster.id, itemId, CONJURED_COUNT);
    trackElementalConvergence(ctx, cast);
  },

  onGroundPulse(_ctx, unit, effect, hits) {
    const seconds = Math.min(effect.orbCdr ?? 0, hits * ORB_SECONDS_PER_HIT);
    if (seconds <= 0) return;
    effect.orbCdr = (effect.orbCdr ?? 0) - seconds;
    shortenCooldown(unit, 'frozen_orb', seconds);
  },

  onDamageDealt(ctx, unit, _target, damage, { school }) {
    if (school === 'arcane') echoArcaneDamage(ctx, unit, damage);
  },

  damageTakenMult(ctx, unit) {
    const { barrierDrPct } = modsOf(ctx, unit).global;
    return barrierDrPct > 0 && BARRIERS.some((id) => findAura(unit, id, unit.id)) ? 1 - barrierDrPct : 1;
  },

  onAuraTick(ctx, unit, aura, bearer) {
    if (aura.id === HOURGLASS_ID) tickHourglassStasisHeal(ctx, unit, aura, bearer);
    return aura.id === HOURGLASS_ID;
  },
};
