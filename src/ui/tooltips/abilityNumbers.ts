import type { KnownAbility } from '../../game/content/abilities/ability';
import {
  type AbilityEffect,
  type AbilityEffectKind,
  type EffectOf,
  findEffect,
} from '../../game/content/abilities/effect';
import {
  abilityPrimaryEffect,
  abilityScalingBonus,
  type CasterPowers,
  periodicTotal,
  SENTENCE,
  sentenceDamage,
} from '../../game/content/abilities/power';
import type { ResourceType, Span } from '../../game/content/shared/constants';
import { FAERIE_FIRE_ARMOR, SUNDER_PER_STACK } from '../../game/content/shared/formulas';
import { entityTextKey } from '../../game/content/textKeys';
import { fillTextTemplate } from '../../game/content/texts';
import { contentText } from '../../game/language/contentText';
import { translate, translateBeside, translateOptional } from '../../game/language/translate';
import type { AuraFigures } from './auraEffect';
import { fillFigures } from './figures';
import { abilityResource, formatDamageRange, formatTooltipNumber, formatTooltipPercent } from './phrases';

const range = (span?: Span) => (span ? formatDamageRange(span.min, span.max) : '');
const percentPoints = (fraction: number) => formatTooltipNumber(fraction * 100);
const byCombo = (base: number, perCombo: number) =>
  translate('abilityUi.tooltip.finisherDamage', {
    base: formatTooltipNumber(base),
    perCombo: formatTooltipNumber(perCombo),
  });

const grown = (min: number, max: number, factor = 1) =>
  formatDamageRange(Math.round(min * factor), Math.round(max * factor));
const sentenceAt = (effect: EffectOf<'afflictionSentence'>, condemnation: number, powers?: CasterPowers) =>
  formatTooltipNumber(Math.round(sentenceDamage(effect, condemnation, powers?.level) + (effect.flat ?? 0)));

/** Blows that his beasts strike: their mastery counts for the roll and for the bonus alike. */
const BEAST_BLOWS = new Set<AbilityEffectKind>(['packCommand', 'unleashBeast', 'hunterStampede']);

type Amount<K extends AbilityEffectKind> = (effect: EffectOf<K>, known: KnownAbility, powers?: CasterPowers) => string;

/** The one number of an effect that a description quotes. */
const amounts: { [K in AbilityEffectKind]?: Amount<K> } = {
  directDamage: range,
  aoeDamage: range,
  aoeHeal: range,
  chainHeal: range,
  aoeRoot: range,
  chainDamage: range,
  groundAoE: range,
  drainTick: range,
  valkyrsCalling: range,
  packCommand: ({ min, max }, { petScale }) => grown(min, max, petScale),
  hunterStampede: ({ min, max }, { petScale }) => grown(min, max, petScale),
  unleashBeast: ({ primaryMin, primaryMax }, { petScale }) => grown(primaryMin, primaryMax, petScale),
  paladinAegis: ({ finalMin, finalMax }) => formatDamageRange(finalMin, finalMax),
  afflictionSentence: (effect, _, powers) => sentenceAt(effect, SENTENCE.least, powers),
  hunterShrapnel: ({ primaryMin: min, primaryMax: max }) => range({ min, max }),
  frozenOrb: range,
  empoweredCone: ({ stages }) => range(stages[0]),
  massTemporalEcho: ({ heal }) => range(heal),
  repositionToAim: ({ landingAoe }) => range(landingAoe),
  consumeAura: ({ deal, heal }) => range(deal ?? heal),
  heal: (effect) => (effect.casterMaxHpPct === undefined ? range(effect) : percentPoints(effect.casterMaxHpPct)),
  absorb: ({ amount, casterMaxHpPct }) =>
    casterMaxHpPct === undefined ? formatTooltipNumber(amount) : percentPoints(casterMaxHpPct),
  weaponDamage: ({ bonus }) => formatTooltipNumber(bonus),
  weaponStrike: ({ bonus }) => formatTooltipNumber(bonus),
  imbue: ({ bonus }) => formatTooltipNumber(bonus),
  sunder: ({ maxStacks, perCombo }) => percentPoints(SUNDER_PER_STACK * (perCombo ? maxStacks : 1)),
  faerieFire: () => percentPoints(FAERIE_FIRE_ARMOR),
  lifeTap: ({ hp }) => formatTooltipNumber(hp),
  finisherDamage: ({ base, perCombo }) => byCombo(base, perCombo),
  hunterBloodhook: ({ bleedTotal, damageMult = 1 }) => formatTooltipNumber(Math.round(bleedTotal * damageMult)),
  afflictionLitany: ({ damage }) => formatTooltipNumber(damage),
  dot: (effect) =>
    effect.perCombo ? byCombo(effect.total, effect.perCombo) : formatTooltipNumber(periodicTotal(effect)),
  hot: (effect) => formatTooltipNumber(periodicTotal(effect)),
};

