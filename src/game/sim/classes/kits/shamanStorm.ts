// Two rhythms: Thunder, stored by bolts and let loose by a jolt; and the Cadence, by which every third blow readies a spell.
import { findEffect } from '../../../content/abilities/effect';
import { findAura, hasAuraKind } from '../../auras/find';
import { type AuraSpec, addStacks, claimLockout, endState, grantState, setStacks, stacksOf } from '../../auras/states';
import type { Cast } from '../../casting/cast';
import { shortenCooldown } from '../../casting/cooldowns';
import { gainMana } from '../../casting/cost';
import { hasTalent, learntAbility } from '../../casting/known';
import { cue } from '../../combat/cues';
import { dealDamage } from '../../combat/damage';
import { hostilesInRadius } from '../../combat/relations';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import { countTo, procStateOf } from '../procs';

const FULL_THUNDER = 5;
const THUNDER_BOLTS = ['lightning_bolt', 'chain_lightning'];
const THUNDER_RELEASES = ['earth_shock', 'earthquake'];
const RELEASE = { factor: 2, keptBack: 2, echo: 0.4 };
const STORMCAST_ABILITIES = ['lightning_bolt', 'earth_shock', 'healing_wave'];
/** An Arc Bolt may ready the Skybranch, which then comes at once and fills the reservoir faster. */
const READY_SKY = { chance: 0.25, thunder: 3 };
const CADENCE_LENGTH = { usual: 3, exalted: 2 };
const GALE = { share: 0.25, mastery: 1.3, others: 2, reach: 8 };
const STORMSURGE = { chance: 0.25, sureEvery: 4 };
const LIVING_SHIELD_SHARE = 0.08;
const WARD_CYCLE_MANA = 10;

const nature = { school: 'nature' } as const;
export const EXALTATION: AuraSpec = {
  ...nature,
  id: 'shaman_primal_exaltation',
  name: 'Primal Exaltation',
  kind: 'tally',
  duration: 12,
};
export const THUNDER: AuraSpec = {
  ...nature,
  id: 'shaman_thunder_charges',
  name: 'Thunder',
  kind: 'tally',
  duration: 30,
  maxStacks: FULL_THUNDER,
};
/** Bolts on the way to the extra Thunder. */
const IMBUE_MASTERY: AuraSpec = {
  ...nature,
  id: 'shaman_pyrebrand_mastery',
  name: 'Imbue Mastery',
  kind: 'tally',
  duration: 60,
};
const BOLTS_TO_MASTERY = 3;
const CADENCE: AuraSpec = {
  ...nature,
  id: 'shaman_warspirit_cadence',
  name: 'Warspirit Cadence',
  kind: 'tally',
  duration: 30,
};
const stormcast = { ...nature, name: 'Stormcast', duration: 12, empowerAbilities: STORMCAST_ABILITIES };
const STORMCAST_INSTANT: AuraSpec = { ...stormcast, id: 'shaman_stormcast', kind: 'next_cast_instant', value: 1 };
const STORMCAST_CHEAP: AuraSpec = { ...stormcast, id: 'shaman_stormcast_cheap', kind: 'next_cast_cheap', value: 0.5 };
const readySky = { ...nature, name: 'Skybranch', duration: 10, empowerAbilities: ['chain_lightning'] };
const SKY_INSTANT: AuraSpec = { ...readySky, id: 'chain_lightning_ready', kind: 'next_cast_instant', value: 1 };
const SKY_CHEAP: AuraSpec = { ...readySky, id: 'chain_lightning_cheap', kind: 'next_cast_cheap', value: 0.5 };
const STORMSURGE_MARKER: AuraSpec = {
  ...nature,
  id: 'shaman_stormsurge',
  name: 'Stormsurge',
  kind: 'internal_cd',
  duration: 6,
  value: 1,
};
const MASTERY_BOLT: AuraSpec = {
  ...nature,
  id: 'shaman_primal_mastery_instant',
  name: 'Primal Mastery',
  kind: 'next_cast_instant',
  duration: 12,
  empowerAbilities: THUNDER_BOLTS,
};
const MASTERY_THUNDER: AuraSpec = {
  ...nature,
  id: 'elemental_mastery',
  name: 'Primal Mastery',
  kind: 'tally',
  duration: 12,
  value: 0.25,
};
const ECHOING_SPELL: AuraSpec = {
  ...nature,
  id: 'shaman_echoing_elements_stormcast',
  name: 'Echoing Elements',
  kind: 'power_echo',
  duration: 12,
  value: 0.4,
};
const ECHOING_THUNDER: AuraSpec = {
  ...nature,
  id: 'shaman_echoing_elements_damage',
  name: 'Echoing Elements',
  kind: 'dot',
  duration: 1,
  tickInterval: 1,
  finalDamage: true,
};
const LIVING_SHIELD: AuraSpec = {
  ...nature,
  id: 'shaman_living_weapon_absorb',
  name: 'Living Weapon',
  kind: 'absorb',
  duration: 12,
};
const LIVING_BOLT: AuraSpec = {
  id: 'shaman_living_weapon_bolt',
  name: 'Living Weapon',
  kind: 'next_cast_instant',
  duration: 12,
  school: 'fire',
  empowerAbilities: ['lightning_bolt'],
};
const WARD_CYCLE_LOCKOUT: AuraSpec = {
  ...nature,
  id: 'shaman_ward_cycle_icd',
  name: 'Ward Cycle',
  kind: 'internal_cd',
  duration: 6,
};

