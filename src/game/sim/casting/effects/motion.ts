import type { AbilityEffectKind } from '../../../content/abilities/effect';
import { angleToward, distXZ, type Point } from '../../../content/shared/geometry';
import { removeAuras } from '../../auras/applyAura';
import { hindersMovement, isControlKind } from '../../auras/auraKinds';
import { isBossControl } from '../../auras/control';
import { grantState } from '../../auras/states';
import { wildRushState } from '../../classes/kits/druid';
import { rageGenMultiplier } from '../../combat/chances';
import { cueAt } from '../../combat/cues';
import { blinkTo, pullTargets, startLeap } from '../../movement/forced';
import { startCharge } from '../../movement/steering';
import type { Entity } from '../../world/entity';
import type { EffectTable } from '../cast';
import { gainResource } from '../cost';

const CHARGE_RAGE = 9;
const STEP_BEHIND = 1.5; // yards
const BACKWARD_LEAP = { height: 1.2, duration: 0.75 };

function ahead({ pos, facing }: Entity, distance: number): Point {
  return { x: pos.x + Math.sin(facing) * distance, z: pos.z + Math.cos(facing) * distance };
}

export const motionEffects = {
  charge(ctx, { caster, target, hostile, mods }) {
    if (!target) return;
    startCharge(ctx, caster, target);
    if (hostile && caster.resourceType === 'rage') {
      gainResource(caster, CHARGE_RAGE * rageGenMultiplier(caster) * (1 + mods.global.abilityRagePct));
    }
  },

  feralCharge(ctx, { caster, target }) {
    if (!target) return;
    startCharge(ctx, caster, target);
    grantState(ctx, caster, wildRushState(target));
  },

  blinkForward(ctx, { caster, target, known: { def } }, { distance }) {
    const behind = target && distXZ(caster.pos, target.pos) <= distance ? target : null;
    cueAt(ctx, caster.pos, def.school, 'burst', { ability: def.id, sourceId: caster.id });
    blinkTo(ctx, caster, behind ? ahead(behind, -STEP_BEHIND) : ahead(caster, distance));
    if (behind) caster.facing = angleToward(caster.pos, behind.pos);
  },

  repositionToAim(ctx, { caster, aim, known: { def } }, { landingAoe }) {
    if (aim) startLeap(ctx, caster, aim, { landingAoe, school: def.school, abilityName: def.name, abilityId: def.id });
  },

  hunterTrailbreak(ctx, { caster, known: { def } }, { distance }) {
    const leap = { ...BACKWARD_LEAP, school: def.school, abilityName: def.name, abilityId: def.id };
    startLeap(ctx, caster, ahead(caster, -distance), leap);
  },

  pullTarget(ctx, cast, effect) {
    const {
      caster,
      target,
      known: { def },
    } = cast;
    if (target) pullTargets(ctx, caster, target, cast.spentStates.has('divine_ascension') ? 2 : 1, def, effect);
  },

  breakRoots(ctx, { caster }) {
    removeAuras(ctx, caster, (aura) => aura.kind === 'root' && hindersMovement(aura));
  },

  cleanseMovement(ctx, { caster }) {
    removeAuras(ctx, caster, hindersMovement);
  },

  breakControl(ctx, { caster }, { sparesBosses }) {
    removeAuras(
      ctx,
      caster,
      (aura) => isControlKind(aura.kind) && !aura.unbreakableControl && !(sparesBosses && isBossControl(ctx, aura)),
    );
  },
} satisfies Partial<EffectTable<AbilityEffectKind>>;
