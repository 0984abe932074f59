import type { AuraKind } from '../../game/content/abilities/auraKind';
import type { AbilityEffect } from '../../game/content/abilities/effect';
import { isMultiplierAura } from '../../game/content/abilities/scaling';
import { SUNDER_PER_STACK } from '../../game/content/shared/formulas';
import { translateOptional } from '../../game/language/translate';
import { fillFigures } from './figures';

/** An aura, or as much of one as an effect promises. */
export interface AuraFigures {
  kind: AuraKind;
  value: number;
  value2?: number;
  stacks?: number;
  tickInterval?: number;
}

/** What the aura does in a few words; null for kinds that only mark a state, or lack the numbers to say it. */
export function auraEffectText(aura: AuraFigures): string | null {
  const neutral = isMultiplierAura(aura.kind) ? 1 : 0;
  const text = translateOptional(`hudChrome.auraEffect.${aura.kind}`, { sign: aura.value < neutral ? '−' : '+' });
  if (text === null) return null;
  const filled = fillFigures(text, [aura, { sundered: SUNDER_PER_STACK * (aura.stacks ?? 1) }]);
  return filled.includes('{') ? null : filled;
}

/** The lasting buff that an effect leaves, if any. */
export function auraOfEffect(effect: AbilityEffect): AuraFigures | null {
  if (effect.type === 'selfBuff' || effect.type === 'buffTarget') return effect;
  if (effect.type === 'partyMeleeBuff')
    return { kind: 'sanguine', value: effect.attackSpeedMult, value2: effect.dmgPct };
  return null;
}
