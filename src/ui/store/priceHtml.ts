import { escapeHtml, formatNumber } from '../../game/language/format';
import { SMALL_COIN } from './currencyChips';

export const wholeSorvium = (amount: number): string => formatNumber(amount, { maximumFractionDigits: 0 });

export const priceHtml = (sorvium: number): string =>
  `<span class="sorvium-price"><img src="${SMALL_COIN}" alt="" draggable="false">${escapeHtml(wholeSorvium(sorvium))}</span>`;
