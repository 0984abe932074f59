// What follows from a wound, for the one who took it and the one who dealt it.

import { rageFromDamage } from '../../content/shared/formulas';
import { removeAura, removeAuras } from '../auras/applyAura';
import { breakStealth } from '../auras/stealth';
import { pushBackCast } from '../casting/advanceCast';
import { gainResource } from '../casting/cost';
import { kitOf } from '../classes/classHooks';
import { fireSetProcs, runWeaponProcs } from '../classes/gearProcs';
import { triggerStoneward } from '../classes/kits/shamanMending';
import { onAfflictionDamage } from '../classes/kits/warlockAffliction';
import { fireProcs } from '../classes/procs';
import { standUp } from '../items/using';
import { bloodFrenzyOnHit } from '../mobs/onHit';
import { drainLife } from '../pvp/arena/fiesta';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { rageGenMultiplier } from './chances';
import { cue } from './cues';
import { type DamageOptions, dealDamage } from './damage';
import { applyHeal } from './healing';
import { pvpController } from './relations';

const RAGE_SHARE_OF_WOUNDS = 1 / 3;
const HEAL_ECHO_BELOW = 0.35; // share of the maximum health
const DAMAGE_MEMORY = 10; // seconds

function remember(ctx: WorldContext, player: Entity, amount: number): void {
  player.recentDamage ??= [];
  const wounds = player.recentDamage;
  while (wounds.length > 0 && wounds[0].at < ctx.time - DAMAGE_MEMORY) wounds.shift();
  wounds.push({ at: ctx.time, amount });
}

function count(ctx: WorldContext, unit: Entity | null, counter: string, amount: number): void {
  const counters = unit && ctx.players.get(unit.id)?.counters;
  if (counters) counters[counter] = (counters[counter] ?? 0) + amount;
}

export function sufferWound(
  ctx: WorldContext,
  enemy: Entity | null,
  target: Entity,
  damage: number,
  options: DamageOptions,
): void {
  breakStealth(ctx, target);
  for (const aura of target.auras) {
    if (aura.breakThreshold !== undefined) aura.damageAccrued = (aura.damageAccrued ?? 0) + damage;
  }
  removeAuras(ctx, target, ({ breaksOnDamage, breakThreshold = Infinity, damageAccrued = 0, unbreakableControl }) => {
    return !unbreakableControl && (breaksOnDamage === true || damageAccrued >= breakThreshold);
  });
  const master = enemy && pvpController(ctx, enemy);
  if (master && damage > 0) kitOf(master).onWounding?.(ctx, master, target, damage);
  count(ctx, master, 'damageDealt', damage);
  if (master && damage > 0) drainLife(ctx, master, damage);
  if (target.kind !== 'player') return;

  count(ctx, target, 'damageTaken', damage);
  standUp(target);
  if (damage <= 0) return;
  remember(ctx, target, damage);
  const blow = options.direct || options.weapon || (enemy && !options.indirect);
  if (blow && target.castingAbility) pushBackCast(ctx, target);
  if (enemy && target.resourceType === 'rage') {
    gainResource(target, rageFromDamage(damage, target.level) * RAGE_SHARE_OF_WOUNDS * rageGenMultiplier(target));
  }
}

function releaseHealEchoes(ctx: WorldContext, unit: Entity): void {
  for (const echo of unit.auras) {
    if (echo.kind !== 'heal_echo' || unit.hp >= unit.maxHp * (echo.value2 ?? HEAL_ECHO_BELOW)) continue;
    if (!removeAura(ctx, unit, echo)) continue;
    const healer = ctx.entities.get(echo.sourceId) ?? unit;
    cue(ctx, healer, unit, echo.school, 'echoBurst');
    applyHeal(ctx, healer, unit, echo.value, echo.name, { abilityId: echo.id, secondary: true });
    kitOf(healer).onHealEcho?.(ctx, healer, echo, unit);
  }
}

function mobStrikesBack(ctx: WorldContext, mob: Entity, enemy: Entity, options: DamageOptions): void {
  if (pvpController(ctx, enemy)) bloodFrenzyOnHit(ctx, mob);
  const mirror = mob.template?.spellReflect;
  if (!mirror || !options.direct || options.school === 'physical') return;
  dealDamage(ctx, mob, enemy, mirror.value, {
    school: mirror.school ?? 'arcane',
    ability: mirror.name,
    indirect: true,
  });
}

export function reactToWound(
  ctx: WorldContext,
  enemy: Entity | null,
  target: Entity,
  damage: number,
  options: DamageOptions,
): void {
  if (damage <= 0) return;
  if (!target.dead) {
    releaseHealEchoes(ctx, target);
    triggerStoneward(ctx, target);
  }
  if (!enemy) return;
  const master = pvpController(ctx, enemy);
  if (master && !master.dead) kitOf(master).onDamageDealt?.(ctx, master, target, damage, options);
  if (!options.indirect || options.overTime) onAfflictionDamage(ctx, enemy, target, options);
  if (options.indirect || target.dead) return;
  if (target.kind === 'mob' && target.ownerId === null) mobStrikesBack(ctx, target, enemy, options);
  else
    fireProcs(
      ctx,
      target,
      target,
      (trigger) => trigger.on === 'bigHitTaken' && damage >= target.maxHp * trigger.hpFrac,
    );
  if (options.school === 'physical') return;
  if (options.direct) fireSetProcs(ctx, enemy, target, 'spellDamage');
  if (options.direct && options.crit) fireSetProcs(ctx, enemy, target, 'spellCrit');
  // Burning ground wakes them too, but no wand's bolt does.
  if (options.direct || !options.weapon) runWeaponProcs(ctx, enemy, target, 'spellDamage');
}