function amountText<K extends AbilityEffectKind>(
  known: KnownAbility,
  effect: EffectOf<K>,
  powers?: CasterPowers,
): string {
  const amount = (amounts[effect.type as K] as Amount<K> | undefined)?.(effect, known, powers) ?? '';
  const scale = BEAST_BLOWS.has(effect.type) ? (known.petScale ?? 1) : 1;
  const bonus = powers ? Math.round(abilityScalingBonus(known, effect, powers) * scale) : 0;
  if (!amount || bonus <= 0) return amount;
  return `${amount} ${translate('hudChrome.abilityScaling.bonus', { value: formatTooltipNumber(bonus) })}`;
}

/** What a talent adds has its own line in the tooltip, and must not shift the numbers that the description counts. */
const ownEffects = (known: KnownAbility) => known.effects.filter((effect) => !effect.rider);

function mainEffect(known: KnownAbility): AbilityEffect | undefined {
  const primary = abilityPrimaryEffect(known);
  return primary && !primary.rider ? primary : ownEffects(known).find(({ type }) => type in amounts);
}

/** The ability's main number, and after it what the caster's power adds. */
export function abilityDamageText(known: KnownAbility, powers?: CasterPowers): string {
  const effect = mainEffect(known);
  return effect ? amountText(known, effect, powers) : '';
}

/** The other half of an ability that both heals and hurts, the full charge of an empowered one, or a clap. */
function secondAmountText(known: KnownAbility, powers?: CasterPowers): string | undefined {
  const main = mainEffect(known);
  if (main?.type === 'empoweredCone') return range(main.stages.at(-1));
  if (main?.type === 'afflictionSentence') return sentenceAt(main, SENTENCE.most, powers);
  if (main?.type === 'unleashBeast') {
    return amountText(known, { ...main, primaryMin: main.clapMin, primaryMax: main.clapMax }, powers);
  }
  const second = ownEffects(known).find((effect) => effect !== main && effect.type in amounts);
  return second && amountText(known, second, powers);
}

function weaponShareOf({ effects, talentScale }: KnownAbility): number | undefined {
  return findEffect(effects, 'weaponDamage') ? talentScale?.damage : findEffect(effects, 'weaponStrike')?.weaponMult;
}

function weaponDamageText(share = 1): string {
  if (share === 1) return translate('abilityUi.tooltip.weaponDamage');
  return translate('abilityUi.tooltip.weaponDamageShare', { share: formatTooltipPercent(share) });
}

function temporalHourglassValues(effects: AbilityEffect[]): Record<string, string> | undefined {
  const glass = findEffect(effects, 'temporalHourglass');
  return (
    glass && {
      healing: percentPoints(glass.healMaxHpPct),
      selfCooldownRecovery: percentPoints(glass.selfCooldownRate - 1),
      allyCooldownRecovery: percentPoints(glass.allyCooldownRate - 1),
      hostilePveDuration: formatTooltipNumber(glass.hostilePveDuration),
      hostilePvpDuration: formatTooltipNumber(glass.hostilePvpDuration),
      groundDuration: formatTooltipNumber(glass.groundDuration),
    }
  );
}

