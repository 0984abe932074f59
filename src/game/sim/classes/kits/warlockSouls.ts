// What a necromancer gains from the dying: Soul Fragments, the Ossuary Mark, and the lance of the lich.
import type { EffectOf } from '../../../content/abilities/effect';
import { removeAura } from '../../auras/applyAura';
import { bearersOf, findAura, hasAuraKind } from '../../auras/find';
import { type AuraSpec, addStacks, claimLockout, grantState, stacksOf } from '../../auras/states';
import type { Cast } from '../../casting/cast';
import { shortenCooldown } from '../../casting/cooldowns';
import { foe } from '../../casting/effects/steps';
import { knowsAbility } from '../../casting/known';
import { cue, cueAt } from '../../combat/cues';
import { dealDamage } from '../../combat/damage';
import { hostilesInRadius, isHostileTo } from '../../combat/relations';
import { hasLineOfSight } from '../../movement/sight';
import type { Aura } from '../../world/aura';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';

const ALL_FRAGMENTS = 5;
/** Of what a mark has stored, those around its dead bearer take this. */
const DEATH_BURST_SHARE = 0.5;
const PIERCE = { id: 'soul_lance_lich_pierce', name: 'Lich Soul Lance', share: 0.4, reach: 7, targets: 2 };

const shadow = { school: 'shadow' } as const;
export const SOUL_FRAGMENTS: AuraSpec = {
  ...shadow,
  id: 'soul_fragments',
  name: 'Soul Fragments',
  kind: 'soul_fragments',
  duration: 60,
  maxStacks: ALL_FRAGMENTS,
};
/** `value` is the share of each wound that it stores, `value2` the most it holds, `value3` the reach of its burst. */
const OSSUARY = { ...shadow, id: 'ossuary_mark', name: 'Ossuary Mark', kind: 'necromancy_ossuary_mark' } as const;
const HARVEST_MARK: AuraSpec = {
  ...shadow,
  id: 'funeral_harvest_mark',
  name: 'Funeral Harvest',
  kind: 'necromancy_harvest_mark',
  duration: 10,
  value: 1,
};
const HARVEST_LOCKOUT: AuraSpec = {
  ...shadow,
  id: 'funeral_harvest_lockout',
  name: 'Funeral Harvest',
  kind: 'internal_cd',
  duration: 3,
};
/** Only there to be drawn: its three values hold the corpse's place. */
export const DEATH_ECHO = { ...shadow, name: 'Death Echo', kind: 'necromancy_death_echo', duration: 8 } as const;

export function gainSoulFragments(
  ctx: WorldContext,
  { caster }: Cast,
  { amount }: EffectOf<'gainSoulFragments'>,
): void {
  addStacks(ctx, caster, SOUL_FRAGMENTS, amount);
}

function reapSoul(ctx: WorldContext, necromancer: Entity, { id, pos }: Entity): void {
  addStacks(ctx, necromancer, SOUL_FRAGMENTS);
  grantState(ctx, necromancer, {
    ...DEATH_ECHO,
    id: `${DEATH_ECHO.kind}_${id}`,
    value: pos.x,
    value2: pos.y,
    value3: pos.z,
  });
}

/** With a mark of his still standing, it bursts that one, and costs no second wait. */
export function castOssuaryMark(ctx: WorldContext, cast: Cast, effect: EffectOf<'necromancyOssuaryMark'>): void {
  const { caster: necromancer } = cast;
  const [marked] = bearersOf(ctx, necromancer, OSSUARY.id);
  const mark = marked && findAura(marked, OSSUARY.id, necromancer.id);
  if (mark) {
    shortenCooldown(necromancer, cast.id);
    removeAura(ctx, marked, mark);
    detonateOssuaryMark(ctx, necromancer, marked, mark);
    return;
  }
  const target = foe(ctx, cast);
  const { duration, value, value2, value3 } = effect;
  if (target) grantState(ctx, necromancer, { ...OSSUARY, duration, value, value2, value3, damageAccrued: 0 }, target);
}

