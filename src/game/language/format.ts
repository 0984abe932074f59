import type { Values } from './template';
import { getLanguage, languageTag, type TextKey, translate } from './translate';

const COPPER_PER_SILVER = 100;
const COPPER_PER_GOLD = 10_000;
const WHOLE: Intl.NumberFormatOptions = { maximumFractionDigits: 0 };
const HTML_ESCAPES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };

/** Making a formatter costs as much as a hundred uses of one. */
const numberFormats = new Map<string, Intl.NumberFormat>();
const dateFormats = new Map<string, Intl.DateTimeFormat>();

export function formatNumber(value: number, options?: Intl.NumberFormatOptions): string {
  const key = options ? languageTag() + JSON.stringify(options) : languageTag();
  let format = numberFormats.get(key);
  if (!format) {
    format = new Intl.NumberFormat(languageTag(), options);
    numberFormats.set(key, format);
  }
  return format.format(value);
}

/** Where the sign stands, and what parts it from the number, is the language's. */
export function formatPercent(percent: number, digits = 0): string {
  const decimals = { minimumFractionDigits: digits, maximumFractionDigits: digits };
  return formatNumber(percent / 100, { style: 'percent', ...decimals });
}

export function formatDate(date: Date | number, options?: Intl.DateTimeFormatOptions): string {
  const key = languageTag() + JSON.stringify(options);
  const format = dateFormats.get(key) ?? new Intl.DateTimeFormat(languageTag(), options);
  dateFormats.set(key, format);
  return format.format(date);
}

export function formatList(items: readonly string[]): string {
  return new Intl.ListFormat(languageTag(), { type: 'conjunction' }).format(items);
}

export function splitMoney(amount: number): { gold: number; silver: number; copper: number } {
  const whole = Math.max(0, Math.floor(amount));
  return {
    gold: Math.floor(whole / COPPER_PER_GOLD),
    silver: Math.floor((whole % COPPER_PER_GOLD) / COPPER_PER_SILVER),
    copper: whole % COPPER_PER_SILVER,
  };
}

/** "1g 0s 5c", or with the coins spelled out. */
export function formatMoney(amount: number, style: 'compact' | 'long' = 'compact'): string {
  const money = splitMoney(amount);
  const coins: (keyof typeof money)[] = [];
  if (money.gold > 0) coins.push('gold');
  if (money.gold > 0 || money.silver > 0) coins.push('silver');
  if (money.copper > 0 || coins.length === 0) coins.push('copper');
  const unit = (coin: keyof typeof money) =>
    style === 'compact' ? translate(`itemUi.money.${coin}Short`) : ` ${translate(`itemUi.money.${coin}`)}`;
  return coins.map((coin) => formatNumber(money[coin], WHOLE) + unit(coin)).join(' ');
}

/** A name as it stands within a sentence. Of our languages only German writes its nouns with capitals there. */
export const withinSentence = (noun: string): string =>
  getLanguage() === 'de_DE' ? noun : noun.toLocaleLowerCase(languageTag());

export function escapeHtml(text: string): string {
  return text.replace(/[&<>"']/g, (sign) => HTML_ESCAPES[sign]);
}

/** A translated text, safe in markup and in attributes. */
export function textHtml(key: TextKey, values?: Values): string {
  return escapeHtml(translate(key, values));
}
