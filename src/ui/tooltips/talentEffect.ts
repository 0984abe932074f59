import type { AuraKind } from '../../game/content/abilities/auraKind';
import type { AbilityEffect, AbilityEffectKind, EffectOf } from '../../game/content/abilities/effect';
import { isMultiplierAura } from '../../game/content/abilities/scaling';
import type { ProcResponse, ProcTrigger, TalentEffect, TalentProc } from '../../game/content/classes/talents';
import { getLanguage, templateIn, translate, translateOptional } from '../../game/language/translate';
import { auraEffectText } from './auraEffect';
import {
  formatStatAmount,
  abilityDisplayName as name,
  abilityNameList as names,
  formatTooltipNumber as number,
  formatTooltipPercent as percent,
  formatTooltipSeconds as seconds,
} from './phrases';

// Talent texts put together from the effect itself, for a language that has translated the phrases but not yet every
// talent. They lean on signs more than on grammar, which is why English never uses them.

export function hasTalentPhrases(): boolean {
  const probe = 'game.talents.phrase.increase';
  return templateIn(getLanguage(), probe) !== templateIn('en', probe);
}

const label = (stat: 'cooldown' | 'crit' | 'maxHpPct' | 'meleeDmgPct' | 'castTime' | 'cost' | 'damage') =>
  translate(`game.talents.phrase.stat.${stat}`);
const healing = () => translate('game.talents.phrase.healing');
const auraText = (kind: AuraKind, value = 0) => auraEffectText({ kind, value });
const absorbs = (value: string) => translate('hudChrome.auraEffect.absorb', { value });
const lasting = (duration: number) => `(${seconds(duration)})`;
const every = (icd: number) => `(${seconds(icd)} ${label('cooldown')})`;
const ofHealth = (share: number | undefined, amount = 0) =>
  share ? `${percent(share)} ${label('maxHpPct')}` : number(amount);
const gain = (kind: AuraKind, value: number) => `+${percent(isMultiplierAura(kind) ? value - 1 : value)}`;

const triggerTexts: { [On in ProcTrigger['on']]: (trigger: ProcTrigger & { on: On }) => string } = {
  castNth: ({ abilities, n, icd }) => `${names(abilities)}${n > 1 ? ` x${n}` : ''}${icd ? ` ${every(icd)}` : ''}`,
  spellCrit: ({ abilities }) => `${label('crit')}: ${names(abilities)}`,
  shieldConsumed: ({ ability }) => `${name(ability)}: ${absorbs('0')}`,
  hotExpired: ({ ability }) => `${name(ability)}: ${seconds(0)}`,
  bigHitTaken: ({ hpFrac, icd }) => `>= ${ofHealth(hpFrac)} ${every(icd)}`,
  meleeSwingWhile: () => `${label('meleeDmgPct')} @ ${auraText('imbue')}`,
  thornsReflect: ({ ability }) => `${name(ability)}: ${translate('game.talents.phrase.thorns')}`,
};

const responseTexts: { [Kind in ProcResponse['kind']]: (response: ProcResponse & { kind: Kind }) => string } = {
  empowerNext({ aura, abilities, costPct = 0, duration }) {
    const saved = aura === 'next_cast_instant' || aura === 'next_cast_free' ? 1 : costPct;
    const what = label(aura === 'next_cast_instant' ? 'castTime' : 'cost');
    return `${names(abilities)}: -${percent(saved)} ${what} ${lasting(duration)}`;
  },
  cooldownRefund: ({ ability, seconds: refund }) =>
    `${name(ability)}: -${refund === 'reset' ? percent(1) : seconds(refund)} ${label('cooldown')}`,
  resource: ({ amount }) => `+${number(amount)} ${translate('game.talents.phrase.resource')}`,
  heal: ({ amountPctSourceMaxHp, amountPctMaxHp, amount }) =>
    `+${ofHealth(amountPctSourceMaxHp ?? amountPctMaxHp, amount)} ${healing()}`,
  absorb: ({ amountPctMaxHp, amount, duration }) => `${absorbs(ofHealth(amountPctMaxHp, amount))} ${lasting(duration)}`,
  aura: ({ auraKind, value, duration }) => `${gain(auraKind, value)} ${lasting(duration)}`,
  echo: ({ healPctMaxHp, heal, belowFrac, window }) =>
    `+${ofHealth(healPctMaxHp, heal)} ${healing()} @ <= ${ofHealth(belowFrac)} ${lasting(window)}`,
};

