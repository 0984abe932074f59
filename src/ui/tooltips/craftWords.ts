// How crafts, pairs, enchants and charms are named and pictured, wherever they are shown.
import { CHARGES_PER_RARITY, toolEffects } from '../../game/content/professions/charms';
import { craftProfessionSlots } from '../../game/content/professions/crafts';
import type { EnchantDef } from '../../game/content/professions/enchants';
import { isMasteredPair } from '../../game/content/professions/standing';
import { escapeHtml } from '../../game/language/format';
import { translate, translateOptional } from '../../game/language/translate';
import { iconImageUrl } from '../../icons/images';
import { tooltipLine } from './itemParts';

export function craftName(craftId: string | null): string {
  return translateOptional(`hudChrome.crafting.craft.${craftId}`) ?? craftId ?? '';
}

/** A pair without a master has no title, and goes by its crafts. */
export function pairTitle(pairId: string): string {
  if (isMasteredPair(pairId)) return translate(`hudChrome.crafting.pair.${pairId}`);
  return pairId.split('+').map(craftName).join(' + ');
}

/** Of a craft or a gathering profession. */
export function skillIconUrl(skillId: string): string {
  return iconImageUrl('crest', `${craftProfessionSlots.has(skillId) ? 'prof' : 'gather'}_${skillId}`);
}

export function pairCrestUrl(pairId: string | null): string | undefined {
  return pairId && isMasteredPair(pairId) ? iconImageUrl('crest', `pair_${pairId.replace('+', '_')}`) : undefined;
}

export function masterworkSealUrl(): string {
  return iconImageUrl('crest', 'masterwork_seal');
}

export function pictureHtml(className: string, url: string | undefined): string {
  return url ? `<img class="${className}" src="${escapeHtml(url)}" alt="" draggable="false">` : '';
}

export function enchantName({ itemSlot, stat, tier }: EnchantDef): string {
  return translate('hudChrome.enchanting.name', {
    form: translate(`hudChrome.enchanting.form.${itemSlot}`),
    virtue: translate(`hudChrome.enchanting.virtue.${stat}${tier}`),
  });
}

export function toolEffectTooltipHtml(effectId: string | undefined): string {
  const effect = toolEffects.get(effectId ?? '');
  if (!effect) return '';
  const summary = translateOptional(`hudChrome.professions.toolEffectSummary.${effectId}`) ?? '';
  const charges = { base: effect.startingDurability, bonus: CHARGES_PER_RARITY };
  return [
    tooltipLine('tt-sub', 'hudChrome.professions.toolEffectTooltip.kind'),
    `<div class="tt-green">${escapeHtml(summary)}</div>`,
    tooltipLine('tt-desc', 'hudChrome.professions.toolEffectTooltip.howToSlot'),
    tooltipLine('tt-desc', 'hudChrome.professions.toolEffectTooltip.charges', charges),
    tooltipLine('tt-sub', 'hudChrome.professions.toolEffectTooltip.landOnly'),
  ].join('');
}
