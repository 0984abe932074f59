// The row of lists over the market's goods.
import '../../../game/language/en/socialWindows';
import '../../../game/language/en/counterWindows';
import { ANY, type MarketQuery, marketFacets } from '../../../game/content/economy/marketFacets';
import type { ItemQuality, PrimaryStat } from '../../../game/content/items/item';
import type { EquipSlot } from '../../../game/content/shared/constants';
import { escapeHtml } from '../../../game/language/format';
import { translate, translateOptional } from '../../../game/language/translate';
import { buildDropdown } from '../../hud/popups/dropdown';
import { slotName } from '../../tooltips/itemParts';
import { type MarketFilters, marketFilterSpec, type SubtypeKind } from './marketModels';

type Facet = keyof MarketFilters | 'sort';

const capital = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

/** A value without words of its own shows as the list's "whatever", or as itself. */
const worded = (key: string, otherwise: string) => translateOptional(`itemUi.market.${key}`) ?? otherwise;

function subtypeText(kind: SubtypeKind, value: string): string {
  if (kind === 'bagCapacity')
    return Number.isFinite(Number(value))
      ? translate('itemUi.tooltip.bagSlots', { slots: value })
      : translate('itemUi.market.filterBagAll');
  if (kind === 'armorSlot')
    return value === ANY ? translate('itemUi.market.filterArmorAll') : slotName(value as EquipSlot | 'ring');
  if (value === ANY) return translate('itemUi.market.filterWeaponAll');
  return worded(`weapon${capital(value)}`, translate('itemUi.market.weaponOther'));
}

const texts: Record<Exclude<Facet, 'subtype'>, (value: string) => string> = {
  itemType: (value) => worded(`filterType${capital(value)}`, translate('itemUi.market.filterTypeAll')),
  armorClass: (value) =>
    value === ANY
      ? translate('itemUi.market.filterArmorTypeAll')
      : translate(`itemUi.make.${value as 'cloth' | 'leather' | 'mail'}`),
  primaryStat: (value) =>
    value === ANY ? translate('itemUi.market.filterPrimaryStatAll') : translate(`itemUi.stats.${value as PrimaryStat}`),
  rarity: (value) =>
    value === ANY ? translate('itemUi.market.filterRarityAll') : translate(`itemUi.quality.${value as ItemQuality}`),
  sort: (value) => translate(value === 'price' ? 'itemUi.market.sortPrice' : 'itemUi.market.sortName'),
};

const SUBTYPE_LABELS = {
  armorSlot: 'itemUi.market.filterArmorSlot',
  weaponFamily: 'itemUi.market.filterWeaponFamily',
  bagCapacity: 'itemUi.market.filterBagCapacity',
} as const;

/** One list for each question that can be asked of these goods. `choose` gets the facet and its new value. */
export function renderMarketFilters(
  bar: HTMLElement,
  query: MarketQuery,
  choose: (facet: Facet, value: string) => void,
): void {
  const spec = marketFilterSpec(query.itemType);
  const { subtype } = spec;
  const menu = (facet: Facet, label: string, values: readonly string[], textOf: (value: string) => string) => {
    const dropdown = buildDropdown(
      values.map((value) => ({ value, label: textOf(value) })),
      query[facet],
      (value) => choose(facet, value),
      '',
      { ariaLabel: translate('itemUi.market.filterValueAria', { label, value: textOf(query[facet]) }) },
    );
    dropdown.dataset.marketFilterMenu = facet;
    const filter = document.createElement('div');
    filter.className = `mkt-filter${query[facet] === values[0] ? '' : ' set'}`;
    filter.innerHTML = `<span class="mkt-filter-label" aria-hidden="true">${escapeHtml(label)}</span>`;
    filter.append(dropdown);
    return filter;
  };
  const { itemTypes, armorClasses, primaryStats, rarities, sorts } = marketFacets;
  bar.replaceChildren(
    menu('itemType', translate('itemUi.market.filterType'), itemTypes, texts.itemType),
    ...(subtype
      ? [
          menu('subtype', translate(SUBTYPE_LABELS[subtype.kind]), subtype.values, (value) =>
            subtypeText(subtype.kind, value),
          ),
        ]
      : []),
    ...(spec.armorClass
      ? [menu('armorClass', translate('itemUi.market.filterArmorType'), armorClasses, texts.armorClass)]
      : []),
    ...(spec.primaryStat
      ? [menu('primaryStat', translate('itemUi.market.filterPrimaryStat'), primaryStats, texts.primaryStat)]
      : []),
    menu('rarity', translate('itemUi.market.filterRarity'), rarities, texts.rarity),
    menu('sort', translate('itemUi.market.filterSort'), sorts, texts.sort),
  );
}
