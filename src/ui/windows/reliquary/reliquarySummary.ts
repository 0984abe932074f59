// How far the collection has come, and the way to its shelves.
import { escapeHtml, formatNumber, textHtml } from '../../../game/language/format';
import { type TextKey, translate } from '../../../game/language/translate';
import { iconImageUrl } from '../../../icons/images';
import { uiIconHtml } from '../../kit/uiIcons';
import type { ReliquaryNav, ReliquaryView } from './reliquaryModel';

export const barHtml = (share: number, classes = ''): string =>
  `<span class="deed-bar ${classes}"><i style="width:${Math.round(100 * share)}%"></i></span>`;

export const progressText = ({ owned, total }: { owned: number; total: number }): string =>
  textHtml('hudChrome.reliquary.progressText', { owned, total });

export const percentText = (share: number, digits = 0): string =>
  formatNumber(share, { style: 'percent', maximumFractionDigits: digits });

export function summaryHtml({ progress }: ReliquaryView, trackerShown: boolean): string {
  const { owned, total, fraction, curatorRank: rank, curatorSealId: sealId } = progress;
  const title: TextKey =
    rank > 0 ? (`hudChrome.reliquary.rank.${rank}` as TextKey) : 'hudChrome.reliquary.curatorUnranked';
  const seal = sealId
    ? `<img class="reliquary-rank-seal" src="${iconImageUrl('crest', sealId)}" alt="" draggable="false">`
    : '';
  return `<div class="deeds-summary reliquary-summary ${sealId ? 'has-seal' : ''}" data-seal="${sealId ?? ''}"><b class="deeds-renown reliquary-rank" data-rank="${rank}">${seal}${textHtml(title)}</b>
    <span class="reliquary-count">${textHtml('hudChrome.reliquary.countLabel', { owned, total })}</span>
    <span class="deeds-pct reliquary-pct" role="img" aria-label="${textHtml('hudChrome.reliquary.completionAria', { owned, total })}">${barHtml(fraction)}${percentText(fraction)}</span>
    <button type="button" class="reliquary-tracker-toggle" data-tracker-toggle data-focus-key="tracker-toggle" aria-pressed="${trackerShown}"
      aria-label="${textHtml('hudChrome.reliquary.trackerToggleLabel')}">${uiIconHtml(trackerShown ? 'eye' : 'eye-off')}</button></div>`;
}

export function railHtml({ shelfCards }: ReliquaryView, nav: ReliquaryNav): string {
  const button = (id: ReliquaryNav, aria: string, more = '') =>
    `<button type="button" class="deeds-cat reliquary-nav ${id === nav ? 'active' : ''}" data-nav="${id}" data-focus-key="nav:${id}"
      aria-pressed="${id === nav}" aria-label="${aria}">${textHtml(`hudChrome.reliquary.shelf.${id}`)}${more}</button>`;
  const shelves = shelfCards.map(({ shelf, owned, total }) => {
    const words = { shelf: translate(`hudChrome.reliquary.shelf.${shelf}`), owned, total };
    return button(shelf, textHtml('hudChrome.reliquary.navCountAria', words), `<small>${owned}/${total}</small>`);
  });
  const overview = escapeHtml(translate('hudChrome.reliquary.shelf.overview'));
  return `<nav class="deeds-rail reliquary-rail" aria-label="${textHtml('hudChrome.reliquary.shelvesAria')}">${button('overview', overview)}${shelves.join('')}</nav>`;
}
