// Mindfracture binds an enemy under the Dirge as the Effigy; what it suffers echoes to the others, and feeds a fiend.
import { TICK_SECONDS } from '../../../content/shared/constants';
import { distXZ } from '../../../content/shared/geometry';
import { limitBearers } from '../../auras/applyAura';
import { bearersOf, findAura } from '../../auras/find';
import { type AuraSpec, addStacks, endState, grantState, stacksOf } from '../../auras/states';
import type { Cast } from '../../casting/cast';
import { gainMana } from '../../casting/cost';
import { extendWound } from '../../casting/effects/damage';
import { hasTalent } from '../../casting/known';
import { cue } from '../../combat/cues';
import { dealDamage } from '../../combat/damage';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import { guardiansOf, spawnTalentGuardian } from '../guardians';

export const DIRGE = 'shadow_word_pain';
export const FULL_GLOOMTITHE = 5;
export const SECOND_VERSE = { share: 0.4, seconds: 2 };
const FIEND = {
  seconds: [6, 8, 10, 12, 15],
  fullFactor: 1.25,
  incarnateFactor: 1.5,
  coefficient: 0.15,
  manaShare: 0.01,
};
const ECHO_SHARES: Record<string, number> = { mind_blast: 0.3, tithefiend_strike: 0.15 };
const ECHO = { name: 'Effigy Echo', targets: 3, extension: 1, maxExtension: 6 };
const HOLD_PERIOD = 10; // ticks

export const EFFIGY: AuraSpec = {
  id: 'priest_effigy',
  name: 'Effigy',
  kind: 'hex',
  duration: 0,
  value: 0.3,
  ofEachSource: true,
  school: 'shadow',
};
export const GLOOMTITHE: AuraSpec = {
  id: 'priest_gloomtithe',
  name: 'Gloomtithe',
  kind: 'gloomtithe',
  duration: 15,
  value: 0,
  maxStacks: FULL_GLOOMTITHE,
  school: 'shadow',
};

function afflictedNear(ctx: WorldContext, priest: Entity, centre: Entity): Entity[] {
  return bearersOf(ctx, priest, DIRGE)
    .filter((unit) => unit !== centre)
    .sort((a, b) => distXZ(a.pos, centre.pos) - distXZ(b.pos, centre.pos) || a.id - b.id);
}

export function bindEffigy(ctx: WorldContext, priest: Entity, target: Entity): boolean {
  const dirge = target.dead ? undefined : findAura(target, DIRGE, priest.id);
  if (!dirge) return false;
  limitBearers(ctx, priest, EFFIGY.id, target, hasTalent(ctx, priest, 'pri_r17_twin_covenant') ? 2 : 1);
  grantState(ctx, priest, { ...EFFIGY, duration: Math.max(TICK_SECONDS, dirge.remaining) }, target);
  for (const { guardianState } of guardiansOf(ctx, priest))
    if (guardianState) guardianState.preferredTargetId = target.id;
  cue(ctx, priest, target, 'shadow', 'temporalGlyph');
  return true;
}

export function handOffEffigy(ctx: WorldContext, priest: Entity, fallen: Entity): void {
  const [heir] = findAura(fallen, EFFIGY.id, priest.id) ? afflictedNear(ctx, priest, fallen) : [];
  if (heir) bindEffigy(ctx, priest, heir);
}

export function echoEffigyDamage(
  ctx: WorldContext,
  priest: Entity,
  target: Entity,
  damage: number,
  abilityId: string,
): void {
  const share = ECHO_SHARES[abilityId];
  if (abilityId === DIRGE && findAura(target, EFFIGY.id, priest.id)) addStacks(ctx, priest, GLOOMTITHE);
  if (!share) return;
  if (abilityId === 'mind_blast') {
    if (!bindEffigy(ctx, priest, target)) return;
    addStacks(ctx, priest, GLOOMTITHE);
  } else {
    gainMana(priest, Math.max(1, Math.round(priest.maxMana * FIEND.manaShare)));
  }
  const echo = Math.max(1, Math.round(damage * share));
  for (const unit of afflictedNear(ctx, priest, target).slice(0, ECHO.targets)) {
    if (hasTalent(ctx, priest, 'pri_r17_living_covenant'))
      extendWound(priest, unit, DIRGE, ECHO.extension, ECHO.maxExtension);
    dealDamage(ctx, priest, unit, echo, {
      school: 'shadow',
      ability: ECHO.name,
      abilityId: 'priest_effigy_echo',
      indirect: true,
    });
    if (unit.dead || !hasTalent(ctx, priest, 'pri_r17_second_verse')) continue;
    const verse = {
      id: `priest_second_verse_effigy_${ctx.tickCount}_${unit.id}`,
      name: ECHO.name,
      kind: 'dot',
      school: 'shadow',
    } as const;
    const value = Math.max(1, Math.round(echo * SECOND_VERSE.share));
    grantState(
      ctx,
      priest,
      { ...verse, duration: SECOND_VERSE.seconds, tickInterval: SECOND_VERSE.seconds, value },
      unit,
    );
  }
}

export function summonTithefiend(ctx: WorldContext, { caster, id, mods }: Cast): void {
  const stacks = stacksOf(caster, GLOOMTITHE);
  if (!endState(ctx, caster, GLOOMTITHE)) return;
  const full = stacks >= FULL_GLOOMTITHE;
  const incarnate = full && mods.selected.pri_r20_incarnate_spirit ? FIEND.incarnateFactor : 1;
  const factor = (full ? FIEND.fullFactor : 1) * incarnate;
  spawnTalentGuardian(ctx, caster, {
    key: 'tithefiend',
    grantedBy: id,
    name: 'Tithefiend',
    color: 0x6c258a,
    scale: full ? 1 : 0.82,
    remaining: FIEND.seconds[stacks - 1] * incarnate,
    attackInterval: 2,
    minDamage: Math.round((12 + 8 * stacks) * factor),
    maxDamage: Math.round((16 + 8 * stacks) * factor),
    spellPowerCoeff: FIEND.coefficient * factor,
    school: 'shadow',
    abilityId: 'tithefiend_strike',
    abilityName: 'Tithefiend Strike',
    preferredTargetId: bearersOf(ctx, caster, EFFIGY.id)[0]?.id ?? null,
    maxRange: 35,
    requiredTargetAuraId: DIRGE,
    dismissWhenUntargeted: true,
  });
}

/** Gloomtithe doesn't fade while the Effigy lives. Its time is given back seldom, as each time is news to all who see him. */
export function holdGloomtithe(ctx: WorldContext, priest: Entity): void {
  const tithe = ctx.tickCount % HOLD_PERIOD === 0 ? findAura(priest, GLOOMTITHE.id) : undefined;
  if (tithe && bearersOf(ctx, priest, EFFIGY.id).length > 0)
    tithe.remaining = Math.min(tithe.duration, tithe.remaining + HOLD_PERIOD * TICK_SECONDS);
}