export function procPrimalMastery(ctx: WorldContext, { caster }: Cast): void {
  grantState(ctx, caster, MASTERY_BOLT);
  grantState(ctx, caster, MASTERY_THUNDER);
}

/** So that the player sees when a release is due. */
export function releasesFullThunder(unit: Entity, abilityId: string): boolean {
  return THUNDER_RELEASES.includes(abilityId) && stacksOf(unit, THUNDER) >= FULL_THUNDER;
}

export function spendThunder(ctx: WorldContext, cast: Cast): void {
  const {
    caster,
    mods: { selected },
  } = cast;
  if (!releasesFullThunder(caster, cast.id)) return;
  cast.spentStates.add(THUNDER.id);
  cast.damageMult *= RELEASE.factor;
  setStacks(ctx, caster, THUNDER, selected.sha_r20_deep_reservoir ? RELEASE.keptBack : 0);
  if (endState(ctx, caster, MASTERY_THUNDER)) {
    cast.damageMult *= 1 + (MASTERY_THUNDER.value ?? 0);
    cue(ctx, caster, cast.target ?? caster, 'nature', 'procSurge');
  }
  if (selected.sha_r20_living_weapon && findAura(caster, 'flametongue_weapon')) grantState(ctx, caster, LIVING_BOLT);
}

export function gatherThunder(
  ctx: WorldContext,
  { caster, id, target, result, spentStates, empoweredBy, mods: { selected } }: Cast,
): void {
  if (!target || result.totalDamage <= 0) return;
  if (spentStates.has(THUNDER.id) && selected.sha_r20_echoing_elements && !target.dead) {
    grantState(
      ctx,
      caster,
      { ...ECHOING_THUNDER, value: Math.max(1, Math.round(result.damage * RELEASE.echo)) },
      target,
    );
  }
  if (!THUNDER_BOLTS.includes(id)) return;
  const fed = id === 'lightning_bolt' && selected.sha_r14_imbue_mastery && findAura(caster, 'flametongue_weapon');
  const fromPyrebrand = fed ? thunderOfPyrebrand(ctx, caster) : 0;
  const own = empoweredBy.includes(readySky.name) ? READY_SKY.thunder : 1;
  addStacks(ctx, caster, THUNDER, own * (findAura(caster, EXALTATION.id) ? 2 : 1) + fromPyrebrand);
  if (id === 'lightning_bolt') rollReadySky(ctx, caster);
}

function rollReadySky(ctx: WorldContext, shaman: Entity): void {
  if (!learntAbility(ctx, shaman, 'chain_lightning') || !ctx.rng.chance(READY_SKY.chance)) return;
  grantState(ctx, shaman, SKY_INSTANT);
  grantState(ctx, shaman, SKY_CHEAP);
  cue(ctx, shaman, shaman, 'nature', 'procSurge');
}