function stored({ damageAccrued = 0 }: Aura): number {
  return Math.round(damageAccrued);
}

function burstFromCorpse(ctx: WorldContext, necromancer: Entity, fallen: Entity, mark: Aura): void {
  const radius = mark.value3 ?? 0;
  const blow = { ...shadow, ability: mark.name, abilityId: mark.id, indirect: true, area: true };
  cueAt(ctx, fallen.pos, 'shadow', 'nova', { radius, sourceId: necromancer.id, ability: mark.id });
  for (const unit of hostilesInRadius(ctx, necromancer, fallen.pos, radius)) {
    if (hasLineOfSight(ctx, fallen, unit)) dealDamage(ctx, necromancer, unit, stored(mark) * DEATH_BURST_SHARE, blow);
  }
}

/** The mark has just left its bearer, by time or by a second cast. */
export function detonateOssuaryMark(ctx: WorldContext, necromancer: Entity, bearer: Entity, mark: Aura): void {
  if (necromancer.dead || bearer.dead) return;
  const fragments = stacksOf(necromancer, SOUL_FRAGMENTS);
  cue(ctx, necromancer, bearer, 'shadow', 'nova', { ability: 'ossuary_mark_detonate' });
  dealDamage(ctx, necromancer, bearer, stored(mark), {
    ...shadow,
    ability: mark.name,
    abilityId: mark.id,
    indirect: true,
  });
  if (!bearer.dead) return;
  burstFromCorpse(ctx, necromancer, bearer, mark);
  // Unless the harvest has paid for this death already.
  if (stacksOf(necromancer, SOUL_FRAGMENTS) === fragments) reapSoul(ctx, necromancer, bearer);
}

/** A wound by him or one of his. */
export function feedOssuaryMark(necromancer: Entity, target: Entity, damage: number): void {
  const mark = findAura(target, OSSUARY.id, necromancer.id);
  if (mark) mark.damageAccrued = Math.min(mark.value2 ?? Infinity, (mark.damageAccrued ?? 0) + damage * mark.value);
}

export function markForFuneralHarvest(ctx: WorldContext, necromancer: Entity, target: Entity): void {
  const mark = findAura(target, HARVEST_MARK.id, necromancer.id);
  if (mark) mark.remaining = mark.duration;
  else if (knowsAbility(ctx, necromancer, 'funeral_harvest') && isHostileTo(ctx, necromancer, target)) {
    grantState(ctx, necromancer, HARVEST_MARK, target);
  }
}

/** One death pays one fragment, by whichever of his marks. */
export function onNecromancyDeath(ctx: WorldContext, necromancer: Entity, fallen: Entity): void {
  const ossuary = findAura(fallen, OSSUARY.id, necromancer.id);
  if (ossuary) {
    burstFromCorpse(ctx, necromancer, fallen, ossuary);
    reapSoul(ctx, necromancer, fallen);
    return;
  }
  const harvested =
    findAura(fallen, HARVEST_MARK.id, necromancer.id) && stacksOf(necromancer, SOUL_FRAGMENTS) < ALL_FRAGMENTS;
  if (harvested && claimLockout(ctx, necromancer, HARVEST_LOCKOUT)) reapSoul(ctx, necromancer, fallen);
}

export function lichSoulLancePierce(
  ctx: WorldContext,
  { caster: lich, id }: Cast,
  target: Entity,
  damage: number,
): void {
  if (!hasAuraKind(lich, 'form_lich')) return;
  const behind = hostilesInRadius(ctx, lich, target.pos, PIERCE.reach).filter(
    (unit) => unit !== target && hasLineOfSight(ctx, lich, unit),
  );
  for (const unit of behind.slice(0, PIERCE.targets)) {
    cue(ctx, target, unit, 'shadow', 'projectile', { ability: id });
    dealDamage(ctx, lich, unit, damage * PIERCE.share, {
      ...shadow,
      ability: PIERCE.name,
      abilityId: PIERCE.id,
      indirect: true,
    });
  }
}
