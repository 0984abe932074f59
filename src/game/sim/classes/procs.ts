// Talent procs: "when this happens, do that", as data.
import type { ProcResponse, ProcTrigger, TalentProc } from '../../content/classes/talents';
import { findAura } from '../auras/find';
import { grantState, spendCharge } from '../auras/states';
import { shortenCooldown } from '../casting/cooldowns';
import { gainMana, gainResource } from '../casting/cost';
import { modsOf } from '../casting/known';
import { cue } from '../combat/cues';
import { dealDamage } from '../combat/damage';
import { applyHeal } from '../combat/healing';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';

export function procStateOf(unit: Entity): NonNullable<Entity['procState']> {
  unit.procState ??= { counters: new Map(), icds: new Map() };
  return unit.procState;
}

/** Starts an internal cooldown unless it is running; true when it was free. */
export function claimIcd(unit: Entity, key: string, seconds: number): boolean {
  const { icds } = procStateOf(unit);
  if (icds.has(key)) return false;
  icds.set(key, seconds);
  return true;
}

/** Counts one more; true, and back to 0, at every n-th. */
export function countTo(unit: Entity, key: string, n: number): boolean {
  const { counters } = procStateOf(unit);
  const count = (counters.get(key) ?? 0) + 1;
  counters.set(key, count >= n ? 0 : count);
  return count >= n;
}

type Respond<K extends ProcResponse['kind']> = (
  ctx: WorldContext,
  caster: Entity,
  proc: Required<Pick<TalentProc, 'id' | 'name' | 'school'>>,
  target: Entity,
  response: Extract<ProcResponse, { kind: K }>,
) => void;

const responses: { [K in ProcResponse['kind']]: Respond<K> } = {
  empowerNext(ctx, caster, proc, _target, { aura: kind, abilities, duration, costPct }) {
    const empowerment = {
      ...proc,
      kind,
      duration,
      value: costPct === undefined ? 0 : 1 - costPct,
      empowerAbilities: abilities,
    };
    const held = findAura(caster, proc.id, caster.id);
    if (held) Object.assign(held, empowerment, { remaining: duration });
    else grantState(ctx, caster, empowerment);
    cue(ctx, caster, caster, proc.school, 'procSurge');
  },
  cooldownRefund(_ctx, caster, _proc, _target, { ability, seconds }) {
    shortenCooldown(caster, ability, seconds === 'reset' ? Infinity : seconds);
  },
  resource(_ctx, caster, _proc, _target, { amount, resourceType }) {
    if (resourceType === 'mana') gainMana(caster, amount);
    else if (!resourceType || resourceType === caster.resourceType) gainResource(caster, amount);
  },
  heal(ctx, caster, proc, target, { amount = 0, amountPctMaxHp, amountPctSourceMaxHp, target: whom }) {
    const healed = whom === 'self' ? caster : target;
    const own = amountPctMaxHp === undefined ? amount : healed.maxHp * amountPctMaxHp;
    applyHeal(
      ctx,
      caster,
      healed,
      Math.round(amountPctSourceMaxHp === undefined ? own : caster.maxHp * amountPctSourceMaxHp),
      proc.name,
    );
  },
  absorb(ctx, caster, proc, target, { amount = 0, amountPctMaxHp, duration, target: whom }) {
    const bearer = whom === 'self' ? caster : target;
    const value = amountPctMaxHp === undefined ? amount : Math.round(bearer.maxHp * amountPctMaxHp);
    grantState(ctx, caster, { ...proc, kind: 'absorb', duration, value }, bearer);
    cue(ctx, caster, bearer, proc.school, 'wardBloom');
  },
  aura(ctx, caster, proc, _target, { name, auraKind: kind, value, duration }) {
    grantState(ctx, caster, { ...proc, name, kind, value, duration });
  },
  echo(ctx, caster, proc, target, { window: duration, belowFrac, heal = 0, healPctMaxHp }) {
    const value = healPctMaxHp === undefined ? heal : Math.round(target.maxHp * healPctMaxHp);
    grantState(ctx, caster, { ...proc, school: 'holy', kind: 'heal_echo', duration, value, value2: belowFrac }, target);
  },
};

/** Fires those of the unit's procs whose trigger has just come about. During its cooldown a proc counts nothing. */
export function fireProcs(
  ctx: WorldContext,
  unit: Entity,
  target: Entity | null,
  happened: (trigger: ProcTrigger) => boolean,
): void {
  const { procs, spec } = modsOf(ctx, unit);
  for (const { id, name, school = 'holy', trigger, responses: list, excludeSpecs } of procs) {
    if (unit.dead || !happened(trigger) || (spec && excludeSpecs?.includes(spec)) || unit.procState?.icds.has(id))
      continue;
    if (trigger.on === 'castNth') {
      if (!countTo(unit, id, trigger.n) || (trigger.chance !== undefined && !ctx.rng.chance(trigger.chance))) continue;
    }
    if ('icd' in trigger && trigger.icd) claimIcd(unit, id, trigger.icd);
    for (const response of list) {
      const respond = responses[response.kind] as Respond<ProcResponse['kind']>;
      respond(ctx, unit, { id, name, school }, target && !target.dead ? target : unit, response);
    }
  }
}

export function countCastForProcs(ctx: WorldContext, caster: Entity, abilityId: string, target: Entity | null): void {
  fireProcs(ctx, caster, target, (trigger) => trigger.on === 'castNth' && trigger.abilities.includes(abilityId));
}

export function fireCritProcs(ctx: WorldContext, caster: Entity, abilityId: string, target: Entity): void {
  fireProcs(ctx, caster, target, (trigger) => trigger.on === 'spellCrit' && trigger.abilities.includes(abilityId));
}

/** After a melee blow that landed or was blocked. */
export function reflectThorns(ctx: WorldContext, defender: Entity, attacker: Entity): void {
  for (const thorns of defender.auras) {
    if (thorns.kind !== 'thorns' || thorns.icd || attacker.dead) continue;
    thorns.icd = thorns.icdMax;
    if (thorns.charges !== undefined) spendCharge(ctx, defender, thorns);
    dealDamage(ctx, defender, attacker, thorns.value, { school: thorns.school, ability: thorns.name, indirect: true });
    fireProcs(ctx, defender, attacker, (trigger) => trigger.on === 'thornsReflect' && trigger.ability === thorns.id);
  }
}
