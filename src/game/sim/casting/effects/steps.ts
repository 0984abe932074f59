// The steps that effects are made of: whom they reach, whether they land, and what a hit, a heal or a hold does.
import type { AuraKind } from '../../../content/abilities/auraKind';
import type { Span } from '../../../content/shared/constants';
import { armorMitigation } from '../../../content/shared/formulas';
import { distXZ, type Point } from '../../../content/shared/geometry';
import { applyAura } from '../../auras/applyAura';
import { isHarmfulAura } from '../../auras/auraKinds';
import { diminishedControlDuration } from '../../auras/control';
import { makeAura } from '../../auras/makeAura';
import { kitOf } from '../../classes/classHooks';
import { fireCritProcs } from '../../classes/procs';
import { critFactor, extraMissChance, missChance, situationalCrit, spellHitChance } from '../../combat/chances';
import { damageDoneMult, dealDamage, reportAvoided } from '../../combat/damage';
import { enterCombat } from '../../combat/engagement';
import { applyHeal } from '../../combat/healing';
import { hostilesInRadius, partyTargetsAround } from '../../combat/relations';
import { effectiveArmor, spellCrit } from '../../combat/stats';
import { hasLineOfSight } from '../../movement/sight';
import { livingPetOf } from '../../pets/pets';
import type { Aura } from '../../world/aura';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import type { Cast } from '../cast';

const MAX_AREA_TARGETS = 20;

/** Blows and shots go by the weapon's chances, all else by the spell's. */
function isMartial({ known: { def } }: Cast): boolean {
  return def.school === 'physical' || def.scalesWith === 'ranged';
}

export function threatOf({ known }: Cast): { flat: number; mult: number } {
  return { flat: known.threatFlat, mult: known.threatMult };
}

/** Rolled once for each unit and cast; a failure spares the unit all further effects. */
export function land(ctx: WorldContext, cast: Cast, target: Entity): boolean {
  if (target.dead) return false;
  const { caster, result } = cast;
  const { school, name, requiresOutOfCombat } = cast.known.def;
  const rolled = result.landed.get(target.id);
  if (rolled !== undefined) return rolled;

  const evading = target.kind === 'mob' && target.aiState === 'evade';
  const chance = isMartial(cast)
    ? 1 - missChance(caster, target) - extraMissChance(caster)
    : spellHitChance(caster, target);
  const landed = !evading && ctx.rng.chance(chance);
  result.landed.set(target.id, landed);
  result.connected ||= landed;
  if (!landed)
    reportAvoided(ctx, caster, target, evading ? 'evade' : isMartial(cast) ? 'miss' : 'resist', school, name);
  if (!landed || !requiresOutOfCombat) enterCombat(ctx, caster, target);
  return landed;
}

/** The hostile target, if the cast lands on it. */
export function foe(ctx: WorldContext, cast: Cast): Entity | null {
  return cast.hostile && cast.target && land(ctx, cast, cast.target) ? cast.target : null;
}

/** Whom help goes to. An ability for friend or foe that is cast on a foe helps nobody. */
export function ally(cast: Cast): Entity | null {
  if (!cast.hostile) return cast.target ?? cast.caster;
  return cast.known.def.targetType === 'any' ? null : cast.caster;
}

export function centreOf(cast: Cast): Point {
  return cast.aim ?? cast.caster.pos;
}

/** Enemies in the caster's sight, nearest to the centre first. */
export function area(ctx: WorldContext, cast: Cast, radius: number, centre = centreOf(cast)): Entity[] {
  const { caster } = cast;
  return hostilesInRadius(ctx, caster, centre, radius)
    .filter((unit) => hasLineOfSight(ctx, caster, unit))
    .slice(0, MAX_AREA_TARGETS);
}

export function landedInArea(ctx: WorldContext, cast: Cast, radius: number): Entity[] {
  return area(ctx, cast, radius).filter((unit) => land(ctx, cast, unit));
}

export function group(ctx: WorldContext, { caster }: Cast, radius: number): Entity[] {
  return partyTargetsAround(ctx, caster, caster.pos, radius);
}

/** A blessing is for the pets of the group too, but not for what its members have called for a while. */
export function groupWithPets(ctx: WorldContext, cast: Cast, radius: number): Entity[] {
  const members = group(ctx, cast, radius);
  const pets = members.flatMap(({ id }) => livingPetOf(ctx, id) ?? []);
  return [...members, ...pets.filter(({ pos }) => distXZ(pos, cast.caster.pos) <= radius)];
}

/** Beyond the cap the same damage is shared among more. */
export function softCapShare(cap: number | undefined, count: number): number {
  return cap === undefined ? 1 : Math.min(1, cap / count);
}

export function rollCrit(ctx: WorldContext, cast: Cast, target: Entity): boolean {
  const { caster } = cast;
  const own = isMartial(cast) ? caster.critChance : spellCrit(caster);
  const added = (cast.mods.abilities[cast.id]?.critPct ?? 0) + (kitOf(caster).critBonus?.(ctx, cast, target) ?? 0);
  return ctx.rng.chance(own + added + situationalCrit(ctx, caster, target)) || cast.forceCrit;
}

export function noteDamage(ctx: WorldContext, cast: Cast, target: Entity, damage: number, crit: boolean): void {
  const { result } = cast;
  result.totalDamage += damage;
  result.crit ||= crit;
  if (target === cast.target) result.damage += damage;
  if (damage > 0) kitOf(cast.caster).onHit?.(ctx, cast, target, damage, crit);
  if (crit) fireCritProcs(ctx, cast.caster, cast.id, target);
}

