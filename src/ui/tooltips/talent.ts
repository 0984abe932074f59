import type { AbilityDef } from '../../game/content/abilities/ability';
import { abilityDefs } from '../../game/content/abilities/abilityDefs';
import { buildAbilityAtRank } from '../../game/content/abilities/known';
import { specBonusFor, talentDefs } from '../../game/content/classes/talentDefs';
import type { ClassSpec, TalentEffect, TalentMods, TalentOption } from '../../game/content/classes/talents';
import { localizeTalentName } from '../../game/language/contentNames';
import { translate, translateOptional } from '../../game/language/translate';
import { abilityCastSummary, abilityDescriptionText } from './abilityNumbers';
import { fillFigures } from './figures';
import { abilityDisplayName, classDisplayName, formatTooltipPercent } from './phrases';
import { previewResolvedAbility, type Reader } from './reader';
import { hasTalentPhrases, riderEffectText, talentEffectText } from './talentEffect';

export type TalentTextRequest = { field: 'name' | 'description' } & (
  | { kind: 'talentSpec' | 'talentMastery'; spec: ClassSpec }
  | { kind: 'talentChoice'; choice: TalentOption }
);

/** With a reader, an ability that a talent grants is described with that reader's numbers. */
export function talentText(request: TalentTextRequest, reader?: Reader): string {
  if (request.kind === 'talentChoice') {
    const { choice, field } = request;
    return field === 'name' ? localizeTalentName(choice.name) : talentOptionDescription(choice, reader);
  }
  const { kind, spec, field } = request;
  if (field === 'name') return localizeTalentName(kind === 'talentSpec' ? spec.name : spec.mastery.name);
  const key = `entities.specs.${spec.class}.${spec.id}`;
  if (kind === 'talentSpec') return specDescription(`${key}.description`, spec);
  return [describeEffect(`${key}.mastery`, spec.mastery), ...greaterFoesText(spec)].join(' ');
}

/** It comes with the specialisation and not with its mastery, but decides whom a tank may dare. */
function greaterFoesText({ class: cls, id }: ClassSpec): string[] {
  const share = specBonusFor(cls, id)?.global?.greaterFoeDrPct;
  return share ? [translate('game.talents.greaterFoes', { share: formatTooltipPercent(share) })] : [];
}

export function talentOptionDescription(option: TalentOption, reader?: Reader): string {
  const def = abilityDefs[option.effect.grant?.ability ?? ''];
  if (!def) return describeEffect(`entities.talents.${option.id}.description`, option);
  const granted = (reader && previewResolvedAbility(def.id, reader)) ?? buildAbilityAtRank(def, def.learnLevel);
  const riders = (option.effect.ability ?? [])
    .filter(({ ability }) => ability === def.id)
    .flatMap(({ addEffects = [] }) => addEffects.map((effect) => riderEffectText(def.id, effect)));
  return [abilityDescriptionText(granted, reader?.player), ...riders, abilityCastSummary(granted)].join(' ');
}

/** The translation; else a text put together in the reader's language; else the English one. */
function describeEffect(key: string, { description, effect }: { description: string; effect: TalentEffect }): string {
  const text = translateOptional(key) ?? (hasTalentPhrases() ? talentEffectText(effect) : null) ?? description;
  return fillFigures(text, effect);
}

function specDescription(key: string, spec: ClassSpec): string {
  const ability = abilityDisplayName(spec.signature);
  const translated = translateOptional(key);
  if (translated || !hasTalentPhrases()) {
    return translate('game.talents.signature', { description: translated ?? spec.description, ability });
  }
  const role = translate(`game.talents.phrase.role.${spec.role}`);
  return translate('game.talents.phrase.specDescription', { className: classDisplayName(spec.class), role, ability });
}

/** The chosen talents that change how an ability plays, other than by granting it. */
export function talentsShaping(def: AbilityDef, { selected }: TalentMods): TalentOption[] {
  return talentDefs[def.class].rows
    .flatMap((row) => row.options)
    .filter(({ id, effect, shapes = [] }) => selected[id] && [...shapes, ...abilitiesIn(effect)].includes(def.id));
}

export function talentNamed(name: string): TalentOption | undefined {
  for (const { rows } of Object.values(talentDefs)) {
    for (const { options } of rows) for (const option of options) if (option.name === name) return option;
  }
  return undefined;
}

function abilitiesIn({ ability = [], proc }: TalentEffect): string[] {
  // An entry with nothing but its id is there for the icon, and may name an ability that the talent hardly touches.
  const changed = ability.filter((entry) => Object.keys(entry).length > 1);
  return [...changed, ...(proc ? [proc.trigger, ...proc.responses] : [])].flatMap((part) => {
    if ('abilities' in part) return part.abilities;
    return 'ability' in part ? part.ability : [];
  });
}
