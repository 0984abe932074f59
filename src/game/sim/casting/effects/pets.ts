// Effects that call a pet, send it away, or work on it.
import type { AbilityEffectKind } from '../../../content/abilities/effect';
import { abandonPet } from '../../pets/care';
import { livingPetOf } from '../../pets/pets';
import { summonPetEntity } from '../../pets/summoning';
import { tamePet } from '../../pets/taming';
import type { EffectTable } from '../cast';
import { heal, placeAura } from './steps';

export const petEffects = {
  summonDemon(ctx, { caster }, { mobId }) {
    summonPetEntity(ctx, caster, mobId, true);
  },

  summonPet(ctx, { caster }, { templateId }) {
    summonPetEntity(ctx, caster, templateId, true);
  },

  tamePet(ctx, { caster, target }) {
    if (target) tamePet(ctx, caster, target);
  },

  dismissPet(ctx, { caster }) {
    abandonPet(ctx, caster.id);
  },

  petBuff(ctx, cast, effect) {
    const pet = livingPetOf(ctx, cast.caster.id);
    if (pet) placeAura(ctx, cast, pet, effect, { kind: effect.kind, duration: effect.duration, value: effect.value });
  },

  petHeal(ctx, cast, { pct }) {
    const pet = livingPetOf(ctx, cast.caster.id);
    if (pet) heal(ctx, cast, pet, pet.maxHp * pct, true);
  },
} satisfies Partial<EffectTable<AbilityEffectKind>>;