export function procTriggerText(trigger: ProcTrigger): string {
  return (triggerTexts[trigger.on] as (trigger: ProcTrigger) => string)(trigger);
}

export function procResponseText(response: ProcResponse): string {
  return (responseTexts[response.kind] as (response: ProcResponse) => string)(response);
}

export function procSummaryText({ trigger, responses }: TalentProc): string {
  return `${procTriggerText(trigger)} -> ${responses.map(procResponseText).join('; ')}.`;
}

/** What follows the ability's name. */
const riderTexts: { [K in AbilityEffectKind]?: (effect: EffectOf<K>) => string } = {
  root: ({ duration }) => `: ${auraText('root')} ${lasting(duration)}`,
  aoeRoot: ({ duration, radius }) => `: ${auraText('root')} (${seconds(duration)}; r=${number(radius)})`,
  slow: ({ mult, duration }) => `: ${auraText('slow', mult)} ${lasting(duration)}`,
  absorb: ({ amount, duration }) => `: ${auraText('absorb', amount)} ${lasting(duration)}`,
  dot({ total, duration, interval, leechPct }) {
    const leech = leechPct ? `; +${percent(leechPct)} ${healing()}` : '';
    return `: ${number(total)} ${label('damage')} / ${seconds(duration)} (${seconds(interval)}${leech})`;
  },
  extendDot: ({ dot, seconds: more, maxBonus }) => ` -> ${name(dot)}: +${seconds(more)} (<= +${seconds(maxBonus)})`,
  interrupt: ({ lockout }) => `: ${auraText('lockout')} ${lasting(lockout)}`,
  silence: ({ duration }) => `: ${auraText('silence')} ${lasting(duration)}`,
  consumeDot: ({ dot }) => ` -> ${name(dot)}: ${percent(1)} ${label('damage')} / ${seconds(0)}`,
  selfBuff: ({ kind, value, duration }) =>
    `: ${kind === 'shield_wall' ? `-${percent(value)} ${label('damage')}` : gain(kind, value)} ${lasting(duration)}`,
  debuffTargetSource: ({ value, duration }) => `: +${percent(value)} ${label('damage')} ${lasting(duration)}`,
  breakRoots: () => `: ${auraText('root')} -> 0`,
};

export function riderEffectText(abilityId: string, effect: AbilityEffect): string {
  const describe = riderTexts[effect.type] as ((effect: AbilityEffect) => string) | undefined;
  if (!describe) throw new Error(`Unsupported talent rider effect: ${effect.type}`);
  return `${name(abilityId)}${describe(effect)}.`;
}

const ABILITY_CHANGES: Record<string, string> = {
  dmgPct: 'damage',
  costPct: 'cost',
  castPct: 'castTime',
  cooldownPct: 'cooldown',
  cooldownFlat: 'cooldown',
  critPct: 'crit',
};

function changeText(key: string, value: unknown, abilityId?: string): string | null {
  const stat = translateOptional(`game.talents.phrase.stat.${abilityId ? ABILITY_CHANGES[key] : key}`);
  if (stat === null || typeof value !== 'number') return null;
  const what = abilityId ? translate('game.talents.phrase.ofAbility', { ability: name(abilityId), what: stat }) : stat;
  const amount = key === 'cooldownFlat' ? seconds(Math.abs(value)) : formatStatAmount(key, value);
  return translate(value < 0 ? 'game.talents.phrase.reduce' : 'game.talents.phrase.increase', { what, amount });
}

/** Null when the phrases can't say all of it: half a description would mislead more than an English one. */
export function talentEffectText({ grant, stats, global, ability = [], proc }: TalentEffect): string | null {
  const sentences = Object.entries({ ...stats, ...global }).map(([key, value]) => changeText(key, value));
  if (grant) sentences.push(translate('game.talents.phrase.grant', { what: name(grant.ability) }));
  for (const { ability: id, addEffects = [], ...changes } of ability) {
    const said = [
      ...Object.entries(changes).map(([key, value]) => changeText(key, value, id)),
      ...addEffects.map((effect) => riderEffectText(id, effect)),
    ];
    if (said.length === 0) return null;
    sentences.push(...said);
  }
  if (proc) sentences.push(procSummaryText(proc));
  return sentences.length > 0 && !sentences.includes(null) ? sentences.join(' ') : null;
}
