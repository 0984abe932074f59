import { formatTooltipNumber, formatTooltipPercent } from './phrases';

const PLACEHOLDER = /\{(\w+)(?::(\d+))?([%~]?)\}/g;

/**
 * Writes the numbers of a record into the text that describes it, so that the two can't drift apart.
 * `{key}` is the first number under that key at any depth, `{key:2}` the second, `{key%}` prints it as a percentage,
 * `{key~}` how far a multiplier is from 1. Signs are dropped; a placeholder without a number stays as written.
 */
export function fillFigures(text: string, source: unknown): string {
  return text.replace(PLACEHOLDER, (written, key: string, place = '1', form = '') => {
    const value = numbersUnder(key, source)[Number(place) - 1];
    if (value === undefined) return written;
    if (form === '%') return formatTooltipPercent(value);
    return form === '~' ? formatTooltipPercent(value - 1) : formatTooltipNumber(Math.abs(value));
  });
}

function numbersUnder(wanted: string, source: unknown): number[] {
  if (typeof source !== 'object' || source === null) return [];
  return Object.entries(source).flatMap(([key, value]) =>
    key === wanted && typeof value === 'number' ? value : numbersUnder(wanted, value),
  );
}
