import type { AbilityEffectKind, EffectOf } from '../../../content/abilities/effect';
import { abilityScalingBonus, abilityTickBonus, tickCount } from '../../../content/abilities/power';
import { findAura } from '../../auras/find';
import { cue } from '../../combat/cues';
import { healingDoneMult } from '../../combat/healing';
import { friendliesInRadius } from '../../combat/relations';
import { revivePlayer } from '../../combat/spirit';
import { groupMemberIds } from '../../groups/party';
import { patchUpPet } from '../../pets/care';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import type { Cast, EffectTable } from '../cast';
import { deadGroupMembers, isRaisable } from '../targeting';
import { type AuraNaming, ally, group, heal, placeAura } from './steps';

const MAX_AREA_HEALS = 10;

function rollHeal(ctx: WorldContext, cast: Cast, effect: EffectOf<'heal' | 'aoeHeal' | 'chainHeal'>): number {
  return ctx.rng.range(effect.min, effect.max) + abilityScalingBonus(cast.known, effect, cast.caster);
}

/** `value2` keeps its full size. */
function shield(
  ctx: WorldContext,
  cast: Cast,
  bearer: Entity,
  effect: AuraNaming & { duration: number },
  amount: number,
): void {
  const value = Math.round(amount);
  if (value > 0)
    placeAura(ctx, cast, bearer, effect, { kind: 'absorb', duration: effect.duration, value, value2: value });
}

function mend(
  ctx: WorldContext,
  cast: Cast,
  bearer: Entity,
  effect: EffectOf<'hot' | 'selfHotPctMax'>,
  perTick: number,
): void {
  const { duration, interval } = effect;
  const tickTimer = findAura(bearer, cast.id, cast.caster.id)?.tickTimer ?? interval;
  const value = Math.max(1, Math.round(perTick));
  placeAura(ctx, cast, bearer, effect, { kind: 'hot', duration, value, tickInterval: interval, tickTimer });
}

function healthShare(unit: Entity): number {
  return unit.hp / unit.maxHp;
}

export function mostHurt(units: readonly Entity[]): Entity | undefined {
  return units.toSorted((a, b) => healthShare(a) - healthShare(b))[0];
}

export function plantHot(ctx: WorldContext, cast: Cast, bearer: Entity, effect: EffectOf<'hot'>): void {
  const { caster } = cast;
  const ticks = tickCount(effect);
  const own = (effect.total / ticks + abilityTickBonus(cast.known, effect, caster)) * healingDoneMult(caster);
  mend(ctx, cast, bearer, effect, effect.pctOfMax ? (bearer.maxHp * effect.pctOfMax) / ticks : own);
}

function raise(ctx: WorldContext, { caster }: Cast, fallen: Entity, share: number): void {
  // Who has fallen in a match is its own to bring back.
  if (ctx.arenaMatches.has(fallen.id)) return;
  revivePlayer(ctx, fallen, caster.pos, share, 'none');
  cue(ctx, caster, fallen, 'holy', 'wardBloom');
}

export const healingEffects = {
  heal(ctx, cast, effect) {
    const target = ally(cast);
    if (!target) return;
    const { casterMaxHpPct, canCrit = true } = effect;
    heal(
      ctx,
      cast,
      target,
      casterMaxHpPct ? cast.caster.maxHp * casterMaxHpPct : rollHeal(ctx, cast, effect),
      !canCrit,
    );
  },

  aoeHeal(ctx, cast, effect) {
    const { caster } = cast;
    const centre = effect.centerOnTarget ? ally(cast) : caster;
    if (!centre) return;
    const members = groupMemberIds(ctx, caster.id);
    const outsider = (unit: Entity) => Number(!members.includes(unit.id));
    const friends = friendliesInRadius(ctx, caster, centre.pos, effect.radius)
      .filter(({ kind }) => !effect.playersOnly || kind === 'player')
      .sort((a, b) => outsider(a) - outsider(b));
    for (const friend of friends.slice(0, MAX_AREA_HEALS)) heal(ctx, cast, friend, rollHeal(ctx, cast, effect));
  },

  chainHeal(ctx, cast, effect) {
    const healed: Entity[] = [];
    let amount = rollHeal(ctx, cast, effect);
    for (let next = ally(cast) ?? undefined; next && healed.length <= effect.jumps; amount *= effect.falloff) {
      const previous = healed.at(-1);
      if (previous) cue(ctx, previous, next, cast.known.def.school, 'beam', { ability: cast.id, level: healed.length });
      healed.push(next);
      heal(ctx, cast, next, amount);
      next = mostHurt(
        friendliesInRadius(ctx, cast.caster, next.pos, effect.radius).filter((unit) => !healed.includes(unit)),
      );
    }
  },

  hot(ctx, cast, effect) {
    const target = ally(cast);
    if (cast.known.def.requiresPet) patchUpPet(ctx, cast, effect);
    else if (target) plantHot(ctx, cast, target, effect);
  },

  absorb(ctx, cast, effect) {
    const { caster } = cast;
    const target = ally(cast);
    const amount = effect.casterMaxHpPct ? caster.maxHp * effect.casterMaxHpPct : effect.amount;
    if (target) shield(ctx, cast, target, effect, amount + abilityScalingBonus(cast.known, effect, caster));
  },

  aoeAllyAbsorb(ctx, cast, effect) {
    for (const member of group(ctx, cast, effect.radius)) shield(ctx, cast, member, effect, effect.amount);
  },

  selfHealPctMax(ctx, cast, { pct }) {
    heal(ctx, cast, cast.caster, cast.caster.maxHp * pct, true);
  },

  selfHotPctMax(ctx, cast, effect) {
    mend(ctx, cast, cast.caster, effect, (cast.caster.maxHp * effect.pct) / tickCount(effect));
  },

  selfAbsorbPctMax(ctx, cast, effect) {
    shield(ctx, cast, cast.caster, effect, cast.caster.maxHp * effect.pct);
  },

  absorbSpentResource(ctx, cast, effect) {
    shield(ctx, cast, cast.caster, effect, cast.spent * effect.mult);
  },

  resurrectAlly(ctx, cast, { hpFrac }) {
    if (cast.target?.dead) raise(ctx, cast, cast.target, hpFrac);
  },

  massResurrectGroup(ctx, cast, { hpFrac }) {
    for (const fallen of deadGroupMembers(ctx, cast.caster)) {
      if (isRaisable(ctx, cast.caster, fallen)) raise(ctx, cast, fallen, hpFrac);
    }
  },
} satisfies Partial<EffectTable<AbilityEffectKind>>;
