// Gold, silver and copper, each in a field of its own.
import { splitMoney, textHtml } from '../../game/language/format';
import './coinFields.css';

const UNITS = [
  ['gold', 10_000],
  ['silver', 100],
  ['copper', 1],
] as const;

/** `name` tells these fields from others in the same window. */
export function coinFieldsHtml(name: string, amount = 0): string {
  const coins = splitMoney(amount);
  const fields = UNITS.map(
    ([unit]) => `<label class="coin-field"><input type="number" class="field coininput" data-coin="${unit}"
      data-focus-key="${name}:${unit}" min="0"${unit === 'gold' ? '' : ' max="99"'} step="1" inputmode="numeric" value="${coins[unit]}"
      aria-label="${textHtml(`itemUi.money.${unit}`)}"><i class="coin ${unit[0]}" aria-hidden="true"></i></label>`,
  );
  return `<span class="coin-fields" data-coins="${name}">${fields.join('')}</span>`;
}

/** What stands in the fields, in copper. Each counts as a whole number from 0, whatever was typed. */
export function coinsIn(fields: ParentNode): number {
  return UNITS.reduce((sum, [unit, worth]) => {
    const text = fields.querySelector<HTMLInputElement>(`[data-coin="${unit}"]`)?.value ?? '';
    // Half of the languages write a thousand as 1.000. Of 1.000.000 Chrome keeps only the first point.
    const typed = Math.floor(Number(text.replace(/^([1-9]\d{0,2})\.((?:\d{3})+)$/, '$1$2')));
    return sum + (Number.isSafeInteger(typed) && typed > 0 ? typed * worth : 0);
  }, 0);
}