function carriesWoundOf(target: Entity, caster: Entity): boolean {
  return target.auras.some((aura) => aura.kind === 'dot' && aura.sourceId === caster.id);
}

/** `share` multiplies the whole; `crit` is given when one roll counts for several hits. Answers the damage. */
export function hit(
  ctx: WorldContext,
  cast: Cast,
  target: Entity,
  { min, max }: Span,
  bonus: number,
  { share = 1, crit = rollCrit(ctx, cast, target) } = {},
): number {
  const { caster } = cast;
  const { school, name, scalesWith } = cast.known.def;
  const againstWounded = carriesWoundOf(target, caster) ? (cast.mods.abilities[cast.id]?.dmgPctVsDotted ?? 0) : 0;
  let amount = (ctx.rng.range(min, max) + bonus + cast.flatBonus) * share * cast.damageMult * (1 + againstWounded);
  amount *= damageDoneMult(caster, school) * (kitOf(caster).hitMult?.(ctx, cast, target) ?? 1);
  if (crit) amount *= critFactor(ctx, caster, target, isMartial(cast) ? 'strike' : 'spell');
  if (school === 'physical') amount *= 1 - armorMitigation(effectiveArmor(target), caster.level);
  const damage = dealDamage(ctx, caster, target, Math.max(1, Math.round(amount)), {
    school,
    crit,
    ability: name,
    abilityId: cast.id,
    threat: threatOf(cast),
    direct: true,
    area: target !== cast.target,
    attackAnimationStarted: scalesWith === 'ranged',
  });
  noteDamage(ctx, cast, target, damage, crit);
  return damage;
}

/** `flat`: a share of somebody's health, which no critical enlarges. Answers the health restored. */
export function heal(ctx: WorldContext, cast: Cast, target: Entity, amount: number, flat = false): number {
  const { caster, result } = cast;
  const out = { resolved: 0 };
  const restored = applyHeal(ctx, caster, target, amount, cast.known.def.name, {
    abilityId: cast.id,
    secondary: flat,
    out,
  });
  result.totalHealed += restored;
  if (target === cast.target) result.healed += restored;
  kitOf(caster).onHeal?.(ctx, cast, target, out.resolved, restored);
  return restored;
}

/** Damage that is a share of damage already dealt: no roll, no factor, no reaction. */
export function echoDamage(
  ctx: WorldContext,
  cast: Cast,
  target: Entity,
  amount: number,
  name: string,
  school = cast.known.def.school,
): void {
  if (amount > 0) dealDamage(ctx, cast.caster, target, amount, { school, ability: name, indirect: true, final: true });
}

/** A share of what the cast did to its target, once more. */
export function repeatCast(ctx: WorldContext, cast: Cast, name: string, share: number): void {
  const { caster, target, result } = cast;
  if (!target) return;
  if (cast.hostile) echoDamage(ctx, cast, target, result.damage * share, name);
  else if (result.healed > 0)
    applyHeal(ctx, caster, target, result.healed * share, name, { secondary: true, raw: true });
}

/** What an effect says about its aura's identity. */
export interface AuraNaming {
  type: string;
  rider?: boolean;
  auraId?: string;
  auraName?: string;
}

/** An aura under the ability's name. A second one of the same cast on the same unit gets an id of its own. */
export function placeAura(
  ctx: WorldContext,
  cast: Cast,
  bearer: Entity,
  { rider, auraId, auraName }: AuraNaming,
  aura: Pick<Aura, 'kind' | 'duration' | 'value'> & Partial<Aura>,
): boolean {
  if (bearer.dead) return false;
  const { def } = cast.known;
  const { kind, duration, value } = aura;
  const baseId = auraId ?? (rider ? `${def.id}_${kind}` : def.id);
  const earlier = cast.result.placed.filter((placed) => placed.bearerId === bearer.id && placed.id === baseId);
  if (earlier.some((placed) => placed.kind === kind)) return false;
  const id = earlier.length === 0 ? baseId : `${baseId}_${earlier.length + 1}`;
  const fresh = makeAura(cast.caster, id, auraName ?? def.name, kind, duration, value, def.school, aura);
  if (!isHarmfulAura(fresh)) fresh.grantedBy = def.id;
  if (def.exclusiveGroup && id === def.id) fresh.exclusiveGroup = def.exclusiveGroup;
  // What only a specialisation can inflict ends with it.
  if (rider || (def.specs && isHarmfulAura(fresh))) fresh.ofBuild = true;
  const applied = applyAura(ctx, bearer, fresh);
  if (applied) cast.result.placed.push({ bearerId: bearer.id, id: baseId, kind });
  return applied;
}

export function control(
  ctx: WorldContext,
  cast: Cast,
  target: Entity,
  naming: AuraNaming,
  kind: AuraKind,
  seconds: number,
  more?: Partial<Aura>,
): boolean {
  const duration = diminishedControlDuration(ctx, cast.caster, target, kind, seconds);
  const aura = { kind, duration: duration ?? 0, value: 0, ...more };
  const holds = duration !== null && placeAura(ctx, cast, target, naming, aura);
  if (holds && aura.breaksOnDamage) spareFromSwings(cast.caster, target);
  return holds;
}

/** His own next swing would wake it. */
export function spareFromSwings(attacker: Entity, sleeper: Entity): void {
  if (attacker.targetId === sleeper.id) attacker.autoAttack = false;
}

export function slow(
  ctx: WorldContext,
  cast: Cast,
  target: Entity,
  naming: AuraNaming,
  mult: number,
  duration: number,
): void {
  placeAura(ctx, cast, target, naming, { kind: 'slow', duration, value: mult });
}
