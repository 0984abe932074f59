import type { AbilityDef, KnownAbility } from '../../game/content/abilities/ability';
import { abilityDefs, abilityIdByName } from '../../game/content/abilities/abilityDefs';
import { findEffect } from '../../game/content/abilities/effect';
import { escapeHtml } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import type { Aura } from '../../game/sim/world/aura';
import { abilityDescriptionText, castTimeText, cooldownTexts, costTexts, rangeTexts } from './abilityNumbers';
import { type AuraFigures, auraEffectText, auraOfEffect } from './auraEffect';
import { abilityDisplayName, formatTooltipNumber } from './phrases';
import { castFactorOf, previewResolvedAbility, type Reader } from './reader';
import { talentNamed, talentsShaping, talentText } from './talent';
import './ability.css';

export { previewResolvedAbility };

/** States with a name of their own, and the abilities that explain them. */
const STATES_OF: Record<string, string> = {
  enrage: 'enrage_passive',
  heating_up: 'hot_streak',
  shaman_thunder_charges: 'thunder_reservoir',
  shaman_stormcast: 'warspirit_cadence',
  shaman_stormcast_cheap: 'warspirit_cadence',
};

const line = (className: string, text: string) => `<div class="${className}">${escapeHtml(text)}</div>`;

function statLine(entries: string[]): string {
  if (entries.length === 0) return '';
  return `<div class="tt-stat">${entries.map((entry) => `<span>${escapeHtml(entry)}</span>`).join(' &nbsp; ')}</div>`;
}

function effectLine(aura: AuraFigures | null): string {
  const text = aura && auraEffectText(aura);
  return text ? line('tt-effect', text) : '';
}

export function abilityTooltip(known: KnownAbility, reader: Reader): string {
  const { def } = known;
  const spec = reader.talentMods.spec;
  const talentLines = talentsShaping(def, reader.talentMods).map((choice) => {
    const [name, description] = (['name', 'description'] as const).map((field) =>
      escapeHtml(talentText({ kind: 'talentChoice', choice, field })),
    );
    return `<div class="tt-talent"><b>${name}</b> ${description}</div>`;
  });
  return [
    line('tt-title', abilityDisplayName(def.id)),
    line('tt-sub', translate('abilityUi.tooltip.rank', { rank: known.rank })),
    statLine([...costTexts(known), ...rangeTexts(known)]),
    statLine([castTimeText(known, castFactorOf(reader.player)), ...cooldownTexts(known)]),
    line('tt-desc', abilityDescriptionText(known, reader.player, { spec })),
    ...(def.tooltipOmitEffectLines ? [] : new Set(known.effects.map((effect) => effectLine(auraOfEffect(effect))))),
    ...talentLines,
    ...abilityRequirementLines(def, spec, known).map((text) => line('tt-sub', text)),
  ].join('');
}

/** What stands under an aura's name and time: the ability it comes from, then what it does. */
export function auraTooltipBodyHtml(aura: Aura, reader: Reader): string {
  // A few abilities share their id with a plain word ("fear", "enrage") that creatures' auras use too.
  const source = abilityDefs[aura.id]?.name === aura.name ? previewResolvedAbility(aura.id, reader) : null;
  const powers = aura.sourceId === reader.player.id ? reader.player : undefined;
  const { spec } = reader.talentMods;
  const effect = effectLine(aura);
  const origin = source
    ? abilityDescriptionText(source, powers, { aura, spec: powers && spec })
    : (!effect || aura.empowerAbilities || STATES_OF[aura.id]) && namesakeText(aura, reader);
  return (origin ? line('tt-desc', origin) : '') + effect;
}

/**
 * A tally, a mark or a lockout says nothing by its kind, and a free cast doesn't say of which spell: the talent or the
 * ability that it is named after does.
 */
function namesakeText({ id, name }: Aura, reader: Reader): string | null {
  const [title] = name.split(':');
  const choice = talentNamed(title);
  if (choice && !choice.effect.grant) return talentText({ kind: 'talentChoice', choice, field: 'description' });
  const ability = previewResolvedAbility(STATES_OF[id] ?? abilityIdByName(title) ?? '', reader);
  return ability && abilityDescriptionText(ability, reader.player);
}

export interface AbilityRequirement {
  key:
    | 'requiresForm'
    | 'requiresStealth'
    | 'requiresStealthSkulduggery'
    | 'requiresCombo'
    | 'requiresDodge'
    | 'requiresOutOfCombat'
    | 'requiresShield'
    | 'requiresDagger'
    | 'requiresTargetHealthBelow'
    | 'onNextSwing'
    | 'offGlobalCooldown'
    | 'friendlyTarget'
    | 'anyTarget'
    | 'enemyTarget'
    | 'selfOnly';
  form?: AbilityDef['requiresForm'];
  percent?: number;
}

function isSelfOnly(def: AbilityDef): boolean {
  if (def.passive || def.range > 0 || def.effects.length === 0) return false;
  return def.effects.every(
    (effect) => effect.type.startsWith('self') || effect.type === 'absorb' || effect.type === 'imbue',
  );
}

export function abilityRequirementList(
  def: AbilityDef,
  spec: string | null,
  { ignoreStealthRequirement }: Pick<KnownAbility, 'ignoreStealthRequirement'> = {},
): AbilityRequirement[] {
  const list: AbilityRequirement[] = [];
  const healthBelow = def.executeThreshold ?? def.requiresTargetHpBelow;
  if (def.requiresForm) list.push({ key: 'requiresForm', form: def.requiresForm });
  if (def.requiresStealth && !ignoreStealthRequirement) {
    list.push({ key: def.class === 'rogue' && spec === 'subtlety' ? 'requiresStealthSkulduggery' : 'requiresStealth' });
  }
  if (def.spendsCombo) list.push({ key: 'requiresCombo' });
  if (def.requiresDodgeProc) list.push({ key: 'requiresDodge' });
  if (def.requiresOutOfCombat) list.push({ key: 'requiresOutOfCombat' });
  if (def.requiresShield) list.push({ key: 'requiresShield' });
  if (def.requiresDagger) list.push({ key: 'requiresDagger' });
  if (healthBelow !== undefined) list.push({ key: 'requiresTargetHealthBelow', percent: healthBelow * 100 });
  if (def.onNextSwing) list.push({ key: 'onNextSwing' });
  if (def.offGcd) list.push({ key: 'offGlobalCooldown' });

  if (def.targetType === 'friendly') list.push({ key: 'friendlyTarget' });
  else if (def.targetType === 'any' && !findEffect(def.effects, 'dispel')?.steal) list.push({ key: 'anyTarget' });
  else if (def.requiresTarget) list.push({ key: 'enemyTarget' });
  else if (isSelfOnly(def)) list.push({ key: 'selfOnly' });
  return list;
}

export function abilityRequirementLines(def: AbilityDef, spec: string | null, known?: KnownAbility): string[] {
  return abilityRequirementList(def, spec, known).map(({ key, form, percent = 0 }) =>
    translate(`abilityUi.tooltip.${key}`, {
      form: form && translate(`abilityUi.forms.${form}`),
      percent: formatTooltipNumber(percent),
    }),
  );
}
