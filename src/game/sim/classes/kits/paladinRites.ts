// The dome of Aegis of the First Dawn, the Beacon of Light and the Verdict of the Sun God.
import { type EffectOf, findEffect } from '../../../content/abilities/effect';
import { abilityScalingBonus } from '../../../content/abilities/power';
import { distXZ } from '../../../content/shared/geometry';
import { limitBearers, withdrawAuras } from '../../auras/applyAura';
import { diminishedControlDuration } from '../../auras/control';
import { bearersOf, findAura } from '../../auras/find';
import { type AuraSpec, endState, grantState } from '../../auras/states';
import type { Cast } from '../../casting/cast';
import { area, foe, heal, placeAura, softCapShare } from '../../casting/effects/steps';
import { learntAbility } from '../../casting/known';
import { cue, cueAt } from '../../combat/cues';
import { dealDamage } from '../../combat/damage';
import { applyHeal } from '../../combat/healing';
import { friendliesInRadius } from '../../combat/relations';
import { groupMemberIds } from '../../groups/party';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';

const BEACON = { id: 'beacon_of_light', seconds: 1800, share: 0.4, reach: 60 };
const VERDICT = { id: 'sun_gods_verdict', linger: 0.5 };
/** They charge the Verdict, and the last of them passes the sentence. */
const JUDGING = ['final_edict', 'dawnfall'];

function domeId(paladin: Entity): string {
  return `aegis_first_dawn_dome_${paladin.id}`;
}

function underDome(ctx: WorldContext, { caster }: Cast, { radius }: EffectOf<'paladinAegis'>): Entity[] {
  return friendliesInRadius(ctx, caster, caster.pos, radius);
}

export function pulseAegisDome(ctx: WorldContext, cast: Cast): void {
  const { caster, known } = cast;
  const dome = findEffect(known.effects, 'paladinAegis');
  if (!dome) return;
  const shelter: AuraSpec = {
    id: domeId(caster),
    name: known.def.name,
    kind: 'shield_wall',
    duration: caster.castRemaining,
    value: dome.damageReduction,
    school: 'holy',
  };
  const allies = underDome(ctx, cast, dome);
  for (const bearer of bearersOf(ctx, caster, shelter.id)) if (!allies.includes(bearer)) endState(ctx, bearer, shelter);
  for (const ally of allies) if (!findAura(ally, shelter.id)) grantState(ctx, caster, shelter, ally);
}

export function healUnderDome(ctx: WorldContext, cast: Cast, dome: EffectOf<'paladinAegis'>): void {
  for (const ally of underDome(ctx, cast, dome)) heal(ctx, cast, ally, ctx.rng.range(dome.tickMin, dome.tickMax));
}

export function releaseAegisDome(ctx: WorldContext, cast: Cast, completed: boolean): void {
  const { caster } = cast;
  const dome = findEffect(cast.known.effects, 'paladinAegis');
  if (!dome) return;
  withdrawAuras(ctx, caster, (aura) => aura.id === domeId(caster));
  if (!completed) return;
  for (const ally of underDome(ctx, cast, dome)) {
    heal(ctx, cast, ally, ctx.rng.range(dome.finalMin, dome.finalMax) + abilityScalingBonus(cast.known, dome, caster));
    placeAura(
      ctx,
      cast,
      ally,
      { ...dome, auraId: `${cast.id}_speed` },
      { kind: 'buff_speed', duration: dome.speedDuration, value: dome.speedMult },
    );
  }
  cueAt(ctx, caster.pos, 'holy', 'nova', { radius: dome.radius, ability: 'aegis_dawn_break' });
}

export function lightBeacon(ctx: WorldContext, cast: Cast, effect: EffectOf<'beaconOfLight'>): void {
  const bearer = cast.target ?? cast.caster;
  limitBearers(ctx, cast.caster, BEACON.id, bearer);
  placeAura(ctx, cast, bearer, effect, { kind: 'beacon_of_light', duration: BEACON.seconds, value: BEACON.share });
}

export function findBeaconTarget(ctx: WorldContext, paladin: Entity, healed: Entity): Entity | undefined {
  const members = groupMemberIds(ctx, paladin.id);
  if (healed === paladin || !members.includes(healed.id)) return undefined;
  return bearersOf(ctx, paladin, BEACON.id).find(
    (bearer) => bearer !== healed && members.includes(bearer.id) && distXZ(bearer.pos, healed.pos) <= BEACON.reach,
  );
}