/** The values behind `$d`, `$o`, `$b` and their kin. */
function abilityDescriptionValues(known: KnownAbility, powers?: CasterPowers): Record<string, string | undefined> {
  const effects = ownEffects(known);
  const periodic = findEffect(effects, 'dot', 'hot');
  const buff = findEffect(effects, 'selfBuff', 'buffTarget');
  const duration =
    effects.flatMap((effect) => ('duration' in effect ? [effect.duration] : []))[0] ?? known.def.channel?.duration;
  return {
    damage: abilityDamageText(known, powers) || undefined,
    secondAmount: secondAmountText(known, powers),
    overTime: periodic && amountText(known, periodic, powers),
    buff: buff && formatTooltipNumber(buff.value),
    duration: duration === undefined ? undefined : formatTooltipNumber(duration),
    weaponDamage: weaponDamageText(weaponShareOf(known)),
    ...temporalHourglassValues(effects),
  };
}

/** A worn `aura` gives its own strength rather than the reader's. */
export function abilityDescriptionText(
  ability: KnownAbility,
  powers?: CasterPowers,
  { aura, spec }: { aura?: AuraFigures; spec?: string | null } = {},
): string {
  const { id, specNotes, channel } = ability.def;
  // Pack Rage puts one kind of aura on the beast and on its master, each with a figure of its own.
  const worn = findEffect(ability.effects, 'petBuff') ? undefined : aura;
  const effects = ability.effects.map((effect) =>
    worn && 'kind' in effect && effect.kind === worn.kind ? { ...effect, value: worn.value } : effect,
  );
  const known = { ...ability, effects };
  let text: string = contentText({ kind: 'ability', id, field: 'description' });
  const reader = spec === null ? 'none' : (spec ?? '');
  if (specNotes?.[reader]) {
    const key = entityTextKey({ kind: 'ability', id, field: `specNote_${reader}` });
    text += ` ${translateOptional(key) ?? specNotes[reader]}`;
  }
  return fillTextTemplate(fillFigures(text, [ownEffects(known), channel]), abilityDescriptionValues(known, powers));
}

export function costTexts({ def, cost }: KnownAbility): string[] {
  const price = (amount: number, name: ResourceType | 'devotion') =>
    translateBeside(name, 'abilityUi.tooltip.cost', {
      cost: formatTooltipNumber(amount),
      resource: translate(`abilityUi.resources.${name}`),
    });
  const texts: string[] = [];
  if (cost > 0) texts.push(price(cost, abilityResource(def)));
  if (def.devotionCost) texts.push(price(def.devotionCost, 'devotion'));
  if (def.ruinCost) texts.push(translate('abilityUi.tooltip.ruinCost', { cost: formatTooltipNumber(def.ruinCost) }));
  return texts;
}

/** `castFactor` is what haste and slows make of a cast time. */
export function castTimeText({ def, castTime }: KnownAbility, castFactor = 1): string {
  if (def.passive) return translate('abilityUi.tooltip.passive');
  if (def.channel)
    return translate('abilityUi.tooltip.channeledSeconds', { seconds: formatTooltipNumber(def.channel.duration) });
  if (castTime <= 0) return translate('abilityUi.tooltip.instant');
  return translate('abilityUi.tooltip.castSeconds', { seconds: formatTooltipNumber(castTime * castFactor) });
}

export function rangeTexts({ def }: KnownAbility): string[] {
  if (def.range <= 0) return [];
  const max = formatTooltipNumber(def.range);
  if (!def.minRange) return [translate('abilityUi.tooltip.range', { range: max })];
  return [translate('abilityUi.tooltip.rangeWithMin', { min: formatTooltipNumber(def.minRange), max })];
}

export function cooldownTexts({ cooldown, bonusCharges }: KnownAbility): string[] {
  if (cooldown <= 0) return [];
  const wait = translate('abilityUi.tooltip.cooldownSeconds', { seconds: formatTooltipNumber(cooldown) });
  return bonusCharges > 0 ? [translate('abilityUi.tooltip.charges', { count: bonusCharges + 1 }), wait] : [wait];
}

/** Cost, cast time, range and cooldown on one line. */
export function abilityCastSummary(known: KnownAbility): string {
  return [...costTexts(known), castTimeText(known), ...rangeTexts(known), ...cooldownTexts(known)].join(' · ');
}

/** The same without the range, for where a line must be short. */
export function abilityCostLine(known: KnownAbility, castFactor = 1): string {
  return [...costTexts(known), castTimeText(known, castFactor), ...cooldownTexts(known)].join(' · ');
}