/** One for every third bolt. */
function thunderOfPyrebrand(ctx: WorldContext, caster: Entity): number {
  const bolts = (stacksOf(caster, IMBUE_MASTERY) + 1) % BOLTS_TO_MASTERY;
  setStacks(ctx, caster, IMBUE_MASTERY, bolts);
  return bolts === 0 ? 1 : 0;
}

function releaseGaleheart(ctx: WorldContext, shaman: Entity, target: Entity, damage: number): void {
  const echo = Math.max(
    1,
    Math.round(damage * GALE.share * (hasTalent(ctx, shaman, 'sha_r14_imbue_mastery') ? GALE.mastery : 1)),
  );
  const gust = (unit: Entity, amount: number, ability: string) =>
    dealDamage(ctx, shaman, unit, amount, { school: 'nature', ability, indirect: true });
  gust(target, echo, 'Galeheart Echo');
  gust(target, echo, 'Galeheart Echo');
  if (!hasTalent(ctx, shaman, 'sha_r20_living_weapon')) return;
  const others = hostilesInRadius(ctx, shaman, target.pos, GALE.reach).filter((unit) => unit !== target);
  for (const unit of others.slice(0, GALE.others)) gust(unit, echo / 2, LIVING_SHIELD.name);
}

export function advanceGaleheartCounter(
  ctx: WorldContext,
  shaman: Entity,
  target: Entity,
  damage: number,
  hits: number,
): void {
  if (!hasAuraKind(shaman, 'imbue')) return;
  const length = findAura(shaman, EXALTATION.id) ? CADENCE_LENGTH.exalted : CADENCE_LENGTH.usual;
  const count = stacksOf(shaman, CADENCE) + hits;
  setStacks(ctx, shaman, CADENCE, count < length ? count : Math.min(length - 1, count - length));
  if (count < length) return;
  grantState(ctx, shaman, STORMCAST_INSTANT);
  grantState(ctx, shaman, STORMCAST_CHEAP);
  if (!target.dead && findAura(shaman, 'galeheart_weapon')) releaseGaleheart(ctx, shaman, target, damage);
}

/** Bad luck has an end: the fourth roll always readies the strike. */
function rollStormsurge(ctx: WorldContext, shaman: Entity): void {
  if (!shaman.cooldowns.has('stormstrike') || !learntAbility(ctx, shaman, 'stormsurge')) return;
  const { id } = STORMSURGE_MARKER;
  if (!ctx.rng.chance(STORMSURGE.chance) && !countTo(shaman, id, STORMSURGE.sureEvery)) return;
  procStateOf(shaman).counters.delete(id);
  shortenCooldown(shaman, 'stormstrike');
  grantState(ctx, shaman, STORMSURGE_MARKER);
  cue(ctx, shaman, shaman, 'nature', 'procSurge');
}

export function onStormcastConsumed(ctx: WorldContext, { caster, empoweredBy, mods: { selected } }: Cast): void {
  if (!empoweredBy.includes(stormcast.name)) return;
  if (selected.sha_r20_deep_reservoir) setStacks(ctx, caster, CADENCE, Math.max(1, stacksOf(caster, CADENCE)));
  if (selected.sha_r20_echoing_elements) grantState(ctx, caster, ECHOING_SPELL);
  if (selected.sha_r20_living_weapon && findAura(caster, 'rockbiter_weapon')) {
    grantState(ctx, caster, { ...LIVING_SHIELD, value: Math.max(1, Math.round(caster.maxHp * LIVING_SHIELD_SHARE)) });
  }
  rollStormsurge(ctx, caster);
}

export function procWardCycle(ctx: WorldContext, shaman: Entity): void {
  if (!hasTalent(ctx, shaman, 'sha_r14_ward_cycle') || !claimLockout(ctx, shaman, WARD_CYCLE_LOCKOUT)) return;
  const shield = findAura(shaman, 'lightning_shield');
  const full = findEffect(learntAbility(ctx, shaman, 'lightning_shield')?.effects ?? [], 'selfBuff')?.charges ?? 3;
  if (shield) shield.charges = Math.min(full, (shield.charges ?? full) + 1);
  gainMana(shaman, WARD_CYCLE_MANA);
}