export function mirrorToBeacon(ctx: WorldContext, paladin: Entity, healed: Entity, restored: number): void {
  const bearer = restored > 0 ? findBeaconTarget(ctx, paladin, healed) : undefined;
  if (bearer)
    applyHeal(ctx, paladin, bearer, restored * BEACON.share, 'Beacon of Light', { secondary: true, raw: true });
}

export function markForVerdict(ctx: WorldContext, cast: Cast, effect: EffectOf<'sunGodVerdict'>): void {
  const target = foe(ctx, cast);
  if (target)
    placeAura(ctx, cast, target, effect, { kind: 'mark', duration: effect.duration, value: 0, ofBuild: true });
}

function releaseVerdictArea(
  ctx: WorldContext,
  cast: Cast,
  judged: Entity,
  verdict: EffectOf<'sunGodVerdict'>,
  name: string,
): void {
  const { caster } = cast;
  cueAt(ctx, judged.pos, 'holy', 'nova', { radius: verdict.areaRadius, ability: 'verdict_blast' });
  const victims = area(ctx, cast, verdict.areaRadius, judged.pos);
  const share = softCapShare(verdict.areaSoftCap, victims.length);
  for (const victim of victims) {
    const amount = Math.round(ctx.rng.range(verdict.areaMin, verdict.areaMax) * share);
    dealDamage(ctx, caster, victim, amount, {
      school: 'holy',
      ability: name,
      abilityId: VERDICT.id,
      direct: true,
      area: true,
    });
    const duration = victim.dead ? null : diminishedControlDuration(ctx, caster, victim, 'stun', verdict.stunDuration);
    if (duration !== null)
      grantState(ctx, caster, { id: `${VERDICT.id}_stun`, name, kind: 'stun', duration, school: 'holy' }, victim);
  }
}

/** The marks are looked for before the blow, which may kill their bearer and still bring the sentence. */
export function noteJudgedEnemies(ctx: WorldContext, cast: Cast): void {
  if (!JUDGING.includes(cast.id)) return;
  const verdict = findEffect(learntAbility(ctx, cast.caster, VERDICT.id)?.effects ?? [], 'sunGodVerdict');
  for (const judged of verdict ? bearersOf(ctx, cast.caster, VERDICT.id) : []) {
    const charges = findAura(judged, VERDICT.id, cast.caster.id)?.value ?? 0;
    if (charges + 1 === verdict?.charges) cast.spentStates.add(`${VERDICT.id}_${judged.id}`);
  }
}

/** The ability that lands the last charge decides the sentence: Final Edict on one, Dawnfall on all around. */
export function finalEdictCharge(ctx: WorldContext, cast: Cast, judged: Entity): void {
  const { caster } = cast;
  const known = JUDGING.includes(cast.id) ? learntAbility(ctx, caster, VERDICT.id) : undefined;
  const verdict = known && findEffect(known.effects, 'sunGodVerdict');
  if (!known || !verdict || cast.spentStates.has(`charged_${judged.id}`)) return;
  cast.spentStates.add(`charged_${judged.id}`);
  const mark = findAura(judged, VERDICT.id, caster.id);
  if (mark && mark.value < verdict.charges) {
    mark.stacks = ++mark.value;
    if (mark.value === verdict.charges) mark.remaining = Math.min(mark.remaining, VERDICT.linger);
    ctx.emit({ type: 'aura', targetId: judged.id, name: mark.name, gained: true, stacks: mark.stacks, refresh: true });
  }
  if (!cast.spentStates.has(`${VERDICT.id}_${judged.id}`)) return;
  const { name } = known.def;
  cue(ctx, caster, judged, 'holy', 'paladinAscensionImpact', { ability: VERDICT.id, impact: 'offensive' });
  if (cast.id === 'dawnfall') releaseVerdictArea(ctx, cast, judged, verdict, name);
  else
    dealDamage(ctx, caster, judged, ctx.rng.int(verdict.singleTargetMin, verdict.singleTargetMax), {
      school: 'holy',
      ability: name,
      abilityId: VERDICT.id,
      direct: true,
    });
}
